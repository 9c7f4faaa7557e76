import { useEffect, useRef, useState } from 'react';
import type { DrawChances } from '@/api/activity';
import type { Id } from '@/api/types';
import { PacketStage } from './PacketStage';
import { RedPacketWorker, sealedPacket } from './RedPacketWorker';

interface Props {
  redPacketActivityId?: Id;
  /** What the server has just said of the member's draws. */
  drawChances: DrawChances;
  /**
   * Takes the panel away after a draw that the site has refused. For packets that the member has asked for; those
   * that come by themselves stay, to draw again.
   */
  onRefused?: () => void;
}

/** Red packets to open, one after the other, until no draws are left. */
export function RedPacketDrawPanel({ redPacketActivityId = '', drawChances, onRefused }: Props) {
  const [view, setView] = useState(sealedPacket);
  const [worker] = useState(() => new RedPacketWorker(redPacketActivityId, onRefused !== undefined, setView));
  const first = useRef(drawChances);
  useEffect(() => worker.start(first.current), [worker]);
  const confirm = () => {
    if (onRefused && view.name === 'errorState') onRefused();
    else void worker.confirm();
  };
  return <PacketStage view={view} onOpen={() => void worker.draw()} onConfirm={confirm} />;
}

import { useEffect, useRef, useState } from 'react';
import type { DrawChances } from '@/api/activity';
import type { Id } from '@/api/types';
import { PacketStage } from './PacketStage';
import { RedPacketWorker, sealedPacket } from './RedPacketWorker';

interface Props {
  redPacketActivityId?: Id;
  /** What the server has just said of the member's draws. */
  drawChances: DrawChances;
}

/** Red packets to open, one after the other, until no draws are left. */
export function RedPacketDrawPanel({ redPacketActivityId = '', drawChances }: Props) {
  const [view, setView] = useState(sealedPacket);
  const [worker] = useState(() => new RedPacketWorker(redPacketActivityId, setView));
  const first = useRef(drawChances);
  useEffect(() => worker.start(first.current), [worker]);
  return (
    <PacketStage view={view} onOpen={() => void worker.draw()} onConfirm={() => void worker.confirm()} />
  );
}

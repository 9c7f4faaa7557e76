/*
 * Shows a dialog in which the member opens red packets. The worker holds the course of the draws
 * and reports each new view through `setView`; `PacketStage` draws that view and hands the taps
 * back to the worker.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { DrawChances } from '@/api/activity';
import type { Id } from '@/api/types';
import { AppModal } from '@/common/components/modal/AppModal';
import { PacketStage } from '@/common/components/redPacket/PacketStage';
import { RedPacketWorker, sealedPacket } from '@/common/components/redPacket/RedPacketWorker';
import { UIMacro } from '@/core/screenMetrics';

interface Props {
  activityMessageId: Id;
  chances: DrawChances;
  onClose: () => void;
}

/** Red packets to open, one after the other. A draw that the site refuses ends it. */
export default function RedPacketModal({ activityMessageId, chances, onClose }: Props) {
  const [view, setView] = useState(sealedPacket);
  // The initializer runs on the first render only, so later renders keep this worker and the
  // activity id it was given.
  const [worker] = useState(() => new RedPacketWorker(activityMessageId, setView));
  const first = useRef(chances);
  // Whatever `start` returns serves as the effect's cleanup.
  useEffect(() => worker.start(first.current), [worker]);
  return (
    <AppModal closeIcon onClose={onClose} innerStyle={styles.box}>
      <PacketStage
        view={view}
        onOpen={() => void worker.draw()}
        onConfirm={() => (view.name === 'errorState' ? onClose() : void worker.confirm())}
      />
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: { height: 551 * UIMacro.WIDTH_PERCENT, backgroundColor: 'transparent' },
});

/*
 * Puts the red packet draw panel inside a closable modal without changing the activity id or the
 * chances it is given. One callback, onClose, serves the close icon, a refused draw and
 * useLeaveWithPage, so the owner handles the end in one place.
 */
import { StyleSheet } from 'react-native';
import type { DrawChances } from '@/api/activity';
import type { Id } from '@/api/types';
import { AppModal } from '@/common/components/modal/AppModal';
import { useLeaveWithPage } from '@/common/components/modal/useLeaveWithPage';
import { RedPacketDrawPanel } from '@/common/components/redPacket/RedPacketDrawPanel';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

interface Props {
  activityMessageId: Id;
  chances: DrawChances;
  onClose: () => void;
}

/** Red packets to open, one after the other. A draw that the site refuses ends it. */
export default function RedPacketModal({ activityMessageId, chances, onClose }: Props) {
  useLeaveWithPage(onClose);
  return (
    <AppModal
      label={t('view.local.redPacket.chanceForPrizeDrawing')}
      closeIcon
      onClose={onClose}
      innerStyle={styles.box}
    >
      <RedPacketDrawPanel redPacketActivityId={activityMessageId} drawChances={chances} onRefused={onClose} />
    </AppModal>
  );
}

/**
 * The height follows the screen's width factor: at 0.8 the box is 551 * 0.8 = 440.8 high.
 */
const styles = StyleSheet.create({
  box: { height: 551 * UIMacro.WIDTH_PERCENT, backgroundColor: 'transparent' },
});

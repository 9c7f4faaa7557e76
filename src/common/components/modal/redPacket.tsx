/*
 * Puts the draw panel of an activity into a dialog with a close icon. The remover from openDialog
 * serves as onClose for both the icon and the page hook, and onGone is left to openDialog, so it
 * runs whichever way the dialog ends.
 */
import { StyleSheet } from 'react-native';
import type { DrawChances } from '@/api/activity';
import type { Id } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { RedPacketDrawPanel } from '../redPacket/RedPacketDrawPanel';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';
import { useLeaveWithPage } from './useLeaveWithPage';

interface Props {
  activityMessageId: Id;
  drawChances: DrawChances;
  onClose: () => void;
}

/**
 * A component of its own because it calls a hook: openDialog runs its draw callback outside any
 * rendering, where hooks don't work.
 */
function RedPacketDialog({ activityMessageId, drawChances, onClose }: Props) {
  useLeaveWithPage(onClose);
  return (
    <ModalFrame
      label={t('view.local.redPacket.chanceForPrizeDrawing')}
      closeIcon
      onClose={onClose}
      innerStyle={styles.box}
    >
      <RedPacketDrawPanel redPacketActivityId={activityMessageId} drawChances={drawChances} />
    </ModalFrame>
  );
}

/** Lets the member open the red packets of an activity. The result takes the dialog away. */
export const redPacket = (
  activityMessageId: Id,
  drawChances: DrawChances,
  onGone?: () => void,
): (() => void) =>
  openDialog(
    (remove) => <RedPacketDialog {...{ activityMessageId, drawChances }} onClose={remove} />,
    onGone,
  );

const styles = StyleSheet.create({
  box: { height: 551 * UIMacro.WIDTH_PERCENT, backgroundColor: 'transparent' },
});

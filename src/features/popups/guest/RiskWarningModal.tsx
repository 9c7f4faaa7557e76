/*
 * Puts the risk warning into a dialog of limited height, handing it the username from the store;
 * the dialog's closing and the warning's `onRegister` both run the caller's `onClose`.
 */
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';
import { RiskWarning } from './RiskWarning';

/** The warning for guests as a dialog of its own. */
export default function RiskWarningModal({ onClose }: { onClose: () => void }) {
  const username = useAppSelector(({ user }) => user.username);
  return (
    <AppModal
      header={t('view.local.tourist.warningTitle')}
      closeIcon
      onClose={onClose}
      innerStyle={{ height: 590, maxHeight: '90%', overflow: 'hidden' }}
    >
      <RiskWarning user={{ username }} onRegister={onClose} />
    </AppModal>
  );
}

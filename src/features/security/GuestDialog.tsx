/*
 * Shows a guest a prompt in a modal instead of a form; its view is loaded lazily, and one onClose
 * serves both the modal and that view.
 */
import { StyleSheet, Text } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { lazyView } from '@/core/lazyView';
import { UIMacro } from '@/core/screenMetrics';

/**
 * Declared at module level so that the lazy component keeps its identity between renders; made
 * inside GuestDialog, it would mount afresh each time.
 */
const TouristPopView = lazyView(
  () => import('@/features/account/tourist/TouristPopView'),
  // biome-ignore lint/plugin: dialogs are white
  <Text>Loading...</Text>,
);

interface Props {
  content: string;
  onClose: () => void;
}

/** Tells a guest to become a member first, in place of a form. */
export function GuestDialog({ onClose, ...prompt }: Props) {
  return (
    <AppModal
      header={t('view.local.securityCenter.touristTitle')}
      innerStyle={styles.box}
      closeIcon
      closeOnMask
      onClose={onClose}
    >
      <TouristPopView
        {...prompt}
        leftTitle={t('view.local.securityCenter.touristCancel')}
        rightTitle={t('view.local.securityCenter.touristAccount')}
        onClose={onClose}
      />
    </AppModal>
  );
}

const styles = StyleSheet.create({ box: { height: 330 * UIMacro.WIDTH_PERCENT } });

/*
 * Shows a task's rules as scrolling text in a box that the parent mounts to open and takes away on
 * onClose.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

export function TaskRulesModal({ memo, onClose }: { memo?: string; onClose: () => void }) {
  return (
    <AppModal
      header={t('view.local.minePage.task.alertTitle')}
      closeIcon
      closeOnMask
      onClose={onClose}
      innerStyle={styles.box}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.text}>{memo}</Text>
      </ScrollView>
    </AppModal>
  );
}

/**
 * The height grows with the screen's width, but stops at 85 percent of the space, and longer rules
 * scroll inside it.
 */
const styles = StyleSheet.create({
  box: { height: 480 * UIMacro.WIDTH_PERCENT, maxHeight: '85%', overflow: 'hidden', backgroundColor: '#fff' },
  page: { padding: 16 },
  text: { fontSize: 14, lineHeight: 22, color: '#333' },
});

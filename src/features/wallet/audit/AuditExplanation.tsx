/*
 * Shows a dialog that explains one column of the audit table through a fixed pair of sums, 3000 /
 * 5000, set between translated sentences. It keeps no state: the caller mounts it to open it and
 * has to unmount it in `onClose`.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { WIDTH_PERCENT } from '@/core/screenMetrics';

/** Says by an example what the two sums of a column mean. */
export function AuditExplanation({ title, onClose }: { title: string; onClose: () => void }) {
  // The title stands in the header and again inside the example, so the same sentences serve
  // whichever column was pressed.
  return (
    <AppModal header={title} closeIcon closeOnMask onClose={onClose} innerStyle={styles.box}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          {t('view.local.deposit.audit.depiction.example')}
          {title}
          {': 3000 / 5000\n'}
          {t('view.local.deposit.audit.depiction.betDepiction')}
          {t('view.local.deposit.audit.depiction.betGoal')}
        </Text>
      </ScrollView>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  // With the title and the close icon.
  box: { height: (245 + 55 + 75) * WIDTH_PERCENT, overflow: 'hidden', backgroundColor: '#fff' },
  content: { padding: 16 },
  text: { fontSize: 14, lineHeight: 22, color: '#333' },
});

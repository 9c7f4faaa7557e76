/*
 * Shows a question with a link to customer service behind it, next to the same icon that
 * `WalletInfoCard` uses.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openCustomerService } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { NoticeIcon } from './WalletInfoCard';
import { look } from './withdrawalLook';

/** Leads a member with a question to customer service. */
export function ServiceLine() {
  // The question is trimmed and one space added, so the gap is the same whatever the translation
  // ends with. The link is a text within the text, so it runs on in the line and wraps with it.
  return (
    <View style={styles.line}>
      <NoticeIcon />
      <Text style={[look.hint, styles.text]} numberOfLines={3}>
        {t('view.local.deposit.withdrawal.WithdrawalCenter.haveDoubt').trim()}{' '}
        <Text style={look.link} onPress={() => void openCustomerService()} role="link">
          {t('view.local.deposit.withdrawal.WithdrawalCenter.onlineService')}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 6, paddingHorizontal: 4 },
  text: { flexShrink: 1 },
});

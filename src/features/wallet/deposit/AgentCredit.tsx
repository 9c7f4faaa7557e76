/*
 * Shows a dialog with the agent's account in large type and a button that copies it. The caller
 * decides when it is mounted and closes it through `onClose`; copying leaves it open. The account
 * is also selectable, so it can be taken by hand.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';
import { onCopy } from '../payment/onCopy';

interface Props {
  /** Where the agent is to be reached. */
  isAccount: string;
  onClose: () => void;
}

/** How to reach an agent who takes deposits by hand. */
export default function AgentCredit({ isAccount, onClose }: Props) {
  return (
    <AppModal header={t('view.local.deposit.deposit.agentTitle')} closeIcon closeOnMask onClose={onClose}>
      <View style={styles.content}>
        <Text style={styles.label}>{t('view.local.deposit.deposit.depositDetail.account')}</Text>
        <Text style={styles.account} selectable>
          {isAccount}
        </Text>
        <DialogButton
          text={t('view.local.deposit.deposit.depositDetail.copyText')}
          onPress={() => void onCopy(isAccount)}
          isAlone
        />
      </View>
    </AppModal>
  );
}

/**
 * The white background is painted by the content itself, so the content rounds its own lower
 * corners as well.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#fff',
  },
  label: { fontSize: 14, color: '#666' },
  account: { marginBottom: 10, fontSize: 20, fontWeight: '600', textAlign: 'center', color: '#222' },
});

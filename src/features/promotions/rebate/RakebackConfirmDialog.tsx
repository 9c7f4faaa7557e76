/*
 * Draws the question that stands between the check of a rebate and its claim. It keeps no state
 * and sends no request: the caller renders it while it has something to ask, and the answer goes
 * back through a callback. Going back counts as a refusal, since it runs the same callback as the
 * cancel button.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';

/**
 * Either field may be missing, as RebatePage puts the data of its check in here unchanged.
 */
export interface RakebackConfirmInfo {
  /** The rebate is counted up to this moment. */
  deadline?: number;
  rebateAmount?: Amount;
}

interface Props {
  info: RakebackConfirmInfo;
  timezone: string;
  onCancel: () => void;
  /**
   * A press doesn't close the dialog. It stays until the caller stops rendering it, so a second
   * press can call this again.
   */
  onConfirm: () => void;
}

/** Tells how much there is to take, and asks whether to. */
export function RakebackConfirmDialog({ info, timezone, onCancel, onConfirm }: Props) {
  // Shown by the member's clock: 20:05 UTC on 10 January 2024 at GMT+08:00 reads 2024-01-11
  // 04:05:00.
  const deadline = stringFromTimestampWithHms(info.deadline, timezone);
  // The translation of confirmTip is a function that takes the deadline first and the formatted
  // sum second, so every language must keep that order of arguments.
  return (
    <AppModal label={t('view.local.rebate.rebateHint')} innerStyle={styles.box} onBack={onCancel}>
      <View style={styles.body}>
        <Image source={require('@/images/pop_up_warning.webp')} style={styles.picture} />
        <Text style={styles.title} role="heading">
          {t('view.local.rebate.rebateHint')}
        </Text>
        <Text style={styles.text}>
          {t('view.local.rebate.confirmTip')(deadline, formatMoney(info.rebateAmount))}
        </Text>
      </View>
      <View style={styles.answers}>
        <DialogButton text={t('view.local.rebate.cancel')} onPress={onCancel} isRefusal />
        <DialogButton text={t('view.local.rebate.sure')} onPress={onConfirm} />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 305, backgroundColor: '#fff' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 18 },
  picture: { width: 70, height: 70 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: '#333' },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: '#333' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
});

/*
 * Shows one transaction in a full modal as a scrolling column of cards. `detailCards` turns the
 * detail into groups of lines, and each group becomes a card whose lines may carry an icon, a
 * colour or a copy button. What is shown and in which order is therefore settled there; this code
 * only lays it out and handles copying.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { LowerInset } from '@/common/components/LowerInset';
import { FullModal } from '@/common/components/modal/FullModal';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { copyText } from '@/platform/clipboard';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { FAINT, INK } from '../table/recordColours';
import { type DetailLine, detailCards, type TransactionDetail } from './detailCards';

/**
 * Everything but `onClose` is handed on to `detailCards` as it came.
 */
export interface TransactionDetailProps extends TransactionDetail {
  onClose: () => void;
}

/**
 * Tells the member of either outcome, since copying leaves nothing to see on the page.
 */
async function copy(text: string): Promise<void> {
  if (await copyText(text)) AppToast.success(t('view.local.transactionRecord.copySuccess'));
  else AppToast.error(t('view.local.common.operatedFail'));
}

/**
 * With an icon, the label is drawn larger and bolder, as a heading for the line. The copy button
 * needs both `copies` and a value, so a blank line never offers to copy nothing.
 */
function Line({ icon, label, value, colour = INK, copies }: DetailLine) {
  return (
    <View style={styles.line}>
      {icon ? <RemoteImage uri={icon} style={styles.icon} resizeMode="contain" /> : null}
      <Text style={icon ? styles.channel : styles.label}>{label}</Text>
      <Text style={[styles.value, { color: colour }]} selectable>
        {value}
      </Text>
      {copies && value ? (
        <AppPressable style={styles.copy} hitSlop={10} onPress={() => void copy(value)}>
          <Text style={styles.copyText}>{t('view.local.transactionRecord.copy')}</Text>
        </AppPressable>
      ) : null}
    </View>
  );
}

/** Everything that the site tells of one movement of the member's money. */
export default function TransactionRecordDetails({ onClose, ...detail }: TransactionDetailProps) {
  // The first label of a card is its key, and each line's label is the key within the card. Labels
  // must therefore differ among the lines of a card, and first labels among cards, or React will
  // confuse them.
  return (
    <FullModal title={detail.moneyModalData.transactionTitle ?? ''} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.page}>
        {detailCards(detail).map((lines) => (
          <ShadowBoxView key={lines[0]?.label} style={styles.card}>
            {lines.map((line) => (
              <Line key={line.label} {...line} />
            ))}
          </ShadowBoxView>
        ))}
        <LowerInset />
      </ScrollView>
    </FullModal>
  );
}

/**
 * In a line the label keeps its width, up to 45%, and the value takes what is left. `minWidth: 0`
 * lets the value become narrower than its longest word.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 14, paddingVertical: 16 },
  card: {
    width: '90%',
    gap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.12,
    shadowRadius: 8,
  },
  line: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 28, height: 28 },
  channel: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: INK },
  label: { flexShrink: 0, maxWidth: '45%', fontSize: 13, lineHeight: 18, color: FAINT },
  // An address is one long word: it may be cut where the line ends.
  value: { flex: 1, minWidth: 0, fontSize: 13, lineHeight: 18, textAlign: 'right' },
  copy: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  copyText: { fontSize: 12, color: BUTTON_INK },
});

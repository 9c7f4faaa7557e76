/*
 * Draws one row with the member's balance and a button that opens the notes on paying in. The
 * balance comes in from outside and is only formatted here; the one piece of state is whether the
 * notes are open. The name before the sum and the notes' colours depend on operator and theme.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { AppModal } from '@/common/components/modal/AppModal';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';

/**
 * The first match wins: `liveRooms` gives a fixed name that isn't translated, even if
 * `ownWalletName` holds too. Without either, the general word for the balance is used.
 */
function label(): string {
  if (operatorHas('liveRooms')) return '游戏币';
  return t(
    operatorHas('ownWalletName') ? 'view.local.deposit.fund.myWallet' : 'view.local.deposit.fund.balance',
  );
}

/** What the member has now, and what to mind when paying in. */
export function DepositBalance({ balance }: { balance?: Amount }) {
  // The notes are mounted only while this is true, so they start scrolled to the top at each
  // opening.
  const [isOpen, setOpen] = useState(false);
  // The sum takes whatever width is left, while the button is held to 40 percent and cuts its text
  // to one line. A long translation therefore can't push the sum out of the row.
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label()}</Text>
      <SumText style={styles.money}>{formatMoney(balance)}</SumText>
      <AppPressable style={styles.notes} onPress={() => setOpen(true)}>
        <View style={styles.sign}>
          <Text style={styles.signText}>!</Text>
        </View>
        <Text style={styles.notesText} numberOfLines={1}>
          {t('view.local.deposit.fund.notice')}
        </Text>
      </AppPressable>
      {isOpen ? (
        <AppModal
          header={t('view.local.deposit.fund.notice')}
          closeIcon
          onClose={() => setOpen(false)}
          innerStyle={styles.box}
        >
          <ScrollView contentContainerStyle={styles.tips}>
            {(['tips1', 'tips2', 'tips3'] as const).map((tip) => (
              <Text key={tip} style={styles.tip}>
                {t(`view.local.deposit.fund.${tip}`)}
              </Text>
            ))}
          </ScrollView>
        </AppModal>
      ) : null}
    </View>
  );
}

/**
 * Shared by the ring, the sign in it and the words beside it. It is declared before `styles`
 * because that reads it at load.
 */
const INK = onPage(AppTheme.ASSIST_FONT_COLOR);

/**
 * The notes' box scales with the screen width but stops at 80 percent of the height, and longer
 * tips scroll inside it.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  label: { fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  money: {
    flex: 1,
    fontWeight: '600',
    fontSize: 20,
    color: onPage(AppTheme.WALLET_MONEY_FONT_COLOR),
  },
  notes: { maxWidth: '40%', height: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  sign: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: INK,
  },
  signText: { fontSize: 10, lineHeight: 13, color: INK },
  notesText: { flexShrink: 1, fontSize: 13, color: INK },
  box: { height: 380 * UIMacro.WIDTH_PERCENT, maxHeight: '80%', backgroundColor: '#fff', overflow: 'hidden' },
  tips: { gap: 12, padding: 20 },
  tip: { fontSize: 14, lineHeight: 22, color: '#333' },
});

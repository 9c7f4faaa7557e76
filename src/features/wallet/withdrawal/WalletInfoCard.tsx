/*
 * Shows the balance that can be paid out and, above it, the site's instructions if there are any.
 * The card gets its figures from the caller; the one state kept here is whether the instructions
 * are unfolded. They start open, fold at a press on their heading, and open again when page 2 of
 * the money tab is announced. `NoticeIcon` is shared with `ServiceLine`.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import { look } from './withdrawalLook';

/**
 * Settled once, when the module loads; it changes the words of the card, not its figures.
 */
const hasLiveRooms = operatorHas('liveRooms');

interface Props {
  walletBalance: Amount | undefined;
  /**
   * While this is true the balance isn't shown at all, even if it is known, so no sum is seen that
   * is about to change.
   */
  isMoneyComing: boolean;
  /** HTML, "" for none. */
  withdrawExplain: string;
}

/** What can be paid out, and the site's instructions for it. */
export function WalletInfoCard({ walletBalance, isMoneyComing, withdrawExplain }: Props) {
  // Without a text `Instructions` isn't mounted, so its folded state is lost when the text goes
  // away, and a later text starts unfolded.
  return (
    <>
      {withdrawExplain ? <Instructions text={withdrawExplain} /> : null}
      <ShadowBoxView style={[look.card, styles.wallet]}>
        {isMoneyComing ? (
          <ActivityIndicator
            style={styles.coming}
            color={styles.money.color}
            aria-label={t('view.local.bettingRecord.loading')}
          />
        ) : (
          <SumText style={styles.money}>{formatMoney(walletBalance)}</SumText>
        )}
        <Text style={styles.label}>
          {hasLiveRooms
            ? t('view.local.deposit.fund.liveStreamBalance')
            : t('view.local.deposit.fund.balance')}
        </Text>
        <View style={styles.notice}>
          <NoticeIcon />
          <Text style={[look.hint, styles.noticeText]}>
            {hasLiveRooms
              ? t('view.local.deposit.withdrawal.walletInfo.liveStreamIntoWallet')
              : t('view.local.deposit.withdrawal.walletInfo.intoWallet')}
          </Text>
        </View>
      </ShadowBoxView>
    </>
  );
}

/** Stands before a line that explains something. */
export function NoticeIcon() {
  // Takes no props: size and colour are fixed, so that it looks the same in front of any line.
  return (
    <View style={styles.icon}>
      <Text style={styles.iconText}>i</Text>
    </View>
  );
}

function Instructions({ text }: { text: string }) {
  // Open at first, so the instructions are seen without a press.
  const [isOpen, setOpen] = useState(true);
  // The effect returns what `on` returns, the function that ends the listening, so nothing is left
  // behind when the instructions go. Pages 0 and 1 leave the fold as it is.
  useEffect(() => appEvents.on('saving', (page) => page === 2 && setOpen(true)), []);
  // `HtmlView` doesn't scroll by itself and starts at `SHORT_TEXT`, so a text of up to 72 doesn't
  // push the wallet card down. That constant and `LOOK` may stand below, as they are read at
  // drawing, when the module has long been loaded.
  return (
    <View>
      <AppPressable
        style={styles.heading}
        onPress={() => setOpen(!isOpen)}
        hitSlop={{ top: 8, bottom: 5 }}
        aria-expanded={isOpen}
      >
        <Text style={styles.title}>{t('view.local.deposit.withdrawal.WithdrawalCenter.withdrawalInfo')}</Text>
        <Image
          source={require('@/images/help_icon_down.webp')}
          style={[styles.arrow, isOpen && styles.up]}
          resizeMode="contain"
        />
      </AppPressable>
      {/* Folded, not taken away: the text would load and be measured anew. */}
      <View style={!isOpen && styles.folded}>
        <HtmlView
          staticHtml={siteHtml(text, LOOK)}
          isScroll={false}
          width="100%"
          height={SHORT_TEXT}
          ownStyle={styles.text}
        />
      </View>
    </View>
  );
}

/** Most instructions are no higher, and what is below them doesn't move once they have been measured. */
const SHORT_TEXT = 72;

/**
 * Rules for the page that `siteHtml` makes. They work together with the transparent `text` style
 * of the view: if either had a background, the box would show.
 */
const LOOK = {
  // The page's own colours show, whatever the editors gave the text: a box of one colour would stand out from them.
  all: 'background-color: transparent !important;',
  body: `color: ${onPage(AppTheme.ASSIST_FONT_COLOR)};`,
};

/**
 * `money` also gives the spinner its colour, and `coming` keeps the spinner as high as the sum, so
 * the card doesn't jump when the balance arrives. The icon's radius of 8 on a box of 15 makes it
 * round.
 */
const styles = StyleSheet.create({
  wallet: { alignItems: 'center', paddingVertical: 16 },
  money: { fontSize: 28, fontWeight: 'bold', color: onPage(AppTheme.WALLET_MONEY_FONT_COLOR) },
  // As high as the sum.
  coming: { height: 33 },
  label: { marginTop: 4, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  notice: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 12, gap: 6 },
  noticeText: { flexShrink: 1 },
  icon: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 2,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
  iconText: { fontSize: 10, lineHeight: 12, fontWeight: 'bold', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  heading: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { width: 12, height: 12 },
  up: { transform: [{ rotate: '180deg' }] },
  folded: { height: 0, overflow: 'hidden' },
  text: { backgroundColor: 'transparent' },
});

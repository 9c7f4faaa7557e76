/*
 * Shows balance and address of the member's coin wallet, with ways to refresh the one, copy the
 * other and open the page that sells coins. When it mounts it asks for the link to that page and
 * then for the balance, in that order. The link is kept in state here, while balance and address
 * are read from the controller's user. A new methodId alone asks for nothing, so the caller has to
 * mount the panel afresh for another method, for instance with a key.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CoinWalletQuery } from '@/api/deposit';
import type { Amount, Id } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { formStyles } from '@/common/components/form/FormPage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { TurningIcon } from '@/common/components/TurningIcon';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import { useDepositController } from '../deposit/DepositContext';
import { CopyButton } from '../order/OrderRow';

/**
 * Lists the few texts used here, so that a misspelt name doesn't compile.
 */
const text = <
  Name extends
    | 'mydrusk'
    | 'myvelqa'
    | 'drusk'
    | 'velqa'
    | 'buyDrusk'
    | 'buyVelqa'
    | 'velqaMoney'
    | 'velqaAddress',
>(
  name: Name,
) => t(`view.local.deposit.deposit.${name}`);

/** The member's wallet of the site's own coins, and the way to buy some. Another method is another wallet. */
export function CoinWalletPanel({ methodId }: { methodId: Id }) {
  const { history, user, getRegisterAndGetLoginUrl, getVelqaPlayerBalance } = useDepositController();
  // Empty until the link has come; the buy button is faint and disabled for as long.
  const [buyLink, setBuyLink] = useState('');
  const [isRefreshing, setRefreshing] = useState(false);
  // Kept in state so that every render shares one step. Through setRefreshing it drives
  // isRefreshing, which turns the icon and disables the refresh button.
  const [step] = useState(() => createStep(setRefreshing));
  const isSport = useAppSelector(({ config }) => config.siteCategory === 'sport');
  // Built again at each render, so a refresh asks with the current name and method.
  const query: CoinWalletQuery = { username: user.username, 'result.Id': methodId };

  // The answer is not used here: the row shows user.velqaBalance, so a new balance appears once
  // the controller's user has changed.
  const refresh = () => step(() => getVelqaPlayerBalance(query), { veil: false });
  // As an effect event it sees the latest query and refresh without being a dependency, which lets
  // the effect below run on mount alone.
  const load = useEffectEvent(async () => {
    // The wallet is made by the first question for its link.
    const answer = await getRegisterAndGetLoginUrl(query);
    // Only the code '0' brings a link. Any other answer leaves the button disabled and shows the
    // site's message if there is one; no answer at all is passed over in silence here.
    if (answer?.code === '0') setBuyLink(answer.data?.url ?? '');
    else if (answer?.message) AppToast.error(answer.message);
    // Waits for the link, as before that there may be no wallet to have a balance. It runs without
    // a link too, so the balance is still asked for when that request brings none.
    await refresh();
  });
  // The void matters: React would take a returned promise for a cleanup function.
  useEffect(() => void load(), []);

  // The kind of site changes the words only; links, requests and layout are the same for both.
  return (
    <View style={styles.panel}>
      <Text style={styles.heading}>{text(isSport ? 'mydrusk' : 'myvelqa')}</Text>
      <ShadowBoxView style={formStyles.card}>
        <CoinWalletRow label={text('velqaMoney')} value={user.velqaBalance}>
          <AppPressable
            onPress={refresh}
            disabled={isRefreshing}
            hitSlop={10}
            aria-label={t('view.local.deposit.fund.sync')}
          >
            <TurningIcon
              isTurning={isRefreshing}
              source={require('@/images/drawer/refresh.webp')}
              style={styles.icon}
              tintColor={INK}
            />
          </AppPressable>
          <View style={styles.gap} />
          <AppPressable
            style={[styles.buy, !buyLink && styles.faint]}
            disabled={!buyLink}
            onPress={() =>
              history.push('jumpWebview', { link: buyLink, title: text(isSport ? 'drusk' : 'velqa') })
            }
          >
            <Text style={styles.buyText} numberOfLines={1}>
              {text(isSport ? 'buyDrusk' : 'buyVelqa')}
            </Text>
          </AppPressable>
        </CoinWalletRow>
        <View style={styles.line} />
        <CoinWalletRow label={text('velqaAddress')} value={user.velqaAddress}>
          <View style={styles.gap} />
          <CopyButton text={user.velqaAddress} />
        </CoinWalletRow>
      </ShadowBoxView>
    </View>
  );
}

/**
 * A missing value shows as "--", while a balance of 0 is shown as 0. The children follow the
 * value, so each row decides where its buttons stand.
 */
function CoinWalletRow({ label, value, children }: { label: string; value?: Amount; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value} numberOfLines={1} selectable>
        {value ?? '--'}
      </Text>
      {children}
    </View>
  );
}

/**
 * Has to stand above styles, which reads it as the module loads. The panel can use it from further
 * up because it does so only when it renders.
 */
const INK = onPage(AppTheme.MAIN_TXT_COLOR);

/**
 * The empty gap takes up the free width and pushes what follows it to the right edge; the value
 * may shrink, so a long address is cut before it crowds out the buttons.
 */
const styles = StyleSheet.create({
  panel: { gap: 10 },
  heading: { fontSize: 15, color: INK },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { height: 1, backgroundColor: AppTheme.LINE_COLOR },
  label: { minWidth: 40, fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  value: { flexShrink: 1, fontSize: 14, color: INK },
  icon: { width: 16, height: 16 },
  gap: { flex: 1 },
  buy: {
    minWidth: 82,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  faint: { opacity: 0.6 },
  buyText: { fontSize: 13, color: BUTTON_INK },
});

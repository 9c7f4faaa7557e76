/*
 * Shows the withdrawal page of one member: balance card and form, or a prompt to register for
 * guests. A WithdrawalHelper made on mount holds the logic and hands each new view to React state,
 * from which the card and the form are drawn. useShownPage decides when the helper loads, and a
 * key made from the login and the name replaces everything when the member changes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { openRegister } from '@/core/navigation/entrance';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import { ActionPromptView } from '../ActionPromptView';
import type { MoneyPageProps } from '../saving/SavingPage';
import { useShownPage } from '../saving/useShownPage';
import { WithdrawalContainer } from '../walletContainers';
import { WalletInfoCard } from './WalletInfoCard';
import { WithdrawalForm } from './WithdrawalForm';
import { WithdrawalHelper } from './WithdrawalHelper';
import { look } from './withdrawalLook';

type Props = ScreenProps<typeof WithdrawalContainer, MoneyPageProps>;

/**
 * Differs from this page's number, 2, so that a page without a session does not pass for the shown
 * one.
 */
const NOBODY = -1;
/**
 * The event that outdate() emits. Kept outside the component so that each render passes the same
 * array.
 */
const OUTDATED_BY = ['bindbanksucc'] as const;

function WithdrawalView({ store }: Pick<Props, 'store'>) {
  const { index, history, walletBalance, guestPlayer, isLogin } = store;
  // Made once, with the store of the first render. setView is declared below, which works because
  // the helper calls back only after its constructor has returned.
  const [helper] = useState(() => new WithdrawalHelper(store, (next) => setView(next)));
  const [view, setView] = useState(helper.view);
  useShownPage({
    page: 2,
    // After the end of a session the page stays for a while, and belongs to nobody.
    index: isLogin ? index : NOBODY,
    history,
    // show() marks money as coming before the load can answer, so the load does not judge a
    // balance that is still on its way.
    load: () => helper.show(),
    outdatedBy: OUTDATED_BY,
  });
  // Has to stay below the hooks, which must run in the same order on every render.
  if (guestPlayer) return <GuestPrompt />;

  const { isHeader, title } = paramsOf(history, 'saving');
  return (
    <View style={styles.page}>
      {isHeader ? (
        <NavHeader backButton={false}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
        </NavHeader>
      ) : null}
      <KeyboardScrollView contentContainerStyle={look.page}>
        <WalletInfoCard
          walletBalance={walletBalance}
          isMoneyComing={view.isMoneyComing}
          withdrawExplain={view.withdrawExplain}
        />
        <WithdrawalForm store={store} helper={helper} view={view} />
      </KeyboardScrollView>
    </View>
  );
}

/** Guests can't be paid out; a full account can. */
function GuestPrompt() {
  const { isCommonSport, upgrade, lm_upgrade } = useEmptyImages();
  return (
    <ActionPromptView
      img={isCommonSport ? lm_upgrade : upgrade}
      content={t('view.local.deposit.withdrawal.touristTips')}
      title={t('view.local.deposit.withdrawal.touristTitle')}
      onClick={() => openRegister({ showAble: true })}
    />
  );
}

/** What one member has typed, and what they have been told, is gone when the next one comes. */
function WithdrawalPage({ store }: Props) {
  // At logout "true ming" stops matching, so React mounts a new view with a new helper and empty
  // fields.
  return <WithdrawalView key={`${store.isLogin} ${store.username}`} store={store} />;
}

export default WithdrawalContainer<MoneyPageProps>(WithdrawalPage);

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});

/*
 * Puts the deposit page together: notice, balance, channels, and below them the form of the chosen
 * channel. A `DepositHelper`, made once, does the loading and reports through `setProgress`, while
 * the channels and methods themselves arrive by the store, so a drawing combines both. What the
 * form shares goes down as one context value. The last value that had a form is kept in a ref,
 * which lets the old form stand in while another channel loads.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import { playWelcome } from '@/common/device/playWelcome';
import { appEvents } from '@/core/events';
import { paramsOf } from '@/core/navigation/convertHistory';
import { isIphoneX } from '@/core/screenMetrics';
import { playMusic } from '@/core/sound/playSound';
import { themeStyles } from '@/core/themeStyles';
import { RefreshControl } from '@/platform/refreshControl';
import RechargeForm from '../recharge/RechargeForm';
import { useShownPage } from '../saving/useShownPage';
import { DepositBalance } from './DepositBalance';
import { DepositChannelList } from './DepositChannelList';
import { DepositContext } from './DepositContext';
import { atFirst, DepositHelper, type DepositStore } from './DepositHelper';
import { DepositMethodPanel } from './DepositMethodPanel';
import { DepositNotice } from './DepositNotice';
import { Held } from './Held';

/**
 * Stands outside the component, so that `useShownPage` gets the same array at each drawing.
 */
const CHANGES = ['savingBindbankSucc', 'securityThread'] as const;

interface Props {
  store: DepositStore & { index?: number };
}

/** Channel, method and amount: all that a member fills in to pay. */
export function DepositDesk({ store }: Props) {
  const { index, history, user, depositReducer } = store;
  // Without a wallet in the page's params the game wallet is meant, which is also the one that
  // shows a balance.
  const { wallet = 'gameWallet', isCustomVip, isTabBar } = paramsOf(history, 'depositPage');
  const [progress, setProgress] = useState(atFirst);
  // The initializer runs once, so the helper keeps the wallet and the store of the first drawing.
  // That is why it reads fresh data through `currentStore()` and not from these props.
  const [helper] = useState(() => new DepositHelper(wallet, store, setProgress));
  const [isPulled, setPulled] = useState(false);
  // Set at each drawing, since the helper outlives them. Both 0 and undefined count as shown; with
  // 1, `canCover()` turns false and the helper opens no prompt over the other page.
  helper.isShown = !index;

  const { channelData, depositChannelItem, depositMethodData, agentCreditArray } = depositReducer;
  const { load, round, binding, announcements } = progress;
  useShownPage({
    page: 0,
    index,
    history,
    outdatedBy: CHANGES,
    // Without a change no code is passed, and the helper falls back to the first channel.
    load: (change) => {
      void playWelcome('deposit');
      // Who has just bound a card for a channel goes on with that channel.
      void helper.getChannelList(change && depositChannelItem.code);
    },
  });
  // Coming back loads nothing by itself. It only raises the helper's age, so that the next
  // `latest()` reads the methods again before an account is shown.
  useEffect(() => appEvents.on('back', helper.outdate), [helper]);
  // A pull passes no code either, so it ends on the first channel.
  const refresh = async () => {
    void playMusic('loadmore');
    setPulled(true);
    await helper.getChannelList();
    setPulled(false);
  };

  // Methods or agents make a form, and fast recharge has one without either; left out here, it
  // would end as an empty list.
  const hasForm = Boolean(
    depositMethodData.arrayList?.length ||
      agentCreditArray.length ||
      depositChannelItem.code === 'isFastRecharge',
  );
  // Held together by the memo, so that progress such as new announcements doesn't by itself give
  // the form's parts a new context value.
  const page = useMemo(() => ({ ...store, helper, round }), [store, helper, round]);
  /** Until a channel's methods have come, those of the last one hold their place. */
  const last = useRef<typeof page>(undefined);
  if (hasForm) last.current = page;
  // While another channel loads, `hasForm` is false and the last page stays, held. Once loading
  // ends without methods this turns undefined, and the failed or empty notice shows. At the first
  // loading the ref is still empty, which gives the loading notice.
  const shown = hasForm || load === 'loading' ? last.current : undefined;
  return (
    <KeyboardScrollView
      keyboardVerticalOffset={isIphoneX ? 120 : 70}
      contentContainerStyle={[styles.content, themeStyles.savingStyle.customWrapper]}
      refreshControl={<RefreshControl refreshing={isPulled} onRefresh={() => void refresh()} />}
    >
      <DepositNotice announcements={announcements} />
      {wallet === 'gameWallet' ? (
        <DepositBalance balance={user.walletBalance} />
      ) : (
        <View style={styles.gap} />
      )}
      <DepositChannelList
        channels={channelData}
        chosen={depositChannelItem.code}
        onChoose={(channel) => void helper.chooseChannel(channel)}
      />
      {shown ? (
        <Held isHeld={!hasForm} onTouch={load === 'loading' ? helper.keepChannel : undefined}>
          <DepositContext value={shown}>
            <DepositMethodPanel />
            <RechargeForm
              walletType={wallet}
              isTabBar={isTabBar}
              isCustomVip={isCustomVip}
              forceBindBankcard={binding.forceBindBankcard}
              openBindBankTip={helper.openBindBankTip}
            />
          </DepositContext>
        </Held>
      ) : load === 'loading' ? (
        <ListLoading />
      ) : load === 'failed' ? (
        <ListFailed onRetry={() => void helper.getChannelList(depositChannelItem.code)} />
      ) : (
        <ListEmpty />
      )}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 },
  gap: { height: 12 },
});

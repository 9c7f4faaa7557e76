/*
 * Shows what is left to choose within a channel, and opens the dialogs with an agent's account or
 * a coin's address. The choice itself lives in the store; only what the two dialogs show is local
 * state. A press on a method without an address goes straight to the store, whereas agents and
 * methods with an address first pass through `helper.latest()`, so that the account shown comes
 * from a current list. The context may hold an older page than the store while a channel loads.
 */
import { useEffect, useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { playMusic } from '@/core/sound/playSound';
import { offersCoins } from '@/store/actions/depositActions';
import type { AgentChoice, MethodChoice } from '@/store/slices/depositReducer';
import { useDepositController } from './DepositContext';
import { SavingTag } from './SavingTag';

/**
 * Constant loaders for `FirstUse`: the code of a dialog isn't part of this module and is imported
 * when its loader is called.
 */
const loadAgent = () => import('./AgentCredit');
const loadAddress = () => import('./DigiccyAddressView');

/** What a channel leaves to choose: its methods, before them the coin, or its agents. */
export function DepositMethodPanel() {
  const { depositReducer, onMethodSelectedChangeData, getDepositOriginChannel, helper, history } =
    useDepositController();
  const { depositChannelItem, isOnline, depositMethodData, depositMethodItem, agentCreditArray } =
    depositReducer;
  const [agent, setAgent] = useState<AgentChoice>();
  const [paidTo, setPaidTo] = useState<MethodChoice>();

  // Also for the method that a channel starts with.
  useEffect(() => {
    // Runs again only when the store brings another method object. `canCover()` keeps the address
    // from opening over a page the member has moved on to.
    if (depositMethodItem.addressQrcodeUrl && helper.canCover()) setPaidTo(depositMethodItem as MethodChoice);
  }, [depositMethodItem, helper]);

  // Has to stay below the hooks, which must run in the same order at each drawing.
  if (isOnline) return null;
  const methods = depositMethodData.arrayList ?? [];
  // A coin is offered only if some method takes it. With the types usdt and btc but methods for
  // usdt alone, just usdt remains. Mind the spelling: `bankcode` on a coin, `bankCode` on a
  // method.
  const coins = offersCoins(depositChannelItem)
    ? recordsIn(depositMethodData.digiccyTypes).filter(({ bankcode }) =>
        methods.some(({ bankCode }) => bankCode === bankcode),
      )
    : [];
  // With coins on offer, only the methods of the chosen method's coin are listed; without them,
  // all.
  const shown = coins.length
    ? methods.filter(({ bankCode }) => bankCode === depositMethodItem.bankCode)
    : methods;

  // Takes undefined because the callers look the method up by index or coin and may find none.
  const choose = async (wanted: MethodChoice | undefined) => {
    if (!wanted) return;
    void playMusic();
    // No address, nothing that could be out of date: the method is chosen from the list as drawn,
    // without waiting.
    if (!wanted.addressQrcodeUrl) return onMethodSelectedChangeData(wanted, depositMethodData);
    const { depositMethodData: methods } = (await helper.latest()) ?? {};
    // The list may have been replaced while waiting, so the method is looked up again by `value`
    // and the pressed object dropped. If it has gone, or `latest()` gave nothing, the choice stays
    // as it was.
    const method = methods?.arrayList?.find(({ value }) => value === wanted.value);
    if (!methods || !method) return;
    onMethodSelectedChangeData(method, methods);
    // The one that is chosen already shows its address again.
    setPaidTo(method);
  };
  // The same way for agents, matched by `id`. The store gets the agent along with the new list it
  // was found in, and only then does the dialog open.
  const ask = async (wanted: AgentChoice | undefined) => {
    void playMusic();
    const { agentCreditArray: agents = [] } = (await helper.latest()) ?? {};
    const chosen = agents.find(({ id }) => id === wanted?.id);
    if (!chosen) return;
    onMethodSelectedChangeData(chosen, agents);
    setAgent(chosen);
  };
  // Asked of the live store while drawing, and only for this channel; it adds the reminder above
  // the methods.
  const needsCard = depositChannelItem.code === 'colcashy' && helper.lacksCard();
  return (
    <>
      {coins.length ? (
        <SavingTag
          label={t('view.local.deposit.deposit.digiccyLabel')}
          tagList={coins.map(({ bankcode, bankImg }) => ({
            title: bankcode.toUpperCase(),
            titleIcon: bankImg,
          }))}
          sIndex={coins.findIndex(({ bankcode }) => bankcode === depositMethodItem.bankCode)}
          onClick={(index) =>
            void choose(methods.find(({ bankCode }) => bankCode === coins[index]?.bankcode))
          }
        />
      ) : null}
      {shown.length ? (
        <SavingTag
          label={t('view.local.deposit.deposit.method')}
          tagList={shown.map(({ aliasName, payName, imgUrl, recommend }) => ({
            title: aliasName || payName,
            titleIcon: imgUrl,
            footerIcon: recommend,
          }))}
          columnNums={1}
          sIndex={shown.findIndex(({ value }) => value === depositMethodItem.value)}
          onClick={(index) => void choose(shown[index])}
          onBindBank={needsCard ? () => history.push('bindBankCard') : undefined}
        />
      ) : null}
      {agentCreditArray.length ? (
        <SavingTag
          label={t('view.local.deposit.deposit.vipAgantInformation')}
          tagList={agentCreditArray.map(({ aliasName, imgUrl }) => ({ title: aliasName, titleIcon: imgUrl }))}
          columnNums={1}
          sIndex={agentCreditArray.findIndex(({ types }) => types)}
          onClick={(index) => void ask(agentCreditArray[index])}
        />
      ) : null}
      {agent ? (
        <FirstUse
          load={loadAgent}
          props={{ isAccount: agent.account ?? '', onClose: () => setAgent(undefined) }}
        />
      ) : null}
      {paidTo ? (
        <FirstUse
          load={loadAddress}
          props={{
            item: paidTo,
            deposit: depositReducer,
            walletType: helper.walletType,
            getDepositOriginChannel,
            // The effect above doesn't open it again, as the method object is still the same.
            onClose: () => setPaidTo(undefined),
          }}
        />
      ) : null}
    </>
  );
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { DepositMethodList, WalletQuery } from '@/api/deposit';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { methodsIn } from '@/store/actions/depositActions';
import type { DepositState, MethodChoice } from '@/store/slices/depositReducer';
import { dealAccountInfo } from '../payment/depositDetailTools';
import type { DepositDetailsContainer } from '../walletContainers';

export interface ShownAccount
  extends Pick<ScreenProps<typeof DepositDetailsContainer>['store'], 'getDepositOriginChannel'> {
  deposit: Pick<DepositState, 'depositChannelItem' | 'depositMethodData'>;
  method: Partial<MethodChoice>;
  walletType: WalletQuery['walletType'];
}

/**
 * Whether the account that the member is shown takes no more money. It is asked for again, unseen, whenever it may be
 * out of date. What shows stays: they may have paid already. Without an answer nothing changes.
 */
export function useAccountChange(shown: ShownAccount): boolean {
  const [hasChanged, setChanged] = useState(false);
  const ask = useEffectEvent(async () => {
    const { deposit, method, walletType, getDepositOriginChannel } = shown;
    const { depositChannelItem: channel, depositMethodData } = deposit;
    const options = { isBackground: true };
    const answer = await getDepositOriginChannel(channel.code ?? '', { walletType }, options);
    if (answer?.code !== '0' || !answer.data || Array.isArray(answer.data)) return;
    const accountOf = (one: Partial<MethodChoice>, { hide }: DepositMethodList) =>
      [
        ...dealAccountInfo(channel.code, one, hide, channel.channelAccountType).map(({ value }) => value),
        one.address,
        // What follows a picture's name may differ from one answer to the next.
        one.qrCodeUrl?.split('?')[0],
      ].join('\n');
    const now = methodsIn(channel.code, answer.data, depositMethodData.arrayList).find(
      ({ value }) => value === method.value,
    );
    setChanged(!now || accountOf(now, answer.data) !== accountOf(method, depositMethodData));
  });
  useEffect(() => appEvents.on('back', () => void ask()), []);
  return hasChanged;
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { DepositMethodList, WalletQuery } from '@/api/deposit';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { methodsIn } from '@/store/actions/depositActions';
import type { DepositState, MethodChoice } from '@/store/slices/depositReducer';
import { dealAccountInfo } from '../payment/depositDetailTools';
import type { DepositDetailsContainer } from '../walletContainers';

/** A phone that has slept may find its network only now, and the next `back` is a minute away. */
const AGAIN_AFTER = 5000;
/** A site that is down for long isn't asked as often: each pause is twice as long as the last, up to this. */
const LONGEST_PAUSE = 5 * 60_000;

export interface ShownAccount
  extends Pick<ScreenProps<typeof DepositDetailsContainer>['store'], 'getDepositOriginChannel'> {
  deposit: Pick<DepositState, 'depositChannelItem' | 'depositMethodData'>;
  method: Partial<MethodChoice>;
  walletType: WalletQuery['walletType'];
}

/**
 * Whether the account that the member is shown takes no more money. It is asked for again, unseen, whenever it may be
 * out of date, until an answer comes. What shows stays: they may have paid already.
 */
export function useAccountChange(shown: ShownAccount): boolean {
  const [hasChanged, setChanged] = useState(false);
  /** Resolves to whether the site has answered. */
  const ask = useEffectEvent(async (): Promise<boolean> => {
    const { deposit, method, walletType, getDepositOriginChannel } = shown;
    const { depositChannelItem: channel, depositMethodData } = deposit;
    const options = { isBackground: true };
    const answer = await getDepositOriginChannel(channel.code ?? '', { walletType }, options);
    if (answer?.code !== '0' || !answer.data || Array.isArray(answer.data)) return answer !== undefined;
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
    return true;
  });
  useEffect(() => {
    let isOpen = true;
    let again: ReturnType<typeof setTimeout> | undefined;
    let pause = AGAIN_AFTER;
    const look = async () => {
      const isAnswered = await ask();
      clearTimeout(again);
      if (!isOpen || isAnswered) return;
      again = setTimeout(look, pause);
      pause = Math.min(2 * pause, LONGEST_PAUSE);
    };
    const stop = appEvents.on('back', () => {
      pause = AGAIN_AFTER;
      void look();
    });
    return () => {
      isOpen = false;
      clearTimeout(again);
      stop();
    };
  }, []);
  return hasChanged;
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { SignDetail } from '@/api/task';
import { openLogin } from '@/common/unit/games/launch/openLogin';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import { useAppEvent } from '../useAppEvent';
import { useComeback } from '../useComeback';
import { type Grade, type Won, wonGift, wonToday } from './DailySign';
import type { SignStore } from './SignView';

/** Whoever closes the panel that came by itself is left alone until the app starts again. */
const offers = { visitor: true, member: true };

const step = createStep();

/** What the panel of the daily sign-in knows and does. */
export function useDailySign({ fromHomePage, callBack, ...store }: SignStore) {
  const { isLogin, username } = store.redux.user;
  const [isOpen, setOpen] = useState(isLogin ? offers.member : offers.visitor);
  const [detail, setDetail] = useState<SignDetail>();
  const [won, setWon] = useState<Won>();
  /** Whoever is here can sign in today, or could when they came. Nobody knows while a member is about to return. */
  const [isDue, setDue] = useState(false);

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    const [wasClosed, answer] = await Promise.all([CacheTool.getData('signShow'), store.signDetail()]);
    if (!isCurrent() || answer?.code !== '0' || !answer.data) return;
    setDetail(answer.data);
    setDue(Boolean(answer.data.continueSign));
    if (answer.data.continueSign && !wasClosed && username) setOpen(true);
  });
  useEffect(() => {
    let isCurrent = true;
    if (isLogin) void load(() => isCurrent);
    else void credentials.forReturn().then((member) => isCurrent && setDue(!member));
    return () => {
      isCurrent = false;
      setDue(false);
      setDetail(undefined);
      setWon(undefined);
    };
  }, [isLogin]);

  useAppEvent('closeSignView', () => setOpen(false));
  useComeback((by) => {
    if (by === 'tab') setOpen(offers.visitor);
  });

  const claim = async (call: SignStore['continueSign'], read: (detail: SignDetail) => Won) => {
    const answer = await step(async () => call());
    if (!answer?.data) return;
    setDetail(answer.data);
    setWon(read(answer.data));
  };

  return {
    detail,
    won,
    /** The member has seen what it was. */
    forgetWon: () => setWon(undefined),
    /** The panel is to come by itself. */
    isOffered: isOpen && isDue,
    isLogin,
    maySign: !isLogin || Boolean(detail?.continueSign),
    sign: async () => {
      if (isLogin) return claim(store.continueSign, wonToday);
      setOpen(false);
      callBack?.();
      openLogin();
    },
    claimGift: (grade: Grade) => {
      if (detail?.availableTotalGrads?.includes(grade)) void claim(store.grandTotalSign, wonGift);
    },
    close: () => {
      if (fromHomePage) {
        offers.visitor = false;
        if (isLogin) offers.member = false;
        void CacheTool.set('signShow', true);
      }
      setOpen(false);
      callBack?.();
    },
  };
}

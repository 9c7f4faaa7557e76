import { useEffect, useEffectEvent, useState } from 'react';
import type { SignDetail } from '@/api/task';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import type { ApiEnvelope } from '@/core/http/types';
import { openLogin } from '@/core/navigation/entrance';
import { update_user } from '@/store/actions/userActions';
import { present } from '@/store/deferred';
import { useAppDispatch } from '@/store/hooks';
import { useAppEvent } from '../useAppEvent';
import { useComeback } from '../useComeback';
import { type Won, wonGift, wonToday } from './DailySign';
import type { SignStore } from './SignView';

/** Whoever closes the panel that came by itself is left alone until the app starts again. */
const offers = { visitor: true, member: true };

const step = createStep();

const hasDetail = ({ code, data }: ApiEnvelope<SignDetail>) => code === '0' && Boolean(data);

/** What the panel of the daily sign-in knows and does. */
export function useDailySign({ fromHomePage = false, callBack, ...store }: SignStore) {
  const { isLogin, isSign, username } = store.redux.user;
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(!fromHomePage || (isLogin ? offers.member : offers.visitor));
  /** Whoever is here can sign in today, or could when they came. Nobody knows while a member is about to return. */
  const [isDue, setDue] = useState(false);
  const [detail, setDetail] = useState<SignDetail>();
  const [won, setWon] = useState<Won>();

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    const ask = async () => store.signDetail();
    const [wasClosed, answer] = await Promise.all([
      CacheTool.getData('signShow'),
      // Nobody has asked for the panel that comes by itself.
      fromHomePage ? ask() : createStep()(ask, { accepts: hasDetail, veil: false }),
    ]);
    if (!answer?.data || !hasDetail(answer) || !isCurrent()) return;
    setDetail(present(answer.data));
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

  const takeNote = useEffectEvent(() => {
    if (!won) setDue(false);
  });
  useEffect(() => {
    // On another panel, where nothing was won here.
    if (isSign) takeNote();
  }, [isSign]);

  const leave = () => {
    setOpen(false);
    callBack?.();
  };
  useAppEvent('closeSignView', leave);
  useComeback((by) => {
    if (fromHomePage && by === 'tab') setOpen(offers.visitor);
  });

  const claim = async (call: SignStore['continueSign'], read: (detail: SignDetail) => Won) => {
    const answer = await step(async () => call());
    if (!answer?.data) return;
    const now = present(answer.data);
    setDetail(now);
    setWon(read(now));
    if (!now.continueSign) dispatch(update_user({ isSign: true }));
  };

  return {
    isWanted: isOpen && (isDue || !fromHomePage),
    detail,
    maySign: !isLogin || Boolean(detail?.continueSign),
    onSign: () => {
      if (isLogin) {
        void claim(store.continueSign, wonToday);
        return;
      }
      leave();
      openLogin();
    },
    onTotalSign: () => void claim(store.grandTotalSign, wonGift),
    won,
    onWonSeen: () => setWon(undefined),
    onClose: () => {
      if (fromHomePage) {
        offers.visitor = false;
        if (isLogin) offers.member = false;
        void CacheTool.set('signShow', true);
      }
      leave();
    },
  };
}

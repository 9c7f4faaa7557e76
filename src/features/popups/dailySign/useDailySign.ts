/*
 * Decides when the sign-in panel is wanted, loads the member's days and carries out claims. For a
 * member `load` asks for the days; for a visitor the panel is due unless a member is about to
 * return. A claim runs through `collect`: the days in its answer replace the old ones through
 * `take`, and `won` holds the reward until it has been seen. `offers` is shared by all uses of the
 * hook and outlives them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { SignDetail } from '@/api/task';
import { claim } from '@/common/tools/claim';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { update_user } from '@/store/actions/userActions';
import { useAppDispatch } from '@/store/hooks';
import { useAppEvent } from '../useAppEvent';
import { useComeback } from '../useComeback';
import { readSign, type Won, wonGift, wonToday } from './DailySign';
import type { SignStore } from './SignView';

/** Whoever closes the panel that came by itself is left alone until the app starts again. */
const offers = { visitor: true, member: true };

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
    const ask = async () => store.signDetail(fromHomePage ? { isBackground: true } : undefined);
    const [wasClosed, answer] = await Promise.all([
      CacheTool.getData('signShow'),
      // Nobody has asked for the panel that comes by itself.
      fromHomePage ? ask() : createStep()(ask, { accepts: hasDetail, veil: false }),
    ]);
    // An answer that comes after a login, a logout or an unmount is dropped, as the effect's
    // cleanup has already emptied the state.
    if (!answer?.data || !hasDetail(answer) || !isCurrent()) return;
    setDetail(readSign(answer.data));
    setDue(Boolean(answer.data.continueSign));
    // Brings the panel back for a visitor who pressed the button and then logged in: `onSign`
    // closes it without setting 'signShow'.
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
    // The member's own claim also sets `isSign`. Without this check a home page panel would vanish
    // before its reward has been seen.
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

  /** The days as they stand now. Nobody has pressed for them: a failure is no news. */
  const look = async () => {
    // Taken before the request and asked after it, so that one member's days don't end up with
    // another.
    const sameMember = session.mark();
    const answer = await store.signDetail({ isBackground: true });
    if (answer?.data && hasDetail(answer) && sameMember()) take(readSign(answer.data));
  };
  const take = (now: SignDetail) => {
    setDetail(now);
    if (!now.continueSign) dispatch(update_user({ isSign: true }));
  };
  const collect = async (call: SignStore['continueSign'], read: (detail: SignDetail) => Won) => {
    // A refusal is handed back to `claim`; without one the outcome is unknown, so the days are
    // asked for again.
    const answer = await claim('dailySign', () => call(), { onFailed: (refusal) => refusal || void look() });
    if (answer?.data) {
      const now = readSign(answer.data);
      take(now);
      // Reckoned from the new days, with this claim counted: a streak of 9 that becomes 10 earns
      // the third reward.
      setWon(read(now));
    } else if (answer) {
      AppToast.success(t('view.local.rebate.getSuccess'));
      void look();
    }
  };

  return {
    isWanted: isOpen && (isDue || !fromHomePage),
    detail,
    maySign: !isLogin || Boolean(detail?.continueSign),
    onSign: () => {
      if (isLogin) {
        void collect(store.continueSign, wonToday);
        return;
      }
      leave();
      openLogin();
    },
    onTotalSign: () => void collect(store.grandTotalSign, wonGift),
    won,
    onWonSeen: () => setWon(undefined),
    // Unlike `leave` alone, closing by hand is remembered. A member clears both flags, because the
    // return by tab reads `offers.visitor` for members too.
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

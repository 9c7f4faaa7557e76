/*
 * Hosts two popups around guest accounts: a warning about the risk to their money and a note once
 * they have become members. Each keeps a wish to be shown and hands it to `usePopup`, whose answer
 * decides whether it appears. The popup's own code is imported when it is first needed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { isTodaysMark } from '@/common/tools/dayMark';
import { CacheTool } from '@/core/cache/CacheTool';
import { useAppSelector } from '@/store/hooks';
import { useAppEvent } from '../useAppEvent';
import { useComeback } from '../useComeback';
import { usePopup } from '../usePopup';

const loadWarning = () => import('./RiskWarningModal');
const loadUpgraded = () => import('./UpgradeSuccessful');

/** Warns guests that their money can be lost; `isNew`: the guest has just come in. */
export function GuestWarningPopup({ isNew }: { isNew: boolean }) {
  const isGuest = useAppSelector(({ user }) => user.isLogin && Boolean(user.guestPlayer));
  const [isWanted, setWanted] = useState(false);
  const warn = async () => {
    // The mark is the one that the box in `RiskWarning` writes, so a guest who ticked it today is
    // left alone.
    if (!isTodaysMark(await CacheTool.getData('showOneTimes'))) setWanted(true);
  };
  const greet = useEffectEvent(() => void warn());
  useEffect(() => {
    if (isNew) greet();
  }, [isNew]);
  useComeback((by) => {
    if (isNew && by === 'tab') void warn();
  });
  useAppEvent('homePageType', ({ type, toggle }) => {
    // Opens without asking for today's mark, unlike the reminder below.
    if (type === 'showRiskWarning') setWanted(true);
    // The same reminder as above for a guest who has been here before.
    if (type === 'RiskWarning' && toggle && !isNew) void warn();
  });
  useAppEvent('closeSignView', () => setWanted(false));
  // The wish alone isn't enough: the events above can set it while the user is no guest.
  const isShown = usePopup('guestWarning', isWanted && isGuest);
  return isShown ? <FirstUse load={loadWarning} props={{ onClose: () => setWanted(false) }} /> : null;
}

/** Congratulates guests who have become members. */
export function UpgradedPopup() {
  const [isWanted, setWanted] = useState(false);
  useAppEvent('upgradeSuccess', () => setWanted(true));
  const isShown = usePopup('upgraded', isWanted);
  return isShown ? <FirstUse load={loadUpgraded} props={{ onClose: () => setWanted(false) }} /> : null;
}

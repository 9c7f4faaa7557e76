import type { AdvertItem } from '@/api/types';
import { openLoginDialog } from '@/core/navigation/entrance';
import { useAppSelector } from '@/store/hooks';
import { AdvertPopup } from './adverts/AdvertPopup';
import { SignView } from './dailySign/SignView';
import { GuestWarningPopup, UpgradedPopup } from './guest/GuestPopups';
import { LoginPopup } from './LoginPopup';
import { LanguagePopup } from './language/LanguagePopup';
import { RedPacket } from './redPacket/RedPacket';
import { RiskCheckPopup } from './riskCheck/RiskCheckPopup';

interface Props {
  /** The site's adverts; missing until the home data has come. */
  adverts?: readonly AdvertItem[] | null;
  /** A guest has just come in: the home route's `showRiskWarning`. */
  isNewGuest?: boolean;
  /** The member has pulled the lobby down. */
  isRefreshing?: boolean;
}

/**
 * What pops up over the lobby for the member, and the floating red packet. The home page draws it once and always,
 * last and home data or not: the sign-in dialog, which every tab may ask for, is in here.
 */
export function HomePopups({ adverts, isNewGuest = false, isRefreshing }: Props) {
  const showCheckIn = useAppSelector(({ config }) => config.showCheckIn);
  return (
    <>
      <LoginPopup />
      <RiskCheckPopup />
      <LanguagePopup />
      <GuestWarningPopup isNew={isNewGuest} />
      <UpgradedPopup />
      <AdvertPopup adverts={adverts ?? undefined} />
      {showCheckIn ? <SignView fromHomePage /> : null}
      <RedPacket refreshing={isRefreshing} onLogin={openLoginDialog} />
    </>
  );
}

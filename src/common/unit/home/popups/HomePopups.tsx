import type { AdvertItem } from '@/api/types';
import { AdvertPopup } from './adverts/AdvertPopup';
import { GuestWarningPopup, UpgradedPopup } from './guest/GuestPopups';
import { LoginPopup } from './LoginPopup';
import { LanguagePopup } from './language/LanguagePopup';
import { RiskCheckPopup } from './riskCheck/RiskCheckPopup';

interface Props {
  /** The site's adverts; missing until the home data has come. */
  adverts?: readonly AdvertItem[] | null;
  /** A guest has just come in: the home route's `showRiskWarning`. */
  isNewGuest?: boolean;
}

/**
 * What pops up over the lobby for the member. The home page draws it once and always, home data or not: the sign-in
 * dialog, which every tab may ask for, is in here.
 */
export function HomePopups({ adverts, isNewGuest = false }: Props) {
  return (
    <>
      <LoginPopup />
      <RiskCheckPopup />
      <LanguagePopup />
      <GuestWarningPopup isNew={isNewGuest} />
      <UpgradedPopup />
      <AdvertPopup adverts={adverts ?? undefined} />
    </>
  );
}

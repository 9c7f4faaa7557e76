import type { AdvertItem } from '@/api/types';
import { LoginPopup } from './LoginPopup';

interface Props {
  /** The site's adverts; missing until the home data has come. */
  adverts?: AdvertItem[];
  /** A guest has just come in: the home route's `showRiskWarning`. */
  isNewGuest?: boolean;
}

/**
 * What pops up over the lobby for the member. The home page draws it once and always, home data or not: the sign-in
 * dialog, which every tab may ask for, is in here.
 */
export function HomePopups(_props: Props) {
  return <LoginPopup />;
}

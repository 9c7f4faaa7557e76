import { FirstUse } from '@/common/components/FirstUse';
import { useLeaveWithPage } from '@/common/components/modal/useLeaveWithPage';
import type { ScreenProps } from '@/containers/createContainer';
import { SignContainer } from '../popupContainers';
import { usePopup } from '../usePopup';
import type { SignButtonLook } from './SignFooter';
import { useDailySign } from './useDailySign';

interface Host extends SignButtonLook {
  /** The panel comes by itself, to those who have not signed in today. Otherwise it opens when it is mounted. */
  fromHomePage?: boolean;
  /** The panel has closed. */
  callBack?: () => void;
}

export type SignStore = ScreenProps<typeof SignContainer, Host>['store'];

const loadPanel = () => import('./SignPanel');

function DailySignPopup({ store }: ScreenProps<typeof SignContainer, Host>) {
  const { isWanted, ...sign } = useDailySign(store);
  const isShown = usePopup(store.fromHomePage ? 'dailySignOffer' : 'dailySign', isWanted);
  // The lobby's own makes way for other pages by itself, and comes back.
  useLeaveWithPage(() => store.fromHomePage || sign.onClose());
  const { direction, isRound } = store;
  return isShown ? <FirstUse load={loadPanel} props={{ ...sign, direction, isRound }} /> : null;
}

/** The daily sign-in: a reward for each day, more for days in a row, and gifts for many of them. */
export const SignView = SignContainer<Host>(DailySignPopup);

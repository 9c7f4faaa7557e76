import { HttpApiMap } from '@/api/HttpApiMap';
import type { ActivityMsgData, Switch, SwitchRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { latestWins } from '@/core/latestWins';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { USER_TYPES } from '../actionTypes';
import { deferred, needed } from '../deferred';
import type { SiteConfig } from '../slices/config';
import { NO_SWITCHES } from '../slices/user';
import { changeConfig } from './homeActions';

/** A switch that doesn't come is off: the server drops what a site may not show. */
const isOn = (entry: Switch | undefined) => entry?.open === 1;

function featuresOf(switches: SwitchRecord): Partial<SiteConfig> {
  const referral = switches.mapSwitch?.switch;
  const referralIs = (...kinds: number[]) => referral !== undefined && kinds.includes(referral);
  return {
    initialized: true,
    activityMenu: switches.activityMenu ?? [],
    showShare: referralIs(0),
    showPromote: referralIs(1, 2, 3, 4),
    showAwardRule: referralIs(1, 2, 3),
    showReward: referralIs(1, 2),
    showDividend: referralIs(1, 3),
    promotionVersion: switches.mapSwitch?.recommendSwitch,
    showVip: isOn(switches.vipFunctionSwitch),
    showCheckIn: isOn(switches.signSwitch),
    showMission: isOn(switches.taskSwitch),
    showSponsor: switches.isShowSponsor,
    useOlderApi: switches.siteApiRelationSwitch?.open === 0,
    openSound: isOn(switches.appStartSoundSwitch),
    openGuest: isOn(switches.guestModeSwitch),
    showQrCode: isOn(switches.loginShowQrCodeSwitch),
    pcenterClientPopup: isOn(switches.playerCenterPopupSwitch),
    serviceTermsForcedShow: isOn(switches.serviceTermsForcedShow),
    serviceTermsShow: isOn(switches.serviceTermsShow),
    showSquare: isOn(switches.infoHallSwitch),
  };
}

type SoundFn = (soundOn: boolean, useOlderApi: boolean) => void;

/** A visitor's switches that come late must not hide what the member who has signed in since may see. */
const switchQuestion = latestWins();

const loadSwitches = (
  ask: () => Promise<ActivityMsgData | undefined>,
  withCategory: boolean,
  failFn?: () => void,
  soundFn?: SoundFn,
) =>
  deferred(
    async (dispatch) => {
      const isLatest = switchQuestion();
      const answer = await ask();
      if (!answer) return false;
      const { data: switches, apiSiteRoot = '', siteCategory = '' } = needed(answer.data);
      if (answer.code !== '0') {
        dispatch({ type: USER_TYPES.ON_OFF, payload: NO_SWITCHES });
        return undefined;
      }
      void CacheTool.set('apiSiteRoot', apiSiteRoot);
      const features = featuresOf(needed(switches));
      if (isLatest()) dispatch(changeConfig({ ...features, ...(withCategory ? { siteCategory } : {}) }));
      const soundOn = await soundSwitch.isOn(String(switches?.appStartSoundSwitch?.open) !== '0');
      soundFn?.(soundOn, Boolean(features.useOlderApi));
      return switches;
    },
    () => failFn?.(),
  );

/** Loads which features the site shows. Resolves to the switches, to false when no answer came. */
export const checkActivity = (failFn?: () => void, soundFn?: SoundFn) =>
  loadSwitches(HttpApiMap.activity.getActivityMsg, true, failFn, soundFn);

/** The same for a guest, whose answer knows no site category. */
export const checkGuestActivity = (failFn?: () => void, soundFn?: SoundFn) =>
  loadSwitches(HttpApiMap.activity.guestActivityMsg, false, failFn, soundFn);

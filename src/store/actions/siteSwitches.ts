import { activity } from '@/api/activity';
import type { ActivityMsgData, Switch, SwitchRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { recordsIn } from '@/core/http/read';
import type { CallOptions } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { USER_TYPES } from '../actionTypes';
import { deferred, needed } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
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
    activityMenu: recordsIn(switches.activityMenu),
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

export interface SiteSwitches {
  switches: SwitchRecord;
  /** The member's choice, or the site's where there is none. */
  soundOn: boolean;
  /** The categories of games come with the main index. */
  useOlderApi: boolean;
}

/** A visitor's switches that come late must not hide what the member who has signed in since may see. */
const switchQuestion = latestWins();

const loadSwitches = (ask: () => Promise<ActivityMsgData | undefined>, withCategory: boolean) =>
  deferred(
    async (dispatch): Promise<Outcome<SiteSwitches>> => {
      const isLatest = switchQuestion();
      const answer = await ask();
      if (!answer) return noAnswer;
      if (answer.code !== '0') {
        if (answer.data) dispatch({ type: USER_TYPES.ON_OFF, payload: NO_SWITCHES });
        return refused(answer);
      }
      const { data, apiSiteRoot = '', siteCategory = '' } = needed(answer.data);
      void CacheTool.set('apiSiteRoot', apiSiteRoot);
      const switches = needed(data);
      const features = featuresOf(switches);
      if (isLatest()) dispatch(changeConfig({ ...features, ...(withCategory ? { siteCategory } : {}) }));
      const soundOn = await soundSwitch.isOn(String(switches.appStartSoundSwitch?.open) !== '0');
      return done({ switches, soundOn, useOlderApi: Boolean(features.useOlderApi) });
    },
    () => noAnswer,
  );

/** Loads which features the site shows. */
export const checkActivity = (options?: CallOptions) =>
  loadSwitches(() => activity.getActivityMsg({}, options), true);

/** The same for a guest, whose answer knows no site category. */
export const checkGuestActivity = () => loadSwitches(activity.guestActivityMsg, false);

import { account } from './account.ts';
import { activity } from './activity.ts';
import { backwater } from './backwater.ts';
import { bindBonus } from './bindBonus.ts';
import { captcha } from './captcha.ts';
import { dailySign } from './dailySign.ts';
import { deposit } from './deposit.ts';
import { depositChannels } from './depositChannels.ts';
import { favourites } from './favourites.ts';
import { gameLink } from './gameLink.ts';
import { games } from './games.ts';
import { gifts } from './gifts.ts';
import { helpCenter } from './helpCenter.ts';
import { identity } from './identity.ts';
import { liveSite } from './liveSite.ts';
import { message } from './message.ts';
import { origin } from './origin.ts';
import { other } from './other.ts';
import { passwords } from './passwords.ts';
import { payments } from './payments.ts';
import { phones } from './phones.ts';
import { play } from './play.ts';
import { records } from './records.ts';
import { recovery } from './recovery.ts';
import { redPacket } from './redPacket.ts';
import { registration } from './register.ts';
import { share } from './share.ts';
import { social } from './social.ts';
import { sportsInfo } from './sportsInfo.ts';
import { task } from './task.ts';
import type { ApiTable } from './types.ts';
import { userInfo } from './userInfo.ts';
import { vip } from './vip.ts';
import { wheels } from './wheels.ts';
import { withdrawal } from './withdrawal.ts';

/** Every call the site answers. */
export const apiTable: ApiTable = {
  ...origin,
  ...games,
  ...gameLink,
  ...play,
  ...favourites,
  ...account,
  ...captcha,
  ...social,
  ...phones,
  ...registration,
  ...recovery,
  ...passwords,
  ...identity,
  ...userInfo,
  ...activity,
  ...message,
  ...dailySign,
  ...task,
  ...gifts,
  ...bindBonus,
  ...wheels,
  ...vip,
  ...backwater,
  ...redPacket,
  ...depositChannels,
  ...deposit,
  ...payments,
  ...withdrawal,
  ...records,
  ...other,
  ...helpCenter,
  ...share,
  ...sportsInfo,
  ...liveSite,
};

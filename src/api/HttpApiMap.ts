import { account } from './account';
import { activity } from './activity';
import { backwater } from './backwater';
import { collect } from './collect';
import { deposit } from './deposit';
import { download } from './download';
import { helpCenter } from './helpCenter';
import { info } from './info';
import { liveStream } from './liveStream';
import { message } from './message';
import { origin } from './origin';
import { other } from './other';
import { records } from './records';
import { security } from './security';
import { share } from './share';
import { task } from './task';
import { userInfo } from './userInfo';
import { vip } from './vip';

/** Every call that the app makes to its site's server, by area. */
export const HttpApiMap = {
  origin,
  other,
  account,
  userInfo,
  activity,
  deposit,
  security,
  message,
  collect,
  records,
  backwater,
  helpCenter,
  share,
  task,
  vip,
  download,
  liveStream,
  info,
};

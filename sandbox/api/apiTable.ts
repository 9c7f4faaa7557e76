import { account } from './account.ts';
import { activity } from './activity.ts';
import { games } from './games.ts';
import { origin } from './origin.ts';
import { other } from './other.ts';
import type { ApiTable } from './types.ts';
import { userInfo } from './userInfo.ts';

/** Every call the site answers. */
export const apiTable: ApiTable = { ...origin, ...games, ...account, ...userInfo, ...activity, ...other };

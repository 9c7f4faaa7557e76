import { activity } from './activity.ts';
import { origin } from './origin.ts';
import type { ApiTable } from './types.ts';

/** Every call the site answers. */
export const apiTable: ApiTable = { ...origin, ...activity };

import type { CallOptions } from '@/core/http/types';
import { onLoginChange } from '../infoSettings';
import { AnchorContainer } from '../request/infoContainers';

const { getDomain, liveLoginToken, getLiveContext, getNavList } = AnchorContainer.store;

/** What every call to the live-streaming site needs. */
export interface LiveSession {
  sitePath: string;
  options: { opts: { headers: { Host: string } } };
  /** Stands before the site's relative picture paths. */
  imgRoot: string;
  /** The part of the site whose rooms are shown. */
  navListId?: number | string;
  /** All that it was to tell has come. */
  isWhole: boolean;
}

const ROOMS = '直播';

async function open(own?: CallOptions): Promise<LiveSession | undefined> {
  const login = await getDomain({ jumpType: '1' }, own);
  const { url = '', domain = '', token = '' } = (login?.success && login.model?.model) || {};
  if (!domain) return undefined;
  const sitePath = (url.split('{0}')[0] ?? '') + domain;
  const options = { opts: { headers: { Host: domain } } };
  const asked = { ...own, ...options };
  const known = await liveLoginToken(sitePath, { token }, asked);
  if (!known?.success) return undefined;
  const [context, menu] = await Promise.all([
    getLiveContext(sitePath, {}, asked),
    getNavList(sitePath, {}, asked),
  ]);
  const entries = (menu?.success && menu.model) || [];
  return {
    sitePath,
    options,
    imgRoot: (context?.success && context.imgRoot) || '',
    navListId: entries.find(({ menuName }) => menuName === ROOMS)?.id,
    isWhole: Boolean(context?.success && menu?.success),
  };
}

let current: Promise<LiveSession | undefined> | undefined;

// The site knows its guests by whoever is signed in here.
onLoginChange(() => {
  current = undefined;
});

/** The site no longer takes this one: whoever asks next opens another, unless somebody has already. */
export async function endLiveSession(refused: LiveSession): Promise<void> {
  const own = current;
  if ((await own) === refused && current === own) current = undefined;
}

/** The session with the live-streaming site: one for all who ask, opened anew after a refusal or a missing answer. */
export async function liveSession(options?: CallOptions): Promise<LiveSession | undefined> {
  const own = current ?? open(options);
  current = own;
  const session = await own;
  if (!session?.isWhole && current === own) current = undefined;
  return session;
}

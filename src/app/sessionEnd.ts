import { CacheTool } from '@/core/cache/CacheTool';
import { SidTool } from '@/core/cache/SidTool';
import { appEvents } from '@/core/events';
import type { RequestTrace } from '@/core/http/HttpCorvoService';
import { openLoginAfresh, openLoginOver } from '@/core/navigation/entrance';
import { navigationRef } from '@/core/navigation/navigation';
import type { TabRoutes } from '@/core/navigation/openTab';
import type { MainRoutes } from '@/core/navigation/routes';
import { overlayHost } from '@/core/overlay/overlayHost';
import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';
import { ReduxTool } from '@/store/ReduxTool';

/** Whether the end is already known here, or the server first wants to be told that we know. */
type EndKind = 'known' | 'report';

interface EndOptions {
  /** The request that was refused: one of an earlier session ends nothing. */
  request?: RequestTrace;
  /** false leaves whoever reads sports information where they are: that can be read signed out. */
  toLogin?: boolean;
}

/** What sports information is read on, the lobby's tabs included. */
const READ_BY_ALL: ReadonlySet<string> = new Set<keyof MainRoutes | keyof TabRoutes>([
  ...(['home', 'info'] as const),
  ...(['allGods', 'informationDetails', 'mainAnchor', 'moreAnchor', 'professor', 'program'] as const),
  'streamRoom',
]);

const pageInFront = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** Whether the page in front would show what is a member's, to whoever stands before it once the lock has gone. */
function isPrivate(): boolean {
  const page = pageInFront();
  return overlayHost.isLocked() || (page !== undefined && !READ_BY_ALL.has(page));
}

/** Whether the session that is being ended is still the one here: it stays until the report of its end has left. */
let isEnding = () => false;

/**
 * The one way in which the server ends a session, whatever words it uses. Answers that were under way
 * together report the same end many times; the member sees it once. Resolves to whether this call was it; to nothing
 * where there was no session to end, and a visitor has yet to hear why they were refused.
 */
export async function endSession(
  kind: EndKind,
  { request, toLogin = true }: EndOptions,
): Promise<boolean | undefined> {
  const isStillHere = session.mark();
  const current = (await CacheTool.getData('userToken')) ?? undefined;
  // Another answer may have read the token at the same time, and have ended the session since.
  if (!isStillHere() || isEnding() || (request && request.userToken !== current)) return false;
  // A visitor keeps the lobby that is there: a new one's questions would be refused as well, and so on without end.
  if (!session.isIn) {
    void SidTool.clear();
    if (toLogin) openLoginOver();
    return undefined;
  }
  const mustLeave = toLogin || isPrivate();
  appEvents.emit('rn_login_out');
  isEnding = session.mark();
  if (mustLeave) {
    appEvents.emit('tabBarClick', { routeName: 'login' });
    openLoginAfresh();
  }
  if (kind === 'report') void currentStore().dispatch(ReduxTool.Set606Error());
  else currentStore().dispatch(ReduxTool.SetLogout());
  return true;
}

import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { warn } from '@/common/components/modal/warn';
import { playWelcome } from '@/common/device/playWelcome';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { type History, paramsOf } from '@/core/navigation/convertHistory';
import { session } from '@/core/session';
import { signIn } from '@/features/account/signIn';
import { getUserAssert } from '@/store/actions/fundActions';
import { getUserInfo } from '@/store/actions/userActions';
import { balance } from '@/store/balance';
import { currentStore } from '@/store/currentStore';
import { owedCollection, takeLeftover, waitsForOtherTab } from '@/store/gameMoney';
import { onGameElsewhere } from '@/store/gameTabs';
import { AppTheme } from '@/theme/AppTheme';
import { checkForUpdate } from './checkForUpdate';

const WELCOME_AFTER = 200;

let ends: (() => void)[] = [];

/**
 * What the app does by itself once the lobby is there. It keeps no store and no navigation of its own: both are
 * others after a crash, and the lobby may open many times in a run.
 */
export const HomePageHelper = {
  initPage(history: History): void {
    HomePageHelper.unmountPage();
    ends = [
      appEvents.on('exit_game', () => void collectMoney()),
      appEvents.on('loginSuccess', () => void collectLeftover()),
      appEvents.on('collectAgain', () => void collectOwed()),
      // A tab that was playing may have died meanwhile.
      appEvents.on('back', () => void (waitsForOtherTab() || collectOwed())),
      onGameElsewhere(() => void showBalance()),
      appEvents.on('close_sound', () => void silence()),
    ];
    void collectLeftover();
    setTimeout(playWelcome, WELCOME_AFTER, 'home');
    // What can't be asked now is asked at the next start.
    checkForUpdate().catch(() => undefined);
    if (paramsOf(history, 'home').shouldLogin !== false) void signInAgain();
    if (!AppTheme.ISOWNECUSTOMER) void keepCustomerService();
    const { isLogin, guestPlayer } = currentStore().getState().user;
    if (isLogin && guestPlayer) appEvents.emit('homePageType', { type: 'RiskWarning', toggle: true });
  },

  unmountPage(): void {
    for (const end of ends) end();
    ends = [];
  },
};

const isSignedIn = () => currentStore().getState().user.isLogin;

/** Nobody has asked for it, and nobody waits. */
async function showBalance(): Promise<void> {
  if (isSignedIn()) await currentStore().dispatch(getUserAssert({ isBackground: true }));
}

/**
 * Brings back a member who wants to be remembered. A refusal is no news: they see that they are signed out. Sites count
 * wrong passwords and lock the account, so one that was refused isn't sent at the next start.
 */
async function signInAgain(): Promise<void> {
  const attempt = isSignedIn() ? undefined : await credentials.forReturn();
  if (!attempt || isSignedIn()) return;
  const end = await signIn(attempt, { isAuto: true });
  // Whoever has signed in by hand meanwhile has chosen anew what is remembered.
  if (end.kind !== 'refused' || isSignedIn()) return;
  const { success, propMessages } = end.answer;
  // Where a code was missing, or no session was there, nobody has looked at the password.
  if (success === false && !propMessages?.captcha) await credentials.endReturn();
}

/**
 * The member has left a game: what is at the providers comes back into the main wallet. The lobby below every game
 * sees to that alone. Visitors leave nothing. `isQuiet`: nobody waits for it here.
 */
async function collectMoney({ apiId, isQuiet }: { apiId?: Id; isQuiet?: boolean } = {}): Promise<void> {
  if (!isSignedIn()) return;
  const { dispatch } = currentStore();
  if (waitsForOtherTab(apiId)) {
    // If they do play there, both games' money comes back when that one ends.
    await showBalance();
    return;
  }
  const sameMember = session.mark();
  const outcome = await balance.recycle(apiId, isQuiet ? { isBackground: true } : undefined);
  if (!sameMember()) return;
  if (outcome.kind === 'done') {
    // Their grade, for one, goes by what they play.
    await dispatch(getUserInfo({ isBackground: true }));
    return;
  }
  if (isQuiet) {
    if (outcome.kind === 'refused') await showBalance();
    return;
  }
  // No answer came, and the balances have been loaded since: they don't tell either.
  if (outcome.kind === 'noAnswer') {
    if (outcome.message && !failures.isTold(outcome)) warn(outcome.message);
    return;
  }
  // What they took along is still there. The lobby must not show it as if it were here, nor as if it were gone.
  warn(t('view.local.deposit.fundCenterContainer.recoveryFailure'), outcome.message);
  await balance.refresh();
}

/** A game that ended with the session, or with the app, has kept the member's money until they are here again. */
async function collectLeftover(): Promise<void> {
  if (!session.isInGame && (await takeLeftover())) await collectMoney();
}

/** Quietly where the member has been told that their money is on its way. */
async function collectOwed(): Promise<void> {
  const owed = await owedCollection();
  if (owed) await collectMoney({ apiId: owed.apiId, isQuiet: !owed.isNews });
}

async function silence(): Promise<void> {
  const { MusicManager } = await import('@/core/sound/MusicManager');
  MusicManager.getInstance().pauseAll();
}

/** The tab bar has to know at a press whether customer service opens inside the app. */
async function keepCustomerService(): Promise<void> {
  const answer = await HttpApiMap.other.getCustomerService({}, { isBackground: true });
  if (answer?.code === '0' && answer.data) await CacheTool.set('customUrl', answer);
}

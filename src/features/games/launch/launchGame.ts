import type { GameUrlAnswer, ThirdAppInfo } from '@/api/gameTypes';
import { TransferModal } from '@/common/components/modal/TransferModal';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import { fetchCode } from '@/core/fetchCode';
import { textIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { offerThirdApp } from '@/features/games/jumpThirdApp/offerThirdApp';
import { balance } from '@/store/balance';
import { currentStore } from '@/store/currentStore';
import { askGameLink } from '@/store/gameMoney';
import { noGameHere } from '@/store/gameTabs';
import { gameRoutes } from '../gameRoutes';
import { Category, type LaunchEntry } from './LaunchEntry';
import { type Launcher, type LaunchProfile, launchProfiles } from './launchProfiles';
import { askAmount, confirmRatio } from './prompts';
import { resolveTile } from './resolveTile';
import { showInBrowser } from './showInBrowser';

const DOUBLE_TAP = 300;
/** A tile is seen to be pressed before the lobby gets busy. */
const PRESS_SHOWS = 50;
let isTapped = false;

/**
 * The one way into a game, for everything that a member can press:
 *
 *   onPress={() => void launchGame(game, 'lobby')}
 *
 * It does the rest by itself: the second of two quick taps is dropped, a visitor is asked to sign in, the prompts
 * come one after the other, the server is asked, and the game opens: on the route `enterGame`, in the browser, or as
 * the provider's own app. When it doesn't, the member has been told why. Nothing has to be listened to for it.
 *
 * - 'home': every tile and match of the home page. A tile that stands for a list opens that list. Tiles carry the
 *   `apiType` of their category, and the `level` of the lottery category.
 * - 'lobby': games, search results and recommendations of the games lobby; those of a free-try set with `apiType` -3.
 * - 'recommended': the page of recommended games.
 * - 'favourites': games that the member marked or played last, with their `id` as `gameId`.
 */
export async function launchGame(game: LaunchEntry, launcher: Launcher): Promise<void> {
  if (isTapped) return;
  isTapped = true;
  setTimeout(() => {
    isTapped = false;
  }, DOUBLE_TAP);
  let launched: LaunchEntry | undefined = game;
  if (launcher === 'home') {
    await new Promise((resolve) => setTimeout(resolve, PRESS_SHOWS));
    launched = resolveTile(game);
  }
  if (launched) await launch(launched, launchProfiles[launcher]);
}

/** One link at a time: asking for it already moves the member's money. */
const askLink = createStep();

async function launch(game: LaunchEntry, profile: LaunchProfile): Promise<void> {
  const isFreeTry = game.apiType === Category.freeTry;
  const { user, config } = currentStore().getState();
  if (profile.signIn && !user.isLogin && !(profile.freeTry && isFreeTry)) {
    profile.signIn();
    return;
  }
  if (!game.gameLink) {
    tellFailure();
    return;
  }
  const tipIsDue = profile.ratioTip === 'all' || (profile.ratioTip === 'paid' && !isFreeTry);
  if (game.ratio && tipIsDue && !(await confirmRatio())) return;
  const amount = profile.amountPrompt && config.customBalanceEnable ? await askAmount() : 0;
  if (amount === undefined) return;
  if (!(await TransferModal({ isLive: false, openHint: true }))) return;

  const sameMember = session.mark();
  const link = withAmount(game.gameLink, amount);
  // Where the lobby stays in sight, it must not show money that is at the provider by now.
  const showWhatIsLeft = () => {
    noGameHere();
    if (user.isLogin && sameMember()) void balance.refresh();
  };
  const answer = await askLink(
    async () => {
      // The answer takes the member's money along: the game's page has to be at hand by then.
      await fetchCode(gameRoutes.enterGame);
      return askGameLink(link);
    },
    { onRefused: showWhatIsLeft },
  );
  if (answer && sameMember() && !open(game, answer.data ?? {}, profile)) showWhatIsLeft();
}

function withAmount(gameLink: string, amount: string | 0): string {
  if (!amount) return gameLink;
  const joint = gameLink.includes('?') ? '&' : '?';
  return `${gameLink}${joint}customPlayerBalance=${encodeURIComponent(amount)}`;
}

/** Some providers only name an app to sign their own members in; that is none to offer. */
const hasOwnApp = (app: ThirdAppInfo) =>
  [app.iosAppId, app.iosDownloadItms, app.androidDownload].every((part) => typeof part === 'string');

const tellFailure = () => AppToast.error(t('view.container.game.enterGameError'));

/** A game that its player can't get into needs no money. */
const takeMoneyBack = ({ apiId }: LaunchEntry) => appEvents.emit('exit_game', { 'search.apiId': apiId });

/** Whether the game has opened in the app. */
function open(game: LaunchEntry, answer: GameUrlAnswer, { loginPage, ownApp, tone }: LaunchProfile): boolean {
  const { gameMsg, openInApp, loginType, loginHtml, additionalResult: app } = answer;
  const gameLink = answer.gameLink || '';
  const { cover, name, gameId = 0, apiId, apiTypeId, mobileAdaptation: turn } = game;
  // Some sites write a number.
  const mobileAdaptation = turn === undefined ? turn : textIn(turn);
  const shown = { gameLink, cover, name, gameId, apiId, apiTypeId, mobileAdaptation };

  if (loginPage && loginType === 'HTML' && loginHtml) {
    navigation.push('enterGame', { ...shown, gameHtml: loginHtml });
    return true;
  }
  if (!gameLink) {
    // The loading veil has to be gone, or the toast would be lost.
    AppToast.close(() => (gameMsg ? AppToast[tone](gameMsg) : tellFailure()));
  } else if (ownApp && app && hasOwnApp(app)) {
    offerThirdApp(game, app);
  } else if (openInApp) {
    navigation.push('enterGame', shown);
    return true;
  } else {
    void showInBrowser(gameLink, name).then((isOpened) => isOpened || takeMoneyBack(game));
  }
  return false;
}

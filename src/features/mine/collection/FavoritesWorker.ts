import type { CollectedGame } from '@/api/gameTypes';
import { alert } from '@/common/components/modal/alert';
import type { ScreenProps } from '@/containers/createContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { launchGame } from '@/features/games/launch/launchGame';
import type { FavoritesContainer } from '../mineContainers';

export type FavoritesStore = ScreenProps<typeof FavoritesContainer>['store'];

/** The provider whose games are a page of the sports app. */
const AI_SPORT = 126;

async function openAiSport(): Promise<void> {
  const site = await CacheTool.getData('sitesConfig');
  if (site?.buildType === 'sport') navigation.push('aiSport');
  else AppToast.error(t('view.local.mineFavorites.aiGameToast'));
}

export function play(game: CollectedGame): void {
  void playMusic('normal');
  if (figureIn(game.apiId) === AI_SPORT) {
    void openAiSport();
    return;
  }
  const { id, gameLink, apiGameLink } = game;
  void launchGame({ ...game, gameId: id ?? 0, gameLink: gameLink || apiGameLink }, 'favourites');
}

const step = createStep();

/** Asks whether a game is to be no favourite any more. `onRemoved` runs once the site has agreed. */
export function offerRemoval(
  { id, apiId, apiTypeId }: CollectedGame,
  { setUpdateGameCollect }: FavoritesStore,
  onRemoved: () => void,
): void {
  const remove = async () => {
    const params = { 'search.gameId': id, 'search.apiId': apiId, 'search.apiTypeId': apiTypeId };
    if (!(await step(() => setUpdateGameCollect(params)))) return;
    // At once: the call only turns the mark over, and a second one would set it again.
    onRemoved();
    AppToast.close(() => AppToast.success(t('view.container.mine.favorites.cancelCollectionSuccess'), 1.5));
  };
  alert({
    content: t('view.container.mine.favorites.isCancelCollectTxt'),
    rightText: t('view.container.mine.favorites.sure'),
    onRightClick: () => void remove(),
  });
}

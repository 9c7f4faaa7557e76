import { LMSiteInfo } from '@/core/line/currentLine';
import { navigation } from '@/core/navigation/navigation';
import { electronUpdate } from '@/store/actions/electronActions';
import { currentStore } from '@/store/currentStore';
import { Category, type LaunchEntry } from './LaunchEntry';

/** In place of a provider's id: the tile of the recommended games. */
const RECOMMENDED = -1;
const SPORTS = 3;
/** Sites whose sports tile stands for one provider of the list behind it. */
const SPORTS_PROVIDERS: Record<string, number> = { 270: 40, 1165: 66 };

/** The lobby opens on this provider's games. */
function keepGameSet({ apiId, name = '', cover = '', apiTypeId, apiType }: LaunchEntry): void {
  const ids = { apiId: apiId ?? '', apiTypeId: apiTypeId ?? '', parentApiType: apiType ?? '' };
  currentStore().dispatch(electronUpdate({ ...ids, name, cover, listType: 'simple' }));
}

/** What a sports tile opens: the site's provider, else the tile itself, else the first entry that can open. */
function sportsOf(tile: LaunchEntry): LaunchEntry {
  const { gameList = [], gameLink } = tile;
  const provider = SPORTS_PROVIDERS[LMSiteInfo().sid ?? ''];
  const ofSite = gameList.findLast(({ apiId }) => apiId === provider);
  if (ofSite) return ofSite;
  return (!gameLink && gameList.find((entry) => entry.gameLink)) || tile;
}

/** Opens the list that a tile of the home page stands for, or gives the game that it launches. */
export function resolveTile(tile: LaunchEntry): LaunchEntry | undefined {
  const { apiId, apiType, apiTypeId, loadGame, level } = tile;
  if (apiId === RECOMMENDED) {
    navigation.push('recommendGame', { sections: 0, angle: 249 });
    return undefined;
  }
  const { blockchain, casino, lottery } = Category;
  const hasList =
    (loadGame && apiType !== blockchain) || apiType === casino || (apiType === lottery && !level);
  // Whoever may try the tile for free may try what it stands for.
  if (!hasList && apiTypeId === SPORTS) return { ...sportsOf(tile), apiType };
  keepGameSet(tile);
  if (!hasList) return tile;
  navigation.push('electronicGame');
  return undefined;
}

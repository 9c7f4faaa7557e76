import type { ApiTypeEntry, GameEntry } from '@/api/gameTypes';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { Category } from '@/features/games/launch/LaunchEntry';

const CARDS = 5;
const FISHING = -1;
const HOT = -2;

/** Their providers have lists of games, which the games lobby shows. */
const WITH_LISTS = [Category.casino, Category.lottery, CARDS];
/** Here providers of all kinds stand side by side. */
const MIXED = [FISHING, HOT];

type Group = Partial<Pick<ApiTypeEntry, 'apiType' | 'siteApis' | 'gameList'>> & Partial<GameEntry>;
const CODES = ['apiType', 'apiTypeId', 'apiId'] as const;

/** Codes are compared as numbers all over the app; some sites write them as texts. */
function withCodes<Entry extends Group>(entry: Entry): Entry {
  const { siteApis, gameList } = entry;
  const read: Group = { ...entry };
  for (const name of CODES) if (typeof entry[name] === 'string') read[name] = figureIn(entry[name]);
  if (siteApis) read.siteApis = recordsIn(siteApis).map(withCodes);
  if (gameList) read.gameList = recordsIn(gameList).map(withCodes);
  return read as Entry;
}

/** The casino's providers are tiles: too many for tabs. */
const withoutTabs = (category: ApiTypeEntry): ApiTypeEntry =>
  category.apiType === Category.casino ? { ...category, level: false } : category;

/** What the site's list of games shows to this person. Free play is for visitors. */
export function categoriesFor(isLogin: boolean, list: readonly ApiTypeEntry[]): ApiTypeEntry[] {
  const isShown = ({ apiType, siteApis }: ApiTypeEntry) =>
    apiType !== Category.freeTry || (!isLogin && Boolean(siteApis?.length));
  return recordsIn(list).map(withCodes).filter(isShown).map(withoutTabs);
}

/** The same from the main index, where older sites keep it: it doesn't say which providers have lists. */
export function categoriesOfMainIndex(list: readonly ApiTypeEntry[]): ApiTypeEntry[] {
  return recordsIn(list).map((sent) => {
    const category = withCodes(sent);
    const code = category.apiType;
    const isMixed = MIXED.includes(code);
    if (!isMixed && !WITH_LISTS.includes(code)) return category;
    const marked = category.siteApis?.map((provider) => ({
      ...provider,
      loadGame: !isMixed || WITH_LISTS.includes(provider.apiTypeId),
    }));
    return withoutTabs({ ...category, ...(marked && { siteApis: marked }) });
  });
}

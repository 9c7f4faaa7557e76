import type { ApiTypeEntry } from '@/api/gameTypes';
import { recordsIn } from '@/core/http/read';
import { Category } from '@/features/games/launch/LaunchEntry';

const CARDS = 5;
const FISHING = -1;
const HOT = -2;

/** Their providers have lists of games, which the games lobby shows. */
const WITH_LISTS = [Category.casino, Category.lottery, CARDS];
/** Here providers of all kinds stand side by side. */
const MIXED = [FISHING, HOT];

/** The casino's providers are tiles: too many for tabs. */
const withoutTabs = (category: ApiTypeEntry): ApiTypeEntry =>
  Number(category.apiType) === Category.casino ? { ...category, level: false } : category;

/** What the site's list of games shows to this person. Free play is for visitors. */
export function categoriesFor(isLogin: boolean, list: readonly ApiTypeEntry[]): ApiTypeEntry[] {
  const isShown = ({ apiType, siteApis }: ApiTypeEntry) =>
    apiType !== Category.freeTry || (!isLogin && Boolean(siteApis?.length));
  return recordsIn(list).filter(isShown).map(withoutTabs);
}

/** The same from the main index, where older sites keep it: it doesn't say which providers have lists. */
export function categoriesOfMainIndex(list: readonly ApiTypeEntry[]): ApiTypeEntry[] {
  return recordsIn(list).map((category) => {
    const code = Number(category.apiType);
    const isMixed = MIXED.includes(code);
    if (!isMixed && !WITH_LISTS.includes(code)) return category;
    const marked = category.siteApis?.map((provider) => ({
      ...provider,
      loadGame: !isMixed || WITH_LISTS.includes(Number(provider.apiTypeId)),
    }));
    return withoutTabs({ ...category, ...(marked && { siteApis: marked }) });
  });
}

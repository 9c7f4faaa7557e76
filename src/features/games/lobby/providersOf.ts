import type { ApiTypeEntry, SiteApiEntry } from '@/api/gameTypes';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import type { GameSet } from '@/store/slices/electron';

const NO_PROVIDER = -1;

/** The providers with a list of games in the category from which the lobby was opened. */
export function providersOf(
  categories: readonly ApiTypeEntry[],
  { parentApiType, apiTypeId }: GameSet,
): SiteApiEntry[] {
  const category = Number(parentApiType) || Number(apiTypeId);
  const providers = categories.find(({ apiType }) => apiType === category)?.siteApis;
  return recordsIn(providers).filter(
    ({ apiId, loadGame }) => apiId !== NO_PROVIDER && (loadGame === true || figureIn(loadGame) === 1),
  );
}

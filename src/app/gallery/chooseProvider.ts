import { HttpApiMap } from '@/api/HttpApiMap';
import { CacheTool } from '@/core/cache/CacheTool';
import { electronUpdate } from '@/store/actions/electronActions';
import { currentStore } from '@/store/currentStore';

const CASINO = 2;

/** As the home page leaves it to the lobby, with the site's hot games for recommended ones. */
export async function chooseProvider() {
  const categories = (await HttpApiMap.origin.getGameList({}))?.data ?? [];
  const casino = categories.find(({ apiType }) => apiType === CASINO);
  const [provider] = casino?.siteApis ?? [];
  if (!casino || !provider) return;
  casino.siteGamesRecommend ??= categories[0]?.gameList?.slice(1);
  await CacheTool.set('gameList', categories);
  const { apiId, apiTypeId, name, cover = '' } = provider;
  const gameSet = { apiId, apiTypeId, name, cover, listType: 'simple', parentApiType: CASINO };
  currentStore().dispatch(electronUpdate(gameSet));
}

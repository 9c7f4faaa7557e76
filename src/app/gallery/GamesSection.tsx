import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HttpApiMap } from '@/api/HttpApiMap';
import ElectronicGamePage from '@/common/unit/games/lobby/ElectronicGamePage';
import { CacheTool } from '@/core/cache/CacheTool';
import { setCurrent } from '@/core/line/currentLine';
import { electronUpdate } from '@/store/actions/electronActions';
import { useAppDispatch } from '@/store/hooks';

const CASINO = 2;

/** The games lobby on the site's first provider of electronic games, as the home page opens it. */
export default function GamesSection() {
  const dispatch = useAppDispatch();
  const [ready, setReady] = useState(false);
  useEffect(() => {
    // Pictures come from the line, which here is the site that served the page.
    setCurrent({ currentPreUrl: `${globalThis.location?.origin}/` }, true);
    const open = async () => {
      const categories = (await HttpApiMap.origin.getGameList({}))?.data ?? [];
      const provider = categories.find(({ apiType }) => apiType === CASINO)?.siteApis?.[0];
      if (!provider) return;
      await CacheTool.set('gameList', categories);
      const { apiId, apiTypeId, name, cover = '' } = provider;
      dispatch(electronUpdate({ apiId, apiTypeId, name, cover, listType: 'simple', parentApiType: CASINO }));
      setReady(true);
    };
    void open();
  }, [dispatch]);
  return <View style={styles.page}>{ready ? <ElectronicGamePage /> : null}</View>;
}

const styles = StyleSheet.create({ page: { height: 667, marginHorizontal: -12 } });

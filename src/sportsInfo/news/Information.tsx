/*
 * Shows the news list under a bar of tabs, one for each kind of news. The chosen kind is the state
 * that drives the page: a change of it starts a new search, and the rows found are mixed with the
 * banners just before drawing. Opening an item goes to its article and, once the server has noted
 * the read, raises the count in the loaded row without a new search.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/common/components/records/usePagedList';
import { useLanguage } from '@/core/i18n/useLanguage';
import { useHistory } from '@/core/navigation/useHistory';
import { screenWidth } from '@/core/screenMetrics';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { Carousel } from '../infoWidgetKit/Carousel';
import { InfoList } from '../infoWidgetKit/InfoList';
import { TabBar } from '../infoWidgetKit/TabBar';
import { InformationContainer } from '../request/infoContainers';
import type { NewsItem, NewsKind } from '../request/records';
import { theme } from '../theme/infoTheme';
import { useBanners } from '../useBanners';
import { NewsRow } from './NewsRow';
import { newsKinds, withBanners } from './newsKinds';

const { getNewsList, getNewsRead } = InformationContainer.store;
/**
 * Built once outside the component, so renders share one source. Rows are told apart by `infoId`.
 */
const source = infoPages<{ tabType: NewsKind }, NewsItem>(getNewsList, { key: ({ infoId }) => infoId });

/** Sports news by kind. */
export default function Information() {
  useLanguage();
  const history = useHistory();
  const { banners } = useBanners('plazaInfo');
  const [kind, setKind] = useState<NewsKind>('hot');
  const news = usePagedList(source, { tell });
  const { search, edit } = news;
  // Runs on mount and after a change of tab. `void` drops the promise, since an effect may return
  // nothing but a cleanup function.
  useEffect(() => void search({ tabType: kind }), [kind, search]);

  const open = useCallback(
    async (item: NewsItem) => {
      // Navigation goes first, so the reader doesn't wait for the count.
      history.push('informationDetails', { item });
      const answer = await getNewsRead({ infoId: item.infoId }, { isBackground: true });
      if (answer?.success) {
        // Adds one locally: '12' becomes 13 and a missing count becomes 1. The other rows stay the
        // same objects.
        edit((rows) =>
          rows.map((row) =>
            row.infoId === item.infoId ? { ...row, readCount: Number(row.readCount ?? 0) + 1 } : row,
          ),
        );
      }
    },
    [history, edit],
  );
  const drawRow = useCallback(
    (row: NewsItem | 'banners') =>
      row === 'banners' ? (
        <Carousel data={banners} width={screenWidth - 24} showName style={styles.banners} />
      ) : (
        <NewsRow item={row} onPress={() => void open(row)} />
      ),
    [banners, open],
  );
  // With banners, six rows get them at index 4, after the fourth item; three rows get them at
  // index 0; an empty list stays empty. The entry exists in this copy alone, so `edit` works on
  // news items and never meets it.
  const rows = useMemo(() => withBanners(news.rows, banners.length > 0), [news.rows, banners]);
  return (
    <View style={styles.page}>
      <TabBar
        titles={newsKinds.map(([, title]) => title)}
        index={newsKinds.findIndex(([one]) => one === kind)}
        onIndex={(index) => setKind(newsKinds[index]?.[0] ?? 'hot')}
        isFull
      />
      <InfoList list={{ ...news, rows }} rowHeight={108} isUneven renderRow={drawRow} style={styles.list} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  list: { paddingHorizontal: 12 },
  banners: { marginBottom: 8 },
});

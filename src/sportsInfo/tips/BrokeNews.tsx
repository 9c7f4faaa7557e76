/*
 * Lays out the tips home as one scrolling page: banners, a notice when the experts fail to load,
 * the strip of experts and the panel of matches and tips. Three hooks load these parts
 * independently of each other. The panel's state is held here and spread into SchemePanel, so that
 * the page's pull-to-refresh can reach it too.
 */
import { StyleSheet } from 'react-native';
import { LongPage } from '@/common/components/longPage/LongPage';
import { usePagedList } from '@/common/components/records/usePagedList';
import { useLanguage } from '@/core/i18n/useLanguage';
import { screenWidth } from '@/core/screenMetrics';
import { RefreshControl } from '@/platform/refreshControl';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { Carousel } from '../infoWidgetKit/Carousel';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { BrokeNewsContainer } from '../request/infoContainers';
import { theme } from '../theme/infoTheme';
import { useBanners } from '../useBanners';
import { ProfessorStrip } from './ProfessorStrip';
import { SchemePanel } from './SchemePanel';
import { useSchemePanel } from './useSchemePanel';

const { getProfessorList } = BrokeNewsContainer.store;
/**
 * Built once, outside the component, so that each render hands usePagedList the same object.
 */
const experts = infoPages(getProfessorList, { pageSize: 10 });

/** The tips home: experts, and what they say about the matches to come. */
export default function BrokeNews() {
  useLanguage();
  const { banners, reload } = useBanners('plazaDisclose');
  const strip = usePagedList(experts, { opensWith: {}, tell });
  const panel = useSchemePanel();
  // Asks all three parts again, but the spinner follows only the strip and the panel; banners
  // reload unannounced.
  const refresh = () => {
    reload();
    void strip.refresh();
    panel.refresh();
  };
  // Without paging in the answer the total falls back to the rows loaded: 10 rows show as 10.
  return (
    <LongPage
      style={styles.page}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl refreshing={strip.isRefreshing || panel.isRefreshing} onRefresh={refresh} />
      }
    >
      {banners.length ? <Carousel data={banners} width={screenWidth - 24} style={styles.banners} /> : null}
      {strip.phase === 'failed' ? <LoadFailed onRetry={() => void strip.retry()} /> : null}
      <ProfessorStrip experts={strip.rows} total={strip.data?.paging?.totalCount ?? strip.rows.length} />
      <SchemePanel {...panel} />
    </LongPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  content: { flexGrow: 1 },
  banners: { marginTop: 12, marginHorizontal: 12 },
});

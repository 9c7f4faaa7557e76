/*
 * Shows one news article, found by the id in the route's parameters. The page turns the id into a
 * load function, hands that to `useAnswer` and picks what to draw from the phase and data that
 * come back: a loader, a retry, a notice that there is nothing, or the article. The article part
 * below is pure drawing and gets a record that is sure to exist.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { tell } from '../infoPageServices/infoPages';
import { showTime } from '../infoUtils/showTime';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InfoHtml } from '../infoWidgetKit/InfoHtml';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { NoData } from '../infoWidgetKit/NoData';
import { Tag } from '../infoWidgetKit/Tag';
import { InformationContainer } from '../request/infoContainers';
import type { NewsArticle } from '../request/records';
import { theme } from '../theme/infoTheme';
import { ReadCount } from './NewsRow';
import { kindOf } from './newsKinds';

/** A news article. */
export default function InformationDetailsPage() {
  useLanguage();
  // The route carries the whole item from the list, but the id is all that is taken from it;
  // title, source and text come from the loaded article. Without an item the id is undefined, and
  // the call is still made with it.
  const infoId = paramsOf(useHistory(), 'informationDetails').item?.infoId;
  // Depends on the id alone, so other renders hand `useAnswer` the same function.
  const load = useCallback(() => InformationContainer.store.getNewsDetail({ infoId }), [infoId]);
  const { phase, data, reload } = useAnswer(load, tell);
  // The first three cases exclude one another, but the article depends on `data` and not on the
  // phase. An answer without data ends in the notice, because 'shown' alone doesn't promise an
  // article.
  return (
    <View style={styles.page}>
      <HeaderView name={t('view.info.common.infoDetail')} />
      {phase === 'loading' ? <InnerLoading /> : null}
      {phase === 'failed' ? <LoadFailed onRetry={() => void reload()} /> : null}
      {phase === 'shown' && !data ? <NoData /> : null}
      {data ? <Article article={data} /> : null}
    </View>
  );
}

/**
 * Up to two tags stand beside the source. A football article with `isHot` gets both the hot tag
 * and its own; one whose kind is 'hot' gets the hot tag once, as the second test leaves that kind
 * out. A kind without a tab, say 'tennis', goes through `kindOf` and is labelled as 'other', so
 * the translation key is one of a known set. Without a kind there is no second tag.
 */
function Article({ article }: { article: NewsArticle }) {
  const { title, source, sourceLogo, isHot, infoType, publishTime, readCount, infoDetail } = article;
  return (
    <ScrollView contentContainerStyle={styles.article} tabIndex={0} aria-label={title}>
      <Text style={styles.title} numberOfLines={2} role="heading" aria-level={2}>
        {title}
      </Text>
      <View style={styles.source}>
        <CacheableImage uri={sourceLogo} style={styles.logo} />
        <View style={styles.names}>
          <View style={styles.tags}>
            <Text style={styles.name} numberOfLines={1}>
              {source}
            </Text>
            {isHot || infoType === 'hot' ? <Tag label={t('view.info.common.infoType.hot')} type={2} /> : null}
            {infoType && infoType !== 'hot' ? (
              <Tag label={t(`view.info.common.infoType.${kindOf(infoType)}`)} />
            ) : null}
          </View>
          <Text style={styles.muted}>{showTime(publishTime)}</Text>
        </View>
        <ReadCount count={readCount} />
      </View>
      <View style={styles.rule} />
      <InfoHtml html={infoDetail ?? ''} background={theme.themes_16} />
      <LowerInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  article: { padding: 12, gap: 12 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: theme.themes_15 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 34, height: 34, borderRadius: 17 },
  names: { flex: 1, gap: 4 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, color: theme.themes_15 },
  muted: { fontSize: 12, color: theme.themes_8 },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: theme.themes_18 },
});

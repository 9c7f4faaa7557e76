/*
 * Shows the promotions of one type as a long list that can be pulled down to refresh. The
 * promotions and the reload belong to the parent; what is kept here is whether the refresh sign
 * turns. Cards are drawn by row number through a callback that changes when the list, the language
 * or the press handler does.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '@/common/components/longPage/LongList';
import { LongPage } from '@/common/components/longPage/LongPage';
import { useLanguage } from '@/core/i18n/useLanguage';
import { isIphoneX, UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { RefreshControl } from '@/platform/refreshControl';
import type { MarkedActivity } from '@/store/slices/promotion';
import { AppTheme } from '@/theme/AppTheme';
import { PromotionCard } from './PromotionCard';

/**
 * Handed over as the row height together with isUneven, since names that wrap and pictures make
 * the cards differ in height.
 */
const LOWEST_CARD = 120;

interface Props {
  activityList: readonly MarkedActivity[];
  /**
   * The promise must last until the reload is done, because the refresh sign turns until it
   * resolves.
   */
  onRefresh: () => Promise<void>;
  /** A tab bar floats over the list's end. */
  isLocate?: boolean;
  onPress: (promotion: MarkedActivity) => void;
}

/** The promotions of one type. */
export function PromotionItem({ activityList, onRefresh, isLocate, onPress }: Props) {
  const isChinese = useLanguage() === 'zh-CN';
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  const drawCard = useCallback(
    (row: number) => {
      // A row number past the end of the list draws nothing instead of a card without a promotion.
      const promotion = activityList[row];
      return promotion ? (
        <PromotionCard promotion={promotion} isWrapped={isChinese} onPress={onPress} />
      ) : null;
    },
    [activityList, isChinese, onPress],
  );
  return (
    <LongPage
      style={styles.page}
      contentContainerStyle={[styles.list, themeStyles.PromotionStyle.main]}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
    >
      <LongList count={activityList.length} rowHeight={LOWEST_CARD} isUneven renderRow={drawCard} />
      {isLocate ? <View style={styles.belowBar} /> : null}
    </LongPage>
  );
}

/**
 * The space below the bar scales with the screen's width. A bar of 50 on an iPhone X at a factor
 * of 1.1 gives (50 + 20) * 1.1 = 77.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 10 },
  belowBar: { height: (AppTheme.TABBAR_HEIGHT + (isIphoneX ? 20 : 0)) * UIMacro.WIDTH_PERCENT },
});

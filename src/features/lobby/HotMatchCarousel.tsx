import { Image, StyleSheet, View } from 'react-native';
import type { RecommendMatch } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { Carousel } from '@/common/components/pager/Carousel';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { MatchCard } from './MatchCard';
import { cardPicture } from './matchCardLook';

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;
const { sportStyle } = themeStyles;

/** The matches that the site recommends, one after the other. */
export function HotMatchCarousel({ recommendList }: { recommendList: readonly RecommendMatch[] }) {
  const hasSeveral = recommendList.length > 1;
  return (
    <View style={[styles.block, sportStyle.wrapper]}>
      <Image source={cardPicture} style={[styles.background, sportStyle.bgImage]} resizeMode="stretch" />
      <Carousel
        width={WIDTH}
        count={recommendList.length}
        renderItem={(index) => <MatchCard match={recommendList[index] ?? {}} />}
        // There, the finger moves the page of games under it.
        scrollEnabled={device.platform !== 'ios'}
        dot={styles.dot}
        activeDot={styles.activeDot}
        dotsStyle={styles.dots}
        renderOver={(turn) =>
          hasSeveral ? (
            <>
              <AppPressable style={[styles.arrow, styles.left]} onPress={() => turn(-1)} aria-label="‹">
                <Image source={require('@/images/hot_module_left.webp')} style={styles.arrowIcon} />
              </AppPressable>
              <AppPressable style={[styles.arrow, styles.right]} onPress={() => turn(1)} aria-label="›">
                <Image source={require('@/images/hot_module_right.webp')} style={styles.arrowIcon} />
              </AppPressable>
            </>
          ) : null
        }
      />
    </View>
  );
}

const WIDTH = Math.floor(355 * WIDTH_PERCENT);

const styles = StyleSheet.create({
  block: { width: WIDTH, height: 97 * HEIGHT_PERCENT, marginTop: 5, marginBottom: 20 },
  // The card's shadow is part of the picture.
  background: {
    position: 'absolute',
    left: -9 * WIDTH_PERCENT,
    top: -3 * HEIGHT_PERCENT,
    width: 373 * WIDTH_PERCENT,
    height: 110 * HEIGHT_PERCENT,
  },
  dots: { bottom: 5 },
  dot: { width: 4, height: 4, backgroundColor: AppTheme.TAB_DOT_BG_COLOR ?? AppTheme.BANNER_DOT_BG_COLOR },
  activeDot: { backgroundColor: AppTheme.TAB_DOT_BG_ACTIVE_COLOR ?? AppTheme.BANNER_DOT_BG_ACTIVE_COLOR },
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 6 * WIDTH_PERCENT },
  right: { right: 6 * WIDTH_PERCENT },
  arrowIcon: { width: 7.42, height: 12.73 },
});

/*
 * Shows the recommended matches as cards that turn over one fixed picture. The list comes in as a
 * prop, and the carousel asks for each card by its index. The picture is drawn before the carousel
 * and outside it, so it stays put while the cards move. The carousel hands its turn function to
 * the layer above the cards, where the two arrows call it with -1 or 1. Nothing is remembered
 * here.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { RecommendMatch } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { Carousel } from '@/common/components/pager/Carousel';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { MatchCard } from './MatchCard';
import { CARD_HEIGHT, CARD_WIDTH, cardPicture, MATCH_MARGIN, pictureSize } from './matchCardLook';

const { WIDTH_PERCENT } = UIMacro;
/**
 * The theme's styles come after the ones below and so win over them. The row of dots is the
 * exception: there `centred` comes last and takes the side margins back.
 */
const { sportStyle } = themeStyles;

/** The matches that the site recommends, one after the other. */
export function HotMatchCarousel({ recommendList }: { recommendList: readonly RecommendMatch[] }) {
  // An empty list and a single match both give false, and then no arrows are drawn: there is
  // nothing to turn to.
  const hasSeveral = recommendList.length > 1;
  return (
    <View style={styles.block}>
      <Image source={cardPicture} style={pictureSize} resizeMode="stretch" />
      <Carousel
        width={CARD_WIDTH}
        count={recommendList.length}
        renderItem={(index) => <MatchCard match={recommendList[index] ?? {}} />}
        // There, the finger moves the page of games under it.
        scrollEnabled={device.platform !== 'ios'}
        dot={styles.dot}
        activeDot={styles.activeDot}
        dotsStyle={[styles.dots, sportStyle.containerStyle, styles.centred]}
        renderOver={(turn) =>
          hasSeveral ? (
            <>
              <AppPressable
                style={[styles.arrow, styles.left, sportStyle.pBtnIcon]}
                onPress={() => turn(-1)}
                aria-label="‹"
              >
                <Image source={require('@/images/hot_module_left.webp')} style={styles.arrowIcon} />
              </AppPressable>
              <AppPressable
                style={[styles.arrow, styles.right, sportStyle.pBtnIcon]}
                onPress={() => turn(1)}
                aria-label="›"
              >
                <Image source={require('@/images/hot_module_right.webp')} style={styles.arrowIcon} />
              </AppPressable>
            </>
          ) : null
        }
      />
    </View>
  );
}

/**
 * The dots take the tab colours of the theme, or the banner's where those are null or undefined.
 * An arrow reaches from top to bottom, so a strip 25 wide can be pressed although its picture is
 * only 7.42 wide.
 */
const styles = StyleSheet.create({
  block: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    marginTop: 5,
    marginBottom: 20,
    paddingVertical: MATCH_MARGIN,
  },
  dots: { bottom: 5 },
  // A theme's margins would push the row, as wide as the card, out of its middle.
  centred: { marginHorizontal: 0 },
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

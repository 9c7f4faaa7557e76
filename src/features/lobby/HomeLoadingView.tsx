/*
 * Fills the place of the games with a sign of loading, in one of two looks: a moving ball in a box
 * where the operator has the loadingBall trait, and otherwise dots above a line of text. The skin
 * and its picture are settled once, as the module loads, while the look is chosen at each render.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadingDots } from '@/common/components/overlay/LoadingDots';
import { t } from '@/core/i18n/i18n';
import { AnimatedPicture } from '@/platform/animatedPicture';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';

const isDark = AppTheme.SKIN_TYPE === 'black';
/**
 * Both paths are spelled out because the bundler resolves `require` from a literal string; a path
 * put together from the skin would not be found.
 */
const ball = isDark
  ? require('@/images/lottie/CommonImgLoadingBlack/images/loading_ball.webp')
  : require('@/images/lottie/CommonImgLoadingWhite/images/loading_ball.webp');

/** Stands where games are about to be. */
export function HomeLoadingView() {
  // This look has no visible words, so the label is what tells a screen reader about the wait.
  if (operatorHas('loadingBall')) {
    return (
      <View style={styles.place} role="progressbar" aria-label={t('view.local.lineDetection.loading')}>
        <View style={styles.box}>
          <AnimatedPicture source={ball} size={52} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.place} role="progressbar" aria-label={t('view.local.lineDetection.loading')}>
      <View style={styles.dots}>
        <LoadingDots />
      </View>
      <Text style={styles.text}>{t('view.local.game.gameLoading')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, minHeight: 260, alignItems: 'center', justifyContent: 'center', gap: 12.5 },
  dots: { width: 34 },
  text: { fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  box: {
    width: 70,
    height: 70,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: isDark ? AppTheme.TOAST_LOADING_COLOR : '#fff',
    boxShadow: '0px 0px 18px rgba(0, 0, 0, 0.16)',
  },
});

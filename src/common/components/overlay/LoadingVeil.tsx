/*
 * Covers the screen with a veil and holds the back button for as long as it is mounted. Which
 * indicator stands in the veil comes from `useIndicator`: dots at once for operators without the
 * `sportsSites` trait, otherwise whatever the cached `mainIndex` data decides. Until that has
 * arrived the cover is there, but empty.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { AnimatedPicture } from '@/platform/animatedPicture';
import { onBackButton } from '@/platform/backButton';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { operatorHas } from '@/theme/operatorTraits';
import { LoadingDots } from './LoadingDots';
import { useOverlayLevel } from './OverlayLevel';

const dark = AppTheme.SKIN_TYPE === 'black';

/** Covers everything while the app waits; the phone's back button waits too. */
export function LoadingVeil() {
  const indicator = useIndicator();
  const level = useOverlayLevel();
  // The handler is empty, so a press leads to nothing. What `onBackButton` returns becomes the
  // effect's cleanup, and a change of level registers the handler anew.
  useEffect(() => onBackButton(() => {}, level), [level]);

  if (!indicator) return <View style={StyleSheet.absoluteFill} />;
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.veil]}
      role="progressbar"
      aria-label={t('view.local.lineDetection.loading')}
    >
      {indicator === 'dots' ? (
        <View style={[styles.box, styles.dots]}>
          <LoadingDots />
        </View>
      ) : (
        <View style={[styles.box, styles.ball]}>
          <AnimatedPicture
            source={
              dark
                ? require('@/images/lottie/CommonImgLoadingBlack/images/loading_ball.webp')
                : require('@/images/lottie/CommonImgLoadingWhite/images/loading_ball.webp')
            }
            size={52}
          />
        </View>
      )}
    </View>
  );
}

/** One operator's sites show a ball where they are not sports sites; which they are, the home data tells. */
function useIndicator(): 'dots' | 'ball' | undefined {
  const asks = operatorHas('sportsSites');
  // `undefined` means not known yet, which keeps the wrong indicator from flashing up before the
  // data is read.
  const [indicator, setIndicator] = useState<'dots' | 'ball' | undefined>(asks ? undefined : 'dots');
  useEffect(() => {
    if (!asks) return;
    let mounted = true;
    void CacheTool.getData('mainIndex').then((site) => {
      // An answer that comes after unmounting is dropped. Without site data the indicator stays
      // `undefined` and the cover stays empty.
      if (mounted && site) setIndicator(site.commonSport ? 'dots' : 'ball');
    });
    return () => {
      mounted = false;
    };
  }, [asks]);
  return indicator;
}

/**
 * The box is 70 wide, and two paddings of 18.5 leave the 33 that `LoadingDots` needs: change one
 * and the other has to follow. A right padding of 7 moves the centred ball 3.5 to the left, one of
 * 10 moves it 5.
 */
const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  box: {
    width: 70,
    height: 70,
    borderRadius: 18,
    justifyContent: 'center',
    boxShadow: '0px 0px 18px rgba(0, 0, 0, 0.16)',
  },
  dots: { paddingHorizontal: 18.5, backgroundColor: AppTheme.TOAST_LOADING_COLOR },
  ball: {
    alignItems: 'center',
    // The ball stands right of its picture's middle.
    paddingRight: device.platform === 'ios' ? 7 : 10,
    backgroundColor: dark ? AppTheme.TOAST_LOADING_COLOR : '#fff',
  },
});

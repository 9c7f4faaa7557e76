/*
 * Draws the site's banners as a carousel across the whole screen, where a press on a banner
 * follows its link. It is memoised, so the same list doesn't make it draw again when its parent
 * does.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Banner } from '@/api/origin';
import { AppPressable } from '@/common/components/AppPressable';
import { Carousel } from '@/common/components/pager/Carousel';
import { RemoteImage } from '@/common/components/RemoteImage';
import { followLink } from '@/common/tools/followLink';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { screenWidth } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/** The site's own banners. Each leads somewhere. */
export const HomeBanner = memo(function HomeBanner({ banner }: { banner: readonly Banner[] | null }) {
  // Called for its effect alone: a change of language has to redraw the labels although the props
  // are the same. As a hook it must come before the early return.
  useLanguage();
  // Null takes up no room, while an empty list still draws the box at its full height.
  if (!banner) return null;
  const draw = (index: number) => {
    const shown = banner[index];
    // A banner without a cover stays as a blank page that leads nowhere, so the numbers in the
    // other labels still match their places.
    if (!shown?.cover) return <View style={styles.banner} />;
    return (
      <AppPressable
        onPress={() => void followLink(shown)}
        role="link"
        aria-label={`${t('view.local.home.preferential')} ${index + 1}`}
      >
        <RemoteImage uri={shown.cover} style={styles.banner} placeholder={false} />
      </AppPressable>
    );
  };
  return (
    <View style={styles.banner}>
      <Carousel
        width={screenWidth}
        count={banner.length}
        renderItem={draw}
        dot={styles.dot}
        activeDot={styles.activeDot}
      />
    </View>
  );
});

/**
 * The height follows the width at 28 to 75: a screen 375 wide gives a banner 140 high.
 */
const styles = StyleSheet.create({
  banner: { width: screenWidth, height: (screenWidth * 28) / 75, backgroundColor: AppTheme.COLOR_9 },
  dot: { width: 5, height: 5, backgroundColor: AppTheme.COLOR_L },
  // Not the header's ink, which may be dark: a banner brings colours of its own.
  activeDot: { width: 10, backgroundColor: '#ffffff' },
});

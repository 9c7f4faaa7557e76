/*
 * Draws the cover that hides a game while it loads: a picture, a bar that glides to the latest
 * progress, and a line of text. It keeps no loading state of its own; GameStage decides when it is
 * mounted and passes the progress down. Mounting it also runs the greeting for a first game.
 */
import { useEffect, useRef } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import { siteHas } from '@/core/line/siteTraits';
import { AppTheme } from '@/theme/AppTheme';
import { greetFirstGame } from './greetFirstGame';

interface Props {
  cover?: string;
  apiId?: number;
  /** From 0 to 1. */
  progress: number;
  isGuest: boolean;
}

/** Of these providers a site may have a picture of its own. */
const PICTURED = [47, 108, 79];

/**
 * The missing cover is tested first, so a site's own picture shows only for a game that has a
 * cover as well. A missing apiId becomes 0, which is not in the list, and leads to the remote
 * cover.
 */
function Cover({ cover, apiId = 0 }: Pick<Props, 'cover' | 'apiId'>) {
  if (!cover) return <View style={styles.cover} />;
  if (siteHas('ownGamePictures') && PICTURED.includes(apiId)) {
    return <Image source={require('@/images/ravix_gameIcon.webp')} style={styles.cover} />;
  }
  return <RemoteImage uri={cover} style={styles.cover} />;
}

/** Lies over a game until it can be played. */
export function GameLoadingView({ cover, apiId, progress, isGuest }: Props) {
  // One animated value for the life of the cover: a new one on each render would throw the bar
  // back to empty.
  const filled = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // A report that comes within the 300 ms starts from where the bar has got to, so it doesn't
    // jump. The native driver can't animate a width, hence false.
    Animated.timing(filled, { toValue: progress, duration: 300, useNativeDriver: false }).start();
  }, [filled, progress]);
  // Runs on mount and again if isGuest changes while the cover is up. What greetFirstGame returns
  // is handed to React as the effect's cleanup.
  useEffect(() => greetFirstGame(isGuest), [isGuest]);
  // Maps the fraction to a share of the track: 0.4 becomes '40%'.
  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.layer}>
      <View style={styles.picture}>
        <Image source={require('@/images/entergame/game_loading_light.webp')} style={styles.light} />
        <Cover cover={cover} apiId={apiId} />
      </View>
      <View
        style={styles.track}
        accessible
        role="progressbar"
        aria-label={t('view.local.bettingRecord.loading')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress * 100)}
      >
        <View style={[styles.bar, styles.tint]} />
        <View style={[styles.bar, styles.rest]} />
        <Animated.View style={[styles.bar, { width }]} />
      </View>
      <Text style={styles.text}>{t('view.local.enterGame.enterGame')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.MAIN_BG_COLOR,
  },
  picture: { width: 120, height: 120, marginBottom: 35 },
  light: { position: 'absolute', top: -70, left: -70, width: 260, height: 260 },
  cover: { width: 120, height: 120, borderRadius: 20 },
  track: {
    width: '60%',
    height: 10,
    overflow: 'hidden',
    borderRadius: 5,
  },
  bar: {
    position: 'absolute',
    width: '100%',
    height: 10,
    borderRadius: 5,
    backgroundColor: AppTheme.GAME_LOADING_FILLEDCOLOR,
  },
  // Most themes have white for the rest: alone, on a white page it is nothing, and on a dark one it looks full.
  tint: { opacity: 0.2 },
  rest: { backgroundColor: AppTheme.GAME_LOADING_UNFILLEDCOLOR, opacity: 0.2 },
  text: {
    marginTop: 20,
    paddingHorizontal: 20,
    fontSize: 18,
    textAlign: 'center',
    color: AppTheme.MAIN_TXT_COLOR,
  },
});

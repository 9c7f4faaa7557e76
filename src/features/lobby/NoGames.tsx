/*
 * Draws a picture and a line of text for one of three reasons, and turns into a button where the
 * caller passes a way to retry.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * `as const` keeps the picture names as literals, so that TypeScript can check them, with or
 * without the prefix, against the set of pictures.
 */
const reasons = {
  empty: { picture: 'noGame', text: 'view.local.game.noGames' },
  noFavourites: { picture: 'noLike', text: 'view.local.mineFavorites.collectYourFavoriteGames' },
  failed: { picture: 'disconnect', text: 'view.local.home.pleaseClickRetry' },
} as const;

interface Props {
  reason?: keyof typeof reasons;
  /** Asks for them once more. */
  onRetry?: () => void;
}

/** Stands in place of games where there are none. */
export function NoGames({ reason = 'empty', onRetry }: Props) {
  const pictures = useEmptyImages();
  // The reason fixes both picture and text. If the set is marked `isCommonSport`, the name gets a
  // prefix: 'noGame' becomes 'lm_noGame'. Without `onRetry` the place is disabled and has no
  // button role.
  const { picture, text } = reasons[reason];
  return (
    <AppPressable style={styles.place} onPress={onRetry} disabled={!onRetry} role={onRetry && 'button'}>
      <Image
        source={pictures[pictures.isCommonSport ? (`lm_${picture}` as const) : picture]}
        style={styles.picture}
        resizeMode="contain"
      />
      <Text style={styles.text}>{t(text)}</Text>
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingVertical: 40, gap: 12 },
  picture: { width: 190, height: 130 },
  text: { fontSize: 14, color: onPage(AppTheme.COLOR_6) },
});

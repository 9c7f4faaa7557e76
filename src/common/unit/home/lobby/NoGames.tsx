/*
 * Draws a centred picture with a line of text below it, for favourites or for games in general.
 * The text depends on the prop alone, the picture also on what useEmptyImages says of the theme.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';

/** Stands in place of games where there are none. */
export function NoGames({ isFavourites = false }: { isFavourites?: boolean }) {
  const { isCommonSport, noLike, lm_noLike, noGame, lm_noGame } = useEmptyImages();
  // Two choices in one: with isFavourites true and isCommonSport false, the picture is noLike and
  // the text speaks of collecting favourites.
  const picture = isFavourites
    ? {
        source: isCommonSport ? lm_noLike : noLike,
        text: t('view.local.mineFavorites.collectYourFavoriteGames'),
      }
    : { source: isCommonSport ? lm_noGame : noGame, text: t('view.local.game.noGames') };
  return (
    <View style={styles.place}>
      <Image source={picture.source} style={styles.picture} resizeMode="contain" />
      <Text style={styles.text}>{picture.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingVertical: 40, gap: 12 },
  picture: { width: 190, height: 130 },
  text: { fontSize: 14, color: AppTheme.COLOR_6 },
});

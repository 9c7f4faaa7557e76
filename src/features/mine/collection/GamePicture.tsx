/*
 * Lays up to two small badges over the top right corner of a game's cover. The game's own cover
 * goes before apiCover, and a badge whose image is missing is left out altogether.
 */
import { StyleSheet, View } from 'react-native';
import type { CollectedGame } from '@/api/gameTypes';
import { RemoteImage } from '@/common/components/RemoteImage';
import { recordsIn } from '@/core/http/read';

/** A game's picture, marked with its promotion and its provider. */
export function GamePicture({ game }: { game: CollectedGame }) {
  // Only the first entry of activityCover is drawn; with none, promotion is undefined and its
  // badge is dropped.
  const [promotion] = recordsIn(game.activityCover);
  return (
    <View>
      <RemoteImage uri={game.cover || game.apiCover} style={styles.picture} resizeMode="cover" />
      <View style={styles.badges}>
        {promotion ? (
          <RemoteImage uri={promotion} style={styles.promotion} resizeMode="contain" placeholder={false} />
        ) : null}
        {game.apiIcon ? (
          <RemoteImage
            uri={game.apiIcon}
            style={styles.provider}
            resizeMode="contain"
            placeholder={false}
            defaultImage={require('@/images/icon_api_tab.webp')}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The badges are placed absolutely, so they take no room and the whole stays 56 by 56.
 */
const styles = StyleSheet.create({
  picture: { width: 56, height: 56, borderRadius: 10 },
  badges: { position: 'absolute', top: 2, right: 2, alignItems: 'flex-end', gap: 2 },
  promotion: { width: 26, height: 18 },
  provider: { width: 15, height: 15, borderRadius: 3 },
});

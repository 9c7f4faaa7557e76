/*
 * Draws a name and a crest in half of a row. Put the home side first and the away side after it,
 * and the crests meet in the middle.
 */
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme/infoTheme';
import { CacheableImage } from './CacheableImage';

interface Props {
  name?: string;
  crest?: string;
  isAway?: boolean;
}

/** One team of a match; the crests stand towards the middle. */
export const TeamSide = ({ name, crest, isAway }: Props) => (
  <View style={[styles.side, isAway && styles.away]}>
    <Text style={[styles.name, !isAway && styles.homeName]} numberOfLines={1}>
      {name}
    </Text>
    <CacheableImage
      uri={crest}
      defaultImage={theme.COMMON_IMG_TEAM}
      style={styles.crest}
      resizeMode="contain"
    />
  </View>
);

/**
 * The away side turns the row round rather than having markup of its own. The home name is aligned
 * right, or a short one would stand far from its crest.
 */
const styles = StyleSheet.create({
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  away: { flexDirection: 'row-reverse' },
  name: { flex: 1, fontSize: 14, color: theme.themes_15 },
  homeName: { textAlign: 'right' },
  crest: { width: 26, height: 26 },
});

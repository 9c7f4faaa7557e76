/*
 * Draws a small square, filled with a tick or left as an outline; it handles no presses and has no
 * role, so the button around it has to bring both.
 */
import { Image, StyleSheet, View } from 'react-native';
import { theme } from '../theme/infoTheme';

export const TickBox = ({ isTicked }: { isTicked: boolean }) => (
  <View style={[styles.box, isTicked && styles.ticked]}>
    {isTicked ? <Image source={theme.SPORT_IMG_TICK} style={styles.tick} aria-hidden /> : null}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.themes_s03,
  },
  ticked: { borderColor: theme.themes_10, backgroundColor: theme.themes_10 },
  tick: { width: 12, height: 12 },
});

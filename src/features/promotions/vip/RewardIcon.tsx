/*
 * A fixed 40 by 40 tile, tinted with the VIP accent colour at 15 percent, that centres a 24 by 24
 * icon and so leaves 8 on each side.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';

export function RewardIcon({ icon }: { icon: ImageSourcePropType }) {
  return (
    <View style={styles.tile}>
      <Image source={icon} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: changeOpacity(AppTheme.VIP_OUTSTANDING_TEXT_COLOR, 0.15),
  },
  icon: { width: 24, height: 24 },
});

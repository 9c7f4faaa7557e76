import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

/** A band between two parts of the VIP page. */
export function VipLineBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.band, style]} />;
}

const styles = StyleSheet.create({
  band: { height: 6, marginVertical: 24, backgroundColor: AppTheme.VIP_LINE_BLOCK },
});

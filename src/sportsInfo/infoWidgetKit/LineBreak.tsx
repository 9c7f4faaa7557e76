import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '../theme/infoTheme';

/** An upright line between neighbours; as high as they are unless `style` says otherwise. */
export const LineBreak = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', width: 2, backgroundColor: theme.themes_18 },
});

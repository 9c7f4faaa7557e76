import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

const { SCREEN_HEIGHT, WIDTH_PERCENT } = UIMacro;

interface Props {
  img: ImageSourcePropType;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Fills a page that has nothing to show. `useEmptyImages` has the pictures. */
export function EmptyView({ img, text, style }: Props) {
  return (
    <View style={[styles.page, style]}>
      <Image source={img} style={styles.picture} resizeMode="contain" />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`: a phone would keep to that where a page wants the picture no higher than it is.
  page: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.MAIN_BG_COLOR,
  },
  picture: { width: 190 * WIDTH_PERCENT, height: 130 * WIDTH_PERCENT, marginTop: SCREEN_HEIGHT / 40 },
  text: {
    marginTop: 25 * WIDTH_PERCENT,
    paddingHorizontal: 20,
    textAlign: 'center',
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
});

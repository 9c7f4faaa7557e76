import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TabRoutes } from '@/core/navigation/openTab';
import { themeStyles } from '@/core/themeStyles';
import type { RootState } from '@/store/createReduxStore';

interface Props extends Pick<RootState['promotion'], 'globalIsNew' | 'globalIsPoint'> {
  name: keyof TabRoutes;
  user: RootState['user'];
}

/** What waits behind a tab: a new promotion, or something in the member area. */
export function TabMark({ name, globalIsNew, globalIsPoint, user }: Props) {
  if (name === 'promotion' && globalIsNew) {
    return (
      <Image
        source={require('@/images/tabBar/icon_new.webp')}
        style={[styles.newMark, clearOfTab(themeStyles.newBubbleStyle.tabBarBubbleStyle, -20)]}
      />
    );
  }
  if (name === 'mine' && globalIsPoint && user.isLogin)
    return <View style={[styles.dot, clearOfTab(themeStyles.newBubbleStyle.mineDotStyle, -5)]} />;
  return null;
}

/** Lower down it would lie on the label. */
const LOWEST = 6;

/** Some themes reckon with wider tabs and higher bars: their marks would lie on the icon or on the label. */
function clearOfTab(place: ViewStyle | undefined, right: number): object | undefined {
  if (typeof place?.right !== 'number') return place;
  const { top } = place;
  return {
    ...place,
    right: Math.min(place.right, right),
    ...(typeof top === 'number' && { top: Math.min(top, LOWEST) }),
  };
}

const styles = StyleSheet.create({
  newMark: { position: 'absolute', top: 2, right: -24, width: 24, height: 12 },
  dot: {
    position: 'absolute',
    top: 4,
    right: -8,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FF4D4D',
  },
});

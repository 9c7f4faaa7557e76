/*
 * Draws one centred page from the name of the route it stands at: the logo from the store's config
 * when there is one, a heading, a sentence and a single button. The route name decides the wording
 * as well as what the button does, so no props are needed.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { UriTool } from '@/core/line/UriTool';
import { getHomePageDataNew } from '@/store/actions/homeActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';

/** Stands at every route whose screen isn't built yet, and says so. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const logo = useAppSelector(({ config }) => config.logoUrl);
  const dispatch = useAppDispatch();
  const home = name === 'drawer';
  // Label and action are picked as a pair so that they can't disagree. `drawer` is the first route
  // of the main stack, with no screen of that stack to return to, so it loads the home data again;
  // a route named `help` would get the button that goes back.
  const [title, press] = home
    ? ['刷新', () => void dispatch(getHomePageDataNew())]
    : ['返回', () => navigation.goBack()];
  return (
    <View style={styles.page}>
      {logo ? (
        <Image source={{ uri: UriTool.dealURI(logo) }} style={styles.logo} resizeMode="contain" />
      ) : null}
      <Text style={styles.title} role="heading">
        {home ? '主页' : name}
      </Text>
      <Text style={styles.text}>{home ? '应用已启动，大厅页面尚未建成。' : `页面「${name}」尚未建成。`}</Text>
      <Pressable style={styles.button} onPress={press} role="button">
        <Text style={styles.buttonText}>{title}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    padding: 32,
    backgroundColor: AppTheme.MAIN_BG_COLOR,
  },
  logo: { width: 220, height: 58, marginBottom: 24 },
  title: { fontSize: 20, fontWeight: '600', color: AppTheme.MAIN_TXT_COLOR },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: AppTheme.MAIN_TXT_COLOR, opacity: 0.7 },
  button: {
    marginTop: 12,
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 14, color: AppTheme.BUTTON_PRIMARY_FONT_COLOR },
});

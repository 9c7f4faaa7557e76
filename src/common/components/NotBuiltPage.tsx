import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import { AppPressable } from './AppPressable';

/** Stands at every route whose screen isn't built yet, and says so. */
export function NotBuiltPage() {
  const { name } = useRoute();
  const navigation = useNavigation();
  // A tab has nothing to go back to.
  const isPushed = navigation.getState()?.type === 'stack';
  return (
    <View style={styles.page}>
      <Text style={styles.title} role="heading">
        {name}
      </Text>
      <Text style={styles.text}>此页面尚未建成。</Text>
      {isPushed ? (
        <AppPressable style={styles.button} onPress={() => navigation.goBack()}>
          <Text style={styles.buttonText}>返回</Text>
        </AppPressable>
      ) : null}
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
  title: { fontSize: 20, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  button: {
    marginTop: 12,
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 14, color: BUTTON_INK },
});

/*
 * Shows a picture, a line of text and a button that calls askToSignIn. SchemePanel puts it in
 * place of either list while nobody is signed in. It keeps no state and gives way once the panel
 * renders with isLogin true.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { askToSignIn } from '../signIn';
import { theme } from '../theme/infoTheme';

/**
 * Both texts are written out here and don't go through t(), so a change of language leaves them as
 * they are.
 */
const MORE_FOR_MEMBERS = '登录后可享受更多服务';
const SIGN_IN = '登录';

/** Stands where members read tips. */
export function SchemeLoginPrompt() {
  return (
    <View style={styles.prompt}>
      <Image source={theme.MY_IMG_USER01} style={styles.avatar} aria-hidden />
      <Text style={styles.text}>{MORE_FOR_MEMBERS}</Text>
      <AppPressable style={styles.button} onPress={askToSignIn}>
        <Text style={styles.buttonText}>{SIGN_IN}</Text>
      </AppPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: {
    paddingVertical: 32,
    alignItems: 'center',
    gap: 14,
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  avatar: { width: 64, height: 64 },
  text: { fontSize: 14, color: theme.themes_s03 },
  button: {
    width: 180,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.themes_10,
  },
  buttonText: { fontSize: 15, fontWeight: 'bold', color: theme.themes_6 },
});

/*
 * Draws a full-height panel with a failure's text, advice to the member and the buttons that the
 * caller supplies, and shortens a failure to text fit for it. Colours and wording are written out
 * here so that the panel can still be drawn when the theme or the translations can't.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

interface CrashPanelProps {
  message: string;
  /**
   * Titles serve as React keys, so they must differ within one panel.
   */
  buttons: { title: string; onPress: () => void }[];
}

const GENERAL = '未知错误';

/** As much of a failure as a member can pass on to support: its first line. */
export function keptText(failure: unknown): string {
  // Anything can be thrown, not just an `Error`. Null and undefined become an empty string here,
  // not the words "null" or "undefined".
  const message = failure instanceof Error ? failure.message : String(failure ?? '');
  // "a\nb" gives "a". An empty message, or one that begins with a line break, gives the general
  // text.
  return message.split('\n', 1)[0] || GENERAL;
}

/** Stands in for what crashed. It relies on nothing that may have crashed with it, texts and theme included. */
export function CrashPanel({ message, buttons }: CrashPanelProps) {
  return (
    <View style={styles.back}>
      <View style={styles.panel}>
        <Text style={styles.title}>程序运行时出现错误！</Text>
        <Text style={styles.message} numberOfLines={20}>
          {message}
        </Text>
        <Text style={styles.text}>如果影响到您的操作，请将此页截屏后发给客服人员！</Text>
        <Text style={styles.text}>给您造成的不便深感歉意，您可以尝试以下操作：</Text>
        <View style={styles.buttons}>
          {buttons.map(({ title, onPress }) => (
            <Pressable key={title} style={styles.button} onPress={onPress} role="button">
              <Text style={styles.buttonText}>{title}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  back: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#14171c' },
  panel: {
    gap: 12,
    padding: 20,
    paddingBottom: 40,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
  title: { fontSize: 18, fontWeight: '600', color: '#222' },
  message: { padding: 12, borderRadius: 8, fontSize: 13, color: '#b3261e', backgroundColor: '#fbeeed' },
  text: { fontSize: 14, lineHeight: 20, color: '#555' },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { flex: 1, alignItems: 'center', paddingVertical: 12, borderRadius: 8, backgroundColor: '#1766bb' },
  buttonText: { fontSize: 14, color: '#fff' },
});

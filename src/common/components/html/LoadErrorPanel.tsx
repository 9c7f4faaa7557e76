import { StyleSheet, Text, View } from 'react-native';

interface Props {
  url: string;
  code: number;
  description: string;
}

/** Stands in for a game page that didn't load. Its English lines are for the support staff. */
export function LoadErrorPanel({ url, code, description }: Props) {
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>Error loading page</Text>
      <Text style={styles.line}>{`Url: ${url}`}</Text>
      <Text style={styles.line}>{`Error Code: ${code}`}</Text>
      <Text style={styles.line}>{`Description: ${description}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  title: { marginBottom: 10, fontSize: 15, fontWeight: '500', color: '#333' },
  line: { fontSize: 14, textAlign: 'center', color: '#333' },
});

import { StyleSheet } from 'react-native';

/** What both lists of games have in common. */
export const collectionStyles = StyleSheet.create({
  list: { flex: 1, paddingTop: 6 },
  row: { paddingHorizontal: 15, paddingVertical: 5 },
  empty: { backgroundColor: 'transparent' },
});

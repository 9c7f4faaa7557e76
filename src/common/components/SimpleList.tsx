import { memo } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

function List<Item>({ style, ...props }: FlatListProps<Item>) {
  return <FlatList keyExtractor={(_item, index) => String(index)} {...props} style={[styles.list, style]} />;
}

/** A list that fills its place and is drawn anew only when a prop has changed. */
export const SimpleList = memo(List) as typeof List;

const styles = StyleSheet.create({ list: { flex: 1 } });

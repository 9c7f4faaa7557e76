import { memo } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl';

function List<Item>({ style, onRefresh, refreshing, ...props }: FlatListProps<Item>) {
  // By itself a list can only be pulled on phones.
  const pull = onRefresh ? (
    <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} />
  ) : undefined;
  return (
    <FlatList
      keyExtractor={(_item, index) => String(index)}
      refreshControl={pull}
      {...props}
      style={[styles.list, style]}
    />
  );
}

/** A list that fills its place and is drawn anew only when a prop has changed. */
export const SimpleList = memo(List) as typeof List;

const styles = StyleSheet.create({ list: { flex: 1 } });

import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  /** A text is drawn in the theme's colour, an element as it is. */
  title: ReactNode;
  /** For the last row of a card. */
  hideLine?: boolean;
  /** Stands at the other end. */
  children?: ReactNode;
}

/** One row of a card. */
export function ListRow({ title, hideLine = false, children }: Props) {
  return (
    <View style={[styles.row, !hideLine && styles.line]}>
      {typeof title === 'string' ? (
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      ) : (
        title
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 5,
  },
  line: { borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  title: { flexShrink: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
});

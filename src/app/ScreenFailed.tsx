import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { ListFailed } from '@/common/components/records/ListNotice';
import { AppTheme } from '@/theme/AppTheme';

/** Stands in for a screen whose code did not come: the member can ask again, or go back. */
export const ScreenFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <NavHeader />
    <ListFailed onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR } });

import { StyleSheet } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

/** What the cards of the tab have in common. */
export const mineStyles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginBottom: 12,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.1,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 2 },
  },
});

import { StyleSheet } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/** What the parts of the withdrawal have in common. */
export const look = StyleSheet.create({
  page: { ...StyleSheet.flatten(formStyles.page), gap: 12 },
  card: { ...StyleSheet.flatten(formStyles.card) },
  hint: { fontSize: 13, lineHeight: 19, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  link: { color: onPage(AppTheme.WALLET_MONEY_FONT_COLOR) },
});

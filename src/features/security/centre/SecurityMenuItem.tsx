/*
 * Draws one row of the security menu: label, account if the entry can have one, the action word
 * and an arrow. What stands in the middle depends on the entry's data: "--" leaves it out, null
 * shows the word for unbound in a colour that stands out, and an account shows its number. The row
 * decides nothing about the tap, which goes to the caller.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import type { MenuEntry } from './securityMenu';

interface Props {
  entry: MenuEntry;
  /** What a tap is for, in a word. */
  action: string;
  /**
   * Draws the line below the row; the list leaves it out for its last entry.
   */
  hasLine: boolean;
  onPress: () => void;
}

export function SecurityMenuItem({ entry: { label, data }, action, hasLine, onPress }: Props) {
  return (
    <AppPressable style={[styles.row, hasLine && styles.line]} onPress={onPress}>
      <Text style={[styles.label, data !== '--' && styles.besideAccount]} numberOfLines={1}>
        {label}
      </Text>
      {data === '--' ? null : (
        <Text style={[styles.account, !data && styles.unbound]} numberOfLines={1} ellipsizeMode="middle">
          {data ? data.bankcardNumber : t('view.local.securityCenter.unbounded')}
        </Text>
      )}
      <Text style={styles.action}>{action}</Text>
      <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />
    </AppPressable>
  );
}

/**
 * Beside an account the label keeps its width, up to 62% of the row, and the number shrinks
 * instead, cut in the middle so that both ends stay readable.
 */
const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  label: { flexShrink: 1, fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  besideAccount: { flexShrink: 0, maxWidth: '62%' },
  account: { flexShrink: 1, fontSize: 13, color: AppTheme.MAIN_TXT_COLOR },
  unbound: { color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
  action: { flexShrink: 0, marginLeft: 'auto', fontSize: 13, color: onPage(AppTheme.SUB_FONT_COLOR) },
  arrow: { width: 12, height: 12 },
});

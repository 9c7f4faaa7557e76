/*
 * Draws one entry of a menu as an icon above its label, with an optional note and dot. The item
 * carries its own action, and a press hands the whole item to handleItemClick, so the cell decides
 * nothing about where it leads.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { handleItemClick, type MineMenuItem } from '../MineMenuItem';

interface Props {
  item: MineMenuItem;
  /** Stands below the label. */
  note?: string;
  /** Something new waits behind it. */
  hasDot?: boolean;
}

/** An icon with its label, a quarter of a card wide. */
export function MenuCell({ item, note, hasDot = false }: Props) {
  const { icon, label } = item;
  // An icon given as a string is loaded as a remote image; anything else goes to Image as a
  // source. The dot hangs on the View around the icon, so it follows the icon and not the cell.
  return (
    <AppPressable style={styles.cell} onPress={() => handleItemClick(item)}>
      <View>
        {typeof icon === 'string' ? (
          <RemoteImage uri={icon} style={styles.icon} resizeMode="contain" placeholder={false} />
        ) : (
          <Image source={icon} style={styles.icon} />
        )}
        {hasDot ? <View style={styles.dot} /> : null}
      </View>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </AppPressable>
  );
}

/**
 * A label of one line needs 14 + 30 + 7 + 15 + 8 = 74, so minHeight keeps the cell at 86; two
 * lines need 89 and make it grow. The note's margin of -5 leaves 2 of the gap of 7, which holds it
 * close to the label.
 */
const styles = StyleSheet.create({
  cell: { width: '25%', minHeight: 86, alignItems: 'center', gap: 7, paddingTop: 14, paddingBottom: 8 },
  icon: { width: 30, height: 30 },
  dot: {
    position: 'absolute',
    top: -1,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FF4D4D',
  },
  label: {
    paddingHorizontal: 1,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 15,
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
  note: { marginTop: -5, fontSize: 11, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

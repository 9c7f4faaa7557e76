/*
 * Draws a message as a card of fixed height with its title, author and date, and reports a press
 * through onClick. The flag show decides the whole look: an unread card has full colours and may
 * carry a badge, a read one has faint colours and no badge.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { BUTTON_INK, onPage } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';

/**
 * The list takes this as its row height and the card's outer style as its height, so both must go
 * on using it. Inside, 82 less 2 × 5 around the card and 2 × 14 of padding leaves 44 for the text,
 * 20 of which is the title's line.
 */
export const CARD_HEIGHT = 82;

export interface MessageFields {
  title: string;
  author?: string;
  /** As it is shown. */
  date: string;
  /** Nobody has read it yet. */
  show: boolean;
}

interface Props extends MessageFields {
  /**
   * Without it even an unread card has no badge, not even the theme's picture.
   */
  badgeText?: string;
  onClick: () => void;
}

/** A message in a list. One that was read is drawn weaker. */
export function MessageCard({ title, author, date, show, badgeText, onClick }: Props) {
  // Where show is true, !show && … yields false, which React Native skips in a list of styles.
  return (
    <AppPressable style={styles.place} onPress={onClick}>
      <ShadowBoxView style={styles.card}>
        <Text style={[styles.title, show ? styles.unread : styles.read]} numberOfLines={1}>
          {title}
        </Text>
        <View style={styles.foot}>
          <Text style={[styles.small, styles.author, !show && styles.smallRead]} numberOfLines={1}>
            {author}
          </Text>
          <Text style={[styles.small, !show && styles.smallRead]}>{date}</Text>
        </View>
        {show && badgeText ? <Badge text={badgeText} /> : null}
      </ShadowBoxView>
    </AppPressable>
  );
}

/**
 * A picture from the theme takes the place of the ribbon, and the text isn't drawn then.
 */
function Badge({ text }: { text: string }) {
  const { ICONBADGE_ICON: picture } = AppTheme;
  return picture ? (
    <Image source={picture} style={styles.picture} />
  ) : (
    <View style={styles.corner}>
      <View style={styles.ribbon}>
        <Text style={styles.ribbonText}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The opacity is halved before onPage gets the colour, so onPage works on the weakened one.
 */
const faint = (colour: Colour) => onPage(changeOpacity(colour, 0.5));

/**
 * The ribbon is wider than its corner on purpose: 74 wide and 20 past the right edge, it starts 2
 * before the left edge of the 52 box, and the overflow cuts off its turned ends. An unread title
 * keeps 22 free at the right, so that it doesn't run under the badge.
 */
const styles = StyleSheet.create({
  place: { height: CARD_HEIGHT, paddingHorizontal: 15, paddingVertical: 5 },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    padding: 14,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: AppTheme.COLOR_10,
    shadowOpacity: 0.08,
    shadowRadius: 6,
  },
  title: { fontSize: 14, lineHeight: 20 },
  unread: { paddingRight: 22, color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
  read: { color: faint(AppTheme.OUTSTAND_FONT_COLOR) },
  foot: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  small: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  smallRead: { color: faint(AppTheme.ASSIST_FONT_COLOR) },
  author: { flexShrink: 1 },
  picture: { position: 'absolute', top: 0, right: 0, width: 30, height: 30 },
  corner: { position: 'absolute', top: 0, right: 0, width: 52, height: 52, overflow: 'hidden' },
  ribbon: {
    position: 'absolute',
    top: 8,
    right: -20,
    width: 74,
    alignItems: 'center',
    backgroundColor: AppTheme.PRIMARY_BTN,
    transform: [{ rotate: '45deg' }],
  },
  ribbonText: { fontSize: 10, lineHeight: 15, color: BUTTON_INK },
});

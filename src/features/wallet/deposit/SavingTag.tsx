/*
 * Draws a labelled group of tags of which one can be chosen, in one or two columns, with an
 * optional reminder above them. It knows tags only by their place: the owner says which index is
 * chosen, and a press reports an index back. Nothing is remembered here, so a press shows only
 * after the owner passes another `sIndex`. Widths are worked out when the module loads.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { tagLook } from './choiceLook';
import { RecommendBadge } from './RecommendBadges';

/**
 * Without `titleIcon` no room is kept for a picture, and the title stands alone in the middle.
 */
interface Tag {
  title?: string;
  titleIcon?: string;
  /** The site recommends it. */
  footerIcon?: boolean;
}

interface Props {
  label: string;
  tagList: readonly Tag[];
  columnNums?: 1 | 2;
  /** The chosen tag; -1 for none. */
  sIndex: number;
  /**
   * The index counts within `tagList`. The owner looks it up in its own list, which therefore has
   * to have the same order as the tags.
   */
  onClick: (index: number) => void;
  /** Reminds of the bank card that is missing, and leads to where it is bound. */
  onBindBank?: () => void;
}

/** A choice between tags. */
export function SavingTag({ label, tagList, columnNums = 2, sIndex, onClick, onBindBank }: Props) {
  return (
    <View style={styles.group}>
      <Text style={styles.label}>{label}</Text>
      {onBindBank ? (
        <AppPressable style={styles.tip} onPress={onBindBank}>
          <Text style={styles.tipText} numberOfLines={3}>
            {t('view.local.deposit.deposit.bankTip')}
          </Text>
          <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} tintColor={ACCENT} />
        </AppPressable>
      ) : null}
      <View style={styles.tags} role="radiogroup" aria-label={label}>
        {tagList.map(({ title, titleIcon, footerIcon }, index) => {
          // An `sIndex` of -1 equals no index, so a failed `findIndex` can be passed as it is and
          // leaves the tags plain.
          const { box, ink } = index === sIndex ? tagLook.chosen : tagLook.plain;
          // A half-wide tag cuts its title after one line, a full-wide one after two. The badge
          // comes last and lies over the corner, so it doesn't move icon or title.
          return (
            <AppPressable
              // biome-ignore lint/suspicious/noArrayIndexKey: a tag is what stands at its place
              key={index}
              style={[styles.tag, columnNums === 2 && styles.half, box]}
              onPress={() => onClick(index)}
              role="radio"
              aria-checked={index === sIndex}
              aria-label={title}
            >
              {titleIcon ? (
                <RemoteImage uri={titleIcon} style={styles.icon} resizeMode="contain" placeholder={false} />
              ) : null}
              <Text style={[styles.title, { color: ink }]} numberOfLines={columnNums === 2 ? 1 : 2}>
                {title}
              </Text>
              {footerIcon ? <RecommendBadge /> : null}
            </AppPressable>
          );
        })}
      </View>
    </View>
  );
}

const { SCREEN_WIDTH, WIDTH_PERCENT } = UIMacro;
const MARGIN = 15;
const GAP = 8;
/**
 * Reminder and arrow stand on the page itself and not in a box, hence the ink for the page.
 */
const ACCENT = onPage(AppTheme.OUTSTAND_FONT_COLOR);

/**
 * On a screen 375 wide a half gets (375 - 30 - 8) / 2 - 0.01 = 168.49. Two of them and the gap
 * make 344.98 of 345, so rounding can't push the second to a new row. The side padding of 24 keeps
 * the title clear of the badge, which is 22 wide, and `overflow` cuts the badge to the tag's round
 * corner.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: MARGIN, paddingTop: 16 },
  label: { marginBottom: 10, fontSize: 15, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10 },
  tipText: { flexShrink: 1, fontSize: 13, lineHeight: 19, color: ACCENT },
  arrow: { width: 7, height: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tag: {
    width: '100%',
    minHeight: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 6,
    overflow: 'hidden',
  },
  half: { width: (SCREEN_WIDTH - 2 * MARGIN - GAP) / 2 - 0.01 },
  icon: { width: 21 * WIDTH_PERCENT, height: 21 * WIDTH_PERCENT },
  title: { flexShrink: 1, fontSize: 14, textAlign: 'center' },
});

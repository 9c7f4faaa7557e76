/*
 * Draws the round chips of the expert strip: one that leads to all experts, and one for a single
 * expert. Both get their press handler from the parent and share the chip, avatar and name styles,
 * which keeps them equally wide and their pictures level. The expert's chip lays its marks over
 * the picture: followed at the top left, hot at the top right, a count at the bottom right.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { expertFollows } from '../follows/expertFollows';
import { countBadge } from '../infoUtils/countBadge';
import { cut } from '../infoUtils/cut';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { Tag } from '../infoWidgetKit/Tag';
import type { ProfessorSummary } from '../request/records';
import { theme } from '../theme/infoTheme';

/** The way to everybody who isn't in the strip. */
export function AllExpertsChip({ total, onPress }: { total: number; onPress: () => void }) {
  return (
    <AppPressable style={styles.chip} onPress={onPress}>
      <View style={[styles.avatar, styles.all]}>
        <Image source={theme.SQUARE_BTN_ALLGOD} style={styles.allIcon} aria-hidden />
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {t('view.info.brokeNews.allGods')}
      </Text>
      <Text style={styles.total}>{total}</Text>
    </AppPressable>
  );
}

export function ProfessorChip({ expert, onPress }: { expert: ProfessorSummary; onPress: () => void }) {
  // The default covers a missing count only. A null passes through, but `null > 0` is false, so
  // the badge stays away then as well.
  const {
    id,
    professorName,
    professorPhoto,
    profile,
    hotStatus,
    isAttention,
    sportsCurrent = 0,
    tag,
  } = expert;
  // Followed or not is asked of the shared expertFollows, which is given the record's own
  // isAttention, instead of being read off the record alone.
  const isFollowed = expertFollows.useFollowed(id, isAttention);
  return (
    <AppPressable style={styles.chip} onPress={onPress}>
      <View>
        <CacheableImage uri={professorPhoto} style={[styles.avatar, Boolean(profile) && styles.ring]} />
        {isFollowed ? <Image source={theme.SQUARE_IMG_FOCUS_GOD} style={[styles.mark, styles.left]} /> : null}
        {hotStatus === 1 ? <Image source={theme.SQUARE_IMG_HOT} style={[styles.mark, styles.right]} /> : null}
        {sportsCurrent > 0 ? (
          <View style={styles.badge}>
            <Text style={styles.count}>{countBadge(sportsCurrent)}</Text>
          </View>
        ) : null}
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {cut(professorName, 6)}
      </Text>
      {tag ? <Tag label={tag} tagStyle={styles.tag} /> : null}
    </AppPressable>
  );
}

/**
 * Half of it, 24, is the radius that makes the picture a circle. The ring's border is drawn inside
 * these 48, so a ringed picture takes no more room than a plain one.
 */
const SIZE = 48;

const styles = StyleSheet.create({
  chip: { width: 80, alignItems: 'center', gap: 5 },
  avatar: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  all: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.themes_18 },
  allIcon: { width: 28, height: 28 },
  ring: { borderWidth: 2, borderColor: theme.themes_1 },
  mark: { position: 'absolute', top: -2, width: 16, height: 16 },
  left: { left: -4 },
  right: { right: -4 },
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -1,
    minWidth: 17,
    height: 17,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: '#d93a3a',
  },
  count: { fontSize: 11, lineHeight: 15, color: theme.com_6 },
  name: { maxWidth: 76, fontSize: 12, lineHeight: 17, color: theme.themes_15 },
  total: { fontSize: 12, color: theme.themes_2 },
  tag: { maxWidth: 74 },
});

/*
 * Draws one expert as a card with two columns: picture and follow button on the left, words and
 * figures on the right. Opening the expert is left to the caller through onPress, whereas
 * following goes straight to expertFollows. The card reads the follow state back from there, so
 * the mark on the picture, the button's label and its colour agree.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { expertFollows } from '../follows/expertFollows';
import { isGoodRate } from '../infoUtils/isGoodRate';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { ExpertTags } from '../infoWidgetKit/infoCard/ExpertTags';
import type { ProfessorSummary } from '../request/records';
import { theme } from '../theme/infoTheme';

/** An expert among all: a tap opens their page, the button under the picture follows them. */
export function GodCard({ expert, onPress }: { expert: ProfessorSummary; onPress: () => void }) {
  // The yield rate comes without its sign: if 12 passes isGoodRate it is drawn as "12%", and if it
  // doesn't, title and number are both left out.
  const { id, professorPhoto, professorName, tag, redContinuous, introduction, yieldRate } = expert;
  // A missing count is taken as 0, and 0 hides the line of current tips; 3 is drawn as the title
  // followed by "(3)".
  const { isAttention, sportsCurrent = 0 } = expert;
  // The record's isAttention is only what the list said when it was loaded. A tap changes
  // expertFollows and not the record, so the card must draw from this value.
  const isFollowed = expertFollows.useFollowed(id, isAttention);
  // The follow button lies beside the two areas that open the expert, not inside one, so a tap on
  // it doesn't open the page as well. Its label for screen readers ends with the expert's name,
  // because many cards in a list carry the same visible word.
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        {/* Leads where the words beside it do, which say so to screen readers and keyboards. */}
        <AppPressable onPress={onPress} tabIndex={-1} aria-hidden>
          <CacheableImage uri={professorPhoto} style={styles.avatar} />
          {isFollowed ? <Image source={theme.SQUARE_IMG_FOCUS_GOD} style={styles.mark} /> : null}
        </AppPressable>
        <AppPressable
          style={styles.follow}
          onPress={() => expertFollows.set(id, !isFollowed)}
          hitSlop={10}
          aria-pressed={isFollowed}
          aria-label={`${t(isFollowed ? 'view.info.professor.followed' : 'view.info.professor.follow')} ${professorName ?? ''}`}
        >
          <Text style={[styles.followText, isFollowed && styles.followed]} numberOfLines={1}>
            {t(isFollowed ? 'view.info.professor.followed' : 'view.info.professor.follow')}
          </Text>
        </AppPressable>
      </View>
      <AppPressable style={styles.rest} onPress={onPress}>
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={1}>
            {professorName}
          </Text>
          <View style={styles.tags}>
            <ExpertTags data={{ tag, redContinuous }} isWhole />
          </View>
          <Text style={styles.introduction} numberOfLines={2}>
            {introduction}
          </Text>
        </View>
        <View style={styles.figures}>
          {sportsCurrent > 0 ? (
            <Text
              style={styles.current}
            >{`${t('view.info.professor.currentProgram')}(${sportsCurrent})`}</Text>
          ) : null}
          {isGoodRate(yieldRate) ? (
            <View style={styles.rate}>
              <Text style={styles.rateTitle}>{t('view.info.program.rateOfReturn')}</Text>
              <Text style={styles.rateText}>{`${yieldRate}%`}</Text>
            </View>
          ) : null}
        </View>
      </AppPressable>
    </View>
  );
}

/**
 * A card is at least 106 high with a margin of 10 below, which makes the 116 that AllGodsPage
 * gives as rowHeight; change them together. Longer words can make it taller, hence isUneven there.
 * The follow button is 22 high and takes touches over 22 + 2 * 10 = 42.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 106,
    marginBottom: 10,
    padding: 12,
    flexDirection: 'row',
    gap: 12,
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  person: { width: 58, alignItems: 'center', gap: 8 },
  avatar: { width: 52, height: 52, borderRadius: 26 },
  mark: { position: 'absolute', top: -2, left: -3, width: 16, height: 16 },
  follow: {
    height: 22,
    minWidth: 52,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: theme.themes_18,
  },
  followText: { fontSize: 11, color: theme.themes_1 },
  followed: { color: theme.themes_s03 },
  rest: { flex: 1, flexDirection: 'row', gap: 8 },
  words: { flex: 1, gap: 6 },
  name: { fontSize: 15, fontWeight: 'bold', color: theme.themes_15 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, minHeight: 19 },
  introduction: { fontSize: 12, lineHeight: 18, color: theme.themes_8 },
  figures: { maxWidth: '42%', alignItems: 'flex-end', justifyContent: 'space-between' },
  current: { fontSize: 12, textAlign: 'right', color: theme.themes_2 },
  rate: { alignItems: 'flex-end' },
  rateTitle: { fontSize: 11, color: theme.com_1 },
  rateText: { fontSize: 17, fontWeight: 'bold', color: theme.com_1 },
});

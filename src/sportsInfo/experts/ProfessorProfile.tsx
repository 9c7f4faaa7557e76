/*
 * Draws the picture, name, tags and introduction of an expert above a row of figures. It works
 * from the record alone and asks for nothing itself. Without a record the picture and the figures
 * still stand, so the page keeps its shape for visitors.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { isGoodRate } from '../infoUtils/isGoodRate';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { ExpertTags } from '../infoWidgetKit/infoCard/ExpertTags';
import type { ProfessorDetail } from '../request/records';
import { theme } from '../theme/infoTheme';

/** Who the expert is. A visitor sees what is to be seen there, but no numbers. */
export function ProfessorProfile({ detail }: { detail?: ProfessorDetail }) {
  // The empty object lets the fields be read without a record; each is then undefined and meets
  // its fallback below.
  const { professorPhoto, professorName, introduction, hitPercents, redContinuous, yieldRate } = detail ?? {};
  // The first figure adds ended and current tips: 12 and 3 give 15. Number() keeps this a sum
  // should they come as text, where + would make "123". Without a record the three read 0, 0% and
  // 0.
  const figures: [title: string, value: string | number][] = [
    [t('view.info.professor.all'), Number(detail?.sportsSession ?? 0) + Number(detail?.sportsCurrent ?? 0)],
    [t('view.info.professor.monthlyWinRate'), hitPercents ?? '0%'],
    [t('view.info.professor.longestStreak'), redContinuous ?? 0],
  ];
  // A fourth figure appears for a good rate only. The check for undefined comes first, so
  // isGoodRate and the row get a real value.
  if (yieldRate !== undefined && isGoodRate(yieldRate)) {
    figures.push([t('view.info.professor.weeklyRateOfReturn'), yieldRate]);
  }
  // Titles serve as keys for the figures, so no two may read the same in any language.
  return (
    <View style={styles.profile}>
      <CacheableImage uri={professorPhoto} style={styles.avatar} />
      {detail ? (
        <>
          <Text style={styles.name} numberOfLines={1} role="heading" aria-level={2}>
            {professorName}
          </Text>
          <View style={styles.tags}>
            <ExpertTags data={{ tag: detail.tag, redContinuous }} isWhole />
          </View>
          {introduction ? (
            <Text style={styles.introduction} numberOfLines={2}>
              {introduction}
            </Text>
          ) : null}
        </>
      ) : null}
      <View style={styles.figures}>
        {figures.map(([title, value]) => (
          <View key={title} style={styles.figure}>
            <Text style={styles.value} numberOfLines={1}>
              {value}
            </Text>
            <Text style={styles.title} numberOfLines={2}>
              {title}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Each figure has flex 1, so three take a third of the row each and four a quarter, with no width
 * to adjust.
 */
const styles = StyleSheet.create({
  profile: { alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  avatar: { width: 72, height: 72, borderRadius: 36, borderWidth: 2, borderColor: theme.themes_1 },
  name: { fontSize: 18, fontWeight: 'bold', color: theme.themes_15 },
  tags: { flexDirection: 'row', gap: 6 },
  introduction: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: theme.themes_s03 },
  figures: {
    alignSelf: 'stretch',
    marginTop: 6,
    paddingVertical: 12,
    flexDirection: 'row',
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  figure: { flex: 1, paddingHorizontal: 4, alignItems: 'center', gap: 4 },
  value: { fontSize: 18, fontWeight: 'bold', color: theme.themes_15 },
  title: { fontSize: 12, textAlign: 'center', color: theme.themes_8 },
});

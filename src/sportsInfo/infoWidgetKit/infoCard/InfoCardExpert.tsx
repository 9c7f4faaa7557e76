/*
 * Draws the row that says who wrote a tip: picture, name, tags and, if there is one, a line of
 * introduction. The same expert block goes into two different rows. At the head of the tip's own
 * page it sits in a plain view beside a follow button; elsewhere it sits in a pressable row that
 * opens the expert's page and ends in the rate of return or the result. The follow state is held
 * by `expertFollows`, not by the row: the button reads it there and writes its change back there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { useHistory } from '@/core/navigation/useHistory';
import { expertFollows } from '../../follows/expertFollows';
import { isGoodRate } from '../../infoUtils/isGoodRate';
import type { SchemeRecord } from '../../request/records';
import { theme } from '../../theme/infoTheme';
import { CacheableImage } from '../CacheableImage';
import { ResultBadge } from '../ResultBadge';
import { ExpertTags } from './ExpertTags';

/**
 * The rate shows when `result` is exactly 0 and `isGoodRate` accepts it. A result of 1 brings the
 * badge however good the rate is, and so does a result of 0 with a rate that fails the test.
 */
function RateOrResult({ data: { result, yieldRate } }: { data: SchemeRecord }) {
  if (result !== 0 || !isGoodRate(yieldRate)) {
    return <ResultBadge result={result} />;
  }
  return (
    <View style={styles.rate}>
      <Text style={styles.rateTitle}>{t('view.info.program.rateOfReturn')}</Text>
      <Text style={styles.rateText}>{yieldRate}</Text>
    </View>
  );
}

function FollowButton({ id, served }: { id: number | string; served?: boolean }) {
  // `served` is the flag that came with the record. What the button draws, and the opposite of
  // which a press sets, is the hook's answer.
  const isFollowed = expertFollows.useFollowed(id, served);
  return (
    <AppPressable
      style={styles.follow}
      hitSlop={8}
      onPress={() => expertFollows.set(id, !isFollowed)}
      aria-pressed={isFollowed}
    >
      <Text style={[styles.followText, isFollowed && styles.followed]}>
        {t(isFollowed ? 'view.info.professor.followed' : 'view.info.professor.follow')}
      </Text>
    </AppPressable>
  );
}

interface Props {
  data: SchemeRecord;
  /** On the tip's own page the row leads nowhere and ends in a button to follow. */
  isHead: boolean;
}

export function InfoCardExpert({ data, isHead }: Props) {
  const history = useHistory();
  const { professorId = '', professorName, profile, introduction, isAttention } = data;
  // Half the size as radius makes the picture a circle: 44 gives 22, and 31 gives 15.5.
  const size = isHead ? 44 : 31;
  const expert = (
    <>
      <CacheableImage uri={profile} style={{ width: size, height: size, borderRadius: size / 2 }} />
      <View style={styles.names}>
        <View style={styles.tags}>
          <Text style={styles.name} numberOfLines={1}>
            {professorName}
          </Text>
          <ExpertTags data={data} />
        </View>
        {introduction ? (
          <Text style={styles.introduction} numberOfLines={1}>
            {introduction}
          </Text>
        ) : null}
      </View>
    </>
  );
  // This row is no pressable itself, so a press on the button can't also open the expert's page.
  if (isHead) {
    return (
      <View style={styles.row}>
        {expert}
        <FollowButton id={professorId} served={isAttention} />
      </View>
    );
  }
  return (
    <AppPressable style={styles.row} onPress={() => history.push('professor', { id: professorId })}>
      {expert}
      <RateOrResult data={data} />
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  names: { flex: 1, gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  name: { maxWidth: '100%', fontSize: 14, fontWeight: 'bold', color: theme.themes_15 },
  introduction: { fontSize: 12, color: theme.themes_8 },
  rate: { alignItems: 'flex-end' },
  rateTitle: { fontSize: 10, color: theme.com_1 },
  rateText: { fontSize: 16, fontWeight: 'bold', color: theme.com_1 },
  follow: {
    minWidth: 60,
    height: 28,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: theme.themes_18,
  },
  followText: { fontSize: 12, color: theme.themes_1 },
  followed: { color: theme.themes_s03 },
});

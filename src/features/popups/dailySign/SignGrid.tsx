/*
 * Lays out the streak and the gifts as two rows of pictures, each with a bar and a row of labels
 * below it. Envelopes and bars follow `streakProgress`, reckoned from the days in a row, while the
 * gifts follow `totalNum` and `availableTotalGrads`. Without a detail all stands at its beginning:
 * closed envelopes, empty bars and no gift to claim. No state is kept here; a press on a gift that
 * is due goes up through `onTotalSign`.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SignDetail } from '@/api/task';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onWhite } from '@/theme/ink';
import type { Grade } from './DailySign';
import { SignTrack } from './SignTrack';
import { DAY_MARKS, GIFT_MARKS, streakProgress } from './streakProgress';

/**
 * The seventh day has pictures of its own and switches by `isFull`, because the count of opened
 * envelopes stops at six.
 */
const envelopes = {
  closed: require('@/images/sign/envelope.webp'),
  received: require('@/images/sign/envelope_received.webp'),
  seventh: require('@/images/sign/envelope_seventh.webp'),
  seventhReceived: require('@/images/sign/envelope_seventh_received.webp'),
};

/**
 * One entry for each mark in `DAY_MARKS`. With six equal places the middle of the first is at 0.5
 * / 6 of the width, just where its mark stands; another number of entries would part pictures and
 * marks.
 */
const days = [
  'view.local.home.sign.firstDay',
  'view.local.home.sign.secondDay',
  'view.local.home.sign.thirdDay',
  'view.local.home.sign.fourthDay',
  'view.local.home.sign.fifthDay',
  'view.local.home.sign.sixthDay',
] as const;

/** As they stand from left to right. */
const gifts = [
  {
    grade: 3,
    label: 'view.local.home.sign.sixtyDays',
    closed: require('@/images/sign/gift_60.webp'),
    received: require('@/images/sign/gift_60_received.webp'),
  },
  {
    grade: 2,
    label: 'view.local.home.sign.thirtyDays',
    closed: require('@/images/sign/gift_30.webp'),
    received: require('@/images/sign/gift_30_received.webp'),
  },
  {
    grade: 1,
    label: 'view.local.home.sign.tenDays',
    closed: require('@/images/sign/gift_10.webp'),
    received: require('@/images/sign/gift_10_received.webp'),
  },
] as const;

interface Props {
  signDetailData?: SignDetail;
  /**
   * Called just for a grade in `availableTotalGrads`, since the other gifts are disabled.
   */
  onTotalSign: (grade: Grade) => void;
}

/** The way through a streak: six days to the right, the seventh below them, then back along the gifts. */
export function SignGrid({ signDetailData, onTotalSign }: Props) {
  // `totalNum` shows which gifts are received, `availableTotalGrads` which can be claimed. With 1
  // and [2], the ten-day gift is received, the thirty-day one is closed but can be claimed, and
  // the sixty-day one is closed and disabled.
  const { totalNum = 0, availableTotalGrads = [] } = signDetailData ?? {};
  const progress = streakProgress(signDetailData);
  return (
    <View style={styles.grid}>
      <View style={styles.row}>
        {days.map((label, index) => (
          <View key={label} style={styles.place}>
            <Image
              source={index < progress.envelopes ? envelopes.received : envelopes.closed}
              style={styles.envelope}
            />
          </View>
        ))}
      </View>
      <SignTrack fill={progress.dayFill} marks={DAY_MARKS} reached={progress.dayMark} />
      <View style={styles.row}>
        {days.map((label) => (
          <Text key={label} style={[styles.place, styles.label]} numberOfLines={1}>
            {t(label)}
          </Text>
        ))}
      </View>
      <View style={[styles.row, styles.gifts]}>
        {gifts.map(({ grade, label, closed, received }) => (
          <AppPressable
            key={grade}
            style={styles.place}
            onPress={() => onTotalSign(grade)}
            disabled={!availableTotalGrads.includes(grade)}
            aria-label={t(label)}
          >
            <Image source={totalNum >= grade ? received : closed} style={styles.gift} />
            {availableTotalGrads.includes(grade) ? (
              <Text style={styles.claim} numberOfLines={1}>
                {t('view.local.home.sign.receive')}
              </Text>
            ) : null}
          </AppPressable>
        ))}
        <View style={styles.place}>
          <Image
            source={progress.isFull ? envelopes.seventhReceived : envelopes.seventh}
            style={styles.envelope}
          />
        </View>
      </View>
      <SignTrack fill={progress.giftFill} isBackwards marks={GIFT_MARKS} reached={progress.giftMark} />
      <View style={styles.row}>
        {[...gifts.map(({ label }) => label), 'view.local.home.sign.seventhDay' as const].map((label) => (
          <Text key={label} style={[styles.place, styles.label]} numberOfLines={1}>
            {t(label)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const { WIDTH_PERCENT } = UIMacro;

/**
 * `place` shares a row evenly. Three gifts and the seventh day put the middles at 1/8, 3/8, 5/8
 * and 7/8, the numbers in `GIFT_MARKS`. The side margin belongs on `grid`, so that rows and bars
 * keep the same width.
 */
const styles = StyleSheet.create({
  grid: { marginHorizontal: 19 * WIDTH_PERCENT },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  gifts: { marginTop: 14 * WIDTH_PERCENT },
  place: { flex: 1, alignItems: 'center' },
  envelope: { width: 38 * WIDTH_PERCENT, height: 45 * WIDTH_PERCENT },
  gift: { width: 58 * WIDTH_PERCENT, height: 58 * WIDTH_PERCENT },
  claim: {
    position: 'absolute',
    bottom: -2,
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 11 * WIDTH_PERCENT,
    color: '#fff',
    backgroundColor: '#E02020',
  },
  label: { fontSize: 11 * WIDTH_PERCENT, textAlign: 'center', color: onWhite(AppTheme.SIGN.title_color) },
});

/*
 * Lets the member tap words on a picture and shows a numbered marker at each tap. The list of taps
 * belongs to the parent: each tap or removal hands it a whole new list, and the markers are drawn
 * from what comes back. Their order is the answer, so the numbers come from the position in the
 * list. Nothing is judged here; the button just calls `onSubmit`.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { CaptchaPuzzle } from '@/api/account';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { dragStyle } from '@/platform/drag';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import type { Point } from './puzzle';
import { ResultBanner } from './ResultBanner';

interface Props {
  puzzle: CaptchaPuzzle;
  scale: number;
  /**
   * In points from the picture's upper left corner, in the order tapped; they become pixels only
   * when they are sent.
   */
  taps: readonly Point[];
  onTaps: (taps: readonly Point[]) => void;
  result: unknown;
  onSubmit: () => void;
}

/** What to tap, and in which order. */
export function wordTitle({ clickWordList = [] }: CaptchaPuzzle) {
  // The translations are trimmed because the spaces between the parts are set here.
  return (
    // biome-ignore lint/plugin: the title that it stands in has a colour
    <Text>
      {t('view.local.common.verifyCode.please').trim()}{' '}
      <Text style={styles.order}>{t('view.local.common.verifyCode.order').trim()}</Text>{' '}
      {t('view.local.common.verifyCode.content')} <Text style={styles.words}>{clickWordList.join('  ')}</Text>
    </Text>
  );
}

/** Words on a picture, to be tapped in the order asked for. */
export function WordPuzzle({ puzzle, scale, taps, onTaps, result, onSubmit }: Props) {
  // Without a `checkNum` no tap is accepted.
  const { imageWidth = 0, imageHeight = 0, checkNum = 0, target } = puzzle;
  const size = { width: imageWidth * scale, height: imageHeight * scale };
  // The markers are siblings of the touch area and lie above it, so pressing one takes it back
  // instead of adding a tap there. Those after it move up: without the second of three, the third
  // shows 2.
  return (
    <>
      <View style={size}>
        <View
          style={[size, dragStyle]}
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent: { locationX, locationY } }) => {
            // The location is relative to the view touched. The image lets touches through, so
            // that is always the area itself, which starts at the picture's corner.
            if (taps.length < checkNum) onTaps([...taps, [locationX, locationY]]);
          }}
          accessible
          role="img"
          aria-label={t('view.local.common.verifyCode.title')}
        >
          <Image source={{ uri: target }} style={[size, styles.untouched]} />
        </View>
        {taps.map(([x, y], index) => (
          <Pressable
            key={`${x},${y}`}
            style={[styles.marker, { left: x - MARKER / 2, top: y - MARKER / 2 }]}
            onPressIn={() => onTaps(taps.filter((_tap, other) => other !== index))}
            role="button"
          >
            <Text style={styles.number}>{index + 1}</Text>
          </Pressable>
        ))}
        {result ? (
          <ResultBanner
            key={String(result)}
            passed={result === 'success'}
            refusal={t('view.local.common.verifyCode.wordError')}
          />
        ) : null}
      </View>
      <AppPressable style={styles.submit} onPress={onSubmit}>
        <Text style={styles.label}>{t('view.local.common.verifyCode.submit')}</Text>
      </AppPressable>
    </>
  );
}

/**
 * Half of it is taken off each coordinate to centre the marker: a tap at 50, 50 puts its corner at
 * 35, 35.
 */
const MARKER = 30;
/** The card is white in every theme. */
const accent = readable(AppTheme.COLOR_3, '#ffffff');

/**
 * `accent` serves as text on the white card and as the ground under white text, so its contrast
 * with white counts for both.
 */
const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none', backgroundColor: '#eef1f6' },
  order: { color: accent },
  words: { fontWeight: 'bold' },
  marker: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 2,
    borderColor: '#ffffff',
    backgroundColor: accent,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 14, fontWeight: 'bold', color: '#ffffff' },
  submit: {
    height: 40,
    marginTop: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accent,
  },
  label: { fontSize: 15, color: '#ffffff' },
});

/*
 * Shows the slider puzzle in two states, the word puzzle, a gesture pad and two help rows, with
 * sample pictures and answers decided on the spot. The cards and puzzles take their scale from the
 * same picture size, so the frame and its contents fit each other.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { formStyles } from '@/common/components/form/FormPage';
import { ListRow } from '@/common/components/ListRow';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { PuzzleCard } from '@/features/account/captcha/PuzzleCard';
import { type Point, scaleOf } from '@/features/account/captcha/puzzle';
import { SliderPuzzle } from '@/features/account/captcha/SliderPuzzle';
import { WordPuzzle, wordTitle } from '@/features/account/captcha/WordPuzzle';
import { GesturePad } from '@/features/gesture/GesturePad';

// The sandbox site's own pictures; nothing is checked here.
const PICTURES = '/fserver/files/captcha';
const sizes = { imageWidth: 620, imageHeight: 320 };
/**
 * Carries the full picture size too, because the piece is placed in the picture's own pixels and
 * scaled with it.
 */
const gap = { ...sizes, cutWidth: 116, cutHeight: 116, randomY: 40 };
const slider = { ...gap, target: `${PICTURES}/gap-0.webp`, slider: `${PICTURES}/piece-0.webp` };
/**
 * `checkNum` equals the number of words; keep the two in step when adding a word.
 */
const words = {
  ...sizes,
  target: `${PICTURES}/words-0.webp`,
  clickWordList: ['鲸', '海', '帆'],
  checkNum: 3,
};
/**
 * The card is as wide as the scaled picture: at a scale of 0.5, 620 becomes 310.
 */
const card = { width: sizes.imageWidth * scaleOf(sizes), misses: 0, refreshing: false, onRefresh: () => {} };

function Slider({ at, result }: { at: number; result?: string }) {
  // The initialiser makes one `Animated.Value` and keeps it over renders; a new one each time
  // would lose the position. So `at` counts only at mounting, and letting go sets the value to 0
  // even for the slider that began at 120.
  const [value] = useState(() => new Animated.Value(at));
  return (
    <PuzzleCard {...card} title={t('view.local.common.verifyCode.imageTitle')}>
      <SliderPuzzle
        puzzle={slider}
        scale={scaleOf(sizes)}
        value={value}
        result={result}
        onRelease={() => value.setValue(0)}
      />
    </PuzzleCard>
  );
}

/** How members prove that they are people, and who they are. */
export default function ProofsSection() {
  // Starts with one tap, so a mark is there before any press. Submitting empties the list. The
  // gesture pad further down is told true from four points on: a pattern of 3 gives false.
  const [taps, setTaps] = useState<readonly Point[]>([[44, 102]]);
  return (
    <>
      <Slider at={0} />
      <Slider at={120} result="fail" />
      <PuzzleCard {...card} title={wordTitle(words)}>
        <WordPuzzle
          puzzle={words}
          scale={scaleOf(sizes)}
          taps={taps}
          onTaps={setTaps}
          result={undefined}
          onSubmit={() => setTaps([])}
        />
      </PuzzleCard>
      <GesturePad label={t('view.local.gesture.drawGesture')} onFinish={(pattern) => pattern.length > 3} />
      <ShadowBoxView style={formStyles.card}>
        <ListRow title={t('view.local.forgotPassword.forgotPassword')}>
          <ArrowIcon />
        </ListRow>
        <ListRow title={t('view.local.forgotPassword.contactCustomerService')} hideLine>
          <ArrowIcon vertical />
        </ListRow>
      </ShadowBoxView>
    </>
  );
}

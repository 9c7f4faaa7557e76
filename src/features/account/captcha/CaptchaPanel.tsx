/*
 * Shows the puzzle of the kind that the server chose, in a modal over the form. `useCaptcha` holds
 * the member's attempt and talks to the server; this component turns slider positions and taps
 * into the server's format and passes them to `check`. Slider and word puzzles share one card,
 * whose button fetches another puzzle.
 */
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { PuzzleCard } from './PuzzleCard';
import { asksForCheck, scaleOf, slideAnswer, tapsAnswer } from './puzzle';
import { SliderPuzzle } from './SliderPuzzle';
import { type CaptchaStore, useCaptcha } from './useCaptcha';
import { WordPuzzle, wordTitle } from './WordPuzzle';

/** The puzzle above the form, while the form wants it shown. */
export function CaptchaPanel({ store }: { store: CaptchaStore }) {
  // Has to stay above the early return: hooks must run on every render, and this one asks for the
  // puzzle and reports to the form even while nothing is shown.
  const { slide, taps, setTaps, misses, miss, check, refreshing, refresh } = useCaptcha(store);
  const { showModal, setShowModal, captchaData, captchaType, verifyResult } = store;
  if (!asksForCheck(store) || !showModal) return null;
  const scale = scaleOf(captchaData);
  const { imageWidth = 0, imageHeight = 0, checkNum = 0 } = captchaData;
  // Number('') is 0 as well, but `asksForCheck` has already turned an empty kind away.
  const isSlider = Number(captchaType) === 0;
  const isWords = Number(captchaType) === 1;
  // A kind that this version doesn't know can only be exchanged for another.
  const title = isSlider
    ? t('view.local.common.verifyCode.imageTitle')
    : t('view.local.common.verifyCode.refresh');
  // A puzzle can be tried once, so a wrong number of taps isn't sent; the member gets a hint and a
  // shake and keeps the taps.
  const submitTaps = () => {
    if (taps.length === checkNum) return check(tapsAnswer(taps, scale));
    AppToast.error(t('view.local.common.verifyCode.wordTip'));
    miss();
  };
  // A picture of 590 by 300 on a screen 375 wide has the scale 0.5, so the height is 300 * 0.5 +
  // 150 = 300 for a slider and 280 for words.
  return (
    <AppModal
      label={t('view.local.common.verifyCode.verificationCode')}
      closeOnMask
      onClose={() => setShowModal(false)}
      innerStyle={{ height: imageHeight * scale + (isSlider ? 150 : 130), backgroundColor: 'transparent' }}
    >
      <PuzzleCard
        title={isWords ? wordTitle(captchaData) : title}
        width={imageWidth * scale}
        misses={misses}
        refreshing={refreshing}
        onRefresh={refresh}
      >
        {isSlider ? (
          <SliderPuzzle
            puzzle={captchaData}
            scale={scale}
            value={slide}
            result={verifyResult}
            onRelease={(value) => check(slideAnswer(value))}
          />
        ) : null}
        {isWords ? (
          <WordPuzzle
            puzzle={captchaData}
            scale={scale}
            taps={taps}
            onTaps={setTaps}
            result={verifyResult}
            onSubmit={submitTaps}
          />
        ) : null}
      </PuzzleCard>
    </AppModal>
  );
}

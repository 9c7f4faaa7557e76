/*
 * Draws the check that a form needs before it submits, and tells the form how it stands. Mounting
 * resets the shared captcha state and fetches a puzzle; statusOf turns the store's state into the
 * status and key that go to onGetStatus. A slide or a set of taps goes through check to the store:
 * a pass closes the modal after a pause and asks the form to submit again, a miss raises the count
 * the card gets. Keep the panel mounted while its modal is hidden, since fetching and reporting
 * happen in its effects.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import type { CaptchaState } from '@/store/slices/captchaReducer';
import { PuzzleCard } from './PuzzleCard';
import {
  asksForCheck,
  type CaptchaStatus,
  type CheckState,
  type Point,
  scaleOf,
  slideAnswer,
  statusOf,
  tapsAnswer,
} from './puzzle';
import { SliderPuzzle } from './SliderPuzzle';
import { WordPuzzle, wordTitle } from './WordPuzzle';

/** What the form that hosts the captcha gives. */
export interface CaptchaHost {
  /** The form it guards: "login", "importPlayer" while an old account is taken over, "register". */
  type: string;
  onGetStatus: (status: CaptchaStatus) => void;
  showModal: boolean;
  setShowModal: (shown: boolean) => void;
  /** true asks the form to submit again, now that the check is passed. */
  setCallbackSubmit: (again: boolean) => void;
}

interface Outcomes {
  successCallback?: () => void;
  failCallback?: () => void;
  errorCallback?: () => void;
}

interface CaptchaCalls {
  updateCaptcha: (fields: Partial<CaptchaState>) => unknown;
  handleCaptchaInit: (outcomes?: Outcomes) => unknown;
  handleCaptchaVerify: (
    check: Outcomes & { param: { randomKey: string; randomVal: string | { x: number; y: number }[] } },
  ) => unknown;
}

/** The member reads first that the check is passed. */
const PRAISE = 1000;

/** The forms on screen share one puzzle in the store; the one beneath needs its own again when the upper closes. */
const open = new Set<() => void>();

export function CaptchaPanel({ store }: { store: CaptchaHost & CheckState & CaptchaCalls }) {
  const { type, showModal, setShowModal, captchaData, captchaType, verifyResult } = store;
  const [slide] = useState(() => new Animated.Value(0));
  const [taps, setTaps] = useState<readonly Point[]>([]);
  const [misses, setMisses] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  // A ref and not state: two releases before the next render would both read a state as false and
  // send two answers.
  const checking = useRef(false);
  const praise = useRef<ReturnType<typeof setTimeout>>(undefined);

  const begin = useEffectEvent(() => {
    // Until the server has spoken no check is asked for, and one passed for another form doesn't count here.
    store.updateCaptcha({ isOpenCaptcha: false, verifyResult: undefined });
    store.handleCaptchaInit();
  });
  useEffect(() => {
    const start = () => begin();
    open.add(start);
    start();
    // A Set keeps the order of adding, so the last one left belongs to the form opened latest.
    // With login opened first and register above it, closing register runs login's start again.
    // Clearing the timer keeps a form that is gone from being asked to submit.
    return () => {
      clearTimeout(praise.current);
      open.delete(start);
      [...open].at(-1)?.();
    };
  }, []);

  const fetchAnother = useEffectEvent(() => store.handleCaptchaInit());
  // Begins as the current type, so a panel that mounts as "importPlayer" doesn't fetch twice; only
  // a later change to it fetches.
  const typeBefore = useRef(type);
  useEffect(() => {
    if (type === 'importPlayer' && typeBefore.current !== type) fetchAnother();
    typeBefore.current = type;
  }, [type]);

  const { status, randomKey } = statusOf(store);
  const report = useEffectEvent(store.onGetStatus);
  // Reports once on mount, then whenever the status or the key differs from the last render.
  useEffect(() => {
    report({ status, randomKey });
  }, [status, randomKey]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another puzzle begins untouched
  useEffect(() => {
    slide.setValue(0);
    setTaps([]);
  }, [captchaData, slide]);

  const check = async (randomVal: string | { x: number; y: number }[]) => {
    if (checking.current || verifyResult === 'success') return;
    checking.current = true;
    const miss = () => setMisses((count) => count + 1);
    const pass = () => {
      praise.current = setTimeout(() => {
        store.setShowModal(false);
        store.setCallbackSubmit(true);
      }, PRAISE);
    };
    try {
      await store.handleCaptchaVerify({
        param: { randomKey, randomVal },
        successCallback: pass,
        failCallback: miss,
        errorCallback: miss,
      });
    } finally {
      // Also reached when the call throws; otherwise neither another answer nor a refresh would
      // get through.
      checking.current = false;
    }
  };

  const refresh = async () => {
    // No new puzzle while an answer is on its way, nor after a pass, when the modal is about to
    // close.
    if (refreshing || checking.current || verifyResult === 'success') return;
    slide.setValue(0);
    setTaps([]);
    setRefreshing(true);
    try {
      await store.handleCaptchaInit();
    } finally {
      setRefreshing(false);
    }
  };

  // Stands below the hooks because React needs them in the same order on each render. The effects
  // above go on working while nothing is drawn.
  if (!asksForCheck(store) || !showModal) return null;
  const scale = scaleOf(captchaData);
  const { imageWidth = 0, imageHeight = 0, checkNum = 0 } = captchaData;
  // Number takes 0 and "0" alike. An undefined type becomes NaN, and then neither puzzle is drawn.
  const isSlider = Number(captchaType) === 0;
  const isWords = Number(captchaType) === 1;
  const submitTaps = () => {
    // With a checkNum of 3, two taps send nothing: the member gets the tip, and the card one more
    // miss.
    if (taps.length === checkNum) return check(tapsAnswer(taps, scale));
    AppToast.error(t('view.local.common.verifyCode.wordTip'));
    setMisses(misses + 1);
  };
  return (
    <AppModal
      closeOnMask
      onClose={() => setShowModal(false)}
      innerStyle={{ height: imageHeight * scale + (isSlider ? 150 : 130), backgroundColor: 'transparent' }}
    >
      <PuzzleCard
        title={isWords ? wordTitle(captchaData) : t('view.local.common.verifyCode.imageTitle')}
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

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { createStep } from '@/core/createStep';
import type { Outcome } from '@/store/outcome';
import type { CaptchaState } from '@/store/slices/captchaReducer';
import { type CaptchaStatus, type CheckState, type Point, statusOf } from './puzzle';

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

type Solution = string | { x: number; y: number }[];

interface CaptchaCalls {
  updateCaptcha: (fields: Partial<CaptchaState>) => unknown;
  handleCaptchaInit: () => Promise<Outcome>;
  handleCaptchaVerify: (check: { param: { randomKey: string; randomVal: Solution } }) => Promise<Outcome>;
}

export type CaptchaStore = CaptchaHost & CheckState & CaptchaCalls;

/** The member reads first that the check is passed. */
const PRAISE = 1000;

/** The forms on screen share one puzzle in the store; the one beneath needs its own again when the upper closes. */
const open = new Set<() => void>();

/** Keeps a form's puzzle and what the member has made of it so far, and tells the form how things stand. */
export function useCaptcha(store: CaptchaStore) {
  const { captchaData, verifyResult } = store;
  const [slide] = useState(() => new Animated.Value(0));
  const [taps, setTaps] = useState<readonly Point[]>([]);
  const [misses, setMisses] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  const [step] = useState(() => createStep());
  const praise = useRef<ReturnType<typeof setTimeout>>(undefined);

  const begin = useEffectEvent(() => {
    // Until the server has spoken no check is asked for, and one passed for another form doesn't count here.
    store.updateCaptcha({ isOpenCaptcha: false, verifyResult: undefined });
    void store.handleCaptchaInit();
  });
  useEffect(() => {
    const start = () => begin();
    open.add(start);
    start();
    return () => {
      clearTimeout(praise.current);
      open.delete(start);
      [...open].at(-1)?.();
    };
  }, []);

  const { status, randomKey } = statusOf(store);
  const report = useEffectEvent(store.onGetStatus);
  useEffect(() => {
    report({ status, randomKey });
  }, [status, randomKey]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another puzzle begins untouched
  useEffect(() => {
    slide.setValue(0);
    setTaps([]);
  }, [captchaData, slide]);

  const miss = () => setMisses((count) => count + 1);

  const check = async (randomVal: Solution) => {
    if (verifyResult === 'success') return;
    const verify = () => store.handleCaptchaVerify({ param: { randomKey, randomVal } });
    // The picture itself says that the answer was wrong.
    const end = await step(verify, { accepts: () => true, veil: false });
    if (end?.kind === 'refused') miss();
    if (end?.kind !== 'done') return;
    praise.current = setTimeout(() => {
      store.setShowModal(false);
      store.setCallbackSubmit(true);
    }, PRAISE);
  };

  const refresh = async () => {
    if (verifyResult === 'success') return;
    const renew = async () => {
      slide.setValue(0);
      setTaps([]);
      setRefreshing(true);
      return store.handleCaptchaInit();
    };
    await step(renew, { veil: false });
    setRefreshing(false);
  };

  return { slide, taps, setTaps, misses, miss, check, refreshing, refresh };
}

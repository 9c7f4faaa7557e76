import { type ComponentType, createElement } from 'react';
import { statusBarHeight } from '../screenMetrics';
import { playSound } from '../sound/playSound';
import { createRows } from './createRows';
import { createToastSlot } from './createToastSlot';
import type { DialogLevel } from './overlayHost';
import { LEAVING, type Notice, putUp } from './putUp';

/** "fail" is what `error` shows, "annInfo" the notice of a message from the system, "money" the money tip. */
type ToastType = 'loading' | 'info' | 'success' | 'fail' | 'annInfo' | 'money';

export interface ToastViewProps {
  type: ToastType;
  content: string;
  /** Seconds on screen, as asked for. */
  duration: number;
  /** Notices and tips: how far their lower edge is from the top. Other texts: how much higher than usual. */
  offset: number;
}

interface ToastOptions extends Pick<Notice, 'onClose' | 'closeDelay' | 'onGone' | 'level'> {
  /** Seconds. */
  duration?: number;
  offset?: number;
}

/** How long a toast takes to come or to go. */
export const MOVE = 300;
const ROW = 60;
const HEADER = 44;
const FIRST_TIP = statusBarHeight + HEADER + 10 + ROW;

/** How long each kind stays, by the milliseconds asked for, and how long it can be seen after that. */
const lives: Record<
  ToastType,
  { life?: (asked: number) => number; afterLife?: number; afterClose?: number }
> = {
  loading: { afterClose: 0 },
  info: { life: (asked) => asked - MOVE },
  fail: { life: (asked) => asked - MOVE },
  success: { life: (asked) => asked, afterLife: LEAVING },
  annInfo: { life: () => 5000, afterLife: LEAVING },
  money: { life: (asked) => asked + MOVE },
};

type ToastView = ComponentType<ToastViewProps>;

let view: ToastView = () => null;

function toast(type: ToastType, content: string, options: ToastOptions = {}, look = view): Notice {
  const { duration = 1.5, offset = 0, ...rest } = options;
  const { life, ...stays } = lives[type];
  return {
    view: createElement(look, { type, content, duration, offset }),
    life: life?.(duration * 1000),
    ...stays,
    ...rest,
  };
}

const slot = createToastSlot();
const takeTipRow = createRows();
const takeTextRow = createRows();

/** A tip or notice below those that are up already. */
function inTipRow(options?: ToastOptions): ToastOptions {
  const { row, free } = takeTipRow();
  return { ...options, offset: FIRST_TIP + row * ROW, onGone: free };
}

/** A text at the bottom, above one that is still leaving. */
function text(type: ToastType, content: string, options: ToastOptions, look: ToastView): () => Notice {
  return () => {
    const { row, free } = takeTextRow();
    return toast(type, content, { ...options, offset: row * ROW, onGone: free }, look);
  };
}

interface Voice {
  look?: () => ToastView;
  place?: ReturnType<typeof createToastSlot>;
  level?: Notice['level'];
  onError?: () => void;
}

/** What every look of the toast can say. */
const sayIn = ({ look = () => view, place = slot, level, onError }: Voice) => ({
  /** A veil over everything until it is closed. */
  loading(content = ''): void {
    place.show(() => toast('loading', content, { level }, look()));
  },
  info(content: string, duration?: number, onClose?: () => void): void {
    place.show(text('info', content, { duration, onClose, level }, look()));
  },
  success(content: string, duration?: number, onClose?: () => void): void {
    place.show(text('success', content, { duration, onClose, level }, look()), true);
  },
  error(content: string, duration?: number, onClose?: () => void, closeDelay?: number): void {
    const notice = text('fail', content, { duration, onClose, closeDelay, level }, look());
    if (place.show(notice, true)) onError?.();
  },
  /** Takes away the current toast, money tips excepted. */
  remove: place.remove,
  /** The same; the callback runs 200 ms later, whether or not there was one. */
  close: place.close,
});

/** The app's toast in another look, without sounds. There is one at a time all the same. */
export const toastIn = (look: ToastView) => sayIn({ look: () => look });

/** What the gesture lock says. Nothing that the pages below it say, or wait for, takes its place. */
export const LockToast = sayIn({
  place: createToastSlot(),
  level: 'lockToast',
  onError: () => AppToast.playErrorMusic(),
});

/**
 * The app's one toast, for any code. One asked for while another is up is lost: show it from `close`. Only
 * money tips stand beside it. Durations are seconds.
 */
export const AppToast = {
  ...sayIn({ onError: () => AppToast.playErrorMusic() }),
  /** The overlay hands in how a toast looks; code below the screens only says what it says. */
  setView(component: ComponentType<ToastViewProps>): void {
    view = component;
  },
  /** Shows a toast whatever is current; the result takes it away. */
  notice: (content: string, type: ToastType, options?: ToastOptions): (() => void) =>
    putUp(toast(type, content, options)),
  /** Tells of a message from the system. */
  sysAnnInfo(content: string): void {
    slot.show(() => toast('annInfo', content, inTipRow()));
  },
  /** Tells that the balance has grown. */
  showMoneyTips(content: string, duration?: number, onClose?: () => void): void {
    AppToast.playSaveMusic();
    AppToast.notice(content, 'money', inTipRow({ duration, onClose }));
  },
  playSaveMusic(): void {
    void playSound('Saving');
  },
  playErrorMusic(): void {
    void playSound('Error');
  },
};

/** For whoever speaks from the pages or from the gesture lock. */
export const toastOn = (level: DialogLevel) => (level === 'lock' ? LockToast : AppToast);

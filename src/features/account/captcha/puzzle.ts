import type { CaptchaPuzzle } from '@/api/account';
import { screenWidth } from '@/core/screenMetrics';
import type { CaptchaState } from '@/store/slices/captchaReducer';

/** What the form that hosts the captcha is told. It sends its own request on "close" and "success" only. */
export interface CaptchaStatus {
  /** "" a check is asked for and not passed yet; "close" none is asked for. */
  status: '' | 'close' | 'success';
  /** The server ties the passed check to it. */
  randomKey: string;
}

/** A point of the picture as it is drawn. */
export type Point = readonly [x: number, y: number];

/** The part of the screen's width that a picture takes, whatever its own width. */
const SHARE = 295 / 375;

/** Points per pixel of the picture. */
export const scaleOf = ({ imageWidth = 1 }: CaptchaPuzzle): number => (SHARE * screenWidth) / imageWidth;

/** The piece's left edge, as the server wants it. */
export const slideAnswer = (value: number): string => String(Math.trunc(value));

export const tapsAnswer = (taps: readonly Point[], scale: number) =>
  taps.map(([x, y]) => ({ x: Math.ceil(x / scale), y: Math.ceil(y / scale) }));

export type CheckState = Pick<CaptchaState, 'captchaData' | 'captchaType' | 'isOpenCaptcha' | 'verifyResult'>;

/** The server's kind "2" stands for no puzzle at all. */
export const isPuzzle = (captchaType: string): boolean => captchaType !== '2';

export const asksForCheck = ({ captchaType, isOpenCaptcha }: CheckState): boolean =>
  isOpenCaptcha && captchaType !== '' && isPuzzle(captchaType);

export function statusOf(state: CheckState): CaptchaStatus {
  const pending = asksForCheck(state) ? '' : 'close';
  return {
    status: state.verifyResult === 'success' ? 'success' : pending,
    randomKey: state.captchaData.randomKey ?? '',
  };
}

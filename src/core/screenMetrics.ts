import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { windowSize } from '@/platform/window';

// Taken once: a rotation must not rescale screens whose styles are computed already.
const { width, height } = windowSize();

/** The screen that all sizes in the styles are written for. */
const REFERENCE = { width: 375, height: 667 };
const HOME_BAR = 34;

export function isIphoneXOrHigher(): boolean {
  if (device.platform === 'android') return device.hasNotch;
  if (device.platform !== 'ios') return false;
  // Newer systems hide the owner's name for the device; the model then tells an SE.
  if (`${device.name} ${device.model}`.includes('iPhone SE')) return false;
  const generation = Number(/^iPhone(\d+),/.exec(device.modelId)?.[1] ?? 0);
  return generation > 10 || ['iPhone10,3', 'iPhone10,6'].includes(device.modelId);
}

function heightOfStatusBar(): number {
  // From 44 to 62 where there is a notch or an island: only the phone knows. It may not while it has no window yet.
  if (device.platform === 'ios') return initialWindowMetrics?.insets.top ?? (isIphoneX ? 44 : 20);
  return device.platform === 'android' ? (StatusBar.currentHeight ?? 0) : 0;
}

export const isIphoneX = isIphoneXOrHigher();
export const statusBarHeight = heightOfStatusBar();
export const screenWidth = Math.min(width, height);
export const screenHeight = Math.max(width, height);
export const WIDTH_PERCENT = screenWidth / REFERENCE.width;
export const HEIGHT_PERCENT = screenHeight / REFERENCE.height;
/** What a page has between status bar and home bar. */
export const contentHeight =
  device.platform === 'ios' ? height - statusBarHeight - (isIphoneX ? HOME_BAR : 0) : height;

/** Multiply widths, lengths and font sizes by WIDTH_PERCENT; what follows the screen's length by HEIGHT_PERCENT. */
export const UIMacro = {
  SCREEN_WIDTH: screenWidth,
  SCREEN_HEIGHT: screenHeight,
  WIDTH_PERCENT,
  HEIGHT_PERCENT,
} as const;

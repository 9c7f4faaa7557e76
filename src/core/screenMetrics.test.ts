/*
 * Loads the screen measurements anew for each pretended phone and checks the scale factors, the
 * notch and the room left for a page. The module computes its exports while it loads, so the mocks
 * of device, window and safe area have to stand before the module is required.
 */
import type { Device } from '@/platform/device';

type Metrics = typeof import('./screenMetrics');

/** The module takes its sizes when it loads: every phone gets a load of its own. */
function metricsOn(phone: Partial<Device>, width: number, height: number, top?: number): Metrics {
  let metrics: Metrics | undefined;
  // Gives the callback a module registry of its own; from the shared one a second phone would get
  // the first one's sizes.
  jest.isolateModules(() => {
    jest.doMock('@/platform/device', () => ({
      device: { platform: 'ios', name: 'My phone', model: '', modelId: '', hasNotch: false, ...phone },
    }));
    jest.doMock('react-native', () => ({
      Dimensions: { get: () => ({ width, height }) },
      StatusBar: { currentHeight: 31 },
    }));
    // With null the module falls back to 44 or 20 on iOS.
    const initialWindowMetrics = top === undefined ? null : { insets: { top } };
    jest.doMock('react-native-safe-area-context', () => ({ initialWindowMetrics }));
    metrics = require('./screenMetrics');
  });
  return metrics as Metrics;
}

// The shorter side counts as the width: 414 / 375 = 1.104 and 896 / 667 = 1.3433.
it.each([
  [414, 896],
  [896, 414],
])('scales from the reference screen however the phone is held: %i by %i', (width, height) => {
  const { UIMacro } = metricsOn({}, width, height);
  expect(UIMacro).toMatchObject({ SCREEN_WIDTH: 414, SCREEN_HEIGHT: 896, WIDTH_PERCENT: 1.104 });
  expect(UIMacro.HEIGHT_PERCENT).toBeCloseTo(1.3433, 4);
});

// On iOS 800 loses the bar and, with a notch, 34 more: 800 - 44 - 34 = 722, or 800 - 20 = 780.
// Elsewhere the height stays whole.
it.each<[Partial<Device>, boolean, number, number]>([
  [{ modelId: 'iPhone10,3' }, true, 44, 722],
  [{ modelId: 'iPhone10,4' }, false, 20, 780],
  [{ modelId: 'iPhone11,2' }, true, 44, 722],
  [{ modelId: 'iPhone12,8', name: "Li's iPhone SE" }, false, 20, 780],
  [{ modelId: 'iPhone14,6', name: 'iPhone', model: 'iPhone SE (3rd generation)' }, false, 20, 780],
  [{ modelId: 'iPad13,1' }, false, 20, 780],
  [{ platform: 'android', hasNotch: true }, true, 31, 800],
  [{ platform: 'web' }, false, 0, 800],
])('knows the room that %j leaves', (phone, notch, bar, room) => {
  const metrics = metricsOn(phone, 375, 800);
  expect(metrics.isIphoneXOrHigher()).toBe(notch);
  expect(metrics.isIphoneX).toBe(notch);
  expect(metrics.statusBarHeight).toBe(bar);
  expect(metrics.contentHeight).toBe(room);
});

// The reported inset wins over 44: 874 - 62 - 34 = 778.
it('leaves as much room as an iPhone says that its island takes', () => {
  const { statusBarHeight, contentHeight } = metricsOn({ modelId: 'iPhone17,1' }, 402, 874, 62);
  expect([statusBarHeight, contentHeight]).toEqual([62, 778]);
});

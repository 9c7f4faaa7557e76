import { UIMacro } from '@/core/screenMetrics';

const RADIUS = 10 * UIMacro.WIDTH_PERCENT;

/** A panel below a dialog's title bar ends as round as the bar begins. */
export const lowerCorners = { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS };

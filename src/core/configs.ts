import { device } from '@/platform/device';
import { installedUpdateLabel } from '@/platform/updates';
import { AppTheme } from '@/theme/AppTheme';

const VERSION = 'V3065';

/** Which scripts run: "v12" becomes ".12" behind the app's own version. */
let updateLabel = '';
const labelKnown = installedUpdateLabel().then(
  (label) => {
    updateLabel = (label ?? '').replace('v', '.');
  },
  () => undefined,
);

/** What this build says of itself to the server. */
export const configs = {
  version: VERSION,
  /** Go with every request. */
  publicParam: {
    terminal: `app_${device.platform}`,
    is_native: true,
    version: VERSION,
    resolution: device.platform === 'android' ? 'xxhdpi' : '2x',
    theme: AppTheme.SKIN_TYPE,
  },
  /** Resolves once the device has told all that the headers hold. */
  ready: Promise.all([device.ready, labelKnown]),
  get updateLabel() {
    return updateLabel;
  },
  get httpHeaders(): Record<string, string> {
    return {
      'User-Agent': `app_${device.platform}${device.appVersion}.${device.buildNumber}.2+${device.uniqueId()}`,
      terminalBrand: device.brand,
      terminalModel: device.model,
      terminalOsVersion: device.systemVersion,
      terminalAppVersion: `v${device.appVersion}.${device.buildNumber}${updateLabel}`,
    };
  },
};

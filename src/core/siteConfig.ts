import { type NativeSiteConfig, siteConfigBack } from '@/platform/siteConfig';
import { askTwice } from './askTwice';
import { inTime } from './inTime';

const PATIENCE = 5000;

let asked: Promise<NativeSiteConfig> | undefined;

/** Which site this is. Asked once for all; after a failure the next caller asks again. */
export function siteConfig(): Promise<NativeSiteConfig> {
  if (!asked) {
    asked = inTime(askTwice(siteConfigBack), PATIENCE);
    asked.catch(() => {
      asked = undefined;
    });
  }
  return asked;
}

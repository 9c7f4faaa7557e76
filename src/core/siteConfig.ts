import { type NativeSiteConfig, siteConfigBack } from '@/platform/siteConfig';

const PATIENCE = 5000;

let asked: Promise<NativeSiteConfig> | undefined;

/** Which site this is. Asked once for all; after a failure the next caller asks again. */
export function siteConfig(): Promise<NativeSiteConfig> {
  if (!asked) {
    const silence = new Promise<never>((_, reject) => {
      setTimeout(() => reject(new Error('the shell told no site configuration')), PATIENCE);
    });
    asked = Promise.race([siteConfigBack(), silence]);
    asked.catch(() => {
      asked = undefined;
    });
  }
  return asked;
}

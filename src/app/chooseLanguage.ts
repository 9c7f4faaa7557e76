import { CacheTool } from '@/core/cache/CacheTool';
import { FALLBACK } from '@/core/i18n/i18n';
import { siteConfig } from '@/core/siteConfig';
import { isSpoken } from '@/i18n/packs';
import { device } from '@/platform/device';
import { hyphened } from '@/store/offeredLanguages';

/** The language kept from last time, else the site's, else the device's. */
export async function chooseLanguage(): Promise<string> {
  const kept = await CacheTool.getData('lang');
  if (kept && typeof kept === 'string') return kept;
  // Whatever else stands there would stop the app at every start.
  if (kept) void CacheTool.remove('lang');
  // Without the site's word the app still speaks: the start-up screen reports what is wrong.
  const site = await siteConfig().catch(() => undefined);
  // Phones have another code for Indonesian than sites.
  const own = device.locale.replace(/^id-/, 'in-');
  const chosen = hyphened(site?.lang) || (isSpoken(own) && own);
  // Kept without it, the device's language would win over the site's at every later start.
  if (site) void CacheTool.set('lang', chosen);
  return chosen || FALLBACK;
}

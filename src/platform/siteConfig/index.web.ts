import type { NativeSiteConfig } from './types';

export type { NativeSiteConfig };

/** In a browser the page's own origin tells which site this is. */
export async function siteConfigBack(isAgain = false): Promise<NativeSiteConfig> {
  // For its store's sake, a browser holds the same request back until the first one is answered.
  const answer = await fetch('/site-config.json', isAgain ? { cache: 'no-store' } : undefined);
  if (!answer.ok) throw new Error(`site-config.json: ${answer.status}`);
  return (await answer.json()) as NativeSiteConfig;
}

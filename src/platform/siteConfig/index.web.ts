import type { NativeSiteConfig } from './types';

export type { NativeSiteConfig };

/** In a browser the page's own origin tells which site this is. */
export async function siteConfigBack(): Promise<NativeSiteConfig> {
  const answer = await fetch('/site-config.json');
  if (!answer.ok) throw new Error(`site-config.json: ${answer.status}`);
  return (await answer.json()) as NativeSiteConfig;
}

import type { SiteConfig } from '@/store/slices/config';

const pairs: Record<string, string> = { 'en-US': 'hi_IN', 'hi-IN': 'en_US' };

/**
 * Sites for India are read in English or in Hindi. The other one of the two, as the server writes it; nothing where
 * there is no such choice.
 */
export function otherLanguage({
  currencyCode,
  lang,
  languages,
}: Pick<SiteConfig, 'currencyCode' | 'lang' | 'languages'>): string | undefined {
  const offered = languages.map(({ value }) => value);
  const other = pairs[lang];
  if (currencyCode !== 'INR' || !other) return undefined;
  return offered.includes('hi_IN') && offered.includes(other) ? other : undefined;
}

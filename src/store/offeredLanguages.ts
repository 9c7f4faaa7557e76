import { textIn } from '@/core/http/read';
import type { SiteConfig } from './slices/config';

type Offer = Pick<SiteConfig, 'languages' | 'currencyCode'>;

/** Sites for India speak no Chinese to their members. */
export const offeredLanguages = ({ languages, currencyCode }: Offer) =>
  currencyCode === 'INR' ? languages.filter(({ value }) => !/^zh_(CN|TW)$/.test(value)) : languages;

/** Sites write a language with an underscore, the app with a hyphen. Some write `null` for none. */
export const hyphened = (code?: string | null) => textIn(code).replace('_', '-');

/**
 * The first of the languages wanted that the site has, else the first that members can choose: in any other they would
 * find no way to another one.
 */
export function languageHere(offer: Offer, wanted: string[]): string {
  const isHere = (code: string) => offer.languages.some(({ value }) => hyphened(value) === code);
  return wanted.find(isHere) || hyphened(offeredLanguages(offer)[0]?.value) || wanted.find(Boolean) || '';
}

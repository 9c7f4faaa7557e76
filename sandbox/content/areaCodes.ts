/*
 * Lists the phone areas that can be chosen, named in the reader's language, and tells whether a
 * given area code is among them.
 */
import type { AreaCode } from '../../src/api/types.ts';
import { say } from './say.ts';

const AREAS: [code: string, phone: string, chinese: string, english: string][] = [
  ['CN', '+86', '中国大陆', 'Mainland China'],
  ['HK', '+852', '中国香港', 'Hong Kong, China'],
  ['MY', '+60', '马来西亚', 'Malaysia'],
  ['VN', '+84', '越南', 'Vietnam'],
  ['JP', '+81', '日本', 'Japan'],
  ['KR', '+82', '韩国', 'South Korea'],
  ['TH', '+66', '泰国', 'Thailand'],
  ['ID', '+62', '印度尼西亚', 'Indonesia'],
  ['IN', '+91', '印度', 'India'],
  ['BR', '+55', '巴西', 'Brazil'],
  ['CO', '+57', '哥伦比亚', 'Colombia'],
];

/** Where the site sends text messages to. The first is the one that forms begin with. */
export function areaCodes(home: string, locale?: string): AreaCode[] {
  // `map` makes a new array, so sorting leaves AREAS as it is. The sort is stable: for VN the list
  // runs VN, CN, HK, MY and on in the old order.
  return AREAS.map(([code, phoneAreaCode, chinese, english]) => ({
    phoneAreaCode,
    name: say(locale, chinese, english),
    code,
  })).sort((one, other) => Number(other.code === home) - Number(one.code === home));
}

/**
 * The plus sign counts: "+86" is found, while "86" and undefined are not.
 */
export const isOffered = (phoneAreaCode: string | undefined): boolean =>
  AREAS.some(([, phone]) => phone === phoneAreaCode);

import type { InfoTexts } from './InfoTexts';
import type { info } from './zh-CN';

type Loader = () => Promise<{ info: typeof info | InfoTexts }>;

/** The texts of the sports-information package by language. A language's texts load when they are asked for. */
export const InfoLang: Partial<Record<string, Loader>> = {
  'en-US': () => import('./en-US'),
  'hi-IN': () => import('./hi-IN'),
  'ja-JP': () => import('./ja-JP'),
  'zh-CN': () => import('./zh-CN'),
  'zh-TW': () => import('./zh-TW'),
  'vi-VN': () => import('./vi-VN'),
  'ko-KR': () => import('./ko-KR'),
  'th-TH': () => import('./th-TH'),
  'in-ID': () => import('./in-ID'),
};

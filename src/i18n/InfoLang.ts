import type { InfoTexts } from './InfoTexts';
import type { info } from './zh-CN/info';

type Loader = () => Promise<{ info: typeof info | InfoTexts }>;

/** The texts of the sports-information package by language. A language's texts load when they are asked for. */
export const InfoLang: Partial<Record<string, Loader>> = {
  'en-US': () => import('./en-US/info'),
  'hi-IN': () => import('./hi-IN/info'),
  'ja-JP': () => import('./ja-JP/info'),
  'zh-CN': () => import('./zh-CN/info'),
  'zh-TW': () => import('./zh-TW/info'),
  'vi-VN': () => import('./vi-VN/info'),
  'ko-KR': () => import('./ko-KR/info'),
  'th-TH': () => import('./th-TH/info'),
  'in-ID': () => import('./in-ID/info'),
};

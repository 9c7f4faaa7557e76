import type { zhCN } from './zh-CN';
import { startUp } from './zh-CN/startUp';

/** A language's texts as they hang under `view`. */
export interface LanguagePack {
  local?: Partial<Record<keyof (typeof zhCN)['local'], object>>;
  container?: object;
  info?: object;
  default?: object;
}

interface PackLoader {
  /** The few texts that the start-up screen and the error messages need. */
  startUp: () => Promise<LanguagePack>;
  /** All of them; loaded while the app starts. */
  whole: () => Promise<LanguagePack>;
}

/**
 * The languages that the app speaks, each with its folder. Nothing of a pack is loaded before its language is used.
 */
export const languagePacks: Record<string, PackLoader> = {
  'zh-CN': {
    // Every start needs them, whatever its language: a first picture that waits for another file comes late.
    startUp: async () => startUp,
    whole: async () => (await import('./zh-CN')).zhCN,
  },
  'en-US': {
    startUp: async () => (await import('./en-US/startUp')).startUp,
    whole: async () => (await import('./en-US')).enUS,
  },
  'es-CO': {
    startUp: async () => (await import('./es-CO/startUp')).startUp,
    whole: async () => (await import('./es-CO')).esCO,
  },
  'es-MX': {
    startUp: async () => (await import('./es-MX/startUp')).startUp,
    whole: async () => (await import('./es-MX')).esMX,
  },
  'hi-IN': {
    startUp: async () => (await import('./hi-IN/startUp')).startUp,
    whole: async () => (await import('./hi-IN')).hiIN,
  },
  'in-ID': {
    startUp: async () => (await import('./in-ID/startUp')).startUp,
    whole: async () => (await import('./in-ID')).inID,
  },
  'ja-JP': {
    startUp: async () => (await import('./ja-JP/startUp')).startUp,
    whole: async () => (await import('./ja-JP')).jaJP,
  },
  'ko-KR': {
    startUp: async () => (await import('./ko-KR/startUp')).startUp,
    whole: async () => (await import('./ko-KR')).koKR,
  },
  'pt-BR': {
    startUp: async () => (await import('./pt-BR/startUp')).startUp,
    whole: async () => (await import('./pt-BR')).ptBR,
  },
  'th-TH': {
    startUp: async () => (await import('./th-TH/startUp')).startUp,
    whole: async () => (await import('./th-TH')).thTH,
  },
  'vi-VN': {
    startUp: async () => (await import('./vi-VN/startUp')).startUp,
    whole: async () => (await import('./vi-VN')).viVN,
  },
  'zh-TW': {
    startUp: async () => (await import('./zh-TW/startUp')).startUp,
    whole: async () => (await import('./zh-TW')).zhTW,
  },
};

/** Whether the app has texts in a language; members are offered no other. */
export const isSpoken = (language: string): boolean => Object.hasOwn(languagePacks, language);

/*
 * Plain data for sports and e-sports. Each provider has one row under its own name, so its tile in
 * the lobby links straight to that game.
 */
import type { Provider } from './types.ts';

/**
 * The recommended matches look up 31 by number, and 33 has its own entrance.
 */
export const sports: Provider[] = [
  {
    id: 31,
    name: '远旌体育',
    english: 'Yuanjing Sports',
    apiTypeId: 3,
    look: 'pitch',
    games: [['远旌体育', 'Yuanjing Sports', 'soccer-ball trophy']],
  },
  {
    id: 32,
    name: '跃渊体育',
    english: 'Yueyuan Sports',
    apiTypeId: 3,
    look: 'safari',
    games: [['跃渊体育', 'Yueyuan Sports', 'basketball fire']],
  },
  {
    id: 33,
    name: '云哨体育',
    english: 'Cloudwhistle',
    apiTypeId: 3,
    look: 'ocean',
    games: [['云哨体育', 'Cloudwhistle', 'tennis sports-medal']],
  },
];

/**
 * Here 61 is looked up by number for the matches, and 62 has its own entrance.
 */
export const esports: Provider[] = [
  {
    id: 61,
    name: '炽核电竞',
    english: 'Embercore Esports',
    apiTypeId: 6,
    look: 'neon',
    games: [['炽核电竞', 'Embercore Esports', 'video-game fire']],
  },
  {
    id: 62,
    name: '零域电竞',
    english: 'Zerofield Esports',
    apiTypeId: 6,
    look: 'mystic',
    games: [['零域电竞', 'Zerofield Esports', 'headphone crossed-swords']],
  },
];

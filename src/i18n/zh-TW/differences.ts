import { type Differences, sportsInChinese } from '../Differences';

export const differences: Differences = {
  lacks: sportsInChinese,
  adds: ['info.program.letMeSayAFewWords'],
  chinese: true,
};

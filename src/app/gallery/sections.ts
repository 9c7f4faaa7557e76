/*
 * Maps a section's name to a function that imports its component. The imports sit inside
 * functions, so a section's code runs only once its entry is called, and the names can be listed
 * without loading any of them.
 */
import type { ComponentType } from 'react';

/** The shared components by kind, each shown by a file of its own beside this one. */
export const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  // The path is written out because the bundler must find it in the source; it can't be put
  // together from the key. The file has to export its component as default.
  colours: () => import('./ColoursSection'),
  dialogs: () => import('./DialogsSection'),
  forms: () => import('./FormsSection'),
  bindCard: () => import('./BindCardSection'),
  pagers: () => import('./PagersSection'),
  pickers: () => import('./PickersSection'),
  prompts: () => import('./PromptsSection'),
  redPacket: () => import('./RedPacketSection'),
  toast: () => import('./ToastSection'),
  device: () => import('./DeviceSection'),
  update: () => import('./UpdateSection'),
  emptyStates: () => import('./EmptySection'),
  headers: () => import('./HeadersSection'),
  html: () => import('./HtmlSection'),
  inputs: () => import('./InputsSection'),
  games: () => import('./GamesSection'),
  recommendedGames: () => import('./RecommendedSection'),
  enterGame: () => import('./EnterGameSection'),
  popups: () => import('./PopupsSection'),
  betting: () => import('./BettingSection'),
  records: () => import('./RecordsSection'),
  recordStates: () => import('./RecordStatesSection'),
  proofs: () => import('./ProofsSection'),
  referral: () => import('./ReferralSection'),
};

/*
 * Keeps what sets the wheels apart: texts, pictures and the code of a refused draw. The game and
 * the winners' lines look a wheel up here by its type, and the game goes through `rotaryTypes` to
 * find its first wheel or the wheel that a refusal code belongs to.
 */
import type { RotaryType } from '@/api/activity';
import { t } from '@/core/i18n/i18n';

/** The three wheels, from the cheapest on. `goneCode` answers a draw when the last prize has been won. */
export const wheelKinds = {
  silver: {
    // The texts are functions so that `t` runs when a text is needed, not while this module loads.
    label: () => t('view.local.promotion.roulette.silverWheel'),
    goneText: () => t('view.local.promotion.roulette.silverRedeemed'),
    goneCode: '1853',
    arrow: require('@/images/turntable/TurntableSilverArrow.webp'),
    frame: require('@/images/turntable/TurntableSilverFrame.webp'),
  },
  gold: {
    label: () => t('view.local.promotion.roulette.goldenWheel'),
    goneText: () => t('view.local.promotion.roulette.goldRedeemed'),
    goneCode: '1854',
    arrow: require('@/images/turntable/TurntableGoldArrow.webp'),
    frame: require('@/images/turntable/TurntableGoldFrame.webp'),
  },
  diamond: {
    label: () => t('view.local.promotion.roulette.diamondWheel'),
    goneText: () => t('view.local.promotion.roulette.diamondRedeemed'),
    goneCode: '1855',
    arrow: require('@/images/turntable/TurntableDiamondArrow.webp'),
    frame: require('@/images/turntable/TurntableDiamondFrame.webp'),
  },
} satisfies Record<RotaryType, unknown>;

/**
 * The keys keep the order in which they are written above, so moving a wheel there changes which
 * one `openGame` prefers.
 */
export const rotaryTypes = Object.keys(wheelKinds) as RotaryType[];

import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of inviting friends, each loaded when it is first opened. */
export const referralRoutes = {
  shareFriend: () => import('./friendShare/FriendShareScreen'),
  sharing: () => import('./SharingScreen'),
  V2Bonus: () => import('./bonus/V2Bonus'),
  V2RewardCumulated: () => import('./bonus/V2RewardCumulated'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;

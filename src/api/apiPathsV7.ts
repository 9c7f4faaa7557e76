/**
 * Gives the v7 paths of two promotion calls, kept as exact strings by `as const`.
 */
export const mobileApi = {
  promotion: {
    getApplyState: '/activity-api/v7/chessActivity/getApplyState',
    toApplyActivity: '/activity-api/v7/chessActivity/toApplyActivity',
  },
} as const;

export const gameApi = {} as const;

export const activityApi = {} as const;

export const acenterApi = {} as const;

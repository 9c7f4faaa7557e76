/** Names the order in which the games played lately are listed. */
export const playedOrder =
  (byTime: string, byCount: string) =>
  (order: string): string =>
    order === 'loginTime' ? byTime : byCount;

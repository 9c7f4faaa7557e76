type Value = string | number;
type Amounts = [deposit: Value, bets: Value, reward: Value];

/** What a referred friend has to deposit, and on some sites also to bet, before the referrer is rewarded. */
export const shareRule =
  (withBets: (...amounts: Amounts) => string, depositOnly: (...amounts: Amounts) => string) =>
  (deposit: Value, bets: Value | null | undefined, reward: Value): string =>
    bets ? withBets(deposit, bets, reward) : depositOnly(deposit, '', reward);

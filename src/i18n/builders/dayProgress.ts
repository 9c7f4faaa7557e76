type Value = string | number;

interface Progress {
  deposit?: Value;
  effective?: Value;
  /** "3" reports the deposit and the bets, "1" the deposit, anything else the bets. */
  type?: string;
  wordColor?: string;
}

interface Wording {
  both: (deposit: Value, bets: Value) => string;
  deposit: (deposit: Value) => string;
  bets: (bets: Value) => string;
}

/** What a member has deposited and bet today, as HTML that colours the amounts. */
export const dayProgress =
  (say: Wording) =>
  ({ deposit = '', effective = '', type, wordColor }: Progress): string => {
    const coloured = (amount: Value) => `<span style='color: ${wordColor || 'inherit'}'>${amount}</span>`;
    if (type === '3') return say.both(coloured(deposit), coloured(effective));
    return type === '1' ? say.deposit(coloured(deposit)) : say.bets(coloured(effective));
  };

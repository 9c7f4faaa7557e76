type Value = string | number;

interface Wording {
  lost: [string, string];
  /** The first kind of red packet writes the amount into its second line. */
  won: [string, (amount: Value) => string];
  /** The others show the amount by itself, under this line. */
  wonAbove: string;
}

/** The lines that a red packet shows once it is open. */
export const drawResult =
  (say: Wording) =>
  (kind: string, amount: Value): string[] => {
    if (!(Number(amount) > 0)) return say.lost;
    return kind === 'redbag01' ? [say.won[0], say.won[1](amount)] : [say.wonAbove];
  };

import { useState } from 'react';
import { drawAddOn } from './amountText';
import type { DepositEntry } from './validateAmount';

const blank = (): DepositEntry => ({
  typedMoney: '',
  inputMoney: '',
  randomNum: drawAddOn(),
  selectBankName: '',
  authorizationCode: '',
});

/** What the member has filled in. It belongs to one method, by its value: another, or another `round`, finds it empty. */
export function useDepositEntry(round: number, method: string | undefined) {
  const [{ entry, ...of }, setState] = useState(() => ({ round, method, entry: blank() }));
  const clear = () => setState({ round, method, entry: blank() });
  if (of.round !== round || of.method !== method) clear();
  const change = (part: Partial<DepositEntry>) =>
    setState((state) => ({ ...state, entry: { ...state.entry, ...part } }));
  return { entry, change, clear };
}

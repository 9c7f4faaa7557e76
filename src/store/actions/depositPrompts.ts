import { DEPOSIT_TYPES } from '../actionTypes';

// Apart from the other deposit actions: a logout closes these prompts, and must not load the deposit page.

/** The prompt to bind a bank card first. */
export const changeHasBank = (flag: boolean) => ({
  type: DEPOSIT_TYPES.CHANGE_TOGGLE_HASBANK,
  payload: flag,
});

/** The prompt that the balance is too low. */
export const changeNoMoney = (flag: boolean) => ({ type: DEPOSIT_TYPES.CHANGE_TOGGLE_NOMONEY, obj: flag });

export const changeToggleBank = changeHasBank;
export const changeToggleNoMoney = changeNoMoney;

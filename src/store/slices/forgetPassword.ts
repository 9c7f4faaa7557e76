/*
 * Holds the account being recovered; its one action replaces all three fields together, so nothing
 * of an earlier account remains, and a field missing from the payload becomes undefined.
 */
import { FORGET_PASSWORD_TYPES } from '../actionTypes';
import { createReducer } from '../createReducer';

/** The account whose password is being recovered. */
export interface ForgetPasswordState {
  username: string;
  encryptedId: string;
  phone: string;
}

export const forgetPassword = createReducer<ForgetPasswordState>(
  { username: '', encryptedId: '', phone: '' },
  {
    [FORGET_PASSWORD_TYPES.SAVE_USERNAME_AND_ENCRYPTED_ID]: (
      _,
      { payload: { username, encryptedId, phone } }: { payload: ForgetPasswordState },
    ) => ({ username, encryptedId, phone }),
  },
);

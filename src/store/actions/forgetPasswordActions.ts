import { HttpApiMap } from '@/api/HttpApiMap';
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { FORGET_PASSWORD_TYPES } from '../actionTypes';
import { deferred, needed } from '../deferred';
import { done, noAnswer, type Outcome } from '../outcome';

/** The account has no phone: its owner needs another way, not a message. */
const NO_PHONE = '1526';

const { security } = HttpApiMap;
const step = createStep();

/** Every step towards a new password. Whoever takes it has been told what went wrong. */
async function ask<Data>(
  call: () => Promise<ApiEnvelope<Data> | undefined>,
): Promise<Outcome<Data | undefined>> {
  const refused: ApiEnvelope<Data>[] = [];
  const answer = await step(call, {
    accepts: ({ code }) => code === '0' || code === NO_PHONE,
    onRefused: (refusal) => refused.push(refusal),
  });
  if (answer?.code === '0') return done(answer.data);
  const { code, message } = answer ?? refused[0] ?? {};
  return code === undefined ? { kind: 'noAnswer' } : { kind: 'refused', code, message };
}

/** Finds the phone of an account, and sends it a code. */
export const findUserPhone = (params: { username: string }) =>
  deferred(
    async (dispatch): Promise<Outcome<unknown>> => {
      const found = await ask(() => security.getFindUserPhone(params));
      if (found.kind !== 'done') return found;
      const { encryptedId, phone } = needed(found.data);
      dispatch({
        type: FORGET_PASSWORD_TYPES.SAVE_USERNAME_AND_ENCRYPTED_ID,
        payload: { username: params.username, encryptedId, phone },
      });
      return dispatch(sendFindPasswordPhone(encryptedId));
    },
    () => noAnswer,
  );

export const sendFindPasswordPhone = (encryptedId: string) => () =>
  ask(() => security.setSendFindPasswordPhone({ encryptedId }));

export const checkPhoneCode = (params: { phone: string; code: string }) => () =>
  ask(() => security.setCheckPhoneCode(params));

export const findLoginPassword = (params: { username: string; newPassword: string }) => () =>
  ask(() => security.setFindLoginPassword(params));

import { HttpApiMap } from '@/api/HttpApiMap';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import type { AppToast } from '@/core/overlay/AppToast';
import { FORGET_PASSWORD_TYPES } from '../actionTypes';
import type { AppDispatch } from '../createReduxStore';
import { deferred, needed } from '../deferred';

type Toast = Pick<typeof AppToast, 'loading' | 'close' | 'error'>;

/** The account has no phone: its owner needs another way, not a message. */
const NO_PHONE = '1526';

/** Every step towards a new password: resolves to the answer's code, to false when none came. */
function step<Data>(
  toast: Toast,
  ask: () => Promise<ApiEnvelope<Data> | undefined>,
  onSuccess: (answer: ApiEnvelope<Data>, dispatch: AppDispatch) => void,
) {
  const refuse = (message?: string) =>
    toast.close(() => toast.error(message || t('view.local.error.errorToast')));
  return deferred(
    async (dispatch) => {
      toast.loading();
      const answer = await ask();
      if (answer?.code === '0') onSuccess(answer, dispatch);
      else if (!answer || answer.code === NO_PHONE) toast.close();
      else refuse(answer.message);
      return answer ? answer.code : false;
    },
    () => refuse(),
  );
}

const { security } = HttpApiMap;

/** Finds the phone of an account, and sends it a code. */
export const findUserPhone = (params: { username: string }, toast: Toast, sentFn?: () => void) =>
  step(
    toast,
    () => security.getFindUserPhone(params),
    ({ data }, dispatch) => {
      const { encryptedId, phone } = needed(data);
      dispatch({
        type: FORGET_PASSWORD_TYPES.SAVE_USERNAME_AND_ENCRYPTED_ID,
        payload: { username: params.username, encryptedId, phone },
      });
      toast.close(() => void dispatch(sendFindPasswordPhone(encryptedId, toast, sentFn)));
    },
  );

export const sendFindPasswordPhone = (encryptedId: string, toast: Toast, sentFn?: () => void) =>
  step(
    toast,
    () => security.setSendFindPasswordPhone({ encryptedId }),
    () => toast.close(sentFn),
  );

export const checkPhoneCode = (params: { phone: string; code: string }, toast: Toast, doneFn?: () => void) =>
  step(
    toast,
    () => security.setCheckPhoneCode(params),
    () => toast.close(doneFn),
  );

export const findLoginPassword = (
  params: { username: string; newPassword: string },
  toast: Toast,
  doneFn?: () => void,
) =>
  step(
    toast,
    () => security.setFindLoginPassword(params),
    () => toast.close(doneFn),
  );

import { useState } from 'react';
import type { PhoneChange } from '@/api/security';
import type { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { currentStore } from '@/store/currentStore';
import { useAppSelector } from '@/store/hooks';
import { whenDoneBefore } from '@/store/once';
import { phoneRow, smsRow } from '../securityRows';
import { verificationPhoneNum } from '../securityValidators';

interface PhoneValues {
  phoneNo: string;
  smsCode: string;
}

/** The form's container has them. */
export interface FirstPhoneCalls {
  getUserInfo: () => unknown;
  setUpdateUserPhone: (change: PhoneChange) => Promise<ApiEnvelope | undefined>;
}

interface Options {
  /** The member's number, if one is bound. */
  phone?: string;
  /** The site sends text messages. */
  isOpen?: boolean;
  step: ReturnType<typeof createStep>;
  calls: FirstPhoneCalls;
}

/**
 * A member without a phone number may give one along with an account. It goes to the server first and only once:
 * when the account is refused afterwards, the number stays bound and can't be changed here any more.
 */
export function useFirstPhone({ phone, isOpen, step, calls }: Options) {
  const areaCodes = useAppSelector(({ config }) => config.areaCodes);
  const [given, setGiven] = useState('');
  const bound = phone || given;
  const hasSms = Boolean(isOpen) && !bound;
  return {
    phoneRow: phoneRow(areaCodes, bound),
    smsRow: smsRow('phoneNo', hasSms),
    /** Whether the account may go now. */
    async bindPhone({ phoneNo, smsCode }: PhoneValues, phoneAreaCode: string): Promise<boolean> {
      if (bound || !phoneNo) return true;
      const request = verificationPhoneNum({
        phoneNo,
        phoneAreaCode,
        smsCode: hasSms ? smsCode : undefined,
      });
      const isThere = whenDoneBefore(() => setGiven(currentStore().getState().user.phone ?? ''));
      if (!request || !(await step(() => calls.setUpdateUserPhone(request), isThere))) return false;
      setGiven(phoneNo);
      void calls.getUserInfo();
      return true;
    },
  };
}

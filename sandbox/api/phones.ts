/*
 * Brings typed phone numbers into one form, finds the member who holds a number, and sends codes
 * to it. Phones are compared by exact area code and digits, so input has to go through phoneFrom
 * before it is looked up or stored.
 */
import { isOffered } from '../content/areaCodes.ts';
import { SITE_NAME } from '../content/mainIndex.ts';
import type { Member, Phone } from '../state/Members.ts';
import { type ApiTable, type Call, ok, refused, tell } from './types.ts';

/** A phone as it was typed; nothing when it can be none. Vietnamese numbers are known with and without their 0. */
export function phoneFrom(areaCode: string | undefined, typed: string | undefined): Phone | undefined {
  // Spaces go first, then one leading 0 for +84: '0912 345 678' and '912345678' both give
  // 912345678. Other signs, such as a hyphen, stay in and fail the digit test.
  const digits = (typed ?? '').replace(/\s/g, '');
  const number = areaCode === '+84' ? digits.replace(/^0/, '') : digits;
  return areaCode && isOffered(areaCode) && /^\d{6,13}$/.test(number) ? { areaCode, number } : undefined;
}

/**
 * Without the first test, two missing phones would count as the same one, since undefined equals
 * undefined.
 */
export const isSamePhone = (one: Phone | undefined, other: Phone | undefined): boolean =>
  Boolean(one) && one?.areaCode === other?.areaCode && one?.number === other?.number;

export const ownerOf = (phone: Phone, { state }: Call): Member | undefined =>
  state.members.find((member) => isSamePhone(member.phone, phone));

/** Sends a code to a phone. */
export function sendCode(call: Call, phone: Phone) {
  // The text is passed as a function because the code is made by `messages` and is not known here.
  const isSent = call.state.messages.sendCode(phone, (code) =>
    tell(
      call,
      `【${SITE_NAME.chinese}】您的验证码是 ${code}，10 分钟内有效，请勿告诉他人。`,
      `${SITE_NAME.english}: your code is ${code}. It is good for 10 minutes; tell nobody.`,
    ),
  );
  return isSent
    ? { ...ok({}), message: tell(call, '发送成功', 'Sent') }
    : refused('1', tell(call, '发送过于频繁，请一分钟后再试', 'Please wait a minute before the next code'));
}

export const phones: ApiTable = {
  '/mobile-api/v5/origin/sendPhoneCode.html': (call) => {
    const phone = phoneFrom(call.fields.phoneAreaCode, call.fields.phone);
    if (!phone) return refused('1', tell(call, '手机号码格式不正确', 'This is no phone number'));
    if (ownerOf(phone, call))
      return refused('1', tell(call, '该手机号已被绑定', 'This phone is in use already'));
    return sendCode(call, phone);
  },
};

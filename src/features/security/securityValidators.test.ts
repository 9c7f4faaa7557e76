/*
 * Runs the validators of the centre's forms over small changes to forms that pass. Each table row
 * is spread over such a base, so the message beside it comes from that change alone, and
 * `undefined` means no complaint. Where a change breaks several rules the earliest one's message
 * is expected, which pins the order of the rules too.
 */
import { complaint } from '@testing/complaint';
import {
  verificationFirstSecurityPwd,
  verificationLoginPwd,
  verificationPhoneNum,
  verificationSecurityPwd,
} from './securityValidators';

const login = {
  hasRealName: true,
  realName: '林海',
  currentPwd: 'old&pass',
  newPwd: 'New-pass：1',
  newPwdAgain: 'New-pass：1',
  verificationCode: '0417',
};

// `old&pass` passes as the current password because "&" is read there as "_", while `new&pass` is
// refused as a new one. The longest sample has 21 characters. The repeat with an ASCII colon
// doesn't match the full-width colon in `newPwd`.
it.each([
  [{}, undefined],
  [{ realName: '林' }, 'realNameIsCharacters'],
  [{ realName: '', hasRealName: false }, undefined],
  [{ currentPwd: 'short' }, 'currentPwdLimit'],
  [{ newPwd: 'new pass' }, 'newPwdLimit'],
  [{ newPwd: 'new&pass' }, 'newPwdLimit'],
  [{ newPwd: 'a23456789012345678901' }, 'newPwdLimit'],
  [{ newPwdAgain: '' }, 'confirmPwdLimit'],
  [{ newPwdAgain: 'New-pass:1' }, 'passwordsDontMatchTwice'],
  [{ verificationCode: '' }, 'smsCode'],
])('judges a new login password with %j by %s', (changes, message) => {
  expect(complaint(() => verificationLoginPwd({ ...login, ...changes }))).toBe(message);
});

const security = {
  realName: '林海',
  currentPwd: '111111',
  newPwd: '222222',
  newPwdAgain: '222222',
  verificationCode: '',
  hasCaptcha: false,
};

// Full-width digits don't pass for digits. The repeat `22222a` breaks both the six-digit rule and
// the match, and the digit rule comes first.
it.each([
  [{}, undefined],
  [{ realName: '林' }, 'realNameIsCharacters'],
  [{ currentPwd: '' }, 'passwordCannotBeEmpty'],
  [{ currentPwd: '11111' }, 'currentPasswordLengthIsSixPureDigits'],
  [{ newPwd: '' }, 'pleaseSecurityCode'],
  [{ newPwd: '２２２２２２' }, 'pwdLimit'],
  [{ newPwdAgain: '' }, 'enterSecurityPassword'],
  [{ newPwdAgain: '22222a' }, 'confirmPasswordLengthIsSixPureDigits'],
  [{ newPwdAgain: '333333' }, 'pwdMismatch'],
  [{ hasCaptcha: true }, 'smsCode'],
])('judges a changed security password with %j by %s', (changes, message) => {
  expect(complaint(() => verificationSecurityPwd({ ...security, ...changes }))).toBe(message);
});

it('asks less of the name that comes with a first security password', () => {
  // The single character that the change form refuses passes here, since the default name rule
  // rejects only an empty one.
  expect(verificationFirstSecurityPwd({ ...security, realName: '林' })).toEqual({
    realName: '林',
    pwd1: '222222',
    pwd2: '222222',
    code: '',
  });
  expect(complaint(() => verificationFirstSecurityPwd({ ...security, realName: '' }))).toBe(
    'realNameIsCharacters',
  );
});

const phone = { phoneNo: '13800138000', phoneAreaCode: '+86' };

// An empty `oldPhoneNo` still picks the rebinding rules, as only undefined means a first number.
// Likewise a missing `smsCode` skips the code check, but an empty one fails it.
it.each([
  [{}, undefined],
  [{ phoneNo: '' }, 'PhoneNumberCannotEmpty'],
  [{ smsCode: '' }, 'verificationCodeCannotEmpty'],
  [{ smsCode: '123456' }, undefined],
  [{ oldPhoneNo: '' }, 'oldPhoneNumberCannotEmpty'],
  [{ oldPhoneNo: '139', phoneNo: '' }, 'newPhoneNumberCannotEmpty'],
  [{ oldPhoneNo: '13800138000' }, 'newPhoneNumberOldPhoneNumberNotSame'],
  [{ oldPhoneNo: '139', smsCode: '12345' }, 'verificationCodeCannotEmpty'],
])('judges a phone number with %j by %s', (changes, message) => {
  expect(complaint(() => verificationPhoneNum({ ...phone, ...changes }))).toBe(message);
});

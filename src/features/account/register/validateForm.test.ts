import { setCurrent } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { validateForm } from './validateForm';

const filled = {
  regCode: 'AB12',
  username: 'player_01',
  password: 'Secret&77',
  confirmPassword: 'Secret&77',
  realName: '李雷',
  '110': '13800138000',
  phoneCode: '123456',
  '201': 'player@example.com',
  '301': '10001',
  paymentPassword: '246810',
  confirmPermissionPwd: '246810',
  sex: 'female',
  defaultLocale: 'zh_CN',
  mainCurrency: 'CNY',
  birthday: '1990-02-28',
  securityIssues: '3',
  answer: '长城',
  '304': 'wx1',
  '305': 'zalo1',
  '306': 'line1',
  verificationCode: '0417',
};
const all = [...Object.keys(filled), 'defaultTimezone'];

/** The name of the message that the member reads, nothing when the form may go out. */
function complaint(changes: object, required = all, isPhone = true): string | undefined {
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  error.mockClear();
  const body = validateForm({ isPhone }, required, { ...filled, ...changes });
  expect(error).toHaveBeenCalledTimes(body ? 0 : 1);
  return error.mock.calls[0]?.[0].split('.').pop();
}

beforeEach(() => setCurrent({ recommendUserInputCode: '' }, true));

it.each([
  [{}, undefined],
  [{ regCode: '' }, 'pleaseEnterRecommendationCode'],
  [{ regCode: 'AB-1' }, 'pleaseEnterTheCorrectIntroducerInvitationCode'],
  [{ username: '' }, 'pleaseEnterUserName'],
  [{ username: 'abc' }, 'userNameIsDigitsAndLetters'],
  [{ username: 'a234567890123456' }, 'userNameIsDigitsAndLetters'],
  [{ username: 'some body' }, 'userNameIsDigitsAndLetters'],
  [{ password: undefined }, 'pleaseEnterPassword'],
  [{ password: 'Secret-77' }, 'thePasswordIsDigitsCharactersAndSpecialSymbols'],
  [{ confirmPassword: '' }, 'pleaseEnterYourPasswordAgain'],
  [{ confirmPassword: 'secret&77' }, 'inconsistentPasswordInputTwice'],
  [{ realName: '' }, 'pleaseEnterYourRealName'],
  [{ realName: '李' }, 'realNameLengthRangesFromCharacters'],
  [{ '110': '' }, 'pleaseEnterPhone'],
  [{ phoneCode: '' }, 'pleaseEnterPhoneVerificationCode'],
  [{ '201': '' }, 'pleaseInputYourEmail'],
  [{ '301': '' }, 'pleaseEnterTheQQNumber'],
  [{ paymentPassword: '' }, 'pleaseEnterSecurityPassword'],
  [{ paymentPassword: 'abcdef' }, 'securityPasswordMustBeSixDigits'],
  [{ confirmPermissionPwd: '' }, 'pleaseEnterSecurityPasswordAgain'],
  [{ confirmPermissionPwd: '246811' }, 'inconsistentTwoSecurityPasswordEntries'],
  [{ sex: '' }, 'pleaseSelectGender'],
  [{ defaultLocale: '' }, 'pleaseSelectTheMainLanguage'],
  [{ mainCurrency: '' }, 'pleaseSelectCurrency'],
  [{ birthday: '' }, 'pleaseChooseBirthday'],
  [{ securityIssues: '' }, 'pleaseSelectSecurityQuestion'],
  [{ answer: '' }, 'pleaseEnterSecurityIssuesAnswer'],
  [{ '304': '' }, 'pleaseEnterTheMicrocode'],
  [{ '305': '' }, 'pleaseEnterZaloAccount'],
  [{ '306': '' }, 'pleaseEnterLineID'],
  [{ verificationCode: '' }, 'pleaseEnterVerificationCode'],
])('of a form with every field required, %j: %s', (changes, message) => {
  expect(complaint(changes)).toBe(message);
});

const nothing = Object.fromEntries(all.map((name) => [name, '']));

it.each([
  [{}, undefined],
  [{ username: 'a', password: ' ', regCode: '-' }, undefined],
  [{ realName: '李' }, 'realNameLengthRangesFromCharacters'],
  [{ '110': '138' }, 'pleaseEnterPhoneVerificationCode'],
  [{ paymentPassword: 'abcdef' }, 'pleaseEnterSecurityPasswordAgain'],
  [{ paymentPassword: 'abcdef', confirmPermissionPwd: 'abcdef' }, undefined],
  [{ securityIssues: '3' }, 'pleaseEnterSecurityIssuesAnswer'],
])('of a form with no field required, %j: %s', (entered, message) => {
  expect(complaint({ ...nothing, ...entered }, [])).toBe(message);
});

it('needs no text message where the site sends none', () => {
  expect(complaint({ phoneCode: '' }, ['110'], false)).toBeUndefined();
});

it("sends the site's own referral code and asks the member for none", () => {
  setCurrent({ recommendUserInputCode: 'SITE9' }, true);
  expect(complaint({ regCode: '' })).toBeUndefined();
  expect(validateForm({}, all, filled)).toMatchObject({ recommendRegisterCode: 'SITE9' });
});

it('sends every field under the name that the server knows it by', () => {
  const values = { ...filled, '110': '138 0013 8000', phoneAreaCode: '+86' };
  expect(validateForm({ isPhone: true }, all, values, 'GMT+08:00')).toEqual({
    'sysUser.username': 'player_01',
    'sysUser.password': 'Secret&77',
    confirmPassword: 'Secret&77',
    'sysUser.birthday': '1990-02-28',
    'sysUser.sex': '女',
    'sysUser.permissionPwd': '246810',
    'sysUser.realName': '李雷',
    'phone.contactValue': '13800138000',
    'sysUserProtection.question1': '3',
    'sysUserProtection.answer1': '长城',
    'sysUser.defaultCurrency': 'CNY',
    'sysUser.defaultTimezone': 'GMT+08:00',
    'sysUser.defaultLocale': 'zh_CN',
    'email.contactValue': 'player@example.com',
    'qq.contactValue': '10001',
    'weixin.contactValue': 'wx1',
    'zalo.contactValue': 'zalo1',
    'line.contactValue': 'line1',
    captchaCode: '0417',
    confirmPermissionPwd: '246810',
    phoneCode: '123456',
    phoneAreaCode: '+86',
    recommendRegisterCode: 'AB12',
    termsOfService: '0',
  });
});

it('sends empty texts for what was left out, and a social account only when there is one', () => {
  const body = validateForm({}, [], { tpType: '1', tpToken: '' });
  const { termsOfService, ...rest } = { ...body };
  expect(termsOfService).toBe('0');
  expect(new Set(Object.values(rest))).toEqual(new Set(['']));
  expect(validateForm({}, [], { tpType: '1', tpToken: 'token' })).toMatchObject({
    tpType: '1',
    tpToken: 'token',
  });
});

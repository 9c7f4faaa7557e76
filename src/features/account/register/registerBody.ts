import { LMSiteInfo } from '@/core/line/currentLine';

/** By field; the phone's area code and a social account's token stand among them. */
export type RegisterValues = Readonly<Partial<Record<string, string>>>;

/** The site's records hold these words, whatever language the member reads. */
const SEX: Partial<Record<string, string>> = { male: '男', female: '女' };

/** What the server is sent of a filled form. `timezone` is the site's. */
export function registerBody(values: RegisterValues, timezone = '') {
  const value = (name: string) => values[name] ?? '';
  const { tpType, tpToken } = values;
  return {
    'sysUser.username': value('username'),
    'sysUser.password': value('password'),
    confirmPassword: value('confirmPassword'),
    'sysUser.birthday': value('birthday'),
    'sysUser.sex': SEX[value('sex')] ?? '',
    'sysUser.permissionPwd': value('paymentPassword'),
    'sysUser.realName': value('realName'),
    'phone.contactValue': value('110').replace(/\s/g, ''),
    'sysUserProtection.question1': value('securityIssues'),
    'sysUserProtection.answer1': value('answer'),
    'sysUser.defaultCurrency': value('mainCurrency'),
    'sysUser.defaultTimezone': timezone,
    'sysUser.defaultLocale': value('defaultLocale'),
    'email.contactValue': value('201'),
    'qq.contactValue': value('301'),
    'weixin.contactValue': value('304'),
    'zalo.contactValue': value('305'),
    'line.contactValue': value('306'),
    captchaCode: value('verificationCode'),
    confirmPermissionPwd: value('confirmPermissionPwd'),
    phoneCode: value('phoneCode'),
    phoneAreaCode: value('phoneAreaCode'),
    recommendRegisterCode: LMSiteInfo().recommendUserInputCode || value('regCode'),
    // "11" would stand for an agreement; the form has nothing to agree with.
    termsOfService: '0',
    ...(tpType && tpToken ? { tpType, tpToken } : {}),
  };
}

export type RegisterBody = ReturnType<typeof registerBody>;

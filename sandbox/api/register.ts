/*
 * Serves the registration form and opens accounts, either as a new member or by turning a guest
 * into a full one. Both ways run through register, which spends the puzzle, has read check the
 * fields and passes the resulting Newcomer to a callback that does the opening. A problem travels
 * back as a plain text and becomes a refusal with code 1. Checks come before changes to the
 * members, so a refused form leaves them as they were.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { registerForm } from '../content/registerForm.ts';
import { terms } from '../content/terms.ts';
import type { Member, Phone } from '../state/Members.ts';
import { Secret } from '../state/Secret.ts';
import { passesCode } from '../state/Sessions.ts';
import { puzzleOfRegistering } from '../state/Settings.ts';
import { ownerOf, phoneFrom } from './phones.ts';
import { isLoginPassword, isRealName, isSecurityPassword } from './rules.ts';
import { type ApiTable, type Call, forMembers, ok, tell } from './types.ts';

const USERNAME = /^[a-zA-Z0-9_]{4,15}$/;

/** Where each field of the form arrives. */
const SENT_AS: Record<string, string> = {
  regCode: 'recommendRegisterCode',
  username: 'sysUser.username',
  password: 'sysUser.password',
  realName: 'sysUser.realName',
  110: 'phone.contactValue',
  201: 'email.contactValue',
  304: 'weixin.contactValue',
  sex: 'sysUser.sex',
  birthday: 'sysUser.birthday',
  mainCurrency: 'sysUser.defaultCurrency',
  defaultLocale: 'sysUser.defaultLocale',
  paymentPassword: 'sysUser.permissionPwd',
  securityIssues: 'sysUserProtection.question1',
  verificationCode: 'captchaCode',
};

/**
 * What is left of a form once it has passed the checks. Phone and security password are undefined
 * when they were not given.
 */
interface Newcomer {
  username: string;
  password: string;
  realName: string;
  phone?: Phone;
  securityPassword?: string;
  /** Signs in with an account elsewhere. */
  social?: [tpType: string, account: string];
}

/** What is wrong with the form, or who wants to join. */
function read(call: Call): string | Newcomer {
  const { fields, state, session } = call;
  const { settings } = state;
  // A token that leads to no account ends the registration here, so that it does not fall back to
  // the ordinary form with its user name and password.
  const account = fields.tpToken ? state.social.accountOf(fields.tpType, fields.tpToken) : undefined;
  if (fields.tpToken && !account) return tell(call, '第三方授权已失效，请重试', 'Please sign in there again');
  const { requiredJson, field } = registerForm(settings);
  // These two are made up further down when an account elsewhere is used, so the form may leave
  // them empty even if the settings require them.
  const ofAccount = account ? ['username', 'password'] : [];
  // A required name without a row in SENT_AS counts as not filled in. A new required field
  // therefore needs its row too, or the form can't be completed.
  if (requiredJson.some((name) => !ofAccount.includes(name) && !fields[SENT_AS[name] ?? '']?.trim())) {
    return tell(call, '请填写所有必填项', 'Please fill in all required fields');
  }
  if (
    field.some(({ name }) => name === 'verificationCode') &&
    !passesCode(session, 'pmregister', fields.captchaCode)
  ) {
    return tell(call, '验证码错误', 'Wrong code');
  }

  // The made-up name is "lm" with seven digits, nine characters in all, and so fits USERNAME.
  // Should it be taken already, the check below refuses and another try draws a new number.
  const username = account ? `lm${randomInt(1_000_000, 10_000_000)}` : (fields['sysUser.username'] ?? '');
  if (!USERNAME.test(username))
    return tell(call, '用户名为4-15位字母、数字或下划线', 'User names have 4 to 15 letters, digits or "_"');
  if (state.members.named(username)) return tell(call, '该用户名已被注册', 'This user name is taken');
  // A random UUID has 36 characters, more than isLoginPassword allows, so the password checks are
  // skipped for it. The member signs in through the account elsewhere.
  const password = account ? randomUUID() : (fields['sysUser.password'] ?? '');
  if (!account && !isLoginPassword(password))
    return tell(call, '登录密码为6-20位字母、数字或符号', 'Passwords have 6 to 20 letters, digits or signs');
  if (!account && password !== fields.confirmPassword)
    return tell(call, '两次输入的密码不一致', 'The passwords differ');

  const realName = fields['sysUser.realName']?.trim() ?? '';
  if (realName && !isRealName(realName))
    return tell(call, '真实姓名为2-50个字符', 'Real names have 2 to 50 characters');
  // An empty field becomes undefined, which means no security password and also skips the check
  // for six digits.
  const securityPassword = fields['sysUser.permissionPwd'] || undefined;
  if (securityPassword && !isSecurityPassword(securityPassword))
    return tell(call, '安全密码为6位数字', 'Security passwords have six digits');

  const typedPhone = fields['phone.contactValue'];
  const phone = phoneFrom(fields.phoneAreaCode, typedPhone);
  // A phone that was left out is fine here. Text that phoneFrom can't read is an error, and would
  // otherwise pass as no phone at all.
  if (typedPhone && !phone) return tell(call, '手机号码格式不正确', 'This is no phone number');
  if (phone && ownerOf(phone, call)) return tell(call, '该手机号已被绑定', 'This phone is in use already');
  // Last, because the code is good for one registration only.
  if (phone && settings.textMessages && !state.messages.accept(phone, fields.phoneCode)) {
    return tell(call, '短信验证码错误或已过期', 'The code from the text message is wrong or too old');
  }
  return {
    username,
    password,
    realName,
    phone,
    securityPassword,
    social: account ? [fields.tpType ?? '', account] : undefined,
  };
}

/**
 * The callback open runs after the checks have passed and returns the member, new or changed. The
 * steps must keep their order: the puzzle is spent even if the form then fails, so a corrected
 * form needs a newly solved one.
 */
function register(call: Call, open: (newcomer: Newcomer) => Member) {
  const { state, fields, session, answerHeaders } = call;
  // Set ahead of the checks, so that refusals carry the session cookie as well.
  answerHeaders['Set-Cookie'] = state.sessions.keep(session);
  const isOpenCaptcha = registerForm(state.settings).requiredJson.includes('verificationCode');
  const refuse = (message: string) => ({ code: '1', message, data: { isOpenCaptcha } });
  if (puzzleOfRegistering(state.settings) !== 'none' && !state.puzzles.spend(fields.randomKey, 'register')) {
    return refuse(tell(call, '请先完成安全验证', 'Please solve the puzzle first'));
  }
  const newcomer = read(call);
  // read answers with a text for a problem and an object for success, so the type alone tells them
  // apart.
  if (typeof newcomer === 'string') return refuse(newcomer);
  const member = open(newcomer);
  if (newcomer.social) member.social.set(...newcomer.social);
  // The app signs the new member in at once, with the same key.
  state.puzzles.carryOver(fields.randomKey, 'login');
  return { ...ok({}), message: tell(call, '注册成功', 'Welcome on board') };
}

export const registration: ApiTable = {
  '/mobile-api/v5/registerOrigin/getRegisterInfo.html': ({ state, fields }) =>
    ok(registerForm(state.settings, fields.locale)),
  '/mobile-api/v5/origin/terms.html': ({ fields }) => ok({ value: terms(fields.locale) }),
  '/mobile-api/v5/registerOrigin/save.html': (call) =>
    register(call, ({ social, ...newcomer }) => {
      const { state, fields } = call;
      const member = state.members.add(newcomer);
      // The result of join is not looked at, so the account opens whether or not the code leads to
      // a friend.
      state.friends.join(fields.recommendRegisterCode, member, state);
      return member;
    }),
  /** A guest becomes a member and keeps the money. */
  '/mobile-api/v5/registerOrigin/guestToFormal.html': forMembers((call) => {
    const { member, state } = call;
    // Without this a full member could send the form and have name, password and phone replaced.
    if (!member.guest)
      return { code: '1', message: tell(call, '您已是正式会员', 'You are a member already') };
    return register(call, ({ username, password, realName, phone, securityPassword }) => {
      state.members.rename(member, username);
      state.members.setPassword(member, password);
      // The same object is changed and returned, which is why balance and history stay. Fields the
      // form left empty are overwritten too: no security password typed means none afterwards.
      return Object.assign(member, {
        guest: false,
        nickname: '',
        realName,
        phone,
        securityPassword: securityPassword ? new Secret(securityPassword) : undefined,
      });
    });
  }),
};

/*
 * Lets a full member change the login password or the security password, and tells whether the
 * latter needs a picture code. Both changes check tries left, picture code, real name, current
 * password and new password in that order, and store nothing until all that apply have passed.
 * Wrong current passwords use up tries kept on the member, and a successful change resets them.
 */
import type { Member } from '../state/Members.ts';
import { Secret } from '../state/Secret.ts';
import { passesCode } from '../state/Sessions.ts';
import { isLoginPassword, isRealName, isSecurityPassword } from './rules.ts';
import { type ApiTable, type Call, forFullMembers, ok, refused, tell } from './types.ts';

type MemberCall = Call & { member: Member };

/**
 * Misses of the security password after which its form needs a picture code, even when the
 * settings do not ask for one.
 */
const CODE_AFTER_MISSES = 2;
/**
 * Misses are worked out as this number minus the tries left, so it has to match the count that the
 * tries start with.
 */
const MOST_TRIES = 5;

const locked = (call: Call) =>
  tell(call, '密码错误次数过多，请 30 分钟后再试', 'Too many wrong passwords: try again in 30 minutes');

/**
 * The current password is tested after the code and the real name, so a slip in those two costs no
 * try.
 */
function changeLoginPassword(call: MemberCall) {
  const { member, fields, state, session } = call;
  const tries = member.tries.loginPassword;
  if (tries.left <= 0) return refused('1', locked(call));
  // The app shows a new picture after these two codes.
  if (!passesCode(session, 'code', fields.code))
    return refused('1330', tell(call, '验证码错误', 'Wrong code'));
  if (member.realName && fields.realName?.trim() !== member.realName) {
    return refused('1330', tell(call, '真实姓名不正确', 'This is not your real name'));
  }
  if (!state.members.check(member.username, fields.password ?? '')) {
    // Counted before the message is chosen, so the miss that uses up the last try is already
    // answered with the lock and without remindTimes.
    tries.miss();
    const message = tries.left > 0 ? tell(call, '当前密码错误', 'Wrong password') : locked(call);
    return { ...refused('1011', message), data: tries.left > 0 ? { remindTimes: tries.left } : {} };
  }
  const next = fields.newPassword ?? '';
  if (!isLoginPassword(next)) {
    return refused(
      '1330',
      tell(call, '新密码为6-20位字母、数字或符号', 'Passwords have 6 to 20 letters, digits or signs'),
    );
  }
  // fields.password has passed the check above, so it stands for the current password here.
  if (next === fields.password) {
    return refused('1330', tell(call, '新密码不能与当前密码相同', 'Choose another password than before'));
  }
  tries.reset();
  state.members.setPassword(member, next);
  return ok({});
}

/**
 * The limit is 5 - 2 = 3: with 4 tries left no code is needed, with 3 it is, unless the setting
 * asks for it anyway.
 */
const asksForCode = ({ state, member }: MemberCall) =>
  state.settings.securityCode || member.tries.securityPassword.left <= MOST_TRIES - CODE_AFTER_MISSES;

/** Why the current security password was not taken, with what the form must show next. */
const turnDown = (call: MemberCall, message: string, remindTimes?: number) => ({
  ...refused('1312', message),
  data: { remindTimes, isOpenCaptcha: asksForCode(call), captChaUrl: '/captcha/securityPwd.html' },
});

/**
 * Also sets a first security password: tries, picture code and current password are then skipped,
 * as there is nothing to compare with.
 */
function changeSecurityPassword(call: MemberCall) {
  const { member, fields, session } = call;
  const tries = member.tries.securityPassword;
  const realName = fields.realName?.trim() ?? '';
  // The picture is used up by this try: whatever is wrong, the form must show another.
  const deny = (message: string) =>
    member.securityPassword && asksForCode(call) ? turnDown(call, message) : refused('1', message);
  if (member.securityPassword) {
    if (tries.left <= 0) return refused('1', locked(call));
    if (asksForCode(call) && !passesCode(session, 'securityPwd', fields.code)) {
      return turnDown(call, tell(call, '验证码错误', 'Wrong code'));
    }
  }
  // A stored name has to be matched exactly. Without one, the typed name only has to pass
  // isRealName and is stored with the password below.
  if (member.realName ? realName !== member.realName : !isRealName(realName)) {
    return deny(tell(call, '真实姓名不正确', 'This is not your real name'));
  }
  if (member.securityPassword && !member.securityPassword.fits(fields.originPwd ?? '')) {
    // This miss may be the one that brings the count from 4 to 3, so turnDown asks afterwards
    // whether the next try needs a picture.
    tries.miss();
    return tries.left > 0
      ? turnDown(call, tell(call, '当前安全密码错误', 'Wrong security password'), tries.left)
      : refused('1', locked(call));
  }
  const next = fields.pwd1 ?? '';
  if (!isSecurityPassword(next) || next !== fields.pwd2) {
    return deny(tell(call, '安全密码为6位数字，且两次输入须一致', 'Enter the same six digits twice'));
  }
  tries.reset();
  member.realName = realName;
  member.securityPassword = new Secret(next);
  return ok({});
}

export const passwords: ApiTable = {
  '/mobile-api/v5/mineOrigin/updateLoginPassword.html': forFullMembers(changeLoginPassword),
  '/mobile-api/v5/mineOrigin/updateSafePassword.html': forFullMembers(changeSecurityPassword),
  '/mobile-api/v5/mineOrigin/getOpenCaptcha.html': forFullMembers((call) =>
    ok({ isOpenSecpwdCaptcha: asksForCode(call) }),
  ),
};

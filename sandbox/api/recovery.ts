/*
 * Leads a member who cannot sign in to a new password. session.recovery carries the progress
 * between requests: the member, a random id and whether the code was accepted. Later steps are
 * refused while that record is missing or, for the password itself, not yet proven. The last step
 * clears it, so one proof serves one change.
 */
import { randomUUID } from 'node:crypto';
import { masked } from './memberRecord.ts';
import { sendCode } from './phones.ts';
import { isLoginPassword } from './rules.ts';
import { type ApiTable, ok, refused, tell } from './types.ts';

/** A forgotten password: name, code to the bound phone, new password. The steps belong to one visitor's session. */
export const recovery: ApiTable = {
  '/mobile-api/v5/findPasswordOrigin/openFindByPhone.html': ({ state }) =>
    ok(state.settings.textMessages ? '1' : '0'),
  '/mobile-api/v5/findPasswordOrigin/findUserPhone.html': (call) => {
    const { state, session, fields, answerHeaders } = call;
    const member = state.members.named(fields.username?.trim() ?? '');
    if (!member || member.guest) return refused('1', tell(call, '该账号不存在', 'Nobody has this user name'));
    if (!member.phone)
      return refused('1526', tell(call, '该账号未绑定手机号', 'No phone is bound to this account'));
    // A new search replaces the record and starts unproven, so proof given for one member cannot
    // carry over to another.
    session.recovery = { member, id: randomUUID(), isProven: false };
    // The next steps read session.recovery, so the browser needs the cookie that leads back to
    // this session.
    answerHeaders['Set-Cookie'] = state.sessions.keep(session);
    return ok({ encryptedId: session.recovery.id, phone: masked(member.phone.number, 3, 4) });
  },
  '/mobile-api/v5/origin/sendFindPasswordPhone.html': (call) => {
    const { recovery: current } = call.session;
    // The id has to match the latest search, so a form left open from an earlier one cannot send a
    // code for this member.
    if (!current?.member.phone || current.id !== call.fields.encryptedId) {
      return refused('1', tell(call, '操作已过期，请重新开始', 'Please start again'));
    }
    return sendCode(call, current.member.phone);
  },
  '/mobile-api/v5/findPasswordOrigin/checkPhoneCode.html': (call) => {
    const { recovery: current } = call.session;
    // The phone comes from the session and not from the request, so the code has to be one for the
    // bound phone.
    if (!current?.member.phone || !call.state.messages.accept(current.member.phone, call.fields.code)) {
      return refused('1', tell(call, '短信验证码错误或已过期', 'The code is wrong or too old'));
    }
    current.isProven = true;
    return ok({});
  },
  '/mobile-api/v5/findPasswordOrigin/findLoginPassword.html': (call) => {
    const { session, state, fields } = call;
    const { recovery: current } = session;
    // The user name is sent once more and must lead to the very member that was proven.
    if (!current?.isProven || state.members.named(fields.username?.trim() ?? '') !== current.member) {
      return refused('1', tell(call, '请先完成短信验证', 'Please confirm the code first'));
    }
    const password = fields.newPassword ?? '';
    if (!isLoginPassword(password)) {
      return refused(
        '1',
        tell(call, '登录密码为6-20位字母、数字或符号', 'Passwords have 6 to 20 letters, digits or signs'),
      );
    }
    state.members.setPassword(current.member, password);
    // Comes after the new password is stored, so anyone signed in to this account has to sign in
    // again with the new one.
    state.sessions.signOutAll(current.member);
    session.recovery = undefined;
    // Wrong passwords entered before the change no longer count in this session.
    session.wrongPasswords = 0;
    return ok({});
  },
};

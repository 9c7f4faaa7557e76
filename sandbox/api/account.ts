/*
 * Answers the sandbox's calls for signing in and out, for members, guests and those who come
 * through another service. A sign-in passes the puzzle or code, then the password, then the
 * account's hurdle, and ends in welcome, which opens the session, or in turnAway. What has to
 * outlast a call, such as wrong passwords and a held sign-in, lives in the session, so refusals
 * send its cookie too. An account held for its real name is finished by a second call,
 * verifyRealName.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { LoginBody } from '../../src/api/types.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { passesCode, type Session } from '../state/Sessions.ts';
import { deviceOf } from './deviceOf.ts';
import { type ApiTable, type Call, ok, tell } from './types.ts';

const TRIES_WITHOUT_CODE = 3;
const REAL_NAME_TRIES = 5;
const GUEST_MONEY = 200_000;

/** A site with puzzles asks for no codes of pictures as well. */
const mustPassCode = ({ session, state }: Call) =>
  state.settings.loginPuzzle === 'none' && session.wrongPasswords >= TRIES_WITHOUT_CODE;

export function welcome(call: Call, member: Member): LoginBody {
  const { state, session, answerHeaders } = call;
  const device = deviceOf(call.headers);
  // Remembering the phone is what later lets the app sign this member in again without a puzzle.
  if (device) member.devices.add(device);
  answerHeaders['Set-Cookie'] = state.sessions.keep(session);
  answerHeaders.usertoken = state.sessions.signIn(session, member);
  state.pushes.partWithTheGone();
  const message = tell(call, '登录成功', 'Signed in');
  return { success: true, isOpenCaptcha: false, propMessages: {}, username: member.username, message };
}

function turnAway(call: Call, message: string, more: Partial<LoginBody> = {}): LoginBody {
  // The cookie goes out with a refusal too; without it the next call would start a new session and
  // lose the count of wrong passwords and the held member.
  call.answerHeaders['Set-Cookie'] = call.state.sessions.keep(call.session);
  return { success: false, isOpenCaptcha: mustPassCode(call), propMessages: {}, message, ...more };
}

/** Remembers whose password was right, until what is missing has come. */
function hold({ session }: Call, member: Member, password?: string): NonNullable<Session['held']> {
  // Replaces whatever was held before, so an earlier token stops working and the tries start again
  // at 5.
  session.held = { member, token: randomUUID(), password, triesLeft: REAL_NAME_TRIES };
  return session.held;
}

/** What an account with a hurdle is answered in place of a session; nothing when the way is free. */
function hurdleFor(call: Call, member: Member, isTakenOver: boolean): LoginBody | undefined {
  const { fields, session } = call;
  if (member.hurdle === 'importPlayer' && !isTakenOver) {
    const message = tell(call, '老账号首次登录，请先完成验证', 'Old accounts are verified once');
    return turnAway(call, message, { propMessages: { import: message } });
  }
  if (member.hurdle === 'realName') {
    const { token, password } = hold(call, member, randomUUID());
    call.answerHeaders['Set-Cookie'] = call.state.sessions.keep(session);
    return { success: true, propMessages: { token }, username: member.username, password, message: '' };
  }
  if (member.hurdle === 'unusualPlace') {
    // Has to be worked out before abnormal runs, because that puts a new token in the place of the
    // one compared here.
    const isVerified = session.held?.member === member && fields.token === session.held.token;
    // A function rather than a value, so that a new hold is made only when a refusal is sent. Each
    // refusal thus carries a fresh token, and the next try must use that one.
    const abnormal = () => ({ abnormal: true, realName: true, token: hold(call, member).token });
    if (!isVerified) {
      return turnAway(call, tell(call, '账号登录环境异常', 'Unusual sign-in'), { abnormal: abnormal() });
    }
    if (!passesCode(session, 'code', fields.aCaptcha)) {
      return turnAway(call, tell(call, '验证码错误', 'Wrong code'), { abnormal: abnormal() });
    }
    if (fields.realName !== member.realName) {
      return turnAway(call, tell(call, '真实姓名不正确', 'This is not the real name'), {
        abnormal: abnormal(),
      });
    }
  }
  // Reached with no hurdle, with an old account's puzzle solved, or with token, code and name all
  // right. Clearing it means that later sign-ins are not stopped again.
  member.hurdle = undefined;
  return undefined;
}

/** Whoever comes from another company's sign-in page has been looked at there: no puzzle, no code. */
function socialLogin(call: Call, tpToken: string): LoginBody {
  const { fields, state } = call;
  const account = state.social.accountOf(fields.tpType, tpToken);
  if (!account) return turnAway(call, tell(call, '第三方授权已失效，请重试', 'Please sign in there again'));
  // An empty account was turned away above, so members with nothing bound for this service can't
  // match by accident.
  const member = state.members.find(({ social }) => social.get(fields.tpType ?? '') === account);
  // The true stands for a solved import puzzle, so an old account passes; the other two hurdles
  // still hold.
  if (member) return hurdleFor(call, member, true) ?? welcome(call, member);
  const message = tell(
    call,
    '该第三方账号尚未绑定会员，请先注册',
    'Nobody is bound to this account: sign up first',
  );
  return turnAway(call, message, { abnormal: { error: 401 } });
}

function login(call: Call): LoginBody {
  const { fields, session, state, headers } = call;
  if (fields.tpToken) return socialLogin(call, fields.tpToken);
  const { puzzles, settings } = state;
  // Tried first, because a key solved for taking over an old account also stands in for the
  // sign-in puzzle below.
  const isTakenOver = puzzles.spend(fields.randomKey, 'importPlayer');
  if (settings.loginPuzzle !== 'none' && !isTakenOver && !fields.token) {
    // The app signs members in again by itself, where they have been before.
    const isReturning =
      fields.randomKey === undefined &&
      Boolean(state.members.named(fields.username ?? '')?.devices.has(deviceOf(headers)));
    // The key is spent before the password is looked at, so a wrong password costs the puzzle as
    // well. A request that carries a key at all doesn't count as returning.
    if (!isReturning && !puzzles.spend(fields.randomKey, 'login')) {
      return turnAway(call, tell(call, '请先完成安全验证', 'Please solve the puzzle first'));
    }
  }
  if (mustPassCode(call) && !fields.token && !passesCode(session, 'code', fields.captcha)) {
    const message = tell(call, '验证码错误', 'Wrong code');
    return turnAway(call, message, { propMessages: { captcha: message } });
  }
  const member = state.members.check(fields.username ?? '', fields.password ?? '');
  if (!member) {
    // Counted before the answer is made: the third wrong password already tells the app that the
    // next try needs a code.
    session.wrongPasswords += 1;
    return turnAway(call, tell(call, '用户名或密码错误', 'Wrong user name or password'));
  }
  return hurdleFor(call, member, isTakenOver) ?? welcome(call, member);
}

/** The second half of a sign-in that was held for the real name. */
function verifyRealName(call: Call) {
  const { fields, session } = call;
  const { held } = session;
  const refuse = (message: string, token?: string) => ({
    success: false,
    code: '1',
    message,
    ...(token ? { data: { token } } : {}),
  });
  const isHeld =
    held?.token === fields['lm.token'] &&
    held?.password === fields.tempPass &&
    held?.member.username === fields['search.playerAccount'];
  if (!held || !isHeld) return refuse(tell(call, '验证已过期，请重新登录', 'Please sign in again'));
  if (fields['result.realName']?.trim() === held.member.realName) {
    held.member.hurdle = undefined;
    return { ...welcome(call, held.member), code: '' };
  }
  // Of 5 tries, the first four wrong names each bring a new token; the fifth drops the hold and
  // brings none, so the member has to start over.
  held.triesLeft -= 1;
  if (held.triesLeft === 0) {
    session.held = undefined;
    return refuse(tell(call, '错误次数过多，请重新登录', 'Too many wrong names: please sign in again'));
  }
  // Each token is good for one wrong name; the app has to send the new one with its next try.
  held.token = randomUUID();
  return refuse(tell(call, '真实姓名不正确', 'This is not the real name'), held.token);
}

/** A guest comes back to the same account on the same phone. */
function guestLogin(call: Call): LoginBody {
  const { guests, members, switches } = call.state;
  if (switches.guestModeSwitch?.open !== 1) {
    return turnAway(call, tell(call, '本站暂不支持游客登录', 'No guests at the moment'));
  }
  const device = String(call.headers.deviceno ?? '');
  // Without a device number nothing can be looked up or kept, so each such call makes a new guest.
  const known = device ? guests.get(device) : undefined;
  // An account that is no longer a guest's is not opened this way; a new guest is made and takes
  // its place for this phone.
  if (known?.guest) return welcome(call, known);
  const member = members.add({
    username: `guest${randomInt(100_000, 1_000_000)}`,
    password: randomUUID(),
    nickname: say(call.fields.locale, '游客', 'Guest'),
    guest: true,
    balance: GUEST_MONEY,
  });
  if (device) guests.set(device, member);
  return welcome(call, member);
}

/** Coming and going. */
export const account: ApiTable = {
  '/mobile-api/v5/origin/getHttpCookie.html': ({ session, state, answerHeaders }) => {
    answerHeaders['Set-Cookie'] = state.sessions.keep(session);
    return ok({});
  },
  '/mobile-api/v5/origin/getLoginInit.html': (call) => ok({ isOpenCaptcha: mustPassCode(call) }),
  '/mobile-api/v5/passport/login.html': login,
  '/mobile-api/v5/userInfoOrigin/verifyRealNameForApp.html': verifyRealName,
  '/mobile-api/v5/registerOrigin/guestLogin.html': guestLogin,
  '/mobile-api/v5/mineOrigin/logout.html': ({ session, state }) => {
    state.sessions.signOut(session);
    return { success: true, message: '' };
  },
};

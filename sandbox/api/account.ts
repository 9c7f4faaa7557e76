import { randomInt, randomUUID } from 'node:crypto';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { type ApiTable, type Call, ok } from './types.ts';

const TRIES_WITHOUT_CODE = 3;
const GUEST_MONEY = 200_000;

const mustPassCode = ({ session }: Call) => session.wrongPasswords >= TRIES_WITHOUT_CODE;

function welcome({ state, session, answerHeaders, fields }: Call, member: Member) {
  answerHeaders['Set-Cookie'] = state.sessions.keep(session);
  answerHeaders.usertoken = state.sessions.signIn(session, member);
  const message = say(fields.locale, '登录成功', 'Signed in');
  return { success: true, isOpenCaptcha: false, propMessages: {}, message };
}

function turnAway(call: Call, message: string, propMessages = {}) {
  call.answerHeaders['Set-Cookie'] = call.state.sessions.keep(call.session);
  return { success: false, isOpenCaptcha: mustPassCode(call), propMessages, message };
}

function login(call: Call) {
  const { fields, session, state } = call;
  if (mustPassCode(call)) {
    const code = session.codes.get('code');
    // One picture serves one try.
    session.codes.delete('code');
    if (!code || fields.captcha !== code) {
      const message = say(fields.locale, '验证码错误', 'Wrong code');
      return turnAway(call, message, { captcha: message });
    }
  }
  const member = state.members.check(fields.username ?? '', fields.password ?? '');
  if (member) return welcome(call, member);
  session.wrongPasswords += 1;
  return turnAway(call, say(fields.locale, '用户名或密码错误', 'Wrong user name or password'));
}

/** A guest comes back to the same account on the same phone. */
function guestLogin(call: Call) {
  const { guests, members } = call.state;
  const device = String(call.headers.deviceno ?? '');
  const known = device ? guests.get(device) : undefined;
  if (known) return welcome(call, known);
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
  '/mobile-api/v5/origin/loginSwitchCheck.html': () =>
    ok({ googleLoginStatus: false, fbLoginStatus: false, zaloLoginStatus: false }),
  // This site asks for codes in pictures, not for puzzles.
  '/mobile-api/v5/captcha/init.html': () => ({
    ...ok({ captchaType: '2', randomKey: '', captchaData: {} }),
    isOpenCaptcha: false,
  }),
  '/mobile-api/v5/passport/login.html': login,
  '/mobile-api/v5/registerOrigin/guestLogin.html': guestLogin,
  '/mobile-api/v5/mineOrigin/logout.html': ({ session, state }) => {
    state.sessions.signOut(session);
    return { success: true, message: '' };
  },
};

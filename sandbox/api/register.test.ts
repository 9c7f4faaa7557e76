/*
 * Drives sign-up and password recovery through a Visitor that talks to the sandbox, and looks into
 * the sandbox state for what a person would read on the phone. The cases cover a plain sign-up, a
 * guest who becomes a member, a forgotten password and an account elsewhere. Settings are changed
 * directly in the state before the requests that depend on them.
 */
import { testSite, Visitor } from '../testing.ts';

const site = testSite();

const SAVE = '/mobile-api/v5/registerOrigin/save';
const SEND = '/mobile-api/v5/origin/sendPhoneCode';
const phone = { phone: '13900001111', phoneAreaCode: '+86' };

const form = (username: string, more: Record<string, string>) => ({
  'sysUser.username': username,
  'sysUser.password': 'secret12',
  confirmPassword: 'secret12',
  'phone.contactValue': phone.phone,
  phoneAreaCode: phone.phoneAreaCode,
  ...more,
});

/**
 * The newest message is at the front of the list. With nothing sent the code is an empty string,
 * so the test fails at its own expectation and not with a type error here.
 */
const newestCode = () => site.sandbox.state.messages.sent[0]?.code ?? '';

test('a visitor signs up with puzzle and text message, each good for one account, and is signed in with the same key', async () => {
  const { sandbox } = site;
  sandbox.state.settings.loginPuzzle = 'slider';
  const visitor = new Visitor(sandbox);
  expect((await visitor.ask(SEND, phone)).code).toBe('0');
  // A second code for the same number straight after the first is refused, so the one sent first
  // stays the newest.
  expect((await visitor.ask(SEND, phone)).code).not.toBe('0');
  const phoneCode = newestCode();

  // Without a puzzle key the request is refused before the form is read, which leaves the phone
  // code unspent for later.
  expect((await visitor.ask(SAVE, form('wave1', { phoneCode }))).code).toBe('1');
  const wrong = { phoneCode: 'none', randomKey: await visitor.solvePuzzle('register') };
  expect((await visitor.ask(SAVE, form('wave1', wrong))).code).toBe('1');
  // The phone code is right this time, but the key in wrong was used up by the request before, so
  // the refusal comes from the puzzle.
  expect((await visitor.ask(SAVE, form('wave1', { ...wrong, phoneCode }))).code).toBe('1');
  const right = { phoneCode, randomKey: await visitor.solvePuzzle('register') };
  expect((await visitor.ask(SAVE, form('wave1', right))).code).toBe('0');
  // Another visitor signs in with the key that was spent on registering, which works because a
  // successful registration carries it over to the login.
  expect((await new Visitor(sandbox, 'new').signIn('wave1', 'secret12', right)).success).toBe(true);

  // Frees the number again. Otherwise the next form would be refused because the phone is in use,
  // and the spent code would not be tested.
  Object.assign(sandbox.state.members.named('wave1') ?? {}, { phone: undefined });
  const again = { phoneCode, randomKey: await visitor.solvePuzzle('register') };
  expect((await visitor.ask(SAVE, form('wave2', again))).code).toBe('1');
  expect(sandbox.state.members.named('wave2')).toBeUndefined();
});

test('a guest who signs up keeps the money under the new name', async () => {
  const guest = new Visitor(site.sandbox);
  // With text messages off the form may carry a phone without a code, as the one below does.
  site.sandbox.state.settings.textMessages = false;
  await guest.ask('/mobile-api/v5/registerOrigin/guestLogin');
  const randomKey = await guest.solvePuzzle('register');
  const upgrade = await guest.ask(
    '/mobile-api/v5/registerOrigin/guestToFormal',
    form('wave3', { randomKey }),
  );
  expect(upgrade.code).toBe('0');
  expect((await guest.signIn('wave3', 'secret12')).success).toBe(true);
  expect(site.sandbox.state.members.named('wave3')).toMatchObject({ guest: false, balance: 200_000 });
});

test('a forgotten password is set anew only behind the code to the bound phone', async () => {
  const visitor = new Visitor(site.sandbox);
  const ask = (call: string, fields: Record<string, string>) =>
    visitor.ask(`/mobile-api/v5/findPasswordOrigin/${call}`, fields);
  expect((await ask('findUserPhone', { username: 'newbie1' })).code).toBe('1526');
  const { data } = await ask('findUserPhone', { username: 'demo88' });
  expect(data.phone).toBe('138****8088');
  const fresh = { username: 'demo88', newPassword: 'fresh123' };
  expect((await ask('findLoginPassword', fresh)).code).toBe('1');
  await visitor.ask('/mobile-api/v5/origin/sendFindPasswordPhone', { encryptedId: data.encryptedId });
  expect((await ask('checkPhoneCode', { phone: data.phone, code: newestCode() })).code).toBe('0');
  // The code was checked for demo88, so it must not open the way to another user name.
  expect((await ask('findLoginPassword', { ...fresh, username: 'newbie1' })).code).toBe('1');
  expect((await ask('findLoginPassword', fresh)).code).toBe('0');
  // Without arguments the visitor tries demo88 with the old password.
  expect((await visitor.signIn()).success).toBe(false);
  expect((await visitor.signIn('demo88', 'fresh123')).success).toBe(true);
});

test('an account elsewhere that nobody is bound to signs up, and signs in from then on', async () => {
  const { sandbox } = site;
  sandbox.state.settings.loginPuzzle = 'slider';
  const visitor = new Visitor(sandbox);
  // The sign-in page carries the token inside its script, and the same token serves for the failed
  // login, the registration and the login after it.
  const page = await (await fetch(new URL('/social/?type=LMGoogleSocialLogin', sandbox.url))).text();
  const [, tpToken = ''] = /"id_token":"([^"]+)"/.exec(page) ?? [];
  const social = { tpType: '1', tpToken };
  const signIn = () => visitor.ask('/mobile-api/v5/passport/login', social);
  expect((await signIn()).abnormal).toEqual({ error: 401 });
  await visitor.ask(SEND, phone);
  const proof = { phoneCode: newestCode(), randomKey: await visitor.solvePuzzle('register') };
  // User name and password stay empty because the server makes up both for an account elsewhere.
  const saved = await visitor.ask(SAVE, { ...form('', proof), ...social, 'sysUser.password': '' });
  expect(saved.code).toBe('0');
  expect((await signIn()).username).toMatch(/^lm\d+$/);
});

/*
 * Checks the sandbox's sign-in from the side of a visitor who sends calls as the app does. The
 * tests follow what has to be used up or replaced along the way: puzzle keys, codes and the tokens
 * of a held sign-in. Each goes through the refusals first and ends with a sign-in that succeeds,
 * so the order of the calls matters.
 */
import { testSite, Visitor } from '../testing.ts';

const site = testSite();

test.each(['slider', 'words'] as const)(
  'a %s puzzle opens the sign-in once, and a wrong try ends it',
  async (kind) => {
    const { sandbox } = site;
    sandbox.state.settings.loginPuzzle = kind;
    const visitor = new Visitor(sandbox);
    expect((await visitor.signIn()).success).toBe(false);
    const { data, isOpenCaptcha } = await visitor.ask('/mobile-api/v5/captcha/init', { type: 'login' });
    expect({ isOpenCaptcha, type: data.captchaType }).toEqual({
      isOpenCaptcha: true,
      type: kind === 'words' ? '1' : '0',
    });

    // A string goes out as it is; other answers, such as a list of points, are sent as JSON.
    const check = (randomVal: unknown) =>
      visitor.ask('/mobile-api/v5/captcha/check', {
        randomKey: data.randomKey,
        randomVal: typeof randomVal === 'string' ? randomVal : JSON.stringify(randomVal),
      });
    const right = sandbox.state.puzzles.answerOf(data.randomKey);
    expect((await check('3')).data).toBe(false);
    // The right answer comes too late: the wrong try before it has already ended this puzzle.
    expect((await check(right)).data).toBe(false);

    const randomKey = await visitor.solvePuzzle('login');
    expect((await visitor.signIn('demo88', 'wrong', { randomKey })).success).toBe(false);
    // The key was spent along with the wrong password, so even the right password now needs a new
    // puzzle.
    expect((await visitor.signIn('demo88', 'demo8888', { randomKey })).success).toBe(false);
    const another = await visitor.solvePuzzle('login');
    expect((await visitor.signIn('demo88', 'demo8888', { randomKey: another })).success).toBe(true);
    // The app comes back by itself without one, from this phone only.
    expect((await visitor.signIn()).success).toBe(true);
    // The same name and password fail here because this phone has not been signed in on before.
    expect((await new Visitor(sandbox, 'phone-2').signIn()).success).toBe(false);
  },
);

test("an account held for its real name opens with the last refusal's token", async () => {
  const visitor = new Visitor(site.sandbox);
  const held = await visitor.signIn('named66', 'named6666');
  // The password was right and the answer counts as a success, but no session is opened until the
  // name is proved.
  expect(visitor.userToken).toBe('');
  const verify = (token: string, realName: string) =>
    visitor.ask('/mobile-api/v5/userInfoOrigin/verifyRealNameForApp', {
      'lm.token': token,
      tempPass: held.password,
      'search.playerAccount': held.username,
      'result.realName': realName,
    });
  const refusal = await verify(held.propMessages.token, '陈一帆');
  expect(refusal.success).toBe(false);
  // The name is right this time, but the wrong one before it replaced the token, so the first
  // token is worthless.
  expect((await verify(held.propMessages.token, '陈若帆')).success).toBe(false);
  expect(await verify(refusal.data.token, '陈若帆')).toMatchObject({ success: true, code: '' });
  expect((await visitor.ask('/mobile-api/v5/userInfoOrigin/getUserInfo')).data.user.username).toBe('named66');
});

test('an unusual sign-in needs the code and the real name; an old account its own puzzle', async () => {
  const visitor = new Visitor(site.sandbox);
  const { abnormal } = await visitor.signIn('away66', 'away6666');
  const fields = { token: abnormal.token, realName: '周望舒', aCaptcha: await visitor.readCode('code') };
  expect((await visitor.signIn('away66', 'away6666', { ...fields, aCaptcha: 'none' })).success).toBe(false);
  // The wrong code above led to a new token, so these fields fail although they were right when
  // they were collected. The answer brings the token that proof needs.
  const again = await visitor.signIn('away66', 'away6666', fields);
  const proof = { ...fields, token: again.abnormal.token, aCaptcha: await visitor.readCode('code') };
  expect((await visitor.signIn('away66', 'away6666', proof)).success).toBe(true);

  const old = await visitor.signIn('old66', 'old66666');
  expect(old.propMessages.import).toBeTruthy();
  // A puzzle solved for 'importPlayer' clears this hurdle; one solved for 'login' would not.
  const randomKey = await visitor.solvePuzzle('importPlayer');
  expect((await visitor.signIn('old66', 'old66666', { randomKey })).success).toBe(true);
});

/*
 * Checks when the container's setVerifyRealNameForApp starts a session, using a fake server that
 * answers with a body and a token header. Each case looks at the returned value, the stored token
 * and the follow-up request together.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { session } from '@/core/session';
import { LoginContainer } from './LoginContainer';

// The accepted case leaves a session behind, and the later cases expect no token.
afterEach(() => session.end());

// The second row is the subtle one: success is true, but the code '1' still keeps the session from
// starting.
it.each([
  ['accepted', { success: true }, true],
  ['accepted with a reservation', { success: true, code: '1' }, false],
  ['refused', { success: false, message: 'another name' }, false],
])('begins the session once the real name was %s', async (_, body, isLogin) => {
  // A pair, because the service asks for data and headers. The token is offered in all three
  // cases, so a null in the cache shows that it was ignored.
  const asked = fakeCatalogue({ security: { setVerifyRealNameForApp: [body, { usertoken: 'token-7' }] } });
  const { screen } = await mountContainer(LoginContainer, {});
  const answer = await act(() => screen().store.setVerifyRealNameForApp({}));
  expect(answer).toEqual(isLogin ? { ...body, sid: 'token-7' } : body);
  expect(await CacheTool.getData('userToken')).toBe(isLogin ? 'token-7' : null);
  expect(asked.includes('getActivityMsg')).toBe(isLogin);
});

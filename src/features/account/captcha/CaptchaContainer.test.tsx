import { act } from '@testing-library/react-native';
import { mountContainer } from '@/containers/mountContainer';
import { fakeCatalogue } from '@/store/fakeCatalogue';
import { CaptchaContainer } from './CaptchaContainer';

const puzzle = { code: '0', data: { randomKey: 'next' }, isOpenCaptcha: true };

it.each([
  ['was solved', { data: true }, ['check', 'passed'], 'success'],
  ['was not solved', { data: false, message: 'missed' }, ['check', 'new puzzle', 'missed'], undefined],
  ['got no answer', undefined, ['check'], undefined],
])('tells the form when the puzzle %s', async (_, check, expected, verifyResult) => {
  const seen: unknown[] = [];
  const note = (what: string, answer: unknown) => () => {
    seen.push(what);
    return answer;
  };
  fakeCatalogue({
    account: { setCaptchaCheck: note('check', check), getCaptchaInit: note('new puzzle', puzzle) },
  });
  const { screen, state } = await mountContainer(CaptchaContainer, { type: 'login' });
  const callbacks = {
    successCallback: () => void seen.push('passed'),
    failCallback: ({ message }: { message?: string }) => void seen.push(message),
  };
  await act(() => screen().store.handleCaptchaVerify({ param: {}, ...callbacks }));
  expect(seen).toEqual(expected);
  expect(state.getState().captchaReducer.verifyResult).toBe(verifyResult);
});

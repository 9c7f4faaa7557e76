/*
 * Checks what `handleCaptchaVerify` returns, which calls it makes and what it leaves in the store,
 * for a solved, a refused and an unanswered puzzle.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { CaptchaContainer } from './CaptchaContainer';

const puzzle = { code: '0', data: { randomKey: 'next' }, isOpenCaptcha: true };

// Each row gives the case, the server's answer to the check, the calls in their order, the outcome
// and the stored result. The refused row ends with undefined although "fail" was stored, because a
// new puzzle is fetched before the outcome comes.
it.each([
  ['was solved', { data: true }, ['check'], { kind: 'done' }, 'success'],
  [
    'was not solved',
    { data: false, message: 'missed' },
    ['check', 'new puzzle'],
    { kind: 'refused', message: 'missed' },
    undefined,
  ],
  ['got no answer', undefined, ['check'], { kind: 'noAnswer' }, undefined],
])('tells the form when the puzzle %s', async (_, check, asked, outcome, verifyResult) => {
  const seen: unknown[] = [];
  const note = (what: string, answer: unknown) => () => {
    seen.push(what);
    return answer;
  };
  fakeCatalogue({
    account: { setCaptchaCheck: note('check', check), getCaptchaInit: note('new puzzle', puzzle) },
  });
  const { screen, state } = await mountContainer(CaptchaContainer, { type: 'login' });
  const end = await act(() => screen().store.handleCaptchaVerify({ param: {} }));
  expect(end).toMatchObject(outcome);
  expect(seen).toEqual(asked);
  expect(state.getState().captchaReducer.verifyResult).toBe(verifyResult);
});

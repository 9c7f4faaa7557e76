/*
 * Runs the captcha as a member meets it, from the first request to the form being sent again, with
 * made-up server answers and a real store. `open` mounts a small host form and collects what the
 * captcha reports to it, and the tests compare those lists with what they expect. The puzzle
 * counter is shared by the tests, so `open` resets it before anything is asked.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { loadLanguage } from '@/core/i18n/i18n';
import { createReduxStore } from '@/store/createReduxStore';
import { BehaviourCaptcha } from './BehaviourCaptcha';
import type { CaptchaStatus } from './puzzle';
import { slideAnswer } from './puzzle';

// Drawn 295 points wide on the screen of the tests, which is 375 wide.
jest.mock('@/platform/window', () => ({ windowSize: () => ({ width: 375, height: 667 }) }));
/**
 * 590 pixels drawn 295 points wide make a scale of 0.5, so a tap at 10 means pixel 20.
 */
const words = { imageWidth: 590, imageHeight: 300, clickWordList: ['海', '月', '船'], checkNum: 3 };

let puzzles = 0;
/**
 * Returns a function, so that the counter moves with each request and every puzzle has a new key:
 * key1, then key2.
 */
const puzzle = (captchaType: string) => () => {
  puzzles += 1;
  return {
    code: '0',
    isOpenCaptcha: captchaType !== '2',
    data: { captchaType, randomKey: `key${puzzles}`, captchaData: words },
  };
};

/**
 * Holds `shown` itself, because the captcha closes its panel through the host.
 */
function Form({ onStatus, onSubmit }: { onStatus: (status: CaptchaStatus) => void; onSubmit: () => void }) {
  const [shown, setShown] = useState(true);
  return (
    <BehaviourCaptcha
      type="login"
      onGetStatus={onStatus}
      showModal={shown}
      setShowModal={setShown}
      setCallbackSubmit={onSubmit}
    />
  );
}

async function open(answers: Parameters<typeof fakeCatalogue>[0]) {
  puzzles = 0;
  const asked = fakeCatalogue(answers);
  const reports: CaptchaStatus[] = [];
  const submits: unknown[] = [];
  await render(
    <Provider store={createReduxStore()}>
      <Form onStatus={(status) => reports.push(status)} onSubmit={() => submits.push('again')} />
      <OverlayView />
    </Provider>,
  );
  // Lets the puzzle that was asked for on mount arrive and be drawn.
  await act(async () => {});
  return { asked, reports, submits };
}

const tap = (locationX: number, locationY: number) =>
  fireEvent(screen.getByRole('img'), 'responderGrant', { nativeEvent: { locationX, locationY } });
const wait = (time: number) => act(() => new Promise<void>((done) => setTimeout(done, time)));

beforeAll(() => loadLanguage('zh-CN'));

it('sends the taps in picture pixels and the form again once they are right', async () => {
  const sent: unknown[] = [];
  const { reports, submits } = await open({
    account: {
      getCaptchaInit: puzzle('1'),
      // The check is noted before it is counted, so the first answer is refused (1 > 1) and the
      // second passes (2 > 1).
      setCaptchaCheck: (check: unknown) => {
        sent.push(check);
        return { code: '0', data: sent.length > 1, message: '' };
      },
    },
  });
  // "close" comes first because no check is asked for until the server has answered.
  expect(reports).toEqual([
    { status: 'close', randomKey: '' },
    { status: '', randomKey: 'key1' },
  ]);

  const solve = async () => {
    await tap(10, 20.1);
    await tap(50, 50);
    await tap(100.2, 0.2);
    // A fourth tap is dropped, as `checkNum` is 3.
    await tap(7, 7);
    // Takes the second back; the third becomes the second.
    await fireEvent(screen.getByText('2'), 'pressIn');
    await fireEvent.press(screen.getByText('确认'));
    // The submit before this one sent nothing, with only two taps left, and it kept them; this tap
    // makes three.
    await tap(200, 100);
    await fireEvent.press(screen.getByText('确认'));
    await act(async () => {});
  };
  // Pixels are rounded up: 20.1 / 0.5 = 40.2 gives 41, 100.2 / 0.5 = 200.4 gives 201, and 0.2 /
  // 0.5 = 0.4 gives 1.
  const points = [
    { x: 20, y: 41 },
    { x: 201, y: 1 },
    { x: 400, y: 200 },
  ];
  await solve();
  expect(sent).toEqual([{ randomKey: 'key1', randomVal: points }]);
  expect(screen.queryByText('1')).toBeNull();
  await solve();
  expect(sent[1]).toEqual({ randomKey: 'key2', randomVal: points });
  // The refusal itself is not reported, since the status stays ""; only the new key is.
  expect(reports.slice(2)).toEqual([
    { status: '', randomKey: 'key2' },
    { status: 'success', randomKey: 'key2' },
  ]);
  // The form is asked to submit 1000 ms after the success, so not yet here, but within the wait of
  // 1050.
  expect(submits).toEqual([]);
  await wait(1050);
  expect(submits).toEqual(['again']);
  expect(screen.queryByText('确认')).toBeNull();
});

it.each([
  ['asks for no check', { getCaptchaInit: puzzle('2') }],
  ['gives no answer', {}],
])('lets the form through where the site %s', async (_, account) => {
  const { reports } = await open({ account });
  expect(reports.at(-1)?.status).toBe('close');
  expect(screen.queryByRole('dialog')).toBeNull();
});

it.each([
  [123.9, '123'],
  [0, '0'],
])('sends a slider at %d as "%s"', (value, text) => expect(slideAnswer(value)).toBe(text));

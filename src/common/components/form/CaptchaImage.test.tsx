/*
 * Runs `CaptchaImage` against two local servers: `line`, which is set as the current line and has
 * a session cookie, and `elsewhere`, which is neither. The first test holds answers back to bring
 * them in the wrong order, then lets a request fail. The second checks what a server outside the
 * line gets to see.
 */
import { startRecordingServer } from '@testing/recordingServer';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { loadLanguage } from '@/core/i18n/i18n';
import { setCurrent } from '@/core/line/currentLine';
import { cookies } from '@/platform/cookies';
import { CaptchaImage } from './CaptchaImage';

type Server = Awaited<ReturnType<typeof startRecordingServer>>;
let line: Server;
let elsewhere: Server;
const at = (server: Server, path: string) => `http://127.0.0.1:${server.port}${path}`;

// `shown` finds the picture by its Chinese label, so that language has to be there first.
beforeAll(() => loadLanguage('zh-CN'));

beforeEach(async () => {
  line = await startRecordingServer();
  elsewhere = await startRecordingServer();
  // The address connected to and the host name differ on purpose, so the test can see which of
  // them the request names.
  setCurrent({ currentIP: '127.0.0.1', currentHost: 'site.example', currentPreUrl: at(line, '/') }, true);
  await cookies.set({ name: 'SID', value: 'mine' }, at(line, '/'));
});
afterEach(() => Promise.all([line.stop(), elsewhere.stop()]));

/**
 * Real time for an answer to arrive and be drawn, inside `act` so that state changes are applied.
 * Needed where nothing should change and there is nothing to wait for.
 */
const pause = () => act(() => new Promise<void>((done) => setTimeout(done, 50)));
/**
 * Turns the picture's data URI back into the text that the server sent, or gives undefined while
 * no picture is drawn.
 */
const shown = () => {
  const [picture] = screen.queryAllByLabelText('验证码');
  return picture && Buffer.from(picture.props.source.uri.split(',')[1], 'base64').toString();
};

it('draws the code asked for last, keeps it over failures, and stays in the session', async () => {
  // Answers held back, by the number in the query: "/code.html?t=2" waits under "2" and sends "2"
  // as its picture, so the text tells which request is drawn.
  const waiting = new Map<string, () => void>();
  line.answer = (request, response) => {
    const asked = request.url?.split('=')[1] ?? '';
    response.setHeader('Content-Type', 'image/png');
    waiting.set(asked, () => response.end(asked));
  };
  const answer = async (asked: string) => {
    await waitFor(() => expect(waiting.has(asked)).toBe(true));
    await act(async () => {
      waiting.get(asked)?.();
    });
    await pause();
  };

  await render(<CaptchaImage uri={at(line, '/code.html?t=1')} />);
  expect(shown()).toBeUndefined();
  // The second request goes out while the first still waits. It is answered first, and the late
  // "1" must not replace "2".
  await screen.rerender(<CaptchaImage uri={at(line, '/code.html?t=2')} />);
  await answer('2');
  await waitFor(() => expect(shown()).toBe('2'));
  await answer('1');
  expect(shown()).toBe('2');
  expect(line.requests[0]?.headers).toMatchObject({ cookie: 'SID=mine', host: 'site.example', isrn: 'true' });

  line.answer = (_request, response) => response.writeHead(500).end('no');
  await screen.rerender(<CaptchaImage uri={at(line, '/code.html?t=3')} />);
  // Makes sure that the failing request has gone out; otherwise "2" would still show for want of a
  // request.
  await waitFor(() => expect(line.requests).toHaveLength(3));
  await pause();
  expect(shown()).toBe('2');
});

it('tells another server nothing of the session', async () => {
  await render(<CaptchaImage uri={at(elsewhere, '/code.png').replace('127.0.0.1', 'localhost')} />);
  await waitFor(() => expect(elsewhere.requests).toHaveLength(1));
  expect(elsewhere.requests[0]?.headers.cookie).toBeUndefined();
  expect(elsewhere.requests[0]?.headers.host).toContain('localhost');
});

/*
 * Follows calls from the containers down to the transport, then checks how refusals reach the
 * host's log-out handler. The tests work on module-wide state, `Global` and `infoSettings`, so
 * what one of them sets is still there when the next begins.
 */
import { startRecordingServer } from '@testing/recordingServer';
import type { Transport } from '@/core/http/types';
import { setConfigInfo } from '../boundary';
import { infoSettings } from '../infoSettings';
import { error, success } from '../infoUtils/answerHandlers';
import { Toast } from '../infoWidgetKit/Toast';
import { Global, setGlobal } from './Global';
import { InfoHttpService } from './InfoHttpService';
import { AnchorContainer, BrokeNewsContainer, ProgramContainer } from './infoContainers';

// Puts back the spies on console.warn and Toast.close. Plain assignments, such as the one to
// `_onHandleLoginOut`, are not undone by it.
afterEach(() => jest.restoreAllMocks());

test('calls leave by the host’s transport, to the line or to the live-streaming site', async () => {
  const sent: unknown[][] = [];
  // Makes a fake verb that records its arguments and resolves to undefined. The cache argument is
  // left out of the record, so the test doesn't bind it.
  const note =
    (verb: string) =>
    async (path: string, fields: unknown, options: unknown, _cache: unknown, isJson: unknown) => {
      sent.push([verb, path, fields, options, isJson]);
    };
  const httpServer = { ajaxGet: note('get'), ajaxPost: note('post'), _ajaxPost: note('own') } as never;
  setGlobal({ baseUrl: 'https://info.test', httpServer });
  const options = { opts: { headers: { Host: 'live.test' } } };
  await BrokeNewsContainer.store.getProfessorList({ pageNumber: 1 });
  await ProgramContainer.store.setLiked({ id: 7 });
  await AnchorContainer.store.liveLoginToken('http://live.test', { token: 'x' }, options);
  // The first two addresses start with `baseUrl`, the third with the host given in the call, and
  // only that one carries options. The last entry is the JSON flag: true for the like, false for
  // the other two.
  expect(sent).toEqual([
    ['post', 'https://info.test/info-api/professor/info', { pageNumber: 1 }, undefined, false],
    ['own', 'https://info.test/info-api/comment/like', { id: 7 }, undefined, true],
    ['own', 'http://live.test/api/user/app/passport/loginToken', { token: 'x' }, options, false],
  ]);
});

// `setLiked` goes out by `_ajaxPost`, as the test above shows, and the package's own service has
// none. The call resolves to undefined, so callers have to read answers with `?.`.
test('a call that the transport lacks fails without throwing', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  setGlobal({ httpServer: new InfoHttpService() });
  expect(await ProgramContainer.store.setLiked({ id: 7 })).toBeUndefined();
});

test('without a host’s transport the package asks in its own language, and in nobody’s name', async () => {
  const server = await startRecordingServer();
  const host = { host: {}, siteInfo: {} as never, themes: '', goLogin: () => {}, loginOut: () => {} };
  setConfigInfo({ ...host, lang: 'en-US', baseUrl: `http://127.0.0.1:${server.port}` });
  // The package's own transport isn't there at once after `setConfigInfo`, so the test looks again
  // every 10 ms; Jest's time limit ends the wait if it never comes.
  while (!Global.httpServer) await new Promise((done) => setTimeout(done, 10));
  await BrokeNewsContainer.store.getHerald();
  const [request] = server.requests;
  // Stopped before the checks, since a failing `expect` throws and would leave the server running.
  await server.stop();
  expect(request?.fields).toMatchObject({ locale: 'en_US' });
  expect(request?.headers).not.toHaveProperty('usertoken');
  expect(Global.httpServer as Partial<Transport>).not.toHaveProperty('_ajaxPost');
});

test('many refusals of one session end it once', () => {
  const ended: unknown[] = [];
  let over: (() => void) | undefined;
  // Keeps the latest `done`, so that the test itself decides when a log-out counts as finished.
  infoSettings._onHandleLoginOut = (code, done) => {
    ended.push(code);
    over = done;
  };
  jest.spyOn(Toast, 'close').mockReturnValue();
  const failure = (status: number) => ({ err: { url: '', response: { status, data: '' } } });
  error(failure(600));
  error(failure(606));
  over?.();
  error(failure(606));
  success({ res: { url: '', status: 200, data: { code: '1005' } } });
  success({ res: { url: '', status: 200, data: { code: 1005 } } });
  // Five refusals go in and three reports come out: 606 is sent twice and reported once, and
  // '1005' and 1005 together give one entry.
  expect(ended).toEqual([600, 606, '1005']);
});

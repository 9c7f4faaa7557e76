import type { ServerResponse } from 'node:http';
import { startRecordingServer } from '@testing/recordingServer';
import { waitFor } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { cookies } from '@/platform/cookies';
import { beginSession, letIn, logoutCallback } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { refused } from '@/store/outcome';
import { errorHanding, successHanding } from './responseHandlers';
import { endSession } from './sessionEnd';

const service = new HttpCorvoService();
const store = createReduxStore();
const isIn = () => store.getState().user.isLogin;
let server: Awaited<ReturnType<typeof startRecordingServer>>;
/** The report of an end, which the site has not answered yet. */
let report: ServerResponse | undefined;

beforeEach(async () => {
  runtime.CurrentStore = store;
  report = undefined;
  jest.spyOn(navigation, 'push').mockReturnValue();
  jest.spyOn(AppToast, 'close').mockReturnValue();
  server = await startRecordingServer();
  server.answer = (request, response) => {
    if (request.url?.includes('/errors/606')) report = response;
    else if (request.url?.includes('/elsewhere')) response.writeHead(606).end();
    else if (request.url?.includes('/reported')) response.end('{"code":"1005"}');
    else response.setHeader('Set-Cookie', 'SID=s-1; Path=/').end('{"code":"0"}');
  };
  service.setOptions({ successHandling: successHanding, errorHandling: errorHanding });
  await service.setBaseUrl({ http: `http://127.0.0.1:${server.port}` }, null);
  await service.ajaxPost('/hello');
  store.dispatch(beginSession('T1'));
  store.dispatch(letIn({}));
});
afterEach(async () => {
  store.dispatch(logoutCallback());
  await server.stop();
});

it.each(['/elsewhere', '/reported'])(
  'ends the session at once after %s, though the site is long in taking its report',
  async (path) => {
    await service.ajaxPost(path);
    await waitFor(() => expect(report).toBeDefined());
    expect(isIn()).toBe(false);
    expect(await cookies.get('SID')).toBeUndefined();
    expect(server.requests.at(-1)?.headers).toMatchObject({ usertoken: 'T1', cookie: 'SID=s-1' });
  },
);

it('is over for whatever waits for an answer as soon as anybody hears of it', async () => {
  const isStillHere = session.mark();
  const heard: boolean[] = [];
  const stop = appEvents.on('rn_login_out', () => heard.push(isStillHere()));
  await service.ajaxPost('/elsewhere');
  await waitFor(() => expect(report).toBeDefined());
  stop();
  expect(heard).toEqual([false]);
});

it('ends a session once when two answers say so while the device is storing something', async () => {
  const heard = jest.fn();
  const stop = appEvents.on('rn_login_out', heard);
  const request = { url: '/news', userToken: 'T1' };
  void CacheTool.set('lang', 'zh-CN');
  const ends = await Promise.all([endSession('known', { request }), endSession('known', { request })]);
  stop();
  expect(ends).toEqual([true, false]);
  expect(heard).toHaveBeenCalledTimes(1);
});

it('says once to whoever presses a button why their session has ended', async () => {
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  const notice = jest.spyOn(AppToast, 'notice').mockImplementation();
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  await createStep()(async () => refused((await service.ajaxPost('/reported')) ?? {}));
  await waitFor(() => expect(notice).toHaveBeenCalledTimes(1));
  expect(error).not.toHaveBeenCalled();
});

it('says nothing over the sign-in of what the site then refuses to the member who has left', async () => {
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  server.answer = (_, response) => {
    store.dispatch(logoutCallback());
    response.end('{"code":"1001","message":"signed out"}');
  };
  expect(await createStep()(() => service.ajaxPost('/order'))).toBeUndefined();
  expect(error).not.toHaveBeenCalled();
});

it.each([600, 606])(
  'tells a visitor at the sign-in why the site refuses them with status %s',
  async (status) => {
    const error = jest.spyOn(AppToast, 'error').mockReturnValue();
    jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
    store.dispatch(logoutCallback());
    server.answer = (_, response) => response.writeHead(status).end('{"message":"not from here"}');
    await createStep()(() => service.ajaxPost('/sign-in'));
    await waitFor(() => expect(error).toHaveBeenCalledTimes(1));
    expect(error.mock.calls[0]?.[0]).toBe('not from here');
  },
);

it('keeps what a late answer to the report brings from whoever has signed in since', async () => {
  await service.ajaxPost('/elsewhere');
  await waitFor(() => expect(report).toBeDefined());
  await service.ajaxPost('/sign-in');
  store.dispatch(beginSession('T2'));
  store.dispatch(letIn({}));
  report?.setHeader('Set-Cookie', 'SID=nobody; Path=/').end('{"success":true}');
  await new Promise((done) => setTimeout(done, 100));
  expect(await cookies.get('SID')).toBe('s-1');
  expect(isIn()).toBe(true);
});

import { fakeCatalogue } from '@testing/fakeCatalogue';
import type { ReactElement } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { openLoginAfresh } from '@/core/navigation/entrance';
import { navigation } from '@/core/navigation/navigation';
import { AppToast, type ToastViewProps } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { beginSession, letIn } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { errorHanding, successHanding } from './responseHandlers';

jest.mock('@/core/navigation/entrance', () => ({ openLoginAfresh: jest.fn() }));

const texts = () =>
  overlayHost.entries().map(({ view }) => (view as ReactElement<ToastViewProps>).props.content);
const URL = 'http://line/mobile-api/v5/origin/mainIndex.html';
const openErrorPage = jest.spyOn(navigation, 'openErrorPage').mockReturnValue();

const fail = (status?: number, data: unknown = { message: 'told' }, userToken?: string) =>
  errorHanding({
    err: { url: URL, userToken, response: status ? { status, data } : undefined },
    router: null,
  });
const answer = (code: string, { url = URL, userToken = 'T1' } = {}) =>
  successHanding({ res: { url, userToken, status: 200, data: { code, message: 'told' } }, router: null });

let store = createReduxStore();
const isIn = () => store.getState().user.isLogin;

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
beforeEach(() => {
  jest.useFakeTimers();
  store = createReduxStore();
  runtime.CurrentStore = store;
  store.dispatch(beginSession('T1'));
  store.dispatch(letIn({}));
  fakeCatalogue({});
});
afterEach(async () => {
  overlayHost.clear();
  await jest.runOnlyPendingTimersAsync();
  jest.useRealTimers();
  jest.mocked(openLoginAfresh).mockClear();
  openErrorPage.mockClear();
});

it.each([
  ['no answer', undefined, undefined, '非常抱歉，加载超时了，请返回上一页或刷新重试'],
  ['a status with a text of its own', 500, { message: 'told' }, '服务异常'],
  ['401, which has no page', 401, { message: 'told' }, 'told'],
  ["the server's message as a record", 608, { message: 'told' }, 'told'],
  ["the server's message as text", 608, '{"message":"told"}', 'told'],
  ['a page instead of a message', 608, '<html>', '操作失败'],
  ['503', 503, { message: 'told' }, undefined],
])('tells the member in place of the veil: %s', async (_, status, data, text) => {
  AppToast.loading();
  await fail(status, data);
  await jest.advanceTimersByTimeAsync(300);
  expect(texts()).toEqual([text ?? '']);
});

it('opens the site’s own pages for a closed region and for maintenance', async () => {
  await fail(605);
  await fail(607);
  expect(openErrorPage.mock.calls).toEqual([['error605'], ['error607']]);
  expect(texts()).toEqual([]);
});

it('ends the session once for answers that were under way together, and again in the next one', async () => {
  await Promise.all([
    fail(606, { message: 'told' }, 'T1'),
    answer('1001'),
    answer('1005'),
    fail(600, {}, 'T1'),
  ]);
  expect(openLoginAfresh).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(300);
  expect(isIn()).toBe(false);
  expect(texts()).toEqual(['told']);

  store.dispatch(beginSession('T2'));
  store.dispatch(letIn({}));
  await answer('1001', { userToken: 'T2' });
  expect(isIn()).toBe(false);
  expect(openLoginAfresh).toHaveBeenCalledTimes(2);
});

it('leaves nothing of the member’s open on a site that gives no tokens either', async () => {
  store.dispatch(beginSession(undefined));
  store.dispatch(letIn({}));
  await fail(600);
  expect(isIn()).toBe(false);
  expect(openLoginAfresh).toHaveBeenCalledTimes(1);
});

it('lets an answer to an earlier session end nothing', async () => {
  await CacheTool.set('userToken', 'T2');
  await answer('1001', { userToken: 'T1' });
  await fail(600, {}, 'T1');
  expect(isIn()).toBe(true);
  expect(openLoginAfresh).not.toHaveBeenCalled();
});

it.each([
  ['leaves a reader of sports information where they are', false],
  ['leaves nothing of the member’s open where their lock goes with the session', true],
])('%s', async (_, isLocked) => {
  if (isLocked) overlayHost.add(null, undefined, 'lock');
  await answer('600', { url: 'http://line/info-api/comment/publish.html' });
  expect(isIn()).toBe(false);
  expect(openLoginAfresh).toHaveBeenCalledTimes(Number(isLocked));
});

import { startRecordingServer } from '@testing/recordingServer';
import { HttpApiMap } from '@/api/HttpApiMap';
import { createStep } from '@/core/createStep';
import { failures } from '@/core/http/failures';
import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '@/store/createReduxStore';
import { errorHanding, successHanding } from './responseHandlers';

const service = new HttpCorvoService();
let server: Awaited<ReturnType<typeof startRecordingServer>>;

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
  runtime.CurrentStore = createReduxStore();
  server = await startRecordingServer();
  service.setOptions({ successHandling: successHanding, errorHandling: errorHanding });
  await service.setBaseUrl({ http: `http://127.0.0.1:${server.port}` }, null);
});
afterAll(() => server.stop());

it.each([
  ['an empty answer', 200, '', '服务异常'],
  ['nothing', 200, 'null', '服务异常'],
  ['another kind of yes', 201, '{"code":"0"}', '服务异常'],
  ['no content', 204, '', '服务异常'],
  ['that it is busy', 503, '', '服务异常'],
  ['a fault', 500, '', '服务异常'],
  ['a status with a message', 608, '{"message":"慢一点"}', '慢一点'],
  ['a refusal', 200, '{"code":"7","message":"余额不足"}', '余额不足'],
  ['a refusal without words', 200, '{"code":"7"}', '操作失败'],
])('whoever presses a button reads once what came of it when the site answers with %s', async (...row) => {
  const [, status, body, text] = row;
  server.answer = (_request, response) => response.writeHead(status).end(body);
  const texts: string[] = [];
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  jest.spyOn(AppToast, 'error').mockImplementation((shown) => void texts.push(shown));
  expect(await createStep()(() => service.ajaxPost('/press'))).toBeUndefined();
  expect(texts).toEqual([text]);

  texts.length = 0;
  await service.ajaxPost('/unguarded');
  expect(texts).toEqual([500, 608].includes(status) ? [text] : []);
  texts.length = 0;
  await service.ajaxPost('/background', {}, { isBackground: true });
  expect(texts).toEqual([]);
});

it('says nothing of other lost answers while a notice tells of one', async () => {
  server.answer = (request) => request.socket.destroy();
  const texts: string[] = [];
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  jest.spyOn(AppToast, 'error').mockImplementation((shown) => void texts.push(shown));
  const end = failures.tellLoss();
  await createStep()(() => service.ajaxPost('/list'));
  expect(texts).toEqual([]);
  end();
  await service.ajaxPost('/list');
  expect(texts).toHaveLength(1);
});

it.each([
  ['nothing at all', undefined, '', ''],
  ['a gateway that lost the answer', 504, '', ''],
  ['another, with a text of ours', 502, '<html>', ''],
  ["a server's own fault", 500, '{"message":"Internal Server Error"}', ''],
  ['a gateway that lets it through no more', 403, '', ''],
  ['that it has had this already', 608, '{"message":"重复请求"}', '重复请求'],
  ['that it is busy', 503, '{"code":"503","message":"订单未提交"}', '订单未提交'],
  ['a yes without a word', 200, '', ''],
])('what moves money leaves it to its caller to say so when the site answers with %s', async (...row) => {
  const [, status, body, words] = row;
  server.answer = (request, response) =>
    status ? response.writeHead(status).end(body) : request.socket.destroy();
  const texts: string[] = [];
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  jest.spyOn(AppToast, 'error').mockImplementation((shown) => void texts.push(shown));
  await HttpApiMap.deposit.setSubmitWithdraw();
  expect([texts, failures.wordsOnMove()]).toEqual([[], words]);
});

import { fakeCatalogue } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import type { CallOptions } from '@/core/http/types';
import { startTranslations } from '@/core/i18n/i18n';
import { Service } from '@/core/line/Service';
import { runtime } from '@/core/runtime';
import { siteConfig } from '@/core/siteConfig';
import { settings } from '@/platform/settings';
import { type StartUpView, StartUpWorker } from './StartUpWorker';

jest.mock('@/core/siteConfig', () => ({ siteConfig: jest.fn() }));

const debugSite = { isLocalhost: 'true' };
const MINUTE = 60_000;

/** The start on a screen of which a test sees what it shows and where it leads. */
function startUp(more: Partial<ConstructorParameters<typeof StartUpWorker>[0]> = {}) {
  const screen = { view: undefined as StartUpView | undefined, replace: jest.fn() };
  const worker = new StartUpWorker({
    onChange: (view) => {
      screen.view = view;
    },
    getFetchFn: async () => false,
    loadMain: async () => undefined,
    replace: screen.replace,
    isShown: () => true,
    ...more,
  });
  return { worker, screen };
}

beforeAll(() => startTranslations('zh-CN'));
beforeEach(() => {
  jest.mocked(siteConfig).mockResolvedValue(debugSite);
});
afterEach(() => jest.useRealTimers());

it('asks a line that has no cookie yet for a session, whatever id another line gave', async () => {
  await CacheTool.set('sid', 'of another line');
  const getHttpCookie = jest.fn(async () => undefined);
  fakeCatalogue({ account: { getHttpCookie } });
  await startUp().worker.start();
  await new Promise(setImmediate);
  expect(getHttpCookie).toHaveBeenCalled();
  expect(await CacheTool.getData('sid')).toBeNull();
});

it('gives a very slow site its time once the member tries again', async () => {
  jest.useFakeTimers();
  fakeCatalogue({});
  const answersIn = 20_000;
  const getFetchFn = async ({ opts }: CallOptions) => {
    const patience = Number(opts?.timeout);
    await new Promise((done) => setTimeout(done, Math.min(answersIn, patience)));
    return answersIn < patience;
  };
  const { worker, screen } = startUp({ getFetchFn });
  void worker.start();
  await jest.advanceTimersByTimeAsync(answersIn / 2);
  expect(screen.view?.error?.title).toBe('网络连接失败');
  void worker.retry();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(screen.replace.mock.calls).toEqual([['main']]);
});

it('tells of code that keeps the member waiting, and still opens the app when it comes', async () => {
  jest.useFakeTimers();
  fakeCatalogue({});
  let arrive = () => {};
  const code = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const { worker, screen } = startUp({ getFetchFn: async () => true, loadMain: () => code });
  void worker.start();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(screen.view?.error?.title).toBe('网络连接失败');
  expect(screen.replace).not.toHaveBeenCalled();
  arrive();
  await jest.advanceTimersByTimeAsync(0);
  expect(screen.replace.mock.calls).toEqual([['main']]);
});

it('forgets a list of lines of which none has led to the site', async () => {
  jest.useFakeTimers();
  fakeCatalogue({});
  jest.mocked(siteConfig).mockResolvedValue({ code: 'site', s: 'key' });
  settings.lineListHosts = ['list.example'];
  const answers: Record<string, unknown> = {
    'line.html': { ips: ['10.0.0.1', '10.0.0.2'], domain: 'site.example' },
    '10.0.0.1:8787': 'ok',
  };
  runtime.CurrentService = new Service();
  jest.spyOn(runtime.CurrentService, 'send').mockImplementation(async (address) => {
    const [, data] = Object.entries(answers).find(([part]) => address.includes(part)) ?? [];
    if (!data) throw new Error('refused');
    return { status: 200, headers: {}, data };
  });
  const { worker, screen } = startUp();
  void worker.start();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(screen.view?.error?.title).toBe('网络连接失败');
  expect(await CacheTool.getData('per_urlsCache')).toBeNull();
});

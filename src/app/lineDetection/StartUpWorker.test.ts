import { CacheTool } from '@/core/cache/CacheTool';
import { siteConfig } from '@/core/siteConfig';
import { fakeCatalogue } from '@/store/fakeCatalogue';
import { StartUpWorker } from './StartUpWorker';

jest.mock('@/core/siteConfig', () => ({ siteConfig: jest.fn() }));

it('asks a line that has no cookie yet for a session, whatever id another line gave', async () => {
  jest.mocked(siteConfig).mockResolvedValue({ isLocalhost: 'true' });
  await CacheTool.set('sid', 'of another line');
  const getHttpCookie = jest.fn(async () => undefined);
  fakeCatalogue({ account: { getHttpCookie } });
  const worker = new StartUpWorker({
    onChange: () => undefined,
    getFetchFn: async () => false,
    loadMain: async () => undefined,
    replace: () => undefined,
    isShown: () => true,
  });
  await worker.start();
  await new Promise(setImmediate);
  expect(getHttpCookie).toHaveBeenCalledTimes(1);
  expect(await CacheTool.getData('sid')).toBeNull();
});

import { loadLanguage } from '@/core/i18n/i18n';
import { loadMain } from './loadMain';

jest.mock('./MainScreen', () => ({ __esModule: true, default: 'main' }));
jest.mock('@/core/i18n/i18n', () => ({ i18n: { language: 'zh-CN' }, loadLanguage: jest.fn() }));

it.each([
  ['keep the app waiting', () => new Promise<void>(() => {})],
  ['cannot be had', () => Promise.reject(new Error('no network'))],
])('opens the main stack without texts that %s', async (_case, load) => {
  jest.useFakeTimers();
  jest.mocked(loadLanguage).mockImplementation(load);
  const main = loadMain();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await main).toMatchObject({ default: 'main' });
});

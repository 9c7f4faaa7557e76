import type { languagePacks } from '@/i18n/packs';

type I18n = typeof import('./i18n');

/** Each test gets translations that nobody has started, with the languages that it has asked for so far. */
function fresh(): I18n & { asked: string[] } {
  jest.resetModules();
  const asked: string[] = [];
  const packs: typeof languagePacks = require('@/i18n/packs').languagePacks;
  for (const [code, loader] of Object.entries(packs)) {
    const noting = (part: 'startUp' | 'whole') => () => {
      asked.push(`${code} ${part}`);
      return loader[part]();
    };
    packs[code] = { startUp: noting('startUp'), whole: noting('whole') };
  }
  return { ...require('./i18n'), asked };
}

async function speaking(language: string) {
  const translations = fresh();
  await translations.startTranslations(language);
  await translations.loadLanguage(language);
  return translations;
}

test('the start loads its own few texts; the rest follows for the language in use and for Chinese', async () => {
  const { startTranslations, loadLanguage, t, asked } = fresh();
  await startTranslations('zh-CN');
  expect(t('view.local.lineDetection.retry')).toBe('点击重试');
  expect(t('view.local.common.confirm')).toBe('view.local.common.confirm');
  expect(asked).toEqual(['zh-CN startUp']);

  await loadLanguage('en-US');
  expect(t('view.local.common.confirm')).toBe('确认');
  expect(asked).toEqual(['zh-CN startUp', 'en-US whole', 'zh-CN whole']);
});

test('a text comes in the language in use, else in Chinese, else the key says what is missing', async () => {
  const { t, lookUp, setLanguage } = await speaking('en-US');
  expect(t('view.local.common.confirm')).toBe('Confirm');
  expect(t('view.local.home.rightSidebar.guestPlayer')).toBe('游客');
  expect(lookUp('view.local.error.309.errorToast')).toBe('无法访问此应用，找不到服务器或DNS地址');
  expect(t('view.local.home.switchLang')).toBe('Do you want to switch language into Hindi？');
  for (const key of ['view.local.common.confirm.title', 'view.local.common', 'view.local.home.length', '']) {
    expect(lookUp(key)).toBe(key);
  }

  setLanguage('zh-CN');
  expect(t('view.local.common.confirm')).toBe('确认');
  expect(t('view.local.home.switchLang')).toBe('view.local.home.switchLang');
});

test('the translator that screens are handed speaks the language in use', async () => {
  const { i18n, setLanguage } = await speaking('en-US');
  expect(i18n.t('view.local.common.confirm')).toBe('Confirm');
  expect(i18n.t('view.local.common.wakeUp.needInstallApp')('alipay')).toBe('Please install alipay');
  setLanguage('zh-CN');
  expect(i18n.t('view.local.common.confirm')).toBe('确认');
});

test('a builder comes back uncalled, and an empty text stays empty', async () => {
  const { t } = await speaking('en-US');
  expect(t('view.local.common.wakeUp.needInstallApp')('alipay')).toBe('Please install alipay');
  expect(t('view.local.common.gameSourceNeedCodepushUpdate')('17.00KB')).toBe(
    '游戏资源包更新，本次下载 17.00KB，\n建议您在WiFi环境下更新。',
  );
  expect(t('view.container.electronicGames.sports')).toBe('');
});

test('a misspelt key and a forgotten value do not compile', async () => {
  const { t } = await speaking('zh-CN');
  // @ts-expect-error
  t('view.local.common.confrim');
  // @ts-expect-error
  t('view.local.common.wakeUp.needInstallApp')();
  expect(t('view.local.vip.privilege.10')).toBe('马上申领');
});

test('a second start, after a crash, keeps all texts', async () => {
  const { startTranslations, t } = await speaking('zh-CN');
  await startTranslations('en-US');
  expect(t('view.local.common.confirm')).toBe('确认');
});

test('a language that did not arrive is asked for again, and the app starts without it', async () => {
  const { startTranslations, loadLanguage, t } = fresh();
  const packs: typeof languagePacks = require('@/i18n/packs').languagePacks;
  const there = packs['en-US'];
  if (!there) throw new Error('English is missing');
  const offline = () => Promise.reject(new Error('offline'));
  packs['en-US'] = { startUp: offline, whole: offline };
  await startTranslations('en-US');
  expect(t('view.local.lineDetection.retry')).toBe('点击重试');
  await expect(loadLanguage('en-US')).rejects.toThrow('offline');

  packs['en-US'] = there;
  await loadLanguage('en-US');
  expect(t('view.local.lineDetection.retry')).toBe('Please click and try again');
});

test('whoever shows texts hears that they have changed', async () => {
  const { loadLanguage, setLanguage, onTextsChange, textsEdition } = fresh();
  const seen: number[] = [];
  const stop = onTextsChange(() => seen.push(textsEdition()));
  await loadLanguage('zh-CN');
  setLanguage('en-US');
  setLanguage('en-US');
  stop();
  setLanguage('zh-CN');
  expect(seen).toEqual([1, 2]);
});

test('a key that was looked up before costs less than a microsecond', async () => {
  const { t } = await speaking('en-US');
  const rounds = 20_000;
  t('view.local.deposit.withdrawal.WithdrawalCountedList.auditMsg');
  // The best of several runs: a busy machine breaks in on some.
  const costs = Array.from({ length: 10 }, () => {
    const start = performance.now();
    for (let n = 0; n < rounds; n += 1) t('view.local.deposit.withdrawal.WithdrawalCountedList.auditMsg');
    return ((performance.now() - start) / rounds) * 1000;
  });
  expect(Math.min(...costs)).toBeLessThan(1);
});

import { languagePacks } from './packs';

type Builder = (...values: string[]) => string | string[];
type Texts = Map<string, string | Builder>;

const textsOf = (tree: object, path = ''): [string, string | Builder][] =>
  Object.entries(tree).flatMap(([name, entry]) =>
    typeof entry === 'object' ? textsOf(entry, `${path}${name}.`) : [[path + name, entry]],
  );

async function load(language: string): Promise<Texts> {
  const pack = await languagePacks[language]?.whole();
  return new Map(textsOf({ ...pack?.local, container: pack?.container, info: pack?.info }));
}

const shown = (entry: string | Builder): string =>
  typeof entry === 'string' ? entry : [entry(...Array(entry.length).fill(''))].flat().join('\n');

const under = (path: string, names: string): string[] => names.split(' ').map((name) => `${path}.${name}`);

/** What zh-CN holds of each area: count a new text here. One lost by accident shows. */
const sizes = {
  bettingRecord: 20,
  customerService: 13,
  common: 74,
  deposit: 332,
  enterGame: 15,
  error: 29,
  forgotPassword: 22,
  game: 15,
  gesture: 22,
  helpCenter: 2,
  home: 138,
  inbox: 30,
  mineFavorites: 11,
  minePage: 84,
  mySharePage: 28,
  nationalPromotion: 114,
  promotion: 114,
  redPacket: 13,
  registerPage: 84,
  securityCenter: 145,
  settingPage: 15,
  systemAnnouncement: 17,
  tourist: 28,
  transactionRecord: 52,
  vip: 28,
  lineDetection: 20,
  rebate: 27,
  container: 190,
  info: 113,
};

/** Where a language differs from zh-CN on purpose. */
const differences: Record<string, { lacks: string[]; adds: string[] }> = {
  'en-US': {
    lacks: [
      'bettingRecord.diamond',
      ...under(
        'common',
        'update newVersionUpdated gameSourceNeedCodepushUpdate gameSourceNeedCodepushUpdated guestModel',
      ),
      'container.securityCenter.pleaseOtherBank',
      ...under(
        'deposit.deposit',
        'myvelqa mydrusk velqa drusk velqaMoney velqaAddress buyVelqa buyDrusk diamondAmount',
      ),
      'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
      ...under('deposit.fund', 'liveStreamBalance myWallet'),
      ...under('deposit.withdrawal.walletInfo', 'liveStreamIntoWallet check'),
      ...under('deposit.bindBank.formList', 'otherBank pleaseOtherBank enterBankCode bankCode'),
      'deposit.depositCenterContainer.velqaBalanceNotEnough',
      ...under('error', '309.errorToast 310.errorToast'),
      'game.alreadyLoaded',
      ...under('home', 'game licensePlateReminder sponsor tutorial rightSidebar.guestPlayer'),
      ...under('home.loginPage', 'facebook google zalo'),
      ...under('home.sign', 'signReword tomorrowSign'),
      ...under('lineDetection', 'checkedLoading loading guestEnter formalAccount'),
      ...under('minePage', 'appVersion everyDaySignGetMoney'),
      ...under('promotion.promotions.typeDecs', 'firstDeposit secondDeposit thirdDeposit'),
      ...under('promotion.bindJackpotApply', 'PleaseEnterAMobileNumber EnterPhoneNo'),
      'registerPage.starRemind',
      'transactionRecord.wallet',
      ...under('info.brokeNews', 'baseOnContest baseOnBrokenews allGods end keepBet'),
      ...under('info.common', 'checkPlan hot infoDetail person'),
      ...under('info.professor', 'follow noMoreProfessor'),
      'info.program.pleaseSpeak',
      'info.schedule.scheduleFilter',
    ],
    adds: [
      ...under('container.allPersonRecommendV2', 'reward referralBonuses'),
      ...under('home', 'remain switch switchLang switchText remainText questionText'),
      ...under('home.leftSidebar', 'deposit fund withdrawal preferential vip my sorryLoadTimedOut'),
      ...under('home.leftSidebar', 'pleaseClickRetry retry requestParameterError requestedAddressNotExist'),
      ...under('home.leftSidebar', 'serviceExceptions connectionException connectionTimeout'),
      ...under('home.leftSidebar', 'returnOldVersion licensePlateReminder'),
      'securityCenter.usdtProtocol',
      'info.program.letMeSayAFewWords',
    ],
  },
};

const chinese = load('zh-CN');
const others = Object.keys(languagePacks).filter((language) => language !== 'zh-CN');

test('zh-CN holds every text', async () => {
  const found: Record<string, number> = {};
  for (const key of (await chinese).keys()) {
    const area = key.slice(0, key.indexOf('.'));
    found[area] = (found[area] ?? 0) + 1;
  }
  expect(found).toEqual(sizes);
});

test.each(others)('%s lacks and adds only what it should', async (language) => {
  const [model, texts] = [await chinese, await load(language)];
  expect({
    lacks: [...model.keys()].filter((key) => !texts.has(key)).sort(),
    adds: [...texts.keys()].filter((key) => !model.has(key)).sort(),
  }).toEqual({
    lacks: differences[language]?.lacks.sort(),
    adds: differences[language]?.adds.sort(),
  });
});

test.each(others)(
  '%s has builders where zh-CN has them, for as many values, and no empty texts',
  async (language) => {
    const model = await chinese;
    const kind = (entry?: string | Builder) =>
      typeof entry === 'function' ? `builder of ${entry.length}` : entry === '' ? 'empty' : 'text';
    const odd = [...(await load(language))].filter(
      ([key, entry]) =>
        model.has(key) &&
        kind(entry) !== kind(model.get(key)) &&
        !(kind(model.get(key)) === 'empty' && entry),
    );
    expect(odd.map(([key]) => key)).toEqual([]);
  },
);

test('en-US has no stray Chinese', async () => {
  const stray = [...(await load('en-US'))].filter(([, entry]) => /\p{Script=Han}/u.test(shown(entry)));
  expect(stray).toEqual([]);
});

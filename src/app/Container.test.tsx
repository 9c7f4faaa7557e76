/*
 * Checks which API call, with which arguments, stands behind the functions that containers put
 * into their screens' stores. Before each test every function in HttpApiMap is replaced by a spy
 * that notes its dotted name and arguments in a shared list and answers with a refusal. A test
 * mounts a container, calls one store function and compares the first noted call with a table. A
 * separate test loads the registry afresh to prove that its containers load lazily.
 */
import { expectedServices } from '@testing/expectedServices';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { ScreenContainer } from '@/containers/createContainer';
import { Container } from './Container';

type Service = (...given: unknown[]) => Promise<unknown>;

/**
 * The containers differ in their props and services; this one loose shape lets the tests pick them
 * and call their services by name.
 */
type Untyped = ScreenContainer<Record<string, Service>, unknown, unknown, object>;

const containers = Container as unknown as Record<string, Untyped>;
/** What the parents of some screens pass. */
const FROM_PARENT = { type: 'login', index: 0, apiId: 1, apiTypeId: 2 };
/**
 * The provider numbers differ from those in FROM_PARENT, so an expected call shows its source: 7
 * and 3 come from the argument, 1 and 2 from the parent's props.
 */
const GIVEN = { gameLink: '/game/7', apiId: 7, apiTypeId: 3 };

/**
 * Shared by all spies. It is replaced before each service call, so a test must use the list that
 * its own call returned.
 */
let asked: unknown[][] = [];

/** Every call of the catalogue notes itself and gets a refusal. */
function watch(group: object, prefix = ''): void {
  // Groups can be nested: the prefix grows by one name and a dot per level, so `getGameTag` inside
  // `origin` is noted as "origin.getGameTag".
  for (const [name, entry] of Object.entries(group)) {
    if (typeof entry !== 'function') watch(entry, `${prefix}${name}.`);
    else {
      jest.spyOn(group as Record<string, () => unknown>, name).mockImplementation(async (...given) => {
        asked.push([prefix + name, ...given]);
        return { code: '9' };
      });
    }
  }
}

/** Gives a way to call what a container has put into its screen's store. */
async function storeOf(name: string) {
  const { screen } = await mountContainer(containers[name] as Untyped, FROM_PARENT);
  return async (service: string, ...given: unknown[]) => {
    // Mounting may already have asked the server; emptying the list here keeps those calls out of
    // the result.
    asked = [];
    // A service that the store lacks is skipped without an error. The list then stays empty, and
    // the comparison with the expected method fails.
    await act(() => screen().store[service]?.(...given));
    return asked;
  };
}

beforeEach(() => watch(HttpApiMap));

test('the registry loads a container when it is read, and has all 61', () => {
  // A private module registry makes the file run anew here, although the import above has already
  // loaded it. The fake createContainer counts how many containers are really built.
  jest.isolateModules(() => {
    const createContainer = jest.fn(() => () => null);
    jest.doMock('@/containers/createContainer', () => ({ createContainer }));
    const registry = (require('./Container') as typeof import('./Container')).Container;
    expect(createContainer).not.toHaveBeenCalled();
    void registry.LoginContainer;
    expect(createContainer).toHaveBeenCalledTimes(1);
    // Reading the values runs every getter, so this also proves that each entry finds its export.
    // A new container changes the number.
    expect(Object.values(registry).filter((entry) => typeof entry === 'function')).toHaveLength(61);
  });
  // The fake was registered for later loads as well; without this, the containers that the
  // following tests read would be built with it.
  jest.dontMock('@/containers/createContainer');
});

test.each(Object.keys(Container))('%s gives its screen the calls that belong to it', async (name) => {
  const call = await storeOf(name);
  // A container without an entry in the table is still mounted, so the test then proves no more
  // than that mounting works.
  const expected = expectedServices[name] ?? {};
  const actual: typeof expected = {};
  for (const service of Object.keys(expected)) {
    const [[method, sent] = []] = await call(service, GIVEN);
    const fixed = sent === undefined ? [] : [sent];
    // Identity decides the form: a service that hands on the very object it was given is noted as
    // a bare name, any other as a list of name and fixed argument. A mere copy of the object
    // therefore fails against a bare name.
    actual[service] = sent === GIVEN ? String(method) : [String(method), ...fixed];
  }
  expect(actual).toEqual(expected);
});

const PROVIDER = { 'search.apiId': 7, 'search.apiTypeId': 3 };
const first = (pageSize: number) => ({ 'paging.pageNumber': 1, 'paging.pageSize': pageSize });

// Each row holds container, service, the arguments given, then the expected method and its
// arguments. These are the services whose call depends on what they get.
test.each<[string, string, unknown[], ...unknown[]]>([
  ['AnnouncementContainer', 'fetchData', [0, GIVEN], 'message.getGameNotice', GIVEN],
  ['AnnouncementContainer', 'fetchData', [1, GIVEN], 'message.getSysNotice', GIVEN],
  ['AnnouncementContainer', 'getDetails', [0, GIVEN], 'message.getGameNoticeDetail', GIVEN],
  ['AnnouncementContainer', 'getDetails', [1, GIVEN], 'message.getSysNoticeDetail', GIVEN],
  ['CaptchaContainer', 'handleCaptchaVerify', [{ param: GIVEN }], 'account.setCaptchaCheck', GIVEN],
  ['CaptchaContainer', 'init', ['register'], 'account.getCaptchaInit', { type: 'register', terminal: '' }],
  ['DepositContainer', 'getDepositOriginChannel', ['bitcoin'], 'deposit.getDepositOriginChannel', 'bitcoin'],
  ['DepositContainer', 'getDepositOriginOnlinePay', [GIVEN], 'deposit.setDepositOriginScanPay', GIVEN],
  ['ElectronicGamesContainer', 'getGameTag', [GIVEN], 'origin.getGameTag', PROVIDER],
  [
    'ElectronicGamesContainer',
    'getGameTag',
    [{ isTrial: true }],
    'origin.getGameTag',
    { 'search.apiId': 1, 'search.apiTypeId': 2, isTrial: true },
  ],
  ['FavoritesContainer', 'fetchData', [0], 'collect.getMyCollectList'],
  ['FavoritesContainer', 'fetchData', [], 'collect.getMyRecentlyList', {}],
  ['FavoritesContainer', 'getGameUrl', [{ apiGameLink: '/api/7' }], 'origin.getGameUrl', '/api/7'],
  ['HomePageContainer', 'getGameTag', [GIVEN], 'origin.getGameTag', PROVIDER],
  ['HomePageContainer', 'getTagsGame', [GIVEN], 'origin.getTagsGame', PROVIDER],
  ['HomePageContainer', 'getGameUrlFn', [GIVEN], 'origin.getGameUrl', '/game/7'],
  ['PromotionContainer', 'getActivityTypes', ['get'], 'activity.getActivityTypes', {}, undefined, 'get'],
  ['RecommendGameContainer', 'getGameUrlFn', [GIVEN], 'origin.getGameUrl', '/game/7'],
  ['RegisterContainer', 'setSubmit', [GIVEN, true], 'account.setGuestToFormal', GIVEN],
  ['RegisterContainer', 'setSubmit', [GIVEN, false], 'account.setRegisterSave', GIVEN],
  ['VipContainer', 'fetchData', [0], 'vip.getVipPrivilege'],
  ['VipContainer', 'fetchData', [1], 'vip.getVipDetail'],
  ['SystemMessageContainer', 'getSiteSysNotice', [], 'message.getSiteSysNotice', first(20)],
  ['MineMessageContainer', 'refreshFn', [], 'message.getAdvisoryMessage', first(20)],
  [
    'BettingRecordContainer',
    'getBettingRecords',
    [GIVEN],
    'records.getBettingRecords',
    { ...first(10), isShowStatistics: true, ...GIVEN },
  ],
  [
    'TransactionRecordsContainer',
    'refreshFn',
    [{ ...GIVEN, 'paging.pageSize': 50 }],
    'records.getTransactionRecords',
    { ...first(50), ...GIVEN },
  ],
])('%s.%s asks by what it is given', async (name, service, given, ...expected) => {
  const call = await storeOf(name);
  const [made = []] = await call(service, ...given);
  // Only as many items are compared as the row lists, so a row that ends with the method's name
  // leaves the arguments unchecked.
  expect(made.slice(0, expected.length)).toEqual(expected);
});

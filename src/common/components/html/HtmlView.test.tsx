/*
 * Tests HtmlView with the web view and the cookie hand-over replaced by mocks that draw nothing
 * and keep their last props. A test plays the page by calling those props, then looks at the
 * style, the callbacks or the address that result. The first tests cover texts, login, marked
 * links and running games; the group at the end follows a game given as a path on the line, where
 * cookies are handed over before the page is asked for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { setCurrent } from '@/core/line/currentLine';
import { cookies } from '@/platform/cookies';
import type { CookieHandOverProps, PageViewProps } from '@/platform/webView/types';
import { OverlayView } from '../overlay/OverlayView';
import { HtmlView } from './HtmlView';

let page: PageViewProps | undefined;
let handOver: CookieHandOverProps;
let drawn = 0;

function MockPageView(props: PageViewProps) {
  page = props;
  drawn += 1;
  return null;
}
function MockHandOver(props: CookieHandOverProps) {
  handOver = props;
  return null;
}
// Jest lifts these calls above the imports; their factories may use the outer functions because
// the names begin with "mock", in whatever case.
jest.mock('@/platform/webView', () => ({ PageView: MockPageView }));
jest.mock('@/platform/webView/CookieHandOver', () => ({ CookieHandOver: MockHandOver }));

beforeEach(() => {
  // Some tests expect that no page has been drawn yet, which props left by an earlier test would
  // belie.
  page = undefined;
  drawn = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
/**
 * The async variant also lets promises settle, so `wait()` with no time is enough for work that
 * only awaits.
 */
const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

it('makes a text as high as it is, and its host the wiser', async () => {
  const told = jest.fn();
  const stop = appEvents.on('updateHeight', told);
  await render(<HtmlView staticHtml={{ html: 'text' }} height={300} section={2} />);
  // Of several styles the last one that names a height wins, hence the search from the end.
  // `Object()` is there because `in` throws on undefined or false entries.
  const height = () =>
    screen.root?.props.style
      .flat()
      .reverse()
      .find((style: object) => 'height' in Object(style)).height;
  const say = (value: number) =>
    page?.onMessage?.(JSON.stringify({ type: 'setHeight', height: value }), jest.fn());
  expect(height()).toBe(300);
  say(600);
  // The height is taken over 500 ms after the message, with 20 added: 600 becomes 620, for the
  // view and for the event alike.
  await wait(499);
  expect(height()).toBe(300);
  await wait(1);
  expect(height()).toBe(620);
  expect(told.mock.calls).toEqual([[{ height: 620, key: 2 }]]);
  stop();
});

it("opens the app's login in place of the site's, once for one way there", async () => {
  const history = { replace: jest.fn() };
  await render(<HtmlView htmlView={{ uri: 'https://site.example/' }} isFull history={history} />);
  const login = 'https://site.example/login/commonLogin.html?a=1';
  expect(page?.onRequest?.(login, true)).toBe(false);
  // The same way to the login is reported twice, as a request and as a navigation, and must
  // replace the screen once. The allowed page after it ends that way, so the next login counts
  // again.
  page?.onNavigate?.(login);
  expect(history.replace.mock.calls).toEqual([['login']]);
  expect(page?.onRequest?.('https://site.example/other', true)).toBe(true);
  page?.onNavigate?.(login);
  expect(history.replace).toHaveBeenCalledTimes(2);
});

// One mark is cut off, along with a slash right before it; of two marks the first remains in the
// address.
it.each([
  ['https://a.example/b/&lumasetTarget=_blank', 'https://a.example/b'],
  [
    'https://a.example/?b=1&lumasetTarget=_blank&lumasetTarget=_blank',
    'https://a.example/?b=1&lumasetTarget=_blank',
  ],
])('takes a marked link out of the app: %s', async (link, outside) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await render(<HtmlView staticHtml={{ html: '' }} />);
  // Refused either way, but only a request with true as its second argument opens the link
  // outside.
  expect(page?.onRequest?.(link, false)).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(page?.onRequest?.(link, true)).toBe(false);
  expect(open.mock.calls).toEqual([[outside]]);
  open.mockRestore();
});

it('leaves a running game alone and tells the host of the moment how far it is', async () => {
  const [first, later, closed] = [jest.fn(), jest.fn(), jest.fn()];
  const link = 'https://game.example/';
  await render(<HtmlView isGame htmlView={link} onLoadStart={first} onLoadProgress={first} />);
  // The new props reach the game through the `host` ref alone; the view itself isn't drawn again,
  // which `drawn` proves.
  await screen.rerender(
    <HtmlView isGame htmlView={link} progressBar={0.4} onLoadProgress={later} onLoadingClose={closed} />,
  );
  expect(drawn).toBe(1);
  // 0.3 is less than the 0.4 that the host already shows and isn't told; 0.456 arrives as "0.46".
  for (const progress of [0.3, 0.456]) page?.onProgress?.(progress);
  page?.onLoadEnd?.();
  await wait(500);
  // `first` stands for two callbacks: its single call without arguments is the start, so no
  // progress went to the outdated host.
  expect(first.mock.calls).toEqual([[]]);
  expect(later.mock.calls).toEqual([['0.46']]);
  expect(closed).toHaveBeenCalledTimes(1);
});

describe('a game on the line', () => {
  const PLAIN = 'http://203.0.113.7:8787';
  const SECURE = 'https://site.example:8989';
  // "http" inside a path makes it no full address.
  const path = '/game?back=http://x';

  // OverlayView stands beside the game so that the alert offering the other address can be found
  // and pressed.
  const open = async () => {
    await render(
      <>
        <HtmlView isGame htmlView={path} />
        <OverlayView />
      </>,
    );
    await wait();
  };
  // Reports each cookie as stored. The page is asked for only if `host` is among the names.
  const accept = () => act(() => handOver.onDone(Object.keys(handOver.cookies)));
  const fail = async () => {
    await act(() => page?.onFault?.({ url: '', code: -2, description: 'refused' }));
    await wait();
  };
  const switchLine = async () => {
    await fireEvent.press(screen.getByText('view.local.common.webView.switchLine'));
    await wait();
  };

  beforeEach(async () => {
    const line = { currentIP: '203.0.113.7', currentHost: 'site.example', currentPreUrl: `${PLAIN}/` };
    setCurrent(line, false);
    // The address chosen in one test is kept under this key and would be the starting point of the
    // next.
    await CacheTool.remove('domain');
  });

  it('is asked for once its server can know site and member, who are told to nobody by signature', async () => {
    jest.spyOn(cookies, 'getAll').mockResolvedValue({ SID: 'abc' });
    await open();
    expect(handOver).toMatchObject({ base: PLAIN, cookies: { SID: 'abc', host: 'site.example' } });
    // Without the hand-over the server would not know the member, so no page may be drawn before
    // it is done.
    expect(page).toBeUndefined();
    await accept();
    expect(page?.uri).toBe(PLAIN + path);
  });

  it("goes from one of the line's addresses to the other and back", async () => {
    await open();
    await accept();
    await fail();
    await switchLine();
    await accept();
    expect(page?.uri).toBe(SECURE + path);
    expect(await CacheTool.getData('domain')).toBe(SECURE);
    // The member has chosen this address: it isn't questioned again before the next game.
    await fail();
    expect(screen.queryByText('view.local.common.webView.switchLine')).toBeNull();

    // A new view has not met a fault yet, so its first one brings the question again, although the
    // address was switched before. It starts from the stored address.
    await open();
    expect(handOver.base).toBe(SECURE);
    await accept();
    await fail();
    await switchLine();
    expect(handOver.base).toBe(PLAIN);
    // Back on the line's own address nothing stays stored.
    expect(await CacheTool.getData('domain')).toBeNull();
  });

  it('offers the other address when the cookies did not arrive', async () => {
    await open();
    // `host` is missing from the names, so the page isn't asked for and the alert comes up without
    // any fault of a page.
    await act(() => handOver.onDone(['SID']));
    expect(page).toBeUndefined();
    await switchLine();
    expect(handOver.base).toBe(SECURE);
  });
});

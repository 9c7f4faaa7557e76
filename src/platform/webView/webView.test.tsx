/*
 * Runs PageView and CookieHandOver against a mocked native view, with the tests playing the
 * phone's part. Each render leaves the view's props in `view`; openPage then builds a VM context
 * in `page`, runs the scripts of the given HTML there and thereby sets `press`. Posts go from that
 * page to the `onMessage` of the latest view, and replies are injected into whatever page is
 * current. A test must therefore render before it opens a page with `ownHtml()`, whose keys belong
 * to that one render.
 */
import { createContext, runInContext } from 'node:vm';
import { act, render } from '@testing-library/react-native';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { Linking, StyleSheet } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { PageView } from '.';
import { CookieHandOver } from './CookieHandOver';

/** The view's props, and the page that has the view at the moment. */
let view: WebViewProps;
/**
 * Replaced by each openPage, which is how a test lets another page follow in the same view.
 */
let page: object;
/** What the page does when something in it is pressed, by the member or by itself. */
let press: (event: { isTrusted: boolean }) => void;
/**
 * Called once for each mount of the view, not for each render, so that a test can count fresh
 * views.
 */
let onMount = () => undefined;

/**
 * Keeps the props of the last render. Scripts are injected into the page of that moment, so a late
 * reply meets the page that has followed, not the one that asked.
 */
function MockWebView({ ref, ...props }: WebViewProps & { ref: Ref<object> }) {
  view = props;
  useEffect(() => onMount(), []);
  useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => runInContext(script, page) }));
  return null;
}
// Real random values matter here: were the key and the press key equal, a press would be taken for
// a message with an empty text.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));
// Jest lifts this call above the imports. It allows the factory to name MockWebView because the
// name begins with "mock", in whatever case, and a function declaration is already there by then.
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

/**
 * What pages were told by the app, in order.
 */
const heard: string[] = [];

/** Opens a page with the given cookies, as the phone does: any page may post to the app. */
function openPage(html = '', cookies: string[] = []) {
  // Stands for the page's global object and has only what the scripts under test touch.
  const own = {
    // Ignores the type and keeps the last listener only, which is enough because the bridge adds a
    // single one, for clicks.
    addEventListener: (_type: string, listener: typeof press) => {
      press = listener;
    },
    document: {
      currentScript: { remove: () => undefined },
      // Records the answer instead of passing it on to listeners in the page.
      dispatchEvent: ({ data }: { data: string }) => heard.push(data),
      get cookie() {
        return cookies.join('; ');
      },
      // As in a browser, setting adds one cookie and drops what follows the first ";". Unlike
      // there, a second cookie of the same name would not replace the first.
      set cookie(text: string) {
        cookies.push(text.replace(/;.*/, ''));
      },
    },
    MessageEvent: class {
      data: string;
      constructor(_type: string, { data }: { data: string }) {
        this.data = data;
      }
    },
    ReactNativeWebView: {
      // Looks up `view` only when called. Without an `onMessage`, as for a page of a server, the
      // text is dropped.
      postMessage: (data: string) => view.onMessage?.({ nativeEvent: { data } } as never),
    },
  };
  // The page's window must be its own global object: what the bridge defines on `window` is then
  // found by scripts that are injected later.
  page = createContext(Object.assign(own, { window: own }));
  // The match ends at the first closing tag, as in a browser, so a value that is not escaped would
  // cut its script short and fail the test.
  for (const [, script = ''] of html.matchAll(/<script>([\s\S]*?)<\/script>/g)) runInContext(script, page);
  // The text is put between single quotes as it is, so it must contain no quote, backslash or line
  // break.
  return (text: string) => runInContext(`window.ReactNativeWebView.postMessage('${text}')`, page);
}
/** As Android asks: without a word of whether the page is in a frame. */
const leadsTo = (url: string) => view.onShouldStartLoadWithRequest?.({ url } as never);
const ownHtml = () => (view.source as { html: string }).html;

beforeEach(() => heard.splice(0));
afterEach(() => jest.restoreAllMocks());

it("talks with the app's own HTML and with no page that follows it", async () => {
  const onMessage = jest.fn();
  await render(<PageView html="<!DOCTYPE html><p>text" onMessage={onMessage} />);
  // The script comes after the document type and before everything else.
  expect(ownHtml()).toMatch(/^<!DOCTYPE html><script>/);
  openPage(ownHtml())('question');
  expect(onMessage).toHaveBeenCalledWith('question', expect.any(Function));
  const reply = onMessage.mock.calls[0][1];
  // The closing tag shows that toScript changes only how the text is written: the page hears it
  // unaltered.
  reply('an </script> answer');
  expect(heard).toEqual(['an </script> answer']);

  // This page has run no bridge. Its post lacks the key and is ignored, and the late reply finds
  // no function under the key, so both counts stay at one.
  openPage()('foreign question');
  reply('late answer');
  expect(onMessage).toHaveBeenCalledTimes(1);
  expect(heard).toHaveLength(1);
});

it('gives a page of a server no way to the app', async () => {
  await render(<PageView uri="https://site.example/" onMessage={jest.fn()} />);
  expect(view.onMessage).toBeUndefined();
});

it("lays pages of a server on a browser's white, and the app's own HTML on the app's ground", async () => {
  const ground = () => StyleSheet.flatten(view.style)?.backgroundColor;
  await render(<PageView uri="https://site.example/help" />);
  expect(ground()).toBe('#ffffff');
  await render(<PageView html="<p>text" />);
  expect(ground()).toBe('transparent');
});

it('keeps pages in the view and hands other addresses to the phone, installed apps unasked', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no such app'));
  const onRequest = jest.fn((url: string) => !url.includes('login'));
  await render(<PageView uri="https://site.example/" onRequest={onRequest} />);
  // The first two pass the default whitelist. The data address is of a kind for the view but not
  // on the list, so it is refused without going to the phone. The last is refused by `onRequest`
  // before its kind is looked at.
  expect(
    // Older sites write their addresses in an encoding of their own.
    ['http://a.example/%C4%E3', 'about:blank', 'data:text/html,x', 'https://a.example/login'].map(leadsTo),
  ).toEqual([true, true, false, false]);
  expect(openURL).not.toHaveBeenCalled();
  expect(leadsTo('weixin://dl/chat')).toBe(false);
  expect(openURL.mock.calls).toEqual([['weixin://dl/chat']]);

  // A lone "*" becomes an empty prefix, with which every address begins. It widens only what the
  // view loads: "tel:" is no kind for the view and still goes to the phone.
  await render(<PageView uri="https://site.example/" originWhitelist={['*']} />);
  expect([leadsTo('data:text/html,x'), leadsTo('tel:10086')]).toEqual([true, false]);
  // The native view gets "*" whatever the caller lists; the caller's list is applied in `mayLoad`.
  expect(view.originWhitelist).toEqual(['*']);
});

it('lets a text start other apps only for what the member has pressed', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
  // Decoded, the path reads "/fserver/files/1.html", which isUploaded must recognise behind the
  // escapes.
  const file = 'https://site.example/%66server%2Ffiles/1.html';
  const onRequest = jest.fn(() => true);
  const start = async () => {
    await render(<PageView html="<p>text" onRequest={onRequest} />);
    openPage(ownHtml())('press');
    press({ isTrusted: false });
  };
  // The page has only pressed itself by now, so the last press still counts as time 0 and nothing
  // is wanted. The plain https page loads all the same, but doesn't lift the need for a press.
  await start();
  expect([leadsTo('weixin://'), leadsTo(file), leadsTo('https://a.example/')]).toEqual([false, false, true]);
  // Nor by way of a page that nobody has chosen.
  expect(leadsTo('weixin://')).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
  expect(onRequest).toHaveBeenLastCalledWith('weixin://', false);

  // A real press makes both wanted: the app's address is no page, and the uploaded file may not
  // fill the top frame, so each goes to the phone.
  press({ isTrusted: true });
  expect([leadsTo('weixin://'), leadsTo(file)]).toEqual([false, false]);
  expect(openURL.mock.calls).toEqual([['weixin://'], [file]]);
  // A minute is well past the 5000 ms that a press counts, so the number of opened addresses stays
  // at two.
  const later = Date.now() + 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  leadsTo('weixin://');
  expect(openURL).toHaveBeenCalledTimes(2);
  // From a page that the member went to, pay pages for one, it is theirs to decide.
  press({ isTrusted: true });
  // Loaded within the time of a press, this page sets the press to infinity. Another minute later
  // the difference is still below 5000, and the next address opens without a new press.
  leadsTo('https://pay.example/');
  clock.mockReturnValue(later + 60_000);
  leadsTo('alipays://');
  expect(openURL).toHaveBeenLastCalledWith('alipays://');
});

it('shows a page again whose process the phone has ended', async () => {
  const mounted = jest.fn();
  onMount = mounted;
  await render(<PageView uri="https://site.example/" />);
  // Each of the two events raises `life`, the view's key, so React mounts a new view: one at first
  // and two more make three.
  await act(() => view.onRenderProcessGone?.({} as never));
  await act(() => view.onContentProcessDidTerminate?.({} as never));
  expect(mounted).toHaveBeenCalledTimes(3);
});

it('hands cookies over to the pages of a site', async () => {
  const onDone = jest.fn();
  // The values try the edges: an "=" inside a value, an empty value, which is not set at all, and
  // a text that could end the script.
  const cookies = { SID: 'a=b', host: 'site.example', empty: '', odd: '</script>' };
  await render(<CookieHandOver base="http://203.0.113.7:8787" cookies={cookies} onDone={onDone} />);
  expect(view.source).toMatchObject({ baseUrl: 'http://203.0.113.7:8787/' });
  const kept = ['theme=dark'];
  await act(() => void openPage(ownHtml(), kept));
  // The cookie that was there before stays, and its name is reported along with the new ones.
  expect(kept).toEqual(['theme=dark', 'SID=a=b', 'host=site.example', 'odd=</script>']);
  expect(onDone.mock.calls).toEqual([[['theme', 'SID', 'host', 'odd']]]);
});

import { createContext, runInContext } from 'node:vm';
import { act, render } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { PageView } from '.';
import { CookieHandOver } from './CookieHandOver';

/** The view's props, and the page that has the view at the moment. */
let view: WebViewProps;
let page: object;

function MockWebView({ ref, ...props }: WebViewProps & { ref: Ref<object> }) {
  view = props;
  useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => runInContext(script, page) }));
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

const heard: string[] = [];

/** Opens a page with the given cookies, as the phone does: any page may post to the app. */
function openPage(html = '', cookies: string[] = []) {
  const own = {
    document: {
      dispatchEvent: ({ data }: { data: string }) => heard.push(data),
      get cookie() {
        return cookies.join('; ');
      },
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
      postMessage: (data: string) => view.onMessage?.({ nativeEvent: { data } } as never),
    },
  };
  page = createContext(Object.assign(own, { window: own }));
  for (const [, script = ''] of html.matchAll(/<script>([\s\S]*?)<\/script>/g)) runInContext(script, page);
  return (text: string) => runInContext(`window.ReactNativeWebView.postMessage('${text}')`, page);
}
const ownHtml = () => (view.source as { html: string }).html;

beforeEach(() => heard.splice(0));

it("talks with the app's own HTML and with no page that follows it", async () => {
  const onMessage = jest.fn();
  await render(<PageView html="<!DOCTYPE html><p>text" onMessage={onMessage} />);
  expect(ownHtml()).toMatch(/^<!DOCTYPE html><script>/);
  openPage(ownHtml())('question');
  expect(onMessage).toHaveBeenCalledWith('question', expect.any(Function));
  const reply = onMessage.mock.calls[0][1];
  reply('an </script> answer');
  expect(heard).toEqual(['an </script> answer']);

  openPage()('foreign question');
  reply('late answer');
  expect(onMessage).toHaveBeenCalledTimes(1);
  expect(heard).toHaveLength(1);
});

it('gives a page of a server no way to the app', async () => {
  await render(<PageView uri="https://site.example/" onMessage={jest.fn()} />);
  expect(view.onMessage).toBeUndefined();
});

it('hands cookies over to the pages of a site', async () => {
  const onDone = jest.fn();
  const cookies = { SID: 'a=b', host: 'site.example', empty: '', odd: '</script>' };
  await render(<CookieHandOver base="http://203.0.113.7:8787" cookies={cookies} onDone={onDone} />);
  expect(view.source).toMatchObject({ baseUrl: 'http://203.0.113.7:8787/' });
  const kept = ['theme=dark'];
  await act(() => void openPage(ownHtml(), kept));
  expect(kept).toEqual(['theme=dark', 'SID=a=b', 'host=site.example', 'odd=</script>']);
  expect(onDone.mock.calls).toEqual([[['theme', 'SID', 'host', 'odd']]]);
});

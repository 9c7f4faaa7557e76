import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { openAddress } from '../openAddress';
import { isUploaded } from './isUploaded';
import { KeyboardRoom } from './KeyboardRoom';
import { newKey, toScript, withFirstScript } from './ownHtml';
import type { PageViewProps } from './types';

/**
 * The phone lets every page and frame in the view post messages. The app's own HTML alone is given a key to mark
 * them with, and is answered under the same key, which no page that follows it has. Presses are told under a key that
 * the rest of the HTML must not know either: this script takes itself out of the page.
 */
const bridge = (key: string, pressKey: string) => `(function () {
  var app = window.ReactNativeWebView;
  document.currentScript.remove();
  window.addEventListener('click', function (event) {
    if (event.isTrusted) app.postMessage('${pressKey}');
  }, true);
  Object.defineProperty(window, 'ReactNativeWebView', {
    configurable: true,
    writable: true,
    value: { postMessage: function (text) { app.postMessage('${key}' + text); } }
  });
  Object.defineProperty(window, '${key}', {
    value: function (text) {
      document.dispatchEvent(new MessageEvent('message', { data: text, bubbles: true }));
    }
  });
})();`;

/** What a web view can show; addresses of all other kinds belong to other apps. */
const PAGE = /^(https?|about|blob|data|file):/i;

/** How long a press counts as the reason for what a text does, as in browsers. */
const PRESS_COUNTS = 5000;

const isAmong = (origins: string[], url: string) =>
  url === 'about:blank' || origins.some((origin) => url.startsWith(origin.replace('*', '')));

/** A web page that fills its place. */
export function PageView(props: PageViewProps) {
  // What the member pressed in one text is no wish for what the next one does.
  return <Page key={props.html} {...props} />;
}

function Page({
  ref,
  uri,
  originWhitelist = ['http://*', 'https://*'],
  scrollEnabled,
  script = '',
  leadsOn = false,
  asBrowser = false,
  onRequest,
  onNavigate,
  onProgress,
  onLoadEnd,
  onFault,
  renderFault,
  onMessage,
  ...page
}: PageViewProps) {
  const view = useRef<WebView<object>>(null);
  const [[key, pressKey]] = useState(() => [newKey(), newKey()] as const);
  const [life, setLife] = useState(0);
  /** Short of memory, the phone ends the page and leaves its view empty. Only a new one shows it again. */
  const revive = () => setLife((lives) => lives + 1);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);

  const reply = (text: string) =>
    view.current?.injectJavaScript(`window['${key}'] && window['${key}'](${toScript(text)}); true;`);
  const own = page.html !== undefined;
  /** When the member last pressed something in a text. Pages that they chose themselves need no press. */
  const pressedAt = useRef(own && !leadsOn ? 0 : Number.POSITIVE_INFINITY);
  const mayLoad = (url: string, isTopFrame: boolean) => {
    const isWanted = Date.now() - pressedAt.current < PRESS_COUNTS;
    if (onRequest && !onRequest(url, isWanted)) return false;
    // Here a file would pass for the site, with the cookies that were handed over for its games.
    const isForView = PAGE.test(url) && !(isTopFrame && url !== uri && isUploaded(url));
    if (isForView) {
      const loads = isAmong(originWhitelist, url);
      // The text is left for a page that the member chose.
      if (loads && isWanted && isTopFrame) pressedAt.current = Number.POSITIVE_INFINITY;
      return loads;
    }
    // The view's own way asks first whether there is such an app, and Android denies it of apps not named in the build.
    if (isWanted) void openAddress(url);
    return false;
  };
  const isPlayed = asBrowser || leadsOn;
  return (
    <KeyboardRoom>
      <WebView
        key={life}
        ref={view}
        source={
          own
            ? { html: withFirstScript(page.html, bridge(key, pressKey) + script), baseUrl: page.baseUrl }
            : { uri: uri ?? '', headers: page.headers }
        }
        style={own && !leadsOn ? styles.own : styles.page}
        originWhitelist={['*']}
        scrollEnabled={scrollEnabled}
        domStorageEnabled
        // Android would hand links to a new window to the phone's browser, where the member isn't signed in.
        setSupportMultipleWindows={false}
        decelerationRate="normal"
        automaticallyAdjustContentInsets
        textZoom={asBrowser ? undefined : 100}
        mixedContentMode={asBrowser ? 'always' : undefined}
        startInLoadingState={asBrowser}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={!isPlayed}
        // Android doesn't tell, and asks of pages in frames only where they belong to other apps.
        onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => mayLoad(url, isTopFrame)}
        onNavigationStateChange={onNavigate && (({ url }) => onNavigate(url))}
        onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
        onLoadEnd={onLoadEnd}
        onContentProcessDidTerminate={revive}
        onRenderProcessGone={revive}
        onError={onFault && (({ nativeEvent }) => onFault(nativeEvent))}
        renderError={renderFault && ((_domain, code, description) => renderFault(code, description))}
        onMessage={
          own
            ? ({ nativeEvent: { data } }) => {
                if (data.startsWith(key)) onMessage?.(data.slice(key.length), reply);
                else if (data === pressKey) pressedAt.current = Math.max(pressedAt.current, Date.now());
              }
            : undefined
        }
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  // Pages of a server count on a browser's white: most name no colour but that of their text, if any.
  page: { flex: 1, backgroundColor: '#ffffff' },
  own: { flex: 1, backgroundColor: 'transparent' },
});

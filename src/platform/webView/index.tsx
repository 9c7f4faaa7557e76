import { useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { KeyboardRoom } from './KeyboardRoom';
import { newKey, toScript, withFirstScript } from './ownHtml';
import type { PageViewProps } from './types';

/**
 * The phone lets every page and frame in the view post messages. The app's own HTML alone is given a key to mark
 * them with, and is answered under the same key, which no page that follows it has.
 */
const bridge = (key: string) => `(function () {
  var app = window.ReactNativeWebView;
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

const isAmong = (origins: string[], url: string) =>
  url === 'about:blank' || origins.some((origin) => url.startsWith(origin.replace('*', '')));

/** A web page that fills its place. */
export function PageView({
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
  const [key] = useState(newKey);
  const [life, setLife] = useState(0);
  /** Short of memory, the phone ends the page and leaves its view empty. Only a new one shows it again. */
  const revive = () => setLife((lives) => lives + 1);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);

  const reply = (text: string) =>
    view.current?.injectJavaScript(`window['${key}'] && window['${key}'](${toScript(text)}); true;`);
  const mayLoad = (url: string) => {
    if (onRequest && !onRequest(url)) return false;
    if (PAGE.test(url)) return isAmong(originWhitelist, url);
    // The view's own way asks first whether there is such an app, and Android denies it of apps not named in the build.
    Linking.openURL(url).catch(() => undefined);
    return false;
  };
  const own = page.html !== undefined;
  const isPlayed = asBrowser || leadsOn;
  return (
    <KeyboardRoom>
      <WebView
        key={life}
        ref={view}
        source={
          own
            ? { html: withFirstScript(page.html, bridge(key) + script), baseUrl: page.baseUrl }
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
        onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
        onNavigationStateChange={onNavigate && (({ url }) => onNavigate(url))}
        onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
        onLoadEnd={onLoadEnd}
        onContentProcessDidTerminate={revive}
        onRenderProcessGone={revive}
        onError={onFault && (({ nativeEvent }) => onFault(nativeEvent))}
        renderError={renderFault && ((_domain, code, description) => renderFault(code, description))}
        onMessage={
          own && onMessage
            ? ({ nativeEvent: { data } }) => {
                if (data.startsWith(key)) onMessage(data.slice(key.length), reply);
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

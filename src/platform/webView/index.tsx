import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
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

/** A web page that fills its place. */
export function PageView({
  ref,
  uri,
  originWhitelist = ['http://*', 'https://*'],
  scrollEnabled,
  script = '',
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
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);

  const reply = (text: string) =>
    view.current?.injectJavaScript(`window['${key}'] && window['${key}'](${toScript(text)}); true;`);
  const own = page.html !== undefined;
  return (
    <WebView
      ref={view}
      source={
        own
          ? { html: withFirstScript(page.html, bridge(key) + script), baseUrl: page.baseUrl }
          : { uri: uri ?? '', headers: page.headers }
      }
      style={styles.page}
      originWhitelist={originWhitelist}
      scrollEnabled={scrollEnabled}
      domStorageEnabled
      decelerationRate="normal"
      automaticallyAdjustContentInsets
      textZoom={asBrowser ? undefined : 100}
      mixedContentMode={asBrowser ? 'always' : undefined}
      startInLoadingState={asBrowser}
      onShouldStartLoadWithRequest={onRequest && (({ url }) => onRequest(url))}
      onNavigationStateChange={onNavigate && (({ url }) => onNavigate(url))}
      onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
      onLoadEnd={onLoadEnd}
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
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { KeyboardRoom } from '../webView/KeyboardRoom';
import type { SignInPageProps } from './types';

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

/** Whether the page can open `withoutCookies`. */
export const canForget = true;

/** An empty page, which tells what the phone's web views call themselves. */
const BLANK = '<script>window.ReactNativeWebView.postMessage(navigator.userAgent)</script>';

/** The site's page that hands over to a social provider and takes the member back from there. */
export function SignInPage({ uri, userAgent, withoutCookies = false, onMessage }: SignInPageProps) {
  const [ownAgent, setOwnAgent] = useState<string>();
  // Android removes the cookies of all pages when such a view is made, and doesn't say when it has done so: the empty
  // page gives it the time.
  if (!ownAgent && (withoutCookies || !userAgent)) {
    return (
      <WebView
        key="blank"
        source={{ html: BLANK }}
        incognito={withoutCookies}
        style={styles.page}
        // Providers turn embedded browsers away; Android's says that it is one.
        onMessage={({ nativeEvent: { data } }) => setOwnAgent(data.replaceAll('; wv', ''))}
      />
    );
  }
  return (
    <KeyboardRoom>
      <WebView
        source={{ uri }}
        userAgent={userAgent ?? ownAgent}
        originWhitelist={['https://*', 'http://*', 'file://*', 'sms://*']}
        setSupportMultipleWindows
        javaScriptCanOpenWindowsAutomatically
        thirdPartyCookiesEnabled
        incognito={withoutCookies}
        // An iPhone keeps a copy of all pages' cookies for the app, and would put it into the new page.
        sharedCookiesEnabled={!withoutCookies}
        startInLoadingState
        style={styles.page}
        onMessage={({ nativeEvent: { data, url } }) => {
          if (hostOf(url) === hostOf(uri)) onMessage(data);
        }}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

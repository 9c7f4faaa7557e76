import Constants from 'expo-constants';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { KeyboardRoom } from '../webView/KeyboardRoom';
import type { SignInPageProps } from './types';

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

/** Providers turn embedded browsers away; Android's says that it is one. */
async function ownUserAgent(): Promise<string | undefined> {
  const told = await Constants.getWebViewUserAgentAsync().catch(() => null);
  return told?.replaceAll('; wv', '');
}

/** The site's page that hands over to a social provider and takes the member back from there. */
export function SignInPage({ uri, userAgent, onMessage }: SignInPageProps) {
  const [agent, setAgent] = useState({ isKnown: Boolean(userAgent), name: userAgent });
  useEffect(() => {
    if (userAgent) return;
    void ownUserAgent().then((name) => setAgent({ isKnown: true, name }));
  }, [userAgent]);
  if (!agent.isKnown) return null;
  return (
    <KeyboardRoom>
      <WebView
        source={{ uri }}
        userAgent={agent.name}
        originWhitelist={['https://*', 'http://*', 'file://*', 'sms://*']}
        setSupportMultipleWindows
        javaScriptCanOpenWindowsAutomatically
        thirdPartyCookiesEnabled
        sharedCookiesEnabled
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

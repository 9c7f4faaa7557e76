import { WebView } from 'react-native-webview';
import type { PageViewProps } from './types';

/** A web page that fills its place. */
export function PageView({ uri, headers }: PageViewProps) {
  return (
    <WebView source={{ uri, headers }} originWhitelist={['http://*', 'https://*']} style={{ flex: 1 }} />
  );
}

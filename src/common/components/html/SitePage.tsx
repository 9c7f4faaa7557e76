import { type RefObject, useEffect, useState } from 'react';
import { type DimensionValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageView } from '@/platform/webView';
import type { HtmlViewProps } from './HtmlView';
import { hearPage } from './hearPage';
import { usePageHeight } from './usePageHeight';
import { watchAddresses } from './watchAddresses';

/**
 * A text tells its height whenever a picture or a font has changed it; not for ever, though, should its height follow
 * that of the view.
 */
const MEASURE = `window.addEventListener('load', function () {
  var last = 0, times = 0;
  function tell() {
    var height = document.body.offsetHeight;
    if (height === last || times === 20) return;
    last = height;
    times += 1;
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'setHeight', height: height }));
  }
  if (window.ResizeObserver) new ResizeObserver(tell).observe(document.body);
  setTimeout(tell, 1000);
});`;
const CLOSING = 500;

interface Props extends HtmlViewProps {
  isGame: boolean;
  /** The host as it is now, which a running game is not drawn anew for. */
  host: RefObject<HtmlViewProps>;
  onLogin: () => void;
}

/** A page at an address, or HTML that the app has: a text, or the sign-in of a game. */
export function SitePage({
  host,
  onLogin,
  isGame,
  isGameHtml = false,
  htmlView,
  staticHtml,
  isScroll = true,
  isFull = false,
  width,
  height,
  ownStyle,
  originWhitelist = ['*'],
  section = 0,
}: Props) {
  const [measuredHeight, measured] = usePageHeight(section);
  const [watch] = useState(() => watchAddresses(onLogin));
  useEffect(() => {
    if (isGame) host.current.onLoadStart?.();
  }, [isGame, host]);

  const onProgress = (progress: number) => {
    const rounded = progress.toFixed(2);
    const { progressBar = 0, onLoadProgress } = host.current;
    if (progressBar <= Number(rounded)) onLoadProgress?.(rounded);
  };
  const onLoadEnd = () => {
    setTimeout(() => host.current.onLoadingClose?.(), CLOSING);
  };

  const source = staticHtml ?? (typeof htmlView === 'string' ? { uri: htmlView } : htmlView);
  const fills = height === undefined && (isGame || isFull);
  return (
    <View style={[styles.box, fills ? styles.full : sizeOf(measuredHeight, width, height), ownStyle]}>
      {source ? (
        <PageView
          {...source}
          originWhitelist={originWhitelist}
          scrollEnabled={isScroll}
          script={isGame ? undefined : MEASURE}
          leadsOn={isGameHtml}
          {...watch}
          onProgress={isGame ? onProgress : undefined}
          onLoadEnd={isGame ? onLoadEnd : undefined}
          onMessage={(text, reply) =>
            void hearPage(text, { setHeight: isGame ? () => undefined : measured, reply })
          }
        />
      ) : null}
    </View>
  );
}

function sizeOf(measured: number, width?: DimensionValue, height?: DimensionValue): ViewStyle {
  if (typeof height !== 'number') return { width, height: height ?? measured };
  // Hosts work their height out of a picture's; without one it is no number, and the place decides.
  if (Number.isNaN(height)) return { width, height: measured, minHeight: '100%' };
  return { width, height: Math.max(measured, height) };
}

const styles = StyleSheet.create({
  box: { backgroundColor: '#fff' },
  full: { flex: 1 },
});

import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { PageView } from '.';
import { toScript } from './ownHtml';
import type { CookieHandOverProps } from './types';

const PATIENCE = 5000;

/**
 * Puts cookies where the web views keep theirs. Only a page of a site can do so: an empty one of our own, which
 * stands at the site's address without asking it, writes them and tells which are there then.
 */
export function CookieHandOver({ base, cookies, onDone }: CookieHandOverProps) {
  const isDone = useRef(false);
  const finish = (names: string[]) => {
    if (!isDone.current) onDone(names);
    isDone.current = true;
  };
  const giveUp = useEffectEvent(() => finish([]));
  useEffect(() => {
    const timer = setTimeout(giveUp, PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const pairs = Object.entries(cookies).filter(([, value]) => value);
  return (
    <View>
      <PageView
        html=""
        baseUrl={`${base}/`}
        script={`${toScript(pairs)}.forEach(function (pair) {
          document.cookie = pair[0] + '=' + pair[1] + '; path=/';
        });
        window.ReactNativeWebView.postMessage(document.cookie);`}
        onMessage={(text) => finish(text.split('; ').map((pair) => pair.replace(/=.*/, '')))}
      />
    </View>
  );
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { rightsAt } from '../webView/frameRights';
import type { SignInPageProps } from './types';

/** A page's cookies are the browser's affair: whoever is signed in at the provider stays so. */
export const canForget = false;

/** A browser shows the page in a frame, and can't make it take the app for another one. */
export function SignInPage({ uri, onMessage }: SignInPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState(false);
  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isOwn = source === frame.current?.contentWindow && origin === new URL(uri, location.href).origin;
    if (isOwn && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);
  return (
    <>
      <iframe
        ref={frame}
        src={uri}
        sandbox={rightsAt(uri)}
        title="sign-in"
        style={{ flex: 1, width: '100%', border: 0 }}
        onLoad={() => setLoaded(true)}
      />
      {loaded ? null : <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </>
  );
}

import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { PAGE_RIGHTS, rightsAt, TEXT_RIGHTS } from './frameRights';
import { newKey, withFirstScript } from './ownHtml';
import type { PageViewProps } from './types';

/**
 * The way to the app is a port that dies with the page: what follows in the frame hears and says nothing. Presses
 * on links are told to the app, because a browser lets nobody see where a frame goes. What a text presses by itself
 * stays in its frame, with no more rights than the text has, and no text can put other words into the port. With the key
 * it could open a port of its own: this script takes itself out of the page.
 */
const bridge = (key: string) => `(function () {
  document.currentScript.remove();
  var channel = new MessageChannel(), port = channel.port1, tell = port.postMessage.bind(port);
  port.onmessage = function (event) {
    document.dispatchEvent(new MessageEvent('message', { data: event.data, bubbles: true }));
  };
  window.ReactNativeWebView = { postMessage: function (text) { tell({ text: String(text) }); } };
  window.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link || !event.isTrusted || event.defaultPrevented || !/^https?:/.test(link.href)) return;
    event.preventDefault();
    tell({ link: link.href });
  });
  window.parent.postMessage('${key}', '*', [channel.port2]);
})();`;

/** Half a surrogate pair can't be written into an address. */
const wellFormed = (text: string) => new TextDecoder().decode(new TextEncoder().encode(text));

function ownPage(html: string, leadsOn: boolean) {
  if (!leadsOn) return { srcDoc: html, sandbox: TEXT_RIGHTS };
  // A page made of a data address has no origin either, but the one it leads to has its own again.
  return {
    src: `data:text/html;charset=utf-8,${encodeURIComponent(wellFormed(html))}`,
    sandbox: PAGE_RIGHTS,
  };
}

function pageAt(address = '') {
  if (!/^https?:\/\//i.test(address)) return undefined;
  return { src: address, sandbox: rightsAt(address) };
}

/**
 * A web page that fills its place. In a page of others a browser sends no headers and runs no script of ours, and it
 * tells neither where that page leads nor why it failed, only that something has loaded.
 */
export function PageView(props: PageViewProps) {
  return <Frame key={props.uri ?? props.html} {...props} />;
}

function Frame({
  ref,
  uri,
  html,
  scrollEnabled = true,
  script = '',
  leadsOn = false,
  asBrowser = false,
  onRequest,
  onProgress,
  onLoadEnd,
  onMessage,
}: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [key] = useState(newKey);
  const [address, setAddress] = useState<string>();
  const [edition, setEdition] = useState(0);
  const [loaded, setLoaded] = useState<string>();
  useImperativeHandle(ref, () => ({ reload: () => setEdition((last) => last + 1) }), []);

  const open = useEffectEvent((wanted: unknown) => {
    if (typeof wanted === 'string' && onRequest?.(wanted, true) !== false) setAddress(wanted);
  });
  useEffect(() => open(uri), [uri]);

  const hear = useEffectEvent(({ text, link }: { text?: unknown; link?: unknown }, port: MessagePort) => {
    if (typeof text === 'string') onMessage?.(text, (answer) => port.postMessage(answer));
    open(link);
  });
  // Before the frame can have run a script.
  useLayoutEffect(() => {
    const listen = ({ source, data, ports: [port] }: MessageEvent) => {
      if (!port || data !== key || source !== frame.current?.contentWindow) return;
      port.onmessage = (event) => hear(Object(event.data), port);
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, [key]);

  const page =
    address === undefined && html !== undefined
      ? ownPage(withFirstScript(html, bridge(key) + script), leadsOn)
      : pageAt(address);
  if (!page) return null;
  // Pages of a server count on a browser's white: most name no colour but that of their text, if any.
  const background = 'srcDoc' in page ? undefined : '#ffffff';
  const visit = `${edition} ${address}`;
  return (
    <>
      <iframe
        key={visit}
        ref={frame}
        title="page"
        {...page}
        allow="autoplay; fullscreen; clipboard-write; encrypted-media"
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, border: 0, width: '100%', height: '100%', background }}
        onLoad={() => {
          setLoaded(visit);
          onProgress?.(1);
          onLoadEnd?.();
        }}
      />
      {asBrowser && loaded !== visit ? <ActivityIndicator style={styles.sign} aria-hidden /> : null}
    </>
  );
}

// Much of a page can be used before the last picture has come.
const styles = StyleSheet.create({ sign: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

import type { ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

type Props = Pick<
  ImageProps,
  'source' | 'style' | 'contentFit' | 'blurRadius' | 'onLoad' | 'onError' | 'accessibilityLabel'
>;

/** The browser's own picture: lists of games hold hundreds, and a frame around each would cost more than itself. */
export function Picture({
  source,
  style,
  contentFit = 'cover',
  blurRadius,
  accessibilityLabel,
  ...on
}: Props) {
  const [only] = [source].flat();
  const uri = typeof only === 'object' && only && 'uri' in only ? only.uri : undefined;
  if (!uri) return null;
  const filter = blurRadius ? `blur(${blurRadius}px)` : undefined;
  const place = StyleSheet.flatten([styles.picture, style]) as React.CSSProperties;
  return (
    <img
      src={uri}
      alt={accessibilityLabel ?? ''}
      draggable={false}
      decoding="async"
      style={{ ...place, objectFit: contentFit, filter }}
      onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
        on.onLoad?.({ cacheType: 'none', source: { url: uri, width, height, mediaType: null } })
      }
      onError={() => on.onError?.({ error: uri })}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });

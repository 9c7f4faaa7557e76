import type { ImageContentFit, ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lineHeaders } from '@/core/line/lineHeaders';
import { UriTool } from '@/core/line/UriTool';
import { Picture } from '@/platform/picture';
import { pictureSource } from '@/platform/pictureSource';

const FITS = {
  stretch: 'fill',
  cover: 'cover',
  contain: 'contain',
  center: 'none',
} satisfies Record<string, ImageContentFit>;

interface Props extends Omit<ImageProps, 'source' | 'style' | 'placeholder' | 'contentFit' | 'children'> {
  /** A server path or a full address. */
  uri?: string;
  style?: StyleProp<ViewStyle>;
  resizeMode?: keyof typeof FITS;
  /** Whether `defaultImage` shows, blurred, until the picture has come. */
  placeholder?: boolean;
  /** Also stands in for a picture that can't be had. */
  defaultImage?: ImageProps['source'];
  defaultImageStyle?: ImageProps['style'] & StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** A picture of the site's server, or of any other. */
export function RemoteImage(props: Props) {
  // Another address is another picture: it starts without the last one's outcome.
  return <Loaded key={props.uri} {...props} />;
}

function addressed(uri: string) {
  const address = UriTool.dealURI(uri);
  return pictureSource(address, lineHeaders(address));
}

function Loaded({
  uri,
  style,
  resizeMode = 'stretch',
  placeholder = true,
  defaultImage = require('@/images/image_placeholder.png'),
  defaultImageStyle,
  onLoad,
  onError,
  children,
  ...rest
}: Props) {
  const [source] = useState(() => (uri ? addressed(uri) : undefined));
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(source ? 'loading' : 'failed');
  const failed = state === 'failed';
  return (
    <View style={[styles.box, style, failed && defaultImageStyle]}>
      <Picture
        {...rest}
        style={StyleSheet.absoluteFill}
        source={failed ? defaultImage : source}
        contentFit={FITS[resizeMode]}
        onLoad={(event) => {
          if (failed) return;
          // Pages full of pictures would be drawn twice over.
          if (placeholder) setState('shown');
          onLoad?.(event);
        }}
        onError={(event) => {
          setState('failed');
          onError?.(event);
        }}
      />
      {state === 'loading' && placeholder ? (
        <Picture
          style={[styles.placeholder, defaultImageStyle]}
          source={defaultImage}
          contentFit={FITS[resizeMode]}
          blurRadius={2}
        />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  placeholder: { ...StyleSheet.absoluteFill, opacity: 0.8 },
});

import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import type { AnimatedPictureProps } from './types';

/** Browsers go on with an address they have shown before at its last frame; an address of its own starts anew. */
export function AnimatedPicture({ source, size }: AnimatedPictureProps) {
  const [uri, setUri] = useState('');
  useEffect(() => {
    let mounted = true;
    const own = fetch(String(source))
      .then((answer) => answer.blob())
      .then(URL.createObjectURL);
    own.then(
      (address) => mounted && setUri(address),
      () => undefined,
    );
    return () => {
      mounted = false;
      own.then(URL.revokeObjectURL, () => undefined);
    };
  }, [source]);
  const place = { width: size, height: size };
  return uri ? <Image source={{ uri }} style={place} /> : <View style={place} />;
}

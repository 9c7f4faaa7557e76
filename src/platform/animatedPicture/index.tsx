import { Image } from 'expo-image';
import type { AnimatedPictureProps } from './types';

/** The kit's own picture view shows only the first frame on half of the phones. */
export function AnimatedPicture({ source, size }: AnimatedPictureProps) {
  return <Image source={source} style={{ width: size, height: size }} />;
}

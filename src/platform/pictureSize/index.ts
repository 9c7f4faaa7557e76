import { Image } from 'react-native';
import type { PictureSource } from '../pictureSource/types';

/** The width and height of a picture in pixels; rejects when it can't be had. */
export function pictureSize({
  uri,
  headers = {},
}: PictureSource): Promise<{ width: number; height: number }> {
  return Image.getSizeWithHeaders(uri, headers);
}

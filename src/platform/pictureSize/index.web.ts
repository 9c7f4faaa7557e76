import type { PictureSource } from '../pictureSource/types';

/** The width and height of a picture in pixels; rejects when it can't be had. */
export async function pictureSize({ uri }: PictureSource): Promise<{ width: number; height: number }> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  return { width: picture.naturalWidth, height: picture.naturalHeight };
}

import type { PictureSource } from './types';

/** What a picture view is given to load an address. */
export const pictureSource = (uri: string, headers: Record<string, string>): PictureSource => ({
  uri,
  headers,
});

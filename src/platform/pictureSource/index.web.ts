import type { PictureSource } from './types';

/** A browser names the host itself; asked with headers, a picture of another server could not be shown. */
export const pictureSource = (uri: string, _headers: Record<string, string>): PictureSource => ({ uri });

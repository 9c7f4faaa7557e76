import { fileBase } from '@/platform/line';
import { infoSettings } from '../infoSettings';

export const ImageUrlManager = {
  /** Makes a picture's server path absolute; a full address stays as it is. */
  dealURI(path: string): string {
    const { imgUrl, _siteInfo } = infoSettings;
    if (path.startsWith('http')) return path;
    if (imgUrl) return imgUrl + path;
    return _siteInfo ? fileBase(_siteInfo) + path : path;
  },
};

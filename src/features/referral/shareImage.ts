import { mobileApi } from '@/api/apiPaths';
import { saveImage } from '@/common/device/saveImage';
import { buildHeaders } from '@/core/line/UriTool';

/** Where the site draws the picture of a share code. */
export const shareImage = (code: string): string =>
  `${mobileApi.recommend.myShareImage}.html?shareCode=${encodeURIComponent(code)}`;

/** Puts that picture among the phone's photos and says how it went. */
export async function saveShareImage(code: string): Promise<void> {
  await saveImage(shareImage(code), await buildHeaders());
}

/** The share code in a share link: its parameter `c`. */
export function codeIn(link: string): string {
  const [, code = ''] = /[?&]c=([^&#]*)/.exec(link) ?? [];
  try {
    return decodeURIComponent(code);
  } catch {
    return code;
  }
}

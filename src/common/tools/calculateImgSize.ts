import { lineHeaders } from '@/core/line/lineHeaders';
import { UriTool } from '@/core/line/UriTool';
import { screenWidth } from '@/core/screenMetrics';
import { pictureSize } from '@/platform/pictureSize';
import { pictureSource } from '@/platform/pictureSource';

interface PictureMeasure {
  /** Height over width. */
  hwScale: number;
  /** At the screen's width. */
  height: number;
}

/** How high a picture of the site is; nothing when it can't be had. */
export async function calculateImgSize(url: string): Promise<PictureMeasure | undefined> {
  const address = UriTool.dealURI(url);
  const size = await pictureSize(pictureSource(address, lineHeaders(address))).catch(() => undefined);
  if (!size?.width) return undefined;
  const hwScale = size.height / size.width;
  return { hwScale, height: screenWidth * hwScale };
}

import { t } from '@/core/i18n/i18n';
import { isOnLine, lineHeaders } from '@/core/line/lineHeaders';
import { UriTool } from '@/core/line/UriTool';
import { AppToast } from '@/core/overlay/AppToast';
import { base64ToBytes } from '@/core/tools/base64';
import { device } from '@/platform/device';
import { send } from '@/platform/http';
import { savePhoto } from '@/platform/photos';

interface Picture {
  bytes: Uint8Array;
  /** The file's ending. */
  type: string;
}

const PATIENCE = 30_000;

async function download(path: string, headers: Record<string, string>): Promise<Picture> {
  const url = UriTool.dealURI(path);
  // What the caller adds is meant for the line too: it may hold the member's session.
  const own = isOnLine(url) ? { ...headers, ...lineHeaders(url) } : {};
  const answer = await send({ method: 'GET', url, headers: own, timeout: PATIENCE, binary: true });
  const kind = answer.headers['content-type'] ?? '';
  if (answer.status !== 200 || /^text|json/.test(kind)) throw new Error(`no picture: ${answer.status}`);
  return {
    bytes: new Uint8Array(answer.body as ArrayBuffer),
    type: /^image\/(\w+)/.exec(kind)?.[1] ?? 'jpg',
  };
}

function decode(dataLink: string): Picture {
  const [head = '', content = ''] = dataLink.split(',', 2);
  const type = /^data:image\/(\w+);base64$/.exec(head)?.[1];
  if (!type || !content) throw new Error('no picture');
  return { bytes: base64ToBytes(content), type };
}

/**
 * Puts a picture into the phone's photo library and tells the member how it went: a path on the server line,
 * a full address or a data link. `headers` go to the line only.
 */
export async function saveImage(
  image: string,
  headers: Record<string, string> = {},
  toast: Pick<typeof AppToast, 'error' | 'success'> = AppToast,
): Promise<boolean> {
  if (!image) return false;
  const isData = image.startsWith('data:');
  try {
    const { bytes, type } = isData ? decode(image) : await download(image, headers);
    await savePhoto(bytes, `${Date.now()}${Math.floor(Math.random() * 1_000_000)}.${type}`);
  } catch {
    // A picture made on the phone itself only fails for want of leave to write.
    const refused = isData && device.platform === 'android';
    toast.error(t(`view.local.common.saveImage.${refused ? 'noRightAccess' : 'fail'}`));
    return false;
  }
  toast.success(t('view.local.common.saveImage.success'));
  return true;
}

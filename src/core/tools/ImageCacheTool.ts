import { send } from '@/platform/http';
import { CacheTool } from '../cache/CacheTool';
import { lineHeaders } from '../line/lineHeaders';
import { UriTool } from '../line/UriTool';
import { bytesToBase64 } from './base64';

interface CachedImage {
  /** The picture's path on the server line. */
  url: string;
  version: string;
}

type Progress = (done: number, total: number) => void;

const PREFIX = 'per_image_';
const PATIENCE = 30_000;

/** A picture may be named by a text: path, "?v=" and version. */
function toImage(image: CachedImage | string): CachedImage {
  if (typeof image !== 'string') return image;
  const [url, version, ...rest] = image.split('?');
  if (url === undefined || version === undefined || rest.length) throw new Error('image路径格式错误');
  return { url, version: version.replace('v=', '') };
}

/** The picture as a data URL. */
async function load(path: string): Promise<string> {
  const line = await CacheTool.getData('per_urlsCache');
  if (!line) throw new Error('baseUrl is null!');
  const url = UriTool.dealURI(path);
  const headers = { ...lineHeaders(url, false), isRn: 'true', domain: line.domain };
  const answer = await send({ method: 'GET', url, headers, timeout: PATIENCE, binary: true });
  const type = answer.headers['content-type'] ?? '';
  // An error page is no picture, and kept as one it would never be asked for again.
  if (answer.status !== 200 || /^text|json/.test(type)) throw new Error(`no picture: ${answer.status}`);
  return `data:${type.startsWith('image/') ? type : 'image/png'};base64,${bytesToBase64(new Uint8Array(answer.body as ArrayBuffer))}`;
}

/** Keeps pictures of the site on the device, each with its version, to show them without the network. */
export const ImageCacheTool = {
  /** Gives the picture as a data URL, from the device if it is kept there; null when it can't be had. */
  async get(path: string, callback: (picture: string | null) => void): Promise<void> {
    const kept = await CacheTool.getData(`${PREFIX}${path}`);
    callback(kept?.data ?? (await load(path).catch(() => null)));
  },

  async set({ url, version }: CachedImage): Promise<void> {
    await CacheTool.set(`${PREFIX}${url}`, { data: await load(url), version });
  },

  getAll(): Promise<unknown[]> {
    return CacheTool.getAll(PREFIX, true);
  },

  /** Loads those of the pictures that are missing or of another version. */
  async valid(images: (CachedImage | string)[], progress: Progress): Promise<void> {
    const wanted = images.map(toImage);
    const kept = await Promise.all(wanted.map(({ url }) => CacheTool.getData(`${PREFIX}${url}`)));
    const stale = wanted.filter(({ version }, index) => kept[index]?.version !== version);
    if (stale.length) await ImageCacheTool.reset(stale, progress);
    else progress(0, 0);
  },

  /** Loads the pictures anew. One that fails counts as done: the others don't wait for it. */
  async reset(images: CachedImage[] = [], progress: Progress = () => {}): Promise<void> {
    if (!(await CacheTool.getData('per_urlsCache'))) return;
    let done = 0;
    await Promise.all(
      images.map(async (image) => {
        await ImageCacheTool.set(image).catch(() => undefined);
        done += 1;
        progress(done, images.length);
      }),
    );
  },

  async clear(): Promise<void> {
    await CacheTool.clearAll([], PREFIX);
  },
};

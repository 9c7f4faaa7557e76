import { fetchPicture } from './fetchPicture';

interface Page {
  /** The page has measured itself. */
  setHeight: (height: number) => void;
  reply: (text: string) => void;
}

function parse(text: string): Record<string, unknown> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** Does what the app's own HTML may ask for. Anything else it says is passed over. */
export async function hearPage(text: string, { setHeight, reply }: Page): Promise<void> {
  const { type, height, url, index, hasHost } = parse(text);
  if (type === 'setHeight' && typeof height === 'number' && height > 0 && Number.isFinite(height)) {
    setHeight(height);
  }
  if (type === 'addHeaders' && typeof url === 'string') {
    const picture = await fetchPicture(url, hasHost === true);
    if (picture) reply(JSON.stringify({ type: 'reloadImage', index, url: picture }));
  }
}

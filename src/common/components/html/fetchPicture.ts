import { lineHeaders } from '@/core/line/lineHeaders';
import { bytesToBase64 } from '@/core/tools/base64';
import { send } from '@/platform/http';

// Strict on purpose: of "http://1.2.3.4:80@elsewhere/" a looser reading takes the wrong part for the host.
const ADDRESS = /^https?:\/\/(?:www\d?\.)?([^/?#\\@:\s]+)(?::\d+)?(?:[/?#]|$)/i;
const PATIENCE = 30_000;

/** How files begin. Some file servers call every picture a stream of bytes. */
const BEGINNINGS: [type: string, begins: RegExp][] = [
  ['image/png', /^\x89PNG/],
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF.{4}WEBP/s],
];

function pictureType(contentType: string, bytes: Uint8Array): string | undefined {
  const told = /^image\/[\w.+-]+/i.exec(contentType)?.[0];
  if (told) return told;
  const start = String.fromCharCode(...bytes.subarray(0, 12));
  return BEGINNINGS.find(([, begins]) => begins.test(start))?.[0];
}

/**
 * A picture as a data URL, for a page that can't ask with headers itself. With `ownHost` its server is told its own
 * name, otherwise the line is told which site is meant. Nothing but a picture comes back: a page must not read the
 * site's answers through us, nor a picture that only the member may see.
 */
export async function fetchPicture(url: string, ownHost: boolean): Promise<string | undefined> {
  const host = ADDRESS.exec(url)?.[1];
  if (!host) return undefined;
  const headers = ownHost ? { host } : lineHeaders(url);
  const request = { method: 'GET', url, headers, timeout: PATIENCE, asNobody: true, binary: true } as const;
  const answer = await send(request).catch(() => undefined);
  if (answer?.status !== 200) return undefined;
  const bytes = new Uint8Array(answer.body as ArrayBuffer);
  const type = pictureType(answer.headers['content-type'] ?? '', bytes);
  return type && `data:${type};base64,${bytesToBase64(bytes)}`;
}

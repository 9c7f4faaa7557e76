import { configs } from '@/core/configs';
import { lineHeaders } from '@/core/line/lineHeaders';
import { UriTool } from '@/core/line/UriTool';
import { bytesToBase64 } from '@/core/tools/base64';
import { send } from '@/platform/http';

const PATIENCE = 30_000;

/** The picture as a data URI. It is asked for within the session, which is how the server knows whose code it is. */
export async function fetchCodePicture(uri: string): Promise<string> {
  const url = UriTool.dealURI(uri);
  const headers = {
    isRn: 'true',
    ...lineHeaders(url),
    'Cache-Control': 'no-cache',
    Pragma: 'no-cache',
    ...configs.httpHeaders,
  };
  const {
    status,
    headers: told,
    body,
  } = await send({
    method: 'GET',
    url,
    headers,
    timeout: PATIENCE,
    binary: true,
  });
  const type = told['content-type'] ?? 'image/png';
  if (status !== 200 || !type.startsWith('image/')) throw new Error(`no picture: ${status} ${type}`);
  return `data:${type};base64,${bytesToBase64(new Uint8Array(body as ArrayBuffer))}`;
}

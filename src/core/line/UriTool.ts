import { fileBase } from '@/platform/line';
import { SidTool } from '../cache/SidTool';
import { configs } from '../configs';
import { textIn } from '../http/read';
import { getHost, LMSiteInfo } from './currentLine';

export const UriTool = {
  /** Makes a server path absolute on the current line; a full address stays as it is. */
  dealURI(path: string): string {
    // A name of digits may come as a number.
    const text = textIn(path);
    return text.startsWith('http') ? text : fileBase(LMSiteInfo()) + text;
  },
};

/** Everything a file that only the member may see is asked with. For addresses that `dealURI` made of a path. */
export async function buildHeaders(): Promise<Record<string, string>> {
  const sid = await SidTool.get();
  return {
    ...configs.httpHeaders,
    ...(getHost() || {}),
    ...(sid ? { Cookie: `SID=${sid}` } : {}),
    'X-Requested-With': 'XMLHttpRequest',
  };
}

import { CacheTool } from '@/core/cache/CacheTool';
import { LMSiteInfo } from '@/core/line/currentLine';
import { lineBases } from '@/platform/webView/lineBases';

/** Whether the member has switched to the https address of the line in use. */
export async function isSwitched(): Promise<boolean> {
  return (await CacheTool.getData('domain')) === lineBases(LMSiteInfo()).secure;
}

/** Where the line's game pages are asked for. */
export async function lineBase(): Promise<string> {
  const { plain, secure } = lineBases(LMSiteInfo());
  return (await isSwitched()) ? secure : plain;
}

/** Goes from one of the line's two addresses to the other, for this game and all to come. */
export async function switchLine(from: string): Promise<void> {
  const { secure } = lineBases(LMSiteInfo());
  if (from === secure) await CacheTool.remove('domain');
  else await CacheTool.set('domain', secure);
}

import type { Transport } from '@/core/http/types';

/** What the package needs of a transport; its own sends no call of the third kind. */
export type InfoTransport = Pick<Transport, 'ajaxGet' | 'ajaxPost'> & Partial<Transport>;

interface RequestConfig {
  /** Stands before the paths on the server line; empty where the transport knows the line itself. */
  baseUrl: string;
  mock: boolean;
  lang: string;
  /** Nothing until the host has configured the package. */
  httpServer: InfoTransport | undefined;
}

/** How the package's calls leave. Read it at each use: every `setGlobal` puts a new record here. */
export let Global: RequestConfig = { baseUrl: '', mock: false, lang: 'zh_CN', httpServer: undefined };

export function setGlobal(options: Partial<RequestConfig>): void {
  Global = { ...Global, ...options };
}

/** For paths on the server line; those of the live-streaming site get that site's address instead. */
export function getUrlPath(path: string): string {
  return Global.baseUrl + path;
}

import { type Client, HttpCorvoService, type ServiceOptions } from '@/core/http/HttpCorvoService';
import type { CallCache, CallOptions, Fields } from '@/core/http/types';
import { hostNameOf, RegTool } from '@/core/tools/RegTool';
import { HostSigner } from '@/platform/hostSigner';
import { Global } from './Global';

interface Options extends ServiceOptions {
  /** Whether every request with a host gets it signed. */
  isSignature?: boolean;
}

/**
 * The package's own way to a server, for a host that hands over none. It asks in the package's language and in nobody's
 * name: no session of the host goes along. Calls that send their own fields alone need the host's.
 */
export class InfoHttpService {
  private readonly client: Client = {
    baseUrl: '',
    options: {},
    line: {},
    answers: new Map(),
    lang: () => Global.lang,
    token: () => undefined,
    sign: (headers) => (this.isSignature ? this.changeHeaders(headers) : headers),
  };
  private readonly core = new HttpCorvoService(this.client);
  private isSignature = false;

  setOptions({ isSignature = false, ...options }: Options): void {
    this.isSignature = isSignature;
    this.core.setOptions(options);
  }

  /** `host` names the site to a line that is a bare address. */
  setBaseUrl(url: string, host?: string): void {
    const name = RegTool.validIp(url) ? host : hostNameOf(url);
    Object.assign(this.client, { baseUrl: url, line: name ? { Host: name } : {} });
  }

  ajaxPost<Answer>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm?: boolean,
  ): Promise<Answer | undefined> {
    return this.core.ajaxPost(path, params, options, cache, isForm);
  }

  ajaxGet<Answer>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
  ): Promise<Answer | undefined> {
    return this.core.ajaxGet(path, params, options, cache);
  }

  /** Signs the host that the headers name, unless they carry a signature. */
  changeHeaders(headers: Record<string, string>): Record<string, string> {
    const name = headers.host ? 'host' : 'Host';
    const host = headers[name];
    if (!host || headers.sig) return headers;
    const signed = (this.client.options.hostSigner ?? HostSigner).signature({ host });
    return { ...headers, [name]: signed.host, ...(signed.sig ? { sig: signed.sig } : {}) };
  }
}

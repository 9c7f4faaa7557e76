import { send, type WireResponse } from '@/platform/http';
import { encodeFields, withQuery } from '../http/encode';
import type { Router } from '../http/HttpCorvoService';
import type { Fields } from '../http/types';

interface SendSettings {
  headers?: Record<string, string>;
  params?: Fields;
  /** Sends the fields of a POST as a form; JSON is the default. */
  isFormData?: boolean;
  /** Sends the fields of a POST in the query, without a body. */
  isQueryData?: boolean;
  /** Milliseconds. */
  timeout?: number;
}

export interface ServiceResponse {
  status: number;
  /** The parsed body; the text itself when it isn't JSON. */
  data: unknown;
  headers: Record<string, string>;
}

/** An answer whose status says no. */
export class BadAnswer extends Error {
  constructor(readonly response: ServiceResponse) {
    super(`Request failed with status code ${response.status}`);
  }
}

function parse({ status, headers, body }: WireResponse): ServiceResponse {
  const text = String(body);
  try {
    return { status, headers, data: JSON.parse(text) };
  } catch {
    return { status, headers, data: text };
  }
}

/** Single requests to any server, before there is a line: nothing of the site's session settings goes along. */
export class Service {
  private router: Router | undefined;

  setRouter(router: Router): void {
    this.router = router;
  }

  getRouter(): Router | undefined {
    return this.router;
  }

  /** Rejects when no answer comes, and with `BadAnswer` on an answer that isn't a 2xx. */
  async send(
    address: string,
    method: 'get' | 'post',
    { headers, params = {}, isFormData, isQueryData, timeout = 30_000 }: SendSettings = {},
  ): Promise<ServiceResponse> {
    const hasBody = method === 'post' && !isQueryData;
    const type = isFormData ? 'application/x-www-form-urlencoded' : 'application/json';
    const response = parse(
      await send({
        method: method === 'post' ? 'POST' : 'GET',
        url: hasBody ? address : withQuery(address, params),
        headers: {
          ...headers,
          isRn: 'true',
          'X-Requested-With': 'XMLHttpRequest',
          ...(hasBody ? { 'Content-Type': `${type}; charset=UTF-8` } : {}),
        },
        body: hasBody ? (isFormData ? encodeFields(params) : JSON.stringify(params)) : undefined,
        timeout,
      }),
    );
    if (response.status < 200 || response.status > 299) throw new BadAnswer(response);
    return response;
  }
}

import { NoAnswer, type WireRequest, type WireResponse } from './types';

function parseHeaders(text: string): Record<string, string> {
  const headers: Record<string, string> = {};
  for (const line of text.split(/\r?\n/)) {
    const colon = line.indexOf(':');
    if (colon > 0) headers[line.slice(0, colon).trim().toLowerCase()] = line.slice(colon + 1).trim();
  }
  return headers;
}

/**
 * One request over XMLHttpRequest. fetch won't do: the site answers with statuses such as 606, which the
 * phone's fetch refuses to put into a Response, so that the call never ends.
 */
export function sendXhr(request: WireRequest, credentials: boolean): Promise<WireResponse> {
  return new Promise((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    xhr.open(request.method, request.url, true);
    xhr.timeout = request.timeout;
    xhr.withCredentials = credentials;
    if (request.binary) xhr.responseType = 'arraybuffer';
    for (const [name, value] of Object.entries(request.headers)) xhr.setRequestHeader(name, value);
    xhr.onerror = () => reject(new NoAnswer('network'));
    xhr.ontimeout = () => reject(new NoAnswer('timeout'));
    xhr.onload = () => {
      if (xhr.status === 0) {
        reject(new NoAnswer('network'));
        return;
      }
      resolve({
        status: xhr.status,
        headers: parseHeaders(xhr.getAllResponseHeaders() ?? ''),
        body: xhr.response ?? '',
        url: xhr.responseURL || request.url,
      });
    };
    const callOff = () => {
      xhr.abort();
      reject(new NoAnswer('calledOff'));
    };
    if (request.signal?.aborted) {
      callOff();
      return;
    }
    // A signal may outlive many requests, and would keep their answers.
    xhr.onloadend = () => request.signal?.removeEventListener('abort', callOff);
    request.signal?.addEventListener('abort', callOff);
    xhr.send(request.body ?? null);
    request.onSent?.();
  });
}

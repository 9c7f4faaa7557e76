import { cookies } from '../cookies';
import type { WireRequest, WireResponse } from './types';
import { sendXhr } from './xhr';

export * from './types';

/** Sends one request. The phone's own cookie store stays out of it: lines share one site and its session. */
export async function send(request: WireRequest): Promise<WireResponse> {
  if (request.asNobody) return sendXhr(request, false);
  const cookie = await cookies.header(request.url);
  const headers =
    cookie && !request.headers.Cookie ? { ...request.headers, Cookie: cookie } : request.headers;
  const response = await sendXhr({ ...request, headers }, false);
  if (response.headers['set-cookie']) await cookies.absorb(request.url, response.headers['set-cookie']);
  return response;
}

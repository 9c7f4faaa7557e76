import type { WireRequest, WireResponse } from './types';
import { sendXhr } from './xhr';

export * from './types';

// A browser sets these itself and warns about every try.
const FORBIDDEN = new Set(['host', 'user-agent', 'cookie']);

export function send(request: WireRequest): Promise<WireResponse> {
  const headers = Object.fromEntries(
    Object.entries(request.headers).filter(([name]) => !FORBIDDEN.has(name.toLowerCase())),
  );
  return sendXhr({ ...request, headers }, !request.asNobody);
}

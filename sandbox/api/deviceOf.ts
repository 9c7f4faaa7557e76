import type { Call } from './types.ts';

/** The marker that the app gives every device. */
export function deviceOf(headers: Call['headers']): string {
  const [, marker = ''] = /(?:^|;\s*)rn_token=([^;]+)/.exec(String(headers.cookie ?? '')) ?? [];
  return marker;
}

import type { Fields } from './types';

/** Fields as a form body or query: lists repeat their name, records travel as JSON, unset fields stay out. */
export function encodeFields(fields: Fields): string {
  const pairs: string[] = [];
  for (const [name, value] of Object.entries(fields)) {
    for (const single of Array.isArray(value) ? value : [value]) {
      if (single === undefined) continue;
      const text =
        typeof single === 'object' && single !== null ? JSON.stringify(single) : String(single ?? '');
      pairs.push(`${encodeURIComponent(name)}=${encodeURIComponent(text)}`);
    }
  }
  return pairs.join('&');
}

export function withQuery(address: string, fields: Fields): string {
  const query = encodeFields(fields);
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/*
 * Merges the query and the body of a request into one flat record. The body is read to its end
 * under a size limit, then parsed by its content type.
 */
import type { IncomingMessage } from 'node:http';

const LARGEST_BODY = 8 * 1024 * 1024;

export type Sent = Record<string, unknown>;

export class BodyTooLarge extends Error {}

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LARGEST_BODY) throw new BodyTooLarge();
    chunks.push(chunk);
  }
  // Decoding waits for the whole body, because a character of several bytes may be split between
  // chunks.
  return Buffer.concat(chunks).toString('utf8');
}

function parseJson(text: string): Sent {
  try {
    const parsed: unknown = JSON.parse(text);
    // Arrays, `null` and bare values hold no named fields, so they count as empty, like broken
    // JSON.
    return parsed && typeof parsed === 'object' && !Array.isArray(parsed) ? (parsed as Sent) : {};
  } catch {
    return {};
  }
}

/** What a call sent, whether in its query, a form or a JSON body. */
export async function readFields(request: IncomingMessage, url: URL): Promise<Sent> {
  const query = Object.fromEntries(url.searchParams);
  const body = await readBody(request);
  const isJson = request.headers['content-type']?.includes('json') ?? false;
  // The body is spread last, so it wins over a query field of the same name.
  return { ...query, ...(isJson ? parseJson(body) : Object.fromEntries(new URLSearchParams(body))) };
}

function read(data: unknown): { code?: unknown; message?: unknown } {
  let body = data;
  if (typeof body === 'string') {
    try {
      body = JSON.parse(body);
    } catch {
      return {};
    }
  }
  return typeof body === 'object' && body !== null ? body : {};
}

/** What a server says in the body of an answer, as a record or as its text; empty where it says nothing. */
export function messageIn(data: unknown): string {
  const { message } = read(data);
  return typeof message === 'string' ? message : '';
}

/** From here on the statuses are the site's own. */
const OWN_STATUSES = 600;

/**
 * The same of a failure, if it is the site that speaks. Whatever stands before it has the usual statuses and gives its
 * answers no code.
 */
export const siteWordsIn = ({ status, data }: { status: number; data: unknown }): string =>
  status >= OWN_STATUSES || read(data).code !== undefined ? messageIn(data) : '';

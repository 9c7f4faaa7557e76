/*
 * Carries the phone's native network calls to the test's site as real HTTP requests and hands each
 * answer back as events. Both platforms end in the same sending step and differ in who chooses the
 * id: on Android the caller brings it, on iOS it is counted here and told to the caller.
 */
import { request } from 'node:http';

type Emit = (event: string, answer: unknown[]) => void;
type Headers = [string, string][];
interface Query {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
}
export type Network = ReturnType<typeof makeNetwork>;

/** Every address leads to the test's own site, as if a name server had sent the phone there. */
export function makeNetwork(site: string, emit: Emit) {
  const { hostname, port } = new URL(site);
  let requests = 0;

  function send(id: number, method: string, url: string, headers: Headers, data: Query['data']) {
    const { pathname, search } = new URL(url);
    const options = { hostname, port, method, path: pathname + search, headers: Object.fromEntries(headers) };
    const fail = (error: Error) => emit('didCompleteNetworkResponse', [id, error.message, false]);
    // The body is read to its end before the first event, so an answer that breaks off midway
    // reports a failed completion and no data.
    request(options, async (answer) => {
      try {
        const body = Buffer.concat(await answer.toArray()).toString();
        emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
        emit('didReceiveNetworkData', [id, body]);
        emit('didCompleteNetworkResponse', [id, null]);
      } catch (error) {
        fail(error as Error);
      }
    })
      .on('error', fail)
      .end(data.string);
  }

  return {
    android: {
      sendRequest: (method: string, url: string, id: number, headers: Headers, data: Query['data']) =>
        send(id, method, url, headers, data),
    },
    ios: {
      sendRequest({ method, url, headers, data }: Query, tellId: (id: number) => void) {
        requests += 1;
        // The caller gets the id before the request is made, so it can match the events that carry
        // it.
        tellId(requests);
        send(requests, method, url, Object.entries(headers), data);
      },
    },
  };
}

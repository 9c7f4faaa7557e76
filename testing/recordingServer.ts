import { createServer, type IncomingHttpHeaders, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';

interface RecordedRequest {
  verb: string;
  path: string;
  /** What came in the query or in the body, whichever way it was written. */
  fields: Record<string, unknown>;
  headers: IncomingHttpHeaders;
}

/** A local server for tests. It keeps what it was asked and answers what `answer` says, at first `{"code":"0"}`. */
export async function startRecordingServer() {
  const recording = {
    requests: [] as RecordedRequest[],
    answer: ((_request, response) => response.end('{"code":"0"}')) as RequestListener,
    port: 0,
    stop: () =>
      new Promise((resolve) => {
        server.close(resolve);
        server.closeAllConnections();
      }),
  };
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://line');
    const isJson = request.headers['content-type']?.startsWith('application/json');
    recording.requests.push({
      verb: request.method ?? '',
      path: pathname,
      fields: isJson
        ? JSON.parse(body)
        : Object.fromEntries(request.method === 'GET' ? searchParams : new URLSearchParams(body)),
      headers: request.headers,
    });
    recording.answer(request, response);
  });
  await new Promise<void>((resolve) => {
    server.listen(0, resolve);
  });
  recording.port = (server.address() as AddressInfo).port;
  return recording;
}

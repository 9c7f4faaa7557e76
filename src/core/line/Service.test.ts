import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { BadAnswer, Service } from './Service';

let server: Server;
let base = '';

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    const { method, url, headers } = request;
    const type = headers['content-type']?.split(';')[0];
    response.writeHead(url?.startsWith('/shut') ? 607 : 200);
    response.end(JSON.stringify({ method, url, type, body: String(Buffer.concat(chunks)), headers }));
  });
  await new Promise<void>((done) => {
    server.listen(0, '127.0.0.1', done);
  });
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const params = { a: 'x y', b: 1 };

it.each([
  ['get', {}, { url: '/p?a=x%20y&b=1', body: '' }],
  ['post', {}, { url: '/p', type: 'application/json', body: '{"a":"x y","b":1}' }],
  ['post', { isFormData: true }, { type: 'application/x-www-form-urlencoded', body: 'a=x%20y&b=1' }],
  ['post', { isQueryData: true }, { url: '/p?a=x%20y&b=1', body: '' }],
] as const)('sends a %s with %j', async (method, how, seen) => {
  const { data } = await new Service().send(`${base}/p`, method, {
    params,
    headers: { domain: 'd' },
    ...how,
  });
  expect(data).toMatchObject({ method: method.toUpperCase(), ...seen });
  const { headers } = data as { headers: Record<string, string> };
  expect(headers).toMatchObject({ isrn: 'true', 'x-requested-with': 'XMLHttpRequest', domain: 'd' });
  expect(headers).not.toHaveProperty('sig');
});

it('rejects with the answer when its status says no', async () => {
  const failure = await new Service().send(`${base}/shut`, 'get').catch((reason) => reason);
  expect(failure).toBeInstanceOf(BadAnswer);
  expect(failure.response).toMatchObject({ status: 607, data: { url: '/shut' } });
});

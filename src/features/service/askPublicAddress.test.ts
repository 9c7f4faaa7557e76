/*
 * Runs `askPublicAddress` against a real HTTP server on this machine that gives out `answers` one
 * by one. Both settings point to the same address, so the order of the list is the order of the
 * requests: first the IP, then the place. The sign-in page needs one answer, as no place is asked
 * for after it.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { settings } from '@/platform/settings';
import { askPublicAddress } from './askPublicAddress';

let answers: string[] = [];
let server: Server;
beforeAll(async () => {
  server = createServer((_request, response) => response.end(answers.shift()));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  settings.publicIpUrl = url;
  settings.placeOfIpUrl = url;
});
afterAll(() => void server.close());

it.each([
  [
    'both',
    ['203.0.113.9\n', 'var found = {"cip": "x", "cname": "广东省"};'],
    { ip: '203.0.113.9', place: '广东省' },
  ],
  ['no place', ['203.0.113.9', 'var found = alert(1);'], { ip: '203.0.113.9', place: '' }],
  ['a page in between', ['<html>Sign in</html>'], { ip: '', place: '' }],
])('takes what outside services say: %s', async (_, given, address) => {
  answers = given;
  expect(await askPublicAddress()).toEqual(address);
});

import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { addressOf } from './addressOf.ts';

const gateway = readFileSync('deploy/nginx.conf', 'utf8');

/** What the gateway of a real site says, word for word: what works here works behind it. */
function policy(name: string): string {
  const [, words] = new RegExp(`set \\$${name} "([^"]+)";`).exec(gateway) ?? [];
  if (!words) throw new Error(`deploy/nginx.conf sets no ${name}`);
  return words;
}
const APP = policy('app_policy').replace(' $script_hosts', '');
const FILES = policy('file_policy');

/** With the app's own files. This site has no certificate, and a page of it may stand on another port than its line. */
export function guardApp(request: IncomingMessage, response: ServerResponse): void {
  const { host, protocol } = new URL(addressOf(request));
  const plain = protocol === 'http:' ? ' http: ws:' : '';
  const words = APP.replace('connect-src', `connect-src${plain}`).replace('$host', host);
  response.setHeader('Content-Security-Policy', words);
  response.setHeader('X-Content-Type-Options', 'nosniff');
}

/** With files that members or staff have sent to the site. */
export function guardFile(response: ServerResponse): void {
  response.setHeader('Content-Security-Policy', FILES);
  response.setHeader('X-Content-Type-Options', 'nosniff');
}

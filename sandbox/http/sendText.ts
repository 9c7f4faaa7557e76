import type { ServerResponse } from 'node:http';

/** Answers with a text of this type, which nobody keeps. */
export function sendText(response: ServerResponse, type: string, text: string): void {
  response.setHeader('Content-Type', `${type}; charset=utf-8`);
  response.setHeader('Cache-Control', 'no-store');
  response.end(text);
}

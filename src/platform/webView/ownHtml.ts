import { getRandomValues } from '../random';

/** Names a way between the app and one page; who can't know it can't use it. */
export function newKey(): string {
  const words = new Uint32Array(4);
  getRandomValues(words);
  return `app_${Array.from(words, (word) => word.toString(36)).join('_')}`;
}

/** Puts a script before all others of a page. In front of the document type it would change how the page is laid out. */
export function withFirstScript(html: string, script: string): string {
  const start = /^\s*<!doctype[^>]*>/i.exec(html)?.[0].length ?? 0;
  return `${html.slice(0, start)}<script>${script}</script>${html.slice(start)}`;
}

/** Makes a value part of a script inside HTML: no text in it can end the script. */
export const toScript = (value: unknown): string => JSON.stringify(value).replace(/</g, '\\u003c');

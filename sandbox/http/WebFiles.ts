/*
 * Serves files from one folder over HTTP, with caching and compression. Each request reads the
 * file anew and hashes it; the hash is both the ETag that browsers send back and part of the key
 * for the compressed copy. A changed file thus gets a new tag and is compressed again.
 */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const WORTH_COMPRESSING = new Set(['.css', '.html', '.js', '.json', '.map', '.otf', '.svg', '.ttf', '.txt']);
// The bundler puts a hash of the content into a file's name.
const HASHED = /[.-][0-9a-f]{20,}\.[a-z0-9]+$/;

const brotli = promisify(brotliCompress);
const zip = promisify(gzip);

/** The files of one folder, compressed once and kept as long as they don't change. */
export class WebFiles {
  private readonly root: string;
  /**
   * Holds promises, not finished buffers, so requests that come in together share one compression.
   */
  private compressed = new Map<string, Promise<Buffer>>();

  constructor(root: string) {
    this.root = resolve(root);
  }

  /** Sends the file a path names; false when there is none. */
  async send(path: string, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const file = join(this.root, path);
    // The separator matters: with the root /srv/app, the path ../app-old/x also starts with
    // /srv/app but lies outside it.
    if (!file.startsWith(this.root + sep) || file.includes('\0')) return false;
    // Missing files and folders both end up as undefined. An empty file is still a Buffer, hence
    // truthy, and gets sent.
    const content = await readFile(file).catch(() => undefined);
    if (!content) return false;

    const kind = extname(file);
    const tag = `"${createHash('sha1').update(content).digest('base64url')}"`;
    response.setHeader('Content-Type', TYPES[kind] ?? 'application/octet-stream');
    response.setHeader('ETag', tag);
    // A hashed name changes with its content, so it may be kept for a year; the others are checked
    // against the ETag each time.
    response.setHeader(
      'Cache-Control',
      HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (request.headers['if-none-match'] === tag) {
      response.writeHead(304).end();
      return true;
    }
    const accepted = /\b(br|gzip)\b/.exec(String(request.headers['accept-encoding'] ?? ''));
    // Looks through the whole header, not just the first match: 'gzip, deflate, br' matches gzip
    // first but still gives br.
    const encoding = /\bbr\b/.test(accepted?.input ?? '') ? 'br' : accepted?.[1];
    if (!encoding || !WORTH_COMPRESSING.has(kind)) {
      response.end(content);
      return true;
    }
    response.setHeader('Content-Encoding', encoding);
    response.appendHeader('Vary', 'Accept-Encoding');
    response.end(await this.compress(content, tag, encoding));
    return true;
  }

  private compress(content: Buffer, tag: string, encoding: string): Promise<Buffer> {
    const key = encoding + tag;
    const known = this.compressed.get(key);
    if (known) return known;
    const fresh =
      encoding === 'br' ? brotli(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }) : zip(content);
    this.compressed.set(key, fresh);
    return fresh;
  }
}

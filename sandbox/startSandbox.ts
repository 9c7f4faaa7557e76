import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { say } from './content/say.ts';
import { acceptPushes } from './http/acceptPushes.ts';
import { answerApi, sendJson } from './http/answerApi.ts';
import { answerControls } from './http/answerControls.ts';
import { answerSite } from './http/answerSite.ts';
import { type Asked, Interference, type SetAnswer } from './http/Interference.ts';
import { allowLoopbackOrigin, isFromHere } from './http/loopback.ts';
import { BodyTooLarge, readFields } from './http/readFields.ts';
import { WebFiles } from './http/WebFiles.ts';
import { SiteState } from './state/SiteState.ts';

export interface SandboxOptions {
  host?: string;
  /** 0 takes any free one. The app itself looks for a site on 8787. */
  port?: number;
  /** Folder of the browser build. */
  webRoot?: string;
}

/** A running stand-in for the operator's site. */
export interface Sandbox {
  url: string;
  /** Sets what a path (with or without ".html") answers next; answers set for one path are given in turn. */
  next(path: string, answer: SetAnswer): void;
  /** What was asked since the last reset, at one path or at all. */
  asked(path?: string): Asked[];
  /** Forgets set answers and noted requests, and begins with a fresh site. */
  reset(): void;
  /** Members, sessions and settings, to look at and to change. */
  readonly state: SiteState;
  close(): Promise<void>;
}

/**
 * Resolves once the server listens, and rejects when it can't, for instance because the port is
 * taken.
 */
export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { host = '127.0.0.1', port = 8787, webRoot } = options;
  const files = {
    pictures: new WebFiles('sandbox/pictures'),
    game: new WebFiles('sandbox/play'),
    web: webRoot ? new WebFiles(webRoot) : undefined,
  };
  const interference = new Interference();
  let state = new SiteState();
  // Pushes are dropped before the state is replaced; afterwards the old ones could no longer be
  // reached from here.
  const reset = () => {
    interference.reset();
    state.pushes.drop();
    state = new SiteState();
  };

  /** The same reach into the site for tests in other processes. */
  function control(
    request: IncomingMessage,
    response: ServerResponse,
    url: URL,
    sent: Record<string, unknown>,
  ) {
    const action = url.pathname.slice('/__sandbox/'.length);
    // Where the caller sits is checked before anything else. Reading what was asked works with any
    // method, while whatever changes the site needs a POST.
    if (!isFromHere(request)) sendJson(response, 403, { message: 'Only from this machine' });
    else if (action === 'asked') {
      sendJson(response, 200, interference.asked(url.searchParams.get('path') ?? undefined));
    } else if (request.method !== 'POST') sendJson(response, 405, { message: 'POST it' });
    else if (action === 'next') {
      interference.next(String(sent.path), sent.answer as SetAnswer);
      sendJson(response, 200, {});
    } else if (action === 'reset') {
      reset();
      sendJson(response, 200, {});
    } else sendJson(response, 404, { message: `No ${action} here` });
  }

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    // The base only completes the bare path of the request; its host is used for nothing.
    const url = new URL(request.url ?? '/', 'http://localhost');
    // Throws a URIError on a broken escape such as "%zz", which ends as status 400 below.
    const path = decodeURIComponent(url.pathname);
    allowLoopbackOrigin(request, response);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const sent = await readFields(request, url);
    if (path.startsWith('/__sandbox/')) {
      control(request, response, url, sent);
      return;
    }
    if (path === '/sandbox') {
      answerControls(request, response, sent, state, reset);
      return;
    }
    const asked = { method: request.method ?? '', path, fields: sent, headers: request.headers };
    // Noted before anything can interfere, so requests that are refused, delayed or cut count too.
    // Controls and the /sandbox page have returned by now and are never noted.
    interference.note(asked);
    if (interference.isSentAgain(asked)) {
      sendJson(response, 608, { code: '608', message: say(String(sent.locale), '重复请求', 'Sent twice') });
      return;
    }
    // Taken only after the check for repeats, so a refused repeat doesn't use up an answer meant
    // for the next call.
    const set = interference.take(path);
    // The delay combines with the rest: { delay: 60, status: 502 } waits and then answers 502.
    if (set?.delay) await wait(set.delay);
    if (set?.cut === 'afterwards') {
      interference.cutOff(asked);
      // The call is carried out in full and may change the site, but the connection breaks where
      // the answer would be finished. Any other cut breaks it before the site has done anything.
      response.end = () => response.destroy();
    } else if (set?.cut) {
      request.socket.destroy();
      return;
    }
    // Headers alone don't make an answer; without status or body the request goes on to the real
    // site. A body alone gets status 200, a status alone an empty message.
    if (set && (set.status !== undefined || set.body !== undefined)) {
      for (const [name, value] of Object.entries(set.headers ?? {})) response.setHeader(name, value);
      if (typeof set.body === 'string') response.writeHead(set.status ?? 200).end(set.body);
      else sendJson(response, set.status ?? 200, set.body ?? { message: '' });
      return;
    }
    // Each of the two tells whether it has answered, and the next is tried only if not.
    if (await answerApi(request, response, path, sent, state)) return;
    if (await answerSite(request, response, path, state, files)) return;
    sendJson(response, 404, { code: '404', message: `No answer for ${path}` });
  }

  const server = createServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      // These two are the sender's doing: they get 400 and stay out of the log, anything else gets
      // 500 and is logged.
      const expected = error instanceof BodyTooLarge || error instanceof URIError;
      if (!expected) console.error(`${request.method} ${request.url}:`, error);
      // Once headers are out the status can't change any more, so breaking the connection is the
      // only way left to show the failure.
      if (response.headersSent) response.destroy();
      else sendJson(response, expected ? 400 : 500, { message: 'The request could not be answered' });
    });
  });
  // Passes a function, not the state itself, which would be the old one after a reset.
  acceptPushes(server, interference, () => state);
  await new Promise<void>((done, fail) => {
    server.once('error', fail);
    server.listen(port, host, done);
  });

  return {
    url: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${(server.address() as AddressInfo).port}/`,
    next: (path, answer) => interference.next(path, answer),
    asked: (path) => interference.asked(path),
    reset,
    // Read anew at each access: whoever keeps the result in a variable holds the old site after a
    // reset.
    get state() {
      return state;
    },
    close: () =>
      new Promise((done) => {
        // Closing stops new connections but waits for the open ones, so those are ended right
        // after; otherwise a kept-alive one could hold up the promise.
        server.close(() => done());
        state.pushes.drop();
        server.closeAllConnections();
      }),
  };
}

import { cookies } from '@/platform/cookies';
import type { HostSigner } from '@/platform/hostSigner';
import { NoAnswer, send, type WireResponse } from '@/platform/http';
import { CacheTool } from '../cache/CacheTool';
import { session } from '../session';
import { hostNameOf, RegTool } from '../tools/RegTool';
import { encodeFields, withQuery } from './encode';
import { failures } from './failures';
import { siteWordsIn } from './messageIn';
import { dropEmptyRows } from './read';
import type { ApiEnvelope, CallCache, CallOptions, Fields, ReturnPart, Transport } from './types';

export interface Router {
  push(route: string, params?: Fields): void;
}

/** What the handlers get to see of a request: which call it was, and whose session it ran in. */
export interface RequestTrace {
  url: string;
  userToken?: string;
}

export interface SuccessInput {
  res: RequestTrace & { status: number; data: unknown };
  router: Router | null;
}

export interface ErrorInput {
  err: RequestTrace &
    Pick<CallOptions, 'isBackground' | 'tellsNoAnswer'> & { response?: { status: number; data: unknown } };
  router: Router | null;
}

export interface ServiceOptions {
  timeout?: number;
  configs?: { publicParam: Fields; httpHeaders: Record<string, string> };
  history?: Router;
  successHandling?: (input: SuccessInput) => void | Promise<void>;
  errorHandling?: (input: ErrorInput) => void | Promise<void>;
  hostSigner?: typeof HostSigner;
}

interface LineHeaders {
  Host?: string;
  /** A domain line answers under its own name, which nobody signs. */
  noSigHost?: string;
  /** The host that requests to this line are signed for; the first request fixes it. */
  beforeSignature?: string;
}

const GET_RETRIES = 3;
const RETRY_AFTER = 3000;

interface KeptAnswer {
  isFresh(locale: string): boolean;
  response: Promise<WireResponse>;
}

/** Where requests go, and in whose name. */
export interface Client {
  baseUrl: string;
  options: ServiceOptions;
  line: LineHeaders;
  readonly answers: Map<string, KeptAnswer>;
  /** The language that is asked for. */
  lang(): Promise<string | false | null> | string;
  /** The session's token, for requests to the line. */
  token(): Promise<string | null> | undefined;
  sign(headers: Record<string, string>): Record<string, string>;
}

/** One setting for all callers: lines and options change for the whole app at once. */
const app: Client = {
  baseUrl: '',
  options: {},
  line: {},
  answers: new Map(),
  lang: () => CacheTool.getData('lang'),
  token: () => CacheTool.getData('userToken'),
  sign: signHost,
};

/** A status that the site defines is an answer: asking again would only delay it. */
function worthRetrying(failure: unknown): boolean {
  if (failure instanceof NoAnswer) return failure.reason !== 'calledOff';
  const status = failure instanceof BadStatus ? failure.response.status : 0;
  return status === 408 || status === 429 || (status >= 504 && status < 600);
}

class BadStatus extends Error {
  constructor(readonly response: WireResponse) {
    super(`HTTP ${response.status}`);
  }
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * Every answer is a record. An empty body is none, but no fault either; anything else came from elsewhere. Some servers
 * write codes as numbers: to all who read one it is a text. Rows that are `null` reach nobody.
 */
function parseBody(body: string): Fields | undefined {
  const answer: unknown = body.trim() ? JSON.parse(body) : null;
  if (answer === null) return undefined;
  dropEmptyRows(answer);
  if (isRecord(answer))
    return typeof answer.code === 'number' ? { ...answer, code: `${answer.code}` } : answer;
  throw new TypeError('The answer is no record');
}

/**
 * Carries every call to the site's server. A call resolves to the answer or to nothing and never rejects. What the
 * handlers given to `setOptions` don't say of a failure, `createStep` tells whoever has pressed a button.
 */
export class HttpCorvoService implements Transport {
  constructor(private readonly client = app) {}

  /** Forgets line and options, as if the app had just started. */
  reset(): void {
    Object.assign(this.client, { baseUrl: '', options: {}, line: {} });
    this.client.answers.clear();
  }

  setOptions(options: ServiceOptions): void {
    this.client.options = options;
  }

  /** Points every later request at a line. The site's cookies move along. */
  async setBaseUrl({ http, https }: { http: string; https?: string }, host: string | null): Promise<void> {
    const { client } = this;
    const old = client.baseUrl;
    const address = https || http;
    client.baseUrl = address;
    if (RegTool.validIp(address)) {
      client.line = host === null ? {} : { Host: host };
    } else {
      const name = hostNameOf(address);
      client.line = { Host: name, noSigHost: name };
    }
    if (old && old !== address) await cookies.copyToNewBaseUrl(address, true, old);
    await cookies.setBaseUrl(address);
  }

  ajaxPost<Answer = ApiEnvelope<Fields>>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm = false,
  ) {
    return call<Answer>(this.client, { verb: 'POST', path, params, options, cache, isForm, shared: true });
  }

  _ajaxPost<Answer = ApiEnvelope<Fields>>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm = false,
  ) {
    return call<Answer>(this.client, { verb: 'POST', path, params, options, cache, isForm, shared: false });
  }

  ajaxGet<Answer = ApiEnvelope<Fields>>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
  ) {
    return call<Answer>(this.client, {
      verb: 'GET',
      path,
      params,
      options,
      cache,
      isForm: false,
      shared: true,
    });
  }
}

/**
 * Signs the host of an IP line. The first request after the line was chosen goes unsigned; a request with a
 * host of its own always does.
 */
function signHost(headers: Record<string, string>): Record<string, string> {
  const host = headers.Host;
  const { line, options } = app;
  if (!headers.beforeSignature && host === line.Host) line.beforeSignature = host;
  if (!host || headers.noSigHost || headers.beforeSignature !== host || !options.hostSigner) return headers;
  const signed = options.hostSigner.signature({ host });
  return { ...headers, Host: signed.host, ...(signed.sig ? { sig: signed.sig } : {}) };
}

interface Call {
  verb: 'GET' | 'POST';
  path: string;
  params: Fields | undefined;
  options: CallOptions | undefined;
  cache: CallCache | undefined;
  isForm: boolean;
  /** Whether locale and public parameters go along. */
  shared: boolean;
}

async function call<Answer>(client: Client, given: Call): Promise<Answer | undefined> {
  const trace: RequestTrace = { url: given.path };
  const router = client.options.history ?? null;
  const options: CallOptions = isRecord(given.options) ? given.options : {};
  const { isBackground, tellsNoAnswer } = options;
  // Whoever presses a button meanwhile has to hear of their own call.
  const note = (failure: object) => isBackground || failures.note(failure);
  let words = '';
  try {
    // A full address leads to another server, which must not learn the line's host, signature or session.
    const elsewhere = /^https?:\/\//i.test(given.path);
    const [lang, userToken] = await Promise.all([client.lang(), elsewhere ? undefined : client.token()]);
    if (userToken) trace.userToken = userToken;
    const isStillHere = session.mark();

    const locale = (lang || 'zh_CN').replace('-', '_');
    const fields = given.shared
      ? { locale, ...client.options.configs?.publicParam, ...given.params }
      : { ...given.params };
    const json = options.isForm ?? given.isForm;
    const path = given.path + (options.isSuffix === false ? '' : '.html');
    const address = elsewhere ? path : onLine(client.baseUrl, path);
    trace.url = address;
    const contentType = json ? 'application/json' : 'application/x-www-form-urlencoded';
    const headers = client.sign({
      'X-Requested-With': 'XMLHttpRequest',
      ...client.options.configs?.httpHeaders,
      ...(elsewhere ? {} : dropUnset(client.line)),
      ...oneHost(options.opts?.headers),
      ...(userToken ? { userToken } : {}),
      ...(given.verb === 'POST' ? { 'Content-Type': `${contentType}; charset=UTF-8` } : {}),
    });
    const request = {
      method: given.verb,
      url: given.verb === 'GET' ? withQuery(address, fields) : address,
      headers,
      body: given.verb === 'GET' ? undefined : json ? JSON.stringify(fields) : encodeFields(fields),
      timeout: options.opts?.timeout || client.options.timeout || 30_000,
      signal: options.opts?.signal,
      onSent: options.opts?.onSent,
    };

    const response = await cached(client.answers, given, options, locale, async () => {
      for (let tries = 0; ; tries += 1) {
        try {
          const answer = await send(request);
          if (answer.status < 200 || answer.status > 299) throw new BadStatus(answer);
          return answer;
        } catch (failure) {
          // A POST may pay, draw or transfer: it is never sent twice.
          const isOnce = given.verb === 'POST' || options.once;
          if (isOnce || tries === GET_RETRIES || !worthRetrying(failure)) throw failure;
          await wait(RETRY_AFTER);
        }
      }
    });
    const data = response.status === 200 ? parseBody(String(response.body)) : undefined;
    if (!data) note(trace);
    // What the site refuses to a member who has left is no news to whoever is here now.
    else if (userToken && !isStillHere()) failures.tell(data);
    // What is refused now may be granted the next moment.
    if (!data || (data.code ?? '0') !== '0') client.answers.delete(nameOf(given));
    if (response.status !== 200) return undefined;
    void tell(() =>
      client.options.successHandling?.({ res: { ...trace, status: response.status, data }, router }),
    );
    if (!data) return undefined;
    return pick(
      { data, headers: response.headers, status: response.status },
      options.returnDataType,
    ) as Answer;
  } catch (failure) {
    client.answers.delete(nameOf(given));
    const response = failure instanceof BadStatus ? failure.response : undefined;
    const err = {
      ...trace,
      isBackground,
      tellsNoAnswer,
      response: response && { status: response.status, data: response.body },
    };
    note(err);
    if (failure instanceof NoAnswer && (isBackground || failure.reason === 'calledOff')) failures.tell(err);
    else void tell(() => client.options.errorHandling?.({ err, router }));
    if (err.response && !failures.isTold(err)) words = siteWordsIn(err.response);
    return undefined;
  } finally {
    if (tellsNoAnswer) failures.noteMove(words);
  }
}

/** A handler's own fault must not cost the caller its answer. */
async function tell(handler: () => void | Promise<void>): Promise<void> {
  try {
    await handler();
  } catch (fault) {
    if (__DEV__) console.warn(fault);
  }
}

/** The slash between line and path is ours: without it, a path could change the host. */
function onLine(baseUrl: string, path: string): string {
  return `${baseUrl.replace(/\/$/, '')}${path.startsWith('/') ? '' : '/'}${path}`;
}

/** Header names know no case, but a record does: two spellings would go out as two hosts. */
function oneHost({ host, ...others }: Record<string, string> = {}): Record<string, string> {
  return host ? { ...others, Host: host } : others;
}

function dropUnset(record: LineHeaders): Record<string, string> {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value)) as Record<string, string>;
}

function pick(answer: Record<ReturnPart, unknown>, parts: ReturnPart[] = ['data']): unknown {
  return parts.length === 1 && parts[0] === 'data' ? answer.data : parts.map((part) => answer[part]);
}

/** What an answer is kept under. */
const nameOf = ({ cache, path }: Call): string => cache?.name || path.slice(path.lastIndexOf('/') + 1);

/** An answer, or the wait for it, serves whoever asks again in time: the same member, in the same language. */
function cached(
  answers: Client['answers'],
  given: Call,
  options: CallOptions,
  locale: string,
  ask: () => Promise<WireResponse>,
): Promise<WireResponse> {
  const time = isRecord(given.cache) ? Number(given.cache.time) : 0;
  if (!time) return ask();
  const kept = answers.get(nameOf(given));
  if (kept?.isFresh(locale) && options.setGetCache !== 0) return kept.response;
  const until = Date.now() + time;
  const isSameMember = session.mark();
  const response = ask();
  answers.set(nameOf(given), {
    isFresh: (asked) => asked === locale && isSameMember() && Date.now() < until,
    response,
  });
  return response;
}

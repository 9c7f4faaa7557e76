/** How a request names the parts of an answer that its caller wants back. */
export type ReturnPart = 'data' | 'headers' | 'status';

export interface CallOptions {
  /** false sends the path as it is, without ".html". */
  isSuffix?: boolean;
  opts?: {
    headers?: Record<string, string>;
    timeout?: number;
    /** A call that this calls off resolves to nothing, and nobody is told of a failure. */
    signal?: AbortSignal;
    /** The request has left, with the session's token and cookies. */
    onSent?: () => void;
  };
  returnDataType?: ReturnPart[];
  /** true sends the fields as a JSON body. The name is the server team's; a form is the default. */
  isForm?: boolean;
  /** For a GET that changes something: it is never asked again by itself. */
  once?: boolean;
  /** Nobody has asked for it: that it failed is no news, unless the session has ended or the site is closed. */
  isBackground?: boolean;
  /** Its caller says what a missing answer means. The app's own words would invite to a second try. */
  tellsNoAnswer?: boolean;
  /** 0 makes a call pass over a kept answer. */
  setGetCache?: number;
}

/**
 * Keeps an answer under `name` for `time` milliseconds, for the same member and language; without a time nothing is
 * kept. Without a name it is the end of the path: fields don't tell answers apart.
 */
export interface CallCache {
  time?: number | false;
  name?: string;
}

export type Fields = Record<string, unknown>;

/** What nearly every call answers. "0" is success; everything else explains itself in `message`. */
export interface ApiEnvelope<Data = unknown> {
  code?: string;
  data?: Data;
  message?: string;
}

/** The three ways a call leaves the app. Each resolves to the answer, or to nothing; none rejects. */
export interface Transport {
  /** GET; the query carries the locale, the public parameters and the call's fields. */
  ajaxGet<Answer = ApiEnvelope>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm?: boolean,
    copyHeaders?: boolean,
  ): Promise<Answer | undefined>;
  /** POST; the body carries the locale, the public parameters and the call's fields. */
  ajaxPost<Answer = ApiEnvelope>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm?: boolean,
  ): Promise<Answer | undefined>;
  /** POST of the call's own fields alone. */
  _ajaxPost<Answer = ApiEnvelope>(
    path: string,
    params?: Fields,
    options?: CallOptions,
    cache?: CallCache,
    isForm?: boolean,
  ): Promise<Answer | undefined>;
}

export interface WireRequest {
  method: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** Milliseconds until the request counts as failed. */
  timeout: number;
  /** Calls the request off; an answer still under way is then lost, its cookies too. */
  signal?: AbortSignal;
  /** The request has left: what it carries may go now. */
  onSent?: () => void;
  /** Without cookies, and without taking any: the answer is what anybody gets. */
  asNobody?: boolean;
  /** true gives the body as bytes, for pictures. */
  binary?: boolean;
}

export interface WireResponse {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: string | ArrayBuffer;
  url: string;
}

/** Why no answer came. An answer with any status is an answer. */
export class NoAnswer extends Error {
  constructor(readonly reason: 'network' | 'timeout' | 'calledOff') {
    super(reason === 'timeout' ? 'timeout' : 'Network Error');
  }
}

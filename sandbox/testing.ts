import { type Sandbox, startSandbox } from './startSandbox.ts';

interface Body {
  code?: string;
  message?: string;
  success?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: a test reads whatever the call answers
  [field: string]: any;
}

/** A phone for the tests: it keeps its cookies and its token, as the app does. */
export class Visitor {
  private cookies = new Map<string, string>();
  userToken = '';
  private readonly sandbox: Sandbox;

  constructor(sandbox: Sandbox, marker = 'phone-1') {
    this.sandbox = sandbox;
    this.cookies.set('rn_token', marker);
  }

  private headers(): Record<string, string> {
    const cookie = [...this.cookies].map(([name, value]) => `${name}=${value}`).join('; ');
    return this.userToken ? { cookie, userToken: this.userToken } : { cookie };
  }

  private async take(path: string, init: RequestInit): Promise<Response> {
    const answer = await fetch(new URL(path, this.sandbox.url), { ...init, headers: this.headers() });
    for (const cookie of answer.headers.getSetCookie()) {
      const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      this.cookies.set(name, value);
    }
    this.userToken = answer.headers.get('usertoken') ?? this.userToken;
    return answer;
  }

  /** `path` without the server's ".html". */
  async ask(path: string, fields: Record<string, string> = {}): Promise<Body> {
    const answer = await this.take(`${path}.html`, { method: 'POST', body: new URLSearchParams(fields) });
    return { status: answer.status, ...((await answer.json()) as Body) };
  }

  signIn = (username = 'demo88', password = 'demo8888', more = {}) =>
    this.ask('/mobile-api/v5/passport/login', { username, password, ...more });

  /** Looks at a picture with a code and reads it. */
  async readCode(kind: string): Promise<string> {
    await this.take(`/mobile-api/captcha/${kind}.html?t=${Date.now()}`, {});
    return this.sandbox.state.sessions.find(this.cookies.get('SID'), undefined).codes.get(kind) ?? '';
  }

  /** Solves the puzzle before a form; the answer is its key. */
  async solvePuzzle(type: string): Promise<string> {
    const { data } = await this.ask('/mobile-api/v5/captcha/init', { type });
    const answer = this.sandbox.state.puzzles.answerOf(data.randomKey);
    const randomVal = typeof answer === 'string' ? answer : JSON.stringify(answer);
    await this.ask('/mobile-api/v5/captcha/check', { randomKey: data.randomKey, randomVal });
    return data.randomKey;
  }
}

/** One site for a file's tests, new for each of them. */
export function testSite(): { sandbox: Sandbox } {
  const site = {} as { sandbox: Sandbox };
  beforeAll(async () => {
    site.sandbox = await startSandbox({ port: 0 });
  });
  beforeEach(() => site.sandbox.reset());
  afterAll(() => site.sandbox.close());
  return site;
}

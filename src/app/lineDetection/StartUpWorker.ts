import { account } from '@/api/account';
import { origin } from '@/api/origin';
import { CacheTool } from '@/core/cache/CacheTool';
import { SidTool } from '@/core/cache/SidTool';
import { configs } from '@/core/configs';
import { fetchCode } from '@/core/fetchCode';
import type { CallOptions } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { setCurrent } from '@/core/line/currentLine';
import { LineChecker } from '@/core/line/LineChecker';
import { buildLineProbePlan } from '@/core/line/lineProbePlan';
import type { LineParams } from '@/core/line/types';
import { UriTool } from '@/core/line/UriTool';
import { siteConfig } from '@/core/siteConfig';
import { device } from '@/platform/device';
import { send } from '@/platform/http';
import { settings } from '@/platform/settings';
import type { NativeSiteConfig } from '@/platform/siteConfig';
import { chooseLanguage } from '../chooseLanguage';
import { enterDebugLine, enterLine } from './enterLine';

export interface StartUpView {
  /** Debug mode works on a fixed line: there is nothing to check and no progress to show. */
  debug: boolean;
  showLogo: boolean;
  found: boolean;
  progress: number;
  error?: { title: string; message: string };
  /** The advertisement's picture, once it shows. */
  ad?: string;
  /** Seconds until the advertisement ends. */
  countdown: number;
}

/** What the worker needs of the screen it works for. */
interface StartUpHost {
  onChange(view: StartUpView): void;
  /** Loads switches and home data; "partly" when the line answers, but can't deliver the latter. */
  getFetchFn(options: CallOptions): Promise<boolean | 'partly'>;
  /** Fetches what the main stack needs; rejects when it can't be had. */
  loadMain(): Promise<unknown>;
  replace(route: 'main' | 'error607'): void;
  /** false while another page covers the start-up screen. */
  isShown(): boolean;
}

type Problem = 'network' | 'line' | 'host' | 'checkDo';
const PROBLEMS: Record<number, Problem> = { 1: 'network', 2: 'line', 3: 'host', 4: 'checkDo' };

/** A line that is silent for so long is left for the next; nobody should wait while others could answer. */
const LINE_PATIENCE = 5000;
/** Over a very slow network no line answers sooner: whoever has seen the start fail gets the usual time. */
const USUAL_PATIENCE = 30_000;
const AD_PATIENCE = 3000;
const SITE_DATA_AFTER = 1500;
const AD_AFTER = 500;
const AD_SECONDS = 3;
const MAIN_AFTER = 1000;
const PROGRESS_STEP = 0.05;

export const startView: StartUpView = {
  debug: false,
  showLogo: false,
  found: false,
  progress: 0,
  countdown: AD_SECONDS,
};

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Takes the app from the shell's site configuration over a working server line to the main stack. */
export class StartUpWorker {
  private view = startView;
  private publicIp = '';
  /** Counts the detections: what an earlier one still does is no longer wanted. */
  private run = 0;
  private patience = LINE_PATIENCE;
  private isOver = false;
  /** The site has answered over the last line, though not all. */
  private isHeard = false;

  constructor(private readonly host: StartUpHost) {}

  async start(): Promise<void> {
    void CacheTool.remove('isIndexModal');
    void CacheTool.remove('userToken');
    void CacheTool.set('isOpenLogin', '0');
    await configs.ready;
    await this.detect();
    await this.askPublicIp();
  }

  /** Detects a line afresh, without trusting the one of last time. */
  async retry(): Promise<void> {
    await this.detect(true);
  }

  skip(): void {
    void this.enterMain();
  }

  unmountPage(): void {
    this.run += 1;
    this.isOver = true;
  }

  private isStarting = () => !this.isOver;

  private async detect(skipCache = false): Promise<void> {
    this.run += 1;
    const run = this.run;
    this.patience = this.view.error ? USUAL_PATIENCE : LINE_PATIENCE;
    this.show({ error: undefined, found: false, progress: 0 });
    try {
      const site = await siteConfig();
      // Calls name the language too, and it is still open when the site could not be asked before.
      await chooseLanguage();
      if (run !== this.run) return;
      setCurrent(site, true);
      this.show({ showLogo: site.isShowLogo === '1', debug: site.isLocalhost === 'true' });
      if (site.isLocalhost === 'true') {
        await enterDebugLine(this.isStarting);
        if (!(await this.enterSite(run))) await this.enterSite(run, 'network');
      } else if (site.code && site.s) await this.findLine(run, site, skipCache);
      else this.fail('line');
    } catch {
      if (run === this.run) this.fail('line');
    }
  }

  private async findLine(run: number, site: NativeSiteConfig, skipCache: boolean): Promise<void> {
    const checker = new LineChecker({
      onContentChange: () => {
        if (run === this.run) this.show({ progress: Math.min(1, this.view.progress + PROGRESS_STEP) });
      },
    });
    const plan = buildLineProbePlan(site);
    let outcome = await checker.getAvailableLines(plan, skipCache, false);
    let isRetried = false;
    while (run === this.run) {
      this.show({ progress: 1 });
      if (!outcome || !('params' in outcome)) {
        const problem = PROBLEMS[outcome ? outcome.error : 0] ?? 'network';
        if (isRetried) {
          forgetLines();
          await this.enterSite(run, problem);
        } else this.fail(problem);
        return;
      }
      const line = outcome.params;
      if (!line.domain) {
        this.fail('line');
        return;
      }
      this.show({ found: true });
      await enterLine(line, site, this.isStarting);
      await wait(SITE_DATA_AFTER);
      if (run !== this.run || (await this.enterSite(run))) return;
      if (!(await othersRemain(line))) {
        await this.enterSite(run, 'network');
        return;
      }
      // The line answers probes but not the site: the others of its list get their turn.
      outcome = await checker.getAvailableLines(plan, true, true);
      isRetried = true;
    }
  }

  /**
   * Loads the site over the current line and goes on into the app; false when the line can't deliver it.
   *
   * With `problem` no other line is left, and this one is asked once more: a single call may have got lost. If the site
   * was silent altogether, the member reads of the problem meanwhile. What comes after all still opens the app.
   */
  private async enterSite(run: number, problem?: Problem): Promise<boolean> {
    const tell = () => {
      if (problem && run === this.run) this.fail(problem);
    };
    const late = setTimeout(tell, this.isHeard ? LINE_PATIENCE : 0);
    const line = new AbortController();
    void ensureSession(line.signal);
    const timeout = problem ? USUAL_PATIENCE : this.patience;
    const loaded = await this.host.getFetchFn({ once: true, opts: { timeout } });
    clearTimeout(late);
    // An error page that came up meanwhile says what there is to say.
    if (run !== this.run || !this.host.isShown()) return true;
    this.isHeard = loaded === 'partly';
    if (loaded !== true) {
      line.abort();
      tell();
      return false;
    }
    this.show({ error: undefined });
    void CacheTool.remove('coreErrorLine');
    await this.advertise(run);
    return true;
  }

  private async advertise(run: number): Promise<void> {
    const answer = await origin.getIntoAppAd({}, { once: true, opts: { timeout: AD_PATIENCE } });
    if (answer?.code === '607') {
      this.leave('error607');
      return;
    }
    await wait(AD_AFTER);
    const picture = answer?.code === '0' ? answer.data?.initAppAd : undefined;
    if (picture && run === this.run) {
      this.show({ ad: UriTool.dealURI(picture), countdown: AD_SECONDS });
      for (let left = AD_SECONDS - 1; left >= -1; left -= 1) {
        await wait(1000);
        if (run !== this.run) return;
        if (left >= 0) this.show({ countdown: left });
      }
    }
    await wait(MAIN_AFTER);
    if (run === this.run) await this.enterMain();
  }

  /** The main stack opens once it is there: until then the start can be tried again without losing anything. */
  private async enterMain(): Promise<void> {
    this.run += 1;
    const run = this.run;
    const giveUp = () => {
      if (run !== this.run) return;
      this.show({ ad: undefined });
      this.fail('network');
    };
    // Code that comes after all still opens the app.
    const late = setTimeout(giveUp, USUAL_PATIENCE);
    try {
      await fetchCode(this.host.loadMain);
      if (run === this.run) this.leave('main');
    } catch {
      giveUp();
    } finally {
      clearTimeout(late);
    }
  }

  /** Ends the start: whatever timer is still running finds its detection over. */
  private leave(route: 'main' | 'error607'): void {
    this.run += 1;
    if (this.host.isShown()) this.host.replace(route);
  }

  /** Support asks for the public address when the server can't be reached. */
  private async askPublicIp(): Promise<void> {
    if (!settings.publicIpUrl) return;
    const request = { method: 'GET' as const, url: settings.publicIpUrl, headers: {}, timeout: 5000 };
    const answer = await send(request).catch(() => undefined);
    if (answer?.status === 200) this.publicIp = String(answer.body).trim();
  }

  private show(change: Partial<StartUpView>): void {
    this.view = { ...this.view, ...change };
    this.host.onChange(this.view);
  }

  private fail(problem: Problem): void {
    const title = t(`view.local.lineDetection.error.${problem}.title`);
    const message = t(`view.local.lineDetection.error.${problem}.message`);
    const version = `${device.appVersion}${configs.updateLabel}`;
    this.show({
      error: { title, message: typeof message === 'string' ? message : message(this.publicIp, version) },
    });
  }
}

/** The server knows its visitors by a cookie, which one call brings. */
async function ensureSession(signal: AbortSignal): Promise<void> {
  // The id kept from last time may be another line's, which this one has no cookie for.
  void CacheTool.remove('sid');
  if (!(await SidTool.get())) await account.getHttpCookie({}, { opts: { signal } });
}

/** Notes that a line failed; once all of its list have, the list is forgotten and the answer is no. */
async function othersRemain({ ip, queue }: LineParams): Promise<boolean> {
  const failed = new Set(await CacheTool.getData('coreErrorLine')).add(ip);
  if (queue.some((entry) => !failed.has(entry))) {
    void CacheTool.set('coreErrorLine', [...failed]);
    return true;
  }
  forgetLines();
  return false;
}

/** The next start asks for a new list: all lines of this one have failed. */
function forgetLines(): void {
  void CacheTool.remove('coreErrorLine');
  void CacheTool.remove('per_urlsCache');
}

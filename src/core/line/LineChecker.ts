import { CacheTool } from '../cache/CacheTool';
import { runtime } from '../runtime';
import { shuffle } from '../tools/shuffle';
import { type Clock, createCheck, isFound, listIn, type Race, type Sender } from './lineCheck';
import { PROTOCOLS, portsOf, probeAddress, probeAddressAt, stepOf } from './protocols';
import { Service } from './Service';
import type { LineParams, LineProbePlan, LineResult, LocalLines } from './types';

type Cache = Pick<typeof CacheTool, 'getData' | 'set' | 'remove'>;

interface Inputs {
  sender?: Sender;
  cache?: Cache;
  clock?: Clock;
  /** Gets all progress so far as text, the newest first. */
  onContentChange?: (text: string) => void;
}

/** Entries to probe, or addresses of lists to fetch. */
type QueueSpec = Pick<LineParams, 'queue' | 'final' | 'type'> & { host?: string; domain?: string };
type ProbeSpec = Omit<LineParams, 'ip'>;

const timer: Clock = (callback, ms) => {
  const id = setTimeout(callback, ms);
  return () => clearTimeout(id);
};

/** Finds a server line that answers from where the member is: the last one, or one of the site's lists. */
export class LineChecker {
  processContent = '';
  /** The list addresses of this run; what HTTPDNS answers is asked in the same way. */
  private backupDomainUrl: string[] = [];
  private readonly check: ReturnType<typeof createCheck>;
  private readonly cache: Cache;
  private readonly onContentChange: Inputs['onContentChange'];

  constructor({ sender, cache = CacheTool, clock = timer, onContentChange }: Inputs = {}) {
    this.check = createCheck(sender ?? runtime.CurrentService ?? new Service(), clock, (...line) =>
      this.report(...line),
    );
    this.cache = cache;
    this.onContentChange = onContentChange;
  }

  /** With `retry` only the other lines of the last one's list are tried, without those that failed. */
  async getAvailableLines(plan: LineProbePlan, skipCache = false, retry = false): Promise<LineResult> {
    const kept = await this.cache.getData('per_urlsCache');
    const first = kept && !skipCache ? kept : plan.result;
    this.backupDomainUrl = plan.backupDomain;

    const steps: [name: string, run: () => Promise<LineResult>][] = [];
    if (Object.keys(first).length > 1) {
      if (first.httpType) steps.push(['check', () => this.probeAgain(first as LineParams)]);
      else void this.cache.remove('per_urlsCache');
    } else if (retry && kept) {
      const failed = (await this.cache.getData('coreErrorLine')) ?? [];
      // The line that answers is to be used as it was probed, whatever kind of entry it is.
      const step = stepOf(kept);
      for (const ip of kept.queue.filter((entry) => !failed.includes(entry))) {
        const line: LineParams = { ...kept, ip, type: '0', protocol: step, domainProtocols: step };
        steps.push(['check', () => this.probeAgain(line)]);
      }
    }
    if (!retry) {
      const local = plan.localLines ?? {};
      steps.push(['checkDns', () => this.checkDns(plan.aliDns)]);
      if (Object.keys(local).length) steps.push(['checkLocalLines', () => this.checkLocalLines(local)]);
      else steps.push(['checkBackupDomain', () => this.checkBackupDomain(plan.backupDomain)]);
    }

    const outcome = await this.asyncLoop(steps, async ([name, run]) => {
      const result = await run();
      if (isFound(result)) this.report('最终检测结果：\n已检测到可用的线路\n', name, JSON.stringify(result));
      return result;
    });
    if (!isFound(outcome)) return outcome;
    const params = { ...outcome.params, ...portsOf(outcome.params) };
    void this.cache.set('per_urlsCache', params);
    return { ...outcome, params };
  }

  /** The first line found, else what the last item came to. */
  async asyncLoop<Item>(items: Item[], step: (item: Item) => Promise<LineResult>): Promise<LineResult> {
    let outcome: LineResult = false;
    for (const item of items) {
      outcome = await step(item);
      if (isFound(outcome)) break;
    }
    return outcome;
  }

  /** Asks public name servers for a list host, for members whose own name server hides it. */
  async checkDns(queries: string[]): Promise<LineResult> {
    const [template] = this.backupDomainUrl;
    if (!template) return false;
    for (const query of shuffle([...queries])) {
      const { entries, host } = listIn(await this.check(false, query, {}));
      const queue = entries.map((ip) => template.replace(/^(https?:\/\/)[^/:]+/, (_, scheme) => scheme + ip));
      const outcome = await this.asyncCheckQueue({ queue: shuffle(queue), final: false, type: '1', host });
      if (isFound(outcome)) return outcome;
    }
    return false;
  }

  checkBackupDomain(addresses: string[]): Promise<LineResult> {
    return this.asyncCheckQueue({ queue: shuffle([...addresses]), final: false, type: '1' });
  }

  checkLocalLines({ httpDns = [], defDomain = [], domain }: LocalLines): Promise<LineResult> {
    const lists = httpDns.map(({ ip, account, host }) => `http://${ip}/${account}/d?host=${host}`);
    const specs: QueueSpec[] = [
      { queue: lists, final: false, type: '0', domain },
      { queue: [...defDomain], final: true, type: '0', domain },
    ];
    return this.asyncLoop(specs, (spec) => this.asyncCheckQueue(spec));
  }

  /** Probes the lines of a queue, or those of the first list in it that can be had. */
  async asyncCheckQueue(spec: QueueSpec): Promise<LineResult> {
    if (spec.final) return this.walkProtocols(spec);
    for (const address of spec.queue) {
      const { entries, domain } = listIn(await this.check(false, address, spec));
      if (!entries.length) continue;
      const lines = { queue: entries, final: true, type: spec.type, domain: domain ?? spec.domain };
      const outcome = await this.walkProtocols(lines);
      // Every list host knows the same lines: when none of them answers, the other hosts can't help.
      if (outcome) return outcome;
    }
    return { status: false, error: 2 };
  }

  private async walkProtocols({ queue, final, type, domain = '' }: QueueSpec): Promise<LineResult> {
    const steps = PROTOCOLS[type];
    for (const [index, [protocol, domainProtocols]] of steps.entries()) {
      const isLastProtocol = index === steps.length - 1;
      const spec = { queue, final, type, domain, host: domain, protocol, domainProtocols, isLastProtocol };
      const outcome = await this.concurrentCheckQueue(spec);
      if (outcome) return outcome;
    }
    return false;
  }

  /** Probes all entries at once. The first to answer is the line; nobody waits for the others. */
  concurrentCheckQueue(spec: ProbeSpec): Promise<LineResult> {
    const race: Race = { onOff: true };
    return new Promise((resolve) => {
      let open = spec.queue.length;
      if (!open) resolve(false);
      for (const ip of spec.queue) {
        const params = { ...spec, ip };
        void this.check(true, probeAddressAt(stepOf(params), ip), params, race).then((outcome) => {
          open -= 1;
          if (isFound(outcome) || open === 0) resolve(outcome);
        });
      }
    });
  }

  private probeAgain(line: LineParams): Promise<LineResult> {
    return this.check(true, probeAddress(line.httpType ?? 'http', line.ip, line.port), line);
  }

  private report(label: string, address: string, detail: string): void {
    const parts = [`${label}：`, address, detail, '='.repeat(32), this.processContent];
    this.processContent = parts.join(`\n\n${' '.repeat(6)}`);
    this.onContentChange?.(this.processContent);
  }
}

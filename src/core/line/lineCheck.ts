import { askTwice } from '../askTwice';
import { BadAnswer, type Service, type ServiceResponse } from './Service';
import type { FoundLine, LineParams, LineResult } from './types';

export type Sender = Pick<Service, 'send'>;
/** Calls back after so many milliseconds, unless the function it gives is called first. */
export type Clock = (callback: () => void, ms: number) => () => void;
/** Shared by the probes of a batch: only the first answer counts. */
export interface Race {
  onOff: boolean;
}

const PATIENCE = 5000;

/** What the progress text says of a status; the site has some of its own. */
const errorCode: Record<number, string> = {
  403: '无权限访问',
  404: '请求链接或页面找不到',
  500: '代码错误',
  502: '网络连接错误',
  600: 'session已过期',
  601: '需要输入安全密码',
  602: '服务忙',
  603: '域名不存在',
  604: '临时域名过期',
  605: 'ip被限制 605',
  606: '您的账号在其他设备登录',
  607: '站点维护 607',
  608: '重复请求',
  609: '站点不存在',
  1001: '请先登录',
};

export function isFound<Params>(outcome: LineResult<Params>): outcome is FoundLine<Params> {
  return outcome !== false && 'result' in outcome;
}

/** What a list host or HTTPDNS answered, as far as it is usable. */
export function listIn(outcome: LineResult<unknown>): { entries: string[]; domain?: string; host?: string } {
  const { ips, domain, host } = Object(isFound(outcome) ? outcome.result : {});
  const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
  return {
    entries: Array.isArray(ips) ? ips.filter((entry) => text(entry)) : [],
    domain: text(domain),
    host: text(host),
  };
}

function reasonOf(failure: unknown): string {
  if (!(failure instanceof BadAnswer)) return failure instanceof Error ? failure.message : String(failure);
  const { status } = failure.response;
  return `${errorCode[status] ?? status},errorCode:${status}`;
}

/** A probe must say "ok": the log-in page of a public network answers every address with a 200 too. */
function claim(answer: unknown, race: Race): void {
  if (!String(answer).toLowerCase().startsWith('ok')) throw new Error('Unexpected Answer');
  if (!race.onOff) throw new Error('Already Return Ones');
  race.onOff = false;
}

function ask(sender: Sender, clock: Clock, url: string, headers: Record<string, string>, race: Race) {
  return new Promise<ServiceResponse>((resolve, reject) => {
    const stop = clock(() => reject(new Error('Request Timeout!')), PATIENCE);
    // The request's own limit only frees the connection, some time after nobody waits any more.
    const settings = { headers, timeout: 2 * PATIENCE };
    const answer = askTwice(async (isAgain) => {
      if (!race.onOff) throw new Error('Already Return Ones');
      // A browser holds the same address back until it has answered.
      return sender.send(url, 'get', isAgain ? { ...settings, params: { again: 1 } } : settings);
    });
    answer.finally(stop).then(resolve, reject);
  });
}

/** Makes the one request that everything else is built of: a probe of a line when `final`, else for a list. */
export function createCheck(
  sender: Sender,
  clock: Clock,
  report: (label: string, address: string, detail: string) => void,
) {
  return async <Params extends Partial<LineParams>>(
    final: boolean,
    address: string,
    params: Params,
    race: Race = { onOff: true },
  ): Promise<LineResult<Params>> => {
    const domain = final ? params.domain : (params.host ?? params.domain);
    const headers = {
      ...(domain ? { domain } : {}),
      ...(final ? {} : { linepath: params.host ? 'first' : 'second' }),
    };
    // List hosts answer to their name on another port than to a bare address.
    const url = final || params.host ? address : address.replace(':1344', ':8686');
    try {
      const response = await ask(sender, clock, url, headers, race);
      if (response.status !== 200) throw new BadAnswer(response);
      if (final) claim(response.data, race);
      const outcome: FoundLine<Params> = { result: response.data, params, error: 0 };
      report(final ? '测试线路成功：' : '获取ips成功：', url, JSON.stringify(outcome));
      return outcome;
    } catch (failure) {
      report(final ? '测试线路，检测失败：' : '获取ips失败：', url, reasonOf(failure));
      return params.isLastProtocol ? { status: false, error: final ? 4 : 2 } : false;
    }
  };
}

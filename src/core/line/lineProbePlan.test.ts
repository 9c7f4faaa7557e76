import { settings } from '@/platform/settings';
import { buildLineProbePlan } from './lineProbePlan';

const query = '?code=a%26b&s=key&type=ips';

beforeAll(() => {
  settings.lineListHosts = ['one.example', 'http://127.0.0.1:8787/boss-api/app/line.html'];
  settings.lineListHostsT = ['t.example'];
  settings.httpDns = ['192.0.2.1/77/one.example'];
});

it.each([
  ['an international site', { isIntSite: 'true' }, false],
  ['a home site', { isIntSite: 'false' }, true],
])('looks for the lines of %s on the named hosts', (_case, kind, withDns) => {
  const plan = buildLineProbePlan({ code: 'a&b', s: 'key', idc: 'A', ...kind });
  expect(plan.backupDomain).toEqual([
    `https://one.example:1344/boss-api/app/line.html${query}`,
    `http://127.0.0.1:8787/boss-api/app/line.html${query}`,
  ]);
  expect(plan.aliDns).toEqual(withDns ? ['http://192.0.2.1/77/d?host=one.example'] : []);
});

it('asks the pair of data centre "T" alone, or the usual hosts where it has none', () => {
  const plan = buildLineProbePlan({ s: 'key', idc: 'T', isIntSite: 'false' });
  expect(plan.backupDomain).toEqual(['https://t.example:1344/boss-api/app/line.html?s=key&type=ips']);
  expect(plan.aliDns).toEqual([]);

  settings.lineListHostsT = [];
  const { aliDns, backupDomain } = buildLineProbePlan({ s: 'key', idc: 'T', isIntSite: 'false' });
  expect([aliDns, backupDomain[0]]).toEqual([
    [],
    'https://one.example:1344/boss-api/app/line.html?s=key&type=ips',
  ]);
});

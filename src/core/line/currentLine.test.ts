import { settings } from '@/platform/settings';
import { AppToast } from '../overlay/AppToast';
import { getCurrent, getHost, LMSiteInfo, setCurrent } from './currentLine';
import { isOnLine, lineHeaders } from './lineHeaders';
import { buildHeaders, UriTool } from './UriTool';

const ipLine = {
  currentIP: '203.0.113.7',
  currentPort: '8989',
  currentHost: 'site.example',
  currentPreUrl: 'https://203.0.113.7:8989/',
};
const domainLine = { ...ipLine, currentIP: 'line.example', currentPreUrl: 'https://line.example:443/' };

beforeAll(() => {
  settings.hostSignKey = 'key';
});

it('replaces the record and leaves earlier ones as they were', () => {
  const before = LMSiteInfo();
  setCurrent({ code: 'abc' }, true);
  setCurrent(ipLine, false);
  expect(LMSiteInfo()).toMatchObject({ ...ipLine, code: 'abc' });
  expect(getCurrent('currentIP')).toBe('203.0.113.7');
  expect(before.currentIP).toBe(settings.debugLineIp);
});

describe('the host headers', () => {
  it('are signed for a bare address only, and once a line is chosen', () => {
    setCurrent(ipLine, true);
    expect(getHost()).toEqual({ host: 'site.example' });
    setCurrent({}, false);
    expect(getHost()).toEqual({ host: 'site.example', sig: expect.stringMatching(/^[0-9a-f]{64}$/) });
    expect(getHost(false)).toEqual({ host: 'site.example' });
    setCurrent(domainLine, false);
    expect(getHost()).toEqual({ host: 'line.example' });
  });

  it('are missing, and the member told, while no site is known', () => {
    const toast = jest.spyOn(AppToast, 'error').mockImplementation();
    setCurrent({ ...ipLine, currentHost: '' }, false);
    expect(getHost()).toBe(false);
    expect(toast).toHaveBeenCalledWith('view.local.error.502.errorToast');
  });

  it.each([
    ['http://203.0.113.7:8787/a.png', true],
    ['https://203.0.113.7', true],
    ['https://elsewhere.example/203.0.113.7', false],
    ['http://203.0.113.7.elsewhere.example/', false],
    ['http://203.0.113.7:80@elsewhere.example/', false],
    ['http://203.0.113.7\\@elsewhere.example/', false],
    ['//elsewhere.example/', false],
  ])('of %s belong to the line: %s', (address, onLine) => {
    setCurrent(ipLine, false);
    expect(isOnLine(address)).toBe(onLine);
    expect('sig' in lineHeaders(address)).toBe(onLine);
  });

  it('come with device and session for the files of a member', async () => {
    setCurrent(ipLine, false);
    const headers = await buildHeaders();
    expect(headers).toMatchObject({ host: 'site.example', 'X-Requested-With': 'XMLHttpRequest' });
    expect(headers).toHaveProperty('terminalModel');
    expect(headers).not.toHaveProperty('Cookie');
  });
});

it.each([
  ['8989', '/a.png', 'http://203.0.113.7:8787/a.png'],
  ['443', '/a.png', 'http://203.0.113.7/a.png'],
  ['443', 'https://cdn.example/a.png', 'https://cdn.example/a.png'],
])('on port %s %s is found at %s', (currentPort, path, address) => {
  setCurrent({ ...ipLine, currentPort }, false);
  expect(UriTool.dealURI(path)).toBe(address);
});

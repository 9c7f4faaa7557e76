/*
 * Checks the cookie jar against Set-Cookie texts in older and newer forms, two-digit years, and
 * stored text that is no jar. The first two tests share one jar and one address, so cookies left
 * by one are still there for the next; the last test makes a jar for each case.
 */
import { deviceStore } from '../storage';
import { cookies, createJar } from '.';

const line = 'http://203.0.113.7:8787/';

// The phones' script engine takes "37" for the year 37.
beforeEach(() => jest.spyOn(Date, 'parse').mockReturnValue(-60_967_987_445_000));

it('drops the cookies that a server takes back, as older servers write it too', async () => {
  // The comma after "Wed" has no "name=" behind it, so three cookies come out, and SID keeps
  // "a=b".
  await cookies.absorb(line, 'SID=a=b; Expires=Wed, 21 Oct 2099 07:28:00 GMT, lang=zh, token=t');
  expect(await cookies.header(line)).toBe('SID=a=b; lang=zh; token=t');
  // SID goes by its past date, token by Max-Age=0.
  await cookies.absorb(line, 'SID=""; Expires=Thu, 01-Jan-1970 00:00:10 GMT; Path=/, token=; Max-Age=0');
  expect(await cookies.header(line)).toBe('lang=zh');
});

// The year 37 must mean 2037, 70 mean 1970 and 00 mean 2000. "0" is no date, so the cookie stays.
it.each([
  ['Thu, 31-Dec-37 23:55:55 GMT', true],
  ['Thursday, 31-Dec-37 23:55:55 GMT', true],
  ['Thu, 31 Dec 2037 23:55:55 GMT', true],
  ['Thu, 01-Jan-70 00:00:10 GMT', false],
  ['Sat, 1-Jan-00 00:00:00 GMT', false],
  ['0', true],
])('reads the end of a cookie: %s', async (end, isKept) => {
  await cookies.absorb(line, `SID=s; Expires=${end}; Path=/`);
  // Looks for SID alone, as lang=zh from the test above is still in the shared jar.
  expect((await cookies.header(line)).includes('SID=s')).toBe(isKept);
  await cookies.remove('SID');
});

it.each(['null', '17', '[1]', '{"203.0.113.7":null,"a.example":{"SID":"a"}}', '{'])(
  'goes on with a jar that something else has written: %s',
  async (text) => {
    await deviceStore.setItem('cookieJar', text);
    // A jar reads the store only once, so the text just written needs a new one.
    const jar = createJar();
    await jar.set({ name: 'rn_token', value: 't' }, line);
    expect(await jar.header(line)).toBe('rn_token=t');
    expect(await jar.header('https://a.example/')).toBe(text.includes('SID') ? 'SID=a' : '');
    await jar.remove('SID');
  },
);

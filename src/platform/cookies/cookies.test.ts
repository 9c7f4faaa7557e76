import { cookies } from '.';

it('drops the cookies that a server takes back, as older servers write it too', async () => {
  // The phone's script engine reads no dates with dashes between words.
  const { parse } = Date;
  jest.spyOn(Date, 'parse').mockImplementation((text) => (/-[A-Z]/.test(text) ? Number.NaN : parse(text)));
  const line = 'http://203.0.113.7:8787/';
  await cookies.absorb(line, 'SID=a=b; Expires=Wed, 21 Oct 2099 07:28:00 GMT, lang=zh, token=t');
  expect(await cookies.header(line)).toBe('SID=a=b; lang=zh; token=t');
  await cookies.absorb(line, 'SID=""; Expires=Thu, 01-Jan-1970 00:00:10 GMT; Path=/, token=; Max-Age=0');
  expect(await cookies.header(line)).toBe('lang=zh');
});

/*
 * Checks two helpers for site content: siteHtml, which completes picture addresses, and
 * scaleAdvert, which fits a picture to the screen.
 */
import { siteHtml } from '@/common/components/html/siteHtml';
import { setCurrent } from '@/core/line/currentLine';
import { scaleAdvert } from './adverts/AdvertImage';

// The expected addresses take their host from this line, but their port is 8787 and not the
// currentPort given here.
beforeAll(() => setCurrent({ currentIP: '192.0.2.7', currentPort: '8989' }, true));

it.each([
  ['<img src="/fserver/files/a.png">', '<img src="http://192.0.2.7:8787/fserver/files/a.png">'],
  [
    '<IMG alt=""\n  src="/fserver/files/a.png"/>',
    '<IMG alt=""\n  src="http://192.0.2.7:8787/fserver/files/a.png"/>',
  ],
  ['<img src="https://x.test/fserver/files/a.png">', '<img src="https://x.test/fserver/files/a.png">'],
  [
    '<img src="/other/a.png"><a href="/fserver/files/b">',
    '<img src="/other/a.png"><a href="/fserver/files/b">',
  ],
])('takes the pictures of %s from the line in use', (text, expected) => {
  expect(siteHtml(text).html).toContain(`>${expected}</div>`);
});

// At 320 wide, 300 by 600 would be 640 high; that exceeds 568, so 448 is expected. A height of 560
// fits and stays.
it.each([
  ['a wide picture', 600, 300, 320, 160],
  ['a tall one', 300, 600, 320, 448],
  ['one that just fits', 320, 560, 320, 560],
])('gives %s the whole width', (_, width, height, shownWidth, shownHeight) => {
  const shown = scaleAdvert({ width, height }, 320, 568);
  expect([shown.width, Math.round(shown.height)]).toEqual([shownWidth, shownHeight]);
});

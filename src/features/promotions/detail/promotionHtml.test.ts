/*
 * Checks what promotionHtml does to image addresses and tables in a promotion's text.
 */
import { setCurrent } from '@/core/line/currentLine';
import { promotionHtml } from './promotionHtml';

it('takes the site’s pictures from the line, leaves others alone, and lets wide tables move by themselves', () => {
  const line = { currentIP: '203.0.113.7', currentPort: '8989', currentHost: 'site.example' };
  setCurrent({ ...line, currentPreUrl: 'https://203.0.113.7:8989/' }, false);
  const { html } = promotionHtml(
    '<img src="/fserver/files/a.png"><img src="https://cdn.example/b.png"><table cellpadding="0"><tr></tr></table><table border="1"></table>',
  );
  // The path under /fserver/ gets the line's address in front, here with http and port 8787
  // instead of the https and 8989 set above.
  expect(html).toContain('<img src="http://203.0.113.7:8787/fserver/files/a.png">');
  expect(html).toContain('<img src="https://cdn.example/b.png">');
  // Only a table that opens with cellpadding="0" gets the box; the one with a border stays as it
  // was.
  expect(html).toContain(
    '<div class="wide"><table cellpadding="0"><tr></tr></table></div><table border="1">',
  );
});

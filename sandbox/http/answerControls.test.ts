/*
 * Drives the control page over HTTP and checks the state behind it. The steps share one site, so
 * each builds on what the earlier ones left.
 */
import { testSite } from '../testing.ts';

const site = testSite();

test('the control page sets up the site, for this machine and its own pages only', async () => {
  const { sandbox } = site;
  const send = async (fields: Record<string, string>, headers = {}) => {
    const body = new URLSearchParams(fields);
    // `fetch` follows the redirect after a POST, so `text` is the page as it looks after the
    // change.
    const answer = await fetch(new URL('/sandbox', sandbox.url), { method: 'POST', body, headers });
    return { status: answer.status, text: await answer.text() };
  };
  expect((await send({ currency: 'JPY' }, { origin: 'https://example.com' })).status).toBe(403);
  expect(sandbox.state.settings.currency).toBe('CNY');
  // `none of these` is no listed choice, so `loginPuzzle` keeps its value while the other two
  // fields are still written.
  const { text } = await send({ currency: 'JPY', loginPuzzle: 'none of these', vipFunctionSwitch: 'false' });
  expect(text).toContain('<option value="JPY" selected>');
  expect(sandbox.state.settings).toMatchObject({ currency: 'JPY', loginPuzzle: 'none' });
  expect(sandbox.state.switches.vipFunctionSwitch).toEqual({ open: 0 });

  const before = sandbox.state.members.named('newbie1')?.balance ?? 0;
  await send({ username: 'newbie1', action: 'bonus' });
  expect(sandbox.state.members.named('newbie1')?.balance).toBe(before + 8800);
  await send({ action: 'reset' });
  expect(sandbox.state.members.named('newbie1')?.balance).toBe(before);
});

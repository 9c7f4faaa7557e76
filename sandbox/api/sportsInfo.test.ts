/*
 * Drives the sports and live-streaming paths through visitors who share one site, so what one test
 * leaves on it is there for the next. Each visitor starts signed out, and the tests rely on that:
 * they ask before signing in, sign in, then ask again. Counts that may already have moved are
 * compared with a value read beforehand.
 */
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
/**
 * Months count from 0, hence the `+ 1`, and short parts are padded: 4 March 2025 becomes
 * `2025-03-04`.
 */
const dayText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

test('the matches of a day are narrowed by provider, sport and league, page by page', async () => {
  const visitor = new Visitor(site.sandbox);
  const query = { apiId: '31', sportTypeId: '1', eventTime: dayText(new Date()), pageSize: '20' };
  const ask = (more: Record<string, string>) =>
    visitor.ask('/info-api/matchEvent/list', { ...query, ...more }).then(({ data }) => data);
  const first = await ask({ pageNumber: '1' });
  const second = await ask({ pageNumber: '2' });
  // 21 matches at 20 a page leave one for the second page, which is then the last.
  expect(first.paging).toMatchObject({ totalCount: 21, lastPage: false, nextPage: 2 });
  expect([first.list.length, second.list.length, second.paging.lastPage]).toEqual([20, 1, true]);
  const league = await ask({ pageNumber: '1', leagueId: '[103]' });
  expect(league.list.map(({ leagueName }: { leagueName: string }) => leagueName)).toEqual(
    Array(3).fill('群岛杯'),
  );
  // With no provider, sport or day sent, none of those filters applies.
  const all = await visitor.ask('/info-api/matchEvent/list', { pageNumber: '1' });
  expect(all.data.paging.totalCount).toBeGreaterThanOrEqual(300);
});

test('what a member follows, likes and says is there for all afterwards', async () => {
  const visitor = new Visitor(site.sandbox);
  const expert = async () => (await visitor.ask('/info-api/professor/info', { professorId: '3' })).data[0];
  const follow = () => visitor.ask('/info-api/professor/attention', { professorId: '3', attention: 'true' });
  expect((await follow()).code).toBe('1001');
  await visitor.signIn();
  const before = await expert();
  expect((await follow()).success).toBe(true);
  // Following twice must count once: the next line expects one more than before, not two.
  await follow();
  expect(await expert()).toMatchObject({ isAttention: true, attention: before.attention + 1 });

  const comment = { messageId: '301', content: '好球！', replyTo: 'fan1**' };
  expect((await visitor.ask('/info-api/comment/publish', comment)).code).toBe('0');
  // A new visitor who hasn't signed in reads the comment, so it is there for others and `own` is
  // false.
  const { list } = (await new Visitor(site.sandbox).ask('/info-api/comment/list', { schemeInfoId: '301' }))
    .data;
  expect(list[0]).toMatchObject({ content: '好球！', replyTo: 'fan1**', own: false });
  const closed = await visitor.ask('/info-api/comment/publish', { ...comment, messageId: '302' });
  expect(closed.code).toBe('1');
});

test('the live-streaming site knows whoever has shown it their token', async () => {
  const visitor = new Visitor(site.sandbox);
  const rooms = () => visitor.ask('/api/room/home/room', { navigate1: '12', pageNumber: '1' });
  const { model } = (await visitor.ask('/live-api/liveUser/login', { jumpType: '1' })).model;
  // Having a token isn't enough: the rooms open only after it was handed in through `loginToken`.
  expect((await rooms()).success).toBe(false);
  await visitor.ask('/api/user/app/passport/loginToken', { token: model.token });
  expect((await rooms()).model).toHaveLength(20);
});

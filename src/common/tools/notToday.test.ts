/*
 * Moves a faked clock from day to day to check how long a choice lasts, that the other choice
 * stays unaffected, and that it can be taken back.
 */
import { notToday } from './notToday';

const on = (date: string) => jest.setSystemTime(new Date(`${date}T12:00:00`));

it('holds for the rest of the day, and not on the same day of another month', async () => {
  jest.useFakeTimers({ now: new Date('2026-01-05T12:00:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await notToday.choose('AdShowOneTimes', true);
  expect(await notToday.isChosen('AdShowOneTimes')).toBe(true);
  expect(await notToday.isChosen('AnnounceShowOneTimes')).toBe(false);
  on('2026-01-06');
  expect(await notToday.isChosen('AdShowOneTimes')).toBe(false);
  // The day of the month is 5 again, so only the time of storing tells them apart.
  on('2026-02-05');
  expect(await notToday.isChosen('AdShowOneTimes')).toBe(false);
  await notToday.choose('AdShowOneTimes', true);
  await notToday.choose('AdShowOneTimes', false);
  expect(await notToday.isChosen('AdShowOneTimes')).toBe(false);
});

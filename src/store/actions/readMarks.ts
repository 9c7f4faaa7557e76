import type { Id } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import type { ReadMark } from '@/core/cache/keys';
import type { MarkedActivity } from '../slices/promotion';

/**
 * Which promotions a member has opened, kept on this device by site and by member. One that has changed
 * since counts as unopened.
 */
export interface MarkBook {
  /** What the site offered the last time. */
  seen: 'activity' | 'liveActivity';
  read: 'userReadActivity' | 'userReadLiveActivity';
}

/** The same promotion is known by a number in lists and by a text in routes. */
const same = (one: Id, other: Id) => String(one) === String(other);

/** Older versions of the app stored an absent value as the text "null". */
const stored = <Value>(value: Value | null): Value | undefined =>
  value === null || String(value) === 'null' ? undefined : value;

const markOf = ({ searchId, updateTime }: ReadMark): ReadMark => ({ searchId, updateTime });

/** Notes what the site offers now and tells which of it is new to the member. */
export async function newsOf(
  { seen, read }: MarkBook,
  offered: ReadMark[],
  site: string,
  member: string,
): Promise<(activity: ReadMark) => boolean> {
  const [before, all] = await Promise.all([CacheTool.getData(seen), CacheTool.getData(read)]);
  if (offered.length) void CacheTool.set(seen, offered.map(markOf));
  const opened = stored(before)?.length ? (stored(all)?.[site]?.[member] ?? []) : [];
  return (activity) =>
    !opened.some(
      (mark) => same(mark.searchId, activity.searchId) && same(mark.updateTime, activity.updateTime),
    );
}

/** Notes that the member has opened a promotion in its present form. */
export async function markRead({ read }: MarkBook, mark: ReadMark, site: string, member: string) {
  const all = stored(await CacheTool.getData(read)) ?? {};
  const others = (all[site]?.[member] ?? []).filter(({ searchId }) => !same(searchId, mark.searchId));
  void CacheTool.set(read, { ...all, [site]: { ...all[site], [member]: [...others, mark] } });
}

export const withoutNew = (list: MarkedActivity[], { searchId, updateTime }: ReadMark) =>
  list.map((activity) =>
    same(activity.searchId, searchId) && same(activity.updateTime, updateTime)
      ? { ...activity, isNew: false }
      : activity,
  );

/** The list without the promotion that the member has just applied for. */
export const without = <Entry extends { searchId: Id }>(list: Entry[], id: Id) =>
  list.filter(({ searchId }) => !same(searchId, id));

import type { NewsKind } from '../request/records';

/** Kinds of news in the order of their tabs; the titles are the same in every language. */
export const newsKinds: readonly [kind: NewsKind, title: string][] = [
  ['hot', '热门'],
  ['football', '足球'],
  ['basketball', '篮球'],
  ['esports', '电竞'],
  ['other', '其他'],
];

/** An article of a kind that has no tab is one of the others. */
export const kindOf = (sent: string): NewsKind => newsKinds.find(([kind]) => kind === sent)?.[0] ?? 'other';

/** Banners stand among the first items, where there are so many; else before them. */
export const withBanners = <Row>(rows: readonly Row[], hasBanners: boolean): readonly (Row | 'banners')[] => {
  if (!hasBanners || !rows.length) return rows;
  const place = rows.length >= 4 ? 4 : 0;
  return [...rows.slice(0, place), 'banners', ...rows.slice(place)];
};

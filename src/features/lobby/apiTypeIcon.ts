/** The bundler's numbers of two pictures. */
type Pair = readonly [usual: number, selected: number];

/**
 * Used for any code that the table below doesn't have. The order is that of `Pair`: usual first,
 * selected second.
 */
const missing: Pair = [
  require('@/images/apiIcon/nav_btn_missing.webp'),
  require('@/images/apiIcon/nav_btn_missing_active.webp'),
];

/**
 * The paths are written out in full because the bundler resolves each `require` while building and
 * can't follow a name put together at run time. `undefined` in the type makes callers deal with a
 * code that has no entry, such as 7. Negative keys need the brackets, as a bare -1 isn't a valid
 * property name.
 */
const icons: Record<number, Pair | undefined> = {
  1: [require('@/images/apiIcon/nav_btn_live.webp'), require('@/images/apiIcon/nav_btn_live_active.webp')],
  2: [
    require('@/images/apiIcon/nav_btn_casino.webp'),
    require('@/images/apiIcon/nav_btn_casino_active.webp'),
  ],
  3: [
    require('@/images/apiIcon/nav_btn_sports.webp'),
    require('@/images/apiIcon/nav_btn_sports_active.webp'),
  ],
  4: [
    require('@/images/apiIcon/nav_btn_lottery.webp'),
    require('@/images/apiIcon/nav_btn_lottery_active.webp'),
  ],
  5: [require('@/images/apiIcon/nav_btn_card.webp'), require('@/images/apiIcon/nav_btn_card_active.webp')],
  6: [require('@/images/apiIcon/nav_btn_hq.webp'), require('@/images/apiIcon/nav_btn_hq_active.webp')],
  8: [
    require('@/images/apiIcon/nav_btn_blockchain.webp'),
    require('@/images/apiIcon/nav_btn_blockchain_active.webp'),
  ],
  [-1]: [require('@/images/apiIcon/nav_btn_fish.webp'), require('@/images/apiIcon/nav_btn_fish_active.webp')],
  [-2]: [require('@/images/apiIcon/nav_btn_hot.webp'), require('@/images/apiIcon/nav_btn_hot_active.webp')],
};

/** The app's own icon of a category of games, for when the site's can't be had. */
export function apiTypeIcon(code: number, selected: boolean): number {
  // Code 2 when selected gives the active casino picture; code 7 falls back to the missing pair.
  const [usual, active] = icons[code] ?? missing;
  return selected ? active : usual;
}

// Icons of the free set, as a table: file, glyph, colour. A new icon is a new row.
import { glyph, picture, place } from './kit.mjs';

// One grey and one blue for every theme: both can be read on white, on near-black and on the coloured bars.
const rest = '#8a90a0';
/**
 * The lighter colour comes first, because `icon` runs a list from top to bottom. The selected tabs
 * use this pair, and so do single rows such as the ticked box at registration.
 */
const accent = ['#4aa3ff', '#1a73e6'];
/**
 * One string instead of a pair gives a flat colour. It serves the dark twins of icons that are
 * otherwise white, such as the return arrow and the closing cross.
 */
const ink = '#333333';

/** Lies behind a filled glyph, so that the mark cut out of it is white on every ground. */
const paper = '<circle cx="128" cy="128" r="72" fill="#fff"/>';

/** One glyph as high as its picture of `size` points; a list of colours runs from top to bottom. */
export function icon(size, shape, colours, { weight = 'fill', fit = 1, behind = '' } = {}) {
  // Takes one colour or a list. '#333333' becomes ['#333333'], and `bottom` falls back to `top`,
  // so the gradient runs between two equal colours and looks flat. A pair passes through `flat`
  // unchanged and gives a real fade. Entries after the second are ignored.
  const [top, bottom = top] = [colours].flat();
  // The gradient is measured in the user space of the group that is filled with it, which `place`
  // has scaled, so 30 to 226 are heights in the glyph's 256 box and not points of the picture. A
  // glyph that is low in its box, such as a caret, therefore shows only the middle part of the
  // fade. The id may be the same in every icon because each one is a picture of its own.
  const fade = `<linearGradient id="fade" gradientUnits="userSpaceOnUse" x1="0" y1="30" x2="0" y2="226">
    <stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;
  // A number means a square; a pair is width and height, as for the notice horn with [20, 15],
  // which comes out at 60 × 45 pixels.
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  // Only the height sets the scale; the width just finds the middle. With [8, 13] and fit 1.3 the
  // glyph's box is 16.9 points a side in a picture 8 wide, so the picture's edge cuts off its
  // sides. That suits a narrow caret, but a wide glyph would lose parts of itself. `behind` has to
  // come before the glyph to lie under it, and it shares the transform, so it is drawn in the 256
  // box too. The fill of `paper` is its own and overrides the gradient.
  const drawn = `<g fill="url(#fade)" transform="${place([width / 2, height / 2], height * fit)}">${behind}${glyph(shape, weight)}</g>`;
  // Nothing is encoded here: `lossless` only travels with the SVG as a setting for whoever writes
  // the file.
  return { svg: picture(width, height, fade + drawn), lossless: true };
}

/** File behind "tab_bar_icon_", glyph, and the file of the selected state where its name follows no rule. */
const tabs = [
  ['square', 'newspaper'],
  ['home', 'house'],
  ['game', 'dice-five'],
  ['cash', 'wallet'],
  ['off', 'gift'],
  ['contact', 'headset'],
  ['my', 'user'],
  ['task', 'list-checks'],
  ['spread', 'share-network', 'tab_bar_icon_referral _active'],
  ['discounts', 'money'],
  ['withdrawal', 'ticket'],
  ['recharge', 'identification-card'],
  ['customer_service', 'chat-circle-dots'],
  ['vip', 'crown-simple'],
  ['sponsor', 'trophy'],
  ['cinema', 'film-strip'],
  ['home_quinmar', 'house-line'],
];
/** One picture for both states: between the two colours. */
const steadyTabs = [
  ['vipHome', 'crown'],
  ['exponent', 'trend-up'],
];

/**
 * The same array as `accent`, not a copy, so a new accent recolours the blue entries of the menu
 * along with the selected tabs.
 */
const blue = accent;
/**
 * These pairs go from the light top to the dark bottom. Several single rows in `icons`, such as
 * the password strengths, repeat the gold, red and green values as literals, so a change here
 * doesn't reach them.
 */
const gold = ['#ffb52e', '#f08a10'];
const red = ['#ff7b70', '#e0392f'];
const green = ['#35cf8a', '#13a167'];
const violet = ['#a97bff', '#7442e0'];
const aqua = ['#39c6e8', '#1b86c4'];

/** What the member's own tab leads to: file in mine/, glyph, colours. */
const menu = [
  ['my_icon_cash', 'piggy-bank', gold],
  ['my_icon_toppedup', 'hand-coins', green],
  ['my_icon_lotterylist', 'receipt', blue],
  ['my_icon_funds', 'scroll', violet],
  ['icon_account', 'wallet', blue],
  ['my_icon_offlist', 'seal-percent', red],
  ['my_icon_newnotice', 'megaphone', gold],
  ['my_icon_save', 'note-pencil', green],
  ['my_icon_spread', 'share-network', violet],
  ['my_icon_share', 'users-three', violet],
  ['my_icon_vip', 'crown-simple', gold],
  ['my_icon_favourite', 'heart', red],
  ['my_icon_recent', 'clock-counter-clockwise', blue],
  ['my_icon_rebate', 'coins', green],
  ['my_icon_help', 'lifebuoy', aqua],
  ['my_icon_safety', 'shield-check', green],
  ['my_icon_cleancache', 'broom', aqua],
  ['my_icon_exchange', 'gift', red],
  ['my_icon_roulette', 'spinner-ball', violet],
  ['my_icon_limitTime', 'timer', red],
  ['my_icon_mobile', 'device-mobile', aqua],
  ['my_icon_task', 'list-checks', violet],
];

/**
 * The fit of 1.06 makes the glyph's box 33.92 points in a picture of 32, so just under one point
 * of it falls outside on each side.
 */
const tabIcon = (shape, colours, weight) => icon(32, shape, colours, { weight, fit: 1.06 });

/**
 * Each line climbs 56 points over 56 across, which is 45 degrees, and the next starts 10 further
 * right. On a line x + y stays the same: -6 for the first, just outside the upper left corner, and
 * 144 for the last, which meets the lower right corner at 92 + 52. So 16 lines cover the whole
 * picture. They run from y 54 to -2, beyond both edges, so that no line end shows; a larger
 * picture needs more and longer lines.
 */
const stripes = Array.from({ length: 16 }, (_, at) => `M${at * 10 - 60} 54L${at * 10 - 4} -2`).join('');
/** Lies over what can't be used right now. */
const stopped = picture(
  92,
  52,
  `<path d="${stripes}" stroke="#808080" stroke-opacity="0.2" stroke-width="3.5"/>`,
);

/**
 * Tables come first, single rows after them; a path given twice would silently keep the later
 * picture. A row of `tabs` makes two files, so `flatMap` is needed to get one flat list of pairs:
 * 'home' gives tab_bar_icon_home at rest and tab_bar_icon_home_active when selected, while
 * 'spread' brings its own name for the second, used as it stands, space included. Every glyph is
 * read while this object is built, so one wrong glyph name makes the import fail and no icon is
 * available.
 */
export const icons = {
  ...Object.fromEntries(
    tabs.flatMap(([name, shape, active = `tab_bar_icon_${name}_active`]) => [
      [`tabBar/tab_bar_icon_${name}.webp`, tabIcon(shape, rest, 'duotone')],
      [`tabBar/${active}.webp`, tabIcon(shape, accent, 'fill')],
    ]),
  ),
  ...Object.fromEntries(
    steadyTabs.map(([name, shape]) => [
      `tabBar/tab_bar_icon_${name}.webp`,
      tabIcon(shape, ['#6f9fd8', '#5b86c4'], 'fill'),
    ]),
  ),
  ...Object.fromEntries(
    menu.map(([name, shape, colours]) => [
      `mine/${name}.webp`,
      icon(30, shape, colours, { weight: 'duotone' }),
    ]),
  ),
  'mine/list_icon_delete.webp': icon(20, 'trash', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'tabBar/tab_bar_icon_recharge_customer_service.webp': tabIcon('chat-circle-dots', rest, 'duotone'),
  'header_icon_return.webp': icon(17, 'caret-left', '#ffffff', { weight: 'bold' }),
  'header_icon_return_Black.webp': icon(17, 'caret-left', ink, { weight: 'bold' }),
  'pop_up_icon_close.webp': icon(17, 'x', '#ffffff', { weight: 'bold' }),
  'pop_up_icon_close_white.webp': icon(17, 'x', '#ffffff', { weight: 'bold' }),
  'pop_up_icon_close_black.webp': icon(17, 'x', ink, { weight: 'bold' }),
  'pop_up_btn_close.webp': icon(50, 'x-circle', '#ffffff', { weight: 'light' }),
  'button-clear.webp': icon(18, 'x-circle', '#a9b1c1', { fit: 1.15, behind: paper }),
  'icon_calendar.webp': icon(12, 'calendar-dots', '#7d8496', { fit: 1.15 }),
  'icon_calendar_white.webp': icon(12, 'calendar-dots', '#ffffff', { fit: 1.15 }),
  'register_icon_select.webp': icon(15, 'check-square', accent, { fit: 1.2, behind: paper }),
  'register_icon_unselect.webp': icon(15, 'square', '#a9b1c1', { weight: 'regular', fit: 1.2 }),
  'help_icon_down.webp': icon(10, 'caret-down', rest, { fit: 1.3 }),
  'list_icon_right.webp': icon(12, 'caret-right', rest, { weight: 'bold' }),
  'list_icon_star.webp': icon(7, 'asterisk', '#f5564f', { weight: 'bold', fit: 1.25 }),
  'pass_word_eic.webp': icon(18, 'eye', rest, { weight: 'regular' }),
  'pass_word_eiccole.webp': icon(18, 'eye-closed', rest, { weight: 'regular' }),
  'security/password_weak.webp': icon(18, 'shield-warning', ['#ff7b70', '#e0392f'], { behind: paper }),
  'security/password_medium.webp': icon(18, 'shield', ['#ffb52e', '#f08a10']),
  'security/password_strong.webp': icon(18, 'shield-check', ['#35cf8a', '#13a167'], { behind: paper }),
  'common_img_notice.webp': icon(20, 'warning-circle', ['#ffb52e', '#f08a10'], { fit: 1.15, behind: paper }),
  'index_icon_notice.webp': icon([20, 15], 'megaphone', accent, { fit: 1.25 }),
  'hot_module_left.webp': icon([8, 13], 'caret-left', rest, { weight: 'bold', fit: 1.3 }),
  'hot_module_right.webp': icon([8, 13], 'caret-right', rest, { weight: 'bold', fit: 1.3 }),
  'subpage/list_icon_right.webp': icon(12, 'caret-right', rest, { weight: 'bold' }),
  'entergame/game_close.webp': icon(12, 'x', '#5d6e8f', { weight: 'bold', fit: 1.15 }),
  'wallet/diamond.webp': icon(16, 'sketch-logo', ['#6fd6ff', '#2277ee'], { fit: 1.1 }),
  'wallet/waiting.webp': icon(70, 'hourglass-medium', accent, { weight: 'duotone' }),
  'wallet/wallet.webp': icon(28, 'wallet', accent, { weight: 'duotone', fit: 1.1 }),
  'wallet/gem.webp': icon(28, 'sketch-logo', ['#6fd6ff', '#2277ee'], { weight: 'duotone', fit: 1.1 }),
  'wallet/clock.webp': icon(14, 'clock', ['#ffb52e', '#f08a10'], { fit: 1.15, behind: paper }),
  'redPacket/float_close.webp': icon(18, 'x-circle', '#5d6e8f', { fit: 1.15, behind: paper }),
  // White ones take the colour that the page lays over them.
  'login/loading_icon_username.webp': icon(20, 'user', '#ffffff', { weight: 'duotone', fit: 1.1 }),
  'login/loading_icon_password.webp': icon(20, 'lock-key', '#ffffff', { weight: 'duotone' }),
  'login/loading_icon_verify.webp': icon(20, 'shield-check', '#ffffff', { weight: 'duotone', fit: 1.1 }),
  'login/password_display.webp': icon(18, 'eye', '#ffffff', { weight: 'regular' }),
  'login/password_hide.webp': icon(18, 'eye-closed', '#ffffff', { weight: 'regular' }),
  'login/loading_icon_select.webp': icon(16, 'check-circle', '#ffffff', { fit: 1.15 }),
  'login/loading_icon_unselect.webp': icon(16, 'circle', '#ffffff', { weight: 'regular', fit: 1.15 }),
  'login/header_icon_close.webp': icon(16, 'x', '#ffffff', { weight: 'bold' }),
  'header_icon_user.webp': icon(16, 'user-circle', '#ffffff', { weight: 'bold', fit: 1.15 }),
  'subpage/header_icon_search.webp': icon(20, 'magnifying-glass', '#ffffff', { weight: 'bold' }),
  'subpage/header_icon_list.webp': icon(20, 'list-bullets', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'subpage/header_icon_square.webp': icon(20, 'squares-four', '#ffffff', { weight: 'bold' }),
  'subpage/help_icon_down_white.webp': icon(12, 'caret-down', '#ffffff', { weight: 'bold', fit: 1.15 }),
  'drawer/cash.webp': icon(18, 'wallet', '#ffffff', { fit: 1.1 }),
  'drawer/refresh.webp': icon(18, 'arrows-clockwise', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'drawer/contact.webp': icon(18, 'headset', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'wallet/frozen.webp': icon(28, 'snowflake', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'wallet/stopped.webp': { svg: stopped, lossless: true },
  'wallet/recommend.webp': icon(12, 'thumbs-up', '#ffffff', { fit: 1.1 }),
  'wallet/question.webp': icon(14, 'question', '#ffffff', { weight: 'bold', fit: 1.15 }),
  'drawer/exit.webp': icon(18, 'sign-out', '#ffffff', { weight: 'bold', fit: 1.05 }),
  'mine/header_icon_mail.webp': icon(20, 'envelope-simple', '#ffffff', { weight: 'bold', fit: 1.1 }),
  'mine/icon_contact.webp': icon(20, 'headset', '#ffffff', { weight: 'bold', fit: 1.1 }),
  'mine/header_icon_setting.webp': icon(20, 'gear-six', '#ffffff', { weight: 'bold', fit: 1.1 }),
  'mine/common_btn_copy.webp': icon(14, 'copy', '#ffffff', { weight: 'bold', fit: 1.1 }),
  'mine/my_icon_upgrade.webp': icon(12, 'arrow-fat-up', '#ffffff', { fit: 1.15 }),
  'mine/my_icon_user.webp': icon(56, 'user-circle', '#ffffff', { fit: 1.2 }),
  'mine/loading_icon_user.webp': icon(56, 'user-circle-dashed', '#ffffff', { weight: 'regular', fit: 1.2 }),
  'mine/icon_punch.webp': icon(16, 'calendar-check', gold, { fit: 1.15, behind: paper }),
  'login/aside_icon_contact.webp': icon(16, 'headset', '#ffffff', { weight: 'bold', fit: 1.1 }),
};

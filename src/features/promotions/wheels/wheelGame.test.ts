/*
 * Checks the rules of the game without a screen: how the site's detail becomes wheels, how far a
 * prize turns the plate, and what each event does to the state. `openGame` makes a state and
 * `play` feeds events to the reducer in order, so a test reads as the story of a draw. All but the
 * last work from one detail, with five prizes for silver and diamond, seven for gold, and no
 * diamond prize left.
 */
import type { RotaryType } from '@/api/activity';
import { buildWheels, introductionOf } from './buildWheels';
import {
  canDraw,
  hasPoints,
  openGame,
  playWheel,
  targetFor,
  type WheelEvent,
  type WheelGame,
} from './wheelGame';

/**
 * The gears begin at '8' so that they pass from one digit to two. Sorted as texts, '10' would come
 * before '8' and the layouts expected below would not come out.
 */
const gears = (rotaryType: RotaryType, ...prizes: number[]) =>
  // As the site may send them: in any order, counted in texts.
  prizes.map((money, place) => ({ rotaryType, gear: String(place + 8), money })).reverse();

const detail = {
  activityRotaryGears: [
    ...gears('silver', 1, 2, 3, 4, 5),
    ...gears('gold', 10, 20, 30, 40, 50, 60, 70),
    ...gears('diamond', 100, 200, 300, 400, 500),
  ],
  activityRotaryConfig: { silver: 10, gold: 50, diamond: 200 },
  silver_rotaryGiftLeft: 9,
  gold_rotaryGiftLeft: 9,
  diamond_rotaryGiftLeft: '0',
};
const wheels = buildWheels(detail);
const open = (points = 100) => openGame(wheels, points);
const play = (game: WheelGame, ...events: WheelEvent[]) => events.reduce(playWheel, game);
const gold = { type: 'chosen', wheel: 'gold' } as const;
const drawn = { type: 'drawn' } as const;

it('lays out the prizes of both plates', () => {
  const amounts = (type: RotaryType) => wheels[type]?.slots.map(({ money }) => money);
  // Each slot takes the prize that the plate's `order` names: silver's begins with 4, 0, 3, which
  // gives 5, 1, 4.
  expect(amounts('silver')).toEqual([5, 1, 4, 1, 3, 2, 1, 2, 4, 3]);
  expect(amounts('gold')).toEqual([70, 10, 20, 60, 10, 50, 30, 10, 40, 20, 30, 50, 40]);
});

it('leaves out only the wheel that cannot be drawn', () => {
  // The first gear is one of silver's. Four are left, and no plate has four prizes.
  const broken = { ...detail, activityRotaryGears: detail.activityRotaryGears.slice(1) };
  expect(Object.keys(buildWheels(broken))).toEqual(['gold', 'diamond']);
  expect(openGame(buildWheels(broken), 100).shown).toBe('gold');
});

it('turns five times less the way to the prize, to each of its slots alike', () => {
  const { slots = [] } = wheels.silver ?? {};
  // The prize of 1 lies in slots 1, 3 and 6 of ten. Each chance picks one of them, and the target
  // is five turns of ten slots less its index: 50 - 1, 50 - 3, 50 - 6.
  expect([0, 0.34, 0.99].map((chance) => targetFor(slots, '1.00', chance))).toEqual([49, 47, 44]);
  // The prize of 5 is in slot 0 alone, so the turns stay whole; no slot holds 6.
  expect([targetFor(slots, 5, 0.5), targetFor(slots, 6, 0.5)]).toEqual([50, undefined]);
});

// Points count against the wheel that shows: 49 covers silver's 10 but not gold's 50. Enough
// points alone don't open the button; there must also be a prize left and no draw under way.
it.each<[string, WheelGame, boolean, boolean]>([
  ['enough for silver', open(10), true, true],
  ['too little for silver', open(9.99), false, false],
  ['enough for silver, but gold shows', play(open(49), gold), false, false],
  ['gold shows when fewer points are left', play(open(), gold, { type: 'points', points: 49 }), false, false],
  ['no prizes', play(open(900), { type: 'chosen', wheel: 'diamond' }), true, false],
  ['a draw is out', play(open(), drawn), true, false],
])('with %s: enough points %s, can draw %s', (_name, game, isEnough, isOpen) => {
  expect([hasPoints(game), canDraw(game)]).toEqual([isEnough, isOpen]);
});

it('keeps the wheel until the draw has ended, then congratulates', () => {
  // The first `gold` comes while the answer is out, the second, with another `drawn`, while the
  // plate turns. None of the three changes anything.
  const turning = play(open(), drawn, gold, { type: 'won', money: '5.00', chance: 0 }, gold, drawn);
  expect(turning).toMatchObject({ shown: 'silver', phase: 'turning', target: 50 });
  expect(turning.news).toBeUndefined();
  const ended = play(turning, { type: 'turned' });
  expect(ended).toMatchObject({ phase: 'ready', target: 50, news: { kind: 'won', money: '5.00' } });
  // Once the news is read a choice counts again, and the target goes back to 0 for the new wheel.
  expect(play(ended, { type: 'read' }, gold)).toMatchObject({ shown: 'gold', target: 0 });
});

it('tells a prize that no slot has, without a turn', () => {
  const game = play(open(), drawn, { type: 'won', money: 6, chance: 0 });
  expect(game).toMatchObject({ phase: 'ready', news: { kind: 'won', money: 6 } });
});

// After the code come the text told, whether a new draw is open, and silver's prizes left. 1844
// closes the button without a text though 9 are left, 1853 also sets the prizes left to 0, and '0'
// only tells its message.
it.each([
  ['1844', undefined, false, 9],
  ['1853', 'why', false, 0],
  ['0', 'why', true, 9],
])('after the refusal %s says %s', (code, text, isOpen, left) => {
  const game = play(open(), drawn, { type: 'refused', code, message: 'why' });
  expect([
    game.news && 'text' in game.news && game.news.text,
    canDraw(game),
    game.wheels.silver?.left,
  ]).toEqual([text, isOpen, left]);
});

it('is free again when no answer came', () => {
  expect(canDraw(play(open(), drawn, { type: 'lost' }))).toBe(true);
});

it('introduces the event in Chinese where the member’s language is missing', () => {
  const activityRotaryConfigI18nMap = { zh_CN: { content: 'zh' }, en_US: { content: 'en' } };
  const read = (lang: string) => introductionOf({ activityRotaryConfigI18nMap }, lang);
  // The texts are keyed with an underscore, so 'en-US' is looked up as 'en_US'. Without any texts
  // the introduction is empty.
  expect([read('en-US'), read('vi_VN'), introductionOf({}, 'en_US')]).toEqual(['en', 'zh', '']);
});

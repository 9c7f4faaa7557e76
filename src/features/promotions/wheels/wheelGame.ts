import type { RotaryType } from '@/api/activity';
import type { Amount } from '@/api/types';
import { figureIn } from '@/core/decimals';
import type { Slot, Wheel, Wheels } from './buildWheels';
import { rotaryTypes, wheelKinds } from './wheelKinds';

/** Nothing here draws, asks or waits: the page does, and says what has come of it. */
export interface WheelGame {
  wheels: Wheels;
  shown: RotaryType;
  points: number;
  /** The server counts fewer points than we do. */
  isRefused: boolean;
  phase: 'ready' | 'drawing' | 'turning';
  /** How far the plate turns from its start, in slots. */
  target: number;
  /** The last prize, from the answer until the wheel has told it. */
  prize?: Amount;
  news?: { kind: 'won'; money?: Amount } | { kind: 'warning'; text: string };
}

export type WheelEvent =
  | { type: 'chosen'; wheel: RotaryType }
  | { type: 'points'; points: number }
  | { type: 'drawn' }
  /** `chance`, from 0 to below 1, picks one of the slots with the prize. */
  | { type: 'won'; money?: Amount; chance: number }
  | { type: 'refused'; code?: string; message: string }
  | { type: 'lost' }
  | { type: 'turned' }
  | { type: 'read' };

const ROUNDS = 5;

/** How far the plate turns until a slot with the prize is under the pointer; nothing where no slot has it. */
export function targetFor(slots: readonly Slot[], money: Amount, chance: number): number | undefined {
  const fitting = slots.flatMap((slot, index) => (slot.money === figureIn(money) ? [index] : []));
  const index = fitting[Math.floor(chance * fitting.length)];
  return index === undefined ? undefined : ROUNDS * slots.length - index;
}

export const shownWheel = ({ wheels, shown }: WheelGame): Wheel | undefined => wheels[shown];

export function hasPoints(game: WheelGame): boolean {
  const wheel = shownWheel(game);
  return wheel !== undefined && !game.isRefused && game.points >= wheel.cost;
}

export const canDraw = (game: WheelGame): boolean =>
  game.phase === 'ready' && hasPoints(game) && shownWheel(game)?.left !== 0;

function show(game: WheelGame, shown: RotaryType): WheelGame {
  const isGone = game.wheels[shown]?.left === 0;
  return {
    ...game,
    shown,
    isRefused: false,
    target: 0,
    news: isGone ? { kind: 'warning', text: wheelKinds[shown].goneText() } : undefined,
  };
}

/** Begins with the first wheel there is. */
export function openGame(wheels: Wheels, points: number): WheelGame {
  const shown = rotaryTypes.find((type) => wheels[type]) ?? 'silver';
  return show({ wheels, shown, points, isRefused: false, phase: 'ready', target: 0 }, shown);
}

const POOR = '1844';

function refuse(game: WheelGame, code: string | undefined, message: string): WheelGame {
  if (code === POOR) return { ...game, phase: 'ready', isRefused: true };
  const gone = rotaryTypes.find((type) => wheelKinds[type].goneCode === code);
  const wheel = gone && game.wheels[gone];
  return {
    ...game,
    phase: 'ready',
    wheels: wheel ? { ...game.wheels, [gone]: { ...wheel, left: 0 } } : game.wheels,
    news: { kind: 'warning', text: message || (gone ? wheelKinds[gone].goneText() : '') },
  };
}

export function playWheel(game: WheelGame, event: WheelEvent): WheelGame {
  switch (event.type) {
    case 'chosen':
      return game.phase === 'ready' && game.wheels[event.wheel] ? show(game, event.wheel) : game;
    case 'points':
      return { ...game, points: event.points, isRefused: false };
    case 'drawn':
      return canDraw(game) ? { ...game, phase: 'drawing', news: undefined } : game;
    case 'won': {
      const slots = shownWheel(game)?.slots ?? [];
      const target = event.money === undefined ? undefined : targetFor(slots, event.money, event.chance);
      return target === undefined
        ? { ...game, phase: 'ready', news: { kind: 'won', money: event.money } }
        : { ...game, phase: 'turning', target, prize: event.money };
    }
    case 'refused':
      return refuse(game, event.code, event.message);
    case 'lost':
      return game.phase === 'drawing' ? { ...game, phase: 'ready' } : game;
    case 'turned':
      return game.phase === 'turning' && game.prize !== undefined
        ? { ...game, phase: 'ready', prize: undefined, news: { kind: 'won', money: game.prize } }
        : game;
    case 'read':
      return { ...game, news: undefined };
  }
}

import { AppState } from 'react-native';
import { appEvents } from './events';

const MINUTE = 60_000;
/** So long out of sight, what the app shows may be out of date. */
const AWAY = 2 * MINUTE;
/** A site that restarts lets all apps go at once. They come back to it over so long. */
const SPREAD = 5000;

let toldAt = Number.NEGATIVE_INFINITY;
let turn: ReturnType<typeof setTimeout> | undefined;
let isInSight = true;
/** There was a gap that nobody has heard of, since the member wasn't looking. */
let isOwed = false;

function tell(): void {
  turn = undefined;
  isOwed = !isInSight;
  if (isOwed) return;
  toldAt = Date.now();
  appEvents.emit('back');
}

/** There is one turn at a time, and a minute between two. */
function takeTurn(after = 0): void {
  clearTimeout(turn);
  // A clock that was set back must not keep the app silent.
  const rest = Math.min(Math.max(toldAt + MINUTE - Date.now(), 0), MINUTE);
  turn = setTimeout(tell, rest + after);
}

/** Says `back` from now on, whenever what the app has read may be out of date. */
export function watchComeBack(): () => void {
  let leftAt = Date.now();
  // A tab may have been opened behind another.
  isInSight = AppState.currentState !== 'background';
  const sight = AppState.addEventListener('change', (state) => {
    const wasInSight = isInSight;
    // An iPhone is "inactive" for a moment on its way out and back, and under its own panels.
    if (state === 'background') isInSight = false;
    else if (state === 'active') isInSight = true;
    if (wasInSight === isInSight) return;
    // Timers may have stood still meanwhile: only the clock knows how long it was.
    if (!isInSight) leftAt = Date.now();
    else if (isOwed || Date.now() - leftAt >= AWAY) takeTurn();
  });
  return () => {
    sight.remove();
    clearTimeout(turn);
    turn = undefined;
  };
}

/** The site's pushes come again after a time without them. */
export function pushesAreBack(): void {
  if (turn === undefined) takeTurn(Math.random() * SPREAD);
}

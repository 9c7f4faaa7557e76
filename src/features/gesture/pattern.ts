/** A place on the pad. */
export type Place = readonly [x: number, y: number];

/** The pad's points, row by row. A pattern is a text of them in the order in which they were drawn. */
export const POINTS = '123456789';
const ROW = 3;

/** How near the finger has to come to a point, as a share of the room that the point has. */
const REACH = 0.34;

export function placeOf(point: string, side: number): Place {
  const index = POINTS.indexOf(point);
  const room = side / ROW;
  return [((index % ROW) + 0.5) * room, (Math.floor(index / ROW) + 0.5) * room];
}

function pointAt([x, y]: Place, side: number): string | undefined {
  const room = side / ROW;
  return [...POINTS].find((point) => {
    const [middleX, middleY] = placeOf(point, side);
    return Math.hypot(x - middleX, y - middleY) <= REACH * room;
  });
}

/**
 * The pattern after the finger has gone from one place to another. The way between is looked at too: a quick
 * finger is reported so seldom that it would jump over points.
 */
export function drawOn(pattern: string, from: Place, to: Place, side: number): string {
  const steps = Math.max(1, Math.ceil((Math.hypot(to[0] - from[0], to[1] - from[1]) / side) * 24));
  let drawn = pattern;
  for (let step = 1; step <= steps; step++) {
    const share = step / steps;
    const place: Place = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
    const point = pointAt(place, side);
    if (point && !drawn.includes(point)) drawn += point;
  }
  return drawn;
}

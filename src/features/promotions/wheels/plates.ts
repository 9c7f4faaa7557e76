/**
 * The plates, by the number of prizes. `order` gives the prize of each slot, clockwise from the pointer; the cheapest
 * prize is 0. `turn` leads from slots to degrees, and goes on at the rate of its last stretch.
 */
export const plates = {
  5: {
    order: [4, 0, 3, 0, 2, 1, 0, 1, 3, 2],
    turn: { inputRange: [0, 10], outputRange: [0, 360] },
    radius: 0.65,
  },
  7: {
    order: [6, 0, 1, 5, 0, 4, 2, 0, 3, 1, 2, 4, 3],
    turn: { inputRange: [0, 12, 13], outputRange: [0, 332.28, 360] },
    radius: 0.69,
  },
} as const;

export type Plate = (typeof plates)[keyof typeof plates];

export const plateFor = (prizes: number): Plate | undefined =>
  prizes === 5 || prizes === 7 ? plates[prizes] : undefined;

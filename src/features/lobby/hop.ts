/** A hop and the pause after it: where the arrow is at which share of the hop. */
export const HOP = {
  duration: 1000,
  pause: 600,
  times: [0, 0.3, 0.4, 0.5, 0.6, 0.65, 0.8, 1],
  offsets: [1, 3, -3, 0, 2, 0, 1, 1],
};

/** Whether the member points with a mouse, which can't push what lies under it: that needs a bar to pull. */
export const hasMouse = false;

/**
 * A phone gives the whole of a press to the view that lay under the finger when it began. What that view shows may have
 * changed by the end: `usePressOn` looks at it.
 */
export const refuseOlderPress = (_place: unknown) => () => undefined;

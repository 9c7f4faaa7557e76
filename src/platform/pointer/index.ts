/** Whether the member points with a mouse, which can't push what lies under it: that needs a bar to pull. */
export const hasMouse = false;

/**
 * A phone gives the whole of a press to the view that lay under the finger when it began, whatever that shows by the
 * end. Games and matches therefore have a `key` of their own where they are pressed: another one is another view.
 */
export const refuseOlderPress = (_place: unknown) => () => undefined;

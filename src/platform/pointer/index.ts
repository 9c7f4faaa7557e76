/** Whether the member points with a mouse, which can't push what lies under it: that needs a bar to pull. */
export const hasMouse = false;

/** A phone gives the whole of a press to what lay under the finger when it began. */
export const refuseOlderPress = (_place: unknown) => () => undefined;

/** Whether the member points with a mouse, which can't push what lies under it: that needs a bar to pull. */
export const hasMouse = false;

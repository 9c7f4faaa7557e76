/**
 * An empty object: no Simplified Chinese text stands under this name.
 */
export const inbox = {};

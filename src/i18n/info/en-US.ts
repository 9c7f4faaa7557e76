/**
 * Exports an info without texts, which InfoLang's loader for en-US resolves to.
 */
export const info = {};

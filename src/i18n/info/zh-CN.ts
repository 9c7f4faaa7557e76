/**
 * Exports an info without texts, whose type InfoLang's Loader also refers to.
 */
export const info = {};

/** The page knows where the font is. It has figures and signs only; a browser would take others from a serif font. */
export const moneyFont = 'Oswald, sans-serif';

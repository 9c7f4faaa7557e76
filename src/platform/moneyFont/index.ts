/** The narrow figures of the sums that members look at first. The build puts the font into the app. */
export const moneyFont = 'Oswald';

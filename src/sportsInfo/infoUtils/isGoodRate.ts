/** Whether a rate of return, such as "320%", is worth showing. */
export const isGoodRate = (rate?: number | string): boolean => Number.parseFloat(String(rate)) >= 200;

export const HOLY_PRIMARY = 0xffe9a0;
export const HOLY_SECONDARY = 0xffb428;

/** The pale one for every so many, else the deep one. */
export const holyEvery = (k: number, every: number): number => (k % every === 0 ? HOLY_PRIMARY : HOLY_SECONDARY);

// How good a fighter is held to be, as one figure that two opponents trade in.

export const FIRST_RATING = 1500;
const LEAST_RATING = 100;
/** What a match between equals moves at most, twice over. */
const STAKE = 32;
/** So many points more make a win ten times as likely. */
const TENFOLD = 400;

/** `score`: 1 for a win, 0.5 for a draw, 0 for a defeat. */
export function ratingChange(ours: number, theirs: number, score: number): number {
  return Math.round(STAKE * (score - 1 / (1 + 10 ** ((theirs - ours) / TENFOLD))));
}

export function ratingAfter(rating: number, change: number): number {
  return Math.max(LEAST_RATING, rating + change);
}

// Effects frame a fight and don't cover it: what is higher than a breast, and what stays, lies behind the bodies.

/** Yards over the ground. */
export const BREAST = 1.1;
/** Yards from the middle of a body to what is surely behind it, however it leans. */
export const BEHIND_BODY = 0.8;

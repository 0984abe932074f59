/** Of work for the graphics card outside the frame; higher runs first. */
export const GPU_PRIORITY = {
  /** May wait for as long as the page likes. */
  BACKGROUND: 0,
  /** Will be seen soon, or in the distance. */
  VISIBLE_PREWARM: 1,
  /** Is missing from the picture. */
  LIVE_VIEW: 2,
  /** The player is looking at it, or fighting it. */
  ACTIONABLE_VIEW: 3,
} as const;

/** Behind a curtain only what the arrival needs may run. */
export const isArrivalPriority = (priority: number): boolean => priority > GPU_PRIORITY.BACKGROUND;

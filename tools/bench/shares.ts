/** How the groups share the machine: all that there is to tune about the time that the bench takes. */
export interface Share {
  /**
   * So many of the machine's cores it has to itself. A page whose frames are timed takes two, for its own thread and for
   * all others; what is only counted comes out the same with fewer, but later.
   */
  cores: number;
  /** It plays the built game in a browser. */
  needsPage?: true;
}

/** They begin in this order as cores become free. Behind those that take the whole machine, the longest come first. */
export const shares: Record<string, Share> = {
  art: { cores: Infinity },
  // Software draws the way into the world, on every core that it gets.
  entry: { cores: Infinity, needsPage: true },
  desktop: { cores: Infinity, needsPage: true },
  editorOpening: { cores: Infinity, needsPage: true },

  // Timed by the page's own thread, which waits without harm.
  rides: { cores: 1, needsPage: true },
  effects: { cores: 2, needsPage: true },
  // Of its land it visits as many at once as it has cores.
  zones: { cores: 3, needsPage: true },
  rules: { cores: 2 },
  // The realm, its clients, and what clears up behind both.
  realm: { cores: 3 },
  frames: { cores: 2, needsPage: true },
  entryMinutes: { cores: 1, needsPage: true },
  specialisations: { cores: 1 },
  editor: { cores: 4, needsPage: true },
  interiors: { cores: 1, needsPage: true },
  presets: { cores: 1, needsPage: true },
  kal7: { cores: 2 },
  places: { cores: 1, needsPage: true },
  ballGame: { cores: 2 },
  contests: { cores: 2 },
  looks: { cores: 2, needsPage: true },
  windows: { cores: 2, needsPage: true },
  measuring: { cores: 2, needsPage: true },
  finder: { cores: 2 },
  guide: { cores: 2, needsPage: true },
  warnings: { cores: 1 },
};

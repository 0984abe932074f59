// The outside hosts that the game's pages may use, by role. The shell's policy allows these and no others. All are empty
// while no page asks an outside host; whoever sets one up names it here.

export interface OutsideOrigins {
  scripts: string[];
  connections: string[];
  images: string[];
  botChallenge: string[];
  fontStyles: string[];
  fontFiles: string[];
  walletFrames: string[];
}

export const CSP_ORIGINS: OutsideOrigins = {
  scripts: [],
  connections: [],
  images: [],
  botChallenge: [],
  fontStyles: [],
  fontFiles: [],
  walletFrames: [],
};

/** They may fill a frame within a page, never the window. */
export const EMBEDDED_SUBFRAME_ORIGINS = [...CSP_ORIGINS.botChallenge, ...CSP_ORIGINS.walletFrames];

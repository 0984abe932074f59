// What the map editor leaves in the session's storage for the game page.

import type { WorldAssembly } from '../../content/zones/assembly';

export const PLAYTEST_KEY = 'qel_playtest';

export interface PlaytestHandoff {
  content: Partial<WorldAssembly>;
  seed: number;
  playerClass: string;
  playerName: string;
  gameProfile: string;
}

/** Nothing is sent to any server from a page that plays one. */
export const playtestPage = { isRunning: false };

export function hasPlaytest(): boolean {
  try {
    return sessionStorage.getItem(PLAYTEST_KEY) !== null;
  } catch {
    return false;
  }
}

// The rows of the boards that only a realm can fill.
import type { PlayerClass } from '../../content/shared/constants';
import type { LeaderboardPage } from '../world/views';

interface Ranked {
  rank: number;
}

export interface GuildRow extends Ranked {
  name: string;
  memberCount: number;
  totalLifetimeXp: number;
  topLevel: number;
}

/** An account, by its character of most renown. */
export interface DeedsRow extends Ranked {
  name: string;
  realm: string;
  cls: PlayerClass;
  level: number;
  renown: number;
  title: string | null;
}

export interface DeedsSelf extends Ranked {
  topPercent: number;
  renown?: number;
}

export interface DeveloperRow extends Ranked {
  login: string;
  mergedPrs: number;
  devTier: number;
}

export interface DailyRow extends Ranked {
  name: string;
  points: number;
  me?: boolean;
}

export type DeedsPage = LeaderboardPage<DeedsRow> & { self?: DeedsSelf };

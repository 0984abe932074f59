// What a lock is like, and what is staked on it. Delves and rifts share it.

export type LootTier = 'low' | 'medium' | 'premium';
/** From the poorest. */
export const lootTiers: readonly LootTier[] = ['low', 'medium', 'premium'];

/** Each moves the pick one column on, and by so many rows. */
export const lockTools = { up: -1, level: 0, down: 1 } as const;
export type LockTool = keyof typeof lockTools;
/** In the order of the buttons, with the keys that stand for them. */
export const lockToolKeys: readonly { action: LockTool; key: string }[] = [
  { action: 'up', key: 'w' },
  { action: 'level', key: 'd' },
  { action: 'down', key: 's' },
];

export interface LockTier {
  rows: number;
  cols: number;
  /** Rows beside the path that stay open. */
  width: number;
  gateCount: number;
  trapCount: number;
  allowedActions: readonly LockTool[];
  /** Columns that are revealed ahead of the pick. */
  visibilityWindow: number;
}

const lock = { rows: 5, width: 1, gateCount: 2, allowedActions: ['up', 'level', 'down'], visibilityWindow: 2 } as const;
const hard: LockTier = { ...lock, cols: 9, trapCount: 4 };

/** By the tier of a delve's run; a rift's caches have their own. */
export const lockTiers: Readonly<Record<'normal' | 'heroic' | 'rift', LockTier>> = {
  normal: { ...lock, cols: 7, trapCount: 2 },
  heroic: hard,
  rift: hard,
};

export type LockAnteId = 1 | 2 | 3;

export interface LockAnte {
  /** The picks staked: as many tries. */
  ante: LockAnteId;
  tier: LootTier;
  pages: number;
  tries: number;
  /** For each move. */
  timerSeconds: number;
}

export const lockAntes: readonly LockAnte[] = [
  { ante: 1, tier: 'premium', pages: 3, tries: 1, timerSeconds: 4 },
  { ante: 2, tier: 'medium', pages: 2, tries: 2, timerSeconds: 6 },
  { ante: 3, tier: 'low', pages: 1, tries: 3, timerSeconds: 9 },
];

/** A bountiful chest yields only to the boldest. */
export const lockAntesFor = (isCoffer: boolean): readonly LockAnte[] => (isCoffer ? lockAntes.slice(0, 1) : lockAntes);

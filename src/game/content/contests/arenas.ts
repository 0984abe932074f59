// Where the short contests are fought, and by which numbers.
import { instanceOrigin } from '../instances/space';
import type { Point } from '../shared/geometry';

export const ARENA_FORMATS = ['1v1', '2v2', 'fiesta', 'devu3', 'devu5'] as const;
export type ArenaFormat = (typeof ARENA_FORMATS)[number];
export type RatedFormat = '1v1' | '2v2';

export const ARENA_TEAM_SIZE = { '1v1': 1, '2v2': 2, fiesta: 2, devu3: 3, devu5: 5 } as const;

export const isArenaFormat = (name: string): name is ArenaFormat => (ARENA_FORMATS as readonly string[]).includes(name);

export function isRated(format: ArenaFormat): format is RatedFormat {
  return format === '1v1' || format === '2v2';
}

export const isDevu = (format: ArenaFormat): format is 'devu3' | 'devu5' => format === 'devu3' || format === 'devu5';

export const ARENA_SLOTS = 16;
/** Seconds. */
export const ARENA_TIMES = { countdown: 10, limit: 300, goingHome: 8 };
/** For the rated formats; the Fiesta takes beginners too. */
export const ARENA_LEVEL = 15;

export interface ArenaLayout {
  readonly id: 'coliseum' | 'drowned_court';
  /** Of a fighter alone. */
  readonly spawnA: Point;
  readonly spawnB: Point;
  /** Of a team. */
  readonly spawnsA2v2: readonly Point[];
  readonly spawnsB2v2: readonly Point[];
}

const sideBySide = ({ z }: Point): Point[] => [
  { x: -3, z },
  { x: 3, z },
];

const spawnA = { x: 0, z: -16 };
const spawnB = { x: 0, z: 20 };
const spawns = { spawnA, spawnB, spawnsA2v2: sideBySide(spawnA), spawnsB2v2: sideBySide(spawnB) };

/** Even slots are sand, odd ones stand under water. */
const layouts: readonly ArenaLayout[] = [
  { id: 'coliseum', ...spawns },
  { id: 'drowned_court', ...spawns },
];

export const arenaLayout = (slot: number): ArenaLayout => layouts[slot % layouts.length];

export const arenaOrigin = (slot: number): Point => instanceOrigin('arena', 0, slot);

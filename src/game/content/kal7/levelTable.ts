// What each class is worth at each level before it wears anything, and how much it must learn for the next one.
import { clamp } from '../shared/numbers';
import { kal7KillXp } from './mobTables';

export const KAL7_MAX_LEVEL = 250;

/** Class id, level, then a value for each status of `kal7LevelColumns`. */
export type Kal7LevelRow = readonly number[];

/** Where a row keeps each status that it has. */
export const kal7LevelColumns: ReadonlyMap<number, number> = new Map(
  [1, 6, 19, 20, 22, 24, 26, 28, 29, 30].map((statusId, index) => [statusId, index + 2]),
);

interface ClassGrowth {
  health: number;
  physical: number;
  magic: number;
}

const growthByClass: Readonly<Record<number, ClassGrowth>> = {
  1: { health: 1, physical: 1, magic: 0 },
  2: { health: 0.9, physical: 0, magic: 1.2 },
  3: { health: 0.95, physical: 1.2, magic: 1.2 },
  4: { health: 0.9, physical: 1.2, magic: 0 },
  5: { health: 1, physical: 1.3, magic: 1.3 },
};

function levelRow(classId: number, level: number): Kal7LevelRow {
  const grown = level - 1;
  const { health, physical, magic } = growthByClass[classId];
  const attack = 50 + 8 * grown;
  const mana = 400 + 20 * grown;
  const defense = 10 + 2 * grown;
  const precision = (120 + 8 * grown) / 20;
  return [
    classId,
    level,
    ...[
      (1000 + 100 * grown) * health,
      mana,
      mana / 4,
      attack * physical,
      attack * magic,
      defense,
      defense,
      precision,
      precision,
      14 + grown,
    ].map(Math.floor),
  ];
}

export const kal7ClassLevelTable: readonly Kal7LevelRow[] = Object.keys(growthByClass).flatMap((classId) =>
  Array.from({ length: KAL7_MAX_LEVEL }, (_, index) => levelRow(Number(classId), index + 1)),
);

const rows: ReadonlyMap<string, Kal7LevelRow> = new Map(kal7ClassLevelTable.map((row) => [`${row[0]}:${row[1]}`, row]));

export function kal7ClassLevelRow(classId: number, level: number): Kal7LevelRow | undefined {
  return rows.get(`${classId}:${level}`);
}

export function kal7LevelStatus(row: Kal7LevelRow, statusId: number): number {
  return row[kal7LevelColumns.get(statusId) ?? -1] ?? 0;
}

/** Of a level's own kills, counted in the dearest that its map has. */
const KILLS_OFFSET = 40;
const BEGINNERS = { last: 10, mean: 5.5 };

/** Nobody waits for his second level. A beginner's ten take together what they would take by the later rule. */
function killsToNextLevel(level: number): number {
  if (level > BEGINNERS.last) return KILLS_OFFSET + level;
  return level * (1 + KILLS_OFFSET / BEGINNERS.mean);
}

export function kal7XpToNextLevel(level: number): number {
  return Math.round(dearestKill(level) * killsToNextLevel(level));
}

/** The best that any map up to this level's pays for a kill: two later maps pay less than those before them. */
function dearestKill(level: number): number {
  const lastMap = clamp(Math.ceil(level / 10), 1, 20);
  let best = 0;
  for (let map = 1; map <= lastMap; map++) best = Math.max(best, kal7KillXp(map));
  return best;
}

export interface Kal7LevelProgress {
  level: number;
  xp: number;
  levelUps: number;
}

export function kal7LevelProgress(level: number, xp: number, gained: number): Kal7LevelProgress {
  const progress = { level, xp: xp + gained, levelUps: 0 };
  while (progress.level < KAL7_MAX_LEVEL && progress.xp >= kal7XpToNextLevel(progress.level)) {
    progress.xp -= kal7XpToNextLevel(progress.level);
    progress.level++;
    progress.levelUps++;
  }
  if (progress.level >= KAL7_MAX_LEVEL) progress.xp = 0;
  return progress;
}

/**
 * Where he stands who is loaded. The first ten levels once asked for more at the beginning and for less at the end, so whoever
 * was kept amid them is as far as all that he has learnt takes him, and never less far than he was.
 */
export function kal7KeptProgress(level: number, xp: number, lifetimeXp: number): Kal7LevelProgress {
  const kept = kal7LevelProgress(level, xp, 0);
  const earned = kal7LevelProgress(1, 0, lifetimeXp);
  if (level > BEGINNERS.last || earned.level > BEGINNERS.last) return kept;
  return earned.level > kept.level || (earned.level === kept.level && earned.xp > kept.xp) ? earned : kept;
}

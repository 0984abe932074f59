import type { Kal7StatBonuses, Kal7StatKey } from '../statuses';

export interface Kal7AlbumAward {
  readonly stat: Kal7StatKey;
  readonly amount: number;
}

export interface Kal7Album {
  /** What the first of its kind adds for good. */
  award(id: string): Kal7AlbumAward | undefined;
  bonuses(discovered: Iterable<string>): Kal7StatBonuses;
  readonly maximum: Kal7StatBonuses;
}

/** Each entry raises one of the stats by its grade, in turn. */
export function albumOf(
  entries: readonly { readonly id: string; readonly grade: number }[],
  stats: readonly Kal7StatKey[],
): Kal7Album {
  const awards: ReadonlyMap<string, Kal7AlbumAward> = new Map(
    entries.map(({ id, grade }, index) => [id, { stat: stats[index % stats.length], amount: grade }]),
  );
  const bonuses = (discovered: Iterable<string>): Kal7StatBonuses => {
    const sums: Kal7StatBonuses = {};
    for (const id of new Set(discovered)) {
      const award = awards.get(id);
      if (award) sums[award.stat] = (sums[award.stat] ?? 0) + award.amount;
    }
    return sums;
  };
  return { award: (id) => awards.get(id), bonuses, maximum: bonuses(awards.keys()) };
}

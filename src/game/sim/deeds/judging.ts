// Whether a deed is done, and whose are looked at when.
import type { DeedCriterion, DeedFlag, DeedMeter } from '../../content/deeds/deed';
import { deedIds, deedTable } from '../../content/deeds/deedTable';
import { type DeedKey, grantDeed } from '../quests/deeds';
import { mountsOwnedBy } from '../riding/mounts';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

const meters: Record<DeedMeter, { key: DeedKey; read(record: PlayerRecord): number }> = {
  itemsFound: { key: 'items', read: ({ deedStats }) => deedStats.itemsDiscovered.size },
  mounts: { key: 'items', read: (record) => mountsOwnedBy(record).length },
  fieldWins: { key: 'progress', read: ({ bgWins }) => bgWins },
  fieldCaptures: { key: 'progress', read: ({ bgCaptures }) => bgCaptures },
};

const flags: Record<DeedFlag, (record: PlayerRecord) => boolean> = {
  specialised: ({ talents }) => talents.spec !== null,
  prestiged: ({ prestigeRank }) => prestigeRank > 0,
  riding: ({ ridingTrained }) => ridingTrained,
};

const isClear = (key: string, dungeonId: string, difficulty: string) =>
  (difficulty !== 'heroic' && key === dungeonId) || (difficulty !== 'normal' && key === `${dungeonId}:heroic`);

const countOf = <Value>(list: Iterable<Value>, test: (value: Value) => boolean): number => {
  let count = 0;
  for (const value of list) if (test(value)) count++;
  return count;
};

export function deedCriterionMet(record: PlayerRecord, unit: Entity, criterion: DeedCriterion): boolean {
  const { deedStats, questsDone, deedsEarned } = record;
  switch (criterion.kind) {
    case 'level':
      return unit.level >= criterion.level;
    case 'lifetimeXp':
      return record.lifetimeXp >= criterion.amount;
    case 'quest':
      return questsDone.has(criterion.questId);
    case 'quests':
      return criterion.questIds.every((id) => questsDone.has(id));
    case 'stat':
      return (deedStats.counters[criterion.stat] ?? 0) >= criterion.count;
    case 'dungeonClears': {
      const { dungeonId, difficulty, count } = criterion;
      let clears = 0;
      for (const [key, times] of deedStats.dungeonClears) if (isClear(key, dungeonId, difficulty)) clears += times;
      return clears >= count;
    }
    case 'delveClears': {
      const { delveId, tier, count } = criterion;
      let clears = 0;
      for (const [key, times] of record.delveClears)
        if (tier ? key === `${delveId}:${tier}` : key.startsWith(`${delveId}:`)) clears += times;
      return clears >= count;
    }
    case 'arenaRating':
      return (criterion.bracket === '2v2' ? record.arena2v2Rating : record.arenaRating) >= criterion.rating;
    case 'craftSkill': {
      const { craftId, level, count = 1 } = criterion;
      if (craftId) return (record.craftSkills.get(craftId) ?? 0) >= level;
      return countOf(record.craftSkills.values(), (skill) => skill >= level) >= count;
    }
    case 'gathering': {
      const { professionId, amount, count = 1 } = criterion;
      if (professionId) return (record.gatheringProficiency.get(professionId) ?? 0) >= amount;
      return countOf(record.gatheringProficiency.values(), (skill) => skill >= amount) >= count;
    }
    case 'collectItems':
      return (
        countOf(criterion.itemIds, (id) => deedStats.itemsDiscovered.has(id)) >=
        (criterion.count ?? criterion.itemIds.length)
      );
    case 'visit':
      return deedStats.visited.has(criterion.markId);
    case 'visits':
      return (
        countOf(criterion.markIds, (id) => deedStats.visited.has(id)) >= (criterion.count ?? criterion.markIds.length)
      );
    case 'meta':
      return (
        criterion.deedIds.every((id) => deedsEarned.has(id)) &&
        (criterion.questIds ?? []).every((id) => questsDone.has(id))
      );
    case 'meter':
      return meters[criterion.meter].read(record) >= criterion.amount;
    case 'flag':
      return flags[criterion.flag](record);
    case 'manual':
      return false;
  }
}

function keyOf(criterion: DeedCriterion): DeedKey | null {
  const keys: Partial<Record<DeedCriterion['kind'], DeedKey>> = {
    collectItems: 'items',
    visit: 'visited',
    visits: 'visited',
    meta: 'earned',
    dungeonClears: 'dungeonClears',
  };
  if (criterion.kind === 'manual') return null;
  if (criterion.kind === 'stat') return `stat:${criterion.stat}`;
  if (criterion.kind === 'meter') return meters[criterion.meter].key;
  return keys[criterion.kind] ?? 'progress';
}

/** A blow marks its player in every tick: only the deeds that it could finish are looked at. */
const idsByKey = new Map<DeedKey, string[]>();
for (const id of deedIds) {
  const key = keyOf(deedTable[id].trigger);
  if (key) idsByKey.set(key, [...(idsByKey.get(key) ?? []), id]);
}
export const allDeedKeys: readonly DeedKey[] = [...idsByKey.keys()];

/** A deed that completes a set has the set's own deed tested too. */
export function evaluateDeeds(
  ctx: WorldContext,
  record: PlayerRecord,
  unit: Entity,
  keys: Iterable<DeedKey>,
  retro = false,
): void {
  let granted = false;
  for (const key of keys) {
    for (const id of idsByKey.get(key) ?? []) {
      if (record.deedsEarned.has(id) || !deedCriterionMet(record, unit, deedTable[id].trigger)) continue;
      granted = grantDeed(ctx, record, id, retro) || granted;
    }
  }
  if (granted) evaluateDeeds(ctx, record, unit, ['earned'], retro);
}

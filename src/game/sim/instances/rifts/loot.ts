// What the lord of a rift leaves, beside what all of his kind do.

import { delveArchetypeOf } from '../../../content/instances/delves/rewards';
import {
  RIFT_MOUNT,
  riftboundBandIds,
  riftEpicItemIds,
  riftEssenceItem,
  riftGemIds,
  riftLegendaryItemIds,
  riftRareItemIds,
} from '../../../content/instances/riftItems';
import { newRiftGear, recomputeRiftGearStats } from '../../../content/instances/rifts/riftGear';
import type { RiftManifest } from '../../../content/instances/rifts/riftManifest';
import { riftRankOf } from '../../../content/instances/rifts/riftPlan';
import type { ItemInstance } from '../../../content/items/item';
import type { Id, RiftTier } from '../../../content/shared/constants';
import { mailLeftLoot } from '../../economy/postOffice';
import { characterKey } from '../../world/characterKey';
import type { CorpseLoot, Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import type { RiftInstance } from './run';

interface RankLoot {
  copper: number;
  items: readonly string[];
  /** For each piece of the list that may fall, its chance. */
  chances: readonly number[];
  reins: number;
  legendary: number;
  /** For each winner. */
  essence: number;
}

const SOMETIMES = 0.35;
const REINS = `reins_${RIFT_MOUNT}`;
const spoils: Record<RiftTier, RankLoot> = {
  C: { copper: 5000, items: riftRareItemIds, chances: [1], reins: 0, legendary: 0, essence: 2 },
  B: { copper: 10_000, items: riftEpicItemIds, chances: [SOMETIMES], reins: 0, legendary: 0, essence: 3 },
  A: { copper: 15_000, items: riftEpicItemIds, chances: [1], reins: 0.002, legendary: 0, essence: 4 },
  S: { copper: 20_000, items: riftEpicItemIds, chances: [1, SOMETIMES], reins: 0.005, legendary: 0.003, essence: 6 },
};

/** All that the lord of a rift may leave, by its rank. */
export function riftSpoils(rank: RiftTier): string[] {
  const { items, reins, legendary } = spoils[rank];
  return [...items, ...(legendary > 0 ? riftLegendaryItemIds : []), ...(reins > 0 ? [REINS] : [])];
}

function addToCorpse(corpse: Entity, copper: number, items: CorpseLoot['items']): void {
  corpse.loot = { copper: (corpse.loot?.copper ?? 0) + copper, items: [...(corpse.loot?.items ?? []), ...items] };
  corpse.lootable = corpse.loot.copper > 0 || corpse.loot.items.length > 0;
}

export function riftBossLoot(ctx: WorldContext, corpse: Entity, baseLevel: number): void {
  const { rng } = ctx;
  const { copper, items, chances, reins, legendary } = spoils[riftRankOf(baseLevel)];
  const found = chances.flatMap((chance) => (chance >= 1 || rng.chance(chance) ? rng.pick(items) : []));
  for (const itemId of riftLegendaryItemIds) if (legendary > 0 && rng.chance(legendary)) found.push(itemId);
  if (reins > 0 && rng.chance(reins)) found.push(REINS);
  addToCorpse(
    corpse,
    copper,
    found.map((itemId) => ({ itemId, count: 1 })),
  );
}

const [BAND_OF_MIGHT, BAND_OF_INSIGHT, BAND_OF_GUILE] = riftboundBandIds;
const bands = { WAR: BAND_OF_MIGHT, MAG: BAND_OF_INSIGHT, ROG: BAND_OF_GUILE };

/** What each of the winners finds for himself. */
export function dropRiftGear(
  ctx: WorldContext,
  corpse: Entity,
  { eventId, tier }: { eventId: string; tier: RiftTier },
  winners: readonly PlayerRecord[],
  rewards: RiftManifest['rewards'] = { lootMultiplier: 1, craftingMaterialBias: 0 },
): void {
  const essence = Math.max(1, Math.round(spoils[tier].essence * rewards.lootMultiplier));
  const items = winners.flatMap((record): CorpseLoot['items'] => {
    const itemId = bands[delveArchetypeOf(record.cls)];
    const instance: ItemInstance = {
      boundTo: characterKey(record),
      rift: newRiftGear(itemId, tier, eventId) ?? undefined,
    };
    recomputeRiftGearStats(instance);
    const personalFor = () => [record.entityId];
    const gem = ctx.rng.chance(rewards.craftingMaterialBias) && ctx.rng.pick(riftGemIds);
    return [
      { itemId, count: 1, instance, personalFor: personalFor() },
      { itemId: riftEssenceItem, count: essence, personalFor: personalFor() },
      ...(gem ? [{ itemId: gem, count: 1, personalFor: personalFor() }] : []),
    ];
  });
  addToCorpse(corpse, 0, items);
}

/** What was reserved for somebody and still lies there goes after him by the post. */
export function mailLeftPrizes(ctx: WorldContext, { mobIds }: RiftInstance, only?: Id): void {
  for (const id of mobIds) {
    const corpse = ctx.entities.get(id);
    const prizes = corpse?.loot?.items.filter(({ personalFor }) => personalFor?.length === 1) ?? [];
    const owners = new Set(prizes.flatMap(({ personalFor = [] }) => personalFor));
    for (const pid of owners) {
      if (!ctx.players.has(pid) || (only !== undefined && only !== pid)) continue;
      const his = prizes.filter(({ count, personalFor }) => count > 0 && personalFor?.[0] === pid);
      mailLeftLoot(
        ctx,
        pid,
        his.map(({ itemId, count, instance }) => ({ itemId, count, ...(instance && { instance }) })),
      );
      if (corpse?.loot) corpse.loot.items = corpse.loot.items.filter((item) => !his.includes(item));
    }
  }
}

import type { ItemQuality } from '../../content/items/item';
import { checkTool, type HarvestComponent, harvestComponents, nodeKinds } from '../../content/items/materials';
import { harvestYield } from '../../content/professions/focus';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { addItem, addItemInstance, hasRoomFor } from '../items/bags';
import { itemMessages } from '../items/messages';
import { markVisited } from '../quests/deeds';
import type { Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';
import type { PlayerRecord } from '../world/playerRecord';
import { livingPlayer, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import type { WorldEventOf } from '../world/worldEvent';
import { CORPSE_SECONDS, corpseHarvestTags } from './corpses';
import { lootMessages } from './messages';
import { corpseHasPendingRolls } from './rolls';
import { corpseAvailability, isCorpse, LOOT_REACH } from './taking';

type Yield = WorldEventOf<'harvestResult'>['yields'][number];
type Cut = HarvestComponent & { count: number };

const RARITY_UP_TO: readonly [ItemQuality, number][] = [
  ['common', 0.8],
  ['uncommon', 0.95],
  ['rare', 0.99],
  ['epic', 1],
];
const SPECIAL_RARITIES: readonly ItemQuality[] = ['rare', 'epic'];
const QUIETLY = { silent: true, callerLogs: true };

/** The parts of a corpse that the player has put focus points into. */
export function focusedTags(focus: Readonly<Record<string, number>>, corpse: Entity): string[] {
  return corpseHarvestTags(corpse).filter((tag) => focus[tag] > 0);
}

/**
 * What the one key takes from a corpse, and so what its marks promise. Only who has focus in one of the parts harvests:
 * else every emptied wolf would swallow the key.
 */
export function spoilsFor(
  world: Pick<GameWorld, 'playerId' | 'partyInfo' | 'townFocus'>,
  corpse: Entity,
): { harvest: boolean; loot: boolean } {
  const { harvestable, hasLoot } = corpseAvailability(world, corpse);
  return { harvest: harvestable && focusedTags(world.townFocus, corpse).length > 0, loot: hasLoot };
}

export function hasSpoils(...of: Parameters<typeof spoilsFor>): boolean {
  const { harvest, loot } = spoilsFor(...of);
  return harvest || loot;
}

/** Any gathering tool serves as a knife. */
function checkHarvestTool(player: PlayerRecord, requiredTier: number): { enough: boolean; wieldProficiency?: number } {
  const checks = Object.values(nodeKinds).map(({ professionId }) =>
    checkTool(player.inventory, professionId, player.gatheringProficiency.get(professionId) ?? 0, requiredTier),
  );
  const enough = requiredTier === 0 || checks.some((check) => check.enough);
  return { enough, wieldProficiency: checks.find((check) => check.wieldProficiency)?.wieldProficiency };
}

function cutParts(ctx: WorldContext, player: PlayerRecord, cuts: readonly Cut[]): Yield[] {
  const pid = player.entityId;
  const yields: Yield[] = [];
  const lucky: (Cut & { rarity: ItemQuality })[] = [];
  const givePlain = ({ itemId, count }: Cut, rarity: ItemQuality) => {
    addItem(ctx, pid, itemId, count, QUIETLY);
    yields.push({ itemId, qty: count, rarity, kind: 'plain' });
  };

  let denied = false;
  for (const cut of cuts) {
    const draw = ctx.rng.next();
    const rarity = RARITY_UP_TO.find(([, upTo]) => draw < upTo)?.[0] ?? 'common';
    const { enough, wieldProficiency } = checkHarvestTool(player, cut.requiredTier);
    const special = SPECIAL_RARITIES.includes(rarity);
    if (special && enough) lucky.push({ ...cut, rarity });
    if (special && !enough && !denied) {
      denied = true;
      ctx.emit({ type: 'gatherDenied', surface: 'corpse', requiredTier: cut.requiredTier, wieldProficiency, pid });
    }
    if (!special || !enough || cut.specimenId) givePlain(cut, rarity);
  }

  // Signed batches before specimens: they are owed, a specimen is a bonus.
  let lost: 'mark' | 'find' | undefined;
  for (const cut of lucky.sort((a, b) => Number(!!a.specimenId) - Number(!!b.specimenId))) {
    const { specimenId, rarity } = cut;
    const signed = {
      itemId: specimenId ?? cut.itemId,
      count: specimenId ? 1 : cut.count,
      instance: { signer: player.name },
    };
    if (hasRoomFor(player, signed)) {
      addItemInstance(ctx, pid, signed.itemId, signed.instance, signed.count, QUIETLY);
      yields.push({ itemId: signed.itemId, qty: signed.count, rarity, kind: specimenId ? 'specimen' : 'signed' });
      if (specimenId) markVisited(ctx, pid, 'gather_event:perfect_specimen');
    } else {
      if (!specimenId) givePlain(cut, rarity);
      lost ??= specimenId ? 'find' : 'mark';
    }
  }
  if (lost) ctx.emit({ type: 'gatherDowngrade', surface: 'corpse', lost, pid });
  return yields;
}

/** A corpse is cut once, by one player. Without a choice he takes the parts he has focus points in. */
export function harvestCorpse(ctx: WorldContext, pid: Id, corpseId: Id, chosen?: readonly string[]): boolean {
  const who = livingPlayer(ctx, pid);
  const corpse = ctx.entities.get(corpseId);
  if (!who || !isCorpse(corpse)) return false;
  const player = who.meta;
  const tags = corpseHarvestTags(corpse);
  if (tags.length === 0) return refuse(ctx, pid, lootMessages.nothingToHarvest);
  if (distXZ(who.e.pos, corpse.pos) > LOOT_REACH) return refuse(ctx, pid, itemMessages.tooFar);
  if (corpse.harvestClaimedBy !== null) return refuse(ctx, pid, lootMessages.alreadyHarvested);
  const wanted = chosen ? tags.filter((tag) => chosen.includes(tag)) : focusedTags(player.townFocus, corpse);
  if (wanted.length === 0) return refuse(ctx, pid, lootMessages.nothingSelected);
  const cutsOf = (round: (units: number) => number) =>
    wanted.map((tag) => ({ ...harvestComponents[tag], count: round(harvestYield(player.townFocus[tag])) }));
  if (!hasRoomFor(player, ...cutsOf(Math.ceil))) return refuse(ctx, pid, itemMessages.bagsFull);

  // The fraction of a unit is the chance of a whole one.
  const cuts = cutsOf((units) => (Number.isInteger(units) ? units : Math.floor(units + ctx.rng.next())));
  corpse.harvestClaimedBy = pid;
  ctx.emit({ type: 'harvestResult', yields: cutParts(ctx, player, cuts), pid });
  corpse.lootable = corpse.loot !== null;
  if (!corpseHasPendingRolls(ctx, corpse)) {
    corpse.corpseTimer = Math.min(
      corpse.corpseTimer,
      corpse.lootable ? CORPSE_SECONDS.unfinished : CORPSE_SECONDS.empty,
    );
  }
  return true;
}

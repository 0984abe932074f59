import { zoneAt } from '../../content/activeWorld';
import { type ItemInstance, type ItemQuality, qualityRank } from '../../content/items/item';
import { itemNameOf } from '../../content/items/itemDefs';
import {
  bestHeldTool,
  checkTool,
  GATHER_REACH,
  gatherQuantityByRarity,
  nodeKinds,
  PROFICIENCY_CAP,
  type ToolCheck,
} from '../../content/items/materials';
import { type GatherOutlook, gatherOutlook } from '../../content/professions/charms';
import type { ResourceNode } from '../../content/professions/nodes';
import { nodeForTool } from '../../content/professions/toolNode';
import { resourceNode } from '../../content/professions/worldNodes';
import { CAST_GATHERING, type Id } from '../../content/shared/constants';
import { killXp } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { fillPlaceholders } from '../../content/shared/placeholders';
import type { SeededRandom } from '../../content/shared/random';
import { breakStealth } from '../auras/stealth';
import { grantExperience } from '../combat/experience';
import { addItem, addItemInstance, hasRoomFor } from '../items/bags';
import { itemMessages } from '../items/messages';
import { markDeedsDirty, markVisited } from '../quests/deeds';
import { onNodeGatheredForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { livingPlayer, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { professionMessages } from './messages';
import { settleCharm } from './toolSlots';
import { beginWork, KILL_XP_SHARE, outdoorWorkRefusal, QUIETLY } from './work';

export interface GatherYield extends GatherOutlook {
  professionId: string;
  rarity: ItemQuality;
  qty: number;
  signed: boolean;
  rareEvent: string | null;
}

const CAST_SECONDS = { base: 2.5, perToolTier: 0.4, mastery: 0.2, least: 1.5 };
const RARE_FIND = { chance: 1 / 200, quantityFactor: 5 };
const PROFICIENCY_PER_TIER = 25;
const GAIN_BY_TIERS_OUTGROWN = [1, 0.5, 0.25];
/** How the share that isn't common divides. */
const BETTER_RARITIES: readonly [ItemQuality, number][] = [
  ['legendary', 0.02],
  ['epic', 0.08],
  ['rare', 0.3],
  ['uncommon', 0.6],
];

function proficiencyAt(player: PlayerRecord, node: ResourceNode): number {
  return player.gatheringProficiency.get(nodeKinds[node.type].professionId) ?? 0;
}

function toolAt(player: PlayerRecord, node: ResourceNode): ToolCheck {
  return checkTool(player.inventory, nodeKinds[node.type].professionId, proficiencyAt(player, node), node.tier);
}

/** Each player has his own clock for each node: nobody takes one from another. */
export function nodeSecondsLeft(player: PlayerRecord, nodeId: string, now: number): number {
  return Math.max(0, (player.nodeHarvestReadyAt.get(nodeId) ?? now) - now);
}

function nodeRefusal(ctx: WorldContext, player: PlayerRecord, unit: Entity, node: ResourceNode): string | null {
  if (distXZ(unit.pos, node.pos) > GATHER_REACH) return itemMessages.tooFar;
  return nodeSecondsLeft(player, node.id, ctx.time) > 0 ? professionMessages.nodeNotReady : null;
}

function hasRoomForYield(player: PlayerRecord, node: ResourceNode, confirmed: boolean): boolean {
  return hasRoomFor(player, { itemId: gatherOutlook(player, node, confirmed).itemId, count: 1 });
}

/** `confirmed`: he has agreed to spend a charge of a charm that asks first. */
export function startGather(ctx: WorldContext, pid: Id, nodeId: string, confirmed = false): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  const node = resourceNode(nodeId);
  const refusal = outdoorWorkRefusal(ctx, unit) ?? (node && nodeRefusal(ctx, player, unit, node));
  if (refusal || !node) return refuse(ctx, pid, refusal ?? professionMessages.unknownNode);
  const { tier, enough, wieldProficiency } = toolAt(player, node);
  const { professionId } = nodeKinds[node.type];
  if (!enough) {
    ctx.emit({ type: 'gatherDenied', surface: 'node', professionId, requiredTier: node.tier, wieldProficiency, pid });
    return false;
  }
  if (!hasRoomForYield(player, node, confirmed)) return refuse(ctx, pid, itemMessages.bagsFull);

  breakStealth(ctx, unit);
  const mastery = proficiencyAt(player, node) >= PROFICIENCY_CAP ? CAST_SECONDS.mastery : 0;
  const time = Math.max(
    CAST_SECONDS.least,
    CAST_SECONDS.base - (tier - node.tier) * CAST_SECONDS.perToolTier - mastery,
  );
  const charmed = player.toolEffectSlots.has(professionId);
  unit.gatherCastNodeId = nodeId;
  unit.gatherCastToolRarity = (charmed && bestHeldTool(player.inventory, professionId)?.quality) || '';
  unit.gatherCastEffectConfirmed = charmed && confirmed;
  beginWork(ctx, unit, CAST_GATHERING, ctx.rules.gatherSeconds(unit, node, time), node.type);
  return true;
}

/** Using a tool from the bags or the bar. */
export function findToolNode(ctx: WorldContext, pid: Id, professionId: string): boolean {
  const who = ctx.resolve(pid);
  if (!who || !Object.values(nodeKinds).some((kind) => kind.professionId === professionId)) return false;
  const node = nodeForTool(professionId, who.e.pos, ({ id }) => nodeSecondsLeft(who.meta, id, ctx.time) <= 0);
  if (node) return startGather(ctx, pid, node.id);
  ctx.emit({ type: 'gatherToolNoNode', professionId, pid });
  return false;
}

export function gatherRarity(draw: number, proficiency: number): ItemQuality {
  let upTo = 0;
  for (const [rarity, share] of BETTER_RARITIES) {
    upTo += (share * proficiency) / PROFICIENCY_CAP;
    if (draw < upTo) return rarity;
  }
  return 'common';
}

/** Rolls the yield, starts the node's clock and raises the proficiency; the bags are the caller's. */
export function grantGatherYield(
  player: PlayerRecord,
  node: ResourceNode,
  now: number,
  rng: SeededRandom,
  confirmed = false,
): GatherYield | null {
  if (nodeSecondsLeft(player, node.id, now) > 0) return null;
  const { professionId, respawnSeconds, rareFind } = nodeKinds[node.type];
  const proficiency = proficiencyAt(player, node);
  // He would carry the clock of every node that he has ever worked.
  for (const [id, readyAt] of player.nodeHarvestReadyAt) if (readyAt <= now) player.nodeHarvestReadyAt.delete(id);
  player.nodeHarvestReadyAt.set(node.id, now + respawnSeconds);
  const rarity = gatherRarity(rng.next(), proficiency);
  const rareEvent = rng.chance(RARE_FIND.chance) ? rareFind : null;
  const outlook = gatherOutlook(player, node, confirmed);

  const outgrown = Math.max(0, Math.floor(proficiency / PROFICIENCY_PER_TIER) - (node.tier - 1));
  player.gatheringProficiency.set(
    professionId,
    Math.min(PROFICIENCY_CAP, proficiency + (GAIN_BY_TIERS_OUTGROWN[outgrown] ?? 0)),
  );
  const qty = gatherQuantityByRarity[rarity] * (rareEvent ? RARE_FIND.quantityFactor : 1) + outlook.extraUnits;
  return {
    ...outlook,
    professionId,
    rarity,
    qty,
    rareEvent,
    signed: !!rareEvent || qualityRank(rarity) >= qualityRank('rare'),
  };
}

/** As much as fits, and answers how much. Short of room the signature is lost before the material is. */
function stowYield(ctx: WorldContext, player: PlayerRecord, { itemId, qty, signed }: GatherYield): number {
  const pid = player.entityId;
  const fitting = (instance?: ItemInstance) => {
    let count = qty;
    while (count > 0 && !hasRoomFor(player, { itemId, count, instance })) count--;
    return count;
  };
  const signature = { signer: player.name };
  const signedCount = signed ? fitting(signature) : 0;
  if (signedCount > 0) {
    addItemInstance(ctx, pid, itemId, signature, signedCount, QUIETLY);
    return signedCount;
  }
  const count = fitting();
  addItem(ctx, pid, itemId, count, QUIETLY);
  if (signed) ctx.emit({ type: 'gatherDowngrade', surface: 'node', lost: 'mark', pid });
  return count;
}

function announceRareFind(ctx: WorldContext, finder: PlayerRecord, node: ResourceNode, found: GatherYield): void {
  markVisited(ctx, finder.entityId, `gather_event:${found.rareEvent}`);
  const text = fillPlaceholders(professionMessages.rareFind, { player: finder.name, item: itemNameOf(found.itemId) });
  for (const pid of ctx.players.keys()) {
    const at = ctx.entities.get(pid)?.pos;
    if (at && zoneAt(at.x, at.z).id === node.zoneId) ctx.notice(pid, text);
  }
}

export function completeGatherCast(ctx: WorldContext, unit: Entity, player: PlayerRecord): boolean {
  if (ctx.rules.finishGathering(ctx, unit, player)) return true;
  const pid = unit.id;
  const node = resourceNode(unit.gatherCastNodeId);
  const { gatherCastToolRarity: startRarity, gatherCastEffectConfirmed: confirmed } = unit;
  unit.gatherCastNodeId = unit.gatherCastToolRarity = '';
  unit.gatherCastEffectConfirmed = false;
  if (!node) return false;
  const refusal =
    nodeRefusal(ctx, player, unit, node) ?? (hasRoomForYield(player, node, confirmed) ? null : itemMessages.bagsFull);
  const found = refusal ? null : grantGatherYield(player, node, ctx.time, ctx.rng, confirmed);
  if (!found) return refuse(ctx, pid, refusal ?? professionMessages.nodeNotReady);

  const qty = stowYield(ctx, player, found);
  ctx.rules.onGathered(unit, player, node, found.rarity, qty);
  const helped = found.itemId !== found.baseItemId || qty > found.qty - found.extraUnits;
  const effectDepleted = found.effectApplied && settleCharm(player, found.professionId, startRarity, helped);
  onNodeGatheredForQuests(ctx, player, node.type);
  markVisited(ctx, pid, `gather:${node.zoneId}:${node.type}`);
  markDeedsDirty(ctx, pid);
  grantExperience(ctx, pid, Math.round(killXp(node.level, unit.level) * KILL_XP_SHARE));
  if (found.rareEvent) announceRareFind(ctx, player, node, found);
  const { itemId, professionId, rarity, rareEvent } = found;
  ctx.emit({
    type: 'gatherResult',
    nodeId: node.id,
    nodeType: node.type,
    professionId,
    itemId,
    rarity,
    qty,
    rareEvent,
    ...(effectDepleted && { effectDepleted }),
    pid,
  });
  return true;
}

// One command casts the line, reels it in at a bite, and reels it in too early.
import { zoneAt } from '../../content/activeWorld';
import { qualityOf } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bestHeldTool } from '../../content/items/materials';
import {
  catchList,
  FISHING_CAST_SECONDS,
  fishingBand,
  longestBiteSeconds,
  proficiencyAfterCatch,
  questCatches,
  RARE_CATCH,
  reelSeconds,
  SOONEST_BITE,
  waterTier,
} from '../../content/professions/angling';
import { CAST_FISHING, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { breakStealth } from '../auras/stealth';
import { closeCastBar, stopCast } from '../casting/advanceCast';
import { addItem, hasRoomFor } from '../items/bags';
import { itemMessages } from '../items/messages';
import { isSwimming } from '../movement/swimming';
import { markDeedsDirty, markVisited } from '../quests/deeds';
import { needsQuestDrop } from '../quests/objectives';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_GREY, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { professionMessages } from './messages';
import { findWaterPoint } from './waterPoint';
import { beginWork, outdoorWorkRefusal, QUIETLY } from './work';

/** A second press sooner than this is a double click, not a reel: a second, less half a tick. */
const SOONEST_REEL = 0.975; // seconds
const RARE_CATCH_COLOR = '#1eff00';

function ticksOf(seconds: number): number {
  return Math.ceil(seconds / TICK_SECONDS - TIMER_EPSILON);
}

/** What every event about a line's end says. */
function lineOf(unit: Entity, player: PlayerRecord) {
  const rodTier = bestHeldTool(player.inventory, 'fishing')?.tier ?? 0;
  return {
    zoneId: unit.fishCastZoneId || zoneAt(unit.pos.x, unit.pos.z).id,
    band: fishingBand(player.gatheringProficiency.get('fishing') ?? 0, rodTier),
    pid: unit.id,
  };
}

function castLine(ctx: WorldContext, unit: Entity, player: PlayerRecord): boolean {
  const pid = unit.id;
  const needsRod = (requiredTier: number) => {
    ctx.emit({ type: 'gatherDenied', surface: 'fishing', professionId: 'fishing', requiredTier, pid });
    return false;
  };
  const refusal = outdoorWorkRefusal(ctx, unit);
  if (refusal) return refuse(ctx, pid, refusal);
  const rod = bestHeldTool(player.inventory, 'fishing');
  if (!rod) return needsRod(1);
  const water = { x: 0, y: 0, z: 0 };
  if (!findWaterPoint(water, unit.pos, unit.facing, ctx.cfg.seed)) return refuse(ctx, pid, professionMessages.noWater);
  const zoneId = zoneAt(water.x, water.z).id;
  if (rod.tier < waterTier(zoneId)) return needsRod(waterTier(zoneId));

  breakStealth(ctx, unit);
  beginWork(ctx, unit, CAST_FISHING, FISHING_CAST_SECONDS);
  unit.fishCastZoneId = zoneId;
  unit.fishBiteAtTick = ctx.tickCount + ticksOf(ctx.rng.range(SOONEST_BITE, longestBiteSeconds(rod.tier)));
  unit.fishReelDeadlineTick = 0;
  return true;
}

function drawCatch(ctx: WorldContext, band: number, zoneId: string): string | undefined {
  const list = catchList(band, zoneId);
  let left = ctx.rng.next() * list.reduce((total, { weight }) => total + weight, 0);
  for (const { itemId, weight } of list) {
    left -= weight;
    if (left < 0) return itemId;
  }
  return undefined;
}

function landCatch(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  const line = lineOf(unit, player);
  const { pid, zoneId } = line;
  const sought = questCatches.find(
    (row) => distXZ(row, unit.pos) <= row.radius && needsQuestDrop(player, row) && ctx.rng.chance(row.chance),
  );
  const itemId = sought?.itemId ?? drawCatch(ctx, line.band, zoneId);
  if (!itemId) {
    logLine(ctx, pid, LOG_GREY, professionMessages.noFish);
    ctx.emit({ type: 'fishingEmptyHook', ...line });
  } else if (!hasRoomFor(player, { itemId, count: 1 })) {
    refuse(ctx, pid, itemMessages.bagsFull);
    ctx.emit({ type: 'fishingGotAway', ...line });
  } else if (sought) addItem(ctx, pid, itemId);
  else {
    if (itemId === RARE_CATCH) logLine(ctx, pid, RARE_CATCH_COLOR, professionMessages.rareCatch);
    addItem(ctx, pid, itemId, 1, QUIETLY);
    ctx.emit({ type: 'fishingResult', itemId, quality: qualityOf(itemDefs[itemId]), ...line });
    markVisited(ctx, pid, `fish:${zoneId}`);
    const { gatheringProficiency: skills } = player;
    skills.set('fishing', proficiencyAfterCatch(skills.get('fishing') ?? 0, itemId, zoneId));
    markDeedsDirty(ctx, pid);
  }
}

export function fishCommand(ctx: WorldContext, unit: Entity, player: PlayerRecord): boolean {
  if (unit.dead) return refuse(ctx, unit.id, itemMessages.dead);
  const lineOut = unit.castingAbility === CAST_FISHING;
  if (lineOut && unit.fishReelDeadlineTick > 0 && ctx.tickCount <= unit.fishReelDeadlineTick) {
    unit.fishReelDeadlineTick = 0;
    closeCastBar(ctx, unit, true);
    landCatch(ctx, unit, player);
    unit.fishCastZoneId = '';
  } else if (lineOut && unit.fishBiteAtTick > 0 && unit.castTotal - unit.castRemaining >= SOONEST_REEL) {
    ctx.emit({ type: 'fishingEarlyReel', ...lineOf(unit, player) });
    stopCast(ctx, unit);
  } else return castLine(ctx, unit, player);
  return true;
}

/** One tick of a line that is out, in place of the countdown of any other cast. */
export function advanceFishing(ctx: WorldContext, unit: Entity, player: PlayerRecord): void {
  if (isSwimming(ctx.cfg.seed, unit)) {
    stopCast(ctx, unit);
    return;
  }
  if (unit.fishBiteAtTick > 0 && ctx.tickCount >= unit.fishBiteAtTick) {
    const rarity = bestHeldTool(player.inventory, 'fishing')?.quality ?? 'common';
    unit.fishBiteAtTick = 0;
    unit.fishReelDeadlineTick = ctx.tickCount + ticksOf(reelSeconds(rarity));
    ctx.emit({ type: 'fishingBite', pid: unit.id });
  }
  unit.castRemaining -= TICK_SECONDS;
  const missed = unit.fishReelDeadlineTick > 0 && ctx.tickCount > unit.fishReelDeadlineTick;
  if (!missed && unit.castRemaining > TIMER_EPSILON) return;
  ctx.emit({ type: 'fishingGotAway', ...lineOf(unit, player) });
  stopCast(ctx, unit);
}

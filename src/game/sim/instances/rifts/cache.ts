// The caches of a rift: those that lie hidden on its floors, and the one that its lord has locked.

import { type LootTier, lockTiers } from '../../../content/instances/delves/lockTables';
import type { Id, RiftTier } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { cueAt } from '../../combat/cues';
import { mailLeftLoot } from '../../economy/postOffice';
import { addItem, hasRoomFor } from '../../items/bags';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { isAnte, type LockEndings, type LockpickSession, lockSeed, startLock, tellLockEnd } from '../delves/lock';
import { lockMessages } from '../delves/messages';
import { reliquaryGearReward } from '../delves/rewards';
import { riftMessages as text } from './messages';
import { type RiftInstance, riftRunOf } from './run';

const TREASURE_REACH = 3.5; // yards
const CACHE_REACH = 5.5;
const OFFER_PAUSE = 1; // seconds
const LINE = '#aaa';

const treasureTier: Record<RiftTier, LootTier> = { C: 'low', B: 'medium', A: 'medium', S: 'premium' };

export function riftOpenTreasure(ctx: WorldContext, pid: Id, objectId: Id): boolean {
  const who = ctx.resolve(pid);
  const run = riftRunOf(ctx, pid);
  const chest = ctx.entities.get(objectId);
  if (!who || who.e.dead || chest?.templateId !== 'rift_treasure' || !run?.objectIds.includes(objectId)) return false;
  if (distXZ(who.e.pos, chest.pos) > TREASURE_REACH) return refuse(ctx, pid, text.moveToChest);
  run.progressed = true;
  const { tier } = run;
  const lootTier = tier ? treasureTier[tier] : 'low';
  const items = reliquaryGearReward(lootTier, who.meta.cls, ctx.rng, false);
  if (hasRoomFor(who.meta, ...items)) for (const { itemId, count } of items) addItem(ctx, pid, itemId, count);
  else mailLeftLoot(ctx, pid, items);
  Object.assign(chest, { templateId: 'rift_treasure_open', name: 'Opened Cache', lootable: false });
  const loot = { chestId: objectId, delveId: 'rift', tierId: tier ?? 'rift', lootTier, bountiful: false, items };
  ctx.emit({ type: 'delveChestLoot', ...loot, pid });
  return true;
}

/** Somebody has laid hands on it. */
export function offerRiftLock(ctx: WorldContext, pid: Id, objectId: Id): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit || ctx.time < (unit.riftLockpickOfferAt ?? -Infinity) + OFFER_PAUSE) return false;
  unit.riftLockpickOfferAt = ctx.time;
  ctx.emit({ type: 'lockpickOffer', objectId, bountiful: false, pid });
  return true;
}

export function startRiftLockpick(ctx: WorldContext, run: RiftInstance, pid: Id, chestId: Id, ante: number): boolean {
  const unit = ctx.resolve(pid)?.e;
  if (!unit) return false;
  if (run.cacheId === null || chestId !== run.cacheId) return refuse(ctx, pid, lockMessages.cannotPick);
  if (!isAnte(ante)) return refuse(ctx, pid, lockMessages.chooseAnte);
  const chest = ctx.entities.get(chestId);
  if (chest?.templateId !== 'rift_locked_chest') {
    logLine(ctx, pid, LINE, lockMessages.isEmpty);
    return false;
  }
  if (unit.dead || distXZ(unit.pos, chest.pos) > CACHE_REACH) return refuse(ctx, pid, lockMessages.moveCloser);
  if (run.lockpick) return run.lockpick.ownerId === pid || refuse(ctx, pid, lockMessages.isTaken);
  const baseSeed = lockSeed(run.seed, chestId);
  startLock(ctx, run, { prefix: 'rlp', chestId, ownerId: pid, ante, tier: lockTiers.rift, baseSeed });
  return true;
}

const COPPER = { per: 90, factor: { low: 1, medium: 1.5, premium: 2.2 } };

function finishRiftLockpick(ctx: WorldContext, run: RiftInstance, session: LockpickSession): void {
  const { chestId, ownerId, lootTier: tier } = session;
  session.state = 'SUCCESS';
  run.lockpick = null;
  const chest = ctx.entities.get(chestId);
  if (chest) {
    Object.assign(chest, { name: 'Opened Cache', templateId: 'rift_chest_open', lootable: false });
    cueAt(ctx, chest.pos, 'holy', 'nova', { radius: 3 });
  }
  const copper = Math.round((run.baseLevel + run.floorCount) * COPPER.per * COPPER.factor[tier]);
  const record = ctx.players.get(ownerId);
  if (record) record.copper += copper;
  ctx.emit({ type: 'lockpickBonus', tier, marks: 0, copper, pid: ownerId });
  tellLockEnd(ctx, session, 'success');
}

function jam(ctx: WorldContext, run: RiftInstance, session: LockpickSession): void {
  run.lockpick = null;
  const chest = ctx.entities.get(session.chestId);
  if (chest) Object.assign(chest, { templateId: 'rift_chest_jammed', lootable: false });
  tellLockEnd(ctx, session, 'fail');
}

export const riftLockEndings = (ctx: WorldContext, run: RiftInstance): LockEndings => ({
  opened: (session) => finishRiftLockpick(ctx, run, session),
  failed: (session) => jam(ctx, run, session),
});

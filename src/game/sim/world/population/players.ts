// Players coming, going, and being set to a level.

import { classDefs } from '../../../content/classes/classDefs';
import { computeTalentMods } from '../../../content/classes/talentMods';
import { addItemStacks } from '../../../content/items/stacks';
import type { Id, PlayerClass } from '../../../content/shared/constants';
import { clamp } from '../../../content/shared/formulas';
import { distXZ } from '../../../content/shared/geometry';
import { currentWaterLevel } from '../../../content/terrain/water';
import { refreshKnownAbilities } from '../../casting/known';
import { cancelUnstuck } from '../../chat/unstuck';
import { onPlayerLeave, tickClass } from '../../classes/classHooks';
import { recalcPlayer } from '../../combat/stats';
import { despawnDevSpawns } from '../../dev/spawns';
import { cancelTrade } from '../../economy/trade';
import { forgetSeeker } from '../../finder/queue';
import { dropInvitesOf } from '../../groups/invitations';
import { removeFromParty } from '../../groups/membership';
import { groupMessages } from '../../groups/messages';
import { groupMemberIds } from '../../groups/party';
import { quitDelve } from '../../instances/delves/entering';
import { quitRift } from '../../instances/rifts/entering';
import { dropPlayerFromLootRolls } from '../../loot/rolls';
import { dropFromThreat } from '../../mobs/threat';
import { findArrivalSpot, findSafePos } from '../../movement/paths';
import { syncPetLevel } from '../../pets/petStats';
import { dismissCompanions } from '../../pets/summoning';
import { leaveArena } from '../../pvp/arena/matches';
import { leaveBattleground } from '../../pvp/battleground/result';
import { leaveCardMinigameEntirely } from '../../pvp/cards/cardDuel';
import { loseDuel } from '../../pvp/duels';
import { leaveOtherQueues } from '../../pvp/queues';
import { leaveVcupMatch } from '../../pvp/vcup/matches';
import { markDeedsDirty } from '../../quests/deeds';
import type { Entity } from '../entity';
import type { PlayerRecord } from '../playerRecord';
import type { WorldContext } from '../worldContext';
import { createPlayerRecord } from './createPlayerRecord';
import { createPlayerEntity } from './units';

/** A group mate this near a mob inherits the leaver's right to it. */
const INHERIT_RANGE = 80; // yards

export function firstEquipment(cls: PlayerClass): PlayerRecord['equipment'] {
  const { startWeapon, startOffhand, startChest } = classDefs[cls];
  return { mainhand: startWeapon, chest: startChest, ...(startOffhand && { offhand: startOffhand }) };
}

/** A new level-1 character at the world's start, in his class's first gear. */
export function addPlayer(
  ctx: WorldContext,
  cls: PlayerClass,
  name: string,
  profileClass = ctx.cfg.playerClassKal7,
): PlayerRecord {
  const { playerStart } = ctx.worldContent;
  const dry = findSafePos(ctx, playerStart.x, playerStart.z, currentWaterLevel() + 0.3);
  const { x, z } = findArrivalSpot(ctx, dry);
  const unit = createPlayerEntity(ctx.nextId++, cls, ctx.groundPos(x, z), name);
  const record = createPlayerRecord(unit.id, cls, name, ctx.time);
  ctx.players.set(unit.id, record);
  ctx.addEntity(unit);

  record.equipment = firstEquipment(cls);
  for (const { itemId, count } of classDefs[cls].startItems) addItemStacks(record.inventory, itemId, count);
  ctx.rules.welcome(ctx, record, unit, profileClass);
  fitToLevel(ctx, record, unit, false);
  unit.resource = unit.resourceType === 'rage' ? 0 : unit.maxResource;
  tickClass(ctx, unit, record);
  return record;
}

/** After a change of level: talents, stats, abilities and pet follow it, and health and mana are full. */
export function fitToLevel(ctx: WorldContext, record: PlayerRecord, unit: Entity, announce: boolean): void {
  record.talentMods = computeTalentMods(record.cls, record.talents, unit.level);
  recalcPlayer(ctx, unit);
  if (!unit.dead) {
    unit.hp = unit.maxHp;
    if (unit.resourceType === 'mana') unit.resource = unit.maxResource;
  }
  refreshKnownAbilities(ctx, record, announce);
  syncPetLevel(ctx, unit);
  record.wireRev++;
}

export function setPlayerLevel(ctx: WorldContext, pid: Id, level: number): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  who.e.level = clamp(Math.floor(level), 1, ctx.rules.maxLevel);
  who.meta.xp = 0;
  let learnt = 0;
  for (let done = 1; done < who.e.level; done++) learnt += ctx.rules.xpToNextLevel(done);
  who.meta.lifetimeXp = Math.max(who.meta.lifetimeXp, learnt);
  fitToLevel(ctx, who.meta, who.e, false);
  markDeedsDirty(ctx, pid);
}

/** The first stage of leaving: he is still there, but loot and rolls pass him by. */
export function preparePlayerLeave(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  if (!who.meta.leaving) onPlayerLeave(ctx, who.e);
  who.meta.leaving = true;
  // He must be himself again, and have lost what he forfeits, before he is saved.
  leaveArena(ctx, pid);
  if (ctx.bgMatches.has(pid)) leaveBattleground(ctx, pid);
  leaveVcupMatch(ctx, pid);
  leaveCardMinigameEntirely(ctx, pid);
  leaveOtherQueues(ctx, pid);
  forgetSeeker(ctx, pid);
  quitDelve(ctx, pid);
  quitRift(ctx, pid);
  dropPlayerFromLootRolls(ctx, pid);
  const members = groupMemberIds(ctx, pid);
  for (const mob of ctx.entities.values()) {
    if (mob.tappedById === pid) mob.tappedById = replacementTapperForLeave(ctx, mob, pid, members);
  }
}

export function replacementTapperForLeave(
  ctx: WorldContext,
  mob: Entity,
  leaverId: Id,
  members: readonly Id[],
): Id | null {
  const heir = members.find((pid) => {
    const mate = pid === leaverId ? null : ctx.resolve(pid);
    if (!mate || mate.meta.leaving) return false;
    if (mob.lootRecipientIds?.length) return mob.lootRecipientIds.includes(pid);
    return distXZ(mate.e.corpsePos ?? mate.e.pos, mob.pos) <= INHERIT_RANGE;
  });
  return heir ?? null;
}

export function removePlayer(ctx: WorldContext, pid: Id): void {
  const record = ctx.players.get(pid);
  if (!record) return;
  cancelUnstuck(ctx, record, 'disconnected');
  preparePlayerLeave(ctx, pid);
  cancelTrade(ctx, pid);
  loseDuel(ctx, pid);
  if (ctx.devCommands) despawnDevSpawns(ctx, pid, 'spawned');
  removeFromParty(ctx, pid, groupMessages.hasLeft);
  dropInvitesOf(ctx, pid);
  const unit = ctx.entities.get(pid);
  if (unit) dismissCompanions(ctx, unit);
  dropFromThreat(ctx, pid);
  ctx.dropEntity(pid);
  const tables = [
    ctx.players,
    ctx.delvePetStash,
    ctx.chatTokens,
    ctx.channelSubs,
    ctx.deedDirtyPids,
    ctx.deedDirtyKeys,
    ctx.deedRuntime.wolfKills,
  ];
  for (const table of tables) table.delete(pid);
  if (ctx.primaryId === pid) ctx.primaryId = ctx.players.keys().next().value ?? -1;
}

// What a run pays, and how its loot is taken.
import type { LootTier } from '../../../content/instances/delves/lockTables';
import {
  CHEST_REACH,
  delveArchetypeOf,
  drownedReliquaryGear,
  lootTierBonus,
  MARKS_PER_CLEAR,
  wardedChestGear,
  wardedChestScraps,
} from '../../../content/instances/delves/rewards';
import type { Id, PlayerClass } from '../../../content/shared/constants';
import type { SeededRandom } from '../../../content/shared/random';
import { grantExperience } from '../../combat/experience';
import { deedOnDelveClear } from '../../deeds/delves';
import { mailLeftLoot } from '../../economy/postOffice';
import { addItem, hasRoomFor } from '../../items/bags';
import { itemMessages } from '../../items/messages';
import { markDeedsDirty } from '../../quests/deeds';
import type { PlayerRecord } from '../../world/playerRecord';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { dayOf, lockoutNowMs } from '../lockouts';
import { bark } from './companion';
import { lockMessages, delveMessages as text } from './messages';
import { dropDelveObject, spawnDelveObject } from './objects';
import { raiseDrownedReliquary } from './rite';
import { daisOf } from './rooms';
import {
  type ChestItem,
  type DelveObjectState,
  type DelveRun,
  delveOf,
  delveRunForPlayer,
  isNear,
  membersOf,
  placeInRoom,
  tellMembers,
  tierOf,
} from './run';

const CHEST_BEFORE_DAIS = 14; // yards
const BONUS_CHANCE = 0.2;
const EXTRA_CHANCE = 0.03;

const one = (itemId: string): ChestItem => ({ itemId, count: 1 });
const marksFactor = ({ delveId }: DelveRun): number => (delveId === 'drowned_litany' ? 2 : 1);

/** The boss has fallen: what he kept comes to light. */
export function spawnFinaleReward(ctx: WorldContext, run: DelveRun): void {
  if (run.rewardChestId !== null) return;
  const { delveId, tierId } = run;
  run.objective.complete = true;
  run.objective.counts[0] = 1;
  for (const pid of membersOf(ctx, run)) ctx.emit({ type: 'delveObjectiveComplete', delveId, tierId, pid });
  for (const [id, { kind }] of run.objectState) if (kind === 'module_exit') dropDelveObject(ctx, run, id);
  if (delveId === 'drowned_litany') {
    raiseDrownedReliquary(ctx, run);
    return;
  }
  const at = placeInRoom(run, { x: 0, z: daisOf(run).z - CHEST_BEFORE_DAIS });
  const { object, state } = spawnDelveObject(ctx, run, 'locked_chest', at);
  state.attemptAvailable = true;
  run.rewardChestId = object.id;
  tellMembers(ctx, run, '#8f8', text.chestRises);
}

export function completeDelveRun(ctx: WorldContext, run: DelveRun): Id[] {
  run.completed = true;
  const members = membersOf(ctx, run);
  for (const pid of members) {
    const record = ctx.players.get(pid);
    if (record) grantDelveCompletion(ctx, run, record);
  }
  deedOnDelveClear(ctx, members, run);
  bark(ctx, run, 'completion');
  return members;
}

function grantDelveCompletion(ctx: WorldContext, run: DelveRun, record: PlayerRecord): void {
  const { delveId, tierId } = run;
  const today = dayOf(lockoutNowMs(ctx));
  if (record.delveDaily.date !== today) record.delveDaily = { date: today, firstClearXp: new Set(), markClears: 0 };
  const key = `${delveId}:${tierId}`;
  const rewards = { ...delveOf(run).baseRewards, ...tierOf(run) };
  const isFirst = !record.delveDaily.firstClearXp.has(key);
  record.delveDaily.firstClearXp.add(key);
  record.delveDaily.markClears++;
  record.delveMarks += MARKS_PER_CLEAR * marksFactor(run);
  record.delveClears.set(key, (record.delveClears.get(key) ?? 0) + 1);
  record.copper += ctx.rng.int(rewards.copperMin, rewards.copperMax);
  const pid = record.entityId;
  markDeedsDirty(ctx, pid);
  grantExperience(ctx, pid, isFirst ? rewards.firstClearXp : rewards.repeatClearXp);
  ctx.emit({ type: 'delveComplete', delveId, tierId, pid });
}

/** For a lock or a rite. */
export function grantRiteBonus(ctx: WorldContext, run: DelveRun, tier: LootTier, pids: readonly Id[]): void {
  const { copperMin, copperMax } = { ...delveOf(run).baseRewards, ...tierOf(run) };
  const bonus = lootTierBonus[tier];
  const copper = Math.round(Math.round((copperMin + copperMax) / 2) * (bonus.copperFactor - 1));
  const marks = bonus.marks * marksFactor(run);
  for (const pid of pids) {
    const record = ctx.players.get(pid);
    if (!record) continue;
    record.delveMarks += marks;
    record.copper += copper;
    ctx.emit({ type: 'lockpickBonus', tier, marks, copper, pid });
  }
}

export function reliquaryGearReward(
  tier: LootTier,
  cls: PlayerClass,
  random: SeededRandom,
  bountiful: boolean,
): ChestItem[] {
  const archetype = delveArchetypeOf(cls);
  const { pair, chest } = wardedChestGear[archetype];
  if (bountiful || (tier === 'premium' && archetype === 'ROG')) return pair.map(one);
  if (tier === 'premium') return [one(pair[random.chance(0.5) ? 0 : 1])];
  return [one(tier === 'medium' ? chest : wardedChestScraps[random.chance(0.5) ? 0 : 1])];
}

export function litanyReliquaryLoot(
  tier: LootTier,
  cls: PlayerClass,
  random: SeededRandom,
  bountiful: boolean,
): ChestItem[] {
  const { base, bonus, extra } = drownedReliquaryGear[delveArchetypeOf(cls)];
  const piece = one(base[random.chance(0.5) ? 0 : 1]);
  if (bountiful) return [piece, one(bonus), ...(random.chance(EXTRA_CHANCE) ? [one(extra)] : [])];
  if (tier === 'premium') return random.chance(BONUS_CHANCE) ? [piece, one(bonus)] : [piece];
  return tier === 'medium' || random.chance(0.5) ? [piece] : [];
}

// Taking it.

/** His part of what lies in a chest. */
function shareOf(state: DelveObjectState, pid: Id): ChestItem[] {
  if (state.kind === 'drowned_reliquary') return state.partyLoot?.get(pid) ?? [];
  return state.lootOwnerId === pid ? (state.pendingLoot ?? []) : [];
}

function emptyShare(state: DelveObjectState, pid: Id): void {
  if (state.kind === 'drowned_reliquary') state.partyLoot?.delete(pid);
  else state.pendingLoot = [];
}

export function collectDelveChestLoot(ctx: WorldContext, pid: Id, chestId: Id): boolean {
  const who = ctx.resolve(pid);
  const run = delveRunForPlayer(ctx, pid);
  if (!who || !run) return false;
  const state = run.objectState.get(chestId);
  const chest = ctx.entities.get(chestId);
  if (state?.kind !== 'locked_chest' && state?.kind !== 'drowned_reliquary') return refuse(ctx, pid, text.nothingLeft);
  if (who.e.dead || !chest || !isNear(who.e, chest, CHEST_REACH)) return refuse(ctx, pid, lockMessages.moveCloser);
  const items = shareOf(state, pid);
  if (items.length === 0) return refuse(ctx, pid, text.nothingLeft);
  if (!hasRoomFor(who.meta, ...items)) return refuse(ctx, pid, itemMessages.bagsFull);
  for (const { itemId, count } of items) addItem(ctx, pid, itemId, count);
  emptyShare(state, pid);
  return true;
}

/** Before a run closes, or its player goes: what still lies there is his, in his bags or by the post. */
export function handOverLoot(ctx: WorldContext, run: DelveRun, only?: Id): void {
  for (const state of run.objectState.values()) {
    const owners = state.partyLoot ? [...state.partyLoot.keys()] : [state.lootOwnerId ?? -1];
    for (const pid of owners) {
      const record = ctx.players.get(pid);
      const items = only === undefined || only === pid ? shareOf(state, pid) : [];
      if (!record || items.length === 0) continue;
      emptyShare(state, pid);
      if (hasRoomFor(record, ...items)) for (const { itemId, count } of items) addItem(ctx, pid, itemId, count);
      else mailLeftLoot(ctx, pid, items);
    }
  }
}

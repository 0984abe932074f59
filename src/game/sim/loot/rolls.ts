// One dropped copy while a group decides who gets it: by need and greed, or by its master looter.
// The copy is nowhere else meanwhile. Whoever deletes the roll hands it to a player or back to the corpse.
import { type ItemQuality, qualityOf } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { canClassUseItem } from '../../content/items/wearing';
import type { Id } from '../../content/shared/constants';
import type { TextValues } from '../../content/shared/placeholders';
import { partyOf } from '../groups/party';
import { addItem } from '../items/bags';
import type { Entity } from '../world/entity';
import { lootLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { CORPSE_SECONDS, settleRolledCorpse } from './corpses';
import { lootMessages as text } from './messages';

/** How long each kind waits for its answer. */
export const ROLL_SECONDS = { needGreed: 60, master: 300 };
/** The corpse outlasts its roll by this, so that an item can always return to it. */
const CORPSE_MARGIN = 2; // seconds

export const LOOT_CHOICES = ['need', 'greed', 'pass'] as const;
export type LootChoice = (typeof LOOT_CHOICES)[number];

export interface PendingLootRoll {
  readonly id: number;
  readonly mobId: Id;
  readonly itemId: string;
  readonly itemName: string;
  readonly quality: ItemQuality;
  candidates: Id[];
  /** The candidates when it opened, with those who have left since. */
  readonly named: readonly Id[];
  /** The party when the roll opened: they follow it, candidates or not. */
  partyMembers: Id[];
  /** A pass has no number. */
  readonly choices: Map<Id, { choice: LootChoice; roll?: number }>;
  expiresAt: number;
  /** While it waits for him. */
  masterLooter?: Id;
}

/** A client shows it as the item's name, in its colour. */
export function itemLink(itemId: string): string {
  return `[[i:${itemId}]]`;
}

export function candidateName(ctx: WorldContext, pid: Id): string {
  return ctx.players.get(pid)?.name ?? text.unknownPlayer;
}

export function followsRoll({ partyMembers, candidates }: PendingLootRoll, pid: Id): boolean {
  return partyMembers.includes(pid) || candidates.includes(pid);
}

/** What every event and view of a roll begins with. */
export function rollHeading({ id, itemId, itemName, quality, expiresAt }: PendingLootRoll) {
  return { rollId: id, itemId, itemName, quality, expiresAt };
}

/** An open roll keeps its corpse in the world. */
export function corpseHasPendingRolls(ctx: WorldContext, corpse: Entity): boolean {
  for (const { mobId } of ctx.pendingLootRolls.values()) if (mobId === corpse.id) return true;
  return false;
}

function tell(ctx: WorldContext, roll: PendingLootRoll, template: string, values?: TextValues): void {
  for (const pid of new Set([...roll.partyMembers, ...roll.candidates])) {
    lootLine(ctx, pid, template, { ...values, item: itemLink(roll.itemId) });
  }
}

function isOnline(ctx: WorldContext, pid: Id): boolean {
  return ctx.players.get(pid)?.leaving === false;
}

function setDeadline(ctx: WorldContext, roll: PendingLootRoll, seconds: number): void {
  roll.expiresAt = ctx.time + seconds;
  const corpse = ctx.entities.get(roll.mobId);
  if (corpse) corpse.corpseTimer = Math.max(corpse.corpseTimer, seconds + CORPSE_MARGIN);
}

// Opening.

/** A copy that has left its corpse, and who has a say in it. */
export type Drop = Pick<PendingLootRoll, 'mobId' | 'itemId' | 'candidates' | 'partyMembers'>;

function openRoll(ctx: WorldContext, drop: Drop): PendingLootRoll {
  const roll: PendingLootRoll = {
    ...drop,
    named: drop.candidates,
    id: ctx.nextLootRollId++,
    itemName: itemNameOf(drop.itemId),
    quality: qualityOf(itemDefs[drop.itemId]),
    choices: new Map(),
    expiresAt: ctx.time,
  };
  ctx.pendingLootRolls.set(roll.id, roll);
  return roll;
}

export function startNeedGreedRoll(ctx: WorldContext, drop: Drop): void {
  const roll = openRoll(ctx, drop);
  reopenAsNeedGreed(ctx, roll, roll.candidates);
  tell(ctx, roll, text.rollingFor);
}

export function startMasterLoot(ctx: WorldContext, drop: Drop, masterLooter: Id): void {
  const roll = openRoll(ctx, drop);
  roll.masterLooter = masterLooter;
  setDeadline(ctx, roll, ROLL_SECONDS.master);
  const candidates = roll.candidates.map((pid) => ({ pid, name: candidateName(ctx, pid) }));
  ctx.emit({ type: 'masterLoot', ...rollHeading(roll), candidates, pid: masterLooter });
}

function reopenAsNeedGreed(ctx: WorldContext, roll: PendingLootRoll, candidates: Id[]): void {
  roll.candidates = candidates;
  roll.masterLooter = undefined;
  roll.choices.clear();
  setDeadline(ctx, roll, ROLL_SECONDS.needGreed);
  for (const pid of candidates) ctx.emit({ type: 'lootRoll', ...rollHeading(roll), pid });
}

// Answering.

export function awaitsChoiceOf(roll: PendingLootRoll, pid: Id): boolean {
  return roll.masterLooter === undefined && roll.candidates.includes(pid) && !roll.choices.has(pid);
}

export function chooseLootRoll(ctx: WorldContext, pid: Id, rollId: number, choice: LootChoice): boolean {
  const roll = ctx.pendingLootRolls.get(rollId);
  if (!roll || !awaitsChoiceOf(roll, pid)) return false;
  roll.choices.set(pid, choice === 'pass' ? { choice } : { choice, roll: ctx.rng.int(1, 100) });
  if (roll.choices.size === roll.candidates.length) resolveLootRoll(ctx, roll);
  return true;
}

/** To one candidate outright; several roll for it among themselves. */
export function assignMasterLootItem(ctx: WorldContext, pid: Id, rollId: number, chosen: readonly Id[]): boolean {
  const roll = ctx.pendingLootRolls.get(rollId);
  if (!roll || roll.masterLooter !== pid) return false;
  const hasFollowers = partyOf(ctx, pid)?.members.some((other) => other !== pid && roll.partyMembers.includes(other));
  const targets = [...new Set(chosen)].filter((target) => roll.candidates.includes(target));
  if (hasFollowers && targets.length === 0) return false;

  if (!hasFollowers) reopenAsNeedGreed(ctx, roll, roll.candidates);
  else if (targets.length > 1) reopenAsNeedGreed(ctx, roll, targets);
  else if (!isOnline(ctx, targets[0])) reopenAsNeedGreed(ctx, roll, roll.candidates);
  else {
    tell(ctx, roll, text.assigned, { looter: candidateName(ctx, pid), player: candidateName(ctx, targets[0]) });
    award(ctx, roll, targets[0]);
  }
  return true;
}

// Ending.

/** Full bags overflow: he has won it, and there may be no corpse to come back to. */
function award(ctx: WorldContext, roll: PendingLootRoll, pid: Id): void {
  ctx.pendingLootRolls.delete(roll.id);
  addItem(ctx, pid, roll.itemId, 1, { lootOrigin: 'monster-drop' });
  ctx.changedHands(pid);
  const corpse = ctx.entities.get(roll.mobId);
  if (corpse) settleRolledCorpse(ctx, corpse);
}

/** For anybody to take, and never rolled for again. False: somebody has been given it instead. */
function returnToCorpse(ctx: WorldContext, roll: PendingLootRoll): boolean {
  ctx.pendingLootRolls.delete(roll.id);
  if (ctx.rules.assignDrop(ctx, roll)) return false;
  const corpse = ctx.entities.get(roll.mobId);
  if (!corpse) return true;
  corpse.loot ??= { copper: 0, items: [] };
  corpse.loot.items.push({ itemId: roll.itemId, count: 1, openToAll: true });
  corpse.lootable = true;
  corpse.corpseTimer = Math.max(corpse.corpseTimer, CORPSE_SECONDS.returned);
  return true;
}

/** Those who need it, or else those who would like it. Silence counts as a pass. */
function contendersOf({ candidates, choices }: PendingLootRoll) {
  const answers = candidates.map((pid) => ({
    pid,
    choice: choices.get(pid)?.choice,
    roll: choices.get(pid)?.roll ?? 0,
  }));
  const needy = answers.filter(({ choice }) => choice === 'need');
  return needy.length > 0 ? needy : answers.filter(({ choice }) => choice === 'greed');
}

function resolveLootRoll(ctx: WorldContext, roll: PendingLootRoll): void {
  const contenders = contendersOf(roll);
  if (contenders.length === 0) {
    tell(ctx, roll, text.everyonePassed);
    returnToCorpse(ctx, roll);
    return;
  }
  for (const { pid, choice, roll: number } of contenders) {
    tell(ctx, roll, choice === 'need' ? text.needRoll : text.greedRoll, {
      roll: number,
      player: candidateName(ctx, pid),
    });
  }
  const highest = Math.max(...contenders.map((contender) => contender.roll));
  const tied = contenders.filter((contender) => contender.roll === highest);
  const winner = tied[tied.length > 1 ? ctx.rng.int(0, tied.length - 1) : 0].pid;
  const online = isOnline(ctx, winner);
  tell(ctx, roll, online ? text.wins : text.winnerOffline, { player: candidateName(ctx, winner), roll: highest });
  if (online) award(ctx, roll, winner);
  else returnToCorpse(ctx, roll);
}

export function updateLootRolls(ctx: WorldContext): void {
  for (const roll of ctx.pendingLootRolls.values()) {
    if (ctx.time < roll.expiresAt) continue;
    if (roll.masterLooter === undefined) resolveLootRoll(ctx, roll);
    else reopenAsNeedGreed(ctx, roll, roll.candidates);
  }
}

/**
 * The world is about to end, and its corpses with it. Silence counts as a pass only if somebody has asked for the piece. Else
 * it goes to one who hasn't passed, if possible of a class that can use it.
 */
export function settleLootRolls(ctx: WorldContext): void {
  for (const roll of ctx.pendingLootRolls.values()) {
    const silent = roll.candidates.filter((pid) => !roll.choices.has(pid));
    if (contendersOf(roll).length === 0)
      for (const pid of silent) {
        const { cls } = ctx.players.get(pid) ?? {};
        const choice = cls && canClassUseItem(cls, itemDefs[roll.itemId]) ? 'need' : 'greed';
        roll.choices.set(pid, { choice, roll: ctx.rng.int(1, 100) });
      }
    resolveLootRoll(ctx, roll);
  }
}

function dropFromRoll(ctx: WorldContext, roll: PendingLootRoll, pid: Id): void {
  if (roll.candidates.every((candidate) => candidate === pid)) {
    if (returnToCorpse(ctx, roll)) tell(ctx, roll, text.unassigned);
    return;
  }
  roll.partyMembers = roll.partyMembers.filter((other) => other !== pid);
  roll.candidates = roll.candidates.filter((other) => other !== pid);
  roll.choices.delete(pid);
  if (roll.masterLooter === pid) reopenAsNeedGreed(ctx, roll, roll.candidates);
  else if (roll.choices.size === roll.candidates.length) resolveLootRoll(ctx, roll);
}

/** He leaves the world: his answers no longer count. */
export function dropPlayerFromLootRolls(ctx: WorldContext, pid: Id): void {
  for (const roll of ctx.pendingLootRolls.values()) if (followsRoll(roll, pid)) dropFromRoll(ctx, roll, pid);
}

/** He leaves his party, and so its rolls. One for an earlier group's kill, in which he took part, stays his. */
export function dropMemberFromLootRolls(ctx: WorldContext, pid: Id): void {
  for (const roll of ctx.pendingLootRolls.values()) if (roll.partyMembers.includes(pid)) dropFromRoll(ctx, roll, pid);
}

/**
 * Thrown out of his party, or called away to a battle, he keeps his part in its rolls: or a leader could have every piece to
 * himself.
 */
export function keepOwnRolls(ctx: WorldContext, pid: Id): void {
  for (const roll of ctx.pendingLootRolls.values()) {
    if (roll.masterLooter === pid) reopenAsNeedGreed(ctx, roll, roll.candidates);
    roll.partyMembers = roll.partyMembers.filter((other) => other !== pid);
  }
}

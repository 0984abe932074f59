// The difficulty that a group has chosen, and starting its dungeons anew with it.
import { dungeonDefs, heroicDungeonTuning } from '../../content/instances/dungeonDefs';
import { type DungeonDifficulty, type Id, isDungeonDifficulty } from '../../content/shared/constants';
import { groupMessages } from '../groups/messages';
import { type PartyRecord, partyOf } from '../groups/party';
import { corpseHasPendingRolls } from '../loot/rolls';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { worldMessages } from '../world/worldMessages';
import { releaseDungeonInstance } from './claim';
import { type DungeonInstance, instanceKeyFor, playersOf } from './copies';
import { claimAnew, heroicKey, isBoundElsewhere, isLockedOut } from './lockouts';
import { instanceMessages as text } from './messages';
import { isRaidCapable } from './raidDoors';

/** In a party its own, whatever he has chosen for himself. */
export function dungeonDifficultyOf(ctx: WorldContext, record: PlayerRecord): DungeonDifficulty {
  const party = partyOf(ctx, record.entityId);
  return party ? (party.dungeonDifficulty ?? 'normal') : record.dungeonDifficulty;
}

/** Not every dungeon has a heroic form. */
export function difficultyIn(ctx: WorldContext, record: PlayerRecord, dungeonId: string): DungeonDifficulty {
  return Object.hasOwn(heroicDungeonTuning, dungeonId) ? dungeonDifficultyOf(ctx, record) : 'normal';
}

function setPartyDifficulty(party: PartyRecord, difficulty: DungeonDifficulty): void {
  party.dungeonDifficulty = difficulty === 'heroic' ? difficulty : undefined;
}

/** Sent like a refusal, so that it shows in the middle of the screen. */
function tellDifficulty(ctx: WorldContext, pids: readonly Id[], difficulty: DungeonDifficulty): void {
  for (const pid of pids) ctx.error(pid, difficulty === 'heroic' ? worldMessages.heroicSet : worldMessages.normalSet);
}

/** They have come together for it, whatever their leader last chose for himself. */
export function agreeOnDifficulty(
  ctx: WorldContext,
  party: PartyRecord,
  difficulty: DungeonDifficulty,
  newcomers: readonly Id[],
): void {
  const changes = (party.dungeonDifficulty ?? 'normal') !== difficulty;
  setPartyDifficulty(party, difficulty);
  tellDifficulty(ctx, changes ? party.members : newcomers, difficulty);
}

export function setDungeonDifficulty(ctx: WorldContext, pid: Id, difficulty: string): boolean {
  const record = ctx.players.get(pid);
  if (!record || !isDungeonDifficulty(difficulty)) return false;
  const party = partyOf(ctx, pid);
  if (party && party.leader !== pid) return refuse(ctx, pid, groupMessages.notLeader);
  record.dungeonDifficulty = difficulty;
  if (party) setPartyDifficulty(party, difficulty);
  tellDifficulty(ctx, [pid], difficulty);
  return true;
}

function hasLootInside(ctx: WorldContext, { mobIds }: DungeonInstance): boolean {
  return mobIds.some((id) => {
    const mob = ctx.entities.get(id);
    return !!mob?.dead && ((mob.lootable && mob.loot !== null) || corpseHasPendingRolls(ctx, mob));
  });
}

/** Starts every empty dungeon of the group over, in the difficulty that its leader has changed to. */
export function resetDungeonInstances(ctx: WorldContext, pid: Id): boolean {
  const record = ctx.players.get(pid);
  if (!record) return false;
  const party = partyOf(ctx, pid);
  if (party && party.leader !== pid) return refuse(ctx, pid, groupMessages.notLeader);
  const partyKey = instanceKeyFor(ctx, pid);
  const own = ctx.instances.filter((copy) => copy.partyKey === partyKey && !isRaidCapable(copy.dungeonId));
  if (own.length === 0) return refuse(ctx, pid, text.nothingToReset);
  const copies = own.filter((copy) => copy.difficulty !== difficultyIn(ctx, record, copy.dungeonId));
  if (copies.length === 0) return refuse(ctx, pid, text.sameDifficulty);
  const isTooSoon = ({ resetAvailableAt, dungeonId, exitId }: DungeonInstance) =>
    resetAvailableAt > ctx.time || isBoundElsewhere(ctx, pid, dungeonId, exitId);
  if (copies.some(isTooSoon)) return refuse(ctx, pid, text.resetTooSoon);
  const locked = copies.find(({ dungeonId, difficulty }) => {
    return difficulty === 'normal' && isLockedOut(ctx, record, heroicKey(dungeonId));
  });
  if (locked) return refuse(ctx, pid, text.lockedToHeroic, { name: dungeonDefs[locked.dungeonId].name });
  for (const copy of copies) {
    if (playersOf(ctx, copy).length > 0) return refuse(ctx, pid, text.someoneInside);
    if (hasLootInside(ctx, copy)) return refuse(ctx, pid, text.lootInside);
  }

  for (const copy of copies) {
    releaseDungeonInstance(ctx, copy);
    claimAnew(ctx, copy, pid, difficultyIn(ctx, record, copy.dungeonId));
  }
  ctx.error(pid, text.allReset);
  return true;
}

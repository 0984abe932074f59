// The door to dungeons: their entrances stand in the world, and turn everybody away.
import { type DungeonDifficulty, type Id, isDungeonDifficulty } from '../../content/shared/constants';
import { groupMessages } from '../groups/messages';
import { partyOf } from '../groups/party';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { closedMessages, worldMessages } from '../world/worldMessages';

export function enterDungeon(ctx: WorldContext, pid: Id, _dungeonId: string): boolean {
  ctx.error(pid, closedMessages.dungeons);
  return false;
}

export function leaveDungeon(ctx: WorldContext, pid: Id): boolean {
  ctx.error(pid, closedMessages.notInside);
  return false;
}

/** Where one who joins a group will take over its waits between resets. */
export function inheritDungeonResetLocks(_ctx: WorldContext, _pid: Id): void {}

/** In a party its own, whatever he has chosen for himself. */
export function dungeonDifficultyOf(ctx: WorldContext, record: PlayerRecord): DungeonDifficulty {
  const party = partyOf(ctx, record.entityId);
  return party ? (party.dungeonDifficulty ?? 'normal') : record.dungeonDifficulty;
}

export function setDungeonDifficulty(ctx: WorldContext, pid: Id, difficulty: string): boolean {
  const record = ctx.players.get(pid);
  if (!record || !isDungeonDifficulty(difficulty)) return false;
  const party = partyOf(ctx, pid);
  if (party && party.leader !== pid) return refuse(ctx, pid, groupMessages.notLeader);
  record.dungeonDifficulty = difficulty;
  if (party) party.dungeonDifficulty = difficulty === 'heroic' ? difficulty : undefined;
  // Sent like a refusal, so that it shows in the middle of the screen.
  ctx.error(pid, difficulty === 'heroic' ? worldMessages.heroicSet : worldMessages.normalSet);
  return true;
}

// The door to dungeons: their entrances stand in the world, and turn everybody away.
import { type Id, isDungeonDifficulty } from '../../content/shared/constants';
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

export function setDungeonDifficulty(ctx: WorldContext, pid: Id, difficulty: string): boolean {
  const record = ctx.players.get(pid);
  if (!record || !isDungeonDifficulty(difficulty)) return false;
  record.dungeonDifficulty = difficulty;
  // Sent like a refusal, so that it shows in the middle of the screen.
  ctx.error(pid, difficulty === 'heroic' ? worldMessages.heroicSet : worldMessages.normalSet);
  return true;
}

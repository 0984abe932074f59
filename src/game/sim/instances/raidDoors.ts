// Which doors a raid may pass, and who may pass the royal door.
import type { PlayerRecord } from '../world/playerRecord';

export const RAID_ARENA = 'nythraxis_boss_arena';
export const ROYAL_CRYPT = 'nythraxis_crypt';

/** They stand outside the waits between resets too. */
const raidCapableDungeons: ReadonlySet<string> = new Set([ROYAL_CRYPT, RAID_ARENA]);
const raidOnlyDungeons: ReadonlySet<string> = new Set([RAID_ARENA]);
const ROYAL_DOOR_QUEST = 'q_nythraxis_bound_guardian';

export const isRaidCapable = (dungeonId: string): boolean => raidCapableDungeons.has(dungeonId);
export const isRaidOnly = (dungeonId: string): boolean => raidOnlyDungeons.has(dungeonId);

export const opensRoyalDoor = ({ questsDone }: PlayerRecord): boolean => questsDone.has(ROYAL_DOOR_QUEST);

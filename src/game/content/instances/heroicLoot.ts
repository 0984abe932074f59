import type { LootEntry } from '../zones/mob';
import { dungeonDefs } from './dungeonDefs';

export const RAID_BOSS_ID = 'nythraxis_scourge_of_thornpeak';

export const heroicDungeonIds = [
  'hollow_crypt',
  'sunken_bastion',
  'drowned_temple',
  'gravewyrm_sanctum',
  'wildheart_basin',
  'nythraxis_boss_arena',
] as const;

/** Whose gear has heroic variants. It fills by itself as those dungeons get their spawns. */
export const heroicSourceMobIds: ReadonlySet<string> = new Set(
  heroicDungeonIds.flatMap((id) => dungeonDefs[id]?.spawns.map(({ mobId }) => mobId) ?? []),
);

/** What a boss drops on top of his usual loot in a heroic run, by his template. No dungeon has opened yet. */
export const heroicLootTable: Readonly<Record<string, readonly LootEntry[]>> = {};

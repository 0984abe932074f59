// Which deeds a character watches. The book and the tracker read the same list.
import { storedClassOf } from '../../../game/content/shared/profileClasses';
import { readJson, type StorageKey, writeJson } from '../../../game/settings/storage';
import type { GameWorld } from '../../../game/sim/world/gameWorld';

export const WATCH_CAP = 5;

const keyFor = ({ cfg, player }: GameWorld): StorageKey => `qel_deed_watch:${storedClassOf(cfg)}:${player.name}`;

export function readWatchList(world: GameWorld): string[] {
  const stored = readJson(keyFor(world));
  return Array.isArray(stored) ? stored.filter((id) => typeof id === 'string').slice(0, WATCH_CAP) : [];
}

export function writeWatchList(world: GameWorld, ids: Iterable<string>): void {
  writeJson(keyFor(world), [...ids]);
}

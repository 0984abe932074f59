// The gear that a character owns: what of it is better than what he wears, and whether he has looked at that yet. Nothing
// puts itself on, and whoever never learns of it is stopped for good a few maps on.
import {
  type Kal7EquipmentDef,
  kal7EquipmentById,
  kal7RankRequiredLevel,
} from '../../../game/content/kal7/gear/equipment';
import { storedClassOf } from '../../../game/content/shared/profileClasses';
import { readJson, remove, type StorageKey, writeJson } from '../../../game/settings/storage';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import type { GameWorld } from '../../../game/sim/world/gameWorld';

/** By id: whole, and with a count that isn't used up. A broken instance hides what the ledger holds of it. */
export function ownedKal7Pieces(state: Kal7ProfilePayload): Kal7EquipmentDef[] {
  const instances = state.kal7EquipmentInstances ?? {};
  const waiting = Object.entries(state.kal7ArcRewards?.items ?? {}).flatMap(([id, count]) => (count > 0 ? id : []));
  const ids = new Set([...Object.keys(instances), ...waiting].map(Number));
  return [...ids]
    .filter((id) => !instances[id]?.destroyed)
    .flatMap((id) => kal7EquipmentById(id) ?? [])
    .sort((a, b) => a.equipSlot - b.equipSlot || a.itemId - b.itemId);
}

/** What he began in is worth half of the first rank; any piece is better than none. */
const worthOf = (item: Kal7EquipmentDef | undefined): number => (item ? (item.starter ? 0.5 : item.catalogRank) : 0);

export function isBetterKal7Piece(item: Kal7EquipmentDef, state: Kal7ProfilePayload): boolean {
  return (
    isWearable(item, state) && worthOf(item) > worthOf(kal7EquipmentById(state.kal7Equipment?.[item.equipSlot] ?? 0))
  );
}

const isWearable = ({ classId, catalogRank }: Kal7EquipmentDef, state: Kal7ProfilePayload): boolean =>
  classId === state.classId && state.playerLevel >= kal7RankRequiredLevel(catalogRank);

const betterPieces = (state: Kal7ProfilePayload): Kal7EquipmentDef[] =>
  ownedKal7Pieces(state).filter((item) => isBetterKal7Piece(item, state));

export function ownsBetterKal7Piece(world: GameWorld): boolean {
  const state = world.kal7PlayerState();
  return state !== null && betterPieces(state).length > 0;
}

const keyFor = ({ cfg, player }: GameWorld): StorageKey => `qel_gear_seen:${storedClassOf(cfg)}:${player.name}`;

/** Whoever begins has looked at nothing yet, whatever an earlier hero of his name had seen. */
export function forgetEarlierKal7Pieces(world: GameWorld): void {
  if (world.lifetimeXp === 0) remove(keyFor(world));
}

function seenPieces(world: GameWorld): readonly unknown[] {
  const stored = readJson(keyFor(world));
  return Array.isArray(stored) ? stored : [];
}

export function unseenBetterKal7Pieces(world: GameWorld): number[] {
  const state = world.kal7PlayerState();
  if (!state) return [];
  const better = betterPieces(state);
  if (better.length === 0) return [];
  const seen = seenPieces(world);
  return better.flatMap(({ itemId }) => (seen.includes(itemId) ? [] : itemId));
}

/** He has his bags before him. What he can't wear yet counts as new once he can. */
export function lookAtKal7Pieces(world: GameWorld): void {
  const state = world.kal7PlayerState();
  if (!state || unseenBetterKal7Pieces(world).length === 0) return;
  const owned = ownedKal7Pieces(state).filter((item) => isWearable(item, state));
  writeJson(
    keyFor(world),
    owned.map(({ itemId }) => itemId),
  );
}

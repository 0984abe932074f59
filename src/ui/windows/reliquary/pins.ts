// Which pages a character has pinned beside the picture.

import { relicPagesById } from '../../../game/content/deeds/relics';
import { storedClassOf } from '../../../game/content/shared/profileClasses';
import { own } from '../../../game/content/shared/records';
import { readJson, type StorageKey, writeJson } from '../../../game/settings/storage';
import type { GameWorld } from '../../../game/sim/world/gameWorld';

export const PIN_CAP = 5;

const keyFor = ({ cfg, player }: GameWorld): StorageKey => `qel_relic_pins:${storedClassOf(cfg)}:${player.name}`;

export function readPins(world: GameWorld): string[] {
  const stored = readJson(keyFor(world));
  const ids = Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [];
  return ids.filter((id) => own(relicPagesById, id)).slice(0, PIN_CAP);
}

/** A page that has become full takes no room from others, and has no button to unpin it by. */
export function dropFullPins(world: GameWorld): string[] {
  const pins = readPins(world);
  const rest = pins.filter((id) => !world.reliquaryPageCompletion(id)?.complete);
  if (rest.length < pins.length) writeJson(keyFor(world), rest);
  return rest;
}

/** False when there is no room for another. */
export function togglePin(world: GameWorld, pageId: string): boolean {
  const pins = dropFullPins(world);
  const rest = pins.filter((id) => id !== pageId);
  if (rest.length === pins.length && pins.length >= PIN_CAP) return false;
  writeJson(keyFor(world), rest.length < pins.length ? rest : [...pins, pageId]);
  return true;
}

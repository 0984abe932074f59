import type { InventoryEntry } from '../src/game/content/items/item';
import { addItemStacks } from '../src/game/content/items/stacks';
import type { PlayerClass } from '../src/game/content/shared/constants';
import { xpForLevel } from '../src/game/content/shared/formulas';
import type { Point } from '../src/game/content/shared/geometry';
import type { SavedCharacter } from '../src/game/sim/saving/savedCharacter';

/** Where a story begins. What isn't named is as a new character has it. */
export interface GivenCharacter {
  cls?: PlayerClass;
  name?: string;
  level?: number;
  at?: Point;
  facing?: number;
  copper?: number;
  /** Item id → how many; in place of what he starts with. */
  bags?: Record<string, number>;
  /** Quest id → how far each objective is. */
  quests?: Record<string, number[]>;
  questsDone?: string[];
  /** Any other field of a save. */
  saved?: Partial<SavedCharacter>;
}

/** More than any character has: loading cuts it down to a full bar. */
const FULL = 1e6;

/** To be laid over the save of a new character. */
export function savedFieldsOf(given: GivenCharacter): Partial<SavedCharacter> {
  const { cls = 'warrior', level, at, facing, copper, bags, quests, questsDone, saved } = given;
  const inventory: InventoryEntry[] = [];
  for (const [itemId, count] of Object.entries(bags ?? {})) addItemStacks(inventory, itemId, count);
  const fields = {
    ...(level && { level, lifetimeXp: xpForLevel(level), hp: FULL, resource: cls === 'warrior' ? 0 : FULL }),
    pos: at,
    facing,
    copper,
    inventory: bags && inventory,
    questLog: quests && Object.entries(quests).map(([questId, counts]) => ({ questId, counts })),
    questsDone,
  };
  return { ...Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)), ...saved };
}

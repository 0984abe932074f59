// A character as plain JSON: what a realm keeps while he is away.

import { normalizeTalentAllocation } from '../../content/classes/allocation';
import { EQUIP_SLOTS, type Id, type PlayerClass } from '../../content/shared/constants';
import { isRecord } from '../../content/shared/records';
import { tickClass } from '../classes/classHooks';
import { normalizeLoadouts } from '../classes/loadouts';
import { storedGoods } from '../economy/counters';
import { type PersistedPetRecord, restorePersistedPet } from '../pets/savedPet';
import { parseArchetypeState } from '../professions/archetype';
import { petToSave } from '../pvp/lending';
import { openStakeOf } from '../pvp/vcup/bets';
import { markDeedsDirty } from '../quests/deeds';
import { setPlayerSkin } from '../world/choices/looks';
import type { PlayerRecord } from '../world/playerRecord';
import { createPlayerRecord } from '../world/population/createPlayerRecord';
import { fitToLevel } from '../world/population/players';
import type { WorldContext } from '../world/worldContext';
import { cleanupSavedCharacter } from './cleanupSavedCharacter';
import { loadFields, saveFields } from './keepers';
import { soundCopy } from './keptGoods';
import { keptRecord } from './keptRecord';
import { describeUnit, keptUnit, restoreUnit, type SavedUnit } from './keptUnit';

const VERSION = 1;

/** Beside the unit's fields stand those of the record, each in the form that its keeper gives it. */
export type SavedCharacter = SavedUnit & {
  version: typeof VERSION;
  cls: PlayerClass;
  pet?: PersistedPetRecord | null;
  /** What belongs to the game profile alone. */
  profile?: unknown;
} & {
  [Field in Exclude<keyof PlayerRecord, 'cls'>]?: unknown;
};

export function saveCharacter(ctx: WorldContext, pid: Id): SavedCharacter {
  const who = ctx.resolve(pid);
  if (!who) throw new Error(`There is no player ${pid} to save`);
  const { meta: record, e: unit } = who;
  return {
    version: VERSION,
    cls: record.cls,
    ...saveFields(keptUnit, describeUnit(ctx, unit, record), ctx),
    ...saveFields(keptRecord, record, ctx),
    copper: record.copper + openStakeOf(ctx, pid),
    pet: petToSave(ctx, unit),
    profile: ctx.rules.save(record, unit, ctx.time),
  } as SavedCharacter;
}

function restoreRecord(ctx: WorldContext, record: PlayerRecord, level: number, stored: Record<string, unknown>): void {
  const { cls } = record;
  // What is lost falls back to nothing, not to the first gear that he was given a moment ago.
  const { inventory, equipment, counters } = createPlayerRecord(record.entityId, cls, record.name, ctx.time);
  const loaded = loadFields(keptRecord, stored, ctx);
  Object.assign(record, { inventory, equipment }, loaded);
  record.counters = { ...counters, ...loaded.counters };
  for (const slot of EQUIP_SLOTS) {
    const worn = record.equipment[slot];
    if (!worn) delete record.equipmentRecipe[slot];
    const copy = worn && soundCopy(worn, record.equipmentInstance[slot]);
    if (copy) record.equipmentInstance[slot] = copy;
    else delete record.equipmentInstance[slot];
  }
  record.archetype = parseArchetypeState(stored.archetype, record.craftSkills);
  record.talents = normalizeTalentAllocation(cls, stored.talents, level);
  Object.assign(record, normalizeLoadouts(cls, level, stored.loadouts, stored.activeLoadout));
}

/** Marks of his goods that are spoilt, and that loading drops: as `bank.<item>.<field>`. */
export function spoiltMarks(stored: unknown): string[] {
  if (!isRecord(stored)) return [];
  const places = { bags: stored.inventory, bank: isRecord(stored.bank) && stored.bank.inventory };
  const spoilt: string[] = [];
  for (const [place, goods] of Object.entries(places))
    for (const entry of Array.isArray(goods) ? goods : [])
      storedGoods(entry, (mark) => spoilt.push(`${place}.${mark}`));
  return spoilt;
}

/**
 * Onto a player who was just added. Each field is checked alone: what fails is dropped and the rest is kept. False, with
 * nothing changed, for what is no save, or of another class, or of a later version; don't write over such a one.
 */
export function loadCharacter(ctx: WorldContext, pid: Id, stored: unknown): boolean {
  const who = ctx.resolve(pid);
  if (!who || !isRecord(stored) || stored.version !== VERSION || stored.cls !== who.meta.cls) return false;
  const { meta: record, e: unit } = who;
  const { state } = cleanupSavedCharacter(stored);
  const savedUnit = loadFields(keptUnit, state, ctx);

  const { level = 1 } = savedUnit;
  unit.level = level <= ctx.rules.maxLevel ? level : 1;
  restoreRecord(ctx, record, unit.level, state);
  ctx.rules.load(ctx, record, unit, state.profile);
  fitToLevel(ctx, record, unit, false);
  tickClass(ctx, unit, record);
  setPlayerSkin(ctx, pid, record.skin, record.skinCatalog);
  unit.title = record.activeTitle;
  unit.border = record.activeBorder;
  restoreUnit(ctx, unit, record, savedUnit);
  restorePersistedPet(ctx, unit, state.pet);
  markDeedsDirty(ctx, pid, 'retro');
  return true;
}

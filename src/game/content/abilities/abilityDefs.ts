import type { PlayerClass } from '../shared/constants';
import type { AbilityDef } from './ability';
import type { AbilityTable } from './abilityRows';
import { sportAbilities } from './sport';
import { druidAbilities } from './tables/druid';
import { hunterAbilities } from './tables/hunter';
import { mageAbilities } from './tables/mage';
import { paladinAbilities } from './tables/paladin';
import { priestAbilities } from './tables/priest';
import { rogueAbilities } from './tables/rogue';
import { shamanAbilities } from './tables/shaman';
import { warlockAbilities } from './tables/warlock';
import { warriorAbilities } from './tables/warrior';

export const abilityTables: Record<PlayerClass, AbilityTable> = {
  warrior: warriorAbilities,
  paladin: paladinAbilities,
  hunter: hunterAbilities,
  rogue: rogueAbilities,
  priest: priestAbilities,
  shaman: shamanAbilities,
  mage: mageAbilities,
  warlock: warlockAbilities,
  druid: druidAbilities,
};

export const abilityList: readonly AbilityDef[] = Object.values(abilityTables).flatMap((table) => table.defs);

/** Without a prototype: ids come from saves and from the wire, and "constructor" must find nothing. */
export const abilityDefs: Readonly<Record<string, AbilityDef>> = Object.assign(
  Object.create(null),
  sportAbilities,
  Object.fromEntries(abilityList.map((def) => [def.id, def])),
);

/** Without another game's, which come later and on its pages alone. */
export const ownAbilityIds: readonly string[] = Object.keys(abilityDefs);

const idsByName = new Map(abilityList.map((def) => [def.name, def.id]));

/** Damage and healing events carry the English name. */
export function abilityIdByName(name: string): string | undefined {
  return idsByName.get(name);
}

/** Another game's, once the page plays it. They belong to none of the classic classes' lists. */
export function addAbilityDefs(defs: readonly AbilityDef[]): void {
  Object.assign(abilityDefs, Object.fromEntries(defs.map((def) => [def.id, def])));
  for (const { id, name } of defs) idsByName.set(name, id);
}

const idsByAlias = new Map<string, string>();

/** Names that only its rules call an ability by, in blows and auras. Players read its own. */
export function addAbilityAliases(aliases: Iterable<readonly [name: string, id: string]>): void {
  for (const [name, id] of aliases) {
    idsByAlias.set(name, id);
    idsByName.set(name, id);
  }
}

export const abilityIdByAlias = (name: string): string | undefined => idsByAlias.get(name);

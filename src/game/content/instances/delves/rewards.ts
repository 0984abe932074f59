// What the delves pay: gear by archetype, marks, and the wares of their boards.
import type { PlayerClass } from '../../shared/constants';
import type { LootTier } from './lockTables';

/** Yards from which a chest or a reliquary can be opened and emptied. */
export const CHEST_REACH = 4.5;

export type DelveArchetype = 'WAR' | 'MAG' | 'ROG';

const archetypes: Readonly<Record<PlayerClass, DelveArchetype>> = {
  warrior: 'WAR',
  paladin: 'WAR',
  shaman: 'WAR',
  mage: 'MAG',
  priest: 'MAG',
  warlock: 'MAG',
  druid: 'MAG',
  rogue: 'ROG',
  hunter: 'ROG',
};
export const delveArchetypeOf = (cls: PlayerClass): DelveArchetype => archetypes[cls] ?? 'WAR';

/** Of the warded chest. The premium and the bountiful one give from the pair. */
export const wardedChestGear: Readonly<Record<DelveArchetype, { pair: readonly [string, string]; chest: string }>> = {
  WAR: { pair: ['deacon_reliquary_helm', 'reliquary_plate_chest'], chest: 'reliquary_plate_chest' },
  MAG: { pair: ['varric_shadow_cowl', 'reliquary_cloth_chest'], chest: 'reliquary_cloth_chest' },
  ROG: { pair: ['reliquary_leather_chest', 'reliquary_gloves_rog'], chest: 'reliquary_leather_chest' },
};
export const wardedChestScraps = ['reliquary_legs', 'reliquary_shoulder'] as const;

interface ReliquaryShare {
  base: readonly [string, string];
  bonus: string;
  extra: string;
}

export const drownedReliquaryGear: Readonly<Record<DelveArchetype, ReliquaryShare>> = {
  WAR: {
    base: ['siltguard_helm', 'bulwark_rusted_pauldrons'],
    bonus: 'nhalias_bell_maul',
    extra: 'blackwater_vanguard_chest',
  },
  ROG: { base: ['reedstalker_jerkin', 'mirejaw_fang_knife'], bonus: 'widow_silk_hood', extra: 'siltstep_leggings' },
  MAG: {
    base: ['cantors_drowned_sash', 'corpse_candle_focus'],
    bonus: 'nhalias_litany_rod',
    extra: 'sunken_reliquary_hood',
  },
};

export const MARKS_PER_CLEAR = 3;

/** For a lock or a rite done well: times the copper of a clear, and marks. */
export const lootTierBonus: Readonly<Record<LootTier, { copperFactor: number; marks: number }>> = {
  low: { copperFactor: 1, marks: 0 },
  medium: { copperFactor: 1.5, marks: 1 },
  premium: { copperFactor: 2, marks: 2 },
};

export interface DelveWare {
  itemId: string;
  marks: number;
  afterHeroicClear?: true;
  afterClears?: number;
}

const wares = (prefix: string, marks: number): DelveWare[] =>
  ['plate_chest', 'leather_chest', 'cloth_chest', 'legs', 'helm', 'shoulder', 'gloves_rog'].map((piece) => ({
    itemId: `${prefix}_${piece}`,
    marks,
  }));

/** By delve. */
export const delveWares: Readonly<Record<string, readonly DelveWare[]>> = {
  collapsed_reliquary: [
    ...wares('reliquary', 10),
    { itemId: 'deacon_reliquary_helm', marks: 30, afterHeroicClear: true },
    { itemId: 'varric_shadow_cowl', marks: 30, afterHeroicClear: true },
  ],
  drowned_litany: [
    ...wares('litany', 20),
    { itemId: 'sister_nhalia_choir_plate', marks: 60, afterClears: 3 },
    { itemId: 'drowned_choir_fang', marks: 60, afterClears: 3 },
  ],
};

const waresOf = (delveId: string): string[] => delveWares[delveId].map(({ itemId }) => itemId);

/** All that can be carried out of each, or bought for its marks. */
export const delveSpoils: Readonly<Record<string, readonly string[]>> = {
  collapsed_reliquary: [
    ...Object.values(wardedChestGear).flatMap(({ pair, chest }) => [...pair, chest]),
    ...wardedChestScraps,
    ...waresOf('collapsed_reliquary'),
  ],
  drowned_litany: [
    ...Object.values(drownedReliquaryGear).flatMap(({ base, bonus, extra }) => [...base, bonus, extra]),
    ...waresOf('drowned_litany'),
  ],
};

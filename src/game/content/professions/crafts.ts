/*
 * Holds the tables that the crafting rules read: the crafts themselves, their perks, and the
 * stations with the masters who stand at them. The list of crafts comes first, and the slot
 * numbers and perks are derived from it, so a new craft gets both by being listed. Station types
 * are kept by hand under the same ids. The placed stations are gathered from two town layouts,
 * with one more written out directly.
 */
import { eastbrookTownLayout } from '../towns/eastbrookTownLayout';
import { fenbridgeTownLayout } from '../towns/fenbridgeTownLayout';
import type { TownLayout } from '../towns/town';
import type { CraftingStation, CraftingStationType } from '../zones/assembly';

export interface CraftProfession {
  id: string;
  name: string;
  pole: 'Experimental' | 'Cross-cutting' | 'Formal' | 'Material';
  maxSkill: number;
}

/**
 * Discounts are fractions and not whole percents: charms.ts takes 0.25 off as 1 - 0.25.
 */
export interface CraftProfessionPerks {
  specializedSkillThreshold: number;
  materialDiscountPct: number;
  rechargeDiscountPct: number;
}

/**
 * The id is the name in lower case, so renaming a craft also changes the key under which its slot,
 * perks and station type are looked up.
 */
const craft = (name: string, pole: CraftProfession['pole']): CraftProfession => ({
  id: name.toLowerCase(),
  name,
  pole,
  maxSkill: 125,
});

export const craftProfessions: readonly CraftProfession[] = [
  craft('Engineering', 'Experimental'),
  craft('Alchemy', 'Experimental'),
  craft('Cooking', 'Cross-cutting'),
  craft('Leatherworking', 'Formal'),
  craft('Tailoring', 'Formal'),
  craft('Inscription', 'Cross-cutting'),
  craft('Enchanting', 'Cross-cutting'),
  craft('Jewelcrafting', 'Material'),
  craft('Weaponcrafting', 'Material'),
  craft('Armorcrafting', 'Material'),
];
/**
 * The slots below are positions in this list, from 0 for engineering to 9 for armorcrafting, so
 * putting a craft in the middle shifts all that follow it.
 */
export const craftProfessionCount = craftProfessions.length;
export const craftProfessionSlots: ReadonlyMap<string, number> = new Map(
  craftProfessions.map(({ id }, slot) => [id, slot]),
);

export const craftProfessionPerks: Record<string, CraftProfessionPerks> = Object.fromEntries(
  craftProfessions.map(({ id }) => [
    id,
    { specializedSkillThreshold: 75, materialDiscountPct: 0.2, rechargeDiscountPct: 0.25 },
  ]),
);

/** Inscription and jewelcrafting have none. */
export const craftStationTypes: Readonly<Record<string, CraftingStationType | undefined>> = {
  engineering: 'toolworks',
  alchemy: 'apothecary',
  cooking: 'kitchens',
  leatherworking: 'tannery',
  tailoring: 'loom',
  enchanting: 'toolworks',
  weaponcrafting: 'forge',
  armorcrafting: 'forge',
};

/**
 * The position is copied, so that changing a station's pos leaves the town's layout as it was.
 */
function stationsOf(town: TownLayout, zoneId: string): CraftingStation[] {
  return town.services.stations.map(({ id, type, position, masterNpcId }) => ({
    id,
    type,
    zoneId,
    pos: { ...position },
    masterNpcId,
  }));
}

export const craftingStations: readonly CraftingStation[] = [
  ...stationsOf(eastbrookTownLayout, 'eastbrook_vale'),
  ...stationsOf(fenbridgeTownLayout, 'mirefen_marsh'),
  {
    id: 'station_highwatch_apothecary',
    type: 'apothecary',
    zoneId: 'thornpeak_heights',
    pos: { x: 7, z: 660 },
    masterNpcId: 'alchemist_verane',
  },
];

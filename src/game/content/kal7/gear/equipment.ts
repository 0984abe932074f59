// What the classes of KAL7 wear: six ranks of eight pieces each, and the two that one begins with.
import { type Kal7ClassDef, kal7Classes } from '../classes';
import { kal7ClassLevelRow, kal7LevelStatus } from '../levelTable';

export const KAL7_EQUIP_SLOTS = {
  weapon: 1,
  necklace: 2,
  ring: 3,
  talisman: 4,
  chest: 5,
  helmet: 6,
  gloves: 7,
  boots: 8,
};
export type Kal7AttributePair = readonly [statusId: number, value: number];

export interface Kal7EquipmentDef {
  readonly itemId: number;
  readonly key: string;
  readonly name: string;
  readonly classId: number;
  readonly equipSlot: number;
  readonly catalogRank: number;
  readonly tier: number;
  readonly grade: number;
  readonly requiredLevel: number;
  readonly enhanceable: boolean;
  readonly maxEnhancementLevel: number;
  readonly enchantable: boolean;
  readonly blessable: boolean;
  readonly baseAttributes: readonly Kal7AttributePair[];
  /** Worn from the start and made by nobody. */
  readonly starter?: boolean;
}

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8];
const MAX_ENHANCEMENT = 10;
export const KAL7_GEAR_RANKS = [1, 2, 3, 4, 5, 6];
const REQUIRED_LEVELS = [1, 30, 70, 120, 160, 200];
/** A rank's set is worth a share of what the first class has at this level. */
const MEASURE_LEVELS = [10, 50, 95, 140, 180, 225];
const ATTACK_SHARE = 0.6;
const ATTACK_BY_SLOT: Readonly<Record<number, number>> = { 1: 0.5, 2: 0.2, 3: 0.2, 4: 0.1 };
const DEFENSE_OFFSET = 100;
const ARMOR_PIECES = 4;
const STARTER_SHARE = 0.5;

const rankNames = ['Fordwatch', 'Riftwarden', 'Bogcrown', 'Sunforged', 'Frostbound', 'Eclipse'];
const weaponNames = ['Greatsword', 'Long Staff', 'Moonlit Rod', 'Arbalest', 'Spear'];
const armorNames: readonly (readonly string[])[] = [
  ['Plate', 'Greathelm', 'Gauntlets', 'Sabatons'],
  ['Robe', 'Circlet', 'Gloves', 'Slippers'],
  ['Vestments', 'Headband', 'Wraps', 'Sandals'],
  ['Jerkin', 'Hood', 'Bracers', 'Boots'],
  ['Scale Coat', 'Crest', 'Handguards', 'Greaves'],
];
const slotKeys = Object.keys(KAL7_EQUIP_SLOTS);

/** Which powers a class strikes with: attack, spell power or both. */
export function kal7ClassPowerKeys(classId: number): readonly ('physicalAttack' | 'magicAttack')[] {
  if (classId === 2) return ['magicAttack'];
  return classId === 3 || classId === 5 ? ['physicalAttack', 'magicAttack'] : ['physicalAttack'];
}

function attributesOf(classId: number, slot: number, rank: number, share = 1): Kal7AttributePair[] {
  const measure = kal7ClassLevelRow(1, MEASURE_LEVELS[rank - 1]) as readonly number[];
  const worth = (value: number): number => Math.max(1, Math.floor(value * share));
  const attack = worth(kal7LevelStatus(measure, 20) * ATTACK_SHARE * (ATTACK_BY_SLOT[slot] ?? 0));
  if (slot <= 4) {
    return kal7ClassPowerKeys(classId).map((key) => [key === 'physicalAttack' ? 20 : 22, attack]);
  }
  const defense = worth((DEFENSE_OFFSET + kal7LevelStatus(measure, 24)) / ARMOR_PIECES);
  return [
    [1, worth(kal7LevelStatus(measure, 1) / ARMOR_PIECES)],
    [24, defense],
    [26, defense],
  ];
}

function nameOf(classId: number, slot: number): string {
  if (slot === 1) return weaponNames[classId - 1];
  if (slot > 4) return armorNames[classId - 1][slot - 5];
  return ['Necklace', 'Ring', 'Talisman'][slot - 2];
}

function rankedPiece(classId: number, slot: number, rank: number): Kal7EquipmentDef {
  return piece({
    itemId: 200_000_000 + slot * 10_000_000 + classId * 100_000 + rank * 1000,
    key: `${kal7Classes[classId - 1].key}-rank-${rank}-${slotKeys[slot - 1]}`,
    name: `${rankNames[rank - 1]} ${nameOf(classId, slot)}`,
    classId,
    equipSlot: slot,
    catalogRank: rank,
    requiredLevel: REQUIRED_LEVELS[rank - 1],
    baseAttributes: attributesOf(classId, slot, rank),
  });
}

function starterPieces(row: Kal7ClassDef): Kal7EquipmentDef[] {
  return [1, 5].map((slot) =>
    piece({
      itemId: slot === 1 ? row.initialWeaponItemId : row.initialArmorTopItemId,
      key: `${row.key}-starter-${slotKeys[slot - 1]}`,
      name: `Wayfarer's ${nameOf(row.classId, slot)}`,
      classId: row.classId,
      equipSlot: slot,
      catalogRank: 1,
      requiredLevel: 1,
      baseAttributes: attributesOf(row.classId, slot, 1, STARTER_SHARE),
      starter: true,
    }),
  );
}

type Written =
  'itemId' | 'key' | 'name' | 'classId' | 'equipSlot' | 'catalogRank' | 'requiredLevel' | 'baseAttributes' | 'starter';

function piece(row: Pick<Kal7EquipmentDef, Written>): Kal7EquipmentDef {
  return Object.freeze({
    ...row,
    tier: row.catalogRank,
    grade: row.catalogRank,
    enhanceable: true,
    maxEnhancementLevel: MAX_ENHANCEMENT,
    enchantable: true,
    blessable: true,
  });
}

export const kal7Equipment: readonly Kal7EquipmentDef[] = kal7Classes.flatMap((row) => [
  ...starterPieces(row),
  ...KAL7_GEAR_RANKS.flatMap((rank) => SLOTS.map((slot) => rankedPiece(row.classId, slot, rank))),
]);

const byId: ReadonlyMap<number, Kal7EquipmentDef> = new Map(kal7Equipment.map((row) => [row.itemId, row]));

export function kal7EquipmentById(itemId: number): Kal7EquipmentDef | undefined {
  return byId.get(itemId);
}

export function kal7StarterItem(classId: number, slot: 1 | 5): Kal7EquipmentDef | undefined {
  return kal7Equipment.find((row) => row.starter && row.classId === classId && row.equipSlot === slot);
}

/** A class's set of one rank, in the order of the slots. */
export function kal7RankItems(classId: number, rank: number): readonly Kal7EquipmentDef[] {
  const items = kal7Equipment
    .filter((row) => !row.starter && row.classId === classId && row.catalogRank === rank)
    .sort((a, b) => a.equipSlot - b.equipSlot);
  if (items.length !== SLOTS.length) {
    throw new Error(`KAL7 equipment rank ${rank} class ${classId} must contain exactly 8 items`);
  }
  return Object.freeze(items);
}

/** Nobody reaches a rank that doesn't exist. */
export function kal7RankRequiredLevel(rank: number): number {
  return REQUIRED_LEVELS[rank - 1] ?? Number.POSITIVE_INFINITY;
}

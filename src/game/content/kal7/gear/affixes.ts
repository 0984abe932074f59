// The two layers that are rolled onto a piece, and what may come up on each.
import type { Kal7MaterialKey } from '../materials';
import { KAL7_EQUIP_SLOTS, kal7ClassPowerKeys } from './equipment';

/** Penetration has no status of its own: these two ids stand for it, and a stored pair writes 0. */
export const KAL7_PENETRATION = 1001;
export const KAL7_PENETRATION_DEFENSE = 1002;

export type Kal7SlotKind = 'weapon' | 'accessory' | 'armor';
export type Kal7AffixKey =
  | 'physicalAttack'
  | 'magicAttack'
  | 'physicalDefense'
  | 'magicDefense'
  | 'accuracy'
  | 'dodge'
  | 'critical'
  | 'criticalDefense'
  | 'penetration'
  | 'penetrationDefense';

export interface Kal7AffixFamily {
  readonly key: Kal7AffixKey;
  readonly statusId: number;
  readonly family: string;
  readonly slots: readonly Kal7SlotKind[];
  readonly unit: 'flat' | 'basis-points';
  readonly min: number;
  readonly max: number;
}

const OFFENCE: readonly Kal7SlotKind[] = ['weapon', 'accessory'];
const DEFENCE: readonly Kal7SlotKind[] = ['armor', 'accessory'];

function flat(
  key: Kal7AffixKey,
  statusId: number,
  slots: readonly Kal7SlotKind[],
  family: string = key,
): Kal7AffixFamily {
  return { key, statusId, family, slots, unit: 'flat', min: 1, max: 3 };
}

function penetration(key: Kal7AffixKey, statusId: number, slots: readonly Kal7SlotKind[]): Kal7AffixFamily {
  return { key, statusId, family: key, slots, unit: 'basis-points', min: 20, max: 100 };
}

const families: Readonly<Record<Kal7AffixKey, Kal7AffixFamily>> = {
  physicalAttack: flat('physicalAttack', 20, OFFENCE, 'power'),
  magicAttack: flat('magicAttack', 22, OFFENCE, 'power'),
  physicalDefense: flat('physicalDefense', 24, DEFENCE),
  magicDefense: flat('magicDefense', 26, DEFENCE),
  accuracy: flat('accuracy', 28, OFFENCE),
  dodge: flat('dodge', 29, DEFENCE),
  critical: flat('critical', 30, OFFENCE),
  criticalDefense: flat('criticalDefense', 31, DEFENCE),
  penetration: penetration('penetration', KAL7_PENETRATION, OFFENCE),
  penetrationDefense: penetration('penetrationDefense', KAL7_PENETRATION_DEFENSE, DEFENCE),
};

export function kal7SlotKind(slot: number): Kal7SlotKind {
  if (slot === KAL7_EQUIP_SLOTS.weapon) return 'weapon';
  return slot <= KAL7_EQUIP_SLOTS.talisman ? 'accessory' : 'armor';
}

/** Weapon and ring pierce; everything else guards against it. */
export function kal7PenetrationStatus(slot: number): number {
  return slot === KAL7_EQUIP_SLOTS.weapon || slot === KAL7_EQUIP_SLOTS.ring
    ? KAL7_PENETRATION
    : KAL7_PENETRATION_DEFENSE;
}

export function kal7AffixFamilyFor(key: Kal7AffixKey, slot: number): Kal7AffixFamily {
  if (key !== 'penetration' && key !== 'penetrationDefense') return families[key];
  return kal7PenetrationStatus(slot) === KAL7_PENETRATION ? families.penetration : families.penetrationDefense;
}

/** What a class may carry on a slot. */
export function kal7AffixFamilies(classId: number, slot: number): Kal7AffixFamily[] {
  const kind = kal7SlotKind(slot);
  const powers: readonly string[] = kal7ClassPowerKeys(classId);
  return Object.values(families).filter(
    (row) => row.slots.includes(kind) && (row.family !== 'power' || powers.includes(row.key)),
  );
}

/** A key that stands twice comes up twice as often. */
export function kal7AffixPool(classId: number, slot: number): readonly Kal7AffixKey[] {
  const powers = kal7ClassPowerKeys(classId);
  const pools: Record<Kal7SlotKind, readonly Kal7AffixKey[]> = {
    weapon: [...powers, ...powers, 'accuracy', 'accuracy', 'critical', 'penetration'],
    armor: [
      'physicalDefense',
      'physicalDefense',
      'magicDefense',
      'magicDefense',
      'dodge',
      'criticalDefense',
      'penetrationDefense',
    ],
    accessory: [
      ...powers,
      'physicalDefense',
      'magicDefense',
      'accuracy',
      'dodge',
      'critical',
      'criticalDefense',
      'penetration',
      'penetrationDefense',
    ],
  };
  return pools[kal7SlotKind(slot)];
}

export type Kal7Layer = 'enchantment' | 'blessing';

export interface Kal7LayerRule {
  readonly flag: 'enchantable' | 'blessable';
  readonly material: Kal7MaterialKey;
  readonly affixes: number;
  readonly factor: number;
}

export const kal7Layers: Readonly<Record<Kal7Layer, Kal7LayerRule>> = {
  enchantment: { flag: 'enchantable', material: 'lunarSeal', affixes: 2, factor: 1 },
  blessing: { flag: 'blessable', material: 'dawnTear', affixes: 3, factor: 0.7 },
};

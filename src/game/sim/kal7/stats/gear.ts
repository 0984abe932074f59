// What worn pieces add, by themselves and by the layers rolled onto them.
import { KAL7_PENETRATION, kal7PenetrationStatus } from '../../../content/kal7/gear/affixes';
import { kal7AttributesAt } from '../../../content/kal7/gear/enhancing';
import { type Kal7AttributePair, type Kal7EquipmentDef, kal7EquipmentById } from '../../../content/kal7/gear/equipment';
import type { Kal7EquipmentInstance, Kal7Growth } from '../../../content/kal7/playerState';
import type { Kal7StatLedger } from './ledger';

export interface Kal7Penetration {
  penetrationBps: number;
  penetrationDefenseBps: number;
}

/** A piece's own attributes, then those of its layers. */
export function kal7GearAttributes(
  item: Kal7EquipmentDef,
  instance: Kal7EquipmentInstance | undefined,
): Kal7AttributePair[] {
  // Without an instance the piece counts as not enhanced and has no layers.
  return [
    ...kal7AttributesAt(item, instance?.enhancement ?? 0),
    ...(instance?.affixes?.enchantment ?? []),
    ...(instance?.affixes?.blessing ?? []),
  ];
}

export function kal7ItemPenetration(
  item: Kal7EquipmentDef,
  instance: Kal7EquipmentInstance | undefined,
): Kal7Penetration {
  let total = 0;
  // Id 0 marks penetration and may occur more than once: 120 from the piece and 30 from a blessing
  // make 150.
  for (const [storedId, value] of kal7GearAttributes(item, instance)) if (storedId === 0) total += value;
  // The slot alone decides which side the total goes to, so one piece never gives both.
  const pierces = kal7PenetrationStatus(item.equipSlot) === KAL7_PENETRATION;
  return { penetrationBps: pierces ? total : 0, penetrationDefenseBps: pierces ? 0 : total };
}

export interface WornPiece {
  readonly slot: number;
  readonly item: Kal7EquipmentDef;
  readonly instance: Kal7EquipmentInstance | undefined;
}

/** In the order of the slots, without what is broken. */
export function kal7WornPieces({ kal7Equipment = {}, kal7EquipmentInstances = {} }: Kal7Growth): WornPiece[] {
  // Keys come as strings and are sorted as numbers; a plain sort would put 10 before 2.
  return Object.keys(kal7Equipment)
    .map(Number)
    .sort((a, b) => a - b)
    .flatMap((slot) => {
      // Instances are found by item id, not by slot. An empty or unknown slot entry yields no
      // piece.
      const item = kal7EquipmentById(kal7Equipment[slot]);
      const instance = item && kal7EquipmentInstances[item.itemId];
      return item && !instance?.destroyed ? [{ slot, item, instance }] : [];
    });
}

/**
 * Reads the same attributes as kal7GearAttributes, but keeps the layers apart so that each has its
 * own source, such as equipment:1:500:blessing. A new kind of layer has to be added in both
 * places.
 */
export function kal7GearStatSources(ledger: Kal7StatLedger, growth: Kal7Growth): void {
  for (const { slot, item, instance } of kal7WornPieces(growth)) {
    const sourceId = `equipment:${slot}:${item.itemId}`;
    ledger.addAll({ sourceKind: 'gear', sourceId }, kal7AttributesAt(item, instance?.enhancement ?? 0));
    for (const layer of ['enchantment', 'blessing'] as const) {
      ledger.addAll({ sourceKind: 'affix', sourceId: `${sourceId}:${layer}` }, instance?.affixes?.[layer] ?? []);
    }
  }
}

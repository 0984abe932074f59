// What a KAL7 character owns and doesn't wear, in the order in which his bags show it.

import { itemDefs } from '../../../game/content/items/itemDefs';
import { KAL7_FUSION_COPIES, KAL7_GRADE_KEYS, type Kal7GradeKey } from '../../../game/content/kal7/collections/grades';
import { type Kal7MountDef, kal7Mounts } from '../../../game/content/kal7/collections/mounts';
import {
  type Kal7SpiritDef,
  type Kal7SpiritSkill,
  kal7SpiritSkill,
  kal7Spirits,
} from '../../../game/content/kal7/collections/spirits';
import { type Kal7MaterialKey, kal7MaterialKeys } from '../../../game/content/kal7/materials';
import type { Kal7Currencies } from '../../../game/content/kal7/playerState';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { kal7TicketKind } from '../../../game/sim/kal7/progress/summoning';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { type Kal7EquipmentView, kal7EquipmentView } from './equipmentView';
import { ownedKal7Pieces } from './ownedGear';

type BagSlots = GameWorld['inventory'];

interface Counted<Key extends string> {
  readonly key: Key;
  readonly count: number;
}

export interface Kal7TicketRow {
  readonly ticketId: string;
  readonly count: number;
}

/** One of the table that he has, or that waits for his word. */
export interface Kal7CollectibleRow<Def> {
  readonly id: string;
  readonly grade: number;
  readonly gradeKey: Kal7GradeKey;
  readonly def: Def;
}
export interface Kal7OwnedRow<Def> extends Kal7CollectibleRow<Def> {
  readonly count: number;
  readonly equipped: boolean;
}
export interface Kal7PendingRow<Def> extends Kal7CollectibleRow<Def> {
  readonly pendingId: string;
}

export interface Kal7CombinationRow {
  readonly grade: number;
  readonly owned: number;
  readonly attempts: number;
}

export interface Kal7InventoryView {
  readonly currencies: readonly Counted<keyof Kal7Currencies>[];
  readonly equipment: readonly Kal7EquipmentView[];
  readonly materials: readonly Counted<Kal7MaterialKey>[];
  readonly nativeItems: readonly { readonly slotIndex: number; readonly slot: NonNullable<BagSlots[number]> }[];
  readonly mountTickets: readonly Kal7TicketRow[];
  readonly spiritTickets: readonly Kal7TicketRow[];
  readonly mounts: readonly Kal7OwnedRow<Kal7MountDef>[];
  readonly pendingMounts: readonly Kal7PendingRow<Kal7MountDef>[];
  readonly mountCombinations: readonly Kal7CombinationRow[];
  readonly spirits: readonly (Kal7OwnedRow<Kal7SpiritDef> & { readonly skill?: Kal7SpiritSkill })[];
  readonly pendingSpirits: readonly (Kal7PendingRow<Kal7SpiritDef> & { readonly skill?: Kal7SpiritSkill })[];
  readonly spiritCombinations: readonly Kal7CombinationRow[];
}

type Collectible = { readonly id: string; readonly grade: number; readonly gradeKey: Kal7GradeKey };

function ownedRows<Def extends Collectible>(
  table: readonly Def[],
  owned: Readonly<Record<string, number>> = {},
  equippedId?: string,
): Kal7OwnedRow<Def>[] {
  return table.flatMap((def) => {
    const count = owned[def.id] ?? 0;
    const { id, grade, gradeKey } = def;
    return count > 0 ? [{ id, grade, gradeKey, def, count, equipped: id === equippedId }] : [];
  });
}

function pendingRows<Def extends Collectible>(
  table: readonly Def[],
  pending: readonly { readonly pendingId: string; readonly id: string }[],
): Kal7PendingRow<Def>[] {
  return pending.flatMap(({ pendingId, id }) => {
    const def = table.find((row) => row.id === id);
    return def ? [{ pendingId, id, grade: def.grade, gradeKey: def.gradeKey, def }] : [];
  });
}

/** The last grade has none above it. */
function combinationsOf(owned: readonly Kal7OwnedRow<unknown>[]): Kal7CombinationRow[] {
  return KAL7_GRADE_KEYS.slice(0, -1).flatMap((_, index) => {
    const copies = owned.reduce((sum, row) => sum + (row.grade === index + 1 ? row.count : 0), 0);
    const attempts = Math.floor(copies / KAL7_FUSION_COPIES);
    return attempts > 0 ? [{ grade: index + 1, owned: copies, attempts }] : [];
  });
}

export function kal7InventoryView(state: Kal7ProfilePayload, bagSlots: BagSlots): Kal7InventoryView {
  const worn = new Set(Object.values(state.kal7Equipment ?? {}));
  const tickets = (kind: 'mount' | 'spirit') =>
    Object.entries(state.kal7ArcRewards?.tickets ?? {}).flatMap(([ticketId, count]) =>
      count > 0 && kal7TicketKind(ticketId) === kind ? [{ ticketId, count }] : [],
    );
  const counted = <Key extends string>(keys: readonly Key[], counts: Partial<Record<Key, number>> = {}) =>
    keys.flatMap((key) => {
      const count = counts[key] ?? 0;
      return count > 0 ? [{ key, count }] : [];
    });
  const { kal7Mounts: riding, kal7Spirits: company } = state;
  const mounts = ownedRows(kal7Mounts, riding?.owned, riding?.equippedMountId);
  const spirits = ownedRows(kal7Spirits, company?.owned, company?.equippedSpiritId);
  const waitingMounts = (riding?.pending ?? []).map(({ id, mountId }) => ({ pendingId: id, id: mountId }));
  const waitingSpirits = (company?.pending ?? []).map(({ id, spiritId }) => ({ pendingId: id, id: spiritId }));
  const withSkill = <Row extends { readonly id: string }>(row: Row) => ({ ...row, skill: kal7SpiritSkill(row.id) });
  return {
    currencies: counted(['energy', 'darksteel'], state.kal7Currencies),
    equipment: ownedKal7Pieces(state)
      .filter(({ itemId }) => !worn.has(itemId))
      .map((item) => kal7EquipmentView(item, state.kal7EquipmentInstances?.[item.itemId])),
    materials: counted(kal7MaterialKeys, state.kal7Materials),
    nativeItems: [...bagSlots.entries()].flatMap(([slotIndex, slot]) =>
      slot && slot.count > 0 && Object.hasOwn(itemDefs, slot.itemId) ? [{ slotIndex, slot }] : [],
    ),
    mountTickets: tickets('mount'),
    spiritTickets: tickets('spirit'),
    mounts,
    pendingMounts: pendingRows(kal7Mounts, waitingMounts),
    mountCombinations: combinationsOf(mounts),
    spirits: spirits.map(withSkill),
    pendingSpirits: pendingRows(kal7Spirits, waitingSpirits).map(withSkill),
    spiritCombinations: combinationsOf(spirits),
  };
}

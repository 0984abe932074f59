// The gear of the first village: one of its people sells a first set to whoever asks.

import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { KAL7_VILLAGE_SELLER, kal7VillageOffers } from '../../../game/sim/kal7/progress/equipping';
import { type Kal7EquipmentView, kal7EquipmentView } from '../character/equipmentView';

export interface Kal7ArcVendorRow {
  item: Kal7EquipmentView;
  copper: number;
  owned: boolean;
  equipped: boolean;
  affordable: boolean;
}

/** Null for everybody else. */
export function kal7ArcVendorOffers(
  templateId: string,
  state: Kal7ProfilePayload | null,
  copper: number,
): { rows: Kal7ArcVendorRow[] } | null {
  if (templateId !== KAL7_VILLAGE_SELLER || !state) return null;
  const worn = Object.values(state.kal7Equipment ?? {});
  const rows = kal7VillageOffers(state.classId).map(({ item, price }) => {
    const instance = state.kal7EquipmentInstances?.[item.itemId];
    const waiting = (state.kal7ArcRewards?.items?.[item.itemId] ?? 0) > 0;
    return {
      item: kal7EquipmentView(item, instance),
      copper: price,
      owned: (instance !== undefined && !instance.destroyed) || waiting,
      equipped: worn.includes(item.itemId),
      affordable: copper >= price,
    };
  });
  return { rows };
}

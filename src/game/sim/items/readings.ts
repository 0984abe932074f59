import { bagCapacity } from '../../content/items/stacks';
import type { Viewer } from '../world/viewer';

export const itemReadings = {
  inventory: ({ record }: Viewer) => record.inventory,
  copper: ({ record }: Viewer) => record.copper,
  bags: ({ record }: Viewer) => record.bags,
  bagCapacity: ({ record }: Viewer) => bagCapacity(record.bags),
  equipment: ({ record }: Viewer) => record.equipment,
  equipmentInstance: ({ record }: Viewer) => record.equipmentInstance,
  /** Whether what he finds and could use better is put on at once. */
  autoEquip: ({ record }: Viewer) => record.autoEquip,
  vendorBuyback: ({ record }: Viewer) => record.vendorBuyback,
};

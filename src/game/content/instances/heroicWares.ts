import { deathlessArmourItems, epicJewelleryItems } from '../items/tables/heroicDungeonItems';

const MARKS = { ring: 12, neck: 16, armour: 30, mount: 60 };

/** Mounts that no creature carries. */
const MOUNTS = ['reins_drakemaw_raptor', 'reins_thunderstrut_gobbler', 'reins_terrorspark_groundshaker'];

/** What the heroic quartermaster gives for marks. */
export const heroicMarkWares: readonly { itemId: string; marks: number }[] = [
  ...Object.values(epicJewelleryItems).map(({ id, slot }) => ({
    itemId: id,
    marks: MARKS[slot === 'neck' ? slot : 'ring'],
  })),
  ...Object.keys(deathlessArmourItems).map((itemId) => ({ itemId, marks: MARKS.armour })),
  ...MOUNTS.map((itemId) => ({ itemId, marks: MARKS.mount })),
];

// The weapons above common, in the ranks that there are of each.
import { itemDefs } from '../../../../src/game/content/items/itemDefs';
import { heldModelOf } from '../../../../src/game/content/models/heldModels';
import { shownWeaponModel, type WeaponModel, weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import type { ArtRow } from '../../pipeline/artRow';
import { weaponRow } from './weapons';

/** Whoever shoots has a bow that is no item, and as dear as whatever he fights with. */
const bows = (['uncommon', 'rare', 'epic'] as const).map((rank) => ({ model: 'crossbow_2handed', rank }));
const held = [...Object.keys(itemDefs).flatMap((id) => heldModelOf(id) ?? []), ...bows].filter(
  ({ rank }) => rank !== 'common',
);
const byFile = new Map(held.map(({ model, rank }) => [weaponModelUrl(model, rank), { model, rank }]));

export const rows: ArtRow[] = [...byFile.values()].map(({ model, rank }) =>
  weaponRow(shownWeaponModel(model) as WeaponModel, rank),
);

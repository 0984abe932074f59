// Icons of KAL7's weapons: photographs like those of all others, each on the ground of its rank.
import type { BackgroundName } from '../../../../src/icons/palettes';
import { makeIconRecipe } from '../../../../src/icons/recipe';
import { rows as weaponFiles } from '../../models/kal7/arms';
import type { ArtRow } from '../../pipeline/artRow';
import { weaponTile } from './weaponIcons';

const grounds: readonly BackgroundName[] = ['wood', 'nature', 'earth', 'fury', 'storm', 'shadow'];
const FIRST_GLOWING_RANK = 3;

/** A talisman's icon is painted, like those of all other pieces. */
const isWeapon = ({ path }: ArtRow) => !path.includes('talisman');

export const rows: ArtRow[] = weaponFiles.filter(isWeapon).map((file) => {
  const id = file.path.replace(/^.*\/|\.glb$/g, '');
  const rank = Number(id.at(-1));
  const recipe = makeIconRecipe(grounds[rank - 1], 'steel', [], rank >= FIRST_GLOWING_RANK ? ['glow'] : []);
  return { path: `/ui/items/${id}.webp`, wave: 3, cost: 0.5, make: () => weaponTile(file, recipe, id) };
});

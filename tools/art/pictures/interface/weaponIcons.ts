// A weapon's icon is a photograph of the model that the character will hold.

import { Matrix4 } from 'three';
import { itemDefs } from '../../../../src/game/content/items/itemDefs';
import { heldModelOf } from '../../../../src/game/content/models/heldModels';
import { weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import { itemIconUrl } from '../../../../src/icons/art';
import type { IconRecipe } from '../../../../src/icons/recipe';
import { resolveIconRecipe } from '../../../../src/icons/resolveIconRecipe';
import { rows as dearWeaponFiles } from '../../models/weapons/dearWeapons';
import { rows as weaponFiles } from '../../models/weapons/weapons';
import type { ArtRow } from '../../pipeline/artRow';
import { modelOf } from '../studio/mesh';
import { photograph } from '../studio/photo';
import { paintedIcon } from './iconCanvas';

const SIDE = 128; // pixels
const FILLS = 0.88;
/** Flat side to the viewer, tip up left; and stouter than life, or a staff would be a hair in a bag's slot. */
const poseOf = (girth: number, turned = 1.3) =>
  new Matrix4()
    .makeRotationZ(Math.PI / 4)
    .multiply(new Matrix4().makeRotationY(turned))
    .multiply(new Matrix4().makeScale(girth, 1, girth));

/** Several items may share a model: the ground of each one's recipe tells them apart. */
export async function weaponTile(file: ArtRow, { bg, pal, fx = [] }: IconRecipe, id: string): Promise<Uint8Array> {
  const girth = /staff|spear|scythe/.test(file.path) ? 2.2 : 1.4;
  // The crown of a dear staff lies the other way than blades do.
  const pose = /staff.*_(rare|epic)/.test(file.path) ? poseOf(girth, 0.4) : poseOf(girth);
  const photo = photograph(await modelOf(file), pose, SIDE, FILLS);
  const tile = paintedIcon({ bg, pal, prims: [], fx: fx.filter((effect) => effect === 'glow') }, id, SIDE);
  const pen = tile.getContext('2d');
  pen.resetTransform();
  // Twice with a tight shadow for an outline like the glyphs', then with their drop shadow.
  for (const [shadowBlur, drop] of [
    [2, 0],
    [2, 0],
    [5, 3],
  ]) {
    Object.assign(pen, {
      shadowColor: 'rgba(12,10,16,0.85)',
      shadowBlur,
      shadowOffsetX: drop / 2,
      shadowOffsetY: drop,
    });
    pen.drawImage(photo, 0, 0);
  }
  return tile.encode('webp', 90);
}

function weaponIcon(id: string): Promise<Uint8Array> {
  const held = heldModelOf(id);
  const url = held && weaponModelUrl(held.model, held.rank);
  const file = [...weaponFiles, ...dearWeaponFiles].find(({ path }) => path === url);
  if (!file) throw new Error(`${id} has no model ${url}`);
  return weaponTile(file, resolveIconRecipe('item', id), id);
}

export const rows: ArtRow[] = Object.values(itemDefs).flatMap(({ id, heroicOf }) => {
  const path = heroicOf ? null : itemIconUrl(id);
  return path ? [{ path, wave: 1, cost: 0.5, make: () => weaponIcon(id) }] : [];
});

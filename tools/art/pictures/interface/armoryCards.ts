// A store's weapon skin on its card: a photograph of the model that the character will hold, with what shines on it shining.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Matrix4, Quaternion, Vector3 } from 'three';
import { type WeaponSkin, weaponSkinList } from '../../../../src/game/content/items/weaponSkins';
import { weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import { gripOf, rows as weaponFiles } from '../../models/weapons/storeWeapons';
import type { ArtRow } from '../../pipeline/artRow';
import { modelOf } from '../studio/mesh';
import { photograph } from '../studio/photo';

const SIDE = 320; // pixels
const FILLS = 0.85;
/** Stouter than life where the weapon is long and thin. */
const girths: Partial<Record<WeaponSkin['weaponType'], number>> = { staff: 2, wand: 1.6, bow: 1.5, crossbow: 1 };

/** The colour in which a collection shines, and the hues, in degrees, that shine on its weapons. */
const lights: Partial<Record<WeaponSkin['collection'], { colour: string; hues: [from: number, to: number] }>> = {
  emberwrought: { colour: '#ff7a26', hues: [8, 48] },
  hoarfrost: { colour: '#7fd2ff', hues: [180, 215] },
  fallen_star: { colour: '#a884ff', hues: [235, 290] },
};

/** As it was modelled, tip up: its file turns it for the hand. */
function outOfHand(name: string): Matrix4 {
  const { translation, rotation, scale } = gripOf(name);
  const [place, turn, size] = [new Vector3(), new Quaternion(), new Vector3(1, 1, 1)];
  if (translation) place.fromArray(translation);
  if (rotation) turn.fromArray(rotation);
  if (scale) size.fromArray(scale);
  return new Matrix4().compose(place, turn, size).invert();
}

/** Flat side to the viewer; a crossbow, which lies along its bolt, is seen from above. */
const poseOf = ({ id, weaponType }: WeaponSkin, lean: number) => {
  const girth = girths[weaponType] ?? 1.25;
  const side = new Matrix4().makeRotationY(weaponType === 'crossbow' ? Math.PI - 0.35 : 1.3);
  if (weaponType === 'crossbow') side.multiply(new Matrix4().makeRotationX(-Math.PI / 2));
  return new Matrix4()
    .makeRotationZ(-lean)
    .multiply(side)
    .multiply(new Matrix4().makeScale(girth, 1, girth))
    .multiply(outOfHand(id));
};

/** What is left of a photograph when only its bright parts of these hues are kept. */
function shiningOf(photo: Canvas, [from, to]: [number, number]): Canvas {
  const { width, height } = photo;
  const shining = createCanvas(width, height);
  const image = photo.getContext('2d').getImageData(0, 0, width, height);
  const { data } = image;
  for (let at = 0; at < data.length; at += 4) {
    const [r, g, b] = data.subarray(at, at + 3);
    const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
    const span = high - low || 1;
    const sixth = high === r ? ((g - b) / span + 6) % 6 : high === g ? (b - r) / span + 2 : (r - g) / span + 4;
    const hue = sixth * 60;
    const shines = hue >= from && hue <= to && high > 120 && span > high * 0.45;
    data[at + 3] = shines ? data[at + 3] : 0;
  }
  shining.getContext('2d').putImageData(image, 0, 0);
  return shining;
}

/** `lean`: radians to the right. */
export async function photographSkin(skin: WeaponSkin, side: number, lean: number): Promise<Canvas> {
  const file = weaponFiles.find(({ path }) => path === weaponModelUrl(skin.id));
  if (!file) throw new Error(`There is no weapon model ${skin.id}`);
  const photo = photograph(await modelOf(file), poseOf(skin, lean), side, FILLS);
  const card = createCanvas(side, side);
  const pen = card.getContext('2d');
  const light = lights[skin.collection];
  Object.assign(pen, { shadowColor: light?.colour ?? 'rgba(8,8,14,0.7)', shadowBlur: light ? 22 : 10 });
  pen.drawImage(photo, 0, 0);
  Object.assign(pen, { shadowColor: 'transparent', shadowBlur: 0 });
  if (light) {
    const shining = shiningOf(photo, light.hues);
    pen.globalCompositeOperation = 'lighter';
    for (const blur of [0, 5, 14]) {
      pen.filter = blur ? `blur(${blur}px)` : 'none';
      pen.globalAlpha = blur ? 0.9 : 0.5;
      pen.drawImage(shining, 0, 0);
    }
  }
  return card;
}

export const rows: ArtRow[] = weaponSkinList.map((skin) => ({
  path: `/ui/armory/${skin.id}.webp`,
  wave: 3,
  cost: 2,
  make: async () => (await photographSkin(skin, SIDE, Math.PI / 4)).encode('webp', 88),
}));

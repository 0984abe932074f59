// The store's advertisement: four of its weapons, fanned out on a dark stage.

import { createCanvas } from '@napi-rs/canvas';
import { weaponSkinsById } from '../../../../src/game/content/items/weaponSkins';
import type { WeaponSkinModel } from '../../../../src/game/content/models/weaponModels';
import type { ArtRow } from '../../pipeline/artRow';
import { photographSkin } from './armoryCards';

const [WIDTH, HEIGHT] = [640, 360];
const PHOTO_SIDE = 330;
/** Under the picture's lower edge: the point that the fan opens from. */
const PIVOT = { x: WIDTH / 2, y: 560, reach: 375 };

const FAN: { skin: WeaponSkinModel; degrees: number }[] = [
  { skin: 'cinderbrand', degrees: -33 },
  { skin: 'glaciersplit', degrees: 33 },
  { skin: 'cosmarch_spire_of_the_endless_void', degrees: 12 },
  { skin: 'solheim_last_light_of_the_dawn', degrees: -11 },
];

async function armoryPromo(): Promise<Uint8Array> {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const pen = canvas.getContext('2d');
  const spotlight = pen.createRadialGradient(WIDTH / 2, 170, 20, WIDTH / 2, 170, 400);
  spotlight.addColorStop(0, '#3d4270');
  spotlight.addColorStop(1, '#090a12');
  pen.fillStyle = spotlight;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  for (const { skin, degrees } of FAN) {
    const photo = await photographSkin(weaponSkinsById[skin], PHOTO_SIDE, 0);
    pen.save();
    pen.translate(PIVOT.x, PIVOT.y);
    pen.rotate((degrees * Math.PI) / 180);
    pen.drawImage(photo, -PHOTO_SIDE / 2, -PIVOT.reach - PHOTO_SIDE / 2);
    pen.restore();
  }
  return canvas.encode('webp', 88);
}

export const rows: ArtRow[] = [{ path: '/ui/store/season-01-armory-promo.webp', wave: 3, make: armoryPromo }];

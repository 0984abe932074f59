// The store's advertisement: four weapons, fanned out on a dark stage.

import { createCanvas } from '@napi-rs/canvas';
import { Matrix4 } from 'three';
import { rows as weaponFiles } from '../../models/weapons/weapons';
import type { ArtRow } from '../../pipeline/artRow';
import { modelOf } from '../studio/mesh';
import { photograph } from '../studio/photo';

const [WIDTH, HEIGHT] = [640, 360];
const PHOTO_SIDE = 300;
/** Under the picture's lower edge: the point that the fan opens from. */
const PIVOT = { x: WIDTH / 2, y: 520, reach: 345 };

const FAN = [
  { model: 'axe_d', degrees: -31, light: '#ff7a3a' },
  { model: 'hammer_d', degrees: 31, light: '#ffd766' },
  { model: 'staff_d', degrees: 11, light: '#b98cff' },
  { model: 'sword_g', degrees: -11, light: '#7fd4ff' },
];

async function armoryPromo(): Promise<Uint8Array> {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const pen = canvas.getContext('2d');
  const spotlight = pen.createRadialGradient(WIDTH / 2, 170, 20, WIDTH / 2, 170, 400);
  spotlight.addColorStop(0, '#3d4270');
  spotlight.addColorStop(1, '#090a12');
  pen.fillStyle = spotlight;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  for (const { model, degrees, light } of FAN) {
    const file = weaponFiles.find(({ path }) => path.endsWith(`/${model}.glb`));
    if (!file) throw new Error(`There is no weapon model ${model}`);
    const photo = photograph(
      await modelOf(file),
      new Matrix4().makeRotationY(1.3).multiply(new Matrix4().makeScale(1.3, 1, 1.3)),
      PHOTO_SIDE,
      0.96,
    );
    pen.save();
    pen.translate(PIVOT.x, PIVOT.y);
    pen.rotate((degrees * Math.PI) / 180);
    Object.assign(pen, { shadowColor: light, shadowBlur: 26 });
    pen.drawImage(photo, -PHOTO_SIDE / 2, -PIVOT.reach - PHOTO_SIDE / 2);
    pen.restore();
  }
  return canvas.encode('webp', 88);
}

export const rows: ArtRow[] = [{ path: '/ui/store/season-01-armory-promo.webp', wave: 3, make: armoryPromo }];

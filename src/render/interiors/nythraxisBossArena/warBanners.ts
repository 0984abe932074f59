// Of all who marched for the kings: they hang out of the dark over the way, and end in rags.

import { Color } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, type Triple } from '../stonework';

const wine = new Color(0x8e2233);
const faded = new Color(0x5c2436);
const gold = new Color(0xc09a50);

export interface Banner extends Point {
  /** Of its lowest rag. */
  hem: number;
  top: number;
  width: number;
}

const COLUMNS = 8;

export function makeWarBanners(banners: readonly Banner[]): Mould {
  const work = new Stonework('plain');
  for (const { x, z, hem, top, width } of banners) {
    const colours = [wine, faded].map((colour) => colour.clone().multiplyScalar(0.8 + 0.4 * drawAt(x, z)));
    const onto = (u: number, y: number, lift = 0): Triple => {
      const fold = 0.26 * Math.sin(5.5 * u + z);
      return [x + width * u, y, z + fold - lift];
    };
    const sheet = (corners: Triple[], colour: Color | Color[]) => {
      work.face(corners, colour);
      work.face([...corners].reverse(), Array.isArray(colour) ? [...colour].reverse() : colour, 0.9);
    };
    for (let k = 0; k < COLUMNS; k++) {
      const [u0, u1] = [k / COLUMNS - 0.5, (k + 1) / COLUMNS - 0.5];
      const point = Math.abs(2 * ((k + 0.5) / COLUMNS) - 1);
      const low = hem + 1.7 * point + 2.1 * drawAt(k + x, z) ** 2;
      const border = k === 0 || k === COLUMNS - 1;
      const levels = [0, 0.12, 0.3, 0.55, 1].map((share) => lerp(low, top, share));
      for (let row = 1; row < levels.length; row++) {
        const [y0, y1] = [levels[row - 1], levels[row]];
        const torn = row === 1 ? 0.8 * (drawAt(k, x + z) - 0.3) : 0;
        const [dark, light] = border ? [gold, gold] : row === 1 ? [colours[1], colours[0]] : [colours[0], colours[0]];
        // Looks to where one comes from.
        sheet([onto(u1, y0 + torn), onto(u0, y0), onto(u0, y1), onto(u1, y1)], [dark, dark, light, light]);
      }
    }
    // A crown, and under it nothing.
    const [y, half] = [hem + 4.6, 0.27];
    for (const lift of [0.34, -0.34]) {
      const crown: Triple[][] = [
        [onto(half, y, lift), onto(-half, y, lift), onto(-half, y + 0.5, lift), onto(half, y + 0.5, lift)],
        ...[-half, -half / 3, half / 3].map((u): Triple[] => [
          onto(u + (2 * half) / 3, y + 0.5, lift),
          onto(u, y + 0.5, lift),
          onto(u + half / 3, y + 1.5, lift),
        ]),
      ];
      for (const part of crown) sheet(part, gold);
    }
  }
  return work.mould();
}

// The palace that the court belonged to: towers in the blue, a few windows of which are lit.

import { Color } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import { Stonework, type Triple } from '../stonework';

const stone = new Color(0xa8b8a8);
const roof = new Color(0x3f7a78);
const lit = new Color(0xbdf7d8);
const SIDES = 7;

interface Tower extends Point {
  radius: number;
  height: number;
}

function raise(work: Stonework, lights: Stonework, { x, z, radius, height }: Tower): void {
  const at = (out: number, y: number, k: number): Triple => {
    const turn = (FULL_TURN * k) / SIDES + x;
    return [x + out * Math.sin(turn), y, z + out * Math.cos(turn)];
  };
  const broken = drawAt(x, z) < 0.35;
  const band = (r0: number, y0: number, r1: number, y1: number, colour: Color, tone: number) => {
    for (let k = 0; k < SIDES; k++)
      work.face(
        [at(r0, y0, k), at(r0, y0, k + 1), at(r1, y1, k + 1), at(r1, y1, k)],
        colour,
        tone * (0.85 + 0.3 * drawAt(k, x)),
      );
  };
  const waist = 0.62 * height;
  band(1.25 * radius, -0.3, radius, 0.16 * height, stone, 0.6);
  band(radius, 0.16 * height, 0.92 * radius, waist, stone, 0.85);
  band(0.92 * radius, waist, 1.3 * radius, waist + 0.9, stone, 0.6);
  band(1.3 * radius, waist + 0.9, 1.3 * radius, waist + 2, stone, 1.15);
  if (broken) {
    for (let k = 0; k < SIDES; k++) {
      const [a, b] = [drawAt(k, z), drawAt(k + 1, z)].map((draw) => waist + 2 + 0.22 * height * draw);
      const wall = [
        at(0.85 * radius, waist + 1, k),
        at(0.85 * radius, waist + 1, k + 1),
        at(0.85 * radius, b, k + 1),
        at(0.85 * radius, a, k),
      ];
      work.face(wall, stone, 0.9);
      work.face([...wall].reverse(), stone, 0.5);
    }
  } else {
    band(0.8 * radius, waist + 2, 0.78 * radius, 0.76 * height, stone, 0.9);
    band(1.1 * radius, 0.76 * height, 0, height, roof, 0.9);
  }
  for (let k = 0; k < 4; k++) {
    const [face, up] = [Math.floor(SIDES * drawAt(k, x + z)) + 0.5, lerp(0.3, 0.56, drawAt(x - z, k)) * height];
    const window = (aside: number, y: number): Triple => at(0.99 * radius, y, face + aside);
    lights.face([window(-0.1, up), window(0.1, up), window(0.1, up + 1.7), window(-0.1, up + 1.7)], lit, 0.9);
  }
}

/** What is seen over one side of the court's walls. `turn` is the way out there. */
export function makeCity(turn: number, middle: Point): Stonework[] {
  const work = new Stonework('plain');
  const lights = new Stonework('glow');
  for (let k = 0; k < 9; k++) {
    const aside = turn + ((k + 0.5 + 0.5 * (drawAt(k, turn) - 0.5)) / 9 - 0.5) * (Math.PI / 2);
    const away = 78 + 44 * drawAt(turn, k);
    const height = (k % 3 === 1 ? 19 : 12) * (0.8 + 0.45 * drawAt(k, 2 * turn));
    raise(work, lights, {
      x: middle.x + away * Math.sin(aside),
      z: middle.z + away * Math.cos(aside),
      radius: 2 + 0.1 * height,
      height,
    });
  }
  return [work, lights];
}

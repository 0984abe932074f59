// The first king's skull: as high as a house, and smooth where a thousand years of water have run over it.

import { Color } from 'three';
import { fractalNoise } from '../../../game/content/shared/noise';
import { lerp, smoothstep } from '../../../game/content/shared/numbers';
import type { Mould } from '../moulds';

const COLUMNS = 62;
const ROWS = 46;
const HEIGHT = 4;
const SALT = 4417;

const bone = new Color(0xd8ccb2);
const stain = new Color(0x8a7a66);
const hollowDark = new Color(0x15111a);

/** 1 inside of an ellipse, 0 outside; `soft` is how broad its edge is. */
const dent = (x: number, y: number, rx: number, ry: number, soft: number): number =>
  smoothstep(1 + soft, 1 - soft, Math.hypot(x / rx, y / ry));

type Spot = [x: number, y: number, z: number, shade: number];

/** Looks to +z. 4 high and 3.6 wide before it is enlarged; `turn` 0 is its nose, `up` runs from the teeth to the crown. */
function spotAt(turn: number, up: number): Spot {
  const y = HEIGHT * up;
  const dome = Math.sqrt(Math.max(0, 1 - Math.max(0, (y - 2.3) / 1.72) ** 2));
  // Narrow at the teeth, broad at the cheeks and again above the temples.
  const wide = 1.78 * dome * (0.6 + 0.4 * smoothstep(0.1, 1.5, y)) - 0.24 * dent(y - 1.95, 0, 0.5, 1, 0.9);
  const long = 1.95 * dome * (0.84 + 0.16 * smoothstep(0, 1.9, y));
  let x = wide * Math.sin(turn);
  const side = Math.abs(x);
  const front = smoothstep(0.1, 0.75, Math.cos(turn));
  const socket = dent(side - 0.72 + 0.16 * (y - 1.72), y - 1.72 + 0.2 * (side - 0.72), 0.48, 0.4, 0.22);
  const nose = dent(side, y - 1.0, 0.07 + 0.22 * smoothstep(1.5, 0.72, y), 0.38, 0.26);
  const cheek = dent(side - 1.1, y - 1.14, 0.5, 0.2, 0.8);
  const brow = dent(side - 0.7, y - 2.24 + 0.25 * (side - 0.7), 0.72, 0.17, 0.9);
  const hollow = dent(side - 1.0, y - 0.66, 0.4, 0.3, 0.8);
  const bridge = dent(side, y - 1.58, 0.17, 0.34, 0.8);
  const temple = dent(y - 2.1, Math.abs(turn) - 1.15, 0.5, 0.34, 0.8);
  const out =
    front * (0.24 * cheek + 0.26 * brow + 0.14 * bridge - 0.95 * socket - 0.6 * nose - 0.34 * hollow) - 0.16 * temple;
  x *= 1 + 0.09 * cheek - 0.12 * hollow - 0.06 * temple;
  const deep = front * Math.max(socket, nose);
  const shade = (1 - 0.5 * hollow * front) * (1 - 0.3 * temple) * (0.86 + 0.2 * front * Math.max(brow, cheek, bridge));
  return [-x, y, long * Math.cos(turn) + out, shade * (1 - 0.97 * smoothstep(0.12, 0.8, deep))];
}

export function makeKingsFace(size: number): Mould {
  const count = (COLUMNS + 1) * (ROWS + 1);
  const positions = new Float32Array(3 * count);
  const normals = new Float32Array(3 * count);
  const colours = new Float32Array(3 * count);
  const indices: number[] = [];
  const step = 0.012;
  for (let j = 0, at = 0; j <= ROWS; j++)
    for (let i = 0; i <= COLUMNS; i++, at += 3) {
      const share = (2 * i) / COLUMNS - 1;
      // Closer together where the face is.
      const turn = 1.1 * share + 1.1 * share ** 3;
      const up = lerp(0.1, 0.985, j / ROWS);
      const [x, y, z, shade] = spotAt(turn, up);
      const [ax, ay, az] = spotAt(turn + step, up);
      const [bx, by, bz] = spotAt(turn, up + step);
      const [ux, uy, uz, vx, vy, vz] = [ax - x, ay - y, az - z, bx - x, by - y, bz - z];
      const normal = [vy * uz - vz * uy, vz * ux - vx * uz, vx * uy - vy * ux];
      const length = Math.hypot(...normal) || 1;
      const worn = fractalNoise(9 - 2.2 * x, 1.1 * y + 3, SALT, 4);
      const colour = bone
        .clone()
        .lerp(stain, smoothstep(0.42, 0.75, worn))
        .multiplyScalar(shade);
      colour.lerp(hollowDark, shade < 0.2 ? 0.5 : 0);
      for (let axis = 0; axis < 3; axis++) {
        positions[at + axis] = size * [x, y, z][axis];
        normals[at + axis] = normal[axis] / length;
        colours[at + axis] = [colour.r, colour.g, colour.b][axis];
      }
      if (i === COLUMNS || j === ROWS) continue;
      const here = at / 3;
      const above = here + COLUMNS + 1;
      indices.push(here, above, above + 1, here, above + 1, here + 1);
    }
  return { stuff: 'plain', burns: false, positions, normals, colours, indices };
}

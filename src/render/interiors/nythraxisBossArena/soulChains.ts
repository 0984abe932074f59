// Chains of souls: links of light, each the last of somebody, that hold what must not get up.

import { Color } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, type Triple } from '../stonework';

const soul = new Color(0x58b4ff);
const core = new Color(0xd8f4ff);
const iron = new Color(0x3c3a48);

interface Chain {
  from: Pos;
  to: Pos;
  /** Yards by which it hangs through. */
  sag: number;
  size?: number;
}

export function makeChains(chains: readonly Chain[]): Mould[] {
  const light = new Stonework('glow');
  const dark = new Stonework('plain');
  for (const { from, to, sag, size = 1 } of chains) {
    const point = (share: number): Triple => [
      lerp(from.x, to.x, share),
      lerp(from.y, to.y, share) - 4 * sag * share * (1 - share),
      lerp(from.z, to.z, share),
    ];
    const count = Math.round(Math.hypot(to.x - from.x, to.y - from.y, to.z - from.z) / (1.55 * size));
    for (let k = 0; k < count; k++) {
      const [a, b] = [point(k / count), point((k + 1) / count)];
      const lit = drawAt(k + from.x, from.z) > 0.3;
      link(lit ? light : dark, a, b, 0.52 * size, k % 2 === 0, lit ? [soul, core] : [iron, iron]);
    }
  }
  return [light.mould(), dark.mould()];
}

/** An oval ring of square section from one point to a little beyond another; every second one is turned on edge. */
function link(
  work: Stonework,
  a: Triple,
  b: Triple,
  half: number,
  upright: boolean,
  [outer, inner]: readonly Color[],
): void {
  const way = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
  const length = Math.hypot(...way) || 1;
  const [ax, ay, az] = way.map((part) => part / length);
  const flat = Math.hypot(ax, az) || 1;
  const across = upright ? [(-ax * ay) / flat, flat, (-az * ay) / flat] : [az / flat, 0, -ax / flat];
  const normal = [ay * across[2] - az * across[1], az * across[0] - ax * across[2], ax * across[1] - ay * across[0]];
  const middle = a.map((part, axis) => (part + b[axis]) / 2);
  const thick = 0.3 * half;
  const sides = 8;
  const at = (k: number, out: number, deep: number): Triple => {
    const turn = (FULL_TURN * (k + 0.5)) / sides;
    const [u, v] = [Math.cos(turn) * (0.62 * length + out), Math.sin(turn) * (half + out)];
    return [0, 1, 2].map(
      (axis) => middle[axis] + u * [ax, ay, az][axis] + v * across[axis] + deep * normal[axis],
    ) as unknown as Triple;
  };
  for (let k = 0; k < sides; k++) {
    const section = [
      [thick, 0, 0, thick],
      [0, thick, -thick, 0],
      [-thick, 0, 0, -thick],
      [0, -thick, thick, 0],
    ];
    for (const [o0, d0, o1, d1] of section)
      work.face([at(k, o0, d0), at(k + 1, o0, d0), at(k + 1, o1, d1), at(k, o1, d1)], o0 < 0 || o1 < 0 ? inner : outer);
  }
}

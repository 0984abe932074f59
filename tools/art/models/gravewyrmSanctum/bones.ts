// From fields and tubes to the bones of something that was sixty yards long. All in yards.

import { fractalNoise } from '../../../../src/game/content/shared/noise';
import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { Field } from '../kit/field';
import type { GlbMesh, GlbNode } from '../kit/glb';
import { type Shape, tube } from '../kit/grids';
import type { Vec } from '../kit/maths';
import { surface, thin } from '../kit/surface';
import { bakeShade } from '../solid/bakeShade';
import { Faces } from '../solid/faces';

type Colour = readonly [r: number, g: number, b: number];

/** Linear: the hollows, the bone, and what is rubbed bright. */
const DEEP: Colour = [0.03, 0.026, 0.04];
const BONE: Colour = [0.27, 0.24, 0.185];
const WORN: Colour = [0.62, 0.57, 0.44];

/** Fields are searched near the origin only, so they are drawn this much smaller. */
const SHRUNK = 8;

export interface Skin {
  pos: ArrayLike<number>;
  nor: ArrayLike<number>;
  idx: ArrayLike<number>;
}

export function fleshless(field: Field, cell: number, triangles: number): Skin {
  const small: Field = (x, y, z) => field(x * SHRUNK, y * SHRUNK, z * SHRUNK) / SHRUNK;
  const raw = surface(small, cell / SHRUNK);
  return { pos: raw.pos.map((value) => value * SHRUNK), nor: raw.nor, idx: thin(raw, triangles) };
}

export const skinOf = (shape: Shape): Skin => ({ pos: shape.pos.flat(), nor: shape.nor.flat(), idx: shape.idx });

/** A round bone that swings through its points. */
export function bent(
  path: readonly Vec[],
  pieces: number,
  radius: (share: number, k: number) => number,
  sides = 8,
): Shape {
  const count = path.length - 1;
  const at = (share: number): Vec => {
    const k = Math.min(count - 1, Math.floor(share * count));
    const t = share * count - k;
    const [before, from, to, after] = [path[Math.max(0, k - 1)], path[k], path[k + 1], path[Math.min(count, k + 2)]];
    return from.map((v, i) => {
      const [leaving, coming] = [(to[i] - before[i]) / 2, (after[i] - v) / 2];
      return (
        v +
        leaving * t +
        (3 * (to[i] - v) - 2 * leaving - coming) * t * t +
        (2 * (v - to[i]) + leaving + coming) * t ** 3
      );
    });
  };
  const points = Array.from({ length: pieces + 1 }, (_, k) => [...at(k / pieces), radius(k / pieces, k)]);
  return tube(points, sides, pieces);
}

/** Without what looks to the wall, of bones that rise at the side x < 0: from behind one looks past them into the hall. */
export function fromWithin({ pos, nor, idx }: Skin): Skin {
  const kept: number[] = [];
  for (let k = 0; k < idx.length; k += 3) {
    const [x, y] = [0, 1].map(
      (axis) => nor[3 * idx[k] + axis] + nor[3 * idx[k + 1] + axis] + nor[3 * idx[k + 2] + axis],
    );
    if (x - y > -1.3) kept.push(idx[k], idx[k + 1], idx[k + 2]);
  }
  return { pos, nor, idx: kept };
}

/** Only the corners that its faces use, and no finer than is seen. */
export function packed({ pos, nor, idx }: Skin): { pos: number[]; nor: number[]; idx: number[] } {
  const corners = [...new Set(Array.from(idx))];
  const renumbered = new Map(corners.map((corner, k) => [corner, k]));
  const part = (list: ArrayLike<number>, steps: number) =>
    corners.flatMap((corner) => [0, 1, 2].map((axis) => Math.round(steps * list[3 * corner + axis]) / steps));
  return { pos: part(pos, 256), nor: part(nor, 64), idx: Array.from(idx, (corner) => renumbered.get(corner) ?? 0) };
}

/** Shade from its own hollows, and a little of everything that has lain on it for an age. */
export function boneMesh(skins: readonly Skin[], reach = 4): GlbMesh {
  const faces = new Faces();
  for (const { pos, nor, idx } of skins.map(packed)) {
    const first = faces.tones.length;
    faces.positions.push(...pos);
    faces.normals.push(...nor);
    faces.tones.push(...pos.slice(0, pos.length / 3).fill(1));
    for (const corner of idx) faces.indices.push(first + corner);
  }
  bakeShade([faces], reach, -50);
  const { positions, normals, tones, indices } = faces;
  const color = tones.flatMap((tone, k) => {
    const [x, y, z] = positions.slice(3 * k, 3 * k + 3);
    const stain = fractalNoise(0.35 * x + 0.2 * z + 40, 0.22 * y - 0.3 * z + 40, 71, 3);
    const line = fractalNoise(1.9 * x + 40, 0.16 * y + 1.9 * z + 40, 72, 2);
    const open = smoothstep(0.46, 1, tone) * lerp(0.32, 1.2, smoothstep(0.28, 0.66, 0.62 * stain + 0.38 * line));
    const low = Math.min(1, open / 0.6);
    const high = Math.min(1, Math.max(0, (open - 0.6) / 0.4));
    return DEEP.map((deep, part) => Math.round(256 * lerp(lerp(deep, BONE[part], low), WORN[part], high)) / 256);
  });
  return { material: { name: 'Rock' }, pos: positions, nor: normals, idx: indices, color };
}

export const node = (name: string, ...meshes: GlbMesh[]): GlbNode => ({
  name,
  children: meshes.map((mesh) => ({ name: mesh.material.name, mesh })),
});

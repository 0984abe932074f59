// From a field to a mesh whose corners carry its colours, shaded by its own hollows. Yards.

import { fleshless, packed, type Skin } from '../gravewyrmSanctum/bones';
import type { Field } from '../kit/field';
import type { GlbMesh } from '../kit/glb';
import { bakeShade } from '../solid/bakeShade';
import { Faces } from '../solid/faces';

export type Colour = readonly [r: number, g: number, b: number];
type Place = readonly [x: number, y: number, z: number];

interface Sculpture {
  name: string;
  /** Linear, by where on the skin, and which way that looks. */
  colour(place: Place, facing: Place): Colour;
  cell: number;
  triangles: number;
  /** Yards that light travels before it counts as free. */
  reach?: number;
}

export function painted(
  { pos, nor, idx }: Skin,
  { name, colour, reach = 3 }: Omit<Sculpture, 'cell' | 'triangles'>,
): GlbMesh {
  const faces = new Faces();
  faces.positions.push(...Array.from(pos));
  faces.normals.push(...Array.from(nor));
  faces.indices.push(...Array.from(idx));
  faces.tones.push(...new Array(pos.length / 3).fill(1));
  bakeShade([faces], reach, -50);
  const at = (list: ArrayLike<number>, k: number): Place => [list[3 * k], list[3 * k + 1], list[3 * k + 2]];
  const color = faces.tones.flatMap((tone, k) =>
    colour(at(pos, k), at(nor, k)).map((part) => Math.round(256 * Math.min(1, part * tone)) / 256),
  );
  return { material: { name }, pos: faces.positions, nor: faces.normals, idx: faces.indices, color };
}

export const sculpted = (field: Field, sculpture: Sculpture): GlbMesh =>
  painted(packed(fleshless(field, sculpture.cell, sculpture.triangles)), sculpture);

/** Flat, and shining by itself. `outline` runs counter-clockwise as seen from where it faces. */
export function shining(name: string, colour: Colour, outlines: readonly (readonly Place[])[]): GlbMesh {
  const mesh = { pos: [] as number[], nor: [] as number[], idx: [] as number[], color: [] as number[] };
  for (const outline of outlines) {
    const first = mesh.pos.length / 3;
    const [a, b, c] = outline;
    const [u, v] = [b, c].map((corner) => corner.map((part, axis) => part - a[axis]));
    const normal = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
    const length = Math.hypot(...normal) || 1;
    for (const corner of outline) {
      mesh.pos.push(...corner);
      mesh.nor.push(...normal.map((part) => part / length));
      mesh.color.push(...colour);
    }
    for (let k = 2; k < outline.length; k++) mesh.idx.push(first, first + k - 1, first + k);
  }
  return { material: { name, emissive: colour }, ...mesh };
}

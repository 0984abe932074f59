// The bones come with smooth skins, which is a third of what their facets would weigh. Here each facet is turned its own way.

import { addMould, type Mould, mouldsOf } from '../moulds';

/** Between a skin that is smooth and one that is hewn. */
const HEWN = 0.62;

function hewn({ positions, normals, colours, indices, ...rest }: Mould): Mould {
  const size = 3 * indices.length;
  const cut = { positions: new Float32Array(size), normals: new Float32Array(size), colours: new Float32Array(size) };
  // Plain statements: this runs over every bone while a player waits at the door.
  for (let k = 0; k < indices.length; k += 3) {
    const [a, b, c] = [3 * indices[k], 3 * indices[k + 1], 3 * indices[k + 2]];
    const ux = positions[b] - positions[a];
    const uy = positions[b + 1] - positions[a + 1];
    const uz = positions[b + 2] - positions[a + 2];
    const vx = positions[c] - positions[a];
    const vy = positions[c + 1] - positions[a + 1];
    const vz = positions[c + 2] - positions[a + 2];
    const nx = uy * vz - uz * vy;
    const ny = uz * vx - ux * vz;
    const nz = ux * vy - uy * vx;
    const share = HEWN / (Math.sqrt(nx * nx + ny * ny + nz * nz) || 1);
    for (let corner = 0; corner < 3; corner++) {
      const from = 3 * indices[k + corner];
      const to = 3 * (k + corner);
      for (let axis = 0; axis < 3; axis++) {
        cut.positions[to + axis] = positions[from + axis];
        cut.colours[to + axis] = colours[from + axis];
      }
      cut.normals[to] = (1 - HEWN) * normals[from] + share * nx;
      cut.normals[to + 1] = (1 - HEWN) * normals[from + 1] + share * ny;
      cut.normals[to + 2] = (1 - HEWN) * normals[from + 2] + share * nz;
    }
  }
  return { ...rest, ...cut, indices: Uint32Array.from({ length: indices.length }, (_, k) => k) };
}

const done = new Set<string>();

export function hewBones(kinds: readonly string[]): void {
  for (const kind of kinds) {
    const smooth = mouldsOf(kind);
    if (!smooth || done.has(kind)) continue;
    done.add(kind);
    addMould(kind, smooth.map(hewn));
  }
}

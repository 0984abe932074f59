// What gardeners clip, in the painted leaves of the great maze: cards, laid close over a dark core.

import { Vector3 } from 'three';
import { LEAFAGE } from '../../../../src/game/content/models/leafage';
import { clamp } from '../../../../src/game/content/shared/formulas';
import { type LeafageCell, onSheet } from '../../pictures/nature/leafage';
import type { ArtRow } from '../../pipeline/artRow';
import { type GlbMesh, writeGlb } from '../kit/glb';
import type { Triple } from '../solid/faces';
import { nodesOf } from '../solid/modelRow';
import type { Stuff } from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';
import { Leafage } from './leafage';

/** Yards. A small bush has small leaves, or it would be all edge. */
const CARD = { least: 0.42, most: 1.35 };
/** How many lie over each other. */
const LAYERS = 3.4;
const LIFT = 0.09; // of a card's size
/** Leaves are lit from above even on a wall. */
const SKY = new Vector3(0, 0.35, 0);
/** What one sees between the leaves, as a share of their light. */
const CORE = 0.5;

const CORNERS = [
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;

/** What is drawn as single flat faces of four corners. */
const pictures: Partial<Record<Stuff, LeafageCell>> = { Rose: 'rose', Twig: 'vine' };

const three = (list: ArrayLike<number> = [], corner = 0) => new Vector3().fromArray(list, 3 * corner);

/** Nothing stands out of the box: else the model would no longer stand where its body is. */
function coat(leafage: Leafage, { pos, nor, color, idx }: GlbMesh, [width, height, depth]: Readonly<Triple>): void {
  const { mesh, random } = leafage;
  const stray = (reach: number) => new Vector3(random(), random(), random()).subScalar(0.5).multiplyScalar(2 * reach);
  const [across, up] = [new Vector3(), new Vector3()];
  let [due, laid] = [random(), 0];
  for (let first = 0; first < idx.length; first += 3) {
    const face = [idx[first], idx[first + 1], idx[first + 2]];
    const [a, b, c] = face.map((corner) => three(pos, corner));
    const out = b.clone().sub(a).cross(c.clone().sub(a));
    const area = out.length() / 2;
    out.normalize();
    const narrow = (2 * area) / Math.max(a.distanceTo(b), b.distanceTo(c), c.distanceTo(a));
    const size = clamp(1.7 * narrow, CARD.least, CARD.most);
    // By chance alone there would be bare spots, and without it stripes.
    for (due += ((0.6 + 0.8 * random()) * LAYERS * area) / size ** 2; due >= 1; due--) {
      laid++;
      const [far, aside] = [Math.sqrt((0.618034 * laid) % 1), (0.414214 * laid) % 1];
      const shares = [1 - far, far * (1 - aside), far * aside];
      const mixed = (list?: ArrayLike<number>) =>
        face.reduce((sum, corner, k) => sum.addScaledVector(three(list, corner), shares[k]), new Vector3());
      const middle = mixed(pos).addScaledVector(out, LIFT * size);
      const tone = mixed(color).multiplyScalar(0.86 + 0.3 * random());
      const facing = stray(0.14).add(out).normalize();
      across
        .copy(stray(1))
        .cross(facing)
        .setLength((size / 2) * (0.85 + 0.3 * random()));
      up.crossVectors(facing, across);
      const lit = mixed(nor).normalize().add(SKY).toArray();
      const [i, j, k, l] = CORNERS.map(([u, v]) => {
        const corner = middle.clone().addScaledVector(across, u).addScaledVector(up, v);
        const inside = [
          clamp(corner.x, -width / 2, width / 2),
          clamp(corner.y, 0.01, height),
          clamp(corner.z, -depth / 2, depth / 2),
        ];
        return mesh.vertex(inside, lit, tone.toArray(), onSheet('sprig', (1 + u) / 2, (1 + v) / 2));
      });
      mesh.indices.push(i, j, k, i, k, l);
    }
  }
}

function cutOut({ mesh }: Leafage, { pos, nor, color, idx }: GlbMesh, cell: LeafageCell): void {
  for (let first = 0; first + 3 < idx.length; first += 3) {
    // Of a face that is half buried only one triangle is left.
    if (idx[first] !== idx[first + 3]) continue;
    const [i, j, k, l] = [0, 1, 2, 5].map((corner, side) => {
      const at = idx[first + corner];
      const [u, v] = CORNERS[side];
      const lit = three(nor, at);
      return mesh.vertex(
        three(pos, at).toArray(),
        lit.setY(lit.y + 0.5).toArray(),
        three(color, at).toArray(),
        // What hangs on the sheet grows here.
        onSheet(cell, (1 + u) / 2, (1 - v) / 2),
      );
    });
    mesh.indices.push(i, j, k, i, k, l);
    first += 3;
  }
}

function joined(one: GlbMesh | undefined, other: GlbMesh): GlbMesh {
  if (!one) return other;
  const first = one.pos.length / 3;
  const both = (a: ArrayLike<number> = [], b: ArrayLike<number> = []) => [...Array.from(a), ...Array.from(b)];
  const idx = both(
    one.idx,
    Array.from(other.idx, (corner) => corner + first),
  );
  return {
    ...one,
    pos: both(one.pos, other.pos),
    nor: both(one.nor, other.nor),
    color: both(one.color, other.color),
    idx,
  };
}

/** Built as `modelRow` does it, except that all of it that grows is one mesh, cut from the painted sheet. */
export function hedgeRow(path: string, build: (model: SolidModel) => void, size: Readonly<Triple>): ArtRow {
  return {
    path,
    wave: 2,
    make(random) {
      const leafage = new Leafage(() => random.next());
      const built = new Map(
        nodesOf(path, build, { size, leastMesh: 5 }, () => random.next()).map((node) => [node.name, node]),
      );
      const take = (name: Stuff) => {
        const mesh = built.get(name)?.mesh;
        built.delete(name);
        return mesh;
      };
      const [plants, hedge] = [take('Leaves'), take('Hedge')];
      if (plants) leafage.solid(plants);
      for (const [stuff, cell] of Object.entries(pictures)) {
        const flat = take(stuff as Stuff);
        if (flat) cutOut(leafage, flat, cell);
      }
      if (hedge) {
        coat(leafage, hedge, size);
        const core = { ...hedge, color: Array.from(hedge.color ?? [], (part) => CORE * part) };
        // Drawn with what is solid, so that it costs no call.
        const solid = [...built.values()].find(({ mesh }) => mesh && !mesh.material.emissive);
        const name = solid?.name ?? 'Wood';
        built.set(name, { name, mesh: joined(solid?.mesh, { ...core, material: { name } }) });
      }
      const { positions, normals, colours, uvs, indices } = leafage.mesh;
      const material = { name: LEAFAGE, alphaCutoff: 0.4, doubleSided: true };
      const leaves = { material, pos: positions, nor: normals, color: colours, uv: uvs, idx: indices };
      return writeGlb({ nodes: [...built.values(), ...(indices.length > 0 ? [{ name: LEAFAGE, mesh: leaves }] : [])] });
    },
  };
}

// Heaps, bushes and great leaves: a few cards cut from the painted sheet, beside whatever is solid in the same model.

import { Box3, Color, type Matrix4, Vector3 } from 'three';
import type { DecorModel } from '../../../../src/game/content/models/decor/decorModel';
import { LEAFAGE } from '../../../../src/game/content/models/leafage';
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { type LeafageCell, onSheet } from '../../pictures/nature/leafage';
import type { ArtRow } from '../../pipeline/artRow';
import { type GlbMesh, type GlbNode, writeGlb } from '../kit/glb';
import { at } from '../solid/faces';
import { nodesOf } from '../solid/modelRow';
import { around, type SolidModel } from '../solid/solidModel';
import { type Coat, crown, PlantMesh, type Puff } from './plantMesh';

type Triple = [number, number, number];

interface Growth {
  width: number;
  /** At its foot and at its tip. */
  colours: readonly [foot: number, tip: number];
  /** How far its edges lie below its rib, as a share of half its width. */
  fold?: number;
  /** The cells of what hangs are drawn the other way up. */
  hangs?: boolean;
}

export class Leafage {
  readonly mesh = new PlantMesh();

  constructor(readonly random: () => number) {}

  private corner(place: Matrix4, at: Triple, normal: Triple, colour: Color, cell: LeafageCell, uv: [number, number]) {
    return this.mesh.vertex(
      new Vector3(...at).applyMatrix4(place).toArray(),
      new Vector3(...normal).transformDirection(place).toArray(),
      colour.toArray(),
      onSheet(cell, ...uv),
    );
  }

  /** One leaf along its rib of [y, z] points from `place` toward +z, lit like the ground it grows from. */
  leaf(place: Matrix4, cell: LeafageCell, rib: readonly [y: number, z: number][], growth: Growth): void {
    const { width, colours, fold = 0.35, hangs = false } = growth;
    const [foot, tip] = colours.map((hex) => new Color(hex));
    let before: number[] = [];
    for (const [k, [y, z]] of rib.entries()) {
      const along = k / (rib.length - 1);
      const colour = foot.clone().lerp(tip, along);
      const ring = (fold ? [-1, 0, 1] : [-1, 1]).map((side) =>
        this.corner(
          place,
          [(side * width) / 2, y - (Math.abs(side) * fold * width) / 2, z],
          [0.35 * side, 1, 0.25],
          colour,
          cell,
          [(side + 1) / 2, hangs ? 1 - along : along],
        ),
      );
      for (let half = 0; half + 1 < before.length; half++) {
        const [a, b, c, d] = [before[half], before[half + 1], ring[half + 1], ring[half]];
        this.mesh.indices.push(a, c, b, a, d, c);
      }
      before = ring;
    }
  }

  /** Blades on three cards that open outward. */
  tuft(place: Matrix4, height: number, colours: Growth['colours']): void {
    const rib = [0, 0.55, 1].map((up): [number, number] => [height * up, 0.22 * height * up * up]);
    for (const turn of around(3))
      this.leaf(at(0, 0, 0, turn).premultiply(place), 'grass', rib, { width: 0.9 * height, colours, fold: 0 });
  }

  /** A mound seen from above, whose ragged shore lies on the ground; a few of its leaves stand up. */
  heap([halfWidth, height, halfDepth]: Triple, sides = 9): void {
    const { mesh, random } = this;
    const peak = [0.24 * (random() - 0.5), 0.24 * (random() - 0.5)];
    const rings = [
      [0, 1, 1],
      [0.42, 0.76, 0.97],
      [0.74, 0.3, 0.86],
      [1, 0.02, 0.74],
    ];
    const turn = random() * FULL_TURN;
    let before: number[] = [];
    for (const [out, up, light] of rings) {
      const ring = Array.from({ length: out ? sides : 1 }, (_, side) => {
        const angle = turn + ((side + (up === 0.3 ? 0.5 : 0)) / sides) * FULL_TURN;
        const [x, z] = [Math.sin(angle) * out + peak[0] * (1 - out), Math.cos(angle) * out + peak[1] * (1 - out)];
        const lump = out && out < 1 ? 0.75 + 0.5 * random() : 1;
        const tone = new Color().setScalar(light * (out ? 0.9 + 0.1 * random() : 1));
        return mesh.vertex(
          [halfWidth * x, height * up * lump + 0.015, halfDepth * z],
          [0.55 * x, 1, 0.55 * z],
          tone.toArray(),
          onSheet('heap', 0.5 + 0.5 * x, 0.5 + 0.5 * z),
        );
      });
      for (let side = 0; side < sides && before.length > 0; side++) {
        const next = (side + 1) % sides;
        if (before.length === 1) mesh.indices.push(before[0], ring[side], ring[next]);
        else mesh.indices.push(before[side], ring[side], ring[next], before[side], ring[next], before[next]);
      }
      before = ring;
    }
  }

  /** One card that lies or leans at `place`, its edges raised a little: loose leaves. */
  card(place: Matrix4, cell: LeafageCell, size: number, hex: number): void {
    const colour = new Color(hex);
    const [a, b, c, d] = [
      [-1, -1],
      [1, -1],
      [1, 1],
      [-1, 1],
    ].map(([x, z]) =>
      this.corner(place, [x * size, 0.12 * size * (1 - x * z), z * size], [0, 1, 0], colour, cell, [
        (1 + x) / 2,
        (1 + z) / 2,
      ]),
    );
    this.mesh.indices.push(a, c, b, a, d, c);
  }

  /** Its heart stands higher than its petals, so that it isn't a sheet of paper from the side. */
  blossom(place: Matrix4, size: number, hex: number): void {
    const colour = new Color(hex);
    const heart = this.corner(place, [0, 0.55 * size, 0], [0, 1, 0], colour, 'rose', [0.5, 0.5]);
    const rim = [
      [-1, -1],
      [-1, 1],
      [1, 1],
      [1, -1],
    ].map(([x, z]) =>
      this.corner(place, [x * size, 0, z * size], [x, 0.9, z], colour, 'rose', [(1 + x) / 2, (1 + z) / 2]),
    );
    for (const [k, corner] of rim.entries()) this.mesh.indices.push(heart, corner, rim[(k + 1) % 4]);
  }

  /** Wood and stems, which are drawn with the leaves in one go. */
  solid({ pos, nor, color = [], idx }: GlbMesh): void {
    const first = this.mesh.positions.length / 3;
    const three = (list: ArrayLike<number>, k: number) => [list[3 * k], list[3 * k + 1], list[3 * k + 2]];
    for (let k = 0; k < pos.length / 3; k++)
      this.mesh.vertex(three(pos, k), three(nor, k), three(color, k), onSheet('plain', 0.5, 0.5));
    for (const corner of Array.from(idx)) this.mesh.indices.push(first + corner);
  }

  /** Puffs of many small leaves, as trees have them. Its colour rises from `foot` to `top`. */
  bush(puffs: Puff[], coat: Coat, [foot, top]: readonly [number, number]): void {
    const grown = new PlantMesh();
    const middle = puffs.reduce((sum, { x, y, z }) => [sum[0] + x, sum[1] + y, sum[2] + z], [0, 0, 0]);
    crown(
      grown,
      puffs,
      middle.map((part) => part / puffs.length),
      this.random,
      coat,
    );
    const heights = grown.positions.filter((_, k) => k % 3 === 1);
    const [low, high] = [Math.min(...heights), Math.max(...heights)];
    const first = this.mesh.positions.length / 3;
    const [dark, light] = [new Color(foot), new Color(top)];
    for (let k = 0; k < heights.length; k++) {
      const paint = dark
        .clone()
        .lerp(light, (heights[k] - low) / (high - low))
        .toArray();
      this.mesh.vertex(
        grown.positions.slice(3 * k, 3 * k + 3).map((part, axis) => (axis === 1 ? Math.max(0.01, part) : part)),
        grown.normals.slice(3 * k, 3 * k + 3),
        paint.map((part, channel) => Math.min(1, part * grown.colours[4 * k + channel])),
        onSheet('sprig', grown.uvs[2 * k], 1 - grown.uvs[2 * k + 1]),
      );
    }
    for (const corner of grown.indices) this.mesh.indices.push(first + corner);
  }
}

export type LeafyBuilder = (leafage: Leafage, model: SolidModel) => void;

/** Leaves and solid parts together fill the model's box. */
function leafyRow({ url, size }: DecorModel, build: LeafyBuilder): ArtRow {
  return {
    path: url,
    wave: 2,
    make(random) {
      const leafage = new Leafage(() => random.next());
      const solid = nodesOf(
        url,
        (model) => build(leafage, model),
        {},
        () => random.next(),
      );
      const glowing = solid.filter(({ mesh }) => mesh?.material.emissive);
      for (const { mesh } of solid) if (mesh && !mesh.material.emissive) leafage.solid(mesh);
      const { positions, normals, colours, uvs, indices } = leafage.mesh;
      const mesh: GlbMesh = {
        material: { name: LEAFAGE, alphaCutoff: 0.4, doubleSided: true },
        pos: positions,
        nor: normals,
        color: colours,
        uv: uvs,
        idx: indices,
      };
      const children: GlbNode[] = [...glowing, { name: LEAFAGE, mesh }];
      const box = new Box3();
      for (const node of children) if (node.mesh) box.union(new Box3().setFromArray(Array.from(node.mesh.pos)));
      const drawn = box.getSize(new Vector3()).toArray();
      const scale = size.map((side, axis) => side / drawn[axis]);
      if (scale.some((factor) => factor > 1.25 || factor < 0.8))
        throw new Error(
          `${url} is drawn ${drawn.map((side) => side.toFixed(2)).join(' x ')}, too far from ${size.join(' x ')}`,
        );
      return writeGlb({ nodes: [{ name: 'Growth', scale: [scale[0], scale[1], scale[2]], children }] });
    },
  };
}

export const leafyRows = <Key extends string>(
  set: Record<Key, DecorModel>,
  builders: Record<NoInfer<Key>, LeafyBuilder>,
): ArtRow[] => Object.entries<DecorModel>(set).map(([key, model]) => leafyRow(model, builders[key as Key]));

// One thing while it is being put together from blocks, beams, turned and rough pieces. Yards; its front looks to +z.

import { type Box3, IcosahedronGeometry, Matrix4, Quaternion, Vector3 } from 'three';
import { hash01 } from '../../../../src/game/content/shared/noise';
import { type BlockCut, blockCore, blockFaces } from './block';
import { at, Faces, type Tone, type Triple } from './faces';
import { greyStone, type Paint, stone, timber, warmStone } from './paints';

interface Finish {
  /** How much the piece's value may differ from its paint's. */
  vary?: number;
}

/** The outline of a turned piece, from the foot up. */
export type Profile = [radius: number, y: number][];

export class SolidModel {
  readonly parts = new Map<Paint, Faces>();
  readonly sockets = new Map<string, Triple>();
  readonly legs: { foot: Triple; radius: number }[] = [];
  private frame = new Matrix4();
  private readonly cores: { box: Box3; fromModel: Matrix4 }[] = [];

  constructor(readonly random: () => number) {}

  /** Between -`reach` and `reach`. */
  stray(reach: number): number {
    return (this.random() - 0.5) * 2 * reach;
  }

  pick<Choice>(choices: readonly Choice[]): Choice {
    return choices[Math.floor(this.random() * choices.length)];
  }

  /** The kinds of stone in a wall. */
  anyStone(greyShare = 0.3): Paint {
    const roll = this.random();
    return roll < greyShare ? greyStone : roll > 0.82 ? warmStone : stone;
  }

  /** What `build` adds stands in this place. */
  within(place: Matrix4, build: () => void): void {
    const outer = this.frame;
    this.frame = outer.clone().multiply(place);
    build();
    this.frame = outer;
  }

  socket(name: string, place: Triple): void {
    this.sockets.set(name, this.placed(place));
  }

  /** Here a leg meets the ground. Where that falls away, the game draws it on, straight down and as thick as here. */
  leg(foot: Triple, radius: number): void {
    this.legs.push({ foot: this.placed(foot), radius });
  }

  /** Corners counter-clockwise as seen from outside. */
  face(corners: Triple[], paint: Paint, tone: Tone = 1): void {
    this.facesOf(paint).addDivided(
      corners.map((corner) => this.placed(corner)),
      tone,
    );
  }

  /** Without an edge anywhere: `rows` of corners from the foot up, and a paint for what lies between each two. */
  rounded(rows: readonly (readonly Triple[])[], paints: readonly Paint[], tone = 1): void {
    const placed = rows.map((row) => row.map((corner) => this.placed(corner)));
    const point = (row: number, k: number) => {
      const corners = placed[Math.max(0, Math.min(row, placed.length - 1))];
      return new Vector3(...corners[Math.max(0, Math.min(k, corners.length - 1))]);
    };
    const normals = placed.map((row, r) =>
      row.map((_, k) => {
        const along = point(r, k + 1).sub(point(r, k - 1));
        return along.cross(point(r + 1, k).sub(point(r - 1, k))).normalize();
      }),
    );
    for (const [band, paint] of paints.entries())
      this.facesOf(paint).addBand(placed.slice(band, band + 2), normals.slice(band, band + 2), tone);
  }

  /** Cloth, leaves and paper: seen from both sides. */
  sheet(corners: Triple[], paint: Paint, tone = 1): void {
    this.face(corners, paint, tone);
    this.face([...corners].reverse(), paint, tone * 0.9);
  }

  /** One of many thin leaves: lit like the ground, else a field of them glitters. */
  blade(corners: Triple[], paint: Paint, tone = 1): void {
    const placed = corners.map((corner) => this.placed(corner));
    for (const side of [placed, [...placed].reverse()]) this.facesOf(paint).add(side, tone, true);
  }

  /** Stands on `place`. */
  box(place: Matrix4, size: Triple, paint: Paint, { vary = 0.06, ...cut }: BlockCut & Finish = {}): void {
    const tone = 1 + this.stray(vary);
    this.within(place, () => {
      for (const corners of blockFaces(size, this.random, cut)) this.face(corners, paint, tone);
      this.cores.push({ box: blockCore(size, cut), fromModel: this.frame.clone().invert() });
    });
  }

  /** Stones and beams are set deep into walls and into each other; what lies wholly inside a block is never seen. */
  dropBuriedFaces(): void {
    const point = new Vector3();
    const isBuried = (corners: Vector3[]) =>
      this.cores.some(({ box, fromModel }) =>
        corners.every((corner) => box.containsPoint(point.copy(corner).applyMatrix4(fromModel))),
      );
    for (const [paint, faces] of this.parts) {
      const seen = faces.without(isBuried);
      if (seen.indices.length > 0) this.parts.set(paint, seen);
      else this.parts.delete(paint);
    }
  }

  beam(from: Triple, to: Triple, width: number, paint = timber, depth = width): void {
    const { place, length } = reaching(from, to);
    this.box(place, [width, length, depth], paint, { bevel: 0.035, closed: true });
  }

  /** A round beam; `taper` is the size of its far end. */
  pole(from: Triple, to: Triple, radius: number, paint: Paint, { taper = 1, sides = 6, ends = paint } = {}): void {
    const { place, length } = reaching(from, to);
    this.turned(
      place,
      [
        [radius, 0],
        [radius * taper, length],
      ],
      paint,
      { sides },
    );
    this.turned(
      place,
      [
        [0, 0],
        [radius, 0],
      ],
      ends,
      { sides },
    );
    this.turned(
      place,
      [
        [radius * taper, length],
        [0, length],
      ],
      ends,
      { sides },
    );
  }

  /** Spun round the upright of `place`. A radius of 0 closes an end; `rough` lets the corners stray by that share. */
  turned(place: Matrix4, profile: Profile, paint: Paint, { sides = 8, rough = 0, vary = 0.05 } = {}): void {
    const rings = profile.map(([radius, y]) =>
      Array.from({ length: sides }, (_, side): Triple => {
        const angle = (2 * Math.PI * (side + 0.5)) / sides;
        const reach = radius * (1 + this.stray(rough));
        return [reach * Math.sin(angle), y + radius * this.stray(rough / 2), reach * Math.cos(angle)];
      }),
    );
    this.within(place, () => {
      for (let side = 0; side < sides; side++) {
        const next = (side + 1) % sides;
        const tone = 1 + this.stray(vary);
        for (let ring = 1; ring < rings.length; ring++) {
          const [low, high] = [rings[ring - 1], rings[ring]];
          this.face([low[side], low[next], high[next], high[side]], paint, tone);
        }
      }
    });
  }

  /** A boulder, a loaf, a bush: a dented ball round the point of `place`. Small ones get fewer faces. */
  lump(place: Matrix4, radii: Triple, paint: Paint, { rough = 0.16, vary = 0.07 } = {}): void {
    const ball = new IcosahedronGeometry(1, Math.max(...radii) > 0.45 ? 1 : 0).attributes.position;
    const salt = Math.floor(this.random() * 1e6);
    const corner = (index: number): Triple => {
      const [x, y, z] = [ball.getX(index), ball.getY(index), ball.getZ(index)];
      const dent = 1 + (hash01(x + 3.1 * y, z - 1.7 * y, salt) - 0.5) * 2 * rough;
      return [x * dent * radii[0], y * dent * radii[1], z * dent * radii[2]];
    };
    this.within(place, () => {
      for (let i = 0; i < ball.count; i += 3)
        this.face([corner(i), corner(i + 1), corner(i + 2)], paint, 1 + this.stray(vary));
    });
  }

  /** A hoop in the x-y plane of `place`, as thick as `width` toward its middle and as `depth` along z. */
  hoop(place: Matrix4, radius: number, width: number, depth: number, paint: Paint, sides = 10): void {
    const [inner, half] = [radius - width, depth / 2];
    const section: Profile = [
      [inner, -half],
      [radius, -half],
      [radius, half],
      [inner, half],
      [inner, -half],
    ];
    this.turned(place.clone().multiply(at(0, 0, 0, 0, Math.PI / 2)), section, paint, { sides });
  }

  /** A flat round thing that looks along +z from `place`. */
  disc(place: Matrix4, radius: number, depth: number, paint: Paint, sides = 10): void {
    const section: Profile = [
      [0, 0],
      [radius, 0],
      [radius, depth],
      [0, depth],
    ];
    this.turned(place.clone().multiply(at(0, 0, 0, 0, Math.PI / 2)), section, paint, { sides, vary: 0 });
  }

  private facesOf(paint: Paint): Faces {
    const faces = this.parts.get(paint) ?? new Faces();
    this.parts.set(paint, faces);
    return faces;
  }

  private placed(point: Triple): Triple {
    return new Vector3(...point).applyMatrix4(this.frame).toArray();
  }
}

function reaching(from: Triple, to: Triple): { place: Matrix4; length: number } {
  const way = new Vector3(...to).sub(new Vector3(...from));
  const turn = new Quaternion().setFromUnitVectors(new Vector3(0, 1, 0), way.clone().normalize());
  return { place: new Matrix4().compose(new Vector3(...from), turn, new Vector3(1, 1, 1)), length: way.length() };
}

/** `count` shares of a whole turn. */
export function around(count: number, offset = 0): number[] {
  return Array.from({ length: count }, (_, k) => (2 * Math.PI * (k + offset)) / count);
}

/** `count` places from `first` to `last`, both included. */
export function spread(first: number, last: number, count: number): number[] {
  return Array.from({ length: count }, (_, k) => first + ((last - first) * k) / (count - 1));
}

export const bothSides = [-1, 1] as const;

// The keeps and ruins of the field, from the very records that stop bodies. What is added for the eye hangs overhead or
// stands out by less than a body's radius.

import { CylinderGeometry, OctahedronGeometry } from 'three';
import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { BG_GATE_WIDTH, bgFieldGates, bgFieldTeams } from '../../../game/content/contests/field/places';
import { type FieldPost, type FieldWall, fieldPosts, fieldWalls } from '../../../game/content/contests/field/stones';
import type { Point } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { lerp } from '../../../game/content/shared/numbers';
import type { Banner } from '../../dressing/castles/banners';
import { Pile } from '../../dressing/castles/stonework';

export type Side = 0 | 1;
/** Crimson fights from low z. */
const sideOf = ({ z }: Point): Side => (z < 0 ? 0 : 1);

const STONE = [0xb5a696, 0xa4aab0];
const TRIM = [0x8f8070, 0x80868e];
const ROOF = [0x9a3a30, 0x2f5f9e];
const RUIN = 0xa8a190;
const RUIN_TRIM = 0x8d8676;
const FIELDSTONE = [0x9c968a, 0x7c776c, 0xb4a98f, 0x8c8c7c];
const WOOD = 0x6b5038;
const IRON = 0x34322f;
const GOLD = 0xd0a040;

const SEED = 5601;
const roll = (a: number, b: number, salt: number) => hash01(a, b, SEED + salt);

interface ArchShape {
  half: number;
  /** The height at which it begins to curve, and how much higher its crown lies. */
  spring: number;
  rise: number;
  /** Of the wall that it carries. */
  top: number;
  depth: number;
  worn?: boolean;
}

export class FieldMasonry {
  /** A pile for each keep and one for what lies between, so that none is drawn for the sake of another. */
  readonly stones = [new Pile(), new Pile(), new Pile()];
  readonly fittings = [new Pile(), new Pile(), new Pile()];
  private stone = this.stones[0];
  private plain = this.fittings[0];
  readonly banners: Record<Side, Banner[]> = { 0: [], 1: [] };

  constructor() {
    for (const wall of fieldWalls) this.beginAt(wall).raise(wall);
    for (const post of fieldPosts) {
      this.beginAt(post);
      if (post.kind === 'tower' || post.kind === 'turret') this.tower(post);
      else if (post.kind === 'column') this.column(post);
      else if (post.kind === 'pole') this.flagpole(post);
    }
    for (const gate of bgFieldGates) this.beginAt(gate).gatehouse(gate);
    for (const { flag } of bgFieldTeams) this.beginAt(flag).stand(flag);
    for (const side of [-1, 1]) this.beginAt({ x: 0, z: 0 }).fieldArch({ x: -13 * side, z: 56 * side });
  }

  private beginAt({ z }: Point): this {
    const pile = z < -100 ? 0 : z > 100 ? 2 : 1;
    this.stone = this.stones[pile];
    this.plain = this.fittings[pile];
    return this;
  }

  /** A block in the frame of a wall: so far along and across it. */
  private block(
    pile: Pile,
    { x, z, rot }: Pick<FieldWall, 'x' | 'z' | 'rot'>,
    [from, to]: readonly [number, number],
    [near, far]: readonly [number, number],
    bottom: number,
    top: number,
    hex: number,
  ): void {
    const box = pile.block({ x0: from, x1: to, z0: near, z1: far }, bottom, top, hex);
    box.rotateY(rot).translate(x, 0, z);
  }

  private raise(wall: FieldWall): void {
    if (wall.style === 'keep') this.keep(wall);
    else if (wall.style === 'ruin') this.ruin(wall);
    else this.drystone(wall);
  }

  private keep(wall: FieldWall): void {
    const side = sideOf(wall);
    const [stone, trim] = [STONE[side], TRIM[side]];
    const { hw, hd, height } = wall;
    const ends = [-hw, hw] as const;
    this.block(this.stone, wall, ends, [-hd, hd], -2, height, stone);
    this.block(this.stone, wall, ends, [-hd - 0.16, hd + 0.16], -2, 1.1, trim);
    this.block(this.stone, wall, ends, [-hd - 0.14, hd + 0.14], height - 0.4, height, trim);
    const merlons = Math.max(1, Math.round(hw / 0.95));
    for (let k = 0; k < merlons; k++) {
      const middle = lerp(-hw, hw, (k + 0.5) / merlons);
      for (const edge of [-hd + 0.22, hd - 0.22])
        this.block(
          this.stone,
          wall,
          [middle - 0.52, middle + 0.52],
          [edge - 0.22, edge + 0.22],
          height,
          height + 0.9,
          stone,
        );
    }
    const bays = Math.max(1, Math.round(hw / 2.6));
    for (let k = 1; k < bays; k++) {
      const at = lerp(-hw, hw, k / bays);
      this.block(this.stone, wall, [at - 0.45, at + 0.45], [-hd - 0.34, hd + 0.34], -1, 3.2, trim);
      this.block(this.stone, wall, [at - 0.36, at + 0.36], [-hd - 0.22, hd + 0.22], 3.2, height - 0.9, trim);
    }
    for (let k = 0; k < bays; k++) if (k % 2 === 0 && hw > 4) this.hang(wall, lerp(-hw, hw, (k + 0.5) / bays), side);
  }

  /** On both faces. */
  private hang(wall: FieldWall, along: number, side: Side): void {
    const { rot, hd, height } = wall;
    for (const out of [-hd - 0.3, hd + 0.3]) {
      const x = wall.x + along * Math.cos(rot) + out * Math.sin(rot);
      const z = wall.z - along * Math.sin(rot) + out * Math.cos(rot);
      const alongX = Math.abs(Math.cos(rot)) > 0.7;
      this.banners[side].push({ x, y: height - 0.7, z, width: 1.9, height: 3.9, flying: false, alongX });
      this.block(this.plain, { x, z, rot }, [-1.15, 1.15], [-0.05, 0.05], height - 0.76, height - 0.6, GOLD);
    }
  }

  /** Column by column, each as high as time has left it. */
  private ruin(wall: FieldWall): void {
    const { x, z, rot, hw, hd, height } = wall;
    const columns = Math.max(2, Math.round(hw / 0.55));
    let before = height * 0.8;
    for (let k = 0; k < columns; k++) {
      const [from, to] = [lerp(-hw, hw, k / columns), lerp(-hw, hw, (k + 1) / columns)];
      const middle = (from + to) / 2;
      const at = { x: x + middle * Math.cos(rot), z: z - middle * Math.sin(rot) };
      const ground = bgFieldHeightLocal(at.x, at.z);
      const toEnd = Math.min(1, (hw - Math.abs(middle) + 0.4) / 2.2);
      const own = height * lerp(0.72, 1.08, roll(at.x, at.z, 1)) * lerp(0.62, 1, toEnd);
      const top = ground + Math.max(2.3, Math.round(lerp(before, own, 0.7) / 0.62) * 0.62);
      before = own;
      this.block(this.stone, wall, [from, to], [-hd, hd], ground - 1.5, top, RUIN);
      const foot = 0.1 + 0.1 * roll(at.z, at.x, 2);
      this.block(this.stone, wall, [from, to], [-hd - foot, hd + foot], ground - 1.5, ground + 0.75, RUIN_TRIM);
      if (roll(at.x, at.z, 3) < 0.4)
        this.block(this.stone, wall, [from + 0.1, to - 0.1], [-hd + 0.15, hd - 0.1], top, top + 0.31, RUIN_TRIM);
    }
    this.fallen(wall, Math.ceil(hw * 1.1));
  }

  /** Stones at the foot of a wall: low enough to walk over. */
  private fallen(wall: FieldWall, count: number): void {
    const { x, z, rot, hw, hd } = wall;
    for (let k = 0; k < count; k++) {
      const draw = (salt: number) => roll(x + k, z - k, 10 + salt);
      const along = lerp(-hw - 0.8, hw + 0.8, draw(1));
      const across = (draw(2) < 0.5 ? -1 : 1) * (hd + 0.25 + 1.5 * draw(3) ** 2);
      const at = {
        x: x + along * Math.cos(rot) + across * Math.sin(rot),
        z: z - along * Math.sin(rot) + across * Math.cos(rot),
      };
      const half = 0.16 + 0.26 * draw(4);
      const stone = this.stone.block({ x0: -half * 1.4, x1: half * 1.4, z0: -half, z1: half }, -half, half * 0.9, RUIN);
      stone
        .rotateX(0.7 * (draw(5) - 0.5))
        .rotateY(6.3 * draw(6))
        .translate(at.x, bgFieldHeightLocal(at.x, at.z) + 0.05, at.z);
    }
  }

  private drystone(wall: FieldWall): void {
    const { x, z, rot, hw, hd, height } = wall;
    for (const [course, thick] of [0.4, 0.37, 0.33].entries()) {
      const stones = Math.max(2, Math.round(hw / (0.25 + 0.04 * course)));
      for (let k = 0; k < stones; k++) {
        const middle = lerp(-hw, hw, (k + 0.5 * (course % 2) + 0.25) / stones);
        const at = { x: x + middle * Math.cos(rot), z: z - middle * Math.sin(rot) };
        const draw = (salt: number) => roll(at.x, at.z, 20 + salt + course);
        if (course === 2 && draw(9) < 0.16) continue;
        const half = (hw / stones) * (0.9 + 0.2 * draw(1));
        const depth = hd * (1.02 - 0.12 * course) + 0.06 * draw(2);
        const foot = bgFieldHeightLocal(at.x, at.z) + (course * height) / 3 - (course ? 0 : 0.35);
        const stone = this.plain.block(
          { x0: -half, x1: half, z0: -depth, z1: depth },
          0,
          thick + (course ? 0 : 0.35),
          FIELDSTONE[Math.floor(FIELDSTONE.length * draw(3))],
        );
        stone
          .rotateZ(0.16 * (draw(4) - 0.5))
          .rotateY(rot + 0.26 * (draw(5) - 0.5))
          .translate(at.x, foot, at.z);
      }
    }
  }

  private drum(
    pile: Pile,
    { x, z }: Point,
    top: number,
    radius: number,
    bottom: number,
    hex: number,
    foot = radius,
  ): void {
    pile.add(new CylinderGeometry(radius, foot, top - bottom, 16).translate(x, (top + bottom) / 2, z), hex);
  }

  private tower(post: FieldPost): void {
    const side = sideOf(post);
    const { x, z, r, height } = post;
    const [stone, trim] = [STONE[side], TRIM[side]];
    this.drum(this.stone, post, height, r - 0.1, -2, stone);
    this.drum(this.stone, post, 1.6, r, -2, trim, r + 0.35);
    this.drum(this.stone, post, height - 1, r + 0.3, height - 1.8, trim, r - 0.1);
    this.drum(this.stone, post, height, r + 0.3, height - 1, stone);
    const merlons = 9;
    for (let k = 0; k < merlons; k++) {
      const turn = (2 * Math.PI * k) / merlons;
      this.stone
        .block({ x0: -0.5, x1: 0.5, z0: r - 0.12, z1: r + 0.32 }, height, height + 1, stone)
        .rotateY(turn)
        .translate(x, 0, z);
    }
    // Courses of shingles, each lapping the one below.
    const [eaves, rise, laps] = [r + 0.1, 1.55 * r, 5];
    for (let lap = 0; lap < laps; lap++) {
      const widthAt = (step: number) => eaves * (1 - step / laps) ** 1.15;
      const foot = height + 0.9 + (rise * lap) / laps;
      this.drum(this.plain, post, foot + (1.1 * rise) / laps, 0.86 * widthAt(lap + 1), foot, ROOF[side], widthAt(lap));
    }
    const tip = height + 0.9 + rise;
    this.drum(this.plain, post, tip + 2, 0.06, tip - 0.3, IRON);
    this.plain.add(new OctahedronGeometry(0.24).translate(x, tip + 0.15, z), GOLD);
    this.banners[side].push({ x, y: tip + 1.95, z, width: 2.6, height: 1, flying: true, alongX: true });
  }

  private column(post: FieldPost): void {
    const { x, z, r, height } = post;
    const ground = bgFieldHeightLocal(x, z);
    this.stone.block({ x0: x - r, x1: x + r, z0: z - r, z1: z + r }, ground - 1, ground + 0.35, RUIN_TRIM);
    this.drum(this.stone, post, ground + height, r * 0.72, ground + 0.3, RUIN, r * 0.8);
    const drums = Math.floor(height / 1.1);
    for (let k = 1; k <= drums; k++)
      this.drum(this.stone, post, ground + 1.1 * k + 0.05, r * 0.83, ground + 1.1 * k - 0.05, RUIN_TRIM);
    if (height > 4)
      this.stone.block(
        { x0: x - r, x1: x + r, z0: z - r, z1: z + r },
        ground + height,
        ground + height + 0.4,
        RUIN_TRIM,
      );
    // What has broken off lies beside it.
    else
      for (const [k, out] of [1.5, 2.6].entries())
        this.stone.add(
          new CylinderGeometry(r * 0.7, r * 0.72, 0.9, 12)
            .rotateZ(Math.PI / 2)
            .rotateY(0.6 + 0.3 * k)
            .translate(x + out, ground + 0.12, z + 0.5 * k),
          RUIN,
        );
  }

  private flagpole(post: FieldPost): void {
    const side = sideOf(post);
    const { x, z, height } = post;
    this.drum(this.stone, post, 0.5, 0.8, -1, TRIM[side], 1);
    this.drum(this.plain, post, height, 0.09, 0, WOOD, 0.13);
    this.plain.add(new OctahedronGeometry(0.28).translate(x, height + 0.2, z), GOLD);
    this.plain.block({ x0: x - 1.9, x1: x + 1.9, z0: z - 0.06, z1: z + 0.06 }, height - 0.9, height - 0.76, WOOD);
    this.banners[side].push({ x, y: height - 0.9, z, width: 3.4, height: 5.6, flying: false, alongX: true });
  }

  /** What the flag stands on when it is at home. */
  private stand(at: Point): void {
    const side = sideOf(at);
    this.drum(this.plain, at, 0.12, 1.9, -1, TRIM[side], 2.1);
    this.drum(this.plain, at, 0.18, 1.5, 0, STONE[side]);
    this.drum(this.plain, at, 0.22, 1.15, 0, ROOF[side]);
    this.drum(this.plain, at, 0.28, 0.8, 0, STONE[side]);
  }

  /** Wedge-shaped stones along half an ellipse, and the wall above them. */
  private arch(
    wall: Pick<FieldWall, 'x' | 'z' | 'rot'>,
    { half, spring, rise, top, depth, worn = false }: ArchShape,
    stone: number,
    trim: number,
  ): void {
    const slices = 24;
    for (let k = 0; k < slices; k++) {
      const [from, to] = [lerp(-half, half, k / slices), lerp(-half, half, (k + 1) / slices)];
      const nearer = Math.min(Math.abs(from), Math.abs(to)) / half;
      const over = worn ? 0.62 * Math.round(2 * roll(Math.floor(k / 3), wall.z, 40)) : 0;
      const under = spring + (rise + 0.12) * Math.sqrt(1 - nearer * nearer);
      this.block(this.stone, wall, [from, to], [-depth, depth], under, top + over, stone);
    }
    const wedges = 15;
    for (let k = 0; k < wedges; k++) {
      const turn = lerp(-Math.PI / 2, Math.PI / 2, (k + 0.5) / wedges);
      const [x, y] = [half * Math.sin(turn), spring + rise * Math.cos(turn)];
      const lean = Math.atan2(Math.sin(turn) / half, Math.cos(turn) / rise);
      const width = (0.54 * Math.PI * Math.hypot(half * Math.cos(turn), rise * Math.sin(turn))) / wedges;
      const proud = depth + (k === (wedges - 1) / 2 ? 0.3 : 0.14);
      const wedge = this.plain.block({ x0: -width, x1: width, z0: -proud, z1: proud }, -0.08, 0.6, trim);
      wedge.rotateZ(-lean).translate(x, y, 0).rotateY(wall.rot).translate(wall.x, 0, wall.z);
    }
  }

  /** Piers, an arch between them, and a portcullis drawn up. */
  private gatehouse(gate: Point): void {
    const side = sideOf(gate);
    const wall = { ...gate, rot: 0 };
    const half = BG_GATE_WIDTH / 2;
    const [stone, trim] = [STONE[side], TRIM[side]];
    const top = 9.4;
    for (const flank of [-1, 1]) {
      const middle = flank * (half + 1.15);
      this.block(this.stone, wall, [middle - 1.15, middle + 1.15], [-1.3, 1.3], -2, top, stone);
      this.block(this.stone, wall, [middle - 1.15, middle + 1.3], [-1.42, 1.42], -2, 1.3, trim);
      for (const out of [-1.45, 1.45])
        this.banners[side].push({
          x: gate.x + middle,
          y: top - 1.3,
          z: gate.z + out,
          width: 1.5,
          height: 4.4,
          flying: false,
          alongX: true,
        });
    }
    this.arch(wall, { half, spring: 4.2, rise: 2.3, top, depth: 1.1 }, stone, trim);
    this.block(this.stone, wall, [-half - 2.4, half + 2.4], [-1.5, 1.5], top, top + 0.35, trim);
    for (let k = 0; k < 8; k++) {
      const at = lerp(-half - 1.9, half + 1.9, k / 7);
      for (const edge of [-1.2, 1.2])
        this.block(this.stone, wall, [at - 0.5, at + 0.5], [edge - 0.25, edge + 0.25], top + 0.35, top + 1.3, stone);
    }
    for (let k = 0; k <= 14; k++) {
      const at = lerp(-half + 0.3, half - 0.3, k / 14);
      const under = 4.2 + 2.3 * Math.sqrt(1 - (at / half) ** 2);
      this.block(this.plain, wall, [at - 0.05, at + 0.05], [-0.05, 0.05], under - 0.7, under + 0.4, IRON);
    }
  }

  /** One arch of the long wall still stands. */
  private fieldArch(gap: Point): void {
    const wall = { ...gap, rot: 0 };
    const ground = bgFieldHeightLocal(gap.x, gap.z);
    const half = 4;
    this.arch(
      wall,
      { half, spring: ground + 4, rise: 2.1, top: ground + 7.4, depth: 0.7, worn: true },
      RUIN,
      RUIN_TRIM,
    );
    for (const flank of [-1, 1]) {
      const middle = flank * (half + 0.7);
      this.block(this.stone, wall, [middle - 0.7, middle + 0.7], [-0.95, 0.95], ground - 1.5, ground + 7.2, RUIN);
      this.block(this.stone, wall, [middle - 0.85, middle + 0.85], [-1.1, 1.1], ground - 1.5, ground + 0.8, RUIN_TRIM);
    }
  }
}

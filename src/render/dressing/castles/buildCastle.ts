// A castle's stone, drawn from the very lists that one walks on and bumps into. What is added for the eye stands out
// from a wall by less than a body's radius, or hangs overhead.

import { ConeGeometry, CylinderGeometry, Group, OctahedronGeometry } from 'three';
import {
  BRAZIER_RADIUS,
  braziersOf,
  gateTurretsOf,
  parapetRect,
  parapetsOf,
  stairsOf,
} from '../../../game/content/castles/castles';
import {
  type Castle,
  type KeepGate,
  type KeepRamp,
  type KeepRect,
  type KeepTower,
  type KeepWall,
  PARAPET,
  piecesOf,
  rampHeightAt,
  rectAlong,
  towerRect,
  type WallWalkLine,
  wallRects,
} from '../../../game/content/castles/keep';
import type { Point, Pos } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { lerp } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { lightSite, registerLightAnchors } from '../../look/nightLights';
import { buildPlumes, createFlameMaterial, flameGeometry, plumeLooks } from '../flames';
import { withConstant } from '../merging/geometry';
import { patchSightHole } from '../merging/sightHole';
import { nightLooks } from '../nightLooks';
import { propGlowMaterial } from '../propAssets';
import { createDressingMaterial, DAY_GLOW } from '../town/townMaterials';
import { instanceMatrices, placementMatrix, type ZoneFeature } from '../zoneFeature';
import { type Banner, buildBanners } from './banners';
import { ARCH_HOLE, createStoneMaterial, Pile } from './stonework';

/** sRGB. */
export interface CastleLook {
  stone: number;
  /** Plinths, copings, arches. */
  trim: number;
  /** A factor on the stone near the ground. */
  stain: number;
  roof: number;
  cloth: number;
  emblem: number;
}

const IRON = 0x2c2a2a;
const GOLD = 0xd0a040;
const PANE = 0xffb25a;
/** Yards. */
const FOOTING = 4;
const RISER = 0.27;
const MERLON = { pitch: 2.1, share: 0.58, sill: 0.8 };
const TORCH_HEIGHT = 2.7;
const SEEN_FROM = 460;

/** A point beside a wall: so far along it, and so far out from its outer face. Below `-th` it lies inside. */
function outside({ axis, line, outward, th }: KeepWall, along: number, out: number): Point {
  const across = line + outward * (th / 2 + out);
  return axis === 'x' ? { x: along, z: across } : { x: across, z: along };
}

const onFace = ({ axis, line, outward, th }: KeepWall, stretch: KeepGate, from: number, to: number): KeepRect =>
  rectAlong(axis, stretch, line + outward * (th / 2 + from), line + outward * (th / 2 + to));
const about = (middle: number, half: number): KeepGate => ({ a0: middle - half, a1: middle + half });
const square = ({ x, z }: Point, hw: number): KeepRect => ({ x0: x - hw, x1: x + hw, z0: z - hw, z1: z + hw });

/** The middles of equal parts, each as near to `pitch` long as may be. */
function spaced({ a0, a1 }: KeepGate, pitch: number): number[] {
  const parts = Math.max(1, Math.round((a1 - a0) / pitch));
  return Array.from({ length: parts }, (_, part) => lerp(a0, a1, (part + 0.5) / parts));
}

class Masons {
  readonly stone = new Pile();
  readonly plain = new Pile();
  readonly panes = new Pile();
  readonly banners: Banner[] = [];
  readonly fires: (Pos & { s: number })[] = [];
  private readonly ground: number;

  constructor(
    private readonly castle: Castle,
    private readonly look: CastleLook,
  ) {
    this.ground = castle.layout.pad.h;
  }

  *work(): Steps {
    const { castle } = this;
    for (const [index, wall] of castle.walls.entries()) yield this.wall(wall, index);
    for (const tower of castle.towers) yield this.tower(tower);
    for (const stair of stairsOf(castle)) yield this.stair(stair);
    for (const line of parapetsOf(castle)) yield this.parapet(line);
    for (const turret of gateTurretsOf(castle))
      this.turret(turret, turret.r, this.ground - 1, turret.hAbs + 2.2 * turret.r);
    for (const brazier of braziersOf(castle)) this.brazier(brazier);
    for (const { x, z, hw, hd, top } of castle.steps ?? [])
      this.mass({ x0: x - hw, x1: x + hw, z0: z - hd, z1: z + hd }, top);
    if (castle.court?.h) this.mass(castle.court, castle.court.h - 0.01);
  }

  /** A block with a plinth below and a coping on top. */
  private mass(rect: KeepRect, top: number): void {
    const { stone, ground, look } = this;
    stone.block(rect, ground - FOOTING, top, look.stone);
    stone.block(rect, ground - FOOTING, Math.min(ground + 1.2, top - 0.7), look.trim, 0.16);
    stone.block(rect, top - 0.42, top - 0.06, look.trim, 0.14);
  }

  /** Where two walls cross, the later one lies a hair lower, or their walks would flicker. */
  private wall(wall: KeepWall, index: number): void {
    const { layout } = this.castle;
    for (const rect of wallRects(wall)) this.mass(rect, wall.hAbs - 0.004 * (index + 1));
    const isCurtain = wall.th === layout.wallTh;
    const inset = isCurtain ? layout.towerHw + wall.th / 2 : 0;
    const gatehouses = wall.gates.map(({ a0, a1 }) => ({ a0: a0 - 1.2 * wall.th, a1: a1 + 1.2 * wall.th }));
    for (const stretch of piecesOf({ a0: wall.a0 + inset, a1: wall.a1 - inset }, gatehouses)) {
      if (stretch.a1 - stretch.a0 < 3) continue;
      if (isCurtain) this.bays(wall, stretch);
      else this.lowWall(wall, stretch);
    }
    for (const gate of wall.gates) {
      if (gate.breach) this.breach(wall, gate);
      else this.gateway(wall, gate);
    }
  }

  /** Buttress by buttress, with a banner or an arrow slit between. */
  private bays(wall: KeepWall, stretch: KeepGate): void {
    const { stone, ground, look } = this;
    const middles = spaced(stretch, this.castle.layout.module);
    const half = (stretch.a1 - stretch.a0) / middles.length / 2;
    for (const [bay, middle] of middles.entries()) {
      if (bay > 0) {
        stone.block(onFace(wall, about(middle - half, 0.55), 0, 0.28), ground, wall.hAbs - 0.5, look.trim);
        stone.block(onFace(wall, about(middle - half, 0.7), 0, 0.45), ground - 1, ground + 2.9, look.trim);
      }
      const behindSteps = this.castle.steps?.some(
        ({ x, z }) => wall.axis === 'x' && Math.hypot(x - middle, z - wall.line) < 6,
      );
      if (bay % 2 === 1 && !behindSteps) this.hang(wall, middle, 0.12, wall.hAbs - 1.1, 1.9, 4);
      else this.panes.block(onFace(wall, about(middle, 0.14), 0, 0.04), wall.hAbs - 3.3, wall.hAbs - 1.9, PANE);
      if (bay % 3 === 1) this.torch(outside(wall, middle, -wall.th - 0.3), wall);
    }
    for (const middle of spaced(stretch, 1.05))
      stone.block(onFace(wall, about(middle, 0.2), 0, 0.3), wall.hAbs - 0.95, wall.hAbs - 0.4, look.trim);
  }

  private lowWall(wall: KeepWall, stretch: KeepGate): void {
    for (const middle of spaced(stretch, 4.5))
      this.stone.block(
        onFace(wall, about(middle, 0.45), -wall.th - 0.25, 0.25),
        this.ground,
        wall.hAbs - 0.5,
        this.look.trim,
      );
  }

  /** The arch is a thin screen on the outer face, so that from above one sees that the walk ends here. */
  private gateway(wall: KeepWall, gate: KeepGate): void {
    const { stone, plain, ground, look } = this;
    const middle = (gate.a0 + gate.a1) / 2;
    const half = (gate.a1 - gate.a0) / 2;
    const crown = ground + Math.max(3.9, Math.min(wall.hAbs - ground - 1.4, 2.6 + 1.25 * half));
    const top = Math.max(wall.hAbs + 0.9, crown + 0.9);
    const screen = (stretch: KeepGate, out = 0) => onFace(wall, stretch, -PARAPET.thickness - out, 0.1 + out);
    for (const along of spaced(gate, 0.3)) {
      const underside = crown - half * (1 - Math.sqrt(1 - ((along - middle) / half) ** 2));
      const slice = about(along, half / spaced(gate, 0.3).length);
      stone.block(screen(slice), underside + 0.5, top, look.stone);
      plain.block(screen(slice, 0.1), underside, underside + 0.55, look.trim);
    }
    stone.block(screen(about(middle, half + 0.5), 0.12), top, top + 0.3, look.trim);
    for (const jamb of [gate.a0 - 0.27, gate.a1 + 0.27]) {
      stone.block(screen(about(jamb, 0.28), 0.1), ground, top, look.trim);
      this.torch(
        outside(wall, jamb + Math.sign(jamb - middle) * 0.3, wall.th > 2 && half > 1.5 ? -wall.th - 0.3 : 0.4),
        wall,
      );
    }
    for (const along of spaced(about(middle, half + 0.5), 1.5))
      stone.block(screen(about(along, 0.42)), top + 0.3, top + 1, look.stone);
    if (half < 1.5) return;
    // A portcullis, drawn up.
    for (const bar of spaced(gate, 0.5))
      plain.block(onFace(wall, about(bar, 0.05), -0.4, -0.3), crown - 1.1, top - 0.3, IRON);
    plain.block(onFace(wall, gate, -0.42, -0.28), crown - 0.7, crown - 0.58, IRON);
    const { x, z } = outside(wall, middle, 0.2);
    const shield = new OctahedronGeometry(0.62).scale(
      wall.axis === 'x' ? 0.8 : 0.25,
      1,
      wall.axis === 'x' ? 0.25 : 0.8,
    );
    plain.add(shield.translate(x, (crown + top) / 2 + 0.35, z), look.emblem);
  }

  /** Broken ends, and what fell from them: low enough to walk over. */
  private breach(wall: KeepWall, gate: KeepGate): void {
    const { stone, ground, look } = this;
    for (let n = 0; n < 46; n++) {
      const roll = (salt: number) => hash01(n, gate.a0, 4400 + salt);
      const end = n % 2 ? gate.a0 : gate.a1;
      const y = lerp(ground, wall.hAbs - 0.8, roll(1));
      const out = -wall.th * (0.15 + 0.7 * roll(2));
      stone.block(onFace(wall, about(end, 0.15 + 0.3 * roll(3)), out - 0.45, out + 0.45), y, y + 0.62, look.stone);
      const { x, z } = outside(wall, lerp(gate.a0 - 2, gate.a1 + 2, roll(4)), lerp(-wall.th - 4, 2.5, roll(5)));
      const rubble = stone.block(
        square({ x: 0, z: 0 }, 0.2 + 0.3 * roll(6)),
        -0.3,
        0.22,
        n % 3 ? look.stone : look.trim,
      );
      rubble
        .rotateX(0.4 * roll(7))
        .rotateY(6 * roll(8))
        .translate(x, ground, z);
    }
  }

  private tower(tower: KeepTower): void {
    const { stone, ground, look, castle } = this;
    const { x, z, hw, hAbs, tall } = tower;
    this.mass(towerRect(tower), hAbs);
    const away = { x: x === castle.layout.wx0 ? -1 : 1, z: z === castle.layout.wz0 ? -1 : 1 };
    for (const axis of ['x', 'z'] as const) {
      const middle = tower[axis];
      const across = axis === 'x' ? 'z' : 'x';
      const face: KeepWall = {
        axis,
        line: tower[across],
        th: 2 * hw,
        outward: away[across] as 1 | -1,
        hAbs,
        gates: [],
        ...about(middle, hw),
      };
      for (const along of spaced(face, 1))
        stone.block(onFace(face, about(along, 0.2), 0, 0.32), hAbs - 1, hAbs - 0.4, look.trim);
      for (const side of [-1, 1]) {
        stone.block(onFace(face, about(middle + side * (hw - 0.35), 0.5), -0.5, 0.15), ground, hAbs - 0.45, look.trim);
        this.panes.block(onFace(face, about(middle + side * 1.3, 0.16), 0, 0.04), ground + 3.2, ground + 4.7, PANE);
      }
      if (tall) this.hang(face, middle, 0.2, hAbs - 1.1, 2.6, hAbs - ground - 6.2);
    }
    // Corbelled out beyond the corners, so that all of the top stays free to walk on.
    for (const side of tall ? [away, { ...away, x: -away.x }, { ...away, z: -away.z }] : [away]) {
      const corner = { x: x + side.x * (hw + 0.45), z: z + side.z * (hw + 0.45) };
      this.turret(corner, 1.3, hAbs - 1, hAbs + (side === away ? 3.8 : 2.6));
      stone.add(new ConeGeometry(1.3, 2.2, 12).rotateX(Math.PI).translate(corner.x, hAbs - 2.1, corner.z), look.trim);
    }
  }

  private turret({ x, z }: Point, radius: number, bottom: number, top: number): void {
    const { stone, plain, look } = this;
    const drum = (r: number, from: number, to: number, foot = r) =>
      new CylinderGeometry(r, foot, to - from, 12).translate(x, (from + to) / 2, z);
    stone.add(drum(radius, bottom, top), look.stone);
    stone.add(drum(radius + 0.22, top - 0.7, top, radius), look.trim);
    if (bottom < this.ground) stone.add(drum(radius + 0.05, bottom, this.ground + 1.6, radius + 0.35), look.trim);
    for (const [hw, hd] of [
      [0.15, radius + 0.02],
      [radius + 0.02, 0.15],
    ])
      this.panes.block({ x0: x - hw, x1: x + hw, z0: z - hd, z1: z + hd }, top - 2, top - 1.05, PANE);
    // Courses of shingles, each lapping the one below.
    const [eaves, height, laps] = [radius + 0.55, 2.7 * radius, 5];
    for (let lap = 0; lap < laps; lap++) {
      const widthAt = (step: number) => eaves * (1 - step / laps) ** 1.25;
      plain.add(
        drum(0.85 * widthAt(lap + 1), top + (height * lap) / laps, top + (height * (lap + 1.08)) / laps, widthAt(lap)),
        look.roof,
      );
    }
    const tip = top + height;
    plain.add(drum(0.05, tip, tip + 1.7), IRON);
    plain.add(new OctahedronGeometry(0.2).translate(x, tip + 0.1, z), GOLD);
    this.banners.push({ x, y: tip + 1.65, z, width: 2.2, height: 0.8, flying: true, alongX: true });
  }

  /** The middle of each tread lies on the slope that feet follow. */
  private stair(ramp: KeepRamp): void {
    const { axis, a0, a1, b0, b1, h0, h1 } = ramp;
    const treads = Math.max(1, Math.round(Math.abs(h1 - h0) / RISER));
    for (let tread = 0; tread < treads; tread++) {
      const stretch = { a0: lerp(a0, a1, tread / treads), a1: lerp(a0, a1, (tread + 1) / treads) };
      const top = rampHeightAt(ramp, (stretch.a0 + stretch.a1) / 2) + 0.004;
      const rect = rectAlong(axis, stretch, b0 + 0.01, b1 - 0.01);
      this.stone.block(rect, this.ground - 1, top - 0.16, this.look.stone);
      this.stone.block(rect, top - 0.16, top, this.look.trim, 0.05);
    }
  }

  private parapet(line: WallWalkLine): void {
    const { stone, look } = this;
    const middles = spaced(line, MERLON.pitch);
    const half = (line.a1 - line.a0) / middles.length / 2;
    for (const middle of middles) {
      const top = line.top + ((line.rise ?? 0) * (middle - line.a0)) / (line.a1 - line.a0);
      const walk = top - PARAPET.height;
      const merlon = parapetRect(line, about(middle, MERLON.share * half));
      // A hair thicker than the wall below, and thicker one way than the other where two meet in a corner.
      const proud = line.axis === 'x' ? 0.02 : 0.03;
      const sill = rectAlong(line.axis, about(middle, half), line.line - 0.3 - proud, line.line + 0.3 + proud);
      stone.block(sill, walk - (line.rise ? 1.2 : 0.05), walk + MERLON.sill + proud, look.stone);
      stone.block(merlon, walk + MERLON.sill, top - 0.16, look.stone, proud);
      stone.block(merlon, top - 0.16, top + proud, look.trim, 0.09);
    }
  }

  private brazier({ x, y, z }: Pos): void {
    this.stone.add(new CylinderGeometry(0.32, 0.48, 0.9, 8).translate(x, y + 0.45, z), this.look.trim);
    this.plain.add(new CylinderGeometry(BRAZIER_RADIUS + 0.1, 0.28, 0.45, 8).translate(x, y + 1.1, z), IRON);
    this.fires.push({ x, y: y + 1.25, z, s: 1.5 });
  }

  /** None where a stair or a terrace would bury it. */
  private torch({ x, z }: Point, wall: KeepWall): void {
    const near = stairsOf(this.castle).map((stair) => rectAlong(stair.axis, stair, stair.b0, stair.b1));
    if (near.some(({ x0, x1, z0, z1 }) => x > x0 - 1 && x < x1 + 1 && z > z0 - 1 && z < z1 + 1)) return;
    const y = Math.min(this.ground + TORCH_HEIGHT, wall.hAbs - 0.6);
    this.plain.add(new CylinderGeometry(0.22, 0.05, 0.7, 6).translate(x, y - 0.3, z), IRON);
    this.plain.block(square({ x, z }, 0.3), y - 0.5, y - 0.44, IRON);
    this.fires.push({ x, y, z, s: 0.7 });
  }

  private hang(wall: KeepWall, along: number, out: number, y: number, width: number, height: number): void {
    this.plain.block(onFace(wall, about(along, width / 2 + 0.2), out - 0.06, out + 0.12), y - 0.05, y + 0.1, GOLD);
    this.banners.push({
      ...outside(wall, along, out + 0.08),
      y,
      width,
      height,
      flying: false,
      alongX: wall.axis === 'x',
    });
  }
}

/** `furnish` adds what one castle has of its own. */
export function* buildCastle(
  name: string,
  castle: Castle,
  look: CastleLook,
  furnish?: (stone: Pile, plain: Pile) => Steps,
): Steps<ZoneFeature> {
  const masons = new Masons(castle, look);
  yield* masons.work();
  const { stone, plain, panes, banners, fires } = masons;
  if (furnish) yield* furnish(stone, plain);
  const flame = { geometry: flameGeometry(), material: createFlameMaterial() };
  const flames = instanceMatrices(
    flame,
    fires.map((fire) => placementMatrix({ ...fire, rot: fire.x })),
  );
  const group = Object.assign(new Group(), { name }).add(
    ...(yield* stone.cast(createStoneMaterial(castle.layout.pad.h, look.stain))),
    ...(yield* plain.cast(patchSightHole(createDressingMaterial('castle-fittings'), ARCH_HOLE))),
    ...(yield* panes.cast(propGlowMaterial(), (geometry) => withConstant(geometry, DAY_GLOW, 0))),
    buildBanners(banners, look.cloth, look.emblem),
    flames,
    buildPlumes(fires, plumeLooks.sparks),
  );
  registerLightAnchors(
    name,
    fires.map(({ x, y, z }) => lightSite(x, y + 1.2, z, nightLooks.fire)),
  );
  return { group, flames: [flames], drawDistance: SEEN_FROM };
}

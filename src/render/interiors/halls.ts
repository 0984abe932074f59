// The shell of a hall: floor, walls, stubs, pillars and dais, from the very numbers that stop the player.

import { Color } from 'three';
import { type Box, DAIS, type HallLayout } from '../../game/content/instances/rooms';
import { angleToward, type Point, wrapAngle } from '../../game/content/shared/geometry';
import { bannerKind, drawAt, floorKind, floorQuadKind, isArena, wallKind } from './dressings';
import { MASONRY } from './stonework';
import type { Works } from './works';

/** Of one large floor tile. */
export const CELL = 4;
/** Of walls, over the size that they are drawn in. */
export const WALL_SCALE = 2;
/** From a wall's middle to its face. */
export const WALL_FACE = 0.82; // yards
const WALL_PIECE = 8; // yards, about
/** Yards from the middle of a hall. */
const WELL_SEEN = 74;
const QUARTER = Math.PI / 2;

export function insideOf(outline: readonly Point[], x: number, z: number): boolean {
  let inside = false;
  for (const [k, a] of outline.entries()) {
    const b = outline[(k + 1) % outline.length];
    if (a.z > z !== b.z > z && x < a.x + ((b.x - a.x) * (z - a.z)) / (b.z - a.z)) inside = !inside;
  }
  return inside;
}

/** All over, or beside a floor of the hall's own, so many yards from the middle. */
export function placeFloor(
  { cast, dressing, floorTint, face }: Works,
  layout: HallLayout,
  from = face?.flagsFrom ?? 0,
): void {
  const { zMin, zMax, wallX, floorHalfX = wallX - 1, shellPolygon: outline } = layout;
  const hasOwnFloor = (x: number, z: number) => from > 0 && (Math.abs(x) < from || z < zMin || z > zMax);
  const covered = (x: number, z: number) => (!outline || insideOf(outline, x, z)) && !hasOwnFloor(x, z);
  const within = outline || layout.floorHalfX ? undefined : { halfX: wallX, zMin, zMax };
  const finish = { tint: floorTint, shell: true, within };
  for (let z = zMin - 2, row = 0; z <= zMax + 2; z += CELL, row++) {
    for (let x = -floorHalfX, column = 0; x <= floorHalfX; x += CELL, column++) {
      if (!covered(x, z)) continue;
      // Far out in the dark of the widest halls one flag does for four.
      if (Math.abs(x - (column % 2) * CELL + CELL / 2) > WELL_SEEN) {
        if (row % 2 || column % 2) continue;
        const turn = Math.floor(drawAt(z, x) * 4) * QUARTER;
        cast.add('floor_tile_large', x + CELL / 2, 0, z + CELL / 2, turn, [2, 1, 2], finish);
        continue;
      }
      const kind = floorKind(dressing, drawAt(x * 1.31, z));
      if (kind === 'grate' && Math.abs(x) >= 4) {
        for (const dz of [-1, 1]) if (covered(x, z + dz)) cast.add('floor_tile_grate', x, 0, z + dz, 0, 1, finish);
      } else if (kind === 'quad') {
        for (const dx of [-1, 1])
          for (const dz of [-1, 1]) {
            if (!covered(x + dx, z + dz)) continue;
            const turn = Math.floor(drawAt(z + dz, x + dx) * 4) * QUARTER;
            cast.add(floorQuadKind(dressing, drawAt(x + dx, z + dz)), x + dx, 0, z + dz, turn, 1, finish);
          }
      } else {
        const turn = Math.floor(drawAt(z, x) * 4) * QUARTER;
        cast.add(kind === 'grate' ? 'floor_tile_large' : kind, x, 0, z, turn, 1, finish);
      }
    }
  }
}

interface Run {
  from: Point;
  to: Point;
}

/** Equal pieces of about eight yards, that look to the left of the way from one end to the other. */
export function piecesOf({ from, to }: Run, longest = WALL_PIECE): (Point & { yaw: number; length: number })[] {
  const whole = Math.hypot(to.x - from.x, to.z - from.z);
  const count = Math.max(1, Math.round(whole / longest));
  const yaw = Math.atan2(-(to.z - from.z), to.x - from.x);
  return Array.from({ length: count }, (_, k) => {
    const share = (k + 0.5) / count;
    return {
      x: from.x + (to.x - from.x) * share,
      z: from.z + (to.z - from.z) * share,
      yaw,
      length: whole / count,
    };
  });
}

/** Whichever way the outline runs, walls that follow this one look inward. */
export function inwardOutline(outline: readonly Point[]): readonly Point[] {
  const area = outline.reduce((sum, a, k) => {
    const b = outline[(k + 1) % outline.length];
    return sum + a.x * b.z - b.x * a.z;
  }, 0);
  return area > 0 ? outline : [...outline].reverse();
}

type WallPiece = ReturnType<typeof piecesOf>[number];

/** Of all walls round an outline. Where a corner juts into the hall two faces would part: each runs on to the other. */
export function wallPiecesOf(shell: readonly Point[]): WallPiece[] {
  const outline = inwardOutline(shell);
  const corner = (k: number): Point => outline[(k + outline.length) % outline.length];
  const heading = (k: number): number => angleToward(corner(k), corner(k + 1));
  const runOn = (k: number): number => WALL_FACE * Math.max(0, Math.tan(wrapAngle(heading(k) - heading(k - 1)) / 2));
  return outline.flatMap((_, k) => {
    const [alongX, alongZ] = [Math.sin(heading(k)), Math.cos(heading(k))];
    const past = ({ x, z }: Point, yards: number): Point => ({ x: x + yards * alongX, z: z + yards * alongZ });
    return piecesOf({ from: past(corner(k), -runOn(k)), to: past(corner(k + 1), runOn(k + 1)) });
  });
}

const wallHeight = ({ face }: Works): number => face?.wallHeight ?? WALL_SCALE;

function raiseWall(works: Works, { x, z, yaw, length }: WallPiece, kind: string): void {
  const finish = { tint: works.wallTint, shell: true, seenFrom: 'front' } as const;
  works.cast.add(kind, x, 0, z, yaw, [length / CELL, wallHeight(works), WALL_SCALE], finish);
}

/** Every third piece of a wall has a banner, in a crypt every fourth; windows have none. */
export function hasBanner({ variant, dressing }: Works, count: number, kind: string): boolean {
  const every = variant === 'crypt' ? 4 : 3;
  return count % every === 2 && kind !== 'wall_archedwindow_gated' && dressing.banners.length > 0;
}

function hangBanner(works: Works, { x, z, yaw }: Point & { yaw: number }, draw: number): void {
  const size = wallHeight(works);
  // A small one would vanish behind what stands out from a wall.
  const out = size < WALL_SCALE ? 0.2 : 0;
  const [outX, outZ] = [x + out * Math.sin(yaw), z + out * Math.cos(yaw)];
  works.cast.add(bannerKind(works.dressing, draw), outX, 0, outZ, yaw, [size, size, WALL_SCALE], { seenFrom: 'front' });
}

function placePolygonWalls(works: Works, polygon: readonly Point[]): void {
  const { dressing } = works;
  for (const [count, piece] of wallPiecesOf(polygon).entries()) {
    const { x, z } = piece;
    const kind = wallKind(dressing, drawAt(x * 13.7, z));
    raiseWall(works, piece, kind);
    if (hasBanner(works, count, kind)) hangBanner(works, piece, drawAt(z, x));
  }
}

/** From the entrance on. */
export function sideWallPieces({ wallX, sideWallZ, sideWallHd }: HallLayout, side: number): WallPiece[] {
  const x = side * wallX;
  const [near, far] = [
    { x, z: sideWallZ - sideWallHd },
    { x, z: sideWallZ + sideWallHd },
  ];
  return piecesOf(side < 0 ? { from: far, to: near } : { from: near, to: far }).sort((a, b) => a.z - b.z);
}

export function placeWalls(works: Works, layout: HallLayout): void {
  const { dressing, face } = works;
  const { endWallHw = 24, zMin, zMax, shellPolygon } = layout;
  if (shellPolygon) {
    placePolygonWalls(works, shellPolygon);
    return;
  }

  for (const side of [-1, 1])
    for (const [count, piece] of sideWallPieces(layout, side).entries()) {
      if (face?.breached?.(piece.x, 0, piece.z)) continue;
      const kind = wallKind(dressing, drawAt(side * 13.7, piece.z));
      raiseWall(works, piece, kind);
      if (hasBanner(works, count, kind)) hangBanner(works, piece, drawAt(piece.z, side * 7.3));
    }
  for (const z of [zMin, zMax]) {
    const ends = [
      { x: -endWallHw, z },
      { x: endWallHw, z },
    ];
    const run = z === zMin ? { from: ends[0], to: ends[1] } : { from: ends[1], to: ends[0] };
    for (const piece of piecesOf(run))
      if (!face?.breached?.(piece.x, 0, z)) raiseWall(works, piece, wallKind(dressing, drawAt(piece.x, z * 3.1)));
  }
  if (dressing.banners.length > 0)
    for (const x of [-12, -4, 4, 12])
      if (!face?.breached?.(x, 0, zMax)) hangBanner(works, { x, z: zMax, yaw: Math.PI }, drawAt(x, zMax));
}

/** Outward on all four sides. A slab thinner than its two walls is one. */
function roomWallRuns({ x, z, hw, hd }: Box): Run[] {
  const corners: Point[] = [
    { x: x - hw + 1, z: z - hd + 1 },
    { x: x + hw - 1, z: z - hd + 1 },
    { x: x + hw - 1, z: z + hd - 1 },
    { x: x - hw + 1, z: z + hd - 1 },
  ];
  return corners.flatMap((to, k) => {
    const from = corners[(k + 1) % 4];
    const length = Math.hypot(to.x - from.x, to.z - from.z);
    if (length < 1) return [];
    const [dx, dz] = [(to.x - from.x) / length, (to.z - from.z) / length];
    return { from: { x: from.x - dx, z: from.z - dz }, to: { x: to.x + dx, z: to.z + dz } };
  });
}

/** Blocks of wall that stand out from the sides; where they leave but a passage, an arch spans it. */
export function placeStubs(works: Works, stubs: readonly Box[]): void {
  const { cast, variant, wallTint } = works;
  const finish = { tint: wallTint };
  const passages = new Map<number, { inner: number; hd: number }>();
  for (const stub of stubs) {
    const { x, z, hw, hd } = stub;
    for (const run of roomWallRuns(stub))
      for (const [index, piece] of piecesOf(run).entries()) {
        if (works.face?.breached?.(piece.x, 0, piece.z)) continue;
        const kind = index % 2 || isArena(variant) ? 'wall' : 'wall_pillar';
        cast.add(kind, piece.x, 0, piece.z, piece.yaw, [piece.length / CELL, wallHeight(works), WALL_SCALE], finish);
      }
    const inner = Math.abs(x) - hw;
    passages.set(z, { inner: Math.min(inner, passages.get(z)?.inner ?? Infinity), hd });
  }
  if (variant !== 'sanctum' && variant !== 'temple') return;
  // Its piers stand in the stubs, so that the passage is as wide as it looks.
  for (const [z, { inner, hd }] of passages) {
    if (inner > 5.5) continue;
    cast.add('arch', 0, 0, z, 0, [3.15, 1.9, 2], finish);
    if (z === works.face?.gate) continue;
    // Lit from where one comes, so that it frames what waits behind it.
    const { fires, torch } = works;
    for (const x of [-inner - 2, inner + 2]) {
      const face = z - hd;
      cast.add('torch_mounted', x, TORCH.height, face - 0.05, Math.PI, TORCH.scale);
      fires.flame(x, TORCH.height + 0.6 * TORCH.scale, face - 0.05 - 0.45 * TORCH.scale, 0.85, torch);
      fires.light(x, TORCH.height + TORCH.scale + 0.8, face - 1.5, torch.light, 80, 17);
      fires.addTorchGlow(x, face - 1, torch.light);
    }
  }
}

const TORCH = { out: 0.76, height: 3.7, scale: 1.6, light: 1.4 };

export function addPillarTorch({ cast, fires, torch, face }: Works, { x, z }: Point): void {
  const side = x < 0 ? 1 : -1;
  cast.add('torch_mounted', x + TORCH.out * side, TORCH.height, z, side * QUARTER, TORCH.scale);
  const flameX = x + (TORCH.out + 0.45 * TORCH.scale) * side;
  const flameY = TORCH.height + 0.6 * TORCH.scale;
  fires.flame(flameX, flameY, z, 0.85, torch);
  fires.light(flameX + 0.5 * side, flameY + TORCH.light, z, torch.light, 80 * (face?.torchlight ?? 1), 17);
  fires.addTorchGlow(flameX, z, torch.light);
}

export function placePillarsAndTorches(works: Works, layout: HallLayout): void {
  for (const pillar of layout.pillars) {
    works.cast.add('pillar', pillar.x, 0, pillar.z, 0, WALL_SCALE, { tint: works.wallTint });
    addPillarTorch(works, pillar);
  }
}

const shade = new Color();

/** A ring of flags between two radii, with grooves between them. */
function ringOfFlags(
  works: Works,
  { x, z }: Point,
  inner: number,
  outer: number,
  y: number,
  count: number,
  tone: number,
): void {
  const { cast, floorTint } = works;
  const groove = 0.05;
  // No joint of one ring runs on into the next.
  const start = drawAt(outer, count);
  for (let k = 0; k < count; k++) {
    const [a0, a1] = [(2 * Math.PI * (k + start)) / count, (2 * Math.PI * (k + 1 + start)) / count];
    shade
      .copy(MASONRY)
      .multiply(floorTint)
      .multiplyScalar(tone * (0.88 + 0.24 * drawAt(inner + k, outer)));
    const at = (radius: number, angle: number, height: number) =>
      [x + radius * Math.sin(angle), height, z + radius * Math.cos(angle)] as const;
    const turn = (radius: number) => groove / Math.max(radius, 0.3);
    const top = [
      at(inner + groove, a0 + turn(inner), y),
      at(outer - groove, a0 + turn(outer), y),
      at(outer - groove, a1 - turn(outer), y),
      at(inner + groove, a1 - turn(inner), y),
    ];
    const foot = [at(inner, a0, y - 0.06), at(outer, a0, y - 0.06), at(outer, a1, y - 0.06), at(inner, a1, y - 0.06)];
    cast.face(top, shade);
    shade.multiplyScalar(0.55);
    for (let edge = 0; edge < 4; edge++) {
      const next = (edge + 1) % 4;
      cast.face([foot[edge], foot[next], top[next], top[edge]], shade);
    }
  }
}

function riser(works: Works, { x, z }: Point, radius: number, from: number, to: number): void {
  const count = 40;
  for (let k = 0; k < count; k++) {
    const [a0, a1] = [(2 * Math.PI * k) / count, (2 * Math.PI * (k + 1)) / count];
    const at = (angle: number, y: number) => [x + radius * Math.sin(angle), y, z + radius * Math.cos(angle)] as const;
    shade
      .copy(MASONRY)
      .multiply(works.floorTint)
      .multiplyScalar(0.6 + 0.14 * drawAt(k, radius));
    works.cast.face([at(a0, from), at(a1, from), at(a1, to), at(a0, to)], shade);
  }
}

/** As high and as wide as feet find it. */
export function placeDaisStone(works: Works, { dais, daisRaised }: HallLayout): void {
  const y = daisRaised ? DAIS.height : 0.045;
  const rings = [0.04, 0.26, 0.5, 0.74, 0.9, 1];
  // Under the joints, where two rings' corners don't meet.
  shade.copy(MASONRY).multiply(works.floorTint).multiplyScalar(0.4);
  const bed = Array.from({ length: 30 }, (_, k) => {
    const angle = (2 * Math.PI * k) / 30;
    return [dais.x + dais.r * Math.sin(angle), y - 0.04, dais.z + dais.r * Math.cos(angle)] as const;
  });
  works.cast.face(bed, shade);
  for (let k = 1; k < rings.length; k++)
    ringOfFlags(works, dais, rings[k - 1] * dais.r, rings[k] * dais.r, y, 6 * k, k === 4 || k === 1 ? 0.62 : 1.05);
  if (!daisRaised) return;
  riser(works, dais, dais.r, DAIS.step, DAIS.height);
  ringOfFlags(works, dais, dais.r, dais.r + DAIS.stepWidth, DAIS.step, 32, 0.92);
  riser(works, dais, dais.r + DAIS.stepWidth, 0, DAIS.step);
}

// What grows and lies about on the field. A seeded script strews one half, and the other is its twin.
import { ROCK_RADIUS, ROCK_TOP, TREE_TRUNK_RADIUS } from '../../models/sizes';
import type { CollisionShape, Point } from '../../shared/geometry';
import { fractalNoise, hash01 } from '../../shared/noise';
import { FULL_TURN, lerp } from '../../shared/numbers';
import { bgFieldHeightLocal } from './ground';
import {
  BG_FIELD_HALF_X,
  BG_FIELD_HALF_Z,
  bgFieldGates,
  bgFieldKeeps,
  bgFieldPointPair,
  bgFieldPoints,
  bgFieldYards,
  bothSides,
  type FieldYard,
} from './places';
import { fieldPosts, fieldWalls } from './stones';
import { trackDistance } from './tracks';

export type FieldGrowthKind = 'thorn' | 'deadwood' | 'boulder';

export interface FieldGrowth extends Point {
  kind: FieldGrowthKind;
  rot: number;
  scale: number;
  /** Picks one of its kind's models. */
  variant: number;
}

const STEP = 6.2; // yards
const TREE_TOP = 5.5;
const SEED = 3106;

const outlooks = bothSides([bgFieldGates[0], { x: 13, z: -56 }, { x: -26, z: -56 }]);
const hall: FieldYard = { x: 0, z: 0, hw: 15, hd: 15 };

const within = ({ x, z, hw, hd }: FieldYard, at: Point, margin: number): boolean =>
  Math.abs(at.x - x) <= hw + margin && Math.abs(at.z - z) <= hd + margin;

/** Room for a body between this and whatever else stands there. */
function isFree(at: Point, reach: number): boolean {
  // One looks out of a gate, and through the gaps of the long wall.
  if (outlooks.some((view) => Math.hypot(view.x - at.x, view.z - at.z) < 13)) return false;
  if ([hall, ...bgFieldKeeps, ...bgFieldYards].some((rect) => within(rect, at, reach + 2.5))) return false;
  if ([...bgFieldPoints, ...bgFieldPointPair].some((point) => Math.hypot(point.x - at.x, point.z - at.z) < reach + 4))
    return false;
  if (fieldPosts.some((post) => Math.hypot(post.x - at.x, post.z - at.z) < reach + post.r + 1.6)) return false;
  return !fieldWalls.some(({ x, z, rot, hw, hd }) => {
    const [dx, dz] = [at.x - x, at.z - z];
    const [along, across] = [dx * Math.cos(rot) - dz * Math.sin(rot), dx * Math.sin(rot) + dz * Math.cos(rot)];
    return Math.abs(along) < hw + reach + 1.6 && Math.abs(across) < hd + reach + 1.6;
  });
}

function strewHalf(): FieldGrowth[] {
  const half: FieldGrowth[] = [];
  for (let gridX = -BG_FIELD_HALF_X + 3; gridX < BG_FIELD_HALF_X; gridX += STEP) {
    for (let gridZ = -BG_FIELD_HALF_Z + 3; gridZ < -3; gridZ += STEP) {
      const draw = (salt: number) => hash01(gridX, gridZ, SEED + salt);
      const at = { x: gridX + (draw(1) - 0.5) * 4, z: gridZ + (draw(2) - 0.5) * 4 };
      const inCourt = at.z > -56;
      const edge = Math.abs(at.x) > 42;
      const grove = fractalNoise(at.x * 0.05, at.z * 0.05, SEED, 2);
      const chance = (inCourt ? 0.1 : 0.2) + (edge ? 0.25 : 0) + (grove > 0.55 ? 0.25 : 0);
      if (draw(3) > chance || Math.abs(at.x) > 47.5) continue;
      const roll = draw(4);
      const kind = roll < (inCourt ? 0.35 : 0.6) ? 'thorn' : roll < 0.72 ? 'deadwood' : 'boulder';
      const scale = kind === 'boulder' ? lerp(0.7, 1.5, draw(5)) : lerp(0.85, 1.3, draw(5));
      const reach = kind === 'boulder' ? ROCK_RADIUS * scale : TREE_TRUNK_RADIUS * scale;
      if (trackDistance(at) < reach + 2.6 || !isFree(at, reach)) continue;
      half.push({ kind, ...at, rot: draw(6) * FULL_TURN, scale, variant: Math.floor(draw(7) * 3) });
    }
  }
  return half;
}

let strewn: readonly FieldGrowth[] | undefined;

export function fieldGrowth(): readonly FieldGrowth[] {
  strewn ??= bothSides(strewHalf());
  return strewn;
}

export function growthColliders(): CollisionShape[] {
  return fieldGrowth().map(({ kind, x, z, scale }): CollisionShape => {
    const ground = bgFieldHeightLocal(x, z);
    if (kind !== 'boulder') {
      return { type: 'circle', x, z, r: TREE_TRUNK_RADIUS * scale, cameraTopY: ground + TREE_TOP * scale };
    }
    const top = ground + ROCK_TOP * scale;
    return { type: 'circle', x, z, r: ROCK_RADIUS * scale, moveTopY: top, standable: true, cameraTopY: top };
  });
}

// The two floors of the arena, as interiors that always stand: what stops a fighter is what is drawn.
import type { Interior, InteriorSite } from '../instances/interiors';
import { daisLiftAt, dungeonInteriorColliders, type HallLayout } from '../instances/rooms';
import type { InteriorVariant } from '../instances/variants';
import type { Point } from '../shared/geometry';
import type { Bounds } from '../zones/zoneDef';
import { ARENA_SLOTS, type ArenaLayout, arenaLayout, arenaOrigin } from './arenas';

const WALL_X = 32;
const Z = { min: -30, max: 34 };
const EXTENT: Bounds = { minX: -WALL_X - 1, maxX: WALL_X + 1, minZ: Z.min - 1, maxZ: Z.max + 1 };

function hall(pillars: readonly Point[]): HallLayout {
  return {
    zMin: Z.min,
    zMax: Z.max,
    sideWallZ: (Z.min + Z.max) / 2,
    sideWallHd: (Z.max - Z.min) / 2 + 1,
    wallX: WALL_X,
    endWallHw: WALL_X + 1,
    pillars: [...pillars],
    tombs: [],
    stubs: [
      { x: -20, z: 2, hw: 1, hd: 5 },
      { x: 20, z: 2, hw: 1, hd: 5 },
    ],
    dais: { x: 0, z: 2, r: 7 },
  };
}

const onBothSides = (x: number, zs: readonly number[]): Point[] =>
  zs.flatMap((z) => [
    { x: -x, z },
    { x, z },
  ]);

function interiorOf(id: ArenaLayout['id'], layout: HallLayout, variant: InteriorVariant): Interior {
  return {
    key: `arena_${id}`,
    kind: 'arena',
    layout,
    colliders: dungeonInteriorColliders(layout),
    floorAt: (x, z) => daisLiftAt(layout, x, z),
    dress: { variant },
  };
}

const interiors: Record<ArenaLayout['id'], Interior> = {
  coliseum: interiorOf('coliseum', hall(onBothSides(11, [-7, 11])), 'arena'),
  drowned_court: interiorOf('drowned_court', hall(onBothSides(9, [-12, 2, 16])), 'arena_drowned'),
};

const sites: InteriorSite[] = Array.from({ length: ARENA_SLOTS }, (_, slot) => ({
  origin: arenaOrigin(slot),
  interior: interiors[arenaLayout(slot).id],
  extent: EXTENT,
}));

const PITCH = arenaOrigin(1).z - arenaOrigin(0).z;

/** By the slot whose part of space it is. */
export const arenaSiteNear = (z: number): InteriorSite | undefined => sites[Math.round(z / PITCH)];

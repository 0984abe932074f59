// From a record of the rules to what is seen of it. Fetched with the first interior that anybody enters.

import { Color, Group } from 'three';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import type { Interior } from '../../game/content/instances/interiors';
import type { HallLayout, InteriorLayout, RoomsLayout } from '../../game/content/instances/rooms';
import { variantFor } from '../../game/content/instances/variants';
import type { CollisionShape, Pos } from '../../game/content/shared/geometry';
import type { Obstacle } from '../dressing/occluder';
import type { LightSite } from '../look/nightLights';
import type { Frame } from '../stage';
import { placeCeilings } from './ceilings';
import { dressings, torchStyles } from './dressings';
import { Fires } from './fires';
import { placeAisleClutter, placeDais, placeRelicRings, placeTombs, placeWallDressing } from './furnishing';
import { hallFaces } from './hallFaces';
import { CELL, placeDaisStone, placeFloor, placePillarsAndTorches, placeStubs, placeWalls } from './halls';
import { placeCryptRoadProps, placeInfernalProps } from './keepFurniture';
import { KitPlacements, type RunOut } from './kitPlacements';
import { ensureDungeonKit, loadPack } from './moulds';
import {
  placeAuthoredFloor,
  placeAuthoredLedges,
  placeAuthoredRelief,
  placeAuthoredWalls,
  placeInfernalSetPieces,
} from './rooms';
import { raiseUpperWalls } from './storeys';
import { placeAquaticDressing, placeArenaWaterBands } from './surfaces';
import type { Works } from './works';

export interface BuiltInterior {
  group: Group;
  /** In the interior's own frame. */
  lights: readonly LightSite[];
  /** Fires that can be heard. */
  hearths?: readonly Pos[];
  /** What gives way as a whole. */
  aloft?: Obstacle;
  update?(time: number, dt: number, frame: Readonly<Frame>): void;
}

export const HALL_RUN_OUT: RunOut = [4.6, 7.7];
export const KEEP_RUN_OUT: RunOut = [6, 11.5];
const CORNER_REACH = 2.1; // yards
const CORNER_SHADE = 0.42;

/** Less light falls on the floor beside what stands on it. */
export function opennessOf(colliders: readonly CollisionShape[]): (x: number, z: number) => number {
  const upright = colliders.filter((shape) => shape.type === 'circle' || shape.rot === 0);
  const cells = new Map<number, readonly CollisionShape[]>();
  const halfOf = (shape: CollisionShape) => (shape.type === 'circle' ? [shape.r, shape.r] : [shape.hw, shape.hd]);
  const near = (column: number, row: number): readonly CollisionShape[] => {
    const key = column * 4096 + row;
    let shapes = cells.get(key);
    if (!shapes) {
      const [x, z, reach] = [(column + 0.5) * CELL, (row + 0.5) * CELL, CELL / 2 + CORNER_REACH];
      shapes = upright.filter((shape) => {
        const [hw, hd] = halfOf(shape);
        return Math.abs(x - shape.x) < hw + reach && Math.abs(z - shape.z) < hd + reach;
      });
      cells.set(key, shapes);
    }
    return shapes;
  };
  return (x, z) => {
    let nearest = CORNER_REACH;
    for (const shape of near(Math.floor(x / CELL), Math.floor(z / CELL))) {
      const dx = Math.abs(x - shape.x);
      const dz = Math.abs(z - shape.z);
      if (shape.type === 'circle') {
        nearest = Math.min(nearest, Math.max(0, Math.sqrt(dx * dx + dz * dz) - shape.r));
      } else {
        const outX = Math.max(0, dx - shape.hw);
        const outZ = Math.max(0, dz - shape.hd);
        nearest = Math.min(nearest, Math.sqrt(outX * outX + outZ * outZ));
      }
    }
    const share = nearest / CORNER_REACH;
    return 1 - CORNER_SHADE * (1 - share) ** 2;
  };
}

export async function buildInterior(interior: Interior, lowGfx: boolean): Promise<BuiltInterior> {
  if (interior.key === 'jail') return (await import('./jail')).buildJailScene(lowGfx);
  if (interior.kind === 'wildheart')
    return (await import('./wildheart/buildWildheartField')).buildWildheartField(lowGfx);
  if (interior.kind === 'battleground')
    return (await import('./battleground/buildBattlegroundField')).buildBattlegroundField(lowGfx);
  const riftFloor = interior.dress?.riftFloor;
  if (riftFloor) return (await import('./rifts/buildRiftHall')).buildRiftHall(interior, riftFloor, lowGfx);
  const { layout, colliders } = interior;
  const face = hallFaces[interior.key];
  const dress = { ...face?.dress, ...interior.dress };
  const variant = variantFor(interior);
  const dressing = dressings[variant];
  const [furnishFace] = await Promise.all([
    face?.furnish(),
    ensureDungeonKit(),
    face?.pack && loadPack(face.pack),
    layout.rooms && loadPack('keep'),
  ]);

  const torch = dress.torch ?? torchStyles[variant];
  const objects = dungeonDefs[interior.key]?.objects ?? [];
  const runOut = face?.runOut ?? dressing.runOut ?? (layout.rooms ? KEEP_RUN_OUT : HALL_RUN_OUT);
  const works: Works = {
    cast: new KitPlacements(new Color(torch.flame), runOut, opennessOf(colliders), face?.setting),
    fires: new Fires(lowGfx),
    variant,
    dressing,
    dress,
    torch,
    face,
    floorTint: new Color(dress.floorTint ?? dressing.floorTint),
    wallTint: new Color(dress.wallTint ?? dressing.wallTint),
    relics: objects.filter(({ itemId }) => itemId !== ''),
    doors: objects.filter(({ templateId }) => templateId === 'dungeon_door'),
    lowGfx,
    group: new Group(),
  };
  if (interior.kind === 'devuMaze' && !layout.rooms) {
    await (await import('./devuMaze/furnishMaze')).furnishMaze(works);
    works.group.add(works.cast.build());
  } else if (interior.kind === 'delve')
    await (await import('./delves/furnishDelveRoom')).furnishDelveRoom(works, interior);
  else {
    furnishInterior(works, layout);
    if (!layout.rooms) furnishFace?.(works, layout);
    works.group.add(works.cast.build());
  }
  works.group.add(works.fires.build());
  works.group.name = `interior:${interior.key}`;
  const { group, fires, aloft, update } = works;
  return { group, lights: fires.sites, hearths: fires.hearths, aloft, update };
}

export function furnishInterior(works: Works, layout: InteriorLayout): void {
  if (layout.rooms) buildRooms(works, layout);
  else buildHall(works, layout);
}

function buildRooms(works: Works, layout: RoomsLayout): void {
  const { variant } = works;
  placeAuthoredFloor(works, layout);
  placeAuthoredWalls(works, layout);
  placeCeilings(works, layout);
  placeAuthoredRelief(works, layout);
  placeAuthoredLedges(works, layout);
  placeInfernalSetPieces(works, layout);
  if (variant === 'lastkeep') placeInfernalProps(works, layout);
  if (variant === 'dawnhold') placeCryptRoadProps(works, layout);
}

function buildHall(works: Works, layout: HallLayout): void {
  const { variant, face } = works;
  placeFloor(works, layout);
  placeWalls(works, layout);
  if (face) raiseUpperWalls(works, layout);
  placePillarsAndTorches(works, layout);
  placeTombs(works, layout);
  placeStubs(works, layout.stubs);
  placeDaisStone(works, layout);
  placeDais(works, layout);
  placeAisleClutter(works, layout);
  placeRelicRings(works);
  placeWallDressing(works, layout);
  if (variant !== 'arena_drowned') return;
  placeArenaWaterBands(works, layout);
  placeAquaticDressing(works, layout);
}

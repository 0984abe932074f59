// One floor of a rift as it is seen: an island of old halls under a foreign sky. It is built in slices, since whoever
// goes down the whirl is already on his way.

import { Color, Group } from 'three';
import type { Interior } from '../../../game/content/instances/interiors';
import type { RiftFloor, RiftRooms } from '../../../game/content/instances/rifts/riftFloor';
import {
  doorHeight,
  type HallLayout,
  type InteriorLayout,
  type RoomsLayout,
  roomLiftAt,
} from '../../../game/content/instances/rooms';
import { SpaceBackdrop } from '../../look/spaceBackdrop';
import { runInSlices } from '../../pacing/gpuWorkQueue';
import { type BuiltInterior, HALL_RUN_OUT, KEEP_RUN_OUT, opennessOf } from '../buildInterior';
import { type Dressing, dressings } from '../dressings';
import { Fires } from '../fires';
import { WALL_SCALE } from '../halls';
import { KitPlacements } from '../kitPlacements';
import { brink } from '../materials';
import { ensureDungeonKit, loadPack } from '../moulds';
import {
  placeAuthoredFloor,
  placeAuthoredLedges,
  placeAuthoredRelief,
  placeAuthoredWalls,
  placeInfernalSetPieces,
} from '../rooms';
import { arcsBetween } from './arcs';
import { placeRiftFurniture, placeRiftWalls, placeStrewn, type RiftWorks } from './furniture';
import { placeRiftIce } from './ice';
import { placeRiftMarks } from './lanes';
import { motesOf } from './motes';
import { placePaintedGround } from './paintedGround';
import { placeRiftPools } from './pools';
import { type RiftFace, riftFaces } from './riftFaces';
import { riftLooks } from './riftLooks';

/** What stands for a theme's own pieces where it has none. */
const INFERNAL: Record<string, string> = { rim: 'rubble_half' };

export async function buildRiftHall(interior: Interior, floor: RiftFloor, lowGfx: boolean): Promise<BuiltInterior> {
  const { themeId, style } = floor;
  const { layout, colliders } = interior;
  const [face] = await Promise.all([
    themeId === 'infernal' ? null : riftFaces[themeId](),
    ensureDungeonKit(),
    loadPack('riftWorks'),
    themeId === 'infernal' ? loadPack('keep') : loadPack(themeId),
  ]);
  const dressing: Dressing = layout.rooms ? dressings.lastkeep : dressings[style.kit];
  const runOut = layout.rooms ? KEEP_RUN_OUT : HALL_RUN_OUT;
  const works: RiftWorks = {
    // Crystals and cracks are deeper in colour than a flame's heart.
    cast: new KitPlacements(
      new Color(style.torch.flame).lerp(new Color(style.torch.emissive), 0.55),
      runOut,
      opennessOf(colliders),
      'open',
    ),
    fires: new Fires(lowGfx),
    variant: style.kit,
    dressing,
    dress: interior.dress ?? {},
    torch: style.torch,
    floorTint: tintOf(layout, dressing.floorTint, style.floorTint),
    wallTint: tintOf(layout, dressing.wallTint, style.wallTint),
    relics: [],
    doors: [],
    lowGfx,
    group: new Group(),
    floor,
    look: riftLooks[themeId],
    floorAt: interior.floorAt,
    own: (piece) => (themeId === 'infernal' ? INFERNAL[piece] : `${themeId}_${piece}`),
  };
  const { group, cast, fires } = works;
  await runInSlices(
    face && !layout.rooms ? furnishHall(works, layout, face) : furnishRooms(works, floor.layout as RiftRooms),
  );
  await runInSlices(
    (function* () {
      for (const mesh of cast.meshes()) {
        group.add(mesh);
        yield;
      }
    })(),
  );
  const sky = new SpaceBackdrop();
  sky.setVariant(floor.seed);
  group.add(fires.build(), motesOf(works.look.motes, lowGfx), sky.dome);
  group.name = `interior:${interior.key}`;
  const edge = new Color(style.torch.emissive);
  brink.value.set(edge.r, edge.g, edge.b, 1);
  return { group, lights: fires.sites };
}

/** Halls keep the colour of their stone: what tells the themes apart is their light. Rooms take on some of the theme's. */
function tintOf({ rooms }: InteriorLayout, stone: number, theme = stone): Color {
  return new Color(stone).lerp(new Color(theme), rooms ? 0.45 : 0);
}

function* furnishHall(works: RiftWorks, layout: HallLayout, face: RiftFace): Generator<void> {
  const { floor, look, group, torch, floorAt } = works;
  yield* placePaintedGround(works, floor, layout, face.ground);
  yield* placeRiftWalls(works, layout);
  yield* placeRiftFurniture(works, layout);
  placeStrewn(works, layout);
  yield;
  placeRiftPools(works, floor.hazards);
  if (floor.iceZone) placeRiftIce(works, floor.iceZone);
  placeRiftMarks(works, floor);
  const arcs = look.arcs && arcsBetween(layout.pillars, torch.light, floorAt);
  if (arcs) group.add(arcs);
  if (face.furnish) yield* face.furnish(works, layout);
}

function* furnishRooms(works: RiftWorks, layout: RiftRooms): Generator<void> {
  const rooms: RoomsLayout = layout;
  for (const place of [
    placeAuthoredFloor,
    placeAuthoredWalls,
    placeAuthoredRelief,
    placeAuthoredLedges,
    placeInfernalSetPieces,
  ]) {
    place(works, rooms);
    yield;
  }
  placeIllusionWalls(works, layout);
  placeRiftPools(works, works.floor.hazards);
}

/** They are built like the others; only who leans on one finds that it isn't there. */
function placeIllusionWalls({ cast, wallTint }: RiftWorks, { illusionWalls, rooms, doors }: RiftRooms): void {
  for (const wall of illusionWalls) {
    const { x, z, hw, hd } = wall;
    const alongX = hw >= hd;
    for (const side of [0, Math.PI]) {
      const yaw = side + (alongX ? 0 : Math.PI / 2);
      const lift = roomLiftAt(rooms, doors, x + 1.6 * Math.sin(yaw), z + 1.6 * Math.cos(yaw));
      const length = 2 * Math.max(hw, hd);
      const finish = { tint: wallTint, shell: true, floor: lift };
      cast.add('wall_cracked', x, lift, z, yaw, [length / 4, doorHeight(wall) / 4, WALL_SCALE], finish);
    }
  }
}

// The wardens' yard: a barred cell within four walls, with the one way out glowing in its east side.

import { AdditiveBlending, Color, DoubleSide, Group, type Material, Mesh, PlaneGeometry, ShaderMaterial } from 'three';
import { jailOrigin, jailPortalPoint } from '../../game/content/instances/jail';
import { distanceToSegment } from '../../game/content/shared/geometry';
import { sharedUniforms } from '../assets/air';
import { sharedMaterial } from '../dressing/propAssets';
import type { BuiltInterior } from './buildInterior';
import { drawAt, dressings, floorKind, torchStyles, wallKind } from './dressings';
import { Fires } from './fires';
import { piecesOf } from './halls';
import { makeFootprints, makePatch, makeTally, makeTrack, makeTunnel, runaways } from './jail/escapes';
import { makeGreatSpoon } from './jail/greatSpoon';
import { KitPlacements, UNDIMMED } from './kitPlacements';
import { addMould, ensureDungeonKit } from './moulds';
import { STOREY } from './storeys';
import { makeVaults } from './vaults';

const [YARD, CELL] = [38, 17];
const [N, S, E, W] = [0, Math.PI, Math.PI / 2, -Math.PI / 2];
const PORTAL = { z: jailPortalPoint.z - jailOrigin.z, colour: 0x86b4ff };

type Piece = readonly [kind: string, x: number, z: number, yaw: number, scale: number, up?: number];

// biome-ignore-start format: tables
const WARDEN_CORNER: readonly Piece[] = [
  ['table_medium_decorated_a', 28, -8, E, 2],
  ['stool', 25, -6.2, 0.6, 1.7],
  ['stool', 30.6, -5.6, -2.2, 1.7],
  ['sword_shield', 36.9, -13, W, 2, 2],
  ['trunk_large_A', 35.6, -3, W, 2],
  ['barrel_large', 35.4, 6.5, 0, 0.9],
  ['keg', 35.2, 9.6, 1.2, 0.9],
  ['crates_stacked', 35, 14, 0.2, 1],
  ['box_small', 33, 17.4, 0.9, 1.7],
  ['keyring_hanging', 17.45, -9.6, E, 2, 3.4],
  ['post_lantern', 21.5, -0.6, 0, 1.5],
  ['post_lantern', 21.5, -10.5, 0, 1.5],
];
const BEDDING: readonly Piece[] = [
  ['prison_bed', -14.8, -13, N, 1.3],
  ['prison_bed', -14.8, -8, N, 1.3],
  ['prison_bed', -14.8, 13, N, 1.3],
  ['stool', -12.6, 9, 0.4, 1.6],
  ['skull', 14, 14.6, 1, 1.3],
  ['candle_triple', -15, -4.6, 0, 1.4],
];
const STORES: readonly Piece[] = [
  ['crates_stacked', -34.6, -30, 0.1, 1.1],
  ['crates_stacked', -31.4, -34.6, 1.6, 1],
  ['barrel_small_stack', -34.8, -24, 0.4, 1.5],
  ['box_stacked', -34, 31, 0.1, 0.7],
  ['barrel_large', 30, 34.6, 0, 0.9],
  ['keg', 27, 34.8, 1, 0.9],
  ['trunk_large_A', -20, 35.8, S, 1.6],
];
const BANNERS: readonly Piece[] = [
  ['banner_shield_blue', 38, -12, W, 2],
  ['banner_triple_blue', 38, 4, W, 2],
  ['banner_blue', 10, 38, S, 2],
  ['banner_blue', -10, -38, N, 2],
  ['banner_blue', 10, -38, N, 2],
];
// biome-ignore-end format: tables

const STONE = new Color(0xd8d8d6);
const VAULTS = { spring: 5.6, crown: 13, size: 1.1 };
const torch = torchStyles.crypt;

export async function buildJailScene(lowGfx: boolean): Promise<BuiltInterior> {
  await ensureDungeonKit();
  const cast = new KitPlacements(new Color(torch.flame), [8, 21], () => 1);
  const fires = new Fires(lowGfx);
  placeJailFloor(cast);
  placeJailOuterWalls(cast);
  placeJailCell(cast);
  placeAll(cast, BEDDING);
  placeJailWardenCorner(cast, fires);
  placeAll(cast, STORES);
  addJailTorches(cast, fires);
  showEscapes(cast);
  showExhibit(cast, fires);
  const group = new Group().add(cast.build(), addJailPortal(fires), fires.build());
  group.name = 'jail_scene';
  return { group, lights: fires.sites };
}

function placeAll(cast: KitPlacements, pieces: readonly Piece[]): void {
  for (const [kind, x, z, yaw, scale, up = 0] of pieces) cast.add(kind, x, up + 0.1, z, yaw, scale);
}

function placeJailFloor(cast: KitPlacements): void {
  const finish = { tint: STONE, shell: true };
  for (let x = -YARD; x < YARD + 2; x += 4)
    for (let z = -YARD; z < YARD + 2; z += 4) {
      const kind = floorKind(dressings.crypt, drawAt(x, z)).replace(/^(quad|grate)$/, 'floor_tile_large');
      cast.add(kind, x, 0.12, z, Math.floor(drawAt(z, x) * 4) * E, 1, finish);
    }
}

const corners = (half: number) => [
  { x: -half, z: -half },
  { x: half, z: -half },
  { x: half, z: half },
  { x: -half, z: half },
];
const sidesOf = (half: number) =>
  corners(half).flatMap((from, k) => piecesOf({ from, to: corners(half)[(k + 1) % 4] }));

function placeJailOuterWalls(cast: KitPlacements): void {
  for (const { x, z, yaw, length } of sidesOf(YARD)) {
    const kind = wallKind(dressings.crypt, drawAt(13.7 * x, z));
    cast.add(kind, x, 0, z, yaw, [length / 4, 2, 2], { tint: STONE, shell: true });
    cast.add('wall_upper', x, STOREY, z, yaw, [length / 4, 2, 2], { tint: STONE, shell: true, floor: 0 });
  }
  // From the corners of the cell to the walls.
  const vaults = makeVaults({ wallX: YARD, zMin: -YARD, zMax: YARD, pillars: corners(CELL) }, undefined, VAULTS);
  cast.lay(vaults, { tint: STONE, overhead: true, seenFrom: 'below' });
  for (const { x, z } of corners(YARD)) cast.add('pillar', x, 0, z, 0, [2.2, 2, 2.2], { tint: STONE });
  placeAll(cast, BANNERS);
}

/** Two tunnels that turn at the bars, and one that got as far as the wardens' table. */
const TUNNELS: readonly (readonly (readonly [x: number, z: number])[])[] = [
  [
    [6.5, 4.5],
    [7.6, 10],
    [5, 14.4],
    [-1.5, 14.8],
    [-4.6, 12],
    [-4.2, 7.2],
  ],
  [
    [-9.5, 2],
    [-14.2, -0.4],
    [-14.6, -4.4],
    [-9.6, -6.6],
  ],
  [
    [8.6, -12],
    [12.4, -12.6],
    [17, -11.8],
    [22.4, -12.4],
    [26.2, -11.2],
  ],
];
const WAY_WIDTH = 2; // yards

/** Who went through which wall, how large he was, and where. */
const RUNAWAYS: readonly (readonly [who: keyof typeof runaways, size: number, x: number, z: number, yaw: number])[] = [
  ['ogre', 6.4, -YARD, -8, E],
  ['man', 3.5, -YARD, 12, E],
  ['man', 3.2, -YARD, 17, E],
  ['man', 3.6, -15, -YARD, N],
  ['sheep', 2.6, -5.6, -YARD, N],
  ['ogre', 6, 15, -YARD, N],
  ['man', 4.2, YARD, -16, W],
];
/** From the last tunnel's end, straight on. */
const HURRY = [
  [27.4, -11.6],
  [31.5, -15.4],
  [36.6, -16],
] as const;
const TRACK = { from: 18.7, wide: 2.3 };
const WALL_FACE = 1.06;

function showEscapes(cast: KitPlacements): void {
  const finish = { shell: true };
  const isFree = (x: number, z: number) =>
    TUNNELS.every((way) =>
      way.every(([fromX, fromZ], k) => {
        const [toX, toZ] = way[Math.min(k + 1, way.length - 1)];
        return distanceToSegment({ x: fromX, z: fromZ }, { x: toX, z: toZ }, x, z) > WAY_WIDTH;
      }),
    );
  cast.lay(makeTally(CELL - 1.6, isFree), finish);
  for (const way of TUNNELS) cast.lay(makeTunnel(way), finish);
  cast.lay(makeTrack(TRACK.from, TRACK.wide), finish);
  cast.lay(makeFootprints(HURRY), finish);
  for (const [who, size, x, z, yaw] of RUNAWAYS) {
    const kind = `runaway ${who} ${size}`;
    addMould(kind, [makePatch(runaways[who], size)]);
    cast.add(kind, x + WALL_FACE * Math.sin(yaw), 0.1, z + WALL_FACE * Math.cos(yaw), yaw, 1, {
      ...finish,
      runOut: UNDIMMED,
    });
  }
}

/** Between two torches. */
const EXHIBIT_X = -8;

function showExhibit(cast: KitPlacements, fires: Fires): void {
  addMould('great_spoon', [makeGreatSpoon()]);
  cast.add('great_spoon', EXHIBIT_X, 4.2, YARD - WALL_FACE, S, 1, { shell: true, runOut: UNDIMMED });
  for (const aside of [-8.5, -3, 3, 8.5]) {
    cast.add('candle_triple', EXHIBIT_X + aside, 0.1, YARD - 2, S, 2);
    fires.light(EXHIBIT_X + aside, 2.4, YARD - 4.5, torch.light, 40, 12, 0.4);
  }
}

function placeJailCell(cast: KitPlacements): void {
  for (const { x, z, yaw, length } of sidesOf(CELL)) cast.add('wall_gated', x, 0, z, yaw, [length / 4, 1.6, 1.6]);
  for (const { x, z } of corners(CELL)) cast.add('pillar', x, 0, z, 0, [2.2, 1.7, 2.2], { tint: STONE });
}

function placeJailWardenCorner(cast: KitPlacements, fires: Fires): void {
  placeAll(cast, WARDEN_CORNER);
  for (const z of [-0.6, -10.5]) fires.light(21.5, 4.4, z, torch.light, 22, 9, 0.3);
}

function addJailTorches(cast: KitPlacements, fires: Fires): void {
  for (const along of [-20, 4, 28])
    for (const [x, z, yaw] of [
      [-YARD, along, E],
      [YARD, along, W],
      [along, -YARD, N],
      [along, YARD, S],
    ]) {
      const [dx, dz] = [Math.sin(yaw), Math.cos(yaw)];
      cast.add('torch_mounted', x + 1.05 * dx, 3.4, z + 1.05 * dz, yaw, 1.6);
      fires.flame(x + 1.77 * dx, 4.4, z + 1.77 * dz, 0.85, torch);
      fires.light(x + 2.4 * dx, 5.4, z + 2.4 * dz, torch.light, 70, 16);
      fires.addTorchGlow(x + 1.8 * dx, z + 1.8 * dz, torch.light, 0.2);
    }
}

/** The light turns in the bars, and is seen from both sides. */
function addJailPortal(fires: Fires): Mesh {
  const material = sharedMaterial('jail-portal', portalMaterial);
  const veil = new Mesh(new PlaneGeometry(3.6, 5).rotateY(E), material);
  veil.position.set(CELL, 2.8, PORTAL.z);
  fires.light(CELL - 1.5, 3.4, PORTAL.z, PORTAL.colour, 30, 13, 0.2);
  fires.light(CELL + 1.5, 3.4, PORTAL.z, PORTAL.colour, 20, 11, 0.2);
  for (const x of [CELL - 2.2, CELL + 2.2]) fires.addTorchGlow(x, PORTAL.z, 0x6a9cff, 0.2, 0.7);
  return veil;
}

const portalMaterial = (): Material =>
  new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uColour: { value: new Color(PORTAL.colour) } },
    vertexShader:
      'varying vec2 vPlace; void main() { vPlace = 2.0 * uv - 1.0; gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0); }',
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uColour;
      varying vec2 vPlace;
      void main() {
        float away = length(vPlace), turn = atan(vPlace.y, vPlace.x + 1e-6) + 0.7 * uTime;
        float arms = 0.5 + 0.5 * sin(4.0 * turn + 9.0 * away);
        gl_FragColor = vec4(uColour * (0.25 + 1.5 * arms * arms) * (1.0 - smoothstep(0.55, 1.0, away)), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
    blending: AdditiveBlending,
  });

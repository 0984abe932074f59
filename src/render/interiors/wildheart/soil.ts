// The valley's floor: the open land's own ground, laid on the very heights that feet stand on.

import { BufferAttribute, BufferGeometry, type Material, Mesh, PlaneGeometry, Vector3 } from 'three';
import {
  WILDHEART_POOL_LEVEL,
  wildheartFloor,
  wildheartProps,
  wildheartTrailDistance,
  wildheartTrailX,
  wildheartTrees,
} from '../../../game/content/instances/wildheartField';
import type { Point } from '../../../game/content/shared/geometry';
import { fractalNoise } from '../../../game/content/shared/noise';
import { smoothstep } from '../../../game/content/shared/numbers';
import { type GroundPaint, layGrounds } from '../../../game/content/terrain/paint/groundPaint';
import type { Rgb } from '../../../game/content/terrain/paint/palette';
import { graphicsProfile } from '../../../game/settings/graphics';
import { createWorldMaterial } from '../../assets/materials';
import { sightSubject } from '../../dressing/merging/sightHole';
import { sharedMaterial } from '../../dressing/propAssets';
import { createGroundElsewhere } from '../../terrain/groundMaterial';
import { drawAt } from '../dressings';
import { heightOverWater, runnelShare } from './fieldWater';

/**
 * The ground spans x from -92 to 92 and z from -31 to 249. The mesh, the shade of the trees and
 * colourAt all turn places into grid corners by these numbers, so they must stay in step.
 */
const FIELD = { width: 184, length: 280, middle: 109 };
const NEAREST_Z = FIELD.middle - FIELD.length / 2;
const ARENA = { z: 213, radius: 24 };

/** The player's place in the valley, about whom thick blades hide the ground. */
const carpetRing = new Vector3();

/**
 * The ring is kept in the valley's own coordinates, hence home is taken off. Its third number is a
 * radius, not a height. The vector is changed in place because the ground material was given this
 * very object.
 */
export function followCarpet(home: Vector3): void {
  const { x, z } = sightSubject.value;
  carpetRing.set(x - home.x, z - home.z, graphicsProfile().bladeCarpetRadius);
}

/** New for each visit, since the land's pictures go with its renderer. */
const wildheartGroundMaterial = (): Material =>
  createGroundElsewhere({ waterLevel: () => WILDHEART_POOL_LEVEL, carpetRing });

/**
 * The scale is a frequency: at 0.045 a feature is some 22 yards wide, at 0.31 about three. Each
 * use has its own seed, or the patches of different grounds would coincide.
 */
const noise = (x: number, z: number, scale: number, seed: number, octaves = 2): number =>
  fractalNoise(scale * x, scale * z, seed, octaves);

/** Old green, an older way of slabs through it, and wet stones where the water runs. */
function paintAt(x: number, z: number, y: number, steep: number): Readonly<GroundPaint> {
  const [broad, fine] = [noise(x, z, 0.045, 53, 3), noise(x, z, 0.16, 59)];
  const aside = Math.abs(x);
  // The noise shifts the distance to and fro, so that the borders of the paving are ragged and
  // don't run parallel to the trail.
  const fromTrail = wildheartTrailDistance(x, z) + 2.2 * (noise(x, z, 0.31, 61) - 0.5);
  // This is 1 up to 22 yards from the arena's middle and falls to 0 at 29.
  const inArena = 1 - smoothstep(ARENA.radius - 2, ARENA.radius + 5, Math.hypot(x, z - ARENA.z));
  // It lies whole before the gate and about the arena; between them the jungle has had most of it.
  const kept = Math.max(
    1 - smoothstep(20, 44, z),
    smoothstep(176, 200, z),
    smoothstep(0.38, 0.54, noise(x, z, 0.035, 67)),
  );
  const overWater = heightOverWater(x, y, z);
  // Full between z = 50 and 168, and gone before 30 and after 184, so trodden earth is kept to the
  // stretch between gate and arena.
  const young = smoothstep(30, 50, z) * (1 - smoothstep(168, 184, z));
  // Each entry is a ground, its weight here, and the noise that varies it. Jungle grass has weight
  // 1 everywhere, so no point is left bare. Gravel is full at 0.1 below the water or deeper and
  // gone at 0.16 above it; at 0.03 above, its weight is 0.5.
  return layGrounds([
    ['jungleGrass', 1, broad],
    ['lush', 0.8 * smoothstep(0.5, 0.62, noise(x, z, 0.07, 71)), fine],
    ['moss', 0.7 * smoothstep(0.52, 0.62, noise(x, z, 0.09, 73)), fine],
    ['leafLitter', smoothstep(46, 62, aside) * smoothstep(0.46, 0.58, noise(x, z, 0.12, 79)), fine],
    ['wetRock', 0.9 * smoothstep(0.5, 0.85, steep), fine],
    ['trodden', 0.5 * young * (1 - smoothstep(1.4, 4.2, fromTrail)), fine],
    ['mossyPaving', (0.6 + 0.4 * kept) * (1 - smoothstep(0.6, 3, fromTrail)), broad],
    ['mossyPaving', 0.97 * inArena, 0.5 + 0.5 * fine],
    ['moss', 0.5 * smoothstep(0.55, 0.66, noise(x, z, 0.15, 83)) * smoothstep(170, 190, z) * (1 - inArena), fine],
    ['moss', 0.6 * (1 - smoothstep(0.2, 0.8, overWater)), fine],
    ['wetRock', runnelShare(x, z), fine],
    ['gravel', 1 - smoothstep(-0.1, 0.16, overWater), fine],
  ]);
}

/** Trees set a pool of shade on it; without a shadow map, all the shade that there is. */
function shadeOfTrees(): (Point & { radius: number })[] {
  const giants = wildheartProps.filter(({ kind }) => kind === 'wildheart_jungle_canopy_tree');
  return [
    ...wildheartTrees.map(({ x, z, scale }) => ({ x, z, radius: 4.2 * scale })),
    ...giants.map(({ x, z, scale }) => ({ x, z, radius: 9 * scale })),
  ];
}

/**
 * The mesh and colourAt share one array of colours, so grass takes on the tree shade and dapples
 * as well as the paint.
 */
export interface WildheartSoil {
  mesh: Mesh;
  /** Its colour at a point: what grows there takes it on. */
  colourAt(x: number, z: number, colour: Rgb): void;
}

/**
 * Heights and paint are set corner by corner first, then the trees darken the finished colours,
 * and the normals come last because they need the final heights.
 */
export function buildWildheartSoil(lowGfx: boolean): WildheartSoil {
  const { width, length, middle } = FIELD;
  // Cells are square either way: 2 yards wide with the cheap graphics, about 1.33 otherwise.
  const [columns, rows] = lowGfx ? [92, 140] : [138, 210];
  // Once turned flat, the plane's first row lies at the lowest z and its first column at the
  // lowest x. cornerAt and NEAREST_Z count on that order.
  const geometry = new PlaneGeometry(width, length, columns, rows).rotateX(-Math.PI / 2).translate(0, 0, middle);
  const { position } = geometry.attributes;
  const [colours, splats, extras] = [3, 4, 4].map((size) => new Float32Array(size * position.count));
  for (let i = 0; i < position.count; i++) {
    const [x, z] = [position.getX(i), position.getZ(i)];
    const y = wildheartFloor(x, z);
    position.setY(i, y);
    // The climb over one yard in x and in z, taken together, serves as steepness: paintAt begins
    // to show wet rock above 0.5.
    const rise = Math.hypot(wildheartFloor(x + 1, z) - y, wildheartFloor(x, z + 1) - y);
    const { color, splat, extra } = paintAt(x, z, y, rise);
    // Light comes through crowns that nobody sees.
    const dapple = 0.82 + 0.32 * smoothstep(0.42, 0.6, noise(x, z, 0.085, 89)) + 0.26 * smoothstep(160, 200, z);
    const light = Math.min(1.1, dapple);
    // Blue follows the square root of the light, so it changes less than red and green. At a light
    // of 0.82 blue keeps about 0.91, which makes dim ground cooler.
    colours.set([light * color.r, light * color.g, Math.sqrt(light) * color.b], 3 * i);
    splats.set(splat, 4 * i);
    extras.set(extra, 4 * i);
  }
  const [cellX, cellZ] = [width / columns, length / rows];
  const cornerAt = (column: number, row: number): number => row * (columns + 1) + column;
  // Only the corners in the square around each tree are visited, not the whole grid for every
  // tree.
  for (const { x, z, radius } of shadeOfTrees())
    for (let row = Math.ceil((z - radius - NEAREST_Z) / cellZ); row * cellZ + NEAREST_Z < z + radius; row++)
      for (
        let column = Math.ceil((x - radius + width / 2) / cellX);
        column * cellX - width / 2 < x + radius;
        column++
      ) {
        // A tree near the border reaches beyond the grid. Without this check a column too far
        // would darken a corner at the other end of a neighbouring row.
        if (row < 0 || row > rows || column < 0 || column > columns) continue;
        const out = Math.hypot(column * cellX - width / 2 - x, row * cellZ + NEAREST_Z - z) / radius;
        // Shade is full out to half the radius and gone at its edge. At three quarters it is half
        // as strong: 0.45 with the cheap graphics, 0.25 otherwise.
        const shade = (lowGfx ? 0.9 : 0.5) * (1 - smoothstep(0.5, 1, out));
        const at = 3 * cornerAt(column, row);
        // Shade multiplies what is there, so overlapping crowns deepen it without ever reaching
        // below black.
        colours[at] *= 1 - 0.64 * shade; // shade is blue
        colours[at + 1] *= 1 - 0.52 * shade;
        colours[at + 2] *= 1 - 0.25 * shade;
      }
  geometry
    .deleteAttribute('uv')
    .setAttribute('color', new BufferAttribute(colours, 3))
    .setAttribute('aSplat', new BufferAttribute(splats, 4))
    .setAttribute('aExtra', new BufferAttribute(extras, 4))
    .computeVertexNormals();
  const mesh = new Mesh(geometry, wildheartGroundMaterial());
  mesh.receiveShadow = true;
  mesh.renderOrder = 1; // after the things on it, which hide much of its costly paint
  return {
    mesh,
    colourAt(x, z, colour) {
      // The nearest corner answers, without blending. On the coarse grid (10, 21) is column 51 of
      // row 26, corner 2469. The point must lie within the field, as the index isn't checked.
      const at = 3 * cornerAt(Math.round((x + width / 2) / cellX), Math.round((z - NEAREST_Z) / cellZ));
      colour.r = colours[at];
      colour.g = colours[at + 1];
      colour.b = colours[at + 2];
    },
  };
}

/**
 * The strip runs from z = 38 to 201 in steps of about 2.3 yards.
 */
const TRAIL = { from: 38, length: 163, sections: 70, half: 2.7 };
const EARTH = 0x74683f;

const wildheartTrailOverlayMaterial = (): Material =>
  sharedMaterial('wildheart-trail', () => {
    // The strip lies almost on the ground, so the offset draws it nearer in depth to prevent
    // flicker, and it writes no depth of its own.
    const material = createWorldMaterial({ color: EARTH, vertexColors: true, flatShading: true, roughness: 0.94 });
    return Object.assign(material, {
      transparent: true,
      opacity: 0.28,
      depthWrite: false,
      polygonOffset: true,
      polygonOffsetFactor: -1,
    });
  });

/** Earth that feet have carried over the slabs. */
export function buildWildheartTrail(side: number): Mesh {
  const { from, length, sections, half } = TRAIL;
  // Every cross-section has three corners: nine numbers for places and twelve for colours with
  // alpha. The colours start at 1, so that the material's earth tone shows unchanged and only
  // alpha varies.
  const positions = new Float32Array(9 * (sections + 1));
  const colours = new Float32Array(12 * (sections + 1)).fill(1);
  const indices: number[] = [];
  for (let k = 0; k <= sections; k++) {
    const z = from + (length * k) / sections;
    const bend = wildheartTrailX(side, z + 0.7) - wildheartTrailX(side, z - 0.7);
    // Dividing by the length of the trail's direction keeps the width even in bends. Where it runs
    // straight, bend is 0, and a draw of 0.4 puts the edge 2.7 + 0.26 = 2.96 yards out.
    const reach = (half + 0.65 * drawAt(k, side)) / Math.hypot(bend, 1.4);
    for (const edge of [-1, 0, 1]) {
      const [px, pz] = [wildheartTrailX(side, z) + 1.4 * edge * reach, z - bend * edge * reach];
      const corner = 3 * k + edge + 1;
      positions.set([px, wildheartFloor(px, pz) + 0.055, pz], 3 * corner);
      // Gone at its edges, and before the arena, where both trails meet.
      colours[4 * corner + 3] = edge === 0 ? smoothstep(38, 52, z) * (1 - smoothstep(158, 184, z)) : 0;
    }
    // Four triangles join this cross-section to the next, wound so that they face up. The last one
    // has no successor.
    if (k < sections) indices.push(...[0, 3, 1, 1, 3, 4, 1, 4, 2, 2, 4, 5].map((corner) => 3 * k + corner));
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setAttribute('color', new BufferAttribute(colours, 4))
    .setIndex(indices);
  geometry.computeVertexNormals();
  const trail = new Mesh(geometry, wildheartTrailOverlayMaterial());
  trail.receiveShadow = true;
  // The ground has the same order, but three draws transparent things after opaque ones, so the
  // earth still comes on top.
  trail.renderOrder = 1;
  return trail;
}

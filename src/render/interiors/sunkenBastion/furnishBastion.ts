// The sunken bastion: a cog has been driven through the wall of a drowned fort, and hangs there over a road of planks.

import { Vector3, Vector4 } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { drawAt } from '../dressings';
import { type Flood, pourWater } from '../flooded/clearWater';
import { lightBeams, waterfalls } from '../flooded/falls';
import { layFloodedFloor } from '../flooded/floodedFloor';
import { letDayIn } from '../flooded/ripples';
import type { Finish } from '../kitPlacements';
import type { Works } from '../works';
import { bastionFloorShader } from './bastionFloor';

const SIDES = [-1, 1] as const;
const LANTERN = 0xffb45c;
const WRECK = { x: -24, y: 2.7, z: 47 };
const HULL = { x: WRECK.x + 16.5, z: WRECK.z, rot: 0, hw: 16.5, hd: 4.3, hangsFrom: WRECK.y - 0.6 };
/** Its own lanterns, and what they throw on its side. */
const HULL_LIGHTS: readonly (readonly [x: number, y: number, z: number])[] = [
  [2, 8, WRECK.z],
  [7, 8.6, WRECK.z],
  [-6, 4.6, WRECK.z - 8],
  [-14, 3.6, WRECK.z - 9],
];
const PLANKS = 4; // yards of road in a piece
const ALOFT: Finish = { overhead: true, runOut: [16, 24] };

const flood: Flood = {
  place: 'bastion',
  level: 0.045,
  colour: 0x1f3d36,
  thick: 0.22,
  glare: 0.22,
  // On both sides of the hull.
  falls: [new Vector3(-20.6, WRECK.z - 5.4, 2), new Vector3(-20.6, WRECK.z + 5.6, 2.4)],
  pillarsFrom: 999,
  mirrored: /* glsl */ `
    vec3 mirrored(vec3 from, vec3 ray) {
      float side = (23.0 - sign(ray.x) * from.x) / max(abs(ray.x), 0.001), height = ray.y * side;
      return mix(uFog * 0.25, uFog * 0.9, smoothstep(0.0, 14.0, height));
    }`,
};

export function furnishBastion(works: Works, layout: HallLayout): void {
  const { cast, fires, group } = works;
  letDayIn([new Vector4(-13, WRECK.z - 1, 8, 0.45)]);
  layPlanks(works, layout);
  hangNets(works, layout);

  cast.add('wreck', WRECK.x, WRECK.y, WRECK.z, Math.PI / 2, 1, { ...ALOFT, overhead: 'whole' });
  works.aloft = { footprint: HULL, topY: 13 };
  for (const [x, y, z] of HULL_LIGHTS) fires.light(x, y, z, LANTERN, 90, 16, 0.5);
  // None where they would hide the wreck from who comes in.
  for (const z of [-4.5, 70, 85, 100]) {
    cast.add('lantern_line', 0, 0, z, 0, 1, ALOFT);
    for (const side of SIDES) fires.light(6 * side, 5.6, z, LANTERN, 40, 14, 0.4);
  }
  for (const { x, z } of layout.pillars) {
    if (drawAt(z, x) < 0.5)
      cast.add('hoisted_loot', 1.35 * x, 3.2 + 0.8 * drawAt(x, z), z + 5.5, 6 * drawAt(x, x + z), 1, ALOFT);
  }
  group.add(
    layFloodedFloor(layout, 'bastion', bastionFloorShader),
    pourWater(layout, flood, fires.sites),
    waterfalls(
      flood.falls.map(({ x, y }, k) => ({
        from: [x - 1.6, 9.5 - k, y],
        to: [x, 0.1, y],
        width: [1.6 + k, 2.6 + k],
        strength: 1,
      })),
    ),
    lightBeams(
      [-4.5, 0, 4.8].map((aside, k) => ({
        from: [-25, 17, WRECK.z + aside],
        to: [-9 + k, 0.2, WRECK.z + 1.2 * aside],
        width: [2.4, 4.6],
        strength: 0.16,
      })),
    ),
  );
}

/** From the door to the dais, over what lies too deep. */
function layPlanks({ cast }: Works, { zMin, dais }: HallLayout): void {
  const end = dais.z - dais.r - 1.2;
  for (let z = end - PLANKS / 2, k = 0; z > zMin; z -= PLANKS, k++) {
    const piece = ['gangway_a', 'gangway_b', 'gangway_c'][Math.floor(3 * drawAt(k, 4.1))];
    cast.add(piece, 0.9 * Math.sin(0.11 * z), 0.02, z, k % 2 ? Math.PI : 0);
  }
}

function hangNets({ cast }: Works, { zMin, zMax, wallX = 23 }: HallLayout): void {
  for (let z = zMin + 8; z < zMax - 6; z += 11)
    for (const side of SIDES)
      if (drawAt(z, 2.9 * side) < 0.6 && (side > 0 || Math.abs(z - WRECK.z) > 9))
        cast.add('hung_net', side * (wallX - 1.1), 1.4, z, -side * (Math.PI / 2), 1.15, { seenFrom: 'front' });
}

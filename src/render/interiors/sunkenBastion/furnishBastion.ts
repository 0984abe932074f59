// The sunken bastion lies on the ground of a lake, which stands in its open arches and comes no further; its garrison stands
// out there, still on watch. A cog has gone down on the place, and through its wall.

import { cryptHallLayout } from '../../../game/content/instances/halls';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { drawAt } from '../dressings';
import { type Flood, pourWater } from '../flooded/clearWater';
import { layFloodedFloor } from '../flooded/floodedFloor';
import { letDayIn } from '../flooded/ripples';
import type { Finish } from '../kitPlacements';
import { makeVaults } from '../vaults';
import type { Works } from '../works';
import { bastionFloorShader, bastionPools } from './bastionFloor';
import { SEA_WINDOWS } from './seaWindows';
import { standingSea } from './standingSea';

const SIDES = [-1, 1] as const;
const LANTERN = 0xffb45c;
const LAKE = 0x74e8bc;
/** It comes in between two pillars, and so not quite straight. */
const WRECK = { x: -24.5, y: 2.7, z: 46.8, turn: -0.04, size: [0.95, 0.78, 0.76] as const };
const HULL = { x: WRECK.x + 11, z: WRECK.z - 0.4, rot: -WRECK.turn, hw: 12, hd: 4.3, hangsFrom: WRECK.y - 0.6 };
/** Its own lanterns, and what they throw on its side. */
const HULL_LIGHTS: readonly (readonly [x: number, y: number, z: number])[] = [
  [-4, 6.8, 36],
  [1, 7.6, 39],
  [-9, 4, 35],
  [-17, 3.8, 37],
];
const ALOFT: Finish = { overhead: true, runOut: [16, 24] };

/** The cog has come through it. */
const vaults = makeVaults(
  cryptHallLayout,
  (x, z) =>
    x < HULL.x + HULL.hw + 3 && Math.abs(z - HULL.z) < HULL.hd + 2.6 + 1.6 * drawAt(Math.round(x), Math.round(z)),
);

const flood: Flood = {
  place: 'bastion',
  level: 0.03,
  colour: 0x16332c,
  thick: 0.3,
  glare: 0.05,
  falls: [],
  pillarsFrom: 999,
  pools: bastionPools,
  // The lake in the arches.
  mirrored: /* glsl */ `
    vec3 mirrored(vec3 from, vec3 ray) {
      float side = (23.0 - sign(ray.x) * from.x) / max(abs(ray.x), 0.001), end = (113.0 - from.z) / max(ray.z, 0.001);
      vec3 met = from + ray * min(side, end);
      float along = mod(met.z - ${SEA_WINDOWS.from.toFixed(2)}, ${SEA_WINDOWS.step.toFixed(2)});
      float lit = end < side ? smoothstep(11.0, 10.0, abs(met.x)) * smoothstep(12.0, 10.0, met.y)
        : smoothstep(0.4, 1.2, along) * smoothstep(${(SEA_WINDOWS.length - 0.4).toFixed(2)}, ${(SEA_WINDOWS.length - 1.2).toFixed(2)}, along) * smoothstep(7.5, 6.0, met.y);
      return mix(uFog * 0.3, vec3(0.1, 0.42, 0.31) * (0.4 + 0.12 * met.y), lit);
    }`,
};

export function furnishBastion(works: Works, layout: HallLayout): void {
  const { cast, fires, group, wallTint } = works;
  const { wallX, zMax } = layout;
  letDayIn([], undefined, true);
  openToLake(works, layout);
  cast.lay(vaults, { tint: wallTint, overhead: true, seenFrom: 'below', runOut: [9, 22] });
  cast.add('sea_gate', 0, 0, zMax, Math.PI, 1, { tint: wallTint, shell: true, seenFrom: 'front', runOut: [11, 18] });
  for (const x of [-20, 20]) cast.add('banner_triple_blue', x, 0, zMax, Math.PI, 2, { seenFrom: 'front' });
  fires.light(0, 6, zMax - 5, LAKE, 150, 24, 0.1);

  cast.add('wreck', WRECK.x, WRECK.y, WRECK.z, Math.PI / 2 - WRECK.turn, WRECK.size, { ...ALOFT, overhead: 'whole' });
  works.aloft = { footprint: HULL, topY: 10 };
  for (const [x, y, z] of HULL_LIGHTS) fires.light(x, y, z, LANTERN, 90, 16, 0.5);
  for (const [side, z] of [
    [-1, 105],
    [1, 106],
  ])
    cast.add('hung_net', side * (wallX - 1.1), 1.4, z, -side * (Math.PI / 2), 1.15, { seenFrom: 'front' });
  group.add(
    layFloodedFloor(layout, 'bastion', bastionPools + bastionFloorShader),
    pourWater(layout, flood, fires.sites),
    standingSea(),
  );
}

function openToLake({ cast, fires, wallTint }: Works, { wallX }: HallLayout): void {
  const finish: Finish = { tint: wallTint, shell: true, seenFrom: 'front' };
  for (const side of SIDES) {
    const yaw = -side * (Math.PI / 2);
    for (const z of SEA_WINDOWS.middles) {
      const isBurst = side < 0 && Math.abs(z - WRECK.z) < 4;
      cast.add(isBurst ? 'burst_arch' : 'sea_arch', side * wallX, 0, z, yaw, 1, finish);
      fires.light(side * (wallX - 3), 3.6, z, LAKE, 46, 15, 0.1);
    }
    for (const [k, z] of SEA_WINDOWS.piers.entries())
      cast.add(k % 2 ? 'banner_blue' : 'banner_triple_blue', side * wallX, 0, z, yaw, 2, { seenFrom: 'front' });
  }
}

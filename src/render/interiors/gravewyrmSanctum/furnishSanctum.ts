// The temple that was built round the bones of a wyrm. One comes in before its face, under its folded wings, and goes on
// through its mouth and between its ribs to the heart.

import { Color } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { type RunOut, UNDIMMED } from '../kitPlacements';
import { STOREY } from '../storeys';
import type { Works } from '../works';
import { beatingHeart } from './heart';
import { hewBones } from './hewnBones';
import { layOfferings } from './offerings';
import { scorchedFloor } from './scorchedFloor';
import { embersOf, type FiryPlace, fireInStone } from './seam';

const WING: RunOut = [11, 19];
const RIBCAGE: RunOut = [13, 21];

const BONES = [
  'wyrm_skull',
  'wyrm_throat',
  'wyrm_arm',
  'wyrm_finger',
  'wyrm_rib',
  'wyrm_foot',
  'wyrm_vertebra',
  'wyrm_cage',
];

/** The passage that the head is wedged over, and its front. */
const GATE = { z: 67, front: 62 };
/** From the middle to the feet of the bones, which stand in the walls: nobody can walk through them. */
const FEET = 22.7;
/** Where the pillars prop them, and of the ribs as many again between. */
const FINGERS = [-5, 10, 25, 40];
const RIBS = [77.5, 85, 92.5, 100, 107.5, 125, 132.5, 140, 147.5];
/** Of the wings, over the pillars. */
const ARM = { x: 13.6, height: 16 };
/** Where some is left between them, a span of so many yards each. */
const SKIN = [-5, 10, 25, 77.5, 92.5, 125];
const SPAN = 15;
/** Its hind feet have the second gate between them. */
const FOOT = { x: 12.4, z: 112 };
/** Over the dais stand two fingers of the hind wings on either side. */
const LAST_FINGERS = [-17, -11, 11, 17];
const SPINE = { from: 74, to: 112, step: 4, height: 18 };
const MOONLIGHT = 0xc4dcf0;

export function furnishSanctum(works: Works, layout: HallLayout): void {
  hewBones(BONES);
  raisePillars(works, layout);
  layOfferings(works);
  const veins = layBones(works, layout);
  placeHead(works);
  works.group.add(
    ...scorchedFloor(works, layout),
    fireInStone(veins),
    embersOf('wyrm_seam'),
    beatingHeart(works, layout),
  );
}

/** Up to the bones. */
function raisePillars({ cast, wallTint }: Works, { pillars }: HallLayout): void {
  for (const { x, z } of pillars)
    cast.add('pillar', x, STOREY, z, 0, [1.9, 1.65, 1.9], { tint: wallTint, overhead: true });
}

/** And answers where fire shows in them. */
function layBones({ cast }: Works, { zMax }: HallLayout): FiryPlace[] {
  const fiery: FiryPlace[] = [{ kind: 'wyrm_seam', x: 0, z: 0, yaw: 0 }];
  const stand = (kind: string, x: number, z: number, yaw: number, runOut: RunOut) => {
    cast.add(kind, x, 0, z, yaw, 1, { overhead: true, runOut });
    fiery.push({ kind: `${kind}_vein`, x, z, yaw });
  };
  for (const [side, yaw] of [
    [-1, 0],
    [1, Math.PI],
  ]) {
    for (const z of FINGERS) stand('wyrm_finger', side * FEET, z, yaw, WING);
    for (const z of RIBS) stand('wyrm_rib', side * FEET, z, yaw, RIBCAGE);
    cast.add('wyrm_arm', side * ARM.x, ARM.height, GATE.front, 0, 1, { overhead: true, runOut: RIBCAGE });
    cast.add('wyrm_foot', side * FOOT.x, 0, FOOT.z, 0, 1, { overhead: true, runOut: RIBCAGE });
    for (const [k, z] of SKIN.entries()) {
      const kind = (k + side) % 2 ? 'wyrm_web_a' : 'wyrm_web_b';
      cast.add(kind, side * FEET, 0, side < 0 ? z : z + SPAN, yaw, 1, { overhead: true, runOut: WING });
    }
  }
  // Spread like a crown.
  for (const x of LAST_FINGERS) stand('wyrm_finger', x, zMax - 0.3, Math.PI / 2 - 0.022 * x, WING);
  for (let z = SPINE.from; z < SPINE.to; z += SPINE.step)
    cast.add('wyrm_vertebra', 0, SPINE.height, z, 0, 1, { overhead: true, runOut: RIBCAGE });
  return fiery;
}

/** Fire with a slit in it: outline by outline, each nearer to whoever comes. */
const EYE = [
  { width: 1.5, height: 0.86, colour: new Color(0.06, 0.34, 0.02) },
  { width: 1.16, height: 0.64, colour: new Color(0.3, 0.95, 0.08) },
  { width: 0.72, height: 0.46, colour: new Color(0.95, 1.2, 0.36) },
  { width: 0.17, height: 0.6, colour: new Color(0.01, 0.05, 0.01) },
];
const EYE_SLANT = 0.42;

function openEye({ cast }: Works, side: number): void {
  for (const [k, { width, height, colour }] of EYE.entries()) {
    const corners = Array.from({ length: 12 }, (_, corner) => {
      const turn = (2 * Math.PI * corner) / 12;
      // Pointed at both ends.
      const [across, up] = [width * Math.cos(turn), height * Math.sin(turn) * Math.abs(Math.sin(turn)) ** 0.35];
      const [x, y] = [across, up + EYE_SLANT * across];
      return [side * (6.7 + x), 9.35 + y, GATE.front - 2.9 - 0.06 * k] as const;
    });
    cast.face(side > 0 ? corners.reverse() : corners, colour, 'glow');
  }
}

/** It looks toward the entrance. What light falls on it from above has no other use. */
function placeHead(works: Works): void {
  const { cast, fires, torch } = works;
  const { front, z } = GATE;
  cast.add('wyrm_skull', 0, 0, front, Math.PI, 1, { overhead: true, runOut: UNDIMMED });
  cast.add('wyrm_throat', 0, 0, z, 0, 1, { overhead: true, runOut: UNDIMMED });
  fires.light(0, 13, front - 12, MOONLIGHT, 110, 19, 0);
  for (const side of [-1, 1]) {
    openEye(works, side);
    fires.flame(7 * side, 8.9, front - 1.4, 2, torch);
    fires.light(6.6 * side, 9.2, front - 4, torch.light, 34, 12);
    fires.light(3.6 * side, 3, z, torch.light, 14, 10);
  }
}

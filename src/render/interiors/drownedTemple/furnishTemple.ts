// The drowned temple: a weeping god whose mouth is the gate, under a roof that is broken open.

import { Vector4 } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { drawAt } from '../dressings';
import { pourWater } from '../flooded/clearWater';
import { lightBeams, type Strip, waterfalls } from '../flooded/falls';
import { layFloodedFloor } from '../flooded/floodedFloor';
import { letDayIn } from '../flooded/ripples';
import { UNDIMMED } from '../kitPlacements';
import { STOREY } from '../storeys';
import type { Works } from '../works';
import { FOOT, raiseDome } from './brokenDome';
import { templeFloorShader } from './templeFloor';
import { OPENING, SPRING, TEARS, templeFlood } from './templeWater';

const SIDES = [-1, 1] as const;

const LAMP = 0xffa850;
const PEARL = 0xe4f6ea;
const DAY = 0xf4ecd8;

/** Of daylight: under the opening, and over the dais. */
const BEAMS: readonly (readonly [x: number, z: number, width: number, strength: number])[] = [
  [-8, 12, 5, 0.12],
  [-4, 21, 6, 0.16],
  [4, 14, 4, 0.12],
  [8, 23, 7, 0.18],
  [-2, 116, 9, 0.4],
  [3, 119, 6, 0.35],
];

export function furnishTemple(works: Works, layout: HallLayout): void {
  const { cast, fires, group } = works;
  const { wallX, zMin, zMax, dais, stubs } = layout;
  const [{ z, hd }] = stubs;
  letDayIn(
    [
      new Vector4(OPENING.x, OPENING.z, OPENING.radius, 1),
      new Vector4(2, 49, 6, 0.6),
      new Vector4(dais.x, dais.z, 10, 1.15),
    ],
    z - hd,
  );
  raiseDome(works, wallX, { ...OPENING, hole: OPENING.radius, radius: 23, rise: 12, from: zMin, to: z - hd });
  raiseDome(works, wallX, { x: dais.x, z: dais.z, hole: 5, radius: 15.5, rise: 8, from: z + hd, to: zMax });
  raiseColumns(works, layout);
  hangVines(works, layout);
  cast.add('round_window', 0, 7.6, zMax - 0.7, Math.PI, 1, { seenFrom: 'front' });
  // His head is hewn from the wall over the gate.
  cast.add('weeping_god', 0, 0, z - hd + 3.6, Math.PI, [1, 0.85, 1], { overhead: true });
  fires.light(OPENING.x, 14, OPENING.z, DAY, 260, 26, 0);
  fires.light(dais.x, 13, dais.z, DAY, 420, 28, 0);
  reachOut(works, layout);
  growWeed(works, layout);
  leanColumns(works);
  floatLamps(works, layout);
  strewThreshold(works);
  group.add(
    layFloodedFloor(layout, 'temple', templeFloorShader),
    pourWater(layout, templeFlood, fires.sites),
    waterfalls([
      ...SIDES.map(
        (side): Strip => ({
          from: [side * TEARS.x, 8.6, TEARS.z + 0.6],
          to: [side * TEARS.x, 0.2, TEARS.z],
          width: [1.5, 2.1],
          strength: 1,
        }),
      ),
      { from: [0, 9.4, zMax - 1.6], to: [0, 0.2, SPRING.z], width: [3.2, 4.6], strength: 1 },
    ]),
    lightBeams(
      BEAMS.map(([x, z, width, strength]) => ({
        from: [x + 5, OPENING.height + 2, z - 5],
        to: [x - 3, 0.3, z + 3],
        width: [0.7 * width, 1.3 * width],
        strength,
      })),
    ),
  );
}

/** Up to the domes. */
function raiseColumns({ cast, wallTint }: Works, { pillars }: HallLayout): void {
  for (const { x, z } of pillars)
    cast.add('pillar', x, STOREY, z, 0, [1.9, (FOOT - STOREY) / 4, 1.9], { tint: wallTint, overhead: true });
}

/** Thick along the walls, and none where feet go; leaves may lie anywhere. */
function growWeed({ cast }: Works, { zMin, zMax, stubs: [gate] }: HallLayout): void {
  for (let z = zMin + 5; z < zMax - 5; z += 4.6)
    for (const side of SIDES) {
      if (Math.abs(z - gate.z) < gate.hd + 1.6) continue;
      const v = drawAt(3.1 * side, 1.3 * z);
      const turn = 6.28 * drawAt(z, side);
      if (v < 0.42) cast.add('temple_reeds', side * 21.9, 0, z + 2 * v, turn, 0.85 + 0.6 * drawAt(z, v));
      if (v > 0.3 && v < 0.8)
        cast.add(
          v < 0.55 ? 'lily_bed' : 'lily_few',
          side * (11 + 9 * drawAt(v, z)),
          templeFlood.level + 0.01,
          z,
          turn,
          1 + 0.5 * v,
        );
    }
}

/** Where one comes in, what drifts is held back by the door. */
const THRESHOLD: {
  lilies: readonly (readonly [kind: string, x: number, z: number])[];
  lamps: readonly (readonly [x: number, z: number])[];
} = {
  lilies: [
    ['lily_bed', -5.9, -5.6],
    ['lily_few', 7.1, -4.4],
    ['lily_few', -9.3, -2.2],
    ['lily_bed', 9.9, -1.4],
  ],
  lamps: [
    [-4.9, -4.2],
    [-7.6, -4.6],
    [5.3, -3.6],
    [7.4, -1.2],
  ],
};

function strewThreshold(works: Works): void {
  for (const [kind, x, z] of THRESHOLD.lilies) works.cast.add(kind, x, templeFlood.level + 0.01, z, x, 1.1);
  for (const [x, z] of THRESHOLD.lamps) {
    floatLamp(works, x, z, x, 1.35);
    works.fires.light(x, 0.9, z, LAMP, 6, 6, 1);
  }
}

function floatLamp({ cast, fires }: Works, x: number, z: number, yaw: number, size: number): void {
  cast.add('lotus_lamp', x, templeFlood.level, z, yaw, size);
  fires.addTorchGlow(x, z, LAMP, templeFlood.level + 0.03, 0.25);
}

const LEANING: readonly (readonly [side: number, z: number, size: number])[] = [
  [-1, 1, 1.1],
  [1, 31, 1.25],
  [-1, 48, 1],
  [1, 88, 1.15],
  [-1, 104, 1.2],
];

function leanColumns({ cast }: Works): void {
  for (const [side, z, size] of LEANING)
    cast.add('leaning_column', side * 22, 0, z, -side * (Math.PI / 2), size, { seenFrom: 'front' });
}

/** Somebody still sets them afloat. They gather along the steps and drift toward the god's mouth. */
function floatLamps(works: Works, { zMin, stubs: [gate] }: HallLayout): void {
  const to = gate.z - gate.hd - 2;
  for (let k = 0; k < 44; k++) {
    const [share, side] = [Math.sqrt(drawAt(k, 5.1)), k % 2 ? 1 : -1];
    const z = zMin + 4 + (to - zMin - 4) * share;
    const out = 9.2 + 7.5 * drawAt(5.3, k) ** 1.7 - 2 * share ** 6;
    floatLamp(works, side * out, z, 6 * drawAt(k, k), 1.1 + 0.6 * drawAt(k, 2.2));
    if (k % 4 < 2) works.fires.light(side * out, 0.9, z, LAMP, 5, 5, 1);
  }
}

/** His hands, over the dais. */
function reachOut({ cast, fires }: Works, { zMax }: HallLayout): void {
  for (const [side, hand] of [
    [-1, 'god_hand_right'],
    [1, 'god_hand_left'],
  ] as const) {
    const finish = { overhead: true, runOut: UNDIMMED };
    cast.add(hand, 8.6 * side, 5, zMax - 0.6, Math.PI - 0.12 * side, 1.15, finish);
    fires.light(7.6 * side, 8.4, zMax - 9.4, PEARL, 110, 17, 0);
  }
}

function hangVines({ cast }: Works, { pillars, zMin, zMax, wallX }: HallLayout): void {
  for (const { x, z } of pillars)
    for (let k = 0; k < 4; k++)
      if (drawAt(x + k, z) < 0.55) {
        const turn = (k * Math.PI) / 2;
        cast.add('hanging_vines', x + 0.86 * Math.sin(turn), 4.3, z + 0.86 * Math.cos(turn), turn, [0.95, 1, 1]);
      }
  for (let z = zMin + 3; z < zMax; z += 5.3)
    for (const side of SIDES)
      if (drawAt(z, 4.4 * side) < 0.5)
        cast.add(
          'hanging_vines',
          side * (wallX - 1),
          4.6 + 2 * drawAt(side, z),
          z,
          -side * (Math.PI / 2),
          [2.2, 1.3, 1],
          { seenFrom: 'front' },
        );
}

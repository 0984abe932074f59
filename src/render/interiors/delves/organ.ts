// The organ of the Litany has grown along the walls; and its hymns lie on the water.

import { Color } from 'three';
import { BLACKWATER_LEVEL, litanyFloorAt } from '../../../game/content/instances/delves/litanyFloor';
import type { LitanyRoomId, LitanyRoomLayout } from '../../../game/content/instances/delves/litanyRooms';
import { valueNoise } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import { insideOf, inwardOutline, piecesOf } from '../halls';
import { type Finish, type RunOut, UNDIMMED } from '../kitPlacements';
import type { Works } from '../works';
import { type ChoirPlan, headroomAt, MOONLIGHT } from './choirPlan';

const shade = new Color();
/** What its pipes glow with, by which one knows the rooms apart. */
const breaths: Record<LitanyRoomId, number> = {
  litany_sluice: 0x5cff9c,
  litany_ledger: 0xffd468,
  litany_ring: 0x6cb0ff,
  litany_baptistry: 0xf4f4ff,
  litany_choir_loft: 0xc07cff,
  litany_causeway: 0x58f0ff,
  litany_apse: 0xc4ffe8,
};
const CANDLE = 0xffbe70;
const SIDES = [-1, 1] as const;
const SEEN: RunOut = [12, 26];
/** Of a rank as it is drawn: its width, and its longest pipe. */
const RANK = 1.42;
const LONGEST = 2.5;
const FRONT = 4.4;

const isGreat = ({ moduleId }: LitanyRoomLayout): boolean => moduleId === 'litany_apse';

/** Lit from its foot, as a stage is; the way on stays open. */
function raiseFront({ cast, fires }: Works, room: LitanyRoomLayout, far: number, width: number): void {
  const breath = breaths[room.moduleId];
  const finish: Finish = { floor: 0, runOut: UNDIMMED, seenFrom: 'front' };
  if (isGreat(room)) {
    cast.add('great_organ', 0, 0, far - 2.6, Math.PI, 4, finish);
    // Its tin is so pale that more would burn out.
    for (const side of SIDES) fires.light(side * 8, 7, far - 13, MOONLIGHT, 80, 22, 0);
    fires.light(0, 2, far - 8, CANDLE, 50, 14, 0.3);
  } else {
    cast.add('organ_front', 0, 0, far - 1.2, Math.PI, Math.max(3.4, width / FRONT), finish);
    for (const side of SIDES) fires.light(side * 4, 4.4, far - 4.5, breath, 90, 18, 0.4);
    fires.light(0, 2, far - 6, CANDLE, 260, 22, 0.3);
  }
  fires.addTorchGlow(0, far - 4, breath, 0.1, 2);
  for (const side of SIDES)
    for (let k = 2; k < 6; k++) cast.add('candle_triple', 1.5 * k * side, 0, far - 4.6 + 0.09 * k * k, k * side, 2.4);
}

export function* raiseOrgan(works: Works, room: LitanyRoomLayout, choir: ChoirPlan): Generator<void> {
  const { cast, fires } = works;
  const outline = inwardOutline(room.walkable[0].points);
  const far = Math.max(...outline.map(({ z }) => z));
  const breath = breaths[room.moduleId];
  let count = 0;
  for (const [k, from] of outline.entries()) {
    yield;
    const to = outline[(k + 1) % outline.length];
    if (from.z === far && to.z === far) {
      raiseFront(works, room, far, Math.abs(to.x - from.x));
      continue;
    }
    // The great one reaches round these corners.
    if (isGreat(room) && Math.max(from.z, to.z) === far) continue;
    for (const { x, z, yaw, length } of piecesOf({ from, to }, 4.6)) {
      const swell = valueNoise(0.09 * x + 5, 0.09 * z, 417);
      count++;
      if (swell < 0.24) continue;
      const [sin, cos] = [Math.sin(yaw), Math.cos(yaw)];
      const headroom = headroomAt(choir, x, z);
      const height = Math.min(1.6 + 4.6 * swell, (headroom - 0.2) / LONGEST);
      cast.add(
        count % 2 ? 'organ_rank_A' : 'organ_rank_B',
        x + 1.1 * sin,
        -0.3,
        z + 1.1 * cos,
        yaw,
        [length / RANK, height, 2.8],
        {
          floor: 0,
          runOut: SEEN,
          seenFrom: 'front',
        },
      );
      if (swell > 0.45 && count % 4 === 1 && headroom > 8)
        cast.add('organ_trumpets', x + 1.5 * sin, 6, z + 1.5 * cos, yaw, 1, { overhead: true, runOut: SEEN });
      if (count % 2) continue;
      const [outX, outZ] = [x + 2.8 * sin, z + 2.8 * cos];
      if (count % 4 === 0) {
        cast.add('candle_triple', x + 1.7 * sin, 0, z + 1.7 * cos, count, 1.8);
        fires.light(outX, 1.6, outZ, CANDLE, 22, 9, 0.5);
      } else fires.light(outX, 3, outZ, breath, 38, 12, 0.5);
    }
  }
}

const brass = new Color(0xc4a75a);
const green = new Color(0x5f9478);
const note = new Color(0xd8c48a);
/** Between two lines. */
const STEP = 0.62;

/** It sways from wall to wall, and ends before the organ. */
const wayOfSong = (z: number): number => 9 * (valueNoise(0.05 * z, 8, 99) - 0.5) + 2.2 * Math.sin(0.11 * z);

/** What was sung runs through the whole floor, under water too: five lines of brass, and notes of bone on them. */
export function* inlayScore({ cast }: Works, room: LitanyRoomLayout): Generator<void> {
  const { points } = room.walkable[0];
  const lineAt = (line: number, z: number) => wayOfSong(z) + STEP * (line - 2) * (1 + 0.3 * Math.sin(0.07 * z + 1));
  const on = (x: number, z: number, up = 0.03) => [x, litanyFloorAt(room, x, z) + up, z] as const;
  for (let z = room.zMin; z < room.zMax - 1; z++) {
    if (z % 16 === 0) yield;
    for (let line = 0; line < 5; line++) {
      const [from, to] = [lineAt(line, z), lineAt(line, z + 1)];
      if (drawAt(line + 0.3, z) < 0.06 || !insideOf(points, from, z) || !insideOf(points, to, z + 1)) continue;
      shade.copy(brass).lerp(green, 0.8 * drawAt(z, line));
      cast.face([on(from - 0.07, z), on(to - 0.07, z + 1), on(to + 0.07, z + 1), on(from + 0.07, z)], shade);
    }
    if (z % 3 || drawAt(z, 9) < 0.2) continue;
    const x = lineAt(Math.floor(5 * drawAt(z, 1.7)), z);
    if (!insideOf(points, x, z)) continue;
    const head = Array.from({ length: 8 }, (_, k) => {
      const turn = (-k / 8) * FULL_TURN;
      return on(x + 0.3 * Math.sin(turn) + 0.06 * Math.cos(turn), z + 0.4 * Math.cos(turn), 0.045);
    });
    cast.face(head.reverse(), note);
    const side = drawAt(x, z) < 0.5 ? -1 : 1;
    const [stem, until] = [z + 0.34 * side, x + 1.9 * side];
    const [low, high] = [Math.min(x, until), Math.max(x, until)];
    cast.face(
      [
        on(low, stem + 0.06, 0.045),
        on(high, stem + 0.06, 0.045),
        on(high, stem - 0.06, 0.045),
        on(low, stem - 0.06, 0.045),
      ],
      note,
    );
  }
}

const paper = new Color(0xe6dcc0);
const wetPaper = new Color(0x9fae98);
const ink = new Color(0x2c3230);

/** They drift toward where they were sung. */
export function strewHymns({ cast }: Works, room: LitanyRoomLayout): void {
  const { points } = room.walkable[0];
  const { zMin, zMax } = room;
  for (let k = 0; k < 1.3 * (zMax - zMin); k++) {
    const z = zMin + (zMax - zMin) * drawAt(k, 0.3);
    const x = wayOfSong(z) + 13 * (drawAt(0.7, k) - 0.5) * (0.4 + drawAt(k, k));
    if (!insideOf(points, x, z)) continue;
    const floor = litanyFloorAt(room, x, z);
    const floats = floor < BLACKWATER_LEVEL;
    const y = (floats ? BLACKWATER_LEVEL + 0.02 : floor + 0.05) + 0.01 * drawAt(k, 4);
    const turn = 6.28 * drawAt(k, 2);
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const at = (u: number, v: number, up = 0) => [x + u * cos + v * sin, y + up, z - u * sin + v * cos] as const;
    const [w, h] = [0.3, 0.42];
    const put = (corners: Parameters<typeof cast.face>[0], colour: Color) => cast.face(corners, colour, 'plain');
    shade.copy(floats ? paper : wetPaper).multiplyScalar(0.8 + 0.3 * drawAt(2, k));
    // Folded down the middle, as it lay on the desk.
    put([at(-w, h, 0.05), at(0, h), at(0, -h), at(-w, -h, 0.03)], shade);
    shade.multiplyScalar(0.9);
    put([at(0, h), at(w, h, 0.07), at(w, -h, 0.04), at(0, -h)], shade);
    shade.lerp(ink, 0.5);
    for (const v of [0.24, 0, -0.24])
      put(
        [at(-0.25, v + 0.035, 0.08), at(0.25, v + 0.035, 0.09), at(0.25, v - 0.035, 0.09), at(-0.25, v - 0.035, 0.08)],
        shade,
      );
  }
}

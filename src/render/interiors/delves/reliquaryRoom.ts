// The four rooms of the Collapsed Reliquary. They share stone, dust and candlelight; by what stands for its pillars, lines
// its walls and lies in its aisle each is known at a glance.

import { Color } from 'three';
import type { ReliquaryRoomId } from '../../../game/content/instances/delves/delveRooms';
import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import { placeDaisStone, placeStubs, placeWalls } from '../halls';
import { raiseUpperWalls } from '../storeys';
import type { Works } from '../works';
import { type Hole, raiseBrokenVault } from './brokenVault';
import { CANDLELIGHT, type Pier, raiseHands, raisePiers } from './heldVault';
import { buildMotes } from './motes';
import { layTiledFloor, type Tiles } from './tiledFloor';

const QUARTER = Math.PI / 2;
const SIDES = [-1, 1] as const;

interface Look {
  /** In place of the vault's pillars. */
  piers: Pier | 'hands';
  tiles: Tiles;
  /** One after another against both long walls, this far apart. */
  bays: readonly (readonly [kind: string, size: number])[];
  every: number;
  /** Yards from the wall to the middle of a bay. */
  out: number;
  /** How high the candles stand there. */
  glow: number;
  /** In the aisle, where something stops one's feet. */
  clutter: string;
  /** Small things that lead along the aisle. */
  path: readonly string[];
  /** Where the vault has come down. */
  fallen: readonly Hole[];
  /** What it was painted with. */
  paint?: Color;
}

const looks: Record<ReliquaryRoomId, Look> = {
  reliquary_sunken_ossuary: {
    piers: { kind: 'skull_pier', wider: 0.3 },
    tiles: [0x8c8474, 0x6f6656],
    bays: [['charnel_bay', 1.6]],
    every: 6.5,
    out: 1.6,
    glow: 0.9,
    clutter: 'bone_heap',
    path: ['skull_candle', 'skull', 'skull'],
    fallen: [
      { x: -9, z: 31, r: 6 },
      { x: 13, z: 56, r: 6.5 },
    ],
  },
  reliquary_bell_niche: {
    piers: { kind: 'bell_pier', wider: 1 },
    tiles: [0x80807c, 0x5c6468],
    bays: [
      ['bell_stand', 1.45],
      ['plaque_candles', 2],
    ],
    every: 8,
    out: 2.6,
    glow: 1.2,
    clutter: 'bell_fallen',
    path: ['candle_triple', 'candle_lit'],
    fallen: [{ x: 8, z: 47, r: 6 }],
  },
  reliquary_saintless_hall: {
    piers: 'hands',
    tiles: [0x8f8470, 0x6e4e44],
    bays: [
      ['saint', 1.8],
      ['saint_feet', 1.8],
      ['saint', 1.8],
    ],
    every: 8.5,
    out: 2.4,
    glow: 2,
    clutter: 'saint_head',
    path: ['candle_triple'],
    // What is left of it over the aisle, the hands hold.
    fallen: [-7, 3, 14, 27, 40, 53, 66, 80].flatMap((z) => [-10, 0, 10].map((x) => ({ x, z, r: 11.5 }))),
    paint: new Color(0x3c5cac),
  },
  reliquary_finale: {
    piers: { kind: 'tomb_pier', wider: 0.33 },
    tiles: [0x72665e, 0x594844],
    bays: [['choir_stall', 1.6]],
    every: 6.3,
    out: 2,
    glow: 3.4,
    clutter: 'rubble_heap',
    path: ['skull_candle', 'candle_triple'],
    fallen: [],
  },
};

function candlelight({ fires }: Works, x: number, y: number, z: number, strength = 1): void {
  fires.light(x, y + 0.9, z, CANDLELIGHT, 13 * strength, 8, 0.8);
}

function lineWalls(works: Works, { bays, every, out, glow }: Look, { wallX, zMin, zMax, stubs }: HallLayout): void {
  const { cast, wallTint } = works;
  const line = wallX - out;
  for (const side of SIDES) {
    let count = side > 0 ? 1 : 0;
    for (let z = zMin + 7; z < zMax - 5; z += every, count++) {
      const isInStub = stubs.some((stub) => Math.abs(stub.z - z) < stub.hd + 2.4 && side * stub.x > 0);
      if (isInStub) continue;
      const [kind, size] = bays[count % bays.length];
      cast.add(kind, side * line, 0, z, -side * QUARTER, size, { tint: wallTint });
      if (count % 2) candlelight(works, side * (line - 1.8), glow, z);
    }
  }
}

/** Candles on both sides of the way, and at the foot of every pillar. */
function lightTheWay(works: Works, { path }: Look, { zMin, dais, pillars }: HallLayout): void {
  let count = 0;
  for (let z = zMin + 9; z < dais.z - dais.r - 3; z += 5.5, count++)
    for (const side of SIDES) {
      const [x, kind] = [side * (5.2 + 0.8 * drawAt(z, side)), path[count % path.length]];
      works.cast.add(kind, x, 0, z + drawAt(side, z), 6 * drawAt(z, x), 1.6);
      if (kind !== 'skull' && count % 2) candlelight(works, x, 0.2, z);
    }
  for (const { x, z } of pillars)
    for (const [dx, dz] of [
      [1.5, 0.7],
      [-1.2, 1.3],
      [0.3, -1.7],
    ])
      works.cast.add(drawAt(x + dx, z) < 0.6 ? 'candle_triple' : 'candle_lit', x + dx, 0, z + dz, dx * z, 1.5);
}

/** A beam across the passage between two walls, and the bell that hangs in it. */
function hangBells({ cast, wallTint }: Works, { stubs, pillars }: HallLayout): void {
  for (const z of new Set(pillars.map((pillar) => pillar.z))) cast.add('bell_hung', 0, 4.4, z, z, 0.75);
  for (const z of new Set(stubs.map((stub) => stub.z))) {
    cast.add('arch', 0, 0, z, 0, [3.15, 1.9, 2], { tint: wallTint });
    cast.add('bell_hung', 0, 3.6, z, 0, 1.1);
  }
}

function placeTombs({ cast, wallTint }: Works, { tombs }: HallLayout): void {
  for (const { x, z } of tombs) {
    const side = x < 0 ? 1 : -1;
    cast.add(drawAt(x, z) < 0.5 ? 'coffin' : 'coffin_decorated', x, 0, z, 0, 1, { tint: wallTint });
    cast.add('skull_candle', x + 1.5 * side, 0, z + 2.5, drawAt(z, x) * 6, 1.4);
  }
}

/** A ring of small flames, at which the dais begins. */
function ringDais(works: Works, { x, z, r }: Point & { r: number }, kinds: readonly string[]): void {
  const count = Math.round(1.5 * r);
  for (let k = 0; k < count; k++) {
    const turn = ((k + 0.5) / count) * FULL_TURN;
    const [px, pz] = [x + Math.sin(turn) * (r - 0.3), z + Math.cos(turn) * (r - 0.3)];
    works.cast.add(kinds[k % kinds.length], px, 0.04, pz, turn, 1.5);
    if (k % 3 === 0) candlelight(works, px, 0.2, pz, 1.2);
  }
  works.fires.addTorchGlow(x, z, CANDLELIGHT, 0.08, r / 4.4);
}

/** Step by step, for a room is built while its neighbour is fought over. */
export function* placeReliquaryRoom(works: Works, layout: HallLayout, room: ReliquaryRoomId): Generator<void> {
  const { cast, wallTint } = works;
  const { zMin, zMax, wallX, dais, clutter = [] } = layout;
  const look = looks[room];
  // No two rooms have decayed alike.
  yield* layTiledFloor(works, layout, look.tiles, 140 * Object.keys(looks).indexOf(room));
  yield;
  placeWalls(works, layout);
  raiseUpperWalls(works, layout);
  yield;
  yield* raiseBrokenVault(works, layout, look.fallen, look.paint);
  if (look.piers === 'hands') raiseHands(works, layout);
  else raisePiers(works, layout, look.piers);
  yield;
  placeStubs(works, layout.stubs);
  placeDaisStone(works, layout);
  placeTombs(works, layout);
  yield;
  lineWalls(works, look, layout);
  yield;
  lightTheWay(works, look, layout);
  yield;
  for (const { x, z } of clutter) {
    cast.add(look.clutter, x, 0, z, drawAt(x, z) * FULL_TURN, 1, { tint: wallTint });
    if (look.clutter === 'rubble_heap') candlelight(works, x, 0.6, z);
  }
  ringDais(works, dais, room === 'reliquary_finale' ? ['skull_candle', 'candle_triple'] : ['candle_triple']);
  if (room === 'reliquary_bell_niche') hangBells(works, layout);
  if (room === 'reliquary_sunken_ossuary')
    for (const z of [6, 27, 53]) {
      cast.add('bone_chandelier', 0, 4.4, z, 0.4, 1.7);
      works.fires.light(0, 4.6, z, CANDLELIGHT, 40, 14, 0.6);
    }
  if (room === 'reliquary_finale') {
    cast.add('bell_hung', dais.x, 4.3, dais.z + 5, 0.2, 1.5);
    for (const side of SIDES)
      cast.add('saint', dais.x + 9 * side, 0, zMax - 3, Math.PI - 0.2 * side, 1.5, { tint: wallTint });
  }
  for (const [side, z] of [
    [-1, zMin + 2.4],
    [1, zMin + 2.4],
  ])
    cast.add('rubble_half', side * (wallX - 4), 0, z, side * QUARTER, 1.5, { tint: wallTint });
  works.group.add(buildMotes({ minX: -wallX, maxX: wallX, minZ: zMin, maxZ: zMax }, 'dust'));
}

// What stands in a hall: the dead or the cargo between the pillars, candles on the dais, bones in the aisle, and what
// lines the walls. Each place has its own.

import { Color } from 'three';
import { DAIS, type HallLayout, tombHash } from '../../game/content/instances/rooms';
import type { InteriorVariant } from '../../game/content/instances/variants';
import { TOMB } from '../../game/content/models/sizes';
import type { Point } from '../../game/content/shared/geometry';
import { drawAt, isArena, torchStyles } from './dressings';
import { WALL_SCALE } from './halls';
import type { Works } from './works';

const TURN = 2 * Math.PI;
const QUARTER = Math.PI / 2;
const SIDES = [-1, 1] as const;
/** Turned toward the aisle. */
const inward = (side: number): number => -side * QUARTER;

/** Paler than the walls behind it. */
const MARBLE = new Color(0xfff0dc).multiplyScalar(1.5);
const CANDLE = { colour: 0xffb060, intensity: 7, radius: 7 };

/** Candles are many, and light only what is beside them. */
function candlelight({ fires, variant, torch }: Works, x: number, y: number, z: number, strength = 1): void {
  const colour = variant === 'nythraxis' || variant === 'sanctum' ? torch.light : CANDLE.colour;
  fires.light(x, y + 1.1, z, colour, CANDLE.intensity * strength, CANDLE.radius, 0.8);
}

type Furnish = (works: Works, layout: HallLayout) => void;
/** What a variant doesn't name is as in most halls. */
type ByVariant<Row> = Partial<Record<InteriorVariant, Row>>;

export function placeTombs(works: Works, { tombs }: HallLayout): void {
  const place = betweenPillars[works.variant] ?? placeCoffin;
  for (const { x, z } of tombs) place(works, x, z);
}

const betweenPillars: ByVariant<(works: Works, x: number, z: number) => void> = {
  bastion: placeCargo,
  temple: placeShrine,
  arena_drowned: placeShrine,
  crypt: placeMarbleCoffin,
};

function placeCargo({ cast }: Works, x: number, z: number): void {
  const askew = drawAt(z, x) * 0.4 - 0.2;
  const turn = drawAt(x, z * 2.1) * Math.PI;
  if (tombHash({ x, z }) < 0.5) {
    cast.add('crates_stacked', x, 0, z - 1, askew * 0.3, 1);
    cast.add('barrel_large', x + 0.1, 0, z + 1.3, turn, 0.85);
  } else {
    cast.add('box_stacked', x, 0, z - 1, askew * 0.3, 0.6);
    cast.add('keg', x - 0.1, 0, z + 1.3, turn, 0.9);
  }
}

function placeShrine(works: Works, x: number, z: number): void {
  const { cast, wallTint } = works;
  const side = x < 0 ? 1 : -1;
  // On a plinth as large as the body that stops one.
  const size = [(2 * TOMB.halfWidth) / 2.17, 0.22, (2 * TOMB.halfDepth) / 2.17] as const;
  cast.add('floor_foundation_allsides', x, 0, z, 0, size, { tint: wallTint });
  cast.add('shrine_candles', x, 0.44, z, side * QUARTER, 1.45);
  const candle = tombHash({ x, z }) < 0.5 ? 'candle_triple' : 'skull_candle';
  cast.add(candle, x, 0.44, z + 1.5, drawAt(z, x) * Math.PI, 1.3);
  if (drawAt(z * 1.3, x) > 0.5) cast.add('skull', x, 0.44, z - 1.5, drawAt(x, z) * TURN, 1.2);
  candlelight(works, x + side, 1, z);
}

function placeCoffin({ cast, wallTint }: Works, x: number, z: number, tint = wallTint): void {
  const side = x < 0 ? 1 : -1;
  cast.add(tombHash({ x, z }) < 0.55 ? 'coffin' : 'coffin_decorated', x, 0, z, 0, 1, { tint });
  const end = z + TOMB.halfDepth + 0.45;
  if (drawAt(z * 1.9, x) > 0.55) cast.add('skull', x + 1.6 * side, 0, end, drawAt(x, z) * TURN, 1.3);
}

/** With candles, or the dark between the pillars would keep it. */
function placeMarbleCoffin(works: Works, x: number, z: number): void {
  const { cast, fires } = works;
  const side = x < 0 ? 1 : -1;
  placeCoffin(works, x, z, MARBLE);
  for (const out of [-1, 1]) {
    const beside = z + out * (TOMB.halfDepth + 0.2);
    cast.add('candle_triple', x + 1.7 * side, 0, beside, drawAt(z, x + out) * TURN, 1.5);
  }
  candlelight(works, x + 2.2 * side, 1, z, 2.6);
  fires.addTorchGlow(x + 1.2 * side, z, CANDLE.colour, 0.08, 0.55);
}

const RING: ByVariant<readonly [odd: string, even: string, scale: number]> = {
  bastion: ['candle_triple', 'candle_triple', 1.3],
  sanctum: ['skull_candle', 'candle_triple', 1.4],
  temple: ['candle_triple', 'shrine_candles', 1.3],
};

export function placeDais(works: Works, { dais, daisRaised }: HallLayout): void {
  const { cast, fires, variant, torch } = works;
  const { x, z, r } = dais;
  if (!daisRaised) {
    fires.addTorchGlow(x, z, torch.light, 0.07, 2.4);
    return;
  }
  const top = DAIS.height;
  fires.addTorchGlow(x, z, torch.light, top + 0.08, 1.6);
  const [odd, even, scale] = RING[variant] ?? ['skull', 'candle_triple', 1.3];
  // Twice as many flames as stands, so that the boss is framed by them.
  for (let k = 0; k < 12; k++) {
    const angle = (k / 12) * TURN + 0.35;
    const [px, pz] = [x + Math.sin(angle) * (r - 0.9), z + Math.cos(angle) * (r - 0.9)];
    const kind = k % 2 ? 'candle_triple' : k % 4 ? odd : even;
    cast.add(kind, px, top, pz, drawAt(px, pz) * Math.PI, kind === 'candle_triple' ? 1.5 : scale);
    if (k % 3 === 0) candlelight(works, px, top, pz, 1.4);
  }
  if (variant === 'bastion') {
    cast.add('chest_gold', x - 2.2, top, z + r - 3.4, Math.PI + 0.3, 1.7);
    cast.add('coin_stack_medium', x + 1.8, top, z + r - 3.2, 0.8, 2);
    cast.add('coin_stack_medium', x - 0.5, top, z + r - 2.9, 2.1, 1.6);
    cast.add('chest', x + 3.6, top, z + r - 3.6, Math.PI - 0.4, 1.5);
    cast.add('trunk_large_A', x + 4.6, 0, z + r + 2.2, Math.PI - 0.4, 1.5);
    fires.light(x - 1, top + 2.2, z + r - 4.4, 0xffd070, 14, 8, 0.2);
  } else if (variant === 'temple') {
    cast.add('chest_gold', x + 2.4, top, z + r - 3.6, Math.PI - 0.3, 1.4);
    cast.add('coin_stack_medium', x - 2, top, z + r - 3.4, -0.7, 1.5);
    cast.add('skull_candle', x, top + 0.02, z, 0, 1.6);
  }
}

interface Aisle {
  /** Heaps, the way from one to the next, and how they sway from side to side. */
  count: number;
  step: number;
  sway: number;
  /** Where nothing lies. */
  gaps: readonly (readonly [from: number, to: number])[];
  /** Of the draw from which a skull bears a candle. */
  litFrom: number;
}

const AISLE: Aisle = { count: 10, step: 9.5, sway: 2.4, gaps: [], litFrom: 1 };
const AISLES: ByVariant<Aisle> = {
  sanctum: {
    count: 14,
    step: 10,
    sway: 2.1,
    litFrom: 0.8,
    gaps: [
      [60, 74],
      [110, 120],
    ],
  },
  temple: { count: 12, step: 10, sway: 2.1, litFrom: 0.7, gaps: [[60, 72]] },
};

export function placeAisleClutter(works: Works, { zMax, pillars }: HallLayout): void {
  const { variant } = works;
  if (isArena(variant)) return;
  const { count, step, sway, gaps, litFrom } = AISLES[variant] ?? AISLE;
  for (let k = 0; k < count; k++) {
    const x = Math.sin(k * sway) * 14;
    const z = 12 + k * step;
    if (z > zMax - 4 || gaps.some(([from, to]) => z > from && z < to)) continue;
    if (pillars.some((pillar) => Math.hypot(pillar.x - x, pillar.z - z) < 2.4)) continue;
    if (variant === 'bastion') dropCargo(works, x, z);
    else dropBones(works, x, z, litFrom);
  }
}

function dropCargo({ cast }: Works, x: number, z: number): void {
  const v = drawAt(x, z);
  cast.add('box_small', x, 0, z, v * TURN, 1.2);
  if (v > 0.35) cast.add('bone_A', x + 1.3, 0.02, z + 0.7, v * 9, 1.8);
  if (v > 0.65) cast.add('skull', x - 0.9, 0, z + 1.1, v * 5, 1.2);
}

function dropBones(works: Works, x: number, z: number, litFrom: number): void {
  const { cast } = works;
  const v = drawAt(x, z);
  cast.add('ribcage', x, 0.1, z, v * TURN, 1.7);
  cast.add('bone_A', x + 1.2, 0.02, z + 0.9, v * 7, 1.9);
  if (v > 0.4) cast.add('bone_B', x - 1.1, 0.02, z - 0.8, v * 11, 1.8);
  if (v <= 0.55) return;
  const isLit = v > litFrom;
  cast.add(isLit ? 'skull_candle' : 'skull', x + 0.4, 0, z - 1.4, v * 3, 1.35);
  if (isLit) candlelight(works, x + 0.4, 0.4, z - 1.4);
}

const RUBBLE: ByVariant<readonly number[]> = {
  sanctum: [4, 48, 95, 150],
  temple: [-10, 24, 88, 124],
};

function graveAt(v: number): string {
  return v < 0.4 ? 'grave_B' : v < 0.7 ? 'gravestone' : 'gravemarker_A';
}

/** A ring of candles about each thing that one has come for, and a light of its own over it. */
export function placeRelicRings({ cast, fires, relics, doors, variant }: Works): void {
  if (variant !== 'crypt') return;
  for (const { x, z } of doors)
    for (const side of SIDES) {
      cast.add('infernal_brazier', x + 4.4 * side, 0, z - 0.6, 0, 1.2);
      fires.flame(x + 4.4 * side, 1.4, z - 0.6, 1.1, torchStyles.nythraxis);
      fires.light(x + 3.6 * side, 3.4, z - 2.4, torchStyles.nythraxis.light, 60, 13);
    }
  for (const { x, z } of relics) {
    for (let k = 0; k < 7; k++) {
      const turn = (k / 7) * TURN + 0.4;
      cast.add(
        k % 2 ? 'candle_triple' : 'candle_lit',
        x + 1.9 * Math.sin(turn),
        0,
        z + 1.9 * Math.cos(turn),
        turn,
        k % 2 ? 1.2 : 1.8,
      );
    }
    fires.light(x, 2.8, z, 0x9cc4ff, 26, 9, 0.2);
    fires.addTorchGlow(x, z, 0x6ca4ff, 0.07, 0.6);
  }
}

export function placeWallDressing(works: Works, layout: HallLayout): void {
  const { cast, variant, wallTint } = works;
  const { wallX } = layout;
  const rubble = isArena(variant) ? [] : (RUBBLE[variant] ?? [-13, 6, 70, 108]);
  for (const [k, z] of rubble.entries()) {
    const side = SIDES[k % 2];
    cast.add('rubble_half', side * (wallX - 1), 0, z, side < 0 ? 0 : Math.PI, 1.1, { tint: wallTint });
  }
  const dressWalls = alongWalls[variant] ?? dressWithShrines;
  dressWalls(works, layout);
}

const alongWalls: ByVariant<Furnish> = {
  arena({ cast, face }, { wallX, zMin, zMax }) {
    const up = 1.5 * (face?.wallHeight ?? WALL_SCALE);
    for (const z of [zMin + 9, (zMin + zMax) / 2, zMax - 9])
      for (const side of SIDES)
        cast.add(shieldAt(drawAt(side * 4.2, z)), side * (wallX - 1.1), up, z, inward(side), 1.7, {
          seenFrom: 'front',
        });
  },
  arena_drowned() {},
  crypt(works, { wallX, zMin, zMax }) {
    const { cast } = works;
    const line = wallX - 1.6;
    for (let z = zMin + 26; z < zMax - 8; z += 19)
      for (const side of SIDES) cast.add(graveAt(drawAt(side * 5.1, z)), side * line, 0, z + 9.5, inward(side), 1.5);
    placeLitShrine(works, -20, zMin + 3.2, Math.PI / 4, 1.5);
    cast.add('shrine', 20, 0, zMax - 3.2, -0.75 * Math.PI, 1.5);
  },
  bastion({ cast }, { zMin, zMax }) {
    for (let z = zMin + 21; z < zMax - 8; z += 24)
      for (const side of SIDES)
        cast.add(shieldAt(drawAt(side * 9.2, z)), side * 21.95, 2.6, z + 5, inward(side), 1.7, { seenFrom: 'front' });
    cast.add('table_long_broken', -19.5, 0, 44, 0.4, 1.4);
    cast.add('barrel_small_stack', 19.8, 0, 63, -0.3, 1.3);
    cast.add('chest', -19.6, 0, zMax - 6, 0.9, 1.3);
    cast.add('keg', 20, 0, zMin + 4, 0.2, 0.9);
    for (const [x, z, turn] of [
      [-19.4, zMin + 5, 0.4],
      [19.6, zMax - 8, 2],
      [19.4, zMin + 9, 1.2],
    ])
      cast.add('crates_stacked', x, 0, z, turn, 0.9);
  },
  temple(works, { dais, pillars }) {
    const { cast } = works;
    for (const [side, z] of [
      [-1, 52],
      [1, 100],
    ]) {
      placeLitShrine(works, side * 20, z, inward(side), 1.55);
      cast.add('plaque_candles', side * 20, 0, z + 4.2, inward(side), 1.45);
    }
    placeCandlesAtPillars(works, pillars, 0.5);
    for (const x of [-3.4, 3.4]) cast.add('gravestone', x, DAIS.height, dais.z + 4, Math.PI, 1.7);
  },
  nythraxis: dressRaidHall,
};

const shieldAt = (v: number): string => (v < 0.5 ? 'sword_shield' : 'sword_shield_broken');

function placeLitShrine(works: Works, x: number, z: number, yaw: number, scale: number): void {
  works.cast.add('shrine_candles', x, 0, z, yaw, scale);
  candlelight(works, x + Math.sin(yaw), 0.8, z + Math.cos(yaw));
}

function placeCandlesAtPillars({ cast }: Works, pillars: readonly Point[], from: number): void {
  for (const { x, z } of pillars)
    if (drawAt(x, z * 1.3) >= from)
      cast.add('candle_triple', x + (x < 0 ? 1.6 : -1.6), 0, z + 1.3, drawAt(z, x) * Math.PI, 1.45);
}

function dressWithShrines(works: Works, { wallX, zMax, dais, daisRaised, pillars }: HallLayout): void {
  const { cast } = works;
  for (const [side, z] of [
    [-1, 16],
    [1, 34],
    [-1, 96],
    [1, 132],
  ]) {
    if (z > zMax - 6) continue;
    placeLitShrine(works, side * (wallX - 3), z, inward(side), 1.6);
    cast.add('plaque_candles', side * (wallX - 3), 0, z + 4.2, inward(side), 1.5);
  }
  placeCandlesAtPillars(works, pillars, 0.45);
  const floor = daisRaised ? DAIS.height : 0;
  for (const x of [-3.4, 3.4]) cast.add('gravestone', x, floor, dais.z + 6, Math.PI, 1.8);
}

/** The nearest pillar is far from the dais, so the fight brings its own fires; and a path of candles leads to it. */
function dressRaidHall(works: Works, { dais, zMin }: HallLayout): void {
  const { cast, fires, torch, relics } = works;
  const brazier = (x: number, z: number, size: number) => {
    cast.add('infernal_brazier', x, 0, z, x, size);
    fires.flame(x, 1.16 * size, z, 0.95 * size, torch);
    fires.light(x, 3.1 * size, z, torch.light, 60, 16);
    fires.addTorchGlow(x, z, torch.light, 0.09, 0.9);
  };
  for (let k = 0; k < 8; k++) {
    const angle = ((k + 0.5) / 8) * TURN;
    brazier(dais.x + Math.sin(angle) * (dais.r + 2.5), dais.z + Math.cos(angle) * (dais.r + 2.5), 1.5);
  }
  for (const { x, z } of relics) {
    for (const turn of [0.6, 2.7, 4.8])
      cast.add('candle_triple', x + 3 * Math.sin(turn), 0, z + 3 * Math.cos(turn), turn, 1.6);
    brazier(x - 3.4, z + 2.6, 1.1);
    brazier(x + 3.4, z + 2.6, 1.1);
  }
  for (let z = zMin + 12; z < dais.z - 38; z += 9)
    for (const side of SIDES) {
      cast.add('skull_candle', side * 5, 0, z, -side, 1.7);
      cast.add('candle_triple', side * 5.6, 0, z + 0.7, z, 1.7);
      candlelight(works, side * 5, 0.4, z, 1.1);
      fires.addTorchGlow(side * 5, z, torch.light, 0.08, 0.4);
    }
  for (const x of [-5, 5]) cast.add('gravestone', x, 0, dais.z + dais.r + 4, Math.PI, 2.2);
}

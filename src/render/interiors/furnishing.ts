// What stands in a hall: the dead or the cargo between the pillars, candles on the dais, bones in the aisle, and what
// lines the walls. Each place has its own.

import { Color } from 'three';
import { DAIS, type HallLayout, tombHash } from '../../game/content/instances/rooms';
import { TOMB } from '../../game/content/models/sizes';
import { drawAt, isArena, torchStyles } from './dressings';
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

export function placeTombs(works: Works, layout: HallLayout): void {
  const { cast, fires, variant, wallTint } = works;
  const { tombs } = layout;
  for (const { x, z } of tombs) {
    const side = x < 0 ? 1 : -1;
    const roll = tombHash({ x, z });
    const askew = drawAt(z, x) * 0.4 - 0.2;
    if (variant === 'bastion') {
      const [boxes, cask, aside] = roll < 0.5 ? ['crates_stacked', 'barrel_large', 0.1] : ['box_stacked', 'keg', -0.1];
      cast.add(String(boxes), x, 0, z - 1, askew * 0.3, roll < 0.5 ? 1 : 0.6);
      cast.add(String(cask), x + Number(aside), 0, z + 1.3, drawAt(x, z * 2.1) * Math.PI, roll < 0.5 ? 0.85 : 0.9);
    } else if (variant === 'temple' || variant === 'arena_drowned') {
      // On a plinth as large as the body that stops one.
      cast.add(
        'floor_foundation_allsides',
        x,
        0,
        z,
        0,
        [(2 * TOMB.halfWidth) / 2.17, 0.22, (2 * TOMB.halfDepth) / 2.17],
        {
          tint: wallTint,
        },
      );
      cast.add('shrine_candles', x, 0.44, z, side * QUARTER, 1.45);
      cast.add(roll < 0.5 ? 'candle_triple' : 'skull_candle', x, 0.44, z + 1.5, drawAt(z, x) * Math.PI, 1.3);
      if (drawAt(z * 1.3, x) > 0.5) cast.add('skull', x, 0.44, z - 1.5, drawAt(x, z) * TURN, 1.2);
      candlelight(works, x + side, 1, z);
    } else {
      const tint = variant === 'crypt' ? MARBLE : wallTint;
      cast.add(roll < 0.55 ? 'coffin' : 'coffin_decorated', x, 0, z, 0, 1, { tint });
      const end = z + TOMB.halfDepth + 0.45;
      if (drawAt(z * 1.9, x) > 0.55) cast.add('skull', x + 1.6 * side, 0, end, drawAt(x, z) * TURN, 1.3);
      if (variant === 'crypt') {
        // Or the dark between the pillars would keep them.
        for (const out of [-1, 1])
          cast.add(
            'candle_triple',
            x + 1.7 * side,
            0,
            z + out * (TOMB.halfDepth + 0.2),
            drawAt(z, x + out) * TURN,
            1.5,
          );
        candlelight(works, x + 2.2 * side, 1, z, 2.6);
        fires.addTorchGlow(x + 1.2 * side, z, CANDLE.colour, 0.08, 0.55);
      }
    }
  }
}

const RING: Partial<Record<string, readonly [odd: string, even: string, scale: number]>> = {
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

function bones({ cast }: Works, x: number, z: number, v: number): void {
  cast.add('ribcage', x, 0.1, z, v * TURN, 1.7);
  cast.add('bone_A', x + 1.2, 0.02, z + 0.9, v * 7, 1.9);
  if (v > 0.4) cast.add('bone_B', x - 1.1, 0.02, z - 0.8, v * 11, 1.8);
}

export function placeAisleClutter(works: Works, layout: HallLayout): void {
  const { cast, variant } = works;
  const { zMax, pillars } = layout;
  if (isArena(variant)) return;
  const long = variant === 'sanctum' || variant === 'temple';
  const count = variant === 'sanctum' ? 14 : variant === 'temple' ? 12 : 10;
  for (let k = 0; k < count; k++) {
    const x = Math.sin(k * (long ? 2.1 : 2.4)) * 14;
    const z = 12 + k * (long ? 10 : 9.5);
    if (variant === 'sanctum' && ((z > 60 && z < 74) || (z > 110 && z < 120))) continue;
    if ((variant === 'temple' && z > 60 && z < 72) || z > zMax - 4) continue;
    if (pillars.some((pillar) => Math.hypot(pillar.x - x, pillar.z - z) < 2.4)) continue;
    const v = drawAt(x, z);
    if (variant === 'bastion') {
      cast.add('box_small', x, 0, z, v * TURN, 1.2);
      if (v > 0.35) cast.add('bone_A', x + 1.3, 0.02, z + 0.7, v * 9, 1.8);
      if (v > 0.65) cast.add('skull', x - 0.9, 0, z + 1.1, v * 5, 1.2);
      continue;
    }
    bones(works, x, z, v);
    if (v <= 0.55) continue;
    const lit = (variant === 'sanctum' && v > 0.8) || (variant === 'temple' && v > 0.7);
    cast.add(lit ? 'skull_candle' : 'skull', x + 0.4, 0, z - 1.4, v * 3, 1.35);
    if (lit) candlelight(works, x + 0.4, 0.4, z - 1.4);
  }
}

const RUBBLE: Partial<Record<string, readonly number[]>> = {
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
  const { wallX = 23, zMin, zMax, dais, pillars } = layout;
  const line = wallX - 1.6;
  const lit = (kind: string, x: number, z: number, yaw: number, scale: number) => {
    cast.add(kind, x, 0, z, yaw, scale);
    candlelight(works, x + Math.sin(yaw), 0.8, z + Math.cos(yaw));
  };
  const candlesAtPillars = (from: number) => {
    for (const { x, z } of pillars)
      if (drawAt(x, z * 1.3) >= from)
        cast.add('candle_triple', x + (x < 0 ? 1.6 : -1.6), 0, z + 1.3, drawAt(z, x) * Math.PI, 1.45);
  };
  if (variant === 'arena_drowned') return;
  if (variant === 'arena') {
    for (const z of [zMin + 9, (zMin + zMax) / 2, zMax - 9])
      for (const side of SIDES)
        cast.add(
          drawAt(side * 4.2, z) < 0.5 ? 'sword_shield' : 'sword_shield_broken',
          side * (wallX - 1.1),
          3,
          z,
          inward(side),
          1.7,
        );
    return;
  }
  const rubble = RUBBLE[variant] ?? [-13, 6, 70, 108];
  for (const [k, z] of rubble.entries()) {
    const side = SIDES[k % 2];
    cast.add('rubble_half', side * (wallX - 1), 0, z, side < 0 ? 0 : Math.PI, 1.1, { tint: wallTint });
  }

  if (variant === 'crypt') {
    for (let z = zMin + 26; z < zMax - 8; z += 19)
      for (const side of SIDES) cast.add(graveAt(drawAt(side * 5.1, z)), side * line, 0, z + 9.5, inward(side), 1.5);
    lit('shrine_candles', -20, zMin + 3.2, Math.PI / 4, 1.5);
    cast.add('shrine', 20, 0, zMax - 3.2, -0.75 * Math.PI, 1.5);
  } else if (variant === 'bastion') {
    for (let z = zMin + 21; z < zMax - 8; z += 24)
      for (const side of SIDES)
        cast.add(
          drawAt(side * 9.2, z) < 0.5 ? 'sword_shield' : 'sword_shield_broken',
          side * 21.95,
          2.6,
          z + 5,
          inward(side),
          1.7,
        );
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
  } else if (variant === 'temple') {
    for (const [side, z] of [
      [-1, 52],
      [1, 100],
    ]) {
      lit('shrine_candles', side * 20, z, inward(side), 1.55);
      cast.add('plaque_candles', side * 20, 0, z + 4.2, inward(side), 1.45);
    }
    candlesAtPillars(0.5);
    for (const x of [-3.4, 3.4]) cast.add('gravestone', x, DAIS.height, dais.z + 4, Math.PI, 1.7);
  } else if (variant === 'nythraxis') {
    dressRaidHall(works, layout);
  } else {
    for (const [side, z] of [
      [-1, 16],
      [1, 34],
      [-1, 96],
      [1, 132],
    ]) {
      if (z > zMax - 6) continue;
      lit('shrine_candles', side * (wallX - 3), z, inward(side), 1.6);
      cast.add('plaque_candles', side * (wallX - 3), 0, z + 4.2, inward(side), 1.5);
    }
    candlesAtPillars(0.45);
    const floor = layout.daisRaised ? DAIS.height : 0;
    for (const x of [-3.4, 3.4]) cast.add('gravestone', x, floor, dais.z + 6, Math.PI, 1.8);
  }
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
      candlelight(works, side * 5, 0.4, z, 2.4);
      fires.addTorchGlow(side * 5, z, torch.light, 0.08, 0.5);
    }
  for (const x of [-5, 5]) cast.add('gravestone', x, 0, dais.z + dais.r + 4, Math.PI, 2.2);
}

// Eldergleam's houses were not built but grown: a hollow bole, roots for buttresses, and leaves for a roof.

import type { Matrix4 } from 'three';
import { leaf, type PetalLook } from '../foliage/petals';
import { bough } from '../solid/boughs';
import { at } from '../solid/faces';
import { fireMouth } from '../solid/fires';
import { lathe, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, sack } from '../solid/wares';
import { archFill, archStones } from '../town/fittings';
import {
  duskStone,
  furnaceStones,
  hearth,
  livingWood,
  roofPetals,
  root,
  roseGlow,
  tealGlow,
  tealLeaf,
  underPetals,
} from './paints';

function roundWindow(model: SolidModel, place: Matrix4, radius: number): void {
  model.disc(place, radius, 0.14, hearth, 8);
  model.hoop(place.clone().multiply(at(0, 0, 0.1)), radius + 0.12, 0.16, 0.2, root, 8);
  model.within(place, () => model.beam([0, -radius, 0.15], [0, radius, 0.15], 0.06, root));
}

/** Its length is 1. Broadest beyond its middle, and arched from edge to edge. */
const PETAL = [
  [0, 0, 0.2],
  [0.26, 0.1, 0.34],
  [0.54, 0.15, 0.41],
  [0.78, 0.11, 0.32],
  [0.93, 0.05, 0.15],
  [1, 0.03, 0],
];

/** It grows along +z from `place`, bent down by `fall` radians. */
function petal(model: SolidModel, place: Matrix4, length: number, fall: number, look: PetalLook): void {
  const rows = PETAL.map(([out, up, half]) => [out * length, up * length, half * length] as const);
  leaf(model, place.clone().multiply(at(0, 0, 0, 0, fall)), rows, { fold: -0.3, ...look });
}

/** Great petals in tiers, each over the gaps of the one below. */
function petalRoof(model: SolidModel, y: number, radius: number, height: number): void {
  lathe(model, at(0, y, 0), [0, 0, 0.85 * radius, 0, 0, 0.95 * height], roofPetals[1][1], 10);
  for (const [tier, up] of [0.42, 0.72, 1].entries()) {
    const [inner, reach] = [radius * 0.9 * (1 - up), radius * (1 - 0.3 * tier)];
    const [run, fall] = [reach - inner, 0.5 * height];
    for (const [k, turn] of around(11 - 2 * tier, tier / 2).entries()) {
      // Every other one lies over its neighbours.
      const stalk = at(0, y + up * height + 0.07 * (k % 2) - 0.13 * tier, 0, turn).multiply(at(0, 0, inner));
      petal(model, stalk, Math.hypot(run, fall), Math.atan2(fall, run), {
        inside: roofPetals[(tier + Math.round(2 * turn)) % 3],
        paints: tier === 0 ? [underPetals] : [],
      });
    }
  }
}

/** The door is one leaf too. */
function leafVeins(model: SolidModel): void {
  model.beam([0, 0, 0.08], [0, 2.2, 0.08], 0.07, tealLeaf[2], 0.05);
  for (const side of bothSides)
    for (const y of spread(0.12, 1.5, 5)) model.beam([0, y, 0.07], [0.62 * side, y + 0.4, 0.07], 0.04, tealLeaf[2]);
}

function bole(model: SolidModel, radius: number, height: number): void {
  const outline: [number, number][] = [
    [1.1, 0],
    [0.98, 0.15],
    [1, 0.5],
    [0.9, 1],
  ].map(([r, up]) => [r * radius, up * height]);
  model.turned(at(0, 0, 0), outline, livingWood, { sides: 11, rough: 0.015, vary: 0.12 });
  for (const turn of around(7, 0.5)) {
    const rib = spine(0, 0, radius + 0.6, 0, 0.9, radius + 0.08, 0.25, 0.55 * height, radius, 0, height, 0.92 * radius);
    model.within(at(0, 0, 0, turn), () => bough(model, rib, 0.3, root, { tip: 0.4 }));
  }
  for (let y = 1.9; y < height - 0.6; y += 2.3)
    for (const turn of around(7).slice(y < 3 ? 1 : 0))
      if (model.random() < 0.75) roundWindow(model, at(0, y, 0, turn).multiply(at(0, 0, 0.95 * radius)), 0.4);
  model.within(at(0, 0, 1.04 * radius), () => {
    archFill(model, 1.3, 2.3, 0.08, tealLeaf[1]);
    leafVeins(model);
    const frame = spine(-0.8, 0, 0.1, -0.78, 1.7, 0.1, 0, 2.5, 0.1, 0.78, 1.7, 0.1, 0.8, 0, 0.1);
    bough(model, frame, 0.16, root, { tip: 1, sides: 4 });
    shard(model, at(1.1, 1.9, 0.25), 0.55, 0.14, roseGlow);
  });
}

function grownHouse(model: SolidModel, radius: number, wall: number, height: number): void {
  bole(model, radius, wall);
  petalRoof(model, wall - 0.1, radius + 0.9, height - wall - 0.5);
  shard(model, at(0, height - 0.9, 0), 0.9, 0.2, tealGlow);
}

export function hollowHouse(model: SolidModel): void {
  grownHouse(model, 2.4, 4.2, 8);
  model.within(at(2.5, 0, -0.6), () => {
    lathe(model, at(0, 0, 0), [1, 0, 0.9, 2.2], livingWood);
    petalRoof(model, 2.1, 1.4, 1.6);
  });
}

export function hollowInn(model: SolidModel): void {
  grownHouse(model, 2.4, 5.4, 8.5);
  for (const turn of around(9, 0.5))
    petal(model, at(0, 3.5, 0, turn).multiply(at(0, 0, 2.3)), 1.2, 0.43, { paints: [tealLeaf[0]], inside: tealLeaf });
  for (const side of bothSides) barrel(model, at(1.7 * side, 0, 2.9), 0.85);
  model.disc(at(0, 2.95, 2.7), 0.35, 0.1, p.gold);
}

export function hollowChapel(model: SolidModel): void {
  model.within(at(0, 0, 1), () => grownHouse(model, 1.6, 6, 10.5));
  model.within(at(0, 0, -1.4), () => {
    lathe(model, at(0, 0, 0), [1.9, 0, 1.7, 3.2], livingWood, 9);
    petalRoof(model, 3.1, 2.4, 2.4);
    for (const turn of [2, 3.14, 4.3]) roundWindow(model, at(0, 1.9, 0, turn).multiply(at(0, 0, 1.7)), 0.45);
  });
}

/** Nobody has grown one yet that bears the heat, so this is built: courses of dusk stone, held by iron. */
function furnace(model: SolidModel, place: Matrix4): void {
  model.within(place, () => {
    const outline = [
      [1.12, 0],
      [1.08, 0.45],
      [1.02, 0.9],
      [0.96, 1.35],
      [0.86, 1.8],
      [0.62, 2.3],
      [0.46, 2.7],
    ] as const;
    // Soot between the courses.
    const core = [...outline, [0.36, 5.2]].flatMap(([radius, y]) => [0.93 * radius, y]);
    lathe(model, at(0, 0, 0), core, p.darkStone, 9);
    for (let k = 1; k < outline.length; k++) {
      const [[low, y], [high, top]] = [outline[k - 1], outline[k]];
      lathe(model, at(0, 0, 0, 0.3 * k), [low, y + 0.02, high + 0.02, top, high - 0.08, top], furnaceStones[k % 3], 9);
    }
    for (const [radius, y] of [
      [1.02, 1.3],
      [0.55, 2.62],
    ])
      lathe(model, at(0, y, 0), [radius, 0, radius + 0.03, 0.02, radius, 0.14, radius - 0.06, 0.15], p.iron, 12);
    for (const k of [0, 1, 2, 3, 4])
      lathe(
        model,
        at(0, 2.68 + 0.52 * k, 0, 0.4 * k),
        [0.47 - 0.02 * k, 0, 0.44 - 0.02 * k, 0.5, 0.36, 0.5],
        furnaceStones[(k + 1) % 3],
        8,
      );
    lathe(model, at(0, 5.24, 0), [0.4, 0, 0.56, 0.08, 0.56, 0.24, 0.34, 0.24, 0.3, 0.05], p.iron, 10);
    model.within(at(0, 0.42, 1.34), () => {
      archStones(model, 0.86, 0.98, 0.24, 0.66, duskStone);
      fireMouth(model, at(0, 0, 0.28), { width: 0.84, height: 0.97, deep: 0.56, crust: p.darkStone, iron: p.iron });
      model.box(at(0, -0.42, 0.04), [1.5, 0.44, 0.8], duskStone, { closed: true });
    });
    model.socket('Socket_Smoke', [0, 5.5, 0]);
  });
}

export function hollowSmith(model: SolidModel): void {
  model.within(at(-0.7, 0, -0.2), () => grownHouse(model, 2.2, 3.2, 6.2));
  furnace(model, at(2.4, 0, 0.3));
  lathe(model, at(1.7, 0, 2.5), [0.4, 0, 0.35, 0.5, 0, 0.5], root);
  model.box(at(1.7, 0.5, 2.5), [0.5, 0.4, 0.25], p.iron, { taper: 1.7, closed: true });
}

/** Two canopies on arched roots, open all round. */
export function hollowMarket(model: SolidModel): void {
  for (const side of bothSides) {
    model.within(at(1.4 * side, 0, 0), () => {
      for (const turn of [0.6, 1.57, 2.54])
        model.within(at(0, 0, 0, turn * side), () =>
          bough(model, spine(0, 0, 2.6, 0, 1.6, 2.1, 0, 3, 1.6), 0.28, root, { tip: 0.6 }),
        );
      petalRoof(model, 2.9, 2.8, 2.2);
      shard(model, at(0, 2.1, 0), 0.7, 0.18, hearth);
    });
    model.box(at(0, 0, 1.7 * side), [4.4, 0.95, 0.9], livingWood);
    for (const [k, x] of spread(-1.8, 1.8, 7).entries())
      model.lump(at(x, 1.1, 1.7 * side), [0.24, 0.2, 0.3], [tealLeaf[1], p.saffron, roofPetals[0][2]][k % 3]);
    sack(model, at(2.8 * side, 0, 0.5));
  }
}

// The Hollow's mushrooms, crystals, shrines and gates.

import type { LeafyBuilder } from '../foliage/leafage';
import { bough } from '../solid/boughs';
import { at } from '../solid/faces';
import { looseStones, tussock } from '../solid/growth';
import { lathe, petal, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { archFill } from '../town/fittings';
import { amethyst, amethystGlow, duskStone, gillGlow, hearth, petals, root, roseGlow, teal, tealGlow } from './paints';

/** Its gills and its spots shine. */
function cap(model: SolidModel, y: number, radius: number, paint: p.Paint): void {
  const sized = (...outline: number[]) => outline.map((share) => share * radius);
  lathe(model, at(0, y, 0), sized(0.2, 0.1, 0.96, 0), gillGlow, 11);
  lathe(model, at(0, y, 0), sized(0.96, 0, 1, 0.1, 0.82, 0.42, 0.45, 0.66, 0, 0.74), paint, 11);
  for (const [k, turn] of around(7).entries()) {
    const [out, up, tilt] = k % 2 ? [0.88, 0.28, -0.5] : [0.6, 0.56, -1];
    model.disc(
      at(0, y + up * radius, 0, turn).multiply(at(0, 0, out * radius, 0, tilt)),
      0.12 * radius,
      0.03 * radius,
      p.linen,
      6,
    );
  }
}

export function pixieMushroomHouse(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.15, 0, 1.25, 0.6, 1, 1.7, 0.7, 2.7], p.plaster, 10);
  cap(model, 2.5, 1.75, p.blossom);
  model.within(at(0, 0, 1.2), () => archFill(model, 0.65, 1.1, 0.02, teal));
  for (const turn of [-0.9, 0.9, 3.14]) {
    const wall = at(0, 1.4, 0, turn).multiply(at(0, 0, 1.02));
    model.disc(wall, 0.2, 0.08, hearth, 7);
    model.hoop(wall, 0.27, 0.08, 0.2, root, 7);
  }
  model.pole([0.7, 3.3, -0.3], [0.9, 4, -0.35], 0.13, root);
}

export function mushroomGiantPurple(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.2, 0, 0.14, 0.15, 0.1, 0.45, 0.16, 0.46, 0.09, 0.52, 0.09, 0.68], p.bone, 9);
  cap(model, 0.63, 0.5, petals[1]);
}

export function mushroomGlowCluster(model: SolidModel): void {
  for (const [x, height, z] of spine(0, 0.4, 0, 0.16, 0.25, 0.08, -0.13, 0.18, 0.14, -0.05, 0.28, -0.16)) {
    lathe(model, at(x, 0, z), [0.08 * height, 0, 0.06 * height, 0.75 * height], p.bone, 3);
    lathe(model, at(x, 0.7 * height, z), [0, 0, 0.36 * height, 0, 0, 0.3 * height], x ? tealGlow : roseGlow, 5);
  }
}

export function flowerGlow(model: SolidModel): void {
  tussock(model, at(0, 0, 0), 0.25, teal, 4);
  lathe(model, at(0, 0, 0), [0.025, 0, 0.015, 0.42], teal, 3);
  for (const turn of around(5)) petal(model, at(0, 0.42, 0, turn), 0.17, 1, roseGlow);
}

function crystals(model: SolidModel, height: number, count: number): void {
  shard(model, at(0, -0.1 * height, 0, 0, 0, 0.1), 1.1 * height, 0.14 * height, amethystGlow);
  for (const [k, turn] of around(count).entries()) {
    const place = at(0, -0.05 * height, 0, turn).multiply(at(0, 0, 0.12 * height, 0, k % 2 ? 0.65 : 0.35));
    shard(model, place, (k % 2 ? 0.48 : 0.72) * height, 0.1 * height, k % 3 ? amethyst : amethystGlow);
  }
}

export const crystalAmethystCluster = (model: SolidModel) => crystals(model, 6, 7);

export function crystalMoundCave(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [5, 0],
      [4.6, 3],
      [3, 5.8],
      [0, 7],
    ],
    duskStone,
    { sides: 9, rough: 0.08, vary: 0.15 },
  );
  model.within(at(0, 0, 4.9), () => {
    archFill(model, 3, 3.6, 0.1, p.gloom);
    for (const side of bothSides) shard(model, at(1.9 * side, -0.3, 0.2, 0, 0, 0.2 * side), 5, 0.6, amethystGlow);
  });
  model.within(at(0, 6, 0), () => crystals(model, 5, 5));
  for (const turn of around(5, 0.5))
    shard(model, at(0, 3.6, 0, turn).multiply(at(0, 0, 3.2, 0, 0.5)), 3.6, 0.6, amethyst);
}

/** A star that fell, and lies where it opened. */
export function starHeartCrystal(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [4.5, 0, 4.5, 0.3, 3.6, 0.3, 3.6, 0.6, 0, 0.6], duskStone, 10);
  lathe(model, at(0, 1.1, 0), [0, 0, 1.5, 2.4, 0, 4.4], roseGlow, 6);
  for (const [k, turn] of around(10).entries())
    shard(
      model,
      at(0, 0.5, 0, turn).multiply(at(0, 0, 0.9, 0, k % 2 ? 1.15 : 0.75)),
      k % 2 ? 3.6 : 3.9,
      0.45,
      k % 2 ? amethyst : amethystGlow,
    );
}

export function stagShrine(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [2, 0, 2, 0.3, 1.5, 0.3, 1.5, 0.6, 0, 0.6], duskStone, 9);
  model.lump(at(0, 1.9, -0.1), [0.42, 0.45, 0.95], p.linen, { rough: 0.04 });
  bough(model, spine(0, 2, 0.55, 0, 2.85, 0.8), 0.28, p.linen, { tip: 0.7 });
  bough(model, spine(0, 2.95, 0.7, 0, 2.75, 1.35), 0.22, p.linen, { tip: 0.5 });
  for (const side of bothSides) {
    for (const z of [-0.7, 0.5])
      model.pole([0.24 * side, 1.8, z], [0.24 * side, 0.6, z], 0.14, p.linen, { taper: 0.5 });
    const beam = spine(0.1 * side, 3.05, 0.75, 0.55 * side, 3.5, 0.6, 0.7 * side, 4.2, 0.6);
    bough(model, beam, 0.07, tealGlow, { tip: 0.3, sides: 4 });
    for (const lean of [0.5, -0.9]) shard(model, at(...beam[1], 0, 0.3, lean * side), 0.65, 0.05, tealGlow);
    model.within(at(1.2 * side, 0.6, 0.6).multiply(at(0, 0, 0).makeScale(2, 2, 2)), () => flowerGlow(model));
  }
}

function wall(model: SolidModel, cracked: boolean): void {
  for (const [course, y] of [0, 1.3, 2.6].entries())
    for (const x of cracked && course === 2 ? [-1.35, 1.35] : [-1.35, 0, 1.35])
      model.box(at(x, y, 0), [1.32, 1.28, 1], duskStone, { vary: 0.14 });
  for (const x of cracked ? [-1.35, 1.35] : [-1.35, 0, 1.35])
    model.box(at(x, 3.9, 0), [1.34, 0.46, 1.25], p.greyStone, { closed: true });
  if (cracked) shard(model, at(0, 2.3, 0), 1.7, 0.35, amethystGlow);
}
export const kkWall = (model: SolidModel) => wall(model, false);
export const kkWallCracked = (model: SolidModel) => wall(model, true);

export function kkPillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.2, 0.7, 2.2], p.greyStone);
  model.box(at(0, 0.7, 0), [1.6, 3, 1.6], duskStone);
  model.box(at(0, 3.7, 0), [2.1, 0.4, 2.1], p.greyStone, { closed: true });
  shard(model, at(0, 3.9, 0), 1.1, 0.4, roseGlow);
}

/** Ribbons of dusk that hang in a gate's opening. */
function veil(model: SolidModel): void {
  for (const x of spread(-1.8, 1.8, 7))
    model.sheet(
      spine(x - 0.1, 6.6 - 0.7 * x * x, 0, x, 1 + model.random(), 0, x + 0.1, 6.6 - 0.7 * x * x, 0),
      roseGlow,
    );
}

export function gateCrystal(model: SolidModel): void {
  for (const side of bothSides) {
    shard(model, at(3.9 * side, -0.6, 0, 0, 0, 0.4 * side), 10.4, 1.15, amethyst);
    model.within(at(4.2 * side, 0, 0.4), () => {
      crystals(model, 2.6, 4);
      looseStones(model, [1, 1], 5, 0.6, [duskStone]);
    });
  }
  veil(model);
}

export function gateTree(model: SolidModel): void {
  for (const side of bothSides) {
    bough(model, spine(3.8 * side, 0, 0, 3.2 * side, 2.6, 0, 2.3 * side, 5.4, 0.2, -0.6 * side, 7.4, 0), 0.85, root, {
      tip: 0.35,
      sides: 7,
    });
    for (const z of bothSides)
      bough(model, spine(3.6 * side, 1.2, 0, 4.4 * side, 0, 1.2 * z), 0.45, root, { tip: 0.4 });
    for (const [k, x] of [0.9, 2.8].entries())
      model.lump(at(x * side, 7.9 - k, 0), [1.6, 1.1, 1.5], petals[k + (side > 0 ? 1 : 0)]);
  }
  veil(model);
}

/** Small and weeping, with lights in its hair. */
export const blossomTree: LeafyBuilder = (leafage, model) => {
  bough(model, spine(0, 0, 0, 0.16, 0.9, 0.04, -0.06, 1.8, 0, 0, 2.9, 0), 0.2, root, { tip: 0.5, sides: 6 });
  const puffs = [
    { x: 0, y: 3.25, z: 0, radius: 0.8 },
    ...around(5).map((turn, k) => ({
      x: 0.82 * Math.sin(turn),
      y: 2.55 + 0.25 * (k % 2),
      z: 0.68 * Math.cos(turn),
      radius: 0.66,
    })),
  ];
  leafage.bush(puffs, { flat: 0.72, card: 1.45, cards: 20, core: 0.82 }, [0xc46aac, 0xffd8e8]);
  for (const { x, y, z } of puffs.slice(1))
    bough(model, spine(0, 1.5, 0, 0.5 * x, 1.95, 0.5 * z, x, y, z), 0.08, root, { sides: 4 });
  for (const [k, turn] of around(11).entries()) {
    const long = 0.75 + 0.45 * leafage.random();
    const rib = [0, 0.5, 1].map((down): [number, number] => [-long * down, 0.12 * Math.sin(2.4 * down)]);
    const top = at(1.2 * Math.sin(turn), 2.4, Math.cos(turn), turn);
    leafage.leaf(top, 'vine', rib, { width: 0.42, colours: [0xf09cc8, 0xc070b8], fold: 0, hangs: true });
    if (k % 3 === 0)
      lathe(model, at(1.1 * Math.sin(turn), 1.75, 0.9 * Math.cos(turn)), [0, 0, 0.07, 0.1, 0, 0.3], roseGlow, 4);
  }
};

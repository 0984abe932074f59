// What grows in the mire, and what nests in it.

import { bough, streamer } from '../solid/boughs';
import { at, between, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';
import { beardMoss, bogWood, mireGlow, peat, reeds } from './paints';

const venom = p.paint('venomGlow', 0xb6d86a, null);
const sac = p.paint('egg_sac', 0xc9cdb8, 'Cloth');

/** On stilt roots, bent like an old back, and bearded to the ground. */
export function mossTree(model: SolidModel): void {
  for (const angle of around(6, 0.2)) {
    const out = (reach: number, y: number): Triple => [reach * Math.sin(angle), y, reach * Math.cos(angle)];
    bough(model, [out(0.1, 1.7), out(0.85, 1), out(1.25 + model.stray(0.2), 0)], 0.24, bogWood, { tip: 0.5, sides: 4 });
  }
  const trunk: Triple[] = [
    [0, 1.1, 0],
    [0.55, 2.7, 0.1],
    [0.2, 4, -0.3],
    [-0.9, 5.2, 0],
    [-0.5, 6.6, 0.2],
    [0.4, 7.4, 0],
  ];
  bough(model, trunk, 0.62, bogWood, { sides: 6 });
  for (const [k, angle] of around(5, 0.25).entries()) {
    const from = trunk[2 + (k % 3)];
    const out = (reach: number, rise: number): Triple => [
      reach * Math.sin(angle),
      from[1] + rise,
      reach * Math.cos(angle),
    ];
    const limb = [from, out(1.7, 0.9), out(3, 0.55), out(3.9 - 0.3 * (k % 3), 1.1)];
    bough(model, limb, 0.24, bogWood, { sides: 4 });
    for (const leg of [1, 2])
      for (const share of [0.05, 0.4, 0.75])
        streamer(model, between(limb[leg], limb[leg + 1], share), 1.2 + 1.9 * model.random(), 0.55, beardMoss);
  }
}

/** Taller than a man's eyes, with plumes. */
export function reedBed(model: SolidModel): void {
  for (const [k, angle] of around(9).entries()) {
    const out = k % 3 ? 1.3 : 0.45;
    const [x, z] = [out * Math.sin(angle), out * Math.cos(angle)];
    tussock(model, at(x, 0, z), 1.75, model.pick(reeds), 5);
    model.within(at(x, 0, z, 6 * model.random(), 0.12), () => {
      const top = 2 + model.stray(0.2);
      model.blade(
        [
          [-0.025, 0, 0],
          [0.025, 0, 0],
          [0, top, 0],
        ],
        reeds[0],
      );
      streamer(model, [0, top, 0], 0.5, 0.16, reeds[2]);
    });
  }
}

/** A ring of broken reeds round a wallow, and the last meal. */
export function prowlerNest(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [2, 0],
      [1.5, 0.42],
      [1, 0.1],
      [0, 0.06],
    ],
    peat,
    { sides: 10, rough: 0.08 },
  );
  for (const angle of around(26)) {
    const [out, y] = [1.55 + model.stray(0.3), 0.36 + model.stray(0.14)];
    const end = (turn: number): Triple => [
      out * Math.sin(angle + turn),
      y + model.stray(0.15),
      out * Math.cos(angle + turn),
    ];
    model.beam(end(-0.45), end(0.45), 0.07, model.pick(reeds));
  }
  wares.skull(model, at(0.3, 0.08, 0.2, 0.6), 0.36);
  model.pole([-0.6, 0.15, -0.1], [0.1, 0.15, -0.5], 0.05, p.bone, { sides: 4 });
}

/** A heap of them, ripe enough to shine through. */
export function eggSacs(model: SolidModel): void {
  const heap = [
    [0, 0.62, 0, 0.62],
    [0.85, 0.42, 0.3, 0.44],
    [-0.75, 0.45, 0.45, 0.47],
    [-0.2, 0.4, -0.85, 0.42],
    [0.5, 1.2, -0.3, 0.38],
  ];
  for (const [x, y, z, radius] of heap) {
    model.lump(at(x, y, z), [radius, 1.15 * radius, radius], sac, { rough: 0.05 });
    for (const angle of around(2, x)) {
      const spot = at(x + 0.8 * radius * Math.sin(angle), y + 0.3 * radius, z + 0.8 * radius * Math.cos(angle));
      model.lump(spot, [0.12, 0.15, 0.12], venom, { rough: 0 });
    }
  }
  for (const angle of around(8))
    model.beam([0.2, 1.4, -0.1], [1.6 * Math.sin(angle), 0, 1.6 * Math.cos(angle)], 0.025, sac);
}

/** Marks firm ground: a crooked stake with a cage of marsh fire. */
export function witchStake(model: SolidModel): void {
  bough(
    model,
    [
      [-0.3, 0, 0],
      [-0.42, 1.2, 0],
      [-0.15, 2, 0],
      [0.42, 2.15, 0],
    ],
    0.09,
    bogWood,
    { tip: 0.4 },
  );
  model.lump(at(0.3, 1.65, 0), [0.15, 0.2, 0.15], mireGlow, { rough: 0 });
  for (const angle of around(4)) {
    const waist: Triple = [0.3 + 0.2 * Math.sin(angle), 1.62, 0.2 * Math.cos(angle)];
    for (const y of [2.1, 1.35]) model.beam([0.3, y, 0], waist, 0.025, p.iron);
  }
  streamer(model, [-0.25, 1.8, 0], 0.9, 0.2, beardMoss);
}

/** Along x: the piles that keep a causeway from sliding into the mire. */
export function pilings(model: SolidModel): void {
  const tops = spread(-1.8, 1.8, 4).map(
    (x): Triple => [x + model.stray(0.12), 1 + model.stray(0.22), model.stray(0.1)],
  );
  for (const [k, top] of tops.entries()) {
    model.pole([top[0] + model.stray(0.12), 0, 0], top, 0.15, bogWood, { ends: p.driftwood, sides: 5 });
    if (k === 0 || k === 2) continue;
    const sag = between(tops[k - 1], top, 0.5).with(1, 0.55) as Triple;
    for (const [x, y, z] of [tops[k - 1], top]) model.beam([x, y - 0.15, z], sag, 0.04, p.sacking);
  }
  model.pole([-2, 0.1, 0.2], [2, 0.12, 0.2], 0.14, bogWood, { sides: 5 });
}

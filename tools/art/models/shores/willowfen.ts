import { bough, streamer } from '../solid/boughs';
import { at } from '../solid/faces';
import { moss, tussock } from '../solid/growth';
import { lathe, petal, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const pad = p.paint('lily_pad', 0x5fae48, 'Leaves');
const reed = p.paint('fen_reed', 0x7fb548, 'Leaves');
const pink = p.paint('lily_pink', 0xf7b6d2, 'Leaves');
const amberStone = p.paint('amber_stone', 0xd2a35a, 'Stone');
const bogshine = p.paint('bogGlow', 0xa8ffd8, null);

function waterBloom(model: SolidModel, x: number, z: number, size: number): void {
  for (const turn of around(6)) petal(model, at(x, 0.02, z, turn), size, 0.85, pink);
  lathe(model, at(x, 0.02, z), [0.22 * size, 0, 0, 0.45 * size], p.saffron, 4);
}

export function waterLilies(model: SolidModel): void {
  for (const [k, turn] of around(6).entries()) {
    const out = k % 2 ? 0.36 : 0.22;
    lathe(
      model,
      at(out * Math.sin(turn), 0.002 * k, out * Math.cos(turn)),
      [0.1 + 0.05 * model.random(), 0, 0, 0.006],
      pad,
      7,
    );
  }
  waterBloom(model, 0, 0, 0.16);
}

/** A pad with a rim, large enough to bear a toad. */
export function giantLily(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.5, 0, 1.62, 0.24], p.blossom, 11);
  lathe(model, at(0, 0, 0), [1.62, 0.24, 1.48, 0.05, 0, 0.05], pad, 11);
  waterBloom(model, 1.7, 0.6, 0.8);
}

export function fenMushrooms(model: SolidModel): void {
  for (const [x, height, z] of spine(0, 0.4, 0, 0.16, 0.24, 0.08, -0.12, 0.16, 0.13)) {
    lathe(model, at(x, 0, z), [0.09 * height, 0, 0.07 * height, 0.75 * height], p.bone, 4);
    lathe(
      model,
      at(x, 0.7 * height, z),
      [0, 0, 0.42 * height, 0, 0.3 * height, 0.2 * height, 0, 0.3 * height],
      p.pumpkin,
      6,
    );
  }
}

export function fenLog(model: SolidModel): void {
  model.pole([-0.5, 0.1, 0], [0.5, 0.11, 0], 0.12, p.bark, { ends: p.paleWood, taper: 0.85 });
  for (const x of [-0.25, 0.15]) model.lump(at(x, 0.2, 0), [0.16, 0.05, 0.09], moss);
}

export function irisClump(model: SolidModel): void {
  tussock(model, at(0, 0, 0), 1.1, reed, 6);
  for (const [k, turn] of around(3).entries()) {
    const [x, y, z] = [0.25 * Math.sin(turn), 0.95 + 0.15 * k, 0.25 * Math.cos(turn)];
    model.sheet(spine(-0.03, 0, 0, 0.03, 0, 0, x, y, z), reed);
    const colour = k ? p.lilac : p.saffron;
    // A bud that has let three of its petals hang.
    for (const side of around(3)) petal(model, at(x, y, z, side), 0.3, 1.9, colour);
    lathe(model, at(x, y - 0.04, z), [0, 0, 0.09, 0.13, 0, 0.28], colour, 3);
  }
}

/** Puffballs that have drunk the pools' light. */
export function bogshineBulbs(model: SolidModel): void {
  tussock(model, at(0, 0, 0), 0.7, reed, 5);
  for (const [k, turn] of around(3).entries()) {
    const [x, y, z] = [0.45 * Math.sin(turn), 0.6 + 0.4 * k, 0.45 * Math.cos(turn)];
    bough(model, spine(0, 0, 0, x, y, z), 0.04, reed, { tip: 0.6, sides: 3 });
    model.lump(at(x, y, z), [0.2, 0.24, 0.2], bogshine, { rough: 0.05 });
  }
}

export function boardwalk(model: SolidModel): void {
  for (const x of spread(-1.75, 1.75, 8))
    model.box(at(x, 0.06, model.stray(0.08), model.stray(0.02)), [0.46, 0.1, 3.6], model.pick([p.oak, p.driftwood]), {
      vary: 0.14,
    });
  for (const side of bothSides) model.beam([-2, 0.08, 1.6 * side], [2, 0.08, 1.6 * side], 0.16);
}

/** The village's one way in: a thatched gate over the head of the bridge. */
export function fenwayGate(model: SolidModel): void {
  for (const side of bothSides) {
    for (const z of [-1, 1]) model.pole([3.6 * side, 0, z], [3.4 * side, 5, z], 0.24, p.bark, { taper: 0.75 });
    bough(model, spine(3.5 * side, 2.8, 1, 2.6 * side, 4.2, 1, 0, 4.8, 1), 0.14, p.bark, { tip: 0.8 });
    model.within(at(0, 6.7, 0, side > 0 ? 0 : Math.PI, 0.72), () => {
      for (const [k, z] of [0.5, 1.3, 2.1].entries())
        model.box(at(0, -0.1 * k - 0.2, z), [8.4 + 0.2 * k, 0.36, 1.15], k % 2 ? p.straw : p.thatch, {
          bevel: 0.14,
          closed: true,
        });
    });
    model.beam([2.3 * side, 4.4, 1], [2.3 * side, 3.8, 1], 0.04, p.sacking);
    lathe(model, at(2.3 * side, 3.2, 1), [0, 0, 0.3, 0.3, 0.14, 0.66], p.pane, 6);
    streamer(model, [3.9 * side, 5, 1.4], 2, 0.6, moss);
  }
  model.beam([-4, 4.9, 1], [4, 4.9, 1], 0.28);
}

/** An eel-catcher's, on its legs. */
export function stiltHut(model: SolidModel): void {
  for (const turn of around(6))
    model.within(at(0, 0, 0, turn), () => model.pole([0, 0, 1.9], [0, 2.2, 1.7], 0.14, p.bark));
  lathe(model, at(0, 2.1, 0), [0, 0, 2.5, 0, 2.5, 0.18, 0, 0.18], p.oak, 9);
  lathe(model, at(0, 2.25, 0), [1.8, 0, 1.8, 1, 1.7, 2], p.sacking, 9);
  for (const [k, y] of [4, 4.8, 5.5].entries())
    lathe(model, at(0, y, 0, k), [0, 0.1, 2.7 - 0.85 * k, 0, 1.5 - 0.75 * k, 1.1], k % 2 ? p.straw : p.thatch, 9);
  model.box(at(0, 2.3, 1.7), [0.9, 1.6, 0.14], p.gloom);
  for (const side of bothSides) {
    model.box(at(0, 3, 0, 1.4 * side).multiply(at(0, 0, 1.7)), [0.55, 0.55, 0.12], p.pane);
    model.beam([0.35 * side, 0, 3.1], [0.35 * side, 2.3, 2.4], 0.09, p.paleWood);
  }
  for (const up of spread(0.2, 0.9, 4))
    model.beam([-0.35, 2.3 * up, 3.1 - 0.7 * up], [0.35, 2.3 * up, 3.1 - 0.7 * up], 0.07, p.paleWood);
}

/** Broad, shallow treads of a honey-coloured stone that isn't from here. */
export function amberSteps(model: SolidModel): void {
  for (const x of [-1.35, 0, 1.35])
    for (const z of [-1.7, 0, 1.7])
      model.box(at(x, 0, z + model.stray(0.1), 0, 0, 0.07), [1.25, 0.2, 1.62], amberStone, {
        vary: 0.14,
        jitter: 0.08,
      });
}

export function amberPillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.3, 0.5, 1.3], amberStone);
  for (const y of [0.5, 1.4, 2.3])
    model.box(at(0, y, 0, model.stray(0.1)), [0.9, 0.88, 0.9], amberStone, { vary: 0.12 });
  lathe(model, at(0, 3.2, 0), [0.3, 0, 0.75, 0.4, 0, 0.4], amberStone, 6);
  lathe(model, at(0, 3.55, 0), [0.2, 0, 0.38, 0.35, 0, 0.95], p.paint('honeyGlow', 0xffb02e, null), 5);
  streamer(model, [0.5, 3.4, 0.4], 1.6, 0.5, moss);
}

// The wall. It was laid out for two hundred spears.

import { GATE_TOWERS } from '../../../../src/game/content/models/decor/garrison';
import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { looseStones } from '../solid/growth';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner } from '../solid/wares';
import { boards, finial, gallery, hatch, hood, loophole, spear } from './hoarding';
import { curledHorn } from './horns';
import { bronze, coals, darkOiled, freshPlank, granite, oiled, quoin, snow, watchBlue } from './paints';
import { drift } from './snowfall';
import { courses, raiseKeep } from './stonework';

const WALK = 3.7; // yards
const DEEP = 0.72; // half of its depth

/** Both faces, from `left` to `right`. It looks to +z. */
function curtain(model: SolidModel, left: number, right: number): void {
  const [middle, half] = [(left + right) / 2, (right - left) / 2];
  // Its heart, lest the sky shine through where two lengths meet.
  model.box(at(middle, 0, 0), [2 * half, WALK, 2 * DEEP - 0.06], p.darkStone, { bevel: 0, jitter: 0 });
  for (const side of bothSides)
    model.within(at(middle, 0, 0, side > 0 ? 0 : Math.PI), () =>
      courses(
        model,
        (along, y, out) => [along * half, y, DEEP + 0.22 * (1 - y / WALK) ** 2 + out],
        half,
        0,
        WALK,
        false,
      ),
    );
  model.box(at(middle, WALK - 0.02, 0), [2 * half, 0.2, 2 * DEEP + 0.5], quoin, { closed: true, jitter: 0 });
}

function merlons(model: SolidModel, places: readonly number[]): void {
  for (const x of places) {
    model.box(at(x, WALK + 0.15, DEEP - 0.05), [1.05, 1.05, 0.5], model.pick(granite), { vary: 0.1, jitter: 0.03 });
    model.box(at(x, WALK + 1.18, DEEP - 0.05), [1.08, 0.17, 0.54], snow, { taper: 0.78, jitter: 0.1 });
  }
}

/** A helmet, a sack and a spear. From the road he looks like one of two hundred. */
function strawMan(model: SolidModel, x: number, turn: number): void {
  model.within(at(x, WALK + 0.15, 0.05, turn), () => {
    model.beam([-0.42, 0.95, 0], [0.42, 1.05, 0], 0.08, p.bark);
    lathe(model, at(0, 0.1, 0), [0.16, 0, 0.3, 0.3, 0.36, 0.85, 0.12, 1.1], watchBlue, 6);
    lathe(model, at(0, 1.12, 0), [0.12, 0, 0.2, 0.12, 0.18, 0.3], p.straw, 6);
    lathe(model, at(0, 1.3, 0.02, 0, 0.12), [0.31, 0, 0.2, 0.05, 0.18, 0.2, 0, 0.38], p.steel, 7);
    spear(model, [0.44, -0.1, 0.06], 2.9);
  });
}

export function watchWall(model: SolidModel): void {
  curtain(model, -3, 3);
  merlons(model, [-2.25, -0.75, 0.75, 2.25]);
  strawMan(model, model.stray(0.2), 0.2);
  spear(model, [-1.5, WALK + 0.1, 0.35], 2.6);
  drift(model, at(0, WALK + 0.17, -0.1, Math.PI), 5.9, 0.7, 0.3);
  for (const side of bothSides)
    drift(model, at(-0.3 * side, 0, side * (DEEP + 0.2), side > 0 ? 0 : Math.PI), 5.3, 0.85, side > 0 ? 0.7 : 1.1);
}

/** Boards against arrows, and a roof against everything else that comes down. */
export function hoardedWall(model: SolidModel): void {
  curtain(model, -3, 3);
  const [floor, top] = [WALK - 0.1, WALK + 1.5];
  boards(model, at(0, floor, DEEP + 0.5), 2.95, top - floor);
  model.beam([-3, floor + 0.05, DEEP + 0.55], [3, floor + 0.05, DEEP + 0.55], 0.2, darkOiled);
  for (const x of spread(-2.5, 2.5, 4)) {
    model.beam([x, floor - 0.9, DEEP + 0.05], [x, floor, DEEP + 0.5], 0.18, darkOiled);
    model.beam([x, WALK + 0.1, -DEEP + 0.05], [x, top + 0.1, -DEEP + 0.05], 0.17, oiled);
  }
  for (const x of [-1.65, 0, 1.65]) hatch(model, at(x, floor + 0.6, DEEP + 0.56), 0.7, 0.6);
  model.within(at(0, 0, -0.02), () => ridgeRoof(model, 3.02, 1.55, top, top + 1.25));
  drift(model, at(0.3, 0, -DEEP - 0.2, Math.PI), 5.4, 0.8, 1);
  drift(model, at(0, 0, DEEP + 0.2), 5.2, 0.8, 0.6);
}

/** Two slopes along x. */
function ridgeRoof(model: SolidModel, half: number, run: number, eaves: number, ridge: number): void {
  hood(model, { x: half, z: run, eaves, ridge, along: half - 0.02, snow: [0.55, 1, 0.12, 1] });
}

/** Something came through here, to see if it could. */
export function breachedWall(model: SolidModel): void {
  for (const side of bothSides) {
    model.within(at(side * 2.35, 0, 0), () => curtain(model, -0.65, 0.65));
    merlons(model, [side * 2.4]);
    for (const y of [1.1, 2.6])
      model.beam(
        [-2.2, y + model.stray(0.3), side * 0.9],
        [2.2, y + model.stray(0.3), side * 0.9],
        0.3,
        freshPlank,
        0.12,
      );
    for (const x of [-0.8, 0.7]) model.pole([x, 0, side * 1.9], [x, 3, side * 0.35], 0.13, p.bark);
  }
  for (const x of spread(-1.6, 1.6, 7)) {
    const height = 3.6 + model.stray(0.4);
    lathe(model, at(x, 0, 0), [0.28, 0, 0.25, height, 0, height + 0.6], model.random() < 0.4 ? freshPlank : p.bark, 6);
  }
  looseStones(model, [2.2, 1.8], 10, 0.6, granite);
  strawMan(model, -2.3, 0);
}

/** The fire that passes word to the next hill, in a house of its own, for the wind has opinions about it. */
export function watchTower(model: SolidModel): void {
  const on = raiseKeep(model, { x: 1.95, z: 1.95, height: 6.3, batter: 0.5 });
  gallery(model, { x: 2.4, z: 2.4, from: 5.5, to: 6.9, windows: [2, 1, 1, 1] });
  model.box(at(0, 6.75, 0), [4.6, 0.16, 4.6], darkOiled, { closed: true });
  lathe(model, at(0, 6.9, 0), [0.5, 0, 0.4, 0.3, 0.95, 0.75, 0.8, 0.75, 0, 0.6], p.iron, 8);
  model.lump(at(0, 7.6, 0), [0.7, 0.2, 0.7], coals);
  for (const [x, z] of fourCorners) model.beam([1.9 * x, 6.8, 1.9 * z], [1.75 * x, 8.7, 1.75 * z], 0.26, oiled);
  hood(model, { x: 2.15, z: 2.15, eaves: 8.6, ridge: 10.75, snow: [0.6, 0.45, 0.15, 0.3] });
  finial(model, 0, 10.6, 0, 0.8);
  for (const side of ['front', 'back'] as const) loophole(model, on(side, 0, 3.2), 1.2);
  drift(model, on('back', 0, 0, -0.15), 4.4, 0.6, 1.1);
}

const SPAN = GATE_TOWERS.x - GATE_TOWERS.half;

export function hornGate(model: SolidModel): void {
  for (const hand of bothSides) {
    model.within(at(hand * GATE_TOWERS.x, 0, 0), () => {
      const on = raiseKeep(model, { x: 1.85, z: 1.85, height: 6.7, batter: 0.3 });
      gallery(model, { x: 2.3, z: 2.3, from: 6, to: 7.6, windows: [2, 1, 2, 1] });
      hood(model, { x: 2.52, z: 2.52, eaves: 7.48, ridge: 11.1, snow: [0.66, 0.5, 0.25, 0.4] });
      finial(model, 0, 10.95, 0, 1.3);
      for (const wall of ['front', 'back'] as const) banner(model, on(wall, 0, 5.1, 0.08), 1.5, 3, watchBlue);
    });
    for (const z of spread(-1.2, 1.2, 5))
      model.box(at(hand * (SPAN - 0.05), 0, z), [0.14, 3.9, 0.58], oiled, { vary: 0.2 });
    for (const y of [0.8, 2.9]) model.box(at(hand * (SPAN - 0.12), y, 0), [0.14, 0.22, 3], p.iron);
    curledHorn(model, at(hand * 0.35, 6, 1.62, 0, 0, hand > 0 ? -0.4 : 0.4), hand, 1.5);
  }
  const arch = spread(0, Math.PI, 10).map(
    (angle): Triple => [(SPAN + 0.2) * Math.cos(angle), 3.9 + 1.5 * Math.sin(angle), 0],
  );
  for (let k = 1; k < arch.length; k++) {
    const [[x0, y0], [x1, y1]] = [arch[k - 1], arch[k]];
    const tilt = Math.atan2(y0 - y1, x0 - x1);
    model.box(
      at((x0 + x1) / 2, (y0 + y1) / 2 - 0.25, 0, 0, 0, tilt),
      [Math.hypot(x1 - x0, y1 - y0) + 0.04, 0.66, 3.1],
      k % 2 ? quoin : granite[2],
      { closed: true },
    );
    model.box(at((x0 + x1) / 2, Math.max(y0, y1), 0), [x0 - x1 + 0.05, 5.8 - Math.max(y0, y1), 2.7], granite[3], {
      bevel: 0,
    });
  }
  for (const side of bothSides)
    model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () =>
      courses(model, (along, y, out) => [along * SPAN, y, 1.42 + out], SPAN, 5.6, 6.5, false),
    );
  lathe(model, at(0, 6, 1.6, 0, Math.PI / 2), [0.5, -0.2, 0.5, 0.06, 0.3, 0.2, 0, 0.26], bronze, 8);
  // A gallery from tower to tower.
  for (const side of bothSides)
    model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () => {
      boards(model, at(0, 6.45, 1.75), SPAN - 0.15, 1.3);
      for (const x of [-1.7, 0, 1.7]) hatch(model, at(x, 6.9, 1.82), 0.72, 0.55);
      model.beam([-SPAN, 6.5, 1.78], [SPAN, 6.5, 1.78], 0.22, darkOiled);
    });
  ridgeRoof(model, SPAN - 0.1, 2.15, 7.65, 9.1);
  for (const x of spread(-2.2, 2.2, 9))
    model.pole([x, 5.3, 0.9], [x, 4.2, 0.9], 0.07, p.iron, { taper: 0.3, sides: 4 });
  model.beam([-2.6, 4.7, 0.9], [2.6, 4.7, 0.9], 0.1, p.iron);
}

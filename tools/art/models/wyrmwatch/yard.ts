// What stands and lies about between the houses of Wyrmwatch.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate } from '../solid/wares';
import { crossbow } from './greatBow';
import { warHat } from './hats';
import { cowhide, hideRow } from './hides';
import { fireBucket, palings, shodStake } from './hump';
import { badge, beamWood, coats, gloom, lime, logs, oxblood, rope, shoe, strap, wellWater } from './paints';

/** As tall as who carries it, a little bent, face to +z. */
function pavise(model: SolidModel, place: ReturnType<typeof at>, width: number, height: number, isRed: boolean): void {
  const [ground, sign] = isRed ? [oxblood, badge] : [badge, oxblood];
  const half = width / 2;
  model.within(place, () => {
    const rim: Triple[] = [
      [-0.55 * half, 0, 0],
      [0.55 * half, 0, 0],
      [half, 0.2 * height, 0],
      [half, 0.85 * height, 0],
      [0.5 * half, height, 0],
      [-0.5 * half, height, 0],
      [-half, 0.85 * height, 0],
      [-half, 0.2 * height, 0],
    ];
    const raised = (share: number, z: number) =>
      rim.map(([x, y]): Triple => [x * share, 0.5 * height + (y - 0.5 * height) * share, z]);
    model.face(raised(1, 0).toReversed(), logs[0]);
    const [outer, inner] = [raised(1, 0), raised(0.9, 0.1)];
    for (const k of rim.keys()) {
      const next = (k + 1) % rim.length;
      model.face([outer[k], outer[next], inner[next], inner[k]], shoe);
    }
    model.face(inner, ground);
    model.face(
      [
        [-0.55 * half, 0.78 * height, 0.12],
        [0, 0.2 * height, 0.12],
        [0.55 * half, 0.78 * height, 0.12],
      ],
      sign,
    );
  });
}

/** The quartermaster's counter, under all the shields that nobody has signed for. */
export function shieldStall(model: SolidModel): void {
  model.box(at(0, 0, 0.55), [2.3, 0.95, 0.7], logs[0]);
  model.box(at(0, 0.95, 0.6), [2.6, 0.1, 0.95], beamWood, { closed: true });
  for (const x of spread(-0.9, 0.9, 5)) model.box(at(x, 0.08, 0.91), [0.38, 0.75, 0.06], logs[1 + (x > 0 ? 1 : 0)]);
  crate(model, at(-0.8, 0, -0.5, 0.2), 0.8);
  crate(model, at(0.1, 0, -0.65, -0.1), 0.7);
  for (const x of bothSides) {
    model.pole([1.15 * x, 0, 0.85], [1.15 * x, 2, 0.85], 0.08, beamWood);
    model.pole([1.15 * x, 0, -0.85], [1.15 * x, 2.6, -0.85], 0.08, beamWood);
  }
  for (const [row, [y, z]] of [
    [2.18, 0.12],
    [1.86, 1.12],
  ].entries())
    for (const [k, x] of spread(-0.92, 0.92, 3).entries())
      pavise(model, at(x, y + 0.02 * k, z, 0, -1.25), 0.98, 1.25, (k + row) % 2 === 0);
  warHat(model, at(0.75, 1.1, 0.6));
  for (const x of [-0.7, -0.45]) model.box(at(x, 1.05, 0.65, 0.2 * x), [0.2, 0.22, 0.3], logs[1]);
  model.box(at(0, 1.05, 0.7), [0.34, 0.03, 0.5], lime);
  model.face(
    [
      [-0.17, 0.3, 1.1],
      [0.17, 0.3, 1.1],
      [0.17, 1.06, 1.09],
      [-0.17, 1.06, 1.09],
    ],
    lime,
  );
}

/** Two hides and a ridge. Somebody's boots are too long for it. */
export function hideTent(model: SolidModel): void {
  const [half, long, top] = [1.45, 1.5, 1.65];
  for (const side of bothSides) {
    const [near, far] = [side * long, -side * long];
    hideRow(
      model,
      [
        [side * half, 0.1, near],
        [side * half, 0.1, far],
        [0, top, far],
        [0, top, near],
      ],
      { legs: 0.1 },
    );
    model.sheet(
      [
        [-half, 0.05, side * 1.35],
        [half, 0.05, side * 1.35],
        [0, top, side * 1.35],
      ],
      gloom,
    );
  }
  for (const z of spread(-1.3, 1.3, 4)) shodStake(model, [0, top - 0.15, z], 0, 0.12 * Math.sign(z), 0.85, 0.07);
  for (const x of [-0.24, 0.16]) {
    model.box(at(x, 0, 1.55, 0.15 * x), [0.22, 0.42, 0.2], logs[1]);
    model.box(at(x, 0.05, 1.3), [0.2, 0.2, 0.5], logs[1]);
  }
}

/** They lean toward whatever lands in front of them. */
export function shodFence(model: SolidModel): void {
  for (const [k, x] of spread(-0.82, 0.82, 5).entries())
    shodStake(model, [x, 0, -0.12], 0, 0.12 + model.stray(0.06), 1.75 + 0.18 * (k % 2), 0.13);
  model.beam([-1, 0.62, 0.08], [1, 0.62, 0.08], 0.14, beamWood);
  for (const x of [-0.4, 0.4]) model.box(at(x, 0.5, 0.1), [0.1, 0.36, 0.2], rope, { closed: true });
}

/** Up here one keeps an eye on the sky. The other one is asleep. */
export function skyTower(model: SolidModel): void {
  const deck = 5.2;
  for (const x of bothSides)
    for (const z of bothSides) {
      model.beam([1.75 * x, 0, 1.75 * z], [1.2 * x, deck, 1.2 * z], 0.36, logs[0]);
      model.box(at(1.75 * x, 0, 1.75 * z), [0.6, 0.35, 0.6], strap);
    }
  for (const side of bothSides) {
    model.beam([-1.6, 1.2, 1.6 * side], [1.3, 4.2, 1.3 * side], 0.18, logs[2]);
    model.beam([1.6 * side, 1.2, 1.6], [1.3 * side, 4.2, -1.3], 0.18, logs[2]);
  }
  model.box(at(0, deck, 0), [3.3, 0.3, 3.3], beamWood, { closed: true });
  const corners: Triple[] = [
    [-1.6, deck + 0.3, 1.6],
    [1.6, deck + 0.3, 1.6],
    [1.6, deck + 0.3, -1.6],
    [-1.6, deck + 0.3, -1.6],
  ];
  for (const [k, from] of corners.entries()) {
    const to = corners[(k + 1) % 4];
    palings(model, from, to, 0.95, 0.5);
    palings(model, to, from, 0.95, 0.5);
    const up = (p: Triple, y: number, out: number): Triple => [p[0] * out, p[1] + y, p[2] * out];
    cowhide(model, [up(from, -0.15, 1.12), up(to, -0.15, 1.12), up(to, 0.9, 1.08), up(from, 0.9, 1.08)], {
      coat: coats[k],
      lift: 0.06,
    });
    shodStake(model, up(from, -0.2, 1.02), Math.atan2(from[0], from[2]), 0.5, 2, 0.12);
  }
  model.beam([0, deck + 0.3, 0], [0, deck + 1.75, 0], 0.34, beamWood);
  crossbow(model, at(0, deck + 1.85, 0, 0, -0.75), 0.36, false);
  for (const x of bothSides) model.beam([0.3 * x, 0, 2.35], [0.3 * x, deck + 0.3, 1.75], 0.1, beamWood);
  for (const share of spread(0.06, 0.94, 11))
    model.beam([-0.34, share * deck, 2.35 - 0.6 * share], [0.34, share * deck, 2.35 - 0.6 * share], 0.07, beamWood);
  for (const x of [-1, 1]) fireBucket(model, [x, deck - 0.02, 1.5]);
}

/** At the gate, for visitors. One returns them, if one can. */
export function hatStand(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 0.12, 0.9], logs[2]);
  model.box(at(0, 0, 0), [0.2, 2.2, 0.2], beamWood);
  for (const [k, turn] of around(6).entries()) {
    const [y, out] = [k % 2 ? 1.05 : 1.65, 0.42];
    const [x, z] = [out * Math.sin(turn), out * Math.cos(turn)];
    model.beam([0, y, 0], [x, y + 0.12, z], 0.07, beamWood);
    // One peg is empty: somebody is out there with it.
    if (k !== 2) warHat(model, at(1.05 * x, y + 0.1, 1.05 * z, turn, 0.5), 0.8);
  }
  warHat(model, at(0, 2.22, 0, 0, 0.08), 0.95);
}

/** Tomorrow's roof. It has to drip. */
export function wetHides(model: SolidModel): void {
  for (const x of bothSides) {
    model.beam([1.05 * x, 0, 0.36], [1.05 * x, 1.95, 0], 0.13, logs[2]);
    model.beam([1.05 * x, 0, -0.36], [1.05 * x, 1.95, 0], 0.13, logs[2]);
  }
  model.beam([-1.2, 1.85, 0], [1.2, 1.85, 0], 0.13, beamWood);
  for (const [k, x] of [-0.5, 0.5].entries())
    for (const side of bothSides) {
      const [near, far] = [x - 0.46 * side, x + 0.46 * side];
      cowhide(
        model,
        [
          [near, 0.75 + 0.2 * k, 0.24 * side],
          [far, 0.75 + 0.2 * k, 0.24 * side],
          [far, 1.95, 0.04 * side],
          [near, 1.95, 0.04 * side],
        ],
        { coat: coats[k], lift: 0.03, legs: 0.26 },
      );
    }
  lathe(model, at(0, 0, 0), [0.62, 0, 0.74, 0.42, 0.66, 0.42, 0, 0.34], logs[1], 10);
  lathe(model, at(0, 0.01, 0), [0.66, 0.4, 0, 0.4], wellWater, 10);
}

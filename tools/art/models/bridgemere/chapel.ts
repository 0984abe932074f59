// An eel trap on end. One gets in easily, and the sermon is long.

import { sheaf } from '../solid/crops';
import { at, type Triple } from '../solid/faces';
import { litRound } from '../solid/fires';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import { boards, ladder, stilt } from './fittings';
import { basketLight, bellCopper, bogOak, eel, fenRope, freshReed, oldReed, paleReed, throat, withy } from './paints';

/** Radius and height, from the rim of the basket to the knot in its tail. */
const BASKET = [
  [2.35, 0.95],
  [1.85, 1.7],
  [1.78, 2.5],
  [2.1, 3.6],
  [2.12, 4.6],
  [1.75, 5.8],
  [1.15, 7],
  [0.62, 8],
  [0.36, 8.7],
  [0.72, 9.6],
] as const;
const STAVES = 20;
/** What gets to each ring of its inside, from this one up: the lamp stands on the floor. */
const LIT_FROM = 2;
const LIGHT = [1, 0.9, 0.62, 0.38, 0.2, 0.1];

function basket(model: SolidModel): void {
  const point = (turn: number, k: number, out: number): Triple => {
    const [radius, y] = BASKET[k];
    return [(radius + out) * Math.sin(turn), y, (radius + out) * Math.cos(turn)];
  };
  for (const left of around(10))
    for (let k = 1; k < LIGHT.length; k++) {
      const right = left + Math.PI / 5;
      const [low, high] = [LIT_FROM + k - 1, LIT_FROM + k];
      const corners = [
        point(left, low, -0.14),
        point(right, low, -0.14),
        point(right, high, -0.14),
        point(left, high, -0.14),
      ];
      model.face(corners, basketLight, [LIGHT[k - 1], LIGHT[k - 1], LIGHT[k], LIGHT[k]]);
    }
  const foot = BASKET.slice(0, 3).flatMap(([radius, y]) => [radius - 0.08, y]);
  lathe(model, at(0, 0, 0), foot, bogOak, 10);
  const half = Math.PI / STAVES;
  for (const turn of around(STAVES))
    for (let k = 1; k < BASKET.length; k++) {
      const wide = half * (k > 6 ? 1 : 0.62);
      const [left, right] = [turn - wide, turn + wide];
      const strip = [point(left, k - 1, 0), point(right, k - 1, 0), point(right, k, 0), point(left, k, 0)];
      model.face(strip, withy, 0.88 + model.stray(0.12));
    }
  for (const [k, [radius, y]] of BASKET.entries()) {
    if (k === 9) continue;
    const [r, high] = [radius + 0.07, k === 8 ? 0.3 : 0.2];
    lathe(model, at(0, y - high / 2, 0), [r - 0.1, 0, r, 0.02, r, high, r - 0.1, high], k % 3 ? bogOak : fenRope, 14);
  }
  lathe(model, at(0, 9.55, 0), [0.72, 0, 0, -0.25], withy, 9);
}

export function eelTrapChapel(model: SolidModel): void {
  const floor = 0.85;
  for (const x of bothSides) for (const z of [-2.7, 0, 2.7]) stilt(model, 2 * x, z, floor, 0.08);
  boards(model, floor, 4.6, [-3.2, 3.1]);
  model.within(at(0, 0, -0.15).multiply(at(0, 0, 0).makeScale(1, 1, 1.32)), () => basket(model));
  // Its throat, by which one enters.
  model.within(at(0, floor + 0.1, 2.25), () => {
    for (const [k, radius] of [1.3, 1.12, 0.98].entries())
      model.hoop(at(0, 0.95, 0.78 - 0.22 * k), radius, 0.17, 0.2, k % 2 ? bogOak : withy, 12);
    model.disc(at(0, 0.95, 0.1), 1.02, 0.12, throat, 12);
    litRound(model, at(0, 1.15, 0.27), 0.42, basketLight);
  });
  // The bell hangs from the rod that would be pulled up with the catch.
  model.pole([0, 9.1, 0], [0, 10.75, 0], 0.11, bogOak, { sides: 5 });
  model.beam([-0.1, 10.65, 0], [1.45, 10.45, 0], 0.16, bogOak);
  lathe(model, at(1.25, 9.35, 0), [0.46, 0, 0.36, 0.2, 0.27, 0.6, 0.12, 0.82, 0, 0.86], bellCopper, 9);
  model.beam([1.25, 10.2, 0], [1.25, 10.5, 0], 0.07, fenRope);
  ladder(model, 3.05, floor, 1.5);
  // Reeds for next year's roofs fill the corners.
  const look = { height: 1.75, radius: 0.3, stalks: [freshReed, oldReed, paleReed], cord: eel };
  for (const x of bothSides)
    for (const z of bothSides) sheaf(model, at(1.98 * x, floor + 0.12, 2.8 * z, z, 0.05 * z, -0.05 * x), look);
}

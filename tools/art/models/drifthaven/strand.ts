// What stands and lies about on the sand of Drifthaven.

import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate } from '../solid/wares';
import { bone } from './bones';
import { bottle, bottleEnd, bottleLine, clamShell, glassFloat } from './glass';
import { cane, coralSail, darkDrift, net, oldBone, silverDrift, strandSand, whalebone } from './paints';
import { sail } from './thatch';

const marram = p.paint('strand_grass', 0x9fb050, 'Leaves');
const seaBoard = p.paint('sea_board', 0x2f8f96, 'Wood');

/** A joint of a whale's back, with its marrow gone and sweet water in its place. */
export function boneWell(model: SolidModel): void {
  // The profile climbs the outside, turns over the lip and goes down inside to 0.4, which makes
  // the shaft. The water at 0.62 reaches 0.97 out where the bone is at about 0.96, so no crack
  // shows round it.
  lathe(model, at(0, 0, 0), [1.42, 0, 1.24, 0.35, 1.22, 0.6, 1.4, 0.92, 1, 0.96, 0.94, 0.4], whalebone, 11);
  lathe(model, at(0, 0.62, 0), [0.97, 0, 0, 0], p.water, 11);
  for (const turn of [Math.PI / 2, Math.PI, -Math.PI / 2])
    model.within(at(0, 0, 0, turn), () =>
      bone(model, spine(0, 0.5, 1.1, 0, 0.75, 1.3, 0, 0.7, 1.62), [0.42, 0.3, 0.16], { steps: 1 }),
    );
  const arm = spine(-1.05, 0.5, 0, -1.3, 1.7, 0, -0.95, 2.8, 0, 0.15, 3.3, 0);
  bone(model, arm, [0.3, 0.2, 0.16, 0.1], {});
  model.beam([0.08, 3.25, 0], [0.08, 1.7, 0], 0.05, darkDrift);
  lathe(model, at(0.08, 1.2, 0), [0, 0, 0.22, 0.04, 0.3, 0.5, 0.24, 0.46, 0, 0.2], cane, 7);
  bottleLine(model, [0.1, 3.15, 0.05], [-1.2, 1.7, 0.1], 0.2, 3, 0.4);
}

/** Ryna's prices are on the sail, in a hand that nobody can read. */
export function sailStall(model: SolidModel): void {
  for (const side of bothSides) {
    bone(model, spine(1.08 * side, 0, 0.75, 1.14 * side, 1.1, 0.8, 1.08 * side, 2.05, 0.85), [0.1, 0.08, 0.07], {
      paint: silverDrift,
      sides: 5,
      steps: 1,
    });
    bone(model, spine(1.02 * side, 0, -0.75, 0.96 * side, 1.4, -0.8, 1.05 * side, 2.75, -0.85), [0.12, 0.09, 0.07], {
      paint: silverDrift,
      sides: 5,
      steps: 1,
    });
  }
  // The back posts end at 2.75 and the front ones at 2.05. The sail's corners are 0.03 lower than
  // that, so it slopes down toward +z.
  sail(
    model,
    [
      [-1.12, 2.72, -0.9],
      [1.12, 2.72, -0.9],
      [1.2, 2.02, 1.08],
      [-1.2, 2.02, 1.08],
    ],
    0.3,
    7,
  );
  for (const side of bothSides) crate(model, at(0.68 * side, 0, 0.42, 0.1 * side), 0.72);
  model.box(at(0, 0.72, 0.45, 0, 0, 0.01), [2.3, 0.1, 0.85], silverDrift, { closed: true });
  // `k` 1 and 3 are bottles. A neck at 1.24 and a length of 0.42 put the foot at 0.82, which is
  // the counter's top: 0.72 and a board of 0.1.
  for (const [k, x] of spread(-0.9, 0.9, 5).entries())
    if (k % 2) bottle(model, [x, 1.24, 0.4], 0.42);
    else clamShell(model, at(x, 0.83, 0.42, 0.3 * k, -0.8), 0.3, k === 2 ? coralSail : whalebone);
  bottleLine(model, [-1.1, 2, 0.95], [1.1, 2, 0.95], 0.16, 4, 0.32);
  lathe(model, at(-0.5, 0, -0.6), [0.3, 0, 0.42, 0.25, 0.34, 0.5, 0, 0.42], cane, 7);
}

/** Whatever tree it was, it bears again. */
export function bottleTree(model: SolidModel): void {
  bone(model, spine(0, 0, 0, 0.12, 1.2, 0, -0.05, 2.3, 0, 0.2, 3.5, 0), [0.24, 0.16, 0.13, 0.05], {
    paint: silverDrift,
    sides: 6,
    flat: 1,
  });
  // `turn` goes up by 60 degrees, and 2.4 times that is 144, so the boughs wind up the trunk in
  // five directions and the sixth stands over the first, 1.5 higher. They shorten on the way, from
  // 1.05 to 0.6.
  for (const [k, turn] of around(6).entries()) {
    const [from, reach] = [1.3 + 0.3 * k, 1.05 - 0.09 * k];
    model.within(at(0.03, from, 0, 2.4 * turn), () => {
      bone(model, spine(0, 0, 0, 0.06, 0.3, 0.5 * reach, 0, 0.42, reach), [0.08, 0.06, 0.03], {
        paint: silverDrift,
        sides: 4,
        steps: 1,
        flat: 1,
      });
      // Both necks are set a little under the bough's middle line, inside the wood, so that the
      // bottles don't float.
      bottle(model, [0, 0.4, 0.96 * reach], 0.52);
      bottle(model, [0.04, 0.26, 0.5 * reach], 0.44);
    });
  }
  lathe(model, at(0, 0, 0), [0.62, 0, 0.4, 0.14, 0.16, 0.26], strandSand, 7);
  clamShell(model, at(0.3, 0.08, 0.35, 0.5, -0.7), 0.3);
}

const POINTS = 8;

/** A compass card of ship's boards round the fire, for people who had lost their way. */
export function compassRose(model: SolidModel): void {
  for (const [k, turn] of around(POINTS).entries()) {
    const [inner, outer, half] = k % 2 ? [2.4, 4.7, 0.75] : [2.4, 6.2, 1.1];
    const strips = k % 2 ? 4 : 7;
    model.within(at(0, 0, 0, turn), () => {
      for (let strip = 0; strip < strips; strip++) {
        // A strip fills 0.94 of its share, which leaves a gap before the next. It also stops the
        // last one short of the tip, where the width is 0 and two corners of the face would fall
        // together.
        const [near, far] = [strip, strip + 0.94].map((step) => inner + ((outer - inner) * step) / strips);
        const width = (z: number) => (half * (outer - z)) / (outer - inner);
        for (const side of bothSides) {
          const edge = (z: number, y: number): Triple[] => [
            [0, y, z],
            [side * width(z), y, z],
          ];
          const [top, low] = [0.17 + model.stray(0.015), 0];
          const [[a, b], [d, c]] = [edge(near, top), edge(far, top)];
          const [[, e], [, f]] = [edge(near, low), edge(far, low)];
          const paint = side > 0 ? seaBoard : darkDrift;
          const tone = 0.85 + model.stray(0.15);
          // One half mirrors the other, so its corners run the other way round; without the swap
          // one of them would face the ground.
          model.face(side > 0 ? [d, c, b, a] : [a, b, c, d], paint, tone);
          model.face(side > 0 ? [f, e, b, c] : [c, b, e, f], paint, 0.5);
        }
      }
    });
  }
  // The degrees are bottles' feet, and one finds one's way home by them at night.
  for (const [k, turn] of around(40).entries()) {
    // `bottleEnd` looks along +z, and the quarter tilt turns it to the sky. Every fifth place, 45
    // degrees on, lies in line with one of the eight points and stays free, so 32 feet are set.
    const place = at(0, 0, 0, turn).multiply(at(0, 0.07, 5.1, 0, -Math.PI / 2));
    if (k % 5) bottleEnd(model, place, 0.15);
  }
  // The planks are 10 degrees apart; `k` 4, 13, 22 and 31 are left out, which opens the ring in
  // four places. Their tops are near 0.12 and those of the points near 0.17, so a long point lies
  // over the ring.
  for (const [k, turn] of around(36).entries())
    if (k % 9 !== 4)
      model.within(at(0, 0, 0, turn), () =>
        model.box(at(0, 0, 5.5), [0.92, 0.12 + model.stray(0.01), 0.24], silverDrift, { vary: 0.2 }),
      );
}

/** The head-rope of a net, the sea having kept the rest, and what somebody meant to tidy away. */
export function wrack(model: SolidModel): void {
  const rope = spread(-1.7, 1.5, 15).map((x): Triple => [x, 0.09, 0.55 * Math.sin(2.1 * x) + 0.2 * x]);
  for (let k = 1; k < rope.length; k++) {
    model.beam(rope[k - 1], rope[k], 0.05, net);
    if (k % 2) model.lump(at(...rope[k]), [0.12, 0.11, 0.12], k % 3 ? whalebone : coralSail, { rough: 0.05 });
  }
  for (const [x, z, turn, length] of [
    [0.9, -1.1, 1.2, 2.2],
    [1.3, -0.7, 1.45, 1.5],
    [-1.2, 1.2, 0.4, 1.7],
  ])
    model.box(at(x, 0, z, turn), [0.26, 0.13, length], silverDrift, { vary: 0.2 });
  lathe(model, at(1.1, 0.05, 0.9), [0.46, 0, 0.46, 0.14, 0.2, 0.14, 0.2, 0.06], cane, 9);
  lathe(model, at(1.1, 0.15, 0.9), [0.4, 0, 0.38, 0.1, 0.22, 0.1], cane, 9);
  glassFloat(model, at(-0.2, 0.16, -0.5, 0, -1.2), 0.2);
  for (const [x, z, size] of [
    [0.2, 1.3, 0.26],
    [-1.5, 0.1, 0.2],
    [1.7, 0.2, 0.18],
  ])
    clamShell(model, at(x, 0.04, z, x, -1), size, x > 0 ? whalebone : coralSail);
  // The box is 0.26 long about 0.13, so an arm starts at the middle and the five meet there.
  for (const arm of around(5))
    model.within(at(0.5, 0.08, 0.4, arm), () =>
      model.box(at(0, 0, 0.13), [0.09, 0.05, 0.26], coralSail, { taper: 0.5 }),
    );
}

/** Sand against a wall of five yards, where the wind leaves it, with what grows in it. `draped`, and open in its middle. */
export function houseDrift(model: SolidModel): void {
  const steps = 28;
  const rim = (k: number, out: number): readonly [number, number] => {
    const turn = (2 * Math.PI * k) / steps;
    const [x, z] = [Math.sin(turn), Math.cos(turn)];
    // How far the wall is in this direction: 2.5 at the middle of a side, about 3.54 at a corner.
    // The cap of 3.1 on the next line cuts the corners off.
    const square = 2.5 / Math.max(Math.abs(x), Math.abs(z));
    const reach = Math.min(square, 3.1) + out;
    return [reach * x, reach * z];
  };
  // One value from 0 to 1 for each step, worked out beforehand and without chance. Neighbouring
  // strips ask for the same `j` and so get the same edge; fresh random numbers would tear the sand
  // open.
  const waves = Array.from({ length: steps }, (_, k) => 0.5 + 0.3 * Math.sin(k * 1.3) + 0.2 * Math.sin(k * 2.9));
  for (let k = 0; k < steps; k++) {
    const next = (k + 1) % steps;
    const ring = (j: number): Triple[] => {
      const wave = waves[j];
      return [
        [rim(j, -0.5)[0], 0.2 + 0.3 * wave, rim(j, -0.5)[1]],
        [rim(j, 0.05)[0], 0.14 + 0.24 * wave, rim(j, 0.05)[1]],
        [rim(j, 0.45 + 0.5 * wave)[0], 0.08 + 0.03 * wave, rim(j, 0.45 + 0.5 * wave)[1]],
        [rim(j, 0.8 + 0.9 * wave)[0], 0.01, rim(j, 0.8 + 0.9 * wave)[1]],
      ];
    };
    const [here, there] = [ring(k), ring(next)];
    for (let row = 1; row < here.length; row++)
      model.face([here[row], there[row], there[row - 1], here[row - 1]], strandSand, row === 1 ? 0.7 : 1);
    // Grass comes at `k` 5, 9, 17, 21 and 25. The test on x keeps it away from the middle of the
    // front and the back.
    if (k % 4 === 1 && Math.abs(rim(k, 0)[0]) > 1.3) tussock(model, at(...here[2]), 0.55, marram, 6);
    if (k % 9 === 3) clamShell(model, at(here[2][0], 0.1, here[2][2], k, -0.8), 0.22, oldBone);
  }
}

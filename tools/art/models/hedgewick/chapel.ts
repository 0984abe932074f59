// A chapel for people who believe in whoever does the work. Its spire is one yew, turned as one peels an apple.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import { clipped, grownOut, type Plan, rose, roseRow, step } from './hedge';
import { battlements, wallsOf } from './houses';
import { casement, gardenDoor } from './joinery';
import { box, pane, roses, whitewash, yew } from './paints';

/**
 * Whole turns are expected: the spire takes nine steps a turn and counts in ones, so 2.25 turns
 * would stop a quarter step short of the tip.
 */
interface Turning {
  foot: number;
  height: number;
  radius: number;
  turns: number;
}

/** A roll that winds up round a cone. */
function spiral(model: SolidModel, { foot, height, radius, turns }: Turning): void {
  const [steps, sides] = [9 * turns, 6];
  // Nothing here is random, so the end of one length and the start of the next share their corners
  // exactly and the roll doesn't crack.
  const ring = (k: number): Triple[] => {
    const share = k / steps;
    const narrow = 1 - share;
    const thick = 0.14 + (0.72 * height * narrow) / turns;
    // The roll may reach beyond radius. In the chapel it starts 1.39 thick with its middle 0.98
    // from the axis, so up to 2.38; at the tip the zero keeps that middle from crossing the axis.
    const out = Math.max(0, radius * narrow - 0.55 * thick);
    const turn = (2 * Math.PI * k) / 9;
    return around(sides, 0.5).map((angle): Triple => {
      const reach = out + thick * Math.cos(angle);
      return [
        reach * Math.sin(turn),
        foot + height * (1 - narrow ** 1.25) + 0.8 * thick * Math.sin(angle) + 0.5 * thick,
        reach * Math.cos(turn),
      ];
    });
  };
  // A plain cone up the middle, because above the first turn the roll climbs further than it is
  // thick and would leave gaps between its turns.
  lathe(
    model,
    at(0, 0, 0),
    [0.4 * radius, foot - 0.1, 0.25 * radius, foot + 0.5 * height, 0, foot + 0.97 * height],
    yew[0],
    7,
  );
  for (let k = 1; k <= steps; k++) {
    const [low, high] = [ring(k - 1), ring(k)];
    for (const side of low.keys()) {
      const next = (side + 1) % sides;
      // Its upper side has had the light.
      const paint = side < 3 ? model.pick(box) : yew[2];
      model.face([low[next], low[side], high[side], high[next]].reverse(), paint, 0.95 + model.stray(0.06));
    }
  }
}

export function spiralChapel(model: SolidModel): void {
  const nave: Plan = { x: 2.9, z: 3, corner: 0.4 };
  model.within(at(0, 0, -1.6), () => {
    step(model, nave, 0, 3.6, { batter: 0.3 });
    // A roof like a loaf: nobody could reach the ridge.
    clipped(
      model,
      { x: 2.4, z: 2.6, corner: 0.4 },
      [
        [0, 3.5],
        [-0.3, 4.6],
        [-1, 5.6],
        [-2, 6.1],
      ],
      { paints: [...yew, box[0]] },
    );
    const on = wallsOf(nave);
    for (const side of bothSides) {
      for (const along of [-1.4, 1.2]) casement(model, on(side > 0 ? 'right' : 'left', along, 1, 0.1), 0.7, 1.9, false);
      // The row ends at 2.2, level with the tower's back wall: 2.5 - 1.9 + 1.6, measured from the
      // nave's middle. If either is moved, this number has to follow.
      roseRow(model, [side * 2.95, 3.6, -2.7], [side * 2.95, 3.6, 2.2], 9, 0.22);
    }
    casement(model, on('back', 0, 1, 0.1), 1.3, 2, false);
  });
  const tower: Plan = { x: 2, z: 1.9, corner: 0.35 };
  model.within(at(0, 0, 2.5), () => {
    step(model, tower, 0, 6.2, { batter: 0.35 });
    battlements(model, tower, 6.2, 0.7);
    const on = wallsOf(tower);
    gardenDoor(model, on('front', 0, 0, 0.21), 2.3);
    // A rose window: one light, and it is all roses.
    model.within(on('front', 0, 4.7, 0.02), () => {
      model.disc(at(0, 0, 0), 0.95, 0.14, whitewash, 12);
      model.disc(at(0, 0, 0.1), 0.62, 0.08, pane, 10);
      // Ten is even, so red and white still alternate where the ring closes. The 0.12 takes off
      // what rose adds, 0.6 of its size, and keeps the heads centred.
      for (const [k, turn] of around(10).entries())
        rose(model, [0.8 * Math.sin(turn), 0.8 * Math.cos(turn) - 0.12, 0.2], 0.2, roses[k % 2]);
    });
    for (const side of ['left', 'right'] as const) casement(model, on(side, 0, 3.9, 0.05), 0.6, 1.3, false);
    spiral(model, { foot: 6.2, height: 8.7, radius: 1.75, turns: 5 });
  });
  grownOut(
    model,
    [
      at(2.4, 6, 2.2, 1, 0, -0.5),
      at(2.2, 5.2, 3.4, 2, 0.4),
      at(2.6, 4.4, -1, 0, 0, -0.6),
      at(2.5, 4.6, -2.4, 0, 0, -0.5),
    ],
    1,
  );
}

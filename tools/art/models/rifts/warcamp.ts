// Warcamp: ogres have moved in, and brought their trees, drums and trophies.

import { anyAshlar, flame } from '../interiors/paints';
import { hornedSkull, tatters } from '../solid/boughs';
import { at, between, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, shield, skull } from '../solid/wares';
import { patch, strewn } from './growths';

const trunk = p.paint('rift_trunk', 0x7a5638, 'Bark');
const stakeWood = p.paint('rift_stake', 0x9a7448, 'Wood');
const hide = p.paint('rift_hide', 0x7c6248, 'Cloth');
const warRed = p.paint('rift_war_red', 0xa02c22, 'Cloth');
const drumSkin = p.paint('rift_drum_skin', 0xe0cca0, 'Cloth');

/** An axe as long as a man, blade up. */
function greatAxe(model: SolidModel, length: number): void {
  model.pole([0, 0, 0], [0, length, 0], 0.06, stakeWood, { sides: 5 });
  // The roll by a quarter turn makes each blade's height point away from the shaft, and a taper of
  // 2 makes it twice as wide at the edge as at the root. The shaft starts at the frame's origin,
  // so a caller leans the whole axe by its frame.
  for (const side of bothSides)
    model.within(at(side * 0.05, length * 0.82, 0, 0, 0, -side * (Math.PI / 2)), () =>
      model.box(at(0, 0, 0), [0.34, 0.46, 0.07], p.steel, { taper: 2 }),
    );
}

export function pillar(model: SolidModel): void {
  // Ends in a point with radius 0, as a felled trunk cut to a stake.
  model.turned(
    at(0, 0, 0),
    [
      [0.95, 0],
      [0.74, 0.7],
      [0.66, 3.5],
      [0.6, 6.6],
      [0.42, 7.4],
      [0, 7.9],
    ],
    trunk,
    { sides: 9, rough: 0.05, vary: 0.12 },
  );
  for (const y of [1, 3.9, 6]) {
    // The quarter turn lays the hoop flat round the trunk. Its radius is 0.8 at all three heights,
    // wider than the trunk, which is about 0.73 at the lowest.
    model.hoop(at(0, y, 0, 0, Math.PI / 2), 0.8, 0.18, 0.3, p.iron, 9);
    // The spikes start at 0.78, just inside the hoop's 0.8, so their roots don't show.
    for (const turn of around(6))
      model.within(at(0, y, 0, turn), () =>
        model.turned(
          at(0, 0, 0.78, 0, Math.PI / 2),
          [
            [0.08, 0],
            [0, 0.3],
          ],
          p.steel,
          { sides: 4 },
        ),
      );
  }
  // The offset turns the trophies away from the two fire bowls below, which use the same spacing
  // without it.
  for (const turn of around(2, 0.25)) {
    model.within(at(0, 0, 0, turn), () => {
      hornedSkull(model, at(0, 4.5, 0.72, 0, 0.2), 1.1);
      tatters(model, at(0, 3.7, 0.86), 1.1, 2.2, warRed);
      shield(model, at(0, 2.1, 0.94), 0.42, warRed);
    });
  }
  for (const turn of around(2)) {
    model.within(at(0, 0, 0, turn), () => {
      // Starts at 0.5, inside the trunk, and carries the bowl near its outer end.
      model.beam([0, 4.9, 0.5], [0, 4.9, 1.3], 0.14, stakeWood);
      model.turned(
        at(0, 4.94, 1.2),
        [
          [0.1, 0],
          [0.3, 0.26],
          [0.22, 0.26],
          [0, 0.2],
        ],
        p.iron,
        { sides: 7 },
      );
      model.lump(at(0, 5.22, 1.2), [0.2, 0.2, 0.2], flame);
    });
  }
}

/** A barrier of stakes, lashed to a log. */
export function tomb(model: SolidModel): void {
  model.pole([0, 0.75, -2], [0, 0.75, 2], 0.24, trunk, { sides: 7, ends: stakeWood });
  // Even stakes lean one way and odd ones the other. They pass the middle at a height of about
  // 0.9, within the log, whose top is at 0.99, so they seem held by it.
  for (const [k, z] of spread(-1.8, 1.8, 8).entries()) {
    const side = k % 2 ? 1 : -1;
    model.pole([-side * 0.85, 0, z], [side * 0.8, 1.75, z], 0.11, stakeWood, { taper: 0.2, sides: 5 });
  }
  for (const z of [-1.2, 0, 1.2]) model.hoop(at(0, 0.75, z), 0.32, 0.1, 0.26, p.leather, 8);
  // Sits near the tip of the fourth stake, which ends at x 0.8, height 1.75 and z -0.26. It has to
  // move when the number of stakes changes.
  skull(model, at(0.72, 1.6, -0.25, 0.8), 0.34);
  tatters(model, at(-0.1, 1, 0.6, Math.PI / 2), 0.8, 0.8, warRed);
}

/** Beaten when somebody comes. */
export function clutterA(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.5, 0],
      [0.78, 0.5],
      [0.74, 1.1],
    ],
    stakeWood,
    { sides: 10, vary: 0.14 },
  );
  // The skin overlaps the drum's edge, 0.78 against 0.74, and sinks towards the middle from 0.08
  // to 0.04.
  model.turned(
    at(0, 1.1, 0),
    [
      [0.78, 0],
      [0.7, 0.08],
      [0, 0.04],
    ],
    drumSkin,
    { sides: 10 },
  );
  model.hoop(at(0, 1.08, 0, 0, Math.PI / 2), 0.83, 0.08, 0.12, warRed, 10);
  model.hoop(at(0, 0.3, 0, 0, Math.PI / 2), 0.72, 0.08, 0.1, p.iron, 10);
  // The beaters lie at 1.2 and above, over the skin's highest point at 1.18.
  for (const x of bothSides) model.pole([0.1 * x, 1.2, -0.2], [0.5 * x, 1.3, 0.34], 0.05, p.bone);
}

export function clutterB(model: SolidModel): void {
  barrel(model, at(-0.3, 0, -0.1, 0.5), 1.1);
  model.within(at(0.42, 0, 0.1, 0.4, -0.1), () => greatAxe(model, 1.7));
  model.box(at(0.34, 0, 0.36), [0.6, 0.4, 0.5], trunk, { bevel: 0.08 });
  model.lump(at(0.3, 0.5, 0.36), [0.22, 0.14, 0.2], p.redCloth);
}

/** Stakes before the stone, hung with what was taken. */
export function wallA(model: SolidModel): void {
  for (const [k, x] of spread(-1.8, 1.8, 8).entries()) {
    // Heights run from 4.6 to 5.4, but the point begins 0.7 below the top, so all the stakes are
    // sharpened alike.
    const tall = 4.6 + 0.8 * model.random();
    model.turned(
      at(x, 0, 0.24 + 0.06 * (k % 2), 0, 0, model.stray(0.03)),
      [
        [0.26, 0],
        [0.24, tall - 0.7],
        [0, tall],
      ],
      k % 3 ? stakeWood : trunk,
      { sides: 6, vary: 0.14 },
    );
  }
  // The rails reach past the outer stakes, 1.95 against 1.8, and rise by 0.1 to look roughly tied.
  for (const y of [1.2, 3.5]) model.beam([-1.95, y, 0.52], [1.95, y + 0.1, 0.52], 0.16, trunk);
  // Hung at 0.62, just before the rails, whose front is near 0.6.
  shield(model, at(-0.9, 2.4, 0.62), 0.5, warRed);
  hornedSkull(model, at(0.9, 2.1, 0.6, 0, 0.1), 0.9);
}

/** The mark of the horde: a skull's face on red. */
export function wallB(model: SolidModel): void {
  model.beam([-1.3, 6, 0.4], [1.3, 6, 0.4], 0.18, trunk);
  tatters(model, at(0, 5.95, 0.46), 2.2, 4.4, warRed);
  const pale = p.linen;
  // Two eyes, a nose and four teeth, as x, height, width and tallness. They lie at 0.56, a tenth
  // before the cloth, so that its folds don't swallow them.
  for (const [x, y, w, h] of [
    [-0.36, 4.1, 0.3, 0.34],
    [0.36, 4.1, 0.3, 0.34],
    [0, 3.6, 0.16, 0.26],
    [-0.34, 3, 0.14, 0.34],
    [-0.12, 3, 0.14, 0.38],
    [0.12, 3, 0.14, 0.38],
    [0.34, 3, 0.14, 0.34],
  ])
    model.box(at(x, y, 0.56), [w, h, 0.03], pale, { jitter: 0.05 });
  for (const side of bothSides) {
    model.within(at(side * 1.5, 0, 0.4, 0, 0, -side * 0.06), () => greatAxe(model, 3));
  }
}

/** Somebody's bed, or his rug. */
export function floor(model: SolidModel): void {
  patch(model, 0.9, 0.1, hide, 8);
  // Index 0 counts as false, so the first piece is steel and the other three are bones.
  strewn(model, 4, [0.8, 1.4], (k) =>
    k
      ? model.pole([-0.2, 0.05, 0], [0.2, 0.05, 0], 0.04, p.bone, { sides: 4 })
      : model.box(at(0, 0, 0), [0.5, 0.1, 0.14], p.steel),
  );
}

export function ring(model: SolidModel): void {
  // Four legs lean inward, from 0.42 on the ground to 0.12 at the top, and end inside the bowl.
  for (const turn of around(4, 0.5))
    model.within(at(0, 0, 0, turn), () => model.pole([0, 0, 0.42], [0, 1.05, 0.12], 0.07, stakeWood));
  // From the rim at 0.42 the profile turns inward and down to the middle, which makes a hollow for
  // the fire.
  model.turned(
    at(0, 0.85, 0),
    [
      [0.14, 0],
      [0.42, 0.3],
      [0.34, 0.3],
      [0, 0.2],
    ],
    p.iron,
    { sides: 8 },
  );
  model.lump(at(0, 1.14, 0), [0.24, 0.18, 0.24], flame);
}

/** Around a pit: logs, and stakes that lean inward. */
export function rim(model: SolidModel): void {
  model.pole([-0.75, 0.14, 0], [0.75, 0.14, 0.05], 0.17, trunk, { sides: 6, ends: stakeWood });
  // The tips go back in z, from 0.1 to -0.3, and slightly sideways.
  for (const x of [-0.4, 0.35])
    model.pole([x, 0, 0.1], [x + 0.05, 0.75, -0.3], 0.08, stakeWood, { taper: 0.2, sides: 4 });
}

const skin = p.paint('rift_giant_skin', 0x6a6a50, 'Plaster');
const sole = p.paint('rift_giant_sole', 0x40382e, 'Plaster');

/** He has gone on, over the wall, and one sees him from behind: his heels, his calves, and his club. */
export function giant(model: SolidModel): void {
  // One frame per leg, with the turn and the small shift in depth mirrored, so the legs stand
  // apart and not quite level. Foot, muscles and shackle are all placed within it.
  for (const side of bothSides)
    model.within(at(side * 3.7, 0, 0.1 * side, -side * 0.12), () => {
      // One profile from heel to thigh: narrowest at the ankle, 0.82 at height 2, then 1.42 at the
      // calf, in again at the knee and out to 2.1. The lumps below add what a round shape can't
      // show.
      model.turned(
        at(0, 0, 0),
        [
          [1.15, 0],
          [1, 0.9],
          [0.82, 2],
          [1.15, 4],
          [1.42, 5.6],
          [1.2, 7.6],
          [1.16, 8.4],
          [1.5, 9.8],
          [1.95, 13],
          [2.1, 17],
        ],
        skin,
        { sides: 12, rough: 0.03 },
      );
      model.lump(at(0, 0.7, 0.6), [1.3, 1.15, 0.95], skin, { rough: 0.04 });
      model.lump(at(0, 0.1, 0.5), [1.4, 0.45, 1.15], sole, { rough: 0.06 });
      model.pole([0, 1.1, 1], [0, 4.2, 0.95], 0.34, skin, { sides: 6 });
      for (const half of bothSides) {
        // The product of half and side is 1 on the outer side of both legs, so the outer muscle
        // sits at 5.7 and the inner at 5.3, mirrored as in a body.
        model.lump(at(half * 0.52, 5.5 + 0.2 * half * side, 0.72), [0.74, 1.9, 0.82], skin, { rough: 0.03 });
        model.lump(at(half * 0.75, 11.4, 0.9), [0.9, 2.6, 1], skin, { rough: 0.03 });
      }
      // A shackle that didn't hold him.
      model.hoop(at(0, 2.1, 0.1, 0, Math.PI / 2), 1.3, 0.3, 0.7, p.iron, 12);
      // Three links that fall by 0.5 and move out by 0.16, every other one turned by 1.5, nearly a
      // quarter, so they seem to hang in each other.
      for (const k of [0, 1, 2])
        model.hoop(at(side * 0.9, 1.5 - 0.5 * k, 1.05 + 0.16 * k, 1.5 * (k % 2)), 0.4, 0.12, 0.14, p.iron, 8);
    });
  const [grip, head]: Triple[] = [
    [6.9, 15, -1.4],
    [8.6, 1.2, 0.3],
  ];
  // Drawn from the head to the grip, so the taper thins it towards the hand: from 1.25 to about
  // 0.53. The shares below count from the head for the same reason.
  model.pole(head, grip, 1.25, trunk, { taper: 0.42, sides: 9 });
  // Six rings of five spikes over the lower two fifths. Passing share to around shifts each ring,
  // so the spikes don't stand in rows.
  for (const share of spread(0, 0.4, 6))
    for (const turn of around(5, share)) {
      const [x, y, z] = between(head, grip, share);
      // Shrinks along with the club: 1.1 against a thickness of 1.25 at the head, and 0.86 against
      // 0.96 at the last ring. The spikes therefore begin inside the wood; change the taper and
      // this must follow.
      const out = 1.1 - 0.6 * share;
      const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
      model.pole(
        [x + out * sin, y, z + out * cos],
        [x + (out + 0.8) * sin, y + 0.1, z + (out + 0.8) * cos],
        0.2,
        p.steel,
        {
          taper: 0.05,
          sides: 5,
        },
      );
    }
  for (const x of spread(-4.4, 4.4, 5)) tatters(model, at(x, 15.5, 1.9), 2.3, 4, hide);
  // What is left of the wall there.
  for (let k = 0; k < 16; k++)
    model.box(
      at(-7 + k + model.stray(0.5), 0, 0.4 + 0.5 * model.random(), 3 * model.random(), model.stray(0.2)),
      [0.6 + 0.6 * model.random(), 0.3 + 0.6 * model.random(), 0.6],
      anyAshlar(model),
      { jitter: 0.06, bevel: 0.08 },
    );
}

/** Two spears as long as trees, which cross over the way. From wall to wall it is 40 yards. */
export function span(model: SolidModel): void {
  for (const side of bothSides) {
    // Each spear starts on one side and ends beyond the middle on the other. They cross at about
    // 9.4 high, and the 0.4 in z, opposite for the two, keeps the shafts from running into each
    // other.
    const from: Triple = [side * 20.6, 5, 0.4 * side];
    const to: Triple = [-side * 5.4, 10.6, 0.4 * side];
    model.pole(from, to, 0.36, trunk, { taper: 0.6, sides: 7 });
    // The roll of 1.36 is the shaft's own angle from upright: 26 across and 5.6 up. It turns the
    // head into line with the shaft, so it must be worked out again when either end moves.
    model.within(at(...to, 0, 0, side * 1.36), () => {
      // Begins 0.2 below the shaft's end, so that the two overlap, and the hoop hides the joint.
      model.box(at(0, -0.2, 0), [1.1, 3.2, 0.2], p.steel, { taper: 0.05, closed: true });
      model.hoop(at(0, -0.1, 0, 0, Math.PI / 2), 0.42, 0.16, 0.5, p.iron, 7);
    });
    // Share of the way along the shaft, and the cloth's length. The cloths grow towards the
    // middle, where the shaft is higher: at 0.34 it is at 6.9, at 0.68 about 8.8.
    for (const [share, long] of [
      [0.34, 1.5],
      [0.52, 2.3],
      [0.68, 2.6],
    ]) {
      const [x, y, z] = between(from, to, share);
      tatters(model, at(x, y - 0.2, z), 2.4, long, warRed);
    }
  }
  // Hangs in the middle just under the crossing, turned half round.
  hornedSkull(model, at(0, 8.7, -0.6, Math.PI), 2.2);
}

// The signal tower. A heron stands still, sees everything and says nothing, which is what the harbour wants of a tower.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lamp } from './boats';
import { along, bundle } from './bundles';
import { beak, crest, deckPlank, feather, reed, rope, slateFeather, tar, tarredPlank } from './paints';

/**
 * Height where the standing leg meets the body, shared by leg, body and head. The parts hand
 * nothing to each other and join only because their coordinates overlap, so a change here lifts
 * body and head but leaves knee, landings and stairs at their own fixed heights.
 */
const HIP = 11.5;

/** It looks to +z. */
export function heronLight(model: SolidModel): void {
  foundation(model);
  leg(model);
  body(model);
  head(model);
}

function foundation(model: SolidModel): void {
  for (const turn of around(9)) {
    const out = 2.9 + model.stray(0.15);
    model.pole(
      [out * Math.sin(turn), 0, out * Math.cos(turn)],
      [out * Math.sin(turn), 1.5, out * Math.cos(turn)],
      0.3,
      tar,
    );
  }
  // Nine sides to match the nine piles; these end at 1.5 and so stand a little above the
  // platform's top at 1.15.
  lathe(model, at(0, 0, 0), [2.9, 0, 2.8, 1.1, 0, 1.15], tarredPlank, 9);
  // Toes start at the leg's axis and run out to 3.4, past the platform's edge at 2.9, drooping
  // over it.
  for (const turn of around(4, 0.35))
    bundle(
      model,
      [
        [0, 1.2, 0],
        [1.6 * Math.sin(turn), 1.35, 1.6 * Math.cos(turn)],
        [3.4 * Math.sin(turn), 0.9, 3.4 * Math.cos(turn)],
      ],
      0.42,
      { paint: beak, tip: 0.5, bound: 0, sides: 5 },
    );
}

/** The stairs wind up round it, with a landing at the ankle, the knee and the hip. The other leg is drawn up. */
function leg(model: SolidModel): void {
  // Centre line of the standing leg: z grows from 0 at the ground to 0.5 at the knee (y 6.4) and
  // is back at 0 at HIP, so y 3.2 gives 0.25. Landings and stairs ask it too, which keeps them
  // centred on the leg.
  const line = (y: number): Triple => [0, y, y < 6.4 ? 0.5 * (y / 6.4) : 0.5 - 0.5 * ((y - 6.4) / (HIP - 6.4))];
  bundle(model, [line(1), line(3.7), line(6.4), line(HIP + 1)], 0.8, { paint: beak, bound: 0, sides: 7 });
  for (const y of [3.4, 6.4, 9.4]) lathe(model, at(...line(y - 0.25)), [0.7, 0, 1.9, 0.35, 1.9, 0.5, 0, 0.51], tar, 9);
  // Thirty treads climb from 1.3 to 11, about 0.33 apiece, and at 0.42 radians a step make a
  // little under two turns.
  for (const [k, share] of spread(0, 1, 30).entries()) {
    const [, y, z] = line(1.3 + 9.7 * share);
    model.within(at(0, y, z, k * 0.42), () =>
      model.box(at(0, 0, 1.05), [0.6, 0.08, 0.62], deckPlank, { closed: true }),
    );
  }
  bundle(
    model,
    [
      [0.9, HIP + 0.4, 0],
      [1.05, 9.6, 2.3],
      [1, 8.3, 0.4],
      [1, 7.4, -0.3],
    ],
    0.4,
    { paint: beak, tip: 0.6, bound: 0 },
  );
}

function body(model: SolidModel): void {
  const centre = at(0, HIP + 2.2, -0.4, 0, -0.34);
  const rings = spread(0, 1, 12);
  /** From the breast at +z to the tail. */
  const skin = (share: number, turn: number): Triple => {
    // The power 0.72 moves the fullest ring forward, to a share of about 0.38. Shares much over 1
    // would turn the sine negative, and its fractional power into NaN.
    const size = Math.sin(Math.PI * (0.004 + 0.99 * share) ** 0.72) ** 0.66;
    return [2.75 * size * Math.sin(turn), 2.6 * size * Math.cos(turn), 4.5 - 9.8 * share];
  };
  model.within(centre, () => {
    const turns = around(12, 0.5);
    for (let ring = 1; ring < rings.length; ring++)
      for (const [k, turn] of turns.entries()) {
        const next = turns[(k + 1) % turns.length] + (k === turns.length - 1 ? 2 * Math.PI : 0);
        const [front, back] = [rings[ring - 1], rings[ring]];
        const corners = [skin(back, turn), skin(back, next), skin(front, next), skin(front, turn)];
        model.face(corners, feather, 0.84 + 0.16 * model.random());
      }
    // Wings: long boards, one over the other, in three rows.
    for (const side of bothSides)
      for (const [row, [high, low, from, to, count]] of (
        [
          [0.35, 1.25, 0.12, 0.62, 8],
          [0.8, 1.75, 0.3, 0.86, 8],
          [1.15, 2.15, 0.5, 1.12, 7],
        ] as const
      ).entries())
        for (const [k, share] of spread(from, to - 0.2, count).entries()) {
          // Upper rows stand further off the skin (1.16, 1.125, 1.09), so each covers the top of
          // the row below.
          const lift = 1.09 + 0.035 * (2 - row);
          const point = (s: number, turn: number, more = 0): Triple => {
            // The skin is read no further than 0.93; beyond that a board keeps that outline and
            // runs straight back. The lowest row's last board reaches 1.22, which puts its end 9.8
            // * 0.29, about 2.84, behind that ring.
            const [x, y, z] = skin(Math.min(0.93, s), turn);
            const past = Math.max(0, s - 0.93);
            return [side * (x * lift + more), y * lift, z - 9.8 * past];
          };
          const drop = (low - high) * 0.55;
          // Each board slants down toward the tail and spans 0.3 of the body, far more than the
          // gap to the next, so neighbours overlap.
          const corners = [
            point(share, high + drop * 0.2),
            point(share + 0.05, high + drop),
            point(share + 0.24, low, 0.08),
            point(share + 0.3, low - drop * 0.6, 0.08),
          ];
          model.sheet(corners, row === 2 ? crest : slateFeather, k % 2 ? 1 : 0.82);
        }
    // The keeper has windows in its breast, and a door behind, where a lady wouldn't look.
    for (const turn of [-0.62, 0, 0.62])
      model.within(at(2.35 * Math.sin(turn), -0.2, 3.5 * Math.cos(turn) - 0.05, turn), () => {
        model.box(at(0, -0.1, 0), [0.95, 1.5, 0.22], tar);
        model.box(at(0, 0.05, 0.1), [0.65, 1.2, 0.1], p.pane, { vary: 0 });
      });
  });
}

function head(model: SolidModel): void {
  const neck: Triple[] = [
    [0, HIP + 3.4, 2.6],
    [0, HIP + 5.2, 4.1],
    [0, HIP + 7.2, 4.2],
    [0, HIP + 8.8, 3.1],
    [0, HIP + 10.4, 2.4],
    [0, HIP + 11.9, 2.9],
  ];
  bundle(model, neck, 1.02, { paint: feather, tip: 0.62, bound: 0, sides: 8 });
  // A dark line runs down its throat.
  for (let k = 2; k < neck.length; k++) {
    // Both ends of a piece use the same k, so the line's offset shrinks from 0.77 to 0.5 as the
    // neck thins.
    const throat = ([, y, z]: Triple): Triple => [0, y - 0.2, z + 0.95 - 0.09 * k];
    model.beam(throat(neck[k - 1]), throat(neck[k]), 0.42, crest, 0.24);
  }
  const skull: Triple = [0, HIP + 12.3, 3.5];
  model.lump(at(...skull, 0, 0.1), [0.86, 0.82, 1.45], feather, { rough: 0.05 });
  for (const side of bothSides) {
    bundle(
      model,
      [
        [0.62 * side, skull[1] + 0.45, skull[2] + 0.7],
        [0.6 * side, skull[1] + 0.75, skull[2] - 1],
        [0.35 * side, skull[1] + 0.5, skull[2] - 2.9],
        [0.3 * side, skull[1] - 0.5, skull[2] - 4.4],
      ],
      0.3,
      { paint: crest, tip: 0.2, bound: 0, sides: 5 },
    );
    model.lump(at(0.78 * side, skull[1] + 0.12, skull[2] + 0.55), [0.15, 0.2, 0.2], p.pane, { rough: 0 });
  }
  model.pole([0, skull[1], skull[2] + 0.9], [0, skull[1] - 0.75, skull[2] + 5.6], 0.5, beak, { taper: 0.12, sides: 5 });
  // What it has caught.
  const tip: Triple = [0, skull[1] - 0.55, skull[2] + 4.6];
  model.beam(tip, [0, tip[1] - 1.5, tip[2]], 0.1, rope);
  // The rope ends 0.2 below this place, inside the lamp's cap, which hides the joint.
  lamp(model, [0, tip[1] - 1.3, tip[2]], 1.15);
  // Five points over one turn make a square hoop, not a round one; 6.28 all but closes it.
  bundle(
    model,
    along(5, (share) => [0.9 * Math.sin(6.28 * share), tip[1] - 1.45, tip[2] + 0.9 * Math.cos(6.28 * share)]),
    0.09,
    {
      paint: reed,
      bound: 0,
      sides: 4,
    },
  );
}

// What lies about where everything has been carried up from the beach.

import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe } from '../solid/lathe';
import { paint } from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { coil } from './fittings';
import { barnacles, boatBlue, hemp, ironwork, kelp, limewash, ochre, redLead, sawn, shipOak, silvered } from './paints';

const drySand = paint('dry_sand', 0xc0ac84, 'Wood');
const wetSand = paint('wet_sand', 0x756650, 'Wood');
const marram = paint('sea_marram', 0xa9a86a, 'Wood');

/** Sand that the wind has laid against a wall, which stands along x behind it. */
export function sandBank(model: SolidModel): void {
  const steps = spread(-1.75, 1.75, 9);
  const crest = steps.map((_, k) =>
    k === 0 || k === steps.length - 1 ? 0.2 : 0.3 + 0.1 * Math.sin(0.9 * k) + model.stray(0.02),
  );
  const reach = steps.map((_, k) => (k === 0 || k === steps.length - 1 ? 0.75 : 0.95 + 0.15 * Math.cos(0.9 * k)));
  for (let k = 1; k < steps.length; k++) {
    const corner = (j: number, share: number): Triple => [
      steps[j],
      crest[j] * (1 - share) ** 1.6,
      -0.5 + reach[j] * share,
    ];
    for (const [from, to, coat] of [
      [0, 0.14, wetSand],
      [0.14, 0.55, drySand],
      [0.55, 1, drySand],
    ] as const)
      model.face(
        [corner(k - 1, to), corner(k, to), corner(k, from), corner(k - 1, from)],
        coat,
        0.92 + model.stray(0.08),
      );
  }
  // Where a hull draws in, one sees behind it.
  for (let k = 1; k < steps.length; k++) {
    const [from, to] = [steps[k - 1], steps[k]];
    model.face(
      [
        [to, 0, -0.95],
        [from, 0, -0.95],
        [from, crest[k - 1], -0.5],
        [to, crest[k], -0.5],
      ],
      drySand,
      0.85,
    );
  }
  for (const x of [-1.1, 0.35, 1.2])
    tussock(model, at(x, 0.12, -0.2 + model.stray(0.15)), 0.5 + model.stray(0.12), marram, 5);
  for (let k = 0; k < 5; k++) {
    const shell = at(model.stray(1.5), 0, 0.15 + model.stray(0.3), 3 * model.random());
    model.lump(shell, [0.08, 0.06, 0.1], model.pick([limewash, barnacles, redLead]), { rough: 0.05 });
  }
  model.box(at(-0.5, 0.04, 0.12, 0.25, 0, 0.05), [1.2, 0.06, 0.2], silvered);
}

/** From a door to the deck. */
export function gangplank(model: SolidModel): void {
  for (const x of [-0.5, 0.5]) model.box(at(x, 0, 0), [0.14, 0.07, 3.3], shipOak);
  for (const z of spread(-1.55, 1.55, 10))
    if (model.random() < 0.94)
      model.box(
        at(model.stray(0.05), 0.04, z, model.stray(0.04)),
        [1.4, 0.09, 0.27],
        model.random() < 0.75 ? silvered : sawn,
        { vary: 0.2 },
      );
}

/** A net spread out to dry, and to be mended by whoever sits down beside it. */
export function netSpread(model: SolidModel): void {
  const rim = (share: number): Triple => {
    const angle = 2 * Math.PI * share;
    const far = 1 + 0.18 * Math.sin(3 * angle) + 0.1 * Math.sin(5 * angle);
    return [2.2 * far * Math.cos(angle), 0.07, 1.5 * far * Math.sin(angle)];
  };
  const strand = (from: Triple, to: Triple) => {
    const middle: Triple = [(from[0] + to[0]) / 2, 0.09, (from[2] + to[2]) / 2 + model.stray(0.12)];
    for (const [a, b] of [
      [from, middle],
      [middle, to],
    ]) {
      const [dx, dz] = [b[0] - a[0], b[2] - a[2]];
      const across = 0.035 / Math.hypot(dx, dz);
      const [x, z] = [-dz * across, dx * across];
      model.face(
        [
          [a[0] + x, a[1], a[2] + z],
          [b[0] + x, b[1], b[2] + z],
          [b[0] - x, b[1], b[2] - z],
          [a[0] - x, a[1], a[2] - z],
        ],
        kelp,
        1.2,
      );
    }
  };
  for (const share of spread(0.03, 0.47, 12)) strand(rim(share), rim(1 - share));
  for (const share of spread(-0.21, 0.21, 9)) strand(rim(0.5 - share), rim(share));
  for (const [k, share] of spread(0, 0.94, 15).entries())
    model.lump(at(...rim(share)), [0.12, 0.09, 0.1], k % 3 ? ochre : redLead, { rough: 0.04 });
  coil(model, at(1.5, 0, 1.25), 0.34, 0.2);
}

/** Pots for crabs, and a float for each. */
export function crabPots(model: SolidModel): void {
  const pot = (x: number, y: number, z: number, turn: number) =>
    model.within(at(x, y, z, turn), () => {
      model.box(at(0, 0, 0), [0.78, 0.07, 0.56], shipOak, { closed: true });
      for (const end of spread(-0.36, 0.36, 3)) model.hoop(at(end, 0.05, 0, Math.PI / 2), 0.3, 0.05, 0.05, sawn, 8);
      for (const angle of spread(0.25, Math.PI - 0.25, 5))
        model.beam(
          [-0.38, 0.05 + 0.28 * Math.sin(angle), 0.28 * Math.cos(angle)],
          [0.38, 0.05 + 0.28 * Math.sin(angle), 0.28 * Math.cos(angle)],
          0.035,
          hemp,
        );
    });
  pot(-0.45, 0, 0, 0.15);
  pot(0.42, 0, 0.08, -0.2);
  pot(0, 0.36, 0.02, 0.1);
  for (const side of bothSides)
    lathe(
      model,
      at(0.7 * side, 0, 0.5, side, 1.2),
      [0, 0, 0.13, 0.1, 0.13, 0.28, 0, 0.36],
      side > 0 ? boatBlue : redLead,
      6,
    );
}

/** Where the last high tide stopped, and gave up. */
export function strandline(model: SolidModel): void {
  for (const x of spread(-1.9, 1.9, 17)) {
    const [z, length, turn] = [
      0.25 * Math.sin(1.6 * x) + model.stray(0.2),
      0.5 + 0.5 * model.random(),
      model.stray(0.9),
    ];
    model.within(at(x, 0.05, z, turn), () =>
      model.face(
        [
          [-length / 2, 0, 0.07],
          [length / 2, 0.03, 0.12],
          [length / 2, 0.02, -0.04],
          [-length / 2, 0.04, -0.1],
        ],
        kelp,
        0.8 + 0.4 * model.random(),
      ),
    );
  }
  for (const [x, z, turn, length] of [
    [-0.8, 0.3, 0.5, 1.5],
    [0.9, -0.3, -0.3, 1.1],
    [1.4, 0.4, 1.2, 0.7],
  ])
    model.box(at(x, 0, z, turn), [length, 0.08, 0.2], model.pick([silvered, limewash, sawn]), { vary: 0.2 });
  for (let k = 0; k < 7; k++)
    model.lump(
      at(model.stray(1.8), 0.02, model.stray(0.5), k),
      [0.09, 0.07, 0.12],
      model.pick([limewash, barnacles, ochre, ironwork]),
      { rough: 0.06 },
    );
}

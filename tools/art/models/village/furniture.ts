// What stands between a village's houses and along its roads.

import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { coals } from '../solid/fires';
import { beddedRock, looseStones } from '../solid/growth';
import * as p from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate, pot, sack, shield, sword } from '../solid/wares';

const slateCloth = p.paint('slate_cloth', 0x46648c, 'Cloth');

/** Four posts under striped cloth. */
function booth(model: SolidModel, stripes: [p.Paint, p.Paint]): void {
  // The front posts are 0.4 shorter than the back ones, to meet the slope of the cloth.
  for (const [x, z] of fourCorners)
    model.beam([x * 1.08, 0, z * 0.75], [x * 1.08, z > 0 ? 2.15 : 2.55, z * 0.75], 0.11);
  // Four stations from front to back: the hem at 1.95, the edge above it at 2.18, then 2.3 near
  // the middle and 2.6 behind. The first two share z 0.9, so that panel hangs straight down.
  const cloth = (x: number, k: number): Triple => [x, [1.95, 2.18, 2.3, 2.6][k], [0.9, 0.9, 0.05, -0.9][k]];
  const seams = spread(-1.2, 1.2, 8);
  // Starts at 1 because a strip lies between two seams. Its three panels share one paint, chosen
  // by i, so the stripes run unbroken from back to hem.
  for (let i = 1; i < seams.length; i++)
    for (const k of [0, 1, 2])
      model.sheet(
        [cloth(seams[i - 1], k), cloth(seams[i], k), cloth(seams[i], k + 1), cloth(seams[i - 1], k + 1)],
        stripes[i % 2],
      );
}

export function stall(model: SolidModel): void {
  booth(model, [p.linen, slateCloth]);
  for (const x of spread(-0.85, 0.85, 5)) model.box(at(x, 0, 0.76), [0.41, 0.88, 0.07], p.oak, { vary: 0.2 });
  // The top comes to 0.86 + 0.1 = 0.96, which is the height at which the wares stand.
  model.box(at(0, 0.86, 0.52), [2.25, 0.1, 0.7], p.paleWood, { closed: true });
  for (const x of [-0.85, -0.6]) model.lump(at(x, 1.04, 0.55), [0.11, 0.1, 0.25], p.straw, { rough: 0.04 });
  // The second round sits at 1.1, just above the first one's top of 1.09.
  for (const y of [0.96, 1.1])
    model.turned(
      at(-0.1, y, 0.55),
      [
        [0.22, 0],
        [0.22, 0.13],
        [0, 0.13],
      ],
      p.saffron,
    );
  for (const [x, paint] of [
    [0.4, p.teal],
    [0.82, p.copper],
  ] as const)
    pot(model, at(x, 0.96, 0.55), 0.38, paint);
  crate(model, at(-0.6, 0, -0.4, 0.15), 0.7);
  sack(model, at(0.15, 0, -0.45), 0.8);
  barrel(model, at(0.72, 0, -0.35), 0.8);
}

export function stallSmithy(model: SolidModel): void {
  booth(model, [p.leather, p.redCloth]);
  model.turned(
    at(-0.45, 0, 0.45),
    [
      [0.36, 0],
      [0.3, 0.5],
      [0, 0.5],
    ],
    p.bark,
  );
  model.box(at(-0.45, 0.5, 0.45), [0.46, 0.24, 0.3], p.iron, { taper: 0.5 });
  // Starts 0.02 below the top of the iron, 0.5 + 0.24, so that no crack shows between them.
  model.box(at(-0.45, 0.72, 0.45), [0.58, 0.17, 0.26], p.steel, { closed: true });
  // The horn begins just inside the block, whose end is at -0.74, and runs out to a point.
  model.pole([-0.73, 0.81, 0.45], [-1.05, 0.86, 0.45], 0.09, p.steel, { taper: 0.1 });
  model.box(at(0.55, 0, 0.3), [0.85, 0.7, 0.85], p.darkStone);
  coals(model, at(0.55, 0.69, 0.3), [0.32, 0.32], p.darkStone);
  // Two rails across the back posts, for the swords and the shield to hang against.
  for (const y of [0.7, 1.6]) model.beam([-1.08, y, -0.75], [1.08, y, -0.75], 0.09, p.oak);
  for (const x of [-0.8, -0.5, -0.2]) sword(model, at(x, 0.5, -0.66), 1.25);
  shield(model, at(0.55, 1.45, -0.68), 0.4, slateCloth);
}

export function fenceStone(model: SolidModel): void {
  // Each course begins at -1 and ends at 1, so that panels meet end to end. The joints between are
  // staggered, or a crack would run through all three.
  for (const [course, joints] of [
    [-1, -0.3, 0.42, 1],
    [-1, -0.58, 0.1, 0.62, 1],
    [-1, -0.2, 0.5, 1],
  ].entries()) {
    for (let k = 1; k < joints.length; k++) {
      // Stones are 0.37 high but courses rise by 0.36, so each sinks a little into the one below.
      // The wall thins upward: 0.48, 0.45, 0.42.
      const size: Triple = [joints[k] - joints[k - 1], 0.37, 0.48 - 0.03 * course];
      model.box(at((joints[k] + joints[k - 1]) / 2, 0.36 * course, 0), size, model.anyStone(0.55), {
        vary: 0.16,
        jitter: 0.03,
      });
    }
  }
}

export function fencePalisade(model: SolidModel): void {
  for (const x of spread(-0.86, 0.86, 7)) {
    // Drawn once per post and used for both shaft and point; the shaft stops 0.3 short, and the
    // point fills exactly that.
    const height = 2.1 + model.stray(0.1);
    model.turned(
      at(x, 0, 0),
      [
        [0.15, 0],
        [0.14, height - 0.3],
      ],
      p.bark,
      { sides: 5, vary: 0.2 },
    );
    model.turned(
      at(x, height - 0.3, 0),
      [
        [0.14, 0],
        [0, 0.3],
      ],
      p.paleWood,
      { sides: 5 },
    );
  }
  // The rails run the full two yards, so they join those of the next panel.
  for (const y of [0.5, 1.4]) model.beam([-1, y, -0.13], [1, y, -0.13], 0.1, p.driftwood, 0.07);
}

/** The hill that a mine's mouth leads into. */
export function mineMound(model: SolidModel): void {
  beddedRock(model, at(0, 0, 0), [3, 4.7, 3], { narrowing: 0.55 });
  looseStones(model, [3.1, 3.1], 14, 0.6);
}

export function apothecaryStation(model: SolidModel): void {
  // The legs end at 0.72, inside the board that starts at 0.7, and lean in slightly.
  for (const [x, z] of fourCorners) model.beam([x * 0.66, 0, z * 0.3], [x * 0.62, 0.72, z * 0.3], 0.11);
  model.box(at(0, 0.7, 0), [1.55, 0.1, 0.8], p.oak, { closed: true });
  model.box(at(0, 0.2, 0), [1.3, 0.06, 0.55], p.oak);
  model.turned(
    at(-0.4, 0.8, 0),
    [
      [0.2, 0],
      [0.2, 0.1],
    ],
    p.ember,
  );
  // Pairs of radius and height: a wide belly, a neck of 0.08 and a cap that closes at 0.7. It
  // stands on the embers, whose top is at 0.9.
  model.turned(
    at(-0.4, 0.9, 0),
    [
      [0.16, 0],
      [0.3, 0.16],
      [0.24, 0.38],
      [0.08, 0.48],
      [0.13, 0.6],
      [0, 0.7],
    ],
    p.copper,
    { sides: 9 },
  );
  // The pipe leaves the cap at 1.52 and slopes down to x 0.2. The next one drops to 1.1, just
  // inside the mouth of the first pot, which stands at 0.8 and is 0.32 high.
  model.pole([-0.38, 1.52, 0], [0.2, 1.36, 0], 0.035, p.copper);
  model.pole([0.2, 1.38, 0], [0.24, 1.1, 0], 0.028, p.copper);
  const brews = [0x8fe86a, 0xff7a9a, 0x7fe6f2].map((hex, k) => p.paint(`brew${k}Glow`, hex, null));
  for (const [k, [x, z, height]] of [
    [0.24, 0, 0.32],
    [0.58, 0.18, 0.24],
    [0.56, -0.2, 0.36],
  ].entries())
    pot(model, at(x, 0.8, z), height, brews[k]);
  // They stand on the lower shelf, whose top is 0.2 + 0.06, and reach 0.58, clear of the board
  // above.
  for (const x of [-0.35, 0.05, 0.4]) pot(model, at(x, 0.26, 0.05), 0.32, model.pick([p.teal, p.lilac, p.bone]));
}

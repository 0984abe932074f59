// She has seen what roofs are made of here.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { warHat } from './hats';
import { cowhide } from './hides';
import { cowCoat as coat, gloom, lime, muzzle } from './paints';

export function lastCow(model: SolidModel): void {
  const [cream, black] = coat;
  model.box(at(0, 0, -0.2), [0.95, 0.78, 1.5], cream, { taper: 0.82, bevel: 0.14 });
  for (const side of bothSides) {
    const [x, top] = [side * 0.485, side * 0.4];
    const [from, to] = [side * 0.62 - 0.2, -side * 0.62 - 0.2];
    cowhide(
      model,
      [
        [x, 0.02, from],
        [x, 0.02, to],
        [top, 0.74, to],
        [top, 0.74, from],
      ],
      { coat, lift: 0.03, legs: 0 },
    );
    // Legs folded under, ready to be elsewhere.
    model.box(at(side * 0.42, 0, 0.62), [0.22, 0.2, 0.6], cream, { bevel: 0.04 });
    model.box(at(side * 0.42, 0, 0.95), [0.2, 0.16, 0.14], black);
    model.box(at(side * 0.58, 0, -0.55, side * 0.3), [0.22, 0.3, 0.7], black, { bevel: 0.04 });
  }
  cowhide(
    model,
    [
      [-0.3, 0.78, 0.35],
      [0.3, 0.78, 0.35],
      [0.3, 0.78, -0.75],
      [-0.3, 0.78, -0.75],
    ],
    { coat, lift: 0.02, legs: 0 },
  );
  model.box(at(0, 0.42, 0.42, 0, 0.5), [0.42, 0.8, 0.46], cream, { bevel: 0.06 });
  // Nose up: that is where it comes from.
  model.within(at(0, 1.12, 0.82, 0, -0.3), () => {
    model.box(at(0, -0.16, 0.05), [0.4, 0.4, 0.52], black, { closed: true, bevel: 0.06 });
    model.box(at(0, -0.14, 0.12), [0.13, 0.4, 0.46], cream, { closed: true });
    model.box(at(0, -0.18, 0.38), [0.38, 0.28, 0.26], muzzle, { closed: true, bevel: 0.06 });
    for (const side of bothSides) {
      model.disc(at(side * 0.2, 0.06, 0.2, side * 1.2), 0.1, 0.04, lime, 8);
      model.disc(at(side * 0.235, 0.09, 0.22, side * 1.2), 0.05, 0.03, gloom, 6);
      model.disc(at(side * 0.09, -0.03, 0.5), 0.035, 0.03, gloom, 5);
      model.box(at(side * 0.34, 0.06, -0.08, 0, 0, side * -0.3), [0.34, 0.12, 0.16], black, { closed: true });
      const horn: Triple[] = [
        [side * 0.16, 0.22, -0.08],
        [side * 0.42, 0.26, -0.1],
        [side * 0.52, 0.5, -0.06],
      ];
      bough(model, horn, 0.06, lime, { sides: 5 });
    }
    warHat(model, at(0, 0.25, -0.02, 0, -0.12), 1.05);
  });
  bough(
    model,
    [
      [0.1, 0.6, -0.98],
      [0.3, 0.25, -1.1],
      [0.55, 0.08, -1],
    ],
    0.045,
    cream,
    { tip: 0.8, sides: 4 },
  );
  model.lump(at(0.62, 0.08, -0.95), [0.13, 0.08, 0.1], black);
}

// What the organ of the Litany is made of. Water has stood in its pipes, and left them dark at the foot.

import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';

export const pewter = p.paint('organ_pewter', 0xb9c6b4, 'Metal');
export const tarnish = p.paint('organ_tarnish', 0x7fa08c, 'Metal');
export const verdigris = p.paint('organ_verdigris', 0x3f8f78, 'Metal');
export const bogOak = p.paint('organ_oak', 0x4a3b2c, 'Wood');
export const deepBreath = p.paint('organ_deep_breath', 0x1c8f78, null);
export const breath = p.paint('organ_breath', 0x8dffd2, null);
const tin = p.paint('organ_tin', 0xe2ece4, 'Metal');
const oldTin = p.paint('organ_tin_old', 0xbccdc2, 'Metal');

type Ring = readonly [y: number, radius: number, tone: number];

/** The front of a cone or a cylinder. Its flanks are dark, so that one tells pipe from pipe across a whole room. */
function barrel(model: SolidModel, paint: p.Paint, sides: number, low: Ring, high: Ring): void {
  const turns = spread(-1.8, 1.8, sides + 1);
  const round = (turn: number, [y, radius]: Ring): Triple => [radius * Math.sin(turn), y, radius * Math.cos(turn)];
  const lit = (turn: number, [, , tone]: Ring) => tone * (0.5 + 0.5 * Math.max(0, Math.cos(turn - 0.2)));
  for (let k = 1; k < turns.length; k++) {
    const [a, b] = [turns[k - 1], turns[k]];
    model.face([round(a, low), round(b, low), round(b, high), round(a, high)], paint, [
      lit(a, low),
      lit(b, low),
      lit(b, high),
      lit(a, high),
    ]);
  }
}

interface Pipe {
  radius: number;
  height: number;
  /** How high up its lip is, which is lit from within. */
  mouth: number;
  /** Up to which height it has stood in water. */
  stained: number;
  isTarnished?: boolean;
  sides?: number;
}

/** Stands on the origin, and looks to +z. */
export function raisePipe(
  model: SolidModel,
  { radius: r, height, mouth, stained, isTarnished, sides = 5 }: Pipe,
): void {
  const paint = isTarnished ? tarnish : model.pick([tin, tin, oldTin]);
  barrel(model, paint, sides, [0, 0.3 * r, 0.3], [mouth, r, 0.5]);
  barrel(model, paint, sides, [mouth, r, 0.5], [stained, r, 0.72]);
  barrel(model, paint, sides, [stained, r, 0.9], [height, r, 1]);
  const [half, lip, z] = [0.56 * r, mouth + 0.55 * r, 1.01 * r];
  const mouthCorners: Triple[] = [
    [-half, mouth, z],
    [half, mouth, z],
    [half, lip, z],
    [-half, lip, z],
  ];
  model.face(mouthCorners, breath);
  // Its upper lip runs out in a point.
  const upperLip: Triple[] = [
    [-half, lip, z],
    [half, lip, z],
    [0.3 * half, lip + 1.3 * r, z],
    [0, lip + 1.9 * r, z],
    [-0.3 * half, lip + 1.3 * r, z],
  ];
  model.face(upperLip, tarnish, 0.55);
}

export function pipe(model: SolidModel, x: number, y: number, z: number, radius: number, height: number): void {
  model.within(at(x, y, z), () => {
    const mouth = 0.2 + 0.9 * radius;
    raisePipe(model, { radius, height, mouth, stained: Math.max(mouth + 0.1, 0.5 * height) });
  });
}

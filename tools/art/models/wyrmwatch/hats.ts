import type { Matrix4 } from 'three';
import { lathe } from '../solid/lathe';
import type { SolidModel } from '../solid/solidModel';
import { shoe } from './paints';

/** A foot soldier's, with a brim against whatever drips from dragons. `size` 1 fits a foot soldier. */
export function warHat(model: SolidModel, place: Matrix4, size = 1): void {
  const outline = [0.4, -0.05, 0.42, -0.02, 0.21, 0.06, 0.2, 0.18, 0.11, 0.28, 0, 0.3];
  lathe(
    model,
    place,
    outline.map((part) => part * size),
    shoe,
    9,
  );
  lathe(model, place, [0, 0.02 * size, 0.4 * size, -0.05 * size], shoe, 9);
}

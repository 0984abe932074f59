/*
 * Stacks a potted standard from the ground up, all round one axis: pot, stem with leaves and roses
 * winding round it, then a ball in two halves with a glowing pane between. The heights are fixed
 * numbers that depend on each other, so moving one half means moving the pane, posts and socket
 * too.
 */
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { rose, swelling } from './hedge';
import { box, pane, roses, terracotta, whitewash, yew } from './paints';

/** A standard in its pot, clipped to a ball. Somebody has taken out the middle and put in a light. */
export function topiaryLamp(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.36, 0, 0.46, 0.62, 0.54, 0.62, 0.54, 0.82, 0.42, 0.82, 0, 0.7], terracotta[0], 8);
  lathe(model, at(0, 0.7, 0), [0.11, 0, 0.08, 3.3], whitewash, 5);
  for (const [k, y] of spread(0.95, 3.4, 7).entries()) {
    const turn = 2 * k;
    const place: Triple = [0.16 * Math.sin(turn), y, 0.16 * Math.cos(turn)];
    model.lump(at(...place), [0.15, 0.14, 0.15], yew[2]);
    rose(model, [2 * place[0], y, 2 * place[2]], 0.12, roses[k % 2]);
  }
  // The upper half of a ball, turned over to make the bowl beneath the light.
  swelling(model, at(0, 4.1, 0, 0, Math.PI), [0.54, 0.4, 0.54], { paints: [box], sides: 9, rows: 3, from: 0 });
  lathe(model, at(0, 4.1, 0), [0.54, 0, 0, 0.02], yew[2], 9);
  lathe(model, at(0, 4.1, 0), [0.3, 0, 0.35, 0.5], pane, 8);
  for (const turn of around(4))
    model.within(at(0, 0, 0, turn), () => model.beam([0, 4.08, 0.42], [0, 4.64, 0.42], 0.06, whitewash));
  lathe(model, at(0, 4.62, 0), [0, 0, 0.56, 0], yew[2], 9);
  swelling(model, at(0, 4.62, 0), [0.56, 0.5, 0.56], { paints: [box], sides: 9, rows: 4, from: 0 });
  // Halfway up the pane, which runs from 4.1 to 4.6.
  model.socket('LightSocket', [0, 4.35, 0]);
}

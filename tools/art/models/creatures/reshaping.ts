// A finished figure pulled out of shape. Its joints stay, so its clips still fit.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { type Figure, topShares, type Vertex } from '../kit/body';
import { between, type Vec } from '../kit/maths';

/** Every corner goes where `to` says. */
export const reshaped = (figure: Figure, to: (vertex: Vertex) => Vec): Figure => ({
  ...figure,
  pieces: figure.pieces.map((piece) => ({
    ...piece,
    vertices: piece.vertices.map((vertex) => ({ ...vertex, place: to(vertex) })),
  })),
});

/** What hangs on the joints that match grows by `factor`, away from the joint `about`. */
export const swollen = (figure: Figure, joints: RegExp, about: string, factor: number): Figure =>
  reshaped(figure, ({ place, shares }) => {
    const share = topShares(shares).reduce((sum, [joint, part]) => sum + (joints.test(joint) ? part : 0), 0);
    return between(figure.rig?.place[about] ?? place, place, lerp(1, factor, share));
  });

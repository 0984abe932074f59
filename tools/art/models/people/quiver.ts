// An archer's arrows, on his back. From the front one sees their feathers over the right shoulder.
import { type Part, shaped } from '../kit/body';
import { joinShapes, lathe, placed, type Shape, tube } from '../kit/grids';
import { several, turn } from '../kit/maths';

const ARROWS = 4;

export function quiver(): Part[] {
  const onBack = (shape: Shape) => placed(shape, [0, 1.26, -0.19], turn(0, 0, 26));
  const arrow = (i: number, from: number, to: number, radius: number) =>
    tube(
      [
        [(i - 1.5) * 0.018, from, (i % 2) * 0.02 - 0.01, radius],
        [(i - 1.5) * 0.03, to, (i % 2) * 0.03 - 0.015, radius * 0.7],
      ],
      4,
    );
  const case_ = () =>
    lathe(
      [
        [0.04, -0.28],
        [0.052, -0.25],
        [0.058, 0.2],
        [0.068, 0.21],
        [0.068, 0.25],
      ],
      8,
    );
  const arrows = () =>
    joinShapes(
      ...several(ARROWS, (i) => arrow(i, 0.2, 0.34, 0.005)),
      ...several(ARROWS, (i) => arrow(i, 0.32, 0.43, 0.017)),
    );
  return [shaped('leather', 'chest', () => onBack(case_())), shaped('white', 'chest', () => onBack(arrows()))];
}

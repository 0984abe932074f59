// A hawk's head, for whatever body it is found on. All is measured from the middle of the skull, in its radii.
import { type Part, shaped } from '../kit/body';
import { ball, type Field, limb, melt } from '../kit/field';
import { placed, tube } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { plus, REST, several, times, type Vec } from '../kit/maths';
import { blade } from './hide';
import { beastEyes } from './quadruped';

/**
 * Makes a hawk's head in two steps, because the eyes need skin that does not exist yet. The skull
 * comes back as a field for the caller to melt into its body; face is then called with that
 * finished body, and returns beak, crest and eyes as parts. Both keep the same middle and radius,
 * so the pieces fit.
 */
export function hawkHead(middle: Vec, radius: number) {
  const at = (...point: number[]) => plus(middle, times(point, radius));
  const skull = melt(
    radius * 0.3,
    ball(middle, times([0.9, 0.92, 1.15], radius)),
    limb(at(0.2, 0.42, 0.95), at(0.74, 0.62, 0.3), radius * 0.2), // the brow that makes it frown
  );
  // A point here is x, y, z and thickness, in radii about the origin. Scaling comes with the
  // placing, and the 0.78 makes the beak narrower than it is deep.
  const beak = (...points: Vec[]) => placed(tube(points, 7), middle, REST, times([0.78, 1, 1], radius));
  const crest = several(5, (i) =>
    blade(
      at(0.1 + 0.17 * i, 0.75 - 0.26 * i, 0),
      at(0.2 + 0.33 * i, 1.75 - 0.52 * i, -2 + 0.08 * i),
      radius * 0.34,
      [1, 0.4, 0],
      radius * 0.1,
    ),
  );
  const face = (skin: Field, plumage: string): Part[] => [
    shaped(
      'beak',
      'head',
      () => beak([0, 0.05, 0.7, 0.56], [0, 0.04, 1.5, 0.44], [0, -0.26, 2, 0.24], [0, -0.85, 2.02, 0.01]),
      { tone: ({ along }) => 1 - along },
    ),
    shaped('beak', 'jaw', () => beak([0, -0.42, 0.6, 0.38], [0, -0.5, 1.2, 0.26], [0, -0.52, 1.7, 0.04])),
    shaped(plumage, 'head', () => strands(crest, FUR, { mirror: true }), {
      tone: ({ along }) => 0.9 - 0.8 * along,
      shade: () => 0.7,
    }),
    ...beastEyes(skin, { at: at(0.64, 0.22, 0.7), yaw: 48, size: radius * 0.27, round: 0.75, pupil: [0.36, 0.38] }),
  ];
  return { skull, face };
}

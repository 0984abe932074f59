// The spider of the vale: small waist, big marked abdomen, front legs raised.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, melt, mirrored } from '../kit/field';
import { bead, joinShapes, tube } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import { between, minus, plus, several, times } from '../kit/maths';
import { onSkin } from './quadruped';
import { spiderOf } from './spiderRig';

const { abs, sin } = Math;

/**
 * The body parts below are placed by hand to suit this skeleton; only the legs follow these two
 * numbers.
 */
export const spider = spiderOf(0.74, 0.42);

export function spiderParts(): Part[] {
  // Three balls melted together: the bulk, a small tip at the rear and a stalk towards the waist.
  const abdomen = mirrored(
    melt(0.08, ball([0, 0.57, -0.38], [0.31, 0.3, 0.38]), ball([0, 0.46, -0.72], 0.06), ball([0, 0.44, -0.05], 0.07)),
  );
  const head = mirrored(melt(0.03, ball([0, 0.42, 0.34], [0.135, 0.115, 0.125]), ball([0.06, 0.5, 0.38], 0.04)));
  // Chevrons down the back, pointing at the head.
  const marks = (x: number, y: number, z: number) =>
    smoothstep(0.15, 0.55, sin((z + abs(x) * 0.9) * 26)) * smoothstep(0.2, 0.13, abs(x)) * smoothstep(0.5, 0.62, y);
  // Four tufts along the body, from -0.2 back to -0.56, then the next row lower down the flank.
  // They sit on one side only, as the mirror option adds the other.
  const hairs = () =>
    several(22, (i) =>
      tuft(
        abdomen,
        onSkin(abdomen, [0, 0.56, -0.2 - (i % 4) * 0.12], [1, 0.75 - Math.floor(i / 4) * 0.3, 0]).at,
        [0.1, -0.1, -1],
        0.14,
        0.03,
        0.05,
      ),
    );
  // Sends a ray from the middle of the head and sets the bead where it meets the skin, so x and y
  // are directions and not places. Four of these, paired, make eight eyes.
  const eye = (x: number, y: number, radius: number) => bead(onSkin(head, [0, 0.42, 0.34], [x, y, 1]).at, radius, 6);
  // Dark in the middle of the segment, at 0.15, and light at both ends, at 0.9.
  const banded = { tone: ({ along }: { along: number }) => 0.15 + 0.75 * smoothstep(0.35, 0.48, abs(along - 0.5)) };
  // The leg list already holds both sides, so the leg tubes are not paired. They use the same hip
  // and knee places as the joints, and the bead on the lower piece keeps the knee round when it
  // bends.
  return [
    solid('fur', 'belly', 1900, abdomen, {
      cell: 0.016,
      // The chevrons reach full tone, and the ground between them stays at 0.22.
      tone: ({ x, y, z }) => 0.22 + 0.78 * marks(x, y, z),
      // The strip along the back that bears the marks gets 15 times the weight of the rest, to
      // keep their edges.
      importance: (x, y) => (y > 0.6 && abs(x) < 0.22 ? 9 : 0.6),
    }),
    shaped('fur', 'belly', () => strands(hairs(), FUR, { mirror: true }), { tone: ({ along }) => 0.4 * along }),
    solid('fur', 'body', 240, ball([0, 0.38, 0.13], [0.17, 0.125, 0.19]), { cell: 0.012, tone: () => 0.3 }),
    solid('fur', 'head', 260, head, { tone: () => 0.36 }),
    shaped(
      'ember',
      'head',
      () => joinShapes(eye(0.34, 0.2, 0.033), eye(1.05, 0.5, 0.021), eye(0.25, 0.95, 0.017), eye(0.9, -0.15, 0.014)),
      { pair: true },
    ),
    shaped('fur', 'fang.l', () => bead([0.056, 0.33, 0.46], [0.044, 0.06, 0.048]), { pair: true, tone: () => 0.1 }),
    shaped(
      'bone',
      'fang.l',
      () =>
        tube(
          [
            [0.06, 0.3, 0.48, 0.025],
            [0.062, 0.22, 0.52, 0.018],
            [0.025, 0.14, 0.49, 0.001],
          ],
          5,
        ),
      { pair: true },
    ),
    ...spider.legs.flatMap(({ a, b, hip, knee, foot }) => [
      shaped(
        'fur',
        a,
        () =>
          tube(
            [
              [...hip, 0.036],
              [...plus(between(hip, knee, 0.5), [0, 0.03, 0]), 0.048],
              [...knee, 0.038],
            ],
            6,
            4,
          ),
        banded,
      ),
      shaped(
        'fur',
        b,
        () =>
          joinShapes(
            bead(knee, 0.05, 6),
            tube(
              [
                [...knee, 0.042],
                [...plus(between(knee, foot, 0.45), times(minus(foot, hip).with(1, 0), 0.09)), 0.034],
                [...foot, 0.006],
              ],
              6,
              5,
            ),
          ),
        { tone: ({ y }) => 0.9 * smoothstep(0.58, 0.76, y) },
      ),
    ]),
  ];
}

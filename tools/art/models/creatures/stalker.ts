// The ridge stalker: a heavy mountain cat, all shoulder and forepaw, with tufted ears and a tail as thick as a leg.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { FUR, HAIR, strands, tuft } from '../kit/locks';
import { several, stray } from '../kit/maths';
import { dye } from '../kit/paint';
import { horn, on, onBoth, spike } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { claws, legs, mouth, paws, trunkBones } from './beastParts';
import { blade } from './hide';
import { beastEyes, beastOf, fleshBones, onSkin } from './quadruped';

/**
 * Builds a heavy cat in one pass: fields for trunk, skull, tail and limbs are merged into `body`,
 * and the coat is then laid over it. `body` has to come first, since the spots are cast on to its
 * surface and the eyes are set into it. Shapes are given for the left side, at positive x, and
 * mirrored. `quadruped` takes the finished parts with the frame declared here, and the tail's
 * flesh is strung on that same frame, so moving a joint carries the tail with it.
 */
const stalker = beastOf({
  strikes: 'cat',
  legs: 0.95,
  track: 0.185,
  fore: 0.38,
  hind: -0.48,
  back: 0.76,
  girth: 0.2,
  neck: [0, 0.82, 0.56],
  head: [0, 0.85, 0.78],
  jaw: [0, 0.765, 0.86],
  nose: [0, 0.81, 1.03],
  ear: [0.11, 0.98, 0.8],
  tail: [
    [0, 0.78, -0.66],
    [0, 0.72, -0.98],
    [0, 0.92, -1.22],
    [0, 1.22, -1.14],
  ],
});

export function ridgeStalker(): Figure {
  // The shoulder blade sits at x 0.11 with no twin, so the trunk is lopsided until `mirrored`
  // closes it below.
  const trunk = melt(
    0.1,
    ball([0, 0.72, 0.3], [0.235, 0.28, 0.3]),
    ball([0, 0.71, -0.1], [0.18, 0.2, 0.34]),
    ball([0, 0.72, -0.46], [0.185, 0.19, 0.21]),
    ball([0.11, 0.92, 0.32], [0.1, 0.13, 0.16]), // shoulder blade
    limb([0, 0.8, 0.48], [0, 0.84, 0.74], 0.2, 0.15),
  );
  const skull = melt(
    0.035,
    ball([0, 0.875, 0.85], [0.168, 0.138, 0.14]),
    ball([0.105, 0.815, 0.86], 0.088),
    ball([0.046, 0.806, 0.97], [0.07, 0.054, 0.056]),
    limb([0, 0.9, 0.93], [0, 0.85, 1], 0.052, 0.04),
    limb([0.035, 0.935, 0.96], [0.118, 0.955, 0.915], 0.022),
  );
  // The radius grows towards the tip, 0.058, 0.067, 0.076 and then 0.085, so the tail is thickest
  // at its end.
  const tail = chain(...stalker.frame.tail.map((point, i) => [...point, 0.058 + i * 0.009]));
  const limbs = [...legs(stalker, [0.145, 0.108, 0.078], [0.16, 0.1, 0.064]), ...paws(stalker, 1.7, 1.4)];
  const body = mirrored(form(trunk, grow(0.04, skull), grow(0.04, tail), ...limbs.map((leg) => grow(0.04, leg))));
  // It frames the face from the ears down, longest at the cheeks; a white layer lies on a tawny one.
  const ruff = (layer: number) =>
    several(8, (i) => {
      // Runs from -0.45, a little above the middle of the face, to 1.23, under the jaw. The second
      // layer is shifted by 0.12, half a step, so that its locks show through the gaps of the
      // first.
      const turn = 0.24 * i - 0.45 + 0.12 * layer;
      const [out, down] = [Math.cos(turn), -Math.sin(turn)];
      // The sine starts at 0 for the top lock and peaks near the sixth: reach goes from 0.07 to
      // about 0.155, then eases to 0.135 at the last. The rear layer is 0.03 longer, or the front
      // one would hide it.
      const reach = 0.07 + 0.085 * Math.sin(1.35 * (turn + 0.45)) + 0.03 * layer;
      const [x, y, z] = [0.145 * out, 0.84 + 0.125 * down, 0.845 - 0.05 * layer];
      return blade(
        [x, y, z],
        [x + reach * out, y + reach * (down - 0.25), z - 0.95 * reach],
        0.056,
        [0.5 * out, 0.5 * down, 1],
        0.03,
        4,
      );
    });
  // Four rows of eleven a side, the angle measured from straight up. Odd spots are pushed down by
  // 0.22, about half a row, to break up the grid: spot 12 lies at 0.7 radians, and spot 13, one
  // column further back, at 0.92.
  const spots = several(44, (i) => {
    const [z, angle] = [0.36 - (i % 11) * 0.095 + 0.02 * stray(i), 0.25 + Math.floor(i / 11) * 0.45 + (i % 2) * 0.22];
    const { at } = onSkin(body, [0, 0.72, z], [Math.sin(angle), Math.cos(angle), 0]);
    return tuft(body, at, [0, -0.6, -1], 0.085, 0.025 + 0.006 * stray(i + 3), 0.008);
  });
  // Dark bands on the tail, fading in between z -0.75 and -0.85. `y - z` keeps growing from root
  // to tip, from 1.44 to 2.36, even where the tail curls upward, so the bands stay in order; one
  // comes about every 0.3 of it.
  const rings = (y: number, z: number) => smoothstep(-0.75, -0.85, z) * smoothstep(0, 0.6, Math.sin((y - z) * 21));
  const back = trunkBones(stalker);
  const parts = [
    solid('fur', fleshBones(stalker), 2900, body, {
      cell: 0.015,
      softness: 0.035,
      // A flank comes to 0.62; a full ring takes it down to 0.02, and the tip of the muzzle goes
      // up by 0.4.
      tone: ({ y, z, normal }) => 0.62 - normal[1] * 0.2 + 0.4 * smoothstep(0.92, 0.98, z) - 0.6 * rings(y, z),
      // The face and the ringed part of the tail count three times over. The -0.75 is where
      // `rings` begins, so move the two together.
      importance: (_x, _y, z) => (z > 0.85 || z < -0.75 ? 3 : 1),
    }),
    shaped('fur', back, () => strands(spots, FUR, { mirror: true }), { softness: 0.035, tone: () => 0.08 }),
    ...several(2, (layer) =>
      shaped('fur', 'head', () => strands(ruff(layer), FUR, { mirror: true }), {
        // Layer 0 is the pale one in front, from 0.76 up; layer 1, the tawny one, starts 0.05
        // further back.
        tone: ({ along }) => (layer ? 0.62 : 0.76) + 0.26 * along,
        shade: lockShade,
      }),
    ),
    shaped(
      'fur',
      'ear.l',
      () => strands([blade([0.1, 0.95, 0.81], [0.15, 1.12, 0.8], 0.056, [-0.3, 0, -1], 0.015, 4)], HAIR),
      {
        pair: true,
        tone: () => 0.3,
      },
    ),
    ...onBoth('dark', 'ear.l', spike([0.143, 1.09, 0.8], [0.18, 1.2, 0.79], 0.014)),
    ...on('dark', 'head', bead([0, 0.85, 1.026], [0.036, 0.022, 0.016])),
    solid('fur', 'jaw', 80, limb([0, 0.765, 0.85], [0, 0.752, 0.945], 0.07, 0.05), { loose: true, tone: () => 1 }),
    mouth([0, 0.775, 0.89], [0.066, 0.024, 0.085]),
    ...onBoth('bone', 'head', horn(0.015, [0.058, 0.79, 0.975], [0.063, 0.745, 0.985], [0.06, 0.7, 0.975])),
    claws(stalker, 1.5),
    ...beastEyes(body, { at: [0.078, 0.9, 0.965], yaw: 26, size: 0.034, round: 0.58, pupil: [0.18, 0.42] }),
  ];
  // Tones run along the fur's colours from dark to pale: the spots, at 0.08, fall near the first
  // and the chin, at 1, on the last.
  return quadruped(stalker, parts, { fur: coat(0x4a2828, 0xdc9a50, 0xf4c484, 0xfff0dc), eye: dye(0x8fe0f0) });
}

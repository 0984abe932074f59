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
import { beastEyes, beastOf, type FurRow, fleshBones, furRows, onSkin } from './quadruped';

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
  nose: [0, 0.81, 1.08],
  ear: [0.11, 0.98, 0.8],
  tail: [
    [0, 0.78, -0.66],
    [0, 0.72, -0.98],
    [0, 0.92, -1.22],
    [0, 1.22, -1.14],
  ],
});

export function ridgeStalker(): Figure {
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
    ball([0, 0.87, 0.86], [0.15, 0.125, 0.14]),
    ball([0.09, 0.81, 0.86], 0.085),
    ball([0.038, 0.808, 1], [0.056, 0.046, 0.062]),
    limb([0, 0.885, 0.94], [0, 0.842, 1.035], 0.042, 0.03),
    limb([0.03, 0.925, 0.97], [0.105, 0.945, 0.93], 0.02),
  );
  const tail = chain(...stalker.frame.tail.map((point, i) => [...point, 0.058 + i * 0.009]));
  const limbs = [...legs(stalker, [0.145, 0.108, 0.078], [0.16, 0.1, 0.064]), ...paws(stalker, 1.7, 1.4)];
  const body = mirrored(form(trunk, grow(0.04, skull), grow(0.04, tail), ...limbs.map((leg) => grow(0.04, leg))));
  const ruff: FurRow[] = several(3, (i) => [
    0.74 - i * 0.11,
    0.82,
    several(7, (j) => j * 0.5 + (i % 2) * 0.15),
    0.22,
    0.06,
    0.05,
  ]);
  const beard = several(4, (i) =>
    tuft(body, [0.16, 0.87 - i * 0.05, 0.88], [0.7, -0.3 - i * 0.35, -0.8], 0.17, 0.044, 0.09),
  );
  const spots = several(44, (i) => {
    const [z, angle] = [0.36 - (i % 11) * 0.095 + 0.02 * stray(i), 0.25 + Math.floor(i / 11) * 0.45 + (i % 2) * 0.22];
    const { at } = onSkin(body, [0, 0.72, z], [Math.sin(angle), Math.cos(angle), 0]);
    return tuft(body, at, [0, -0.6, -1], 0.085, 0.025 + 0.006 * stray(i + 3), 0.008);
  });
  const rings = (y: number, z: number) => smoothstep(-0.75, -0.85, z) * smoothstep(0, 0.6, Math.sin((y - z) * 21));
  const back = trunkBones(stalker);
  const parts = [
    solid('fur', fleshBones(stalker), 2900, body, {
      cell: 0.015,
      softness: 0.035,
      tone: ({ y, z, normal }) => 0.62 - normal[1] * 0.2 + 0.4 * smoothstep(0.96, 1.02, z) - 0.6 * rings(y, z),
      importance: (_x, _y, z) => (z > 0.85 || z < -0.75 ? 3 : 1),
    }),
    shaped('fur', back, () => strands(furRows(trunk, ruff, 0.5), FUR, { mirror: true }), {
      tone: ({ along, root }) => 1.15 - root[1] * 0.7 + 0.25 * along,
      shade: lockShade,
    }),
    shaped('fur', back, () => strands(spots, FUR, { mirror: true }), { softness: 0.035, tone: () => 0.08 }),
    shaped('fur', 'head', () => strands(beard, FUR, { mirror: true }), { tone: () => 1, shade: lockShade }),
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
    ...on('dark', 'head', bead([0, 0.845, 1.06], [0.03, 0.018, 0.015])),
    solid('fur', 'jaw', 80, limb([0, 0.76, 0.86], [0, 0.75, 1], 0.058, 0.038), { loose: true, tone: () => 1 }),
    mouth([0, 0.775, 0.92], [0.055, 0.024, 0.1]),
    ...onBoth('bone', 'head', horn(0.015, [0.05, 0.79, 1.02], [0.055, 0.74, 1.03], [0.052, 0.69, 1.02])),
    claws(stalker, 1.5),
    ...beastEyes(body, { at: [0.07, 0.895, 0.975], yaw: 26, size: 0.034, round: 0.58, pupil: [0.18, 0.42] }),
  ];
  return quadruped(stalker, parts, { fur: coat(0x4a2828, 0xdc9a50, 0xf4c484, 0xfff0dc), eye: dye(0x8fe0f0) });
}

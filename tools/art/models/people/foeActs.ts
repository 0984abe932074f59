// How creatures of human build strike. Each has two blows that differ from afar: one from above, one from the side.
// They are worked out when asked for, else they would be part of everybody's art.
import type { Rig } from '../kit/rig';
import { type Act, blow, CHOP, STAB, trunk } from './acts';
import type { Key } from './posing';

/** Metres: the radius of a chest and of a thigh, together. Whoever has more is slow to lift his arms, and slow to recover. */
const HEAVY = 0.3;
const isHeavy = ({ bones }: Rig) => bones.chest[2] + bones['thigh.l'][2] > HEAVY;

/** Drawn from the left hip, and swung out as far as the arm goes. */
const backhand = (seconds: number, far: number, ...settling: Key[]): Act =>
  blow(seconds, far, (at) => [
    [
      at * 0.56,
      { ...trunk(66, 16), armR: [-64, 74, -16], handR: [76, 34, 40], armL: [18, 0, 22], handL: [60, 0, 0, 0.8] },
    ],
    [at * 0.82, { ...trunk(58, 14), armR: [-72, 66, -14], handR: [64, 40, 40] }],
    [at, { ...trunk(-4, 20), armR: [-88, 8, -8], handR: [8, 72, 50], armL: [4, 0, 26] }],
    [at * 1.24, { ...trunk(-74, 12), armR: [-74, -58, 10], handR: [10, 70, 40], armL: [-46, 10, 10] }],
    ...settling,
  ]);

/** Both fists go up together, hang there, and come down with all that stands behind them. */
const slam = () =>
  blow(1.15, 0.85, (at) => [
    [0.14, { ...trunk(0, 26), armR: [-30, 14, -12], armL: [-30, 20, -16], handL: [60, 20, 0, 1] }],
    [
      at - 0.17,
      { ...trunk(-8, -34), armR: [-166, 0, -24], handR: [64, 36], armL: [-162, 0, -30], handL: [66, 40, 0, 1] },
    ],
    [at - 0.08, { ...trunk(-8, -38), armR: [-172, 0, -26], handR: [70, 36], armL: [-168, 0, -32] }],
    [at, { ...trunk(4, 48), armR: [-80, 8, -30], handR: [10, 62], armL: [-74, 20, -34], handL: [18, 40, 0, 1] }],
    [at + 0.09, { ...trunk(6, 62), armR: [-74, 8, -30], handR: [12, 26], armL: [-68, 20, -34] }],
    [
      at + 0.3,
      {
        ...trunk(4, 54),
        move: [0.03, -0.3, 0.27],
        cloak: [8],
        armR: [-70, 4, -24],
        handR: [22, 40],
        armL: [-64, 12, -26],
      },
    ],
  ]);
const sweep = () =>
  backhand(1.1, 0.85, [0.82, { ...trunk(-52, 26), move: [0.03, -0.27, 0.22], cloak: [8], armR: [-40, -40, 10] }]);

/** Arms thrown wide, then closed on whoever stands between them. */
export const clutch = () =>
  blow(0.8, 1, (at) => [
    [
      at * 0.6,
      { ...trunk(0, -22), armR: [-64, -46, 38], handR: [40, 10], armL: [-64, -46, 38], handL: [40, -20, 0, 0] },
    ],
    [at * 0.84, { ...trunk(0, -24), armR: [-70, -44, 36], armL: [-70, -44, 36] }],
    [at, { ...trunk(0, 34), armR: [-92, 12, -10], handR: [8, 30], armL: [-92, 12, -10], handL: [8, -10, 0, 0.4] }],
    [at * 1.25, { ...trunk(0, 40), armR: [-78, 34, -24], handR: [30, 30], armL: [-78, 34, -24], handL: [30, 0, 0, 1] }],
  ]);

export function foeBlows(rig: Rig, attack: Act): [Act, Act] {
  if (attack === STAB) return [STAB, backhand(0.56, 0.9)];
  if (attack === CHOP && isHeavy(rig)) return [slam(), sweep()];
  return [attack, backhand(0.74, 1)];
}

// A brown bear under a heap of pelts, led by a ring in his nose, with his clan's pennants at his flanks.
import { bear, bearParts, bearTrunk } from '../creatures/bear';
import { coat } from '../creatures/beastFigure';
import { blade, strapRound, thrownOver } from '../creatures/hide';
import { type Figure, lockShade, shaped } from '../kit/body';
import { bead, drape, hoop, placed } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { between, plus, several, stray, turn } from '../kit/maths';
import { dye } from '../kit/paint';
import { horn, on, onBoth, rod, spike } from '../kit/sketch';
import { fourLegged, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

const { cos, sin } = Math;
/**
 * The blanket is bound to all three of these joints, so it bends with the back, while the tack and
 * the loose pelts follow the spine alone.
 */
const BACK = ['hips', 'spine', 'chest'];

export function gragBear(): Figure {
  const seat = seatOf('grag_bear', -0.2);
  // Cloth and pelt edging are cut from this one shape, the cloth taking the first 0.88 of it and
  // the pelt the rest, so any change here keeps their seam closed.
  const blanket = { from: -0.62, to: 0.08, middle: 0.92, hang: 0.12, lift: 0.06 };
  const pelts = several(20, (i) => {
    // Twenty steps of 0.314 come to 6.28, one full turn, so the pelts ring the seat evenly.
    const [x, z] = [sin(i * 0.314), cos(i * 0.314)];
    // Tips ahead and behind hang about 0.16 below the seat and those at the flanks about 0.26,
    // because z * z is 1 at the ends and 0 at the sides.
    const tip = plus(seat, [x * 0.36, -0.26 + 0.1 * z * z + 0.03 * stray(i), z * 0.44]);
    return blade(plus(seat, [x * 0.14, -0.04, z * 0.22]), tip, 0.075, [x, 1, z], 0.04);
  });
  const [foot, top] = [
    [0.36, 1.05, -0.52],
    [0.5, 1.95, -0.72],
  ];
  // At v = 0 nothing is flown, so that edge stays on the pole. At v = 1 the corners reach 0.6 back
  // and the middle only 0.4, which cuts the notch.
  const pennant = (u: number, v: number) => {
    const flown = v * (0.4 + 0.4 * Math.abs(u - 0.5)); // a swallow's tail
    return plus(between(top, foot, 0.05 + u * 0.32), [0.045 * sin(flown * 13), -0.15 * flown, -flown]);
  };
  const parts = [
    ...bearParts(),
    shaped('cloth', BACK, () => thrownOver(bearTrunk, blanket, [0, 0.88]), { pair: true, softness: 0.06 }),
    shaped('pelt', BACK, () => thrownOver(bearTrunk, blanket, [0.88, 1]), { pair: true, softness: 0.06 }),
    shaped('pelt', 'spine', () => strands(pelts, FUR), { tone: ({ along }) => along, shade: lockShade }),
    shaped('leather', ['chest', 'neck'], () => strapRound(bearTrunk, [0, 1.04, 0.74], [0, 0.1, 1], 0.11, 0.06, 14)),
    ...onBoth(
      'steel',
      'neck',
      ...several(3, (i) =>
        spike(
          [0.26 * sin(0.3 + i * 0.7), 1.04 + 0.26 * cos(0.3 + i * 0.7), 0.74],
          [0.4 * sin(0.3 + i * 0.7), 1.04 + 0.4 * cos(0.3 + i * 0.7), 0.74],
          0.035,
        ),
      ),
    ),
    ...on('gold', 'head', placed(hoop(0.055, 0.008, 0.01), [0, 0.995, 1.32], turn(80))),
    ...onBoth('leather', 'spine', rod(foot, top, 0.02)),
    ...onBoth('bone', 'spine', bead(top, 0.035), horn(0.025, top, plus(top, [0.02, 0.04, 0]), plus(top, [0, 0.07, 0]))),
    shaped('cloth', 'spine', () => drape(pennant, [0, 1], [0, 1], 2, 6, 0.012), {
      pair: true,
      tone: ({ along }) => along,
    }),
    ...saddle(seat, 'spine', 'leather', 'bone'),
    ...stirrups(seat, 'spine', 'iron'),
    reins(seat, 'spine', [0.05, 0.98, 1.31], 0.36),
  ];
  const colors = {
    fur: coat(0x48302a, 0x7a4e34, 0xa4744c, 0xdcc098),
    pelt: coat(0xa89c8c, 0xd8d0c0, 0xf4ecdc),
    cloth: dye(0xa83830),
  };
  // The rider's joint hangs from the same 'spine' that saddle, stirrups and reins are bound to;
  // with another name here he would move apart from his saddle.
  return mountFigure(bear.rig, 'spine', seat, parts, colors, fourLegged(bear));
}

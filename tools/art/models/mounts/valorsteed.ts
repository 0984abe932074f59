// A white charger in blue barding, with a steel face and a plume.
import { coat } from '../creatures/beastFigure';
import { blade, type Cloth, strapRound, thrownOver } from '../creatures/hide';
import { horse, horseBody, horseNeck, horseParts, horseSkull, horseTrunk } from '../creatures/horse';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, form, keep, melt, thicker } from '../kit/field';
import { bead, joinShapes, placed, plate, starOutline } from '../kit/grids';
import { HAIR, strands } from '../kit/locks';
import { several, turn } from '../kit/maths';
import { dye } from '../kit/paint';
import { on, onBoth } from '../kit/sketch';
import { fourLegged, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

const BACK = ['hips', 'spine', 'chest'];
const scallops = (u: number) => 0.05 * Math.cos(u * Math.PI * 6);
const BLANKET: Cloth = { from: -0.3, to: 0.34, middle: 1.1, hang: 0.2, lift: 0.026 };
const CRUPPER: Cloth = { from: -0.78, to: -0.28, middle: 1.12, hang: 0.24, lift: 0.042, hem: scallops };

export function valorsteed(): Figure {
  const seat = seatOf('valorsteed', 0.02);
  const breast = melt(0.08, horseTrunk, horseNeck);
  const [collarAt, collarAxis] = [
    [0, 1.3, 0.56],
    [0, 0.72, 0.7],
  ];
  const rump = ['hips', 'spine'];
  const cloth = { pair: true, softness: 0.06 };
  const chanfron = form(thicker(horseSkull, 0.016), keep(0.01, ball([0, 1.87, 1.25], [0.085, 0.24, 0.2])));
  const plume = several(5, (i) =>
    blade([0, 2, 1.02], [0, 2.255 - 0.012 * i * i, 1.03 - 0.075 * i], 0.045, [1, 0, 0], 0, 4),
  );
  const parts = [
    ...horseParts(false),
    shaped('barding', BACK, () => thrownOver(horseTrunk, BLANKET, [0, 0.9]), cloth),
    shaped('gold', BACK, () => thrownOver(horseTrunk, BLANKET, [0.9, 1]), cloth),
    shaped('barding', rump, () => thrownOver(horseBody, CRUPPER, [0, 0.9]), cloth),
    shaped('gold', rump, () => thrownOver(horseBody, CRUPPER, [0.9, 1]), cloth),
    ...onBoth('gold', rump, placed(plate(starOutline(4, 0.11, 0.04), 0.012), [0.38, 1.13, -0.52])),
    shaped('barding', ['chest', 'neck'], () => strapRound(breast, collarAt, collarAxis, 0.16, 0.03, 16), {
      softness: 0.04,
    }),
    ...on('gold', ['chest', 'neck'], placed(plate(starOutline(4, 0.1, 0.04), 0.014), [0, 1.1, 0.81], turn(15, 90))),
    solid('steel', 'head', 140, chanfron, { cell: 0.01 }),
    ...on(
      'barding',
      'head',
      strapRound(horseSkull, [0, 1.66, 1.25], [0, -0.66, 0.75], 0.035),
      strapRound(horseSkull, [0, 1.84, 1.0], [0, -0.2, 1], 0.035),
    ),
    shaped(
      'gold',
      'head',
      () => joinShapes(bead([0.085, 1.58, 1.25], [0.012, 0.03, 0.03]), bead([0.11, 1.9, 1.01], 0.022)),
      { pair: true },
    ),
    shaped('barding', 'head', () => strands(plume, HAIR), { tone: ({ along }) => along, shade: lockShade }),
    ...saddle(seat, 'spine'),
    ...stirrups(seat, 'spine'),
    reins(seat, 'spine', [0.09, 1.58, 1.25], 0.2),
  ];
  const colors = {
    fur: coat(0x8e8890, 0xd8d4d4, 0xf2eee6, 0xfbf6ea),
    hair: coat(0xa8a6b4, 0xd4d2d8, 0xf4f0e6),
    eye: dye(0x6a4228),
    barding: dye(0x2f5fb4),
  };
  return mountFigure(horse.rig, 'spine', seat, parts, colors, fourLegged(horse));
}

// A black toad with gold eyes and a red scarf, who hops.

import { MOUNT_GALLOP_SPEED } from '../../../../src/game/content/models/strides';
import { coat } from '../creatures/beastFigure';
import { blade, strapRound, thrownOver } from '../creatures/hide';
import { hopping, toadBeast, toadParts, toadSkull, toadTrunk } from '../creatures/toad';
import { type Figure, shaped } from '../kit/body';
import { melt, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { HAIR, strands } from '../kit/locks';
import { dye, glow } from '../kit/paint';
import { on } from '../kit/sketch';
import { fourLegged, mountFigure, seatOf } from './mountFigure';
import { reins, saddle, stirrups } from './tack';

export function toad(): Figure {
  const seat = seatOf('shadowjump_toad', -0.1);
  const knot = [0, 1.26, 0.42];
  const scarfEnds = [1, -1].map((k) => blade(knot, [k * 0.3, 1.6 - 0.05 * (1 - k), 0.3], 0.075, [0, 0.2, 1], 0.04, 4));
  const blanket = { from: -0.44, to: 0.2, middle: 0.72, hang: 0.02, lift: 0.025 };
  const back = ['hips', 'spine', 'chest'];
  const parts = [
    ...toadParts('gold'),
    ...on(
      'scarf',
      ['chest', 'neck'],
      strapRound(mirrored(melt(0.14, toadTrunk, toadSkull)), [0, 0.82, 0.44], [0, 0.1, 1], 0.11, 0.016, 18),
      bead(knot, 0.07),
    ),
    shaped('scarf', 'neck', () => strands(scarfEnds, HAIR)),
    shaped('scarf', back, () => thrownOver(toadTrunk, blanket, [0, 0.55]), { pair: true, softness: 0.06 }),
    ...saddle(seat, 'spine'),
    ...stirrups(seat, 'spine'),
    reins(seat, 'spine', [0.45, 0.92, 0.76], 0.42),
  ];
  const motions = {
    ...fourLegged(toadBeast),
    walk: hopping(toadBeast, 2.5, 0.6, 8 / 24, 0.1),
    run: hopping(toadBeast, MOUNT_GALLOP_SPEED, 0.6, 2 / 24, 0.36),
  };
  const colors = { hide: coat(0x2c2834, 0x484a5e, 0x787488, 0xc8bc9c), scarf: dye(0xc43434), eye: glow(0xf2c233) };
  return mountFigure(toadBeast.rig, 'spine', seat, parts, colors, motions);
}

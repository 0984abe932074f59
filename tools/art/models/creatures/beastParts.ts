// Hooves, claws, mouths and ears, for any four-legged beast.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, carve, form, keepHeights, limb, melt } from '../kit/field';
import { joinShapes, tube } from '../kit/grids';
import { plus, times, type Vec } from '../kit/maths';
import { both } from '../kit/rig';
import { type Beast, fleshBones, LEGS, legField, legPoint, pawField } from './quadruped';

const { abs } = Math;
/**
 * For parts drawn at one side only that are wanted on both.
 */
const pair = { pair: true };
const FEET = both('fore_foot', 'hind_foot');

export const legs = ({ frame }: Beast, fore: Vec, hind: Vec) => [
  legField(frame, 'fore', fore),
  legField(frame, 'hind', hind),
];
export const paws = ({ frame }: Beast, fore: number, hind = fore) => [
  pawField(frame, 'fore', fore),
  pawField(frame, 'hind', hind),
];
/**
 * Matches anywhere in a name and keeps the other leg bones. Whoever wants the head as well adds it
 * again, as the bear's pelt does.
 */
export const trunkBones = (beast: Beast) => fleshBones(beast).filter((name) => !/foot|head|tail/.test(name));

export function hooves({ frame }: Beast, size: number): Part {
  // One toe, at the side `u` of the leg. The pair spreads from 0.4 of `size` at the top to 0.5 at
  // the ground.
  const cloven = (leg: 'fore' | 'hind', u: number) => {
    const [x, , z] = legPoint(frame, leg, 'paw');
    return limb(
      [x + u * size * 0.4, size * 1.3, z - 0.02],
      [x + u * size * 0.5, 0, z + 0.012],
      size * 0.72,
      size * 0.8,
    );
  };
  // The small melt keeps the cleft open. A toe's lower end is centred on the ground with a radius
  // of 0.8 of `size`, so without the cut at 0 the hoof would sink in.
  return solid(
    'dark',
    FEET,
    140,
    form(
      melt(0.004, cloven('fore', 1), cloven('fore', -1), cloven('hind', 1), cloven('hind', -1)),
      keepHeights(0, size * 1.7),
    ),
    pair,
  );
}

/**
 * One size serves both feet, so a beast with unequal paws needs a value between them: the bear has
 * paws of 2.3 and 1.9 and claws of 2.1. The outer claws end 0.02 further back than the middle of
 * the row would.
 */
export function claws({ frame }: Beast, size: number): Part {
  const claw = (at: Vec, u: number) =>
    tube(
      [
        [at[0] + u * 0.041 * size, 0.036 * size, at[2] + 0.075 * size, 0.011 * size],
        [at[0] + u * 0.045 * size, 0.006, at[2] + 0.13 * size - abs(u) * 0.02, 0.002],
      ],
      4,
    );
  return shaped(
    'bone',
    [...FEET, ...both('fore_lower', 'hind_lower')], // as the toes are: those of a large paw partly follow the leg
    () => joinShapes(...LEGS.flatMap((leg) => [-1, -1 / 3, 1 / 3, 1].map((u) => claw(legPoint(frame, leg, 'paw'), u)))),
    { pair: true, softness: 0.045 },
  );
}

/**
 * The two weights use the same edges in opposite order and add up to 1, so the upper part stays
 * with the head while the lower part opens with the jaw.
 */
export const mouth = (at: Vec, radii: Vec) =>
  solid(
    'tongue',
    (_x, y) => ({ head: smoothstep(at[1] - 0.01, at[1] + 0.015, y), jaw: smoothstep(at[1] + 0.015, at[1] - 0.01, y) }),
    70,
    ball(at, radii),
    { loose: true },
  );
/**
 * The carved ball has 0.7 of the radii and sits 1.1 depths forward, which hollows the front and
 * leaves the back whole. What looks forward is painted pale.
 */
export const roundEar = (at: Vec, radii: Vec, swatch = 'fur') =>
  solid(
    swatch,
    'ear.l',
    70,
    form(ball(at, radii), carve(0.01, ball(plus(at, [0.004, 0, radii[2] * 1.1]), times(radii, 0.7)))),
    { pair: true, cell: 0.006, loose: true, tone: ({ normal }) => (normal[2] > 0.3 ? 0.8 : 0.2) },
  );

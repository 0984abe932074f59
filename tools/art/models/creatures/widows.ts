// The widows of the fen: a black globe held high on legs like needles, and a red hourglass.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, type Part, sculpt, shaped, solid } from '../kit/body';
import { ball, type Field, limb, melt } from '../kit/field';
import { bead, drape, joinShapes } from '../kit/grids';
import { between, plus, several, stray, times, unit, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { cord, horn, on, onBoth, rod, spike } from '../kit/sketch';
import { coat } from './beastFigure';
import { onSkin } from './quadruped';
import { type Spider, spiderClips, spiderOf } from './spiderRig';
import { beastColors } from './wolf';

/**
 * Builds three spiders from one recipe: a big abdomen, a small head, jointed legs and glowing
 * marks. A caller gives the spider rig and a handful of sizes; widow makes the abdomen and head as
 * fields, sets eyes and hourglasses on them, and dresses the legs from the places stored in the
 * spider. Globe and radius must suit the spider, for the head and the waist start at fixed places.
 * Further parts come from a callback that gets the finished abdomen.
 */
const { PI, abs, cos, sin } = Math;

interface Widow {
  spider: Spider;
  /** Middle and radius of the abdomen. */
  globe: Vec;
  radius: number;
  /** Thickness of the legs, and size of the eyes: 1 on a grown widow. */
  stout: number;
  eyes: number;
  /**
   * Colours handed to coat, from dark to light.
   */
  shell: number[];
}

/** Lies on the globe around the direction `toward`, which has no part along x. */
function hourglass(globe: Vec, radius: number, toward: Vec) {
  const [, y, z] = unit(toward);
  const point = (u: number, v: number) => {
    // The mark is 0.08 wide at the waist and 0.73 at its two ends, before being bent onto the
    // globe. The down steps run at right angles to toward, within the upright plane; unit then
    // brings the point back to the sphere, 0.004 above the skin so that it is not swallowed.
    const [aside, down] = [(u - 0.5) * (0.08 + abs(v - 0.5) * 1.3), (v - 0.5) * 1.05];
    return plus(globe, times(unit([aside, y - z * down, z + y * down]), radius + 0.004));
  };
  // Six steps down, an even number, so that one row falls on the narrow waist at v = 0.5.
  return drape(point, [0, 1], [0, 1], 3, 6, 0.012);
}

export function widow(
  { spider, globe, radius, stout, eyes, shell }: Widow,
  more: (abdomen: Field) => Part[] = () => [],
): Figure {
  // A ball, a thin waist from the body, and a taper to the rear. The taper's end lies about 1.17
  // radii from the middle, so it stands out of the ball at whatever size.
  const abdomen = melt(
    0.06,
    ball(globe, radius),
    limb([0, 0.42, 0], globe, 0.05),
    limb(globe, plus(globe, [0, -radius * 0.6, -radius]), radius * 0.5, 0.02),
  );
  const head = melt(0.04, ball([0, 0.42, 0.33], [0.115, 0.1, 0.125]), ball([0, 0.39, 0.13], [0.15, 0.105, 0.18]));
  // Looks from inside the head along [x, y, 1] and puts the eye where that meets the skin, so the
  // eyes follow a change in the head's shape.
  const eye = (x: number, y: number, size: number) => bead(onSkin(head, [0, 0.42, 0.34], [x, y, 1]).at, size * eyes, 6);
  const gloss = { tone: ({ normal }: { normal: Vec }) => 0.2 + 0.55 * smoothstep(0.55, 1, normal[1]) };
  const parts = [
    solid('shell', 'belly', 800, abdomen, { cell: 0.02, ...gloss }),
    ...on('mark', 'belly', hourglass(globe, radius, [0, 0.75, 0.66]), hourglass(globe, radius, [0, 0.45, -0.9])),
    solid('shell', (_x, _y, z) => ({ head: smoothstep(0.2, 0.3, z), body: smoothstep(0.3, 0.2, z) }), 360, head, {
      cell: 0.012,
      ...gloss,
    }),
    ...onBoth('ember', 'head', eye(0.36, 0.25, 0.03), eye(1.15, 0.6, 0.019), eye(0.3, 1.1, 0.016)),
    ...onBoth('shell', 'fang.l', bead([0.052, 0.34, 0.45], [0.04, 0.058, 0.044])),
    ...onBoth('bone', 'fang.l', horn(0.022, [0.056, 0.31, 0.47], [0.064, 0.2, 0.53], [0.02, 0.1, 0.5])),
    ...spider.legs.flatMap(({ a, b, hip, knee, foot }) => {
      // The middle of the lower leg, pushed outward by a tenth of the leg's spread and up by 0.04.
      // It is a fixed bend, not a joint: both rods below the knee hang on b.
      const ankle = plus(between(knee, foot, 0.5), [(foot[0] - hip[0]) * 0.1, 0.04, (foot[2] - hip[2]) * 0.1]);
      return [
        shaped('shell', a, () => rod(hip, knee, 0.034 * stout, 0.024 * stout, 6), {
          tone: ({ along }) => 0.2 + 0.4 * along,
        }),
        ...on('mark', b, bead(knee, 0.038 * stout, 6), spike(knee, plus(knee, [0, 0.11 * stout, 0]), 0.02 * stout)),
        shaped(
          'shell',
          b,
          () =>
            joinShapes(
              rod(knee, ankle, 0.028 * stout, 0.02 * stout, 6),
              bead(ankle, 0.027 * stout, 5),
              rod(ankle, foot, 0.021 * stout, 0.004),
            ),
          { tone: () => 0.35 },
        ),
      ];
    }),
    ...more(abdomen),
  ];
  return {
    pieces: sculpt(parts, spider.rig),
    rig: spider.rig,
    clips: spiderClips(spider),
    palette: {
      ...beastColors,
      shell: coat(...shell),
      mark: glow(0xf04434),
      ember: glow(0xb4f04a),
      silk: dye(0xe8e0ea),
    },
  };
}

/** They live in the darkest thicket of the fen: true black would leave only a name over nothing. */
const BLACK = [0x48465e, 0x74789c, 0xc0c8e4];

export const mireWidow = () =>
  widow({ spider: spiderOf(0.98, 0.6), globe: [0, 0.82, -0.3], radius: 0.36, stout: 1, eyes: 1, shell: BLACK });

/** Still pale, and mostly eyes. */
export const widowHatchling = () =>
  widow({
    spider: spiderOf(0.6, 0.3),
    globe: [0, 0.54, -0.16],
    radius: 0.19,
    stout: 1.15,
    eyes: 1.6,
    shell: [0x5a4868, 0x9884ac, 0xd8c8e0],
  });

/** She carries her next brood on her back, lashed on with silk, behind a crown of thorns. */
export function broodmother(): Figure {
  const globe = [0, 0.86, -0.42];
  const shell = [0x54343c, 0x8c4c50, 0xd8988c];
  return widow({ spider: spiderOf(1.08, 0.6), globe, radius: 0.48, stout: 1.7, eyes: 1.2, shell }, (abdomen) => {
    const eggs = several(16, (i) => {
      // Steps of 2.4 radians are close to the golden angle, and the square root spaces the eggs
      // evenly: off grows from 0 to about 0.93 without gaps or rows.
      const [round, off] = [i * 2.4, 0.24 * Math.sqrt(i)];
      const { at, out } = onSkin(abdomen, globe, [sin(round) * off, 1, cos(round) * off * 0.8 - 0.25]);
      // The first four, nearest the middle, are pushed out by 0.15 instead of 0.05, which heaps
      // the brood up.
      return bead(plus(at, times(out, i < 4 ? 0.15 : 0.05)), times([1, 1.2, 1], 0.115 + 0.02 * stray(i)), 8);
    });
    // An arch over the back, from -2.1 to 2.1 radians off the top. At z = 0.04 its ends lie 0.47
    // from the middle of the globe, just inside the radius of 0.48, so no loose end shows.
    const lashing = (z: number) =>
      cord(0.012, ...several(7, (i) => plus(globe, [0.5 * sin((i - 3) * 0.7), 0.1 + 0.56 * cos((i - 3) * 0.7), z])));
    const thorn = (i: number) => {
      const out = [sin((i * PI) / 7), cos((i * PI) / 7), -0.35];
      return spike(plus([0, 0.42, 0.3], times(out, 0.08)), plus([0, 0.42, 0.3], times(out, 0.36 - i * 0.04)), 0.03);
    };
    return [
      ...on('silk', 'belly', ...eggs, lashing(0.04), lashing(-0.2)),
      ...on('bone', 'head', ...several(5, (i) => thorn(i - 2))),
    ];
  });
}

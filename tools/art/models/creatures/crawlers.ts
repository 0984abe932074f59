// What goes close to the ground in the far lands: crabs, spiders and toads.

import { type Figure, type Part, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, drape, placed, tube } from '../kit/grids';
import { between, plus, several, times, turn } from '../kit/maths';
import { dye, glow, type Palette } from '../kit/paint';
import { clip } from '../kit/rig';
import { cord, horn, on, onBoth, rod, vessel } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { oldMarrowshell, shoalScuttler, shoreCrab } from './crabs';
import { blade, plumage } from './hide';
import { spider, spiderParts } from './spider';
import { spiderClips, spiderOf } from './spiderRig';
import { flickTongue, hopping, toadBeast, toadParts, toadTongue } from './toad';
import { widow } from './widows';
import { beastColors } from './wolf';

const { cos, sin } = Math;

/** Blue as a poisonous frog, with a shield of red thorns for an abdomen: nothing else in the jungle is. */
function canopyWeaver(): Figure {
  // The thorns fan from 0.9 to 2.7 radians, where 0 is straight ahead, so they point from the side
  // round to the rear.
  const thorns = several(4, (i) => {
    const [root, out] = [
      [0, 0.64, -0.38],
      [sin(0.9 + i * 0.6), 0.2, cos(0.9 + i * 0.6)],
    ];
    // The third thorn, at 2.1 radians, is the long one.
    const long = i === 2 ? 0.95 : 0.58;
    // The tip's height is replaced by half the length, where the slope of `out` would give a
    // fifth, so the thorn curves upward. For the long one that is a rise of 0.475 instead of 0.19.
    return horn(
      0.085,
      plus(root, times(out, 0.24)),
      plus(root, times(out, long * 0.72)),
      plus(root, times(out, long).with(1, long * 0.5)),
    );
  });
  // The common colours come first, so that the entries below them win.
  const palette = {
    ...beastColors,
    fur: coat(0x14104c, 0x2038b0, 0x2c68f0, 0x90e8ff),
    thorn: dye(0xf05020),
    ember: glow(0xffd040),
  };
  return {
    pieces: sculpt([...spiderParts(), ...onBoth('thorn', 'belly', ...thorns)], spider.rig),
    rig: spider.rig,
    clips: spiderClips(spider),
    palette,
  };
}

/** Pale as her silk, of which she carries a full distaff. */
function widowsilkSpinner(): Figure {
  const [globe, radius] = [[0, 0.62, -0.34], 0.29];
  // The axis of the distaff, rising and leaning back from u = 0 to 1. Skein and thread are both
  // laid along it, so they stay together if it is moved.
  const distaff = (u: number) => between([0, 0.72, -0.5], [0, 1.42, -0.86], u);
  // The thread takes 1.3 radians a step, about five turns in all. Its radius swells to 0.18 in the
  // middle, just beyond the skein's 0.16, so that it shows on the outside. The share of the cosine
  // given to y tilts the loops.
  const wound = several(26, (i) =>
    plus(
      distaff(i / 26),
      times([sin(i * 1.3), 0.45 * cos(i * 1.3), cos(i * 1.3)], 0.03 + 0.15 * sin((Math.PI * i) / 26)),
    ),
  );
  // Five points, each with its own radius from the list; another point needs another radius.
  const skein = tube(
    several(5, (i) => [...distaff(i / 4), [0.05, 0.14, 0.16, 0.11, 0.01][i]]),
    8,
  );
  const shell = [0x5c5468, 0xa8a0b4, 0xe8e4ec];
  return widow({ spider: spiderOf(0.9, 0.42), globe, radius, stout: 1.15, eyes: 1.2, shell }, () =>
    on('silk', 'belly', skein, cord(0.012, ...wound)),
  );
}

/**
 * Builds a toad with its own hopping Walk and Run. `more` is added after the common parts, and
 * `colors` must name a colour for each new surface among them.
 */
function wildToad(more: Part[], colors: Palette): Figure {
  const hop = ([seconds, motion]: ReturnType<typeof hopping>) => clip(toadBeast.rig, seconds, 24, motion);
  const gaits = {
    Walk: hop(hopping(toadBeast, 2.5, 0.6, 8 / 24, 0.1)),
    Run: hop(hopping(toadBeast, 7, 0.6, 3 / 24, 0.3)),
  };
  const toad = quadruped(toadBeast, [...toadParts('wart'), toadTongue(), ...more], colors, gaits);
  // Works on the clips in place, and nothing is returned to keep, so it has to follow `quadruped`,
  // which makes them.
  flickTongue(toad.clips ?? {});
  return toad;
}

// Browner than the fen's bright grass.
const bogtoad = () =>
  wildToad([], { hide: coat(0x484020, 0x8c7830, 0xbca848, 0xf8e8b0), wart: dye(0xe07830), eye: dye(0xf8c030) });

/** Asleep for so long that a lily has grown over him. His lids never quite open. */
function drowsyCroaker(): Figure {
  // The stalk, the pad and the petals all start from this point above the head.
  const top = [0, 1.56, 0.56];
  // `u` goes round the pad and `v` from the centre to the rim, which droops by 0.16 and ripples by
  // up to 0.03. The drape below runs from 0.25 to 0.1 short of a full turn, and so leaves the
  // notch of a lily leaf at the front.
  const pad = (u: number, v: number) =>
    plus(top, [0.78 * v * sin(u), -0.16 * v * v + 0.03 * v * sin(u * 7), 0.78 * v * cos(u)]);
  // Petals alternate between low, 0.16, and high, 0.32. All seven lie on the side of positive x,
  // between 0.15 and 2.97 radians.
  const petals = several(7, (i) =>
    blade(
      top,
      plus(top, [0.26 * sin(i * 0.47 + 0.15), i % 2 ? 0.32 : 0.16, 0.26 * cos(i * 0.47 + 0.15)]),
      0.075,
      [-sin(i * 0.47), 0.8, -cos(i * 0.47)],
      -0.03,
    ),
  );
  // The lid is a shallow bowl modelled at the origin, then tilted and set over one eye; `pair`
  // gives the other. 'pad' and 'lily' are surfaces of this toad alone, hence their colours here.
  return wildToad(
    [
      shaped('pad', 'head', () => drape(pad, [0.25, 2 * Math.PI - 0.1], [0.02, 1], 18, 3, 0.025), {
        tone: ({ along }) => 0.3 + 0.6 * along,
        shade: () => 0.7,
      }),
      ...on('pad', 'head', rod([0, 1.2, 0.52], top, 0.035)),
      plumage('lily', 'head', petals),
      shaped(
        'hide',
        'head',
        () =>
          placed(
            vessel([0, 0, 0], [0.16, 0], [0.14, 0.08], [0.07, 0.14], [0.001, 0.155]),
            [0.315, 1.31, 0.82],
            turn(8, 0, -10),
          ),
        { pair: true, tone: () => 0.3 },
      ),
      shaped('hide', 'head', () => bead([0, 0.66, 0.82], [0.38, 0.27, 0.32], 12), { tone: () => 1 }),
    ],
    {
      hide: coat(0x243c48, 0x387068, 0x68a078, 0xf0e8b8),
      wart: dye(0xc8d868),
      eye: dye(0xf8a030),
      pad: coat(0x2c7838, 0x58b048, 0xa8d860),
      lily: coat(0xf8e070, 0xfff0f4, 0xf888b8),
    },
  );
}

/**
 * Has to stay below `bogtoad`, a constant that cannot be read before its own line has run.
 */
export const rows = figureRows(
  {
    crab: shoreCrab,
    shoal_scuttler: shoalScuttler,
    old_marrowshell: oldMarrowshell,
    canopy_weaver: canopyWeaver,
    widowsilk_spinner: widowsilkSpinner,
    bogtoad,
    drowsy_croaker: drowsyCroaker,
  },
  2,
);

// The brood of the caldera, from the egg to the matriarch. All are lighter than the black rock that they nest on.

import { clamp01 } from '../../../../src/game/content/shared/numbers';
import { ringOf } from '../foes/trappings';
import { type Figure, lockShade, sculpt, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, drape, tube } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { along, plus, several, stray, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { cord, horn, on, onBoth, vessel } from '../kit/sketch';
import { coat } from './beastFigure';
import { drakeOf } from './drake';
import { hatching, middleOfPetal, PETALS } from './eggSac';
import { blade } from './hide';
import { onSkin } from './quadruped';
import { swollen } from './reshaping';
import { chip, crystal, rockPart, stone } from './stones';

const { cos, sin } = Math;
/**
 * Listed from rear to front. `broodguard` picks names by index, so a new order would hang its
 * slabs on the wrong bones.
 */
const BACK = ['hips', 'spine', 'chest'];

/** [radius, y] from foot to tip. */
const EGG = [
  [0.18, 0.04],
  [0.35, 0.24],
  [0.36, 0.5],
  [0.27, 0.78],
  [0.13, 0.95],
  [0.01, 1],
];

/** Scaled, bedded in ash, with the fire inside showing at the seams. */
function dragonEgg(): Figure {
  // Turns an angle and a height fraction into a point on the shell: angle 0 faces +z and a quarter
  // turn faces +x. `v` is clamped, so a value outside 0 to 1 lands on the foot or the tip. `lift`
  // widens the radius and leaves the height alone.
  const onEgg = (angle: number, v: number, lift = 0) => {
    const [radius, y] = along(EGG, clamp01(v));
    return [(radius + lift) * sin(angle), y, (radius + lift) * cos(angle)];
  };
  // The rig is made from the same surface function as the shell, so a change to the `EGG` profile
  // reaches both.
  const { rig, clips } = hatching(onEgg);
  const shards = several(PETALS, (i) => {
    // The wobble depends on `v` alone, and u = 1 on petal i asks `middleOfPetal` for the same i +
    // 0.5 as u = 0 on petal i + 1. Neighbours therefore share one wavy edge and the closed egg
    // shows no gap.
    const seam = (u: number, v: number) => middleOfPetal(i + u - 0.5) + 0.12 * sin(v * 19);
    // Ten scales climb the petal in a zigzag, 0.2 of a petal to either side of its middle. They
    // start at v = 0.08 and the last at 0.638, while the width shrinks from 0.085 to 0.049 as the
    // egg narrows.
    const scales = several(10, (j) => {
      const [angle, v] = [middleOfPetal(i + (j % 2 ? 0.2 : -0.2)), 0.08 + j * 0.062];
      return blade(
        onEgg(angle, v),
        onEgg(angle, v + 0.19, 0.05),
        0.085 - j * 0.004,
        [sin(angle), 0.2, cos(angle)],
        0.02,
        2,
      );
    });
    // All three pieces hang on the petal's own bone, so they move together when it opens. The
    // glowing cord follows just the u = 0 edge, because the other edge is drawn by the next petal.
    // It is lifted by 0.006 to stay clear of the shell.
    return [
      shaped(
        'shell',
        `petal_${i}`,
        () => drape((u, v) => onEgg(seam(u, v), 0.02 + 0.96 * v), [0, 1], [0, 1], 3, 10, 0.018),
        { tone: () => 0.2 },
      ),
      shaped('shell', `petal_${i}`, () => strands(scales, FUR), {
        tone: ({ along }) => 0.3 + 0.7 * along,
        shade: lockShade,
      }),
      ...on('ember', `petal_${i}`, cord(0.013, ...several(10, (j) => onEgg(seam(0, j / 10), j / 10, 0.006)))),
    ];
  }).flat();
  const parts = [
    ...shards,
    ...on('ember', 'yolk', bead([0, 0.4, 0], [0.24, 0.3, 0.24])),
    ...on(
      'ash',
      'root',
      vessel([0, 0, 0], [0.6, 0], [0.44, 0.1], [0.2, 0.12]),
      ...ringOf(7, [0.5, 0.1, 0.5]).map((at, i) => chip(at, 0.085 + 0.02 * stray(i))),
    ),
  ];
  // The keys must match the surface names given to the parts above.
  const palette = { shell: coat(0x6a2424, 0xc04c2c, 0xf4b860), ember: glow(0xff9a30), ash: dye(0x8c8480) };
  return { pieces: sculpt(parts, rig), rig, clips, palette };
}

/**
 * The pattern takes in the jaw along with the head. If the head alone grew by 1.85, the two would
 * no longer fit.
 */
const whelp = () =>
  swollen(
    drakeOf({
      span: 0.6,
      belly: 1.15,
      colors: { scale: coat(0xb84828, 0xf08838, 0xf8c058, 0xfff0c0), skin: coat(0xe87848, 0xf8b868, 0xffe0a0) },
    }),
    /^(head|jaw)/,
    'head',
    1.85,
  );

/** Slabs of slag overlap down its back, and its tail ends in a lump of it. */
const broodguard = () =>
  drakeOf({
    span: 0.5,
    colors: {
      scale: coat(0x582820, 0xa04828, 0xd08040, 0xf0c888),
      skin: coat(0x784030, 0xb86838),
      rock: coat(0x585460, 0x8c8890, 0xc0b8b0),
    },
    // `skin` is the finished body field that `drakeOf` passes in, so the slabs sit on the real
    // surface whatever the build of the drake.
    more: (skin) => [
      ...several(4, (i) => {
        // Starts inside the trunk at height 0.85 and goes out along `way` to the skin. The four
        // rows lie at z = 0.42, 0.12, -0.18 and -0.48.
        const slab = (way: Vec) => onSkin(skin, [0, 0.85, 0.42 - i * 0.3], way).at;
        const size = 0.25 - i * 0.02;
        // Rows 0 and 1 ride on the chest, row 2 on the spine and row 3 on the hips, each on the
        // bone nearest its z.
        return rockPart(
          BACK[[2, 2, 1, 0][i]],
          [
            stone(slab([0.4, 1, 0]), [size, 0.11, size], undefined, turn(14, 0, -24)),
            stone(slab([1, 0.35, 0]), [size, 0.09, size], undefined, turn(0, 14, -70)),
            crystal(slab([1, 0.6, 0]), plus(slab([1, 0.6, 0]), [0.32, 0.2, -0.1]), 0.06),
          ],
          Infinity,
          true,
        );
      }),
      rockPart('head', [stone([0, 1.58, 1], [0.3, 0.07, 0.28], undefined, turn(38))]),
      rockPart('tail_3', [stone([0, 0.64, -2.05], [0.26, 0.2, 0.28])]),
    ],
  });

const broodlord = () =>
  drakeOf({
    span: 1.25,
    burning: true,
    colors: {
      scale: coat(0x501820, 0xa82428, 0xe05830, 0xf8c860),
      skin: coat(0x381c28, 0x782030, 0xd04828),
      gold: dye(0xe8b040),
    },
    more: () => [
      ...onBoth(
        'gold',
        'head',
        ...several(4, (i) => {
          // The horns fan out from near upright to the side, at 0.12, 0.48, 0.84 and 1.2 radians,
          // and shorten from 0.86 to 0.56. The -0.2 leans them back.
          const [out, long] = [[sin(0.12 + i * 0.36), cos(0.12 + i * 0.36), -0.2], 0.86 - i * 0.1];
          // `far` is the distance from the skull along the fan, and `ahead` shifts a point in z.
          // The tip's 0.2 bends the horn forward again.
          const at = (far: number, ahead = 0) => plus([0, 1.44, 1.06 + ahead], times(out, far));
          return horn(0.06, at(0.08), at(long * 0.6, -0.04), at(long, 0.2));
        }),
      ),
      ...onBoth('gold', 'jaw', horn(0.04, [0.08, 1.24, 1.2], [0.16, 1.08, 1.16], [0.18, 0.94, 1.02])),
    ],
  });

/** Heavy with the next clutch, whose heat shows through her flanks. */
const matriarch = () =>
  drakeOf({
    span: 1.7,
    sag: 0.58,
    belly: 1.85,
    colors: { scale: coat(0x443048, 0x884868, 0xc88078, 0xf8d8a8), skin: coat(0x583048, 0xa84858, 0xe89060) },
    // 'ember' needs no entry in `colors` here, since `drakeOf` adds it to every palette.
    more: (skin) => [
      ...onBoth(
        'ember',
        BACK,
        ...several(4, (n) => {
          // One point of line `n`, found on the skin itself so that it follows the swollen belly.
          // From i = 0 to 5 the direction sinks from 0.3 above level to 0.9 below, and `stray`
          // keeps the lines from running straight.
          const stretchMark = (i: number) =>
            onSkin(skin, [0, 0.66, 0.1 - n * 0.13 + 0.035 * stray(i + n * 5)], [1, 0.3 - i * 0.24, 0]).at;
          // The fourth number is the thickness: 0.004 at both ends and about 0.027 in the middle,
          // so each mark tapers out.
          return tube(
            several(6, (i) => [...stretchMark(i), 0.004 + 0.024 * sin((Math.PI * i) / 5)]),
            4,
            5,
          );
        }),
      ),
      ...onBoth(
        'bone',
        'head',
        horn(0.07, [0.12, 1.48, 1.04], [0.36, 1.6, 0.84], [0.48, 1.38, 0.76], [0.42, 1.2, 1.02]),
      ),
    ],
  });

export const rows = figureRows(
  {
    dragon_egg: dragonEgg,
    dragonkin_whelp: whelp,
    dragonkin_broodguard: broodguard,
    dragonkin_broodlord: broodlord,
    dragonkin_matriarch: matriarch,
  },
  2,
);

// The lords of the rifts. Each is drawn nearly three times as tall as a man: the outline does the work.

import { coat } from '../creatures/beastFigure';
import { blades, blade as fin, hunched, manlike, monster, torso } from '../creatures/biped';
import { drakeOf } from '../creatures/drake';
import { mudfin } from '../creatures/mudfin';
import { onSkin } from '../creatures/quadruped';
import { spiderOf } from '../creatures/spiderRig';
import { crystal, zigzag } from '../creatures/stones';
import { widow } from '../creatures/widows';
import { ogre } from '../foes/ogres';
import { boneShoulders, ribCollar, skeleton } from '../foes/skeletons';
import { backBanner, ringOf, skullAt, talons, tongueOfFire, towerShield } from '../foes/trappings';
import { type Figure, shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, brick, drape, hoop, joinShapes, placed, tube } from '../kit/grids';
import { eitherSide, plus, several, stray, times, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { band, cord, horn, made, on, onBoth, prism, rod, spike } from '../kit/sketch';
import { faceParts } from '../people/features';
import {
  belt,
  bib,
  cape,
  collar,
  cuts,
  fringe,
  mantle,
  necklace,
  panel,
  skirt,
  skirtWeights,
  strap,
  tunic,
} from '../people/garments';
import { hairParts } from '../people/hair';
import { hood } from '../people/hats';
import { atop, atopBoth, openHelm } from '../people/headwear';
import { boots, bracers, hands, shoulderSpines, sleeves } from '../people/limbs';
import { held } from '../people/person';
import { breastplate, greaves, kneeGuards, pauldron } from '../people/plates';
import { shaft } from '../weapons/fittings';
import { cracks, fiend, horned, spreadWings } from './fiends';
import { ICE, iceOn, LIGHTS } from './riftPaints';

/**
 * Builds ten figures by dressing shared creature and people rigs in their own colours,
 * proportions, stance and parts. The builders take no arguments and keep no state between them;
 * they are handed over uncalled to the table at the end, which turns them into rows. Within a
 * builder, a part names a colour and the bone it hangs from, so a name such as 'ice' or 'hex' ties
 * the colour list to the parts that use it. Positions are plain coordinates with height second and
 * the front towards positive depth. Two of the figures are finished in a second step, where the
 * rig's palette is copied and partly replaced.
 */
const { cos, sin } = Math;
/**
 * These cuts are shared, so a builder that wants another shape spreads the cut into a new object
 * and overrides a few fields, as with { ...knee, reach: 0.66, torn: 0.4 }; writing to the cut
 * itself would alter the other wearers too. Where a skirt and a panel are worn together over a
 * changed robe, both get the same width and depth (0.4 and 0.36 in one figure, 0.38 and 0.34 in
 * another). Change those in pairs, or the panel no longer follows the skirt beneath it.
 */
const { robe, knee, rags } = cuts;

/** He kept a prison of ice, and went in last to see that it was shut. */
const hoarfrostWarden = () =>
  monster(
    skeleton(
      {
        colors: {
          bone: 0xe0ecf8,
          steel: { colors: [0x88a8c8], dark: 0.38, light: 1.45 },
          gold: { colors: [0xd8e8f8], dark: 0.5 },
          cloth: 0x3c78b0,
          cape: 0x5c98c8,
          ice: ICE,
          hex: LIGHTS.frost,
        },
        build: { chest: 1.6, armGirth: 1.5, legGirth: 1.4, trunk: 1.1, hands: 1.35 },
        bearing: { ...hunched(8, 12), handL: [34, 0, 0, 1] },
        parts: [
          openHelm(),
          [
            iceOn(
              'head',
              ...several(7, (i) =>
                crystal(
                  [0.11 * sin((i - 3) * 0.6), 1.8, 0.02 - 0.06 * cos((i - 3) * 0.6)],
                  [0.24 * sin((i - 3) * 0.6), 2.3 - Math.abs(i - 3) * 0.09, -0.1],
                  0.032,
                ),
              ),
            ),
            iceOn(
              'chest',
              ...several(8, (i) =>
                crystal(
                  [(i - 3.5) * 0.055, 1.34, -0.15],
                  [(i - 3.5) * 0.17, 2.05 - (i - 3.5) ** 2 * 0.055 + 0.05 * stray(i), -0.34],
                  0.07,
                ),
              ),
            ),
          ],
          breastplate(torso),
          pauldron(1.35, true),
          cape(1.25, 'cape', null, 0.5),
          skirt({ ...knee, reach: 0.66, torn: 0.4 }, 'cloth', 'gold'),
          belt('steel', 0.04, null),
          on('ice', 'hips', ...ringOf(9, [0.2, 1, 0.16]).map((at) => spike(at, plus(at, [0, -0.24, 0]), 0.03))),
          on(
            'gold',
            'hips',
            placed(hoop(0.07, 0.01, 0.012, 10), [0.2, 0.94, 0.08], turn(90)),
            ...several(3, (i) => rod([0.16 + i * 0.04, 0.9, 0.09], [0.14 + i * 0.05, 0.72, 0.1], 0.01)),
          ),
          sleeves('long', 'cloth', 'steel'),
          bracers('steel', 0.018),
          kneeGuards(),
          greaves(),
          held(towerShield('ice', 'steel', 0.24, 0.42), 'l'),
          held([
            shaft(-0.5, 0.56, 0.026),
            ...made(
              'ice',
              crystal([0, 0.5, 0], [0, 1.2, 0], 0.07),
              crystal([0, 0.62, 0.02], [0, 0.86, 0.34], 0.06),
              crystal([0, 0.62, -0.02], [0, 0.84, -0.28], 0.05),
              crystal([0, 0.76, 0.02], [0, 1.02, 0.24], 0.045),
            ),
            ...made('hex', bead([0, 0.6, 0], 0.055, 8)),
          ]),
        ],
      },
      true,
    ),
  );

/** The forge is his chest; what comes out of it he wears. */
const emberforgeTyrant = () =>
  fiend({
    colors: {
      skin: coat(0x5c2420, 0xa84430, 0xe07840, 0xf8b870),
      steel: { colors: [0x605860], dark: 0.4, light: 2 },
      gold: { colors: [0xd07c38], dark: 0.4, light: 1.5 },
      hex: LIGHTS.ember,
      horn: 0x584848,
      core: glow(0xffc050),
      cloth: 0x6c3024,
    },
    build: {
      chest: 2,
      waist: 1.5,
      trunk: 1.2,
      arms: 1.25,
      armGirth: 2.1,
      legGirth: 1.7,
      legs: 0.85,
      hands: 1.8,
      feet: 1.5,
      neck: 1.5,
    },
    bearing: { ...hunched(14, 14), footL: [0.06], footR: [0.06] },
    parts: [
      horned(0.05, [0.07, 1.75, 0.03], [0.2, 1.76, 0.1], [0.28, 1.86, 0.14], [0.24, 2, 0.1]),
      atop('hex', ...several(5, (i) => tongueOfFire([(i - 2) * 0.035, 1.77, -0.03], 0.34 - Math.abs(i - 2) * 0.05))),
      on('core', 'chest', bead([0, 1.28, 0.1], [0.085, 0.1, 0.05], 10)),
      on(
        'steel',
        'chest',
        placed(hoop(0.1, 0.02, 0.022, 10), [0, 1.28, 0.13], turn(90), [1, 1, 1.2]),
        ...several(4, (i) => brick([(i - 1.5) * 0.045, 1.28, 0.155], [0.007, 0.115, 0.007])),
      ),
      onBoth('steel', 'chest', prism([0.1, 1.36, -0.13], [0.045, 0], [0.036, 0.4], [0.052, 0.42], [0.052, 0.48])),
      onBoth('hex', 'chest', tongueOfFire([0.1, 1.84, -0.13], 0.24)),
      pauldron(1.2, true, 'steel', 'gold'),
      panel(rags, 'cloth', 0.5, 1.4),
      belt('steel', 0.045, 'gold'),
      bracers('steel', 0.016),
      greaves(),
      held([
        shaft(-0.2, 0.42, 0.028),
        ...made(
          'steel',
          brick([0, 0.5, 0.02], [0.085, 0.1, 0.2], 0.03),
          prism([0, 0.4, 0.02], [0.06, 0], [0.08, 0.03]),
          horn(0.07, [0, 0.5, 0.2], [0, 0.52, 0.32], [0, 0.56, 0.42]),
        ),
        ...made('hex', ...[-0.07, 0.09].map((z) => brick([0, 0.5, z], [0.089, 0.104, 0.012], 0.002))),
      ]),
    ],
  });
/** Three generations: herself, the sacs, and the crown of her mothers' fangs. */
function vysska(): Figure {
  // One point serves both the widow's own settings and the onSkin calls below. Keep it shared: if
  // the body were moved without it, the sacs and spines would be measured from the wrong place.
  const globe = [0, 0.9, -0.46];
  // The extra parts come from a callback because the sacs and side spines have to be fitted to the
  // abdomen, which the rig supplies. The crown and the fang beads use fixed coordinates instead,
  // so they don't follow a change to the globe or its radius. The result is held rather than
  // returned at once because its palette is still to be changed.
  const figure = widow(
    { spider: spiderOf(1.12, 0.68), globe, radius: 0.5, stout: 1.9, eyes: 1.4, shell: [0x40582c, 0x7ca040, 0xd0dc78] },
    (abdomen) => [
      ...on(
        'ember',
        'belly',
        ...several(11, (i) => {
          // The sacs are laid out like seeds in a sunflower. A step of 2.4 radians is close to the
          // golden angle, so successive sacs don't line up in spokes, and the square root makes
          // the covered area grow evenly with the count. The first has off = 0 and sits in the
          // middle, the fifth (i = 4) has 0.6, and the last (i = 10) about 0.95. More sacs would
          // widen the patch unless 0.3 were lowered.
          const [round, off] = [i * 2.4, 0.3 * Math.sqrt(i)];
          // The upward part of the direction stays at 1 while the sideways part stays below it, so
          // the sacs keep to the upper side. The 0.8 narrows the patch from front to back, and the
          // -0.2 shifts it to the rear, away from the head: the first sac points along [0, 1,
          // -0.2].
          const { at, out } = onSkin(abdomen, globe, [sin(round) * off, 1, cos(round) * off * 0.8 - 0.2]);
          // The centre moves out by 0.05, well under the base radius of 0.12, so the sac bulges
          // from the skin with its root still sunk in it. Pushing it out by more than its radius
          // would leave it floating. The index-based stray term keeps the sizes from matching, and
          // 1.25 makes the sacs a little taller than they are wide.
          return bead(plus(at, times(out, 0.05)), times([1, 1.25, 1], 0.12 + 0.02 * stray(i)), 8);
        }),
      ),
      ...onBoth(
        'bone',
        'belly',
        ...several(5, (i) => {
          // Only one flank is worked out, with the sideways part held at 1; onBoth supplies the
          // other. The row runs from high at the front to low at the rear: the direction starts at
          // [1, 0.55, 0.7] and ends at [1, -0.25, -0.9], with the last two spines pointing
          // slightly below level.
          const { at, out } = onSkin(abdomen, globe, [1, 0.55 - i * 0.2, 0.7 - i * 0.4]);
          // The first point lies 0.03 inside the skin, which hides the open root of the horn. The
          // spine then leaves along the surface direction, and the tip gets an extra 0.2 straight
          // up, not outwards, so that even the lower spines curl upwards.
          return horn(
            0.06,
            plus(at, times(out, -0.03)),
            plus(at, times(out, 0.26)),
            plus(plus(at, times(out, 0.42)), [0, 0.2, 0]),
          );
        }),
      ),
      ...on(
        'bone',
        'head',
        ...several(7, (i) => {
          // Subtracting 3 centres the seven fangs on the middle one, so the fan is even on both
          // sides; another count needs another middle, (count - 1) / 2. The angles run from -1.26
          // to 1.26 radians, about 72 degrees each way, and the constant -0.2 leans the whole fan
          // back.
          const out = [sin((i - 3) * 0.42), cos((i - 3) * 0.42), -0.2];
          // The three points share one centre on the head and start 0.09 away from it, so the
          // roots form an arc instead of meeting in a point. Reach drops by 0.03 per step from the
          // middle: 0.46 for the central fang, 0.37 for the outermost. Adding 0.14 of depth to the
          // tip alone hooks it forwards. The central fang goes from depth 0.28 back to 0.24 and
          // then out to about 0.35.
          return horn(
            0.036,
            plus([0, 0.44, 0.3], times(out, 0.09)),
            plus([0, 0.44, 0.3], times(out, 0.3)),
            plus(plus([0, 0.44, 0.3], times(out, 0.46 - Math.abs(i - 3) * 0.03)), [0, 0, 0.14]),
          );
        }),
      ),
      ...onBoth('ember', 'fang.l', bead([0.03, 0.11, 0.5], 0.03, 6)),
    ],
  );
  // The parts above refer to 'ember' by name only, so replacing that entry here colours the sacs
  // and the fang beads alike. Order matters in both spreads: the new values come last, or the
  // rig's own would win. Copying leaves the rig's figure and palette objects as they were, and the
  // colours not named here carry over.
  return { ...figure, palette: { ...figure.palette, mark: glow(0xe8f040), ember: LIGHTS.venom } };
}

/** He had four arms made from other people's, and a scythe for the first two. */
const bonelord = () =>
  monster(
    skeleton(
      {
        colors: {
          bone: 0xf0e8d0,
          cloth: 0x5c7850,
          cape: 0x34483c,
          gold: { colors: [0xb0a468], dark: 0.4, light: 1.4 },
          hex: LIGHTS.bone,
        },
        build: { trunk: 1.18, chest: 1.45, arms: 1.15, hands: 1.4, armGirth: 1.2 },
        bearing: hunched(14, 12),
        parts: [
          atop(
            'bone',
            ...several(7, (i) =>
              horn(
                0.026,
                [0.09 * sin((i - 3) * 0.5), 1.75, 0.04],
                [0.16 * sin((i - 3) * 0.5), 1.9, 0.04],
                [0.2 * sin((i - 3) * 0.5), 2.16 - Math.abs(i - 3) * 0.05, -0.02],
              ),
            ),
          ),
          ribCollar(0.42),
          boneShoulders(0.1),
          // The second pair: upper arm, forearm, claw.
          onBoth(
            'bone',
            'chest',
            cord(0.03, [0.12, 1.4, -0.12], [0.5, 1.62, -0.14]),
            bead([0.5, 1.62, -0.14], 0.048, 6),
            cord(0.024, [0.5, 1.62, -0.14], [0.74, 1.3, 0.14]),
            bead([0.74, 1.3, 0.14], 0.042, 6),
            ...several(4, (i) =>
              horn(
                0.018,
                [0.74, 1.29, 0.14],
                [0.72 + i * 0.035, 1.16, 0.2 + 0.02 * i],
                [0.66 + i * 0.04, 1.06, 0.18 + 0.03 * i],
              ),
            ),
          ),
          tunic(torso),
          on(
            'bone',
            'chest',
            ...several(5, (i) =>
              cord(0.013, [-0.13, 1.42 - i * 0.05, 0.07], [0, 1.36 - i * 0.055, 0.155], [0.13, 1.42 - i * 0.05, 0.07]),
            ),
          ),
          cape(1.26, 'cape', null, 0.35),
          skirt({ ...robe, width: 0.4, depth: 0.36, torn: 0.3 }, 'cape', null),
          panel({ ...robe, width: 0.4, depth: 0.36 }, 'cloth', 0.3, 0.9),
          belt('gold', 0.035, null),
          talons('bone', 0.06),
          held([
            shaft(-0.6, 0.8, 0.026),
            ...made('bone', horn(0.085, [0, 0.76, -0.06], [0, 0.98, 0.14], [0, 0.94, 0.48], [0, 0.66, 0.74])),
            ...skullAt('root', [0, 0.8, 0], 0.08),
            ...made('hex', tongueOfFire([0, 0.86, 0], 0.26)),
          ]),
        ],
      },
      true,
    ),
  );

/** Two gates on his back, both taken from towns that had asked for terms. */
const grask = () =>
  ogre({
    colors: {
      skin: { colors: [0x886448, 0xb88c60, 0xd8b488], dark: 0.45 },
      cloth: 0xb83828,
      steel: { colors: [0x6c6c74], dark: 0.38, light: 1.8 },
      fur: 0x7c5c40,
      chalk: 0xd83c28,
      wood: 0x8c6440,
    },
    build: { chest: 2.25, armGirth: 2.7, trunk: 1.32 },
    parts: [
      on(
        'dark',
        'head',
        ...several(5, (i) =>
          horn(
            0.034,
            [0, 1.74 - 0.02 * i, 0.05 - i * 0.04],
            [0, 1.87 - 0.03 * i, 0.04 - i * 0.06],
            [0, 1.96 - 0.05 * i, -0.03 - i * 0.07],
          ),
        ),
      ),
      onBoth('bone', 'head', horn(0.032, [0.06, 1.56, 0.13], [0.12, 1.58, 0.19], [0.13, 1.72, 0.2])),
      on('chalk', 'head', cord(0.01, [0.075, 1.66, 0.1], [0.02, 1.65, 0.13], [-0.02, 1.65, 0.13], [-0.075, 1.66, 0.1])),
      ...eitherSide((k) => [
        on(
          'wood',
          'chest',
          ...several(4, (i) =>
            placed(
              brick([(i - 1.5) * 0.062, 0, 0], [0.029, 0.3 + 0.03 * stray(i + k), 0.016]),
              [k * 0.17, 1.48, -0.17],
              turn(-6, k * 14, -k * 16),
            ),
          ),
        ),
        on(
          'steel',
          'chest',
          ...[0.14, -0.14].map((y) =>
            placed(brick([0, y, -0.02], [0.125, 0.022, 0.008]), [k * 0.17, 1.48, -0.17], turn(-6, k * 14, -k * 16)),
          ),
        ),
      ]),
      backBanner('cloth', 'bone', 1.1, 0, 0.13),
      pauldron(1.15, true, 'steel', 'bone'),
      necklace(torso, 'bone', 0.018, 0.16),
      strap(torso, 1),
      on('chalk', 'chest', ...eitherSide((k) => cord(0.012, [k * 0.03, 1.36, 0.135], [k * 0.09, 1.28, 0.13]))),
      bracers('steel', 0.012),
      greaves(),
      held([
        shaft(-0.14, 0.4, 0.028),
        ...made(
          'steel',
          placed(brick([0, 0, 0], [0.02, 0.16, 0.1], 0.018), [0, 0.42, 0.12]),
          placed(brick([0, 0, 0], [0.02, 0.16, 0.1], 0.018), [0, 0.42, -0.12]),
          spike([0, 0.4, 0], [0, 0.68, 0], 0.04),
        ),
        ...made('chalk', brick([0, 0.42, 0.21], [0.021, 0.13, 0.012], 0.002)),
      ]),
    ],
  });

/** Nothing of him touches anything. The rings keep the distance. */
const nyxaris = () =>
  monster({
    floats: true,
    skin: 0xc0a0d8,
    colors: {
      cloth: coat(0x4c2c80, 0x8c54c0, 0xd0a8f0),
      cape: 0x3c2468,
      gold: { colors: [0xe0c8f8], dark: 0.45, light: 1.25 },
      star: LIGHTS.void,
      hair: 0xf8f0ff,
      iris: glow(0xf0c8ff),
      hex: LIGHTS.void,
    },
    build: { trunk: 1.16, arms: 1.15, waist: 0.85, hands: 1.3 },
    bearing: {
      ...hunched(0, 30),
      armL: [-30, 0, 50],
      armR: [-30, 0, 50],
      handL: [10, 0, 0, 0],
      handR: [0, -50, 0, -0.8],
    },
    parts: [
      faceParts({ cheeks: 0.85, eyes: 'narrow', ears: 'long', worry: -1 }),
      hairParts('long'),
      atop(
        'gold',
        ...several(5, (i) =>
          spike(
            [0.1 * sin((i - 2) * 0.5), 1.77, 0.09],
            [0.2 * sin((i - 2) * 0.5), 2.06 - Math.abs(i - 2) * 0.07, 0.07],
            0.02,
          ),
        ),
      ),
      on(
        'gold',
        'chest',
        placed(hoop(0.66, 0.014, 0.018, 26), [0, 1.34, -0.02], turn(72, 0, 16)),
        placed(hoop(0.78, 0.012, 0.016, 28), [0, 1.34, -0.02], turn(100, 0, -24)),
      ),
      on(
        'star',
        'chest',
        ...several(6, (i) => {
          // The step of 1.047 is a sixth of a full turn, so six shards close the ring with equal
          // gaps; a different count needs 2π divided by that count. The 0.3 turns the ring a
          // little, so that no shard stands exactly overhead: the first is at about 0.21 to the
          // side and 2.09 up. The depth of -0.26 keeps them behind the body.
          const at = [0.72 * sin(i * 1.047 + 0.3), 1.4 + 0.72 * cos(i * 1.047 + 0.3), -0.26];
          // Both ends are offset by height alone, so the shards stay upright all round the ring
          // instead of pointing out from its centre. Each is 0.26 long with its middle on the
          // ring.
          return crystal(plus(at, [0, -0.13, 0]), plus(at, [0, 0.13, 0]), 0.05);
        }),
      ),
      tunic(torso),
      bib(torso, 'gold', 0.03),
      collar('cape', 0.24, 1.1),
      belt('gold', 0.026, null),
      fringe('cloth', 0.6, 0.08),
      [
        shaped(
          'cloth',
          skirtWeights,
          () =>
            tube(
              [
                [0, 1.08, 0, 0.15],
                [0, 0.8, 0, 0.2],
                [0, 0.54, -0.06, 0.15],
                [0.02, 0.34, -0.16, 0.07],
                [0, 0.22, -0.3, 0.004],
              ],
              16,
            ),
          { tone: ({ along }) => 0.2 + 0.7 * along },
        ),
      ],
      on(
        'star',
        skirtWeights,
        ...several(9, (i) =>
          bead(
            [0.2 * sin(i * 2.2) * (1 - i * 0.06), 0.86 - i * 0.05, 0.2 * cos(i * 2.2) * (1 - i * 0.06) - i * 0.012],
            0.014,
            5,
          ),
        ),
      ),
      sleeves('bell', 'cloth', 'gold'),
      hands(),
      ...(['l', 'r'] as const).map((side, n) =>
        on('star', `hand.${side}`, bead([(n ? -1 : 1) * 0.5, 0.8, 0.05], 0.055, 8)),
      ),
    ],
  });

/**
 * Eleven puffs make a closed collar, because 0.571 is an eleventh of a full turn; change the count
 * and the step together, or a gap or a doubled puff appears. Neighbours are about 0.18 apart while
 * a puff is 0.32 wide, so they overlap and read as one bank. They are joined because the caller
 * colours the cloud as a single shape. The two stray terms use different indexes, so a puff's
 * depth and its place don't vary in step.
 */
const cloud = () =>
  joinShapes(
    ...several(11, (i) =>
      bead(
        [0.32 * sin(i * 0.571), 1.02 + 0.3 * cos(i * 0.571), 0.56 + 0.05 * stray(i)],
        [0.16, 0.15, 0.17 + 0.02 * stray(i + 3)],
        7,
      ),
    ),
  );

/** A thunderhead with a spine. */
const vharok = () => {
  // The colour list adds 'cloud' for the collar of puffs. The bolts are drawn in 'ember', which
  // isn't listed here: it is set in the palette after the rig has been built.
  const figure = drakeOf({
    span: 1.75,
    burning: true,
    colors: {
      scale: coat(0x1c3c68, 0x3870a8, 0x80b8d8, 0xe8f8fc),
      skin: coat(0x24386c, 0x4c80c0, 0xa8e0f8),
      cloud: coat(0x5c7088, 0xa8b8c8, 0xf4f8fc),
    },
    // The callback gets the body so that the bolts along the back can stand on its real surface.
    // The cloud is shaded by which way a face points: 0.9 where it looks straight up, 0.4 where it
    // looks sideways, and less underneath. That gives pale tops and dark bellies whatever the lamp
    // does. The single shaped part goes in as it is, while the on and onBoth results are lists and
    // have to be spread.
    more: (skin) => [
      shaped('cloud', 'chest', cloud, { tone: ({ normal }) => 0.4 + 0.5 * normal[1] }),
      ...on(
        'ember',
        ['hips', 'spine', 'chest'],
        ...several(6, (i) => {
          // Six starting points run along the middle of the body, from depth 0.36 back to -0.64 in
          // steps of 0.2, and each is carried straight up to the skin. Only the place is taken,
          // not the surface direction, because the bolts share one fixed lean and would otherwise
          // splay with the curve of the back.
          const { at } = onSkin(skin, [0, 0.85, 0.36 - i * 0.2], [0, 1, 0]);
          // The foot is set 0.02 below the skin so that no gap shows. The rise shrinks from 0.6 at
          // the front to 0.35 at the rear, and each bolt leans 0.2 backwards, which makes the row
          // taper like a crest.
          return zigzag(plus(at, [0, -0.02, 0]), plus(at, [0, 0.6 - i * 0.05, -0.2]), 0.045, 0.07, 5);
        }),
      ),
      ...onBoth(
        'ember',
        'head',
        zigzag([0.14, 1.5, 1], [0.5, 2.1, 0.78], 0.05, 0.07, 5),
        zigzag([0.3, 1.74, 0.9], [0.62, 1.8, 0.86], 0.034, 0.04, 4),
      ),
      ...onBoth(
        'bone',
        'head',
        horn(0.07, [0.13, 1.44, 1.02], [0.38, 1.4, 0.94], [0.52, 1.5, 1.16], [0.46, 1.62, 1.36]),
      ),
    ],
  });
  // Both the bolts on the back and those at the head take their colour from this one entry. It
  // also replaces any 'ember' the rig had set, so parts of the drake drawn under that name change
  // with it.
  return { ...figure, palette: { ...figure.palette, ember: LIGHTS.storm } };
};
/** More mouth than anything else that lives; the arms round it do the shopping. */
function abyssalMaw(): Figure {
  // Gives a point on the front half of the mouth's rim. Index 5 is the middle, at [0, 1.44, 0.35];
  // 0 and 10 fall at the two sides, since 5 steps of 0.32 make 1.6 radians, just over a quarter
  // turn. The index may be a fraction, which the upper teeth rely on, and up lifts the point to
  // the upper row.
  const lip = (i: number, up = 0) => [0.24 * sin((i - 5) * 0.32), 1.44 + up, 0.1 + 0.25 * cos((i - 5) * 0.32)];
  // The mouth is built in layers. The red disc tops out at 1.484 against 1.47 for the jaw, and is
  // narrower, so it shows with a rim of skin round it. Eleven lower teeth stand on whole indexes
  // and ten upper ones hang at the half steps between them. That offset matters: the tall lower
  // tips reach 1.62, above the upper roots at 1.6, and would run into them if the rows lined up.
  // The lure must stay near the end of its stalk at [0, 1.9, 0.46]. Back fins are made once per
  // side, 0.002 off the centre, so the two faces don't coincide.
  return mudfin(
    {
      colors: {
        skin: { colors: [0x144c50, 0x208c80, 0x6cc8a8, 0xe0e8b8], dark: 0.45 },
        fin: { colors: [0x1c6878, 0x40c0b8, 0xc8ffe8], dark: 0.45 },
        maw: 0x8c2438,
        eye: LIGHTS.tide,
        lure: LIGHTS.tide,
        hex: LIGHTS.tide,
        arm: coat(0x28646c, 0x50a89c, 0xf0c8b8),
      },
      build: { head: 1.9, chest: 1.7, waist: 1.9, belly: 0.12, armGirth: 1.4, legGirth: 1.5, hands: 1.7, legs: 0.7 },
      parts: [
        on(
          'skin',
          'head',
          bead([0, 1.385, 0.12], [0.27, 0.085, 0.26], 12),
          horn(0.03, [0, 1.64, 0], [0, 1.92, 0.06], [0, 2, 0.28], [0, 1.9, 0.46]),
        ),
        on('maw', 'head', bead([0, 1.45, 0.13], [0.225, 0.034, 0.215], 11)),
        on(
          'bone',
          'head',
          ...several(11, (i) => spike(lip(i), plus(lip(i), [0, i % 2 ? 0.1 : 0.18, 0.01]), 0.024)),
          ...several(10, (i) =>
            spike(lip(i + 0.5, 0.16), plus(lip(i + 0.5, 0.16), [0, i % 2 ? -0.07 : -0.12, 0.01]), 0.018),
          ),
        ),
        on('lure', 'head', bead([0, 1.86, 0.48], 0.055, 9)),
        onBoth(
          'arm',
          'head',
          ...several(4, (i) =>
            horn(
              0.05 - i * 0.004,
              [0.12 + i * 0.035, 1.4, 0.18 - i * 0.09],
              [0.26 + i * 0.05, 1.24, 0.3 - i * 0.12],
              [0.3 + i * 0.06, 1.02 + i * 0.03, 0.26 - i * 0.13],
              [0.42 + i * 0.05, 0.96 + i * 0.06, 0.4 - i * 0.16],
            ),
          ),
        ),
        [
          blades('fin', ['hips', 'spine', 'chest', 'head'], () =>
            eitherSide((k) =>
              several(7, (i) =>
                fin([k * 0.002, 1.6 - i * 0.09, -0.1 - 0.02 * i], [0, 0.24 - i * 0.02, -0.22], 0.07, [k, 0, 0]),
              ),
            ),
          ),
        ],
        talons('bone', 0.11),
      ],
    },
    false,
  );
}

/** Once round him and a little further, sinking as it goes. The rows are shares of its width. */
const scroll = (from: number, to: number, proud: number) => () =>
  drape(
    (u, v) => {
      // Angle 0 is straight ahead. Between u = 0.02 and 0.98 the sheet sweeps 6.72 radians, about
      // 385 degrees, so its ends pass each other by some 25 degrees. They don't collide because a
      // full turn sinks by about 0.32, nearly twice the sheet's height of 0.17.
      const angle = u * 7 - 0.9;
      // The sine makes the sheet sway in and out by up to 0.05, so it doesn't look like a barrel
      // hoop. The ink lines run through the same formula with proud at 0.012, which keeps them
      // just outside the linen at every ripple; at 0 they would lie in the same surface and be
      // lost in it.
      const radius = 0.46 + 0.05 * sin(u * 9) + proud;
      // Height falls with u for the sinking spiral and with v from the top edge to the bottom. The
      // wave depends on u alone, so the lines of writing stay parallel to the edges: the one at
      // 0.3 starts 0.051 below the top edge and is about 0.012 high. The 0.86 flattens the loop
      // from front to back, closer to the shape of a body than a circle would be.
      return [radius * sin(angle), 1.66 - 0.36 * u - 0.17 * v + 0.03 * sin(u * 13), radius * 0.86 * cos(angle)];
    },
    [0.02, 0.98],
    [from, to],
    20,
    1,
    0.006,
  );

/** Four horns, and the contract unrolled about him so that nobody can say that they weren't told. */
const velkor = () =>
  manlike(
    skeleton(
      {
        colors: {
          bone: 0xe8c8b0,
          cloth: 0xa81c30,
          cape: 0x441828,
          linen: 0xf0d8a8,
          gold: { colors: [0xd89848], dark: 0.4, light: 1.4 },
          hex: LIGHTS.pact,
          ink: 0x6c2028,
        },
        build: { trunk: 1.14, chest: 1.12 },
        parts: [
          hood('cape', 0.05),
          atopBoth(
            'bone',
            horn(0.044, [0.07, 1.78, 0.02], [0.2, 1.88, 0], [0.24, 2.06, -0.04], [0.14, 2.2, -0.02]),
            horn(0.036, [0.1, 1.7, 0], [0.24, 1.68, 0.02], [0.3, 1.58, 0.1], [0.24, 1.48, 0.18]),
          ),
          collar('cape', 0.2, 0.9),
          tunic(torso),
          [
            shaped('linen', 'chest', scroll(0, 1, 0), { shade: () => 0.72 }),
            ...[0.3, 0.52, 0.74].map((line) => shaped('ink', 'chest', scroll(line, line + 0.07, 0.012))),
          ],
          cape(1.35, 'cape', 'gold', 0.12),
          skirt({ ...robe, width: 0.38, depth: 0.34, torn: 0.16 }, 'cloth', 'gold'),
          panel({ ...robe, width: 0.38, depth: 0.34 }, 'cape', 0.24, 0.9),
          belt('gold', 0.03, null),
          sleeves('bell', 'cloth', 'gold'),
          boots('dark', 0.2),
          held([
            shaft(-0.95, 0.7, 0.022),
            ...made(
              'gold',
              placed(hoop(0.13, 0.012, 0.014, 14), [0, 0.86, 0], turn(0, 0, 90)),
              ...several(3, (i) => placed(rod([0, 0, -0.115], [0, 0, 0.115], 0.009), [0, 0.86, 0], turn(i * 60))),
            ),
            ...made('hex', bead([0, 0.86, 0], 0.05, 8)),
          ]),
        ],
      },
      true,
    ),
  );

/** Lord of the Pit, with the wings to leave it. */
const azgorath = () =>
  fiend({
    colors: {
      skin: coat(0x641c1c, 0xb83828, 0xe87850, 0xf8b890),
      wing: coat(0x4c1c28, 0x8c2c30, 0xd86840),
      horn: 0x382c34,
      steel: { colors: [0x585460], dark: 0.4, light: 2.1 },
      gold: { colors: [0xe09840], dark: 0.4, light: 1.4 },
      hex: glow(0xffb038),
      cloth: 0x48202c,
    },
    build: {
      chest: 1.9,
      waist: 1.25,
      trunk: 1.2,
      arms: 1.22,
      armGirth: 1.9,
      legGirth: 1.65,
      hands: 1.7,
      feet: 1.5,
      neck: 1.5,
    },
    bearing: { ...hunched(10, 16), footL: [0.06], footR: [0.06] },
    parts: [
      horned(0.062, [0.08, 1.74, 0.04], [0.26, 1.74, 0.06], [0.42, 1.88, 0.12], [0.4, 2.08, 0.24]),
      horned(0.03, [0.05, 1.78, 0.02], [0.09, 1.9, -0.03], [0.08, 2, -0.08]),
      atop('hex', tongueOfFire([0, 1.78, 0.03], 0.28)),
      spreadWings('horn', 'wing', 1.05),
      cracks(
        [
          [0.02, 1.4, 0.13],
          [0.08, 1.32, 0.125],
          [0.05, 1.22, 0.125],
          [0.09, 1.14, 0.11],
        ],
        [
          [0.13, 1.4, 0.08],
          [0.14, 1.28, 0.085],
        ],
      ),
      necklace(torso, 'gold', 0.02, 0.16),
      pauldron(1.15, true, 'steel', 'gold'),
      shoulderSpines('horn'),
      mantle('horn', 0.7, 0.05),
      panel(knee, 'cloth', 0.45, 1),
      panel(knee, 'cloth', 0.45, 1, Math.PI),
      belt('gold', 0.045, null),
      skullAt('hips', [0, 1.03, 0.15], 0.06),
      bracers('gold', 0.016),
      greaves(),
      held([
        ...made('wood', rod([0, -0.14, 0], [0, 0.14, 0], 0.024)),
        ...made(
          'steel',
          placed(
            prism([0, 0, 0], [0.09, 0], [0.13, 0.36], [0.16, 0.66], [0.001, 0.84]),
            [0, 0.14, 0.04],
            undefined,
            [0.18, 1, 1],
          ),
          ...several(3, (i) => spike([0, 0.34 + i * 0.16, -0.06 - i * 0.01], [0, 0.4 + i * 0.16, -0.2], 0.036)),
          band([0, 0.14, 0], 0.04, 0.03),
        ),
        ...made(
          'hex',
          cord(0.012, [0.024, 0.2, 0.08], [0.03, 0.5, 0.12], [0.024, 0.8, 0.12]),
          cord(0.012, [-0.024, 0.2, 0.08], [-0.03, 0.5, 0.12], [-0.024, 0.8, 0.12]),
        ),
      ]),
    ],
  });

/**
 * This has to stay below the builders, since most are constants and can't be read before their own
 * lines have run. The keys are what the rows are named by. Where a builder is listed by its bare
 * name, as with vysska or grask, renaming the function renames the key too; the three written out
 * in full, such as abyssal_maw, keep their key.
 */
export const rows = figureRows(
  {
    hoarfrost_warden: hoarfrostWarden,
    emberforge_tyrant: emberforgeTyrant,
    vysska,
    bonelord,
    grask,
    nyxaris,
    vharok,
    abyssal_maw: abyssalMaw,
    velkor,
    azgorath,
  },
  3,
);

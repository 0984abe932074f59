// What comes from elsewhere: a ghost, two demons, a stargazer out of the night. The wisps are made along with them.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { hunched, manlike, monster, naked, skinned, torso } from '../creatures/biped';
import { blade, plumage } from '../creatures/hide';
import { beastEyes, onSkin } from '../creatures/quadruped';
import { duskwisp, galeWisp, glimmerwisp, iceWisp, lilyWisp } from '../creatures/wisps';
import { type Figure, shaped, solid } from '../kit/body';
import { ball, block, carve, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, hoop, joinShapes, placed, tube } from '../kit/grids';
import { eitherSide, plus, several, stray, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { type JointRow, sides } from '../kit/rig';
import { cord, horn, on, onBoth, rod, spike } from '../kit/sketch';
import { bipedClips } from '../people/clips';
import {
  bareChest,
  belt,
  cape,
  collar,
  cuts,
  fringe,
  mantle,
  skirt,
  skirtPoint,
  skirtWeights,
  tunic,
} from '../people/garments';
import { hood } from '../people/hats';
import { onHead } from '../people/head';
import { atop, atopBoth } from '../people/headwear';
import { armillary } from '../people/lands/belongings';
import { bareArms, boots, hands, sleeves } from '../people/limbs';
import { held, type Person, partsOf, withHinges } from '../people/person';
import { batWing, talons } from './trappings';

/** A tail of mist or smoke in place of legs, which ends `above` metres over the ground. */
const wake = (swatch: string, radius: number, above: number) =>
  shaped(
    swatch,
    skirtWeights,
    () =>
      tube(
        [
          [0, 1.1, 0, radius * 0.9],
          [0, 0.86, -0.01, radius],
          [0.03, 0.56, -0.1, radius * 0.6],
          [-0.04, above + 0.1, -0.28, radius * 0.25],
          [0.02, above, -0.48, 0.004],
        ],
        16,
      ),
    {
      // The tone falls evenly from 0.6 where `along` is 0 to nothing where it is 1, passing 0.3
      // halfway. The ghost and the void demon both hang from this tail, each in its own swatch, so
      // a change here shows on both.
      tone: ({ along }) => 0.6 - 0.6 * along,
    },
  );

/** A hooded sheet of mist, with nothing in it but two hands. */
const ghost = () =>
  monster({
    floats: true,
    colors: { cloth: coat(0x68a098, 0xb8dcd0, 0xf0fff8), hex: glow(0xa8ffd8), dark: { colors: [0x142428] } },
    build: { chest: 0.95, waist: 0.85, arms: 1.2, hands: 1.6, head: 1.3, armGirth: 1.1 },
    bearing: { ...hunched(24, 6), armL: [-58, 0, 14], armR: [-58, 0, 14], handR: [0, -50, 0, -0.8] },
    parts: [
      hood('cloth', 0.42),
      onHead(solid('dark', 'head', 80, ball([0, 1.64, 0], 0.1), { loose: true })),
      atopBoth('hex', placed(bead([0, 0, 0], [0.016, 0.028, 0.01], 6), [0.04, 1.66, 0.092], turn(0, 20, 18))),
      atop('hex', bead([0, 1.585, 0.084], [0.014, 0.028, 0.01], 6)),
      tunic(torso),
      mantle('cloth', 1.1, 0.06),
      [wake('cloth', 0.16, 0.25)],
      fringe('cloth', 0.6, 0.06),
      cape(0.9, 'cloth', null, 0.55),
      sleeves('bell', 'cloth'),
      hands('white'),
      talons('white', 0.09),
    ],
  });

/**
 * Only the +x half of the brow is drawn, and `mirrored` supplies the other. The carving comes last
 * because it has to cut through the jaw that the steps before it have added. `voidDemon` sets a
 * glowing bead at the same height, 1.53, just behind this slit, and lays the eyes under the brow,
 * so moving mouth or brow means moving those too.
 */
const voidSkull = mirrored(
  form(
    ball([0, 1.62, 0.06], [0.115, 0.115, 0.135]),
    grow(0.04, block([0, 1.52, 0.1], [0.085, 0.045, 0.09], 0.04)),
    grow(0.015, limb([0.01, 1.63, 0.195], [0.1, 1.675, 0.14], 0.022)),
    carve(0.01, ball([0, 1.53, 0.2], [0.05, 0.018, 0.05])),
  ),
);

/** A torso out of the void, with fists larger than its head. */
const voidDemon = () =>
  monster({
    floats: true,
    colors: { skin: coat(0x484058, 0x80708c, 0xc0b0c0), hex: glow(0xe0a0ff) },
    build: { trunk: 1.3, chest: 2.3, waist: 1.15, arms: 1.2, armGirth: 2.2, hands: 3, head: 1.05, neck: 1.8 },
    bearing: { ...hunched(20, 14), handL: [30, 0, 0, 1] },
    parts: [
      [skinned(1300, voidSkull, { cell: 0.006 })],
      on('hex', 'head', bead([0, 1.53, 0.15], [0.04, 0.022, 0.035])),
      onBoth('bone', 'head', horn(0.035, [0.09, 1.66, 0.06], [0.2, 1.68, 0.12], [0.19, 1.58, 0.24])),
      onBoth('hex', 'head', rod([0.02, 1.6, 0.195], [0.09, 1.635, 0.16], 0.012, 0.02, 4)),
      [
        plumage(
          'skin',
          'chest',
          several(5, (i) =>
            blade([0.02 + i * 0.04, 1.42, -0.06], [0.03 + i * 0.07, 1.82 - i * 0.05, -0.2], 0.04, [0, 0.3, 1], 0.04),
          ),
        ),
        wake('skin', 0.14, 0.2),
      ],
      bareChest(torso),
      bareArms(),
      hands(),
      onBoth(
        'bone',
        'hand.l',
        ...several(3, (i) => spike([0.47, 0.84, (i - 1) * 0.03], [0.53, 0.81, (i - 1) * 0.04], 0.014)),
      ),
      fringe('skin', 0.45, 0.05),
      // Where its heart would be, the void looks through.
      on('dark', 'chest', bead([0, 1.29, 0.105], [0.05, 0.085, 0.02])),
      on('hex', 'chest', placed(hoop(0.05, 0.008, 0.005), [0, 1.29, 0.116], turn(90), [1, 1, 1.7])),
    ],
  });

/** A potbelly under wings that are too small for it. */
function imp(): Figure {
  // One shape serves three ends: it is skinned as the head, the grin is laid on its surface, and
  // the eyes are set into it. Changing it therefore carries the mouth and eyes along. The last
  // limb is the neck, which runs down to 1.44 to meet the trunk.
  const head = mirrored(
    melt(
      0.025,
      ball([0, 1.64, 0.01], [0.11, 0.095, 0.1]),
      limb([0, 1.6, 0.05], [0, 1.53, 0.1], 0.06, 0.02),
      limb([0, 1.63, 0.1], [0, 1.6, 0.15], 0.02, 0.008),
      chain([0.09, 1.64, 0, 0.03], [0.23, 1.7, -0.04, 0.004]),
      limb([0, 1.44, -0.01], [0, 1.6, 0], 0.045),
    ),
  );
  // Five points across the mouth, found on the skin itself. The square lifts the corners: the
  // middle lies at 1.575, its neighbours at 1.582 and the ends at 1.603. Point 3, just beside the
  // middle, also carries the fang, which `onBoth` repeats on the other side.
  const grin = several(5, (i) => onSkin(head, [0, 1.575 + 0.007 * (i - 2) ** 2, 0], [(i - 2) * 0.42, 0, 1]).at);
  // Drawn from a shoulder at height 1.36; the pieces come back with their swatches and are lowered
  // further down, before they are hung on the wing joints.
  const wing = batWing('skin', 'wing', [0.07, 1.36, -0.11], 0.62);
  // The hinge height of 1.01 is the wing's root at 1.36 less the 0.35 by which its shapes are
  // lowered. Change one and the other must follow, or the wings will turn about a point off their
  // root.
  const hinges = sides<JointRow>((s, k) => ({ [`wing${s}`]: ['chest', [k * 0.07, 1.01, -0.11]] }));
  const figure = manlike({
    colors: { skin: coat(0x783878, 0xb860a0, 0xe8a0b8), wing: 0x583878, eye: glow(0xffe050) },
    build: { legs: 0.6, trunk: 0.9, head: 1.6, waist: 1.4, belly: 0.13, armGirth: 0.75, legGirth: 0.85, hands: 1.25 },
    parts: [
      [skinned(560, head, { cell: 0.006 })],
      beastEyes(head, { at: [0.048, 1.655, 0.1], yaw: 24, size: 0.03, slant: 0.5, pupil: [0.14, 0.4] }),
      on('dark', 'head', cord(0.007, ...grin)),
      onBoth(
        'bone',
        'head',
        horn(0.026, [0.05, 1.7, 0.03], [0.1, 1.79, 0.03], [0.07, 1.88, -0.01]),
        spike(grin[3], plus(grin[3], [0, -0.03, 0.008]), 0.008),
      ),
      bareChest(torso, 'skin', ({ normal }) => 0.35 + 0.6 * smoothstep(0.3, 0.9, normal[2])),
      on(
        'skin',
        'hips',
        horn(0.035, [0, 0.95, -0.08], [0, 0.76, -0.3], [0.04, 0.9, -0.5], [0.05, 1.12, -0.46]),
        spike([0.05, 1.08, -0.47], [0.05, 1.26, -0.43], 0.05),
      ),
      talons('bone', 0.05),
      ...naked(),
    ],
  });
  // The wings are drawn for the common build, whose shoulders are higher.
  const wings = wing.flatMap(({ swatch, shape }) => onBoth(swatch, 'wing.l', placed(shape, [0, -0.35, 0])));
  // The wings cannot go into the parts above, because the joints they hang on exist only once the
  // hinges have been added to the finished figure.
  const winged = withHinges(figure, hinges, wings);
  // These clips are made for the rig without wings, so they say nothing of the two new joints; the
  // loop below adds those turns to each clip in place.
  const clips = bipedClips(figure.rig, hunched(8, 14));
  for (const [name, { times, turns }] of Object.entries(clips)) {
    // Whole beats bring the wings back to where they began, so a repeated clip has no jump. A clip
    // of 2 seconds gets 3 beats, and a very short one, rounded down to 0, still gets 1. In death
    // there are none, which leaves the wings still at 8 degrees.
    const beats = name === 'Death' ? 0 : Math.round(1.5 * times[times.length - 1]) || 1;
    // The angle swings between -10 and 26 degrees. The phase goes by key number, not by time, and
    // dividing by one less than the count puts the last key on a full circle. With 25 keys and 3
    // beats, key 2 is at the top of a stroke and key 6 at the bottom.
    const sweep = (i: number) => 8 + 18 * Math.sin((2 * Math.PI * beats * i) / (times.length - 1));
    // Each joint gets one turn per key time, all in a single flat list. The factor `k` reverses
    // the sign on one side, so both wings beat together as mirror images.
    Object.assign(
      turns,
      sides((s, k) => ({ [`wing${s}`]: several(times.length, (i) => turn(0, k * sweep(i))).flat() })),
    );
  }
  // `clips` must stand after the spread, so that the clips with the wingbeats are the ones the
  // figure keeps.
  return { ...winged, clips };
}

/** Blue as the hour after sunset, in a robe on which the stars are joined into their figures. */
function nightkin(): Figure {
  // The same cut shapes the skirt and places the stars, which keeps them on the cloth; a different
  // width for either would part them.
  const cut = { ...cuts.robe, width: 0.33, depth: 0.3 };
  // The step of 0.35 carries the 18 stars from 0 to 5.95, just short of 2π, so the last does not
  // land on the first.
  const stars = several(18, (i) => skirtPoint(cut, i * 0.35, 0.55 + 0.3 * stray(i), 0.03, 0));
  const gazer: Person = {
    face: { eyes: 'almond', ears: 'long', cheeks: 0.85, nose: 0.8, droop: 0.5 },
    hair: ['long', 0xe8ecff],
    // Stars are joined to their successors except after every fourth. That leaves stars 0 and 17
    // alone and strings the rest into four chains: 1 to 4, 5 to 8, 9 to 12 and 13 to 16.
    wears: (t) => [
      atop(
        'star',
        placed(
          joinShapes(
            ...eitherSide((k) => horn(0.03, [0, 0, 0], [k * 0.13, 0.06, 0], [k * 0.16, 0.2, 0], [k * 0.07, 0.32, 0])),
          ),
          [0, 1.79, 0],
        ),
      ),
      tunic(t),
      collar('cape', 0.22, 1),
      skirt(cut, 'cloth', 'cape'),
      belt('cape', 0.03, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      boots('cloth', 0.35, 0.05),
      on(
        'star',
        skirtWeights,
        ...stars.map((at) => bead(at, 0.02, 4)),
        ...stars.slice(1).flatMap((at, i) => (i % 4 ? [rod(stars[i], at, 0.004, 0.004, 3)] : [])),
      ),
      held(armillary('star'), 'l'),
    ],
  };
  // The skin and hair colours repeat values used elsewhere here, the hair's in `gazer`, so they
  // should be changed together. `star` and `cape` must be named here because the garments paint
  // with them.
  return manlike({
    parts: [partsOf(gazer)],
    skin: 0x8fa8e0,
    colors: { skin: 0x8fa8e0, lip: 0x6870b8, hair: 0xe8ecff, cloth: 0x40449c, cape: 0xa8b4e8, star: glow(0xfff0b0) },
    build: { trunk: 1.1, waist: 0.85, armGirth: 0.85 },
  });
}

export const rows = figureRows(
  {
    ghost,
    demonalt: voidDemon,
    demon: imp,
    nightkin,
    glimmerwisp,
    duskwisp,
    ice_wisp: iceWisp,
    lily_wisp: lilyWisp,
    gale_wisp: galeWisp,
  },
  2,
);

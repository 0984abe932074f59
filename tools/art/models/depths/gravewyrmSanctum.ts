// The wyrm's own: what guards her bones, what was made of them, and the wyrm. Pale against violet black.

import { coat } from '../creatures/beastFigure';
import {
  blade,
  blades,
  hunched,
  type Kin,
  kinOf,
  type Monster,
  manlike,
  monster,
  naked,
  skinned,
  torso,
} from '../creatures/biped';
import { drakeOf } from '../creatures/drake';
import { beastEyes, onSkin } from '../creatures/quadruped';
import { ogre } from '../foes/ogres';
import { ribCollar, skeleton } from '../foes/skeletons';
import { skullAt, talons, tongueOfFire, towerShield } from '../foes/trappings';
import type { Figure } from '../kit/body';
import { ball, block, chain, form, grow, limb, mirrored } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, brick, placed } from '../kit/grids';
import { eitherSide, plus, several, times, turn } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { cord, horn, links, made, on, onBoth, prism, rod, spike } from '../kit/sketch';
import { bareChest, belt, cape, collar, cuts, panel, skirt, skirtWeights, tunic } from '../people/garments';
import { halfHelm } from '../people/hats';
import { atop, atopBoth } from '../people/headwear';
import { boots, bracers, sleeves } from '../people/limbs';
import { fixed, held } from '../people/person';
import { breastplate, greaves, pauldron } from '../people/plates';
import { book, shaft } from '../weapons/fittings';

/**
 * Builds six figures and lists them for figureRows: two on the skeleton, an upright dragon, an
 * ogre, a robed man and a great drake. drakonid and bonewalker are exported and take a kin, so
 * other figures can be laid over them; scaleguard is drakonid with armour, and the raised
 * bonewalker is the plain one. Parts are fixed to bones at points in the space of the whole
 * figure, and where a surface is curved, as on korzul, onSkin finds the points.
 */
const { robe, knee, rags } = cuts;
/**
 * The one light of the place: hex on the skeletons and velkhar, rune on korgath, and ember on
 * korzul, where it is put in after the drake is built.
 */
const POISON = glow(0xa0f850);
/**
 * The steel of the boneguard and the drakonid. korgath has parts in 'steel' too but names no such
 * colour, so his does not change with this.
 */
const IRON = { colors: [0x6c7088], dark: 0.4, light: 1.8 };

/** Wing bones for a shield, a fang on a pole for a spear. */
const sanctumGuard = () =>
  monster(
    skeleton({
      colors: { steel: IRON, cloth: 0x84409c, hex: POISON },
      build: { chest: 1.25, armGirth: 1.2, legGirth: 1.15 },
      bearing: { ...hunched(8, 10), handL: [34, 0, 0, 1] },
      parts: [
        halfHelm(null),
        atopBoth(
          'bone',
          horn(0.034, [0.08, 1.76, -0.02], [0.16, 1.88, -0.12], [0.14, 2.06, -0.2]),
          horn(0.024, [0.1, 1.72, 0], [0.2, 1.76, -0.08], [0.24, 1.88, -0.16]),
        ),
        breastplate(torso, 'steel', 'bone'),
        pauldron(1.15, true, 'steel', 'bone'),
        skirt({ ...knee, torn: 0.3 }, 'cloth', null),
        belt('leather', 0.03, 'bone'),
        greaves(),
        held(
          [
            ...towerShield('steel', 'bone', 0.19, 0.36),
            ...made(
              'bone',
              ...several(4, (i) =>
                horn(
                  0.03,
                  [0.09, 0, -0.3],
                  [0.1, (i - 1.5) * 0.18, -0.52],
                  [0.08, (i - 1.5) * 0.3, -0.74 + (i - 1.5) ** 2 * 0.06],
                ),
              ),
            ),
          ],
          'l',
        ),
        held([
          shaft(-0.8, 0.6),
          ...made('bone', horn(0.07, [0, 0.56, -0.02], [0, 0.86, 0.04], [0, 1.14, -0.02], [0, 1.26, -0.14])),
        ]),
      ],
    }),
  );

/** A dragon that walks upright: the long skull, the tail, and hands for a glaive. */
export function drakonid(kin: Kin): Figure {
  // Skull, snout and neck are one body, so no seam shows at the throat. Nostril and brow are given
  // for +x and mirrored copies them. Both the skin and the eyes are made from this value and
  // follow a change to it, but the mouth line and teeth below are fixed numbers: the snout ends
  // near z 0.23 and the mouth passes at 0.235, so a longer snout would swallow it.
  const head = mirrored(
    form(
      ball([0, 1.67, 0], [0.09, 0.082, 0.11]),
      grow(0.04, block([0, 1.625, 0.14], [0.05, 0.036, 0.09], 0.03)),
      grow(0.02, ball([0.035, 1.645, 0.215], 0.026)),
      grow(0.014, limb([0.03, 1.69, 0.1], [0.08, 1.715, 0.03], 0.018)),
      grow(0.05, limb([0, 1.42, -0.03], [0, 1.62, -0.02], 0.088, 0.07)),
    ),
  );
  // The fourth number is the thickness, from 0.1 at the root to 0.01 at the tip. The root starts
  // inside the hips, which hides the join.
  const tail = chain([0, 0.98, -0.06, 0.1], [0, 0.8, -0.3, 0.085], [0, 0.5, -0.6, 0.055], [0, 0.36, -0.95, 0.01]);
  // What each drakonid has before its kin is added. Nine spines run from y 1.72 down to 1.04 and
  // are bound to four bones from head to hips, so the crest bends with the back. The tail's bind
  // comes after the spread of skinned, so that skirtWeights takes the place of any binding already
  // there.
  const kind: Monster = {
    colors: {
      skin: coat(0x44603c, 0x7c9c5c, 0xb8c888, 0xe8dca8),
      spine: coat(0x6c3468, 0xb85c98),
      eye: dye(0xf8d040),
      cloth: 0x7c3c90,
      steel: IRON,
    },
    build: {
      chest: 1.5,
      waist: 1.15,
      armGirth: 1.45,
      arms: 1.12,
      legGirth: 1.35,
      legs: 0.95,
      hands: 1.45,
      feet: 1.4,
      head: 1.3,
      neck: 1.3,
      trunk: 1.08,
    },
    bearing: { ...hunched(22, 12), footL: [0.05], footR: [0.05] },
    parts: [
      [skinned(820, head, { cell: 0.006, tone: ({ normal }) => 0.35 - 0.25 * normal[1] })],
      beastEyes(head, { at: [0.068, 1.69, 0.075], yaw: 52, size: 0.022, round: 0.62, pupil: [0.14, 0.44] }),
      on(
        'dark',
        'head',
        cord(
          0.006,
          [0.052, 1.607, 0.07],
          [0.052, 1.6, 0.19],
          [0, 1.598, 0.235],
          [-0.052, 1.6, 0.19],
          [-0.052, 1.607, 0.07],
        ),
      ),
      onBoth(
        'bone',
        'head',
        horn(0.03, [0.06, 1.73, 0], [0.1, 1.8, -0.12], [0.11, 1.94, -0.2]),
        ...several(3, (i) => spike([0.05, 1.61, 0.2 - i * 0.04], [0.052, 1.575, 0.2 - i * 0.04], 0.008)),
      ),
      [
        blades('spine', ['head', 'chest', 'spine', 'hips'], () =>
          several(9, (i) =>
            blade([0, 1.72 - i * 0.085, -0.1 - 0.03 * Math.sin(i * 0.5)], [0, 0.1, -0.14], 0.05, [1, 0, 0]),
          ),
        ),
        { ...skinned(260, tail, { cell: 0.014 }), bind: skirtWeights },
      ],
      bareChest(torso, 'skin', ({ normal }) => 0.35 + 0.6 * Math.max(0, normal[2])),
      talons('bone', 0.06),
      ...naked(),
    ],
  };
  // Armour from the kin is joined to the hide and claws above before the build, so the wearer
  // stays whole beneath it.
  return monster(kinOf(kind, kin));
}

/**
 * Gives parts alone; colours, build and bearing come from drakonid. The pieces of the glaive
 * overlap on purpose: the shaft ends at 0.56, the blade covers about 0.54 to 1.14, and the hooked
 * point begins at 1.06. Shorten one and a gap opens at its neighbour.
 */
const scaleguard = () =>
  drakonid({
    parts: [
      breastplate(torso, 'steel', 'bone'),
      pauldron(1.2, true, 'steel', 'bone'),
      skirt({ ...knee, reach: 0.42, torn: 0.2 }, 'cloth', null),
      belt('leather', 0.035, 'bone'),
      bracers('steel', 0.012),
      greaves(),
      held([
        shaft(-0.75, 0.56, 0.025),
        ...made(
          'steel',
          placed(brick([0, 0, 0], [0.016, 0.3, 0.07], 0.014), [0, 0.84, 0.03], turn(6)),
          horn(0.06, [0, 1.06, 0.05], [0, 1.24, 0.04], [0, 1.32, -0.06]),
          spike([0, 0.7, -0.04], [0, 0.66, -0.2], 0.04),
        ),
      ]),
    ],
  });

/** Fresh from the ground: what is missing was not found again. */
export const bonewalker = (kin: Partial<Kin> = {}) =>
  monster(
    skeleton({
      bearing: { ...hunched(30, 6), head: [-28, 0, 22], armL: [-74, 0, 10], handR: [0, -30, 0, -0.6] },
      ...kin,
      colors: { bone: 0xd4dccc, hex: POISON, cloth: 0x787c6c, ...kin.colors },
      parts: [
        skirt({ ...rags, reach: 0.24 }, 'cloth', null),
        talons('bone', 0.07),
        on(
          'rust',
          'chest',
          rod([0.05, 1.36, -0.3], [0.02, 1.26, 0.26], 0.014),
          spike([0.02, 1.26, 0.24], [0.012, 1.235, 0.36], 0.03),
        ),
        ...(kin.parts ?? []),
      ],
    }),
  );

/** He tore the pillars out with the chains that held him to them. */
const korgath = () =>
  ogre({
    colors: {
      skin: { colors: [0x8c6c4c, 0xc09868, 0xd8b888], dark: 0.45 },
      stone: coat(0x605c70, 0x9890a4, 0xc8c4c8),
      rune: POISON,
      eye: glow(0xc8ff70),
      cloth: 0x5c3464,
    },
    build: { chest: 2.2, armGirth: 2.6, hands: 2.1, arms: 1.35 },
    parts: [
      on('stone', 'chest', brick([0, 1.5, -0.02], [0.34, 0.036, 0.13], 0.02)),
      on('rune', 'chest', ...several(5, (i) => brick([(i - 2) * 0.12, 1.5, 0.112], [0.016, 0.018, 0.006]))),
      on(
        'steel',
        'head',
        prism([0, 1.57, 0.03], [0.12, 0], [0.125, 0.075], [0.1, 0.1]),
        ...several(4, (i) => rod([(i - 1.5) * 0.045, 1.57, 0.15], [(i - 1.5) * 0.045, 1.67, 0.14], 0.008)),
      ),
      ...eitherSide((k) => [
        on('rust', 'chest', links(9, 0.045, [k * 0.3, 1.5, 0.06], [k * 0.16, 1.3, 0.17], [0, 1.2, 0.17])),
      ]),
      bracers('steel', 0.012),
      ...(['l', 'r'] as const).flatMap((side, i) => {
        // The left hand is on +x, so k turns each x to its own side.
        const k = i ? -1 : 1;
        // Each hand is built by itself because the pillars are not mirror images: 8 * k tips one
        // forward and the other back, and a mirrored copy would tip both alike. The pillar is
        // scaled to 0.85, so it reaches from y 0.585 to about 0.81, and the chain from the wrist
        // ends at 0.8, where it seems to hold it. The rune is set at z 0.125 to stand out from the
        // stone.
        return [
          on('rust', `hand.${side}`, links(4, 0.032, [k * 0.45, 0.88, 0], [k * 0.46, 0.8, 0.03])),
          on(
            'stone',
            `hand.${side}`,
            placed(
              prism([0, 0, 0], [0.09, 0], [0.1, 0.03], [0.08, 0.05], [0.08, 0.22], [0.05, 0.27]),
              [k * 0.47, 0.585, 0.05],
              turn(8 * k, 0, 10 * k),
              0.85,
            ),
          ),
          on('rune', `hand.${side}`, brick([k * 0.47, 0.69, 0.125], [0.03, 0.012, 0.012])),
        ];
      }),
      greaves(),
    ],
  });

/** Wings of a dead wyrm's fingers stand from his shoulders, and his books keep open by themselves. */
const velkhar = () =>
  manlike({
    skin: 0xb8a8b8,
    colors: { cloth: 0x7038a0, cape: 0x3c2858, gold: { colors: [0xc8a860] }, hex: POISON, linen: 0xd8ccb8 },
    build: { trunk: 1.12, chest: 1.12, waist: 0.95 },
    parts: [
      skullAt('head', [0, 1.685, 0.045], 0.115),
      onBoth('hex', 'head', bead([0.048, 1.668, 0.17], [0.014, 0.014, 0.01], 6)),
      atop(
        'cape',
        placed(
          prism([0, 0, 0], [0.13, -0.02], [0.15, 0.1], [0.17, 0.3], [0.02, 0.46]),
          [0, 1.735, -0.03],
          turn(-8),
          [1, 1, 0.8],
        ),
      ),
      atop(
        'gold',
        placed(prism([0, 0, 0], [0.14, 0], [0.146, 0.04]), [0, 1.735, -0.026], turn(-8), [1, 1, 0.85]),
        bead([0, 1.88, 0.1], [0.024, 0.05, 0.014], 6),
      ),
      onBoth(
        'bone',
        'chest',
        ...several(5, (i) => {
          // Five fingers fan from about 20 degrees off upright to about 103, a little below level.
          // The fixed -0.22 leans them all backwards.
          const out = [Math.sin(0.35 + i * 0.36), Math.cos(0.35 + i * 0.36), -0.22];
          // All five start here, behind the shoulder, so they spread like the fingers of one wing.
          const foot = [0.06, 1.38, -0.14];
          // The middle point lies straight along the finger, and the tip is then pushed out, down
          // and forward, which makes the bone curl. Length falls from 0.98 to 0.62 along the fan.
          // The first tip comes to about [0.45, 2.22, -0.24].
          return horn(
            0.034,
            foot,
            plus(foot, times(out, 0.42)),
            plus(plus(foot, times(out, 0.98 - i * 0.09)), [0.05, -0.08, 0.12]),
          );
        }),
      ),
      ribCollar(0.2),
      tunic(torso),
      collar('cape', 0.2, 0.8),
      cape(1.26, 'cape', 'gold', 0.18),
      skirt({ ...robe, width: 0.38, depth: 0.34, torn: 0.12 }, 'cloth', 'gold'),
      panel({ ...robe, width: 0.38, depth: 0.34 }, 'cape', 0.26, 0.9),
      belt('gold', 0.03, null),
      sleeves('bell', 'cloth', 'gold'),
      boots('dark', 0.2),
      talons('bone', 0.09),
      ...eitherSide((k) => [fixed(book(1.25), 'chest', [k * 0.5, 1.36 + k * 0.08, 0.2], turn(-60, -k * 30, k * 14))]),
      held([
        shaft(-0.8, 0.72, 0.024),
        ...made(
          'bone',
          ...several(4, (i) =>
            placed(horn(0.032, [0, 0.68, 0], [0, 0.82, 0.17], [0, 1.06, 0.1]), [0, 0, 0], turn(0, i * 90)),
          ),
        ),
        ...made('hex', tongueOfFire([0, 0.76, 0], 0.3)),
      ]),
    ],
  });

/** Her hide hangs in strips from the bones, and the poison light burns where her heart was. */
function korzul(): Figure {
  // drakeOf makes the whole beast with its own pieces and palette; what is given here changes its
  // shape and colours and adds to it.
  const figure = drakeOf({
    span: 1.85,
    sag: 0.62,
    burning: true,
    colors: {
      scale: coat(0x3c5c48, 0x6c8c68, 0xb0b890, 0xf0ecd0),
      skin: coat(0x4c3c58, 0x7c5878, 0xa8c070),
      bone: coat(0xa8a890, 0xe4e0c8, 0xfcfaec),
    },
    // The drake's own skin is passed in, so ribs and embers are placed on its real surface and not
    // on guessed numbers. Ribs stand at z 0.5, 0.35, 0.2 and on, and embers at 0.42, 0.27 and on,
    // so the light shows in the spaces between the bones.
    more: (skin) => [
      ...onBoth(
        'bone',
        ['hips', 'spine', 'chest'],
        ...several(7, (i) => {
          // A point inside the trunk for each rib, from z 0.5 near the chest back to -0.4. The rib
          // is measured outward from it.
          const from = [0, 0.84, 0.5 - i * 0.15];
          // out and up give a direction across the body, with no lean forward or back, and off
          // says how far above the hide the rib runs there.
          const rib = (out: number, up: number, off: number) => {
            // The outward direction is renamed way, because out is already the sideways number
            // given to rib.
            const { at, out: way } = onSkin(skin, from, [out, up, 0]);
            // Moves the point off the skin along its outward direction, so the distance is the
            // same on a steep flank as on the back.
            return plus(at, times(way, off));
          };
          // Four points lead from the spine over the flank to the belly. The bone is 0.034 thick
          // from its middle, so at 0.03 it is partly sunk beside the spine, and at 0.07 it stands
          // clear of the flank.
          return cord(0.034, rib(0.1, 1, 0.03), rib(0.8, 0.6, 0.07), rib(1, -0.1, 0.07), rib(0.6, -0.8, 0.05));
        }),
      ),
      ...onBoth(
        'ember',
        ['spine', 'chest'],
        ...several(5, (i) => bead(onSkin(skin, [0, 0.8, 0.42 - i * 0.15], [1, 0.15, 0]).at, [0.03, 0.13, 0.04], 6)),
      ),
      ...on(
        'bone',
        'head',
        ...several(5, (i) => spike([0, 1.52 - i * 0.02, 1.22 - i * 0.1], [0, 1.74 - i * 0.02, 1.1 - i * 0.12], 0.04)),
      ),
      ...onBoth('bone', 'head', horn(0.075, [0.12, 1.5, 1], [0.3, 1.72, 0.84], [0.34, 2.04, 0.96], [0.22, 2.26, 1.2])),
      ...onBoth(
        'bone',
        'jaw',
        ...several(3, (i) => spike([0.07, 1.25, 1.38 - i * 0.11], [0.1, 1.1, 1.4 - i * 0.12], 0.028)),
      ),
    ],
  });
  // Pieces know their colour by swatch name, so changing ember here recolours the lights added
  // above without building them again.
  return { ...figure, palette: { ...figure.palette, ember: POISON } };
}

/**
 * The keys name the rows and the values are functions. korgath, velkhar and korzul take their keys
 * from the function names.
 */
export const rows = figureRows(
  {
    sanctum_boneguard: sanctumGuard,
    sanctum_drakonid: scaleguard,
    // The wrapper calls bonewalker with no argument, so no value from the caller can be taken for
    // a kin and the default {} is used. When a kin is given, its bearing replaces the stoop whole,
    // its colours are laid over the common ones by name, and its parts are added after the rags
    // and claws.
    raised_bonewalker: () => bonewalker(),
    korgath,
    velkhar,
    korzul,
  },
  3,
);

// The fox and the wolves of the far lands, and the thing from the rifts that runs like one.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Figure, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, keep, limb, melt, mirrored, thicker } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, tube } from '../kit/grids';
import { HAIR, strands } from '../kit/locks';
import { along, bump, minus, plus, several, stray, times } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { on, onBoth, spike } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { claws, legs, paws, trunkBones } from './beastParts';
import { furShade } from './fur';
import { blade, narrowed, plumage } from './hide';
import { beastEyes, beastOf, fleshBones, onSkin } from './quadruped';
import { wildRaptor } from './raptor';
import { reshaped, swollen } from './reshaping';
import { type Layer, ruffs } from './ruffs';
import { crystal } from './stones';
import { wolf, wolfParts, wolfTrunk } from './wolf';

/**
 * Builds four hunters here and lists a fifth from its own module. The fox has its own frame and
 * flesh; two wolves start from the finished wolf parts, add fur or ice, and are then reshaped as
 * whole figures; the stalker borrows the wolf's skeleton and trunk but grows new flesh. In each,
 * the skin field comes first, because fur, cracks and eyes are seated on it. Rigid pieces are
 * bound to bones by name, so those names must agree with the frame used.
 */
const { cos, sin } = Math;

const foxBeast = beastOf({
  legs: 0.62,
  track: 0.075,
  fore: 0.2,
  hind: -0.24,
  back: 0.48,
  girth: 0.1,
  neck: [0, 0.53, 0.28],
  head: [0, 0.64, 0.4],
  jaw: [0, 0.6, 0.45],
  nose: [0, 0.61, 0.66],
  ear: [0.06, 0.71, 0.4],
  tail: [
    [0, 0.5, -0.34],
    [0, 0.5, -0.56],
    [0, 0.56, -0.78],
    [0, 0.7, -0.98],
  ],
});

/** Narrow, with a tail as large as the rest of it. As violet as the dusk, for its land is as red as other foxes. */
function fox(): Figure {
  // The chest is deeper than the loins, 0.135 against 0.105, and the overlap of 0.07 draws them
  // into one narrow line.
  const trunk = melt(
    0.07,
    ball([0, 0.46, 0.15], [0.105, 0.135, 0.17]),
    ball([0, 0.48, -0.18], [0.092, 0.105, 0.2]),
    limb([0, 0.5, 0.24], [0, 0.63, 0.39], 0.095, 0.07),
  );
  const skull = melt(
    0.04,
    ball([0, 0.66, 0.44], [0.095, 0.075, 0.088]),
    limb([0, 0.64, 0.49], [0, 0.615, 0.64], 0.044, 0.018),
  );
  // The brush is a field of its own because the tail fur is laid over it. Its radius leaps from
  // 0.04 to 0.125 after the root, which makes the tail look tied on at the rump.
  const brush = chain(...foxBeast.frame.tail.map((point, i) => [...point, [0.04, 0.125, 0.135, 0.03][i]]));
  const limbs = [...legs(foxBeast, [0.052, 0.034, 0.024], [0.072, 0.038, 0.023]), ...paws(foxBeast, 0.55)];
  const body = mirrored(form(trunk, grow(0.03, skull), grow(0.03, brush), ...limbs.map((leg) => grow(0.025, leg))));
  // Six rings of fur climb the tail from share 0.25 to 0.825. Each points along the tail just
  // ahead of it, taken between two shares 0.2 apart; the last pair is 0.8 and 1, so a seventh ring
  // would ask for a point past the end. Tips alternate between 9 and 8, which keeps them from
  // lining up.
  const bushy = several(
    6,
    (i): Layer => ({
      at: along([...foxBeast.frame.tail], 0.25 + 0.115 * i),
      way: minus(along([...foxBeast.frame.tail], 0.5 + 0.1 * i), along([...foxBeast.frame.tail], 0.3 + 0.1 * i)),
      turn: [-Math.PI, Math.PI],
      tips: 9 - (i % 2),
      reach: 0.24,
      lift: 0.045,
      fall: 0,
    }),
  );
  const cheeks = several(3, (i) =>
    blade([0.06, 0.64 - i * 0.02, 0.47], [0.18 - i * 0.02, 0.64 - i * 0.05, 0.38], 0.032, [0.4, 0, 1]),
  );
  // Two patches are joined by the max: the tail's end behind z -0.8, and the throat. The throat
  // needs skin that faces down, ahead of z 0.2, and the test on y keeps the white off the
  // forelegs.
  const white: Brush = ({ y, z, normal }) =>
    Math.max(
      smoothstep(-0.8, -0.9, z),
      smoothstep(0.2, 0.3, z) * smoothstep(0.1, -0.35, normal[1]) * smoothstep(0.3, 0.38, y),
    );
  // A flank stands at 0.45, a paw below 0.18 falls to 0, and the white adds 0.6. The tail's ruffs
  // use the same function, so fur and skin change colour at the same place.
  const tone: Brush = (spot) => 0.45 - 0.1 * spot.normal[1] + 0.6 * white(spot) - 0.45 * smoothstep(0.3, 0.18, spot.y);
  const parts = [
    solid('fur', fleshBones(foxBeast), 2300, body, {
      cell: 0.009,
      softness: 0.022,
      tone,
      importance: (_x, _y, z) => (z > 0.4 ? 3 : 1),
    }),
    shaped('fur', ['tail_1', 'tail_2', 'tail_3'], () => ruffs(brush, bushy), {
      tone,
      shade: furShade,
    }),
    plumage('fur', 'head', cheeks, [0.85, 1]),
    shaped(
      'fur',
      'ear.l',
      () => strands([blade([0.05, 0.69, 0.41], [0.12, 0.9, 0.39], 0.052, [-0.3, 0, -1], 0.012, 4)], HAIR),
      { pair: true, tone: ({ along }) => 0.6 - 0.6 * along },
    ),
    solid('fur', 'jaw', 60, limb([0, 0.598, 0.46], [0, 0.592, 0.61], 0.028, 0.012), {
      cell: 0.005,
      loose: true,
      // Full white, to carry on the throat's patch across the loose jaw.
      tone: () => 1,
    }),
    ...on('dark', 'head', bead([0, 0.622, 0.655], 0.017, 6)),
    ...beastEyes(body, { at: [0.05, 0.678, 0.505], yaw: 36, size: 0.025, slant: 0.45 }),
  ];
  return quadruped(foxBeast, parts, { fur: coat(0x1c1430, 0x443468, 0x806cac, 0xfff6e8) });
}

/** So deep in its winter coat that it seems to have no neck. */
function snowdriftWolf(): Figure {
  // A thicker shell over the wolf's own trunk, swollen at the neck and belly. The skin made from
  // it is cut at z 0.58, so that the head comes out of the coat and is not buried in it.
  const pelt = mirrored(
    melt(
      0.1,
      thicker(wolfTrunk, 0.035),
      ball([0, 0.81, 0.32], [0.26, 0.29, 0.24]),
      ball([0, 0.73, -0.15], [0.165, 0.2, 0.34]),
    ),
  );
  // Eight rings run from the neck at z 0.52 back to -0.39. The first four are the ruff, with a
  // reach of 0.33 down to 0.3 and more shag; from the fifth it drops to 0.23 and the fur lies
  // closer.
  const drifts = several(
    8,
    (i): Layer => ({
      at: [0, 0.8, 0.52 - 0.13 * i],
      turn: [-Math.PI, Math.PI],
      tips: 17 - i,
      reach: (i < 4 ? 0.33 : 0.27) - 0.01 * i,
      lift: i < 4 ? 0.035 : 0.03,
      shag: i < 4 ? 0.13 : 0.06,
      fall: 0.7,
    }),
  );
  // Bones with an underscore in their name, as tail_1 has, are dropped, so the heavy coat does not
  // follow them when they swing.
  const bones = trunkBones(wolf).filter((name) => !name.includes('_'));
  const parts = [
    ...wolfParts(),
    solid(
      'fur',
      bones,
      400,
      form(
        pelt,
        keep(0.05, (_x, _y, z) => z - 0.58),
      ),
      { cell: 0.022, softness: 0.045, tone: () => 0.45 },
    ),
    shaped('fur', bones, () => ruffs(pelt, drifts), {
      softness: 0.045,
      // Dark along the back; rime hangs where the ruff ends and at the belly.
      tone: ({ along, root: [, y, z] }) =>
        0.34 +
        0.26 * smoothstep(0.98, 0.6, y) +
        along * (0.06 + 0.4 * bump(z, 0.15, 0.1) + 0.3 * smoothstep(0.75, 0.6, y)),
      // Lifted a little, as so many layers over one another would otherwise look too dark.
      shade: (spot) => furShade(spot) + 0.08,
    }),
  ];
  // As blue as slate under the snow, which would swallow a paler one.
  return swollen(
    quadruped(wolf, parts, { fur: coat(0x101828, 0x24324c, 0x4a6080, 0xb8c8dc), eye: dye(0x58c8f8) }),
    /^tail/,
    'tail_1',
    1.15,
  );
}

/** Starved to the ribs, with a ruff that has frozen into spears. */
function terraceHowler(): Figure {
  const ruff = several(14, (i) => {
    // Two rows of seven spears: the second starts 0.16 further back and at 0.26 instead of 0.08,
    // which is half a step of 0.36, so its spears fill the gaps of the first.
    const [angle, back] = [(i % 7) * 0.36 + (i > 6 ? 0.26 : 0.08), i > 6 ? 0.16 : 0];
    const [root, out] = [
      [0, 0.87, 0.5 - back],
      [sin(angle), cos(angle), -0.55 - back],
    ];
    // Spears begin a tenth of the way out and shorten as they go down the side: before stray, the
    // uppermost ends at 0.49 of its way and the lowest at about 0.33.
    return crystal(plus(root, times(out, 0.1)), plus(root, times(out, 0.5 - angle * 0.07 + 0.05 * stray(i))), 0.04);
  });
  const howler = quadruped(wolf, [...wolfParts(), ...onBoth('ice', ['chest', 'neck'], ...ruff)], {
    fur: coat(0x2c3040, 0x4c566c, 0x8490a4, 0xc8d4e0),
    ice: coat(0x58a8e0, 0xa8e0f8, 0xf0fcff),
    eye: glow(0x8ce8ff),
  });
  return reshaped(howler, ({ place: [x, y, z] }) => {
    // The waist is pinched behind the ribs, around z -0.06. Below y 0.42 the pinch is zero, so
    // legs passing through that stretch keep their thickness.
    const pinch = 0.55 * bump(z, -0.06, 0.16) * smoothstep(0.42, 0.56, y);
    // At the full 0.55 a point at x 0.1 and y 0.6 goes to x 0.045 and y 0.776: the sides close in
    // and the belly is drawn up toward the spine.
    return [x * (1 - pinch), lerp(y, 0.92, pinch), z];
  });
}

/** Hairless, with a smooth dome where eyes should be, and the rift's light in every crack. */
export function voidStalker(): Figure {
  // Two limbs that meet at z 0.74 make a long skull that tapers to the snout. No eyes are added
  // later, so this surface stays unbroken but for the rift's crack.
  const dome = melt(
    0.06,
    limb([0, 1.05, 0.46], [0, 0.98, 0.74], 0.085, 0.105),
    limb([0, 0.97, 0.74], [0, 0.94, 0.93], 0.09, 0.045),
  );
  const whip = chain([0, 0.8, -0.55, 0.05], [0, 0.69, -0.78, 0.035], [0, 0.62, -1.02, 0.026], [0, 0.8, -1.26, 0.014]);
  const limbs = [...legs(wolf, [0.07, 0.045, 0.03], [0.1, 0.05, 0.03]), ...paws(wolf, 0.9)];
  const body = mirrored(
    form(narrowed(wolfTrunk, 0.85), grow(0.03, dome), grow(0.04, whip), ...limbs.map((leg) => grow(0.03, leg))),
  );
  // Walks down the flank in steps of 0.4, finding the skin each time; every other point is 0.06
  // further forward, which gives the zigzag. The radius shrinks by 0.002 a step from 0.017, so
  // more than nine steps would make it negative.
  const crack = (z: number, y: number, steps: number) =>
    tube(
      several(steps, (i) => [
        ...onSkin(body, [0, y, z + (i % 2) * 0.06], [sin(0.1 + i * 0.4), cos(0.1 + i * 0.4), 0]).at,
        0.017 - i * 0.002,
      ]),
      4,
      steps - 1,
    );
  // Five pairs along the back, each leaning outward and 0.24 to the rear. They get shorter toward
  // the hips, from a rise of 0.4 to 0.18.
  const spines = several(5, (i) =>
    crystal([0.03, 0.96 - i * 0.035, 0.3 - i * 0.17], [0.13, 1.36 - i * 0.09, 0.06 - i * 0.17], 0.035),
  );
  const flesh = fleshBones(wolf);
  const parts = [
    solid('hide', flesh, 2200, body, { cell: 0.011, softness: 0.026, tone: ({ normal }) => 0.35 + 0.4 * normal[1] }),
    ...onBoth('rift', flesh, ...[0.3, 0.12, -0.1, -0.42].map((z) => crack(z, 0.76, 6)), crack(0.66, 0.98, 4)),
    ...onBoth('hide', ['hips', 'spine', 'chest'], ...spines),
    ...on('rift', 'tail_3', crystal([0, 0.76, -1.22], [0, 1, -1.36], 0.04)),
    solid('hide', 'jaw', 90, limb([0, 0.865, 0.66], [0, 0.865, 0.91], 0.055, 0.028), { loose: true }),
    ...onBoth(
      'bone',
      'head',
      ...several(5, (i) =>
        spike([0.035 + i * 0.011, 0.92, 0.93 - i * 0.045], [0.036 + i * 0.011, 0.83, 0.94 - i * 0.045], 0.013),
      ),
    ),
    claws(wolf, 1),
  ];
  return quadruped(wolf, parts, { hide: coat(0x282038, 0x483c64, 0x7c70a0), rift: glow(0xc060ff) });
}

/**
 * The keys are the names that the rows carry, and the functions are passed uncalled.
 */
export const rows = figureRows(
  {
    fox,
    snowdrift_wolf: snowdriftWolf,
    terrace_howler: terraceHowler,
    void_stalker: voidStalker,
    velociraptor: wildRaptor,
  },
  2,
);

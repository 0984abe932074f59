// A skeleton on the human rig.
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, form, grow, limb, mirrored } from '../kit/field';
import { bead, brick, joinShapes, placed, tube } from '../kit/grids';
import { between, plus, several, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { rod } from '../kit/sketch';
import { onHead } from '../people/head';
import { humanRig } from '../people/rig';

/**
 * Bones run between the joints of the human rig, so they follow it if its proportions change. The
 * skull, ribs, pelvis and toes have fixed numbers and don't.
 */
const { place } = humanRig;
const pair = { pair: true };

/** A shaft with a knob at each end. One of many can do with 5 `pieces`. */
export const longBone =
  (from: Vec, to: Vec, radius: number, pieces = 7) =>
  () =>
    tube(
      [
        [0, 0.9],
        [0.07, 1.7],
        [0.22, 1],
        [0.78, 0.9],
        [0.93, 1.6],
        [1, 0.9],
      ].map(([t, swell]) => [...between(from, to, t), radius * swell]),
      6,
      pieces,
    );
/**
 * Bound to its first joint alone, so the bone stays stiff while the next joint bends. `aside`
 * shifts both ends along z: two calls with 0.014 and -0.014 make the twin bones of a forearm.
 */
const boneTo = (joint: string, next: string, radius: number, aside = 0) =>
  shaped('bone', joint, longBone(plus(place[joint], [0, 0, aside]), plus(place[next], [0, 0, aside]), radius), pair);

/**
 * Half a hoop, from the spine round the side to the breastbone; the pair makes it whole.
 */
function rib(i: number) {
  // `i` must be 0 to 4, as there are five widths. The ribs go down from 1.385 to 1.165, the third
  // being the widest, and the last two end 0.055 from the middle, short of the breastbone.
  const [y, width] = [1.385 - i * 0.055, [0.105, 0.14, 0.15, 0.14, 0.118][i]];
  return tube(
    [
      [0.01, y, -0.07, 0.012],
      [width * 0.8, y, -0.065, 0.014],
      [width, y - 0.02, 0.01, 0.015],
      [width * 0.7, y - 0.04, 0.085, 0.014],
      [i > 2 ? 0.055 : 0.008, y - 0.03, 0.105, 0.011],
    ],
    5,
    6,
  );
}

function skull(): Part[] {
  const cranium = mirrored(
    form(
      ball([0, 1.69, -0.005], [0.098, 0.094, 0.114]),
      grow(0.03, block([0, 1.605, 0.062], [0.042, 0.032, 0.042], 0.02)),
      grow(0.015, limb([0.04, 1.622, 0.085], [0.082, 1.63, 0.03], 0.016)), // cheekbone
      grow(0.015, limb([0.008, 1.682, 0.102], [0.07, 1.7, 0.076], 0.013)), // a scowl
      carve(0.008, ball([0.044, 1.657, 0.1], [0.029, 0.025, 0.04])),
      carve(0.004, limb([0, 1.634, 0.112], [0.008, 1.61, 0.106], 0.006, 0.011)),
    ),
  );
  // Seven teeth on an arc: the middle one stands at z 0.099, the outermost, 0.04 to the side, at
  // about 0.068. Rows 0.03 apart with teeth 0.022 high leave a slit of 0.008 between them.
  const teeth = (y: number) =>
    several(7, (i) =>
      placed(rod([0, -0.011, 0], [0, 0.011, 0], 0.007, 0.007, 4), [(i - 3) * 0.0135, y, 0.099 - (i - 3) ** 2 * 0.0034]),
    );
  // Runs from one side of the face to the other, so it must not be paired. It is bound to the head
  // and doesn't open.
  const jaw = () =>
    tube(
      [
        [0.072, 1.62, 0, 0.01],
        [0.062, 1.55, 0.015, 0.016],
        [0.032, 1.522, 0.08, 0.016],
        [-0.032, 1.522, 0.08, 0.016],
        [-0.062, 1.55, 0.015, 0.016],
        [-0.072, 1.62, 0, 0.01],
      ],
      5,
    );
  // The dark bead fills the carved socket and the glowing one sits 0.016 further forward; level
  // with it, the larger dark bead would swallow the glow.
  return onHead(
    solid('bone', 'head', 700, cranium, { cell: 0.004 }),
    shaped('bone', 'head', () => joinShapes(jaw(), ...teeth(1.572), ...teeth(1.542))),
    shaped('dark', 'head', () => bead([0.043, 1.657, 0.068], [0.03, 0.027, 0.016]), pair),
    shaped('hex', 'head', () => bead([0.042, 1.655, 0.084], 0.011, 6), pair),
  );
}

/** Under a robe the ribs are left out: they would show through it. */
export function skeletonParts(robed = false): Part[] {
  // Twelve beads from 0.99 to 1.54 high. From the tenth on, at 1.44, they move 0.025 forward to
  // carry the neck under the skull.
  const vertebra = (i: number) => bead([0, 0.99 + i * 0.05, -0.05 + (i > 8 ? 0.025 : 0)], [0.032, 0.024, 0.03], 6);
  const pelvis = mirrored(
    form(
      limb([0.02, 0.93, -0.03], [0.105, 0.985, -0.005], 0.042, 0.052),
      grow(0.02, limb([0.095, 0.92, 0], [0.015, 0.875, 0.045], 0.03, 0.018)),
      carve(0.02, ball([0.05, 1.02, 0.05], 0.075)),
    ),
  );
  // `i` less 1.5 centres four digits on the joint. They fan out: the outer ones go from 0.033 to
  // 0.042 off the middle.
  const digit = (i: number, from: Vec, to: Vec) =>
    tube(
      [
        [...plus(from, [0, 0, (i - 1.5) * 0.022]), 0.012],
        [...plus(to, [0, 0, (i - 1.5) * 0.028]), 0.01],
      ],
      4,
    );
  // Each row of finger bones has its own joint, so the hand can curl. The last row ends at a fixed
  // point, as its joint is the last one used here.
  const digits = (joint: string, from: Vec, to: Vec) =>
    shaped('bone', joint, () => joinShapes(...several(4, (i) => digit(i, from, to))), pair);
  // `u` of -1, 0 and 1 spreads the tips to x 0.086, 0.122 and 0.158, while all three start from
  // one spot at the ankle.
  const toe = (u: number) =>
    tube(
      [
        [0.115, 0.07, -0.02, 0.026],
        [0.118 + u * 0.024, 0.035, 0.08, 0.018],
        [0.122 + u * 0.036, 0.014, 0.18, 0.012],
      ],
      5,
      3,
    );
  // Breastbone, pelvis and the dark filling go with the ribs when robed. The filling is slimmer
  // than the ribs, so they stand clear of it, and it blocks the view through the chest.
  const cage = [
    shaped('bone', 'chest', () => joinShapes(...several(5, rib)), pair),
    shaped('bone', 'chest', () => brick([0, 1.315, 0.106], [0.018, 0.075, 0.01])),
    solid('dark', 'chest', 80, ball([0, 1.28, 0], [0.085, 0.11, 0.055])),
    solid('bone', 'hips', 260, pelvis),
  ];
  return [
    ...skull(),
    shaped('bone', ['hips', 'spine', 'chest', 'neck'], () => joinShapes(...several(12, vertebra))),
    ...(robed ? [] : cage),
    shaped(
      'bone',
      'clavicle.l',
      () =>
        joinShapes(
          tube(
            [
              [0.015, 1.41, 0.07, 0.013],
              [0.11, 1.43, 0.03, 0.014],
              [0.19, 1.42, 0, 0.018],
            ],
            5,
          ),
          bead(place['upperarm.l'], 0.042),
        ),
      pair,
    ),
    boneTo('upperarm.l', 'forearm.l', 0.021),
    boneTo('forearm.l', 'hand.l', 0.013, 0.014),
    boneTo('forearm.l', 'hand.l', 0.013, -0.014),
    digits('hand.l', place['hand.l'], place['fingers.l']),
    digits('fingers.l', place['fingers.l'], place['fingertips.l']),
    digits('fingertips.l', place['fingertips.l'], [0.425, 0.73, 0]),
    boneTo('thigh.l', 'shin.l', 0.027),
    boneTo('shin.l', 'foot.l', 0.023),
    shaped(
      'bone',
      ['foot.l', 'toes.l'],
      () => joinShapes(bead([0.115, 0.036, -0.04], 0.036), toe(-1), toe(0), toe(1)),
      pair,
    ),
  ];
}

/**
 * `bone` and `hex` are swatch names used by the parts above and must keep matching them. `dark`,
 * which the skull and chest need too, has to come with the rest of the palette.
 */
export const skeletonColors = {
  bone: dye(0xe4dcc4),
  hex: glow(0x7ae0d0),
  cloth: 0x5c5068,
  steel: { colors: [0x8e8078], dark: 0.4 },
  wood: 0x7a6248,
};

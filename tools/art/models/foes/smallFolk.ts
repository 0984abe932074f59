// The little people of the far lands: sprites, gnomes, ruffians, and what has grown out of the Hollow's floor.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { coat } from '../creatures/beastFigure';
import { hunched, type Monster, monster, naked, torso } from '../creatures/biped';
import { blade, evenWay, plumage } from '../creatures/hide';
import { beastEyes, onSkin } from '../creatures/quadruped';
import { crystal } from '../creatures/stones';
import { type Figure, type Part, shaped, solid } from '../kit/body';
import { ball, carve, form, limb, melt, mirrored } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, lathe, placed, tube } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { along, plus, REST, several, stray, times, turn } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, band, cord, horn, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { CHOP, STAB } from '../people/acts';
import type { Build } from '../people/build';
import { bareChest, belt, cuts, fringe, mantle, scarf, skirt, tunic } from '../people/garments';
import { faceCloth } from '../people/hats';
import { atop, kerchief } from '../people/headwear';
import { boathook, shears, souwester } from '../people/lands/belongings';
import { bareArms, boots, bracers, hands, sleeves, trousers } from '../people/limbs';
import { held, type Person, partsOf, skinTones } from '../people/person';
import { humanRig } from '../people/rig';
import { apron, legsAndBoots, WHITE } from '../people/workClothes';
import { armoury } from '../weapons/armoury';
import { talons } from './trappings';

const { cos, sin } = Math;
const { place } = humanRig;
const SMALL = { legs: 0.6, trunk: 0.82, arms: 0.9, head: 1.6, hands: 1.15 };

/** Two bright eyes on a head whose front is `ahead` metres from its middle. */
const brightEyes = (ahead: number, y = 1.64) => [
  ...onBoth('dark', 'head', placed(bead([0, 0, 0], [0.034, 0.026, 0.014]), [0.043, y, ahead - 0.012], turn(0, 22, 20))),
  ...onBoth('hex', 'head', bead([0.044, y, ahead - 0.002], [0.016, 0.016, 0.008], 6)),
];

/** A doll of sticks: each bone a knotted twig, hands and feet of splayed ends. */
function stickFigure(radius: number): Part[] {
  const twig = (joint: string, next: string, size = radius) =>
    onBoth('twig', joint, rod(place[joint], place[next], size, size * 0.75), bead(place[next], size * 1.25, 5));
  return [
    ...twig('clavicle.l', 'upperarm.l'),
    ...twig('upperarm.l', 'forearm.l'),
    ...twig('forearm.l', 'hand.l'),
    ...twig('thigh.l', 'shin.l', radius * 1.3),
    ...twig('shin.l', 'foot.l', radius * 1.3),
    ...onBoth(
      'twig',
      'hand.l',
      ...several(3, (i) => horn(0.016, place['hand.l'], [0.47, 0.83, (i - 1) * 0.04], [0.44, 0.72, (i - 1) * 0.06])),
    ),
    ...onBoth(
      'twig',
      'foot.l',
      ...several(3, (i) =>
        horn(0.024, place['foot.l'], [0.115 + (i - 1) * 0.04, 0.025, 0.07], [0.115 + (i - 1) * 0.08, 0.005, 0.19]),
      ),
    ),
    ...on(
      'stalk',
      ['hips', 'spine', 'chest'],
      around(8, cord(0.03, [0, 0.86, 0.09], [0.02, 1.05, 0.045], [0.03, 1.32, 0.085], [0, 1.52, 0.02])),
    ),
    ...on('twig', 'spine', band([0, 1.05, 0], 0.078, 0.025, 0.014)),
  ];
}

const sprite = (radius: number, colors: Monster['colors'], parts: Part[][], build: Build = {}) =>
  monster({
    colors,
    build: { ...SMALL, ...build },
    bearing: hunched(14, 10),
    attack: STAB,
    parts: [stickFigure(radius), ...parts],
  });

/** A sheaf of reeds, each tipped with rime. */
function reedSprite(): Figure {
  const tips = several(7, (i) => [(i - 3) * 0.055, 2.02 - 0.018 * (i - 3) ** 2, -0.04 + 0.05 * stray(i)]);
  return sprite(
    0.022,
    { twig: 0x30241e, stalk: 0x54402c, reed: 0x3c2420, frost: 0x58a8e0, hex: glow(0x80e8ff) },
    [
      on(
        'stalk',
        'head',
        bead([0, 1.63, 0], [0.092, 0.125, 0.092], 9),
        ...tips.map((tip) => rod([tip[0] * 0.3, 1.7, 0], tip, 0.012, 0.006, 4)),
      ),
      on('reed', 'head', ...tips.map((tip) => bead(tip, [0.02, 0.06, 0.02], 5))),
      on(
        'frost',
        'head',
        ...tips.map((tip) => spike(plus(tip, [0, 0.035, 0]), plus(tip, [0, 0.13, 0]), 0.02)),
        spike([0, 1.61, 0.08], [0, 1.58, 0.2], 0.02),
      ),
      brightEyes(0.088),
      mantle('frost', 0.9, 0.03),
      fringe('stalk', 0.4, 0.03),
      held([
        ...made('twig', rod([0, -0.4, 0], [0, 0.5, 0], 0.014)),
        ...made('frost', crystal([0, 0.45, 0], [0, 0.85, 0], 0.04)),
      ]),
    ],
    { legs: 0.72 },
  );
}

const harvestSprite = () =>
  sprite(
    0.032,
    { twig: 0x3c2c2c, stalk: 0x30545a, gourd: 0xf6ecd4, leaf: 0x2c6448, hex: glow(0xffe070) },
    [
      on('gourd', 'head', around(8, bead([0, 0, 0.075], [0.07, 0.115, 0.078], 8), [0, 1.64, 0])),
      on('leaf', 'head', horn(0.026, [0, 1.72, 0], [0.01, 1.82, 0], [0.07, 1.86, 0.01], [0.1, 1.82, 0.02])),
      brightEyes(0.152, 1.66),
      on(
        'dark',
        'head',
        tube(
          several(7, (i) => [
            (i - 3) * 0.026,
            1.585 + (i % 2) * 0.018 + 0.002 * (i - 3) ** 2,
            0.146 - 0.002 * (i - 3) ** 2,
            0.009,
          ]),
          4,
          6,
        ),
      ),
      mantle('stalk', 1.2, 0.035),
      fringe('stalk', 0.45, 0.05),
      bracers('stalk', 0.03),
      held([
        ...made('twig', rod([0, -0.08, 0], [0, 0.14, 0], 0.018)),
        ...made(
          'steel',
          placed(
            horn(0.05, [0, 0.12, 0], [0, 0.34, -0.07], [0, 0.5, 0.06], [0, 0.44, 0.28]),
            [0, 0, 0],
            REST,
            [0.25, 1, 1],
          ),
        ),
      ]),
    ],
    { waist: 1.3 },
  );

/** Its withies rise from its crown and weep to its knees. */
function willowSprite(): Figure {
  const withies = several(9, (i) => {
    const at = (far: number, y: number) => [far * sin(0.85 + i * 0.572), y, far * cos(0.85 + i * 0.572)];
    return [at(0.03, 1.72), at(0.12, 1.88), at(0.25, 1.78), at(0.29, 1.36 + 0.06 * stray(i))];
  });
  const leaves = withies.flatMap((path, n) =>
    several(6, (i) => {
      const root = along(path, 0.4 + i * 0.12);
      return blade(
        root,
        plus(root, [0.04 * stray(i + n), -0.15, 0.04 * stray(i - n)]),
        0.026,
        root.with(1, 0),
        0.01,
        2,
      );
    }),
  );
  return sprite(
    0.024,
    { twig: 0x3a2824, stalk: 0x5c4030, leaf: coat(0x18383c, 0x2c5c5c, 0x70a890), hex: glow(0xc8ff80) },
    [
      on(
        'stalk',
        'head',
        bead([0, 1.63, 0], [0.098, 0.115, 0.098], 9),
        horn(0.018, [0, 1.61, 0.08], [0, 1.61, 0.15], [0, 1.65, 0.2]),
      ),
      on('twig', 'head', ...withies.map((path) => horn(0.012, ...path))),
      [shaped('leaf', 'head', () => strands(leaves, FUR), { tone: ({ along }) => along, shade: () => 0.7 })],
      brightEyes(0.094),
      fringe('leaf', 0.28, 0.04),
      held(made('twig', horn(0.02, [0, -0.08, 0], [0, 0.4, 0], [0, 0.72, 0.16]))),
    ],
  );
}

const littlePerson = (person: Person, attack = CHOP) =>
  monster({
    parts: [partsOf(person)],
    skin: person.skin,
    colors: { hair: person.hair[1], ...person.colors },
    build: { ...SMALL, ...person.build },
    bearing: hunched(10, 8),
    attack,
  });

const hedgeGnome = () =>
  littlePerson(
    {
      face: { nose: 2, cheeks: 1.3, brows: 'heavy', worry: -1, ears: 'long' },
      skin: skinTones.fair,
      hair: ['bald_top', WHITE],
      beard: 'full',
      colors: { cloth: 0x4868a8, cape: 0xd03830, trousers: 0x5a4838 },
      build: { legs: 0.48, waist: 1.45, chest: 1.2, belly: 0.08, feet: 1.2 },
      wears: (t) => [
        atop('cape', horn(0.125, [0, 1.72, -0.01], [0, 1.86, -0.03], [0, 2, -0.08], [0, 2.06, -0.18])),
        tunic(t),
        apron(t, 'linen', 0.9),
        sleeves('rolled', 'cloth'),
        hands('leather'),
        legsAndBoots(),
        held(shears(), 'r', { size: 1.5 }),
      ],
    },
    STAB,
  );

const downsBandit = () =>
  littlePerson({
    face: { eyes: 'narrow', brows: 'heavy', worry: -1, ears: 'long' },
    skin: skinTones.tan,
    hair: ['crop', 0x6a3820],
    colors: { cloth: 0x6a5440, cape: 0xc83830, trousers: 0x484038 },
    build: { chest: 1.15 },
    wears: (t) => [
      kerchief('cape'),
      faceCloth('cape'),
      scarf('cape'),
      [plumage('cape', 'cloak_1', [blade([0.04, 1.46, -0.12], [0.2, 1.42, -0.62], 0.065, [1, 0.4, 0], 0.05, 4)])],
      tunic(t),
      mantle('fur', 0.9),
      skirt(cuts.rags, 'cloth', null),
      belt(),
      sleeves('rolled', 'cloth'),
      hands(),
      legsAndBoots(),
      held(armoury.dagger_b(), 'r', { size: 1.3, paint: { gold: 'steel', copper: 'steel' } }),
    ],
  });

const wreckThief = () =>
  littlePerson({
    face: { nose: 1.7, eyes: 'narrow', smirk: 1, grin: 0.6, ears: 'long' },
    skin: skinTones.warm,
    hair: ['crop', 0x2e2624],
    colors: { cloth: 0x28405c, cape: 0xf0b830, trousers: 0x2c3038 },
    wears: (t) => [
      souwester('cloth'),
      scarf('cape'),
      tunic(t),
      skirt(cuts.knee, 'cloth', null),
      belt(),
      sleeves('long', 'cloth'),
      hands(),
      legsAndBoots(0.42),
      on(
        'linen',
        'chest',
        bead([0, 1.32, -0.36], [0.26, 0.32, 0.25], 9),
        rod([0, 1.58, -0.3], [0, 1.74, -0.34], 0.04, 0.1),
      ),
      held(boathook(), 'r', { size: 0.6 }),
    ],
  });

/** A toadstool that has pulled up its foot. */
function mushroomPixie(): Figure {
  const cap = [
    [0.06, 0],
    [0.3, -0.04],
    [0.31, 0],
    [0.23, 0.11],
    [0.1, 0.18],
    [0.001, 0.19],
  ];
  const spots = several(11, (i) => {
    const [radius, y] = along(cap.slice(2), 0.12 + 0.07 * i);
    return bead([radius * 0.94 * sin(i * 2.4), 1.74 + y, radius * 0.94 * cos(i * 2.4)], [0.04, 0.022, 0.04], 6);
  });
  return monster({
    colors: { skin: 0xf4e8d8, cap: coat(0x8838a0, 0xd058b0, 0xf890c0), hex: glow(0xc0fff0), blush: 0xf8a0a8 },
    build: { ...SMALL, legs: 0.42, trunk: 0.6, arms: 0.7, head: 1.9, waist: 1.25 },
    bearing: hunched(0, 18),
    parts: [
      on('skin', 'head', bead([0, 1.62, 0], [0.125, 0.14, 0.115], 12)),
      on('cap', 'head', placed(lathe(cap, 16), [0, 1.74, 0])),
      on('hex', 'head', ...spots),
      onBoth('dark', 'head', bead([0.046, 1.62, 0.104], [0.016, 0.026, 0.01], 6)),
      onBoth('blush', 'head', bead([0.078, 1.58, 0.082], [0.02, 0.012, 0.01], 5)),
      on('dark', 'head', cord(0.005, [-0.022, 1.572, 0.106], [0, 1.56, 0.105], [0.022, 1.572, 0.106])),
      bareChest(torso),
      mantle('white', 0.8, 0.06),
      fringe('cap', 0.34, 0.07),
      bareArms(),
      hands(),
      trousers('skin'),
      boots('skin', 0.35, 0.05),
    ],
  });
}

/** A fat sack of spores on two feet, with a vent on top and a mouth across the middle. */
function sporeSack(colors: Monster['colors'], slant: number, more: Part[][]): Figure {
  const sack = mirrored(
    form(
      melt(
        0.16,
        ball([0, 1.08, 0.02], [0.36, 0.34, 0.34]),
        ball([0, 1.42, 0], 0.2),
        limb([0, 1.5, 0], [0, 1.72, -0.03], 0.08, 0.1),
      ),
      carve(0.02, ball([0, 1.81, -0.03], [0.07, 0.11, 0.07])),
    ),
  );
  const lip = several(5, (i) => onSkin(sack, [0, 1.16 - slant * 0.02 * (i - 2) ** 2, 0], [(i - 2) * 0.26, 0, 1]).at);
  const face = beastEyes(sack, { at: [0.1, 1.35, 0.24], yaw: 20, size: 0.07, round: 0.85, slant, pupil: [0.34, 0.42] });
  return monster({
    colors,
    build: { legs: 0.42, arms: 0.95, legGirth: 1.3, feet: 1.45, hands: 1.2 },
    bearing: { ...hunched(0, 26), footL: [0.07], footR: [0.07] },
    parts: [
      [
        solid('skin', ['hips', 'spine', 'chest'], 900, sack, {
          cell: 0.016,
          softness: 0.08,
          tone: ({ y, normal }) => 0.4 + 0.4 * normal[2] - 0.7 * smoothstep(1.4, 1.8, y),
        }),
      ],
      face.map((part) => ({ ...part, bind: 'chest' })),
      on('dark', ['spine', 'chest'], cord(0.018, ...lip)),
      on(
        'hex',
        'chest',
        ...several(5, (i) => bead([0.1 * stray(i), 1.82 + i * 0.035, 0.08 * stray(i + 5) - 0.03], 0.04 - i * 0.005, 5)),
      ),
      ...naked(),
      ...more,
    ],
  });
}

const sporeling = () =>
  sporeSack({ skin: coat(0xa86838, 0xd8b078, 0xfcecc8), eye: 0xfff8e8, hex: glow(0xf8f090), cap: 0xe06048 }, -0.25, [
    on(
      'cap',
      'chest',
      ...several(3, (i) =>
        vessel(
          [0.24 - i * 0.2, 1.42 - 0.04 * i, -0.12 - 0.07 * (i % 2)],
          [0.02, -0.1],
          [0.025, 0.08],
          [0.12, 0.07],
          [0.07, 0.14],
          [0.001, 0.16],
        ),
      ),
    ),
  ]);

const corruptedSporeling = () =>
  sporeSack({ skin: coat(0x342448, 0x6a4c88, 0xa088b0), eye: glow(0xc8f050), hex: glow(0xc8f050) }, 0.5, [
    on(
      'dark',
      ['spine', 'chest'],
      ...several(22, (i) => evenWay(i, 32))
        .filter(([, , z]) => z < 0.45)
        .map((way) => spike(plus([0, 1.16, 0], times(way, 0.28)), plus([0, 1.16, 0], times(way, 0.62)), 0.055)),
    ),
    talons('dark', 0.12),
  ]);

export const rows = figureRows(
  {
    reed_sprite: reedSprite,
    harvest_sprite: harvestSprite,
    willow_sprite: willowSprite,
    hedge_gnome: hedgeGnome,
    downs_bandit: downsBandit,
    wreck_thief: wreckThief,
    mushroom_pixie: mushroomPixie,
    glub: sporeling,
    corrupted_sporeling: corruptedSporeling,
  },
  2,
);

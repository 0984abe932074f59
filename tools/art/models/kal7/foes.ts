// Creatures that only the campaign of KAL7 has: imps with thorns, three tribes of goblins, and what crawls in the desert.

import { bear, bearParts, bearTrunk } from '../creatures/bear';
import { coat, quadruped } from '../creatures/beastFigure';
import { trunkBones } from '../creatures/beastParts';
import { hunched, monster } from '../creatures/biped';
import { blade, plumage } from '../creatures/hide';
import { type FurRow, furRows } from '../creatures/quadruped';
import { spiderOf } from '../creatures/spiderRig';
import { crystal } from '../creatures/stones';
import { widow } from '../creatures/widows';
import { fiend, horned } from '../depths/fiends';
import { tongueOfFire } from '../foes/trappings';
import type { Figure, Part } from '../kit/body';
import type { Field } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead, lathe, placed } from '../kit/grids';
import { several, turn, type Vec } from '../kit/maths';
import { dye, glow, type Swatch } from '../kit/paint';
import { cord, horn, made, on, onBoth, rod, spike } from '../kit/sketch';
import { CHOP, STAB } from '../people/acts';
import { bareChest, belt, cuts, fringe, mantle, skirt, strap } from '../people/garments';
import { atop } from '../people/headwear';
import { bareArms, bracers, hands, shinWraps } from '../people/limbs';
import { held, type Person, partsOf } from '../people/person';
import { legsAndBoots } from '../people/workClothes';
import { armoury } from '../weapons/armoury';
import { dressedIn } from './coats';

const { cos, sin } = Math;

/** Born of a hedge, and as red as its hips: whoever strikes it hurts himself. */
const thornImp = (): Figure =>
  fiend({
    colors: {
      skin: coat(0x481428, 0xa82c40, 0xe06850, 0xf8d0a0),
      horn: 0x3c5420,
      hex: glow(0xffd040),
      thorn: dye(0x4c7028),
    },
    build: {
      legs: 0.58,
      trunk: 0.74,
      arms: 0.98,
      head: 1.6,
      chest: 0.95,
      waist: 1.05,
      armGirth: 0.8,
      legGirth: 0.9,
      hands: 1.3,
    },
    parts: [
      horned(0.042, [0.05, 1.75, 0.02], [0.13, 1.85, 0], [0.12, 1.98, 0.05]),
      on(
        'thorn',
        ['spine', 'chest'],
        ...several(13, (i) => {
          const [x, y] = [0.1 * sin(i * 2.4), 1.44 - i * 0.028];
          return spike([x, y, -0.1], [x * 2.4, y + 0.05, -0.3 - 0.05 * (i % 3)], 0.03);
        }),
      ),
      onBoth(
        'thorn',
        'upperarm.l',
        spike([0.24, 1.4, -0.02], [0.36, 1.54, -0.06], 0.03),
        spike([0.3, 1.3, -0.03], [0.42, 1.4, -0.1], 0.024),
      ),
      onBoth('thorn', 'forearm.l', spike([0.38, 1.08, -0.03], [0.5, 1.06, -0.14], 0.026)),
    ],
  });

/** Long dead, and never full. */
const ghoul = (skin: Swatch, light: number): Figure =>
  fiend({
    colors: { skin, horn: 0x6c6454, hex: glow(light), cloth: 0x54483c },
    build: {
      legs: 0.94,
      trunk: 0.92,
      arms: 1.22,
      armGirth: 0.95,
      legGirth: 0.85,
      chest: 1.05,
      waist: 0.72,
      head: 1.15,
    },
    parts: [
      on(
        'horn',
        ['spine', 'chest'],
        ...several(7, (i) => spike([0, 1.46 - i * 0.055, -0.1], [0, 1.5 - i * 0.05, -0.21 + 0.008 * i], 0.026)),
      ),
      onBoth(
        'horn',
        'hand.l',
        ...several(3, (i) => spike([0.46, 0.8, (i - 1) * 0.03], [0.47, 0.62, 0.05 + (i - 1) * 0.05], 0.016)),
      ),
      skirt({ ...cuts.rags, torn: 0.6 }, 'cloth', null),
    ],
  });

interface Tribe {
  skin: number;
  cloth: number;
  trim: number;
  wears?(torso: Field): Part[][];
  weapon: Part[];
  attack?: typeof CHOP;
  colors?: Person['colors'];
}

/** Small, big-eared and grinning; the tribe shows in what it has made its armour of, and in a skin unlike its land. */
function goblin({ skin, cloth, trim, wears = () => [], weapon, attack = CHOP, colors }: Tribe): Figure {
  const person: Person = {
    face: {
      nose: 2.1,
      jaw: 1.2,
      cheeks: 1.25,
      eyes: 'narrow',
      brows: 'heavy',
      worry: -1,
      ears: 'long',
      grin: 0.8,
      smirk: 0.6,
    },
    skin,
    eyes: 0xf0c030,
    hair: ['bald', 0x2c2824],
    colors: { cloth, cape: trim, trousers: cloth, ...colors },
    build: { chest: 1.1, waist: 1.15, belly: 0.04 },
    wears: (t) => [
      bareChest(t),
      bareArms(),
      skirt(cuts.rags, 'cloth', null),
      belt(),
      hands(),
      legsAndBoots(0.3),
      onBoth(
        'skin',
        'head',
        placed(
          lathe(
            [
              [0.05, 0],
              [0.036, 0.1],
              [0.001, 0.24],
            ],
            7,
          ),
          [0.092, 1.67, -0.02],
          turn(0, 0, -72),
          1,
        ),
      ),
      ...wears(t),
      held(weapon, 'r', { size: 1.2 }),
    ],
  };
  return monster({
    parts: [partsOf(person)],
    skin,
    colors: { hair: person.hair[1], ...person.colors },
    build: { legs: 0.6, trunk: 0.82, arms: 1, head: 1.55, hands: 1.2, ...person.build },
    bearing: hunched(20, 12),
    attack,
  });
}

const bogGoblin = () =>
  goblin({
    skin: 0xc07c44,
    cloth: 0x38281c,
    trim: 0xe0d090,
    weapon: armoury.dagger_a(),
    attack: STAB,
    wears: (t) => [mantle('cape', 1, 0.03), fringe('cape', 0.3, 0.04), strap(t)],
  });

const bogSlinger = () =>
  goblin({
    skin: 0xd08c50,
    cloth: 0xc8a058,
    trim: 0xf0c850,
    weapon: [
      ...made('leather', cord(0.008, [0, -0.04, 0], [0, 0.2, 0.06], [0, 0.42, 0.02])),
      ...made('iron', bead([0, 0.46, 0.02], 0.06, 6)),
    ],
    wears: (t) => [
      atop(
        'cape',
        lathe(
          [
            [0.15, 1.72],
            [0.12, 1.8],
            [0.001, 1.86],
          ],
          9,
        ),
      ),
      on('leather', 'hips', bead([-0.16, 0.94, 0.06], [0.07, 0.09, 0.06], 7)),
      strap(t),
    ],
  });

/** Blue as basalt, and as hot beneath as the lava that it sleeps on. */
const magmaGoblin = () =>
  goblin({
    skin: 0x34447c,
    cloth: 0x1c2038,
    trim: 0x242c50,
    colors: { hex: glow(0xffa030), lip: 0x202c54, iris: glow(0xffb040) },
    weapon: armoury.axe_a(),
    wears: () => [
      atop('hex', ...several(4, (i) => tongueOfFire([0, 1.77 - i * 0.015, 0.05 - i * 0.05], 0.2 - 0.025 * i))),
      bracers('hex', 0.02),
      mantle('cape', 0.8, 0.04),
    ],
  });

const frostGoblin = () =>
  goblin({
    skin: 0x4878a8,
    cloth: 0x2c3858,
    trim: 0xe8f0f4,
    colors: { hex: glow(0xa0e8ff) },
    weapon: [
      ...made('wood', rod([0, -0.1, 0], [0, 0.24, 0], 0.016)),
      ...made('hex', crystal([0, 0.2, 0], [0, 0.62, 0], 0.05)),
    ],
    wears: () => [mantle('fur', 1.1, 0.05), shinWraps('cape'), bracers('cape', 0.03)],
  });

/** A beetle as large as a dog, with the sun on its back. */
function scarab(): Figure {
  const globe = [0, 0.5, -0.26];
  const figure = widow(
    { spider: spiderOf(0.62, 0.2), globe, radius: 0.36, stout: 1.7, eyes: 0.9, shell: [0x10484c, 0x1c8c84, 0x70d8b0] },
    () => [
      ...on(
        'silk',
        'belly',
        placed(
          lathe(
            [
              [0.001, 0.02],
              [0.15, 0.012],
              [0.17, -0.02],
            ],
            14,
          ),
          [0, 0.87, -0.26],
          turn(-6),
        ),
      ),
      ...on(
        'silk',
        'belly',
        cord(
          0.012,
          ...several(9, (i): Vec => [0, 0.5 + 0.372 * cos(i * 0.36 - 0.95), -0.26 + 0.372 * sin(i * 0.36 - 0.95)]),
        ),
      ),
      ...on('silk', 'head', horn(0.06, [0, 0.46, 0.42], [0, 0.66, 0.62], [0, 0.9, 0.62], [0, 1, 0.5])),
      ...onBoth('silk', 'head', horn(0.035, [0.06, 0.4, 0.44], [0.16, 0.4, 0.6], [0.06, 0.4, 0.72])),
    ],
  );
  return dressedIn(figure, { silk: dye(0xf0b840), mark: dye(0xe0a030), ember: glow(0xffb040) });
}

/** Its shell is the glass that lightning leaves in the dunes. */
function scorpion(): Figure {
  const tail: Vec[] = [
    [0, 0.5, -0.42],
    [0, 0.62, -0.78],
    [0, 0.95, -1],
    [0, 1.34, -0.94],
    [0, 1.6, -0.66],
  ];
  const figure = widow(
    {
      spider: spiderOf(0.78, 0.24),
      globe: [0, 0.42, -0.2],
      radius: 0.24,
      stout: 1.35,
      eyes: 0.8,
      shell: [0x2c6c80, 0x68bcc8, 0xd8f4f0],
    },
    () => [
      ...on(
        'shell',
        'belly',
        ...tail.map((at, i) => bead(at, [0.13 - 0.014 * i, 0.12 - 0.012 * i, 0.15 - 0.014 * i], 7)),
      ),
      ...on('silk', 'belly', ...tail.slice(1).map((at, i) => rod(tail[i], at, 0.05))),
      ...on('mark', 'belly', horn(0.07, [0, 1.62, -0.56], [0, 1.68, -0.34], [0, 1.5, -0.16])),
      ...onBoth(
        'shell',
        'head',
        rod([0.1, 0.38, 0.36], [0.4, 0.4, 0.56], 0.045, 0.055),
        bead([0.44, 0.4, 0.74], [0.11, 0.09, 0.17], 8),
      ),
      ...onBoth(
        'silk',
        'head',
        horn(0.055, [0.49, 0.41, 0.86], [0.52, 0.42, 1.04], [0.42, 0.42, 1.14]),
        horn(0.045, [0.38, 0.4, 0.88], [0.32, 0.41, 1.02], [0.38, 0.42, 1.12]),
      ),
      ...on(
        'shell',
        'belly',
        ...several(6, (i) =>
          crystal(
            [0.06 * sin(i * 2), 0.6, -0.1 - 0.06 * i],
            [0.16 * sin(i * 2), 0.86 - 0.03 * i, -0.16 - 0.07 * i],
            0.04,
          ),
        ),
      ),
    ],
  );
  return dressedIn(figure, { silk: dye(0xa8d8d0), mark: glow(0xff8a4a), ember: glow(0xffd060) });
}

/** Half a bear, with the face and the ruff of an owl. */
function owlbear(): Figure {
  const feathers: FurRow[] = several(5, (i) => [
    0.72 - i * 0.14,
    1,
    i % 2 ? [0.2, 0.6, 1, 1.4, 1.9] : [0, 0.4, 0.8, 1.2, 1.6],
    0.36,
    0.11,
    0.07,
  ]);
  const disc = several(16, (i) => {
    const [, x, y] = [0, sin((i * Math.PI) / 8), cos((i * Math.PI) / 8)];
    return blade([0.05 * x, 1.12 + 0.05 * y, 1.12], [0.3 * x, 1.12 + 0.28 * y, 1.02], 0.06, [0, 0, 1], 0.02, 2);
  });
  const parts: Part[] = [
    ...bearParts(),
    plumage('plume', trunkBones(bear), furRows(bearTrunk, feathers, 0.5), [0.1, 0.9]),
    plumage('face', 'head', disc, [0.2, 1]),
    ...on('beak', 'head', horn(0.075, [0, 1.13, 1.17], [0, 1.1, 1.36], [0, 0.96, 1.42])),
    ...onBoth('beak', 'head', bead([0.105, 1.17, 1.14], [0.07, 0.07, 0.03], 10)),
    ...onBoth('dark', 'head', bead([0.105, 1.17, 1.17], [0.034, 0.04, 0.014], 8)),
    ...onBoth('plume', 'head', horn(0.06, [0.13, 1.28, 1], [0.22, 1.46, 0.96], [0.26, 1.6, 0.9])),
  ];
  return quadruped(bear, parts, {
    fur: coat(0x241814, 0x4c3424, 0x84603c, 0xf0dcb8),
    plume: coat(0x342418, 0x705038, 0xdcc494),
    face: coat(0xc8a878, 0xf4e8cc),
    beak: dye(0xf0b038),
  });
}

export const rows = figureRows(
  {
    kal7_thorn_imp: thornImp,
    kal7_ghoul: () => ghoul(coat(0x4c5440, 0x8c9470, 0xc4c49c, 0xe8e0c0), 0xf04434),
    kal7_frost_ghoul: () => ghoul(coat(0x1c3450, 0x3c6890, 0x80b0cc, 0xe8f4fc), 0xa0f0ff),
    kal7_bog_goblin: bogGoblin,
    kal7_bog_slinger: bogSlinger,
    kal7_magma_goblin: magmaGoblin,
    kal7_frost_goblin: frostGoblin,
    kal7_scarab: scarab,
    kal7_scorpion: scorpion,
    kal7_owlbear: owlbear,
  },
  3,
);

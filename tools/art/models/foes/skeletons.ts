// The dead who kept their rank. All but the stooped ones play the clips that people share.

import { coat } from '../creatures/beastFigure';
import { blade, blades, hunched, type Kin, kinOf, type Monster, manlike, monster, torso } from '../creatures/biped';
import { skeletonColors, skeletonParts } from '../creatures/bones';
import type { Figure } from '../kit/body';
import { bead, brick, placed, starOutline } from '../kit/grids';
import { eitherSide, REST, several, turn, turnBy } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, band, cutout, horn, links, made, on, onBoth, rod, spike } from '../kit/sketch';
import { STAB } from '../people/acts';
import { armingShirt, belt, bib, cape, cuts, fringe, mantle, panel, scarf, skirt, tunic } from '../people/garments';
import { candle, hood, kettleHelm } from '../people/hats';
import { onHead } from '../people/head';
import { atop, atopBoth, capping, crest, openHelm } from '../people/headwear';
import { bracers, shinWraps, shoulderSpines, sleeves } from '../people/limbs';
import { fixed, held } from '../people/person';
import { breastplate, greaves, kneeGuards, pauldron } from '../people/plates';
import { armoury } from '../weapons/armoury';
import { book } from '../weapons/fittings';
import { backBanner, blackSun, censer, skullAt, skullStaff, tongueOfFire, towerShield } from './trappings';

const { robe, knee, tails, rags } = cuts;
const TORN_ROBE = { ...robe, torn: 0.22 };
const BLACKENED = { colors: [0x565a64], dark: 0.4, light: 1.9 };

export const skeleton = (kin: Kin, robed = false): Monster =>
  kinOf({ parts: [skeletonParts(robed)], colors: skeletonColors, build: { head: 1.1, chest: 1.1 } }, kin);

const robedSkeleton = (kin: Kin) => skeleton(kin, true);

/** Ribs that stand up behind the head like a ruff. */
export const ribCollar = (reach: number) =>
  onBoth(
    'bone',
    'chest',
    ...several(4, (i) => {
      const [out, up] = [Math.sin(0.3 + i * 0.38) * reach, Math.cos(0.3 + i * 0.38) * reach];
      return horn(
        0.02,
        [0.03 + i * 0.025, 1.42, -0.09],
        [0.04 + out * 0.65, 1.44 + up * 0.55, -0.17],
        [0.04 + out, 1.44 + up, -0.1],
      );
    }),
  );
export const boneShoulders = (size: number) =>
  eitherSide((k) => skullAt(k > 0 ? 'clavicle.l' : 'clavicle.r', [k * 0.23, 1.47, 0], size));
const handFlame = () => on('hex', 'hand.l', tongueOfFire([0.42, 0.84, 0.05], 0.2));

export const captainVerlan = () =>
  manlike(
    skeleton({
      colors: { cloth: 0x2f5490, gold: { colors: [0xb89a54] } },
      build: { chest: 1.2 },
      parts: [
        openHelm(),
        crest('cloth', 0.14, 1.82),
        breastplate(torso),
        pauldron(1.15, true),
        skirt({ ...knee, torn: 0.25 }, 'cloth', null),
        belt(),
        greaves(),
        backBanner('cloth', 'gold', 1.55, 8),
        held(armoury.sword_b(), 'r', { size: 1.1 }),
      ],
    }),
  );

export const wraithbinderMaldrec = () =>
  manlike(
    robedSkeleton({
      colors: { cloth: 0x3e6a70, cape: 0x2c3c48, hex: glow(0xb890ff) },
      build: { trunk: 1.1, chest: 1 },
      parts: [
        hood('cape', 0.34),
        tunic(torso),
        mantle('cape', 1.2, 0.06),
        skirt({ ...TORN_ROBE, width: 0.35, depth: 0.31 }, 'cloth', null),
        panel(robe, 'cape', 0.25, 0.8),
        on('rust', 'hips', links(12, 0.034, [0.17, 1.05, 0], [0.12, 0.96, 0.15], [-0.1, 0.9, 0.18], [-0.17, 1.05, 0])),
        sleeves('bell', 'cloth', 'cape'),
        handFlame(),
        held(skullStaff()),
      ],
    }),
  );

export const boneMage = () =>
  manlike(
    skeleton({
      colors: { cloth: 0x9aa8c8, cape: 0x6a7498 },
      parts: [
        onHead(...candle([0, 1.77, 0], 1.5)),
        scarf('cape'),
        cape(0.45, 'cape', null, 0.45),
        skirt({ ...robe, width: 0.25, reach: 0.8, torn: 0.42 }, 'cloth', null),
        belt('cape', 0.02, null),
        sleeves('bell', 'cloth', 'cape'),
        handFlame(),
        held(armoury.wand_a(), 'r', { paint: { gem: 'hex' } }),
      ],
    }),
  );

const knives = (size: number) =>
  (['l', 'r'] as const).map((side) =>
    held(armoury.dagger_b(), side, { size, paint: { gold: 'rust', copper: 'rust' } }),
  );
const PROWLING = {
  ...hunched(30, 14),
  move: [0, -0.1, -0.04],
  handL: [34, 0, 0, 1],
  footL: [0.05, 0, 0.08],
  footR: [0.05, 0, -0.08],
};

export const boneRogue = () =>
  monster(
    skeleton({
      colors: { cape: 0x8a8494 },
      bearing: PROWLING,
      attack: STAB,
      parts: [
        hood('cape', 0.2),
        scarf('cape'),
        skirt(tails, 'cape', null),
        belt('leather', 0.022, 'rust'),
        shinWraps('cape'),
        ...knives(1.1),
      ],
    }),
  );

/** Sickles for knives, and a fan of spare ones on his back. */
export function deathstalkerVoss(): Figure {
  const sickle = () => [
    ...made('leather', rod([0, -0.08, 0], [0, 0.1, 0], 0.018)),
    ...made(
      'steel',
      placed(
        horn(0.06, [0, 0.08, 0], [0, 0.36, -0.08], [0, 0.58, 0.08], [0, 0.54, 0.36]),
        [0, 0, 0],
        REST,
        [0.25, 1, 1],
      ),
    ),
  ];
  const spare = (i: number) =>
    fixed(
      armoury.dagger_b(),
      'chest',
      [(i - 2) * 0.04, 1.36, -0.17],
      turnBy(turn(-14, 0, (2 - i) * 27), turn(0, 90)),
      1.25,
      { gold: 'rust', copper: 'rust' },
    );
  return monster(
    skeleton({
      colors: {
        cape: 0x2c2a34,
        cloth: 0x8a2430,
        hex: glow(0xff5a4a),
        steel: { colors: [0xa8b0b8], dark: 0.4, light: 1.3 },
      },
      build: { arms: 1.12 },
      bearing: PROWLING,
      parts: [
        hood('cape', 0.42),
        scarf('cloth'),
        cape(0.9, 'cape', null, 0.5),
        skirt(tails, 'cloth', null),
        belt('cape', 0.03, 'rust'),
        pauldron(0.9, true, 'cape', 'cloth'),
        shinWraps('cloth'),
        ...several(5, spare),
        held(sickle()),
        held(sickle(), 'l'),
      ],
    }),
  );
}

export const boneNecromancer = () =>
  manlike(
    robedSkeleton({
      colors: { cloth: 0x7c7488, cape: 0x4a4458 },
      parts: [
        ribCollar(0.36),
        tunic(torso),
        skirt(TORN_ROBE, 'cloth', null),
        panel(robe, 'cape', 0.25, 0.8),
        belt('cape', 0.03, 'bone'),
        sleeves('bell', 'cloth', 'cape'),
        held(book(1.3), 'l'),
        held(armoury.dagger_b(), 'r', { paint: { gold: 'rust', copper: 'rust' } }),
      ],
    }),
  );

/** Still in his vestments, under a sun that has gone black. */
export const priestMalric = () =>
  manlike(
    robedSkeleton({
      colors: { cloth: 0xc8c0a8, cape: 0x4c2860, gold: { colors: [0xb89a54] }, hex: glow(0xc080ff) },
      parts: [
        ...blackSun(),
        ribCollar(0.22),
        tunic(torso),
        bib(torso, 'cape', 0.05),
        cape(1.3, 'cape', 'gold'),
        skirt(TORN_ROBE, 'cloth', null),
        panel(robe, 'cape', 0.22, 0.9),
        belt('gold', 0.02, null),
        sleeves('bell', 'cloth', 'gold'),
        held(book(1.3), 'l'),
        held(censer()),
      ],
    }),
  );

/** Armoured in the bones of others, all dyed red: white ones would be lost on snow, brown and black ones before its wrecks. */
export const bonecladRevenant = () =>
  monster(
    skeleton({
      colors: { bone: coat(0x5a1c1c, 0x9c3428, 0xd07858), cloth: 0x241c28, hex: glow(0x8ac8ff) },
      build: { chest: 1.3, armGirth: 1.25, legGirth: 1.2 },
      bearing: hunched(16, 8),
      parts: [
        atop(
          'bone',
          bead([0, 1.76, -0.01], [0.12, 0.075, 0.14], 8),
          horn(0.06, [0, 1.77, 0.06], [0, 1.76, 0.17], [0, 1.7, 0.25]),
        ),
        atopBoth('bone', horn(0.036, [0.08, 1.78, 0], [0.17, 1.8, -0.09], [0.2, 1.68, -0.08], [0.2, 1.64, 0.06])),
        boneShoulders(0.095),
        shoulderSpines('bone'),
        fringe('bone', 0.3, 0.03),
        skirt(rags, 'cloth', null),
        belt('leather', 0.022, null),
        bracers('bone', 0.014),
        greaves('bone'),
        held(armoury.axe_a(), 'r', { size: 1.15, paint: { steel: 'rust', wood: 'bone', iron: 'rust' } }),
      ],
    }),
  );

export const boneguard = () =>
  manlike(
    skeleton({
      colors: { cloth: 0x6a2c30, steel: BLACKENED },
      parts: [
        kettleHelm(),
        scarf('cloth'),
        skirt(rags, 'cloth', null),
        belt('leather', 0.022, 'rust'),
        greaves(),
        held(towerShield('bone', 'steel', 0.24, 0.46), 'l'),
        held(armoury.spear_a(), 'r', { paint: { gold: 'bone' } }),
      ],
    }),
  );

/** A crown of fingers, and the ribs of something far larger rising from his back. All his bones are red with marrow. */
export const marrowlordVarkas = () =>
  monster(
    skeleton({
      colors: { bone: coat(0x80141c, 0xc03034, 0xe87060), cloth: 0x2c1820, steel: BLACKENED, hex: glow(0xffc048) },
      build: { chest: 1.5, waist: 1.25, armGirth: 1.7, legGirth: 1.5, hands: 1.35, trunk: 1.12 },
      bearing: hunched(8, 10),
      parts: [
        atop('bone', around(7, horn(0.022, [0, 0, 0.09], [0, 0.09, 0.125], [0, 0.2, 0.11]), [0, 1.73, -0.005])),
        onBoth(
          'bone',
          'chest',
          ...several(4, (i) =>
            horn(
              0.034,
              [0.04, 1.38 - i * 0.06, -0.1],
              [0.2 + i * 0.05, 1.56 - i * 0.11, -0.24],
              [0.3 + i * 0.08, 1.86 - i * 0.17, -0.18],
              [0.24 + i * 0.1, 2.08 - i * 0.2, -0.02],
            ),
          ),
        ),
        pauldron(1.25, true, 'steel', 'bone'),
        cape(1.2, 'cloth', null, 0.3),
        skirt({ ...knee, torn: 0.25 }, 'cloth', null),
        belt('steel', 0.04, null),
        skullAt('hips', [0, 1.03, 0.14], 0.055),
        bracers('steel', 0.016),
        greaves(),
        held([
          ...made(
            'bone',
            rod([0, -0.2, 0], [0, 0.84, 0], 0.026, 0.04),
            ...several(6, (i) =>
              horn(
                0.04,
                [0, 0.3 + i * 0.1, 0],
                [0, 0.36 + i * 0.11, 0.1 + i * 0.02],
                [0, 0.3 + i * 0.11, 0.18 + i * 0.04],
              ),
            ),
            ...several(5, (i) => spike([0, 0.34 + i * 0.1, 0], [0, 0.4 + i * 0.1, -0.12], 0.035)),
          ),
        ]),
      ],
    }),
  );

/** A king's captain: winged helm, full plate, and a sword as long as himself. */
export const captainAldren = () =>
  manlike(
    robedSkeleton({
      colors: {
        cloth: 0xb8bcc4,
        cape: 0x34507c,
        steel: { colors: [0x939aa2], dark: 0.34, light: 1.44 },
        hex: glow(0x9ad0ff),
      },
      build: { chest: 1.25, armGirth: 1.15, trunk: 1.06 },
      parts: [
        openHelm(),
        onHead(
          blades(
            'gold',
            'head',
            () =>
              several(4, (i) =>
                blade([0.115, 1.72, 0], [0.13 + i * 0.03, 0.3 - i * 0.075, -0.04 - i * 0.03], 0.04, [0.3, 0, 1]),
              ),
            { pair: true },
          ),
        ),
        armingShirt(torso, 'cape'),
        breastplate(torso),
        sleeves('long', 'cape', 'steel'),
        pauldron(1.4, true),
        cape(1.3, 'cape', null, 0.22),
        skirt({ ...knee, torn: 0.15 }, 'cloth', null),
        belt(),
        bracers('steel', 0.016),
        kneeGuards(),
        greaves(),
        held(armoury.adv_sword_2handed()),
      ],
    }),
  );

/** Yoked to the stones that sealed him in. */
export const boundGuardian = () =>
  monster(
    skeleton({
      colors: { stone: 0x7a8088, hex: glow(0x6ae0ff), steel: BLACKENED },
      build: {
        chest: 1.75,
        waist: 1.4,
        arms: 1.25,
        armGirth: 2.3,
        legGirth: 2,
        hands: 2,
        feet: 1.4,
        legs: 0.88,
        head: 1.25,
      },
      bearing: hunched(24, 12),
      parts: [
        on(
          'stone',
          'chest',
          brick([0, 1.52, -0.09], [0.42, 0.055, 0.05]),
          brick([0, 1.55, -0.18], [0.13, 0.52, 0.035], 0.025),
        ),
        on('hex', 'chest', ...[-0.14, -0.22].map((z) => cutout([0, 1.9, z], 0.006, ...starOutline(4, 0.1, 0.035)))),
        onBoth(
          'steel',
          'chest',
          links(7, 0.04, [0.38, 1.5, -0.09], [0.39, 1.25, -0.12], [0.38, 1.02, -0.16]),
          links(8, 0.034, [0.14, 1.46, 0.05], [0.02, 1.3, 0.13], [-0.14, 1.14, 0.06]),
        ),
        onBoth('stone', 'chest', brick([0.38, 0.92, -0.17], [0.05, 0.11, 0.05])),
        atop('steel', capping(1.72, band([0, 0, 0], 0.104, 0.022))),
        bracers('steel', 0.004),
        skirt(rags, 'cloth', null),
        belt('steel', 0.035, null),
      ],
    }),
  );

// Bodies of the classic world in coats that stand off the lands of KAL7. Each has one value as a whole: dark and pale
// things on one body cancel each other out from afar.

import { coat } from '../creatures/beastFigure';
import { hunched, monster } from '../creatures/biped';
import { shoreCrab } from '../creatures/crabs';
import { emberkin } from '../creatures/emberkin';
import { voidStalker } from '../creatures/hunters';
import { digger } from '../creatures/kobold';
import { devourer, siltBulwark } from '../depths/drownedLitany';
import { mereLurker } from '../foes/brutes';
import { drownedDead } from '../foes/drowned';
import { ashboneRaider } from '../foes/farDead';
import { boneguard, skeleton } from '../foes/skeletons';
import { ringOf, weed } from '../foes/trappings';
import type { Figure } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead } from '../kit/grids';
import { dye, glow, type Palette } from '../kit/paint';
import { belt, cuts, mantle, skirt } from '../people/garments';
import { atop } from '../people/headwear';
import { held } from '../people/person';
import { armoury } from '../weapons/armoury';

export const dressedIn = (figure: Figure, palette: Palette): Figure => ({
  ...figure,
  palette: { ...figure.palette, ...palette },
});

const pale = (color: number) => dye(color, { dark: 0.66 });

/** Bleached by the rain, and overgrown with the palest of mosses. */
const mossSkeleton = () =>
  monster(
    skeleton({
      colors: { bone: dye(0xf8ecd0), weed: dye(0x98a67c), cloth: dye(0xd0c8a4), hex: glow(0xa0ff70) },
      bearing: hunched(14, 6),
      parts: [
        atop('weed', bead([0, 1.74, -0.02], [0.112, 0.066, 0.126], 9)),
        weed('head', [0.2, 0.4], ...ringOf(7, [0.11, 1.75, 0.12], 20, 340)),
        mantle('weed', 1.05, 0.05),
        weed('chest', [0.36, 0.35], ...ringOf(8, [0.2, 1.38, 0.165], 10, 370)),
        skirt(cuts.rags, 'cloth', null),
        belt('weed', 0.03, null),
        held(armoury.sword_a(), 'r', { paint: { steel: 'bone', gold: 'weed', leather: 'weed' } }),
      ],
    }),
  );

export const rows = figureRows(
  {
    kal7_moss_skeleton: mossSkeleton,
    kal7_crypt_rat: () =>
      dressedIn(digger(), {
        skin: coat(0xc87888, 0xf0a8b0, 0xfcd0d0, 0xfce8e0),
        cape: pale(0xf0e4ec),
        cloth: pale(0xe8d8e0),
        leather: pale(0xc890a0),
        eye: glow(0xff3c50),
      }),
    // Buried under red ochre; his arms are of black iron.
    kal7_spearman: () =>
      dressedIn(boneguard(), {
        bone: coat(0x94342c, 0xc85c48, 0xe89878),
        cloth: dye(0x98202c),
        steel: dye(0x3a3440),
        wood: dye(0x2c2428),
        leather: dye(0x3c2428),
        hex: glow(0xffe080),
      }),
    // Of wet clay: lighter than the bog that he rises from, and darker than the mangrove's sand.
    kal7_mud_zombie: () =>
      dressedIn(drownedDead(), {
        skin: coat(0x7c5234, 0xb07a4c, 0xc89868),
        weed: dye(0x8c5e38),
        cloth: dye(0x9c6e48),
        trousers: dye(0x845a3a),
        hex: glow(0xffc060),
      }),
    // Full of other people's blood.
    kal7_leechman: () =>
      dressedIn(mereLurker(), {
        skin: coat(0x601820, 0xb43440, 0xe47c68, 0xfcd8b0),
        fin: dye(0x7c1c28),
        rope: dye(0xd89088),
      }),
    kal7_troll: () =>
      dressedIn(devourer(), {
        skin: { colors: [0x4c5c48, 0x7c9468, 0xb4c088, 0xd8dca8], dark: 0.42 },
        mane: dye(0x78a848),
      }),
    kal7_silt_ogre: () =>
      dressedIn(siltBulwark(), {
        skin: coat(0x54483c, 0x84745c, 0xb0a07c),
        fur: dye(0x5c7440),
        stone: coat(0x687068, 0xa0a898, 0xd4d8c4),
      }),
    kal7_sand_skitter: () => dressedIn(shoreCrab(), { shell: coat(0x3c2030, 0x7c3c3c, 0xb8685c, 0xf4d8b0) }),
    kal7_lava_imp: () =>
      dressedIn(emberkin(), { skin: { colors: [0xf08c30, 0xffc850, 0xfff0a0], dark: 0.7 }, cape: dye(0x30201c) }),
    kal7_ash_zombie: () => dressedIn(ashboneRaider(), { bone: coat(0x8c8480, 0xd0c8c0, 0xf8f4ec) }),
    kal7_cinder_hound: () =>
      dressedIn(voidStalker(), { hide: coat(0x141014, 0x2c2224, 0x5c4840), rift: glow(0xff8a2a) }),
  },
  3,
);

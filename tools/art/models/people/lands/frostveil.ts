// The people of Icemantle: fur at every opening, and dyes strong enough to be found in a snowstorm.

import { figureRows } from '../../kit/figureRows';
import { glow } from '../../kit/paint';
import { band } from '../../kit/sketch';
import { belt, cape, cuts, mantle, panel, scarf, skirt, strap, tunic } from '../garments';
import { hood, woollenCap } from '../hats';
import { atop, furHat, kerchief } from '../headwear';
import { boots, bootTops, bracers, hands, sleeves } from '../limbs';
import { held, type Person, skinTones } from '../person';
import { greatAxe, ladle } from '../props';
import { drawKnife, longbow } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, DRESS, legsAndBoots } from '../workClothes';
import { armillary, bedroll, personFigure, snowshoes } from './belongings';

/**
 * Dresses five townspeople and an apprentice, and exports their rows. Colour comes from two
 * places: each palette sets its own cloth and cape, while 'fur', 'leather' and 'white' are in none
 * of the palettes here and so must be resolved elsewhere, which gives everyone the same fur. The
 * five pass through folkRows with a trade and a greeting that suit the prop in hand; the
 * apprentice has neither and becomes a figure through personFigure.
 */
const folk: Record<string, Townsperson> = {
  npc_warden_kaldra: {
    trade: 'shouldering',
    greeting: 'salute',
    face: { female: true, jaw: 1.2, eyes: 'narrow', brows: 'straight', age: 0.4 },
    skin: skinTones.fair,
    hair: ['braid', 0xe0c888],
    colors: { cloth: 0x285898, cape: 0x383c50 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // atop takes a paint and a bare shape, which serves for headgear with no function of its own.
    // The circlet is placed by its own coordinates, 1.73 up and slightly back from the centre. The
    // mantle, boot tops and bracers repeat the same numbers on the scout and the trapper, so a
    // change to the fur set must be made in three places.
    wears: (t) => [
      atop('steel', band([0, 1.73, -0.008], 0.122, 0.016, 0.012)),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', 'fur'),
      belt(),
      legsAndBoots(0.42),
      cape(1.05, 'cape', 'fur'),
      sleeves('long', 'cloth'),
      mantle('fur', 1.25, 0.06),
      bootTops('fur', 1.25),
      bracers('fur', 0.014),
      hands('leather'),
      held(greatAxe(), 'r', { size: 0.85, paint: { wood: 'leather', iron: 'steel' } }),
    ],
  },
  npc_hearthkeeper_maeve: {
    trade: 'stirring',
    greeting: 'welcome',
    face: { female: true, cheeks: 1.3, mouth: 'smile', grin: 0.7, age: 0.7 },
    skin: skinTones.fair,
    hair: ['bun', 0xb87850],
    colors: { cloth: 0xc04030, cape: 0xe8b850 },
    build: { belly: 0.1, waist: 1.28, chest: 1.12 },
    // The long DRESS skirt leaves boots() as the only footwear needed, with no legs listed. Her
    // mantle is 1.1 against the 1.25 of the outdoor folk.
    wears: (t) => [
      kerchief('cape'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      apron(t, 'white'),
      mantle('fur', 1.1),
      sleeves('rolled', 'cloth'),
      hands(),
      held(ladle()),
    ],
  },
  npc_scout_einna: {
    trade: 'lookingOut',
    greeting: 'wave',
    face: { female: true, eyes: 'almond', smirk: 0.6 },
    skin: skinTones.tan,
    hair: ['crop', 0x2a2426],
    colors: { cloth: 0x388878, cape: 0xd8d0c0, trousers: 0x484050 },
    // She has no build entry, so her proportions are the defaults. 'cape' colours only the hood by
    // name here, as she wears no cape.
    wears: (t) => [
      hood('cape', 0.12),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', 'fur'),
      belt(),
      legsAndBoots(0.42),
      snowshoes(),
      sleeves('long', 'cloth'),
      mantle('fur', 1.25, 0.06),
      bootTops('fur', 1.25),
      bracers('fur', 0.014),
      hands('leather'),
      held(longbow()),
    ],
  },
  npc_aurorist_veyla: {
    trade: 'sampling',
    greeting: 'bow',
    face: { female: true, brows: 'arched', eyes: 'round', quirk: 0.5 },
    skin: skinTones.brown,
    hair: ['long', 0xd8e0f0],
    colors: { cloth: 0x583898, cape: 0x38c8a0, gem: glow(0x80ffc8) },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // The panel is handed the same cuts.robe as the skirt beneath it; give one of them another cut
    // and the two shapes would part. The armillary takes 'gem', the one glowing paint in her
    // palette.
    wears: (t) => [
      furHat(),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'cape'),
      boots(),
      panel(cuts.robe, 'cape', 0.22),
      cape(1.2, 'cape', 'fur'),
      mantle('fur', 1.1),
      sleeves('bell', 'cloth', 'fur'),
      hands(),
      held(armillary('gem')),
    ],
  },
  npc_trapper_brosk: {
    trade: 'scraping',
    greeting: 'wave',
    face: { nose: 1.7, brows: 'heavy', eyes: 'narrow', age: 0.7 },
    skin: skinTones.warm,
    hair: ['long', 0x5a4030],
    beard: 'full',
    colors: { cloth: 0x885030, cape: 0x586038, trousers: 0x484038 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25, belly: 0.06 },
    // The bedroll takes the 'cape' colour, the only piece here to name it. Short skirt and 0.42
    // legs go together, as they do for the scout.
    wears: (t) => [
      furHat(),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', 'fur'),
      belt(),
      legsAndBoots(0.42),
      bedroll('cape'),
      strap(t),
      sleeves('long', 'cloth'),
      mantle('fur', 1.25, 0.06),
      bootTops('fur', 1.25),
      bracers('fur', 0.014),
      hands('leather'),
      held(drawKnife()),
    ],
  },
};

/**
 * A trunk of 0.88 under a head of 1.08 makes the figure look young, so the two numbers belong
 * together.
 */
const apprenticeWren: Person = {
  face: { female: true, eyes: 'round', cheeks: 1.15, worry: 0.9, nose: 0.8 },
  skin: skinTones.fair,
  hair: ['braid', 0xb86030],
  colors: { cloth: 0xd88828, cape: 0xb83030 },
  build: { trunk: 0.88, head: 1.08, armGirth: 0.9 },
  // hands('cape') puts the hands in the same red as the cap, which reads as mittens; hands() would
  // leave them to the default paint. Nothing is held.
  wears: (t) => [
    woollenCap('cape'),
    scarf(),
    tunic(t, 'cloth'),
    skirt(cuts.short, 'cloth', 'fur'),
    belt(),
    legsAndBoots(0.42),
    snowshoes(),
    sleeves('long', 'cloth', 'fur'),
    hands('cape'),
    bootTops('fur', 1.2),
  ],
};

/**
 * Spreading both results gives one flat array, townspeople first. personFigure sits inside an
 * arrow, so the apprentice is not assembled on this line by the arrow itself.
 */
export const rows = [...folkRows(folk, 2), ...figureRows({ apprentice_wren: () => personFigure(apprenticeWren) }, 2)];

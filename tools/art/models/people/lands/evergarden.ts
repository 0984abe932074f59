// The household of the garden, in cream and rose, and the knights of Dawnhold, whom it has turned.

import { figureRows } from '../../kit/figureRows';
import { armoury } from '../../weapons/armoury';
import { shield } from '../../weapons/fittings';
import { armingShirt, belt, bib, cape, cuts, mantle, pouch, scarf, skirt, tunic } from '../garments';
import { closedHelm, strawHat } from '../hats';
import { beret, crest, kerchief } from '../headwear';
import { boots, bootTops, hands, sleeves } from '../limbs';
import { held, type Person, skinTones } from '../person';
import { breastplate, greaves, pauldron } from '../plates';
import { rake } from '../props';
import { loaf, sprig } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, DRESS, GREY, legsAndBoots, WHITE } from '../workClothes';
import { personFigure, shears, wreath } from './belongings';

/**
 * Describes four townspeople and one armoured figure as data, then turns both kinds into the
 * exported rows. A townsperson carries a trade, a greeting, a look, a small palette and a wears
 * function, and the garments and props which that function returns refer to paints by name, so a
 * piece can change colour with its wearer. A name such as 'cape' is a palette slot, not a garment:
 * the head gardener's hat takes it though she wears no cape. The knight has no trade or greeting,
 * so he goes through personFigure and figureRows instead of folkRows.
 */
const folk: Record<string, Townsperson> = {
  npc_gatewarden_pell: {
    trade: 'lookingOut',
    greeting: 'salute',
    face: { nose: 1.3, brows: 'arched', droop: 0.5 },
    skin: skinTones.fair,
    hair: ['swept', 0xc8a860],
    beard: 'moustache',
    colors: { cloth: 0xf0e4c8, cape: 0xc84870, trousers: 0x386048 },
    build: { trunk: 1.06 },
    // The options are held's third argument, so 'r' has to be spelled out to reach them. They
    // redraw the spear's 'wood' parts in 'leather' and name no other paint.
    wears: (t) => [
      beret('cape', 'white'),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      bib(t, 'cape', 0.08, true),
      cape(0.6),
      sleeves('long', 'cloth', 'cape'),
      hands('white'),
      bootTops(),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather' } }),
    ],
  },
  npc_head_gardener_amaranth: {
    trade: 'sampling',
    greeting: 'welcome',
    face: { female: true, brows: 'arched', nose: 1.15, age: 0.5, quirk: 0.6 },
    skin: skinTones.deep,
    hair: ['curls', 0x3a2830],
    colors: { cloth: 0xa82860, cape: 0xf0e0b0 },
    build: { trunk: 1.05 },
    // The DRESS cut goes with boots() and no legs; a shorter skirt would need legsAndBoots, as
    // Pell has. The shears take 'l' so that the sprig can have held's default hand.
    wears: (t) => [
      strawHat('cape'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      apron(t, 'leaf'),
      belt(),
      sleeves('long', 'cloth', 'cape'),
      hands('leather'),
      held(shears(), 'l'),
      held(sprig()),
    ],
  },
  npc_wickmother_sorrel: {
    trade: 'hawking',
    greeting: 'welcome',
    face: { female: true, cheeks: 1.3, mouth: 'smile', grin: 0.9, age: 0.7 },
    skin: skinTones.fair,
    hair: ['bun', GREY],
    colors: { cloth: 0xe8b048, cape: 0x6888c0 },
    build: { belly: 0.1, waist: 1.28, chest: 1.12 },
    wears: (t) => [
      kerchief('white'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      apron(t, 'white', 1.15),
      scarf(),
      sleeves('rolled', 'cloth'),
      hands(),
      held(loaf()),
    ],
  },
  npc_gardener_yew: {
    trade: 'raking',
    greeting: 'bow',
    face: { nose: 1.6, eyes: 'narrow', age: 1, droop: 0.8 },
    skin: skinTones.tan,
    hair: ['long', WHITE],
    beard: 'braided',
    colors: { cloth: 0x786850, cape: 0x486838, trousers: 0x484838 },
    build: { chest: 0.92, armGirth: 0.85, trunk: 0.9 },
    // Null in the skirt's trim place is not the same as leaving it out: JavaScript fills in a
    // default for undefined only, so null asks for no second paint.
    wears: (t) => [
      wreath('leaf'),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', null),
      belt(),
      legsAndBoots(0.42),
      mantle('leaf', 1.3),
      cape(0.85, 'cape', null, 0.4),
      pouch(70),
      sleeves('rolled', 'cloth'),
      hands(),
      held(rake()),
    ],
  },
};

/**
 * The palette's own 'steel' is an object, not a plain number like cloth and cape. It applies to
 * this figure, where hands('steel') picks it up by name.
 */
const hedgeKnight: Person = {
  face: { eyes: 'narrow', mouth: 'frown' },
  skin: skinTones.fair,
  hair: ['bald', 0x2a2426],
  colors: { cloth: 0x2c6844, cape: 0xd84870, steel: { colors: [0xd8d0b8], dark: 0.4, light: 1.2 } },
  build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
  // The shield's first two paints are the knight's own cloth and cape, so recolouring the palette
  // recolours skirt, crest and shield together.
  wears: (t) => [
    closedHelm(),
    crest('cape', 0.16, 1.84),
    armingShirt(t),
    breastplate(t),
    pauldron(1.2, true),
    mantle('leaf', 1.1),
    skirt(cuts.knee),
    belt(),
    sleeves('long', 'cloth', 'leather'),
    hands('steel'),
    legsAndBoots(),
    greaves(),
    held(armoury.sword_b()),
    held(shield('cloth', 'cape', 'gold'), 'l', { size: 0.9, paint: { wood: 'leather' } }),
  ],
};

/**
 * The arrow puts off personFigure until the figure is asked for. The townspeople come first in the
 * array, the knight after them.
 */
export const rows = [...folkRows(folk, 2), ...figureRows({ hedge_knight: () => personFigure(hedgeKnight) }, 2)];

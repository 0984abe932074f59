// The people of Eldergleam: long ears, rose and teal, and things that have grown rather than been made.

import { crystal } from '../../creatures/stones';
import { glow } from '../../kit/paint';
import { vessel } from '../../kit/sketch';
import { belt, bib, cape, collar, cuts, mantle, necklace, panel, skirt, strap, tunic } from '../garments';
import { antlers } from '../hats';
import { atop, pillbox, spectacles } from '../headwear';
import { bareArms, boots, bootTops, bracers, hands, sleeves } from '../limbs';
import { held, skinTones } from '../person';
import { pauldron } from '../plates';
import { smithsHammer } from '../props';
import { arrowQuiver, loaf, longbow, openBook, pannier, quill, scrollCase, tongs } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, DRESS, legsAndBoots, WHITE } from '../workClothes';
import { staffWith, wreath } from './belongings';

/**
 * Describes six townspeople and exports the rows folkRows builds from them. All six set ears to
 * 'long' in their own face entry; nothing applies it for them, so a newcomer must set it too. Long
 * robes and dresses are paired with boots() alone, while shorter coats and the smith's apron bring
 * legsAndBoots. Most headgear and props come ready made, but a few are shaped on the spot from kit
 * solids and tied to a paint name from the wearer's palette.
 */
const folk: Record<string, Townsperson> = {
  npc_keeper_saelwyn: {
    trade: 'praying',
    greeting: 'bow',
    face: { female: true, ears: 'long', eyes: 'almond', brows: 'arched', cheeks: 0.9 },
    skin: skinTones.fair,
    hair: ['long', 0xe8dcf8],
    colors: { cloth: 0x9878c8, cape: 0x38887c, gem: glow(0xf0a8ff) },
    build: { trunk: 1.1, waist: 0.86, armGirth: 0.85 },
    // The panel and the skirt share cuts.robe so that the front strip follows the robe; change the
    // cut in both. The crystal grows 0.42 up from the origin it is given, and staffWith paints it
    // 'gem', the glowing entry in her palette.
    wears: (t) => [
      antlers(),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'cape'),
      boots(),
      panel(cuts.robe, 'white', 0.25),
      collar('cape', 0.2, 0.9),
      cape(1.2, 'cape', null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(staffWith('gem', crystal([0, 0, 0], [0, 0.42, 0], 0.06))),
    ],
  },
  npc_loremother_bryn: {
    trade: 'writing',
    greeting: 'welcome',
    face: { female: true, ears: 'long', age: 1, mouth: 'smile', cheeks: 1.15 },
    skin: skinTones.brown,
    hair: ['bun', WHITE],
    colors: { cloth: 0xc4a070, cape: 0x884870 },
    build: { chest: 0.92, armGirth: 0.85, trunk: 0.9, waist: 1.2 },
    // Wreath, mantle, belt, cuffs and book all name 'cape', so 0x884870 ties them together. The
    // book goes to 'l' because the quill uses the default hand.
    wears: (t) => [
      wreath('leaf', 'cape'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      mantle('cape', 1.3, 0.06),
      necklace(t, 'white'),
      belt('cape', 0.02, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(openBook('cape'), 'l'),
      held(quill()),
    ],
  },
  npc_provisioner_fenna: {
    trade: 'hawking',
    greeting: 'welcome',
    face: { female: true, ears: 'long', cheeks: 1.2, mouth: 'smile', grin: 0.8 },
    skin: skinTones.warm,
    hair: ['curls', 0xc86840],
    colors: { cloth: 0x58a888, cape: 0xd868a0 },
    build: { waist: 1.1 },
    // The hat is turned from a profile set 1.74 up. After the centre, each pair reads as a radius
    // and a height: the brim spreads from 0.1 to 0.24, then the crown narrows to 0.1 at 0.125 and
    // all but closes at 0.001, 0.135 up. The points must stay in order along the outline, or the
    // surface would fold back on itself.
    wears: (t) => [
      atop('cape', vessel([0, 1.74, -0.01], [0.1, 0], [0.24, -0.01], [0.2, 0.07], [0.1, 0.125], [0.001, 0.135])),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      apron(t, 'linen'),
      belt(),
      pannier('cape'),
      sleeves('rolled', 'cloth'),
      hands(),
      held(loaf()),
    ],
  },
  npc_wardsmith_orun: {
    trade: 'hammering',
    greeting: 'salute',
    face: { ears: 'long', jaw: 1.3, brows: 'heavy', eyes: 'narrow' },
    skin: skinTones.deep,
    hair: ['tied', 0xc8c0d8],
    beard: 'braided',
    colors: { cloth: 0x7860a0, flame: glow(0xc888ff) },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // He names no 'cape' paint, and his palette has none, so a caped piece would need a new colour
    // first. Hammer and tongs are given opposite hands outright. The hammer's paint map changes
    // 'wood' to 'leather' and 'iron' to 'steel', the same steel as bracers and pauldron.
    wears: (t) => [
      tunic(t),
      apron(t, 'leather', 1.2),
      pauldron(1, false, 'steel', 'cloth'),
      bareArms(),
      bracers('steel'),
      hands(),
      legsAndBoots(),
      held(smithsHammer(1.1), 'r', { paint: { wood: 'leather', iron: 'steel' } }),
      held(tongs(), 'l'),
    ],
  },
  npc_archivist_tullo: {
    trade: 'writing',
    greeting: 'bow',
    face: { ears: 'long', nose: 1.6, quirk: 1, age: 0.7, droop: 0.4 },
    skin: skinTones.tan,
    hair: ['bald_top', 0x9890a8],
    beard: 'moustache',
    colors: { cloth: 0xb8a8d8, cape: 0x386878 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // Two head pieces are worn at once, spectacles and a pillbox hat; neither replaces the other.
    // As with the other scribe, the book is held in 'l' and the quill in the default hand.
    wears: (t) => [
      spectacles(),
      pillbox('cape', 'gold'),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'cape'),
      boots(),
      bib(t, 'cape', 0.07),
      belt('cape'),
      scrollCase(),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(openBook('cape'), 'l'),
      held(quill()),
    ],
  },
  npc_huntsman_deral: {
    trade: 'lookingOut',
    greeting: 'salute',
    face: { ears: 'long', eyes: 'narrow', jaw: 1.1, worry: -0.4 },
    skin: skinTones.warm,
    hair: ['long', 0x3c3048],
    beard: 'short',
    colors: { cloth: 0x7d9668, cape: 0x68487c },
    // Without a build entry he keeps the default proportions. Quiver, strap and bow are three
    // separate pieces, so taking away the bow does not remove the quiver. Null on both skirt and
    // cape asks for no trim.
    wears: (t) => [
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', null),
      belt(),
      legsAndBoots(0.42),
      mantle('leaf', 1.25),
      cape(0.75, 'cape', null, 0.3),
      strap(t, -1),
      arrowQuiver(),
      bareArms(),
      bracers(),
      hands(),
      bootTops(),
      held(longbow()),
    ],
  },
};

/**
 * Rows come from folkRows alone, as each figure here has a trade and a greeting.
 */
export const rows = folkRows(folk, 2);

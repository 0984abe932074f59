// What the rifts give: their essence and gems, the bands that take them, and the gear of their lords.
import type { PlayerClass } from '../../shared/constants';
import { classGroups } from '../classGroups';
import { armor, dagger, goods, items, weapon } from './rows';

/**
 * Builds one lookup of rift rewards by passing short row calls through items(), which turns each
 * key into the item's id. The constants above the table are fragments of rows: level and class
 * limits, the market flag and the stack size. Rows either take a fragment whole as their last
 * argument or spread it beside their own stats. Rings and the neck piece call goods('armor', ...)
 * directly, because armor() demands an armour type and they have none. Stats here are final
 * points, not proportions.
 */
const { mailClasses, clothClasses, leatherClasses } = classGroups;
/**
 * Used in place of leatherClasses for the Broodmother Carapace and the Stormsunder Hood. The other
 * leather-class rows keep leatherClasses, so a change here does not reach them.
 */
const supple: PlayerClass[] = ['rogue', 'hunter', 'druid'];
/**
 * The shorthand in the fragments below makes this constant's name the field name too, so renaming
 * it alone would rename the field in every one of them.
 */
const requiredLevel = 20;
/**
 * Spread into the essence, the gems and the three Riftbound bands. The other gear here does not
 * carry the flag.
 */
const kept = { noMarketList: true };
const forAll = { requiredLevel };
/**
 * Spreading copies only the outer object, so the rows built from this share one mailClasses array
 * with classGroups. Changing that array in place would change them all.
 */
const forMail = { requiredLevel, requiredClass: mailClasses };
const forCloth = { requiredLevel, requiredClass: clothClasses };
const forLeather = { requiredLevel, requiredClass: leatherClasses };
const forSupple = { requiredLevel, requiredClass: supple };
/**
 * Adds a stack size of 20 to the market flag for the essence and gems. Those rows have a sell
 * value of 0 and no level or class limit.
 */
const stacked = { ...kept, stackSize: 20 };

// biome-ignore format: a table
export const riftRewardItems = items({
  rift_essence: goods('tool', 'Rift Essence', 'rare', 0, stacked),
  rift_gem_crimson: goods('tool', 'Crimson Rift Gem', 'epic', 0, stacked),
  rift_gem_azure: goods('tool', 'Azure Rift Gem', 'epic', 0, stacked),
  rift_gem_verdant: goods('tool', 'Verdant Rift Gem', 'epic', 0, stacked),
  riftbound_band_of_might: goods('armor', 'Riftbound Band of Might', 'epic', 5000, { slot: 'ring', stats: { str: 6, sta: 5 }, ...forAll, ...kept }),
  riftbound_band_of_insight: goods('armor', 'Riftbound Band of Insight', 'epic', 5000, { slot: 'ring', stats: { int: 6, spi: 5 }, ...forAll, ...kept }),
  riftbound_band_of_guile: goods('armor', 'Riftbound Band of Guile', 'epic', 5000, { slot: 'ring', stats: { agi: 6, sta: 5 }, ...forAll, ...kept }),

  hoarfrost_edge: weapon('Hoarfrost Edge', 'rare', [28, 42, 2.4], 7500, { stats: { str: 10, sta: 5 }, ...forMail }),
  emberforge_gauntlets: armor('Emberforge Gauntlets', 'rare', 'gloves', 'mail', { armor: 165, str: 6, sta: 4 }, 5000, forMail),
  broodmother_carapace: armor('Broodmother Carapace', 'rare', 'chest', 'leather', { armor: 165, agi: 9, sta: 6 }, 6000, forSupple),
  bonelord_mantle: armor('Bonelord Mantle', 'rare', 'shoulder', 'cloth', { armor: 38, int: 7, spi: 4 }, 5000, forCloth),
  graskbreaker_girdle: armor('Graskbreaker Girdle', 'rare', 'waist', 'mail', { armor: 140, str: 6, sta: 4 }, 5000, forMail),
  voidscar_handwraps: armor('Voidscar Handwraps', 'rare', 'gloves', 'cloth', { armor: 42, int: 6, spi: 4 }, 5000, forCloth),
  stormscale_treads: armor('Stormscale Treads', 'rare', 'feet', 'leather', { armor: 85, agi: 6, sta: 3 }, 5000, forLeather),
  abyssal_loop: goods('armor', 'Abyssal Loop', 'rare', 5000, { slot: 'ring', stats: { sta: 5, spi: 4 }, ...forAll }),
  pactbound_vestments: armor('Pactbound Vestments', 'rare', 'chest', 'cloth', { armor: 55, int: 9, spi: 6 }, 6500, forCloth),
  pitlords_cleaver: weapon("Pit Lord's Cleaver", 'rare', [34, 50, 2.9], 8500, { stats: { str: 9, sta: 6 }, ...forMail }),

  emberforged_bulwark: armor('Emberforged Bulwark', 'epic', 'chest', 'mail', { armor: 360, str: 13, sta: 9 }, 16000, { hitRating: 40, ...forMail }),
  stormsunder_hood: armor('Stormsunder Hood', 'epic', 'helmet', 'leather', { armor: 118, agi: 11, sta: 7 }, 13000, { critRating: 40, ...forSupple }),
  voidweave_mantle: armor('Voidweave Mantle', 'epic', 'shoulder', 'cloth', { armor: 48, int: 10, spi: 6 }, 13000, { hasteRating: 40, ...forCloth }),
  abysswrought_band: goods('armor', 'Abysswrought Band', 'epic', 12000, { slot: 'ring', stats: { sta: 8, spi: 5 }, hasteRating: 25, ...forAll }),
  rimefang: dagger('Rimefang', 'epic', [19, 31, 1.6], 9000, {
    stats: { agi: 14, sta: 8 },
    critRating: 40,
    ...forLeather,
    weaponProcs: [
      {
        id: 'rimefang_frostbite',
        name: 'Frostbite',
        trigger: 'weaponHit',
        chance: 0.08,
        effects: [{ kind: 'chainArc', school: 'frost', damage: 20, jumps: 0, falloff: 0.6, radius: 8 }],
      },
    ],
  }),
  heart_of_the_rift: goods('armor', 'Heart of the Rift', 'legendary', 50000, { slot: 'neck', stats: { sta: 14, str: 6, agi: 6, int: 6 }, ...forAll }),
  voidsong_dirk: dagger('Voidsong, Dirk of the Sundered Veil', 'legendary', [15, 25, 1.8], 50000, {
    stats: { int: 19, spi: 17, sta: 13 },
    ...forAll,
    weaponProcs: [
      {
        id: 'voidsong_echo',
        name: 'Voidsong',
        trigger: 'spellDamage',
        chance: 0.15,
        effects: [{ kind: 'dot', name: 'Voidsong', school: 'shadow', perTick: 12, interval: 2, duration: 8 }],
      },
    ],
  }),
});

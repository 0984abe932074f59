// The gear of the two delves. What falls of it to whom is in `instances/delves/rewards.ts`.
import { classGroups } from '../classGroups';
import { armor, dagger, items, weapon } from './rows';

/**
 * Most rows below are bound to one of these three groups; the two pairs of legs and shoulders
 * under reliquary_ and litany_ are open. The litany_ chests repeat the reliquary_ ones with a
 * fifth more armor: 90 becomes 108 in mail, 55 becomes 66 in leather and 30 becomes 36 in cloth.
 * The helms are no such pair, since reliquary_helm is mail and litany_helm is cloth. The three
 * epics give one piece to each group at the same price of 5000, so a change to one of them should
 * be weighed against the other two.
 */
const { mailClasses, clothClasses, leatherClasses } = classGroups;

// biome-ignore format: a table
export const reliquaryItems = items({
  reliquary_plate_chest: armor('Reliquary Guard Hauberk', 'uncommon', 'chest', 'mail', { armor: 90, sta: 2, str: 1 }, 240, { requiredClass: mailClasses }),
  reliquary_leather_chest: armor('Dustwarden Jerkin', 'uncommon', 'chest', 'leather', { armor: 55, agi: 2, sta: 1 }, 215, { requiredClass: leatherClasses }),
  reliquary_cloth_chest: armor('Shroud of the Reliquary', 'uncommon', 'chest', 'cloth', { armor: 30, int: 2, spi: 1 }, 205, { requiredClass: clothClasses }),
  reliquary_legs: armor('Vaultbound Legwraps', 'uncommon', 'legs', 'cloth', { armor: 48, sta: 2 }, 195),
  reliquary_helm: armor('Ossuary Watch Helm', 'uncommon', 'helmet', 'mail', { armor: 48, sta: 2, str: 1 }, 220, { requiredClass: mailClasses }),
  reliquary_shoulder: armor('Crumbled Spaulders', 'uncommon', 'shoulder', 'mail', { armor: 36, sta: 2 }, 175),
  reliquary_gloves_rog: armor('Bonewarden Grips', 'uncommon', 'gloves', 'leather', { armor: 36, agi: 2, sta: 1 }, 190, { requiredClass: leatherClasses }),
  deacon_reliquary_helm: armor("Deacon's Reliquary Helm", 'rare', 'helmet', 'mail', { armor: 105, sta: 4, str: 3 }, 540, { requiredClass: mailClasses }),
  varric_shadow_cowl: armor("Varric's Shadow Cowl", 'rare', 'helmet', 'cloth', { armor: 42, int: 4, spi: 3 }, 540, { requiredClass: clothClasses }),
  siltguard_helm: armor('Siltguard Helm', 'uncommon', 'helmet', 'mail', { armor: 52, sta: 2, str: 1 }, 230, { requiredClass: mailClasses }),
  bulwark_rusted_pauldrons: armor('Bulwark-Rusted Pauldrons', 'uncommon', 'shoulder', 'mail', { armor: 40, sta: 2 }, 210, { requiredClass: mailClasses }),
  nhalias_bell_maul: weapon("Nhalia's Bell-Maul", 'rare', [38, 58, 3.5], 560, { stats: { str: 3, sta: 2 }, requiredClass: mailClasses }),
  reedstalker_jerkin: armor('Reedstalker Jerkin', 'uncommon', 'chest', 'leather', { armor: 58, agi: 2, sta: 1 }, 225, { requiredClass: leatherClasses }),
  mirejaw_fang_knife: dagger('Mirejaw Fang-Knife', 'uncommon', [14, 22, 1.8], 200, { stats: { agi: 2 }, requiredClass: leatherClasses }),
  widow_silk_hood: armor('Widow-Silk Hood', 'rare', 'helmet', 'leather', { armor: 36, agi: 3, sta: 2 }, 520, { requiredClass: leatherClasses }),
  cantors_drowned_sash: armor("Cantor's Drowned Sash", 'uncommon', 'waist', 'cloth', { armor: 18, int: 2, spi: 1 }, 205, { requiredClass: clothClasses }),
  corpse_candle_focus: weapon('Corpse-Candle Focus', 'uncommon', [9, 15, 2], 195, { stats: { int: 2, spi: 2 }, requiredClass: clothClasses }),
  nhalias_litany_rod: weapon("Nhalia's Litany Rod", 'rare', [18, 30, 3.2], 550, { stats: { int: 4, spi: 2 }, requiredClass: clothClasses }),
  blackwater_vanguard_chest: armor('Blackwater Vanguard Chestguard', 'epic', 'chest', 'mail', { armor: 220, str: 9, sta: 8 }, 5000, { requiredClass: mailClasses }),
  siltstep_leggings: armor('Siltstep Leggings', 'epic', 'legs', 'leather', { armor: 130, agi: 9, sta: 7 }, 5000, { requiredClass: leatherClasses }),
  sunken_reliquary_hood: armor('Sunken Reliquary Hood', 'epic', 'helmet', 'cloth', { armor: 75, int: 10, sta: 7 }, 5000, { requiredClass: clothClasses }),
  litany_legs: armor('Silt-Walker Greaves', 'uncommon', 'legs', 'cloth', { armor: 58, sta: 3 }, 235),
  litany_shoulder: armor('Blackwater Drift Mantle', 'uncommon', 'shoulder', 'mail', { armor: 44, sta: 3 }, 215),
  litany_gloves_rog: armor('Reed-Bound Handwraps', 'uncommon', 'gloves', 'leather', { armor: 44, agi: 2, sta: 2 }, 225, { requiredClass: leatherClasses }),
  litany_plate_chest: armor('Sump-Warden Cuirass', 'uncommon', 'chest', 'mail', { armor: 108, sta: 3, str: 2 }, 290, { requiredClass: mailClasses }),
  litany_leather_chest: armor('Silt-Deep Vestment', 'uncommon', 'chest', 'leather', { armor: 66, agi: 3, sta: 2 }, 265, { requiredClass: leatherClasses }),
  litany_cloth_chest: armor('Choir-Drowned Raiment', 'uncommon', 'chest', 'cloth', { armor: 36, int: 3, spi: 2 }, 250, { requiredClass: clothClasses }),
  litany_helm: armor("Reliquant's Drowned Cowl", 'uncommon', 'helmet', 'cloth', { armor: 32, int: 3, spi: 2 }, 255, { requiredClass: clothClasses }),
  sister_nhalia_choir_plate: armor("Sister Nhalia's Choir-Forged Plate", 'rare', 'chest', 'mail', { armor: 150, str: 5, sta: 4 }, 650, { requiredClass: mailClasses }),
  drowned_choir_fang: dagger('Drowned Choir-Fang', 'rare', [20, 32, 1.7], 620, { stats: { agi: 4, sta: 3 }, requiredClass: leatherClasses }),
});

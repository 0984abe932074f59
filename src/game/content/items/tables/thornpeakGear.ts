// The uncommon and rare gear of the peaks and of the Gravewyrm Sanctum.

import { classGroups } from '../classGroups';
import { gradedArmor, gradedDagger, gradedWeapon } from './gradedRows';
import { armor, dagger, held, items, weapon } from './rows';

/**
 * Builds the uncommon and rare rows, grouped by where they come from, with the caster and druid
 * pieces gathered at the end. Most rows go through the graded builders, giving a quality and level
 * pair and a stat ratio. A few use armor(), weapon(), dagger() or held(), where the stats are
 * final points. The constants above the table are ready-made last arguments that limit a row to a
 * class group, and two of them also carry a hand setting. Rows pass them whole or spread them
 * beside stats and procs.
 */
const mail = { requiredClass: classGroups.mailClasses };
/**
 * Serves daggers as well as leather armour. The Boneglass Shiv spreads it because that row also
 * needs stats and a proc in the same argument; the Ogre's Toothpick has no other extras and passes
 * it whole.
 */
const leather = { requiredClass: classGroups.leatherClasses };
/**
 * Only three robes and slippers take this. Other cloth pieces, such as Bree's Fur-Lined Treads
 * with agility and stamina, leave it out and stay without a class limit.
 */
const cloth = { requiredClass: classGroups.clothClasses };
/**
 * Goes on weapons whose ratios are in strength and stamina. The ratio sets the lean: Brutok's Only
 * Idea at 3 to 1 puts three quarters of its weight on strength, while the Cudgel of the Last Crag
 * Warden at 2 to 3 favours stamina.
 */
const melee = { requiredClass: classGroups.meleeClasses };
/**
 * Goes on the graded staves, whose ratios are in intellect and spirit. It holds staffClasses, a
 * separate group from the clothClasses used for robes, so a change to one list does not carry over
 * to the other.
 */
const caster = { requiredClass: classGroups.staffClasses };
/**
 * Shared by the two greatstaff and maul rows at the end of the table. Those use weapon(), so their
 * swings and stats are written out in full: { str: 5, agi: 4, sta: 4 } means thirteen points, not
 * a ratio. The const assertion keeps 'twohand' as a literal type; without it the property would
 * widen to string.
 */
const feral = { hand: 'twohand', requiredClass: classGroups.druidClasses } as const;
/**
 * Both quivers are built by held(), which puts them in the offhand slot, and this marks them as
 * not occupying the hand. Their stats are final points too, so the Cragmaw Huntquiver gives 3
 * agility and 1 stamina.
 */
const quiver = { occupiesHand: false, requiredClass: classGroups.hunterClasses } as const;

// The stats of a graded row are proportions, not points.
// biome-ignore format: a table
export const thornpeakGear = items({
  // Stalker Ridge
  ridgestalker_treads: gradedArmor("Bree's Fur-Lined Treads", ['uncommon', 14], 'feet', 'cloth', { agi: 3, sta: 2 }, 600),
  cragmaw_prowlboots: gradedArmor('Prowlboots of the Old Summit', ['rare', 14], 'feet', 'leather', { agi: 2, sta: 1 }, 720, leather),
  cragmaw_huntcord: gradedArmor('Whisker-Braided Huntcord', ['rare', 14], 'waist', 'leather', { agi: 4, sta: 3 }, 700, leather),
  cragmaw_huntquiver: held('Cragmaw Huntquiver', 'rare', { agi: 3, sta: 1 }, 240, quiver),
  boneglass_shiv: dagger('Boneglass Shiv', 'rare', [17, 27, 1.7], 3000, {
    ...leather,
    stats: { agi: 7, sta: 3 },
    weaponProcs: [
      {
        id: 'boneglass_cut', name: 'Boneglass Cut', trigger: 'weaponHit', chance: 0.06,
        effects: [{ kind: 'dot', name: 'Boneglass Cut', school: 'physical', perTick: 4, interval: 2, duration: 6 }],
      },
    ],
  }),

  // Deeprock Burrows
  ironvein_pickblade: gradedDagger('Reground Pick-Point', ['uncommon', 16], 1.8, { agi: 5, sta: 2 }, 880, leather),
  ironvein_lantern_staff: gradedWeapon("Foreman's Lantern-Pole", ['uncommon', 16], 3, { int: 4, spi: 3 }, 880, caster),

  // The ogres
  drogmar_warboots: gradedArmor("Drogmar's Gate-Kickers", ['uncommon', 17], 'feet', 'mail', { str: 1, sta: 1 }, 820, mail),
  drogmars_skullcleaver: gradedWeapon("Drogmar's Final Offer", ['rare', 17], 2.6, { str: 2, sta: 1 }, 2000, melee),
  ogre_bonecharm_staff: gradedWeapon('Rattlestaff of Seven Clans', ['rare', 17], 3, { int: 2, spi: 1 }, 2000, caster),
  gutripper_shiv: gradedDagger("Ogre's Toothpick", ['rare', 17], 1.7, { agi: 3, sta: 1 }, 2000, leather),
  skullsmasher_warbelt: armor("Skullsmasher's Warbelt", 'uncommon', 'chest', 'mail', { armor: 96, sta: 5, str: 3 }, 1050),
  brutoks_maul: gradedWeapon("Brutok's Only Idea", ['rare', 17], 2.8, { str: 3, sta: 1 }, 2000, melee),
  crag_warden_cudgel: gradedWeapon('Cudgel of the Last Crag Warden', ['rare', 17], 2.4, { str: 2, sta: 3 }, 2000, melee),
  skullsplitter_dirk: gradedDagger('Marrow-Finder', ['rare', 17], 1.8, { agi: 3, sta: 2 }, 2000, leather),

  // Stormcrag
  stormshard_leggings: armor('Shard-Quilted Leggings', 'uncommon', 'legs', 'cloth', { armor: 110, sta: 5 }, 900),

  // The Revenant Fields and the cult
  boneplate_vest: gradedArmor('Cuirass of the Relieved Watch', ['uncommon', 19], 'chest', 'mail', { str: 3, sta: 5 }, 950, mail),
  revenant_silk_robe: gradedArmor('Robe of Struck Colours', ['uncommon', 19], 'chest', 'cloth', { int: 5, spi: 3 }, 950, cloth),
  nightwalk_jerkin: gradedArmor("Night Picket's Jerkin", ['uncommon', 19], 'chest', 'leather', { agi: 3, sta: 1 }, 950, leather),
  marrowlord_boneboots: gradedArmor("Varkas's Marching Boots", ['uncommon', 19], 'feet', 'mail', { str: 2, sta: 3 }, 1050, mail),
  zealotsbane_blade: gradedWeapon("Zealot's Rest", ['uncommon', 19], 2.3, { str: 3, sta: 1 }, 1000, melee),
  emberwood_staff: gradedWeapon('Lightning-Struck Crozier', ['uncommon', 19], 3.1, { int: 3, spi: 1 }, 1000, caster),
  cultist_flayer: gradedDagger('Descant Knife', ['uncommon', 19], 1.6, { agi: 1 }, 1000, leather),
  emberwing_legguards: gradedArmor('Cinderscale Legguards', ['rare', 19], 'legs', 'mail', { str: 1, sta: 1 }, 2200, mail),
  emberfang_warblade: gradedWeapon("Voskar's Eyetooth", ['rare', 19], 2.5, { str: 2, sta: 1 }, 2400, melee),

  // The Gravewyrm Sanctum
  korgaths_chainwraps: armor("Korgath's Broken Chains", 'rare', 'legs', 'cloth', { armor: 125, sta: 12 }, 2200),
  boneguard_breastplate: gradedArmor("Doorkeeper's Ribcage", ['rare', 20], 'chest', 'mail', { str: 1, sta: 2 }, 2500, mail),
  staff_of_velkhar: gradedWeapon("Velkhar's Baton", ['rare', 20], 2.9, { int: 3, spi: 2 }, 2600, caster),
  shadowmeld_tunic: gradedArmor('Nightveil Tunic', ['rare', 20], 'chest', 'leather', { agi: 3, sta: 1 }, 2500, leather),
  gravewyrm_scale_hauberk: gradedArmor("Hauberk of Korzul's Scales", ['rare', 20], 'chest', 'mail', { str: 3, sta: 2 }, 3000, mail),
  wyrmcult_grand_robe: gradedArmor("Grand Precentor's Robe", ['rare', 20], 'chest', 'cloth', { int: 2, spi: 1 }, 3000, cloth),
  wyrmscale_jerkin: gradedArmor('Wyrmbelly Jerkin', ['rare', 20], 'chest', 'leather', { agi: 3, sta: 2 }, 3000, leather),
  gravewyrm_stalkers_treads: gradedArmor('Let-Him-Sleep Treads', ['rare', 20], 'feet', 'leather', { agi: 3, sta: 1 }, 1900, leather),
  gravewyrm_sabatons: gradedArmor('Talon-Toed Sabatons', ['rare', 20], 'feet', 'mail', { str: 1, sta: 1 }, 1900, mail),
  wyrmcult_soulsteps: gradedArmor('Processional Slippers', ['rare', 20], 'feet', 'cloth', { int: 5, spi: 3 }, 1900, cloth),
  gravewyrm_bone_quiver: held('Gravewyrm Bone Quiver', 'rare', { agi: 4, sta: 2 }, 360, quiver),

  // For whoever casts in leather or mail, or fights on four legs.
  wildgrove_cinch: gradedArmor('Juniper-Root Cinch', ['uncommon', 14], 'waist', 'leather', { int: 3, spi: 1 }, 420),
  cragward_pauldrons: gradedArmor("Cairn-Tender's Pauldrons", ['uncommon', 14], 'shoulder', 'mail', { int: 1, spi: 1 }, 450),
  moonbark_vestments: gradedArmor('Silver Birch Vestments', ['rare', 15], 'chest', 'leather', { int: 3, spi: 2 }, 1500),
  peaksong_helm: gradedArmor('Helm of the Whistling Pass', ['rare', 15], 'helmet', 'mail', { int: 2, spi: 1 }, 1400),
  stormchant_gauntlets: gradedArmor('Fuse-Scorched Gauntlets', ['rare', 16], 'gloves', 'mail', { int: 5, spi: 2 }, 1400),
  cragprowl_belt: gradedArmor("Goatherd's Charm-Belt", ['uncommon', 16], 'waist', 'leather', { int: 2, spi: 3 }, 440),
  stormroot_cowl: gradedArmor('Cowl of the Wind-Bent Pine', ['rare', 17], 'helmet', 'leather', { int: 3, spi: 2 }, 1600),
  thunderward_legguards: gradedArmor('Earthing Legguards', ['rare', 17], 'legs', 'mail', { int: 2, spi: 1 }, 1800),
  revenantstep_treads: gradedArmor('Treads of the Eaten Pilgrim', ['uncommon', 17], 'feet', 'leather', { int: 3, spi: 2 }, 460),
  shardfang_grips: gradedArmor('Rime-Knuckled Grips', ['rare', 18], 'gloves', 'leather', { int: 3, spi: 1 }, 1500),
  shardsong_mantle: gradedArmor('Mantle of the Bass Line', ['rare', 19], 'shoulder', 'cloth', { int: 1, spi: 1 }, 1700),
  wyrmcult_spellgrips: gradedArmor("Bottler's Gloves", ['rare', 19], 'gloves', 'cloth', { int: 2, spi: 1 }, 1600),
  thornpeak_wildwraps: gradedArmor('Snowline Wildwraps', ['rare', 19], 'legs', 'leather', { int: 3, spi: 2 }, 1900),
  stormvotive_hauberk: gradedArmor('Hauberk of the Burnt Offering', ['rare', 19], 'chest', 'mail', { int: 2, spi: 1 }, 2200),
  cryptbloom_shoulderguards: gradedArmor("Malric's Funeral Lilies", ['rare', 20], 'shoulder', 'leather', { int: 2, spi: 3 }, 1900),
  cragthorn_greatstaff: weapon('Cragthorn Greatstaff', 'rare', [40, 55, 3.5], 1400, { ...feral, stats: { str: 5, agi: 4, sta: 4 } }),
  gravewyrm_thornmaul: weapon('Gravewyrm Thornmaul', 'rare', [48, 65, 3.6], 3200, { ...feral, stats: { str: 7, agi: 5, sta: 5 } }),
});

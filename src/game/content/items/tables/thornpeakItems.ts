import { classGroups } from '../classGroups';
import { armor, dagger, goods, items, material, questItem, reins, weapon } from './rows';
import { thornpeakEpics } from './thornpeakEpics';
import { thornpeakGear } from './thornpeakGear';

const thornpeakGoods = items({
  highwatch_summons: questItem('Highwatch Summons', 'q_highwatch_summons'),
  ridge_stalker_pelt: questItem('Ridge Stalker Pelt', 'q_stalker_pelts'),
  glowing_wax: questItem('Glowing Wax', 'q_glowing_wax'),
  ogre_war_totem: questItem('Ogre War Totem', 'q_ogre_totems'),
  storm_core: questItem('Storm Core', 'q_shard_cores'),
  kazzix_heartshard: questItem("Kazzix's Heartshard", 'q_kazzix'),
  wyrmcult_orders: questItem('Wyrmcult Orders', 'q_cult_orders'),
  ritual_phylactery: questItem('Ritual Phylactery', 'q_necromancers'),
  vanguard_bone: questItem('Vanguard Bone', 'q_revenant_vanguard'),
  gravewyrm_sigil: questItem('Gravewyrm Sigil', 'q_wyrm_sigils'),
  blessed_embers: questItem('Blessed Embers', 'q_breaking_the_seal'),
  sanctum_key_shard: questItem('Sanctum Key Shard', 'q_sanctum_gate'),
  runed_bone_shard: questItem('Runed Bone Shard', 'q_nythraxis_restless_dead'),
  grave_sir_aldren: questItem('Grave of Captain Aldren', 'q_nythraxis_graves'),
  grave_high_priest_malric: questItem('Grave of High Priest Malric', 'q_nythraxis_graves'),
  grave_captain_voss: questItem('Grave of Royal Assassin Voss', 'q_nythraxis_graves'),
  ancient_crypt_door: questItem('Ancient Crypt Door', 'q_nythraxis_sealed_crypt'),
  captains_crest: questItem('Crypt Keystone Upper', 'q_nythraxis_sealed_crypt'),
  priests_sigil: questItem('Crypt Keystone Lower', 'q_nythraxis_sealed_crypt'),
  royal_seal: questItem('Ancient Diary', 'q_nythraxis_sealed_crypt'),
  crypt_keystone: questItem('Crypt Keystone', 'q_nythraxis_bound_guardian', { quality: 'uncommon' }),
  crypt_ritual_circle: questItem('Ritual Circle', 'q_nythraxis_bound_guardian'),
  kings_signet: questItem("King's Signet", 'q_nythraxis_bound_guardian', { quality: 'rare' }),

  reins_shadowjump_toad: reins('Reins of Kama-Kage the Shadow-Jump Toad', 'uncommon', 'shadowjump_toad'),
  reins_stormfeather_griffin: reins('Reins of the Sky-Reach Stormfeather', 'uncommon', 'stormfeather_griffin'),
  reins_thunderstrut_gobbler: reins('Reins of Thunderstrut the Grand Gobbler', 'epic', 'thunderstrut_gobbler'),

  // Sold in Highwatch.
  trail_hardtack: goods('food', 'Highwatch Trail Hardtack', 'common', 75, { foodHp: 552, buyValue: 1200 }),
  meltwater_flask: goods('drink', 'Meltwater Flask', 'common', 75, { drinkMana: 672, buyValue: 1200 }),
  roast_mountain_goat: goods('food', 'Roast Mountain Goat', 'common', 150, { foodHp: 874, buyValue: 2500 }),
  glacier_melt: goods('drink', 'Glacier Melt', 'common', 150, { drinkMana: 900, buyValue: 2500 }),
  highwatch_warblade: weapon('Highwatch Warblade', 'common', [15, 24, 2.3], 600, { buyValue: 6000 }),
  highwatch_greatsword: weapon('Highwatch Greatsword', 'common', [26, 40, 3.4], 680, {
    hand: 'twohand',
    buyValue: 6800,
  }),
  highwatch_wallshield: armor('Highwatch Wallshield', 'common', 'offhand', 'mail', { armor: 112, sta: 2 }, 560, {
    buyValue: 5600,
    requiredClass: classGroups.mailClasses,
    shield: true,
    blockValue: 14,
  }),
  craghorn_staff: weapon('Craghorn Staff', 'common', [16, 27, 3], 600, { stats: { int: 2 }, buyValue: 6000 }),
  icevein_dirk: dagger('Icevein Dirk', 'common', [10, 16, 1.8], 600, { buyValue: 6000 }),
  highwatch_breastplate: armor('Highwatch Breastplate', 'common', 'chest', 'mail', { armor: 160 }, 700, {
    buyValue: 7000,
  }),
  peakwool_robe: armor('Peakwool Robe', 'common', 'chest', 'cloth', { armor: 50 }, 500, { buyValue: 5000 }),
  stalkerhide_jerkin: armor('Prowlhide Jerkin', 'common', 'chest', 'leather', { armor: 95 }, 600, { buyValue: 6000 }),
  cragwalker_boots: armor('Cragwalker Boots', 'common', 'feet', 'leather', { armor: 55 }, 400, { buyValue: 4000 }),
  windguard_leggings: armor('Windguard Leggings', 'common', 'legs', 'leather', { armor: 70 }, 450, { buyValue: 4500 }),

  old_cragmaws_pelt: material("Old Cragmaw's Pelt", 'uncommon', 300),
  emberwing_cinderscale: material('Emberwing Cinderscale', 'uncommon', 320),
  ogre_toe_ring: material('Ogre Toe Ring', 'poor', 25),
  cracked_ogre_tusk: material('Cracked Ogre Tusk', 'poor', 42),
  inert_storm_shard: material('Inert Storm Shard', 'poor', 28),
  frayed_prayer_beads: material('Frayed Prayer Beads', 'poor', 30),
  cracked_wyrm_scale: material('Cracked Wyrm Scale', 'poor', 35),
});

export const thornpeakItems = { ...thornpeakGoods, ...thornpeakGear, ...thornpeakEpics };

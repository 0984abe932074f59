import { type LootEntry, oneOf } from '../zones/mob';
import { dungeonDefs } from './dungeonDefs';

export const RAID_BOSS_ID = 'nythraxis_scourge_of_thornpeak';

export const heroicDungeonIds = [
  'hollow_crypt',
  'sunken_bastion',
  'drowned_temple',
  'gravewyrm_sanctum',
  'wildheart_basin',
  'nythraxis_boss_arena',
] as const;

/** Whose gear has heroic variants. It fills by itself as those dungeons get their spawns. */
export const heroicSourceMobIds: ReadonlySet<string> = new Set(
  heroicDungeonIds.flatMap((id) => dungeonDefs[id]?.spawns.map(({ mobId }) => mobId) ?? []),
);

/** The stronger mounts are the rarer, wherever they drop. */
const heroicMountChance = { common: 0.005, rare: 0.001, raid: 0.001 };

/** What a boss drops on top of his usual loot in a heroic run, by his template. */
export const heroicLootTable: Readonly<Record<string, readonly LootEntry[]>> = {
  morthen: [
    ...oneOf('morthen_heroic', {
      morthens_cryptforged_hauberk: 0.25,
      shadowpulse_handwraps: 0.25,
      bonechill_striders: 0.25,
      lunarward_cinch: 0.25,
    }),
    ...oneOf('morthen_heroic2', { cryptplate_helm: 0.34, shadowpulse_slippers: 0.33, bonechill_cord: 0.33 }),
    { itemId: 'reins_stormfeather_griffin', chance: heroicMountChance.common },
  ],
  vael_the_mistcaller: [
    ...oneOf('vael_heroic', { mistcallers_fang: 0.34, tidebound_spaulders: 0.33, sash_of_the_sunken_court: 0.33 }),
    ...oneOf('vael_heroic2', {
      mistforged_pauldrons: 0.25,
      tideguard_faceguard: 0.25,
      sunken_court_mantle: 0.25,
      dreamroot_boots: 0.25,
    }),
    { itemId: 'reins_shadowjump_toad', chance: heroicMountChance.common },
  ],
  ysolei: [
    ...oneOf('ysolei_heroic', {
      lunar_tide_greatstaff: 0.25,
      tidewoven_trousers: 0.25,
      choirmothers_casque: 0.25,
      stormbark_mantle: 0.25,
    }),
    ...oneOf('ysolei_heroic2', { lunar_choir_leggings: 0.34, choir_blessed_spaulders: 0.33, tideworn_warboots: 0.33 }),
    { itemId: 'reins_grag_bear', chance: heroicMountChance.rare },
  ],
  korzul_the_gravewyrm: [
    ...oneOf('korzul_heroic', { gravewyrm_cleaver: 0.34, shroud_of_the_gravewyrm: 0.33, sanctum_prowlers_grips: 0.33 }),
    ...oneOf('korzul_heroic2', {
      gravewyrm_claws: 0.25,
      gravescale_girdle: 0.25,
      wyrmchoir_handwraps: 0.25,
      wildsoul_maul: 0.25,
    }),
    { itemId: 'reins_stalkglider_snail', chance: heroicMountChance.rare },
  ],
  wildheart_beastmaster: [{ itemId: 'heroic_duskwhisper', chance: 0.18 }],
  wildheart_high_priest: [
    ...oneOf('wildheart_heroic', {
      basin_stalkers_tunic: 0.34,
      verdant_heart_vestment: 0.33,
      sunbone_ritual_hauberk: 0.33,
    }),
    ...oneOf('wildheart_heroic2', {
      greatfang_of_the_basin: 0.34,
      sunbone_oracles_crown: 0.33,
      bloodmane_war_legguards: 0.33,
    }),
    { itemId: 'reins_grag_bear', chance: heroicMountChance.rare },
    { itemId: 'reins_stalkglider_snail', chance: heroicMountChance.rare },
  ],
  [RAID_BOSS_ID]: [
    ...oneOf('nythraxis_heroic_weapon', {
      deathless_greatblade: 0.34,
      scepter_of_the_deathless_court: 0.33,
      stormcallers_focus: 0.33,
    }),
    { itemId: 'reins_grag_bear', chance: heroicMountChance.raid },
    { itemId: 'reins_stalkglider_snail', chance: heroicMountChance.raid },
    { itemId: 'reins_stormfeather_griffin', chance: heroicMountChance.common },
    { itemId: 'reins_shadowjump_toad', chance: heroicMountChance.common },
  ],
};

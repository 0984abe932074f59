// The creatures of the KAL7 campaign, from which that profile will build its templates.
import { clamp } from '../shared/formulas';

/** What may spawn on each map of the arc, in the maps' order. */
export const kal7MobRosters: readonly (readonly string[])[] = [
  'forest_wolf thorn_imp rabid_boar bandit_cutthroat moss_skeleton briar_guard owlbear_cub dire_wolf',
  'thorn_imp forest_wolf bandit_cutthroat moss_skeleton rabid_boar owlbear_cub dire_wolf briar_guard',
  'forest_wolf rabid_boar thorn_imp briar_guard moss_skeleton bandit_cutthroat owlbear_cub dire_wolf',
  'bandit_cutthroat moss_skeleton briar_guard dire_wolf forest_wolf crypt_rat skeleton_spearman',
  'crypt_rat grave_crawler skeleton_spearman candle_wraith ghoul_biter bone_marauder iron_skeleton_knight',
  'crypt_rat candle_wraith skeleton_spearman grave_crawler ghoul_biter tomb_acolyte iron_skeleton_knight',
  'crypt_rat grave_crawler skeleton_spearman bone_marauder candle_wraith tomb_acolyte ghoul_biter iron_skeleton_knight',
  'skeleton_spearman candle_wraith grave_crawler ghoul_biter crypt_rat tomb_acolyte iron_skeleton_knight bone_marauder',
  'bog_goblin_scout bog_goblin_slinger mud_zombie fen_wisp reed_stalker fungal_thrall',
  'bog_goblin_scout bog_goblin_slinger mud_zombie fen_wisp marsh_leechman fungal_thrall reed_stalker bog_troll_runt',
  'marsh_leechman mud_zombie bog_goblin_slinger fungal_thrall fen_wisp bog_troll_runt reed_stalker',
  'bog_goblin_scout mud_zombie bog_goblin_slinger reed_stalker fen_wisp bog_troll_runt fungal_thrall marsh_leechman',
  'sand_skitter desert_bandit scarab_servant dust_mummy jackal_raider glass_scorpion',
  'scarab_servant sand_skitter desert_bandit jackal_raider dust_mummy glass_scorpion dune_revenant',
  'lava_imp ash_zombie cinder_hound magma_goblin obsidian_guard flame_acolyte basalt_brute glass_scorpion',
  'magma_goblin cinder_hound obsidian_guard ash_zombie lava_imp basalt_brute flame_acolyte',
  'frost_goblin winter_wolf snow_wraith ice_skeleton frostbite_ghoul icebound_knight',
  'frost_goblin winter_wolf snow_wraith ice_skeleton frostbite_ghoul icebound_knight',
  'void_bat night_stalker blood_cultist shadow_knight snow_wraith',
  'frost_goblin shadow_knight night_stalker snow_wraith blood_cultist frostbite_ghoul void_bat icebound_knight',
].map((roster) => roster.split(' '));

/** One without a row is a beast that goes by its id. */
export const kal7MobNames: Readonly<Record<string, { family: string; names: string[] }>> = {
  forest_wolf: { family: 'beast', names: ['Lobo', 'Loba'] },
  thorn_imp: { family: 'demon', names: ['Diabo Espinhoso'] },
  rabid_boar: { family: 'beast', names: ['Javali Enfurecido'] },
  bandit_cutthroat: { family: 'humanoid', names: ['Salteador'] },
  moss_skeleton: { family: 'undead', names: ['Esqueleto de Musgo'] },
  briar_guard: { family: 'humanoid', names: ['Guarda de Espinhos'] },
  dire_wolf: { family: 'beast', names: ['Lobo Sinistro'] },
  owlbear_cub: { family: 'beast', names: ['Filhote de Urso-Coruja'] },
  crypt_rat: { family: 'beast', names: ['Rato da Cripta'] },
  grave_crawler: { family: 'undead', names: ['Rastejante de Tumba'] },
  skeleton_spearman: { family: 'undead', names: ['Lanceiro Esqueleto'] },
  candle_wraith: { family: 'undead', names: ['Espectro de Vela'] },
  bone_marauder: { family: 'undead', names: ['Saqueador de Ossos'] },
  ghoul_biter: { family: 'undead', names: ['Carniçal Mordaz'] },
  bog_goblin_scout: { family: 'humanoid', names: ['Batedor Goblin'] },
  bog_goblin_slinger: { family: 'humanoid', names: ['Fundibalarío Goblin'] },
  mud_zombie: { family: 'undead', names: ['Zumbi de Lodo'] },
  fen_wisp: { family: 'elemental', names: ['Fogo-Fátuo'] },
  marsh_leechman: { family: 'humanoid', names: ['Homem-Sanguessuga'] },
  fungal_thrall: { family: 'humanoid', names: ['Servo Fúngico'] },
  reed_stalker: { family: 'humanoid', names: ['Espreitador de Juncos'] },
  sand_skitter: { family: 'reptile', names: ['Skitter de Areia'] },
  desert_bandit: { family: 'humanoid', names: ['Bandido do Deserto'] },
  scarab_servant: { family: 'reptile', names: ['Servo Escaravelho'] },
  dust_mummy: { family: 'undead', names: ['Múmia de Pó'] },
  jackal_raider: { family: 'beast', names: ['Chacal Saqueador'] },
  lava_imp: { family: 'demon', names: ['Diabo de Lava'] },
  ash_zombie: { family: 'undead', names: ['Zumbi de Cinzas'] },
  cinder_hound: { family: 'beast', names: ['Cão de Cinzas'] },
  magma_goblin: { family: 'demon', names: ['Goblin de Magma'] },
  obsidian_guard: { family: 'humanoid', names: ['Guarda de Obsidiana'] },
  frost_goblin: { family: 'demon', names: ['Goblin do Gelo'] },
  winter_wolf: { family: 'beast', names: ['Lobo do Inverno'] },
  snow_wraith: { family: 'undead', names: ['Espectro da Neve'] },
  ice_skeleton: { family: 'undead', names: ['Esqueleto de Gelo'] },
  void_bat: { family: 'beast', names: ['Morcego do Vazio'] },
  night_stalker: { family: 'demon', names: ['Perseguidor Noturno'] },
  blood_cultist: { family: 'humanoid', names: ['Cultista Sangrento'] },
  shadow_knight: { family: 'undead', names: ['Cavaleiro das Sombras'] },
};

const XP_CURVE = [
  34, 173, 687, 3078, 12958, 37444, 132290, 915233, 1948427, 4294479, 5436523, 14330260, 16902756, 63755887, 216651910,
  478539849, 880830709, 2469385815, 8257622570, 24108716020,
];
const XP_DIVISORS = [1, 1, 2, 3, 3, 5, 5, 5, 24, 24, 24, 24, 36, 36, 36, 36, 60, 60, 60, 60];

/** `sequence` is the map's place in the arc, from 1. */
export function kal7KillXp(sequence: number): number {
  const index = clamp(Math.floor(sequence) - 1, 0, XP_CURVE.length - 1);
  return Math.max(1, Math.floor(XP_CURVE[index] / XP_DIVISORS[index]));
}

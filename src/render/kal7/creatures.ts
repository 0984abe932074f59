// Which body each creature of the campaign has. Many are those of the classic world, some of them in other colours.
import { kal7MobVisualKey, nameSlug } from '../../game/content/kal7/visualKeys';
import { own } from '../../game/content/shared/records';
import { type BodyTable, clipFiles, creature, painted, person, withStaff } from '../characters/bodies/bodyRows';
import { visualDefinitions } from '../characters/definitionTable';
import { creatureClips } from '../characters/motion/clipSets';
import type { VisualDefinition } from '../characters/visualDefinition';

/** The same body in the light of another colour, and at another size. */
const dyed = (key: string, tint: number, tintStrength: number, height = visualDefinitions[key].height) => ({
  ...visualDefinitions[key],
  tint,
  tintStrength,
  height,
});

const { variant_sump_troll_devourer: troll, variant_grave_silt_bulwark: ogre } = visualDefinitions;

/** The great foes stand this high beside a house. The rules make them larger than their kind by a quarter. */
const GREAT_HEIGHT = 4.5 / 1.25; // yards
/** They share their clips, and each strikes with two of them. So much weight takes its time to fall. */
const giant = (file: string, face: VisualDefinition['face'], attack: readonly string[]) =>
  painted(file, GREAT_HEIGHT, face, {
    animUrls: clipFiles('kal7_giants'),
    clips: { ...creatureClips, attack },
    deathTimeScale: 0.7,
  });

export const kal7CreatureBodies: BodyTable = {
  kal7_old_root: giant('kal7_old_root', [-0.12, 0.3, 0.3], ['Topple', 'Storm']),
  kal7_briar_colossus: giant('kal7_briar_colossus', [0.1, 0.02, 0.26], ['Slam', 'Storm']),
  kal7_rib_golem: giant('kal7_rib_golem', [0.08, 0.06, 0.22], ['Slam', 'Stomp']),
  kal7_beloved_bones: giant('kal7_beloved_bones', [0.1, 0.07, 0.24], ['Slam', 'Storm']),
  kal7_glass_colossus: giant('kal7_glass_colossus', [0.12, 0.02, 0.24], ['Slam', 'Storm']),
  kal7_old_fire: giant('kal7_old_fire', [0.08, 0.05, 0.26], ['Slam', 'Stomp']),
  kal7_frost_giant: giant('kal7_frost_giant', [0.08, 0.06, 0.24], ['Slam', 'Stomp']),
  kal7_forge_golem: giant('kal7_forge_golem', [0.1, 0.06, 0.24], ['Slam', 'Stomp']),
  kal7_snow_dragon: painted('kal7_snow_dragon', GREAT_HEIGHT, visualDefinitions.variant_rift_boss_storm.face),

  kal7_thorn_imp: painted('kal7_thorn_imp', 1.25, [0.16, 0.03, 0.28]),
  kal7_bog_goblin: painted('kal7_bog_goblin', 1.35, [0.16, 0.06, 0.28]),
  kal7_bog_slinger: painted('kal7_bog_slinger', 1.3, [0.16, 0.06, 0.28]),
  kal7_magma_goblin: painted('kal7_magma_goblin', 1.4, [0.16, 0.06, 0.28]),
  kal7_frost_goblin: painted('kal7_frost_goblin', 1.35, [0.16, 0.06, 0.28]),
  kal7_scarab: painted('kal7_scarab', 1.32),
  kal7_scorpion: painted('kal7_scorpion', 1.7),
  kal7_owlbear: creature('kal7_owlbear', 1.35, [0, 0.2, 0.4], { tint: undefined }),
  kal7_bandit: dyed('mob_bandit', 0x3c5cc0, 0.8),
  kal7_moss_skeleton: painted('kal7_moss_skeleton', 1.8),
  kal7_crypt_rat: painted('kal7_crypt_rat', 1.3, visualDefinitions.mob_kobold_digger.face),
  kal7_spearman: person('kal7_spearman', 1.85, withStaff),
  kal7_candle_wraith: dyed('mob_ghost', 0xffb45a, 0.7),
  kal7_ghoul: painted('kal7_ghoul', 1.75, [0.1, 0.05, 0.28]),
  kal7_frost_ghoul: painted('kal7_frost_ghoul', 1.75, [0.1, 0.05, 0.28]),
  kal7_mud_zombie: painted('kal7_mud_zombie', 1.78),
  kal7_leechman: painted('kal7_leechman', 1.75, visualDefinitions.variant_mere_lurker.face),
  kal7_fungal_thrall: dyed('mob_mushroom_pixie', 0xd8c088, 0.5, 1.45),
  kal7_troll_runt: painted('kal7_troll', 1.6, troll.face),
  kal7_sand_skitter: painted('kal7_sand_skitter', 1.26),
  kal7_dust_mummy: dyed('variant_crypt_shambler', 0x80503c, 0.85),
  kal7_jackal: dyed('mob_wolf', 0x8c4830, 0.85, 1.1),
  kal7_cinder_hound: painted('kal7_cinder_hound', 1.35, visualDefinitions.variant_void_stalker.face),
  kal7_lava_imp: painted('kal7_lava_imp', 1.2, [0.16, 0.03, 0.28]),
  kal7_ash_zombie: painted('kal7_ash_zombie', 1.95),
  kal7_obsidian_guard: dyed('variant_rift_hellguard', 0x343c68, 0.9),
  kal7_snow_wraith: dyed('mob_ghost', 0x3ca89c, 0.85, 1.8),
  kal7_ice_skeleton: dyed('variant_rift_frost_revenant', 0x3c60a0, 0.75),
  kal7_mist_troll: dyed('variant_rift_marrow_troll', 0x4464c8, 0.8),
  kal7_crypt_knight: dyed('variant_fallen_captain_aldren', 0xd83c40, 0.8),
  kal7_drowned_ogre: painted('kal7_silt_ogre', ogre.height, ogre.face, { tint: 0x5898ff, tintStrength: 0.9 }),
  kal7_half_mask: person('kal7_half_mask', 2.3),
  kal7_barge_captain: person('kal7_barge_captain', 2.2, withStaff),
  kal7_shade_king: person('kal7_shade_king', 2.3),
  kal7_bastion_captain: person('kal7_bastion_captain', 2.65),
  kal7_aldemar: person('kal7_aldemar', 2.9),
  kal7_docker_troll: painted('kal7_troll', troll.height, troll.face, { tint: 0xff6840, tintStrength: 0.85 }),
  kal7_ballast_serpent: dyed('variant_sethrael_palecoil', 0x385090, 0.85),
  kal7_dune_revenant: dyed('variant_barrow_wight', 0x3c5890, 0.8),
  kal7_jailer_ogre: dyed('variant_brakka_wallbreaker', 0x4880ff, 0.9),
  kal7_noon_captain: dyed('variant_knight_commander_olen', 0xffe08c, 0.5),
  kal7_void_bat: dyed('mob_gravewing', 0x8a5cc8, 0.7),
  kal7_shadow_knight: dyed('variant_fallen_captain_aldren', 0x34284c, 0.85),
  kal7_white_alpha: dyed('variant_terrace_howler', 0xffffff, 0, 1.7),
  kal7_burnt_alpha: dyed('greyjaw', 0xd87a5a, 0.6, 1.6),
  kal7_camel: dyed('mob_stable_horse', 0xe8cc90, 0.5),
  kal7_cart: painted('kal7_cart', 2),
  kal7_barrow: painted('kal7_cart', 1.5),
  kal7_sledge: painted('kal7_sledge', 2),
  kal7_donkey: dyed('mob_stable_horse', 0x9a9aa4, 0.7, 1.5),
  kal7_girl: dyed('npc_lira_dewsong', 0xffffff, 0, 1.3),
  kal7_boy: dyed('npc_chronicler_osric_fenn', 0xffffff, 0, 1.35),
};

/** By the id that a creature has on every map. */
const byKind: Readonly<Record<string, string>> = {
  forest_wolf: 'mob_wolf',
  thorn_imp: 'kal7_thorn_imp',
  rabid_boar: 'mob_boar',
  bandit_cutthroat: 'kal7_bandit',
  moss_skeleton: 'kal7_moss_skeleton',
  briar_guard: 'mob_wildheart_ravager',
  owlbear_cub: 'kal7_owlbear',
  dire_wolf: 'greyjaw',
  crypt_rat: 'kal7_crypt_rat',
  grave_crawler: 'variant_bonechill_widow',
  skeleton_spearman: 'kal7_spearman',
  candle_wraith: 'kal7_candle_wraith',
  ghoul_biter: 'kal7_ghoul',
  bone_marauder: 'variant_rift_boneclad',
  iron_skeleton_knight: 'variant_nythraxis_skeleton_warrior',
  tomb_acolyte: 'delve_mob_acolyte',
  bog_goblin_scout: 'kal7_bog_goblin',
  bog_goblin_slinger: 'kal7_bog_slinger',
  mud_zombie: 'kal7_mud_zombie',
  fen_wisp: 'mob_glimmerwisp',
  reed_stalker: 'variant_fen_sprite',
  fungal_thrall: 'kal7_fungal_thrall',
  marsh_leechman: 'kal7_leechman',
  bog_troll_runt: 'kal7_troll_runt',
  sand_skitter: 'kal7_sand_skitter',
  desert_bandit: 'mob_bandit',
  scarab_servant: 'kal7_scarab',
  dust_mummy: 'kal7_dust_mummy',
  jackal_raider: 'kal7_jackal',
  glass_scorpion: 'kal7_scorpion',
  dune_revenant: 'kal7_dune_revenant',
  lava_imp: 'kal7_lava_imp',
  ash_zombie: 'kal7_ash_zombie',
  cinder_hound: 'kal7_cinder_hound',
  magma_goblin: 'kal7_magma_goblin',
  obsidian_guard: 'kal7_obsidian_guard',
  flame_acolyte: 'variant_wyrmcult_necromancer',
  basalt_brute: 'variant_rift_magma_brute',
  frost_goblin: 'kal7_frost_goblin',
  winter_wolf: 'variant_snowdrift_wolf',
  snow_wraith: 'kal7_snow_wraith',
  ice_skeleton: 'kal7_ice_skeleton',
  frostbite_ghoul: 'kal7_frost_ghoul',
  icebound_knight: 'variant_nythraxis_heroic_warrior_add',
  void_bat: 'kal7_void_bat',
  night_stalker: 'variant_void_stalker',
  blood_cultist: 'variant_rift_pact_acolyte',
  shadow_knight: 'kal7_shadow_knight',
};

/** Those with a name of their own, by its beginning. */
const byName: Readonly<Record<string, string>> = {
  abissal_alado: 'kal7_void_bat',
  mensageiro_das_sombras: 'kal7_shadow_knight',
  saqueador_mensageiro: 'kal7_jackal',
  bruxa_das_mares: 'delve_mob_acolyte',
  sapo: 'variant_bogtoad',
  capitao_meia_mascara: 'kal7_half_mask',
  alfa_da_lua_queimada: 'kal7_burnt_alpha',
  capataz_da_trilha_funda: 'variant_mogger',
  aranha_mae: 'variant_mirefen_broodmother',
  bruto_do_machado: 'variant_gorrak',
  raiz_velha: 'kal7_old_root',
  ancient_briar_colossus: 'kal7_briar_colossus',
  coveiro_dos_ossos: 'variant_sexton_marrow',
  abissal_da_fenda: 'variant_sundered_horror',
  cavaleiro_da_cripta: 'kal7_crypt_knight',
  conselheiro_sepulcral: 'variant_rift_pact_acolyte',
  esqueleto_do_salgueiro: 'kal7_moss_skeleton',
  cacador_de_desertores: 'kal7_bandit',
  isabel: 'variant_sister_nhalia',
  golem_de_costelas: 'kal7_rib_golem',
  colosso_dos_ossos: 'kal7_beloved_bones',
  troll_da_neblina: 'kal7_mist_troll',
  general_dos_ossos: 'variant_rift_boss_frost',
  capitao_dos_farois: 'variant_the_wreck_warden',
  serpente_do_canal: 'variant_sethrael_palecoil',
  ogro_da_coroa: 'kal7_drowned_ogre',
  rei_bog: 'variant_mirejaw_the_ravenous',
  capitao_das_barcacas: 'kal7_barge_captain',
  serpe_mae: 'variant_rift_boss_tide',
  troll_estivador: 'kal7_docker_troll',
  serpe_do_lastro: 'kal7_ballast_serpent',
  bandido_mor: 'kal7_shade_king',
  colosso_de_vidro: 'kal7_glass_colossus',
  guarda_de_ouro: 'variant_idol_guardian',
  rei_revenant_neferkar: 'variant_barrow_king',
  mumia_do_trono: 'variant_barrow_king',
  ogro_carcereiro: 'kal7_jailer_ogre',
  colosso_do_fogo: 'kal7_old_fire',
  sacerdote_do_cadinho: 'variant_wyrmcult_necromancer',
  golem_colosso: 'kal7_forge_golem',
  capitao_do_meio_dia: 'kal7_noon_captain',
  gigante_da_geada: 'kal7_frost_giant',
  alfa_branca: 'kal7_white_alpha',
  guarda_do_portao: 'variant_knight_commander_olen',
  dragao_da_neve: 'kal7_snow_dragon',
  porteiro_das_trevas: 'variant_rift_boss_pitlord',
  mae_das_trevas: 'variant_rift_boss_arcane',
  capitao_da_bastilha: 'kal7_bastion_captain',
  aldemar_meio_dia: 'kal7_aldemar',
  capitao_da_boa_aurora: 'variant_vael_the_mistcaller',
  mula: 'kal7_donkey',
  burro: 'kal7_donkey',
  camelo: 'kal7_camel',
  carroca: 'kal7_cart',
  carrinho: 'kal7_barrow',
  cesto: 'kal7_barrow',
  treno: 'kal7_sledge',
  ivo: 'npc_trader_wilkes',
  aprendiz: 'npc_chronicler_osric_fenn',
  carregador: 'npc_provisioner_hale',
  carreteiro: 'kal7_sledge',
  barqueiro_palido: 'npc_chronicler_osric_fenn',
  sacerdote_menor: 'kal7_boy',
  garoto: 'kal7_boy',
  sargento: 'npc_knight',
  professora: 'npc_weaver_amelle',
  padeira: 'npc_hearthkeeper_maeve',
  menina: 'kal7_girl',
  escudeira: 'npc_warden_kaldra',
  iris_meio_dia: 'kal7_girl',
};

/** Kinds that a quest's own creatures are known by. */
const kindsOfNames: readonly (readonly [RegExp, string])[] = [
  [/^lob[oa]_(de_brasa|de_cinzas)/, 'cinder_hound'],
  [/^lob[oa]_(do_inverno|do_desfiladeiro|das_muralhas)/, 'winter_wolf'],
  [/^lob[oa]/, 'forest_wolf'],
  [/^javali/, 'rabid_boar'],
  [/fogo_fatuo/, 'fen_wisp'],
  [/^espectro_da_neve|inverno$/, 'snow_wraith'],
  [/^espectro_(de_vela|sem_nome|apaga)/, 'candle_wraith'],
  [/goblin.*(magma|capataz)/, 'magma_goblin'],
  [/goblin.*gelo/, 'frost_goblin'],
  [/fundibul/, 'bog_goblin_slinger'],
  [/goblin/, 'bog_goblin_scout'],
  [/^(zumbi|morto)_de_lama/, 'mud_zombie'],
  [/^morto_de_geada/, 'frostbite_ghoul'],
  [/sanguessuga/, 'marsh_leechman'],
  [/^mumia/, 'dust_mummy'],
  [/^chacal/, 'jackal_raider'],
  [/escorpiao/, 'glass_scorpion'],
  [/revenant/, 'dune_revenant'],
  [/^(diabo|demonete)/, 'lava_imp'],
  [/^guarda_de_obsidiana/, 'obsidian_guard'],
  [/^bruto_de_basalto/, 'basalt_brute'],
  [/^perseguidor/, 'night_stalker'],
  [/cultista/, 'blood_cultist'],
  [/^cavaleiro_das_sombras/, 'shadow_knight'],
  [/^(saqueador|bandido|soldado)/, 'desert_bandit'],
  [/^feiticeira/, 'flame_acolyte'],
  [/^(acolito|sacerdotisa|mago)_/, 'tomb_acolyte'],
];

const MAP_ID = /^kal7_m\d\d-[a-z-]+_/;

/** By its kind or name; what neither table knows gets a body that its name suggests. */
export function kal7CreatureKey(templateId: string, name: string): string | null {
  const kind = templateId.replace(MAP_ID, '').replace(/^kal7_/, '');
  // Two maps have bodies of their own for some kinds.
  const ofMap = kal7MobVisualKey(templateId, name);
  if (ofMap === null) return null;
  if (/^kal7_m0[14]-/.test(templateId) && !['thorn_imp', 'owlbear_cub'].includes(kind)) return ofMap;
  const ofKind = own(byKind, kind);
  if (ofKind) return ofKind;
  const slug = nameSlug(name);
  const named = Object.keys(byName).find((beginning) => slug.startsWith(beginning));
  if (named) return byName[named];
  const alike = kindsOfNames.find(([pattern]) => pattern.test(slug));
  return alike ? byKind[alike[1]] : ofMap;
}

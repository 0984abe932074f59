// Every body the game can show, by visual key.
import { modularVisualKey } from '../../game/content/models/visualKeys';
import { PLAYER_CLASSES, type PlayerClass } from '../../game/content/shared/constants';
import { creatureClips, heroClips, hunterClips, paladinClips, townsfolkClips } from './motion/clipSets';
import type { Attachment, AttachOverride, VisualDefinition } from './visualDefinition';

export const MODULAR_BODY_URL = '/models/characters/warrior_modular.glb';
const CLASS_SKINS = 8;
const PERSON_HEIGHT = 1.8;

const clipFiles = (...names: string[]) => names.map((name) => `/models/animations/${name}.glb`);
const townsfolkClipFiles = clipFiles('rogue', 'rogue_hit_variety_anims', 'combat');
const heroClipFiles = [...townsfolkClipFiles, ...clipFiles('life')];
/** All clips are authored at the speed they play at. */
const asAuthored = { walkRef: 2.5, runRef: 7, attackTimeScale: 1, deathTimeScale: 1 };

const right = (model: string): Attachment => ({ model, bone: 'handslot.r' });
const left = (model: string): Attachment => ({ model, bone: 'handslot.l' });

export function classAttachments(cls: string): AttachOverride {
  if (cls === 'hunter') return { attach: [{ ...right('crossbow_2handed'), weapon: true }] };
  return { attach: [right('sword_b'), left('shield_round')], weaponSlots: [0], offhandSlot: 1 };
}

const classClips: Partial<Record<PlayerClass, VisualDefinition['clips']>> = {
  paladin: paladinClips,
  hunter: hunterClips,
};

const heightsWithHats: Partial<Record<PlayerClass, number>> = { mage: 2.1, druid: 2.04 };

function hero(cls: PlayerClass): VisualDefinition {
  return {
    ...asAuthored,
    ...classAttachments(cls),
    url: `/models/characters/${cls}.glb`,
    animUrls: heroClipFiles,
    height: heightsWithHats[cls] ?? PERSON_HEIGHT,
    clips: classClips[cls] ?? heroClips,
    skins: CLASS_SKINS,
  };
}

function modularHero(cls: PlayerClass): VisualDefinition {
  // The class's own file has no clips, so it need not be fetched for them.
  return { ...hero(cls), url: MODULAR_BODY_URL, modular: true, skins: 1, height: PERSON_HEIGHT };
}

type More = Partial<VisualDefinition>;
const creature = (file: string, height: number, face: VisualDefinition['face'], more: More = {}): VisualDefinition => ({
  ...asAuthored,
  url: `/models/creatures/${file}.glb`,
  height,
  clips: creatureClips,
  tint: 'entity',
  face,
  ...more,
});
const person = (file: string, height: number, more: More = {}): VisualDefinition => ({
  ...asAuthored,
  url: `/models/creatures/${file}.glb`,
  animUrls: townsfolkClipFiles,
  height,
  clips: townsfolkClips,
  ...more,
});
const untinted: More = { tint: undefined };
const lightlyTinted: More = { tint: 'entity', tintStrength: 0.2 };

/** To the tip of the hat. */
const namedPeopleHeights: Record<string, number> = {
  the_merchant: 1.95,
  marshal_redbrook: 1.9,
  trader_wilkes: 1.74,
  apothecary_lin: 1.7,
  aldric: 1.8,
  smith_haldren: 1.86,
  fisherman_brandt: 1.8,
  foreman_odell: 1.96,
  bursar_fernando: 1.9,
  card_master: 2,
  groundskeeper_bram: 1.8,
  chronicler_saul: 1.72,
  forgemistress_darva: 1.84,
  cook_marlow: 1.98,
  weaver_ottilie: 1.74,
  tinker_gizzel: 1.4,
  fury: 1.98,
  brother_halven: 1.82,
};
const CARRY_UPRIGHT = [
  'aldric',
  'fisherman_brandt',
  'groundskeeper_bram',
  'cook_marlow',
  'card_master',
  'weaver_ottilie',
];

export const npcPropSets: Readonly<Record<string, readonly Attachment[]>> = {
  none: [],
  staff: [right('staff')],
  walking_staff: [right('brasscrown_walking_staff')],
  oak_stave: [right('knotted_oak_stave')],
  tome: [right('staff'), { ...left('spellbook_open'), gripReference: 'Spellbook_open' }],
  crossbow: [right('crossbow_1handed')],
  hammer: [right('hammer_a')],
  woodaxe: [right('notched_woodaxe')],
  sword_shield: [right('sword_1handed'), left('shield_round')],
  sword: [right('sword_1handed')],
  scythe: [right('scythe')],
  knife: [right('whittler_s_knife')],
  spear: [right('spear_a')],
};

const definitions: Record<string, VisualDefinition> = {
  mob_wolf: creature('wolf', 1.15, [0.04, 0.1, 0.2]),
  greyjaw: creature('greyjaw', 1.3, [0.04, 0.1, 0.2]),
  mob_boar: creature('wild_boar', 1, [0, 0.16, 0.27]),
  mob_bear: creature('bear_form', 1.6, [0, 0.14, 0.36]),
  form_bear: creature('bear_form', 1.7, [0, 0.14, 0.36], untinted),
  form_cat: creature('cat_form', 1, [0.02, 0.08, 0.22], untinted),
  form_travel: creature('wolf', 1.25, [0.04, 0.1, 0.2], { tint: 0x9fd0ff }),
  mob_alpaca: creature('alpaca', 1.5, [0, 0.1, 0.24]),
  form_sheep: creature('alpaca', 1.1, [0, 0.1, 0.24], untinted),
  mob_spider: creature('spider', 0.9, [0.02, 0.1, 0.26]),
  mob_gloomshade: creature('gloomshade', 1.8, [0.08, 0.04, 0.3], { ...untinted, hover: 0.2 }),
  mob_emberkin: creature('emberkin', 1.2, [0.16, 0.03, 0.28], untinted),
  mob_bruiser: creature('bruiser', 2.1, [0.09, 0.03, 0.22], lightlyTinted),
  mob_kobold_digger: creature('kobold_digger', 1.3, [0.15, 0.06, 0.28]),
  mob_grix: creature('grix', 1.4, [0.15, 0.06, 0.28]),
  mob_murloc: creature('murloc', 1.4, [0.1, 0.08, 0.36]),
  skel_minion: creature('skel_minion', 1.7, undefined),
  skel_warrior: creature('skel_warrior', 1.8, undefined),
  mob_bandit: person('bandit', PERSON_HEIGHT, lightlyTinted),
  npc_villager: person('npc_villager', 1.75, lightlyTinted),
  npc_knight: person('npc_knight', 1.9, { ...lightlyTinted, upright: true }),
  npc_spirit_healer: creature('npc_spirit_healer', 2.3, undefined, { ...untinted, hover: 0.35, halo: 0xfff2c4 }),
};
for (const [id, height] of Object.entries(namedPeopleHeights))
  definitions[`npc_${id}`] = person(`npc_${id}`, height, { upright: CARRY_UPRIGHT.includes(id) });
for (const cls of PLAYER_CLASSES) {
  definitions[`player_${cls}`] = hero(cls);
  definitions[modularVisualKey(cls)] = modularHero(cls);
}
for (const [id, attach] of Object.entries(npcPropSets)) {
  definitions[`npc_modular_${id}`] = {
    ...asAuthored,
    url: MODULAR_BODY_URL,
    modular: true,
    height: PERSON_HEIGHT,
    attach,
    animUrls: clipFiles('rogue', 'rogue_hit_variety_anims'),
    clips: { ...townsfolkClips, attack: ['1H_Melee_Attack_Chop'], cast: undefined },
  };
}

/** Creatures of lands that have no bodies of their own yet borrow the nearest one. */
const borrowers: Record<string, readonly string[]> = {
  mob_wolf: ['mob_fox', 'mob_raptor', 'mob_spearjaw'],
  form_cat: ['mob_devu_cat'],
  mob_boar: ['mob_bull', 'mob_grubjaw'],
  mob_bear: ['mob_yeti'],
  mob_alpaca: ['mob_stag', 'mob_veiled_stag', 'mob_veiled_doe', 'mob_gleamstag', 'mob_aurelhorn', 'mob_stable_horse'],
  mob_spider: ['mob_crab', 'mob_spider_egg_sac', 'mob_dragon_egg'],
  mob_gloomshade: [
    'mob_ghost',
    'mob_glimmerwisp',
    'mob_duskwisp',
    'mob_demon',
    'mob_demonalt',
    'mob_nightkin',
    'mob_elemental',
    'mob_water_elemental',
    'mob_gravewing',
    'mob_tolling_bell',
    'delve_skel_wraith',
    'form_metamorph',
  ],
  mob_emberkin: ['mob_demon_flying', 'mob_pyre_colossus', 'mob_dragonkin_whelp'],
  mob_bruiser: [
    'mob_ogre',
    'mob_troll',
    'mob_treant',
    'mob_dragonkin',
    'mob_dragonkin_broodguard',
    'mob_dragonkin_broodlord',
    'mob_dragonkin_matriarch',
    'mob_wildheart_ravager',
    'mob_wildheart_beastmaster',
  ],
  mob_kobold_digger: ['mob_kobold', 'mob_mushroom_pixie'],
  mob_murloc: ['mob_glub'],
  skel_minion: ['skel_rogue', 'skel_mage', 'skel_necromancer', 'delve_skel_ringer', 'mob_training_dummy'],
  skel_warrior: ['skel_boss', 'skel_golem', 'delve_skel_effigy', 'delve_skel_varric'],
  mob_bandit: [
    'mob_dark_caster',
    'delve_mob_acolyte',
    'mob_choir_thrall',
    'mob_reedbound_acolyte',
    'rift_ritualist',
    'mob_wildheart_stalker',
    'mob_wildheart_hexcaller',
    'mob_wildheart_high_priest',
  ],
  npc_villager: ['npc_edda_reedhand'],
  player_warrior: ['player_mech'],
};
for (const [lender, keys] of Object.entries(borrowers)) {
  for (const key of keys) definitions[key] = { ...definitions[lender], skins: 1 };
}

export const visualDefinitions: Readonly<Record<string, VisualDefinition>> = definitions;
export const hasVisualDefinition = (key: string) => Object.hasOwn(definitions, key);

// KAL7's creatures and people borrow the bodies of the classic world, chosen by what their names say.
import { fnv1aHash } from '../shared/random';

type NameRule = readonly [pattern: RegExp, keys: readonly string[]];

export const kal7MobNameRules: readonly NameRule[] = [
  [/aranh|spider|weaver|teia|web|widow/, ['mob_spider']],
  [/lobo|wolf|hound|canin|alcateia|alfa|howler/, ['mob_wolf', 'greyjaw']],
  [/javali|boar|porco|tusk|thicket/, ['mob_boar', 'mob_bear']],
  [/raposa|fox/, ['mob_fox']],
  [/cervo|veado|stag|hart|aurelhorn|corca/, ['mob_stag', 'mob_veiled_stag', 'mob_gleamstag', 'mob_aurelhorn']],
  [/caranguej|crab|scuttler/, ['mob_crab']],
  [/sapo|frog|toad|murloc|mudfin|lama|bog|charco/, ['mob_murloc', 'mob_glub']],
  [/cogumelo|mushroom|spore|fung/, ['mob_glub', 'mob_mushroom_pixie']],
  [/arvore|tree|treant|raiz|root|bark|madeira/, ['mob_treant']],
  [/urso|bear/, ['mob_bear']],
  [/yeti|abominavel|neve/, ['mob_yeti']],
  [/raptor|lagarto|lizard|reptil|reptile|spearjaw/, ['mob_raptor', 'mob_spearjaw']],
  [/kobold|goblin|rato|\brat\b|escav|digger|mineir/, ['mob_kobold', 'mob_kobold_digger', 'mob_grix']],
  [
    /drag|draco|wyrm|wyvern|serpe|brood/,
    ['mob_dragonkin', 'mob_dragonkin_broodguard', 'mob_dragonkin_whelp', 'mob_dragonkin_broodlord'],
  ],
  [
    /esquelet|skeleton|osso|bone|morto|undead|revenant|cripta|crypt|grave|tumba|sepulcr|wight/,
    ['skel_minion', 'skel_warrior', 'skel_rogue', 'skel_mage', 'skel_necromancer', 'skel_golem'],
  ],
  [
    /fantasma|ghost|wisp|espectr|spirit|alma|soul|assombr|wraith/,
    ['mob_ghost', 'mob_glimmerwisp', 'mob_duskwisp', 'delve_skel_wraith'],
  ],
  [/gelo|ice|frost|aurora|geada/, ['mob_water_elemental', 'mob_ghost', 'mob_yeti']],
  [/fogo|flame|brasa|ember|cinza|cinder|magma|lava|pyre/, ['mob_emberkin', 'mob_pyre_colossus', 'mob_elemental']],
  [/element|tempest|storm|raio|lightning|trov|vento|wind/, ['mob_elemental', 'mob_water_elemental', 'mob_glimmerwisp']],
  [
    /demon|infernal|abiss|abyss|void|corrupt|sombr|shadow|treva|rift/,
    ['mob_demonalt', 'mob_demon', 'mob_demon_flying', 'mob_nightkin'],
  ],
  [
    /golem|construct|guardiao|guardian|sentinela|colosso|idol|totem|ward/,
    ['skel_golem', 'mob_elemental', 'mob_ogre', 'mob_troll'],
  ],
  [/orc|ogro|ogre|troll|bruto|brute|gigante|giant/, ['mob_ogre', 'mob_troll', 'mob_bruiser']],
  [
    /cult|acolito|acolyte|mago|mage|feitic|caster|bruxa|witch|sacerd|priest|ritual/,
    ['mob_dark_caster', 'delve_mob_acolyte', 'mob_wildheart_hexcaller', 'mob_wildheart_high_priest'],
  ],
  [/arqueir|archer|cacador|hunter|stalker|batedor|scout/, ['mob_wildheart_stalker', 'skel_rogue']],
  [
    /soldado|guarda|warrior|lance|capitao|knight|raider|saqueador|bandido/,
    ['skel_warrior', 'mob_wildheart_ravager', 'mob_bruiser'],
  ],
];
export const kal7MobFallbackKeys: readonly string[] = [
  'mob_wolf',
  'mob_boar',
  'mob_spider',
  'mob_murloc',
  'mob_kobold',
  'mob_troll',
  'mob_ogre',
  'mob_elemental',
  'mob_dragonkin',
  'mob_demonalt',
  'mob_ghost',
  'mob_glub',
  'mob_crab',
  'mob_treant',
  'mob_raptor',
  'mob_bear',
  'skel_minion',
  'skel_warrior',
  'skel_rogue',
  'skel_mage',
  'mob_dark_caster',
  'mob_bruiser',
];
export const kal7M01MobKeys: Readonly<Record<string, string>> = {
  forest_wolf: 'mob_wolf',
  rabid_boar: 'mob_boar',
  bandit_cutthroat: 'mob_bruiser',
  moss_skeleton: 'skel_warrior',
  briar_guard: 'mob_wildheart_ravager',
  dire_wolf: 'greyjaw',
};
export const kal7M04MobKeys: Readonly<Record<string, string>> = {
  bandit_cutthroat: 'mob_wildheart_stalker',
  moss_skeleton: 'skel_warrior',
  briar_guard: 'mob_wildheart_ravager',
  dire_wolf: 'greyjaw',
  forest_wolf: 'mob_wolf',
  crypt_rat: 'mob_grix',
  skeleton_spearman: 'skel_warrior',
};
export const kal7M04NameRules: readonly NameRule[] = [
  [/carrasco_da_encosta/, ['mob_bruiser']],
  [/alfa_da_muralha/, ['greyjaw']],
  [/mestre_das_chaves/, ['mob_dark_caster']],
  [/lanceiro_verde/, ['skel_warrior']],
  [/ancient_briar_colossus/, ['mob_treant']],
];
const ambusherKeys = ['mob_bruiser', 'mob_dark_caster', 'skel_rogue'];

const npcNameRules: readonly NameRule[] = [
  [/guard|capit|soldad|sentinel|cavaleir|knight/, ['npc_knight', 'npc_modular_sword_shield', 'npc_modular_spear']],
  [/ferreir|forj|smith/, ['npc_modular_hammer']],
  [/mag[oa]|sabi[oa]|escrib|sacerd|priest/, ['npc_modular_tome', 'npc_modular_staff']],
  [/cacador|batedor|hunter|scout/, ['npc_modular_crossbow', 'npc_modular_knife']],
];
const npcFallbackKeys = ['npc_villager', 'npc_modular_none', 'npc_modular_walking_staff', 'npc_modular_woodaxe'];

export function nameSlug(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_');
}

export function pickByHash(list: readonly string[], slug: string): string {
  return list.length ? list[fnv1aHash(slug) % list.length] : '';
}

const matching = (rules: readonly NameRule[], slug: string) => rules.find(([pattern]) => pattern.test(slug))?.[1];

function mapRow(id: string, prefix: string, table: Readonly<Record<string, string>>): string | undefined {
  const rest = id.slice(prefix.length);
  return id.startsWith(prefix) && Object.hasOwn(table, rest) ? table[rest] : undefined;
}

function mobCandidates(id: string, slug: string): readonly string[] {
  const named = slug.includes('m04') ? matching(kal7M04NameRules, slug) : undefined;
  if (named) return named;
  if (id.startsWith('kal7_escort_ambush_')) return ambusherKeys;
  if (id.startsWith('kal7_escort_')) return npcFallbackKeys;
  return matching(kal7MobNameRules, slug) ?? kal7MobFallbackKeys;
}

export function kal7MobVisualKey(id: string, name = ''): string | null {
  if (!id.startsWith('kal7_')) return null;
  const row =
    mapRow(id, 'kal7_m01-vila-do-vau_', kal7M01MobKeys) ?? mapRow(id, 'kal7_m04-ruinas-da-encosta_', kal7M04MobKeys);
  if (row) return row;
  const slug = nameSlug(`${name}_${id}`);
  return pickByHash(mobCandidates(id, slug), slug);
}

export function kal7NpcVisualKey(id: string, name = ''): string | null {
  if (!id.startsWith('kal7_')) return null;
  const slug = nameSlug(name.trim() ? name : id);
  return pickByHash(matching(npcNameRules, slug) ?? npcFallbackKeys, slug);
}

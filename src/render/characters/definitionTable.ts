// Every body the game can show, by visual key.
import { mechChromas } from '../../game/content/items/skins';
import { modularVisualKey } from '../../game/content/models/visualKeys';
import { PLAYER_CLASSES, type PlayerClass } from '../../game/content/shared/constants';
import { beastBodies } from './bodies/beasts';
import { bipedBodies } from './bodies/bipeds';
import { asAuthored, clipFiles, heroClipFiles, PERSON_HEIGHT } from './bodies/bodyRows';
import { delveBodies } from './bodies/delveCreatures';
import { dungeonBodies } from './bodies/dungeonCreatures';
import { farCreatureBodies } from './bodies/farCreatures';
import { folkBodies } from './bodies/folk';
import { mountBodies } from './bodies/mounts';
import { riftBodies } from './bodies/riftCreatures';
import { heroClips, hunterClips, paladinClips, townsfolkClips } from './motion/clipSets';
import type { Attachment, AttachOverride, VisualDefinition } from './visualDefinition';

export const MODULAR_BODY_URL = '/models/characters/warrior_modular.glb';
const CLASS_SKINS = 8;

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
    clips: { ...(classClips[cls] ?? heroClips), bearing: `Stand_${cls}` },
    skins: CLASS_SKINS,
  };
}

function modularHero(cls: PlayerClass): VisualDefinition {
  // The class's own file has no clips, so it need not be fetched for them.
  return { ...hero(cls), url: MODULAR_BODY_URL, modular: true, skins: 1, height: PERSON_HEIGHT };
}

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
  ...beastBodies,
  ...bipedBodies,
  ...farCreatureBodies,
  ...dungeonBodies,
  ...delveBodies,
  ...riftBodies,
  ...folkBodies,
  ...mountBodies,
  /** The walking suit, whichever class is inside; each paint is a skin. */
  player_mech: {
    ...asAuthored,
    url: '/models/characters/mech.glb',
    animUrls: heroClipFiles,
    height: 1.95,
    clips: heroClips,
    skins: mechChromas.length,
  },
};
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

/** Creatures of the store and the trial have no bodies of their own yet, and borrow the nearest one. */
const borrowers: Record<string, readonly string[]> = {
  mob_emberkin: ['mob_demon_flying'],
};
for (const [lender, keys] of Object.entries(borrowers)) {
  for (const key of keys) definitions[key] ??= { ...definitions[lender], skins: 1 };
}

export const visualDefinitions: Readonly<Record<string, VisualDefinition>> = definitions;
export const hasVisualDefinition = (key: string) => Object.hasOwn(definitions, key);

/** Of another game in the same engine, before its first body is asked for. */
export function addVisualDefinitions(further: Readonly<Record<string, VisualDefinition>>): void {
  Object.assign(definitions, further);
}

import { hitCue, useCue } from '../../../game/audio/cues';
import { abilityDefs, abilityIdByName } from '../../../game/content/abilities/abilityDefs';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { own } from '../../../game/content/shared/records';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { isInert } from '../../../game/sim/mobs/templates';
import type { Entity } from '../../../game/sim/world/entity';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';

export type VoiceKind = 'aggro' | 'attack' | 'hurt' | 'death' | 'idle';

/** Creatures that don't sound like the rest of their family, by a word of their template's id. */
const OWN_VOICES = {
  widow: 'spider',
  wolf: 'beast_wolf',
  greyjaw: 'beast_wolf',
  lobo: 'beast_wolf',
  loba: 'beast_wolf',
  boar: 'boar',
  javali: 'boar',
  skel: 'undead_skeleton',
  esqueleto: 'undead_skeleton',
  bone: 'undead_skeleton',
  graveguard: 'undead_skeleton',
  crypt_shambler: 'undead_skeleton',
  sexton: 'undead_skeleton',
  morthen: 'undead_skeleton',
  varric: 'undead_skeleton',
  funeral_ringer: 'undead_skeleton',
  boss_necro: 'undead_skeleton',
  thornback: 'beast_wolf',
  sump_troll: 'troll',
  effigy: 'elemental',
  gravewing: 'reptile',
  colossus: 'elemental',
};
const ARMOR_IMPACTS = { mail: 'impact_metal', leather: 'impact_leather', cloth: 'impact_flesh' };
const MEAL_CUES: Record<string, string> = {
  food: 'player_eat_food',
  drink: 'player_drink_water',
  potion: 'player_drink_potion',
};

/** Those of KAL7 have their templates elsewhere. An escort may be a cart. */
function familyOf({ templateId, mobFamily, escortId }: Entity): string | undefined {
  const template = own(mobTemplates, templateId);
  if (!template) return templateId.startsWith('kal7_') && !escortId ? mobFamily : undefined;
  return isInert({ template }) || template.ambient || template.family === 'sheep' ? undefined : template.family;
}

/** A creature sounds like its family, unless there is a clip for it alone; a sound pack may add one. */
export function mobVoiceKey(unit: Entity, kind: VoiceKind, hasClip: (key: string) => boolean): string | null {
  if (unit.kind !== 'mob') return null;
  const own = `mob_${unit.templateId}_${kind}`;
  if (hasClip(own)) return own;
  const family = familyOf(unit);
  if (!family) return null;
  const voice = Object.entries(OWN_VOICES).find(([word]) => unit.templateId.includes(word))?.[1];
  return `mob_${voice ?? family}_${kind}`;
}

export function playerVoiceKey(unit: Entity, kind: 'hurt' | 'death'): string {
  return `player_${kind}${unit.modularAppearance?.gender === 'female' ? '_female' : ''}`;
}

/** Only a weapon swings; a spell, a shot on its way and a wound that goes on bleeding have sounds of their own. */
export function attackerSwingCue(blow: WorldEventOf<'damage'>, source: Entity, yards: number): string | null {
  if (blow.school !== 'physical' || blow.overTime || yards > 8) return null;
  // The weapon was heard when the body began to swing it.
  if (blow.attackAnimationStarted && useCue(abilityIdByName(blow.ability ?? ''))) return null;
  if (source.kind !== 'player') return 'melee_swing_light';
  if (!source.mainhandItemId) return 'melee_unarmed';
  // What isn't known here is a great weapon of KAL7.
  const weapon = own(itemDefs, source.mainhandItemId);
  if (!weapon || weapon.hand === 'twohand') return 'melee_swing_heavy';
  return weapon.weapon?.dagger ? 'melee_swing_light' : 'melee_swing_blade';
}

export function hitImpactCue({ school, ability }: WorldEventOf<'damage'>, target: Entity): string {
  const clip = hitCue(abilityIdByName(ability ?? ''));
  if (clip) return clip;
  if (school !== 'physical') return `impact_${school}`;
  if (target.mobFamily === 'undead') return 'impact_bone';
  return ARMOR_IMPACTS[own(itemDefs, target.equippedItems.chest ?? '')?.armorType ?? 'cloth'];
}

export function castLoopCue(abilityId: string): string | null {
  if (abilityId === 'lightning_bolt' || abilityId === 'chain_lightning') return 'cast_lightning_bolt';
  const school = own(abilityDefs, abilityId)?.school;
  return school && school !== 'physical' ? `cast_${school}` : null;
}

/** A meal heals every two seconds, but is heard only at the ticks that the world marks. */
export function consumeHealCue({ source = '', sfxTick }: WorldEventOf<'heal'>): string | null {
  return sfxTick || source === 'potion' ? (own(MEAL_CUES, source) ?? null) : null;
}

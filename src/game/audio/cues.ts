// Which recording goes with which moment of an ability.
import type { Id } from '../content/shared/constants';
import { own } from '../content/shared/records';
import type { WorldEventOf } from '../sim/world/worldEvent';

export type AbilityPhase = 'windup' | 'release' | 'impact' | 'pulse' | 'crit' | 'spirit';

export interface SoundCue {
  key: string;
  anchorId: Id;
}

type FxEvent = Pick<
  WorldEventOf<'spellfx'>,
  'fx' | 'school' | 'wand' | 'sourceId' | 'targetId' | 'ability' | 'impact' | 'skill'
>;
type ClipTable = Readonly<Record<string, string>>;

/** Most clips are named after their ability; `borrowed` lists abilities that use another's. */
function clipTable(namesakes: string, borrowed: Record<string, string>): ClipTable {
  const words = (text: string) => text.match(/\S+/g) ?? [];
  return Object.fromEntries([
    ...words(namesakes).map((id) => [id, id]),
    ...Object.entries(borrowed).flatMap(([key, ids]) => words(ids).map((id) => [id, key])),
  ]);
}

/** The same for KAL7's, without the word that begins all their ids. */
const kal7Clips = (borrowed: Record<string, string>): ClipTable =>
  Object.fromEntries(Object.entries(clipTable('', borrowed)).map(([id, key]) => [`kal7_${id}`, key]));

const MAGIC_SCHOOLS = new Set(['arcane', 'fire', 'frost', 'holy', 'nature', 'shadow']);
const WAND_SCHOOLS = new Set(['arcane', 'holy', 'shadow']);

/** Heard as the ability is used. */
const USE_CLIPS: ClipTable = {
  ...clipTable(
    `ambush backstab battle_shout blink cheap_shot cloak_of_shadows defiant_bellow demoralizing_shout emboldening_roar
  eviscerate garrote ice_block intimidating_shout rallying_cry sap shadowstep sinister_strike stealth vanish`,
    {
      blink: 'solar_step',
      flamestrike: 'dragons_breath',
      frost_nova: 'cone_of_cold glacial_front',
      defiant_bellow: 'taunt growl challenging_roar',
      demoralizing_shout: 'demoralizing_roar piercing_howl razor_howl',
      impact_leather: 'kick pummel rebuke bash skull_bash pounce',
      impact_metal: 'sunder_armor expose_armor',
      impact_arcane: 'counterspell',
      impact_holy: 'hushbrand',
      impact_shadow: 'spell_lock unholy_command',
      cheap_shot: 'kidney_shot',
      eviscerate: 'rupture rip',
      melee_swing_heavy: 'charge feral_charge bear_charge heroic_leap intervene',
      proj_arcane: 'conjure_food conjure_water',
      shadowstep: 'veilstep',
      stealth: 'prowl greater_invisibility',
    },
  ),
  ...kal7Clips({
    melee_swing_heavy: 'skill_1102 skill_1104 skill_1301 skill_1304 skill_1103 skill_1401 skill_1501 skill_1601',
    melee_swing_blade: `skill_3101 skill_3103 skill_3203 skill_5101 skill_5102 skill_5103 skill_5104 skill_5201 skill_5202
    skill_5205 skill_5301 skill_5303 skill_5401`,
    defiant_bellow: 'skill_1302',
    rallying_cry: 'skill_1101',
    // Their blessings and their healing are no auras or heals that would be heard as such.
    buff_apply: 'skill_1502 skill_2204 skill_2503 skill_3404 skill_3501 skill_4111 skill_5403',
    heal_impact: 'skill_3503 skill_3504',
    flamestrike: 'ultimate_1 ultimate_2',
    hammer_of_justice: 'ultimate_3',
    melee_bow: 'ultimate_4',
    frozen_orb: 'ultimate_5',
  }),
};
const NOVA_CLIPS = clipTable('blizzard flamestrike frost_nova frozen_orb intimidating_shout meteor', {
  fear_shout: 'psychic_scream howl_of_terror',
  frost_nova: 'rings_of_frost',
  arcane_blast: 'arcane_explosion',
  demoralizing_shout: 'piercing_howl',
});
const TICK_CLIPS = clipTable('blizzard', {
  impact_fire: 'flamestrike rain_of_fire',
  impact_nature: 'earthquake hurricane',
  impact_holy: 'consecration',
  melee_bow: 'volley',
});
/** In place of the school's impact. */
const HIT_CLIPS: ClipTable = {
  ...clipTable('glacial_spike pyroblast scorch', {
    arcane_blast: 'arcane_surge',
    pyroblast: 'chaos_bolt',
  }),
  ...kal7Clips({
    eviscerate: 'skill_1104 skill_4106',
    cheap_shot: 'skill_1304 skill_1103 skill_5104',
    backstab: 'skill_1301 skill_3103 skill_3203 skill_5102 skill_5201 skill_5301',
    ambush: 'skill_1102 skill_4110 skill_5101 skill_5205 ultimate_4',
    rift_boulder_impact: 'skill_1401 skill_1601 skill_5303 ultimate_1 ultimate_2',
    impact_fire: 'skill_2101 skill_2103 skill_2201 skill_3505 skill_4103 skill_4109',
    impact_frost: 'skill_2111 skill_2202 skill_2203 skill_4105',
    impact_shadow: 'skill_2501 skill_2502 skill_5304',
    impact_nature: 'skill_2301 skill_2303 skill_4104 skill_5103 skill_5202 ultimate_5',
    impact_holy: 'skill_3101 skill_4107 ultimate_3',
  }),
};
/** Heard as the hold closes on its victim. */
const CONTROL_CLIPS = clipTable('blind entangling_roots fear hammer_of_justice', {
  ui_sheep: 'polymorph',
  ice_block: 'deep_freeze',
});
const ASCENSION_CLIPS: ClipTable = { area: 'proj_holy', defensive: 'combat_block', healing: 'cast_chain_heal' };

const lookUp =
  (table: ClipTable) =>
  (abilityId = ''): string | null =>
    own(table, abilityId) ?? null;
export const useCue = lookUp(USE_CLIPS);
export const tickCue = lookUp(TICK_CLIPS);
export const hitCue = lookUp(HIT_CLIPS);
export const controlCue = lookUp(CONTROL_CLIPS);
export const novaCue = (abilityId = ''): string => own(NOVA_CLIPS, abilityId) ?? 'spell_nova';

function atSource(key: string | null, { sourceId }: FxEvent): SoundCue | null {
  return key ? { key, anchorId: sourceId } : null;
}

function atTarget(key: string | null, { sourceId, targetId }: FxEvent): SoundCue | null {
  return key ? { key, anchorId: targetId === 'area' ? sourceId : targetId } : null;
}

function launch(event: FxEvent): SoundCue | null {
  const { school, wand } = event;
  if (school === 'physical') return atSource('melee_bow', event);
  if (!MAGIC_SCHOOLS.has(school)) return null;
  return atSource(`${wand && WAND_SCHOOLS.has(school) ? 'wand' : 'proj'}_${school}`, event);
}

const used = (event: FxEvent) => atTarget(useCue(event.ability), event);

const CUES_BY_FX: Record<string, (event: FxEvent) => SoundCue | null> = {
  projectile: launch,
  heavyBolt: launch,
  lightning: launch,
  paladinSunwardDisc: launch,
  selfCast: used,
  flourish: used,
  shout: used,
  blinkStep: used,
  dotApply: used,
  nova: (event) => atTarget(novaCue(event.ability), event),
  fearImpact: (event) => atTarget('fear', event),
  ccImpact: (event) => atTarget(controlCue(event.ability), event),
  paladinAscensionImpact: (event) =>
    (event.impact === 'area' ? atSource : atTarget)(own(ASCENSION_CLIPS, event.impact ?? '') ?? 'wand_holy', event),
};

export function abilityFxSoundCue(event: FxEvent): SoundCue | null {
  // KAL7's skills borrow the look of other abilities, and a thrust of the spear would twang like a bow.
  return atSource(useCue(event.skill), event) ?? own(CUES_BY_FX, event.fx)?.(event) ?? null;
}

/** Whatever wounds, heals or blesses is heard through the event that it causes. */
const RECORDED_ARCHETYPES = new Set(['bolt', 'strike', 'nova', 'burst', 'dot', 'heal', 'buff']);

export interface AbilityFacts {
  abilityId: string;
  archetype: string;
  school?: string;
  isProjectile?: boolean;
}

/** Whether a recording covers the phase, so that nothing need be synthesised for it. */
export function abilityCueEnabled(
  phase: AbilityPhase,
  { abilityId, archetype, school = '', isProjectile }: AbilityFacts,
): boolean {
  const listedIn = (table: ClipTable) => Object.hasOwn(table, abilityId);
  if (phase === 'release')
    return listedIn(USE_CLIPS) || (isProjectile !== false && (school === 'physical' || MAGIC_SCHOOLS.has(school)));
  if (phase === 'impact')
    return [USE_CLIPS, HIT_CLIPS, CONTROL_CLIPS, NOVA_CLIPS].some(listedIn) || RECORDED_ARCHETYPES.has(archetype);
  return phase === 'crit' || (phase === 'pulse' && listedIn(TICK_CLIPS));
}

/*
 * Gives each kind of body the names of the clips it plays. Ability definitions become gesture
 * names once, as the module loads, and land in the hero set. The paladin and hunter sets are
 * spread from that set, so a change there reaches them unless they override it. The spread is
 * shallow: `castByAbility` is one object shared by all three. Later `blowClipsOf` picks from a set
 * the clips that land a blow, and `castClipFor` the clip for a cast.
 */
import type { AbilityDef } from '../../../game/content/abilities/ability';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { isBallStrike } from '../../../game/content/abilities/sport';
import { isProfessionCastKind } from '../../../game/content/shared/constants';
import { EMOTE_IDS } from '../../../game/content/shared/emotes';
import type { ClipSet } from '../visualDefinition';
import { BASTION_SWEEP_CLIP, TEMPLARS_VERDICT_CLIP } from './paladinClips';

/** Every creature's file has these, whatever its skeleton. */
export const creatureClips: ClipSet = {
  idle: 'Idle',
  ready: 'Ready',
  walk: 'Walk',
  run: 'Run',
  turn: 'Turn',
  death: 'Death',
  attack: ['Attack', 'Attack_2'],
  hit: ['Hit'],
  cast: 'Cast',
};

export const townsfolkClips: ClipSet = {
  idle: 'Idle',
  ready: 'Ready',
  readyUpright: 'Ready_Staff',
  walk: 'Walk',
  walkBack: 'Walk_Back',
  run: 'Run',
  turn: 'Turn',
  death: 'Death',
  jump: 'Jump',
  fall: 'Fall',
  land: 'Land',
  attack: ['1H_Melee_Attack_Chop', 'Stab'],
  hit: ['Hit_A', 'Hit_B', 'Hit_C'],
  cast: 'Cast',
};

const MELEE_REACH = 8; // yards; an ability that reaches farther is thrown or shot

/** An ability that has no clip here swings the weapon. */
function gestureOf(ability: AbilityDef): string | undefined {
  // A range of exactly 8 still counts as near.
  const far = ability.range > MELEE_REACH;
  const sweeps = ability.school === 'physical' && ability.effects.some(({ type }) => type === 'aoeDamage');
  // The order of these tests decides: a flourish wins over any word in the id, and a shout over a
  // kick.
  if (ability.castFx === 'flourish') return 'Raise_Guard';
  if (ability.castFx === 'shout' || /shout|roar|rally|taunt|challeng/.test(ability.id)) return 'Shout';
  if (/kick/.test(ability.id) || isBallStrike(ability.id)) return 'Hunter_Melee_Kick';
  if (ability.class === 'hunter' && (ability.requiresTarget || sweeps))
    return far ? 'Ranged_Shoot' : 'Hunter_Melee_Slash';
  // This has to come before the physical test below, or a physical sweep that needs no target
  // would become a shout.
  if (sweeps || ability.effects.some(({ type }) => type === 'weaponStrike' || type === 'weaponDamage'))
    return undefined;
  if (ability.school === 'physical') return ability.requiresTarget ? undefined : 'Shout';
  return ability.requiresTarget && ability.targetType !== 'friendly' ? 'Spellcast_Throw' : 'Spellcast_Raise';
}

function abilityGestures(): Record<string, string> {
  const gestures: Record<string, string> = { auto_shot: 'Ranged_Shoot', wand: 'Spellcast_Throw' };
  for (const ability of Object.values(abilityDefs)) {
    const clip = gestureOf(ability);
    // Abilities that swing the weapon get no entry, so looking them up gives undefined.
    if (clip) gestures[ability.id] = clip;
  }
  return gestures;
}

const emote = (id: string, repetitions = 1) => ({ clips: [`Emote_${id}`], repetitions });

export const heroClips: ClipSet = {
  ...townsfolkClips,
  attack: ['1H_Melee_Attack_Chop', '1H_Melee_Attack_Slice_Diagonal'],
  attackByAbility: abilityGestures(),
  attackByHand: { twohand: '2H_Melee_Attack_Chop', dagger: 'Stab', offhand: 'Offhand_Slice', none: 'Punch' },
  castByAbility: {
    volley: 'Ranged_Shoot',
    fishing: 'Fish',
    crafting: 'Craft',
    disenchanting: 'Cast',
    enchanting_apply: 'Cast',
  },
  pose: 'Stand_Posed',
  sitDown: 'Sit_Down',
  sitIdle: 'Sit_Idle',
  ride: 'Ride',
  swim: 'Swim',
  swimSurface: 'Swim_Surface',
  swimIdle: 'Swim_Idle',
  wade: 'Wade',
  flourish: 'Flourish',
  stow: 'Stow',
  climb: ['Climb_1', 'Climb_2'],
  emote: Object.fromEntries(EMOTE_IDS.map((id) => [id, emote(id, id === 'dance' ? 4 : 1)])),
};

/**
 * The inner spread keeps the other gestures; without it these two blows would be the whole table.
 * `addPaladinClips` makes the clips they name.
 */
export const paladinClips: ClipSet = {
  ...heroClips,
  attackByAbility: {
    ...heroClips.attackByAbility,
    bastion_sweep: BASTION_SWEEP_CLIP,
    final_edict: TEMPLARS_VERDICT_CLIP,
  },
};

/** She never lets go of the crossbow, whatever blade she carries. */
export const hunterClips: ClipSet = {
  ...heroClips,
  attack: ['Hunter_Melee_Slash', 'Hunter_Melee_Kick'],
  attackByHand: {},
};

/** What is shouted, shot or cast touches nobody. */
const TOUCHLESS = ['Shout', 'Raise_Guard', 'Ranged_Shoot', 'Spellcast_Throw', 'Spellcast_Raise'];

/**
 * A name that is not listed counts as a blow, so a new gesture that touches nobody has to be added
 * above.
 */
export const isBlowClip = (name: string): boolean => !TOUCHLESS.includes(name);

export function blowClipsOf({ attack = [], attackByHand = {}, attackByAbility = {} }: ClipSet): Set<string> {
  // The set drops repeats: a clip used both as plain attack and for an ability comes out once.
  return new Set([...attack, ...Object.values(attackByHand), ...Object.values(attackByAbility)].filter(isBlowClip));
}

const WORK_CLIP = 'Interact';

export function castClipFor(clips: ClipSet, abilityId: string | null): string | undefined {
  if (!abilityId) return undefined;
  // The set's own entry goes first: `fishing` gives a hero 'Fish', and `WORK_CLIP` is only for
  // profession casts without an entry.
  return clips.castByAbility?.[abilityId] ?? (isProfessionCastKind(abilityId) ? WORK_CLIP : undefined);
}

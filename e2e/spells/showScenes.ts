// What each great show needs to be seen, and the six moments that tell it.
import type { PlayerClass } from '../../src/game/content/shared/constants';
import type { Aura } from '../../src/game/sim/world/aura';

export interface Step {
  /** Seconds from the scene's beginning; below 0 it sets the stage. */
  at: number;
  cast?: string;
  /** Laid on by the caster. */
  aura?: Pick<Aura, 'id' | 'kind'> & Partial<Aura>;
  /** Of the cast or the aura; a cast that needs a target takes the foe. */
  on?: 'self' | 'foe';
  /** The id of an aura that ends. */
  ends?: string;
  /** He runs from now on. */
  runs?: boolean;
}

export interface ShowScene {
  name: string;
  spec: string;
  steps: Step[];
  /** Seconds. */
  moments: number[];
  /** Yards from the caster to the nearest foe, and from the camera to what it looks at. */
  gap?: number;
  back?: number;
  /** Where it looks: 0 at the caster, 1 at the foe. */
  focus?: number;
  foes?: number;
  /** The camera goes round by so many radians from one moment to the next. */
  circles?: number;
}

const cast = (ability: string, at = 0, on?: Step['on']): Step => ({ at, cast: ability, on });
const state = (kind: Aura['kind'], stacks = 1, at = -1, id: string = kind): Step => ({
  at,
  on: 'self',
  aura: { id, kind, stacks },
});
const mark = (id: string, kind: Aura['kind'], at = 0, more?: Partial<Aura>): Step => ({
  at,
  on: 'foe',
  aura: { id, kind, ...more },
});
const close = { gap: 3, back: 4.5, focus: 0 };
const onFoe = { gap: 7, back: 4.5, focus: 1 };
const area = { gap: 10, back: 13, focus: 0.85 };
const HELD = [0.1, 0.3, 0.8, 1.3, 1.8, 2.3];

const sentence = (condemnation: number, threads: number): ShowScene => ({
  name: `sentence ${condemnation}, ${threads} threads`,
  spec: 'affliction',
  steps: [
    mark('evil_eye', 'affliction_eye', -0.5, { value: 1 }),
    state('affliction_doom', condemnation),
    ...(threads ? [state('affliction_fate_threads', threads, -1, 'needle_of_fate')] : []),
    cast('sentence'),
  ],
  moments: [0.2, 0.35, 0.55, 0.75, 1, 1.35],
  gap: 9,
  back: 10,
  focus: 0.7,
});

// biome-ignore format: a table
export const SHOW_SCENES: Partial<Record<PlayerClass, ShowScene[]>> = {
  paladin: [
    { name: 'bastion_sweep', spec: 'protection', steps: [cast('bastion_sweep')], moments: [0.15, 0.25, 0.35, 0.45, 0.55, 0.7], gap: 4, back: 7, focus: 0.4 },
    { name: 'final_edict', spec: 'retribution', steps: [cast('final_edict')], moments: [0.15, 0.25, 0.35, 0.45, 0.55, 0.7], ...close, focus: 0.4 },
    { name: 'aegis_first_dawn', spec: 'holy', steps: [cast('aegis_first_dawn')], moments: [0.2, 1.2, 2.5, 4.3, 5.2, 6], gap: 4, back: 17, focus: 0, circles: 0.3 },
    { name: 'divine_ascension', spec: 'retribution', steps: [state('divine_ascension', 5, 0), { at: 2, ends: 'divine_ascension' }], moments: HELD, ...close, circles: 0.7 },
    { name: 'avenging_wrath', spec: 'retribution', steps: [cast('avenging_wrath')], moments: HELD, ...close, circles: -0.7 },
    { name: 'oath_chain', spec: 'protection', steps: [cast('oath_chain')], moments: [0.1, 0.2, 0.3, 0.45, 0.6, 0.9], gap: 14, back: 9, focus: 0.45 },
    { name: 'sun_gods_verdict', spec: 'retribution', steps: [cast('sun_gods_verdict'), cast('final_edict', 1.5), cast('final_edict', 3), cast('final_edict', 4.5)], moments: [0.3, 1.3, 2.8, 4.3, 4.8, 5.5], gap: 3, back: 6, focus: 0.7 },
    { name: 'mercy_lance', spec: 'holy', steps: [cast('mercy_lance')], moments: [0.05, 0.15, 0.25, 0.35, 0.45, 0.6], gap: 8, back: 6.5, focus: 0.5 },
    { name: 'solar_invocation', spec: 'holy', steps: [cast('solar_invocation', 0, 'self'), cast('solar_invocation', 1)], moments: [0.05, 0.2, 0.35, 1.1, 1.2, 1.35], gap: 6, back: 6, focus: 0.5 },
    { name: 'dawnfall', spec: 'retribution', steps: [cast('dawnfall')], moments: [0.1, 0.25, 0.35, 0.45, 0.55, 0.7], gap: 4, back: 10, focus: 0, foes: 2 },
    { name: 'sunward_disc', spec: 'protection', steps: [cast('sunward_disc')], moments: [0.1, 0.2, 0.35, 0.45, 0.55, 0.7], gap: 7, back: 8, focus: 0.9, foes: 3 },
    { name: 'consecration, divine_protection', spec: 'protection', steps: [cast('consecration'), cast('divine_protection', 1.5)], moments: [0.2, 0.8, 1.1, 2.5, 3.1, 9.2], gap: 4, back: 9, focus: 0 },
  ],
  mage: [
    { name: 'meteor', spec: 'fire', steps: [cast('meteor')], moments: [0.6, 1.5, 1.85, 2.15, 2.5, 3.6], ...area, back: 15 },
    { name: 'blizzard', spec: 'frost', steps: [cast('blizzard')], moments: [1.5, 2.2, 3, 5, 8.2, 8.8], ...area },
    { name: 'rune_of_power', spec: 'arcane', steps: [cast('rune_of_power')], moments: [1, 1.7, 3, 6, 13.2, 14], gap: 9, back: 9, focus: 0, circles: 0.3 },
    { name: 'rings_of_frost', spec: 'frost', steps: [cast('rings_of_frost')], moments: [1.7, 1.9, 2.4, 4, 6, 11.3], ...area, back: 10, foes: 2, circles: 0.3 },
    { name: 'frozen_orb', spec: 'frost', steps: [cast('frozen_orb')], moments: [0.2, 0.7, 1.15, 2.2, 5, 8.4], gap: 8, back: 8, focus: 0.5 },
    { name: 'fireball_form', spec: 'fire', steps: [state('form_fireball', 1, 0), { at: 1, runs: true }], moments: HELD, ...close, gap: 30, circles: 0.2 },
    { name: 'frost root', spec: 'frost', steps: [cast('frost_nova')], moments: HELD, ...onFoe, gap: 4, back: 3.5, circles: 0.7 },
    { name: 'ice_block', spec: 'frost', steps: [cast('ice_block')], moments: HELD, ...close, circles: 0.7 },
    { name: 'shields', spec: 'frost', steps: [cast('ice_barrier'), { at: 1.5, ends: 'ice_barrier' }, cast('blazing_barrier', 1.5), { at: 3, ends: 'blazing_barrier' }, cast('temporal_barrier', 3, 'self')], moments: [0.3, 1.4, 1.8, 2.9, 3.3, 4.5], ...close },
    { name: 'temporal_hourglass', spec: 'arcane', steps: [cast('temporal_hourglass'), cast('temporal_hourglass', 1.5, 'self')], moments: [0.2, 1.4, 1.8, 3, 4, 7], gap: 4, back: 5, focus: 0.5, circles: 0.5 },
    { name: 'temporal_rewind', spec: 'arcane', steps: [cast('temporal_rewind')], moments: [0.1, 0.3, 0.5, 0.7, 0.9, 1.2], ...close, back: 7 },
  ],
  warlock: [
    { name: 'needle_of_fate', spec: 'affliction', steps: [cast('needle_of_fate')], moments: [0.6, 1.7, 1.9, 2.05, 2.3, 2.55], gap: 9, back: 7, focus: 0.5 },
    sentence(20, 0),
    sentence(80, 3),
    sentence(100, 3),
    { name: 'evil_eye, familiar', spec: 'affliction', steps: [cast('evil_eye'), state('affliction_fate_threads', 1, 1.5, 'needle_of_fate'), state('affliction_fate_threads', 3, 2.5, 'needle_of_fate'), state('affliction_possession', 1, 3.5)], moments: [0.3, 1.4, 2.2, 3.1, 3.8, 4.4], gap: 4, back: 5, focus: 0.5, circles: 0.5 },
    { name: 'drain_life', spec: 'demonology', steps: [cast('drain_life'), state('form_lich', 1, 3.3)], moments: [0.3, 1.1, 3.1, 4.1, 5.1, 5.5], gap: 8, back: 6, focus: 0.5 },
    { name: 'immolate', spec: 'destruction', steps: [cast('immolate')], moments: [2.8, 5.5, 8.5, 11.5, 14.5, 17.5], ...onFoe, back: 3.5 },
    { name: 'rain_of_fire', spec: 'destruction', steps: [state('destruction_ruin', 5), cast('rain_of_fire')], moments: [0.3, 0.8, 1.6, 2.6, 3.7, 4.4], ...area },
    { name: 'summon_infernal', spec: 'destruction', steps: [cast('summon_infernal')], moments: [0.1, 0.2, 0.4, 0.6, 1.1, 2.3], ...area, back: 11 },
    { name: 'umbral_anchor', spec: 'destruction', steps: [cast('umbral_anchor'), { at: 0.4, runs: true }, cast('umbral_anchor', 1.5)], moments: [0.15, 0.4, 0.8, 1.3, 1.7, 1.9], gap: 30, back: 6, focus: 0.03 },
    { name: 'army_of_the_dead', spec: 'demonology', steps: [state('soul_fragments', 5, -7), cast('raise_skeletal_warrior', -6), cast('raise_bone_mage', -3), cast('army_of_the_dead')], moments: [0.1, 0.4, 0.8, 1.3, 2, 2.6], gap: 14, back: 8, focus: 0.2, circles: 0.45 },
    { name: 'corpse_explosion, echo, soul', spec: 'demonology', steps: [state('soul_fragments', 5, -7), cast('raise_skeletal_warrior', -6), cast('raise_bone_mage', -3), { at: 0, on: 'self', aura: { id: 'echo', kind: 'necromancy_death_echo' } }, cast('corpse_explosion', 0.5), cast('sacrifice_undead', 2)], moments: [0.4, 0.7, 1.3, 2.3, 3.2, 3.8], ...area, back: 10, focus: 0.6 },
    { name: 'abyssal_rift', spec: 'destruction', steps: [cast('abyssal_rift')], moments: [0.1, 0.3, 0.8, 1.4, 1.9, 2.1], ...area, foes: 3 },
  ],
  priest: [
    { name: 'markers', spec: 'shadow', steps: [mark('shadow_word_pain', 'dot'), state('gloomtithe', 3, 0, 'priest_gloomtithe'), mark('priest_effigy', 'mark', 1), state('gloomtithe', 5, 1, 'priest_gloomtithe'), state('doctrine', 1, 2, 'priest_doctrine'), cast('seraphic_vigil', 2, 'self')], moments: [0.3, 0.9, 1.3, 1.9, 3.5, 4], gap: 3, back: 5, focus: 0.5, circles: 0.4 },
    { name: 'mind_flay', spec: 'shadow', steps: [cast('mind_flay')], moments: [0.1, 0.6, 1.1, 2.1, 3.1, 3.4], gap: 8, back: 6, focus: 0.5 },
  ],
  warrior: [{ name: 'recklessness', spec: 'fury', steps: [cast('recklessness')], moments: [0.1, 0.4, 0.7, 1, 1.3, 1.6], ...close, back: 6 }],
  druid: [{ name: 'travel_form', spec: 'feral', steps: [{ at: 0, on: 'self', aura: { id: 'travel_form', kind: 'form_travel', value: 1.4 } }, { at: 0.5, runs: true }, { at: 2, ends: 'travel_form' }], moments: [0.4, 0.7, 1, 1.9, 2.2, 3], ...close, gap: 30 }],
};

// How each class is played through the first zone. What is not learnt yet is passed over.
import type { PlayerClass } from '../../src/game/content/shared/constants';
import type { Entity } from '../../src/game/sim/world/entity';

/**
 * A table of how each class fights, with conditions that look at the player and his foe. The order
 * of the moves is their rank: the first that can be cast is taken, so healing and escape stand
 * near the top and plain attacks further down. The conditions read only the present state of both
 * units and keep nothing between calls, so they can be asked at any moment.
 */
type Condition = (me: Entity, foe: Entity) => boolean;
/**
 * A bare name has no condition of its own; the pair adds one that must hold as well.
 */
export type Move = string | [abilityId: string, when: Condition];

export interface Play {
  spec: string;
  /** Yards from which a fight is begun. */
  opensAt: number;
  /** Kept up between fights. */
  blessings: string[];
  /** Calls his pet, whenever he has no living one. */
  summon?: string;
  /** The first that can be cast is cast. */
  moves: Move[];
}

/**
 * Yards, as opensAt counts them.
 */
const MELEE = 4;
const AFAR = 24;
/**
 * Strictly less: of 1000 health at a share of 0.45, 449 is below and 450 is not.
 */
const below = (unit: Entity, share: number) => unit.hp < unit.maxHp * share;
/**
 * Whoever is hurt is also scratched, since 0.45 lies under 0.7.
 */
const hurt: Condition = (me) => below(me, 0.45);
const scratched: Condition = (me) => below(me, 0.7);
/**
 * Looks at the foe and not at the player: with 600 of 1000 health left he is still fresh, with 599
 * no longer.
 */
const fresh: Condition = (_, foe) => !below(foe, 0.6);
/**
 * Needs both a wound and a foe who is attacking, so a wound left from an earlier fight is not
 * enough.
 */
const cornered: Condition = (me, foe) => scratched(me, foe) && foe.aiState === 'attack';

/**
 * Moving an entry changes the play. The rogue reaches ambush and garrote only while stealthed, and
 * with fewer than three combo points he passes over eviscerate to the moves that follow. The
 * mage's ice lance waits for a root on the foe, and the warlock taps his life only under 30
 * resource and with at least 60 percent of his health. The record type makes the compiler ask for
 * an entry for each class.
 */
export const plays: Record<PlayerClass, Play> = {
  warrior: {
    spec: 'arms',
    opensAt: MELEE,
    blessings: ['battle_shout'],
    moves: [
      'charge',
      ['hamstring', (_, foe) => foe.mobFamily === 'humanoid' && below(foe, 0.25)],
      'mortal_strike',
      ['overpower', (me) => me.level < 5 || me.cooldowns.has('mortal_strike')],
      ['slam', (me) => me.resource >= 40],
      'heroic_strike',
    ],
  },
  paladin: {
    spec: 'retribution',
    opensAt: MELEE,
    blessings: ['devotion_ward', 'dawn_devotion', 'retribution_aura'],
    moves: [
      ['divine_protection', hurt],
      ['hammer_of_justice', cornered],
      ['holy_light', hurt],
      'hammer_of_grace',
      ['consecration', (me, foe) => fresh(me, foe) && foe.aiState === 'attack'],
    ],
  },
  hunter: {
    spec: 'marksmanship',
    opensAt: AFAR,
    blessings: ['trueshot_aura', 'aspect_of_the_hawk'],
    moves: [
      ['wildheart', hurt],
      ['serpent_sting', fresh],
      'arcane_shot',
      'measured_shot',
      'raptor_strike',
      ['trailbreak', (_, foe) => foe.aiState === 'attack'],
    ],
  },
  rogue: {
    spec: 'subtlety',
    opensAt: MELEE,
    blessings: [],
    moves: [
      ['stealth', (me) => !me.stealthed && !me.inCombat],
      ['ambush', (me) => me.stealthed],
      ['garrote', (me) => me.stealthed],
      ['eviscerate', (me) => me.comboPoints >= 3],
      ['gouge', hurt],
      'hemorrhage',
      'sinister_strike',
    ],
  },
  priest: {
    spec: 'discipline',
    opensAt: AFAR,
    blessings: ['power_word_fortitude'],
    moves: [['power_word_shield', cornered], ['lesser_heal', hurt], 'mind_blast', ['shadow_word_pain', fresh], 'smite'],
  },
  shaman: {
    spec: 'elemental',
    opensAt: AFAR,
    blessings: ['rockbiter_weapon', 'flametongue_weapon', 'lightning_shield'],
    moves: [['healing_wave', hurt], ['flame_shock', fresh], 'earth_shock', 'lightning_bolt'],
  },
  mage: {
    spec: 'frost',
    opensAt: AFAR,
    blessings: ['frost_armor', 'arcane_intellect'],
    moves: [
      ['ice_barrier', cornered],
      ['frost_nova', (_, foe) => foe.aiState === 'attack'],
      ['ice_lance', (_, foe) => foe.auras.some(({ kind }) => kind === 'root')],
      'frostbolt',
      'fireball',
    ],
  },
  warlock: {
    spec: 'destruction',
    opensAt: AFAR,
    blessings: ['demon_skin'],
    summon: 'summon_imp',
    moves: [
      ['fear', hurt],
      ['life_tap', (me) => me.resource < 30 && !below(me, 0.6)],
      ['immolate', fresh],
      ['corruption', fresh],
      'conflagrate',
      'chaos_bolt',
      'shadow_bolt',
    ],
  },
  druid: {
    spec: 'balance',
    opensAt: AFAR,
    blessings: ['mark_of_the_wild', 'thorns'],
    moves: [
      ['healing_touch', hurt],
      ['rejuvenation', cornered],
      ['starfire', (me) => !me.inCombat],
      ['moonfire', fresh],
      'wrath',
    ],
  },
};

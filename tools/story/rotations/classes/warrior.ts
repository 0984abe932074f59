/*
 * Lays down a warrior's order of blows for two damage specialisations and a tank. Each list begins
 * with closing in and interrupting, goes on to short-lived boosts, and ends with the beginner's
 * strikes, which thus fill the turns nothing better claims. The tank differs in first picking up
 * enemies and in ranking his defences by health. Rage is shared by all of it, so thresholds on the
 * costlier or less urgent strikes keep some back for those above.
 */
import {
  attacked,
  cornered,
  crowd,
  either,
  elite,
  foeBelow,
  foeWithin,
  has,
  healthBelow,
  hurt,
  inGroup,
  knows,
  lacks,
  lasting,
  not,
  ready,
  resourceBelow,
  resourceFrom,
} from '../conditions';
import { interrupt, keepUp, pickUp, REACH, type Rotation, use, wear } from '../rotation';

const opening = [interrupt('pummel'), 'charge', use('victory_rush', healthBelow(0.8))];
/** A dummy would take it at any time, which no creature does. */
const execute = use('execute', either(foeBelow(0.2), has('sudden_death')));
/** All that a warrior has before he specialises. */
const beginner = [use('overpower', knows('heroic_strike')), 'heroic_strike'];
/**
 * Boosts are tied to this so that they don't run out while he is still on his way to the foe.
 */
const atHand = foeWithin(5);
/**
 * These fill the first four talent rows in order. The tank writes out all six, because his first
 * two differ.
 */
const commonTalents = ['war_row_pursuit', 'war_row_victory_rush', 'war_row_storm_bolt', 'war_row_anger_management'];

/**
 * In fury, bladestorm and whirlwind appear twice: high up for a crowd, and lower down for when
 * nothing better is ready or known. The tank's shield_wall and die_by_sword each require that the
 * other isn't running, so they follow one another and don't overlap: at 50% health die_by_sword
 * may start, and a fall to 30% while it runs doesn't add shield_wall. Revenge is likewise split,
 * early when revenge_free is up and otherwise from 60% rage.
 */
export const warrior: Record<string, Rotation> = {
  arms: {
    talents: [...commonTalents, 'war_row_avatar', 'war_row_bladestorm'],
    reach: REACH.melee,
    before: ['battle_shout'],
    priorities: [
      ...opening,
      use('bloodrage', atHand, resourceBelow(0.5), not(hurt)),
      use('avatar', atHand, lasting),
      use('reckless_vow', atHand, lasting, not(cornered)),
      use('berserker_rage', atHand, lasting),
      use('sweeping_strikes', atHand, crowd(2)),
      use('breachmaker', lasting),
      execute,
      'mortal_strike',
      use('cleave', crowd(2)),
      use('bladestorm', lasting, either(crowd(2), resourceBelow(0.2))),
      use('overpower', lacks('overpower'), not(ready('mortal_strike'))),
      use('slam', resourceFrom(0.4)),
      ...beginner,
    ],
  },
  fury: {
    talents: [...commonTalents, 'war_row_avatar', 'war_row_bladestorm'],
    reach: REACH.melee,
    before: ['battle_shout'],
    priorities: [
      ...opening,
      use('furious_mending', hurt),
      use('avatar', atHand, lasting),
      use('berserker_rage', atHand, lasting),
      use('emboldening_roar', atHand, lasting),
      use('whirlwind', crowd(2)),
      use('bladestorm', lasting, crowd(2)),
      'red_harvest',
      execute,
      'bloodthirst',
      'raging_gale',
      use('bladestorm', lasting),
      'razor_howl',
      use('whirlwind', not(knows('red_harvest'))),
      use('overpower', not(knows('red_harvest'))),
      ...beginner,
    ],
  },
  prot: {
    talents: [
      'war_row_crushing_charge',
      'war_row_die_by_the_sword',
      'war_row_storm_bolt',
      'war_row_anger_management',
      'war_row_avatar',
      'war_row_sanguine_aura',
    ],
    reach: REACH.melee,
    before: ['battle_shout', wear('defensive_stance', inGroup)],
    priorities: [
      pickUp('taunt'),
      pickUp('defiant_bellow', crowd(3)),
      ...opening,
      use('shield_wall', healthBelow(0.35), lacks('die_by_sword')),
      use('die_by_sword', healthBelow(0.6), lacks('shield_wall')),
      use('last_stand', healthBelow(0.3)),
      use('bloodrage', atHand, resourceBelow(0.3), not(hurt)),
      use('avatar', atHand, lasting),
      'shield_slam',
      use('raised_guard', attacked, lacks('raised_guard_dr'), healthBelow(0.85)),
      use('revenge', has('revenge_free')),
      use('thunder_clap', either(crowd(2), resourceFrom(0.35))),
      keepUp('demoralizing_shout', elite, lasting, cornered),
      use('iron_resolve', cornered, resourceFrom(0.4)),
      use('faultline', crowd(2)),
      use('sunder_armor', lasting, either(resourceFrom(0.5), not(healthBelow(0.85)))),
      use('revenge', resourceFrom(0.6)),
      ...beginner,
    ],
  },
};

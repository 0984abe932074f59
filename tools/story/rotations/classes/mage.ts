/*
 * Sets out what a mage casts as fire, frost or arcane. Fire and frost put their damage in order
 * behind a shared opening, while arcane ranks heals first and strikes with what is left. Each
 * entry carries its own conditions, and one that fails or can't be paid for simply lets the next
 * have its chance. Procs are read from auras at every pass, so nothing here remembers an earlier
 * cast.
 */
import { hasAuraKind } from '../../../../src/game/sim/auras/find';
import {
  alone,
  attacked,
  type Condition,
  cornered,
  crowd,
  either,
  foeHas,
  foeWithin,
  has,
  inGroup,
  knows,
  lacks,
  lasting,
  mayStrike,
  not,
  oneInNeed,
  partyHurt,
  resourceBelow,
  resourceFrom,
  unnoticed,
} from '../conditions';
import { call, guard, heal, interrupt, onSelf, REACH, type Rotation, use, wear } from '../rotation';
import { healthShare } from '../scene';

/**
 * It asks for a kind of aura and names no caster, unlike foeHas, which looks an aura up with the
 * mage's own id.
 */
const frozen: Condition = ({ foe }) => foe !== undefined && hasAuraKind(foe, 'root');
const hotStreak = has('hot_streak');
/**
 * A friend at full health doesn't count even with the echo on him, because there would be nothing
 * to mend.
 */
const echoing: Condition = ({ friends }) =>
  friends.some((unit) => unit.hp < unit.maxHp && hasAuraKind(unit, 'temporal_echo'));

const before = ['frost_armor', 'arcane_intellect'];
/**
 * The two steps divide on attacked, which means an enemy within 8 yards that is after him: then he
 * may freeze, and otherwise he may sit down to evocation below a quarter of his mana.
 */
const opening = [
  interrupt('counterspell'),
  use('frost_nova', attacked, foeWithin(5)),
  use('evocation', resourceBelow(0.25), not(attacked)),
];
/**
 * Fire and frost place this above combustion and icy_veins, so that the rune gets its turn before
 * them.
 */
const greatMoments = [onSelf('rune_of_power', lasting, inGroup)];
/**
 * The position in this list decides the talent row, so row17 and row20 must come last and in that
 * order.
 */
const talents = (row17: string, row20: string) => [
  'mag_r5_twin_flicker',
  'mag_r8_warded',
  'mag_r11_rime_ambush',
  'mag_r14_elemental_convergence',
  row17,
  row20,
];

/**
 * In fire, flamestrike stands above pyroblast because both want Hot Streak, and with four enemies
 * together it should get it. Arcane lists arcane_surge twice: in a group below 90% mana mayStrike
 * fails, yet one Surge still goes out if a hurt friend carries the echo and no charge is up. The
 * partyHurt steps count party members only, so friends at 45%, 48% and 49% satisfy partyHurt(3,
 * 0.5), and without a party it can't hold.
 */
export const mage: Record<string, Rotation> = {
  fire: {
    talents: talents('mag_r17_power_echo', 'mag_r20_rune_of_might'),
    reach: REACH.near,
    before,
    priorities: [
      ...opening,
      wear('blazing_barrier', attacked),
      ...greatMoments,
      use('combustion', lasting),
      use('power_echo', hotStreak),
      use('flamestrike', hotStreak, crowd(4)),
      use(
        'pyroblast',
        either(hotStreak, (scene) => unnoticed(scene) && alone(scene)),
      ),
      // It needs no turn of its own, and is kept for the second of two critical strikes.
      use('fire_blast', not(hotStreak), either(has('heating_up'), has('combustion'), alone)),
      use('meteor', lasting),
      use('flamestrike', crowd(5), resourceFrom(0.5)),
      'scorch',
      'fireball',
    ],
  },
  frost: {
    talents: talents('mag_r17_power_echo', 'mag_r20_rune_of_might'),
    reach: REACH.near,
    before: [...before, call('summon_water_elemental')],
    priorities: [
      ...opening,
      wear('ice_barrier', attacked),
      ...greatMoments,
      use('icy_veins', lasting),
      use('frozen_orb', lasting),
      use('blizzard', crowd(3)),
      use('flurry', has('brain_freeze'), not(foeHas('winters_chill'))),
      use('power_echo', has('icicles', 5)),
      'glacial_spike',
      use('ice_lance', either(frozen, has('fingers_of_frost'), foeHas('winters_chill'))),
      'frostbolt',
      use('fireball', not(knows('frostbolt'))),
    ],
  },
  arcane: {
    talents: talents('mag_r17_overload', 'mag_r20_veil_of_many'),
    reach: REACH.far,
    before,
    priorities: [
      ...opening,
      use('temporal_rewind', partyHurt(3, 0.5)),
      use('mass_barrier', partyHurt(3, 0.7)),
      heal('arcane_power', 0.6),
      heal('presence_of_mind', 0.3),
      heal('overload', 0.6),
      heal('temporal_mend', 0.45, oneInNeed),
      guard('temporal_barrier', either(inGroup, cornered)),
      guard('temporal_echo', ({ tank }) => healthShare(tank) < 0.85),
      heal('temporal_cascade', 0.8, partyHurt(3, 0.8)),
      heal('temporal_mend', 0.6),
      // His Arcane damage echoes as healing. Each charge makes the next Surge dearer, and the Darts spend them all.
      use('perfect_moment', mayStrike),
      use('arcane_missiles', has('arcane_surge', 4), mayStrike),
      use('fireball', alone),
      use('arcane_surge', mayStrike),
      use('arcane_surge', echoing, lacks('arcane_surge')),
    ],
  },
};

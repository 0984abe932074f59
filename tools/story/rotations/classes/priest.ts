/*
 * Orders a priest's spells for two healing specialisations and one that deals damage. The healers
 * go from rescues through group heals and shields to ordinary healing, and come to their attacks
 * last. The small step lists are spread into several rotations, so a change to one of them shifts
 * every rotation that uses it. Between fights Fighter draws on the same priorities, keeping just
 * the healing spells without a cooldown.
 */
import { findAura } from '../../../../src/game/sim/auras/find';
import {
  alone,
  cornered,
  either,
  foeHas,
  has,
  healthBelow,
  inGroup,
  knows,
  lacks,
  lasting,
  mayStrike,
  not,
  oneInNeed,
  partyHurt,
  resourceFrom,
} from '../conditions';
import { cover, guard, heal, interrupt, keepUp, onSelf, REACH, type Rotation, spread, use, wear } from '../rotation';

const before = ['power_word_fortitude'];
/**
 * Both run ahead of any healing of others, so below 35% health the priest looks to himself first.
 */
const opening = [interrupt('silence'), use('desperate_prayer', healthBelow(0.35))];
/**
 * Each step repeats mayStrike, since conditions belong to a step and not to the list. In a group
 * with 89% mana none of them fires, and the mana stays for heals.
 */
const striking = [use('mind_blast', mayStrike), spread('shadow_word_pain', mayStrike), use('smite', mayStrike)];
/** Quick and dear: for the brink, and only when it saves the day. */
const rescue = [heal('martyrs_aegis', 0.3), heal('flash_heal', 0.25, oneInNeed)];
/**
 * lesser_heal stands in until heal is learnt. Without the second condition it would also be tried
 * whenever heal itself can't be pressed.
 */
const prayers = [heal('heal', 0.7), heal('lesser_heal', 0.7, not(knows('heal')))];
/** With Gloam Siphon it pays mana. */
const siphon = use('mind_blast', ({ world }) => world.resolvedAbility('mind_blast')?.cost === 0);
/**
 * Three shared options fill the first rows, and the caller must pass the later ones in row order.
 */
const talents = (...later: string[]) => ['pri_r5_sheltering_step', 'pri_r8_last_prayer', 'pri_r11_hushword', ...later];

/**
 * Discipline's siphon needs no mayStrike because it asks for a cost of exactly zero; an unknown
 * mind_blast gives undefined and fails. In shadow, smite is cast from 30% mana upwards and leaves
 * the rest to mind_flay, but before mind_flay is known it has no such floor.
 */
export const priest: Record<string, Rotation> = {
  discipline: {
    talents: talents('pri_r14_gloam_siphon', 'pri_r17_twin_covenant', 'pri_r20_incarnate_spirit'),
    reach: REACH.far,
    before,
    priorities: [
      ...opening,
      ...rescue,
      use('choir_of_deliverance', partyHurt(3, 0.5)),
      // The Psalm links its bearer by Doctrine, and what the priest then deals mends him.
      guard('power_word_shield', either(inGroup, cornered)),
      cover('power_word_shield', 0.7),
      use('scouring_mercy', ({ friends }) =>
        friends.some((unit) => unit.hp < unit.maxHp && findAura(unit, 'priest_doctrine')),
      ),
      siphon,
      cover('renew', 0.75),
      heal('heal', 0.6),
      heal('lesser_heal', 0.6, not(knows('heal'))),
      use('scouring_mercy', mayStrike),
      ...striking,
    ],
  },
  holy: {
    talents: talents('pri_r14_measured_faith', 'pri_r17_second_verse', 'pri_r20_mercy_deferred'),
    reach: REACH.far,
    before,
    priorities: [
      ...opening,
      ...rescue,
      use('choir_of_deliverance', partyHurt(3, 0.5)),
      use('prayer_of_healing', partyHurt(3, 0.8)),
      cover('seraphic_vigil', 0.5),
      onSelf('power_word_shield', cornered, lacks('power_word_shield')),
      cover('renew', 0.85),
      ...prayers,
      ...striking,
    ],
  },
  shadow: {
    talents: talents('pri_r14_gloam_siphon', 'pri_r17_second_verse', 'pri_r20_incarnate_spirit'),
    reach: REACH.near,
    before: [...before, 'shadowform'],
    priorities: [
      ...opening,
      onSelf('power_word_shield', cornered, lacks('power_word_shield')),
      heal('lesser_heal', 0.35, alone),
      keepUp('shadow_word_pain', lasting),
      'mind_blast',
      use('summon_tithefiend', has('priest_gloomtithe', 5), foeHas('shadow_word_pain')),
      spread('shadow_word_pain'),
      wear('shadowform', ({ foe }) => foe !== undefined),
      // The Hymn hits harder and the Litany costs less.
      use('smite', either(resourceFrom(0.3), not(knows('mind_flay')))),
      'mind_flay',
    ],
  },
};

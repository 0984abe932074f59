/*
 * Ranks a hunter's abilities for three specialisations, as data that Fighter walks from the top on
 * each pass. It presses the first step that is known, aimed, in reach and affordable, so a higher
 * place in a list is what gives a spell its turn. The pet conditions are shared between the lists
 * and read the scene anew each time.
 */
import { findAura } from '../../../../src/game/sim/auras/find';
import {
  alone,
  attacked,
  type Condition,
  crowd,
  either,
  foeWithin,
  has,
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
import { interrupt, keepUp, onSelf, REACH, type Rotation, spread, use } from '../rotation';
import { healthShare } from '../scene';

/**
 * Without a pet this and petIsUp both fail, since undefined equals neither true nor false. So
 * not(petIsUp) covers a missing pet as well as a dead one.
 */
const petIsDown: Condition = ({ pet }) => pet?.dead === true;
const petIsUp: Condition = ({ pet }) => pet?.dead === false;
/**
 * It doesn't ask whether the pet lives, so the step in the opening adds petIsUp. A revive_pet aura
 * already on the pet holds back a second cast.
 */
const petIsHurt: Condition = ({ me, pet }) =>
  pet !== undefined && healthShare(pet) < 0.4 && !findAura(pet, 'revive_pet', me.id);

const patchUp = onSelf('revive_pet', either(petIsDown, petIsHurt));
const before = ['trueshot_aura', 'aspect_of_the_hawk', patchUp];
const opening = [
  interrupt('counter_shot'),
  use('wildheart', hurt),
  onSelf('revive_pet', alone, petIsUp, petIsHurt, not(attacked)),
];
/** A bow needs room. */
const makeRoom = [use('trailbreak', attacked, foeWithin(5), knows('arcane_shot')), 'raptor_strike'];
/**
 * Fighter pairs options with talent rows by position: these five must stay first and in order, and
 * each specialisation appends its sixth.
 */
const commonTalents = [
  'hun_r5_fieldhardy',
  'hun_r8_shared_recovery',
  'hun_r11_crippling_pursuit',
  'hun_r14_efficient_rhythm',
  'hun_r17_splitshot',
];

/**
 * The second multi_shot of beast mastery only spends surplus: of 100 focus, 85 will do and 84
 * won't. Survival fights in melee and places trailbreak itself, when bloodhook is off cooldown to
 * bring him back.
 */
export const hunter: Record<string, Rotation> = {
  beast_mastery: {
    talents: [...commonTalents, 'hun_r20_fang_chorus'],
    reach: REACH.far,
    before,
    priorities: [
      ...opening,
      use('stampede', lasting, either(has('hunter_ferocity', 2), not(petIsUp))),
      use('bestial_wrath', petIsUp, lasting, has('hunter_ferocity', 3)),
      use('pack_command', petIsUp, lacks('hunter_frenzy')),
      use('multi_shot', crowd(3)),
      'arcane_shot',
      spread('serpent_sting'),
      use('volley', crowd(3), resourceFrom(0.85)),
      use('multi_shot', resourceFrom(0.85)),
      ...makeRoom,
    ],
  },
  marksmanship: {
    talents: [...commonTalents, 'hun_r20_overdraw'],
    reach: REACH.far,
    before,
    priorities: [
      ...opening,
      use('cold_focus', lasting, resourceBelow(0.7)),
      use('multi_shot', crowd(3)),
      'aimed_shot',
      'rapid_fire',
      'arcane_shot',
      use('volley', crowd(3)),
      spread('serpent_sting'),
      'measured_shot',
      ...makeRoom,
    ],
  },
  survival: {
    talents: [...commonTalents, 'hun_r20_overdraw'],
    reach: REACH.melee,
    before,
    priorities: [
      ...opening,
      use('bloodtrail_assault', lasting, foeWithin(25)),
      // What needs room is shot before the hook brings him back in.
      keepUp('serpent_sting', lasting),
      'arcane_shot',
      'bloodhook',
      use('trailbreak', inGroup, ready('bloodhook'), has('hunting_momentum', 2), foeWithin(5)),
      'shrapnel_charge',
      use('volley', crowd(3)),
      'mongoose_bite',
      'raptor_strike',
    ],
  },
};

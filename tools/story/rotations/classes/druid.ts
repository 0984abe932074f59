/*
 * Gives the three druid rotations as plain data: talents, a distance to keep, what to put on
 * beforehand, and a list of priorities. An entry is either a bare ability or one bound to
 * conditions, which are functions of the scene and so are judged anew whenever they are asked. The
 * pieces declared first are shared: feral has its shapes both beforehand and among its priorities,
 * and feral and restoration both end with the same two casting spells.
 */
import { isForm } from '../../../../src/game/sim/auras/auraKinds';
import { findAura } from '../../../../src/game/sim/auras/find';
import {
  alone,
  attacked,
  type Condition,
  comboFrom,
  cornered,
  crowd,
  either,
  elite,
  foeWithin,
  has,
  healthBelow,
  hurt,
  knows,
  lacks,
  lasting,
  mayStrike,
  not,
  oneInNeed,
  resourceBelow,
  resourceFrom,
} from '../conditions';
import {
  cover,
  harvest,
  heal,
  interrupt,
  keepUp,
  onSelf,
  pickUp,
  REACH,
  type Rotation,
  spread,
  use,
  wear,
} from '../rotation';
import { healthShare } from '../scene';

const blessings = ['mark_of_the_wild', 'thorns'];
/**
 * Holds when none of his auras is a form. Feral asks it before healing, and the opposite before a
 * charge.
 */
const unshifted: Condition = ({ me }) => !me.auras.some(({ kind }) => isForm(kind));
/** What a druid does before he has a shape, or when he wears none. */
const casting = [spread('moonfire', mayStrike), use('wrath', mayStrike)];
/** Alone he hunts as a cat, as soon as he can be one. */
const prowls: Condition = (scene) => alone(scene) && knows('cat_form')(scene);
/**
 * The two conditions are exact opposites, so only one shape is ever wanted. In company, or before
 * he knows the cat, that is the bear.
 */
const shapes = [wear('cat_form', prowls), wear('bear_form', not(prowls))];
/**
 * Counts friends below 70% health who carry this druid's own rejuvenation; another druid's doesn't
 * count. With friends at 0.5, 0.65 and 0.9 who all carry it, two count, and that is just enough.
 */
const blooming: Condition = ({ me, friends }) =>
  friends.filter((unit) => healthShare(unit) < 0.7 && findAura(unit, 'rejuvenation', me.id)).length >= 2;

/**
 * Keyed by specialisation. Where an ability appears twice, its conditions tell the uses apart:
 * balance casts starfire under moontide, and again further down when nobody attacks him. Feral
 * bites at five combo points, but at three when the fight won't last.
 */
export const druid: Record<string, Rotation> = {
  balance: {
    talents: [
      'dru_r5_wildshift',
      'dru_r8_oakhide_reflex',
      'dru_r11_gripping_ambush',
      'dru_r14_highmoon_tithe',
      'dru_r17_lifesap',
      'dru_r20_natures_fury',
    ],
    reach: REACH.far,
    before: [...blessings, 'moonkin_form'],
    priorities: [
      use('barkskin', cornered),
      // A moonwing can't heal: pressed again, the shape ends.
      onSelf('moonkin_form', alone, healthBelow(0.3), has('moonkin_form'), resourceFrom(0.15)),
      heal('healing_touch', 0.45, alone),
      wear('moonkin_form', not(hurt)),
      use('innervate', resourceBelow(0.75)),
      use('moonseed', lacks('moontide')),
      use('starfire', has('moontide')),
      spread('insect_swarm'),
      spread('moonfire'),
      use('hurricane', crowd(4)),
      use('starfire', not(attacked)),
      'wrath',
    ],
  },
  feral: {
    talents: [
      'dru_r5_loping_stride',
      'dru_r8_bear_blood_mending',
      'dru_r11_concussive_economy',
      'dru_r14_blooddrunk',
      'dru_r17_red_haze',
      'dru_r20_natures_fury',
    ],
    reach: REACH.melee,
    before: [...blessings, ...shapes],
    priorities: [
      pickUp('growl'),
      pickUp('challenging_roar', crowd(3)),
      interrupt('skull_bash'),
      interrupt('bash'),
      heal('healing_touch', 0.45, alone, unshifted),
      ...shapes,
      use('feral_charge', not(unshifted)),
      use('frenzied_regeneration', healthBelow(0.55)),
      use('barkskin', cornered),
      use('primal_reflexes', cornered, lacks('barkskin')),
      use('berserk', lasting, foeWithin(5)),
      use('enrage', foeWithin(5)),
      use('swipe', crowd(2)),
      keepUp('demoralizing_roar', elite, lasting, attacked),
      'maul',
      use('tigers_fury', foeWithin(5), resourceBelow(0.5)),
      use(
        'ferocious_bite',
        either(comboFrom(5), (scene) => comboFrom(3)(scene) && !lasting(scene)),
      ),
      keepUp('rake', lasting),
      'claw',
      ...casting,
    ],
  },
  restoration: {
    talents: [
      'dru_r5_wildshift',
      'dru_r8_oakhide_reflex',
      'dru_r11_gripping_ambush',
      'dru_r14_seedspread',
      'dru_r17_lifesap',
      'dru_r20_natures_fury',
    ],
    reach: REACH.far,
    before: blessings,
    priorities: [
      use('barkskin', cornered),
      use('innervate', resourceBelow(0.75)),
      harvest('swiftmend', 'rejuvenation', 0.35, either(oneInNeed, has('verdance', 3))),
      heal('overbloom', 0.7, blooming),
      cover('rejuvenation', 0.8),
      cover('regrowth', 0.45, oneInNeed),
      heal('healing_touch', 0.6, either(oneInNeed, resourceFrom(0.5))),
      spread('insect_swarm', mayStrike),
      ...casting,
    ],
  },
};

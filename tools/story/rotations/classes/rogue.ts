/*
 * Decides when a rogue hides, builds combo points and spends them, in three specialisations. The
 * shared opening handles stealth and defence, then each list puts its finishers above its
 * builders. Many conditions exist to hold something back: Fighter passes over a step it can't
 * afford and tries the next, so a cheaper strike lower down would eat the energy being saved
 * unless its own condition forbids it.
 */
import { itemDefs } from '../../../../src/game/content/items/itemDefs';
import { isInFrontOf } from '../../../../src/game/sim/combat/melee';
import {
  attacked,
  type Condition,
  comboFrom,
  crowd,
  either,
  endsWithin,
  foeWithin,
  has,
  hurt,
  inGroup,
  knows,
  lacks,
  lasting,
  not,
  resourceBelow,
  resourceFrom,
  unnoticed,
} from '../conditions';
import { interrupt, keepUp, REACH, type Rotation, use } from '../rotation';

const behind: Condition = ({ me, foe }) => foe !== undefined && !isInFrontOf(foe, me);
/**
 * An item with no weapon entry ends in undefined, which is not true, so he counts as having no
 * dagger.
 */
const hasDagger: Condition = ({ me }) => itemDefs[me.mainhandItemId ?? '']?.weapon?.dagger === true;
/**
 * Builders below backstab ask for not(stabs). While a stab is possible they stay silent, and he
 * waits for the energy instead of spending it on them.
 */
const stabs: Condition = (scene) => behind(scene) && hasDagger(scene) && knows('backstab')(scene);
const hidden: Condition = ({ me }) => me.stealthed;

const before = ['deadly_poison'];
/**
 * Stealth is taken with the foe more than 5 and at most 20 yards off: 12 will do, 4 and 25 won't.
 * Ambush comes before garrote, which needs no place behind the foe and so serves when ambush can't
 * be used.
 */
const opening = [
  interrupt('kick'),
  use('stealth', unnoticed, not(hidden), foeWithin(20), not(foeWithin(5))),
  use('ambush', hidden, behind),
  use('garrote', hidden),
  use('evasion', hurt, attacked),
  use('adrenaline_rush', lasting, foeWithin(5), resourceBelow(0.4)),
];
/**
 * A missing aura counts as 0 seconds left, so this also starts the effect and doesn't only renew
 * it. Alone against a single enemy it is skipped.
 */
const hurry = use('slice_and_dice', lasting, endsWithin('slice_and_dice', 1), comboFrom(2), either(inGroup, crowd(2)));
/** On an enemy that is nearly done, a short count will do. */
const finish = use(
  'eviscerate',
  either(comboFrom(5), (scene) => comboFrom(3)(scene) && !lasting(scene)),
);
/**
 * Only the fourth row differs between the specialisations; the order must follow the talent rows.
 */
const talents = (row14: string) => [
  'rog_r5_quickstep',
  'rog_r8_wraith_strike',
  'rog_r11_shadeslip',
  row14,
  'rog_r17_shadow_veil',
  'rog_r20_second_shadow',
];

/**
 * Assassination saves its points for the sixth venom_ritual. With five points and five stacks,
 * has(6) and lacks(5) both fail, so he holds them, unless the foe is nearly done and three points
 * suffice; with four stacks he spends them at once. Combat stops building at four points outside
 * Redline and lets energy gather to 85% before eviscerate.
 */
export const rogue: Record<string, Rotation> = {
  assassination: {
    talents: talents('rog_r14_knifes_dividend'),
    reach: REACH.melee,
    before,
    priorities: [
      ...opening,
      use('cold_blood', comboFrom(5), either(has('venom_ritual', 6), not(knows('venom_dart')))),
      use('eviscerate', has('venom_ritual', 6), comboFrom(5)),
      hurry,
      keepUp('rupture', lasting, comboFrom(5), lacks('venom_ritual', 5)),
      use('eviscerate', not(lasting), comboFrom(3)),
      use('eviscerate', comboFrom(5), lacks('venom_ritual', 5)),
      'venom_dart',
      use('ghostly_strike', attacked),
      use('veilstrike', lasting),
      use('backstab', stabs),
      use('sinister_strike', not(stabs)),
    ],
  },
  combat: {
    talents: talents('rog_r14_knifes_dividend'),
    reach: REACH.melee,
    before,
    priorities: [
      ...opening,
      use('blade_flurry', lasting, foeWithin(5)),
      // The Knockout Blow falls when the Redline is at its deepest, or about to fade.
      use(
        'eviscerate',
        has('redline'),
        either(has('redline', 4), endsWithin('redline', 1.5), not(lasting)),
        comboFrom(2),
      ),
      use('sinister_strike', has('redline'), either(not(endsWithin('redline', 4.5)), resourceFrom(0.6))),
      use('slice_and_dice', inGroup, lacks('redline'), endsWithin('slice_and_dice', 1), comboFrom(2)),
      use('eviscerate', lacks('redline'), comboFrom(4), either(resourceFrom(0.85), not(lasting))),
      use('veilstrike', lasting, lacks('redline'), not(comboFrom(4))),
      use('sinister_strike', lacks('redline'), not(comboFrom(4))),
    ],
  },
  subtlety: {
    talents: talents('rog_r14_dusk_economy'),
    reach: REACH.melee,
    before,
    priorities: [
      ...opening,
      hurry,
      keepUp('rupture', lasting, comboFrom(5)),
      finish,
      // Full Gloam stands in for stealth, and for his place at the enemy's back.
      use('ambush', has('gloam', 3), lacks('rogue_shadow_veil')),
      use('garrote', has('gloam', 3), lacks('rogue_shadow_veil')),
      use('ghostly_strike', attacked),
      use('veilstrike', lasting),
      keepUp('hemorrhage'),
      use('backstab', hasDagger, either(behind, has('rogue_veiled_edge'))),
      use('hemorrhage', not(stabs)),
      use('sinister_strike', not(knows('hemorrhage'))),
    ],
  },
};

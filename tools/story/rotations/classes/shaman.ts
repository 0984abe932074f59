/*
 * Gives a shaman his order of casting in three roles: ranged damage, melee damage and healing.
 * Elemental gathers Thunder charges and spends them at five, enhancement works around stormstrike
 * and its free moments, and restoration puts heals above everything but the interrupt. Auras on
 * the shaman steer most of these choices, and the weapon enchantments belong to the lists worn
 * before a fight.
 */
import { findAura } from '../../../../src/game/sim/auras/find';
import {
  alone,
  crowd,
  either,
  foeWithin,
  has,
  hurt,
  inGroup,
  knows,
  lacks,
  lasting,
  mayStrike,
  not,
  resourceBelow,
  resourceFrom,
} from '../conditions';
import { cover, harvest, heal, interrupt, keepUp, REACH, type Rotation, spread, use, wear } from '../rotation';

/**
 * Restoration doesn't spread this list. It repeats the interrupt alone, because it ranks
 * healing_wave among its own heals.
 */
const opening = [interrupt('earth_shock'), heal('healing_wave', 0.4, alone)];
/**
 * Talents are learnt before this list is walked, so it matters while talentSpec is still null, as
 * below the level of specialisation.
 */
const unspecialised = wear('rockbiter_weapon', ({ world }) => world.talentSpec === null);
/**
 * Stacks are compared with at least, and lacks is the strict opposite. Hence lacks(3) means two
 * charges or fewer.
 */
const fullThunder = has('shaman_thunder_charges', 5);
const stormcast = has('shaman_stormcast');
/**
 * The second row is a parameter of its own because the shared third row comes after it.
 */
const talents = (row8: string, ...later: string[]) => ['sha_r5_wolfstep', row8, 'sha_r11_fault_rebuke', ...later];

/**
 * Elemental guards its charges against waste: chain_lightning goes out at two or fewer, so that
 * three more make five at most. At five, earthquake takes them if three enemies stand together,
 * otherwise earth_shock does. Enhancement keeps a reserve, with flame_shock from 20% mana and
 * earth_shock only from 50%. Stoneward writes its own aim: it returns the tank when there is a foe
 * and no stoneward on him yet, and undefined makes Fighter skip the step.
 */
export const shaman: Record<string, Rotation> = {
  elemental: {
    talents: talents(
      'sha_r8_warded_elements',
      'sha_r14_flow_state',
      'sha_r17_primal_exaltation',
      'sha_r20_echoing_elements',
    ),
    reach: REACH.far,
    before: [unspecialised, 'flametongue_weapon', 'lightning_shield'],
    priorities: [
      ...opening,
      use('bloodlust', lasting, inGroup),
      use('primal_exaltation', lasting),
      use('elemental_mastery', lasting, has('shaman_thunder_charges', 3)),
      use('earthquake', fullThunder, crowd(3)),
      use('earth_shock', either(fullThunder, not(lasting), not(knows('flame_shock')))),
      keepUp('flame_shock', lasting),
      // Worth three Thunder, if there is room for them.
      use('chain_lightning', has('chain_lightning_ready'), lacks('shaman_thunder_charges', 3)),
      use('unleash_weapon', lacks('shaman_thunder_charges', 4)),
      use('chain_lightning', crowd(2), resourceFrom(0.75)),
      'lightning_bolt',
    ],
  },
  enhancement: {
    talents: talents(
      'sha_r8_warded_elements',
      'sha_r14_flow_state',
      'sha_r17_primal_exaltation',
      'sha_r20_living_weapon',
    ),
    reach: REACH.melee,
    before: [unspecialised, 'galeheart_weapon', 'lightning_shield'],
    priorities: [
      ...opening,
      use('elemental_trance', foeWithin(5), either(resourceBelow(0.5), hurt)),
      use('bloodlust', lasting, inGroup, foeWithin(5)),
      use('primal_exaltation', lasting, foeWithin(5)),
      'stormstrike',
      use('lightning_bolt', either(stormcast, not(knows('stormstrike')))),
      use('unleash_weapon', foeWithin(5)),
      spread('flame_shock', resourceFrom(0.2)),
      use('earth_shock', resourceFrom(0.5)),
    ],
  },
  restoration: {
    talents: talents('sha_r8_stoneward', 'sha_r14_flow_state', 'sha_r17_springwell', 'sha_r20_echoing_elements'),
    reach: REACH.far,
    before: [unspecialised, 'lifespring_weapon', 'lightning_shield'],
    priorities: [
      interrupt('earth_shock'),
      heal('tidecall', 0.45),
      { ability: 'stoneward', aim: ({ tank, foe }) => (foe && !findAura(tank, 'shaman_stoneward') ? tank : undefined) },
      // Mending Waters fill the Current, and these two let it loose.
      harvest('unleash_weapon', 'shaman_mending_current', 0.7),
      harvest('chain_heal', 'shaman_mending_current', 0.8, inGroup),
      heal('healing_wave', 0.75),
      cover('healing_stream', 0.9),
      spread('flame_shock', mayStrike),
      use('earth_shock', mayStrike),
      use('lightning_bolt', mayStrike),
    ],
  },
};

/*
 * Chooses a warlock's demons and spells for three specialisations. The lists for before the fight
 * settle which demon he has, depending on whether he is alone and what he knows. In the fight,
 * affliction gathers doom behind its evil_eye, demonology raises servants before it uses the
 * spells that need them, and destruction lays immolate before what builds on it. What he commands
 * is read from his summoned ids at each pass, so no count is kept here.
 */
import {
  alone,
  type Condition,
  cornered,
  crowd,
  either,
  foeBelow,
  foeHas,
  has,
  healthBelow,
  inGroup,
  knows,
  lacks,
  lasting,
  not,
  ready,
  resourceBelow,
} from '../conditions';
import { call, interrupt, keepUp, onSelf, REACH, type Rotation, spread, use, wear } from '../rotation';

/**
 * It matches the template of each summoned entity. An id that the world doesn't hold gives
 * undefined and isn't counted.
 */
const commands =
  (templateId: string, count = 1): Condition =>
  ({ world, me }) =>
    me.summonedIds.filter((id) => world.entities.get(id)?.templateId === templateId).length >= count;
/**
 * The pet itself is left out: with a pet and two raised servants the count is two and this holds,
 * with one servant it fails.
 */
const hasArmy: Condition = ({ me }) => me.summonedIds.filter((id) => id !== me.petId).length >= 2;
/** At a Reaping Command the Graveguard taunts, whatever his switch says. */
const mayReap: Condition = ({ me, pet }) =>
  pet?.templateId === 'graveguard' && !pet.dead
    ? pet.petAutoTaunt === true
    : me.summonedIds.some((id) => id !== me.petId);
/**
 * The eye must be the warlock's own, since foeHas looks it up with his id.
 */
const watched = foeHas('evil_eye');

/** Alone he wants the demon that holds his enemies, as soon as he can call it. */
const wantsGuard: Condition = (scene) => alone(scene) && knows('summon_voidwalker')(scene);
/**
 * The first step asks for a gloomshade by template, so another demon at his side doesn't satisfy
 * it. The imp takes exactly the opposite condition, which keeps the two summons from competing.
 */
const demons = [
  onSelf('summon_voidwalker', wantsGuard, not(commands('gloomshade'))),
  call('summon_voidwalker', wantsGuard),
  call('summon_imp', not(wantsGuard)),
];
/**
 * Both steps share the border of 40% health, so he never pays with health for mana at a moment
 * when he should be draining it back.
 */
const opening = [
  interrupt('spell_lock'),
  use('life_tap', resourceBelow(0.15), not(healthBelow(0.4))),
  use('drain_life', healthBelow(0.4)),
];
/**
 * All three specialisations use this one array, so a change here reaches each of them; the order
 * is that of the talent rows.
 */
const talents = [
  'wlk_r5_bane',
  'wlk_r8_voidfeast',
  'wlk_r11_improved_life_tap',
  'wlk_r14_ruin',
  'wlk_r17_improved_fear',
  'wlk_r20_curse_mastery',
];

/**
 * Affliction's sentence waits for 80 doom, but 20 will do when the foe won't last. With 30 doom
 * against an ordinary enemy at 50% health it is cast, and at 70% health it waits. hour_of_judgment
 * takes 40 up to but not including 70. Demonology raises up to two bone mages and three warriors
 * first, because army_of_the_dead and metamorphosis need hasArmy. Where needle_of_fate or
 * soul_harvest isn't known yet, immolate and shadow_bolt fill the turns.
 */
export const warlock: Record<string, Rotation> = {
  affliction: {
    talents,
    reach: REACH.near,
    before: ['demon_skin', ...demons],
    priorities: [
      ...opening,
      keepUp('evil_eye'),
      use('sentence', watched, has('affliction_doom', 20), either(has('affliction_doom', 80), not(lasting))),
      spread('corruption'),
      keepUp('curse_of_agony', lasting, inGroup),
      keepUp('siphon_life', lasting, inGroup),
      wear('cursed_accomplice', watched, lasting, inGroup),
      use('coven', watched, crowd(2)),
      use('litany_of_guilt', watched, crowd(3)),
      use('hex_of_violence', lasting, ({ foe }) => foe?.aggroTargetId !== null),
      use('possess_evil_eye', watched, lasting, has('affliction_doom', 50)),
      use('hour_of_judgment', watched, lasting, has('affliction_doom', 40), lacks('affliction_doom', 70)),
      use('cruel_pact', lasting, not(healthBelow(0.8)), lacks('affliction_doom', 80)),
      'needle_of_fate',
      keepUp('immolate', lasting, not(knows('needle_of_fate'))),
      use('shadow_bolt', not(knows('needle_of_fate'))),
    ],
  },
  demonology: {
    talents,
    reach: REACH.near,
    before: [
      'demon_skin',
      onSelf('raise_graveguard', alone, not(commands('graveguard'))),
      call('raise_graveguard', alone),
      call('summon_imp', either(inGroup, not(knows('raise_graveguard')))),
    ],
    priorities: [
      ...opening,
      wear('bone_armor', cornered),
      keepUp('corruption', lasting),
      use('raise_gravewing', lasting),
      use('raise_bone_mage', lasting, not(commands('necromancy_bone_mage', 2))),
      use('raise_skeletal_warrior', lasting, not(commands('necromancy_skeletal_warrior', 3))),
      use('army_of_the_dead', lasting, hasArmy),
      use('metamorphosis', lasting, hasArmy),
      use('unholy_command', lasting, hasArmy),
      keepUp('ossuary_mark', lasting, inGroup),
      use('reaping_command', mayReap),
      use('corpse_explosion', crowd(4), hasArmy),
      use('soul_lance', either(has('soul_fragments', 3), not(ready('raise_gravewing')), not(lasting))),
      'soul_harvest',
      keepUp('immolate', lasting, not(knows('soul_harvest'))),
      use('shadow_bolt', not(knows('soul_harvest'))),
    ],
  },
  destruction: {
    talents,
    reach: REACH.near,
    before: ['demon_skin', ...demons],
    priorities: [
      ...opening,
      use('cinderhide', cornered),
      use('summon_infernal', lasting, either(inGroup, crowd(2))),
      keepUp('immolate', lasting),
      use('shadowburn', foeBelow(0.25)),
      use('rain_of_fire', crowd(5)),
      use('ruinous_brand', crowd(2), has('destruction_ruin', 3)),
      'chaos_bolt',
      use('conflagrate', foeHas('immolate')),
      use('duskfire_claim', lasting),
      spread('corruption'),
      'shadow_bolt',
    ],
  },
};

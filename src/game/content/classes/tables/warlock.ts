/*
 * Declares the warlock's three damage specs and eighteen row options and exports what
 * `talentTable` makes of them at load. Curses and Immolate are the common thread: the same four
 * ability ids feed the counters of Grave Rhythm and Hexstorm, and Bloodprice, `life_tap` in the
 * data, feeds several other options. Rules peculiar to the class are set through `global` keys
 * that start with `warlock`, where a value of 1 switches a rule on and a fraction gives its
 * strength. Unlike the priest, rogue and shaman tables, this one puts control in row 8 and staying
 * alive in row 11.
 */
import { talentTable } from '../talentRows';

/**
 * Go by ids here, not names: `wlk_r5_bane` is shown as Grave Rhythm, and each option's `icon`
 * repeats its own id, so the two must be renamed together. Grave Rhythm counts to 2 and Hexstorm
 * to 3 over the same casts, so six curses give three instant bolts and two storms. Haste auras
 * store a factor, 1.25 for 25% faster, unlike the Pct fractions. Grand Malediction prints one
 * `{dmgPctVsDotted%}` for four bolts, so their 0.25 values must stay equal. Leaden Hex's 10%, 30%
 * and 2 sec stand only in its text; the data holds just the switch.
 */
export const warlockTalents = talentTable('warlock', {
  specs: [
    {
      id: 'affliction',
      name: 'Affliction',
      description: 'A judge of the doomed who feeds on their deeds and pronounces the Sentence.',
      role: 'dps',
      signature: 'evil_eye',
      mastery: {
        name: 'Festering Guilt',
        description: 'Your damage over time is up to {dotDmgPct%} stronger.',
        effect: { global: { dotDmgPct: 1 } },
      },
      bonus: {
        stats: { int: 6 },
        ability: [
          { ability: 'needle_of_fate', dmgPct: 0.08, costPct: -0.08 },
          { ability: 'drain_life', costPct: -0.08 },
        ],
      },
    },
    {
      id: 'demonology',
      name: 'Demonology',
      description: 'A master of the dead who pays for an army in souls.',
      role: 'dps',
      signature: 'soul_harvest',
      mastery: {
        name: 'Bound Souls',
        description: 'Your minions hit up to {petDmgPct%} harder and take up to {petDmgSharePct%} of your wounds.',
        effect: { global: { petDmgPct: 0.4, petDmgSharePct: 0.1 } },
      },
      bonus: {
        stats: { sta: 8, armorPct: 0.06, int: 6 },
        ability: [
          { ability: 'soul_harvest', costPct: -0.08, dmgPct: 0.08 },
          { ability: 'bone_armor', costPct: -0.08 },
        ],
      },
    },
    {
      id: 'destruction',
      name: 'Destruction',
      description: 'A burner of worlds who gathers Ruin for bolts that end fights.',
      role: 'dps',
      signature: 'chaos_bolt',
      mastery: {
        name: 'Cataclysm',
        description: 'Your critical spells add up to {critDmgSpellPct%} of their damage.',
        effect: { global: { critDmgSpellPct: 1 } },
      },
      bonus: {
        stats: { sta: 6 },
        ability: [
          { ability: 'shadow_bolt', costPct: -0.23, castPct: -0.03 },
          { ability: 'immolate', costPct: -0.23, castPct: -0.03 },
        ],
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'wlk_r5_bane',
        name: 'Grave Rhythm',
        description: 'Every second curse or Immolate makes your next Gloambolt instant.',
        effect: {
          proc: {
            id: 'wlk_grave_rhythm',
            name: 'Grave Rhythm',
            school: 'shadow',
            trigger: { on: 'castNth', abilities: ['corruption', 'immolate', 'curse_of_agony', 'siphon_life'], n: 2 },
            responses: [
              {
                kind: 'empowerNext',
                aura: 'next_cast_instant',
                abilities: ['shadow_bolt', 'needle_of_fate', 'soul_harvest'],
                duration: 10,
              },
            ],
          },
        },
        icon: 'wlk_r5_bane',
      },
      {
        id: 'wlk_r5_improved_corruption',
        name: 'Blacktide',
        description: 'Bloodprice lets you run {warlockBlacktideSpeedPct%} faster for 4 sec, every 12 sec.',
        shapes: ['life_tap'],
        effect: { global: { warlockBlacktideSpeedPct: 0.4 } },
        icon: 'wlk_r5_improved_corruption',
      },
      {
        id: 'wlk_r5_improved_immolate',
        name: 'Sacrilegious March',
        description: 'Grants Sacrilegious March: run faster and pay for it in health.',
        effect: { grant: { ability: 'sacrilegious_march' } },
        icon: 'wlk_r5_improved_immolate',
      },
    ],
    // Control
    8: [
      {
        id: 'wlk_r8_voidfeast',
        name: 'Improved Abyssal Gag',
        description: 'Abyssal Gag comes back {cooldownFlat} sec sooner and silences for {duration} sec.',
        effect: {
          ability: [{ ability: 'spell_lock', cooldownFlat: -8, addEffects: [{ type: 'silence', duration: 3 }] }],
        },
        icon: 'wlk_r8_voidfeast',
      },
      {
        id: 'wlk_r8_howl_of_terror',
        name: 'Dread Chorus',
        description: 'Grants Dread Chorus: all enemies near you flee.',
        effect: { grant: { ability: 'howl_of_terror' } },
        icon: 'wlk_r8_howl_of_terror',
      },
      {
        id: 'wlk_r8_curse_of_exhaustion',
        name: 'Leaden Hex',
        description:
          'Creeping Rot, Hex of Torment and Immolate slow their target by 10% each, up to 30%; the next one roots it for 2 sec.',
        shapes: ['immolate', 'corruption', 'curse_of_agony'],
        effect: { global: { warlockLeadenHex: 1 } },
        icon: 'wlk_r8_curse_of_exhaustion',
      },
    ],
    // Staying alive
    11: [
      {
        id: 'wlk_r11_improved_life_tap',
        name: 'Pact Deepened',
        description:
          'Bloodprice gives {dmgPct%} more mana, and your Soulwell gives each ally a shield of {warlockSoulwellWardPct%} health.',
        shapes: ['soulwell'],
        effect: { global: { warlockSoulwellWardPct: 0.15 }, ability: [{ ability: 'life_tap', dmgPct: 0.5 }] },
        icon: 'wlk_r11_improved_life_tap',
      },
      {
        id: 'wlk_r11_fel_concentration',
        name: 'Sanguine Covenant',
        description: 'Grants Sanguine Covenant: pay health for a strong shield.',
        effect: { grant: { ability: 'dark_pact' } },
        icon: 'wlk_r11_fel_concentration',
      },
      {
        id: 'wlk_r11_demon_armor',
        name: 'Fiendhide',
        description: 'Demon Skin also takes {warlockFiendhideMagicDrPct%} off magic damage.',
        shapes: ['demon_skin'],
        effect: { global: { warlockFiendhideMagicDrPct: 0.15 } },
        icon: 'wlk_r11_demon_armor',
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'wlk_r14_amplify_curse',
        name: 'Blood Credit',
        description: 'Bloodprice lets you cast {value~} faster for {duration} sec.',
        effect: {
          proc: {
            id: 'wlk_blood_credit',
            name: 'Blood Credit',
            school: 'shadow',
            trigger: { on: 'castNth', abilities: ['life_tap'], n: 1 },
            responses: [{ kind: 'aura', name: 'Blood Credit', auraKind: 'buff_spellhaste', value: 1.25, duration: 6 }],
          },
        },
        icon: 'wlk_r14_amplify_curse',
      },
      {
        id: 'wlk_r14_ruin',
        name: 'Ashen Focus',
        description:
          'After 1 sec of standing still your spells hit {warlockAshenFocus%} harder and damage no longer delays them.',
        effect: { global: { warlockAshenFocus: 0.12 } },
        icon: 'wlk_r14_ruin',
      },
      {
        id: 'wlk_r14_shadow_mastery',
        name: 'Shadow Credit',
        description: 'An enemy that dies early under your curses repays them: your next one or two are free.',
        shapes: ['corruption', 'curse_of_agony', 'immolate'],
        effect: { global: { warlockShadowCredit: 1 } },
        icon: 'wlk_r14_shadow_mastery',
      },
    ],
    // The big moment
    17: [
      {
        id: 'wlk_r17_death_coil',
        name: 'Deep Hunger',
        description: 'Drain Life takes {dmgPct%} more, and you can walk while you drain.',
        effect: { ability: [{ ability: 'drain_life', dmgPct: 0.3, castWhileMoving: true }] },
        icon: 'wlk_r17_death_coil',
      },
      {
        id: 'wlk_r17_improved_fear',
        name: 'Forbidden Reflection',
        description: 'Cast the same bolt again within 6 sec and it strikes a second time for 50%, every 20 sec.',
        shapes: ['shadow_bolt', 'chaos_bolt'],
        effect: { global: { warlockForbiddenReflection: 1 } },
        icon: 'wlk_r17_improved_fear',
      },
      {
        id: 'wlk_r17_demonic_resilience',
        name: 'Unbroken Ritual',
        description: 'An interrupt no longer stops your cast, once every 20 sec.',
        effect: { global: { warlockUnbrokenRitual: 1 } },
        icon: 'wlk_r17_demonic_resilience',
      },
    ],
    // The crown
    20: [
      {
        id: 'wlk_r20_chaos_bolt',
        name: 'Abyssal Rift',
        description: 'Grants Abyssal Rift: draw enemies together, stun and wound them.',
        effect: { grant: { ability: 'abyssal_rift' } },
        icon: 'wlk_r20_chaos_bolt',
      },
      {
        id: 'wlk_r20_grimoire_of_haste',
        name: 'Hexstorm',
        description: 'Every third curse or Immolate raises a storm: you cast {value~} faster for {duration} sec.',
        effect: {
          proc: {
            id: 'wlk_hexstorm',
            name: 'Hexstorm',
            school: 'shadow',
            trigger: { on: 'castNth', abilities: ['corruption', 'immolate', 'curse_of_agony', 'siphon_life'], n: 3 },
            responses: [{ kind: 'aura', name: 'Hexstorm', auraKind: 'buff_spellhaste', value: 1.3, duration: 8 }],
          },
        },
        icon: 'wlk_r20_grimoire_of_haste',
      },
      {
        id: 'wlk_r20_curse_mastery',
        name: 'Grand Malediction',
        description: 'Your bolts hit enemies under your curses {dmgPctVsDotted%} harder.',
        effect: {
          ability: [
            { ability: 'shadow_bolt', dmgPctVsDotted: 0.25 },
            { ability: 'needle_of_fate', dmgPctVsDotted: 0.25 },
            { ability: 'soul_harvest', dmgPctVsDotted: 0.25 },
            { ability: 'chaos_bolt', dmgPctVsDotted: 0.25 },
          ],
        },
        icon: 'wlk_r20_curse_mastery',
      },
    ],
  },
});

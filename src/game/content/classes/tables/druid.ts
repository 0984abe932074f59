/*
 * Describes the druid's talents as plain data: three specializations, each with a mastery and a
 * fixed bonus, and six rows of three options opening at levels 5 to 20. The names in braces in a
 * description match fields of the effect beside it, so `{costPct%}` in Skylark goes with 0.3;
 * rename or move such a field and its text must follow. Numbers written out in words or digits
 * have no such tie and are kept in step by hand: "every fourth strike" has to agree with `n: 4`.
 */
import { talentTable } from '../talentRows';

/**
 * Shares are fractions and reductions are negative: `castPct: -1` takes away the whole cast time,
 * `cooldownFlat: -20` takes off 20 seconds. Ability keys are not the names players read: Briarbolt
 * is `wrath`, Grasping Roots is `entangling_roots`, Red Haze is `berserk`. Option ids must be
 * unique across all rows, and builds name them exactly, so renaming one makes older builds
 * invalid. Wild Apex repeats its buff for each shape while its text quotes one value and duration,
 * so change all three together. Highmoon Tithe's counter leaves out balance through
 * `excludeSpecs`.
 */
export const druidTalents = talentTable('druid', {
  specs: [
    {
      id: 'balance',
      name: 'Balance',
      description: 'A child of the moon who sows Moontide and reaps it in light.',
      role: 'dps',
      signature: 'moonkin_form',
      mastery: {
        name: 'Moonrise',
        description: 'You cast up to {spellHastePct%} faster, and your spells hit up to {spellDmgPct%} harder.',
        effect: { global: { spellHastePct: 0.15, spellDmgPct: 0.5 } },
      },
      bonus: {
        stats: { int: 3 },
        global: { spellDmgPct: 0.08 },
        ability: [
          { ability: 'entangling_roots', costPct: -0.18, castPct: -0.24 },
          { ability: 'healing_touch', castPct: -0.16 },
          { ability: 'wrath', dmgPct: 0.15, castPct: -0.2 },
          { ability: 'starfire', castPct: -0.16 },
        ],
      },
    },
    {
      id: 'feral',
      name: 'Feral',
      description: 'A beast among beasts: a wall as a bear, a knife as a cat.',
      role: 'tank',
      signature: 'feral_charge',
      mastery: {
        name: 'Old Hide',
        description: 'You gain up to {maxHpPct%} health, and your claws hit up to {meleeDmgPct%} harder.',
        effect: { stats: { maxHpPct: 0.5 }, global: { meleeDmgPct: 0.1 } },
      },
      bonus: {
        stats: { armorPct: 0.23, staPct: 0.25 },
        global: { threatPct: 0.2, greaterFoeDrPct: 0.4 },
        ability: [
          { ability: 'maul', dmgPct: 0.35 },
          { ability: 'claw', dmgPct: 0.15 },
          { ability: 'swipe', dmgPct: 0.2 },
        ],
      },
    },
    {
      id: 'restoration',
      name: 'Restoration',
      description: 'A gardener of the living who plants healing early and reaps it in need.',
      role: 'healer',
      signature: 'swiftmend',
      mastery: {
        name: 'Green Thumb',
        description: 'Your healing over time is up to {hotHealPct%} stronger.',
        effect: { global: { hotHealPct: 0.65 } },
      },
      bonus: {
        stats: { int: 3, spi: 3 },
        global: { healPct: 0.08 },
        ability: [
          { ability: 'entangling_roots', costPct: -0.18 },
          { ability: 'healing_touch', costPct: -0.2, castPct: -0.16 },
          { ability: 'wrath', castPct: -0.08 },
          { ability: 'rejuvenation', dmgPct: 0.24, costPct: -0.2 },
        ],
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'dru_r5_wildshift',
        name: 'Wildshift',
        description: 'Changing shape frees you from roots and slows.',
        shapes: ['bear_form', 'cat_form', 'travel_form', 'moonkin_form'],
        effect: { ability: [{ ability: 'bear_form' }] },
      },
      {
        id: 'dru_r5_loping_stride',
        name: 'Loping Stride',
        description: 'Changing shape lets you run 40% faster for 3 sec, every 15 sec.',
        shapes: ['bear_form', 'cat_form', 'travel_form', 'moonkin_form'],
        effect: { ability: [{ ability: 'travel_form' }] },
      },
      {
        id: 'dru_r5_skylark',
        name: 'Skylark',
        description: 'You can cast Briarbolt while moving, but it costs {costPct%} more.',
        effect: { ability: [{ ability: 'wrath', castWhileMoving: true, costPct: 0.3 }] },
      },
    ],
    // Staying alive
    8: [
      {
        id: 'dru_r8_oakhide_reflex',
        name: 'Oakhide Reflex',
        description:
          'A hit of {hpFrac%} of your health makes your next Greenmend, Wildbloom or Grasping Roots instant, every {icd} sec.',
        effect: {
          proc: {
            id: 'dru_oakhide_reflex',
            name: 'Oakhide Reflex',
            school: 'nature',
            trigger: { on: 'bigHitTaken', hpFrac: 0.08, icd: 20 },
            responses: [
              {
                kind: 'empowerNext',
                aura: 'next_cast_instant',
                abilities: ['healing_touch', 'regrowth', 'entangling_roots'],
                duration: 10,
              },
            ],
          },
        },
        icon: 'barkskin',
      },
      {
        id: 'dru_r8_bear_blood_mending',
        name: 'Bear-Blood Mending',
        description: 'Becoming a bear heals you for {amountPctMaxHp%}, every {icd} sec.',
        effect: {
          proc: {
            id: 'dru_bear_blood_mending',
            name: 'Bear-Blood Mending',
            school: 'nature',
            trigger: { on: 'castNth', abilities: ['bear_form'], n: 1, icd: 20 },
            responses: [{ kind: 'heal', target: 'self', amountPctMaxHp: 0.12 }],
          },
        },
        icon: 'frenzied_regeneration',
      },
      {
        id: 'dru_r8_typhoon',
        name: 'Typhoon',
        description: 'Grants Typhoon: blow enemies away from you.',
        effect: { grant: { ability: 'typhoon' } },
      },
    ],
    // Control
    11: [
      {
        id: 'dru_r11_gripping_ambush',
        name: 'Gripping Ambush',
        description: 'Grasping Roots is instant but needs {cooldownFlat} sec to come back.',
        effect: { ability: [{ ability: 'entangling_roots', castPct: -1, cooldownFlat: 20 }] },
      },
      {
        id: 'dru_r11_concussive_economy',
        name: 'Concussive Economy',
        description: 'Bash is free and comes back {cooldownFlat} sec sooner.',
        effect: { ability: [{ ability: 'bash', costPct: -1, cooldownFlat: -20 }] },
      },
      {
        id: 'dru_r11_briar_ambush',
        name: 'Briar Ambush',
        description: 'You gain {critVsRooted%} critical strike chance against rooted enemies.',
        shapes: ['entangling_roots'],
        effect: { global: { critVsRooted: 0.3 } },
        icon: 'thorns',
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'dru_r14_highmoon_tithe',
        name: 'Highmoon Tithe',
        description:
          'Moonlash and Sunlance give back 6% of your mana; without Moontide, every third Briarbolt or Moonsear gives {amount}.',
        shapes: ['moonlash', 'sunlance'],
        effect: {
          ability: [{ ability: 'moonlash' }],
          proc: {
            id: 'dru_highmoon_tithe',
            name: 'Highmoon Tithe',
            school: 'arcane',
            trigger: { on: 'castNth', abilities: ['wrath', 'moonfire'], n: 3 },
            responses: [{ kind: 'resource', amount: 30, resourceType: 'mana' }],
            excludeSpecs: ['balance'],
          },
        },
      },
      {
        id: 'dru_r14_blooddrunk',
        name: 'Blooddrunk',
        description: 'Every fourth strike as a bear or cat heals you for {amountPctMaxHp%}.',
        effect: {
          proc: {
            id: 'dru_blooddrunk',
            name: 'Blooddrunk',
            school: 'physical',
            trigger: {
              on: 'castNth',
              abilities: ['maul', 'swipe', 'marrowbreak', 'claw', 'rake', 'redharvest', 'ferocious_bite', 'rip'],
              n: 4,
            },
            responses: [{ kind: 'heal', target: 'self', amountPctMaxHp: 0.06 }],
          },
        },
        icon: 'ferocious_bite',
      },
      {
        id: 'dru_r14_seedspread',
        name: 'Seedspread',
        description:
          'A Rejuvenation that runs its course heals {amountPctMaxHp%} more at its end, and Overbloom plants it on everyone it heals.',
        shapes: ['overbloom'],
        effect: {
          ability: [{ ability: 'overbloom' }],
          proc: {
            id: 'dru_seedspread',
            name: 'Seedspread',
            school: 'nature',
            trigger: { on: 'hotExpired', ability: 'rejuvenation' },
            responses: [{ kind: 'heal', target: 'target', amountPctMaxHp: 0.05 }],
          },
        },
        icon: 'rejuvenation',
      },
    ],
    // The big moment
    17: [
      {
        id: 'dru_r17_red_haze',
        name: 'Red Haze',
        description: 'Grants Red Haze: as a bear or cat, strike harder for half the cost.',
        effect: { grant: { ability: 'berserk' } },
      },
      {
        id: 'dru_r17_gladesong',
        name: 'Gladesong',
        description: 'Grants Gladesong: heal your whole group while you sing.',
        effect: { grant: { ability: 'tranquility' } },
      },
      {
        id: 'dru_r17_lifesap',
        name: 'Lifesap',
        description: 'Grants Lifesap: regain your resource in waves, in any shape.',
        effect: { grant: { ability: 'innervate' } },
      },
    ],
    // The crown
    20: [
      {
        id: 'dru_r20_natures_fury',
        name: "Nature's Fury",
        description:
          'As a moonwing you give your group {moonwingPartyCritPct%} spell critical chance; as a beast you build Old Blood faster; Overbloom builds Verdance.',
        shapes: ['overbloom'],
        effect: { global: { moonwingPartyCritPct: 0.05 } },
        icon: 'moonkin_form',
      },
      {
        id: 'dru_r20_wild_apex',
        name: 'Wild Apex',
        description: 'Taking the shape of bear, cat or moonwing lets you deal {value%} more damage for {duration} sec.',
        effect: {
          ability: [
            {
              ability: 'cat_form',
              addEffects: [{ type: 'selfBuff', kind: 'buff_dmg_done', value: 0.15, duration: 10 }],
            },
            {
              ability: 'bear_form',
              addEffects: [{ type: 'selfBuff', kind: 'buff_dmg_done', value: 0.15, duration: 10 }],
            },
            {
              ability: 'moonkin_form',
              addEffects: [{ type: 'selfBuff', kind: 'buff_dmg_done', value: 0.15, duration: 10 }],
            },
          ],
        },
      },
      {
        id: 'dru_r20_quickening',
        name: 'Quickening',
        description: 'Every third Briarbolt, Starfall Lance, Greenmend or Wildbloom makes the next one instant.',
        effect: {
          proc: {
            id: 'dru_quickening',
            name: 'Quickening',
            school: 'nature',
            trigger: { on: 'castNth', abilities: ['wrath', 'starfire', 'healing_touch', 'regrowth'], n: 3 },
            responses: [
              {
                kind: 'empowerNext',
                aura: 'next_cast_instant',
                abilities: ['wrath', 'starfire', 'healing_touch', 'regrowth'],
                duration: 12,
              },
            ],
          },
        },
        icon: 'regrowth',
      },
    ],
  },
});

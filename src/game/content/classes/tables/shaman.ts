/*
 * Supplies the shaman's specs and talent rows as a single literal, which `talentTable` receives
 * once at load and whose result is exported. Spec masteries and bonuses shift broad values and
 * single abilities, while row options lean on weapon spirits, Jolts and Lightning Shield. Several
 * options share one source: `thornsReflect` on `lightning_shield` drives both the heal of Warded
 * Elements and the mana of Ward Cycle, so a change to that shield's id reaches both. Other procs
 * start from counted casts or from a heavy hit, and answer with an aura or a cooldown reset.
 */
import { talentTable } from '../talentRows';

/**
 * `icd` is the least time in seconds between two firings, and `duration` how long the result
 * lasts. Ancestral Bulwark needs a hit of 8% of health, 80 for a bearer with 1000, then gives 8
 * sec of protection in each 45, leaving 37 uncovered. Ward Cycle's proc skips `enhancement`, which
 * is why its text gives that spec's 10 mana as prose and the others' 15 through `{amount}`. Storm
 * Recall passes the word `'reset'` where `seconds` could suggest a number. Proc ids can't be
 * derived from option ids: some begin with `sha_`, two with `shaman_`.
 */
export const shamanTalents = talentTable('shaman', {
  specs: [
    {
      id: 'elemental',
      name: 'Thundercall',
      description: 'A caller of storms who stores Thunder and lets it break in one blow.',
      role: 'dps',
      signature: 'elemental_mastery',
      mastery: {
        name: 'Breaking Sky',
        description:
          'Your spells hit up to {spellDmgPct%} harder, and critical ones add up to {critDmgSpellPct%} of their damage.',
        effect: { global: { spellDmgPct: 0.7, critDmgSpellPct: 0.4 } },
      },
      bonus: {
        stats: { int: 8 },
        ability: [
          { ability: 'lightning_bolt', dmgPct: 0.18, costPct: -0.35, castPct: -0.2 },
          { ability: 'earth_shock', dmgPct: 0.18, costPct: -0.15 },
          { ability: 'flame_shock', costPct: -0.2 },
        ],
      },
    },
    {
      id: 'enhancement',
      name: 'Warspirit',
      description: 'A fighter whose weapon answers every third blow with a spell.',
      role: 'dps',
      signature: 'elemental_trance',
      mastery: {
        name: 'Quick Spirits',
        description: 'Your weapons swing up to {meleeHastePct%} faster, and Arc Bolt costs up to {costPct%} less.',
        effect: { global: { meleeHastePct: 0.5 }, ability: [{ ability: 'lightning_bolt', costPct: -0.5 }] },
      },
      bonus: {
        stats: { int: 2, ap: 24, apPct: 0.15 },
        ability: [
          { ability: 'lightning_bolt', costPct: -0.2 },
          { ability: 'earth_shock', costPct: -0.2 },
          { ability: 'flame_shock', costPct: -0.2 },
          { ability: 'rockbiter_weapon', dmgPct: 0.4 },
          { ability: 'stormstrike', dmgPct: 0.6 },
        ],
      },
    },
    {
      id: 'restoration',
      name: 'Spiritmend',
      description: 'A healer who lets mending gather like water and breaks the dam in need.',
      role: 'healer',
      signature: 'chain_heal',
      mastery: {
        name: 'Deep Spring',
        description: 'You heal up to {healPct%} more and regain mana up to {manaRegenPct%} faster.',
        effect: { global: { healPct: 0.1, manaRegenPct: 0.3 } },
      },
      bonus: { stats: { int: 6 }, ability: [{ ability: 'healing_wave', dmgPct: 0.1, costPct: -0.46, castPct: -0.1 }] },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'sha_r5_wolfstep',
        name: 'Wolfstep',
        description: 'Lightning Shield and Ghost Wolf free you from roots and slows.',
        shapes: ['lightning_shield', 'ghost_wolf'],
        effect: { ability: [{ ability: 'ghost_wolf' }] },
      },
      {
        id: 'sha_r5_gathering_winds',
        name: 'Gathering Winds',
        description: 'Lightning Shield and Ghost Wolf come with a gust: 60% faster for 3 sec, every 20 sec.',
        shapes: ['lightning_shield', 'ghost_wolf'],
        effect: { ability: [{ ability: 'lightning_shield' }] },
        icon: 'galeheart_weapon',
      },
      {
        id: 'sha_r5_wayfarer_grace',
        name: 'Wayfarer Grace',
        description: 'After a Jolt you can cast while moving for {duration} sec, every {icd} sec.',
        effect: {
          proc: {
            id: 'shaman_wayfarer_grace',
            name: 'Wayfarer Grace',
            school: 'nature',
            trigger: { on: 'castNth', abilities: ['earth_shock', 'flame_shock', 'frost_shock'], n: 1, icd: 15 },
            responses: [
              { kind: 'aura', name: 'Wayfarer Grace', auraKind: 'processional_grace', value: 1, duration: 4 },
            ],
          },
        },
        icon: 'earth_shock',
      },
    ],
    // Staying alive
    8: [
      {
        id: 'sha_r8_stoneward',
        name: 'Stoneward',
        description: 'Grants Stoneward: guard an ally whom blows then heal.',
        effect: { grant: { ability: 'stoneward' } },
      },
      {
        id: 'sha_r8_warded_elements',
        name: 'Warded Elements',
        description: 'Each spark of your Lightning Shield heals you for {amountPctMaxHp%}.',
        effect: {
          proc: {
            id: 'sha_warded_elements',
            name: 'Warded Elements',
            school: 'nature',
            trigger: { on: 'thornsReflect', ability: 'lightning_shield' },
            responses: [{ kind: 'heal', target: 'self', amountPctMaxHp: 0.03 }],
          },
        },
        icon: 'lightning_shield',
      },
      {
        id: 'sha_r8_ancestral_bulwark',
        name: 'Ancestral Bulwark',
        description:
          'After a hit of {hpFrac%} of your health you take {value%} less damage for {duration} sec, every {icd} sec.',
        effect: {
          proc: {
            id: 'shaman_ancestral_bulwark',
            name: 'Ancestral Bulwark',
            school: 'nature',
            trigger: { on: 'bigHitTaken', hpFrac: 0.08, icd: 45 },
            responses: [{ kind: 'aura', name: 'Ancestral Bulwark', auraKind: 'buff_dr', value: 0.3, duration: 8 }],
          },
        },
        icon: 'rockbiter_weapon',
      },
    ],
    // Control
    11: [
      {
        id: 'sha_r11_gripping_earth',
        name: 'Gripping Earth',
        description: 'Grants Gripping Earth: hold enemies at a chosen spot.',
        effect: { grant: { ability: 'earthbind' } },
      },
      {
        id: 'sha_r11_rime_lock',
        name: 'Rime Lock',
        description: 'Rime Jolt also roots its target for {duration} sec.',
        effect: { ability: [{ ability: 'frost_shock', addEffects: [{ type: 'root', duration: 2 }] }] },
      },
      {
        id: 'sha_r11_fault_rebuke',
        name: 'Fault Rebuke',
        description: 'Earthen Jolt also silences its target for {duration} sec.',
        effect: { ability: [{ ability: 'earth_shock', addEffects: [{ type: 'silence', duration: 2 }] }] },
        icon: 'thunder_reservoir',
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'sha_r14_flow_state',
        name: 'Flow State',
        description: 'After every 120 mana you spend, your next spell is free.',
        effect: { ability: [{ ability: 'healing_wave' }] },
      },
      {
        id: 'sha_r14_imbue_mastery',
        name: 'Imbue Mastery',
        description:
          'Your weapon spirit grows: Pyrebrand feeds Thunder, Galeheart echoes louder, Stonebound guards better, Lifespring stores more.',
        shapes: ['rockbiter_weapon', 'flametongue_weapon', 'galeheart_weapon', 'lifespring_weapon'],
        effect: { ability: [{ ability: 'unleash_weapon' }] },
      },
      {
        id: 'sha_r14_ward_cycle',
        name: 'Ward Cycle',
        description:
          'Ancestral Strike renews a spark of Lightning Shield and gives 10 mana, every 6 sec; others gain {amount} mana with each spark.',
        shapes: ['stormstrike'],
        effect: {
          ability: [{ ability: 'stormstrike' }],
          proc: {
            id: 'sha_ward_cycle',
            name: 'Ward Cycle',
            school: 'nature',
            trigger: { on: 'thornsReflect', ability: 'lightning_shield' },
            responses: [{ kind: 'resource', amount: 15, resourceType: 'mana' }],
            excludeSpecs: ['enhancement'],
          },
        },
      },
    ],
    // The big moment
    17: [
      {
        id: 'sha_r17_primal_exaltation',
        name: 'Primal Exaltation',
        description: 'Grants Primal Exaltation: for a while your spirits answer far more readily.',
        effect: { grant: { ability: 'primal_exaltation' } },
      },
      {
        id: 'sha_r17_springwell',
        name: 'Springwell',
        description: 'Grants Springwell: a spring that heals an ally over time.',
        effect: { grant: { ability: 'healing_stream' } },
      },
      {
        id: 'sha_r17_storm_recall',
        name: 'Storm Recall',
        description: 'Every fourth Arc Bolt, Ancestral Strike or Mending Waters readies Unleash Weapon.',
        effect: {
          proc: {
            id: 'sha_storm_recall',
            name: 'Storm Recall',
            school: 'nature',
            trigger: { on: 'castNth', abilities: ['lightning_bolt', 'stormstrike', 'healing_wave'], n: 4 },
            responses: [{ kind: 'cooldownRefund', ability: 'unleash_weapon', seconds: 'reset' }],
          },
        },
        icon: 'stormsurge',
      },
    ],
    // The crown
    20: [
      {
        id: 'sha_r20_deep_reservoir',
        name: 'Deep Reservoir',
        description:
          'A release keeps something back: 2 Thunder, 1 step of Cadence, or a quarter of the Mending Current.',
        shapes: ['thunder_reservoir', 'warspirit_cadence', 'lifespring_weapon'],
        effect: { ability: [{ ability: 'tidecall' }] },
      },
      {
        id: 'sha_r20_echoing_elements',
        name: 'Echoing Elements',
        description: 'A Thunder burst, a burst of Mending Current or the spell after Stormcast repeats for 40%.',
        shapes: ['thunder_reservoir', 'warspirit_cadence', 'lifespring_weapon'],
        effect: { ability: [{ ability: 'lightning_bolt' }] },
      },
      {
        id: 'sha_r20_living_weapon',
        name: 'Living Weapon',
        description:
          'Your weapon spirit acts on its own: Pyrebrand readies an Arc Bolt, Galeheart strikes 2 more enemies, Stonebound shields you, Lifespring mends another ally.',
        shapes: ['rockbiter_weapon', 'flametongue_weapon', 'galeheart_weapon', 'lifespring_weapon'],
        effect: { ability: [{ ability: 'flametongue_weapon' }] },
      },
    ],
  },
});

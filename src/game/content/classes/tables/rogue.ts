/*
 * Defines the rogue's three specs and six rows of three options as plain data, turned into the
 * exported table by one `talentTable` call at load. Much of the rows' work is done by `global`
 * values tied to kills, guards and finishing blows, while eight options simply grant a new ability
 * by id. Two options use procs that count casts and pay energy back. Abilities are named by id in
 * the data but by display name in the text, so Duskveil in a description is `stealth` in the
 * effect. A change to an ability id must therefore be followed through effects, triggers, `shapes`
 * and signatures.
 */
import { talentTable } from '../talentRows';

/**
 * Stats mix units: `agi: 7` and `ap: 24` are points, while `crit: 0.12` and `apPct: 0.36` are
 * fractions. Patient Blade prints one `{critPct%}` and one `{dmgPct%}` for two abilities, so
 * `ambush` and `backstab` must keep equal values or the text is wrong for one of them. Dusk
 * Economy has two parts: the global halves costs after spending Gloam, and the proc gives 30
 * energy per opener but leaves out `subtlety`, matched by spec id and not by display name. Knife's
 * Dividend counts to 3 for 25 energy, so six counted casts return 50.
 */
export const rogueTalents = talentTable('rogue', {
  specs: [
    {
      id: 'assassination',
      name: 'Knifework',
      description: 'A poisoner who counts the cuts and lets the blood do the rest.',
      role: 'dps',
      signature: 'cold_blood',
      mastery: {
        name: 'Slow Murder',
        description: 'Your bleeds and poisons deal up to {dotDmgPct%} more damage.',
        effect: { global: { dotDmgPct: 0.5 } },
      },
      bonus: {
        stats: { crit: 0.12, apPct: 0.36 },
        global: { meleeDmgPct: 0.22 },
        ability: [
          { ability: 'sinister_strike', costPct: -0.16 },
          { ability: 'eviscerate', dmgPct: 0.32 },
        ],
      },
    },
    {
      id: 'combat',
      name: 'Thuggery',
      description: 'A brawler who wins by hitting first, last and most often.',
      role: 'dps',
      signature: 'blade_flurry',
      mastery: {
        name: 'Second Blow',
        description: 'Your auto-attacks have up to a {extraAttackPct%} chance to strike again at once.',
        effect: { global: { extraAttackPct: 0.6 } },
      },
      bonus: {
        stats: { ap: 24, crit: 0.14, apPct: 0.2 },
        global: { meleeDmgPct: 0.16 },
        ability: [{ ability: 'sinister_strike', dmgPct: 0.2, costPct: -0.16 }],
      },
    },
    {
      id: 'subtlety',
      name: 'Subtlety',
      description: 'A shadow who gathers Gloam and opens every fight on his own terms.',
      role: 'dps',
      signature: 'hemorrhage',
      mastery: {
        name: 'Patient Blade',
        description:
          "Lurker's Strike and Craven Thrust gain up to {critPct%} critical strike chance and {dmgPct%} damage.",
        effect: {
          ability: [
            { ability: 'ambush', critPct: 0.6, dmgPct: 1.2 },
            { ability: 'backstab', critPct: 0.6, dmgPct: 1.2 },
          ],
        },
      },
      bonus: {
        stats: { agi: 7, crit: 0.1, dodge: 0.05, apPct: 0.12 },
        global: { meleeDmgPct: 0.08 },
        ability: [
          { ability: 'stealth', cooldownPct: -0.7 },
          { ability: 'backstab', dmgPct: 0.16 },
          { ability: 'ambush', dmgPct: 0.16 },
        ],
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'rog_r5_killers_pace',
        name: "Killer's Pace",
        description: 'Each enemy you kill lets you run {onKillSpeedPct%} faster for {onKillSpeedDuration} sec.',
        effect: { global: { onKillSpeedPct: 0.4, onKillSpeedDuration: 8 } },
        icon: 'sprint',
      },
      {
        id: 'rog_r5_quickstep',
        name: 'Quickstep',
        description: 'Duskveil no longer slows you.',
        effect: { ability: [{ ability: 'stealth', buffPct: -1 }] },
      },
      {
        id: 'rog_r5_blindside_opening',
        name: 'Blindside Opening',
        description: 'Throat Wire no longer needs Duskveil, but costs {costPct%} more.',
        effect: { ability: [{ ability: 'garrote', ignoreStealthRequirement: true, costPct: 0.4 }] },
      },
    ],
    // Staying alive
    8: [
      {
        id: 'rog_r8_smoke_screen',
        name: 'Smoke Screen',
        description: 'Grants Smoke Screen: dodge more while enemies near you are slowed.',
        effect: { grant: { ability: 'smoke_screen' } },
      },
      {
        id: 'rog_r8_wraith_strike',
        name: 'Wraith Strike',
        description: 'Grants Wraith Strike: a strike after which you dodge more.',
        effect: { grant: { ability: 'ghostly_strike' } },
      },
      {
        id: 'rog_r8_borrowed_breath',
        name: 'Borrowed Breath',
        description: 'A deadly blow leaves you at 10% health instead, once every {cheatDeathIcd} sec.',
        effect: { global: { cheatDeathIcd: 300 } },
        icon: 'evasion',
      },
    ],
    // Control
    11: [
      {
        id: 'rog_r11_shadeslip',
        name: 'Shadeslip',
        description: "Grants Shadeslip: step through shadow to an enemy's back.",
        effect: { grant: { ability: 'shadowstep' } },
      },
      {
        id: 'rog_r11_shadecloak',
        name: 'Shadecloak',
        description: 'Grants Shadecloak: shed harmful magic and take half the damage for a moment.',
        effect: { grant: { ability: 'cloak_of_shadows' } },
      },
      {
        id: 'rog_r11_cheap_trick',
        name: 'Cheap Trick',
        description: 'When you stun or blind an enemy you take {foulPlayGuard%} less damage for 5 sec.',
        shapes: ['gouge', 'kidney_shot', 'cheap_shot', 'sap', 'blind'],
        effect: { global: { foulPlayGuard: 0.3 } },
        icon: 'kidney_shot',
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'rog_r14_dusk_economy',
        name: 'Dusk Economy',
        description:
          'Spending Gloam halves your costs for 6 sec; without Gloam, an opener from stealth gives back {amount} energy.',
        effect: {
          global: { duskEconomyPct: 0.5 },
          proc: {
            id: 'rog_dusk_economy',
            name: 'Dusk Economy',
            school: 'shadow',
            trigger: { on: 'castNth', abilities: ['ambush', 'garrote', 'cheap_shot', 'sap'], n: 1 },
            responses: [{ kind: 'resource', amount: 30, resourceType: 'energy' }],
            excludeSpecs: ['subtlety'],
          },
        },
        icon: 'ambush',
      },
      {
        id: 'rog_r14_kill_chain',
        name: 'Kill Chain',
        description: 'Each enemy you kill leaves you {onKillCombo} combo points for the next.',
        effect: { global: { onKillCombo: 3 } },
        icon: 'eviscerate',
      },
      {
        id: 'rog_r14_knifes_dividend',
        name: "Knife's Dividend",
        description: 'Every third Wicked Slash, Craven Thrust, Haymaker or Open Vein gives back {amount} energy.',
        effect: {
          proc: {
            id: 'rog_knifes_dividend',
            name: "Knife's Dividend",
            school: 'physical',
            trigger: { on: 'castNth', abilities: ['sinister_strike', 'backstab', 'body_blow', 'hemorrhage'], n: 3 },
            responses: [{ kind: 'resource', amount: 25, resourceType: 'energy' }],
          },
        },
        icon: 'sinister_strike',
      },
    ],
    // The big moment
    17: [
      {
        id: 'rog_r17_contingency',
        name: 'Contingency',
        description: 'Grants Contingency: ready Swift Heels, Ghostfoot and Smokestep at once.',
        effect: { grant: { ability: 'preparation' } },
      },
      {
        id: 'rog_r17_second_exit',
        name: 'Second Exit',
        description: 'Each enemy you kill readies Smokestep.',
        shapes: ['vanish'],
        effect: { global: { onKillVanishReset: 1 } },
        icon: 'vanish',
      },
      {
        id: 'rog_r17_shadow_veil',
        name: 'Shadow Veil',
        description: 'Grants Shadow Veil: a strike after which you hit harder.',
        effect: { grant: { ability: 'veilstrike' } },
      },
    ],
    // The crown
    20: [
      {
        id: 'rog_r20_flurry_of_knives',
        name: 'Flurry of Knives',
        description: 'Grants Flurry of Knives: knives strike every enemy near you.',
        effect: { grant: { ability: 'flurry_of_knives' } },
      },
      {
        id: 'rog_r20_thieves_chorus',
        name: "Thieves' Chorus",
        description: "Grants Thieves' Chorus: your group attacks and casts faster for a while.",
        effect: { grant: { ability: 'thieves_chorus' } },
      },
      {
        id: 'rog_r20_second_shadow',
        name: 'Second Shadow',
        description: 'Your shadow repeats your finishing blows for {secondShadowPct%} as Shadow damage.',
        shapes: ['eviscerate', 'venomrend', 'knockout_blow'],
        effect: { global: { secondShadowPct: 0.6 } },
        icon: 'adrenaline_rush',
      },
    ],
  },
});

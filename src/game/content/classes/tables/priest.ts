/*
 * Builds the priest talent data by handing one object literal to `talentTable` when the module
 * loads, then exports what comes back. The literal has two halves: three specs, each with a
 * mastery and a fixed bonus, and rows keyed 5 to 20 that offer three options apiece. An option
 * acts through its `effect`, which grants an ability, adjusts abilities by id, or sets up a proc
 * whose trigger leads to responses. Text and numbers meet through braced tokens: `{healPct%}` in a
 * description names the `healPct` field in the same entry's effect, so renaming one side means
 * renaming the other.
 */
import { talentTable } from '../talentRows';

/**
 * Fields ending in Pct hold fractions with a sign: `costPct: -0.16` takes 16% off a cost, and the
 * -1 in Gloam Siphon makes the spell free. Flat fields are in seconds, so -12 brings Terror
 * Canticle back 12 sec sooner. Some figures stand only as prose, such as "40% faster for 3 sec" or
 * the "third" beside `n: 3` in Mercy Deferred, and must be edited by hand along with the data.
 * Measured Faith lists its ten abilities twice, for counting and for the free cast; an id added to
 * one list alone would count without benefiting, or the reverse.
 */
export const priestTalents = talentTable('priest', {
  specs: [
    {
      id: 'discipline',
      name: 'Doctrine',
      description: 'A stern healer whose wrath on the enemy mends the faithful.',
      role: 'healer',
      signature: 'scouring_mercy',
      mastery: {
        name: 'Sealed Scripture',
        description:
          'Your healing and shields are up to {healPct%} stronger, and shields hold up to {absorbPct%} more on top.',
        effect: { global: { absorbPct: 0.6, healPct: 0.8 } },
      },
      bonus: {
        stats: { sta: 6, int: 3, spi: 6 },
        ability: [
          { ability: 'lesser_heal', costPct: -0.16 },
          { ability: 'heal', costPct: -0.16 },
          { ability: 'flash_heal', costPct: -0.16 },
          { ability: 'power_word_shield', dmgPct: 0.18, costPct: -0.16, cooldownPct: -0.3 },
        ],
      },
    },
    {
      id: 'holy',
      name: 'Benison',
      description: 'A keeper of many who heals the whole choir and watches over one.',
      role: 'healer',
      signature: 'seraphic_vigil',
      mastery: {
        name: 'Lasting Grace',
        description:
          'You heal up to {healPct%} more, and your healing over time is up to {hotHealPct%} stronger on top.',
        effect: { global: { hotHealPct: 0.6, healPct: 0.35 } },
      },
      bonus: {
        stats: { int: 3, spi: 3 },
        global: { healPct: 0.08 },
        ability: [
          { ability: 'lesser_heal', dmgPct: 0.18, costPct: -0.16 },
          { ability: 'heal', dmgPct: 0.18, costPct: -0.3, castPct: -0.2 },
          { ability: 'flash_heal', costPct: -0.16 },
          { ability: 'prayer_of_healing', costPct: -0.15 },
          { ability: 'smite', castPct: -0.1 },
        ],
      },
    },
    {
      id: 'shadow',
      name: 'Vespers',
      description: 'A singer of dirges who binds the afflicted and collects what they owe.',
      role: 'dps',
      signature: 'summon_tithefiend',
      mastery: {
        name: 'Slow Dirge',
        description: 'Your damage over time is up to {dotDmgPct%} stronger.',
        effect: { global: { dotDmgPct: 1 } },
      },
      bonus: {
        stats: { int: 6 },
        global: { spellDmgPct: 0.15 },
        ability: [
          { ability: 'shadow_word_pain', dmgPct: 0.2, costPct: -0.1 },
          { ability: 'mind_blast', dmgPct: 0.2, costPct: -0.1 },
          { ability: 'mind_flay', dmgPct: 0.15 },
        ],
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'pri_r5_sheltering_step',
        name: 'Sheltering Step',
        description: 'Psalm of Warding also lets its bearer run 40% faster for 3 sec.',
        shapes: ['power_word_shield'],
        effect: { ability: [{ ability: 'power_word_shield' }] },
      },
      {
        id: 'pri_r5_veil_unbound',
        name: 'Veil Unbound',
        description: 'Veilstep frees you from roots and slows and lets you run 50% faster for 3 sec.',
        shapes: ['veilstep'],
        effect: { ability: [{ ability: 'veilstep' }] },
      },
      {
        id: 'pri_r5_processional_grace',
        name: 'Processional Grace',
        description: 'For 4 sec after Veilstep you can cast while moving.',
        shapes: ['veilstep'],
        effect: { ability: [{ ability: 'veilstep' }] },
        icon: 'lesser_heal',
      },
    ],
    // Staying alive
    8: [
      {
        id: 'pri_r8_last_prayer',
        name: 'Last Prayer',
        description: 'Grants Last Prayer: heal yourself at once for a good part of your health.',
        effect: { grant: { ability: 'desperate_prayer' } },
      },
      {
        id: 'pri_r8_resolve_unbroken',
        name: 'Resolve Unbroken',
        description: 'A hit of {hpFrac%} of your health raises a shield of {amountPctMaxHp%}, every {icd} sec.',
        effect: {
          proc: {
            id: 'pri_resolve_unbroken',
            name: 'Resolve Unbroken',
            trigger: { on: 'bigHitTaken', hpFrac: 0.1, icd: 30 },
            responses: [{ kind: 'absorb', target: 'self', duration: 10, amountPctMaxHp: 0.15 }],
          },
        },
        icon: 'power_word_fortitude',
      },
      {
        id: 'pri_r8_warding_refrain',
        name: 'Warding Refrain',
        description: 'When your Psalm of Warding is used up, your next prayer or Scouring Hymn is instant.',
        effect: {
          proc: {
            id: 'pri_warding_refrain',
            name: 'Warding Refrain',
            trigger: { on: 'shieldConsumed', ability: 'power_word_shield' },
            responses: [
              {
                kind: 'empowerNext',
                aura: 'next_cast_instant',
                abilities: ['lesser_heal', 'heal', 'flash_heal', 'smite'],
                duration: 10,
              },
            ],
          },
        },
        icon: 'smite',
      },
    ],
    // Control
    11: [
      {
        id: 'pri_r11_binding_psalm',
        name: 'Binding Psalm',
        description: 'Whoever breaks your Psalm of Warding is rooted for 2 sec, every 12 sec.',
        shapes: ['power_word_shield'],
        effect: { ability: [{ ability: 'power_word_shield' }] },
        icon: 'holy_nova',
      },
      {
        id: 'pri_r11_hushword',
        name: 'Hushword',
        description: 'Grants Hushword: silence an enemy.',
        effect: { grant: { ability: 'silence' } },
      },
      {
        id: 'pri_r11_endless_dirge',
        name: 'Endless Dirge',
        description:
          'Terror Canticle comes back {cooldownFlat} sec sooner and lets you run {value~} faster for {duration} sec.',
        effect: {
          ability: [
            {
              ability: 'psychic_scream',
              cooldownFlat: -12,
              addEffects: [{ type: 'selfBuff', kind: 'buff_speed', value: 1.4, duration: 4 }],
            },
          ],
        },
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'pri_r14_stilled_mind',
        name: 'Stilled Mind',
        description: "Grants Stilled Mind: your next spell is free and can't be interrupted.",
        effect: { grant: { ability: 'inner_focus' } },
      },
      {
        id: 'pri_r14_measured_faith',
        name: 'Measured Faith',
        description: 'After every {n} spells the next one is free.',
        effect: {
          proc: {
            id: 'pri_measured_faith',
            name: 'Measured Faith',
            trigger: {
              on: 'castNth',
              abilities: [
                'smite',
                'lesser_heal',
                'heal',
                'renew',
                'power_word_shield',
                'mind_blast',
                'shadow_word_pain',
                'mind_flay',
                'prayer_of_healing',
                'flash_heal',
              ],
              n: 5,
            },
            responses: [
              {
                kind: 'empowerNext',
                aura: 'next_cast_free',
                abilities: [
                  'smite',
                  'lesser_heal',
                  'heal',
                  'renew',
                  'power_word_shield',
                  'mind_blast',
                  'shadow_word_pain',
                  'mind_flay',
                  'prayer_of_healing',
                  'flash_heal',
                ],
                duration: 15,
              },
            ],
          },
        },
        icon: 'renew',
      },
      {
        id: 'pri_r14_gloam_siphon',
        name: 'Gloam Siphon',
        description: 'Mindfracture costs nothing and gives you {amount} mana.',
        effect: {
          ability: [{ ability: 'mind_blast', costPct: -1 }],
          proc: {
            id: 'pri_gloam_siphon',
            name: 'Gloam Siphon',
            school: 'shadow',
            trigger: { on: 'castNth', abilities: ['mind_blast'], n: 1 },
            responses: [{ kind: 'resource', amount: 60, resourceType: 'mana' }],
          },
        },
      },
    ],
    // The big moment
    17: [
      {
        id: 'pri_r17_living_covenant',
        name: 'Living Covenant',
        description:
          "Doctrine's healing mends the ally's Psalm; Choirmend's excess becomes a shield; echoes of the Effigy lengthen your Dirges.",
        shapes: ['prayer_of_healing'],
        effect: { ability: [{ ability: 'prayer_of_healing' }] },
      },
      {
        id: 'pri_r17_twin_covenant',
        name: 'Twin Covenant',
        description:
          'Doctrine links two allies and heals 70% instead of 30%; or you keep two Vigils, or bind two Effigies.',
        shapes: ['scouring_mercy', 'seraphic_vigil', 'summon_tithefiend'],
        effect: { ability: [{ ability: 'seraphic_vigil' }] },
      },
      {
        id: 'pri_r17_second_verse',
        name: 'Second Verse',
        description: 'Scouring Mercy, Choirmend, Halo Burst and the echoes of the Effigy repeat 40% after 2 sec.',
        shapes: ['holy_nova', 'scouring_mercy', 'prayer_of_healing'],
        effect: { ability: [{ ability: 'scouring_mercy' }] },
      },
    ],
    // The crown
    20: [
      {
        id: 'pri_r20_incarnate_spirit',
        name: 'Incarnate Spirit',
        description:
          'A Psalm that is used up heals its bearer for 40%, a Vigil also heals 3 allies near, and a full Tithefiend is half as strong again.',
        shapes: ['power_word_shield', 'seraphic_vigil', 'summon_tithefiend'],
        effect: { ability: [{ ability: 'choir_of_deliverance' }] },
      },
      {
        id: 'pri_r20_thoughtburn',
        name: 'Thoughtburn',
        description: 'Grants Thoughtburn: burn the minds of all enemies at a chosen spot.',
        effect: { grant: { ability: 'mind_sear' } },
      },
      {
        id: 'pri_r20_mercy_deferred',
        name: 'Mercy Deferred',
        description:
          'Every third prayer leaves a blessing for {window} sec: below {belowFrac%} health it heals its bearer for {healPctMaxHp%}.',
        effect: {
          proc: {
            id: 'pri_mercy_deferred',
            name: 'Mercy Deferred',
            trigger: { on: 'castNth', abilities: ['lesser_heal', 'heal', 'flash_heal'], n: 3 },
            responses: [{ kind: 'echo', window: 20, belowFrac: 0.35, healPctMaxHp: 0.2 }],
          },
        },
        icon: 'martyrs_aegis',
      },
    ],
  },
});

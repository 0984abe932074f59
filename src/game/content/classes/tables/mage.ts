import { talentTable } from '../talentRows';

export const mageTalents = talentTable('mage', {
  specs: [
    {
      id: 'fire',
      name: 'Fire',
      description:
        'A master of flame who chains critical strikes into devastating explosions. Fast, aggressive, and capable of igniting many enemies.',
      role: 'dps',
      signature: 'pyroblast',
      mastery: {
        name: 'Wildfire',
        description:
          'You gain up to {crit%} critical strike chance, and your critical fire spells burn their target for up to {ignitionPct%} more of the damage.',
        effect: { stats: { crit: 0.25 }, global: { ignitionPct: 0.3 } },
      },
    },
    {
      id: 'frost',
      name: 'Frost',
      description:
        'A spellcaster who controls the battlefield with ice, slows, and freezes. They build glacial power to destroy enemies with precise attacks.',
      role: 'dps',
      signature: 'ice_lance',
      mastery: {
        name: 'Hard Winter',
        description:
          'You gain up to {spellDmgPct%} spell damage, and up to {critVsRooted%} critical strike chance against rooted and frozen enemies.',
        effect: { global: { spellDmgPct: 0.55, critVsRooted: 0.25 } },
      },
    },
    {
      id: 'arcane',
      name: 'Chronomancy',
      description:
        'A mage who manipulates time and aether to protect allies. They can anticipate wounds, repeat healing, and reverse damage before it is too late.',
      role: 'healer',
      signature: 'temporal_mend',
      mastery: {
        name: 'Deep Well',
        description: 'You have up to {manaPct%} more mana and regain it up to {manaRegenPct%} faster.',
        effect: { global: { manaPct: 0.6, manaRegenPct: 0.2 } },
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'mag_r5_twin_flicker',
        name: 'Twin Flicker',
        description: 'Flickerstep holds {bonusCharges} more charge.',
        effect: { ability: [{ ability: 'blink', bonusCharges: 1 }] },
      },
      {
        id: 'mag_r5_dartstride',
        name: 'Dartstride',
        description: 'You can use Flickerstep in the middle of a cast, and the cast goes on.',
        shapes: ['blink'],
        effect: { global: { blinkCast: 1 } },
      },
      {
        id: 'mag_r5_drifting_ice',
        name: 'Drifting Ice',
        description: 'Grants Drifting Ice: cast while moving for a while.',
        effect: { grant: { ability: 'ice_floes' } },
      },
    ],
    // Staying alive
    8: [
      {
        id: 'mag_r8_warded',
        name: 'Warded',
        description: 'While a barrier of yours holds, you take {barrierDrPct%} less damage.',
        shapes: ['ice_barrier', 'blazing_barrier', 'temporal_barrier', 'mass_barrier'],
        effect: { global: { barrierDrPct: 0.15 } },
      },
      {
        id: 'mag_r8_temporal_rift',
        name: 'Temporal Rift',
        description: 'Your barriers also free you from roots.',
        effect: {
          ability: [
            { ability: 'ice_barrier', addEffects: [{ type: 'breakRoots' }] },
            { ability: 'blazing_barrier', addEffects: [{ type: 'breakRoots' }] },
            { ability: 'temporal_barrier', addEffects: [{ type: 'breakRoots' }] },
          ],
        },
      },
      {
        id: 'mag_r8_glassward_reflex',
        name: 'Glassward Reflex',
        description:
          'A hit of {hpFrac%} of your health readies Icebind and lets you run {value~} faster for {duration} sec, every {icd} sec.',
        effect: {
          proc: {
            id: 'mag_glassward_reflex',
            name: 'Glassward Reflex',
            school: 'frost',
            trigger: { on: 'bigHitTaken', hpFrac: 0.1, icd: 30 },
            responses: [
              { kind: 'cooldownRefund', ability: 'frost_nova', seconds: 'reset' },
              { kind: 'aura', name: 'Glassward Reflex', auraKind: 'buff_speed', value: 1.4, duration: 4 },
            ],
          },
        },
        icon: 'frost_armor',
      },
    ],
    // Control
    11: [
      {
        id: 'mag_r11_witchs_opening',
        name: "Witch's Opening",
        description: 'Bewitch is instant but needs {cooldownFlat} sec to come back.',
        effect: { ability: [{ ability: 'polymorph', castPct: -1, cooldownFlat: 20 }] },
      },
      {
        id: 'mag_r11_rime_ambush',
        name: 'Rime Ambush',
        description: 'Icebind holds {bonusCharges} more charge.',
        effect: { ability: [{ ability: 'frost_nova', bonusCharges: 1 }] },
      },
      {
        id: 'mag_r11_ring_of_rime',
        name: 'Ring of Rime',
        description: 'Grants Ring of Rime: a ring of ice that roots whoever crosses it.',
        shapes: ['rings_of_frost'],
        effect: { grant: { ability: 'rings_of_frost' } },
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'mag_r14_overflowing_power',
        name: 'Overflowing Power',
        description:
          'Each tenth of your mana that you spend takes {manaDefCdrPer10} sec off your defenses, up to 10 sec every 30 sec.',
        shapes: [
          'ice_barrier',
          'blazing_barrier',
          'temporal_barrier',
          'mass_barrier',
          'ice_block',
          'blink',
          'greater_invisibility',
        ],
        effect: { global: { manaDefCdrPer10: 1 } },
      },
      {
        id: 'mag_r14_elemental_convergence',
        name: 'Elemental Convergence',
        description: 'Frost after fire, or fire after frost, makes you deal 15% more damage for 8 sec, every 30 sec.',
        shapes: ['fireball', 'frostbolt'],
        effect: { global: { convergence: 1 } },
      },
      {
        id: 'mag_r14_spellsteal',
        name: 'Spellsteal',
        description: 'Grants Spellsteal: take a blessing from an enemy and wear it yourself.',
        effect: { grant: { ability: 'spellsteal' } },
      },
    ],
    // The big moment
    17: [
      {
        id: 'mag_r17_overload',
        name: 'Overload',
        description: 'Grants Overload: your next spell is stronger.',
        effect: { grant: { ability: 'overload' } },
      },
      {
        id: 'mag_r17_power_echo',
        name: 'Power Echo',
        description: 'Grants Power Echo: your next spell strikes twice.',
        effect: { grant: { ability: 'power_echo' } },
      },
      {
        id: 'mag_r17_sudden_winter',
        name: 'Sudden Winter',
        description: 'Grants Sudden Winter: ready your frost defenses at once.',
        effect: { grant: { ability: 'cold_snap' } },
      },
    ],
    // The crown
    20: [
      {
        id: 'mag_r20_rune_of_might',
        name: 'Rune of Might',
        description: 'Grants Rune of Might: a rune on which your group hits harder.',
        effect: { grant: { ability: 'rune_of_power' } },
      },
      {
        id: 'mag_r20_veil_of_many',
        name: 'Veil of Many',
        description: 'Grants Veil of Many: shield your whole group.',
        effect: { grant: { ability: 'mass_barrier' } },
      },
      {
        id: 'mag_r20_unseen',
        name: 'Unseen',
        description: 'Grants Unseen: vanish from sight, even in a fight.',
        effect: { grant: { ability: 'greater_invisibility' } },
      },
    ],
  },
});

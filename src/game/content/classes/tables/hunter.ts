import { talentTable } from '../talentRows';

export const hunterTalents = talentTable('hunter', {
  specs: [
    {
      id: 'beast_mastery',
      name: 'Beast Mastery',
      description: 'A leader of beasts who fights as one half of a pair.',
      role: 'dps',
      signature: 'pack_command',
      mastery: {
        name: 'Shared Blood',
        description: 'Your companion hits up to {petDmgPct%} harder and takes up to {petDmgSharePct%} of your wounds.',
        effect: { global: { petDmgPct: 0.1, petDmgSharePct: 0.15 } },
      },
      bonus: {
        // Its main button commands a beast.
        grants: ['tame_beast', 'dismiss_pet', 'revive_pet'],
        stats: { ap: 24, armorPct: 0.08 },
        ability: [{ ability: 'aspect_of_the_hawk', buffPct: 0.4 }],
      },
    },
    {
      id: 'marksmanship',
      name: 'Marksmanship',
      description: 'A calm archer who saves breath and focus for the one shot that counts.',
      role: 'dps',
      signature: 'measured_shot',
      mastery: {
        name: 'Cold Eye',
        description: 'Your critical strikes add up to {critDmgPhysPct%} of the blow.',
        effect: { global: { critDmgPhysPct: 0.8 } },
      },
      bonus: {
        stats: { crit: 0.03, agi: 6 },
        ability: [
          { ability: 'arcane_shot', dmgPct: 0.24, costPct: -0.16, cooldownPct: -0.1 },
          { ability: 'serpent_sting', costPct: -0.16 },
          { ability: 'aimed_shot', dmgPct: 0.5, castPct: -0.2 },
          { ability: 'concussive_shot', cooldownPct: -0.1 },
        ],
      },
    },
    {
      id: 'survival',
      name: 'Survival',
      description: 'A trapper who hooks the prey, rushes in and never lets the wound close.',
      role: 'dps',
      signature: 'bloodhook',
      mastery: {
        name: 'Bloodscent',
        description: 'Your weapons swing up to {meleeHastePct%} faster.',
        effect: { global: { meleeHastePct: 0.5 } },
      },
      bonus: { stats: { agi: 3, crit: 0.03, dodge: 0.12, apPct: 0.15 }, global: { meleeDmgPct: 0.3 } },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'hun_r5_enduring_courser',
        name: 'Enduring Courser',
        description: "Courser's Guise starts with a burst: 60% faster for 3 sec, every 20 sec.",
        shapes: ['aspect_of_the_cheetah'],
        effect: { ability: [{ ability: 'aspect_of_the_cheetah' }] },
      },
      {
        id: 'hun_r5_predators_pace',
        name: "Predator's Pace",
        description: 'Venom Barb lets you run {value~} faster for {duration} sec, every {icd} sec.',
        effect: {
          proc: {
            id: 'hunter_predators_pace',
            name: "Predator's Pace",
            school: 'nature',
            trigger: { on: 'castNth', abilities: ['serpent_sting'], n: 1, icd: 12 },
            responses: [{ kind: 'aura', name: "Predator's Pace", auraKind: 'buff_speed', value: 1.3, duration: 4 }],
          },
        },
        icon: 'serpent_sting',
      },
      {
        id: 'hun_r5_fieldhardy',
        name: 'Fieldhardy',
        description: 'Trailbreak holds {bonusCharges} more charge.',
        effect: { ability: [{ ability: 'trailbreak', bonusCharges: 1 }] },
      },
    ],
    // Staying alive
    8: [
      {
        id: 'hun_r8_receding_shell',
        name: 'Receding Shell',
        description: 'Cast Shellskin again to end it early: half of the time left comes off its cooldown.',
        shapes: ['shellskin'],
        effect: { ability: [{ ability: 'shellskin' }] },
      },
      {
        id: 'hun_r8_shared_recovery',
        name: 'Shared Recovery',
        description:
          'Wildheart also heals your companion for 30% and takes 20% off the damage you both suffer for 4 sec.',
        shapes: ['wildheart'],
        effect: { ability: [{ ability: 'wildheart' }] },
      },
      {
        id: 'hun_r8_bristleguard',
        name: 'Bristleguard',
        description: 'Grants Bristleguard: dodge far more attacks for a while.',
        effect: { grant: { ability: 'deterrence' } },
      },
    ],
    // Control
    11: [
      {
        id: 'hun_r11_crippling_pursuit',
        name: 'Crippling Pursuit',
        description: 'Rattling Shot and Fettering Slash root their target for 2 sec, every 12 sec on each enemy.',
        shapes: ['concussive_shot', 'wing_clip'],
        effect: { ability: [{ ability: 'concussive_shot' }, { ability: 'wing_clip' }] },
      },
      {
        id: 'hun_r11_wide_jaws',
        name: 'Wide Jaws',
        description: 'Frostjaw Trap roots every enemy in its reach and slows them for longer.',
        shapes: ['frostjaw_trap'],
        effect: { ability: [{ ability: 'frostjaw_trap' }] },
      },
      {
        id: 'hun_r11_startle_shot',
        name: 'Startle Shot',
        description: 'Grants Startle Shot: a shot that stops an enemy until it is hurt.',
        effect: { grant: { ability: 'startle_shot' } },
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'hun_r14_efficient_rhythm',
        name: 'Efficient Rhythm',
        description: 'For every 75 focus spent on shots, your next ability that restores focus gives 20 more.',
        shapes: ['arcane_shot', 'measured_shot', 'raptor_strike'],
        effect: { ability: [{ ability: 'arcane_shot' }] },
      },
      {
        id: 'hun_r14_guise_mastery',
        name: 'Guise Mastery',
        description:
          'A fresh Guise is strong for 6 sec, every 20 sec: Harrier restores 50% more focus, Marten takes 25% off all damage, Courser runs 50% faster.',
        shapes: ['aspect_of_the_hawk', 'aspect_of_the_monkey', 'aspect_of_the_cheetah'],
        effect: { ability: [{ ability: 'aspect_of_the_hawk' }] },
      },
      {
        id: 'hun_r14_trapcraft',
        name: 'Trapcraft',
        description: 'A root trap that snaps shut gives 20 focus and takes 5 sec off Trailbreak.',
        shapes: ['trailbreak'],
        effect: { ability: [{ ability: 'frostjaw_trap' }] },
        icon: 'frost_trap',
      },
    ],
    // The big moment
    17: [
      {
        id: 'hun_r17_shell_and_fang',
        name: 'Shell and Fang',
        description: 'You can fight inside Shellskin, but it takes only 40% off the damage.',
        shapes: ['shellskin'],
        effect: { ability: [{ ability: 'shellskin' }] },
        icon: 'mongoose_bite',
      },
      {
        id: 'hun_r17_pack_rally',
        name: 'Pack Rally',
        description:
          "In combat Courser's Guise becomes Pack Rally: your group runs 30% faster and attacks and casts 10% faster for 10 sec.",
        shapes: ['aspect_of_the_cheetah', 'pack_rally'],
        effect: { ability: [{ ability: 'pack_rally' }] },
      },
      {
        id: 'hun_r17_splitshot',
        name: 'Splitshot',
        description: 'Grants Splitshot: arrows fall on a chosen spot.',
        effect: { grant: { ability: 'multi_shot' } },
      },
    ],
    // The crown
    20: [
      {
        id: 'hun_r20_overdraw',
        name: 'Overdraw',
        description:
          'Every third shot is overdrawn: it hits 35% harder, and half of the blow strikes 2 enemies beside the target.',
        shapes: ['arcane_shot', 'aimed_shot'],
        effect: { ability: [{ ability: 'aimed_shot' }] },
      },
      {
        id: 'hun_r20_fang_chorus',
        name: 'Fang Chorus',
        description: 'Your companion bites whatever your shots hit, and every third bite catches all around.',
        shapes: ['arcane_shot'],
        effect: { ability: [{ ability: 'unleash_beast' }] },
      },
      {
        id: 'hun_r20_chain_reaction',
        name: 'Chain Reaction',
        description:
          'A root trap marks enemies for 8 sec: your next 3 shots on one of them also hit the others for 40%.',
        effect: { ability: [{ ability: 'shrapnel_charge' }] },
        shapes: ['frostjaw_trap'],
      },
    ],
  },
});

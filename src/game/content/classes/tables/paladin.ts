import { talentTable } from '../talentRows';

export const paladinTalents = talentTable('paladin', {
  specs: [
    {
      id: 'holy',
      name: 'Sunmender',
      description: 'A healer whose light reaches furthest where hope is thinnest.',
      role: 'healer',
      signature: 'sacred_form',
      mastery: {
        name: 'Gentle Dawn',
        description: 'You heal up to {healPct%} more, and your critical heals add up to {critDmgHealPct%} of the heal.',
        effect: { global: { healPct: 0.05, critDmgHealPct: 0.3 } },
      },
    },
    {
      id: 'protection',
      name: 'Faithwarden',
      description: 'A guardian who stands on holy ground and draws every blow to the shield.',
      role: 'tank',
      signature: 'vowkeeper_strike',
      mastery: {
        name: 'Bulwark of Oaths',
        description: 'You gain up to {armorPct%} armor, {maxHpPct%} health and {threatPct%} threat.',
        effect: { stats: { armorPct: 0.1, maxHpPct: 0.1 }, global: { threatPct: 0.2 } },
      },
      bonus: { global: { greaterFoeDrPct: 0.4 } },
    },
    {
      id: 'retribution',
      name: 'Dawnreaver',
      description: 'A judge in armor who gathers Devotion and spends it in one blazing verdict.',
      role: 'dps',
      signature: 'final_edict',
      mastery: {
        name: 'Swift Judgment',
        description: 'Final Edict, Dawnfall and Hammer of Wrath gain up to {critPct%} critical strike chance.',
        effect: {
          ability: [
            { ability: 'final_edict', critPct: 0.1 },
            { ability: 'dawnfall', critPct: 0.1 },
            { ability: 'hammer_of_wrath', critPct: 0.1 },
          ],
        },
      },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'pal_r5_steadfast_step',
        name: 'Steadfast Step',
        description: 'For {duration} sec after Solar Step nothing can slow you.',
        effect: {
          ability: [
            { ability: 'solar_step', addEffects: [{ type: 'selfBuff', kind: 'slow_immunity', value: 1, duration: 6 }] },
          ],
        },
      },
      {
        id: 'pal_r5_divine_steed',
        name: 'Divine Steed',
        description:
          'Solar Step calls a steed of light that carries you for {paladinDivineSteed} sec, the first 2 sec of them {paladinDivineSteedBurstPct%} faster still.',
        shapes: ['solar_step'],
        effect: { global: { paladinDivineSteed: 8, paladinDivineSteedBurstPct: 0.5 } },
        icon: 'veilbound_march',
      },
      {
        id: 'pal_r5_radiant_stride',
        name: 'Radiant Stride',
        description: 'Solar Step also speeds allies within {paladinRadiantStride} yards.',
        shapes: ['solar_step'],
        effect: { global: { paladinRadiantStride: 12 } },
        icon: 'radiant_devotion',
      },
    ],
    // Staying alive
    8: [
      {
        id: 'pal_r8_enduring_protection',
        name: 'Enduring Protection',
        description: 'Ward of Faith comes back {cooldownPct%} sooner.',
        effect: { ability: [{ ability: 'divine_protection', cooldownPct: -0.25 }] },
      },
      {
        id: 'pal_r8_steady_hands',
        name: 'Steady Hands',
        description:
          'Damage no longer delays Mending Light, and it goes on healing for {paladinSteadyHandsHotPct%} over 6 sec.',
        effect: {
          global: { paladinSteadyHandsHotPct: 0.3 },
          ability: [{ ability: 'holy_light', damagePushbackImmune: true }],
        },
      },
      {
        id: 'pal_r8_recurring_grace',
        name: 'Recurring Grace',
        description: 'What Hammer of Grace heals also shields you, up to 10% of your health.',
        shapes: ['hammer_of_grace'],
        effect: { global: { paladinRecurringGrace: 1 } },
        icon: 'hammer_of_grace',
      },
    ],
    // Control
    11: [
      {
        id: 'pal_r11_double_sentence',
        name: 'Double Sentence',
        description: 'Sundering Gavel holds {bonusCharges} more charge.',
        effect: { ability: [{ ability: 'hammer_of_justice', bonusCharges: 1 }] },
      },
      {
        id: 'pal_r11_radiant_shackles',
        name: 'Radiant Shackles',
        description: 'Hammer of Grace slows its target by {mult~} for {duration} sec.',
        effect: { ability: [{ ability: 'hammer_of_grace', addEffects: [{ type: 'slow', mult: 0.5, duration: 6 }] }] },
        icon: 'hushbrand',
      },
      {
        id: 'pal_r11_hallowed_snare',
        name: 'Hallowed Snare',
        description: 'Solar Step roots enemies within {radius} yards for {duration} sec.',
        effect: {
          ability: [
            { ability: 'solar_step', addEffects: [{ type: 'aoeRoot', duration: 3, radius: 8, min: 0, max: 0 }] },
          ],
        },
        icon: 'consecration',
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'pal_r14_zeal',
        name: 'Zeal',
        description: 'When an ability gives you Devotion you gain 1 more, at most every 6 sec.',
        shapes: ['divine_ascension'],
        effect: { global: { paladinZeal: 1 } },
        icon: 'dawn_devotion',
      },
      {
        id: 'pal_r14_sacred_reserve',
        name: 'Sacred Reserve',
        description: 'When your Ascension ends, 5 Devotion stay with you.',
        shapes: ['divine_ascension'],
        effect: { global: { paladinSacredReserve: 1 } },
        icon: 'divine_ascension',
      },
      {
        id: 'pal_r14_divine_purpose',
        name: 'Divine Purpose',
        description: 'An ability empowered by Ascension has a {paladinDivinePurposeChance%} chance to keep its charge.',
        shapes: ['divine_ascension'],
        effect: { global: { paladinDivinePurposeChance: 0.25 } },
        icon: 'righteous_fury',
      },
    ],
    // The big moment
    17: [
      {
        id: 'pal_r17_radiant_wrath',
        name: 'Radiant Wrath',
        description: 'Avenging Wrath is {buffPct%} stronger but {durationFlat} sec shorter.',
        effect: { ability: [{ ability: 'avenging_wrath', buffPct: 0.75, durationFlat: -5 }] },
      },
      {
        id: 'pal_r17_sanctified_fervor',
        name: 'Sanctified Fervor',
        description: 'Avenging Wrath also lets you attack and cast {value~} faster.',
        effect: {
          ability: [
            {
              ability: 'avenging_wrath',
              addEffects: [
                { type: 'selfBuff', kind: 'buff_haste', value: 1.2, duration: 15 },
                { type: 'selfBuff', kind: 'buff_spellhaste', value: 1.2, duration: 15 },
              ],
            },
          ],
        },
        icon: 'aura_mastery',
      },
      {
        id: 'pal_r17_swift_verdicts',
        name: 'Swift Verdicts',
        description: 'Avenging Wrath, and the Devotion it gives, comes back {cooldownFlat} sec sooner.',
        effect: { ability: [{ ability: 'avenging_wrath', cooldownFlat: -45 }] },
        icon: 'hammer_of_wrath',
      },
    ],
    // The crown
    20: [
      {
        id: 'pal_r20_dawn_echo',
        name: 'Dawn Echo',
        description:
          'Every 6 sec an ability that gives Devotion strikes or heals again for {paladinDawnEcho%} and gives {paladinDawnEchoDevotion} more.',
        shapes: ['divine_ascension'],
        effect: { global: { paladinDawnEcho: 0.2, paladinDawnEchoDevotion: 1 } },
        icon: 'solar_invocation',
      },
      {
        id: 'pal_r20_perpetual_sun',
        name: 'Perpetual Sun',
        description:
          'Your last Ascension charge bursts: 150 Holy damage to enemies within 10 yards and 150 health for your group within 20 yards.',
        shapes: ['divine_ascension'],
        effect: { global: { paladinPerpetualSun: 1 } },
        icon: 'sun_gods_verdict',
      },
      {
        id: 'pal_r20_third_benediction',
        name: 'Third Benediction',
        description: 'Divine Ascension gives {ascensionChargeBonus} more charges.',
        shapes: ['divine_ascension'],
        effect: { global: { ascensionChargeBonus: 2 } },
        icon: 'aegis_first_dawn',
      },
    ],
  },
});

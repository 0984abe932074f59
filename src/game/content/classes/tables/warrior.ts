import { talentTable } from '../talentRows';

export const warriorTalents = talentTable('warrior', {
  specs: [
    {
      id: 'arms',
      name: 'Arms',
      description: 'A patient master of heavy weapons who breaks armor and finishes the weak.',
      role: 'dps',
      signature: 'mortal_strike',
      mastery: {
        name: 'Weight of Steel',
        description: 'Two-handed weapons hit up to {masteryTwoHandDmgPct%} harder.',
        effect: { global: { masteryTwoHandDmgPct: 0.8 } },
      },
    },
    {
      id: 'fury',
      name: 'Fury',
      description: 'A storm with a weapon in each hand, stronger the longer it rages.',
      role: 'dps',
      signature: 'bloodthirst',
      mastery: {
        name: 'Rising Storm',
        description: 'Your weapons swing up to {meleeHastePct%} faster.',
        effect: { global: { meleeHastePct: 0.5 } },
      },
    },
    {
      id: 'prot',
      name: 'Protection',
      description: 'A shield for others: hard to kill and hard to ignore.',
      role: 'tank',
      signature: 'shield_slam',
      mastery: {
        name: 'Living Wall',
        description: 'You gain up to {armorPct%} armor, {maxHpPct%} health and {threatPct%} threat.',
        effect: { stats: { armorPct: 0.3, maxHpPct: 0.3 }, global: { threatPct: 0.8 } },
      },
      bonus: { global: { greaterFoeDrPct: 0.3 } },
    },
  ],
  rows: {
    // Movement and opening
    5: [
      {
        id: 'war_row_double_charge',
        name: 'Intervene',
        description:
          'Grants Intervene: rush to a friendly player, shielding them from a small amount of damage for 6 sec.',
        effect: { grant: { ability: 'intervene' } },
      },
      {
        id: 'war_row_pursuit',
        name: 'Pursuit',
        description: 'Each enemy you kill grants {onKillSpeedPct%} movement speed for 6 sec.',
        effect: { global: { onKillSpeedPct: 0.3 } },
      },
      {
        id: 'war_row_crushing_charge',
        name: 'Crushing Charge',
        description:
          'Your Onrush also roots the target for {duration} sec and slows it by {mult~} for {duration:2} sec.',
        effect: {
          ability: [
            {
              ability: 'charge',
              addEffects: [
                { type: 'root', duration: 4 },
                { type: 'slow', mult: 0.5, duration: 15 },
              ],
            },
          ],
        },
      },
    ],
    // Staying alive
    8: [
      {
        id: 'war_row_second_wind',
        name: 'Second Wind',
        description: 'Below 35% health, you regenerate {secondWindPctPerSec%} of your health per second.',
        effect: { global: { secondWindPctPerSec: 0.015 } },
      },
      {
        id: 'war_row_die_by_the_sword',
        name: 'Die by the Sword',
        description: 'Defensive cooldown: for 8 sec you take 30% less damage and dodge far more attacks.',
        effect: { grant: { ability: 'die_by_sword' } },
      },
      {
        id: 'war_row_victory_rush',
        name: 'Victory Rush',
        description:
          'Grants Victory Rush: after killing an enemy, your next strike heals you for 20% of your maximum health.',
        effect: { grant: { ability: 'victory_rush' } },
      },
    ],
    // Control
    11: [
      {
        id: 'war_row_piercing_howl',
        name: 'Piercing Howl',
        description: 'A shout that slows enemies within 15 yards by 50% for 8 sec.',
        effect: { grant: { ability: 'piercing_howl' } },
      },
      {
        id: 'war_row_storm_bolt',
        name: 'Storm Bolt',
        description: 'Hurl your weapon to stun a target.',
        effect: { grant: { ability: 'storm_bolt' } },
      },
      {
        id: 'war_row_lingering_dread',
        name: 'Lingering Dread',
        description:
          'Enemies feared by your Intimidating Shout can endure {fearBreakPct%} of their health in damage before the fear breaks.',
        shapes: ['intimidating_shout'],
        effect: { global: { fearBreakPct: 0.1 } },
      },
    ],
    // Rhythm and resource
    14: [
      {
        id: 'war_row_anger_management',
        name: 'Anger Management',
        description: 'Your auto-attacks generate {autoRagePct%} more rage and your abilities {abilityRagePct%} more.',
        effect: { global: { autoRagePct: 0.1, abilityRagePct: 0.05 } },
      },
      {
        id: 'war_row_blood_offering',
        name: 'Combat Mastery',
        description:
          'Your stances gain additional effects. Battle Stance: your ability criticals deal 15% more damage. Berserker Stance: your auto-attacks are 5% faster. Guarded Stance: a hit that would take at least 20% of your maximum health deals 15% less damage.',
        shapes: ['battle_stance', 'berserker_stance', 'defensive_stance'],
        effect: { global: { stanceMastery: 1 } },
      },
      {
        id: 'war_row_battle_rhythm',
        name: 'Battle Rhythm',
        description: 'Every third ability you use generates 20% more rage.',
        effect: { global: { battleRhythm: 1 } },
      },
    ],
    // The big moment
    17: [
      {
        id: 'war_row_recklessness',
        name: 'Recklessness',
        description:
          'Enrage: increase all your rage generation by 50% and gain 20% additional critical strike chance for 12 sec.',
        effect: { grant: { ability: 'recklessness' } },
      },
      {
        id: 'war_row_avatar',
        name: 'Avatar',
        description:
          'Transform into a colossus for 20 sec, breaking enemy control effects on you (boss control is unaffected) and increasing your damage dealt by 20%.',
        effect: { grant: { ability: 'avatar' } },
      },
      {
        id: 'war_row_bloodbath',
        name: 'Bloodbath',
        description:
          'Each enemy you kill grants {bloodbathPct%} critical strike and {bloodbathPct%} damage dealt for 8 sec, stacking up to 25%.',
        effect: { global: { bloodbathPct: 0.05 } },
      },
    ],
    // The crown
    20: [
      {
        id: 'war_row_colossal_might',
        name: 'Colossal Might',
        description:
          'Each point of Rage you spend shaves {cdrPerRage} sec off the cooldown of your major offensive abilities, up to 10 sec every 30 sec.',
        shapes: ['recklessness', 'avatar', 'bladestorm', 'breachmaker', 'emboldening_roar'],
        effect: { global: { cdrPerRage: 0.1 } },
      },
      {
        id: 'war_row_bladestorm',
        name: 'Bladestorm',
        description: 'Become a whirling storm of steel, striking all enemies within 8 yards every second for 4 sec.',
        effect: { grant: { ability: 'bladestorm' } },
      },
      {
        id: 'war_row_sanguine_aura',
        name: 'Sanguine Aura',
        description:
          'Imbue your weapon with the blood of your foes. You and your melee allies gain 10% attack speed and 10% damage for 20 sec.',
        effect: { grant: { ability: 'sanguine_aura' } },
      },
    ],
  },
});

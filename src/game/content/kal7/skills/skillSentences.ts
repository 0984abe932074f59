/** What skills say of themselves, in English. Other languages have each sentence under the same key. */
export const kal7SkillSentences = {
  'hudChrome.kal7.skills.blow': 'Deals $d damage to an enemy.',
  'hudChrome.kal7.skills.touch': 'Affects an enemy.',
  'hudChrome.kal7.skills.othersInStrip':
    'Up to {count} other enemies in a {length}-yard-long, {width}-yard-wide frontal strip take {percent}% damage.',
  'hudChrome.kal7.skills.othersAroundYou':
    'Up to {count} other enemies within {radius} yards of you take {percent}% damage.',
  'hudChrome.kal7.skills.othersAroundTarget':
    'Up to {count} other enemies within {radius} yards of the target take {percent}% damage.',
  'hudChrome.kal7.skills.othersAhead':
    'Up to {count} other enemies within {radius} yards of a point {distance} yards in front of you take {percent}% damage.',
  'hudChrome.kal7.skills.stun': 'Stuns the target for {seconds} sec.',
  'hudChrome.kal7.skills.charge': 'Charges to the target.',
  'hudChrome.kal7.skills.drawIn': 'Pulls nearby enemies toward you.',
  'hudChrome.kal7.skills.knockdown': 'Knocks the target down for {seconds} sec.',
  'hudChrome.kal7.skills.knockdownAll': 'Knocks each enemy hit down for {seconds} sec.',
  'hudChrome.kal7.skills.push': 'Pushes each enemy hit {distance} yards away.',
  'hudChrome.kal7.skills.daze': 'Dazes the target for {seconds} sec.',
  'hudChrome.kal7.skills.root': 'Roots the target for {seconds} sec.',
  'hudChrome.kal7.skills.freeze': 'Freezes the target for {seconds} sec.',
  'hudChrome.kal7.skills.slow': 'Slows the target by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.blind': "Reduces the target's damage by {percent}% for {seconds} sec.",
  'hudChrome.kal7.skills.defenseBreak':
    "Reduces the target's Physical and Magic Defense by {percent}% for {seconds} sec.",
  'hudChrome.kal7.skills.defenseBreakAll':
    'Each enemy hit has its Physical and Magic Defense reduced by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.defenseBreakLimit':
    'Defense Breaks stack multiplicatively, but Defense cannot fall below 20% of its original value.',
  'hudChrome.kal7.skills.burn':
    'Burns the target for {burnPerTick} base damage every 1 sec ({ticks} ticks, {burnTotal} total before mitigation).',
  'hudChrome.kal7.skills.burnAll':
    'Burns each enemy hit for {burnPerTick} base damage every 1 sec ({ticks} ticks, {burnTotal} total before mitigation).',
  'hudChrome.kal7.skills.burnPower': 'Damage is based on your Spell Power when the Burn is applied.',
  'hudChrome.kal7.skills.shield': 'Reduces damage taken by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.heal': 'Restores {percent}% of maximum health.',
  'hudChrome.kal7.skills.healParty':
    'Restores {percent}% of maximum health to you and up to {count} party members within {radius} yards.',
  'hudChrome.kal7.skills.pull': 'Pulls each enemy hit toward you.',
  'hudChrome.kal7.skills.damageBoost': 'Increases your damage by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.damageBoostParty': 'Increases party damage by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.defenseBoost': 'Increases your Physical and Magic Defense by {percent}% for {seconds} sec.',
  'hudChrome.kal7.skills.defenseBoostParty':
    "Increases the party's Physical and Magic Defense by {percent}% for {seconds} sec.",
  'hudChrome.kal7.skills.dodgeBoost': 'Increases your Dodge by {amount} for {seconds} sec.',
  'hudChrome.kal7.skills.dodgeBoostRanks':
    'At rank {rank}, increases your Dodge by {amount}; at rank 10, by {most} for {seconds} sec.',
  'hudChrome.kal7.skills.selfHeal': 'Restores {percent}% of your maximum health.',
  'hudChrome.kal7.skills.selfHealRanks':
    'At rank 8, restores {percent}% of your maximum health; at rank 10, restores {most}%.',
  'hudChrome.kal7.skills.ultimate': 'Deals $d damage over {count} impacts.',
  'hudChrome.kal7.skills.ultimateNeeds': 'Requires a full Ultimate gauge.',
} as const;

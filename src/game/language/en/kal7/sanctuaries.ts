import { addEnglish } from '../../translate';

/** The two sanctuaries. What both say stands under the spirits' one. */
export const kal7SanctuaryTexts = {
  'hudChrome.kal7.spiritCodex.collection': 'Collection',
  'hudChrome.kal7.spiritCodex.summon': 'Summon',
  'hudChrome.kal7.spiritCodex.fusion': 'Fusion',
  'hudChrome.kal7.spiritCodex.confirmations': 'Confirmations ({count})',
  'hudChrome.kal7.spiritCodex.undiscovered': 'Undiscovered',
  'hudChrome.kal7.spiritCodex.discovered': 'Discovered',
  'hudChrome.kal7.spiritCodex.owned': 'Owned',
  'hudChrome.kal7.spiritCodex.equipped': 'Equipped',
  'hudChrome.kal7.spiritCodex.pending': 'Awaiting confirmation',
  'hudChrome.kal7.spiritCodex.confirmAll': 'Confirm All ({count})',
  'hudChrome.kal7.spiritCodex.noConfirmations': 'There are no results awaiting confirmation.',
  'hudChrome.kal7.spiritCodex.collectionProgress': '{discovered}/{total} discovered',
  'hudChrome.kal7.spiritCodex.albumTitle': 'Album Bonuses',
  'hudChrome.kal7.spiritCodex.albumProgress':
    '{discovered}/{total} entries. Every unique entry grants one permanent combat stat bonus.',
  'hudChrome.kal7.spiritCodex.albumStatProgress': '+{current} / +{maximum}',
  'hudChrome.kal7.spiritCodex.albumNewBonus': 'Possible new album entry: +{amount} {stat}',
  'hudChrome.kal7.spiritCodex.albumDuplicate': 'Duplicate: adds one owned copy',
  'hudChrome.kal7.spiritCodex.summonHint': 'Use a Spirit ticket to begin an authoritative summon ritual.',
  'hudChrome.kal7.spiritCodex.noTickets': 'You do not have a Spirit ticket.',
  'hudChrome.kal7.spiritCodex.summonCount': 'Summon ({count})',
  'hudChrome.kal7.spiritCodex.fusionInventory': '{owned}/4 owned · {attempts} attempts',
  'hudChrome.kal7.spiritCodex.combine': 'Combine',
  'hudChrome.kal7.spiritCodex.combineAll': 'Combine All ({count})',
  'hudChrome.kal7.spiritCodex.pendingCapacity': '{count} pending confirmation slots available.',
  'hudChrome.kal7.spiritCodex.fusionPendingCapacity':
    '{count} pending confirmation slots available; each attempt reserves one.',
  'hudChrome.kal7.spiritCodex.confirm': 'Confirm Spirit',
  'hudChrome.kal7.spiritCodex.equip': 'Equip Spirit',
  'hudChrome.kal7.spiritCodex.unequip': 'Unequip Spirit',
  'hudChrome.kal7.spiritCodex.notOwned': 'Not owned',

  'hudChrome.kal7.spiritCodex.locked': 'A quest of your campaign will teach you this ritual.',

  'hudChrome.kal7.mountCodex.summonHint': 'Use a Mount ticket to begin an authoritative summon ritual.',
  'hudChrome.kal7.mountCodex.noTickets': 'You do not have a Mount ticket.',
  'hudChrome.kal7.mountCodex.confirm': 'Confirm Mount',
  'hudChrome.kal7.mountCodex.equip': 'Equip Mount',
  'hudChrome.kal7.mountCodex.unequip': 'Unequip Mount',

  'hudChrome.kal7.spiritTicketDawn': 'Dawn Spirit Ticket',
  'hudChrome.kal7.spiritTicketDawnDescription':
    'Summons one Spirit: 79% Common, 20% Uncommon, or 1% Rare. The ticket is consumed on a valid summon. The icon is native Ostravel presentation; only the listed KAL7 effects apply.',
  'hudChrome.kal7.spiritTicketSunset': 'Sunset Spirit Ticket',
  'hudChrome.kal7.spiritTicketSunsetDescription':
    'Summons one Spirit: 94.5% Uncommon, 5% Rare, or 0.5% Epic. Epic results wait for confirmation before becoming owned. The ticket is consumed on a valid summon.',
  'hudChrome.kal7.mountTicketDawn': 'Dawn Mount Ticket',
  'hudChrome.kal7.mountTicketDawnDescription':
    'Summons one Mount: 79% Common, 20% Uncommon, or 1% Rare. The ticket is consumed on a valid summon. The displayed model is a native Ostravel visual shell; the listed KAL7 stats are authoritative.',
  'hudChrome.kal7.mountTicketTwilight': 'Twilight Mount Ticket',
  'hudChrome.kal7.mountTicketTwilightDescription':
    'Summons one Mount: 99% Rare or 1% Epic. Epic results wait for confirmation before becoming owned. The displayed model is a native Ostravel visual shell.',

  'hudChrome.kal7.spiritGrade': 'Grade {grade}',
  'hudChrome.kal7.combineSpiritsHint':
    'Consumes four owned Spirits of this grade. There is a 20% chance to receive one random Spirit of the next grade. On failure, you receive one random Spirit of the same grade. Epic or higher rewards await confirmation.',
  'hudChrome.kal7.combineSpiritsAria': 'Combine four Grade {grade} Spirits',
  'hudChrome.kal7.combineAllSpiritsAria': 'Combine all Grade {grade} Spirits ({count} attempts)',
  'hudChrome.kal7.mountGrade': 'Grade {grade}',
  'hudChrome.kal7.mountMoveSpeed': 'Movement Speed: +{amount}%',
  'hudChrome.kal7.mountBasicAttackSpeed': 'Basic Attack Speed: +{amount}%',
  'hudChrome.kal7.combineMountsHint':
    'Consumes four owned Mounts of this grade. There is a 20% chance to receive one random Mount of the next grade. On failure, you receive one random Mount of the same grade. Epic or higher rewards await confirmation.',
  'hudChrome.kal7.combineMountsAria': 'Combine four Grade {grade} Mounts',
  'hudChrome.kal7.combineAllMountsAria': 'Combine all Grade {grade} Mounts ({count} attempts)',

  'hudChrome.kal7.spiritSkillChanceCooldown': '{chance}% chance · {cooldown}s cooldown',
  'hudChrome.kal7.spiritSkillBonusDamage': "Increases the triggering hit's raw damage by {amount}%.",
  'hudChrome.kal7.spiritSkillExecute':
    "While the target is at or below {threshold}% Health, increases the triggering hit's raw damage by {amount}%.",
  'hudChrome.kal7.spiritSkillLifeSiphon': 'Restores {amount}% of maximum Health.',
  'hudChrome.kal7.spiritSkillManaSurge': 'Restores {amount}% of maximum Mana.',
  'hudChrome.kal7.spiritSkillArmorRend': 'Adds {amount}% Defense Penetration to the triggering hit.',
  'hudChrome.kal7.spiritSkillCriticalFocus': 'Forces the triggering hit to be critical.',
} as const;
addEnglish(kal7SanctuaryTexts);

import type { LocaleTable } from '../../languages';

/** Only what is spelt otherwise than in the English tables. */
export const en_CA: LocaleTable = {
  'abilityUi.spellbook.learnLevel': 'Learned at level {level}',
  'abilityUi.spellbook.learnByQuest': 'Learned through a quest, from level {level}',
  'hudChrome.auraEffect.buff_armor': '{sign}{value} armour',
  'hudChrome.auraEffect.buff_armor_pct': '{sign}{value}% armour',
  'hudChrome.auraEffect.sunder': '−{sundered%} armour',
  'hudChrome.auraEffect.corrode': 'Armour corroded',
  'hudChrome.auraEffect.faerie_fire': "Armour weakened, and can't hide",
  'hudChrome.bags.filter.armor': 'Armour',
  'itemUi.vendor.honorPrice': '{amount} honour',
  'hudChrome.warfare.balance': '{amount} honour',
  'hudChrome.charSheet.defense': 'Defence',
  'hudChrome.statInfo.dpsApproxNote': 'Plain swings only, before armour, misses and critical hits.',
  'hudChrome.statInfo.effects.armor': '+{value} armour',
  'itemUi.kind.armor': 'Armour',
  'itemUi.stats.armor': 'Armour',
  'itemUi.stats.pvpOffense': 'Warfare Offence Rating',
  'itemUi.stats.pvpDefense': 'Warfare Defence Rating',
  'itemUi.tooltip.armor': '{value} Armour',
  'game.talents.phrase.stat.armor': 'armour',
  'game.talents.phrase.stat.armorPct': 'armour',
};

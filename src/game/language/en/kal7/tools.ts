import { addEnglish } from '../../translate';

/** What stands beside KAL7's bars: auto battle, auto collect, potions, and the ultimate gauge. */
export const kal7ToolTexts = {
  'abilityUi.actionBar.autoBattleName': 'Auto Battle',
  'abilityUi.actionBar.autoBattleTooltip':
    'Fights whatever enemy is near, again and again, until you switch it off or take over yourself.',
  'hudChrome.kal7.actionTools.battleWaiting': 'Auto Battle: no enemy is near. Go where they roam.',
  'hudChrome.kal7.actionTools.battlePaused': 'Auto Battle pauses while you steer.',
  'hudChrome.kal7.actionTools.journeyWaiting': 'Auto Journey waits for you: {step}',
  'hudChrome.kal7.actionTools.recovering': 'You go on by yourself once you have recovered.',
  'hudChrome.kal7.actionTools.betterGear': 'Better gear lies in your bags.',
  'hudChrome.kal7.actionTools.label': 'Combat and collection tools',
  'hudChrome.kal7.actionTools.autoCollect': 'Auto Collect',
  'hudChrome.kal7.actionTools.autoCollectTooltip': 'Automatically loot nearby defeated enemies while you move.',
  'hudChrome.kal7.actionTools.noPotion': 'No potion of this type in your bags.',
  'hudChrome.kal7.actionTools.potionCount': '{count} in bags',
  'hudChrome.kal7.actionTools.potionAutomatic':
    'Automatically use this potion when {resource} is at or below {percent}.',
  'hudChrome.kal7.actionTools.potionHint': 'Select the meter button to change the automatic-use threshold.',
  'hudChrome.kal7.actionTools.healthPotion': 'Health potion',
  'hudChrome.kal7.actionTools.manaPotion': 'Mana potion',
  'hudChrome.kal7.actionTools.healthResource': 'health',
  'hudChrome.kal7.actionTools.manaResource': 'mana',
  'hudChrome.kal7.actionTools.thresholdTitle': '{potion} automatic use',
  'hudChrome.kal7.actionTools.thresholdDescription':
    'Use this potion when {resource} is at or below the selected percentage.',
  'hudChrome.kal7.actionTools.thresholdSliderAria': 'Automatic potion threshold for {resource}',
  'hudChrome.kal7.actionTools.thresholdClose': 'Close potion configuration',
  'hudChrome.kal7.actionTools.thresholdConfigureAria': 'Configure automatic use for {potion}',
  'hudChrome.kal7.actionTools.skillAutomaticUse': 'Automatic skill use',
  'hudChrome.kal7.actionTools.skillAutomaticUseOnTooltip':
    '{ability} is used automatically during Auto Battle and focused target combat. Click to disable it.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOnTooltip.touch':
    '{ability} is used automatically during Auto Battle and focused target combat. Tap to disable it.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOnTooltip.pad':
    '{ability} is used automatically during Auto Battle and focused target combat. Press {confirmButton} to disable it.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOffTooltip':
    '{ability} remains available for manual use. Click to include it in automatic combat again.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOffTooltip.touch':
    '{ability} remains available for manual use. Tap to include it in automatic combat again.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOffTooltip.pad':
    '{ability} remains available for manual use. Press {confirmButton} to include it in automatic combat again.',
  'hudChrome.kal7.actionTools.skillAutomaticUseOnAria': '{ability}: automatic use enabled',
  'hudChrome.kal7.actionTools.skillAutomaticUseOffAria': '{ability}: automatic use disabled',
  'hudChrome.kal7.potion.health': 'Use: Restores {percent} of your health.',
  'hudChrome.kal7.potion.mana': 'Use: Restores {percent} of your mana.',
  'hudChrome.kal7.potion.level': 'Drunk from level {level} on',
  'hudChrome.kal7.potion.cooldown': 'Potions of one kind share a cooldown of {seconds} s.',
  'hudChrome.kal7.vendor.owned': 'Owned',
  'hudChrome.kal7.vendor.equipped': 'Equipped',
  'hudChrome.kal7.vendor.buyAria': 'Buy {item} for {price}',
  'hudChrome.kal7.ultimate.label': 'Ultimate',
  'hudChrome.kal7.ultimate.status': '{value} of {max}',
  'hudChrome.kal7.ultimate.ready': 'Your ultimate is ready.',
  'hudChrome.kal7.ultimate.tooltip':
    "Basic attacks fill the Ultimate bar, skills don't. When it is full, your ultimate can be used.",
  'hudChrome.kal7.skillCooldownDisclosure':
    'The cooldown shown above is the base cooldown. Skill Cooldown Reduction can lower it by up to 40% in PvE or 30% in PvP.',
} as const;
addEnglish(kal7ToolTexts);

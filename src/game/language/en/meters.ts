import { addEnglish } from '../translate';

/** Who deals, heals and draws how much. */
export const meterTexts = {
  'hud.meters.damage': 'Damage',
  'hud.meters.damageShort': 'Dmg',
  'hud.meters.healing': 'Healing',
  'hud.meters.healingShort': 'Heal',
  'hud.meters.threat': 'Threat',
  'hud.meters.olderSegment': 'Older segment',
  'hud.meters.newerSegment': 'Newer segment',
  'hud.meters.close': 'Close meters',
  'hud.meters.title': '{tab}: {view}',
  'hud.meters.current': 'Current',
  'hud.meters.lastFight': 'Last fight',
  'hud.meters.fightIndex': 'Fight {index}',
  'hud.meters.allSession': 'All fights',
  'hud.meters.noCombat': 'No combat yet',
  'hud.meters.target': 'Target: {name}',
  'hud.meters.noTargetEngaged': 'No target engaged',
  'hud.meters.segmentSummary': '{label} · {duration}',
  'hud.meters.perSecond': '{value}/s',
  'hud.meters.perSecondRow': '{total} ({rate})',
  'hud.meters.minutesSeconds': '{m}m {s}s',
  'hud.meters.seconds': '{s}s',
  'hudChrome.meters.dock': 'Dock this meter back into the meters window',
  'hudChrome.meters.autoShowHint':
    'Rows appear automatically once your party deals damage or healing, and this segment closes a few seconds after combat ends.',
  'hudChrome.meters.threatFallback': 'No live threat: showing damage to {name}',
  'hudChrome.meters.holdsAggro': 'Is being attacked',
  'hudChrome.meters.breakdownSummary': '{tab}: {value}',
  'hudChrome.meters.breakdownRow': '{value} ({percent})',
  'hudChrome.meters.breakdownOther': 'Other ({count})',
  'hudChrome.meters.percent': '{value}%',
  'hudChrome.meters.melee': 'Melee',
  'hudChrome.meters.separate': 'Separate {meter}',
  'hudChrome.meters.regroup': 'Regroup {meter}',
  'hudChrome.meters.separateHint': 'Right-click to give it a window of its own',
} as const;

addEnglish(meterTexts);

import { formatPercent } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { formatFixed, formatSigned, tooltipLine } from './itemParts';
import {
  PERCENT_STATS,
  type StatContribution,
  type StatEffect,
  type StatEffectKind,
  type StatId,
  type StatSource,
  type statReading,
} from './statContributions';

const FRACTIONAL_EFFECTS: readonly StatEffectKind[] = [
  'critPct',
  'dodgePct',
  'spellCritPct',
  'dpsFromAp',
  'damageReduction',
];
/** Rates and shares describe; all else is a gain. */
const PLAIN_EFFECTS: readonly StatEffectKind[] = ['healthRegen', 'manaRegen', 'manaRegenCombat', 'damageReduction'];

export function statValueText({
  stat,
  statValue,
  warfareDamageReduction = statValue,
}: ReturnType<typeof statReading>): string {
  if (stat === 'warfare') {
    return translate('hudChrome.statInfo.warfareValue', {
      increase: formatFixed(statValue, 1),
      reduction: formatFixed(warfareDamageReduction, 1),
    });
  }
  return PERCENT_STATS.includes(stat) ? formatPercent(statValue, 1) : formatFixed(statValue, stat === 'dps' ? 1 : 0);
}

function effectLine({ kind, value, level = 0 }: StatEffect): string {
  const values = { level, value: formatFixed(value, FRACTIONAL_EFFECTS.includes(kind) ? 1 : 0) };
  return tooltipLine(
    PLAIN_EFFECTS.includes(kind) ? 'tt-stat' : 'tt-green',
    `hudChrome.statInfo.effects.${kind}`,
    values,
  );
}

function sourceLine({ kind, value, fromStat, name = '' }: StatSource, stat: StatId): string {
  const format = kind === 'base' ? formatFixed : formatSigned;
  return tooltipLine('tt-stat', `hudChrome.statInfo.sources.${fromStat ? 'fromAttribute' : kind}`, {
    value: format(value, PERCENT_STATS.includes(stat) ? 1 : 0),
    stat: fromStat ? translate(`itemUi.stats.${fromStat}`) : '',
    name: localizeSimLabel(name) ?? name,
  });
}

export function statTooltipMarkup({ stat, effects, sources, notes }: StatContribution): string {
  return [
    tooltipLine('tt-title', `itemUi.stats.${stat}`),
    tooltipLine('tt-desc', `hudChrome.statInfo.about.${stat}`),
    effects.length > 0 ? tooltipLine('tt-bd-head', 'hudChrome.statInfo.effectsHeading') : '',
    ...effects.map(effectLine),
    sources.length > 0 ? tooltipLine('tt-bd-head', 'hudChrome.statInfo.sourcesHeading') : '',
    ...sources.map((source) => sourceLine(source, stat)),
    ...notes.map((note) => tooltipLine('tt-sub', `hudChrome.statInfo.${note}`)),
  ].join('');
}

import '../../game/language/en/meters';
// A meter's numbers as words, and the tooltip that breaks a row down.

import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import type { Encounter } from './encounterTally';
import { type BreakdownGroup, type BreakdownRow, breakdownGroups, type MeterRow, type MeterTab } from './meterModel';

const NARROWEST_BAR = 2; // per cent
const EXACT_BELOW = 10_000;
const COMPACT: Intl.NumberFormatOptions = { notation: 'compact', maximumFractionDigits: 1 };

export const TAB_LABELS: Record<MeterTab, { full: TextKey; short: TextKey }> = {
  dmg: { full: 'hud.meters.damage', short: 'hud.meters.damageShort' },
  heal: { full: 'hud.meters.healing', short: 'hud.meters.healingShort' },
  threat: { full: 'hud.meters.threat', short: 'hud.meters.threat' },
};

export const tabLabel = (tab: MeterTab): string => translate(TAB_LABELS[tab].full);

export const amountText = (amount: number): string =>
  amount < EXACT_BELOW ? formatNumber(Math.round(amount)) : formatNumber(amount, COMPACT);

export function amountWithRate(amount: number, seconds: number): string {
  const perSecond = amount / Math.max(1, seconds);
  const value = perSecond < 100 ? formatNumber(Math.round(perSecond * 10) / 10) : amountText(perSecond);
  const rate = translate('hud.meters.perSecond', { value });
  return translate('hud.meters.perSecondRow', { total: amountText(amount), rate });
}

export function durationText(duration: number): string {
  const seconds = Math.round(duration);
  const values = { m: formatNumber(Math.floor(seconds / 60)), s: formatNumber(seconds % 60) };
  return translate(seconds < 60 ? 'hud.meters.seconds' : 'hud.meters.minutesSeconds', values);
}

function lineHtml(name: string, { amount, share, fill }: BreakdownRow | BreakdownGroup, classes = ''): string {
  const percent = translate('hudChrome.meters.percent', { value: formatNumber(Math.round(share * 100)) });
  return `<div class="mt-tip-row${classes}">
    <span class="mt-tip-bar" style="width:${Math.max(NARROWEST_BAR, Math.round(fill * 100))}%"></span>
    <span class="mt-tip-name">${escapeHtml(name)}</span>
    <span class="mt-tip-val">${textHtml('hudChrome.meters.breakdownRow', { value: amountText(amount), percent })}</span>
  </div>`;
}

function abilityName({ ability, others }: BreakdownRow): string {
  if (others > 0) return translate('hudChrome.meters.breakdownOther', { count: others });
  return ability ? localizeSimLabel(ability) : translate('hudChrome.meters.melee');
}

const rowsHtml = ({ rows }: BreakdownGroup) => rows.map((row) => lineHtml(abilityName(row), row)).join('');

export function breakdownHtml(row: MeterRow, tab: MeterTab, encounter: Encounter | null): string {
  const title = `<div class="tt-title">${escapeHtml(row.petName ?? row.name)}</div>`;
  const tally = encounter?.tallies.get(row.pid);
  if (!encounter || !tally) return title;
  // Threat isn't told by ability. Its row shows the damage of that one unit, which is where most of it comes from.
  const ofThreat = tab === 'threat';
  const entries = [...(tab === 'heal' ? tally.healByAbility : tally.dmgByAbility).values()];
  const { total, groups } = breakdownGroups(
    ofThreat ? entries.filter(({ petName }) => petName === row.petName) : entries,
    encounter.duration,
  );
  const summary = textHtml('hudChrome.meters.breakdownSummary', {
    tab: tabLabel(ofThreat ? 'dmg' : tab),
    value: ofThreat ? amountText(total) : amountWithRate(total, encounter.duration),
  });
  const groupHtml = (group: BreakdownGroup) =>
    `${lineHtml(group.petName ?? tally.name, group, ' mt-tip-head')}<div class="mt-tip-group">${rowsHtml(group)}</div>`;
  const rows = groups.map(ofThreat ? rowsHtml : groupHtml).join('');
  return `${title}<div class="mt-tip-sub">${summary}</div><div class="mt-tip-rows">${rows}</div>`;
}

import type { AbilityDef } from '../../game/content/abilities/ability';
import { classDefs } from '../../game/content/classes/classDefs';
import type { TalentRole } from '../../game/content/classes/talents';
import type { PlayerClass, ResourceType } from '../../game/content/shared/constants';
import { contentText } from '../../game/language/contentText';
import { formatNumber } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';

const ONE_DECIMAL: Intl.NumberFormatOptions = { maximumFractionDigits: 1 };
const PERCENT: Intl.NumberFormatOptions = { style: 'percent', maximumFractionDigits: 1 };
const ROLE_KEYS: Record<TalentRole, TextKey> = {
  tank: 'game.talents.roleTank',
  healer: 'game.talents.roleHealer',
  dps: 'game.talents.roleDps',
};

export function formatTooltipNumber(value: number): string {
  return formatNumber(value, ONE_DECIMAL);
}

/** Without a sign: the sentence around it says "more" or "less". */
export function formatTooltipPercent(fraction: number): string {
  return formatNumber(Math.abs(fraction), PERCENT);
}

export function formatTooltipSeconds(seconds: number): string {
  return translate('hud.duration.seconds', { count: formatTooltipNumber(seconds) });
}

export function formatStatAmount(stat: string, value: number): string {
  const isFraction = stat === 'crit' || stat === 'dodge' || stat.endsWith('Pct');
  return isFraction ? formatTooltipPercent(value) : formatTooltipNumber(Math.abs(value));
}

export function formatDamageRange(min: number, max: number): string {
  if (min === max) return formatTooltipNumber(min);
  return translate('abilityUi.tooltip.damageRange', { min: formatTooltipNumber(min), max: formatTooltipNumber(max) });
}

export function abilityDisplayName(id: string): string {
  return contentText({ kind: 'ability', id, field: 'name' });
}

export function abilityNameList(ids: readonly string[] = []): string {
  return ids.map(abilityDisplayName).join(' / ') || '*';
}

export function classDisplayName(id: PlayerClass): string {
  return contentText({ kind: 'class', id, field: 'name' });
}

export function talentRoleLabel(role: TalentRole): string {
  return translate(ROLE_KEYS[role] ?? ROLE_KEYS.dps);
}

/** A druid's bear and cat abilities cost what that shape has, whatever shape the reader is in. */
const FORM_RESOURCES = { bear: 'rage', cat: 'energy' } as const;

export function abilityResource({ id, requiresForm, class: owner }: AbilityDef): ResourceType {
  // The second game's skills stand under one class of this one, and all cost mana.
  if (id.startsWith('kal7_')) return 'mana';
  return requiresForm ? FORM_RESOURCES[requiresForm] : classDefs[owner].resourceType;
}

// How KAL7's statuses are named and their values written.
import { KAL7_PENETRATION, KAL7_PENETRATION_DEFENSE } from '../../game/content/kal7/gear/affixes';
import { KAL7_STATUS, kal7StatKeyStatusIds, kal7StatusById } from '../../game/content/kal7/statuses';
import { formatNumber } from '../../game/language/format';
import { getLanguage, hasTranslation, translate } from '../../game/language/translate';
import { formatFixed } from '../tooltips/itemParts';
import '../../game/language/en/kal7/stats';

const PLAIN_AMOUNT = 0;

const penetrationKeys = {
  [KAL7_PENETRATION]: 'hudChrome.kal7.stats.penetration',
  [KAL7_PENETRATION_DEFENSE]: 'hudChrome.kal7.stats.penetrationProtection',
} as const;
const penetrationKeyOf = (statusId: number) => penetrationKeys[statusId as keyof typeof penetrationKeys];

const activeStatuses: ReadonlySet<number> = new Set([
  ...Object.values(kal7StatKeyStatusIds),
  ...Object.values(KAL7_STATUS),
]);

/** Whether fights and rewards ask for it; the others are only written on a piece. */
export const isKal7StatusActive = (statusId: number): boolean => activeStatuses.has(statusId);

const statNames: ReadonlyMap<number, string> = new Map(
  Object.entries(kal7StatKeyStatusIds).map(([name, statusId]) => [statusId, name]),
);

export function kal7StatusLabel(statusId: number): string {
  const penetration = penetrationKeyOf(statusId);
  if (penetration) return translate(penetration);
  // Only English has the registry's short names; others say it as the character's window does.
  const key = `hudChrome.kal7.stats.${statNames.get(statusId)}`;
  if (!getLanguage().startsWith('en') && hasTranslation(key)) return translate(key);
  return kal7StatusById(statusId)?.name ?? `Status ${statusId}`;
}

export function kal7Percent(bps: number): string {
  return formatNumber(bps / 10000, { style: 'percent', maximumFractionDigits: 2 });
}

export function kal7StatusValueText(statusId: number, value: number): string {
  const isShare =
    penetrationKeyOf(statusId) || (kal7StatusById(statusId)?.valueFormat ?? PLAIN_AMOUNT) !== PLAIN_AMOUNT;
  return isShare ? kal7Percent(value) : formatFixed(value);
}

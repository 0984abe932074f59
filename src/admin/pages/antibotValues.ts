// The settings of detection as the editor has them. The page knows none by name.
import { lookupAdminText } from '../language/adminText';
import { type AntibotField, type AntibotValue, isValidAntibotValue } from '../records';

export type AntibotValues = Record<string, AntibotValue>;

const isSame = (one: unknown, other: unknown): boolean =>
  Array.isArray(one) && Array.isArray(other)
    ? one.length === other.length && one.every((value) => other.includes(value))
    : one === other;

export const antibotValueChanged = (field: AntibotField, value: unknown): boolean => !isSame(value, field.default);

/** Which are wrong, and what of the rest differs from the defaults. */
export function checkAntibotValues(fields: readonly AntibotField[], values: AntibotValues) {
  const invalid = fields.filter((field) => !isValidAntibotValue(field, values[field.id])).map(({ id }) => id);
  const changed = fields.filter((field) => antibotValueChanged(field, values[field.id]));
  return { invalid, overrides: Object.fromEntries(changed.map(({ id }) => [id, values[id]])) };
}

/** In the order in which the groups first occur. */
export function groupAntibotFields(fields: readonly AntibotField[]): [group: string, fields: AntibotField[]][] {
  const groups = new Map<string, AntibotField[]>();
  for (const field of fields) groups.set(field.group, [...(groups.get(field.group) ?? []), field]);
  return [...groups];
}

export function antibotValueText(value: unknown, field?: AntibotField): string {
  if (value === undefined) return field ? antibotDefaultText(field) : lookupAdminText('common.emptyValue');
  if (typeof value === 'boolean') return lookupAdminText(value ? 'antibot.valueOn' : 'antibot.valueOff');
  const named = (one: unknown) => field?.options?.find((option) => option.value === one)?.label ?? String(one);
  const text = Array.isArray(value) ? value.map(named).join(', ') : named(value);
  return text || lookupAdminText('common.emptyValue');
}

export const antibotDefaultText = (field: AntibotField): string => antibotValueText(field.default, field);

export interface AntibotHistoryEntry {
  id: number;
  createdAt: string;
  adminUsername: string | null;
  note: string;
  beforeData: Record<string, unknown>;
  afterData: Record<string, unknown>;
}

const antibotKeyChanged = ({ beforeData, afterData }: AntibotHistoryEntry, key: string): boolean =>
  !isSame(beforeData[key], afterData[key]);

export function diffAntibotVersion(entry: AntibotHistoryEntry, fields: readonly AntibotField[]) {
  const positionOf = (key: string): number => {
    const index = fields.findIndex(({ id }) => id === key);
    return index < 0 ? fields.length : index;
  };
  return [...new Set([...Object.keys(entry.beforeData), ...Object.keys(entry.afterData)])]
    .filter((key) => antibotKeyChanged(entry, key))
    .sort((a, b) => positionOf(a) - positionOf(b) || a.localeCompare(b))
    .map((id) => {
      const field = fields.find((known) => known.id === id);
      return {
        id,
        label: field?.label ?? id,
        before: antibotValueText(entry.beforeData[id], field),
        after: antibotValueText(entry.afterData[id], field),
      };
    });
}

import type { ItemInstance } from '../../content/items/item';
import { isRecord } from '../../content/shared/records';

const MAX_KEYS = 24;
const MAX_TEXT = 64; // characters, of keys and values alike
const MAX_NESTED_JSON = 1024; // characters
const NESTED_KEYS = ['rolled', 'rift', 'charges'];
const SIGNER_NAME = /^\p{L}{2,16}$/u;
const OVERLONG_KEY = '(overlong-key)';

function isOversized(value: unknown): boolean {
  if (typeof value === 'string') return value.length > MAX_TEXT;
  if (typeof value !== 'object' || value === null) return false;
  try {
    return JSON.stringify(value).length > MAX_NESTED_JSON;
  } catch {
    return true; // it holds itself, or something that has no text form
  }
}

export function isSignerName(value: unknown): value is string {
  return typeof value === 'string' && SIGNER_NAME.test(value);
}

function isUnfit(key: string, value: unknown): boolean {
  if (key === 'signer') return !isSignerName(value);
  if (typeof value === 'string') return isOversized(value);
  return NESTED_KEYS.includes(key) && isRecord(value) && Object.keys(value).length > MAX_KEYS;
}

/** Removes the fields that fail and answers their names. */
function prune(record: Record<string, unknown>, fails: (key: string, value: unknown) => boolean): string[] {
  const failed = Object.keys(record).filter((key) => key.length > MAX_TEXT || fails(key, record[key]));
  for (const key of failed) delete record[key];
  return failed.map((key) => (key.length > MAX_TEXT ? OVERLONG_KEY : key));
}

/** Cleans, in place, an instance read back from saved data, and names what it had to remove. */
export function sanitizeInstancePayload(value: unknown): { payload?: ItemInstance; dropped: string[] } {
  const keys = isRecord(value) ? Object.keys(value) : [];
  // All-digit keys are what is left of a list or a text that was once spread into a record.
  if (!isRecord(value) || keys.length > MAX_KEYS || keys.every((key) => /^\d+$/.test(key)))
    return { dropped: ['payload'] };

  const dropped = prune(value, isUnfit);
  for (const [key, nested] of Object.entries(value)) {
    if (!NESTED_KEYS.includes(key) || !isRecord(nested)) continue;
    dropped.push(...prune(nested, (_, inner) => isOversized(inner)).map((name) => `${key}.${name}`));
  }
  return Object.keys(value).length > 0 ? { payload: value, dropped } : { dropped: [...dropped, 'payload'] };
}

// What a page hears of an update: a word and a number, never an address, a path or a sentence.
import { clamp, type Fields, isNumber } from '../records';

export type UpdateEvent =
  | { type: 'checking' | 'not-available' | 'error' }
  | { type: 'available' | 'downloaded'; version: string }
  | { type: 'progress'; percent: number };

const MAX_VERSION_LENGTH = 64;
const PROGRESS_STEP = 10;

export function updateEventPayload(type: string, raw: Fields = {}): UpdateEvent | null {
  switch (type) {
    case 'checking':
    case 'not-available':
    case 'error':
      return { type };
    case 'available':
    case 'downloaded': {
      const { version } = raw;
      return { type, version: typeof version === 'string' ? version.slice(0, MAX_VERSION_LENGTH) : '' };
    }
    case 'progress':
      return { type, percent: isNumber(raw.percent) ? clamp(Math.round(raw.percent), 0, 100) : 0 };
    default:
      return null;
  }
}

/** `lastPercent` is below 0 before the first of a download. */
export function shouldNotifyProgress(lastPercent: number, percent: unknown): boolean {
  if (!isNumber(percent)) return false;
  if (lastPercent < 0) return true;
  return percent >= 100 ? lastPercent < 100 : percent >= lastPercent + PROGRESS_STEP;
}

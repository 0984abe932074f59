import { isRecord } from '../../../src/game/content/shared/records';

/** The record in a column of JSON; null for an empty column or a damaged one. */
export function recordIn(column: string | null): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(column ?? 'null');
    return isRecord(value) ? value : null;
  } catch {
    return null;
  }
}

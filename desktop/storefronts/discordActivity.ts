// What Discord is told of a player, and for which game.
import { DEFAULT_DISCORD_APP_ID } from '../identity';
import type { Environment } from '../platform';
import { isRecord } from '../records';

export const DISCORD_CLIENT_ID_PATTERN = /^[0-9]{15,22}$/;
export const DISCORD_DETAILS_MAX = 125;

export type ClampText = (value: unknown, maxLength: number) => string;

export interface DiscordActivity {
  details: string;
  /** Unix seconds, from which Discord counts the time played. */
  timestamps?: { start: number };
}

/** Null keeps the whole feature still. */
export function resolveDiscordClientId(env: Environment): string | null {
  const given = env.QEL_DISCORD_APP_ID ?? DEFAULT_DISCORD_APP_ID;
  return DISCORD_CLIENT_ID_PATTERN.test(given) ? given : null;
}

export const fallbackClampText: ClampText = (value, maxLength) => String(value ?? '').slice(0, maxLength);

/** All that may leave the machine, in a record of its own; null refuses the whole. */
export function sanitizeDiscordActivity(payload: unknown, clampText?: ClampText): DiscordActivity | null {
  if (!isRecord(payload) || typeof payload.details !== 'string') return null;
  const clampWith = typeof clampText === 'function' ? clampText : fallbackClampText;
  const details = clampWith(payload.details, DISCORD_DETAILS_MAX);
  if (details.trim() === '') return null;
  if (!('timestamps' in payload)) return { details };
  const start = isRecord(payload.timestamps) ? payload.timestamps.start : undefined;
  return Number.isSafeInteger(start) && (start as number) > 0
    ? { details, timestamps: { start: start as number } }
    : null;
}

/** Undefined has been sent to nobody, and so equals nothing. */
export function sameActivity(a: unknown, b: unknown): boolean {
  if (!isRecord(a) || !isRecord(b)) return a === b;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length && keys.every((key) => Object.hasOwn(b, key) && sameActivity(a[key], b[key]))
  );
}

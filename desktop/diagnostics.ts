// Text from the page or from another program, on its way to the log or to the desktop.
import { type Fields, isNumber, isRecord } from './records';

export const MAX_ERROR_TEXT = 4000;
export const MAX_SOURCE_TEXT = 512;
export const MAX_FORWARDED_ERRORS = 30;
export const MAX_MIRRORED_CONSOLE_LINES = 200;
export const LEGACY_CONSOLE_LEVELS = ['debug', 'info', 'warning', 'error'] as const;

/** Controls, and all that is invisible or turns the direction of writing: it could fake a line, or hide one. */
const UNPRINTABLE =
  // biome-ignore lint/suspicious/noControlCharactersInRegex: to find them is its purpose
  /[\u{0}-\u{1F}\u{7F}-\u{9F}\u{AD}\u{61C}\u{180E}\u{200B}-\u{200F}\u{2028}-\u{202E}\u{2060}-\u{2064}\u{2066}-\u{2069}\u{FEFF}\u{FFF9}-\u{FFFB}\u{E0000}-\u{E007F}]+/gu;

export function flattenControlChars(text: string): string {
  return text.replace(UNPRINTABLE, ' ');
}

const endsInHalfAPair = (text: string): boolean => /[\uD800-\uDBFF]$/.test(text);

export function clampText(value: unknown, maxLength: number): string {
  if (typeof value !== 'string') return '';
  const text = flattenControlChars(value);
  const cut = text.slice(0, maxLength);
  const whole = endsInHalfAPair(cut) ? cut.slice(0, -1) : cut;
  return text.length > maxLength ? `${whole}...` : whole;
}

/** Some notification services of Linux read markup. */
export function escapeNotificationMarkup(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
}

const BEARER = /\bbearer\s+[a-z0-9._~+/=-]{8,}/gi;
/** Wherever in a key the word stands: `linkToken` and `access_token` are as secret as `token`. */
const CREDENTIAL = /((?:token|secret|password|authorization)\w*["']?\s*[:=]\s*)(?:"[^"]*"|'[^']*'|\S+)/gi;

export function redactSecrets(text: string): string {
  return text.replace(BEARER, 'Bearer [redacted]').replace(CREDENTIAL, '$1[redacted]');
}

const loggable = (value: unknown, maxLength: number): string => redactSecrets(clampText(value, maxLength));

export interface RendererErrorReport {
  kind: 'error' | 'unhandledrejection';
  message: string;
  stack: string;
  source: string;
  line?: number;
  col?: number;
}

export function rendererErrorLogEntry(payload: unknown): RendererErrorReport | null {
  if (!isRecord(payload)) return null;
  const { kind, message, stack, source, line, col } = payload;
  if (kind !== 'error' && kind !== 'unhandledrejection') return null;
  return {
    kind,
    message: loggable(message, MAX_ERROR_TEXT),
    stack: loggable(stack, MAX_ERROR_TEXT),
    source: loggable(source, MAX_SOURCE_TEXT),
    ...(isNumber(line) && { line: Math.trunc(line) }),
    ...(isNumber(col) && { col: Math.trunc(col) }),
  };
}

export interface ConsoleLine {
  level: string;
  message: string;
  source: string;
}

/** Engines report a console line as a record, older ones as a row of arguments. */
export function normalizeConsoleMessage(
  details: unknown,
  legacyLevel?: unknown,
  legacyMessage?: unknown,
  legacyLine?: unknown,
  legacySource?: unknown,
): ConsoleLine | null {
  const line = (level: string, message: string, source: unknown, lineNumber: unknown): ConsoleLine => {
    const file = typeof source === 'string' ? source : '';
    const place = isNumber(lineNumber) ? `${file}:${lineNumber}` : file;
    return { level, message: loggable(message, MAX_ERROR_TEXT), source: loggable(place, MAX_SOURCE_TEXT) };
  };
  if (isRecord(details) && typeof details.message === 'string')
    return line(consoleLevelOf(details), details.message, details.sourceId, details.lineNumber);
  if (typeof legacyMessage !== 'string') return null;
  const level = LEGACY_CONSOLE_LEVELS[legacyLevel as number] ?? 'info';
  return line(level, legacyMessage, legacySource, typeof legacySource === 'string' ? legacyLine : undefined);
}

export function consoleLevelOf({ level }: Fields): string {
  return typeof level === 'string' ? level : 'info';
}

export function shouldLogConsoleLevel(level: unknown): boolean {
  return level === 'warning' || level === 'error';
}

/*
 * Packs a class and its talents into base64 over a small JSON record, and reads such a code back.
 * Reading goes from the cheap to the particular: length, decoding, keys, version, class, and last
 * the allocation itself. Each stage relies on the one before, and the caller gets a build only
 * when all have passed. Encoding checks nothing.
 */
import { PLAYER_CLASSES, type PlayerClass } from '../shared/constants';
import { isPlainRecord, type TalentCheck, validateTalentAllocation } from './allocation';
import { FULL_MASTERY_LEVEL, type TalentAllocation } from './talents';

// Pages, workers and Node all have these; only the types of the page know them.
declare function btoa(text: string): string;
declare function atob(base64: string): string;

/**
 * Reading demands exactly the number that encoding writes, so raising it refuses all codes already
 * shared.
 */
const BUILD_VERSION = 2;
const MAX_BUILD_STRING_LENGTH = 8192;
const BUILD_KEYS = ['v', 'c', 's', 'r'];

/** The code with which players share a build. */
export function encodeTalentBuildString(cls: PlayerClass, { spec, rows }: TalentAllocation): string {
  // `btoa` throws on characters beyond U+00FF, so ids have to stay within Latin-1.
  return btoa(JSON.stringify({ v: BUILD_VERSION, c: cls, s: spec, r: rows }));
}

export function parseTalentBuildString(text: string): TalentCheck<{ cls: PlayerClass; alloc: TalentAllocation }> {
  // The length is taken before trimming, so surrounding spaces count towards the limit. Text that
  // is too long becomes null, just like text that cannot be decoded.
  const build = text.length <= MAX_BUILD_STRING_LENGTH ? decode(text.trim()) : null;
  // Only foreign keys are refused here. A missing one fails further on: without `v` the version is
  // wrong, without `s` the allocation is invalid.
  if (!isPlainRecord(build) || Object.keys(build).some((key) => !BUILD_KEYS.includes(key))) {
    return { ok: false, reason: 'malformed build string' };
  }
  if (build.v !== BUILD_VERSION) return { ok: false, reason: 'incompatible build version' };
  const cls = PLAYER_CLASSES.find((id) => id === build.c);
  if (!cls) return { ok: false, reason: 'unknown class build' };
  const alloc = { spec: build.s, rows: build.r };
  // Checked at full mastery and not at the reader's level, so an accepted build may hold choices
  // that a lower character cannot take yet.
  if (!validateTalentAllocation(cls, alloc, FULL_MASTERY_LEVEL).ok)
    return { ok: false, reason: 'invalid talent build' };
  return { ok: true, cls, alloc: alloc as TalentAllocation };
}

function decode(base64: string): unknown {
  try {
    // Either call may throw, `atob` on bad base64 and `JSON.parse` on bad JSON; the caller sees
    // null for both.
    return JSON.parse(atob(base64));
  } catch {
    return null;
  }
}

/*
 * Judges talent choices of unknown shape against a class's table and a level. One way in refuses
 * the whole allocation with the first reason found, the other keeps whatever parts are valid. Both
 * ask the same two helpers, which answer null when nothing is wrong, so they agree on each single
 * choice. The helpers read the class's table and compare levels unguarded, so a caller must first
 * make sure that the class has a table and the level is finite.
 */
import type { PlayerClass } from '../shared/constants';
import { talentDefs } from './talentDefs';
import { SPECIALIZATION_LEVEL, TALENT_LEVEL_REFUSALS, TALENT_ROW_LEVELS, type TalentAllocation } from './talents';

const MAX_OPTION_ID_LENGTH = 128;

export type TalentCheck<Found = unknown> = ({ ok: true } & Found) | { ok: false; reason: string };

/**
 * Takes object literals, parsed JSON objects and objects without a prototype. Arrays, class
 * instances and objects from another realm fail the prototype test.
 */
export function isPlainRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/** Whether a character of this class and level may hold the allocation, which may come from anywhere. */
export function validateTalentAllocation(cls: PlayerClass, allocation: unknown, level: number): TalentCheck {
  const reason = allocationProblem(cls, allocation, level);
  return reason ? { ok: false, reason } : { ok: true };
}

/** What is valid of an allocation for this class and level. */
export function normalizeTalentAllocation(cls: PlayerClass, allocation: unknown, level: number): TalentAllocation {
  const clean: TalentAllocation = { spec: null, rows: {} };
  // Without a known class, a finite level and a plain record nothing can be judged, so the answer
  // is the empty allocation and not an error.
  if (!talentDefs[cls] || !Number.isFinite(level) || !isPlainRecord(allocation)) return clean;
  const { spec, rows } = allocation;
  // A refused specialization does not cost the rows: each part is kept or dropped by itself.
  if (typeof spec === 'string' && !specProblem(cls, spec, level)) clean.spec = spec;
  for (const [key, optionId] of Object.entries(isPlainRecord(rows) ? rows : {})) {
    // The cast holds because `choiceProblem` answers null only for a string that names an option
    // of that row.
    if (!choiceProblem(cls, key, optionId, level)) clean.rows[key] = optionId as string;
  }
  return clean;
}

function allocationProblem(cls: PlayerClass, allocation: unknown, level: number): string | null {
  if (!talentDefs[cls]?.rows.length) return 'no talent rows for class';
  if (!Number.isFinite(level)) return 'invalid player level';
  // Sorting and joining the keys demands exactly these two: a missing or an extra key is refused,
  // in whatever order they came.
  if (!isPlainRecord(allocation) || Object.keys(allocation).sort().join() !== 'rows,spec') {
    return 'invalid talent allocation shape';
  }
  const { spec, rows } = allocation;
  if (spec !== null && typeof spec !== 'string') return 'invalid specialization';
  // False when no specialization is chosen, which is valid at any finite level.
  const wrongSpec = spec !== null && specProblem(cls, spec, level);
  if (wrongSpec) return wrongSpec;
  if (!isPlainRecord(rows)) return 'invalid talent rows';
  for (const [key, optionId] of Object.entries(rows)) {
    const wrongChoice = choiceProblem(cls, key, optionId, level);
    if (wrongChoice) return wrongChoice;
  }
  return null;
}

function specProblem(cls: PlayerClass, spec: string, level: number): string | null {
  // The level comes before the lookup, so a character still too low hears about the level even if
  // the id is unknown.
  if (level < SPECIALIZATION_LEVEL)
    return TALENT_LEVEL_REFUSALS.specializationLevel.replace('{level}', String(SPECIALIZATION_LEVEL));
  return talentDefs[cls].specs.some(({ id }) => id === spec) ? null : 'unknown specialization';
}

function choiceProblem(cls: PlayerClass, key: string, optionId: unknown, level: number): string | null {
  // Compared as text, so a key must be spelt just as the number prints: '5' can match, '05' or
  // '5.0' cannot.
  const rowLevel = TALENT_ROW_LEVELS.find((candidate) => String(candidate) === key);
  if (rowLevel === undefined) return 'unknown talent row';
  if (typeof optionId !== 'string' || !optionId || optionId.length > MAX_OPTION_ID_LENGTH)
    return 'invalid talent option';
  const row = talentDefs[cls].rows.find((candidate) => candidate.level === rowLevel);
  // A row opens at its own level, so a level equal to `rowLevel` passes. A class that lacks the
  // row gives the same refusal as a level too low.
  if (!row || rowLevel > level) return TALENT_LEVEL_REFUSALS.rowLevel.replace('{row}', key);
  return row.options.some(({ id }) => id === optionId) ? null : 'unknown talent option';
}

/*
 * Compares talent tables with the fixed row levels and option count, and a class's specializations
 * with the class they are listed under. Both checks gather every problem they meet instead of
 * stopping at the first, so one run shows all there is to mend. They return text and throw
 * nothing.
 */
import { type ClassTalents, OPTIONS_PER_ROW, TALENT_ROW_LEVELS, type TalentRow } from './talents';

// For whoever edits the talent tables; nothing in play depends on these. Each answers its problems, none when sound.

export function checkTalentRows(rows: readonly TalentRow[]): string[] {
  const problems: string[] = [];
  // Shared by all rows, so an id used again in another row is reported too.
  const seen = new Set<string>();
  if (rows.length !== TALENT_ROW_LEVELS.length)
    problems.push(`expected ${TALENT_ROW_LEVELS.length} rows, got ${rows.length}`);
  for (const [index, { level, options }] of rows.entries()) {
    // Rows are matched by position, so one left out in the middle also reports those after it.
    // Past the last known level this is undefined, and a surplus row is reported for its level as
    // well as for the count.
    const expected = TALENT_ROW_LEVELS[index];
    if (level !== expected) problems.push(`row ${index}: level ${level}, expected ${expected}`);
    if (options.length !== OPTIONS_PER_ROW)
      problems.push(`row ${index}: ${options.length} options, expected ${OPTIONS_PER_ROW}`);
    for (const { id } of options) {
      // An option without an id is reported as such, and not a second time as a duplicate.
      if (!id) problems.push(`row ${index}: an option has no id`);
      else if (seen.has(id)) problems.push(`duplicate option id: ${id}`);
      seen.add(id);
    }
  }
  return problems;
}

export function checkClassSpecs(table: ClassTalents): string[] {
  const problems: string[] = [];
  const seen = new Set<string>();
  for (const spec of table.specs) {
    if (seen.has(spec.id)) problems.push(`duplicate spec id "${spec.id}"`);
    if (spec.class !== table.class)
      problems.push(`spec "${spec.id}" belongs to ${spec.class}, expected ${table.class}`);
    if (!spec.signature) problems.push(`spec "${spec.id}" has no signature ability`);
    // Only presence is tested: an effect that is an empty object passes.
    if (!spec.mastery.effect) problems.push(`spec "${spec.id}" has no mastery effect`);
    seen.add(spec.id);
  }
  return problems;
}

/** Gives every row of a table its key as `id`, so that the two can never differ. */
// Said to the bundler, or the ground's worker would bring along every creature whose camps it flattens.
// @__NO_SIDE_EFFECTS__
export function keyedById<Row extends { id: string }>(rows: Record<string, Omit<Row, 'id'>>): Record<string, Row> {
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id, ...row } as Row]));
}

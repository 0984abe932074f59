/** Gives every row of a table its key as `id`, so that the two can never differ. */
export function keyedById<Row extends { id: string }>(rows: Record<string, Omit<Row, 'id'>>): Record<string, Row> {
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id, ...row } as Row]));
}

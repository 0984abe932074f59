/** One measurement against its reference from the same run; `aim` is the highest ratio that we accept. */
export interface Row {
  what: string;
  value: number;
  unit: string;
  against: string;
  reference: number;
  aim?: number;
  /** The lowest ratio that we accept. */
  least?: number;
  note?: string;
}

export function row(what: string, value: number, unit: string, reference: number, against: string, aim?: number): Row {
  return { what, value, unit, reference, against, aim };
}

const figure = (value: number): string =>
  value.toLocaleString('en', value < 100 ? { maximumSignificantDigits: 3 } : { maximumFractionDigits: 0 });

export function missesAim({ value, reference, aim, least }: Row): boolean {
  const ratio = value / reference;
  return (aim !== undefined && ratio > aim) || (least !== undefined && !(ratio >= least));
}

function band({ aim, least }: Row): string {
  if (aim === undefined) return least === undefined ? '' : `≥ ${least}`;
  return least === undefined ? `≤ ${aim}` : `${least} to ${aim}`;
}

export function formatTable(rows: readonly Row[]): string {
  const lines = [
    ['what', 'measured', 'against', 'ratio', 'aim', '', ''],
    ...rows.map((row) => [
      row.what,
      `${figure(row.value)} ${row.unit}`,
      `${figure(row.reference)} ${row.against}`,
      figure(row.value / row.reference),
      band(row),
      missesAim(row) ? 'MISSED' : '',
      row.note ?? '',
    ]),
  ];
  const widths = lines[0].map((_, column) => Math.max(...lines.map((line) => line[column].length)));
  return lines
    .map((line) =>
      line
        .map((cell, column) => cell.padEnd(widths[column]))
        .join('  ')
        .trimEnd(),
    )
    .join('\n');
}

/** One measurement against its reference from the same run; `aim` is the highest ratio that we accept. */
export interface Row {
  what: string;
  value: number;
  unit: string;
  against: string;
  reference: number;
  aim?: number;
}

export function row(what: string, value: number, unit: string, reference: number, against: string, aim?: number): Row {
  return { what, value, unit, reference, against, aim };
}

const figure = (value: number): string =>
  value.toLocaleString('en', value < 100 ? { maximumSignificantDigits: 3 } : { maximumFractionDigits: 0 });

export const missesAim = ({ value, reference, aim }: Row): boolean => aim !== undefined && value / reference > aim;

export function formatTable(rows: readonly Row[]): string {
  const lines = [
    ['what', 'measured', 'against', 'ratio', 'aim', ''],
    ...rows.map((row) => [
      row.what,
      `${figure(row.value)} ${row.unit}`,
      `${figure(row.reference)} ${row.against}`,
      figure(row.value / row.reference),
      row.aim === undefined ? '' : `≤ ${row.aim}`,
      missesAim(row) ? 'MISSED' : '',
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

/*
 * Turns a scene census into lines of text: a header, the position, the shadow figures if they were
 * measured, the categories that drew something, and the residual. Alignment comes from padding
 * with spaces alone, so it needs a monospaced font.
 */
import type { SceneCensus } from '../rendererStats';

const compact = new Intl.NumberFormat('en', { notation: 'compact', maximumFractionDigits: 1 });
const percent = (share: number): string => `${Math.round(share * 100)}%`;

/**
 * Padding never cuts: a number wider than its column pushes the rest to the right.
 */
function columns(label: string, calls: number, share: string, triangles: number): string {
  return `${label}${String(calls).padStart(5)} ${share.padStart(4)} ${compact.format(triangles).padStart(6)}`;
}

/** For a box of even letters. */
export function sceneCensusText({ tier, baseline, playerPosition, shadow, rows, residual, programs }: SceneCensus) {
  const { x, z } = playerPosition;
  // Row labels fill 12 characters. A category is cut to 11 and followed by a space, so a long name
  // can't run into the calls.
  return [
    `census ${tier}  calls ${baseline.calls}  tris ${compact.format(baseline.triangles)}  prog ${programs}`,
    `pos ${Math.round(x)},${Math.round(z)}`,
    ...(shadow.measured
      ? [columns('shadow'.padEnd(12), shadow.calls, percent(shadow.callsShare), shadow.triangles)]
      : []),
    ...rows
      .filter(({ calls, triangles }) => calls > 0 || triangles > 0)
      .map((row) =>
        columns(`${row.category.slice(0, 11).padEnd(11)} `, row.calls, percent(row.callsShare), row.triangles),
      ),
    columns('residual'.padEnd(12), residual.calls, '', residual.triangles),
  ];
}

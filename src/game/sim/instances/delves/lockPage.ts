// One lock: a board of columns, through which the pick goes from left to right. A seed always makes the same.
import { type LockTier, type LockTool, lockTools } from '../../../content/instances/delves/lockTables';
import { SeededRandom, shuffle } from '../../../content/shared/random';
import type { LockCell } from './views';

export interface LockpickPage {
  seed: number;
  tier: LockTier;
  /** By column, the rows that the pick may take, the lowest first. */
  open: number[][];
  /** Columns with a single open row. */
  gates: number[];
  /** By column, the open rows that jam the lock. */
  traps: number[][];
  startRow: number;
  seatRow: number;
}

export type LockJudgement =
  { result: 'advanced' | 'success'; col: number; row: number } | { result: 'slip' | 'bind' | 'trap' };

const rowSteps = ({ allowedActions }: LockTier): readonly number[] => allowedActions.map((tool) => lockTools[tool]);

/** Keeps what can be come to, and what leads on. */
function prune(open: number[][], steps: readonly number[]): void {
  const last = open.length - 1;
  for (let col = 1; col <= last; col++) {
    open[col] = open[col].filter((row) => steps.some((step) => open[col - 1].includes(row - step)));
  }
  for (let col = last - 1; col >= 0; col--) {
    open[col] = open[col].filter((row) => steps.some((step) => open[col + 1].includes(row + step)));
  }
}

/** A row from which only traps lead on is as good as one, and nobody could know: it becomes one, and shows. */
function closeDeadEnds(open: readonly number[][], traps: number[][], steps: readonly number[]): void {
  for (let col = open.length - 2; col > 0; col--) {
    const isSafe = (row: number) => open[col + 1].includes(row) && !traps[col + 1].includes(row);
    const doomed = open[col].filter((row) => !traps[col].includes(row) && !steps.some((step) => isSafe(row + step)));
    traps[col] = [...traps[col], ...doomed].sort((a, b) => a - b);
  }
}

export function generateLockPage(seed: number, tier: LockTier): LockpickPage {
  const { rows, cols, width, gateCount, trapCount } = tier;
  const random = new SeededRandom(seed);
  const steps = rowSteps(tier);
  const isOnBoard = (row: number) => row >= 0 && row < rows;

  const path = [random.int(0, rows - 1)];
  while (path.length < cols) {
    const from = path[path.length - 1];
    const possible = steps.filter((step) => isOnBoard(from + step));
    path.push(from + (possible.length > 0 ? random.pick(possible) : 0));
  }
  const between = Array.from({ length: Math.max(0, cols - 2) }, (_, k) => k + 1);
  const gates = shuffle(random, [...between])
    .slice(0, gateCount)
    .sort((a, b) => a - b);

  const open = path.map((onPath, col) => {
    const reach = col === cols - 1 || gates.includes(col) ? 0 : width;
    return Array.from({ length: 2 * reach + 1 }, (_, k) => onPath - reach + k).filter(isOnBoard);
  });
  prune(open, steps);

  const candidates = between.flatMap((col) =>
    gates.includes(col) ? [] : open[col].filter((row) => row !== path[col]).map((row) => ({ col, row })),
  );
  const traps: number[][] = path.map(() => []);
  for (const { col, row } of trapCount > 0 ? shuffle(random, candidates).slice(0, trapCount) : []) traps[col].push(row);
  for (const column of traps) column.sort((a, b) => a - b);
  closeDeadEnds(open, traps, steps);
  return { seed, tier, open, gates, traps, startRow: path[0], seatRow: path[cols - 1] };
}

/** One column on, and as many rows as the tool says. */
export function judgeMove(page: LockpickPage, col: number, row: number, tool: LockTool): LockJudgement {
  const to = { col: col + 1, row: row + lockTools[tool] };
  if (!page.open[to.col]?.includes(to.row)) return { result: page.gates.includes(to.col) ? 'bind' : 'slip' };
  if (page.traps[to.col].includes(to.row)) return { result: 'trap' };
  return { result: to.col === page.open.length - 1 ? 'success' : 'advanced', ...to };
}

/** What a player may know with the pick in that column. */
export function visibleCells({ open, gates, traps, tier }: LockpickPage, col: number): LockCell[] {
  const last = open.length - 1;
  const kindOf = (at: number, row: number): LockCell['kind'] => {
    if (at === last) return 'seat';
    if (gates.includes(at)) return 'gate';
    return traps[at].includes(row) ? 'trap' : 'open';
  };
  return open
    .slice(0, col + tier.visibilityWindow + 1)
    .flatMap((rows, at) => rows.map((row) => ({ col: at, row, kind: kindOf(at, row) })));
}

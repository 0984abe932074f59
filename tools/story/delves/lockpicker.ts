// Somebody who picks a lock by what he sees of it, and never loses a try.
import { type LockTool, lockTools } from '../../../src/game/content/instances/delves/lockTables';
import type { LockpickState } from '../../../src/game/sim/world/views';

/** The next move toward the furthest column in sight; null where nothing safe leads on. */
export function nextMove({
  visible,
  col,
  row,
  allowed,
}: Pick<LockpickState, 'visible' | 'col' | 'row' | 'allowed'>): LockTool | null {
  const tools = allowed as LockTool[];
  const furthest = Math.max(...visible.map((cell) => cell.col));
  const isSafe = (atCol: number, atRow: number) =>
    visible.some((cell) => cell.col === atCol && cell.row === atRow && cell.kind !== 'trap');
  const leadsOn = (atCol: number, atRow: number): boolean =>
    isSafe(atCol, atRow) && (atCol >= furthest || tools.some((tool) => leadsOn(atCol + 1, atRow + lockTools[tool])));
  return tools.find((tool) => leadsOn(col + 1, row + lockTools[tool])) ?? null;
}

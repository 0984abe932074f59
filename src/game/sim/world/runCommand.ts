import type { Id } from '../../content/shared/constants';
import { type Command, checkArguments } from './command';
import { livingPlayer, refuse } from './replies';
import type { WorldContext } from './worldContext';
import type { WorldEvent } from './worldEvent';
import { worldMessages } from './worldMessages';

export function isRefusal(result: unknown): boolean {
  return result === false || (typeof result === 'object' && result !== null && 'ok' in result && !result.ok);
}

function askRule(ctx: WorldContext, pid: Id, row: Command, args: readonly unknown[]): unknown {
  const checked = checkArguments(row.fields, args);
  if (!checked) return refuse(ctx, pid, row.closed ?? worldMessages.invalidRequest);
  if (row.alive && !livingPlayer(ctx, pid)) return false;
  return row.rule(ctx, pid, ...checked);
}

/** Check, rule, and a sentence if the rule refused in silence, which `events` (those not yet handed out) gives away. */
export function runCommand(
  ctx: WorldContext,
  events: readonly WorldEvent[],
  pid: Id,
  row: Command,
  args: readonly unknown[],
): unknown {
  const present = ctx.players.has(pid);
  const eventsBefore = events.length;
  const result = present && askRule(ctx, pid, row, args);
  const unexplained = present && isRefusal(result) && events.length === eventsBefore;
  if (unexplained && !row.quiet) ctx.error(pid, worldMessages.cannotDoThat);
  return result;
}

/** What the caller gets of a rule's result. */
export function answerOf({ answers, awaited }: Command, result: unknown): unknown {
  if (answers) return result === false ? answers.refused : result;
  return awaited ? Promise.resolve(!isRefusal(result)) : !isRefusal(result);
}

import { LOG_COLORS } from '../../content/shared/colors';
import type { Id } from '../../content/shared/constants';
import type { TextValues } from '../../content/shared/placeholders';
import { logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { groupMessages } from './messages';

export function playerName(ctx: WorldContext, pid: Id): string {
  return ctx.players.get(pid)?.name ?? groupMessages.someone;
}

/** A line of group news to each of these players. */
export function announce(ctx: WorldContext, pids: readonly Id[], template: string, values?: TextValues): void {
  for (const pid of pids) logLine(ctx, pid, LOG_COLORS.info, template, values);
}

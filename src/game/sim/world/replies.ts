// The few ways in which a rule answers a player.
import { itemNameOf } from '../../content/items/itemDefs';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders, type TextValues } from '../../content/shared/placeholders';
import { itemMessages } from '../items/messages';
import type { WorldContext } from './worldContext';

export const LOG_GREEN = '#8f8';
export const LOG_GREY = '#999';
export const LOG_YELLOW = '#ff0';

/** Answers false, so that a refusal is one line: `if (…) return refuse(…)`. */
export function refuse(ctx: WorldContext, pid: Id, template: string, values?: TextValues): false {
  ctx.error(pid, fillPlaceholders(template, values));
  return false;
}

export function logLine(ctx: WorldContext, pid: Id, color: string, template: string, values?: TextValues): void {
  ctx.emit({ type: 'log', text: fillPlaceholders(template, values), color, pid });
}

export function lootLine(ctx: WorldContext, pid: Id, template: string, values?: TextValues): void {
  ctx.emit({ type: 'loot', text: fillPlaceholders(template, values), pid });
}

/** The player, or null; a dead one is told why nothing happens. */
export function livingPlayer(ctx: WorldContext, pid: Id): ReturnType<WorldContext['resolve']> {
  const who = ctx.resolve(pid);
  if (!who?.e.dead) return who;
  refuse(ctx, pid, itemMessages.dead);
  return null;
}

export function itemWithCount(itemId: string, count: number): string {
  return count > 1 ? `${itemNameOf(itemId)} x${count}` : itemNameOf(itemId);
}

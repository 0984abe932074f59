import { zoneAt } from '../../content/activeWorld';
import {
  FOCUS_MATERIAL,
  type FocusAllocation,
  type FocusRefusal,
  isInTown,
  type RespecTier,
  townFocusRespecCost,
  validateTownFocusAllocation,
} from '../../content/professions/focus';
import { holdsReagents, takeReagents } from '../../content/professions/reagents';
import { type Id, TIMER_EPSILON } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { professionMessages } from './messages';

interface Respec {
  allocation: FocusAllocation;
  coin: number;
  materials: number;
}
export interface PendingTownFocus extends Respec {
  readyAtTime: number;
}

const REFUSALS: Record<FocusRefusal, keyof typeof professionMessages> = {
  not_in_town: 'focusNotInTown',
  over_budget: 'focusOverBudget',
  invalid_allocation: 'focusInvalid',
};

function canPay(player: PlayerRecord, { coin, materials }: Respec): boolean {
  return player.copper >= coin && holdsReagents(player.inventory, [{ itemId: FOCUS_MATERIAL, count: materials }]);
}

/** He pays when the change takes effect, not when he asks for it. */
function applyRespec(ctx: WorldContext, player: PlayerRecord, { allocation, coin, materials }: Respec): void {
  player.copper -= coin;
  takeReagents(player.inventory, [{ itemId: FOCUS_MATERIAL, count: materials }]);
  player.townFocus = { ...allocation };
  player.pendingTownFocus = null;
  onInventoryChangedForQuests(ctx, player);
}

export function setTownFocus(ctx: WorldContext, pid: Id, draft: FocusAllocation, tier: RespecTier): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  const inTown = isInTown(zoneAt(unit.pos.x, unit.pos.z), unit.pos);
  const { allocation, reason } = validateTownFocusAllocation(player.townFocus, draft, inTown);
  if (reason) return refuse(ctx, pid, professionMessages[REFUSALS[reason]]);
  const { durationMs, ...price } = townFocusRespecCost(player.townFocus, allocation, tier);
  const respec = { allocation, ...price };
  if (!canPay(player, respec)) return refuse(ctx, pid, professionMessages.focusTooDear);

  const seconds = durationMs / 1000;
  if (seconds <= 0) applyRespec(ctx, player, respec);
  else {
    player.pendingTownFocus = { ...respec, readyAtTime: ctx.time + seconds };
    ctx.notice(pid, fillPlaceholders(professionMessages.focusPending, { seconds: Math.ceil(seconds) }));
  }
  return true;
}

/** One tick of a living player. */
export function updateTownFocusRespec(ctx: WorldContext, player: PlayerRecord): void {
  const pending = player.pendingTownFocus;
  if (!pending || ctx.time < pending.readyAtTime - TIMER_EPSILON) return;
  player.pendingTownFocus = null;
  if (canPay(player, pending)) {
    applyRespec(ctx, player, pending);
    ctx.notice(player.entityId, professionMessages.focusDone);
  } else ctx.error(player.entityId, professionMessages.focusCancelled);
}

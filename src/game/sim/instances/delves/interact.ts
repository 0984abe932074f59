// A hand on something in a delve.

import type { DelveObjectKind } from '../../../content/instances/delves/delveModules';
import { CHEST_REACH } from '../../../content/instances/delves/rewards';
import type { Id } from '../../../content/shared/constants';
import type { Entity } from '../../world/entity';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { sacsRemain } from './baptistry';
import { isBountifulChest } from './chestLock';
import { leadOut } from './entering';
import { breakRaiseDead, heldSeals, spendSeal } from './hazards';
import { lockMessages, delveMessages as text } from './messages';
import { collectDelveChestLoot, completeDelveRun } from './rewards';
import { INTERACT_REACH, riteInteract } from './rite';
import { advanceDelveModule, openSurfaceExit } from './rooms';
import { type DelveObjectState, type DelveRun, delveRunForPlayer, enemiesLive, isNear } from './run';

const PASSAGE_REACH = 5.5; // yards

interface Hand {
  ctx: WorldContext;
  run: DelveRun;
  pid: Id;
  unit: Entity;
  object: Entity;
  state: DelveObjectState;
}

const say = ({ ctx, pid }: Hand, color: string, line: string): void => logLine(ctx, pid, color, line);
const deny = ({ ctx, pid }: Hand, line: string): false => refuse(ctx, pid, line);

/** What a shut passage still waits for, the plainest first. */
function hintFor({ ctx, run }: Hand): string {
  if (run.litanyBaptistry?.eggsEnabled && sacsRemain(ctx, run)) return text.sacsHold;
  const held = heldSeals(run);
  if (held.some(({ kind }) => kind === 'bell_rope')) return text.ropesHold;
  return held.length > 0 ? text.sealsHold : text.passageSealed;
}

const uses: Partial<Record<DelveObjectKind, (hand: Hand) => boolean>> = {
  cracked_grave(hand) {
    if (!breakRaiseDead(hand.ctx, hand.run)) return deny(hand, text.graveSilent);
    say(hand, '#8f8', text.graveFalters);
    return true;
  },
  locked_door(hand) {
    if (!hand.state.open) return deny(hand, text.doorLocked);
    say(hand, '#aaa', text.doorOpen);
    return false;
  },
  destructible_wall: (hand) => deny(hand, text.strikeWall),
  bell_rope(hand) {
    if (hand.state.triggered) return deny(hand, text.nothingHappens);
    spendSeal(hand.ctx, hand.run, hand.object, hand.state);
    say(hand, '#8cf', text.bellRings);
    return true;
  },
  module_exit(hand) {
    if (!hand.run.exitPortalOpen) return deny(hand, hintFor(hand));
    if (!isNear(hand.unit, hand.object, PASSAGE_REACH)) return deny(hand, text.closerToPassage);
    return advanceDelveModule(hand.ctx, hand.run);
  },
  locked_chest(hand) {
    const { ctx, run, pid, object, state } = hand;
    if (!isNear(hand.unit, object, CHEST_REACH)) return deny(hand, lockMessages.moveCloser);
    // What he has left in it is still his.
    if (state.looted && state.lootOwnerId === pid && state.pendingLoot?.length)
      return collectDelveChestLoot(ctx, pid, object.id);
    if (state.looted) {
      say(hand, '#aaa', lockMessages.isEmpty);
      return false;
    }
    if (enemiesLive(ctx, run)) return deny(hand, text.enemiesRemain);
    if (run.lockpick) return run.lockpick.ownerId !== pid && deny(hand, lockMessages.isTaken);
    ctx.emit({ type: 'lockpickOffer', objectId: object.id, bountiful: isBountifulChest(run, object.id), pid });
    return true;
  },
  reward_chest(hand) {
    const { ctx, run, object, state } = hand;
    if (!isNear(hand.unit, object, CHEST_REACH)) return deny(hand, lockMessages.moveCloser);
    if (state.triggered) {
      say(hand, '#aaa', lockMessages.isEmpty);
      return false;
    }
    if (enemiesLive(ctx, run)) return deny(hand, text.enemiesRemain);
    completeDelveRun(ctx, run);
    state.triggered = true;
    Object.assign(object, { name: 'Opened Chest', used: true });
    openSurfaceExit(ctx, run);
    return true;
  },
  surface_exit(hand) {
    if (!hand.state.open) return deny(hand, text.wayOutShut);
    if (!isNear(hand.unit, hand.object, PASSAGE_REACH)) return deny(hand, text.closerToStairs);
    leadOut(hand.ctx, hand.run);
    return true;
  },
};

export function delveInteract(ctx: WorldContext, pid: Id, objectId: Id): boolean {
  const unit = ctx.resolve(pid)?.e;
  if (!unit) return false;
  const run = delveRunForPlayer(ctx, pid);
  if (!run) return refuse(ctx, pid, text.notInside);
  const state = run.objectState.get(objectId);
  const object = ctx.entities.get(objectId);
  if (!state || !object) return refuse(ctx, pid, text.cannotInteract);
  if (!isNear(unit, object, INTERACT_REACH)) return refuse(ctx, pid, text.tooFar);
  const hand: Hand = { ctx, run, pid, unit, object, state };
  if (state.kind === 'drowned_reliquary' && !state.looted && enemiesLive(ctx, run))
    return deny(hand, text.enemiesRemain);
  return riteInteract(ctx, run, object, pid) ?? uses[state.kind]?.(hand) ?? deny(hand, text.nothingHappens);
}

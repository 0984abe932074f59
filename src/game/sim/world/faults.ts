// One unit's step has failed. It begins anew or goes, and everybody else plays on.

import { handleDeath } from '../combat/handleDeath';
import { dismissAdds, resetMobForRespawn } from '../mobs/evading';
import { ownerOf } from '../pets/pets';
import { dropPetTarget } from '../pets/petTargets';
import { layAsidePet } from '../pets/savedPet';
import { layDownPet } from '../pets/summoning';
import type { Entity } from './entity';
import { isBot } from './playerRecord';
import { removePlayer } from './population/players';
import { sendSuccessor } from './population/successors';
import type { WorldContext } from './worldContext';

/** Who fails again before that has had its chance. */
const PATIENCE = 60; // seconds

/** Where nobody hears of faults, as in a test, they end the tick. What becomes of a player is up to whoever does. */
export function outliveFault(ctx: WorldContext, unit: Entity, error: unknown): void {
  const { onFault } = ctx.cfg;
  if (!onFault) throw error;
  onFault(unit, error);
  if (unit.kind === 'player') {
    const record = ctx.players.get(unit.id);
    if (record && isBot(record)) removePlayer(ctx, unit.id);
    return;
  }
  // The half of the step that went well may have taken it out of the world.
  if (!ctx.entities.has(unit.id)) return;
  if (mayBeginAnew(ctx, unit)) {
    try {
      beginAnew(ctx, unit);
      return;
    } catch (another) {
      // What its step has stumbled over is in the way of this too.
      onFault(unit, another);
    }
  }
  takeAway(ctx, unit);
}

function mayBeginAnew(ctx: WorldContext, { id, summonedAdd, runScoped, escortId }: Entity): boolean {
  const { faultyUntil, time } = ctx;
  const isPatient = (faultyUntil.get(id) ?? 0) <= time;
  for (const [other, until] of faultyUntil) if (until <= time) faultyUntil.delete(other);
  faultyUntil.set(id, time + PATIENCE);
  return isPatient && !summonedAdd && !runScoped && escortId === undefined;
}

function beginAnew(ctx: WorldContext, unit: Entity): void {
  if (unit.guardianState) takeAway(ctx, unit);
  else if (unit.dead) {
    unit.auras = [];
    if (unit.ownerId !== null) layDownPet(ctx, unit);
    // It may have failed in the very act of dying.
    else if (unit.aiState !== 'dead') goHome(ctx, unit);
  } else if (unit.ownerId !== null) handleDeath(ctx, unit, null);
  else goHome(ctx, unit);
}

function goHome(ctx: WorldContext, mob: Entity): void {
  const { hostile } = mob;
  resetMobForRespawn(ctx, mob);
  // Not all that live in the wild are anybody's foes.
  mob.hostile = hostile;
  for (const pet of ctx.entities.values()) {
    if (pet.ownerId !== null && pet.aggroTargetId === mob.id) dropPetTarget(pet);
  }
}

/** With as few rules as can be, since any of them may be the one that fails. */
function takeAway(ctx: WorldContext, unit: Entity): void {
  const owner = ownerOf(ctx, unit);
  if (owner) layAsidePet(ctx, owner, unit);
  else sendSuccessor(ctx, unit);
  dismissAdds(ctx, unit);
  ctx.dropEntity(unit.id);
}

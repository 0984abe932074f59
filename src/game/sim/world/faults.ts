// A fault in one creature's step doesn't end everybody's evening.

import { dismissTalentGuardian } from '../classes/guardians';
import { resetMobForRespawn } from '../mobs/evading';
import { layDownPet } from '../pets/summoning';
import type { Entity } from './entity';
import type { WorldContext } from './worldContext';

const PATIENCE = 60; // seconds

/** Where nobody hears of faults, as in a test, they end the tick. */
export function outliveFault(ctx: WorldContext, mob: Entity, error: unknown): void {
  if (!ctx.cfg.onFault) throw error;
  ctx.cfg.onFault(mob, error);
  if (mob.kind === 'player') return;
  const isStubborn = ctx.time < (ctx.faultyUntil.get(mob.id) ?? 0);
  ctx.faultyUntil.set(mob.id, ctx.time + PATIENCE);
  if (isStubborn || mob.summonedAdd || mob.runScoped) ctx.dropEntity(mob.id);
  else if (mob.guardianState) dismissTalentGuardian(ctx, mob);
  else if (mob.dead) mob.auras = [];
  else if (mob.ownerId === null) resetMobForRespawn(ctx, mob);
  else {
    mob.dead = true;
    mob.hp = 0;
    layDownPet(ctx, mob);
  }
}

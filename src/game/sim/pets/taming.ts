import { isInstanceSpace } from '../../content/instances/space';
import { isTameableFamily, isTooStrongToTame, wouldNeverFollow } from '../../content/pets/petTraits';
import { mayEngage } from '../combat/engagement';
import { dropFromThreat } from '../mobs/threat';
import type { Entity } from '../world/entity';
import { sendSuccessor } from '../world/population/successors';
import { LOG_GREEN, logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { petMessages } from './messages';
import { syncBeastCompanionStats } from './petStats';
import { petOf } from './pets';
import { addOwnPet, createPet } from './summoning';

export function checkTameTarget(ctx: WorldContext, hunter: Entity, target: Entity): string | null {
  const { template } = target;
  if (target.kind !== 'mob' || !target.hostile || !mayEngage(ctx, target, hunter)) return petMessages.cannotTame;
  if (!template || !isTameableFamily(template.family)) return petMessages.onlyBeasts;
  if (wouldNeverFollow(template)) return petMessages.cannotTame;
  if (isTooStrongToTame(template)) return petMessages.tooStrong;
  if (target.level > hunter.level) return petMessages.tooHighLevel;
  if (isInstanceSpace(target.spawnPos.x)) return petMessages.dungeonCreature;
  return petOf(ctx, hunter.id) ? petMessages.alreadyHasPet : null;
}

function leaveTheWild(ctx: WorldContext, beast: Entity): void {
  sendSuccessor(ctx, beast);
  dropFromThreat(ctx, beast.id);
  ctx.dropEntity(beast.id);
}

export function tamePet(ctx: WorldContext, hunter: Entity, beast: Entity): void {
  const refusal = checkTameTarget(ctx, hunter, beast);
  if (refusal || !beast.template) {
    ctx.error(hunter.id, refusal ?? petMessages.onlyBeasts);
    return;
  }
  const pet = createPet(ctx, hunter, beast.template);
  pet.name = beast.name;
  syncBeastCompanionStats(pet, hunter);
  leaveTheWild(ctx, beast);
  addOwnPet(ctx, hunter, pet);
  logLine(ctx, hunter.id, LOG_GREEN, petMessages.tamed, { name: pet.name });
  ctx.emit({ type: 'aura', targetId: pet.id, name: 'Tamed', gained: true });
}

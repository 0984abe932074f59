// Whom a pet goes for, and who goes for it.
import { spaceAt } from '../../content/instances/space';
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { aggroMob, mayEngage } from '../combat/engagement';
import { isHostileTo } from '../combat/relations';
import { detectionRadius, isGreyMob, isInTown, isWaking } from '../mobs/senses';
import { addFlatThreat } from '../mobs/threat';
import { hasLineOfSight } from '../movement/sight';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

// yards
/** A pet this far from its owner lets go of its target. */
export const PET_LEASH = 50;
const SEARCH_RADIUS = 40;
const AGGRESSIVE_RADIUS = 18;
const ALERT_RADIUS = 20;

/** The pet of somebody who has left his keys starts no fights for him. */
const OWNER_IDLE_TICKS = (5 * 60) / TICK_SECONDS;

/** Who rides, sneaks or haunts wants no fight, and his pet would give him away. */
export function standsDown(owner: Entity): boolean {
  return owner.mountKey !== '' || owner.stealthed || owner.ghost;
}

export function canPetAttack(ctx: WorldContext, pet: Entity, unit: Entity): boolean {
  if (unit.dead || unit.stealthed || spaceAt(unit.pos.x) !== spaceAt(pet.pos.x)) return false;
  return isHostileTo(ctx, pet, unit) && (unit.kind !== 'mob' || mayEngage(ctx, unit, pet));
}

/** By an order of its owner, whatever its stance. */
export function sendPetAt(pet: Entity, target: Entity): void {
  pet.aggroTargetId = target.id;
  pet.inCombat = true;
  if (target.kind === 'mob' && target.ownerId === null && !target.dead) addFlatThreat(target, pet.id, 1);
}

export function dropPetTarget(pet: Entity): void {
  pet.aggroTargetId = null;
  pet.inCombat = false;
  pet.petManualTauntPending = false;
}

export function keptTarget(ctx: WorldContext, pet: Entity, owner: Entity): Entity | null {
  const target = pet.aggroTargetId === null ? undefined : ctx.entities.get(pet.aggroTargetId);
  const free = !standsDown(owner) && distXZ(pet.pos, owner.pos) <= PET_LEASH;
  return target && free && canPetAttack(ctx, pet, target) ? target : null;
}

/** A player has no threat table: he is after whom he has in his eye while they fight. */
function threatens({ kind, aggroTargetId, targetId, inCombat }: Entity, owner: Entity): boolean {
  const victimId = kind === 'mob' ? aggroTargetId : inCombat && owner.inCombat ? targetId : null;
  return victimId !== null && (victimId === owner.id || owner.summonedIds.includes(victimId));
}

function isFoughtBy(unit: Entity, owner: Entity): boolean {
  if (unit.id !== owner.targetId) return false;
  return owner.autoAttack || (unit.kind === 'mob' ? unit.threat.has(owner.id) : owner.inCombat);
}

/** The nearest of those who attack its side or whom its owner attacks; for an aggressive pet, of all near it too. */
export function selectPetTarget(ctx: WorldContext, pet: Entity, owner: Entity): Entity | null {
  // Beyond the leash it would take a target in one tick and drop it in the next.
  if (pet.petMode === 'passive' || standsDown(owner) || distXZ(pet.pos, owner.pos) > PET_LEASH) return null;
  const idleTicks = ctx.tickCount - (ctx.players.get(owner.id)?.lastActiveTick ?? -Infinity);
  const prowls = pet.petMode === 'aggressive' && idleTicks <= OWNER_IDLE_TICKS && !isWaking(ctx, owner);
  let best: Entity | null = null;
  let bestSq = Infinity;
  ctx.grid.forEachInRadius(pet.pos.x, pet.pos.z, SEARCH_RADIUS, (unit, distanceSq) => {
    if (distanceSq >= bestSq) return;
    const wanted = threatens(unit, owner) || isFoughtBy(unit, owner) || (prowls && distanceSq < AGGRESSIVE_RADIUS ** 2);
    if (!wanted || !canPetAttack(ctx, pet, unit)) return;
    best = unit;
    bestSq = distanceSq;
  });
  return best;
}

/** Creatures at rest notice a pet as they would notice its owner in its place. */
export function alertMobsToPet(ctx: WorldContext, pet: Entity): void {
  const noticing: Entity[] = [];
  ctx.grid.forEachInRadius(pet.pos.x, pet.pos.z, ALERT_RADIUS, (mob, distanceSq) => {
    if (mob.aiState !== 'idle' || mob.ownerId !== null || !mob.hostile || mob.template?.ambient) return;
    if (distanceSq < detectionRadius(mob, pet) ** 2 && !isGreyMob(mob, pet)) noticing.push(mob);
  });
  if (noticing.length === 0 || isInTown(pet)) return;
  for (const mob of noticing) {
    if (isHostileTo(ctx, pet, mob) && hasLineOfSight(ctx, mob, pet)) aggroMob(ctx, mob, pet, true);
  }
}

// How a pet comes into the world, falls, gets up and leaves it.
import { abilityDefs } from '../../content/abilities/abilityDefs';
import type { AbilityEffect } from '../../content/abilities/effect';
import { classDefs } from '../../content/classes/classDefs';
import { canPetTaunt, hasPetSpecial, petScaleAt, summonOf } from '../../content/pets/petTraits';
import type { Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import type { MobTemplate } from '../../content/zones/mob';
import { removeAuras } from '../auras/applyAura';
import { kitOf } from '../classes/classHooks';
import { syncPersistentPaladinPartyAuras } from '../classes/kits/paladin';
import { clearEntityMarker } from '../groups/markers';
import { groupMemberIds, partyOf } from '../groups/party';
import { mobTemplateOf } from '../mobs/templates';
import { dropFromThreat } from '../mobs/threat';
import { sweepMoveAgainstColliders } from '../movement/colliders';
import { placeOnGround, walkingHeight } from '../movement/ground';
import { findNearestStandablePoint } from '../movement/paths';
import type { Entity } from '../world/entity';
import { keyedMessages } from '../world/keyedMessages';
import type { PlayerRecord } from '../world/playerRecord';
import { createMob } from '../world/population/units';
import { LOG_GREEN, logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { SUMMON_COLOR } from './messages';
import { stopWaterJet } from './petAttacks';
import { companionsOf, ownerOf, petOf } from './pets';
import { dropPetTarget } from './petTargets';

const BESIDE = { x: 2, z: 1 }; // yards
/** Each of a crowd stands this much further round the owner than the one before. */
const FAN = { radius: 2, turn: 2.2 }; // yards, radians
const REVIVED_HEALTH = 0.35;
/** A fallen summon lies long enough to be seen falling. */
const SUMMON_CORPSE_SECONDS = 3;

/** The wanted spot, or as near to it as one gets from the owner without passing a wall. */
export function spotNear(ctx: WorldContext, { pos }: Entity, wanted?: Point): Point {
  const { seed } = ctx.cfg;
  const { x, z } = wanted ?? { x: pos.x + BESIDE.x, z: pos.z + BESIDE.z };
  const reached = sweepMoveAgainstColliders(seed, pos.x, pos.z, x, z, MOVEMENT.bodyRadius);
  return findNearestStandablePoint(seed, reached, true);
}

export function fanPlace({ pos }: Entity, index: number): Point {
  return { x: pos.x + Math.cos(index * FAN.turn) * FAN.radius, z: pos.z + Math.sin(index * FAN.turn) * FAN.radius };
}

/** At its owner's level, and not yet in the world. */
export function createPet(ctx: WorldContext, owner: Entity, template: MobTemplate, at = spotNear(ctx, owner)): Entity {
  const pet = createMob(ctx.nextId++, template, owner.level, { ...at, y: walkingHeight(ctx.cfg.seed, at.x, at.z) });
  pet.ownerId = owner.id;
  pet.hostile = false;
  clearEntityMarker(ctx, pet.id);
  pet.scale = petScaleAt(template, owner.level);
  pet.facing = owner.facing;
  pet.prevFacing = owner.facing;
  return pet;
}

export function addCompanion(ctx: WorldContext, owner: Entity, pet: Entity): Entity {
  owner.summonedIds.push(pet.id);
  ctx.addEntity(pet);
  return pet;
}

/** It takes the place of the pet that he had, alive, dead or waiting for him. */
export function addOwnPet(ctx: WorldContext, owner: Entity, pet: Entity): Entity {
  const old = petOf(ctx, owner.id);
  if (old) removePersistentPet(ctx, old);
  ctx.delvePetStash.delete(owner.id);
  owner.petId = pet.id;
  addCompanion(ctx, owner, pet);
  syncPersistentPaladinPartyAuras(ctx, groupMemberIds(ctx, owner.id));
  return pet;
}

export function summonPetEntity(ctx: WorldContext, owner: Entity, templateId: string, announce = false): Entity | null {
  const template = mobTemplateOf(templateId);
  if (!template) return null;
  const pet = createPet(ctx, owner, template);
  // In a party somebody else holds the enemies, and a pet that taunts would take them from him.
  pet.petAutoTaunt = template.petRole === 'melee_tank' && canPetTaunt(templateId) && !partyOf(ctx, owner.id);
  pet.petAutoSkill = hasPetSpecial(templateId);
  addOwnPet(ctx, owner, pet);
  if (announce) logLine(ctx, owner.id, SUMMON_COLOR, keyedMessages.log.petAnswersSummons, { unit: pet.name });
  return pet;
}

/** A summon that goes by itself; it takes the stance of its owner's pet. */
export function summonForAWhile(ctx: WorldContext, owner: Entity, templateId: string, at: Point): Entity | null {
  const template = mobTemplateOf(templateId);
  if (!template) return null;
  const pet = createPet(ctx, owner, template, at);
  pet.petMode = petOf(ctx, owner.id)?.petMode ?? 'defensive';
  pet.petAutoTaunt = template.petCanTaunt === true;
  return addCompanion(ctx, owner, pet);
}

/** An own pet lies where it fell until it is revived or replaced. */
export function layDownPet(ctx: WorldContext, pet: Entity): void {
  dropPetTarget(pet);
  pet.aiState = 'dead';
  pet.corpseTimer = Infinity;
  pet.respawnTimer = Infinity;
  if (ownerOf(ctx, pet)?.petId !== pet.id) pet.despawnTimer = SUMMON_CORPSE_SECONDS;
}

export function raiseFallenPet(ctx: WorldContext, owner: Entity, pet: Entity, share = REVIVED_HEALTH): void {
  pet.dead = false;
  pet.aiState = 'idle';
  pet.corpseTimer = 0;
  pet.respawnTimer = 0;
  pet.hp = Math.max(1, Math.round(pet.maxHp * share));
  placeBeside(ctx, owner, pet);
  syncPersistentPaladinPartyAuras(ctx, groupMemberIds(ctx, owner.id));
  logLine(ctx, owner.id, LOG_GREEN, keyedMessages.log.petReturns, { unit: pet.name });
}

export function placeBeside(ctx: WorldContext, owner: Entity, pet: Entity): void {
  const isOwn = owner.petId === pet.id;
  const { x, z } = spotNear(ctx, owner, isOwn ? undefined : fanPlace(owner, owner.summonedIds.indexOf(pet.id)));
  placeOnGround(ctx, pet, x, z);
  pet.petPath.length = 0;
  pet.petPathCooldown = 0;
}

export function despawnPet(ctx: WorldContext, pet: Entity): void {
  const owner = ownerOf(ctx, pet);
  if (owner) owner.summonedIds = owner.summonedIds.filter((id) => id !== pet.id);
  if (owner?.petId === pet.id) owner.petId = null;
  if (pet.channeling) stopWaterJet(ctx, pet, true);
  dropFromThreat(ctx, pet.id);
  ctx.dropEntity(pet.id);
}

/** A player's own pet goes, and what he had built up with it. */
export function removePersistentPet(ctx: WorldContext, pet: Entity): void {
  const owner = ownerOf(ctx, pet);
  if (owner) kitOf(owner).onPetLost?.(ctx, owner);
  removeAuras(ctx, pet, () => true);
  despawnPet(ctx, pet);
}

function dismiss(ctx: WorldContext, owner: Entity, pet: Entity): void {
  if (owner.petId === pet.id) removePersistentPet(ctx, pet);
  else despawnPet(ctx, pet);
}

/** The owner leaves the world, and all his with him. */
export function dismissCompanions(ctx: WorldContext, owner: Entity): void {
  for (const pet of companionsOf(ctx, owner)) dismiss(ctx, owner, pet);
}

function summons({ effects }: { effects: readonly AbilityEffect[] }, pet: Entity): boolean {
  return effects.some((effect) => summonOf(effect)?.templateId === pet.templateId);
}

/** After a change of talents: whom he could no longer summon, he can't keep. A tamed beast needs no spell. */
export function summonClassPet(ctx: WorldContext, owner: Entity, { cls, known }: PlayerRecord): void {
  for (const pet of companionsOf(ctx, owner)) {
    const wasSummoned = classDefs[cls].abilities.some((id) => summons(abilityDefs[id], pet));
    if (!wasSummoned || known.some((ability) => summons(ability, pet))) continue;
    dismiss(ctx, owner, pet);
    logLine(ctx, owner.id, SUMMON_COLOR, keyedMessages.log.petFadesVoid, { unit: pet.name });
  }
}

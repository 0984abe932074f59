// What an owner tells his pets to do. Each answers whether it was done; a refusal costs nothing.
import { spaceAt } from '../../content/instances/space';
import { canPetTaunt, hasPetSpecial, hasWaterJet, type PetMode } from '../../content/pets/petTraits';
import { LOG_COLORS } from '../../content/shared/colors';
import { type Id, isPetClass } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { hasLostControl } from '../auras/control';
import { isHostileTo } from '../combat/relations';
import type { Entity } from '../world/entity';
import { keyedMessages } from '../world/keyedMessages';
import { logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { isWithinShot, PET_REACH, startWaterJet, stopWaterJet, tryPetTaunt, usePetSpecial } from './petAttacks';
import { livePetsOf, livingPetOf, petOf } from './pets';
import { canPetAttack, dropPetTarget, sendPetAt } from './petTargets';

const { error: errors, log: lines } = keyedMessages;

export function keepsPetsOut({ pos }: Entity): boolean {
  return spaceAt(pos.x) === 'delve';
}

/** In a delve he hears why his pet isn't there. */
export function noPetText(owner: Entity, text: string = errors.noPet): string {
  return keepsPetsOut(owner) ? errors.petsNotAllowedInDelves : text;
}

/** The player, if his class has pets. An order counts as a sign of life. */
function commander(ctx: WorldContext, pid: Id): Entity | null {
  const player = ctx.resolve(pid);
  if (!player) return null;
  if (!isPetClass(player.meta.cls)) {
    refuse(ctx, pid, errors.petClassesCommand);
    return null;
  }
  player.meta.lastActiveTick = ctx.tickCount;
  return player.e;
}

function enemyOf(ctx: WorldContext, pet: Entity, id: Id | null): Entity | null {
  const unit = id === null ? undefined : ctx.entities.get(id);
  return unit && !unit.dead && isHostileTo(ctx, pet, unit) ? unit : null;
}

/** All his pets obey, the passive ones too. */
export function petAttackCommand(ctx: WorldContext, pid: Id): boolean {
  const owner = commander(ctx, pid);
  if (!owner) return false;
  const pets = livePetsOf(ctx, owner);
  if (pets.length === 0) return refuse(ctx, pid, noPetText(owner, errors.noLivingPet));
  const target = enemyOf(ctx, pets[0], owner.targetId);
  if (!target) return refuse(ctx, pid, errors.petNeedsHostileTarget);
  const sent = pets.filter((pet) => canPetAttack(ctx, pet, target));
  for (const pet of sent) sendPetAt(pet, target);
  return sent.length > 0;
}

export function petTauntCommand(ctx: WorldContext, pid: Id): boolean {
  const owner = commander(ctx, pid);
  if (!owner) return false;
  const pet = livingPetOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(owner, errors.noLivingPet));
  if (!canPetTaunt(pet.templateId)) return false;
  if (pet.petTauntTimer > 0) return refuse(ctx, pid, errors.petTauntNotReady);
  const target = enemyOf(ctx, pet, pet.aggroTargetId ?? owner.targetId);
  if (target?.kind !== 'mob' || target.ownerId !== null) return refuse(ctx, pid, errors.petNeedsHostileTarget);
  if (!canPetAttack(ctx, pet, target)) return false;
  sendPetAt(pet, target);
  pet.petManualTauntPending = true;
  if (distXZ(pet.pos, target.pos) <= PET_REACH && !hasLostControl(pet)) tryPetTaunt(ctx, pet, target);
  return true;
}

export function petWaterJetCommand(ctx: WorldContext, pid: Id): boolean {
  const pet = livingPetOf(ctx, pid);
  const jet = pet?.template?.petRanged?.jet;
  if (!pet || !jet || pet.castingAbility || pet.petTauntTimer > 0 || hasLostControl(pet)) return false;
  const target = enemyOf(ctx, pet, ctx.entities.get(pid)?.targetId ?? null);
  if (!target || !canPetAttack(ctx, pet, target) || !isWithinShot(ctx, pet, target)) return false;
  sendPetAt(pet, target);
  startWaterJet(ctx, pet, target, jet);
  return true;
}

export function petSpecialCommand(ctx: WorldContext, pid: Id): boolean {
  const owner = commander(ctx, pid);
  if (!owner) return false;
  const pet = livingPetOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(owner, errors.noLivingPet));
  if (hasLostControl(pet) || !hasPetSpecial(pet.templateId) || pet.petSkillTimer > 0) return false;
  const target = enemyOf(ctx, pet, owner.targetId);
  if (!target) return refuse(ctx, pid, errors.petNeedsHostileTarget);
  if (!canPetAttack(ctx, pet, target) || !usePetSpecial(ctx, pet, target)) return false;
  sendPetAt(pet, target);
  return true;
}

export function setPetStance(ctx: WorldContext, pid: Id, mode: PetMode): boolean {
  const owner = commander(ctx, pid);
  if (!owner) return false;
  const own = petOf(ctx, pid);
  const pets = new Set([...(own ? [own] : []), ...livePetsOf(ctx, owner)]);
  const [first] = pets;
  if (!first) return refuse(ctx, pid, noPetText(owner));
  for (const pet of pets) {
    pet.petMode = mode;
    if (mode !== 'passive') continue;
    if (pet.channeling) stopWaterJet(ctx, pet, true);
    dropPetTarget(pet);
  }
  logLine(ctx, pid, LOG_COLORS.notice, lines.petMode, { unit: first.name, mode: keyedMessages.petMode[mode] });
  return true;
}

/** The three switches, and which kinds of pet have each. */
const SWITCHES = { petAutoTaunt: canPetTaunt, petAutoWaterJet: hasWaterJet, petAutoSkill: hasPetSpecial };

function setSwitch(ctx: WorldContext, pid: Id, name: keyof typeof SWITCHES, on: boolean): boolean {
  const owner = commander(ctx, pid);
  if (!owner) return false;
  const pet = petOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(owner));
  pet[name] = on && SWITCHES[name](pet.templateId);
  return true;
}

export function setPetAutoTaunt(ctx: WorldContext, pid: Id, on: boolean): boolean {
  return setSwitch(ctx, pid, 'petAutoTaunt', on);
}

export function setPetAutoWaterJet(ctx: WorldContext, pid: Id, on: boolean): boolean {
  return setSwitch(ctx, pid, 'petAutoWaterJet', on);
}

export function setPetAutoSpecial(ctx: WorldContext, pid: Id, on: boolean): boolean {
  return setSwitch(ctx, pid, 'petAutoSkill', on);
}

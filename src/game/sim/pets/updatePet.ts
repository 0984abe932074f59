// One tick of a pet's mind.
import { PYRE_COLOSSUS } from '../../content/pets/petTraits';
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ, facingToward } from '../../content/shared/geometry';
import { hasLostControl, isDisarmed, isSchoolBlocked } from '../auras/control';
import { hasAuraKind } from '../auras/find';
import { countDown } from '../casting/upkeep';
import { updateMobSpell } from '../mobs/mobSpell';
import { mobSwing } from '../mobs/mobSwing';
import { isWaking } from '../mobs/senses';
import { hasLineOfSight, isWalledOff } from '../movement/sight';
import { updateFearMovement } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import {
  firePetBolt,
  PET_REACH,
  petCleaveStrike,
  startWaterJet,
  tryAutoPetSpecial,
  tryPetTaunt,
  updateWaterJetChannel,
} from './petAttacks';
import { chaseTarget, closeIn, followOwner } from './petMotion';
import { petSwingInterval, syncBeastCompanionStats, syncPetAspect } from './petStats';
import { ownerOf } from './pets';
import { alertMobsToPet, dropPetTarget, keptTarget, selectPetTarget, standsDown } from './petTargets';
import { despawnPet } from './summoning';

const REGEN = { ticks: 40, share: 0.02 };
/** Creatures look round for pets as often as for players. */
const NOTICE_PERIOD = 4; // ticks

export function updatePet(ctx: WorldContext, pet: Entity): void {
  const owner = ownerOf(ctx, pet);
  if (!owner || hasBurntOut(pet, owner)) {
    despawnPet(ctx, pet);
    return;
  }
  if (pet.dead) return;
  pet.combatTimer += TICK_SECONDS;
  syncBeastCompanionStats(pet, owner);
  if (updateWaterJetChannel(ctx, pet)) return;
  if (hasLostControl(pet)) {
    updateFearMovement(ctx, pet);
    return;
  }
  syncPetAspect(ctx, pet, owner);
  recover(ctx, pet);
  const isLookedFor = (ctx.tickCount + pet.id) % NOTICE_PERIOD === 0 && !standsDown(owner);
  if (isLookedFor && !isWaking(ctx, owner)) alertMobsToPet(ctx, pet);

  const target = keptTarget(ctx, pet, owner) ?? (owner.dead ? null : selectPetTarget(ctx, pet, owner));
  if (target) fight(ctx, pet, owner, target);
  else heel(ctx, pet, owner);
}

function hasBurntOut(pet: Entity, owner: Entity): boolean {
  return pet.templateId === PYRE_COLOSSUS && !pet.dead && (owner.dead || !hasAuraKind(pet, 'pyre_guardian'));
}

function recover(ctx: WorldContext, pet: Entity): void {
  pet.petTauntTimer = countDown(pet.petTauntTimer);
  pet.petSkillTimer = countDown(pet.petSkillTimer);
  pet.petPathCooldown = countDown(pet.petPathCooldown);
  if (pet.inCombat || ctx.tickCount % REGEN.ticks !== 0) return;
  pet.hp = Math.min(pet.maxHp, pet.hp + Math.max(1, Math.round(pet.maxHp * REGEN.share)));
}

function heel(ctx: WorldContext, pet: Entity, owner: Entity): void {
  dropPetTarget(pet);
  pet.aiState = 'idle';
  pet.swingTimer = countDown(pet.swingTimer);
  followOwner(ctx, pet, owner);
}

function fight(ctx: WorldContext, pet: Entity, owner: Entity, target: Entity): void {
  pet.aggroTargetId = target.id;
  pet.inCombat = true;
  if (tryAutoPetSpecial(ctx, pet, target)) return;
  const { petRanged: bolt, petSpell, petRole } = pet.template ?? {};
  const spell = !bolt && petRole === 'ranged_dps' ? petSpell : undefined;
  const reach = (bolt ?? spell)?.range ?? PET_REACH;
  const inReach =
    distXZ(pet.pos, target.pos) <= reach &&
    hasLineOfSight(ctx, pet, target) &&
    (reach > PET_REACH || !isWalledOff(ctx.cfg.seed, pet.pos, target.pos));
  pet.aiState = inReach ? 'attack' : 'chase';
  if (inReach && spell) {
    updateMobSpell(ctx, pet, target, spell);
    return;
  }
  pet.swingTimer = countDown(pet.swingTimer);
  if (inReach) attack(ctx, pet, owner, target);
  else chaseTarget(ctx, pet, target);
}

function attack(ctx: WorldContext, pet: Entity, owner: Entity, target: Entity): void {
  const { petRanged: bolt, petCleave: cleave } = pet.template ?? {};
  if (!bolt) closeIn(ctx, pet, owner, target);
  pet.facing = facingToward(pet.pos, target.pos, pet.facing);
  if (pet.petAutoTaunt || pet.petManualTauntPending) tryPetTaunt(ctx, pet, target);
  if (bolt ? isSchoolBlocked(pet, bolt.school) : isDisarmed(pet)) return;
  if (bolt?.jet && pet.petAutoWaterJet && pet.petTauntTimer <= 0) {
    startWaterJet(ctx, pet, target, bolt.jet);
    return;
  }
  if (pet.swingTimer > 0) return;
  pet.swingTimer = petSwingInterval(pet, owner);
  if (bolt) firePetBolt(ctx, pet, target, bolt);
  else mobSwing(ctx, pet, target);
  if (!cleave || pet.dead || pet.petTauntTimer > 0) return;
  pet.petTauntTimer = cleave.cooldown;
  petCleaveStrike(ctx, pet, target, cleave);
}

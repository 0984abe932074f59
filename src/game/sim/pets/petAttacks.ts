// What pets do to their prey besides swinging at it: bolts, cleaves, the water jet, the chain and the taunt.
import { canPetTaunt } from '../../content/pets/petTraits';
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { armorMitigation } from '../../content/shared/formulas';
import { angleToward, distXZ, facingToward } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import type { MobTemplate } from '../../content/zones/mob';
import { applyAura, removeAuras } from '../auras/applyAura';
import { hasLostControl } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import { grantState } from '../auras/states';
import { spellHitChance } from '../combat/chances';
import { cue } from '../combat/cues';
import { dealDamage, reportAvoided } from '../combat/damage';
import { applyTaunt, enterCombat } from '../combat/engagement';
import { statConversionFactors } from '../combat/playerStats';
import { launchProjectile } from '../combat/projectiles';
import { hostilesInRadius } from '../combat/relations';
import { effectiveArmor, effectiveAttackPower } from '../combat/stats';
import { standAt, walkingHeight } from '../movement/ground';
import { hasLineOfSight } from '../movement/sight';
import { resolveMove } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { petDamageMult } from './petStats';
import { ownerOf } from './pets';
import { canPetAttack } from './petTargets';

export type PetBolt = NonNullable<MobTemplate['petRanged']>;
export type PetCleave = NonNullable<MobTemplate['petCleave']>;

export const PET_REACH = 4; // yards
export const PET_CRIT_CHANCE = 0.05;
const TAUNT_COOLDOWN = 10; // seconds
const JET = { id: 'water_jet', slowId: 'water_jet_slow', name: 'Water Jet', fx: 'bubbleBeam' };

/** One blow of its weapon, before any factor. */
export function rollPetBlow(ctx: WorldContext, pet: Entity): number {
  const { min, max, speed } = pet.weapon;
  const fromPower = (effectiveAttackPower(pet) / statConversionFactors.attackPowerPerDamageSecond) * speed;
  return ctx.rng.range(min, max) + fromPower;
}

export function afterArmor(amount: number, attacker: Entity, target: Entity): number {
  return Math.max(1, Math.round(amount * (1 - armorMitigation(effectiveArmor(target), attacker.level))));
}

export function isWithinShot(ctx: WorldContext, pet: Entity, target: Entity): boolean {
  return distXZ(pet.pos, target.pos) <= (pet.template?.petRanged?.range ?? 0) && hasLineOfSight(ctx, pet, target);
}

function landBolt(ctx: WorldContext, pet: Entity, target: Entity, { school, name, ability, spellVuln }: PetBolt): void {
  if (!ctx.rng.chance(spellHitChance(pet, target))) {
    reportAvoided(ctx, pet, target, 'resist', school, name);
    enterCombat(ctx, pet, target);
    return;
  }
  const crit = ctx.rng.chance(PET_CRIT_CHANCE);
  const amount = Math.max(1, Math.round(rollPetBlow(ctx, pet) * (crit ? 2 : 1) * petDamageMult(ctx, pet, school)));
  const marks = { crit, direct: true, attackAnimationStarted: true };
  const dealt = dealDamage(ctx, pet, target, amount, { school, ability: name, abilityId: ability, ...marks });
  const owner = ownerOf(ctx, pet);
  if (!spellVuln || !owner || target.dead || dealt <= 0) return;
  const weakness = { id: 'raise_bone_mage', name: 'Raise Bone Mage', kind: 'spellvuln', school } as const;
  grantState(ctx, owner, { ...weakness, duration: spellVuln.duration, value: spellVuln.amp }, target);
}

export function firePetBolt(ctx: WorldContext, pet: Entity, target: Entity, bolt: PetBolt): void {
  cue(ctx, pet, target, bolt.school, 'projectile', { ability: bolt.ability });
  launchProjectile(ctx, pet, target, () => landBolt(ctx, pet, target, bolt));
}

export function cleaveVictims(ctx: WorldContext, pet: Entity, target: Entity, { radius }: PetCleave): Entity[] {
  return hostilesInRadius(ctx, pet, target.pos, radius).filter(
    (unit) => unit !== target && hasLineOfSight(ctx, pet, unit),
  );
}

export function petCleaveStrike(ctx: WorldContext, pet: Entity, target: Entity, cleave: PetCleave): void {
  const victims = cleaveVictims(ctx, pet, target, cleave);
  if (victims.length === 0) return;
  const blow = rollPetBlow(ctx, pet) * petDamageMult(ctx, pet) * cleave.mult;
  for (const victim of victims) {
    dealDamage(ctx, pet, victim, afterArmor(blow, pet, victim), { school: 'physical', area: true });
  }
}

export function tryPetTaunt(ctx: WorldContext, pet: Entity, target: Entity): void {
  if (pet.petTauntTimer > 0 || !canPetTaunt(pet.templateId) || !applyTaunt(ctx, pet, target)) return;
  pet.petManualTauntPending = false;
  pet.petTauntTimer = TAUNT_COOLDOWN;
}

export function startWaterJet(ctx: WorldContext, pet: Entity, target: Entity, jet: NonNullable<PetBolt['jet']>): void {
  const { duration, interval } = jet;
  const perTick = Math.max(1, Math.round(jet.total / (duration / interval)));
  const ticking = { tickInterval: interval, tickTimer: interval };
  cue(ctx, pet, target, 'frost', JET.fx, { ability: JET.id, duration });
  applyAura(ctx, target, makeAura(pet, JET.id, JET.name, 'dot', duration, perTick, 'frost', ticking));
  applyAura(ctx, target, makeAura(pet, JET.slowId, JET.name, 'slow', duration, jet.slow, 'frost'));
  enterCombat(ctx, pet, target);
  pet.castingAbility = JET.id;
  pet.castRemaining = duration;
  pet.castTotal = duration;
  pet.castTargetId = target.id;
  pet.channeling = true;
  pet.petTauntTimer = jet.cooldown;
}

/** A jet that has run its time leaves its auras to end by themselves. */
export function stopWaterJet(ctx: WorldContext, pet: Entity, interrupted: boolean): void {
  const target = ctx.entities.get(pet.castTargetId ?? -1);
  if (interrupted && target) {
    removeAuras(ctx, target, ({ id, sourceId }) => sourceId === pet.id && (id === JET.id || id === JET.slowId));
    cue(ctx, pet, target, 'frost', JET.fx, { ability: JET.id, duration: 0 });
  }
  pet.castingAbility = null;
  pet.castRemaining = 0;
  pet.castTotal = 0;
  pet.castTargetId = null;
  pet.channeling = false;
}

/** True when the channel took the tick. */
export function updateWaterJetChannel(ctx: WorldContext, pet: Entity): boolean {
  if (pet.castingAbility !== JET.id) return false;
  const target = ctx.entities.get(pet.castTargetId ?? -1);
  if (!target || hasLostControl(pet) || !canPetAttack(ctx, pet, target) || !isWithinShot(ctx, pet, target)) {
    stopWaterJet(ctx, pet, true);
    return true;
  }
  pet.facing = facingToward(pet.pos, target.pos, pet.facing);
  pet.castRemaining -= TICK_SECONDS;
  if (pet.castRemaining <= TIMER_EPSILON) stopWaterJet(ctx, pet, false);
  return true;
}

function canBeChained({ kind, mobBoss, ccImmune, template }: Entity): boolean {
  return kind === 'mob' && !mobBoss && !ccImmune && !template?.ccImmune && !template?.dummy;
}

export function tryChainPull(ctx: WorldContext, pet: Entity, target: Entity): boolean {
  const chain = pet.template?.petChainPull;
  const distance = distXZ(pet.pos, target.pos);
  if (!chain || !canBeChained(target) || distance <= chain.triggerRange || distance > chain.maxRange) return false;
  if (!hasLineOfSight(ctx, pet, target)) return false;

  const heading = angleToward(pet.pos, target.pos);
  const wantedX = pet.pos.x + Math.sin(heading) * chain.pullRange;
  const wantedZ = pet.pos.z + Math.cos(heading) * chain.pullRange;
  const { x, z } = resolveMove(ctx, target.pos.x, target.pos.z, wantedX, wantedZ, MOVEMENT.bodyRadius, target);
  for (const fx of ['beam', 'tick']) cue(ctx, pet, target, 'shadow', fx, { ability: chain.ability });
  // Before it is moved: its leash is measured from where it stood.
  enterCombat(ctx, pet, target);
  Object.assign(target.prevPos, target.pos);
  standAt(target, x, walkingHeight(ctx.cfg.seed, x, z), z);
  ctx.rebucket(target);
  pet.facing = heading;
  pet.petSkillTimer = chain.cooldown;
  return true;
}

/** The chain, or one bolt out of turn. True when it fired. */
export function usePetSpecial(ctx: WorldContext, pet: Entity, target: Entity): boolean {
  if (pet.petSkillTimer > 0) return false;
  const bolt = pet.template?.petRanged;
  if (!bolt?.active) return tryChainPull(ctx, pet, target);
  if (!isWithinShot(ctx, pet, target)) return false;
  pet.facing = facingToward(pet.pos, target.pos, pet.facing);
  firePetBolt(ctx, pet, target, bolt);
  pet.petSkillTimer = bolt.active.cooldown;
  return true;
}

export function tryAutoPetSpecial(ctx: WorldContext, pet: Entity, target: Entity): boolean {
  return pet.petAutoSkill && usePetSpecial(ctx, pet, target);
}

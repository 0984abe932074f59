// What a pet has from its owner: his level, a share of his strength, his guise and his masteries.
import { combatPowerScaling } from '../../content/abilities/power';
import { isTameableFamily, petScaleAt } from '../../content/pets/petTraits';
import type { School } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { applyAura, removeAura } from '../auras/applyAura';
import { sumAuras } from '../auras/find';
import { modsOf } from '../casting/known';
import { kitOf } from '../classes/classHooks';
import { type DamageOptions, damageDoneMult, dealDamage } from '../combat/damage';
import { statConversionFactors } from '../combat/playerStats';
import { swingIntervalMult } from '../combat/swings';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import { createMob, mobHealth } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { livePetsOf, livingPetOf, ownerOf, petOf } from './pets';
import { PET_LEASH } from './petTargets';

/** What a hunter's beast takes from him. */
const OWNER_SHARE = { rangedPower: combatPowerScaling.beastShare, armor: 0.3, health: 0.3 };

/** Worked out from nothing each time, so that blessings and levels may come and go in any order. */
function fullHealth(pet: Entity): number {
  const bare = pet.template ? mobHealth(pet.template, pet.level) : pet.maxHp;
  const flat = bare + pet.petOwnerHpBonus + sumAuras(pet, 'buff_sta') * statConversionFactors.healthPerStamina;
  const percent = sumAuras(pet, 'buff_sta_pct') + sumAuras(pet, 'buff_allstats_pct');
  return Math.max(1, Math.round(flat * (1 + percent / 100)));
}

function setHealth(pet: Entity, health: number): void {
  pet.hp = pet.dead ? 0 : clamp(Math.round(health), 1, pet.maxHp);
}

/** An aura of stamina has come or gone: the pet keeps its share of health. */
export function applyNonPlayerHealthAura(pet: Entity): void {
  const share = pet.hp / pet.maxHp;
  pet.maxHp = fullHealth(pet);
  setHealth(pet, pet.maxHp * share);
}

export function syncBeastCompanionStats(pet: Entity, owner: Entity): void {
  const { template } = pet;
  if (owner.templateId !== 'hunter' || !template || !isTameableFamily(template.family)) return;
  pet.attackPower = Math.round(owner.rangedPower * OWNER_SHARE.rangedPower);
  pet.stats.armor =
    Math.round(template.armorPerLevel * (pet.level - 1)) + Math.round(owner.stats.armor * OWNER_SHARE.armor);
  const bonus = Math.round(owner.maxHp * OWNER_SHARE.health);
  if (bonus === pet.petOwnerHpBonus) return;
  const before = pet.maxHp;
  pet.petOwnerHpBonus = bonus;
  pet.maxHp = fullHealth(pet);
  setHealth(pet, pet.hp + Math.max(0, pet.maxHp - before));
}

export function syncPetLevel(ctx: WorldContext, owner: Entity): void {
  const pet = petOf(ctx, owner.id);
  if (!pet?.template || pet.level === owner.level) return;
  const share = pet.hp / pet.maxHp;
  const grown = createMob(-1, pet.template, owner.level, pet.pos);
  pet.level = grown.level;
  pet.weapon = grown.weapon;
  pet.stats.armor = grown.stats.armor;
  pet.scale = petScaleAt(pet.template, pet.level);
  syncBeastCompanionStats(pet, owner);
  pet.maxHp = fullHealth(pet);
  setHealth(pet, pet.maxHp * share);
}

function isGuise(aura: Aura): boolean {
  return aura.exclusiveGroup === 'aspect';
}

/** A hunter's beast wears the guise that he wears. */
export function syncPetAspect(ctx: WorldContext, pet: Entity, owner: Entity): void {
  const his = owner.auras.find(isGuise);
  const its = pet.auras.find(isGuise);
  if (its && !his) removeAura(ctx, pet, its);
  else if (his && (its?.id !== his.id || its.value !== his.value)) applyAura(ctx, pet, { ...his });
  else if (his && its) its.remaining = his.remaining;
}

export function petDamageMult(ctx: WorldContext, pet: Entity, school: School = 'physical'): number {
  const owner = ownerOf(ctx, pet);
  const own = damageDoneMult(pet, school);
  return owner ? own * (1 + modsOf(ctx, owner).global.petDmgPct) * (kitOf(owner).petDamageMult?.(owner) ?? 1) : own;
}

export function petSwingInterval(pet: Entity, owner: Entity): number {
  const haste = (1 + sumAuras(pet, 'pet_spellhaste')) * (kitOf(owner).petHaste?.(owner) ?? 1);
  return (pet.weapon.speed * swingIntervalMult(pet)) / haste;
}

/** Answers the part of an enemy's blow that is left for the owner. */
export function shareWoundWithPet(
  ctx: WorldContext,
  enemy: Entity | null,
  owner: Entity,
  amount: number,
  { school, ability }: DamageOptions,
): number {
  if (!enemy || owner.kind !== 'player' || owner.summonedIds.length === 0) return amount;
  const share = Math.round(amount * modsOf(ctx, owner).global.petDmgSharePct);
  const pet = share > 0 && (livingPetOf(ctx, owner.id) ?? livePetsOf(ctx, owner).at(0));
  if (!pet || distXZ(pet.pos, owner.pos) > PET_LEASH) return amount;
  dealDamage(ctx, enemy, pet, share, { school, ability, indirect: true, final: true });
  return amount - share;
}

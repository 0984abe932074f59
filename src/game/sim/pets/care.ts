// Looking after a pet: naming, feeding, healing and reviving it, asking how it is, and letting it go.
import { demonHeal } from '../../content/abilities/demonHeal';
import type { EffectOf } from '../../content/abilities/effect';
import { itemDefs } from '../../content/items/itemDefs';
import { canPetTaunt, cleanPetName } from '../../content/pets/petTraits';
import { type Id, isPetClass } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { own } from '../../content/shared/records';
import { applyAura } from '../auras/applyAura';
import { isStunned } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import { type Cast, createCast } from '../casting/cast';
import { costRefusal } from '../casting/cost';
import { plantHot } from '../casting/effects/healing';
import { playerMods } from '../casting/known';
import { castingMessages } from '../casting/messages';
import { casterRefusal } from '../casting/refusals';
import { isSecondTap, noteUse } from '../casting/secondTap';
import { beginCast } from '../casting/startCast';
import { admitName } from '../chat/speech';
import { holdsItemAt, takeCopy } from '../items/bags';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { Entity } from '../world/entity';
import { keyedMessages } from '../world/keyedMessages';
import { LOG_GREEN, LOG_GREY, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { petMessages, SUMMON_COLOR } from './messages';
import { noPetText } from './orders';
import { livingPetOf, petOf } from './pets';
import { raiseFallenPet, removePersistentPet } from './summoning';

const FED = 'feed_pet';
const MEAL_SECONDS = 10;

const { error: errors, log: lines, petGrowl } = keyedMessages;

export function renamePet(ctx: WorldContext, pid: Id, typed: string): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  if (!isPetClass(player.meta.cls)) return refuse(ctx, pid, errors.petClassesRename);
  const pet = petOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(player.e));
  const name = cleanPetName(typed);
  if (!name) return refuse(ctx, pid, errors.petNameInvalid);
  if (!admitName(ctx, pid, name)) return false;
  pet.name = name;
  logLine(ctx, pid, LOG_GREEN, lines.petRenamed, { petName: name });
  return true;
}

export function feedPet(ctx: WorldContext, pid: Id, itemId: string, slotIndex?: number): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  const { e: hunter, meta: record } = player;
  if (record.cls !== 'hunter') return refuse(ctx, pid, errors.huntersFeedPets);
  if (hunter.dead) return refuse(ctx, pid, errors.youAreDead);
  const pet = livingPetOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(hunter, errors.noLivingPet));
  const food = own(itemDefs, itemId);
  if (food?.kind !== 'food' || !food.foodHp) return refuse(ctx, pid, errors.petFoodOnly);
  if (!holdsItemAt(record, itemId, slotIndex)) return refuse(ctx, pid, errors.noItem);
  if (pet.hp >= pet.maxHp) return refuse(ctx, pid, errors.petFullHealth);
  if (isSecondTap(ctx, pid, FED)) return true;

  noteUse(ctx, pid, FED);
  takeCopy(record, itemId, slotIndex);
  onInventoryChangedForQuests(ctx, record);
  const bite = Math.max(1, Math.ceil(food.foodHp / MEAL_SECONDS));
  const eachSecond = { tickInterval: 1, tickTimer: 1 };
  applyAura(ctx, pet, makeAura(hunter, FED, keyedMessages.aura.fed, 'hot', MEAL_SECONDS, bite, 'nature', eachSecond));
  logLine(ctx, pid, LOG_GREEN, lines.feedPet, { unit: pet.name });
  return true;
}

/** A channel like any other, so that steps and blows end it in the same way. */
export function channelDemonHeal(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  const { e: caster, meta: record } = player;
  if (record.cls !== 'warlock') return refuse(ctx, pid, errors.warlocksDemonHeal);
  if (caster.dead) return refuse(ctx, pid, errors.youAreDead);
  if (isStunned(caster)) return refuse(ctx, pid, errors.youAreStunned);
  if (caster.castingAbility) return refuse(ctx, pid, castingMessages.busy);
  const demon = livingPetOf(ctx, pid);
  if (!demon) return refuse(ctx, pid, noPetText(caster, errors.noLivingDemon));
  if (demon.hp >= demon.maxHp) return refuse(ctx, pid, errors.demonFullHealth);
  const known = demonHeal(caster.level);
  const refusal = costRefusal(caster, known) ?? casterRefusal(ctx, caster, record, known);
  if (refusal) return refuse(ctx, pid, refusal);

  logLine(ctx, pid, SUMMON_COLOR, lines.demonHealChannel, { unit: demon.name });
  beginCast(
    ctx,
    record,
    createCast({ caster, mods: playerMods(record), known, target: demon, hostile: false, aim: null }),
    0,
  );
  return true;
}

export function revivePet(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  if (!isPetClass(player.meta.cls)) return refuse(ctx, pid, errors.petClassesRevive);
  const pet = petOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(player.e));
  if (!pet.dead) return refuse(ctx, pid, errors.petAlreadyAlive);
  raiseFallenPet(ctx, player.e, pet);
  return true;
}

/** Patch Up mends a living pet and raises a dead one. */
export function patchUpPet(ctx: WorldContext, cast: Cast, mending: EffectOf<'hot'>): void {
  const pet = livingPetOf(ctx, cast.caster.id);
  if (pet) plantHot(ctx, cast, pet, mending);
  else revivePet(ctx, cast.caster.id);
}

export function abandonPet(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.resolve(pid);
  if (!player) return false;
  if (player.meta.cls !== 'hunter') return refuse(ctx, pid, errors.huntersAbandonPets);
  const pet = petOf(ctx, pid);
  if (!pet) return refuse(ctx, pid, noPetText(player.e));
  removePersistentPet(ctx, pet);
  logLine(ctx, pid, LOG_GREY, lines.abandonPet, { unit: pet.name });
  return true;
}

export function petStatusText(ctx: WorldContext, owner: Entity): string {
  const pet = petOf(ctx, owner.id);
  if (!pet) return petMessages.noPetToAsk;
  const { name: unit, level, mobFamily: family, hp: health, maxHp: maxHealth } = pet;
  return fillPlaceholders(pet.dead ? petMessages.statusDead : petMessages.status, {
    unit,
    level,
    family,
    health,
    maxHealth,
  });
}

export function growlStatusText(ctx: WorldContext, owner: Entity): string {
  const pet = livingPetOf(ctx, owner.id);
  if (!pet) return petMessages.noPetToAsk;
  if (!canPetTaunt(pet.templateId)) return errors.petCannotTaunt;
  const autoState = pet.petAutoTaunt ? petGrowl.autoOn : petGrowl.autoOff;
  const seconds = Math.ceil(pet.petTauntTimer);
  return fillPlaceholders(seconds > 0 ? petGrowl.cooldown : petGrowl.ready, { autoState, seconds });
}

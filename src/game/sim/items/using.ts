import { MEAL_SECONDS, MEAL_STEPS, POTION_COOLDOWN } from '../../content/items/consumables';
import type { ItemDef, ItemKind } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { gatherToolOf } from '../../content/items/materials';
import type { Id } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { isStunned } from '../auras/control';
import { stopCast } from '../casting/advanceCast';
import { isSecondTap, noteUse } from '../casting/secondTap';
import { healingTakenMult } from '../combat/healing';
import { isSwimming } from '../movement/swimming';
import { fishCommand } from '../professions/fishing';
import { findToolNode } from '../professions/gathering';
import { professionMessages } from '../professions/messages';
import type { PotionWorth } from '../profile/profileRules';
import { vcupMessages } from '../pvp/messages';
import { isUnderCupTruce } from '../pvp/vcup/match';
import { throwFirebottle } from '../quests/huts';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { forceDismount, summonMount } from '../riding/mounts';
import { openSkinSelect, unlockMechChromaFromItem } from '../world/choices/skinCaches';
import type { Entity } from '../world/entity';
import { LOG_GREY, livingPlayer, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { equipBagInSlot } from './bagSlots';
import { holdsItemAt, takeCopy } from './bags';
import { equipInventoryItem } from './equipment';
import { itemMessages } from './messages';

/** Answers whether the item was used up. */
type Consume = (ctx: WorldContext, unit: Entity, item: ItemDef) => boolean;
const consumers: Partial<Record<ItemKind, Consume>> = {
  food: sitDownToMeal,
  drink: sitDownToMeal,
  potion: quaffPotion,
  elixir: quaffElixir,
};

export function useItem(ctx: WorldContext, pid: Id, itemId: string, slotIndex?: number): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  if (isUnderCupTruce(ctx, who.e)) return refuse(ctx, pid, vcupMessages.notOnThePitch);
  const item = itemDefs[itemId];
  if (!item || !holdsItemAt(who.meta, itemId, slotIndex)) return refuse(ctx, pid, itemMessages.notHeld);
  if (item.slot) return equipInventoryItem(ctx, pid, itemId, undefined, slotIndex);
  if (item.kind === 'bag') return equipBagInSlot(ctx, pid, itemId, undefined, slotIndex);
  if (item.mount) return summonMount(ctx, pid, item.mount);
  if (item.use?.type === 'throw') return throwFirebottle(ctx, who.e, who.meta);
  if (item.use?.type === 'skinSelect') return openSkinSelect(ctx, who.meta, item.use.catalog, itemId);
  if (item.use?.type === 'mechChroma') return unlockMechChromaFromItem(ctx, who.meta, itemId, item.use.chromaId);
  const tool = gatherToolOf(item);
  if (tool?.professionId === 'fishing') return fishCommand(ctx, who.e, who.meta);
  if (tool) return findToolNode(ctx, pid, tool.professionId);
  if (item.use?.type === 'toolEffect') return refuse(ctx, pid, professionMessages.slotTheCharm);
  const consume = consumers[item.kind];
  if (!consume) return refuse(ctx, pid, itemMessages.cannotUse);
  if (isStunned(who.e)) return refuse(ctx, pid, itemMessages.incapacitated);
  // A potion makes him wait by itself, and says so.
  if (item.kind !== 'potion' && isSecondTap(ctx, pid, itemId)) return true;
  if (!consume(ctx, who.e, item)) return false;

  noteUse(ctx, pid, itemId);
  takeCopy(who.meta, itemId, slotIndex);
  onInventoryChangedForQuests(ctx, who.meta);
  return true;
}

/** Getting up ends a meal. */
export function standUp(unit: Entity): void {
  unit.sitting = false;
  unit.eating = null;
  unit.drinking = null;
}

/** Neither a meal nor a potion is wasted on who lacks nothing. */
function whyNeedless(unit: Entity, heals: boolean, restores: boolean): string | null {
  if (heals && unit.hp >= unit.maxHp) return itemMessages.fullHealth;
  if (restores && unit.resourceType !== 'mana') return itemMessages.noMana;
  return restores && unit.resource >= unit.maxResource ? itemMessages.fullMana : null;
}

function sitDownToMeal(ctx: WorldContext, unit: Entity, item: ItemDef): boolean {
  const isFood = item.kind === 'food';
  if (unit.inCombat) return refuse(ctx, unit.id, itemMessages.mealInCombat);
  if (isSwimming(ctx.cfg.seed, unit)) return refuse(ctx, unit.id, itemMessages.mealWhileSwimming);
  const needless = whyNeedless(unit, isFood, !isFood);
  if (needless) return refuse(ctx, unit.id, needless);

  if (unit.castingAbility) stopCast(ctx, unit);
  forceDismount(unit);
  unit.sitting = true;
  unit[isFood ? 'eating' : 'drinking'] = {
    itemId: item.id,
    kind: isFood ? 'food' : 'drink',
    hpPer2s: Math.round((item.foodHp ?? 0) / MEAL_STEPS),
    manaPer2s: Math.round((item.drinkMana ?? 0) / MEAL_STEPS),
    remaining: MEAL_SECONDS,
    ticksElapsed: 0,
  };
  logLine(ctx, unit.id, LOG_GREY, isFood ? itemMessages.sitToEat : itemMessages.sitToDrink);
  return true;
}

function quaffPotion(ctx: WorldContext, unit: Entity, item: ItemDef): boolean {
  const worth: PotionWorth = ctx.rules.potion(ctx, unit, item) ?? {
    health: (item.potionHp ?? 0) + unit.maxHp * (item.potionHpPctMax ?? 0),
    mana: item.potionMana ?? 0,
  };
  const { health, mana, evenWhenFull = false, refusal, cooldown } = worth;
  if (refusal) return refuse(ctx, unit.id, refusal);
  const isWaiting = cooldown ? unit.cooldowns.has(cooldown.id) : ctx.time < unit.potionCooldownUntil;
  if (isWaiting) return refuse(ctx, unit.id, itemMessages.potionNotReady);
  const needless = whyNeedless(unit, health > 0 && !evenWhenFull, mana > 0);
  if (needless) return refuse(ctx, unit.id, needless);

  const healed = Math.min(Math.round(health * healingTakenMult(unit)), unit.maxHp - unit.hp);
  unit.hp += healed;
  unit.resource = Math.min(unit.maxResource, unit.resource + mana);
  if (cooldown) unit.cooldowns.set(cooldown.id, cooldown.seconds);
  else {
    unit.potionCooldownUntil = ctx.time + POTION_COOLDOWN;
    unit.potionCdRemaining = POTION_COOLDOWN;
  }
  ctx.emit({ type: 'heal', targetId: unit.id, amount: healed, source: 'potion', sfxTick: true });
  ctx.rules.onPotion(ctx, unit, item);
  logLine(ctx, unit.id, LOG_GREY, itemMessages.quaffed, { item: item.name });
  return true;
}

function quaffElixir(ctx: WorldContext, unit: Entity, { elixir, name }: ItemDef): boolean {
  if (!elixir) return refuse(ctx, unit.id, itemMessages.cannotUse);
  const { kind, value, duration } = elixir;
  // One id for each kind: a second elixir replaces the first instead of adding to it.
  const aura = { id: `elixir_${kind}`, name: elixir.aura, kind, value, duration, remaining: duration };
  if (!applyAura(ctx, unit, { ...aura, sourceId: unit.id, school: 'nature' }))
    return refuse(ctx, unit.id, itemMessages.incapacitated);
  logLine(ctx, unit.id, LOG_GREY, itemMessages.quaffed, { item: name });
  return true;
}

// Potions restore a share of what their drinker has, and drink themselves when he runs low.
import { POTION_TIMERS } from '../../content/items/consumables';
import type { ItemDef } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { own } from '../../content/shared/records';
import { isStunned } from '../auras/control';
import { useItem } from '../items/using';
import type { PotionWorth } from '../profile/profileRules';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { completeKal7TutorialStep, kal7CurrentLesson } from './campaign/lessons';
import { kal7Messages } from './progress/messages';

export interface Kal7PotionProfile {
  readonly requiredLevel: number;
  readonly restoreBps: number;
}

export const KAL7_POTION_COOLDOWN = 10; // seconds, for each kind

const profile = (requiredLevel: number, restoreBps: number): Kal7PotionProfile => ({ requiredLevel, restoreBps });

export const kal7PotionProfiles: Readonly<Record<string, Kal7PotionProfile>> = {
  minor_healing_potion: profile(1, 2500),
  minor_mana_potion: profile(1, 2500),
  lesser_healing_potion: profile(30, 3000),
  lesser_mana_potion: profile(30, 3000),
  healing_potion: profile(70, 3500),
  mana_potion: profile(70, 3500),
};

/** In copper; undefined for what this game has no price of its own for. */
export function kal7ItemPrice(itemId: string): number | undefined {
  return own(kal7PotionProfiles, itemId) && itemDefs[itemId]?.buyValue;
}

export const KAL7_POTION_DEFAULTS = { health: 50, mana: 30 }; // percent

/** Written into `out`, so that the HUD can ask in every frame. */
export function pickAutoPotions(
  entries: readonly ({ itemId: string } | null | undefined)[],
  lookup: (itemId: string) => ItemDef | undefined,
  out: (string | null)[],
  playerLevel = Number.MAX_SAFE_INTEGER,
): (string | null)[] {
  let health: string | null = null;
  let mana: string | null = null;
  let bestHealth = 0;
  let bestMana = 0;
  for (const entry of entries) {
    const item = entry ? lookup(entry.itemId) : undefined;
    if (!entry || item?.kind !== 'potion') continue;
    const known = kal7PotionProfiles[entry.itemId];
    if (known && playerLevel < known.requiredLevel) continue;
    const heals = item.potionHp ? (known?.restoreBps ?? item.potionHp) : 0;
    const restores = item.potionMana ? (known?.restoreBps ?? item.potionMana) : 0;
    if (heals > bestHealth) {
      bestHealth = heals;
      health = entry.itemId;
    }
    if (restores > bestMana) {
      bestMana = restores;
      mana = entry.itemId;
    }
  }
  out.length = 2;
  out[0] = health;
  out[1] = mana === health ? null : mana;
  return out;
}

/** What heals and what gives mana are waited for apart; the HUD finds both among his cooldowns. */
const cooldownFor = (restores: 'health' | 'mana') => ({ id: POTION_TIMERS[restores], seconds: KAL7_POTION_COOLDOWN });
const cooldowns = { health: cooldownFor('health'), mana: cooldownFor('mana') };

export function kal7PotionWorth(ctx: WorldContext, unit: Entity, item: ItemDef): PotionWorth {
  const { potionHp = 0, potionHpPctMax = 0, potionMana = 0 } = item;
  const known = own(kal7PotionProfiles, item.id);
  const share = (known?.restoreBps ?? 0) / 10000;
  const isTooYoung = known !== undefined && unit.level < known.requiredLevel;
  return {
    health: known && potionHp ? unit.maxHp * share : potionHp + unit.maxHp * potionHpPctMax,
    mana: known && potionMana ? Math.floor(unit.maxResource * share) : potionMana,
    evenWhenFull: isLearningToDrink(ctx.players.get(unit.id)),
    refusal: isTooYoung ? kal7Messages.tooYoungToDrink.replace('{n}', String(known.requiredLevel)) : undefined,
    cooldown: potionMana && !potionHp ? cooldowns.mana : cooldowns.health,
  };
}

const isLearningToDrink = (record: PlayerRecord | undefined): boolean =>
  record !== undefined && kal7CurrentLesson(record, 'use-health-potion') !== undefined;

export function noteKal7Potion(ctx: WorldContext, unit: Entity, item: ItemDef): void {
  const record = ctx.players.get(unit.id);
  if (record && item.potionHp) completeKal7TutorialStep(record, 'use-health-potion');
}

const picked: (string | null)[] = [];

export function drinkWhenLow(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  const { health, mana } = record.kal7AutoPotion ?? KAL7_POTION_DEFAULTS;
  const hurt = unit.hp * 100 <= unit.maxHp * health && !unit.cooldowns.has(POTION_TIMERS.health);
  const spent = unit.resource * 100 <= unit.maxResource * mana && !unit.cooldowns.has(POTION_TIMERS.mana);
  // Stunned he would be refused, and told so in every tick.
  if ((!hurt && !spent) || unit.dead || isStunned(unit)) return;
  const [healing, restoring] = pickAutoPotions(record.inventory, (id) => itemDefs[id], picked, unit.level);
  if (hurt && healing) useItem(ctx, unit.id, healing);
  if (spent && restoring) useItem(ctx, unit.id, restoring);
}

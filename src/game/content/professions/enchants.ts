/*
 * Builds the table of enchantments from slots, stats and tiers, and puts one on an item in place
 * of another. An enchantment's bonus is added into the same rolled stats that a masterwork uses,
 * so taking it off means subtracting exactly what the table says it gave. That is why
 * replaceRefusal should be asked before replaceEnchantment: it turns down an item whose present
 * enchantment can't be looked up.
 */
import { cloneItemInstance, type ItemInstance, type ItemStats, type PrimaryStat, type Stats } from '../items/item';
import { type RecipeReagent, reagentsOf } from './recipe';

export type EnchantSlot = 'mainhand' | 'gloves' | 'ring' | 'chest' | 'legs' | 'feet';

/**
 * Each tier is also an index into byTier in enchantsFor, so a new tier needs a reagent list there
 * too.
 */
export const ENCHANT_TIERS = [0, 1, 2] as const;
export type EnchantTier = (typeof ENCHANT_TIERS)[number];

export interface EnchantDef {
  id: string;
  itemSlot: EnchantSlot;
  stat: PrimaryStat;
  /** Of its reagents, and of what it teaches. */
  tier: EnchantTier;
  statBonus: ItemStats;
  reagents: readonly RecipeReagent[];
}

const OFFENCE = ['str', 'agi', 'int'] as const;
const ENDURANCE = ['sta', 'spi'] as const;

/** Also the order in which the slots are listed. */
const SLOTS: Record<EnchantSlot, { stats: readonly PrimaryStat[]; weight: number; resonant: string }> = {
  mainhand: { stats: OFFENCE, weight: 2, resonant: 'resonant_steel' },
  gloves: { stats: OFFENCE, weight: 1, resonant: 'resonant_hide' },
  ring: { stats: OFFENCE, weight: 1, resonant: 'resonant_links' },
  chest: { stats: ENDURANCE, weight: 2, resonant: 'resonant_thread' },
  legs: { stats: ENDURANCE, weight: 1, resonant: 'resonant_links' },
  feet: { stats: ENDURANCE, weight: 1, resonant: 'resonant_hide' },
};

function enchantsFor(itemSlot: EnchantSlot, stat: PrimaryStat): EnchantDef[] {
  const { weight, resonant } = SLOTS[itemSlot];
  // Only the highest tier uses a resonant material, so this choice changes nothing in the two
  // below it.
  const forStaff = itemSlot === 'mainhand' && stat === 'int';
  const byTier: Record<string, number>[] = [
    { arcane_dust: 3 },
    { arcane_essence: 2, arcane_dust: 3 },
    { arcane_shard: 1, arcane_essence: 2, [forStaff ? 'resonant_timber' : resonant]: 1 },
  ];
  // The bonus is tier plus one, times the slot's weight: from 2 to 6 on a main hand, from 1 to 3
  // on gloves.
  return ENCHANT_TIERS.map((tier) => ({
    id: `enchant_${itemSlot}_${stat}_${tier}`,
    itemSlot,
    stat,
    tier,
    statBonus: { [stat]: (tier + 1) * weight },
    reagents: reagentsOf(byTier[tier]),
  }));
}

/**
 * Three slots with three stats and three with two make 15 pairs, and three tiers of each make 45
 * enchantments, listed by slot, then stat, then tier.
 */
export const enchantDefs: ReadonlyMap<string, EnchantDef> = new Map(
  (Object.keys(SLOTS) as EnchantSlot[])
    .flatMap((slot) => SLOTS[slot].stats.flatMap((stat) => enchantsFor(slot, stat)))
    .map((enchant) => [enchant.id, enchant]),
);

export function isEnchantReagent(itemId: string): boolean {
  return [...enchantDefs.values()].some(({ reagents }) => reagents.some((reagent) => reagent.itemId === itemId));
}

/** An enchantment that the table no longer has can't be taken off: nobody knows what it added. */
export function replaceRefusal(current: string, enchantId: string): 'same_enchant' | 'already_enchanted' | null {
  if (current === enchantId) return 'same_enchant';
  return enchantDefs.has(current) ? null : 'already_enchanted';
}

/** A copy of the instance with this enchantment in place of the one it had, if any. A masterwork's stats stay. */
export function replaceEnchantment(instance: ItemInstance | undefined, enchant: EnchantDef): ItemInstance {
  const copy = cloneItemInstance(instance ?? {});
  const stats: Partial<Stats> = copy.rolled?.stats ?? {};
  // An unknown id finds nothing here, so its bonus would stay in the stats beneath the new one.
  const old = enchantDefs.get(copy.enchant ?? '');
  for (const [stat, bonus] of Object.entries(old?.statBonus ?? {}) as [keyof Stats, number][]) {
    // With 10 str, 4 of it from a main hand enchantment of tier 1, 6 is left; tier 2 then adds 6
    // and makes 12. A stat that comes down to 0 is deleted, so no empty entry stays behind.
    const left = (stats[stat] ?? 0) - bonus;
    if (left > 0) stats[stat] = left;
    else delete stats[stat];
  }
  for (const [stat, bonus] of Object.entries(enchant.statBonus) as [keyof Stats, number][])
    stats[stat] = (stats[stat] ?? 0) + bonus;
  return { ...copy, rolled: { ...copy.rolled, stats }, enchant: enchant.id };
}

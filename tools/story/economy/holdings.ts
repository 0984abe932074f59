// What there is in the world: every coin, and every copy of a thing, told apart by all that makes it what it is.
import type { InventoryEntry, ItemInstance } from '../../../src/game/content/items/item';
import type { GuildBankState } from '../../../src/game/sim/economy/keeper';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';

/** A character as he stands in the world or lies in a store: both have these fields. */
export interface Keeping {
  copper: number;
  inventory: InventoryEntry[];
  bags: (string | null)[];
  bank: { inventory: InventoryEntry[] };
  equipment: Record<string, string | undefined>;
  equipmentInstance: Record<string, ItemInstance | undefined>;
  equipmentRecipe: Record<string, string | undefined>;
}

const sorted = (_: string, value: unknown): unknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
    : value;

/** Trading binds what binds on trade, and leaves it the same piece. */
function nameOf({ itemId, instance, craftedRecipeId }: Omit<InventoryEntry, 'count'>): string {
  const { boundTo, ...marks } = instance ?? {};
  const told = instance?.bindOnTrade ? marks : instance;
  return instance || craftedRecipeId ? JSON.stringify([itemId, told, craftedRecipeId], sorted) : itemId;
}

export class Holdings {
  copper = 0;
  readonly copies = new Map<string, number>();
  /** Counts and purses that no rule may bring about. */
  readonly faults: string[] = [];

  pay(copper: number, purse = 'a purse'): this {
    if (!Number.isSafeInteger(copper)) this.faults.push(`${purse} holds ${copper}`);
    this.copper += copper;
    return this;
  }

  add(stacks: readonly InventoryEntry[], sign: 1 | -1 = 1): this {
    for (const stack of stacks) {
      const name = nameOf(stack);
      if (!Number.isSafeInteger(stack.count) || stack.count < 1) this.faults.push(`${stack.count} of ${name}`);
      const count = (this.copies.get(name) ?? 0) + sign * stack.count;
      if (count === 0) this.copies.delete(name);
      else this.copies.set(name, count);
    }
    return this;
  }

  addKeeping({ copper, inventory, bags, bank, equipment, equipmentInstance, equipmentRecipe }: Keeping): this {
    if (copper < 0) this.faults.push(`a purse holds ${copper}`);
    this.pay(copper).add(inventory).add(bank.inventory);
    for (const itemId of bags) if (itemId) this.add([{ itemId, count: 1 }]);
    for (const [slot, itemId] of Object.entries(equipment)) {
      if (!itemId) continue;
      const [instance, craftedRecipeId] = [equipmentInstance[slot], equipmentRecipe[slot]];
      this.add([{ itemId, count: 1, ...(instance && { instance }), ...(craftedRecipeId && { craftedRecipeId }) }]);
    }
    return this;
  }

  addCounters({ postOffice, market }: WorldContext, guildBanks: Iterable<GuildBankState>): this {
    for (const { copper, items } of postOffice.mail) this.pay(copper, 'a letter').add(items);
    for (const listing of market.marketListings) if (!listing.house) this.add([listing]);
    for (const { copper, items } of market.marketCollections.values()) this.pay(copper, 'a collection').add(items);
    for (const { treasury, inventory } of guildBanks) this.pay(treasury, 'a treasury').add(inventory);
    return this;
  }

  /** By how much it differs, in words; empty when it doesn't. */
  differenceFrom(other: Holdings): string {
    const names = new Set([...this.copies.keys(), ...other.copies.keys()]);
    const lines = [...names].flatMap((name) => {
      const change = (this.copies.get(name) ?? 0) - (other.copies.get(name) ?? 0);
      return change === 0 ? [] : `${change} of ${name}`;
    });
    if (this.copper !== other.copper) lines.push(`${this.copper - other.copper} copper`);
    return lines.join(', ');
  }
}

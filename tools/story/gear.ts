// What a thing is worth to a character: whether he wears it, keeps it or would rather have the room.
import { type ItemDef, isTwoHander, isWearable, type PrimaryStat, weaponDps } from '../../src/game/content/items/item';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { equipRefusal, handSlotToClear, wornItem } from '../../src/game/content/items/wearing';
import { EQUIP_SLOTS, type EquipSlot } from '../../src/game/content/shared/constants';
import { questDefs } from '../../src/game/content/zones/allQuests';
import { itemsCountingFor } from '../../src/game/sim/quests/objectives';
import { type Adventurer, least } from './adventurer';

/** Points for one of each. */
type Taste = Record<PrimaryStat | 'armor' | 'dps', number>;
const tastes = {
  strong: { str: 2, agi: 1, sta: 1.5, int: 0.2, spi: 0.1, armor: 0.06, dps: 7 },
  nimble: { str: 0.8, agi: 2, sta: 1.5, int: 0, spi: 0.1, armor: 0.06, dps: 6 },
  learned: { str: 0, agi: 0.1, sta: 1.5, int: 2, spi: 1, armor: 0.04, dps: 0.5 },
} satisfies Record<string, Taste>;
const OFF_HAND_SHARE = 0.5;

function tasteOf({ cls, spec, fighter }: Adventurer): Taste {
  if (cls === 'rogue' || cls === 'hunter' || spec === 'feral') return tastes.nimble;
  const swings = cls === 'warrior' || spec === 'enhancement' || (cls === 'paladin' && fighter.role !== 'healer');
  return swings ? tastes.strong : tastes.learned;
}

function worth(hero: Adventurer, item: ItemDef | undefined, slot: EquipSlot | null): number {
  if (!item) return 0;
  const taste = tasteOf(hero);
  const stats = Object.entries(item.stats ?? {}).map(([stat, amount]) => taste[stat as keyof Taste] * amount);
  const blows = item.weapon ? weaponDps(item.weapon) * taste.dps * (slot === 'offhand' ? OFF_HAND_SHARE : 1) : 0;
  return stats.reduce((sum, points) => sum + points, blows);
}

/** Where it would do him most good, and how much more than what it would replace. */
export function upgradeBy(
  hero: Adventurer,
  item: ItemDef,
  level = hero.me.level,
): { slot: EquipSlot; gain: number } | undefined {
  const { cls, world } = hero;
  const { equipment, talentSpec: spec } = world;
  if (!isWearable(item) || (hero.fighter.role === 'tank' && isTwoHander(item))) return undefined;
  const options = EQUIP_SLOTS.filter((slot) => !equipRefusal({ cls, spec, level, equipment }, item, slot)).map(
    (slot) => {
      const cleared = handSlotToClear(item, slot, equipment, cls, spec);
      const lost = [slot, cleared].map((each) => worth(hero, each ? wornItem(equipment, each) : undefined, each));
      return { slot, gain: worth(hero, item, slot) - lost[0] - lost[1] };
    },
  );
  return least(
    options.filter(({ gain }) => gain > 0),
    ({ gain }) => -gain,
  );
}

/** Puts on one thing that is better than what he wears. False when he carries none. */
export function wearTheBest(hero: Adventurer): boolean {
  const { world } = hero;
  return world.inventory.some(({ itemId }) => {
    if (itemDefs[itemId].kind === 'bag') return world.bags.includes(null) && world.equipBag(itemId);
    const upgrade = upgradeBy(hero, itemDefs[itemId]);
    return upgrade && world.equipItemToSlot(itemId, upgrade.slot);
  });
}

/** Gear that he will soon grow into is kept. */
const LEVELS_AHEAD = 2;

export function isSpare(hero: Adventurer, item: ItemDef): boolean {
  const { world, me } = hero;
  if (isWearable(item)) return !upgradeBy(hero, item, me.level + LEVELS_AHEAD);
  if (item.kind === 'drink' || item.potionMana) return me.resourceType !== 'mana';
  if (item.kind === 'bag') return !world.bags.includes(null);
  const asked = [...world.questLog.keys()].flatMap((id) => questDefs[id].objectives.flatMap(itemsCountingFor));
  return (item.kind === 'junk' || item.kind === 'elixir') && !asked.includes(item.id);
}

/** With full bags he throws away what would fetch least. False when he can't part with anything. */
export function makeRoom(hero: Adventurer): boolean {
  const { world } = hero;
  if (world.inventory.length < world.bagCapacity) return true;
  const spare = world.inventory.filter(({ itemId }) => !itemDefs[itemId].noDiscard && isSpare(hero, itemDefs[itemId]));
  const cheapest = least(spare, ({ itemId, count }) => itemDefs[itemId].sellValue * count);
  return !!cheapest && world.discardItem(cheapest.itemId, cheapest.count);
}

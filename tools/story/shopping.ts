// A round of the nearest town's merchants: selling what is spare, and buying what fits his level and his purse.
import { zoneAt } from '../../src/game/content/activeWorld';
import type { ItemDef } from '../../src/game/content/items/item';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { gatherToolOf } from '../../src/game/content/items/materials';
import { isJunkStack, vendorPrice } from '../../src/game/content/items/trade';
import { distXZ } from '../../src/game/content/shared/geometry';
import { npcDefs } from '../../src/game/content/zones/allZones';
import { type Adventurer, least } from './adventurer';
import { visit } from './errands';
import { isSpare, makeRoom, upgradeBy, wearTheBest } from './gear';

interface Offer {
  npcId: string;
  item: ItemDef;
  price: number;
}

type Gift = 'potionHp' | 'potionMana' | 'foodHp' | 'drinkMana';
/** How many he likes to carry, and the share of his purse that he gives for them at one visit. */
const SUPPLIES: { gift: Gift; stock: number; budget: number }[] = [
  { gift: 'potionHp', stock: 5, budget: 0.6 },
  { gift: 'potionMana', stock: 3, budget: 0.15 },
  { gift: 'drinkMana', stock: 10, budget: 0.25 },
  { gift: 'foodHp', stock: 10, budget: 0.2 },
];
/** Points of `upgradeBy`. For less he doesn't open his purse. */
const NOTICEABLE_GAIN = 1;
const ENOUGH_ROOM = 24; // cells

function offersInTown({ me }: Adventurer): Offer[] {
  const { hub } = zoneAt(me.pos.x, me.pos.z);
  const merchants = Object.values(npcDefs).filter(({ pos, dynamic }) => !dynamic && distXZ(pos, hub) < hub.radius);
  return merchants
    .flatMap(({ id, vendorItems = [] }) =>
      vendorItems.map((itemId) => ({ npcId: id, item: itemDefs[itemId], price: vendorPrice(itemDefs[itemId]).copper })),
    )
    .filter(({ price }) => price > 0);
}

function buy(hero: Adventurer, { npcId, item }: Offer, count = 1): boolean {
  const merchant = visit(hero, npcId);
  return makeRoom(hero) && hero.world.buyItem(merchant.id, item.id, { count });
}

export function restock(hero: Adventurer): void {
  const offers = offersInTown(hero);
  const grocer = offers.find(({ item }) => item.kind === 'food');
  // Most far zones have none: there he lives on what he has brought.
  if (!grocer) return;
  visit(hero, grocer.npcId);
  sellSpares(hero);
  const [potions, ...others] = SUPPLIES;
  buySupply(hero, offers, potions);
  while (buyGear(hero, offers)) wearTheBest(hero);
  for (const supply of others) buySupply(hero, offers, supply);
}

function sellSpares(hero: Adventurer): void {
  const { world } = hero;
  while (wearTheBest(hero));
  if (world.inventory.some(isJunkStack)) world.sellAllJunk();
  for (const { itemId, count } of [...world.inventory]) {
    const item = itemDefs[itemId];
    if (!item.noVendorSell && (isSpare(hero, item) || isOutgrown(hero, item))) world.sellItem(itemId, count);
  }
}

/** A meal or a draught that would hardly be felt, when he carries a better one. */
function isOutgrown({ world }: Adventurer, item: ItemDef): boolean {
  const outdoes = (other: ItemDef) => SUPPLIES.some(({ gift }) => !!item[gift] && (other[gift] ?? 0) > 2 * item[gift]);
  return world.inventory.some(({ itemId }) => outdoes(itemDefs[itemId]));
}

/** The most good for his copper; else a bag. False when nothing is left that he wants and can pay for. */
function buyGear(hero: Adventurer, offers: readonly Offer[]): boolean {
  const { world } = hero;
  const affordable = offers.filter(({ item, price }) => price <= world.copper && hero.count(item.id) === 0);
  const gain = ({ item }: Offer) => upgradeBy(hero, item)?.gain ?? 0;
  const upgrades = affordable.filter((offer) => gain(offer) >= NOTICEABLE_GAIN);
  const needsBag = world.bagCapacity < ENOUGH_ROOM && world.bags.includes(null);
  const bags = affordable.filter(({ item, price }) => needsBag && item.kind === 'bag' && price < world.copper / 2);
  const choice = least(upgrades, (offer) => offer.price / gain(offer)) ?? least(bags, ({ price }) => price);
  return !!choice && buy(hero, choice);
}

/** The richest kind that isn't wasted on him, and of which he can pay for a few. */
function buySupply(
  hero: Adventurer,
  offers: readonly Offer[],
  { gift, stock, budget }: (typeof SUPPLIES)[number],
): void {
  const { world, me } = hero;
  const isMana = gift === 'potionMana' || gift === 'drinkMana';
  const conjures = (gift === 'drinkMana' || gift === 'foodHp') && world.resolvedAbility('conjure_water');
  if ((isMana && me.resourceType !== 'mana') || conjures) return;
  const spending = world.copper * budget;
  const kinds = offers.filter(({ item, price }) => item[gift] && price <= spending);
  const pool = isMana ? me.maxResource : me.maxHp;
  const choice = least(kinds, ({ item, price }) => Math.abs((item[gift] ?? 0) - pool * 0.7) + price / 100);
  if (!choice) return;
  const count = Math.min(stock - hero.count(choice.item.id), Math.floor(spending / choice.price));
  if (count > 0) buy(hero, choice, count);
}

export function buyTool(hero: Adventurer, professionId: string): void {
  const { world } = hero;
  const fits = (item: ItemDef) => gatherToolOf(item)?.professionId === professionId && gatherToolOf(item)?.tier === 1;
  if (world.inventory.some(({ itemId }) => fits(itemDefs[itemId]))) return;
  const offer = offersInTown(hero).find(({ item }) => fits(item));
  if (offer) scrapeTogether(hero, offer);
  if (!offer || !buy(hero, offer)) hero.giveUp(`cannot buy a tool for ${professionId}`);
}

/** Who has just spent his last copper on armour gives a draught or a meal back for the tool. */
function scrapeTogether(hero: Adventurer, { npcId, price }: Offer): void {
  const { world } = hero;
  visit(hero, npcId);
  while (world.copper < price) {
    const draught = world.inventory.find(({ itemId }) => SUPPLIES.some(({ gift }) => itemDefs[itemId][gift]));
    if (!draught || !world.sellItem(draught.itemId, 1)) return;
  }
}

// Going places for a reason: quests from their giver to their reward, and the merchants in between.
import { classDefs } from '../../src/game/content/classes/classDefs';
import { isWearable } from '../../src/game/content/items/item';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { GATHER_REACH, harvestComponents, type NodeKind, nodeYieldItem } from '../../src/game/content/items/materials';
import { isJunkStack, vendorPrice } from '../../src/game/content/items/trade';
import { canClassUseItem } from '../../src/game/content/items/wearing';
import { resourceNodes } from '../../src/game/content/professions/nodes';
import type { EquipSlot } from '../../src/game/content/shared/constants';
import { distXZ } from '../../src/game/content/shared/geometry';
import { questDefs } from '../../src/game/content/zones/allZones';
import type { QuestObjective } from '../../src/game/content/zones/quest';
import { canBeHarvested, LOOT_REACH } from '../../src/game/sim/loot/taking';
import type { Entity } from '../../src/game/sim/world/entity';
import type { Adventurer } from './adventurer';
import { attendToSelf, fight, getReady, isAlive, isGuarded } from './survival';

const LONGEST_WALK = 400; // seconds, with the fights on the way
const LONGEST_OBJECTIVE = 1800;
const TALKING_DISTANCE = 5; // yards
const ENGAGING_DISTANCE = 28;
const DASH_DISTANCE = 20;
/** Who stands this near the quarry would join in, and is dealt with first. */
const ESCORT_DISTANCE = 14;
const SUPPLIES = { minor_healing_potion: 5, baked_bread: 4, spring_water: 4 };
const CHESTS = { mail: 'eastbrook_chain_vest', leather: 'tanned_leather_jerkin', cloth: 'valespun_robe' };
const vale = resourceNodes.filter(({ zoneId }) => zoneId === 'eastbrook_vale');

export function visit(hero: Adventurer, npcId: string): Entity {
  const npc = hero.person(npcId);
  const isThere = () => !hero.me.dead && hero.distanceTo(npc) <= TALKING_DISTANCE;
  hero.until(`the way to ${npcId}`, LONGEST_WALK, isThere, () => attendToSelf(hero) || hero.approach(npc.pos, 0));
  return npc;
}

export function accept(hero: Adventurer, questId: string): void {
  visit(hero, questDefs[questId].giverNpcId);
  if (!hero.world.acceptQuest(questId)) hero.giveUp(`is not given ${questId}`);
}

export function fulfil(hero: Adventurer, questId: string): void {
  const { counts } = hero.world.questLog.get(questId) ?? hero.giveUp(`is not on ${questId}`);
  for (const [index, objective] of questDefs[questId].objectives.entries()) {
    const step = stepFor(hero, objective);
    const isMet = () => counts[index] >= objective.count;
    hero.until(objective.label, LONGEST_OBJECTIVE, isMet, () => attendToSelf(hero) || step());
  }
}

export function handIn(hero: Adventurer, questId: string): void {
  visit(hero, questDefs[questId].turnInNpcId);
  if (!hero.world.turnInQuest(questId)) hero.giveUp(`cannot hand in ${questId}`);
}

/** One tick of work toward an objective, found from the same tables that the game reads. */
function stepFor(hero: Adventurer, { targetMobId, nodeType, itemId }: QuestObjective): () => void {
  if (targetMobId) return () => hunt(hero, (unit) => unit.templateId === targetMobId);
  const kind = nodeType ?? vale.find((node) => nodeYieldItem(node, 1) === itemId)?.type;
  if (kind) return () => gather(hero, kind);
  if (hero.nearest((object) => object.objectItemId === itemId)) return () => pickUp(hero, itemId);
  const part = Object.keys(harvestComponents).find((tag) => harvestComponents[tag].itemId === itemId);
  if (part) return () => cutOut(hero, part);
  return () => hunt(hero, (unit) => !!unit.template?.loot.some((row) => row.itemId === itemId));
}

/** With none left standing he waits where he is. */
export function hunt(hero: Adventurer, isPrey: (unit: Entity) => boolean): void {
  const isFairGame = (unit: Entity) => isAlive(unit) && !isGuarded(hero, unit);
  const prey = hero.nearest((unit) => isPrey(unit) && isFairGame(unit));
  if (getReady(hero) || !prey) return;
  const foe = hero.nearest((unit) => distXZ(unit.pos, prey.pos) < ESCORT_DISTANCE && isFairGame(unit)) ?? prey;
  if (hero.approach(foe.pos, ENGAGING_DISTANCE)) fight(hero, foe);
}

function cutOut(hero: Adventurer, part: string): void {
  const hasPart = (unit: Entity) => !!unit.template?.componentTags?.includes(part);
  const corpse = hero.nearest((unit) => unit.dead && hasPart(unit) && canBeHarvested(unit));
  if (!corpse) hunt(hero, hasPart);
  else if (hero.approach(corpse.pos, LOOT_REACH - 1)) hero.world.harvestCorpse(corpse.id, [part]);
}

export function gather(hero: Adventurer, kind: NodeKind): void {
  const { world, me } = hero;
  const [node] = vale
    .filter(({ id, type }) => type === kind && world.nodeHarvestableByMe(id))
    .sort((a, b) => distXZ(a.pos, me.pos) - distXZ(b.pos, me.pos));
  if (!node || me.castingAbility || getReady(hero) || !hero.approach(node.pos, GATHER_REACH - 1) || me.inCombat) return;
  // A meal has to be left before the work can begin.
  if (me.sitting) hero.approach(node.pos, 0);
  else world.harvestNode(node.id);
}

/** Where elites stand among the things he is after, he takes the outermost, at a run, and waits for it to come back. */
function pickUp(hero: Adventurer, itemId?: string): void {
  const { world, me } = hero;
  const all = [...world.entities.values()];
  const elites = all.filter((unit) => unit.mobElite);
  const clearance = ({ pos }: Entity) => Math.min(...elites.map((elite) => distXZ(elite.spawnPos, pos)));
  const object =
    hero.nearest((each) => each.objectItemId === itemId && each.lootable && !isGuarded(hero, each)) ??
    all.filter((each) => each.objectItemId === itemId).sort((a, b) => clearance(b) - clearance(a))[0];
  if (getReady(hero) || !object.lootable || !hero.approach(object.pos, DASH_DISTANCE)) return;
  const grab = () => hero.approach(object.pos, LOOT_REACH - 0.2) && world.pickUpObject(object.id);
  hero.until(`the dash for ${object.name}`, 30, () => me.dead || !object.lootable, grab);
}

/** Sells junk, outgrown gear and parts that no quest asks for, and fills up on what is eaten and drunk. */
export function restock(hero: Adventurer): void {
  const { world, me } = hero;
  const trader = visit(hero, 'trader_wilkes');
  if (world.inventory.some(isJunkStack)) world.sellAllJunk();
  const wanted = [...world.questLog.keys()].flatMap((id) => questDefs[id].objectives.map(({ itemId }) => itemId));
  for (const { itemId, count } of [...world.inventory]) {
    const item = itemDefs[itemId];
    const isSpare = isWearable(item) || (item.kind === 'junk' && !wanted.includes(itemId));
    if (item.kind === 'bag' && world.bags.includes(null)) world.equipBag(itemId);
    else if (isSpare && !item.noVendorSell) world.sellItem(itemId, count);
  }
  for (const [itemId, stock] of Object.entries(SUPPLIES)) {
    if (itemDefs[itemId].kind === 'drink' && me.resourceType !== 'mana') continue;
    const count = Math.min(stock - hero.count(itemId), Math.floor(world.copper / priceOf(itemId)));
    if (count > 0) world.buyItem(trader.id, itemId, { count });
  }
}

/** The smith's plain armour, piece by piece as the purse allows. */
export function outfit(hero: Adventurer): void {
  const { world } = hero;
  for (const itemId of [CHESTS[classDefs[hero.cls].armor], 'eastbrook_wool_trousers', 'hobnail_boots']) {
    const item = itemDefs[itemId];
    const worn = itemDefs[world.equipment[item.slot as EquipSlot] ?? ''];
    const isBetter = canClassUseItem(hero.cls, item) && (item.stats?.armor ?? 0) > (worn?.stats?.armor ?? 0);
    if (isBetter && world.copper >= priceOf(itemId)) buy(hero, 'smith_haldren', itemId);
  }
}

export function buy(hero: Adventurer, npcId: string, itemId: string): void {
  if (!hero.world.buyItem(visit(hero, npcId).id, itemId)) hero.giveUp(`cannot buy ${itemId}`);
}

function priceOf(itemId: string): number {
  return vendorPrice(itemDefs[itemId]).copper;
}

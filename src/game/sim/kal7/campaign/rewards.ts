// What a quest pays when it is taken and when it is handed in.

import { kal7ArcMapOfCode } from '../../../content/kal7/arc/arcMaps';
import {
  KAL7_COPPER,
  type Kal7AcceptGrants,
  type Kal7ArcQuestDef,
  type Kal7ItemGrant,
  type Kal7TicketGrant,
} from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest } from '../../../content/kal7/arc/arcQuests';
import { kal7EquipmentById, kal7StarterItem } from '../../../content/kal7/gear/equipment';
import { scaleKal7Reward } from '../../../content/kal7/growth/training';
import { isKal7MaterialKey, KAL7_COUNT_CAP } from '../../../content/kal7/materials';
import { addItem, hasRoomFor } from '../../items/bags';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { kal7StatusValues } from '../combat/sides';
import { addCurrency, addMaterial, addToLedger, ledgerCount } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { grantKal7Xp } from '../progress/knownAbilities';
import { grantKal7SummonTickets, type Kal7CollectionKind, kal7CollectionRules } from '../progress/summoning';

/** Handed out into the bags, since a classic rule needs them there. */
const BAG_ITEMS = ['copper_mining_pick', 'gathering_sickle'];
/** Goods of quests whose names in the ledger differ from the material that they are. */
export const SUN_STONE_ITEM = '990100001';
const BOUND_POTION = 'potion-minor-bound';

/** Pays a grant with an id once, and one without always. */
export function claimKal7Grant(record: PlayerRecord, grantId: string | undefined): boolean {
  if (grantId === undefined) return true;
  const claimed = record.kal7ArcRewards?.claimedGrantIds ?? [];
  if (claimed.includes(grantId)) return false;
  record.kal7ArcRewards = { ...record.kal7ArcRewards, claimedGrantIds: [...claimed, grantId] };
  return true;
}

function pays(quantity: number): boolean {
  return Number.isSafeInteger(quantity) && quantity >= 1;
}

function statusValuesOf(ctx: WorldContext, record: PlayerRecord) {
  const unit = ctx.entities.get(record.entityId);
  return unit ? kal7StatusValues(unit) : {};
}

function addGoods(ctx: WorldContext, record: PlayerRecord, { itemId, quantity }: Kal7ItemGrant): void {
  if (!pays(quantity)) return;
  const key = String(itemId);
  if (key === SUN_STONE_ITEM) addMaterial(record, 'sunStone', quantity);
  else if (isKal7MaterialKey(key)) addMaterial(record, key, quantity);
  else if (key === 'energy' || key === 'darksteel') {
    addCurrency(record, key, scaleKal7Reward(quantity, key, statusValuesOf(ctx, record)));
  } else {
    addToLedger(record, 'items', key, quantity);
    if (kal7EquipmentById(Number(key))) claimKal7RewardEquipment(record, Number(key));
  }
}

/** Turns a piece of the ledger into one that he owns. When forced, also one that nobody has paid him. */
export function claimKal7RewardEquipment(record: PlayerRecord, itemId: number, force = false): boolean {
  const paid = ledgerCount(record, 'items', String(itemId));
  const owned = record.kal7EquipmentInstances?.[itemId];
  const isNew = (force || paid > 0) && (!owned || owned.destroyed === true);
  if (isNew) {
    record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [itemId]: { itemId, enhancement: 0 } };
  }
  if (paid > 0) addToLedger(record, 'items', String(itemId), -paid);
  return isNew || paid > 0;
}

function addCopper(ctx: WorldContext, record: PlayerRecord, amount: number): void {
  const paid = scaleKal7Reward(amount, 'reward-copper', statusValuesOf(ctx, record));
  record.copper = Math.min(Number.MAX_SAFE_INTEGER, record.copper + paid);
}

export function grantKal7AcceptGrants(ctx: WorldContext, record: PlayerRecord, quest: Kal7ArcQuestDef): void {
  const grants: Kal7AcceptGrants = quest.onAcceptGrants ?? {};
  const claimed = new Set(record.kal7ArcRewards?.claimedGrantIds);
  const isForBags = ({ itemId }: Kal7ItemGrant): boolean => BAG_ITEMS.includes(String(itemId));
  const forBags = (grants.items ?? []).filter((row) => isForBags(row) && row.grantId && !claimed.has(row.grantId));
  const stacks = forBags.map(({ itemId, quantity }) => ({ itemId: String(itemId), count: quantity }));
  // All of them or none: what doesn't fit now is offered again at the next such quest.
  if (stacks.length > 0 && hasRoomFor(record, ...stacks)) {
    for (const [index, { itemId, count }] of stacks.entries()) {
      if (claimKal7Grant(record, forBags[index].grantId)) addItem(ctx, record.entityId, itemId, count);
    }
  }
  for (const row of grants.items ?? []) {
    if (isForBags(row) || !claimKal7Grant(record, row.grantId)) continue;
    addGoods(ctx, record, row);
    const potions = { itemId: 'minor_healing_potion', count: row.quantity };
    if (row.itemId === BOUND_POTION && hasRoomFor(record, potions)) {
      addItem(ctx, record.entityId, potions.itemId, potions.count);
    }
  }
  if (quest.questId === 'M01-Q03') giveStarterWeapon(record);
  addNames(record, 'recipes', grants.recipes);
  for (const { moneyId, quantity, grantId } of grants.currencies ?? []) {
    if (moneyId === KAL7_COPPER && claimKal7Grant(record, grantId)) addCopper(ctx, record, quantity);
  }
  for (const { guaranteeId, uses } of grants.guarantees ?? []) {
    if (pays(uses)) addToLedger(record, 'guarantees', guaranteeId, uses);
  }
}

/** The lesson of wearing it needs the piece itself. */
function giveStarterWeapon(record: PlayerRecord): void {
  const weapon = kal7StarterItem(record.kal7ClassId ?? 1, 1);
  if (weapon) claimKal7RewardEquipment(record, weapon.itemId, true);
}

function addNames(
  record: PlayerRecord,
  list: 'recipes' | 'systems' | 'cosmetics',
  names: readonly string[] | undefined,
): void {
  if (!names?.length) return;
  const all = new Set([...(record.kal7ArcRewards?.[list] ?? []), ...names]);
  record.kal7ArcRewards = { ...record.kal7ArcRewards, [list]: [...all].sort() };
}

/** Only a whole `N*mapSequence^2` says anything. */
export function kal7CopperByFormula(quest: Kal7ArcQuestDef): number {
  const factor = /^(\d+)\*mapSequence\^2$/.exec(quest.rewards?.copperFormula ?? '')?.[1];
  return factor ? Number(factor) * (kal7ArcMapOfCode(quest.mapId)?.sequence ?? 0) ** 2 : 0;
}

export function grantKal7QuestRewards(ctx: WorldContext, record: PlayerRecord, quest: Kal7ArcQuestDef): void {
  const rewards = quest.rewards ?? {};
  grantKal7Xp(ctx, record, rewards.xp ?? quest.xp ?? 0);
  const copper = (rewards.copper ?? quest.copper ?? 0) + kal7CopperByFormula(quest);
  if (copper > 0) addCopper(ctx, record, copper);
  for (const row of [...(rewards.materials ?? []), ...(rewards.items ?? [])]) addGoods(ctx, record, row);
  addNames(record, 'recipes', rewards.recipeUnlocks);
  addNames(record, 'cosmetics', rewards.cosmetics);
  for (const system of rewards.systemUnlocks ?? []) unlockSystem(ctx, record, system);
  const tickets: readonly Kal7TicketGrant[] = [...(rewards.accountGrants ?? []), ...(rewards.tickets ?? [])];
  for (const { ticketId, quantity, grantId } of tickets) {
    if (pays(quantity) && claimKal7Grant(record, grantId)) addToLedger(record, 'tickets', ticketId, quantity);
  }
  const ledger = record.kal7ArcRewards ?? {};
  for (const key of ['professionXp', 'recipeFragments', 'cityReputation'] as const) {
    if (rewards[key]) ledger[key] = (ledger[key] ?? 0) + rewards[key];
  }
  if (Object.keys(ledger).length > 0) record.kal7ArcRewards = { ...ledger };
  markKal7StateChanged(record);
}

function unlockSystem(ctx: WorldContext, record: PlayerRecord, system: string): void {
  const kinds = Object.keys(kal7CollectionRules) as Kal7CollectionKind[];
  const kind = kinds.find((each) => kal7CollectionRules[each].system === system);
  if (kind) grantKal7SummonTickets(ctx, record.entityId, kind);
  else addNames(record, 'systems', [system]);
  if (kind === 'mount') record.ridingTrained = true;
}

const XP_LEDGER_VERSION = 1;

/** Rewards were once capped as counts are. What that withheld is paid once. */
export function applyKal7XpLedger(ctx: WorldContext, record: PlayerRecord): boolean {
  if (record.kal7ArcRewards?.xpLedgerVersion === XP_LEDGER_VERSION) return false;
  let withheld = 0;
  for (const { questId, state } of Object.values(record.kal7ArcQuests ?? {})) {
    const quest = state === 'done' ? kal7ArcQuest(questId) : undefined;
    const xp = quest?.repeatability === 'once-per-character' ? (quest.rewards?.xp ?? quest.xp ?? 0) : 0;
    withheld += Math.max(0, xp - KAL7_COUNT_CAP);
  }
  record.kal7ArcRewards = { ...record.kal7ArcRewards, xpLedgerVersion: XP_LEDGER_VERSION };
  markKal7StateChanged(record);
  if (withheld > 0) grantKal7Xp(ctx, record, Math.min(Number.MAX_SAFE_INTEGER, withheld));
  return true;
}

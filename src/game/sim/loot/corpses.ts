import { heroicLootTable } from '../../content/instances/heroicLoot';
import { harvestableTags } from '../../content/items/materials';
import { distXZ } from '../../content/shared/geometry';
import { moneyText } from '../../content/shared/money';
import { own } from '../../content/shared/records';
import type { LootEntry } from '../../content/zones/mob';
import { partyOf } from '../groups/party';
import { mobTemplateOf } from '../mobs/templates';
import { bumpDeedStat } from '../quests/deeds';
import { needsQuestDrop } from '../quests/objectives';
import type { CorpseLoot, Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { lootLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { heroicUpgrade, isHeroicCorpse, pickFromGroup } from './drawing';
import { lootMessages } from './messages';
import { corpseHasPendingRolls } from './rolls';

const SHARE_RANGE = 80; // yards
const FREE_FOR_ALL_AFTER = 60; // seconds
const COPPER_SPREAD = { min: 0.6, max: 1.4 };
/** How long a corpse stays, in seconds, by what is left to do with it. */
export const CORPSE_SECONDS = { empty: 4, unfinished: 30, returned: 60 };

export function corpseHarvestTags(corpse: Entity): string[] {
  return harvestableTags(mobTemplateOf(corpse.templateId)?.componentTags);
}

/** Empty for a lone tapper: a list of at most one means that nothing is shared. */
export function lootRecipients(ctx: WorldContext, corpse: Entity): PlayerRecord[] {
  const present = (pid: number) => {
    const player = ctx.players.get(pid);
    return player && !player.leaving ? [player] : [];
  };
  if (corpse.lootRecipientIds?.length) return corpse.lootRecipientIds.flatMap(present);
  const members = corpse.tappedById === null ? [] : (partyOf(ctx, corpse.tappedById)?.members ?? []);
  if (members.length <= 1) return [];
  return members.flatMap(present).filter(({ entityId }) => {
    const unit = ctx.entities.get(entityId);
    return !!unit && distXZ(unit.pos, corpse.pos) <= SHARE_RANGE;
  });
}

/** The number and order of the draws are fixed, so that a seeded world drops the same loot. */
export function generateCorpseLoot(
  ctx: WorldContext,
  corpse: Entity,
  killer: PlayerRecord,
  questPlayers: readonly PlayerRecord[] = [killer],
  extraQuestPlayers: readonly PlayerRecord[] = [],
): void {
  const table = mobTemplateOf(corpse.templateId, ctx.kal7RuntimeMobTemplates)?.loot;
  if (!table) return;
  const { rng } = ctx;
  const seekers = [...new Set([...questPlayers, ...extraQuestPlayers])].sort((a, b) => a.entityId - b.entityId);
  const loot: CorpseLoot = { copper: 0, items: [] };
  const heroic = isHeroicCorpse(ctx, corpse);
  const drawnGroups = new Set<string>();
  const dropped = new Set<string>();
  const drawGroup = (rows: readonly LootEntry[], rollGroup: string): string | undefined => {
    if (drawnGroups.has(rollGroup)) return undefined;
    drawnGroups.add(rollGroup);
    const group = rows.filter((entry) => entry.rollGroup === rollGroup);
    return pickFromGroup(rng.next(), group, dropped)?.itemId;
  };
  const drop = (itemId: string | undefined, upgradable = heroic) => {
    if (!itemId) return;
    const shown = upgradable ? heroicUpgrade(itemId) : itemId;
    dropped.add(itemId).add(shown);
    loot.items.push({ itemId: shown, count: 1 });
  };

  for (const entry of table) {
    const { itemId, rollGroup } = entry;
    if (rollGroup) drop(drawGroup(table, rollGroup));
    else if (entry.questId) {
      const personalFor = seekers.filter((player) => needsQuestDrop(player, entry)).map(({ entityId }) => entityId);
      if (personalFor.length > 0 && rng.chance(entry.chance) && itemId)
        loot.items.push({ itemId, count: 1, personalFor });
    } else if (rng.chance(entry.copper ? entry.chance : ctx.rules.dropChance(ctx, killer, entry.chance))) {
      const copper = (heroic && entry.heroicCopper) || entry.copper;
      if (copper) loot.copper += rng.int(Math.ceil(copper * COPPER_SPREAD.min), Math.ceil(copper * COPPER_SPREAD.max));
      drop(itemId);
    }
  }
  const extras = heroic && ctx.rules.hasHeroicLoot ? own(heroicLootTable, corpse.templateId) : undefined;
  for (const { itemId, rollGroup, chance } of extras ?? []) {
    if (rollGroup) drop(drawGroup(extras ?? [], rollGroup), false);
    else if (rng.chance(chance)) drop(itemId, false);
  }

  if (loot.copper > 0 || loot.items.length > 0) {
    corpse.loot = loot;
    corpse.lootable = true;
    corpse.lootFfaTimer = FREE_FOR_ALL_AFTER;
  } else if (corpseHarvestTags(corpse).length > 0) corpse.lootable = true;
}

function grantCopper(ctx: WorldContext, player: PlayerRecord, copper: number, line: string): void {
  player.copper += copper;
  bumpDeedStat(ctx, player.entityId, 'lootCopper', copper);
  lootLine(ctx, player.entityId, line, { money: moneyText(copper) });
}

export function splitCopperFairly(ctx: WorldContext, corpse: Entity, copper: number): boolean {
  const recipients = lootRecipients(ctx, corpse);
  const count = recipients.length;
  if (count <= 1) return false;
  // A partial shuffle hands out the odd coins, so that nobody gets two.
  const order = [...recipients];
  const odd = copper % count;
  for (let place = 0; place < odd; place++) {
    const drawn = ctx.rng.int(place, count - 1);
    [order[place], order[drawn]] = [order[drawn], order[place]];
  }
  for (const player of recipients) {
    const share = Math.floor(copper / count) + (order.indexOf(player) < odd ? 1 : 0);
    if (share > 0) grantCopper(ctx, player, share, lootMessages.receivedMoney);
  }
  ctx.changedHands(...recipients.map(({ entityId }) => entityId));
  return true;
}

export function handOutCopper(
  ctx: WorldContext,
  looter: PlayerRecord,
  corpse: Entity,
  copper: number,
  shared: boolean,
): void {
  if (!shared || !splitCopperFairly(ctx, corpse, copper)) grantCopper(ctx, looter, copper, lootMessages.lootedMoney);
}

/**
 * Its last roll is won. It lies on, but promises nothing more, and its creature waits no longer than for who may still cut its
 * parts, though a master looter might have taken minutes.
 */
export function settleRolledCorpse(ctx: WorldContext, corpse: Entity): void {
  // One that has handed out its loot can't be opened again.
  if (corpse.kal7CorpseVisible || corpse.loot || corpseHasPendingRolls(ctx, corpse)) return;
  corpse.lootable = mayStillBeHarvested(corpse);
  corpse.corpseTimer = Math.min(corpse.corpseTimer, Math.max(corpse.respawnTimer, secondsEmptied(corpse)));
}

function mayStillBeHarvested(corpse: Entity): boolean {
  return corpse.harvestClaimedBy === null && corpseHarvestTags(corpse).length > 0;
}

const secondsEmptied = ({ lootable }: Entity) => (lootable ? CORPSE_SECONDS.unfinished : CORPSE_SECONDS.empty);

export function settleEmptiedCorpse(ctx: WorldContext, corpse: Entity): void {
  const { loot } = corpse;
  if (!loot) return;
  loot.items = loot.items.filter(({ count, personalFor }) => count > 0 && personalFor?.length !== 0);
  if (loot.copper > 0 || loot.items.length > 0) return;

  corpse.loot = null;
  // It stays for as long as its roll may take, whoever wins it when.
  if (corpseHasPendingRolls(ctx, corpse)) return;
  corpse.lootable = mayStillBeHarvested(corpse);
  corpse.corpseTimer = Math.min(corpse.corpseTimer, secondsEmptied(corpse));
}

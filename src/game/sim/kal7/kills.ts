// What a kill is worth under KAL7: experience by the map, shards, and now and then a piece that the killer lacks.

import {
  KAL7_GEAR_RANKS,
  type Kal7EquipmentDef,
  kal7RankItems,
  kal7RankRequiredLevel,
} from '../../content/kal7/gear/equipment';
import { scaleKal7Reward } from '../../content/kal7/growth/training';
import type { Kal7MaterialKey } from '../../content/kal7/materials';
import { kal7MobRankOf, kal7MobXpFactor } from '../../content/kal7/mobCurves';
import { KAL7_STATUS } from '../../content/kal7/statuses';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { addItem } from '../items/bags';
import { itemMessages } from '../items/messages';
import { handOutCopper } from '../loot/corpses';
import { recordWorldBossLockout } from '../loot/personalLoot';
import type { PendingLootRoll } from '../loot/rolls';
import { handOutCopy } from '../loot/taking';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { lootLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { noteKal7Kill } from './campaign/campaign';
import { kal7StatusValues } from './combat/sides';
import { addMaterial } from './counts';
import { markKal7StateChanged } from './playerFields';
import { ownsKal7Item, refreshKal7Gear } from './progress/equipping';

const PIECE_CHANCE = { normal: 0.03, veteran: 0.33, guardian: 1 };
const FRAGMENT_CHANCE = 0.2;

const shardsByFamily: Readonly<Record<string, KillMaterial>> = {
  beast: 'unihornSlice',
  reptile: 'unihornSlice',
  dragonkin: 'unihornSlice',
  humanoid: 'lunarShard',
  troll: 'lunarShard',
  ogre: 'lunarShard',
  undead: 'etherealShard',
  demon: 'etherealShard',
  spider: 'etherealShard',
  elemental: 'solarShard',
  mudfin: 'boundlessShard',
  burrower: 'boundlessShard',
};
const HORNED = ['beast', 'reptile', 'dragonkin'];

/** What a kill may yield, as the log names it. */
const materialNames = {
  unihornSlice: 'Unihorn Slice',
  lunarShard: 'Lunar Shard',
  etherealShard: 'Ethereal Shard',
  solarShard: 'Solar Shard',
  boundlessShard: 'Boundless Shard',
  unihornRare: 'Rare Unihorn',
  unihornEpic: 'Epic Unihorn',
  unihornLegendary: 'Legendary Unihorn',
  knowledgeFragment: 'Knowledge Fragment',
} satisfies Partial<Record<Kal7MaterialKey, string>>;
type KillMaterial = keyof typeof materialNames;

export function kal7KillExperience({ template }: Entity): number | null {
  if (template?.kal7XpReward === undefined) return null;
  return template.kal7XpReward * kal7MobXpFactor(kal7MobRankOf(template));
}

function hornOf({ template, mobBoss, mobElite, level }: Entity): KillMaterial | undefined {
  if (!HORNED.includes(template?.family ?? '')) return undefined;
  if (mobBoss || level >= 120) return 'unihornLegendary';
  return mobElite || level >= 90 ? 'unihornEpic' : 'unihornRare';
}

export function grantKal7CreatureShard(record: PlayerRecord, mob: Entity): KillMaterial | undefined {
  const family = mob.template?.family ?? '';
  const great = mob.mobBoss || mob.mobElite;
  const shard = great ? 'boundlessShard' : shardsByFamily[family];
  if (!shard) return undefined;
  addMaterial(record, shard, 1);
  const horn = hornOf(mob);
  if (horn) addMaterial(record, horn, 1);
  markKal7StateChanged(record);
  return shard;
}

/** Of the best rank that the creature's own level could wear, and only what he doesn't have. */
function missingPieces(record: PlayerRecord, mob: Entity): Kal7EquipmentDef[] {
  const rank = KAL7_GEAR_RANKS.findLast((each) => kal7RankRequiredLevel(each) <= mob.level) ?? 1;
  return kal7RankItems(record.kal7ClassId ?? 1, rank).filter((item) => !ownsKal7Item(record, item.itemId));
}

export function kal7DropChance(chance: number, statusValues: Readonly<Record<number, number>>): number {
  return Math.min(1, chance * (1 + (statusValues[KAL7_STATUS.dropChance] ?? 0) / 10000));
}

export function kal7LootChance(ctx: WorldContext, { entityId }: PlayerRecord, chance: number): number {
  const unit = ctx.entities.get(entityId);
  return unit ? kal7DropChance(chance, kal7StatusValues(unit)) : chance;
}

export function grantKal7KillEquipment(
  ctx: WorldContext,
  mob: Entity,
  record: PlayerRecord,
): Kal7EquipmentDef | undefined {
  const unit = ctx.entities.get(record.entityId);
  if (!unit?.kal7) return undefined;
  const rank = mob.mobBoss ? 'guardian' : mob.mobElite ? 'veteran' : 'normal';
  if (ctx.rng.next() >= kal7DropChance(PIECE_CHANCE[rank], kal7StatusValues(unit))) return undefined;
  const pieces = missingPieces(record, mob);
  if (pieces.length === 0) return undefined;
  const piece = pieces[ctx.rng.int(0, pieces.length - 1)];
  const { itemId, name } = piece;
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [itemId]: { itemId, enhancement: 0 } };
  // It may have completed a page of the codex.
  refreshKal7Gear(ctx, record);
  markKal7StateChanged(record);
  lootLine(ctx, record.entityId, itemMessages.received, { item: name });
  return piece;
}

/** How long a corpse is seen from which there is nothing more to take. */
const CORPSE_SECONDS = 10 + TICK_SECONDS;

/** Nobody bends down for anything: all that has dropped is his, or his group's, at once. */
export function handOutKal7CorpseLoot(ctx: WorldContext, corpse: Entity, killer: PlayerRecord): void {
  if (!killer.leaving) grantKal7KillEquipment(ctx, corpse, killer);
  const { copper = 0, items = [] } = corpse.loot ?? {};
  const unit = ctx.entities.get(killer.entityId);
  if (copper > 0) {
    const earned = unit ? scaleKal7Reward(copper, 'hunting-copper', kal7StatusValues(unit)) : copper;
    handOutCopper(ctx, killer, corpse, earned, true);
  }
  for (const entry of items) {
    const heirs = entry.personalFor ? [...entry.personalFor].sort((a, b) => a - b) : [killer.entityId];
    for (const player of heirs.flatMap((pid) => ctx.players.get(pid) ?? [])) {
      if (player.leaving) continue;
      for (let left = entry.personalFor ? 1 : entry.count; left > 0; left--) {
        if (!handOutCopy(ctx, player, corpse, entry, true))
          addItem(ctx, player.entityId, entry.itemId, 1, { lootOrigin: 'monster-drop' });
      }
      if (entry.personalFor) recordWorldBossLockout(ctx, player, corpse);
    }
  }
  corpse.loot = null;
  corpse.lootable = false;
  corpse.lootFfaTimer = 0;
  corpse.kal7CorpseVisible = true;
  corpse.kal7CorpseTimer = corpse.corpseTimer = Math.min(CORPSE_SECONDS, corpse.respawnTimer);
}

/** What nobody has won goes to who made the kill, or else to the first who could have had it; last of all to who left. */
export function assignKal7Drop(
  ctx: WorldContext,
  { mobId, itemId, candidates, named }: Pick<PendingLootRoll, 'mobId' | 'itemId' | 'candidates' | 'named'>,
): boolean {
  const tapper = ctx.entities.get(mobId)?.tappedById;
  const inOrder = (pids: readonly Id[]): Id[] =>
    [...pids].sort((a, b) => Number(b === tapper) - Number(a === tapper) || a - b);
  const heir = [...inOrder(candidates), ...inOrder(named)].find((pid) => ctx.players.get(pid)?.leaving === false);
  if (heir === undefined) return false;
  addItem(ctx, heir, itemId, 1, { lootOrigin: 'monster-drop' });
  ctx.changedHands(heir);
  return true;
}

export function rewardKal7Kill(ctx: WorldContext, mob: Entity, killer: PlayerRecord): void {
  handOutKal7CorpseLoot(ctx, mob, killer);
  for (const pid of mob.lootRecipientIds ?? [killer.entityId]) {
    const record = ctx.players.get(pid);
    if (!record) continue;
    noteKal7Kill(ctx, record, mob);
    const found = [grantKal7CreatureShard(record, mob), hornOf(mob)];
    if (ctx.rng.chance(FRAGMENT_CHANCE)) {
      addMaterial(record, 'knowledgeFragment', 1);
      found.push('knowledgeFragment');
    }
    const names = found.flatMap((material) => (material ? materialNames[material] : []));
    if (names.length > 0) lootLine(ctx, pid, itemMessages.received, { item: names.join(', ') });
  }
}

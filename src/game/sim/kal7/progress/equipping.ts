// Owning, wearing and inheriting pieces.
import {
  type Kal7AttributePair,
  type Kal7EquipmentDef,
  kal7EquipmentById,
  kal7RankItems,
  kal7RankRequiredLevel,
  kal7StarterItem,
} from '../../../content/kal7/gear/equipment';
import type { Kal7EquipmentInstance } from '../../../content/kal7/playerState';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { itemMessages } from '../../items/messages';
import type { PlayerRecord } from '../../world/playerRecord';
import { lootLine } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { completeKal7TutorialStep } from '../campaign/lessons';
import { ledgerCount } from '../counts';
import { type Kal7PlayerFields, markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';
import { kal7Messages } from './messages';

export const KAL7_VILLAGE_SELLER = 'kal7_m01_vila_do_vau_sara_das_ervas';
const VILLAGE_PRICE = 200; // copper a piece
const VENDOR_REACH = 7; // yards

/** One that waits in the reward ledger counts; a broken one doesn't. */
export function ownsKal7Item(record: Kal7PlayerFields, itemId: number): boolean {
  const instance = record.kal7EquipmentInstances?.[itemId];
  return instance ? !instance.destroyed : ledgerCount(record, 'items', String(itemId)) > 0;
}

export function kal7ItemInstance(record: Kal7PlayerFields, itemId: number): Kal7EquipmentInstance {
  const known = record.kal7EquipmentInstances?.[itemId];
  if (known) return known;
  const made: Kal7EquipmentInstance = { itemId, enhancement: 0 };
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [itemId]: made };
  return made;
}

export function isKal7ItemWorn(record: Kal7PlayerFields, itemId: number): boolean {
  return Object.values(record.kal7Equipment ?? {}).includes(itemId);
}

export function refreshKal7Gear(ctx: WorldContext, record: PlayerRecord): void {
  reapplyKal7Stats(ctx, record);
}

function wear(ctx: WorldContext, record: PlayerRecord, item: Kal7EquipmentDef): void {
  record.kal7Equipment = { ...record.kal7Equipment, [item.equipSlot]: item.itemId };
  markKal7StateChanged(record);
  refreshKal7Gear(ctx, record);
  completeKal7TutorialStep(record, 'equip-item');
}

export function equipKal7StarterWeapon(ctx: WorldContext, pid: Id): string {
  const record = ctx.players.get(pid);
  const weapon = record?.kal7ClassId && kal7StarterItem(record.kal7ClassId, 1);
  if (!record || !weapon) return kal7Messages.cannotNow;
  if (!ownsKal7Item(record, weapon.itemId)) return kal7Messages.unknownItem;
  if (record.kal7Equipment?.[1] === weapon.itemId) return kal7Messages.alreadyEquipped;
  wear(ctx, record, weapon);
  return kal7Messages.starterEquipped;
}

export function equipKal7Item(ctx: WorldContext, pid: Id, itemId: number): string {
  const who = ctx.resolve(pid);
  if (!who) return kal7Messages.cannotNow;
  const { meta: record, e: unit } = who;
  const item = kal7EquipmentById(itemId);
  if (!item || !ownsKal7Item(record, itemId)) return kal7Messages.unknownItem;
  if (item.classId !== record.kal7ClassId) return kal7Messages.wrongClass;
  const needed = kal7RankRequiredLevel(item.catalogRank);
  if (unit.level < needed) return kal7Messages.levelNeeded.replace('{n}', String(needed));
  inheritBest(record, item);
  wear(ctx, record, item);
  return kal7Messages.equipped.replace('{name}', item.name);
}

const copied = (pairs: readonly Kal7AttributePair[]): Kal7AttributePair[] => pairs.map(([id, value]) => [id, value]);

/** A piece takes over the best that its owner has reached on any other of its slot, which keep their own. */
function inheritBest(record: PlayerRecord, item: Kal7EquipmentDef): void {
  const instance = kal7ItemInstance(record, item.itemId);
  const kin = Object.values(record.kal7EquipmentInstances ?? {})
    .filter((other) => {
      const row = kal7EquipmentById(other.itemId);
      return !other.destroyed && row?.classId === item.classId && row.equipSlot === item.equipSlot;
    })
    .sort((a, b) => b.enhancement - a.enhancement || a.itemId - b.itemId);
  instance.enhancement = Math.max(instance.enhancement, ...kin.map((other) => other.enhancement));
  const affixes: NonNullable<Kal7EquipmentInstance['affixes']> = {};
  for (const layer of ['enchantment', 'blessing'] as const) {
    const best = instance.affixes?.[layer] ?? kin.find((other) => other.affixes?.[layer])?.affixes?.[layer];
    if (best) affixes[layer] = copied(best);
  }
  if (affixes.enchantment || affixes.blessing) instance.affixes = affixes;
}

export function unequipKal7Slot(ctx: WorldContext, pid: Id, slot: number): string {
  const record = ctx.players.get(pid);
  if (!record?.kal7Equipment?.[slot]) return kal7Messages.cannotNow;
  const { [slot]: _, ...left } = record.kal7Equipment;
  record.kal7Equipment = left;
  markKal7StateChanged(record);
  refreshKal7Gear(ctx, record);
  return kal7Messages.unequipped;
}

export interface Kal7VillageOffer {
  readonly item: Kal7EquipmentDef;
  readonly price: number;
}

export function kal7VillageOffers(classId: number): Kal7VillageOffer[] {
  return kal7RankItems(classId, 1).map((item) => ({ item, price: VILLAGE_PRICE }));
}

export type Kal7Purchase =
  'purchased' | 'unavailable' | 'out-of-range' | 'wrong-class' | 'already-owned' | 'not-enough-copper';

export function kal7VillageEquipmentPurchase(ctx: WorldContext, pid: Id, npcId: Id, itemId: number): Kal7Purchase {
  const who = ctx.resolve(pid);
  const seller = ctx.entities.get(npcId);
  if (!who || who.e.dead || seller?.kind !== 'npc' || seller.templateId !== KAL7_VILLAGE_SELLER) return 'unavailable';
  const { meta: record, e: unit } = who;
  if (distXZ(unit.pos, seller.pos) > VENDOR_REACH) return 'out-of-range';
  if (record.kal7ClassId === undefined) return 'unavailable';
  const offer = kal7VillageOffers(record.kal7ClassId).find((row) => row.item.itemId === itemId);
  if (!offer) {
    const classId = kal7EquipmentById(itemId)?.classId ?? record.kal7ClassId;
    return classId === record.kal7ClassId ? 'unavailable' : 'wrong-class';
  }
  if (ownsKal7Item(record, itemId)) return 'already-owned';
  if (record.copper < offer.price) return 'not-enough-copper';
  record.copper -= offer.price;
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [itemId]: { itemId, enhancement: 0 } };
  markKal7StateChanged(record);
  lootLine(ctx, pid, itemMessages.received, { item: offer.item.name });
  return 'purchased';
}

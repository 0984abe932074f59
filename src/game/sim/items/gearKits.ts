// Dressing a character in one step: for developers, bots and tests.
import { type ItemDef, type ItemStats, isTwoHander, isWearable, qualityOf, weaponDps } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { gearScore, isRaidItem, itemSourceLevel, meetsRequiredLevel } from '../../content/items/levels';
import { BAG_SOCKETS } from '../../content/items/stacks';
import { canClassUseItem, canDualWield, canEquipInSlot } from '../../content/items/wearing';
import { EQUIP_SLOTS, type EquipSlot, type Id, type PlayerClass } from '../../content/shared/constants';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { equipBagInSlot } from './bagSlots';
import { addItem } from './bags';
import { equipInventoryItem, unequipItem } from './equipment';

type Gear = Partial<Record<EquipSlot, string>>;
export interface KitProfile {
  weights: ItemStats;
  melee: boolean;
  tank?: boolean;
  hands?: 'shield' | 'dualWield';
}
export interface GearKit {
  equip: Gear;
  bagId: string;
  bagSockets: number;
}

const KIT_LEVEL = 20;
const KIT_BAG = 'mistcallers_duffel';
const KIT_QUALITIES = ['common', 'uncommon', 'rare', 'epic'];
const SCORE = {
  armorDivisor: 20,
  statlessArmor: 0.5,
  meleeDps: 3,
  casterDps: 0.3,
  spellPower: 1,
  block: 0.5,
  rating: 0.1,
};

const STRONG: KitProfile = { weights: { str: 2, sta: 1, agi: 0.5 }, melee: true };
const NIMBLE: KitProfile = { weights: { agi: 2, sta: 1, str: 0.5 }, melee: true };
const CASTER: KitProfile = { weights: { int: 2, spi: 1, sta: 0.5 }, melee: false };
const TANK: KitProfile = { weights: { sta: 2, str: 1, agi: 0.5 }, melee: true, tank: true, hands: 'shield' };
const KIT_PROFILES: Record<PlayerClass, { usual: KitProfile } & Record<string, KitProfile>> = {
  warrior: { usual: STRONG, prot: TANK },
  paladin: { usual: STRONG, protection: TANK, holy: { ...CASTER, hands: 'shield' } },
  hunter: { usual: NIMBLE },
  rogue: { usual: NIMBLE },
  priest: { usual: CASTER },
  shaman: { usual: { ...CASTER, hands: 'shield' }, enhancement: STRONG },
  mage: { usual: CASTER },
  warlock: { usual: CASTER },
  druid: { usual: CASTER, feral: NIMBLE },
};

/** Ties go to the smaller id, so that a kit never depends on the order of the tables. */
function bestOf(items: readonly ItemDef[], score: (item: ItemDef) => number): ItemDef | undefined {
  return items.toSorted((a, b) => score(b) - score(a) || (a.id < b.id ? -1 : 1))[0];
}

function preferring(items: ItemDef[], wanted: (item: ItemDef) => boolean): ItemDef[] {
  return items.some(wanted) ? items.filter(wanted) : items;
}

export function bestEpicGear(cls: PlayerClass, spec: string | null, items = Object.values(itemDefs)): Gear {
  const gear: Gear = {};
  let left = items.filter((item) => item.quality === 'epic' && (item.kind === 'armor' || item.kind === 'weapon'));
  for (const slot of EQUIP_SLOTS) {
    let choices = left.filter((item) => canEquipInSlot(cls, item, slot, spec));
    if (slot === 'mainhand' && cls === 'rogue') choices = preferring(choices, (item) => !!item.weapon?.dagger);
    const pick = bestOf(
      preferring(choices, (item) => !isTwoHander(item)),
      gearScore,
    );
    if (!pick) continue;
    gear[slot] = pick.id;
    left = left.filter((item) => item !== pick);
  }
  return gear;
}

export function gearKitCandidate(cls: PlayerClass, item: ItemDef): boolean {
  if (!isWearable(item) || !KIT_QUALITIES.includes(qualityOf(item))) return false;
  if (item.pvpOffenseRating || item.pvpDefenseRating || item.priceHonor || item.heroicOf || item.heroic) return false;
  if (isRaidItem(item.id) || (itemSourceLevel(item.id) ?? 0) > KIT_LEVEL) return false;
  return (
    canClassUseItem(cls, item) && (item.requiredClass?.includes(cls) ?? true) && meetsRequiredLevel(KIT_LEVEL, item)
  );
}

export function gearKitScore({ weights, melee, tank }: KitProfile, item: ItemDef): number {
  const stats = item.stats ?? {};
  const weighted = Object.entries(weights).reduce(
    (sum, [key, weight]) => sum + (stats[key as keyof ItemStats] ?? 0) * weight,
    0,
  );
  return (
    weighted +
    ((stats.armor ?? 0) / SCORE.armorDivisor) * (weighted > 0 ? 1 : SCORE.statlessArmor) +
    (item.weapon ? weaponDps(item.weapon) * (melee ? SCORE.meleeDps : SCORE.casterDps) : 0) +
    (melee ? 0 : (item.spellPower ?? 0) * SCORE.spellPower) +
    (tank && item.shield ? (item.blockValue ?? 0) * SCORE.block : 0) +
    ((item.critRating ?? 0) + (item.hasteRating ?? 0)) * SCORE.rating
  );
}

export function bestGearKit(
  cls: PlayerClass,
  spec: string | null,
  candidates = Object.values(itemDefs).filter((item) => gearKitCandidate(cls, item)),
): GearKit {
  const profile = KIT_PROFILES[cls][spec ?? ''] ?? KIT_PROFILES[cls].usual;
  const hands = profile.hands ?? (canDualWield(cls, spec) ? 'dualWield' : undefined);
  const equip: Gear = {};
  const choose = (slot: EquipSlot, wanted: (item: ItemDef) => boolean = () => true) => {
    const taken = Object.values(equip);
    const fitting = candidates.filter(
      (item) => !taken.includes(item.id) && wanted(item) && canEquipInSlot(cls, item, slot, spec),
    );
    const pick = bestOf(fitting, (item) => gearKitScore(profile, item));
    if (pick) equip[slot] = pick.id;
    return pick;
  };

  for (const slot of EQUIP_SLOTS) if (slot !== 'mainhand' && slot !== 'offhand') choose(slot);
  const main = choose('mainhand', (item) => !hands || !isTwoHander(item));
  if (hands === 'shield') choose('offhand', (item) => !!item.shield);
  if (hands === 'dualWield') choose('offhand', (item) => !!item.weapon && !isTwoHander(item));
  if (hands !== 'shield' && !equip.offhand && !isTwoHander(main))
    choose('offhand', (item) => item.kind === 'held_offhand');
  return { equip, bagId: KIT_BAG, bagSockets: BAG_SOCKETS };
}

export function grantGearKit(
  ctx: WorldContext,
  pid: Id,
): { bagId: string; bagsEquipped: number; slots: number } | null {
  const player = ctx.players.get(pid);
  if (!player) return null;
  const { equip, bagId, bagSockets } = bestGearKit(player.cls, player.talents.spec);
  const granted = { bagId, bagsEquipped: 0, slots: 0 };
  for (let socket = 0; socket < bagSockets; socket++) {
    withoutAutoEquip(player, () => addItem(ctx, pid, bagId));
    if (equipBagInSlot(ctx, pid, bagId, socket)) granted.bagsEquipped++;
  }
  granted.slots = wearGear(ctx, player, equip);
  return granted;
}

/** A kit names the slots itself. */
function withoutAutoEquip(player: PlayerRecord, give: () => void): void {
  const { autoEquip } = player;
  player.autoEquip = false;
  give();
  player.autoEquip = autoEquip;
}

/** Gives the pieces and puts them on. Answers how many he could wear. */
export function wearGear(ctx: WorldContext, player: PlayerRecord, gear: Gear): number {
  const pid = player.entityId;
  if (gear.mainhand) for (const hand of ['mainhand', 'offhand'] as const) unequipItem(ctx, pid, hand);
  return Object.entries(gear).filter(([slot, itemId]) => {
    withoutAutoEquip(player, () => addItem(ctx, pid, itemId));
    return equipInventoryItem(ctx, pid, itemId, slot as EquipSlot);
  }).length;
}

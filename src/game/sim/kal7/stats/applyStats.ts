/*
 * Turns a character's class, level, gear and collections into the numbers and looks his unit
 * carries. computeKal7Stats does the sums; applyKal7Stats halves them for a marked unit, writes
 * health, mana and attack onto the unit's general fields, packs the rest into unit.kal7 and lets
 * showGear set what is seen. reapplyKal7Stats starts from a player's record instead, and sets
 * health and mana last, because the new maxima bound them.
 */
import { KAL7_EQUIP_SLOTS, kal7EquipmentById } from '../../../content/kal7/gear/equipment';
import type { Kal7Growth } from '../../../content/kal7/playerState';
import { kal7ArmorMask, kal7OffhandItem, kal7VisualItem } from '../../../content/kal7/visuals';
import { clamp } from '../../../content/shared/numbers';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import type { Kal7UnitStats } from '../unitState';
import { computeKal7Stats, type Kal7StatInput } from './computeStats';

/** Who has killed without right is worth half of himself. */
const MARKED_SHARE = 0.5;

/**
 * Half is rounded down, so a marked 101 becomes 50; an unmarked value passes through untouched.
 */
export function kal7PkReduction(value: number, marked: boolean): number {
  return marked ? Math.floor(value * MARKED_SHARE) : value;
}

/** Writes all that follows from a character's state onto his unit. A dead one stays at 0 health. */
export function applyKal7Stats(unit: Entity, input: Kal7StatInput): void {
  const set = computeKal7Stats(input);
  // The mark is read at this moment and the results are stored, so a change of pkMarked shows only
  // once the stats are applied again.
  const own = (value: number): number => kal7PkReduction(value, unit.pkMarked);
  // Whatever stays in rest is halved wholesale below, so a number that must escape the mark, as
  // manaCost does, has to be taken out here.
  const { maxHp, maxMana, manaCost, physicalAttack, magicAttack, combatPower: _, statusValues, ...rest } = set;

  unit.maxHp = own(maxHp);
  // Needs the new maximum first. With a maximum of 800, 1000 health falls to 800 and 300 stays
  // 300, while a living unit at 0 is filled to 800.
  if (!unit.dead) unit.hp = unit.hp <= 0 ? unit.maxHp : Math.min(unit.hp, unit.maxHp);
  unit.resourceType = 'mana';
  // His body may be a paladin's, whose second resource he hasn't.
  unit.paladinDevotion = undefined;
  unit.maxMana = own(maxMana);
  unit.maxResource = unit.maxMana;
  // Mana is capped but not filled: 0 stays 0, unlike health.
  unit.resource = Math.min(unit.resource, unit.maxResource);
  unit.attackPower = own(physicalAttack);
  unit.spellPower = own(magicAttack);
  const reduced = Object.fromEntries(Object.entries(rest).map(([key, value]) => [key, own(value)]));
  unit.kal7 = {
    ...(reduced as Omit<Kal7UnitStats, 'classId' | 'statusValues' | 'manaCostStat'>),
    classId: input.classId,
    statusValues: Object.freeze(
      Object.fromEntries(Object.entries(statusValues).map(([id, value]) => [id, own(value)])),
    ),
    manaCostStat: manaCost,
  };
  showGear(unit, input.classId, input);
}

function showGear(
  unit: Entity,
  classId: number,
  { kal7Equipment = {}, kal7EquipmentInstances = {} }: Kal7Growth,
): void {
  const worn = Object.keys(kal7Equipment).map(Number);
  // A worn item without an instance is left out, so this list can be shorter than the worn slots.
  // The entries are copies, and blanking pendingRoll leaves the player's own instance as it was.
  unit.kal7Worn = Object.values(kal7Equipment).flatMap((itemId) => {
    const instance = kal7EquipmentInstances[itemId];
    return instance ? { ...instance, pendingRoll: undefined } : [];
  });
  unit.kal7VisualClassId = String(classId);
  const chest = kal7EquipmentById(kal7Equipment[KAL7_EQUIP_SLOTS.chest]);
  unit.kal7VisualArmorMask = kal7ArmorMask(classId, worn, chest?.catalogRank);
  unit.mainhandItemId = kal7VisualItem(kal7EquipmentById(kal7Equipment[1]));
  unit.offhandItemId = kal7OffhandItem(kal7EquipmentById(kal7Equipment[KAL7_EQUIP_SLOTS.talisman]));
  unit.weaponSkinId = null;
}

/** A player's stats anew. Health and mana stay as they are, but for what `restore` says. */
export function reapplyKal7Stats(
  ctx: WorldContext,
  record: PlayerRecord,
  restore?: { hp?: number; resource?: number } | 'full',
): void {
  const unit = ctx.entities.get(record.entityId);
  const classId = record.kal7ClassId;
  if (!unit || classId === undefined) return;
  // The named fields follow the spread, so the unit's level wins over one in the record.
  applyKal7Stats(unit, { ...record, classId, level: unit.level, rewardItems: record.kal7ArcRewards?.items });
  if (!restore || unit.dead) return;
  // A field left out means its maximum: 'full' fills both, and { hp: 50 } sets health to 50 and
  // mana to full.
  const { hp = unit.maxHp, resource = unit.maxResource } = restore === 'full' ? {} : restore;
  // The lower bound is 1 because the unit is alive here, while mana may be 0. With a maximum of
  // 800, 0.4 becomes 1 and 950 becomes 800.
  unit.hp = clamp(Math.floor(hp), 1, unit.maxHp);
  unit.resource = clamp(Math.floor(resource), 0, unit.maxResource);
}

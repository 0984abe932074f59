// Players keep their stats in fields, worked out anew at each change. Other units keep their bare numbers, and the
// questions here read their auras on top: nothing has to be undone when an aura ends.
import { classDefs } from '../../content/classes/classDefs';
import { selectWeaponSkin } from '../../content/items/weaponSkins';
import type { ResourceType } from '../../content/shared/constants';
import { FAERIE_FIRE_ARMOR, SUNDER_PER_STACK } from '../../content/shared/formulas';
import { auraOfKind, hasAuraKind, sumAuras } from '../auras/find';
import { playerMods } from '../casting/known';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { firstEquipment } from '../world/population/players';
import type { WorldContext } from '../world/worldContext';
import { playerStats, statConversionFactors } from './playerStats';

const FULL_BAR = 100; // of rage, energy and focus

function resourceInShape(unit: Entity, record: PlayerRecord): ResourceType {
  if (hasAuraKind(unit, 'form_bear')) return 'rage';
  return hasAuraKind(unit, 'form_cat') ? 'energy' : classDefs[record.cls].resourceType;
}

function switchResource(unit: Entity, next: ResourceType): void {
  if (unit.resourceType === 'mana') unit.savedMana = unit.resource;
  unit.resource = next === 'mana' ? unit.savedMana : next === 'rage' ? 0 : FULL_BAR;
  unit.resourceType = next;
}

export function recalculateUnitStats(unit: Entity, record: PlayerRecord): void {
  const { equipment } = record;
  // On equal footing he fights with the strength of his class's first gear, in the looks of his own.
  const lent = record.fiestaRestore !== undefined;
  const worn = lent
    ? { equipment: firstEquipment(record.cls), instances: {} }
    : { equipment, instances: record.equipmentInstance };
  const instances = record.equipmentInstance;
  const healthShare = unit.hp / unit.maxHp;
  Object.assign(unit, playerStats(record.cls, unit.level, worn, playerMods(record), unit.auras));
  unit.mainhandItemId = equipment.mainhand ?? null;
  unit.weaponSkinId = selectWeaponSkin(record.cls, unit.mainhandItemId, unit.weaponSkinLoadout, unit.skinCatalog);
  unit.offhandItemId = equipment.offhand ?? null;
  unit.equippedItems = { ...equipment };
  unit.equippedInstances = { ...instances };

  const resourceType = resourceInShape(unit, record);
  if (resourceType !== unit.resourceType) {
    switchResource(unit, resourceType);
    // A change of shape keeps the share of health: it neither wounds nor heals.
    if (!unit.dead) unit.hp = Math.max(1, Math.round(unit.maxHp * healthShare));
  }
  unit.maxResource = resourceType === 'mana' ? unit.maxMana : FULL_BAR;
  unit.hp = Math.min(unit.hp, unit.maxHp);
  unit.resource = Math.min(unit.resource, unit.maxResource);
  unit.savedMana = Math.min(unit.savedMana, unit.maxMana);
}

export function recalcPlayer(ctx: WorldContext, unit: Entity): void {
  const record = ctx.players.get(unit.id);
  if (record && !ctx.rules.recalculate(ctx, unit)) recalculateUnitStats(unit, record);
}

export function effectiveArmor(unit: Entity): number {
  const base = unit.stats.armor;
  const inStats = unit.kind === 'player';
  let armor = base;
  let torn = 0;
  for (const { kind, value, stacks = 1 } of unit.auras) {
    if (kind === 'buff_armor' && !inStats) armor += value;
    else if (kind === 'buff_armor_pct' && !inStats) armor += (base * value) / 100;
    else if (kind === 'corrode') armor -= value * stacks;
    else if (kind === 'sunder') torn = Math.max(torn, SUNDER_PER_STACK * stacks);
    else if (kind === 'faerie_fire') torn = Math.max(torn, FAERIE_FIRE_ARMOR);
  }
  return Math.max(0, armor * (1 - torn));
}

export function effectiveAttackPower(unit: Entity): number {
  if (unit.kind === 'player') return unit.attackPower;
  const flat = unit.attackPower + sumAuras(unit, 'buff_ap') - sumAuras(unit, 'debuff_ap');
  return Math.max(0, flat * (1 + sumAuras(unit, 'buff_ap_pct') / 100));
}

export function spellCrit(unit: Entity): number {
  const { baseChance, spellCritPerIntellect } = statConversionFactors;
  const blessings = sumAuras(unit, 'buff_spellcrit') + (auraOfKind(unit, 'sacred_form')?.value2 ?? 0);
  return baseChance + unit.stats.int * spellCritPerIntellect + unit.sharedCritBonus + blessings;
}

export function parryChance(unit: Entity): number {
  const { baseChance, parryPerStrength, maxParry } = statConversionFactors;
  const parries = unit.kind === 'player' && unit.templateId === 'warrior';
  return parries ? Math.min(maxParry, baseChance + unit.stats.str * parryPerStrength) : 0;
}

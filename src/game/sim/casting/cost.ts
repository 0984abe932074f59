import type { AbilityDef, KnownAbility } from '../../content/abilities/ability';
import type { ResourceType } from '../../content/shared/constants';
import { kitOf } from '../classes/classHooks';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import type { Cast } from './cast';
import { castingMessages } from './messages';

export const MAX_COMBO_POINTS = 5;
const COMBO_LIFETIME = 30; // seconds

const shortages = { mana: 'noMana', rage: 'noRage', energy: 'noEnergy', focus: 'noFocus' } as const;

/** A bear or a cat pays its own abilities with rage or energy, all others with the mana it has put by. */
function costResource(unit: Entity, def: AbilityDef): ResourceType {
  return unit.maxMana > 0 && !def.requiresForm ? 'mana' : (unit.resourceType ?? 'mana');
}

/** How much the unit has of what this ability costs. */
function resourceFor(unit: Entity, def: AbilityDef): number {
  return costResource(unit, def) === unit.resourceType ? unit.resource : unit.savedMana;
}

export function costRefusal(unit: Entity, { def, cost }: KnownAbility): string | null {
  return resourceFor(unit, def) + 1e-9 < cost ? castingMessages[shortages[costResource(unit, def)]] : null;
}

export function gainResource(unit: Entity, amount: number): void {
  unit.resource = Math.min(unit.maxResource, unit.resource + amount);
}

export function gainMana(unit: Entity, amount: number): void {
  if (unit.resourceType === 'mana') gainResource(unit, amount);
  else unit.savedMana = Math.min(unit.maxMana, unit.savedMana + amount);
}

export function spendResource(unit: Entity, amount: number, type = unit.resourceType): void {
  if (amount <= 0) return;
  if (type === unit.resourceType) unit.resource = Math.max(0, unit.resource - amount);
  else unit.savedMana = Math.max(0, unit.savedMana - amount);
  if (type === 'mana') unit.fiveSecondRule = 0;
}

export function spendAbilityCost(ctx: WorldContext, cast: Cast, cost: number): void {
  const { caster } = cast;
  const { def } = cast.known;
  const all = Math.min(Math.floor(resourceFor(caster, def)), def.spendResourceCap ?? Infinity);
  cast.spent = def.spendsAllResource ? Math.max(cost, all) : cost;
  spendResource(caster, cast.spent, costResource(caster, def));
  kitOf(caster).onPaid?.(ctx, cast);
}

export function setComboPoints(ctx: WorldContext, unit: Entity, count: number): void {
  const points = Math.min(MAX_COMBO_POINTS, count);
  if (points > 0) unit.comboUntil = ctx.time + COMBO_LIFETIME;
  if (points === unit.comboPoints) return;
  unit.comboPoints = points;
  ctx.emit({ type: 'comboPoint', points, pid: unit.id });
}

import { KAL7_STATUS } from '../../../content/kal7/statuses';
import type { Entity } from '../../world/entity';
import { kal7StatusValues } from './sides';

/** A share of maximum health, raised by what the healer has to heal better. */
export function kal7HealShare(healer: Entity, unit: Entity, shareBps: number): number {
  const amount = Math.floor((unit.maxHp * shareBps) / 10000);
  return Math.floor((amount * (10000 + (kal7StatusValues(healer)[KAL7_STATUS.skillHealing] ?? 0))) / 10000);
}

/** Answers what it gained. */
export function restoreKal7Health(unit: Entity, amount: number): number {
  const gained = Math.min(amount, unit.maxHp - unit.hp);
  unit.hp += gained;
  return gained;
}

export function restoreKal7Mana(unit: Entity, amount: number): number {
  const gained = Math.min(amount, unit.maxResource - unit.resource);
  unit.resource += gained;
  return gained;
}

/** Some get mana back for the health that they restore. */
export function kal7ManaFromHeal(healer: Entity, healed: number): number {
  return Math.floor((healed * (kal7StatusValues(healer)[KAL7_STATUS.manaFromHealing] ?? 0)) / 10000);
}

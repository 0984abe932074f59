// When one who plays by himself had better draw breath first.
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';

const SPENT = 0.6; // of his health, more than one has who gets up from a death
const STRONG = 0.9;

/** From a fight that has cost him much, until he has got over it. */
export function isKal7Spent(unit: Entity, record: PlayerRecord): boolean {
  const { hp, maxHp } = unit;
  record.kal7Spent = hp < STRONG * maxHp && (record.kal7Spent || hp < SPENT * maxHp);
  return record.kal7Spent;
}

// When one who plays by himself had better draw breath first.
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';

const SPENT = 0.6; // of his health, more than one has who gets up from a death
const STRONG = 0.9;

export const isKal7Strong = ({ hp, maxHp }: Entity): boolean => hp >= STRONG * maxHp;

/** From a fight that has cost him much, until he has got over it. */
export function isKal7Spent(unit: Entity, record: PlayerRecord): boolean {
  record.kal7Spent = !isKal7Strong(unit) && (record.kal7Spent || unit.hp < SPENT * unit.maxHp);
  return record.kal7Spent;
}

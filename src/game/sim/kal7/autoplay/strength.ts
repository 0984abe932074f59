// When one who fights by himself had better draw breath first.
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';

const STRONG = 0.9; // of his health

export const isKal7Strong = ({ hp, maxHp }: Entity): boolean => hp >= STRONG * maxHp;

/** Who is slain gets up with half his health, and his foe is whole again: from his death until he has got over it. */
export function isKal7Weakened(unit: Entity, record: PlayerRecord): boolean {
  if (record.kal7Weakened && isKal7Strong(unit)) record.kal7Weakened = undefined;
  return record.kal7Weakened === true;
}

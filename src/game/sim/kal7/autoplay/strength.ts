// When one who plays by himself had better draw breath first.
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';

const SPENT = 0.6; // of his health, more than one has who gets up from a death
const STRONG = 0.9;

/** Once a tick. A fight that has cost him much leaves him spent until he has got over it. */
export function updateKal7Strength({ hp, maxHp }: Entity, record: PlayerRecord): void {
  record.kal7Spent = hp < (record.kal7Spent ? STRONG : SPENT) * maxHp;
}

// When one who fights by himself had better draw breath first.
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';

const SPENT = 0.6; // of his health
const STRONG = 0.9;

export const isKal7Strong = ({ hp, maxHp }: Entity): boolean => hp >= STRONG * maxHp;

/** From a death, or from a fight that has cost him much, until he has got over it. */
function stateOf(unit: Entity, record: PlayerRecord): PlayerRecord['kal7Weakened'] {
  if (isKal7Strong(unit)) record.kal7Weakened = undefined;
  else if (unit.hp < SPENT * unit.maxHp) record.kal7Weakened ??= 'spent';
  return record.kal7Weakened;
}

/** Before another fight, but never while something is after him. */
export function mustKal7Rest(ctx: WorldContext, unit: Entity, record: PlayerRecord): boolean {
  return stateOf(unit, record) !== undefined && !ctx.engagedPids.has(unit.id);
}

/** Who is slain gets up with half his health, and his foe is whole again: he doesn't even set out before. */
export function isKal7Slain(unit: Entity, record: PlayerRecord): boolean {
  return stateOf(unit, record) === 'slain';
}

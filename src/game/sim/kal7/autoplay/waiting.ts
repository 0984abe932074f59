// What one who plays by himself stands and waits for, asked of no more than his page knows too.
import type { Entity } from '../../world/entity';
import type { Kal7AutoQuestState } from '../campaign/journey';

export type Kal7Waiting = 'ticket' | 'lesson' | 'hold' | 'strength';

export function kal7WaitsFor(unit: Entity, quest: Kal7AutoQuestState | undefined): Kal7Waiting | null {
  if (quest?.waitsForTicket) return 'ticket';
  if (quest?.waitsAt) return 'lesson';
  // The place is his for a while, whoever comes.
  if (quest?.battleOwned) return 'hold';
  return unit.hp < unit.maxHp ? 'strength' : null;
}

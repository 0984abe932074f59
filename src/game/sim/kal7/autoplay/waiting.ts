// What one who plays by himself stands and waits for.
import { type Kal7PlayerFields, markKal7StateChanged } from '../playerFields';

export type Kal7Waiting = 'ticket' | 'lesson' | 'hold' | 'strength';

/** By the rule that stops him, or that lets him go on. His page says so. */
export function noteKal7Waiting(record: Kal7PlayerFields, waitsFor?: Kal7Waiting): void {
  if (record.kal7WaitsFor === waitsFor) return;
  record.kal7WaitsFor = waitsFor;
  markKal7StateChanged(record);
}

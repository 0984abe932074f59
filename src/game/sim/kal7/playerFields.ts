// The fields of a player's record that only KAL7 uses. All are absent in a classic world.
import type { Kal7SavedState } from '../../content/kal7/playerState';
import type { Kal7TargetCombat } from './autoplay/targetCombat';

export interface Kal7PlayerFields extends Omit<Kal7SavedState, 'kal7UltGauge' | 'kal7SpiritSkillCooldownRemaining'> {
  /** His class, from 1 to 5. */
  kal7ClassId?: number;
  /** Grows with each change, so that a client is told of it and the character is saved. */
  kal7Revision?: number;
  kal7SpiritSkillReadyAt?: number;
  kal7TargetCombat?: Kal7TargetCombat;
  /** World time until which he counts as a murderer. */
  kal7MarkedUntil?: number;
}

export function markKal7StateChanged(record: Kal7PlayerFields): void {
  record.kal7Revision = (record.kal7Revision ?? 0) + 1;
}

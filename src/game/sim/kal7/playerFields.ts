// The fields of a player's record that only KAL7 uses. All are absent in a classic world.
import type { Kal7SavedState } from '../../content/kal7/playerState';
import type { Kal7TargetCombat } from './autoplay/targetCombat';
import type { Kal7Waiting } from './autoplay/waiting';
import type { Kal7AutoQuestState } from './campaign/journey';
import type { Kal7NarrativeDialogue } from './campaign/narrative';

export interface Kal7PlayerFields
  extends Omit<Kal7SavedState, 'kal7UltGauge' | 'kal7SpiritSkillCooldownRemaining' | 'kal7AutoQuest'> {
  /** His class, from 1 to 5. */
  kal7ClassId?: number;
  /** Grows with each change: what has been worked out from the state holds until then. */
  kal7Revision?: number;
  kal7SpiritSkillReadyAt?: number;
  kal7TargetCombat?: Kal7TargetCombat;
  /** He hasn't got over his last fight yet. */
  kal7Spent?: boolean;
  kal7WaitsFor?: Kal7Waiting;
  /** The lines that he hears just now. */
  kal7NarrativeDialogue?: Kal7NarrativeDialogue;
  kal7AutoQuest?: Kal7AutoQuestState;
  /** He is in the trial that he has paid for with one of the day's tickets. */
  kal7TicketAtStake?: boolean;
  /** It has told him so; it speaks again once he has stepped away. */
  kal7ShutPortal?: string;
  /** A fight has led him into it; it takes him once he has stepped out and in again. */
  kal7PassedPortal?: string;
  /** Until he has played this many seconds he counts as a murderer. */
  kal7MarkedUntil?: number;
}

export function markKal7StateChanged(record: Kal7PlayerFields): void {
  record.kal7Revision = (record.kal7Revision ?? 0) + 1;
}

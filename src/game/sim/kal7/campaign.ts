import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import type { Kal7TutorialAction } from './progress/tutorial';

/** What the rules of growing ask of the story. */
export interface Kal7Campaign {
  lessonDone(ctx: WorldContext, record: PlayerRecord, action: Kal7TutorialAction, reached?: number): void;
  /** Whether the next fusion of spirits is a lesson's. */
  isFusionLesson(record: PlayerRecord): boolean;
}

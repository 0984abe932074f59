import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';

/** The door to the post, which will send the letter that follows some quests. */
export function queueQuestLetter(_ctx: WorldContext, _pid: Id, _questId: string): void {}

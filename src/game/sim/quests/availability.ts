import { professionChoices, type StandingHistory } from '../../content/professions/standing';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import { questDefs } from '../../content/zones/allQuests';
import { objectiveTargetCount, type QuestDef, type QuestLogEntry } from '../../content/zones/quest';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_YELLOW, logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { isCadenceBlocked } from './cadence';
import { questMessages } from './messages';

export type QuestState = 'available' | 'active' | 'ready' | 'done' | 'unavailable';
type Seeker = Pick<PlayerRecord, 'cls' | 'questLog' | 'questsDone' | 'questCadence'> & { archetype: StandingHistory };

/** Quests of the trades go one at a time: two in the log could each undo what the other was taken for. */
function isTradeOpen({ completionEffect }: QuestDef, { archetype, questLog }: Seeker): boolean {
  if (!completionEffect) return true;
  const underway = [...questLog.keys()].some((questId) => questDefs[questId]?.completionEffect);
  return !underway && professionChoices(completionEffect, archetype).length > 0;
}

export function questAvailability(questId: string, seeker: Seeker, level: number, tick: number): QuestState {
  const entry = seeker.questLog.get(questId);
  if (entry) return entry.state === 'ready' ? 'ready' : 'active';
  const quest = own(questDefs, questId);
  if (!quest) return 'unavailable';
  if (seeker.questsDone.has(questId) && !quest.repeatable) return 'done';
  const offered =
    !quest.retired &&
    (!quest.requiresQuest || seeker.questsDone.has(quest.requiresQuest)) &&
    level >= (quest.minLevel ?? 0) &&
    (quest.requiredClass?.includes(seeker.cls) ?? true) &&
    isTradeOpen(quest, seeker) &&
    !isCadenceBlocked(seeker.questCadence, questId, tick);
  return offered ? 'available' : 'unavailable';
}

export function questStateFor(ctx: WorldContext, pid: Id, questId: string): QuestState {
  const player = ctx.players.get(pid);
  const unit = ctx.entities.get(pid);
  return player && unit ? questAvailability(questId, player, unit.level, ctx.tickCount) : 'unavailable';
}

/** Works both ways: who sells what he collected is no longer ready. */
export function checkQuestReady(ctx: WorldContext, player: PlayerRecord, entry: QuestLogEntry): void {
  const quest = questDefs[entry.questId];
  if (!quest) return;
  const met = quest.objectives.every((_, index) => entry.counts[index] >= objectiveTargetCount(quest, entry, index));
  if (met && entry.state !== 'ready')
    logLine(ctx, player.entityId, LOG_YELLOW, questMessages.ready, { title: quest.name });
  entry.state = met ? 'ready' : 'active';
}

// What a person says while the story plays itself: read for a while, or skipped, and then acted upon.

import { kal7LocalNpc } from '../../../content/kal7/arc/arcNpcs';
import { type Kal7ArcQuestDef, type Kal7Beat, kal7StageTarget } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7CurrentStage } from '../../../content/kal7/arc/arcQuests';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { clamp } from '../../../content/shared/numbers';
import { isRecord } from '../../../content/shared/records';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { markKal7StateChanged } from '../playerFields';
import { type Kal7NpcAction, kal7QuestNpcAction } from './quests';

export const TALK_REACH = 7; // yards
/** Counted on the English line, since the rules know no other; others are longer by up to a third, or in denser signs. */
const READING = { least: 6, most: 18, charactersPerSecond: 13 };

export interface Kal7NarrativeDialogue {
  id: string;
  questId: string;
  npcEntityId: Id;
  npcTemplateId: string;
  action: Kal7NpcAction;
  beat: Kal7Beat;
  startedAt: number;
  durationSeconds: number;
  completesAt: number;
}

const beats: Readonly<Record<Kal7NpcAction, Kal7Beat>> = { accept: 'accept', advance: 'reveal', complete: 'complete' };

export interface Kal7SpokenLine {
  readonly speaker: string;
  readonly text: string;
}

/** What is said at a beat: the speaker's own lines, else what the quest asks for. Nobody tells what others have found. */
export function kal7BeatLines(
  { dialogue }: Pick<Kal7ArcQuestDef, 'dialogue'>,
  beat: Kal7Beat,
  text: string,
  speaker: string,
): Kal7SpokenLine[] {
  const written = dialogue.filter((row) => row.beat === beat);
  const own = written.filter((row) => row.speaker === speaker);
  const lines = own.length > 0 || beat === 'reveal' ? own : written;
  return lines.length > 0 ? lines.map((row) => ({ speaker: row.speaker, text: row.text })) : [{ speaker, text }];
}

export function kal7ReadingSeconds(lines: readonly Kal7SpokenLine[]): number {
  const length = lines.reduce((sum, line) => sum + line.text.length, 0);
  return clamp(Math.round(length / READING.charactersPerSecond), READING.least, READING.most);
}

export function startKal7NarrativeBeat(
  ctx: WorldContext,
  pid: Id,
  npc: Entity,
  quest: Kal7ArcQuestDef,
  action: Kal7NpcAction,
): boolean {
  const who = ctx.resolve(pid);
  if (!who || who.e.dead || npc.kind !== 'npc' || distXZ(who.e.pos, npc.pos) > TALK_REACH) return false;
  const { meta: record } = who;
  if (record.kal7NarrativeDialogue) return true;
  const state = record.kal7ArcQuests?.[quest.questId];
  const stage = state && kal7CurrentStage(state);
  const concerned = {
    accept: quest.giverNpcId,
    advance: (stage && kal7StageTarget(stage)) ?? quest.giverNpcId,
    complete: quest.turnInNpcId,
  }[action];
  const speaker = kal7LocalNpc(quest.mapId, concerned)?.name ?? npc.name;
  const text = action === 'complete' ? quest.purpose : (stage?.text ?? quest.purpose);
  const beat = beats[action];
  const durationSeconds = kal7ReadingSeconds(kal7BeatLines(quest, beat, text, speaker));
  record.kal7NarrativeDialogue = {
    id: [quest.questId, action, state?.stageIndex ?? -1, npc.id].join(':'),
    questId: quest.questId,
    npcEntityId: npc.id,
    npcTemplateId: npc.templateId,
    action,
    beat,
    startedAt: ctx.time,
    durationSeconds,
    completesAt: ctx.time + durationSeconds,
  };
  markKal7StateChanged(record);
  return true;
}

export function finishKal7NarrativeBeat(ctx: WorldContext, pid: Id, dialogueId: string): boolean {
  const who = ctx.resolve(pid);
  const dialogue = who?.meta.kal7NarrativeDialogue;
  if (!who || who.e.dead || dialogue?.id !== dialogueId) return false;
  who.meta.kal7NarrativeDialogue = undefined;
  markKal7StateChanged(who.meta);
  const npc = ctx.entities.get(dialogue.npcEntityId);
  const { npcTemplateId, questId, action } = dialogue;
  if (npc?.kind !== 'npc' || npc.templateId !== npcTemplateId || !kal7ArcQuest(questId)) return false;
  return distXZ(who.e.pos, npc.pos) <= TALK_REACH && kal7QuestNpcAction(ctx, npcTemplateId, pid, questId, action);
}

/** What a client is told; anything odd about it drops it whole. */
export function parseNarrativeDialogue(raw: unknown): Kal7NarrativeDialogue | null {
  if (!isRecord(raw)) return null;
  const { id, questId, npcEntityId, npcTemplateId, action, beat, startedAt, durationSeconds, completesAt } = raw;
  const texts = typeof id === 'string' && id.length > 0 && id.length <= 160 && typeof questId === 'string';
  if (!texts || !kal7ArcQuest(questId) || !Number.isSafeInteger(npcEntityId) || (npcEntityId as number) < 1)
    return null;
  if (typeof npcTemplateId !== 'string' || !npcTemplateId.startsWith('kal7_')) return null;
  if (typeof action !== 'string' || !Object.hasOwn(beats, action)) return null;
  if (beat !== 'accept' && beat !== 'reveal' && beat !== 'complete') return null;
  const times = [startedAt, durationSeconds, completesAt];
  if (!times.every((time): time is number => typeof time === 'number' && Number.isFinite(time))) return null;
  const [from, lasts, until] = times;
  if (lasts < READING.least || lasts > READING.most || until < from) return null;
  return raw as unknown as Kal7NarrativeDialogue;
}

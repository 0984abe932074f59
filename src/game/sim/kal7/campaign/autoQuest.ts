// The story, played by the character himself: he walks, talks, gathers and fights, and gives way to any key at once.

import { kal7NpcTemplateId } from '../../../content/kal7/arc/arcNpcs';
import type { Kal7ArcQuestDef } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7CurrentStage } from '../../../content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import { kal7TravelPortals } from '../../../content/kal7/arc/portals';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { setAutoBattle } from '../autoplay/autoBattle';
import { callKal7Mount } from '../autoplay/riding';
import { walkKal7Route } from '../autoplay/routes';
import {
  isKal7Busy,
  isKal7Occupied,
  isKal7Steered,
  kal7MoveSpeed,
  kal7PursuerOf,
  startKal7Retaliation,
  stopKal7TargetCombat,
} from '../autoplay/targetCombat';
import { type Kal7Waiting, noteKal7Waiting } from '../autoplay/waiting';
import { markKal7StateChanged } from '../playerFields';
import { kal7Messages } from '../progress/messages';
import { type Kal7AutoQuestState, type Kal7JourneyInputs, kal7JourneyForQuest, nextKal7Journey } from './journey';
import { CLUE_RADIUS, kal7LegacyQuestAction } from './legacy';
import { isKal7CampaignMap, kal7CampaignMapIds, kal7ProjectionsOf } from './maps';
import { finishKal7NarrativeBeat, startKal7NarrativeBeat, TALK_REACH } from './narrative';
import type { Kal7NpcAction } from './quests';
import { kal7RepeatableQuestAtBoard } from './quests';
import { kal7RouteWaypoint } from './routing';
import { playStage } from './stagePlay';
import { kal7CurrentStages } from './stages';
import { kal7TrialAround } from './trials';

/** To people who are no further away he recovers as he walks. */
const SHORT_WALK = 40; // yards
const BOARD_REACH = 3.5;
/** After so many without a step forward, trying again won't help. */
const MOST_DEFEATS = 3;

export function kal7JourneyInputsOf(ctx: WorldContext, record: PlayerRecord): Kal7JourneyInputs {
  const campaignMapIds = kal7CampaignMapIds(ctx);
  return {
    playerLevel: ctx.entities.get(record.entityId)?.level ?? 1,
    fullCampaignAvailable: campaignMapIds.length > 0,
    campaignMapIds,
    kal7Quests: record.kal7Quests,
    kal7ArcQuests: record.kal7ArcQuests,
    kal7AutoQuest: record.kal7AutoQuest,
  };
}

function tearDown(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  if (record.kal7AutoQuest?.battleOwned) setAutoBattle(ctx, unit.id, 'off');
  if (record.kal7TargetCombat?.owner === 'journey') stopKal7TargetCombat(unit, record);
  record.kal7AutoQuest = undefined;
  record.kal7WaitsFor = undefined;
  record.kal7NarrativeDialogue = undefined;
  markKal7StateChanged(record);
}

export function setKal7AutoQuest(ctx: WorldContext, pid: Id, on: boolean, questId?: string): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  const { meta: record, e: unit } = who;
  const running = record.kal7AutoQuest;
  if (!on) {
    if (running || record.kal7NarrativeDialogue || record.kal7TargetCombat?.owner === 'journey')
      tearDown(ctx, unit, record);
    return;
  }
  if (running?.waitsForTicket) running.waitsForTicket = false;
  if (running && (questId === undefined || running.questId === questId)) return;
  if (running) tearDown(ctx, unit, record);
  const inputs = kal7JourneyInputsOf(ctx, record);
  const journey = questId === undefined ? nextKal7Journey(inputs) : kal7JourneyForQuest(inputs, questId);
  if (!journey) return;
  const { phase, siteIndex } = journey;
  record.kal7AutoQuest = {
    questId: journey.questId,
    phase,
    siteIndex,
    suspended: false,
    ...(questId !== undefined && { manualSelection: true }),
  };
  markKal7StateChanged(record);
}

/** How far he has come. Of a zone that is held, no second counts before the last. */
function storySoFar({ kal7ArcQuests, kal7AutoQuest }: PlayerRecord): string {
  const state = kal7ArcQuests?.[kal7AutoQuest?.questId ?? ''];
  const holds = state && kal7CurrentStage(state)?.kind === 'survive-zone';
  return `${kal7AutoQuest?.siteIndex} ${state?.stageIndex} ${holds ? 0 : state?.stageProgress}`;
}

export function noteKal7JourneyDefeat(ctx: WorldContext, victim: Entity): void {
  const record = ctx.players.get(victim.id);
  const quest = record?.kal7AutoQuest;
  if (!quest) return;
  // He gets up elsewhere.
  waitAt({ record, quest }, undefined);
  // Who loses a duel isn't too weak for his story.
  if (quest.suspended || isKal7Occupied(ctx, victim)) return;
  const at = storySoFar(record);
  quest.defeats = { at, count: quest.defeats?.at === at ? quest.defeats.count + 1 : 1 };
}

export function updateAutoQuest(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    const quest = record.kal7AutoQuest;
    const unit = quest && quest.phase !== 'done' ? ctx.entities.get(record.entityId) : undefined;
    if (quest && unit && !unit.dead) play(ctx, { unit, record, quest });
  }
}

export interface Walker {
  readonly unit: Entity;
  readonly record: PlayerRecord;
  readonly quest: Kal7AutoQuestState;
  /** Noted by whichever rule has him stand. */
  waitsFor?: Kal7Waiting;
}

function play(ctx: WorldContext, walker: Walker): void {
  const { unit, record, quest } = walker;
  const dialogue = record.kal7NarrativeDialogue;
  if (dialogue) {
    if (ctx.time >= dialogue.completesAt) finishKal7NarrativeBeat(ctx, unit.id, dialogue.id);
    return;
  }
  if (unit.autoAttack && record.kal7TargetCombat) return;
  if ((quest.defeats?.count ?? 0) >= MOST_DEFEATS) {
    tearDown(ctx, unit, record);
    ctx.error(unit.id, kal7Messages.journeyGivenUp);
    return;
  }
  const def = kal7ArcQuest(quest.questId);
  if (def && !isKal7CampaignMap(ctx, def.mapId)) {
    tearDown(ctx, unit, record);
    return;
  }
  const steering = isKal7Steered(unit, record);
  if (steering || quest.suspended) {
    const paused = steering || quest.waitsForTicket === true;
    if (paused !== quest.suspended) markKal7StateChanged(record);
    quest.suspended = paused;
    quest.route = undefined;
    if (paused) return;
  }
  if (isKal7Busy(unit) || isKal7Occupied(ctx, unit) || turnsOnPursuer(ctx, unit)) return;
  if (!def) playLegacyQuest(ctx, walker);
  else if (!hasBetterJourney(ctx, walker, def)) playArcQuest(ctx, walker, def);
  noteKal7Waiting(record, walker.waitsFor);
}

/** Whoever runs on with them behind him has them all at once where he stops. */
function turnsOnPursuer(ctx: WorldContext, unit: Entity): boolean {
  const pursuer = kal7PursuerOf(ctx, unit);
  if (!pursuer) return false;
  // Where auto-battle is on as well, it goes for his target, and that may be somebody farther on who hasn't noticed him yet.
  if (ctx.entities.get(unit.targetId ?? -1)?.aggroTargetId !== unit.id) unit.targetId = pursuer.id;
  startKal7Retaliation(ctx, unit.id, pursuer.id);
  return true;
}

/** The story goes before errands, unless he has picked one himself. */
function hasBetterJourney(ctx: WorldContext, { unit, record, quest }: Walker, def: Kal7ArcQuestDef): boolean {
  const taken = record.kal7ArcQuests?.[def.questId];
  if (quest.manualSelection || (def.group === 'main' && taken)) return false;
  const best = nextKal7Journey({ ...kal7JourneyInputsOf(ctx, record), kal7AutoQuest: undefined });
  if (best?.questId === def.questId || (!best && taken)) return false;
  tearDown(ctx, unit, record);
  setKal7AutoQuest(ctx, unit.id, true);
  return true;
}

function playArcQuest(ctx: WorldContext, walker: Walker, def: Kal7ArcQuestDef): void {
  const { unit, record, quest } = walker;
  const state = record.kal7ArcQuests?.[def.questId];
  const current = kal7CurrentStages(record).find((row) => row.state === state);
  if (quest.waitsAt !== current?.key) waitAt(walker, undefined);
  if (quest.battleOwned && (!state || kal7CurrentStage(state)?.kind !== 'survive-zone')) {
    setAutoBattle(ctx, unit.id, 'off');
    quest.battleOwned = false;
  }
  // One of the day's orders may have drawn him in as he went by, and no road leads out of there.
  const trial = kal7TrialAround(ctx, record);
  const trialQuest = trial && trial.key !== current?.key ? kal7ArcQuest(trial.state.questId) : undefined;
  if (trial && trialQuest) playStage(ctx, walker, trialQuest, trial);
  else if (!state) {
    if (def.giverNpcId === '') goToBoard(ctx, walker, def);
    else speak(ctx, walker, def, def.giverNpcId, 'accept');
  } else if (state.state === 'done') {
    tearDown(ctx, unit, record);
    setKal7AutoQuest(ctx, unit.id, true);
  } else if (state.state === 'ready') {
    if (def.turnInNpcId === '') goToBoard(ctx, walker, def);
    else speak(ctx, walker, def, def.turnInNpcId, 'complete');
  } else if (current) playStage(ctx, walker, def, current);
}

export function speak(
  ctx: WorldContext,
  walker: Walker,
  def: Kal7ArcQuestDef,
  npcId: string,
  action: Kal7NpcAction,
): void {
  const { unit, record } = walker;
  const npc = findKal7QuestNpc(ctx, kal7NpcTemplateId(def.mapId, npcId), unit);
  if (!npc) return;
  const distance = distXZ(unit.pos, npc.pos);
  if (distance <= TALK_REACH) startKal7NarrativeBeat(ctx, unit.id, npc, def, action);
  else if (record.kal7Spent && distance >= SHORT_WALK) walker.waitsFor = 'strength';
  else stepKal7AutoQuest(ctx, walker, npc.pos);
}

function goToBoard(ctx: WorldContext, walker: Walker, def: Kal7ArcQuestDef): void {
  const { unit } = walker;
  const board = findKal7MapNoticeboard(ctx, def.mapId);
  if (!board) return;
  if (distXZ(unit.pos, board) <= BOARD_REACH) kal7RepeatableQuestAtBoard(ctx, unit.id, board.entityId);
  else stepKal7AutoQuest(ctx, walker, board.frontStandingPoint);
}

export function waitAt({ record, quest }: Pick<Walker, 'record' | 'quest'>, key: string | undefined): void {
  if (quest.waitsAt === key) return;
  quest.waitsAt = key;
  markKal7StateChanged(record);
}

export function stepKal7AutoQuest(ctx: WorldContext, { unit, record, quest }: Walker, target: Point): void {
  const speed = kal7MoveSpeed(unit);
  if (speed <= 0) return;
  const world = ctx.worldContent;
  const mapId = kal7ArcQuest(quest.questId)?.mapId;
  const way = kal7RouteWaypoint(unit.pos, target, kal7TravelPortals(world), kal7ProjectionsOf(ctx), world, mapId);
  if (callKal7Mount(ctx, unit, record, way)) return;
  quest.route = walkKal7Route(ctx, unit, way, speed, quest.route, { roads: world.roads, zones: world.zones });
}

const npcsByTemplate = new WeakMap<WorldContext, Map<string, Id[]>>();

/** The nearest of that template. People don't come and go, so they are listed once. */
export function findKal7QuestNpc(ctx: WorldContext, templateId: string, unit?: Entity): Entity | undefined {
  let known = npcsByTemplate.get(ctx);
  if (!known) {
    known = new Map();
    for (const { id, kind, templateId: own } of ctx.entities.values()) {
      if (kind === 'npc') known.set(own, [...(known.get(own) ?? []), id]);
    }
    npcsByTemplate.set(ctx, known);
  }
  const found = (known.get(templateId) ?? []).flatMap((id) => ctx.entities.get(id) ?? []);
  if (unit) found.sort((a, b) => distXZ(a.pos, unit.pos) - distXZ(b.pos, unit.pos));
  return found[0];
}

export function findKal7MapNoticeboard(ctx: WorldContext, mapId: string) {
  return ctx.worldContent.services.noticeboards.find((board) => board.id.includes(mapId));
}

function playLegacyQuest(ctx: WorldContext, walker: Walker): void {
  const { unit, record, quest } = walker;
  const states = record.kal7Quests?.[kal7LegacyQuest.id];
  if (quest.phase === 'to-site') {
    // He may have found some by hand, in an order of his own.
    const next = kal7LegacyQuest.sites.findIndex((_, index) => !states?.inspected.includes(index));
    const site = kal7LegacyQuest.sites[next];
    if (site) quest.siteIndex = next;
    if (states?.state !== 'active' || !site) quest.phase = 'return';
    else if (distXZ(unit.pos, site) <= CLUE_RADIUS) {
      ctx.notice(unit.id, kal7LegacyQuestAction(ctx, unit.id));
    } else if (record.kal7Spent) walker.waitsFor = 'strength';
    else stepKal7AutoQuest(ctx, walker, site);
    return;
  }
  const giver = findKal7QuestNpc(ctx, kal7LegacyQuest.giverTemplateId, unit);
  if (!giver) return;
  if (distXZ(unit.pos, giver.pos) > TALK_REACH) {
    stepKal7AutoQuest(ctx, walker, giver.pos);
    return;
  }
  ctx.notice(unit.id, kal7LegacyQuestAction(ctx, unit.id));
  if (record.kal7Quests?.[kal7LegacyQuest.id]?.state === 'done') {
    tearDown(ctx, unit, record);
    setKal7AutoQuest(ctx, unit.id, true);
  } else quest.phase = 'to-site';
}

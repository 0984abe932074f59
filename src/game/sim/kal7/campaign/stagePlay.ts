// What the auto quest does for a stage, by its family.
import {
  type Kal7ArcQuestDef,
  type Kal7StageFamily,
  kal7StageFamily,
  kal7StageTarget,
} from '../../../content/kal7/arc/arcQuest';
import { kal7PlacedStep, kal7StageObjectivePoint } from '../../../content/kal7/arc/objectivePoints';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { setAutoBattle } from '../autoplay/autoBattle';
import { startKal7TargetCombat } from '../autoplay/targetCombat';
import { findKal7MapNoticeboard, speak, stepKal7AutoQuest, type Walker, waitAt } from './autoQuest';
import { kal7EncounterMob, UNNOTICED } from './encounters';
import { escortRuns, startKal7Escort } from './escorts';
import { kal7ProjectionsOf } from './maps';
import { ownStageObject, startKal7QuestPickup } from './pickups';
import { STAGE_RADIUS } from './places';
import type { CurrentStage } from './stages';
import { giveUpLeftTrial, kal7CampaignTargetFor } from './trials';

// yards
const PICKUP_REACH = 5;
const FIGHT_REACH = 4;
const AT_TRAVEL_POINT = 12;
const AT_POINT = 6;
const AT_TRIAL = 2;
/** Where a zone still counts as held. */
const HOLDS_WITHIN = 12;
const AT_ESCORT = 4.5;
/** The board answers only who stands before it. */
const AT_BOARD = 1.5;

interface Scene {
  ctx: WorldContext;
  walker: Walker;
  def: Kal7ArcQuestDef;
  current: CurrentStage;
}

/** True when this is what he does now; else the next is asked. */
type Act = (scene: Scene) => boolean;

/** What lies there and who lives there come before the place itself. */
const CLEARS: readonly Act[] = [pickUp, drawBreath, fetchWhatLies, fight];

const acts: Readonly<Record<Kal7StageFamily, readonly Act[]>> = {
  talk: [speakToNext],
  deliver: [leaveDelivery, speakToNext],
  craft: [leaveToPlayer],
  tutorial: [leaveToPlayer],
  escort: [...CLEARS, bringAlong, goThere],
  escortSupplies: [...CLEARS, bringAlong, goThere],
  dungeon: [...CLEARS, enterTrial],
  defend: [...CLEARS, holdZone, goThere],
  travel: [...CLEARS, goThere],
  gather: [...CLEARS, goThere],
  inspect: [...CLEARS, goThere],
  interact: [...CLEARS, goThere],
  combat: [...CLEARS, goThere],
};

export function playStage(ctx: WorldContext, walker: Walker, def: Kal7ArcQuestDef, current: CurrentStage): void {
  const scene = { ctx, walker, def, current };
  acts[kal7StageFamily(current.stage.kind)].some((act) => act(scene));
}

function placeOf({ ctx, current: { state, stage } }: Scene): Point | null {
  const step = kal7PlacedStep(stage, state.stageProgress);
  return kal7StageObjectivePoint(state.questId, stage, step, kal7ProjectionsOf(ctx));
}

const isOwnDelivery = ({ current: { stage } }: Scene): boolean => stage.kind === 'deliver-local-materials';

function speakToNext({ ctx, walker, def, current: { stage, state } }: Scene): boolean {
  const target = kal7StageTarget(stage, state.stageProgress);
  if (target) speak(ctx, walker, def, target, 'advance');
  return true;
}

function pickUp({ ctx, walker: { unit, record }, current }: Scene): boolean {
  const lying = ownStageObject(ctx, record, current.key);
  if (!lying || distXZ(unit.pos, lying.pos) > PICKUP_REACH) return false;
  startKal7QuestPickup(ctx, unit.id, lying.id);
  return true;
}

function drawBreath({ walker }: Scene): boolean {
  if (walker.record.kal7Spent) walker.waitsFor = 'strength';
  return walker.record.kal7Spent === true;
}

function fetchWhatLies({ ctx, walker, current }: Scene): boolean {
  const lying = ownStageObject(ctx, walker.record, current.key);
  if (lying) stepKal7AutoQuest(ctx, walker, lying.pos);
  return lying !== undefined;
}

function ambusherOf(ctx: WorldContext, key: string): Entity | undefined {
  const ids = escortRuns(ctx).get(key)?.ambushIds ?? [];
  return ids.flatMap((id) => ctx.entities.get(id) ?? []).find((mob) => !mob.dead);
}

function fight({ ctx, walker, current: { key } }: Scene): boolean {
  const { unit } = walker;
  const foe = kal7CampaignTargetFor(ctx, unit, key) ?? kal7EncounterMob(ctx, key) ?? ambusherOf(ctx, key);
  if (!foe) return false;
  unit.targetId = foe.id;
  const away = distXZ(unit.pos, foe.pos);
  // A great foe waits for him, and is worth every drop; others would come meanwhile.
  if (foe.mobBoss && unit.hp < unit.maxHp && away <= UNNOTICED) walker.waitsFor = 'strength';
  else if (away > FIGHT_REACH || !hasLineOfSight(ctx, unit, foe)) stepKal7AutoQuest(ctx, walker, foe.pos);
  else startKal7TargetCombat(ctx, unit.id, 'journey');
  return true;
}

function bringAlong({ ctx, walker, current: { key } }: Scene): boolean {
  const { unit } = walker;
  const run = escortRuns(ctx).get(key);
  const npc = run?.npcId ? ctx.entities.get(run.npcId) : undefined;
  if (npc && !run?.started && distXZ(unit.pos, npc.pos) <= AT_ESCORT) startKal7Escort(ctx, unit, key);
  else if (npc) stepKal7AutoQuest(ctx, walker, npc.pos);
  return npc !== undefined;
}

function walkTo({ ctx, walker }: Scene, place: Point | null, near: number): void {
  if (place && distXZ(walker.unit.pos, place) > near) stepKal7AutoQuest(ctx, walker, place);
}

function goThere(scene: Scene): boolean {
  walkTo(scene, placeOf(scene), scene.current.stage.kind === 'travel' ? AT_TRAVEL_POINT : AT_POINT);
  return true;
}

function enterTrial(scene: Scene): boolean {
  giveUpLeftTrial(scene.ctx, scene.current.key);
  walkTo(scene, placeOf(scene), AT_TRIAL);
  return true;
}

/** Auto-battle holds it for him. */
function holdZone(scene: Scene): boolean {
  const { ctx, walker, current } = scene;
  const { unit, record, quest } = walker;
  const place = placeOf(scene);
  if (!place || current.stage.kind !== 'survive-zone') return false;
  const away = distXZ(unit.pos, place);
  if (quest.battleOwned && away > HOLDS_WITHIN) {
    // A fight has drawn him away; the two would pull him to and fro.
    setAutoBattle(ctx, unit.id, 'off');
    quest.battleOwned = false;
  }
  if (!quest.battleOwned && away > AT_POINT) return false;
  if (!quest.battleOwned && record.autoBattle?.mode !== 'battle') {
    // A pack in the wood beyond would draw him off the place.
    setAutoBattle(ctx, unit.id, 'battle', STAGE_RADIUS);
    quest.battleOwned = true;
  }
  walker.waitsFor = 'hold';
  return true;
}

function leaveDelivery(scene: Scene): boolean {
  return isOwnDelivery(scene) && leaveToPlayer(scene);
}

/** A lesson is learnt wherever he stands. */
function whereToWait(scene: Scene): readonly [place: Point | null | undefined, near: number] {
  const { ctx, def, current } = scene;
  if (current.stage.kind === 'system-tutorial') return [null, 0];
  if (isOwnDelivery(scene)) return [findKal7MapNoticeboard(ctx, def.mapId)?.frontStandingPoint, AT_BOARD];
  return [placeOf(scene), AT_POINT];
}

/** Lessons, workshop orders and deliveries are the player's own: he is only led to where they are done. */
function leaveToPlayer(scene: Scene): boolean {
  const { ctx, walker, current } = scene;
  const { unit, record, quest } = walker;
  const battle = record.autoBattle?.mode === 'battle' ? record.autoBattle : undefined;
  const hasBeenThere = quest.waitsAt === current.key;
  const [place, near] = whereToWait(scene);
  // From then on auto-battle may take him about.
  if (place && distXZ(unit.pos, place) > near && !(battle && hasBeenThere)) {
    waitAt(walker, undefined);
    stepKal7AutoQuest(ctx, walker, place);
    return true;
  }
  if (battle && !hasBeenThere) setAutoBattle(ctx, unit.id, 'battle', battle.acquireRadiusYards);
  waitAt(walker, current.key);
  walker.waitsFor = 'lesson';
  return true;
}

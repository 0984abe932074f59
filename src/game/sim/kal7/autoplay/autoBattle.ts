// A player may leave the fighting to his character: it keeps clearing the ground round the spot where he let go.

import type { AutoBattleState } from '../../../content/kal7/playerState';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { isRooted } from '../../auras/control';
import { isHostileTo } from '../../combat/relations';
import { findGridPath } from '../../movement/paths';
import { hasLineOfSight } from '../../movement/sight';
import { claimPathSearch } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { isKal7UltimateReady } from '../combat/attacks';
import { isKal7Silenced } from '../combat/controls';
import { markKal7StateChanged } from '../playerFields';
import { type AcquireCircle, kal7EngageRange } from './autoSkill';
import { type Kal7Pursuit, trackKal7Pursuit } from './pursuit';
import { type Kal7Route, walkKal7Route } from './routes';
import {
  ACQUIRE_RADIUS,
  engageKal7Target,
  isKal7Busy,
  isKal7LedByStory,
  isKal7Occupied,
  isKal7Steered,
  kal7MoveSpeed,
  kal7PursuerOf,
} from './targetCombat';
import { noteKal7Waiting } from './waiting';

const BLOCKED_SECONDS = 15;
const AT_ANCHOR = 2; // yards
/** So far from his ground he hasn't strayed: a door, a portal or a quest has taken him elsewhere. */
const LEFT_BEHIND = 250;
const CANDIDATES = 4;
const REACH_SPAN = 64;
/** Any sooner, and his foes would stand up faster than he can bear. */
const REFILL_SECONDS = 40;

/** What a running battle remembers; none of it is saved. */
interface Running {
  route?: Kal7Route;
  pursuit?: Kal7Pursuit;
  /** The story was walking him. */
  led?: boolean;
  blockedUntil: Map<Id, number>;
}

const running = new WeakMap<PlayerRecord, Running>();

function runningOf(record: PlayerRecord): Running {
  let state = running.get(record);
  if (!state) {
    state = { blockedUntil: new Map() };
    running.set(record, state);
  }
  return state;
}

export function setAutoBattle(
  ctx: WorldContext,
  pid: Id,
  mode: AutoBattleState['mode'],
  acquireRadiusYards = ACQUIRE_RADIUS,
): void {
  const who = ctx.resolve(pid);
  if (!who || (mode === 'off' && who.meta.autoBattle?.mode !== 'battle')) return;
  const { x, z } = who.e.pos;
  running.delete(who.meta);
  who.meta.autoBattle = { mode, anchorX: x, anchorZ: z, acquireRadiusYards, suspended: false };
  markKal7StateChanged(who.meta);
}

/** Who keeps to one ground has cleared it long before it fills again by itself. */
export function kal7RespawnSeconds({ players }: WorldContext, { tappedById }: Entity): number | null {
  const killer = players.get(tappedById ?? -1);
  return killer?.autoBattle?.mode === 'battle' && !isKal7LedByStory(killer) ? REFILL_SECONDS : null;
}

export function pickAutoBattleTarget(
  ctx: WorldContext,
  unit: Entity,
  anchor: Point,
  radius: number,
  blockedUntil: ReadonlyMap<Id, number>,
): Entity | null {
  const foes: Entity[] = [];
  ctx.grid.forEachInRadius(anchor.x, anchor.z, radius, (mob) => {
    if (mob.kind !== 'mob' || mob.dead || mob.ownerId !== null || mob.aiState === 'evade') return;
    if ((blockedUntil.get(mob.id) ?? 0) <= ctx.time && isHostileTo(ctx, unit, mob)) foes.push(mob);
  });
  foes.sort((a, b) => distXZ(unit.pos, a.pos) - distXZ(unit.pos, b.pos) || a.id - b.id);
  const near = foes.slice(0, CANDIDATES);
  const seen = near.filter((mob) => hasLineOfSight(ctx, unit, mob));
  const atHand = seen.find((mob) => distXZ(unit.pos, mob.pos) <= kal7EngageRange(unit, null));
  return (
    atHand ?? [...seen, ...near.filter((mob) => !seen.includes(mob))].find((mob) => isReachable(ctx, unit, mob)) ?? null
  );
}

function isReachable(ctx: WorldContext, unit: Entity, mob: Entity): boolean {
  if (!claimPathSearch(ctx)) return false;
  const options = { seed: ctx.cfg.seed, maxSpan: REACH_SPAN, fallbackToStraight: false };
  return findGridPath(unit.pos, mob.pos, options).length > 0;
}

export function updateAutoBattle(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    const battle = record.autoBattle;
    const unit = battle?.mode === 'battle' ? ctx.entities.get(record.entityId) : undefined;
    if (battle && unit && !unit.dead && !(unit.autoAttack && record.kal7TargetCombat)) {
      fightByItself(ctx, unit, record, battle);
    }
  }
}

/** A held key takes over at once; let go, the ground round him is his. */
function isSteered(unit: Entity, record: PlayerRecord, battle: AutoBattleState): boolean {
  const steering = isKal7Steered(unit, record);
  if (steering !== battle.suspended) {
    battle.suspended = steering;
    if (steering) markKal7StateChanged(record);
    else settle(unit, record, battle);
  }
  return steering;
}

function settle({ pos }: Entity, record: PlayerRecord, battle: AutoBattleState): void {
  battle.anchorX = pos.x;
  battle.anchorZ = pos.z;
  running.delete(record);
  markKal7StateChanged(record);
}

function fightByItself(ctx: WorldContext, unit: Entity, record: PlayerRecord, battle: AutoBattleState): void {
  if (isSteered(unit, record, battle) || isKal7Busy(unit) || isKal7Occupied(ctx, unit)) return;
  // Before another fight, but never while something is after him.
  const rests = record.kal7Spent && !ctx.engagedPids.has(unit.id);
  if (!record.kal7AutoQuest) noteKal7Waiting(record, rests ? 'strength' : undefined);
  if (rests) return;
  // He only strikes what comes near then. But the story stands still for whoever is at his heels, and may keep his distance.
  const led = isKal7LedByStory(record) && !record.kal7AutoQuest?.battleOwned && !kal7PursuerOf(ctx, unit);
  const isElsewhere = distXZ(unit.pos, { x: battle.anchorX, z: battle.anchorZ }) > LEFT_BEHIND;
  if (!led && (running.get(record)?.led || isElsewhere)) settle(unit, record, battle);
  const state = runningOf(record);
  state.led = led;
  const anchor = led ? unit.pos : { x: battle.anchorX, z: battle.anchorZ };
  const circle = { anchorX: anchor.x, anchorZ: anchor.z, acquireRadiusYards: battle.acquireRadiusYards };
  const target = currentTarget(ctx, unit, circle, state);
  if (!target) {
    if (led) return;
    if (distXZ(unit.pos, anchor) <= AT_ANCHOR) state.route = undefined;
    else if (!isRooted(unit)) state.route = walkKal7Route(ctx, unit, anchor, kal7MoveSpeed(unit), state.route);
    return;
  }
  const ultimate = isKal7UltimateReady(unit) && !isKal7Silenced(unit);
  if (engageKal7Target(ctx, unit, record, target, circle, ultimate) === 'acted') {
    state.route = undefined;
    state.pursuit = undefined;
    return;
  }
  if (led || isRooted(unit)) return;
  const { pursuit, stalled } = trackKal7Pursuit(state.pursuit, target.id, unit.pos, distXZ(unit.pos, target.pos));
  state.pursuit = pursuit;
  if (stalled) {
    state.blockedUntil.set(target.id, ctx.time + BLOCKED_SECONDS);
    state.route = undefined;
    unit.targetId = null;
  } else state.route = walkKal7Route(ctx, unit, target.pos, kal7MoveSpeed(unit), state.route);
}

function currentTarget(
  ctx: WorldContext,
  unit: Entity,
  { anchorX, anchorZ, acquireRadiusYards }: AcquireCircle,
  { blockedUntil }: Running,
): Entity | null {
  const anchor = { x: anchorX, z: anchorZ };
  const held = ctx.entities.get(unit.targetId ?? -1);
  const keeps =
    held?.kind === 'mob' &&
    !held.dead &&
    held.aiState !== 'evade' &&
    isHostileTo(ctx, unit, held) &&
    (blockedUntil.get(held.id) ?? 0) <= ctx.time &&
    distXZ(held.pos, anchor) <= acquireRadiusYards;
  if (keeps) return held;
  const found = pickAutoBattleTarget(ctx, unit, anchor, acquireRadiusYards, blockedUntil);
  // Between two fights he may look at whom he likes.
  if (found || held?.kind === 'mob') unit.targetId = found?.id ?? null;
  return found;
}

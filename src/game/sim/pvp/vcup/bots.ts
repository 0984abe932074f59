// How the village plays: one keeps goal, the nearest goes for the ball, and the others hold their lanes.
import { SOWFIELD } from '../../../content/contests/sowfield';
import type { Id } from '../../../content/shared/constants';
import { angleToward, distXZ, type Point, wrapAngle } from '../../../content/shared/geometry';
import { hash01 } from '../../../content/shared/noise';
import { clamp, lerp } from '../../../content/shared/numbers';
import { startCast } from '../../casting/startCast';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import {
  attackedGoalX,
  cupPlayer,
  cupSideOf,
  cupTeam,
  isCupInPlay,
  isCupKeeper,
  otherCupSide,
  type VcupBall,
  type VcupMatch,
} from './match';

// Ticks between decisions.
/** No part of the other, or one side's keeper would always see a shot sooner. */
const KEEPER_PERIOD = 5;
const FIELD_PERIOD = 7;

// Yards and seconds.
const ENGAGE_RADIUS = 3.2;
const SHOOTING_RADIUS = 11;
const SPRINT_DISTANCE = 4;
const LONGEST_LEAD = 0.9;
const PACE = 7; // yards a second
const AT_BALL = 1.6;
const KEEPER = { line: 1, span: 5.4, diveWithin: 6.2, diveSpeed: 6, diveSeconds: 1.2 };
const LANES = [0, 10, -10, 16, -16];
const SHOT_RANGE = 34;
const CLEARANCE = 0.45;
/** An empty goal makes them hasty. */
const SHOT_CHARGE = { placed: { base: 0.72, spread: 0.6 }, hasty: { base: 0.95, spread: 1.0 } };
/** Yards. */
const PASSING = { pressure: 3.5, lane: 2.5, gain: 6, gainUnderPressure: -8 };
/** From a ball in a keeper's hands. */
const RESPECT = 7;
const WARD = 4;
/** Radians. */
const TURN = { perTick: 0.6, runsWithin: 1.2 };

const { centre, goals, pitch } = SOWFIELD;

interface Play {
  ctx: WorldContext;
  match: VcupMatch;
  ball: VcupBall;
  side: CupSide;
  unit: Entity;
  record: PlayerRecord;
  attack: Point;
  own: Point;
  decides: boolean;
}

export function updateVcupBot(ctx: WorldContext, pid: Id, match: VcupMatch): void {
  const who = ctx.resolve(pid);
  const side = cupSideOf(match, pid);
  if (!who || !side) return;
  const { meta: record, e: unit } = who;
  record.moveInput.forward = false;
  const { ball, origin } = match;
  if (match.benched.has(pid) || !ball || !isCupInPlay(match)) return;
  const keeps = isCupKeeper(match, pid);
  const period = keeps ? KEEPER_PERIOD : FIELD_PERIOD;
  const z = centre.z + origin.z;
  const play: Play = {
    ctx,
    match,
    ball,
    side,
    unit,
    record,
    attack: { x: attackedGoalX(goals, side) + origin.x, z },
    own: { x: attackedGoalX(goals, otherCupSide(side)) + origin.x, z },
    decides: ctx.tickCount % period === pid % period,
  };
  if (ball.holderPid === pid) {
    if (play.decides) shoot(play);
  } else if (keeps) keepGoal(play);
  else if (chaserOf(play) === pid) chase(play);
  else support(play);
}

/** He turns like a man, and takes the ball round with him. */
function walk({ record, unit }: Play, to: Point, tolerance: number): void {
  if (distXZ(unit.pos, to) <= tolerance) return;
  const turn = wrapAngle(angleToward(unit.pos, to) - unit.facing);
  unit.facing = wrapAngle(unit.facing + clamp(turn, -TURN.perTick, TURN.perTick));
  record.moveInput.forward = Math.abs(turn) < TURN.runsWithin;
}

/** Between 0 and 1, another in each tick. */
const mood = ({ ctx, unit }: Play): number => hash01(ctx.tickCount, unit.id, ctx.cfg.seed);

/** Away from the keeper, if they see one. Most are well meant; some go over the bar, and some never arrive. */
function shoot(play: Play): void {
  const { ctx, unit, ball, attack, match, side } = play;
  const roll = mood(play);
  const away = distXZ(ball, attack);
  const keeper = cupTeam(match, otherCupSide(side)).find((pid) => isCupKeeper(match, pid));
  const keeperZ = ctx.entities.get(keeper ?? 0)?.pos.z ?? attack.z;
  const corner = keeperZ > attack.z ? -1 : keeperZ < attack.z ? 1 : match.rng.chance(0.5) ? 1 : -1;
  const placed = corner * match.rng.range(0.7, 1);
  // Its cosine places the shot between the posts.
  unit.facing = (side === 'A' ? 1 : -1) * Math.acos(clamp(placed, -1, 1));
  const { base, spread } = keeper === undefined ? SHOT_CHARGE.hasty : SHOT_CHARGE.placed;
  const charge = away > SHOOTING_RADIUS + ENGAGE_RADIUS ? CLEARANCE + roll * 0.2 : base + (roll - 0.5) * spread;
  castAhead(ctx, unit, 'sport_shoot', clamp(charge, 0.1, 1) * SHOT_RANGE);
}

function castAhead(ctx: WorldContext, unit: Entity, abilityId: string, yards: number): void {
  const { pos, facing } = unit;
  startCast(ctx, unit.id, abilityId, {
    aim: { x: pos.x + Math.sin(facing) * yards, z: pos.z + Math.cos(facing) * yards },
  });
}

const isReady = ({ cooldowns }: Entity, abilityId: string): boolean => !cooldowns.has(abilityId);

function keepGoal(play: Play): void {
  const { ctx, ball, side, unit, own, decides } = play;
  const forward = side === 'A' ? 1 : -1;
  const lineX = own.x + forward * KEEPER.line;
  const comesAt = -forward * ball.vx;
  const arrivesIn = comesAt > 1 ? Math.abs(ball.x - lineX) / comesAt : Infinity;
  const speed = Math.hypot(ball.vx, ball.vz);
  const arrivesZ = ball.z + ball.vz * arrivesIn;
  const watched = speed > 2 && Number.isFinite(arrivesIn) ? arrivesZ : ball.z;
  const z = clamp(watched, own.z - KEEPER.span, own.z + KEEPER.span);
  if (decides && ball.holderPid === null) {
    const danger = speed > KEEPER.diveSpeed && arrivesIn > 0 && arrivesIn < KEEPER.diveSeconds;
    if (distXZ(unit.pos, ball) <= ENGAGE_RADIUS && isReady(unit, 'sport_shoot')) {
      shoot(play);
      return;
    }
    if (danger && Math.abs(arrivesZ - own.z) < KEEPER.diveWithin && isReady(unit, 'sport_dive'))
      startCast(ctx, unit.id, 'sport_dive', { aim: { x: lineX, z: arrivesZ } });
  }
  walk(play, { x: lineX, z }, 0.4);
}

/** Of the mates who don't keep goal. */
function chaserOf({ ctx, match, ball, side }: Play): Id | null {
  let nearest: Id | null = null;
  let least = Infinity;
  for (const pid of cupTeam(match, side)) {
    const mate = isCupKeeper(match, pid) ? undefined : cupPlayer(ctx, match, pid);
    const gap = mate ? distXZ(mate.pos, ball) : Infinity;
    if (gap < least || (gap === least && nearest !== null && pid < nearest)) {
      least = gap;
      nearest = pid;
    }
  }
  return nearest;
}

/** How near a foe is to the straight way from one point to another. */
function clearance({ ctx, match, side }: Play, from: Point, to: Point): number {
  const [dx, dz] = [to.x - from.x, to.z - from.z];
  const length = dx * dx + dz * dz;
  let least = Infinity;
  for (const pid of cupTeam(match, otherCupSide(side))) {
    const foe = cupPlayer(ctx, match, pid);
    if (!foe) continue;
    const share = clamp(((foe.pos.x - from.x) * dx + (foe.pos.z - from.z) * dz) / Math.max(1e-6, length), 0, 1);
    least = Math.min(least, Math.hypot(from.x + share * dx - foe.pos.x, from.z + share * dz - foe.pos.z));
  }
  return least;
}

/** One who stands free, and nearer to their goal; under pressure anybody free will do. */
function freeMate(play: Play): Entity | null {
  const { ctx, match, ball, side, unit, attack } = play;
  const pressed = clearance(play, ball, ball) < PASSING.pressure;
  let best: Entity | null = null;
  let most = pressed ? PASSING.gainUnderPressure : PASSING.gain;
  for (const pid of cupTeam(match, side)) {
    const mate = pid === unit.id || isCupKeeper(match, pid) ? undefined : cupPlayer(ctx, match, pid);
    if (!mate) continue;
    const gain = distXZ(ball, attack) - distXZ(mate.pos, attack);
    if (gain <= most || clearance(play, ball, mate.pos) < PASSING.lane) continue;
    best = mate;
    most = gain;
  }
  return best;
}

function chase(play: Play): void {
  const { ctx, ball, unit, attack, own, match, decides } = play;
  const gap = distXZ(unit.pos, ball);
  const isFree = ball.holderPid === null;
  if (decides && isFree && gap <= ENGAGE_RADIUS) {
    if (distXZ(ball, attack) <= SHOOTING_RADIUS && isReady(unit, 'sport_shoot')) {
      shoot(play);
      return;
    }
    const mate = freeMate(play);
    if (mate && isReady(unit, 'sport_pass')) {
      unit.facing = angleToward(unit.pos, mate.pos);
      unit.targetId = mate.id;
      startCast(ctx, unit.id, 'sport_pass', { aim: { x: mate.pos.x, z: mate.pos.z } });
    }
  } else if (decides && isFree && gap > SPRINT_DISTANCE && isReady(unit, 'sport_second_wind')) {
    startCast(ctx, unit.id, 'sport_second_wind');
  }
  const { origin } = match;
  if (!isFree) {
    if (gap < RESPECT) walk(play, own, 0.3);
    return;
  }
  const lead = Math.min(LONGEST_LEAD, gap / PACE);
  // Who comes second to the ball stands in its way to the goal.
  const isDriven = Math.hypot(ball.vx, ball.vz) > 3 && clearance(play, ball, ball) < gap - 1;
  const ward = isDriven ? Math.min(0.5, WARD / distXZ(ball, own)) : 0;
  const goal =
    gap > AT_BALL
      ? {
          x: clamp(lerp(ball.x + ball.vx * lead, own.x, ward), pitch.minX + 1 + origin.x, pitch.maxX - 1 + origin.x),
          z: clamp(lerp(ball.z + ball.vz * lead, own.z, ward), pitch.minZ + 1 + origin.z, pitch.maxZ - 1 + origin.z),
        }
      : attack;
  walk(play, goal, 0.3);
}

function support(play: Play): void {
  const { match, ball, side, unit, attack, own } = play;
  const index = cupTeam(match, side).indexOf(unit.id);
  const goal = match.roles.get(unit.id) === 'striker' ? attack : own;
  const x = clamp(lerp(ball.x, goal.x, 0.5), pitch.minX + 2 + match.origin.x, pitch.maxX - 2 + match.origin.x);
  walk(play, { x, z: attack.z + LANES[index % LANES.length] }, 1.5);
}

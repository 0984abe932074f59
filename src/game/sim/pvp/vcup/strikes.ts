// What the players' moves do to the ball: kicks, passes, shots and dives.
import { SOWFIELD } from '../../../content/contests/sowfield';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { clamp } from '../../../content/shared/numbers';
import { applyKnockback } from '../../movement/forced';
import type { Entity } from '../../world/entity';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import {
  attackedGoalX,
  cupPlayer,
  cupSideOf,
  cupTeam,
  isCupInPlay,
  isCupKeeper,
  type VcupBall,
  type VcupMatch,
  vcupMatchOf,
} from './match';

/** Yards. */
const REACH = 4;
const REACH_WITHOUT_RANGE = 5;
const AT_HIS_FEET = 1.5;
const LEAST_AIM = 0.5;
const CATCH_RADIUS = 2.09;

const LEAST_SCALE = { kick: 0.3, shot: 0.35 };
const GRACE_CAP = { power: 16, loft: 3 };
const SHOT = { beyondLine: 3, spread: 6, insidePost: 0.6 };
const PASS = { basePower: 6, powerPerYard: 0.5, leadTicks: 6, alignment: 0.3 };
const HOLD_SECONDS = 3;
const DIVE_FORESIGHT = 1.2; // seconds

interface Strike {
  match: VcupMatch;
  side: CupSide;
  ball: VcupBall;
  reach: number;
}

export interface Kick {
  aim: Point | null;
  power: number;
  loft: number;
  range: number;
}

const ahead = ({ pos, facing }: Entity, yards: number): Point => ({
  x: pos.x + Math.sin(facing) * yards,
  z: pos.z + Math.cos(facing) * yards,
});

function wasInReach({ x, z, trail }: VcupBall, from: Point): boolean {
  if (distXZ({ x, z }, from) <= REACH) return true;
  for (let at = 0; at < trail.length; at += 2)
    if ((trail[at] - from.x) ** 2 + (trail[at + 1] - from.z) ** 2 <= REACH * REACH) return true;
  return false;
}

/** Forgets where the ball was: a blow can't be undone by who saw it too late. */
export function clearTrail({ x, z, trail }: VcupBall): void {
  for (let at = 0; at < trail.length; at += 2) {
    trail[at] = x;
    trail[at + 1] = z;
  }
}

/** Null for who may not play the ball now. */
function strikeOf(ctx: WorldContext, caster: Entity, reach: number): Strike | null {
  const match = vcupMatchOf(ctx, caster.id);
  const side = match && cupSideOf(match, caster.id);
  if (!match?.ball || !side || !isCupInPlay(match) || match.benched.has(caster.id)) return null;
  const { ball } = match;
  const playable = ball.holderPid === null ? wasInReach(ball, caster.pos) : ball.holderPid === caster.id;
  return playable ? { match, side, ball, reach: reach > 0 ? reach : REACH_WITHOUT_RANGE } : null;
}

export function noteVcupTouch(ball: VcupBall, pid: Id, side: CupSide): void {
  ball.lastTouchPid = pid;
  ball.lastTouchTeam = side;
}

function launch(
  ctx: WorldContext,
  { match, side, ball }: Strike,
  caster: Entity,
  toward: Point,
  power: number,
  loft: number,
): void {
  const early = match.kickoffGraceUntil > ctx.time;
  const speed = early ? Math.min(power, GRACE_CAP.power) : power;
  const length = Math.hypot(toward.x, toward.z);
  const [dirX, dirZ] =
    length > 1e-6 ? [toward.x / length, toward.z / length] : [Math.sin(caster.facing), Math.cos(caster.facing)];
  ball.holderPid = null;
  ball.holdUntil = 0;
  ball.looseUntil = 0;
  ball.vx = dirX * speed;
  ball.vz = dirZ * speed;
  ball.vy = early ? Math.min(loft, GRACE_CAP.loft) : loft;
  ball.lastKickPid = caster.id;
  ball.lastKickTeam = side;
  ball.lastKickAt = ctx.time;
  noteVcupTouch(ball, caster.id, side);
  clearTrail(ball);
}

const between = (from: Point, to: Point): Point => ({ x: to.x - from.x, z: to.z - from.z });

/** From the ball; or from the player, when the ball lies at his feet or almost where he aims. */
function directionTo(caster: Entity, ball: VcupBall, aim: Point): Point {
  const fromPlayer = distXZ(caster.pos, ball) < AT_HIS_FEET || distXZ(ball, aim) < LEAST_AIM;
  return between(fromPlayer ? caster.pos : ball, aim);
}

export function kickVcupBall(ctx: WorldContext, caster: Entity, { aim, power, loft, range }: Kick): void {
  const strike = strikeOf(ctx, caster, range);
  if (!strike) return;
  const goal = aim ?? ahead(caster, strike.reach);
  const scale = clamp(distXZ(strike.ball, goal) / strike.reach, LEAST_SCALE.kick, 1);
  launch(ctx, strike, caster, directionTo(caster, strike.ball, goal), power * scale, loft * scale);
}

/** The longer it was held, the further off its aim lies, and the harder and higher it goes. */
export function shootVcupBall(ctx: WorldContext, caster: Entity, { aim, power, loft, range }: Kick): void {
  const strike = strikeOf(ctx, caster, range);
  if (!strike) return;
  const { match, side, ball, reach } = strike;
  const { goals, mouth, centre } = SOWFIELD;
  const scale = clamp((aim ? distXZ(caster.pos, aim) : reach) / reach, LEAST_SCALE.shot, 1);
  const placed = centre.z + Math.cos(caster.facing) * SHOT.spread;
  const target = {
    x: match.origin.x + attackedGoalX(goals, side) + (side === 'A' ? SHOT.beyondLine : -SHOT.beyondLine),
    z: match.origin.z + clamp(placed, mouth.minZ + SHOT.insidePost, mouth.maxZ - SHOT.insidePost),
  };
  launch(ctx, strike, caster, between(ball, target), power * scale, loft * scale);
}

function isMate(ctx: WorldContext, match: VcupMatch, side: CupSide, caster: Entity, pid: Id): boolean {
  return pid !== caster.id && cupTeam(match, side).includes(pid) && cupPlayer(ctx, match, pid) !== undefined;
}

/** Whom he has targeted; else whoever stands nearest to where he aims. */
export function pickPassReceiver(
  ctx: WorldContext,
  match: VcupMatch,
  side: CupSide,
  caster: Entity,
  aim: Point | null,
  range: number,
): Entity | null {
  const chosen = caster.targetId;
  if (chosen !== null && isMate(ctx, match, side, caster, chosen)) return ctx.entities.get(chosen) ?? null;
  const wanted = between(caster.pos, aim ?? ahead(caster, 1));
  const length = Math.hypot(wanted.x, wanted.z) || 1;
  let best: Entity | null = null;
  let bestAlignment = PASS.alignment;
  for (const pid of cupTeam(match, side)) {
    const mate = isMate(ctx, match, side, caster, pid) && !isCupKeeper(match, pid) && ctx.entities.get(pid);
    if (!mate) continue;
    const distance = distXZ(caster.pos, mate.pos);
    if (distance <= 1e-6 || distance > range) continue;
    const way = between(caster.pos, mate.pos);
    const alignment = (way.x * wanted.x + way.z * wanted.z) / (distance * length);
    if (alignment <= bestAlignment) continue;
    best = mate;
    bestAlignment = alignment;
  }
  return best;
}

/** Into the receiver's run. */
export function passVcupBall(ctx: WorldContext, caster: Entity, { aim, power, loft, range }: Kick): void {
  const strike = strikeOf(ctx, caster, range);
  const mate = strike && pickPassReceiver(ctx, strike.match, strike.side, caster, aim, strike.reach);
  if (!strike || !mate) return;
  const { pos, prevPos } = mate;
  const lead = {
    x: pos.x + PASS.leadTicks * (pos.x - prevPos.x),
    z: pos.z + PASS.leadTicks * (pos.z - prevPos.z),
  };
  const distance = distXZ(strike.ball, lead);
  const needed = PASS.basePower + distance * PASS.powerPerYard;
  launch(ctx, strike, caster, directionTo(caster, strike.ball, lead), Math.min(power, needed), loft);
}

export function catchVcupBall(ctx: WorldContext, ball: VcupBall, pid: Id, side: CupSide): void {
  ball.holderPid = pid;
  ball.holdUntil = ctx.time + HOLD_SECONDS;
  ball.vx = ball.vy = ball.vz = 0;
  noteVcupTouch(ball, pid, side);
}

/** How far along a dive the ball will cross it. */
function crossingOf(ball: VcupBall, { pos }: Entity, dirX: number, dirZ: number): number | null {
  const [toX, toZ] = [ball.x - pos.x, ball.z - pos.z];
  const closing = ball.vx * dirZ - ball.vz * dirX;
  const seconds = -(toX * dirZ - toZ * dirX) / closing;
  if (!(seconds > 0 && seconds < DIVE_FORESIGHT)) return null;
  return toX * dirX + toZ * dirZ + seconds * (ball.vx * dirX + ball.vz * dirZ);
}

export function dashVcupPlayer(
  ctx: WorldContext,
  caster: Entity,
  aim: Point | null,
  distance: number,
  catchBall: boolean,
): void {
  const match = vcupMatchOf(ctx, caster.id);
  const side = match && cupSideOf(match, caster.id);
  if (!match || !side || !isCupInPlay(match) || match.benched.has(caster.id)) return;
  const way = between(caster.pos, aim ?? ahead(caster, 1));
  const length = Math.hypot(way.x, way.z);
  const [dirX, dirZ] =
    length > 1e-6 ? [way.x / length, way.z / length] : [Math.sin(caster.facing), Math.cos(caster.facing)];
  const { id, pos, facing } = caster;
  const { ball } = match;
  // Bots see a shot at once: if they too met the ball where it crosses their dive, none would pass them.
  const meetsBall = catchBall && ball?.holderPid === null && !match.bots.has(id);
  const crossing = meetsBall ? crossingOf(ball, caster, dirX, dirZ) : null;
  const far = crossing !== null && crossing > 0 ? Math.min(distance, crossing) : distance;
  applyKnockback(ctx, { id, facing, pos: { x: pos.x - dirX, y: pos.y, z: pos.z - dirZ } }, caster, far);
  if (catchBall && ball && ball.holderPid === null && distXZ(ball, caster.pos) <= CATCH_RADIUS)
    catchVcupBall(ctx, ball, id, side);
}

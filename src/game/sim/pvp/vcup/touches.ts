// The loose ball among the players: keepers take it, runners push it along, and bodies stop it.
import { SOWFIELD } from '../../../content/contests/sowfield';
import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { hasLostControl } from '../../auras/control';
import { deedOnCupSave } from '../../deeds/contests';
import type { Entity } from '../../world/entity';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { cupPlayer, cupTeam, isCupKeeper, type VcupBall, type VcupMatch } from './match';
import { catchVcupBall, noteVcupTouch } from './strikes';

const SIDES = ['A', 'B'] as const;
const CONTACT_RADIUS = 1.8; // yards
const KICKER_WAITS = 0.4; // seconds

/** Yards, and yards a second. */
const SAVE = { speed: 2, reach: 2.2, height: 2 };

/** Higher than `height` above the ground it is out of reach; faster than `speed`, as he meets it, it can't be tamed. */
const TRAP = { height: 1, speed: 17 };
/** At rest within this of straight ahead, it stays where it lies: drawn to his toes, he would hide it from his own player. */
const LIES_BEFORE = { angle: Math.PI / 4, speed: 0.5 };
const BUMP = { height: 1.8, reach: 0.9, keeps: 0.45 };

/** A runner knocks it on a little faster than he runs, and catches up with it again. */
const DRIBBLE = { ahead: 1.1, push: 1.6, pull: 5, mostPull: 5 };

/** Two opponents this equally near are at it together, and it springs away from both. */
const TUSSLE = { margin: 0.9, speed: { min: 6, max: 10 }, loose: 0.45 };

function isInGoalBox(match: VcupMatch, side: CupSide, { pos }: Entity): boolean {
  const { goals, mouth, goalBox } = SOWFIELD;
  const goal = side === 'A' ? goals.west : goals.east;
  const depth = (goal.x + match.origin.x - pos.x) * goal.outward;
  const z = pos.z - match.origin.z;
  return depth >= -1 && depth <= goalBox.deep && z >= mouth.minZ - goalBox.wider && z <= mouth.maxZ + goalBox.wider;
}

function trySaves(ctx: WorldContext, match: VcupMatch, ball: VcupBall, height: number): boolean {
  if (height > SAVE.height || Math.hypot(ball.vx, ball.vz) < SAVE.speed) return false;
  for (const side of SIDES) {
    if (side === 'A' ? ball.vx >= 0 : ball.vx <= 0) continue;
    for (const pid of cupTeam(match, side)) {
      const keeper = isCupKeeper(match, pid) ? cupPlayer(ctx, match, pid) : undefined;
      if (!keeper || distXZ(keeper.pos, ball) > SAVE.reach || !isInGoalBox(match, side, keeper)) continue;
      catchVcupBall(ctx, ball, pid, side);
      deedOnCupSave(ctx, match, pid);
      return true;
    }
  }
  return false;
}

function nearest(ctx: WorldContext, match: VcupMatch, side: CupSide, ball: VcupBall): number {
  let least = Infinity;
  for (const pid of cupTeam(match, side)) {
    const unit = cupPlayer(ctx, match, pid);
    if (unit && !hasLostControl(unit)) least = Math.min(least, distXZ(unit.pos, ball));
  }
  return least;
}

/** Whoever is looked at first would win every tussle; so nobody does. */
function springLoose(ctx: WorldContext, match: VcupMatch, ball: VcupBall): void {
  const heading = match.rng.range(0, 2 * Math.PI);
  const speed = match.rng.range(TUSSLE.speed.min, TUSSLE.speed.max);
  ball.vx = Math.sin(heading) * speed;
  ball.vz = Math.cos(heading) * speed;
  ball.looseUntil = ctx.time + TUSSLE.loose;
}

/** False when it comes too fast for him. */
function trap(ball: VcupBall, { pos, prevPos, facing }: Entity): boolean {
  const vx = (pos.x - prevPos.x) / TICK_SECONDS;
  const vz = (pos.z - prevPos.z) / TICK_SECONDS;
  if (Math.hypot(ball.vx - vx, ball.vz - vz) > TRAP.speed) return false;
  const pace = Math.hypot(vx, vz);
  const [dirX, dirZ] = pace > 0.5 ? [vx / pace, vz / pace] : [Math.sin(facing), Math.cos(facing)];
  const ahead = (ball.x - pos.x) * dirX + (ball.z - pos.z) * dirZ;
  const isAtRest = Math.max(pace, Math.hypot(ball.vx, ball.vz)) < LIES_BEFORE.speed;
  if (isAtRest && ahead > Math.cos(LIES_BEFORE.angle) * distXZ(pos, ball)) return true;
  const [offX, offZ] = [pos.x + dirX * DRIBBLE.ahead - ball.x, pos.z + dirZ * DRIBBLE.ahead - ball.z];
  // Already running on before him: let it roll.
  if (pace > 0.5 && offX * dirX + offZ * dirZ < 0 && ball.vx * dirX + ball.vz * dirZ > 0) {
    const aside = offX * dirZ - offZ * dirX;
    if (Math.abs(aside) < 0.4) return true;
  }
  const pull = Math.min(DRIBBLE.pull, DRIBBLE.mostPull / Math.max(1e-6, Math.hypot(offX, offZ)));
  const push = pace > 0.5 ? DRIBBLE.push : 0;
  ball.vx = vx + dirX * push + offX * pull;
  ball.vz = vz + dirZ * push + offZ * pull;
  ball.vy = Math.min(0, ball.vy);
  return true;
}

/** It springs off his body; not from one whom it is already leaving. */
function bump(ball: VcupBall, { pos, prevPos }: Entity): boolean {
  const gap = distXZ(pos, ball);
  if (gap < 1e-3 || gap > BUMP.reach) return false;
  const [normalX, normalZ] = [(ball.x - pos.x) / gap, (ball.z - pos.z) / gap];
  const vx = ball.vx - (pos.x - prevPos.x) / TICK_SECONDS;
  const vz = ball.vz - (pos.z - prevPos.z) / TICK_SECONDS;
  const into = vx * normalX + vz * normalZ;
  if (into >= 0) return false;
  ball.vx = (ball.vx - 2 * into * normalX) * BUMP.keeps;
  ball.vz = (ball.vz - 2 * into * normalZ) * BUMP.keeps;
  return true;
}

/** Only while nobody holds it. */
export function touchLooseVcupBall(ctx: WorldContext, match: VcupMatch, ball: VcupBall, ground: number): void {
  const height = ball.y - ground;
  const isOutOfReach = trySaves(ctx, match, ball, height) || height > BUMP.height || ball.looseUntil > ctx.time;
  const gapA = isOutOfReach ? Infinity : nearest(ctx, match, 'A', ball);
  const gapB = isOutOfReach ? Infinity : nearest(ctx, match, 'B', ball);
  if (Math.min(gapA, gapB) > CONTACT_RADIUS) return;
  const isLow = height <= TRAP.height;
  if (isLow && Math.max(gapA, gapB) <= CONTACT_RADIUS && Math.abs(gapA - gapB) <= TUSSLE.margin) {
    springLoose(ctx, match, ball);
    return;
  }
  const nearer = gapA < gapB ? 'A' : 'B';
  for (const side of SIDES) {
    for (const pid of cupTeam(match, side)) {
      const unit = cupPlayer(ctx, match, pid);
      if (!unit || distXZ(unit.pos, ball) > CONTACT_RADIUS) continue;
      if (ball.lastKickPid === pid && ctx.time - ball.lastKickAt < KICKER_WAITS) continue;
      const mayTrap = side === nearer && isLow && !hasLostControl(unit);
      if ((mayTrap && trap(ball, unit)) || bump(ball, unit)) noteVcupTouch(ball, pid, side);
    }
  }
}

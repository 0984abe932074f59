// A ball game from the call to the pitch to the way home.

import { valeCupBallTemplate } from '../../../content/contests/ball';
import { SOWFIELD } from '../../../content/contests/sowfield';
import { CUP_GOALS_TO_WIN, CUP_TIMES, type CupBracket, practiceOrigin } from '../../../content/contests/vcup';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { clamp } from '../../../content/shared/numbers';
import { SeededRandom } from '../../../content/shared/random';
import { groundHeight } from '../../../content/terrain/height';
import { refreshKnownAbilities } from '../../casting/known';
import { deedOnCupEnd, deedOnCupGoal } from '../../deeds/contests';
import { dropFromThreat } from '../../mobs/threat';
import { dismissCompanions } from '../../pets/summoning';
import { createMob } from '../../world/population/units';
import type { CupSide, VcupPhase } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { combatantOf } from '../arena/matches';
import { borrowFighter, readyArenaFighter, returnFighter } from '../lending';
import { easeIntoPocket, stepVcupBall } from './ball';
import { settleVcupBets } from './bets';
import {
  cupPids,
  cupSideOf,
  cupTeam,
  otherCupSide,
  TRAIL_TICKS,
  type VcupBall,
  type VcupMatch,
  vcupMatchOf,
} from './match';
import { ejectVcupIntruders, keepOnPitch, placeVcupKickoff, separateVcupPlayers } from './placing';
import { recordVcupResult, recordVcupResults } from './results';
import { clearTrail } from './strikes';
import { balanceRoles, type CupTeam } from './teams';
import { touchLooseVcupBall } from './touches';

const HELD = { ahead: 0.5, height: 0.9 }; // yards
const SEED_STEP = 7919;

interface Kind {
  rated?: boolean;
  exhibition?: boolean;
  practice?: VcupMatch['practice'];
}

export function startVcupMatch(
  ctx: WorldContext,
  bracket: CupBracket,
  a: CupTeam,
  b: CupTeam,
  { rated = false, exhibition = false, practice = null }: Kind,
): VcupMatch | null {
  const { vcup } = ctx;
  const pids = [...a.pids, ...b.pids];
  if (!vcup || (vcup.match && !practice) || pids.some((pid) => !ctx.resolve(pid))) return null;
  for (const team of [a, b]) balanceRoles(team, bracket);
  const bots = new Set([...a.bots, ...b.bots]);
  const id = vcup.nextMatchId++;
  const match: VcupMatch = {
    id,
    bracket,
    phase: 'briefing',
    timer: 0,
    briefingTimer: CUP_TIMES.briefing,
    ready: new Set(bots),
    clock: 0,
    goldenClock: 0,
    golden: false,
    scoreA: 0,
    scoreB: 0,
    nationA: a.nation,
    nationB: b.nation,
    awayPalette: a.nation === b.nation,
    teamA: a.pids,
    teamB: b.pids,
    bots,
    roles: new Map([...a.roles, ...b.roles]),
    rated,
    exhibition,
    benched: new Set(),
    resolved: new Set(),
    goals: new Map(),
    kickoffTeam: 'A',
    kickoffGraceUntil: 0,
    ball: null,
    pocket: null,
    ended: false,
    bets: { poolA: 0, poolB: 0, wagers: new Map(), settled: false },
    guildEntry: new Map([...a.guilds, ...b.guilds]),
    origin: practice ? practiceOrigin(practice.slot) : { x: 0, z: 0 },
    practice,
    returns: new Map(),
    preMatchPools: new Map(),
    preMatchPets: new Map(),
    rng: new SeededRandom(ctx.cfg.seed + id * SEED_STEP),
  };
  if (practice) vcup.practices.push(match);
  else vcup.match = match;
  vcup.revision++;
  for (const pid of pids) seat(ctx, match, pid);
  placeVcupKickoff(ctx, match);
  for (const pid of pids) greet(ctx, match, pid);
  return match;
}

/** His class's abilities and his pets stay out of it. */
function seat(ctx: WorldContext, match: VcupMatch, pid: Id): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  const { meta: record, e: unit } = who;
  if (!match.bots.has(pid)) {
    borrowFighter(ctx, match, unit);
    dismissCompanions(ctx, unit);
    // The truce keeps creatures from beginning, not from going on.
    dropFromThreat(ctx, pid);
  }
  ctx.vcup?.seats.set(pid, match);
  record.vcupKit = match.roles.get(pid) ?? 'allrounder';
  refreshKnownAbilities(ctx, record, false);
  record.wireRev++;
}

function greet(ctx: WorldContext, match: VcupMatch, pid: Id): void {
  const unit = ctx.entities.get(pid);
  const team = cupSideOf(match, pid);
  if (!unit || !team) return;
  readyArenaFighter(ctx, unit, { clearPrep: true });
  const { bracket, nationA, nationB } = match;
  const listed = (pids: readonly Id[]) => pids.filter((id) => id !== pid).map((id) => combatantOf(ctx, id));
  const sides = { allies: listed(cupTeam(match, team)), enemies: listed(cupTeam(match, otherCupSide(team))) };
  ctx.emit({ type: 'vcupFound', bracket, nationA, nationB, team, ...sides, pid });
}

/** Back to where he was, with all that he was. */
function giveBack(ctx: WorldContext, match: VcupMatch, pid: Id): void {
  const who = ctx.resolve(pid);
  ctx.vcup?.seats.delete(pid);
  if (!who) return;
  who.meta.vcupKit = null;
  if (match.bots.has(pid)) return;
  refreshKnownAbilities(ctx, who.meta, false);
  who.meta.wireRev++;
  returnFighter(ctx, match, who.e);
}

// The tick.

export function updateVcupMatch(ctx: WorldContext, match: VcupMatch): void {
  if (!match.ended) countPresent(ctx, match);
  STEPS[match.phase](ctx, match);
  if (ctx.vcup?.match !== match && !ctx.vcup?.practices.includes(match)) return;
  if (match.phase !== 'over') ejectVcupIntruders(ctx, match);
  if (match.phase !== 'over' && match.phase !== 'goal') separateVcupPlayers(ctx, match);
  keepOnPitch(ctx, match);
}

/** A side that nobody is left of has lost. Bots don't play on among themselves for people who have gone. */
function countPresent(ctx: WorldContext, match: VcupMatch): void {
  for (const pid of cupPids(match)) if (!ctx.entities.has(pid)) match.benched.add(pid);
  const isThere = (pid: Id) => !match.benched.has(pid);
  const hasPeople = match.exhibition || cupPids(match).some((pid) => isThere(pid) && !match.bots.has(pid));
  const a = hasPeople && match.teamA.some(isThere);
  const b = hasPeople && match.teamB.some(isThere);
  if (!a || !b) endVcupMatch(ctx, match, a ? 'A' : b ? 'B' : null);
}

const STEPS: Record<VcupPhase, (ctx: WorldContext, match: VcupMatch) => void> = {
  briefing(ctx, match) {
    match.briefingTimer -= TICK_SECONDS;
    const waitsForBets = match.exhibition || (!match.practice && ctx.cfg.valeCupShowcase === true);
    const allReady = !waitsForBets && cupPids(match).every((pid) => match.ready.has(pid) || match.benched.has(pid));
    if (!allReady && match.briefingTimer > 0) return;
    match.phase = 'countdown';
    match.timer = CUP_TIMES.countdown;
    spawnVcupBall(ctx, match);
    callOut(ctx, match, CUP_TIMES.countdown);
  },

  countdown(ctx, match) {
    const before = Math.ceil(match.timer);
    match.timer -= TICK_SECONDS;
    const left = Math.ceil(match.timer);
    if (left !== before && left > 0) callOut(ctx, match, left);
    if (match.timer > 0) return;
    match.phase = 'active';
    kickOff(ctx, match);
  },

  active(ctx, match) {
    match.clock += TICK_SECONDS;
    playOn(ctx, match);
    if (match.phase !== 'active' || match.clock < CUP_TIMES.regular) return;
    const { scoreA, scoreB } = match;
    if (scoreA !== scoreB) endVcupMatch(ctx, match, scoreA > scoreB ? 'A' : 'B');
    else {
      match.golden = true;
      match.phase = 'golden';
    }
  },

  golden(ctx, match) {
    match.goldenClock += TICK_SECONDS;
    playOn(ctx, match);
    if (match.phase === 'golden' && match.goldenClock >= CUP_TIMES.golden) endVcupMatch(ctx, match, null);
  },

  goal(ctx, match) {
    match.timer -= TICK_SECONDS;
    const { ball, pocket, pendingWinner } = match;
    if (ball && pocket) {
      const ground = groundUnder(ctx, ball);
      inPitchFrame(ball, match.origin, () => easeIntoPocket(ball, pocket, ground));
      syncBall(ctx, ball);
    }
    if (match.timer > 0) return;
    if (pendingWinner) {
      endVcupMatch(ctx, match, pendingWinner);
      return;
    }
    match.pocket = null;
    match.phase = match.golden ? 'golden' : 'active';
    kickOff(ctx, match);
  },

  over(ctx, match) {
    match.timer -= TICK_SECONDS;
    if (match.timer <= 0) closeVcupMatch(ctx, match);
  },
};

/** Where its events happen: near enough to the whole ground for everybody there to hear them. */
const effectPoint = ({ origin }: VcupMatch): Point => ({
  x: SOWFIELD.centre.x + origin.x,
  z: SOWFIELD.centre.z + origin.z,
});

function callOut(ctx: WorldContext, match: VcupMatch, seconds: number): void {
  ctx.emit({ type: 'vcupCountdown', seconds, ...effectPoint(match) });
}

/** Everybody to his place, and the ball to the centre spot. */
function kickOff(ctx: WorldContext, match: VcupMatch): void {
  placeVcupKickoff(ctx, match);
  if (match.ball) resetBall(ctx, match, match.ball);
  match.kickoffGraceUntil = ctx.time + CUP_TIMES.kickoffGrace;
  ctx.emit({ type: 'vcupKickoff', ...effectPoint(match) });
}

function resetBall(ctx: WorldContext, match: VcupMatch, ball: VcupBall): void {
  const { x, z } = effectPoint(match);
  Object.assign(ball, ctx.groundPos(x, z), { vx: 0, vy: 0, vz: 0 }, untouched);
  clearTrail(ball);
  const unit = ctx.entities.get(ball.entityId);
  if (unit) Object.assign(unit.prevPos, { x, y: ball.y, z });
  syncBall(ctx, ball);
}

const untouched = {
  holderPid: null,
  holdUntil: 0,
  lastKickPid: null,
  lastKickTeam: null,
  lastKickAt: Number.NEGATIVE_INFINITY,
  lastTouchPid: null,
  lastTouchTeam: null,
  looseUntil: 0,
};

export function spawnVcupBall(ctx: WorldContext, match: VcupMatch): VcupBall {
  const { x, z } = effectPoint(match);
  const unit = createMob(ctx.nextId++, valeCupBallTemplate, valeCupBallTemplate.minLevel, ctx.groundPos(x, z));
  unit.hostile = false;
  ctx.addEntity(unit);
  const trail = new Float64Array(2 * TRAIL_TICKS);
  match.ball = { entityId: unit.id, ...unit.pos, vx: 0, vy: 0, vz: 0, ...untouched, trail };
  clearTrail(match.ball);
  return match.ball;
}

function syncBall(ctx: WorldContext, { entityId, x, y, z, vy, holderPid }: VcupBall): void {
  const unit = ctx.entities.get(entityId);
  if (!unit) return;
  unit.pos.x = x;
  unit.pos.y = y;
  unit.pos.z = z;
  unit.onGround = vy === 0 && holderPid === null;
}

const groundUnder = ({ cfg }: WorldContext, { x, z }: Point): number => groundHeight(x, z, cfg.seed);

function inPitchFrame<Answer>(ball: VcupBall, { x, z }: Point, step: () => Answer): Answer {
  ball.x -= x;
  ball.z -= z;
  const answer = step();
  ball.x += x;
  ball.z += z;
  return answer;
}

function playOn(ctx: WorldContext, match: VcupMatch): void {
  const { ball } = match;
  if (!ball) return;
  const latest = 2 * (ctx.tickCount % TRAIL_TICKS);
  ball.trail[latest] = ball.x;
  ball.trail[latest + 1] = ball.z;
  const holder = ball.holderPid === null ? undefined : ctx.entities.get(ball.holderPid);
  if (holder && ctx.time < ball.holdUntil) {
    const { pos, facing } = holder;
    const { pitch } = SOWFIELD;
    const { x, z } = match.origin;
    // A keeper who has fallen into his own net has still saved it.
    ball.x = clamp(pos.x + Math.sin(facing) * HELD.ahead, pitch.minX + x, pitch.maxX + x);
    ball.y = pos.y + HELD.height;
    ball.z = clamp(pos.z + Math.cos(facing) * HELD.ahead, pitch.minZ + z, pitch.maxZ + z);
  } else {
    ball.holderPid = null;
    const ground = groundUnder(ctx, ball);
    const scored = inPitchFrame(ball, match.origin, () => stepVcupBall(ball, ground));
    if (scored) scoreVcupGoal(ctx, match, ball, scored);
    else touchLooseVcupBall(ctx, match, ball, ground);
  }
  syncBall(ctx, ball);
}

/** The last to kick it there, else the last to touch it; nobody, if that was one of the others. */
function scorerOf({ time }: WorldContext, ball: VcupBall, side: CupSide): Id | null {
  const { lastKickPid, lastKickTeam, lastKickAt, lastTouchPid, lastTouchTeam } = ball;
  if (lastKickTeam === side && time - lastKickAt <= CUP_TIMES.credit) return lastKickPid;
  return lastTouchTeam === side ? lastTouchPid : null;
}

export function scoreVcupGoal(ctx: WorldContext, match: VcupMatch, ball: VcupBall, side: CupSide): void {
  if (side === 'A') match.scoreA += 1;
  else match.scoreB += 1;
  const { scoreA, scoreB, nationA, nationB } = match;
  const scorer = scorerOf(ctx, ball, side);
  // Nobody is praised for a goal into his own net.
  const scorerName = ctx.players.get(scorer ?? 0)?.name ?? '';
  const score = { scoreA, scoreB, nationA, nationB };
  ctx.emit({ type: 'vcupGoal', scorerName, team: side, ...score, ...effectPoint(match) });
  if (scorer !== null) deedOnCupGoal(ctx, match, scorer);
  match.pocket = side === 'A' ? 'east' : 'west';
  match.kickoffTeam = otherCupSide(side);
  match.phase = 'goal';
  match.timer = CUP_TIMES.afterGoal;
  if (match.golden || Math.max(scoreA, scoreB) >= CUP_GOALS_TO_WIN) match.pendingWinner = side;
  if (ctx.vcup) ctx.vcup.revision++;
}

// The end.

export function endVcupMatch(ctx: WorldContext, match: VcupMatch, winner: CupSide | null): void {
  if (match.ended) return;
  match.ended = true;
  recordVcupResults(ctx, match, winner);
  settleVcupBets(ctx, match, winner);
  const { scoreA, scoreB, nationA, nationB } = match;
  ctx.emit({ type: 'vcupEnd', scoreA, scoreB, nationA, nationB, winner, ...effectPoint(match) });
  for (const pid of cupPids(match)) {
    if (ctx.entities.has(pid) && !match.benched.has(pid))
      ctx.emit({ type: 'vcupResult', won: winner === cupSideOf(match, pid), draw: winner === null, pid });
  }
  deedOnCupEnd(ctx, match, winner);
  match.phase = 'over';
  match.timer = CUP_TIMES.afterEnd;
  if (ctx.vcup) ctx.vcup.revision++;
}

export function closeVcupMatch(ctx: WorldContext, match: VcupMatch): void {
  const { vcup } = ctx;
  if (!vcup) return;
  for (const pid of cupPids(match)) if (vcup.seats.get(pid) === match) giveBack(ctx, match, pid);
  if (match.ball) ctx.dropEntity(match.ball.entityId);
  match.ball = null;
  if (vcup.match === match) vcup.match = null;
  vcup.practices = vcup.practices.filter((practice) => practice !== match);
  vcup.revision++;
}

export function benchVcupPlayer(ctx: WorldContext, pid: Id): void {
  const match = vcupMatchOf(ctx, pid);
  const record = ctx.players.get(pid);
  if (!match || !record || match.benched.has(pid)) return;
  match.benched.add(pid);
  if (match.ball?.holderPid === pid) match.ball.holderPid = null;
  if (match.ended || !match.rated || match.bots.has(pid)) return;
  recordVcupResult(ctx, match, pid, 'loss');
  ctx.vcup?.deserters.set(record.name.toLowerCase(), ctx.time + CUP_TIMES.desertion);
}

/** He leaves the world: given back first, so that nobody is saved on the pitch. */
export function leaveVcupMatch(ctx: WorldContext, pid: Id): void {
  const match = vcupMatchOf(ctx, pid);
  if (!match) return;
  benchVcupPlayer(ctx, pid);
  giveBack(ctx, match, pid);
}

export function readyForVcup(ctx: WorldContext, pid: Id): boolean {
  const match = vcupMatchOf(ctx, pid);
  if (match?.phase !== 'briefing' || match.benched.has(pid)) return false;
  match.ready.add(pid);
  return true;
}

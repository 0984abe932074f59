// Thornhollow Fields, tick by tick: the gates, the fallen, the runes, the flags, the clock.
import {
  battlegroundOrigin,
  bgRuneTypes,
  FIELD_TIMES,
  FIELD_WARNINGS,
  type FieldTeam,
  fieldTeams,
  RUNE_REACH,
  type RuneType,
} from '../../../content/contests/battleground';
import { bgFieldKeeps, bgFieldTeams, bgFieldYards, type FieldYard } from '../../../content/contests/field/places';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { clamp } from '../../../content/shared/numbers';
import { applyAura } from '../../auras/applyAura';
import { revivePlayer } from '../../combat/spirit';
import { isBlocked } from '../../movement/colliders';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { readyArenaFighter, sendFighter } from '../lending';
import { battlegroundMessages as text } from '../messages';
import { hideObject, onField, showRune } from './entering';
import { updateFlags } from './flags';
import { type BattlegroundMatch, type BattlegroundRune, fieldTeamOf, fightersOf } from './match';
import { offerBackfills, updateProposals } from './proposals';
import { FIELD_COLOR, matchmakeBattleground } from './queue';
import { finishBattleground, releaseBattlegroundFighters } from './result';

const FIGHT_COLOR = '#ff5a3c';
/** So far within their graveyard the spirits are held. */
const YARD_MARGIN = 1.6; // yards
const BODY = 0.5;
const TEAMS = [0, 1] as const;

/** Once a tick. */
export function updateBattlegrounds(ctx: WorldContext): void {
  if (ctx.bgProposals.length > 0 || ctx.bgProposalLockouts.size > 0) updateProposals(ctx);
  offerBackfills(ctx);
  matchmakeBattleground(ctx);
  if (ctx.bgMatches.size === 0) return;
  for (const match of new Set(ctx.bgMatches.values())) {
    if (match.state === 'countdown') countDown(ctx, match);
    else if (match.state === 'active') fightOn(ctx, match);
    else {
      match.timer -= TICK_SECONDS;
      if (match.timer <= 0) releaseBattlegroundFighters(ctx, match);
    }
  }
}

function localOf({ slot }: BattlegroundMatch, { pos }: Entity): Point {
  const origin = battlegroundOrigin(slot);
  return { x: pos.x - origin.x, z: pos.z - origin.z };
}

const isWithin = (yard: FieldYard, { x, z }: Point, margin = 0): boolean =>
  Math.abs(x - yard.x) <= yard.hw - margin && Math.abs(z - yard.z) <= yard.hd - margin;

function countDown(ctx: WorldContext, match: BattlegroundMatch): void {
  for (const team of TEAMS) {
    for (const [index, pid] of match.teams[team].entries()) {
      const unit = ctx.entities.get(pid);
      if (!unit || isWithin(bgFieldKeeps[team], localOf(match, unit))) continue;
      const { spawns } = bgFieldTeams[team];
      sendFighter(ctx, unit, onField(ctx, match, spawns[index % spawns.length]), fieldTeams[team].facing);
      refuse(ctx, pid, text.heldAtGate);
    }
  }
  const before = Math.ceil(match.timer);
  match.timer -= TICK_SECONDS;
  const seconds = Math.ceil(match.timer);
  if (match.timer <= 0) openGates(ctx, match);
  else if (seconds < before) for (const pid of fightersOf(match)) ctx.emit({ type: 'bgCountdown', seconds, pid });
}

function openGates(ctx: WorldContext, match: BattlegroundMatch): void {
  match.state = 'active';
  match.timer = 0;
  match.waveIn.splice(0, 2, ...FIELD_TIMES.firstWaves);
  for (const pid of fightersOf(match)) {
    const unit = ctx.entities.get(pid);
    if (unit) readyArenaFighter(ctx, unit, { clearPrep: true });
    logLine(ctx, pid, FIGHT_COLOR, text.battleBegins);
    ctx.emit({ type: 'bgStart', pid });
  }
}

function fightOn(ctx: WorldContext, match: BattlegroundMatch): void {
  match.timer += TICK_SECONDS;
  confineGhosts(ctx, match);
  raiseFallen(ctx, match);
  for (const rune of match.runes) updateRune(ctx, match, rune);
  updateFlags(ctx, match);
  match.pendingFlagPress.clear();
  warnOfTime(ctx, match);
  if (match.timer < FIELD_TIMES.match || match.resultRecorded) return;
  const [crimson, azure] = match.scores;
  finishBattleground(ctx, match, crimson === azure ? null : crimson > azure ? 0 : 1, 'timeout');
}

// The fallen.

function ghostsOf(ctx: WorldContext, match: BattlegroundMatch, team: FieldTeam): Entity[] {
  return match.teams[team].flatMap((pid) => {
    const unit = ctx.entities.get(pid);
    return unit?.dead && unit.ghost ? unit : [];
  });
}

function confineGhosts(ctx: WorldContext, match: BattlegroundMatch): void {
  for (const team of TEAMS) {
    const yard = bgFieldYards[team];
    for (const ghost of ghostsOf(ctx, match, team)) {
      const at = localOf(match, ghost);
      if (isWithin(yard, at, YARD_MARGIN)) continue;
      const [hw, hd] = [yard.hw - YARD_MARGIN, yard.hd - YARD_MARGIN];
      const { x, z } = onField(ctx, match, {
        x: clamp(at.x, yard.x - hw, yard.x + hw),
        z: clamp(at.z, yard.z - hd, yard.z + hd),
      });
      placeOnGround(ctx, ghost, x, z);
    }
  }
}

function raiseFallen(ctx: WorldContext, match: BattlegroundMatch): void {
  for (const team of TEAMS) {
    match.waveIn[team] -= TICK_SECONDS;
    if (match.waveIn[team] > 0) continue;
    match.waveIn[team] += FIELD_TIMES.wave;
    for (const ghost of ghostsOf(ctx, match, team)) {
      revivePlayer(ctx, ghost, ghost.pos, 1, 'none');
      readyArenaFighter(ctx, ghost);
    }
  }
}

/** A free spot of his graveyard, else of his keep: for spirits, and for who is stuck. Null once everybody goes home. */
export function battlegroundSpawnPos(ctx: WorldContext, pid: Id): Point | null {
  const match = ctx.bgMatches.get(pid);
  const team = match && fieldTeamOf(match, pid);
  if (!match || match.fightersReleased || team === null || team === undefined) return null;
  const yard = bgFieldYards[team];
  const [h, d] = [yard.hw / 2, yard.hd / 2];
  // biome-ignore format: the middle, then its four sides, then the corners
  const steps = [[0, 0], [-h, 0], [h, 0], [0, -d], [0, d], [-h, -d], [h, d], [-h, d], [h, -d]];
  const spots = [...steps.map(([dx, dz]) => ({ x: yard.x + dx, z: yard.z + dz })), ...bgFieldTeams[team].spawns];
  return (
    spots.map((spot) => onField(ctx, match, spot)).find(({ x, z }) => !isBlocked(ctx.cfg.seed, x, z, BODY)) ?? null
  );
}

/** Toward the enemy's keep; north for who isn't in a battle. */
export function battlegroundFacing(ctx: WorldContext, pid: Id): number {
  const match = ctx.bgMatches.get(pid);
  const team = match && fieldTeamOf(match, pid);
  return fieldTeams[team ?? 0].facing;
}

// The runes.

// biome-ignore format: a table
const RUNE_AURAS = {
  sprint: { name: 'Sprint', kind: 'buff_speed', value: 1.5, duration: 10, line: text.seizeRune, color: '#ff9a3c' },
  damage: { name: 'Battle Rune', kind: 'buff_dmg_done', value: 0.3, duration: 20, line: text.seizeBattleRune, color: '#ff6a5a' },
  defense: { name: 'Ward Rune', kind: 'shield_wall', value: 0.3, duration: 20, line: text.seizeWardRune, color: '#3ccfe8' },
} as const satisfies Record<RuneType, object>;

function updateRune(ctx: WorldContext, match: BattlegroundMatch, rune: BattlegroundRune): void {
  if (!rune.active) {
    rune.cooldown -= TICK_SECONDS;
    if (rune.cooldown > 0) return;
    rune.active = true;
    showRune(ctx, rune);
    return;
  }
  for (const pid of fightersOf(match)) {
    const unit = ctx.entities.get(pid);
    if (!unit || unit.dead || distXZ(unit.pos, rune.pos) > RUNE_REACH) continue;
    seize(ctx, unit, rune);
    return;
  }
}

function seize(ctx: WorldContext, unit: Entity, rune: BattlegroundRune): void {
  const { name, kind, value, duration, line, color } = RUNE_AURAS[rune.type];
  const { aura: id } = bgRuneTypes[rune.type];
  const sourceId = unit.id;
  applyAura(ctx, unit, { id, name, kind, value, duration, remaining: duration, sourceId, school: 'physical' });
  logLine(ctx, unit.id, color, line);
  rune.active = false;
  rune.cooldown = FIELD_TIMES.runeReturns;
  hideObject(ctx, rune);
  if (rune.type !== 'sprint') rune.type = rune.type === 'damage' ? 'defense' : 'damage';
}

function warnOfTime(ctx: WorldContext, match: BattlegroundMatch): void {
  const left = FIELD_TIMES.match - match.timer;
  for (const minutes of FIELD_WARNINGS) {
    if (left > minutes * 60 || match.timeWarningsFired.has(minutes)) continue;
    match.timeWarningsFired.add(minutes);
    const line = minutes === 1 ? text.minuteLeft : text.minutesLeft;
    for (const pid of fightersOf(match)) logLine(ctx, pid, FIELD_COLOR, line, { minutes });
  }
}

// Who comes along with a player that goes down alone: she fights what he fights, mends him, and says what she thinks.
import {
  type CompanionBark,
  companionRanks,
  delveCompanions,
  HIGHEST_COMPANION_RANK,
} from '../../../content/instances/delves/companions';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, facingToward, type Point } from '../../../content/shared/geometry';
import { emptyMoveInput } from '../../../content/shared/moveInput';
import { own } from '../../../content/shared/records';
import { isRooted } from '../../auras/control';
import { deliver, playersInEarshot, SAY_RANGE } from '../../chat/speech';
import { cue } from '../../combat/cues';
import { isHostileTo } from '../../combat/relations';
import { swingIntervalMult } from '../../combat/swings';
import { deedOnCompanionRevive } from '../../deeds/delves';
import { mobSwing } from '../../mobs/mobSwing';
import { mobTemplateOf } from '../../mobs/templates';
import { dropFromThreat } from '../../mobs/threat';
import { placeOnGround } from '../../movement/ground';
import { moveSpeedMultiplier } from '../../movement/playerMotion';
import { travelToward } from '../../movement/steering';
import type { Entity } from '../../world/entity';
import { createMob } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { type DelveRun, delveOf, delveRunForPlayer, isNear, livingInside, playersInside } from './run';

const REACH = 4.5; // yards
/** In the time that her weapon takes for one. */
const BLOWS = 2;
const LOOKS_ROUND = 40;
const HEAL = { range: 30, every: 3 };
const FOLLOW = { distance: 4, lost: 60, speedFactor: 1.3 };
const BESIDE = 1.5;
const REST = { ticks: 40, share: 0.05 };
const REVIVED = 0.5;
const LOW_HEALTH = 0.3;
/** Seconds: she says nothing twice in a breath, and leaves room between two thoughts. */
const SILENCE = { same: 80, any: 6 };
const ANY = 'any';

export const rankOf = (ctx: WorldContext, pid: Id, companionId: string): number =>
  ctx.players.get(pid)?.companionUpgrades.get(companionId) ?? 1;

const companionEntity = (ctx: WorldContext, { companion }: DelveRun): Entity | null =>
  (companion && ctx.entities.get(companion.entityId)) ?? null;

const templates = new Set(Object.values(delveCompanions).map(({ mobId }) => mobId));
/** A companion's mind is its own, and no pet's. */
export const isDelveCompanion = ({ templateId, ownerId }: Entity): boolean =>
  ownerId !== null && templates.has(templateId);

export function bark(ctx: WorldContext, run: DelveRun, kind: CompanionBark): void {
  const speaker = companionEntity(ctx, run);
  const lines = run.companion && own(delveCompanions, run.companion.companionId)?.barks[kind];
  if (!speaker || speaker.dead || !lines) return;
  const last = run.companionBarks.get(kind) ?? { said: 0, againAt: 0 };
  if (Math.max(last.againAt, run.companionBarks.get(ANY)?.againAt ?? 0) > ctx.time) return;
  run.companionBarks.set(kind, { said: last.said + 1, againAt: ctx.time + SILENCE.same });
  run.companionBarks.set(ANY, { said: 0, againAt: ctx.time + SILENCE.any });
  const words = lines[last.said % lines.length];
  const listeners = playersInEarshot(ctx, speaker, SAY_RANGE);
  deliver(ctx, listeners, { channel: 'say', fromId: speaker.id, from: speaker.name, words });
}

function spawnDelveCompanion(ctx: WorldContext, run: DelveRun, ownerId: Id, companionId: string): void {
  const owner = ctx.entities.get(ownerId);
  const template = mobTemplateOf(own(delveCompanions, companionId)?.mobId ?? '');
  if (!owner || !template || run.companion) return;
  const { levelShare } = companionRanks[rankOf(ctx, ownerId, companionId)] ?? companionRanks[1];
  const level = Math.max(1, Math.round(owner.level * levelShare));
  const companion = createMob(ctx.nextId++, template, level, ctx.groundPos(owner.pos.x + BESIDE, owner.pos.z));
  companion.ownerId = ownerId;
  companion.hostile = false;
  companion.wanderTimer = 3;
  companion.facing = owner.facing;
  ctx.addEntity(companion);
  run.companion = { companionId, entityId: companion.id };
  bark(ctx, run, 'run_start');
}

export function despawnCompanion(ctx: WorldContext, run: DelveRun): void {
  const companion = companionEntity(ctx, run);
  run.companion = null;
  if (!companion) return;
  dropFromThreat(ctx, companion.id);
  ctx.dropEntity(companion.id);
}

const placeBeside = (ctx: WorldContext, companion: Entity, { x, z }: Point) =>
  placeOnGround(ctx, companion, x + BESIDE, z);

/** She stands at each new entry, and nobody who goes alone is left without her. */
export function bringCompanion(ctx: WorldContext, run: DelveRun, entry: Point): void {
  const companion = companionEntity(ctx, run);
  if (companion && !companion.dead) placeBeside(ctx, companion, entry);
}

/** For one who goes alone. She leaves when a friend comes in, also when he comes back into the world there. */
export function keepCompany(ctx: WorldContext, run: DelveRun): void {
  if (playersInside(ctx, run).length > 1) {
    despawnCompanion(ctx, run);
    return;
  }
  if (run.companion && !companionEntity(ctx, run)) {
    run.companion = null;
    run.companionFell = true;
  }
  if (run.companion || run.companionFell || !run.partyKey?.startsWith('solo:')) return;
  const [owner] = livingInside(ctx, run);
  if (owner) spawnDelveCompanion(ctx, run, owner.id, delveOf(run).autoCompanionId);
}

/** Once a tick, in place of a pet's mind. */
export function updateDelveCompanion(ctx: WorldContext, companion: Entity): void {
  const owner = ctx.entities.get(companion.ownerId ?? -1);
  const run = owner?.kind === 'player' ? delveRunForPlayer(ctx, owner.id) : null;
  if (!owner || !run?.companion || run.companion.entityId !== companion.id) {
    dropFromThreat(ctx, companion.id);
    ctx.dropEntity(companion.id);
    return;
  }
  if (companion.dead) return;
  companion.combatTimer += TICK_SECONDS;
  const rank = Math.min(HIGHEST_COMPANION_RANK, rankOf(ctx, owner.id, run.companion.companionId));
  if (rank >= HIGHEST_COMPANION_RANK && !run.companionReviveUsed) reviveSomebody(ctx, run, companion, owner);
  if (owner.dead) {
    despawnCompanion(ctx, run);
    return;
  }
  if (owner.inCombat) bark(ctx, run, 'combat_start');
  if (owner.hp < LOW_HEALTH * owner.maxHp) bark(ctx, run, 'low_hp');

  const target = chooseTarget(ctx, companion, owner);
  companion.aggroTargetId = target?.id ?? null;
  companion.inCombat = target !== null;
  if (target) fight(ctx, companion, target);
  else companion.swingTimer = Math.max(0, companion.swingTimer - TICK_SECONDS);
  mend(ctx, run, companion, owner, companionRanks[rank].healShare);
  if (!target) follow(ctx, companion, owner);
}

function reviveSomebody(ctx: WorldContext, run: DelveRun, companion: Entity, owner: Entity): void {
  const fallen = owner.dead
    ? owner
    : playersInside(ctx, run).find((unit) => unit.dead && isNear(unit, companion, HEAL.range));
  if (!fallen) return;
  run.companionReviveUsed = true;
  fallen.dead = false;
  const record = ctx.players.get(fallen.id);
  if (record) record.moveInput = emptyMoveInput();
  fallen.hp = Math.max(1, Math.round(fallen.maxHp * REVIVED));
  if (fallen.resourceType === 'mana')
    fallen.resource = Math.max(fallen.resource, Math.round(fallen.maxResource * REVIVED));
  showHeal(ctx, companion, fallen, fallen.hp);
  ctx.emit({ type: 'respawn', pid: fallen.id });
  deedOnCompanionRevive(ctx, owner.id);
  bark(ctx, run, 'ally_revive');
}

function showHeal(ctx: WorldContext, companion: Entity, target: Entity, amount: number): void {
  ctx.emit({ type: 'heal', targetId: target.id, amount });
  cue(ctx, companion, target, 'holy', 'tick');
}

function chooseTarget(ctx: WorldContext, companion: Entity, owner: Entity): Entity | null {
  const isFoe = (unit: Entity | undefined): unit is Entity =>
    !!unit && !unit.dead && unit.kind === 'mob' && unit.aiState !== 'evade' && isHostileTo(ctx, companion, unit);
  const chosen = ctx.entities.get(owner.targetId ?? -1);
  // His target alone is no call to arms: he may only be looking at it.
  if (isFoe(chosen) && (owner.autoAttack || owner.inCombat || chosen.inCombat)) return chosen;
  let nearest: Entity | null = null;
  ctx.grid.forEachInRadius(companion.pos.x, companion.pos.z, LOOKS_ROUND, (mob) => {
    if (
      !isFoe(mob) ||
      !(mob.aggroTargetId === owner.id || mob.aggroTargetId === companion.id || mob.threat.has(owner.id))
    )
      return;
    if (!nearest || distXZ(mob.pos, companion.pos) < distXZ(nearest.pos, companion.pos)) nearest = mob;
  });
  return nearest;
}

function fight(ctx: WorldContext, companion: Entity, target: Entity): void {
  companion.swingTimer = Math.max(0, companion.swingTimer - TICK_SECONDS);
  if (distXZ(companion.pos, target.pos) > REACH) {
    if (!isRooted(companion))
      travelToward(ctx, companion, target.pos, companion.moveSpeed * moveSpeedMultiplier(companion));
    return;
  }
  companion.facing = facingToward(companion.pos, target.pos, companion.facing);
  if (companion.swingTimer > 0) return;
  companion.swingTimer = (companion.weapon.speed * swingIntervalMult(companion)) / BLOWS;
  mobSwing(ctx, companion, target);
}

/** Whoever is worst off, her owner first among equals. */
function mend(ctx: WorldContext, run: DelveRun, companion: Entity, owner: Entity, share: number): void {
  if (!companion.inCombat && ctx.tickCount % REST.ticks === 0)
    companion.hp = Math.min(companion.maxHp, companion.hp + Math.round(companion.maxHp * REST.share));
  companion.mendTimer -= TICK_SECONDS;
  if (companion.mendTimer > 0) return;
  companion.mendTimer = HEAL.every;
  let worst = owner;
  for (const unit of livingInside(ctx, run)) {
    if (isNear(unit, companion, HEAL.range) && unit.hp / unit.maxHp < worst.hp / worst.maxHp) worst = unit;
  }
  const amount = Math.min(worst.maxHp - worst.hp, Math.round(worst.maxHp * share));
  if (amount <= 0 || !isNear(worst, companion, HEAL.range)) return;
  worst.hp += amount;
  showHeal(ctx, companion, worst, amount);
}

function follow(ctx: WorldContext, companion: Entity, owner: Entity): void {
  const distance = distXZ(companion.pos, owner.pos);
  if (distance > FOLLOW.lost) placeOnGround(ctx, companion, owner.pos.x, owner.pos.z);
  else if (distance > FOLLOW.distance && !isRooted(companion)) {
    // She hurries, but never past him.
    const fastest = companion.moveSpeed * FOLLOW.speedFactor * moveSpeedMultiplier(companion);
    const speed = Math.min(fastest, (distance - FOLLOW.distance + 0.1) / TICK_SECONDS);
    travelToward(ctx, companion, owner.pos, speed);
  }
}

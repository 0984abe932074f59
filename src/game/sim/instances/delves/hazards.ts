// What hurts or hinders in a room by itself: plates and traps underfoot, blackwater, bad air, and the dead who don't
// stay down.

import type { DelveObjectKind } from '../../../content/instances/delves/delveModules';
import { type BlackwaterDepth, blackwaterDepthIn } from '../../../content/instances/delves/litanyRooms';
import { TICK_SECONDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { applyAura } from '../../auras/applyAura';
import { makeAura } from '../../auras/makeAura';
import { closeCastBar } from '../../casting/advanceCast';
import { cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { announce } from '../../mobs/cues';
import { spawnBossAdds } from '../../mobs/packs';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { bark } from './companion';
import { delveMessages as text } from './messages';
import { dropDelveObject, isSeal, spentSeals } from './objects';
import { spawnRunMob } from './rooms';
import {
  type DelveObjectState,
  type DelveRun,
  isHard,
  isNear,
  moduleOf,
  placeOfRoom,
  roomIdOf,
  tellMembers,
} from './run';

const PLATE_REACH = 2.5; // yards
const TRAP_NOTICED = 6.5;
/** Of what a trap lets loose. */
const TRAP_REACH = 4;
const VALVE_SHARE = 0.05; // of the maximum health

const BAD_AIR = { every: 20, seconds: 4, perTick: 3, interval: 2 };
/** Of the maximum health, each second. */
const BLACKWATER = { normal: 0.05, heroic: 0.07, deep: 2, shallow: 0.35, every: 1 };
export const HIGH_WATER = 1.35;

const RESTLESS = { chance: 0.3, after: 5, mobId: 'reliquary_bonewalker' };

const RAISE_DEAD = {
  cast: 'raise_dead',
  first: 5,
  every: 20,
  seconds: 6,
  mobId: 'reliquary_bonewalker',
  count: 2,
} as const;

// Seals.

/** Marks it as gone, and shows it. */
export function spendSeal(ctx: WorldContext, run: DelveRun, object: Entity, state: DelveObjectState): void {
  state.triggered = true;
  object.templateId = spentSeals[state.kind] ?? object.templateId;
  cueAt(ctx, object.pos, 'arcane', 'nova', { radius: 2, ability: object.templateId });
  for (const doorId of state.linkIds) openIfUnsealed(ctx, run, doorId);
}

function openIfUnsealed(ctx: WorldContext, run: DelveRun, doorId: number): void {
  const door = run.objectState.get(doorId);
  const seals = [...run.objectState.values()].filter(({ linkIds }) => linkIds.includes(doorId));
  if (!door || door.open || seals.some(({ triggered }) => !triggered)) return;
  door.open = true;
  dropDelveObject(ctx, run, doorId);
  tellMembers(ctx, run, '#cc9', text.doorOpens);
}

const springLines: Partial<Record<DelveObjectKind, string>> = {
  sluice_valve: text.valveBursts,
  grave_tablet: text.tabletWakes,
  corpse_candle: text.candleFlares,
};

/** Who steps on a plate or into a trap sets it off; a rope must be pulled. */
export function updateSeals(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  for (const [id, state] of run.objectState) {
    const object = ctx.entities.get(id);
    if (!object || state.triggered || !isSeal(state.kind)) continue;
    if (living.some((unit) => isNear(unit, object, TRAP_NOTICED))) bark(ctx, run, 'trap_spotted');
    if (state.kind === 'bell_rope' || !living.some((unit) => isNear(unit, object, PLATE_REACH))) continue;
    spendSeal(ctx, run, object, state);
    const line = springLines[state.kind];
    if (line) tellMembers(ctx, run, '#a9c', line);
    const near = living.filter((unit) => isNear(unit, object, TRAP_REACH));
    if (state.kind === 'grave_tablet') spawnRunMob(ctx, run, 'choir_thrall', object.pos);
    if (state.kind === 'sluice_valve') for (const unit of near) drownShare(ctx, null, unit, VALVE_SHARE, 'Blackwater');
    if (state.kind === 'corpse_candle') for (const unit of near) chokeOnAir(ctx, unit);
  }
}

// Water and air.

const blackwaterDepthAt = (run: DelveRun, point: Point): BlackwaterDepth | null =>
  blackwaterDepthIn(roomIdOf(run), placeOfRoom(run, point));

/** A share of his maximum health, whatever he wears. */
export function drownShare(
  ctx: WorldContext,
  source: Entity | null,
  unit: Entity,
  share: number,
  ability: string,
): void {
  const amount = Math.max(1, Math.round(unit.maxHp * share));
  dealDamage(ctx, source, unit, amount, { school: 'nature', ability, indirect: true, area: true });
}

export function updateBlackwater(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  if (!moduleOf(run)?.hazards) return;
  run.blackwaterTimer += TICK_SECONDS;
  if (run.blackwaterTimer < BLACKWATER.every) return;
  run.blackwaterTimer = 0;
  const share =
    (isHard(run) ? BLACKWATER.heroic : BLACKWATER.normal) * (run.affixes.includes('high_water') ? HIGH_WATER : 1);
  for (const unit of living) {
    const depth = unit.jumping ? null : blackwaterDepthAt(run, unit.pos);
    if (depth) drownShare(ctx, null, unit, share * BLACKWATER[depth], 'Blackwater');
  }
}

export function updateBadAir(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  if (!run.affixes.includes('bad_air')) return;
  run.badAirTimer += TICK_SECONDS;
  if (run.badAirTimer < BAD_AIR.every) return;
  run.badAirTimer = 0;
  for (const unit of living) chokeOnAir(ctx, unit);
}

function chokeOnAir(ctx: WorldContext, unit: Entity): void {
  const { seconds, perTick, interval } = BAD_AIR;
  const tick = { tickInterval: interval, tickTimer: interval };
  applyAura(ctx, unit, makeAura(unit, 'bad_air', 'Bad Air', 'dot', seconds, perTick, 'nature', tick));
}

// The dead.

/** Some of a crypt's slain get up once more. */
export function queueRestless(ctx: WorldContext, run: DelveRun, mob: Entity): void {
  if (!run.affixes.includes('restless_graves') || mob.affixSpawned || mob.mobBoss || !ctx.rng.chance(RESTLESS.chance))
    return;
  const { x, z } = mob.pos;
  run.restlessPending.push({ at: ctx.time + RESTLESS.after, mobId: RESTLESS.mobId, x, z });
}

export function updateRestlessRisings(ctx: WorldContext, run: DelveRun): void {
  if (run.restlessPending.length === 0) return;
  const due = run.restlessPending.filter(({ at }) => at <= ctx.time);
  run.restlessPending = run.restlessPending.filter(({ at }) => at > ctx.time);
  for (const { mobId, x, z } of due) {
    const mob = spawnRunMob(ctx, run, mobId, { x, z }, 0);
    if (!mob) continue;
    mob.affixSpawned = true;
    announce(ctx, mob, text.risesAgain, '#a9c');
  }
}

/** The Deacon stands still and calls; a touch on a grave breaks the call off. */
export function updateRaiseDeadChannel(ctx: WorldContext, run: DelveRun): void {
  const channel = run.raiseDeadChannel;
  if (!channel) {
    startRaisingDead(ctx, run);
    return;
  }
  const boss = ctx.entities.get(channel.bossId);
  if (!boss || boss.dead || boss.aiState === 'evade' || boss.aiState === 'idle') {
    run.raiseDeadChannel = null;
    return;
  }
  channel.remaining -= TICK_SECONDS;
  if (channel.remaining > 0) {
    // No blow makes him fall silent: it is the graves that he calls to.
    showCall(boss, channel.remaining);
    return;
  }
  if (boss.castingAbility === RAISE_DEAD.cast) closeCastBar(ctx, boss, true);
  run.raiseDeadChannel = null;
  spawnBossAdds(ctx, boss, channel.mobId, channel.count);
  announce(ctx, boss, text.deadAnswer, '#f96');
}

function showCall(boss: Entity, remaining: number): void {
  boss.castingAbility = RAISE_DEAD.cast;
  boss.castTotal = RAISE_DEAD.seconds;
  boss.castRemaining = remaining;
}

function startRaisingDead(ctx: WorldContext, run: DelveRun): void {
  const boss = run.mobIds.map((id) => ctx.entities.get(id)).find((mob) => mob?.templateId === 'deacon_varric');
  if (!boss || boss.dead || !boss.inCombat) {
    run.raiseDeadTimer = RAISE_DEAD.every - RAISE_DEAD.first;
    return;
  }
  run.raiseDeadTimer += TICK_SECONDS;
  // Another blow of his may be under way.
  if (run.raiseDeadTimer < RAISE_DEAD.every || boss.windup || boss.castingAbility) return;
  run.raiseDeadTimer = 0;
  const { cast, seconds, mobId, count } = RAISE_DEAD;
  run.raiseDeadChannel = { bossId: boss.id, mobId, count, remaining: seconds };
  showCall(boss, seconds);
  ctx.emit({ type: 'castStart', entityId: boss.id, ability: cast, time: seconds });
}

export function breakRaiseDead(ctx: WorldContext, run: DelveRun): boolean {
  const boss = run.raiseDeadChannel && ctx.entities.get(run.raiseDeadChannel.bossId);
  if (!run.raiseDeadChannel) return false;
  run.raiseDeadChannel = null;
  if (boss?.castingAbility === RAISE_DEAD.cast) closeCastBar(ctx, boss, false);
  return true;
}

/** Whatever still holds the passage of a room. */
export function heldSeals({ objectState }: DelveRun): DelveObjectState[] {
  return [...objectState.values()].filter(({ kind, triggered }) => isSeal(kind) && !triggered);
}

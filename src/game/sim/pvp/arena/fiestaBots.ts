// Three who play the Fiesta with whoever is alone in a world of his own. They know the rules' commands and nothing else.

import type { KnownAbility } from '../../../content/abilities/ability';
import { findEffect } from '../../../content/abilities/effect';
import { type Id, MELEE_RANGE, type PlayerClass } from '../../../content/shared/constants';
import { angleToward, distXZ, facingToward, type Point, wrapAngle } from '../../../content/shared/geometry';
import { emptyMoveInput } from '../../../content/shared/moveInput';
import { costRefusal } from '../../casting/cost';
import { startCast } from '../../casting/startCast';
import { startAutoAttack } from '../../combat/swings';
import { placeOnGround } from '../../movement/ground';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import { mapPerWorld } from '../../world/mapPerWorld';
import type { PlayerRecord } from '../../world/playerRecord';
import { addPlayer, removePlayer, setPlayerLevel } from '../../world/population/players';
import type { WorldContext } from '../../world/worldContext';
import { fiestaCentre, pickFiestaAugment } from './fiesta';
import { arenaAllPids, arenaIsDown, isArenaCrossTeam } from './match';
import { entriesOf, removeFromArenaQueues, teamRating } from './queue';

interface Bot {
  cls: PlayerClass;
  spec: string;
  name: string;
  /** Yards from which he fights. */
  reach: number;
}

const bots: Bot[] = [
  { cls: 'paladin', spec: 'retribution', name: 'Sir Botsworth', reach: 4.5 },
  { cls: 'mage', spec: 'fire', name: 'Botzo the Arcane', reach: 22 },
  { cls: 'rogue', spec: 'combat', name: 'Sneakbot', reach: 4.5 },
];

/** Yards from the one whom they keep company. */
const BESIDE = 4;
const RING_MARGIN = 2.5;
const CAST_PERIOD = 24; // ticks
/** Moved less than this in a tick, he stands at something. */
const STUCK = 0.05; // yards
const DETOUR = { patience: 10, step: 20, attempts: 6, free: 20, inRing: 20 }; // ticks

/** Of one who walks round what stands in his way. */
export interface Steering extends Point {
  stuck: number;
  free: number;
  attempts: number;
  detour: number;
  sign: 1 | -1;
}

const steerings = mapPerWorld<Id, Steering>();

function steeringOf(ctx: WorldContext, { id, pos }: Entity): Steering {
  const all = steerings(ctx);
  const kept = all.get(id) ?? { x: pos.x, z: pos.z, stuck: 0, free: 0, attempts: 0, detour: 0, sign: 1 };
  all.set(id, kept);
  return kept;
}

export function spawnFiestaBots(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who || ctx.fiestaBotPids.length > 0) return false;
  for (const [index, { cls, spec, name }] of bots.entries()) {
    const record = addPlayer(ctx, cls, name);
    const unit = ctx.entities.get(record.entityId);
    if (!unit) continue;
    record.isFiestaBot = true;
    record.talents = { spec, rows: {} };
    setPlayerLevel(ctx, unit.id, who.e.level);
    const angle = (index * 2 * Math.PI) / bots.length;
    placeOnGround(ctx, unit, who.e.pos.x + BESIDE * Math.sin(angle), who.e.pos.z + BESIDE * Math.cos(angle));
    ctx.fiestaBotPids.push(unit.id);
    entriesOf(ctx, 'fiesta').push({ pids: [unit.id], rating: teamRating(ctx, [unit.id], 'fiesta') });
  }
  return true;
}

export function removeFiestaBots(ctx: WorldContext): void {
  for (const pid of ctx.fiestaBotPids.splice(0)) {
    removeFromArenaQueues(ctx, pid);
    steerings(ctx).delete(pid);
    removePlayer(ctx, pid);
  }
}

/** Once a tick. They go when nobody plays with them any more. */
export function updateFiestaBots(ctx: WorldContext): void {
  if (ctx.fiestaBotPids.length === 0) return;
  const isWanted = (pid: Id) => !ctx.players.get(pid)?.isFiestaBot;
  const waits = entriesOf(ctx, 'fiesta').some(({ pids }) => pids.some(isWanted));
  const plays = [...ctx.arenaMatches].some(([pid, { format }]) => format === 'fiesta' && isWanted(pid));
  if (!waits && !plays) removeFiestaBots(ctx);
  for (const pid of ctx.fiestaBotPids) updateFiestaBot(ctx, pid);
}

function updateFiestaBot(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  const match = ctx.arenaMatches.get(pid);
  if (!who) return;
  const { meta: record, e: unit } = who;
  record.moveInput = emptyMoveInput();
  const offer = match?.fiesta?.offers.get(pid);
  if (offer) pickFiestaAugment(ctx, pid, ctx.rng.pick(offer.choices));
  if (!match?.fiesta || match.state !== 'active' || unit.dead || arenaIsDown(match, pid)) {
    steerings(ctx).delete(pid);
    return;
  }
  const centre = fiestaCentre(match);
  if (distXZ(unit.pos, centre) > match.fiesta.ringRadius - RING_MARGIN) {
    walk(ctx, record, unit, centre, DETOUR.inRing);
    return;
  }
  const foe = nearestFoe(
    ctx,
    unit,
    arenaAllPids(match).filter((id) => isArenaCrossTeam(match, pid, id) && !arenaIsDown(match, id)),
  );
  if (!foe) return;
  unit.facing = facingToward(unit.pos, foe.pos, unit.facing);
  const reach = bots.find(({ cls }) => cls === record.cls)?.reach ?? MELEE_RANGE;
  if (distXZ(unit.pos, foe.pos) > reach || !hasLineOfSight(ctx, unit, foe)) walk(ctx, record, unit, foe.pos);
  unit.targetId = foe.id;
  if (!unit.autoAttack) startAutoAttack(ctx, pid);
  if (ctx.tickCount % CAST_PERIOD !== pid % CAST_PERIOD || unit.castingAbility) return;
  const wanted = chooseAbility(unit, record, foe);
  if (wanted) startCast(ctx, pid, wanted.def.id);
}

function nearestFoe(ctx: WorldContext, { pos }: Entity, pids: readonly Id[]): Entity | undefined {
  return pids
    .map((id) => ctx.entities.get(id))
    .filter((foe) => foe !== undefined && !foe.dead && !foe.stealthed)
    .sort((a, b) => distXZ(a?.pos ?? pos, pos) - distXZ(b?.pos ?? pos, pos))[0];
}

/** The dearest blow that is ready: what has a long cooldown hits hard. */
function chooseAbility(unit: Entity, { known }: PlayerRecord, foe: Entity): KnownAbility | undefined {
  const away = distXZ(unit.pos, foe.pos);
  const isBlow = ({ def, effects }: KnownAbility) =>
    def.requiresTarget &&
    def.targetType !== 'friendly' &&
    findEffect(effects, 'directDamage', 'weaponDamage', 'weaponStrike', 'dot') !== undefined;
  const isItsTime = ({ def }: KnownAbility) =>
    (!def.spendsCombo || unit.comboPoints > 0) &&
    foe.hp < foe.maxHp * (def.requiresTargetHpBelow ?? def.executeThreshold ?? Infinity);
  return known
    .filter(
      (ability) =>
        isBlow(ability) && isItsTime(ability) && !unit.cooldowns.has(ability.def.id) && !costRefusal(unit, ability),
    )
    .filter(({ def }) => away <= Math.max(def.range, MELEE_RANGE) && away >= (def.minRange ?? 0))
    .sort((a, b) => b.cooldown - a.cooldown || b.def.learnLevel - a.def.learnLevel)[0];
}

function walk(ctx: WorldContext, record: PlayerRecord, unit: Entity, goal: Point, cap = Infinity): void {
  unit.facing = steerBot(steeringOf(ctx, unit), unit.pos, angleToward(unit.pos, goal), cap);
  record.moveInput = { ...emptyMoveInput(), forward: true };
}

/** The way to face: straight on, or aside for a while when that leads nowhere. */
export function steerBot(state: Steering, { x, z }: Point, wanted: number, cap = Infinity): number {
  const stands = distXZ(state, { x, z }) < STUCK;
  state.x = x;
  state.z = z;
  state.detour = Math.min(state.detour, cap);
  const aside = () => wrapAngle(wanted + (state.sign * Math.PI) / 2);
  if (state.detour > 0) {
    state.stuck = stands ? state.stuck + 1 : 0;
    if (state.stuck >= DETOUR.patience) {
      state.detour = state.stuck = 0;
      return wanted;
    }
    state.detour -= 1;
    return aside();
  }
  if (!stands) {
    state.stuck = 0;
    state.free += 1;
    if (state.free >= DETOUR.free) state.attempts = 0;
    return wanted;
  }
  state.free = 0;
  state.stuck += 1;
  if (state.stuck < DETOUR.patience) return wanted;
  state.stuck = 0;
  state.attempts = Math.min(state.attempts + 1, DETOUR.attempts);
  state.detour = Math.min(DETOUR.step * state.attempts, cap);
  state.sign = state.sign === 1 ? -1 : 1;
  return aside();
}

// Two against two with no death: every takedown is a point, and who is down picks what makes him stronger.

import { addTalentEffect, computeTalentMods } from '../../../content/classes/talentMods';
import { arenaOrigin } from '../../../content/contests/arenas';
import {
  AUGMENT_TIERS,
  type AugmentSpecial,
  FIESTA,
  type FiestaAugment,
  fiestaAugments,
  fiestaAugmentsById,
  fiestaPowerups,
  POWERUP_SECONDS,
} from '../../../content/contests/fiesta';
import { KILL_HONOR } from '../../../content/contests/honor';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { MAX_LEVEL } from '../../../content/shared/formulas';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { own } from '../../../content/shared/records';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { playerMods, refreshKnownAbilities } from '../../casting/known';
import { handleDeath } from '../../combat/handleDeath';
import { pvpController } from '../../combat/relations';
import { recalcPlayer } from '../../combat/stats';
import { deedOnFiestaKill } from '../../deeds/contests';
import { isBlocked } from '../../movement/colliders';
import { markVisited } from '../../quests/deeds';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import type { WorldEventFields } from '../../world/worldEvent';
import { killHonorReward } from '../honor';
import { readyArenaFighter } from '../lending';
import { arenaMessages as text } from '../messages';
import type { FiestaOffer, FiestaPowerup, FiestaState } from './fiestaState';
import { type ArenaMatch, arenaAllPids, arenaIsDown, arenaTeamOf, isArenaCrossTeam } from './match';
import { endArenaMatch, placeFighter } from './matches';

const BURN_PERIOD = 10; // ticks
const CHOICES = 3;
const RAPID_SECONDS = 4;
const SPREE = 3;
const BODY = 0.5; // yards
const STRIDE_AURA = 'fiesta_stride';

/** What a fighter had before the match lent him level and gear. */
export interface FiestaRestore {
  level: number;
}

// On equal footing: level 20 in the class's first gear, with his own talents.

export function fiestaStandardize(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  who.meta.fiestaRestore = { level: who.e.level };
  who.meta.fiestaAugments = [];
  who.e.level = MAX_LEVEL;
  applyFiestaAugments(ctx, who.meta, who.e);
}

export function fiestaRestoreChar(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  if (!who?.meta.fiestaRestore) return;
  const { meta, e: unit } = who;
  unit.level = meta.fiestaRestore?.level ?? unit.level;
  meta.fiestaRestore = meta.fiestaMods = meta.fiestaSpecial = undefined;
  meta.fiestaAugments = [];
  removeAuras(ctx, unit, ({ id }) => id === STRIDE_AURA);
  refreshKnownAbilities(ctx, meta, false);
  recalcPlayer(ctx, unit);
}

export function composeFiestaMods(record: PlayerRecord) {
  const mods = computeTalentMods(record.cls, record.talents, MAX_LEVEL);
  for (const id of record.fiestaAugments) {
    const augment = own(fiestaAugmentsById, id);
    if (augment) addTalentEffect(mods, augment.effect);
  }
  return mods;
}

export function applyFiestaAugments(ctx: WorldContext, record: PlayerRecord, unit: Entity): void {
  record.fiestaMods = composeFiestaMods(record);
  const special: AugmentSpecial = { lifestealPct: 0, moveSpeedPct: 0, scorePerKill: 0 };
  for (const id of record.fiestaAugments) {
    const gift = own(fiestaAugmentsById, id)?.special ?? {};
    for (const key of Object.keys(special) as (keyof AugmentSpecial)[]) special[key] += gift[key] ?? 0;
  }
  record.fiestaSpecial = special;
  refreshKnownAbilities(ctx, record, false);
  const share = unit.maxHp > 0 ? unit.hp / unit.maxHp : 1;
  recalcPlayer(ctx, unit);
  unit.hp = unit.dead ? 0 : Math.max(1, Math.round(unit.maxHp * share));
  wearStride(ctx, unit, special.moveSpeedPct);
}

/** As an aura, so that whoever draws or predicts him knows his pace. */
function wearStride(ctx: WorldContext, unit: Entity, faster: number): void {
  if (faster <= 0) return;
  applyAura(ctx, unit, {
    id: STRIDE_AURA,
    name: 'Fiesta',
    kind: 'buff_speed',
    value: 1 + faster,
    duration: FIESTA.limit,
    remaining: FIESTA.limit,
    sourceId: unit.id,
    school: 'nature',
    undispellable: true,
  });
}

export function drainLife(ctx: WorldContext, unit: Entity, damage: number): void {
  const share = ctx.players.get(unit.id)?.fiestaSpecial?.lifestealPct ?? 0;
  if (share > 0 && !unit.dead) unit.hp = Math.min(unit.maxHp, unit.hp + Math.round(damage * share));
}

// Picking.

export function pickFiestaAugment(ctx: WorldContext, pid: Id, augmentId: string): boolean {
  const match = ctx.arenaMatches.get(pid);
  const who = ctx.resolve(pid);
  if (!match?.fiesta || match.state !== 'active' || !who) return refuse(ctx, pid, text.noAugment);
  const offer = match.fiesta.offers.get(pid);
  if (!offer) return refuse(ctx, pid, text.noAugment);
  if (!offer.choices.includes(augmentId)) return refuse(ctx, pid, text.notOffered);
  match.fiesta.offers.delete(pid);
  who.meta.fiestaAugments.push(augmentId);
  applyFiestaAugments(ctx, who.meta, who.e);
  const chosen = { augmentId, byPid: pid, byName: who.meta.name };
  for (const each of arenaAllPids(match)) ctx.emit({ type: 'augmentChosen', ...chosen, mine: each === pid, pid: each });
  openNextOffer(match, pid);
  return true;
}

/** Only who is down has time to choose. */
function openNextOffer(match: ArenaMatch, pid: Id): void {
  const { fiesta } = match;
  if (!fiesta || fiesta.offers.has(pid) || !arenaIsDown(match, pid)) return;
  const next = fiesta.pending.get(pid)?.shift();
  if (next) fiesta.offers.set(pid, next);
}

function isEligible(augment: FiestaAugment, tier: string, record: PlayerRecord): boolean {
  const role = playerMods(record).role;
  return (
    augment.tier === tier &&
    !record.fiestaAugments.includes(augment.id) &&
    (augment.classes?.includes(record.cls) ?? true) &&
    (augment.roles ? role !== null && augment.roles.includes(role) : true)
  );
}

function startFiestaWave(ctx: WorldContext, match: ArenaMatch, fiesta: FiestaState): void {
  fiesta.wave += 1;
  fiesta.nextWaveAt = match.timer + FIESTA.wavePause;
  fiesta.ringTarget = Math.round(FIESTA.ring.radius - (FIESTA.ring.narrowing * fiesta.wave) / FIESTA.waves);
  const tier = AUGMENT_TIERS[fiesta.wave - 1];
  for (const pid of arenaAllPids(match)) {
    const record = ctx.players.get(pid);
    const pool = record && ctx.entities.has(pid) ? fiestaAugments.filter((row) => isEligible(row, tier, record)) : [];
    const choices: string[] = [];
    while (choices.length < CHOICES && pool.length > 0)
      choices.push(pool.splice(fiesta.rng.int(0, pool.length - 1), 1)[0].id);
    if (choices.length === 0) continue;
    const offer: FiestaOffer = { tier, wave: fiesta.wave, choices };
    fiesta.pending.set(pid, [...(fiesta.pending.get(pid) ?? []), offer]);
    openNextOffer(match, pid);
  }
  const news = { wave: fiesta.wave, totalWaves: FIESTA.waves };
  for (const pid of arenaAllPids(match)) ctx.emit({ type: 'fiestaWave', ...news, pid });
}

// Going down and coming back.

/** For one who was struck down, or burnt: no corpse and no spirit, only seconds to wait. */
export function fiestaKnockDown(ctx: WorldContext, match: ArenaMatch, victim: Entity, killer: Entity | null): void {
  const { fiesta } = match;
  if (!fiesta || arenaIsDown(match, victim.id)) return;
  const slayer = killer && pvpController(ctx, killer);
  const scores = match.state === 'active' && slayer && isArenaCrossTeam(match, slayer.id, victim.id);
  const streak = fiesta.streak.get(victim.id) ?? 0;
  fiesta.respawn.set(victim.id, FIESTA.down);
  fiesta.deaths.set(victim.id, (fiesta.deaths.get(victim.id) ?? 0) + 1);
  fiesta.streak.set(victim.id, 0);
  openNextOffer(match, victim.id);
  if (scores) scoreFiestaKill(ctx, match, fiesta, slayer, victim, streak);
}

function scoreFiestaKill(
  ctx: WorldContext,
  match: ArenaMatch,
  fiesta: FiestaState,
  killer: Entity,
  victim: Entity,
  victimStreak: number,
): void {
  const record = ctx.players.get(killer.id);
  const points = 1 + (record?.fiestaSpecial?.scorePerKill ?? 0);
  const side = arenaTeamOf(match, killer.id);
  if (side === 'A') fiesta.scoreA += points;
  else fiesta.scoreB += points;
  if (record) {
    record.counters.kills = (record.counters.kills ?? 0) + 1;
    if (!match.practice) killHonorReward(ctx, record, victim.id, KILL_HONOR.kill, fiesta.honorKillsByPair);
  }
  fiesta.kills.set(killer.id, (fiesta.kills.get(killer.id) ?? 0) + 1);
  const rapid = match.timer - (fiesta.lastKill.get(killer.id) ?? -999) <= RAPID_SECONDS + 1e-6;
  fiesta.lastKill.set(killer.id, match.timer);
  const streak = (fiesta.streak.get(killer.id) ?? 0) + 1;
  fiesta.streak.set(killer.id, streak);
  if (!match.practice)
    deedOnFiestaKill(ctx, killer.id, { rapid, victimStreak, killerKills: fiesta.kills.get(killer.id) ?? 0 });
  ctx.emit({ type: 'fiestaWord', ...killWord(fiesta, victimStreak, rapid, streak), pid: killer.id });
  fiesta.firstBlood = true;

  const { scoreA: a, scoreB: b, scoreLimit: limit } = fiesta;
  for (const pid of arenaAllPids(match))
    ctx.emit({ type: 'fiestaScore', a, b, limit, team: arenaTeamOf(match, pid) ?? 'A', pid });
  if (a >= limit || b >= limit) endArenaMatch(ctx, match, a >= limit ? 'A' : 'B', 'defeat');
}

function killWord(
  { firstBlood }: FiestaState,
  victimStreak: number,
  rapid: boolean,
  streak: number,
): WorldEventFields['fiestaWord'] {
  if (!firstBlood) return { flavor: 'firstblood' };
  if (victimStreak >= SPREE) return { flavor: 'shutdown' };
  if (rapid) return { flavor: 'doublekill' };
  return streak >= SPREE ? { flavor: 'spree', n: streak } : { flavor: 'kill' };
}

function reviveFiestaFighter(ctx: WorldContext, match: ArenaMatch, fiesta: FiestaState, unit: Entity): void {
  fiesta.respawn.delete(unit.id);
  placeFighter(ctx, match, unit);
  readyArenaFighter(ctx, unit, { clearPrep: true });
  wearStride(ctx, unit, ctx.players.get(unit.id)?.fiestaSpecial?.moveSpeedPct ?? 0);
  ctx.emit({ type: 'respawn', pid: unit.id });
  ctx.emit({ type: 'fiestaWord', flavor: 'revived', pid: unit.id });
}

// The ring and what lies in it.

export function fiestaCentre({ slot }: Pick<ArenaMatch, 'slot'>): Point {
  const origin = arenaOrigin(slot);
  return { x: origin.x + FIESTA.ring.centre.x, z: origin.z + FIESTA.ring.centre.z };
}

function standing(ctx: WorldContext, match: ArenaMatch): Entity[] {
  return arenaAllPids(match).flatMap((pid) => {
    const unit = arenaIsDown(match, pid) ? undefined : ctx.entities.get(pid);
    return unit && !unit.dead ? unit : [];
  });
}

function applyFiestaRingDamage(ctx: WorldContext, match: ArenaMatch, fiesta: FiestaState): void {
  if (ctx.tickCount % BURN_PERIOD !== 0) return;
  const centre = fiestaCentre(match);
  for (const unit of standing(ctx, match)) {
    if (distXZ(unit.pos, centre) <= fiesta.ringRadius) continue;
    const burn = Math.max(1, Math.round(unit.maxHp * FIESTA.ring.burn * 0.5));
    const amount = Math.min(burn, unit.hp);
    // No shield and no armour keeps it off.
    unit.hp -= amount;
    const fire = { sourceId: -1, crit: false, school: 'fire', ability: null, kind: 'hit' } as const;
    ctx.emit({ type: 'damage', targetId: unit.id, amount, ...fire });
    if (unit.hp <= 0) handleDeath(ctx, unit, null);
  }
}

function updateFiestaPowerups(ctx: WorldContext, match: ArenaMatch, fiesta: FiestaState): void {
  const rules = FIESTA.powerups;
  fiesta.powerups = fiesta.powerups.filter((powerup) => {
    powerup.timer -= TICK_SECONDS;
    if (powerup.timer > 0) return true;
    const forms = powerup.state === 'spawning';
    powerup.state = 'ready';
    powerup.timer = rules.lying;
    return forms;
  });
  for (const powerup of fiesta.powerups.toReversed()) {
    const taker =
      powerup.state === 'ready' && standing(ctx, match).find((unit) => distXZ(unit.pos, powerup) <= rules.reach);
    if (!taker) continue;
    grantFiestaPowerup(ctx, taker, powerup);
    if (!match.practice) markVisited(ctx, taker.id, `powerup:${powerup.defId}`);
    fiesta.powerups = fiesta.powerups.filter((other) => other !== powerup);
  }
  fiesta.powerupTimer -= TICK_SECONDS;
  if (fiesta.powerupTimer > 0) return;
  fiesta.powerupTimer = rules.pause;
  if (fiesta.powerups.length >= rules.most) return;
  const at = freeSpot(ctx, match, fiesta);
  const defId = fiesta.rng.pick(fiestaPowerups).id;
  if (at) fiesta.powerups.push({ id: fiesta.nextPowerupId++, defId, ...at, state: 'spawning', timer: rules.forming });
}

function freeSpot(ctx: WorldContext, match: ArenaMatch, { rng, ringTarget }: FiestaState): Point | null {
  const centre = fiestaCentre(match);
  for (let tries = 0; tries < 12; tries++) {
    const angle = rng.range(0, 2 * Math.PI);
    const away = (ringTarget - 1) * Math.sqrt(rng.next());
    const spot = { x: centre.x + Math.sin(angle) * away, z: centre.z + Math.cos(angle) * away };
    if (!isBlocked(ctx.cfg.seed, spot.x, spot.z, BODY)) return spot;
  }
  return null;
}

function grantFiestaPowerup(ctx: WorldContext, unit: Entity, { defId }: FiestaPowerup): void {
  const def = fiestaPowerups.find(({ id }) => id === defId);
  if (!def) return;
  for (const { kind, value } of def.buffs) {
    applyAura(ctx, unit, {
      id: `powerup_${defId}_${kind}`,
      name: def.name,
      kind,
      value,
      duration: POWERUP_SECONDS,
      remaining: POWERUP_SECONDS,
      sourceId: unit.id,
      school: 'nature',
    });
  }
  ctx.emit({ type: 'fiestaPowerup', entityId: unit.id, defId, glow: def.glow, duration: POWERUP_SECONDS });
}

export function updateFiestaActive(ctx: WorldContext, match: ArenaMatch, fiesta: FiestaState): void {
  const { scoreA, scoreB } = fiesta;
  if (match.timer >= FIESTA.limit) {
    endArenaMatch(ctx, match, scoreA === scoreB ? null : scoreA > scoreB ? 'A' : 'B', 'timeout');
    return;
  }
  fiesta.ringRadius = Math.max(fiesta.ringTarget, fiesta.ringRadius - FIESTA.ring.speed * TICK_SECONDS);
  applyFiestaRingDamage(ctx, match, fiesta);
  updateFiestaPowerups(ctx, match, fiesta);
  if (fiesta.wave < FIESTA.waves && match.timer >= fiesta.nextWaveAt) startFiestaWave(ctx, match, fiesta);
  for (const [pid, seconds] of fiesta.respawn) {
    const unit = ctx.entities.get(pid);
    if (!unit) fiesta.respawn.delete(pid);
    else if (seconds - TICK_SECONDS > 1e-6) fiesta.respawn.set(pid, seconds - TICK_SECONDS);
    else reviveFiestaFighter(ctx, match, fiesta, unit);
  }
}

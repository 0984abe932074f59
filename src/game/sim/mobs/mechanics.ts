// What special creatures do besides swinging: at marks of their health, and every so many seconds.
import { LOG_COLORS } from '../../content/shared/colors';
import { type School, type Span, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { angleToward, type Point, wrapAngle } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { CHANNEL_CASTS, type MobMechanicBlocks, type MobTemplate } from '../../content/zones/mob';
import { applyAura } from '../auras/applyAura';
import { isSchoolBlocked } from '../auras/control';
import { mobYell } from '../chat/speech';
import { dealDamage } from '../combat/damage';
import { applyHeal } from '../combat/healing';
import { layDeathZone } from '../instances/rifts/hazards';
import type { Entity } from '../world/entity';
import { MECHANIC_TIMERS } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { alliesAround, announce, announceMechanic, flash, mobAura, mobDot, playersAround, showMechanic } from './cues';
import { mobMessages } from './messages';
import { spawnBossAdds } from './packs';

const SHORTEST_WINDUP = 1.5; // seconds
/** What it takes to see a mark and begin to run. */
const REACTION_SECONDS = 0.5;
/** The next swing waits this long after a wound-up blow. */
const RECOVERY_SECONDS = 0.5;

type Blocks = Required<Pick<MobTemplate, keyof typeof MECHANIC_TIMERS>>;
type Timed<Key extends keyof Blocks> = { [Name in Key]: (ctx: WorldContext, mob: Entity, block: Blocks[Name]) => void };

/** At most one of these goes off in a tick, the first that is due. */
const BIG_MECHANICS: Timed<
  | 'deathZoneCast'
  | 'deathZoneStrike'
  | 'bigCast'
  | 'breathCone'
  | 'infernoChannel'
  | 'stomp'
  | 'aoePulse'
  | 'terrify'
  | 'aoeSlow'
> = {
  deathZoneCast: startDeathZone,
  deathZoneStrike: startDeathZone,
  bigCast: startMobCast,
  breathCone: startMobCast,
  infernoChannel: startInferno,
  stomp(ctx, mob, { radius, school = 'physical' }) {
    mob.windup = windUp(ctx, mob, 'stomp', radius, school);
  },
  aoePulse(ctx, mob, { radius, school = 'shadow' }) {
    mob.windup = windUp(ctx, mob, 'aoePulse', radius, school);
  },
  terrify(ctx, mob, block) {
    flash(ctx, mob, block.school ?? 'shadow', 'nova', 'terrify');
    announceMechanic(ctx, mob, block.name);
    for (const player of playersAround(ctx, mob.pos, block.radius)) {
      applyAura(ctx, player, mobAura(mob, 'mob_terrify', 'fear', 0, { school: 'shadow', ...block }));
    }
  },
  aoeSlow(ctx, mob, block) {
    flash(ctx, mob, block.school ?? 'nature', 'nova', 'aoeSlow');
    for (const player of playersAround(ctx, mob.pos, block.radius)) {
      applyAura(ctx, player, mobAura(mob, 'aoe_slow', 'slow', block.mult, { school: 'nature', ...block }));
    }
  },
};

const SUPPORT_MECHANICS: Timed<'mendAlly' | 'wardAllies' | 'stoneskin' | 'rally' | 'warcry' | 'battleYells'> = {
  mendAlly(ctx, mob, { radius, healMin, healMax, name, school }) {
    const [worst] = alliesAround(ctx, mob, radius).sort((a, b) => a.hp / a.maxHp - b.hp / b.maxHp);
    if (!worst || worst.hp >= worst.maxHp) return;
    const amount = Math.round(ctx.rng.range(healMin, healMax) * (mob.mechanicHealMult ?? 1));
    applyHeal(ctx, mob, worst, amount, name);
    showMechanic(ctx, mob, worst, { name, school });
  },
  wardAllies: (ctx, mob, block) => bless(ctx, mob, 'ward_', 'absorb', block.amount, block),
  stoneskin: (ctx, mob, block) => bless(ctx, mob, 'stoneskin_', 'absorb', block.amount, { ...block, radius: 0 }),
  rally: (ctx, mob, block) => bless(ctx, mob, 'rally_', 'buff_ap', block.ap, block),
  warcry: (ctx, mob, block) => bless(ctx, mob, 'warcry_', 'buff_haste', block.hasteMult, block),
  battleYells: (ctx, mob, { lines, range }) => mobYell(ctx, mob, lines[mob.loudYellIndex++ % lines.length], range),
};

type Mechanic = (ctx: WorldContext, mob: Entity, template: MobTemplate, held: boolean) => boolean;

/** Each counts its timer down, and unless `held` goes off when it has run out. */
function withTimers<Key extends keyof Blocks>(table: Timed<Key>): Mechanic[] {
  return (Object.keys(table) as Key[]).map((key) => (ctx, mob, template, held) => {
    const block = template[key] as Blocks[Key] | undefined;
    if (!block) return false;
    const timer: (typeof MECHANIC_TIMERS)[keyof Blocks] = MECHANIC_TIMERS[key];
    mob[timer] -= TICK_SECONDS;
    if (held || mob[timer] > TIMER_EPSILON) return false;
    mob[timer] = block.every;
    table[key](ctx, mob, block);
    return true;
  });
}
const bigMechanics = withTimers(BIG_MECHANICS);
const TIMED_MECHANICS = { ...BIG_MECHANICS, ...SUPPORT_MECHANICS };
const timedBlocks = Object.keys(TIMED_MECHANICS) as (keyof typeof TIMED_MECHANICS)[];
const supportMechanics = withTimers(SUPPORT_MECHANICS);
const allMechanics = [...bigMechanics, ...supportMechanics];

/** For a mob that has its victim in reach. */
export function runMobMechanics(ctx: WorldContext, mob: Entity): void {
  const { template } = mob;
  if (!template) return;
  passHealthMarks(ctx, mob, template);
  if (!mob.hasTimedMechanics) return;
  if (mob.riftMechanicSpacing) {
    runSpacedMechanics(ctx, mob, template, mob.riftMechanicSpacing);
    return;
  }
  let held = mob.windup !== undefined || mob.infernoRemaining > 0;
  for (const mechanic of bigMechanics) held = mechanic(ctx, mob, template, held) || held;
  for (const mechanic of supportMechanics) mechanic(ctx, mob, template, false);
}

/** A rift's lord begins nothing within so many seconds of the last. What has waited longest comes first. */
function runSpacedMechanics(ctx: WorldContext, mob: Entity, template: MobTemplate, spacing: number): void {
  let due: (typeof timedBlocks)[number] | undefined;
  for (const key of timedBlocks) {
    if (!template[key]) continue;
    const timer = MECHANIC_TIMERS[key];
    mob[timer] -= TICK_SECONDS;
    if (mob[timer] <= TIMER_EPSILON && (!due || mob[timer] < mob[MECHANIC_TIMERS[due]])) due = key;
  }
  if (!due || mob.windup || ctx.time < (mob.mechanicReadyAt ?? 0)) return;
  mob.mechanicReadyAt = ctx.time + spacing;
  release(ctx, mob, template, due);
}

function release<Key extends (typeof timedBlocks)[number]>(
  ctx: WorldContext,
  mob: Entity,
  template: MobTemplate,
  key: Key,
): void {
  const block = template[key] as Blocks[Key];
  mob[MECHANIC_TIMERS[key]] = block.every;
  (TIMED_MECHANICS as Timed<Key>)[key](ctx, mob, block);
}

function passHealthMarks(ctx: WorldContext, mob: Entity, template: MobTemplate): void {
  const { desperateHeal, summonAdds, enrage, infernoChannel, yells } = template;
  const health = mob.hp / mob.maxHp;
  if (desperateHeal && !mob.healedThisPull && health < desperateHeal.belowHpPct) {
    mob.healedThisPull = true;
    applyHeal(ctx, mob, mob, Math.round(mob.maxHp * desperateHeal.healPct), mobMessages.secondWind);
  }
  if (summonAdds && health <= (summonAdds.atHpPct[mob.firedSummons] ?? -1)) {
    mob.firedSummons++;
    mobYell(ctx, mob, yells?.summon);
    spawnBossAdds(ctx, mob, summonAdds.mobId, summonAdds.count);
  }
  if (enrage && !mob.enraged && health < enrage.belowHpPct) {
    mob.enraged = true;
    mobYell(ctx, mob, yells?.enrage);
    announce(ctx, mob, mobMessages.enraged, LOG_COLORS.danger);
    flash(ctx, mob, 'fire', 'nova', 'creature_enrage');
  }
  if (infernoChannel && health <= (infernoChannel.atHpPct[mob.infernoGatesFired] ?? -1)) {
    mob.infernoGatesFired++;
    mob.infernoTimer = 0;
  }
}

/** A warning longer than the shortest makes a fight no milder: all else that he does comes when it would have come. */
function keepTime(ctx: WorldContext, mob: Entity, template: MobTemplate): void {
  mob.swingTimer = Math.max(0, mob.swingTimer - TICK_SECONDS);
  for (const mechanic of allMechanics) mechanic(ctx, mob, template, true);
}

/** Carries on a wind-up, cast or channel. True when it owns the tick: the mob stands still for it. */
export function stepRunningMechanics(ctx: WorldContext, mob: Entity): boolean {
  const { template, windup } = mob;
  if (!template || !mob.hasTimedMechanics) return false;
  if (windup) {
    windup.remaining -= TICK_SECONDS;
    if (windup.remaining >= SHORTEST_WINDUP) keepTime(ctx, mob, template);
    if (windup.remaining > TIMER_EPSILON) return true;
    mob.windup = undefined;
    mob.swingTimer = Math.max(mob.swingTimer, RECOVERY_SECONDS);
    if (windup.block === 'infernoChannel' && template.infernoChannel) openInferno(ctx, mob, template.infernoChannel);
    else if (windup.block === 'stomp' && template.stomp) castStomp(ctx, mob, template.stomp, windup);
    else if (template.aoePulse) castAoePulse(ctx, mob, template.aoePulse, windup);
    return true;
  }
  if (mob.infernoRemaining > 0 && template.infernoChannel) stepInfernoChannel(ctx, mob, template.infernoChannel);
  else if (mob.castingAbility && mob.castingAbility !== CHANNEL_CASTS.channelHeal) stepMobCast(ctx, mob, template);
  else return false;
  return true;
}

export function interruptMechanics(ctx: WorldContext, mob: Entity): void {
  // Told also of a blow without a bar: the mark on the ground goes with it.
  const isBroken = mob.windup !== undefined || mob.castingAbility !== null;
  mob.windup = undefined;
  mob.infernoRemaining = 0;
  mob.rangedWindupReleaseTick = null;
  mob.mobChargeTargetId = null;
  mob.channelRamp = 0;
  if (isBroken) endMobCast(ctx, mob, false);
}

/** Answers a player's stun with one of its own. */
export function counterStun(ctx: WorldContext, mob: Entity): void {
  const counter = mob.template?.counterStun;
  if (!counter || ctx.time < (mob.counterStunReadyAt ?? 0)) return;
  const stunner = ctx.resolve(mob.auras.find((aura) => aura.kind === 'stun')?.sourceId ?? 0)?.e;
  if (!stunner || stunner.dead) return;
  mob.counterStunReadyAt = ctx.time + counter.cooldown;
  applyAura(ctx, stunner, mobAura(mob, 'brood_counter_stun', 'stun', 0, { ...counter, duration: counter.seconds }));
  ctx.emit({
    type: 'spellfx',
    sourceId: mob.id,
    targetId: stunner.id,
    school: 'physical',
    fx: 'windup',
    ability: 'brood_stun',
  });
  announceMechanic(ctx, mob, counter.name);
}

/** The wider the circle, the longer: whoever is free to run gets out of it, even from its middle. */
const windupSeconds = (radius: number): number =>
  Math.max(SHORTEST_WINDUP, REACTION_SECONDS + radius / MOVEMENT.runSpeed);

function windUp(ctx: WorldContext, mob: Entity, block: 'stomp' | 'aoePulse', radius: number, school: School) {
  const { x, z } = mob.pos;
  const remaining = windupSeconds(radius);
  markGround(ctx, mob, school, radius, remaining);
  return { block, x, z, remaining };
}

/** A circle that fills until the blow falls. */
function markGround(ctx: WorldContext, mob: Entity, school: School, radius: number, duration: number): void {
  const { x, z } = mob.pos;
  ctx.emit({ type: 'spellfxAt', x, z, school, fx: 'runeCircle', radius, duration, sourceId: mob.id });
}

function strike(ctx: WorldContext, mob: Entity, player: Entity, damage: Span & { name: string }, school: School): void {
  const amount = Math.round(ctx.rng.range(damage.min, damage.max) * (mob.mechanicDamageMult ?? 1));
  dealDamage(ctx, mob, player, amount, { school, ability: damage.name, indirect: true, area: true });
}

export function castAoePulse(ctx: WorldContext, mob: Entity, pulse: Blocks['aoePulse'], centre: Point = mob.pos): void {
  const school = pulse.school ?? 'shadow';
  flash(ctx, mob, school, pulse.fx, 'castId' in pulse ? 'bigCast' : 'aoePulse');
  for (const player of playersAround(ctx, centre, pulse.radius)) strike(ctx, mob, player, pulse, school);
}

export function castStomp(ctx: WorldContext, mob: Entity, stomp: Blocks['stomp'], centre: Point = mob.pos): void {
  const { min, max, name, school = 'physical' } = stomp;
  flash(ctx, mob, school, 'nova', 'stomp');
  announceMechanic(ctx, mob, name);
  for (const player of playersAround(ctx, centre, stomp.radius)) {
    if (min !== undefined && max !== undefined) strike(ctx, mob, player, { min, max, name }, school);
    if (!player.dead) applyAura(ctx, player, mobAura(mob, 'stomp_stun', 'stun', 0, stomp));
  }
}

function bless(
  ctx: WorldContext,
  mob: Entity,
  prefix: string,
  kind: 'absorb' | 'buff_ap' | 'buff_haste',
  value: number,
  block: { name: string; duration: number; radius: number; school?: School },
): void {
  flash(ctx, mob, block.school ?? 'physical', 'nova', 'blessing');
  for (const ally of block.radius > 0 ? alliesAround(ctx, mob, block.radius) : [mob]) {
    applyAura(ctx, ally, mobAura(mob, prefix + mob.templateId, kind, value, block));
  }
}

function startMobCast(ctx: WorldContext, mob: Entity, cast: Blocks['bigCast' | 'breathCone' | 'deathZoneCast']): void {
  if (cast.school && isSchoolBlocked(mob, cast.school)) return;
  showCastBar(ctx, mob, cast.castId, cast.castTime);
  if ('yell' in cast) mobYell(ctx, mob, cast.yell);
}

function startDeathZone(ctx: WorldContext, mob: Entity, cast: Blocks['deathZoneCast']): void {
  startMobCast(ctx, mob, cast);
  layDeathZone(ctx, mob, cast);
}

function showCastBar(ctx: WorldContext, mob: Entity, castId: string, time: number): void {
  mob.castingAbility = castId;
  mob.castTotal = time;
  mob.castRemaining = time;
  ctx.emit({ type: 'castStart', entityId: mob.id, ability: castId, time });
}

function endMobCast(ctx: WorldContext, mob: Entity, success: boolean): void {
  mob.castingAbility = null;
  mob.castTotal = 0;
  mob.castRemaining = 0;
  mob.castTargetId = null;
  mob.channeling = false;
  ctx.emit({ type: 'castStop', entityId: mob.id, success });
}

function stepMobCast(ctx: WorldContext, mob: Entity, { bigCast, breathCone }: MobTemplate): void {
  mob.castRemaining -= TICK_SECONDS;
  if (mob.castRemaining > TIMER_EPSILON) return;
  const castId = mob.castingAbility;
  endMobCast(ctx, mob, true);
  if (bigCast?.castId === castId) castAoePulse(ctx, mob, bigCast);
  else if (breathCone?.castId === castId) breathe(ctx, mob, breathCone);
}

export function playersInFront(ctx: WorldContext, mob: Entity, range: number, arcDeg: number): Entity[] {
  const halfArc = (arcDeg * Math.PI) / 360;
  const inArc = (player: Entity) => Math.abs(wrapAngle(angleToward(mob.pos, player.pos) - mob.facing)) <= halfArc;
  return playersAround(ctx, mob.pos, range).filter(inArc);
}

function breathe(ctx: WorldContext, mob: Entity, breath: MobMechanicBlocks['breathCone']): void {
  const school = breath.school ?? 'fire';
  flash(ctx, mob, school, 'nova', 'breathCone');
  for (const player of playersInFront(ctx, mob, breath.range, breath.arcDeg)) {
    strike(ctx, mob, player, breath, school);
    if (breath.burn) applyAura(ctx, player, mobDot(mob, `cinder_${mob.templateId}`, { ...breath.burn, school }));
  }
}

/** He draws breath until the first blast, too, has had its time of warning. */
function startInferno(ctx: WorldContext, mob: Entity, inferno: Blocks['infernoChannel']): void {
  const { radius, name, duration, pulses, school = 'fire' } = inferno;
  const { x, z } = mob.pos;
  const remaining = Math.max(0, windupSeconds(radius) - duration / pulses);
  mob.windup = { block: 'infernoChannel', x, z, remaining };
  announceMechanic(ctx, mob, name);
  markGround(ctx, mob, school, radius, remaining + duration / pulses);
}

function openInferno(ctx: WorldContext, mob: Entity, { duration }: Blocks['infernoChannel']): void {
  mob.infernoRemaining = duration;
  mob.infernoPulsesFired = 0;
  showCastBar(ctx, mob, CHANNEL_CASTS.infernoChannel, duration);
  mob.channeling = true;
}

function markNextPulse(ctx: WorldContext, mob: Entity, inferno: Blocks['infernoChannel']): void {
  const { duration, pulses, radius, school = 'fire' } = inferno;
  markGround(ctx, mob, school, radius, duration / pulses);
}

/** The nth pulse hits n times as hard. */
function stepInfernoChannel(ctx: WorldContext, mob: Entity, inferno: Blocks['infernoChannel']): void {
  const { duration, pulses, radius, name, school = 'fire' } = inferno;
  mob.infernoRemaining = Math.max(0, mob.infernoRemaining - TICK_SECONDS);
  mob.castRemaining = mob.infernoRemaining;
  const due = Math.floor((1 - mob.infernoRemaining / duration) * pulses + TIMER_EPSILON);
  while (mob.infernoPulsesFired < due) {
    const damage = ctx.rng.range(inferno.min, inferno.max) * ++mob.infernoPulsesFired;
    ctx.emit({ type: 'spellfxAt', x: mob.pos.x, z: mob.pos.z, school, fx: 'nova', radius, ability: 'inferno_pulse' });
    for (const player of playersAround(ctx, mob.pos, radius)) {
      strike(ctx, mob, player, { min: damage, max: damage, name }, school);
    }
    if (mob.infernoPulsesFired < pulses) markNextPulse(ctx, mob, inferno);
  }
  if (mob.infernoRemaining === 0) endMobCast(ctx, mob, true);
}

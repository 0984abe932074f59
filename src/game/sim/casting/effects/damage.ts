import type { AbilityEffectKind, EffectOf } from '../../../content/abilities/effect';
import { abilityScalingBonus, abilityTickBonus, tickCount } from '../../../content/abilities/power';
import { distXZ } from '../../../content/shared/geometry';
import { removeAura } from '../../auras/applyAura';
import { findAura, ticksLeft } from '../../auras/find';
import { cue } from '../../combat/cues';
import { damageDoneMult, dealDamage } from '../../combat/damage';
import { isInFrontOf, resolveMeleeHit, rollMeleeTable, type SwingOptions } from '../../combat/melee';
import { launchProjectile } from '../../combat/projectiles';
import { hostilesInRadius } from '../../combat/relations';
import { dragToward } from '../../movement/forced';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Cast, EffectTable } from '../cast';
import { gainMana, MAX_COMBO_POINTS } from '../cost';
import { placeGroundEffect, pulseGroundAoE } from '../groundEffects';
import {
  area,
  centreOf,
  control,
  foe,
  heal,
  hit,
  land,
  noteDamage,
  placeAura,
  rollCrit,
  slow,
  softCapShare,
  threatOf,
} from './steps';

const DEFAULT_FRONT = Math.PI / 4; // radians to either side
const PULL_STOP_DISTANCE = 1; // yards
const ORB_SECONDS_PER_CAST = 3;

/** The swing table stands in for the roll to land: what follows a strike needs the strike to have hit. */
export function strike(ctx: WorldContext, cast: Cast, bonus: number, options: SwingOptions): void {
  const { caster, target, result } = cast;
  if (!target || target.dead) return;
  const blow = resolveMeleeHit(ctx, caster, target, bonus, cast.known.def.name, {
    abilityId: cast.id,
    threat: threatOf(cast),
    critBonus: cast.mods.abilities[cast.id]?.critPct,
    forceCrit: cast.forceCrit,
    damageMult: cast.damageMult,
    ...options,
  });
  result.connected ||= blow !== null;
  result.landed.set(target.id, result.connected);
  if (blow) noteDamage(ctx, cast, target, blow.damage, blow.crit);
}

/** A finisher's row holds the numbers of five points. */
function woundSize({ points }: Cast, effect: EffectOf<'dot'>): { total: number; duration: number } {
  const { baseDuration, perComboDuration = 0, baseTotal = 0, perComboTotal } = effect;
  const spent = points || MAX_COMBO_POINTS;
  const duration = baseDuration === undefined ? effect.duration : baseDuration + perComboDuration * spent;
  const total =
    perComboTotal === undefined ? (effect.total * duration) / effect.duration : baseTotal + perComboTotal * spent;
  return { total, duration };
}

/** A thrown thing flies from each victim to the next; lightning is there at once. */
function chain(ctx: WorldContext, cast: Cast, effect: EffectOf<'chainDamage'>, struck: Entity[], share: number): void {
  const from = struck[struck.length - 1];
  if (struck.length > effect.jumps) return;
  const { caster, id: ability } = cast;
  const { school, projectile, projectileFx = 'lightning' } = cast.known.def;
  const next = hostilesInRadius(ctx, caster, from.pos, effect.radius).find(
    (unit) => !struck.includes(unit) && hasLineOfSight(ctx, from, unit),
  );
  if (!next) return;
  const bounce = { ability, level: struck.length, count: effect.jumps + 1 };
  const arrive = () => {
    if (projectile) cue(ctx, from, next, school, `${projectileFx}Impact`, bounce);
    if (land(ctx, cast, next)) hit(ctx, cast, next, effect, abilityScalingBonus(cast.known, effect, caster), { share });
    chain(ctx, cast, effect, [...struck, next], share * effect.falloff);
  };
  cue(ctx, from, next, school, projectileFx, bounce);
  if (projectile) launchProjectile(ctx, caster, next, arrive, from.pos);
  else arrive();
}

export const damageEffects = {
  directDamage(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (!target) return;
    const bonus = abilityScalingBonus(cast.known, effect, cast.caster);
    const damage = hit(ctx, cast, target, effect, bonus, { share: effect.damageMult });
    if (damage > 0 && effect.restoreMana) gainMana(cast.caster, effect.restoreMana);
    if (damage > 0 && effect.selfHealDamageFrac) heal(ctx, cast, cast.caster, damage * effect.selfHealDamageFrac, true);
  },

  weaponStrike(ctx, cast, { bonus, weaponMult, normalized, cannotBeDodged }) {
    strike(ctx, cast, bonus, { weaponMult, normalizedInstant: normalized, cannotBeDodged });
  },

  weaponDamage(ctx, cast, { bonus }) {
    strike(ctx, cast, bonus, { autoAttackHand: 'mainhand', weaponMult: cast.known.talentScale?.damage });
  },

  finisherDamage(ctx, cast, effect) {
    const { caster, target, result } = cast;
    if (!target || target.dead) return;
    const outcome = rollMeleeTable(ctx, caster, target, cast.known.def.name);
    result.connected = outcome === 'hit' || outcome === 'block';
    result.landed.set(target.id, result.connected);
    if (!result.connected) return;
    const middle = effect.base + effect.perCombo * cast.points;
    const span = { min: middle - effect.variance, max: middle + effect.variance };
    hit(ctx, cast, target, span, abilityScalingBonus(cast.known, effect, caster));
  },

  chainDamage(ctx, cast, effect) {
    const { target, caster } = cast;
    // The chain goes on from a victim that the first blow killed, but not from one that it missed.
    if (!target || !(cast.result.landed.get(target.id) ?? land(ctx, cast, target))) return;
    if (effect.hitsPrimary) hit(ctx, cast, target, effect, abilityScalingBonus(cast.known, effect, caster));
    chain(ctx, cast, effect, [target], effect.hitsPrimary ? effect.falloff : 1);
  },

  drainTick(ctx, cast, effect) {
    const target = foe(ctx, cast);
    const damage = target ? hit(ctx, cast, target, effect, abilityScalingBonus(cast.known, effect, cast.caster)) : 0;
    if (damage > 0 && effect.healFrac > 0) heal(ctx, cast, cast.caster, damage * effect.healFrac, true);
  },

  dot(ctx, cast, effect) {
    const { caster, known } = cast;
    const target = foe(ctx, cast);
    if (!target) return;
    const { total, duration } = woundSize(cast, effect);
    const { interval, leechPct } = effect;
    const tick = total / tickCount({ duration, interval }) + abilityTickBonus(known, effect, caster);
    const value = Math.max(1, Math.round(tick * cast.damageMult * damageDoneMult(caster, known.def.school)));
    // A refresh keeps the timer, or casting again and again would put the next tick off for ever.
    const tickTimer = findAura(target, cast.id, caster.id)?.tickTimer ?? interval;
    const periodic = { tickInterval: interval, tickTimer, leechPct, threatMult: known.threatMult };
    placeAura(ctx, cast, target, effect, { kind: 'dot', duration, value, ...periodic });
  },

  extendDot(ctx, cast, { dot, seconds, maxBonus }) {
    const target = foe(ctx, cast);
    if (target) extendWound(cast.caster, target, dot, seconds, maxBonus);
  },

  consumeDot(ctx, cast, { dot }) {
    const target = foe(ctx, cast);
    const wound = target && findAura(target, dot, cast.caster.id);
    if (!target || !wound) return;
    removeAura(ctx, target, wound);
    const { school, name: ability } = wound;
    dealDamage(ctx, cast.caster, target, wound.value * ticksLeft(wound), { school, ability, indirect: true });
  },

  aoeDamage(ctx, cast, effect) {
    const { caster } = cast;
    const { frontal, frontalHalfAngle = DEFAULT_FRONT, stunSec } = effect;
    const victims = area(ctx, cast, effect.radius).filter(
      (unit) => !frontal || isInFrontOf(caster, unit, frontalHalfAngle),
    );
    const share = softCapShare(effect.softCap, victims.length);
    const crit = effect.canCrit && victims.length > 0 ? rollCrit(ctx, cast, victims[0]) : undefined;
    const bonus = abilityScalingBonus(cast.known, effect, caster);
    for (const victim of victims) {
      if (!land(ctx, cast, victim)) continue;
      hit(ctx, cast, victim, effect, bonus, { share, crit });
      if (victim.dead || victim.mobBoss) continue;
      if (effect.pullToCenter)
        dragToward(ctx, victim, centreOf(cast), distXZ(victim.pos, centreOf(cast)) - PULL_STOP_DISTANCE);
      if (stunSec) control(ctx, cast, victim, effect, 'stun', stunSec);
    }
  },

  groundAoE(ctx, cast, effect) {
    const { radius, duration, interval, slowMult, slowDuration, allyBuffPct, devotionOnFirstHit, delayed } = effect;
    const placed = placeGroundEffect(ctx, cast, centreOf(cast), {
      radius,
      // The moment more lets a late first pulse have its last one too.
      duration: delayed ? duration + 0.05 : duration,
      interval,
      tickTimer: interval,
      min: effect.min * cast.damageMult,
      max: effect.max * cast.damageMult,
      spBonus: abilityScalingBonus(cast.known, effect, cast.caster) * cast.damageMult,
      threat: threatOf(cast),
      slowMult,
      slowDuration,
      allyBuffPct,
      devotionOnFirstHit,
      igniteFrac: effect.igniteFrac,
      orbCdr: effect.orbCdr ? ORB_SECONDS_PER_CAST : undefined,
    });
    if (!delayed) pulseGroundAoE(ctx, cast.caster, placed);
  },

  empoweredCone(ctx, cast, effect) {
    const level = Math.min(cast.known.empowerLevel ?? 1, effect.stages.length);
    const stage = effect.stages[level - 1];
    const halfAngle = ((stage.angle ?? effect.angle) * Math.PI) / 360;
    cast.forceCrit ||= level >= (effect.guaranteedCritLevel ?? Infinity);
    for (const victim of area(ctx, cast, stage.range)) {
      if (!isInFrontOf(cast.caster, victim, halfAngle) || !land(ctx, cast, victim)) continue;
      hit(ctx, cast, victim, stage, 0);
      if (stage.rootDuration) control(ctx, cast, victim, effect, 'root', stage.rootDuration);
      if (stage.incapacitateDuration) {
        control(ctx, cast, victim, effect, 'incapacitate', stage.incapacitateDuration, { breaksOnDamage: true });
      }
      if (effect.slowMult && effect.slowDuration) slow(ctx, cast, victim, effect, effect.slowMult, effect.slowDuration);
    }
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;

export function extendWound(caster: Entity, target: Entity, woundId: string, seconds: number, maxInAll: number): void {
  const wound = findAura(target, woundId, caster.id);
  if (!wound) return;
  const added = Math.min(seconds, maxInAll - (wound.extendedBy ?? 0));
  wound.extendedBy = (wound.extendedBy ?? 0) + added;
  wound.remaining += added;
  wound.duration += added;
}

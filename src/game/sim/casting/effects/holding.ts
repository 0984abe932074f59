// Effects that hold an enemy, hinder him or draw his anger.
import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { abilityScalingBonus } from '../../../content/abilities/power';
import type { School } from '../../../content/shared/constants';
import { clamp } from '../../../content/shared/formulas';
import { CHANNEL_CASTS } from '../../../content/zones/mob';
import { hasAuraKind } from '../../auras/find';
import { kitOf } from '../../classes/classHooks';
import { createFrostRing, placeFrostTrap } from '../../classes/groundTraps';
import { applyTaunt } from '../../combat/engagement';
import { addThreat } from '../../mobs/threat';
import { applyKnockback } from '../../movement/forced';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { stopCast } from '../advanceCast';
import type { EffectTable } from '../cast';
import { area, control, foe, hit, landedInArea, slow } from './steps';

/** Share of its maximum health that a frightened unit must lose to come to its senses. */
const FEAR_BREAK_SHARE = 0.08;
const SHEEP_TICK = 1; // seconds
/** No blow frees him, so that held for longer he would die before he had come near. */
const LONGEST_ROOT_OF_PLAYERS = 6; // seconds

/** Null for what can't be interrupted: crafts, feats of the body, and a dragon's fire. */
function schoolBeingCast(ctx: WorldContext, unit: Entity): School | null {
  if (unit.castingAbility === null || unit.castingAbility === CHANNEL_CASTS.infernoChannel) return null;
  const { bigCast, deathZoneCast, deathZoneStrike, breathCone, channelHeal } = unit.template ?? {};
  const block = [bigCast, deathZoneCast, deathZoneStrike, breathCone].find(
    (cast) => cast?.castId === unit.castingAbility,
  );
  const school =
    unit.kind === 'mob'
      ? ((block ?? channelHeal)?.school ?? 'shadow')
      : ctx.players.get(unit.id)?.runningCast?.known.def.school;
  return school && school !== 'physical' ? school : null;
}

export const holdingEffects = {
  stun(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target) control(ctx, cast, target, effect, 'stun', effect.duration);
  },

  finisherStun(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target) control(ctx, cast, target, effect, 'stun', effect.base + effect.perCombo * cast.points);
  },

  incapacitate(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (!target) return;
    if (cast.known.def.fearDr) {
      control(ctx, cast, target, effect, 'fear', effect.duration, { breakThreshold: target.maxHp * FEAR_BREAK_SHARE });
    } else {
      control(ctx, cast, target, effect, 'incapacitate', effect.duration, { breaksOnDamage: true });
    }
  },

  polymorph(ctx, cast, effect) {
    const target = foe(ctx, cast);
    const sheep = { breaksOnDamage: true, tickInterval: SHEEP_TICK };
    if (target) control(ctx, cast, target, effect, 'polymorph', effect.duration, sheep);
  },

  root(ctx, cast, effect) {
    const target = foe(ctx, cast);
    const longest = target?.kind === 'player' ? LONGEST_ROOT_OF_PLAYERS : Infinity;
    if (target) control(ctx, cast, target, effect, 'root', Math.min(effect.duration, longest));
  },

  silence(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target) control(ctx, cast, target, effect, 'silence', effect.duration);
  },

  slow(ctx, cast, effect) {
    const target = foe(ctx, cast);
    if (target) slow(ctx, cast, target, effect, effect.mult, effect.duration);
  },

  interrupt(ctx, cast, effect) {
    const target = foe(ctx, cast);
    const school = target && schoolBeingCast(ctx, target);
    if (!target || !school || hasAuraKind(target, 'cast_shield') || kitOf(target).resistsInterrupt?.(ctx, target))
      return;
    stopCast(ctx, target);
    control(ctx, cast, target, { ...effect, auraId: 'school_lock' }, 'lockout', effect.lockout, { school });
  },

  aoeRoot(ctx, cast, effect) {
    const { ring, trap, breakOnDamage: breaking } = effect;
    if (ring) return createFrostRing(ctx, cast, effect, ring);
    if (trap) return placeFrostTrap(ctx, cast, effect, trap);
    for (const victim of landedInArea(ctx, cast, effect.radius)) {
      if (effect.max > 0) hit(ctx, cast, victim, effect, abilityScalingBonus(cast.known, effect, cast.caster));
      const brittle = breaking && {
        breakThreshold: clamp(victim.maxHp * breaking.maxHpPct, breaking.min, breaking.max),
      };
      control(ctx, cast, victim, effect, effect.stun ? 'stun' : 'root', effect.duration, brittle);
    }
  },

  aoeSlow(ctx, cast, effect) {
    for (const victim of landedInArea(ctx, cast, effect.radius))
      slow(ctx, cast, victim, effect, effect.mult, effect.duration);
  },

  aoeFear(ctx, cast, effect) {
    // A shout frightens less deeply than a spell: without the talent the first blow ends it.
    const share = cast.known.def.school === 'physical' ? cast.mods.global.fearBreakPct : FEAR_BREAK_SHARE;
    for (const victim of landedInArea(ctx, cast, effect.radius)) {
      control(ctx, cast, victim, effect, 'fear', effect.duration, { breakThreshold: victim.maxHp * share });
    }
  },

  aoeKnockback(ctx, cast, effect) {
    for (const victim of landedInArea(ctx, cast, effect.radius)) {
      applyKnockback(ctx, cast.caster, victim, effect.distance);
      slow(ctx, cast, victim, effect, effect.dazeMult, effect.dazeDuration);
    }
  },

  taunt(ctx, { caster, target }) {
    if (target?.kind === 'mob') applyTaunt(ctx, caster, target);
  },

  aoeTaunt(ctx, cast, { radius }) {
    for (const victim of area(ctx, cast, radius)) if (victim.kind === 'mob') applyTaunt(ctx, cast.caster, victim);
  },

  threatPulse(ctx, cast, { amount, radius }) {
    for (const victim of area(ctx, cast, radius)) {
      if (victim.kind === 'mob' && victim.inCombat) addThreat(ctx, victim, cast.caster, amount);
    }
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;

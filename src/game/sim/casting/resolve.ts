// The frame around an ability's effects: what comes before them, what flies, and what follows when they have landed.
import { type AbilityEffect, findEffect } from '../../content/abilities/effect';
import { type DamagingKind, effectCategory, type OtherKind } from '../../content/abilities/effectCategory';
import { MELEE_RANGE } from '../../content/shared/constants';
import { removeAuras } from '../auras/applyAura';
import { breakGhostWolf, breakStealth } from '../auras/stealth';
import { kitOf } from '../classes/classHooks';
import { countCastForProcs } from '../classes/procs';
import { cue, cueAt } from '../combat/cues';
import { launchProjectile } from '../combat/projectiles';
import type { WorldContext } from '../world/worldContext';
import { applyEffect } from './abilityEffects';
import type { Cast } from './cast';
import { setComboPoints } from './cost';
import { repeatCast } from './effects/steps';

/** These ride on the projectile; all else happens at its launch. An interrupt that had to fly would come too late. */
// biome-ignore format: kinds that are alike share a line
const TRAVELLING: Record<DamagingKind, boolean> & Partial<Record<OtherKind, true>> = {
  directDamage: true, chainDamage: true, drainTick: true, dot: true, consumeDot: true, hunterShrapnel: true,
  weaponStrike: false, weaponDamage: false, finisherDamage: false, aoeDamage: false, groundAoE: false,
  empoweredCone: false, aoeRoot: false, frozenOrb: false, valkyrsCalling: false, veilboundMarch: false,
  destructionConflagrate: false, hunterBloodhook: false, afflictionSentence: false, afflictionViolence: false,
  afflictionLitany: false, packCommand: false, unleashBeast: false, hunterStampede: false, reapingCommand: false,
  extendDot: true, stun: true, incapacitate: true, polymorph: true, root: true, silence: true, slow: true,
  applyDebuff: true, debuffTargetSource: true, faerieFire: true, afflictionNeedle: true,
};

const travels = ({ type }: AbilityEffect): boolean => TRAVELLING[type] ?? false;

function hasProjectile({ known: { def, effects }, hostile }: Cast): boolean {
  if (!hostile || !effects.some(travels)) return false;
  return def.projectile ?? (def.range > MELEE_RANGE && !def.channel && !findEffect(effects, 'charge'));
}

function radiusOf(effects: readonly AbilityEffect[]): number | undefined {
  const area = findEffect(
    effects,
    'aoeDamage',
    'aoeRoot',
    'aoeFear',
    'aoeSlow',
    'aoeKnockback',
    'aoeHeal',
    'groundAoE',
  );
  return area?.radius;
}

/** One cue for each use, or each tick of a channel, so that the picture shows every ability once. */
function show(ctx: WorldContext, cast: Cast): void {
  const { caster, target, aim, id: ability } = cast;
  const { def, effects, empowerLevel: level } = cast.known;
  const radius = radiusOf(effects);
  if (aim && radius !== undefined) {
    // A higher rank may last longer than its ability's row says.
    const duration = findEffect(effects, 'groundAoE')?.duration;
    cueAt(ctx, aim, def.school, def.channel ? 'tick' : 'nova', { radius, ability, sourceId: caster.id, duration });
  } else if (def.channel && target) cue(ctx, caster, target, def.school, 'beam', { ability });
  else if (def.castFx) cue(ctx, caster, caster, def.school, def.castFx, { ability });
  else if (radius !== undefined && !target) cue(ctx, caster, caster, def.school, 'nova', { ability, radius });
  else cue(ctx, caster, target ?? caster, def.school, 'selfCast', { ability, ...(level && { level }) });
}

function afterImpact(ctx: WorldContext, cast: Cast): void {
  const { caster, echo, known, result } = cast;
  if (caster.dead) return;
  if (known.def.awardsCombo && result.connected)
    setComboPoints(ctx, caster, caster.comboPoints + known.def.awardsCombo);
  if (echo) repeatCast(ctx, cast, echo.name, echo.share);
  kitOf(caster).afterImpact?.(ctx, cast);
}

/** The effects in their order, once; a channel comes here with each tick. */
export function deliverEffects(ctx: WorldContext, cast: Cast): void {
  const { caster, target, id: ability } = cast;
  const { def, effects } = cast.known;
  if (!target || !hasProjectile(cast)) {
    show(ctx, cast);
    for (const effect of effects) applyEffect(ctx, cast, effect);
    afterImpact(ctx, cast);
    return;
  }
  const shot = def.scalesWith === 'ranged' && { attackAnimation: 'ranged-shot' };
  cue(ctx, caster, target, def.school, def.projectileFx ?? 'projectile', { ability, ...shot });
  for (const effect of effects) if (!travels(effect)) applyEffect(ctx, cast, effect);
  launchProjectile(ctx, caster, target, () => {
    for (const effect of effects) if (travels(effect)) applyEffect(ctx, cast, effect);
    afterImpact(ctx, cast);
  });
}

function isAttack({ hostile, known: { def, effects } }: Cast): boolean {
  // What can only be done outside a fight, such as knocking out a guard, starts none and keeps its doer hidden.
  if (def.requiresOutOfCombat) return false;
  return hostile || effects.some(({ type }) => effectCategory(type) !== 'other');
}

export function resolveAbilityCast(ctx: WorldContext, cast: Cast): void {
  const { caster, target, known } = cast;
  if (isAttack(cast)) {
    breakStealth(ctx, caster);
    breakGhostWolf(ctx, caster);
  }
  if (findEffect(known.effects, 'heal', 'hot', 'aoeHeal'))
    removeAuras(ctx, caster, ({ kind }) => kind === 'form_shadow');

  // Before the effects, so that the points which a killing finisher earns are kept.
  if (cast.points > 0 && !known.freeCast) setComboPoints(ctx, caster, 0);

  if (!known.def.channel) deliverEffects(ctx, cast);
  if (caster.dead) return;
  kitOf(caster).afterCast?.(ctx, cast);
  if (cast.empoweredBy.length === 0) countCastForProcs(ctx, caster, cast.id, target);
}

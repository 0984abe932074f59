import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { applyKnockback } from '../../movement/forced';
import { dashVcupPlayer, kickVcupBall, passVcupBall, shootVcupBall } from '../../pvp/vcup/strikes';
import type { EffectTable } from '../cast';

export const ballEffects = {
  ballKick: (ctx, { caster, aim, known }, { power, loft }) =>
    kickVcupBall(ctx, caster, { aim, power, loft, range: known.def.range }),

  ballShoot: (ctx, { caster, aim, known }, { power, loft }) =>
    shootVcupBall(ctx, caster, { aim, power, loft, range: known.def.range }),

  ballPass: (ctx, { caster, aim, known }, { power, loft }) =>
    passVcupBall(ctx, caster, { aim, power, loft, range: known.def.range }),

  sportDash: (ctx, { caster, aim }, { distance, catchBall = false }) =>
    dashVcupPlayer(ctx, caster, aim, distance, catchBall),

  sportShove(ctx, { caster, target }, { distance }) {
    if (target) applyKnockback(ctx, caster, target, distance);
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;

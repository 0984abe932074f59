import type { AbilityEffect, AbilityEffectKind } from '../../content/abilities/effect';
import type { WorldContext } from '../world/worldContext';
import type { Cast, EffectTable } from './cast';
import { ballEffects } from './effects/ball';
import { buffEffects } from './effects/buffs';
import { classEffects } from './effects/classEffects';
import { damageEffects } from './effects/damage';
import { healingEffects } from './effects/healing';
import { holdingEffects } from './effects/holding';
import { motionEffects } from './effects/motion';
import { petEffects } from './effects/pets';
import { resourceEffects } from './effects/resources';

type Handler = (ctx: WorldContext, cast: Cast, effect: AbilityEffect) => void;

/** A kind that isn't here fails the build. Joined at first use: rules load in rings. */
let abilityEffects: EffectTable<AbilityEffectKind> | undefined;

export function applyEffect(ctx: WorldContext, cast: Cast, effect: AbilityEffect): void {
  abilityEffects ??= {
    ...damageEffects,
    ...holdingEffects,
    ...motionEffects,
    ...buffEffects,
    ...healingEffects,
    ...resourceEffects,
    ...petEffects,
    ...classEffects,
    ...ballEffects,
  };
  if (!cast.caster.dead)
    (abilityEffects as Partial<Record<AbilityEffectKind, Handler>>)[effect.type]?.(ctx, cast, effect);
}

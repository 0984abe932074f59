import type { AbilityEffect, AbilityEffectKind } from '../../content/abilities/effect';
import type { UnbuiltEffectKind } from '../../content/abilities/taught';
import type { WorldContext } from '../world/worldContext';
import type { Cast, EffectTable } from './cast';
import { buffEffects } from './effects/buffs';
import { classEffects } from './effects/classEffects';
import { damageEffects } from './effects/damage';
import { healingEffects } from './effects/healing';
import { holdingEffects } from './effects/holding';
import { motionEffects } from './effects/motion';
import { petEffects } from './effects/pets';
import { resourceEffects } from './effects/resources';

type Handler = (ctx: WorldContext, cast: Cast, effect: AbilityEffect) => void;

/** A kind that is neither here nor listed as unbuilt fails the build. Joined at first use: rules load in rings. */
let abilityEffects: EffectTable<Exclude<AbilityEffectKind, UnbuiltEffectKind>> | undefined;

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
  };
  if (!cast.caster.dead)
    (abilityEffects as Partial<Record<AbilityEffectKind, Handler>>)[effect.type]?.(ctx, cast, effect);
}

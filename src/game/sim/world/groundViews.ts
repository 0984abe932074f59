// The lasting effects on the ground that the picture draws from the state, not from events.
import type { GroundEffect } from '../casting/groundEffects';
import { NONE } from './viewer';
import type { FrostRingView, GroundCircleView } from './views';
import type { WorldContext } from './worldContext';

function circleOf({ id, pos, radius, duration, remaining }: GroundEffect): GroundCircleView {
  return { id, x: pos.x, z: pos.z, radius, duration, remaining };
}

/** Mostly there is none, and a realm asks for every player in every tick. */
function viewsOf<View>({ groundAoEs }: WorldContext, viewOf: (effect: GroundEffect) => View | null): readonly View[] {
  let views: View[] | undefined;
  for (const effect of groundAoEs) {
    const view = viewOf(effect);
    if (!view) continue;
    views ??= [];
    views.push(view);
  }
  return views ?? NONE;
}

export function frostRingViews(ctx: WorldContext): readonly FrostRingView[] {
  return viewsOf(ctx, (effect) =>
    effect.frostRing ? { ...circleOf(effect), innerRadius: effect.frostRing.innerRadius } : null,
  );
}

export function hourglassViews(ctx: WorldContext): readonly GroundCircleView[] {
  return viewsOf(ctx, (effect) => (effect.temporalHourglass ? circleOf(effect) : null));
}

export function consecrationViews(ctx: WorldContext): readonly GroundCircleView[] {
  // That of a dead paladin burns nobody.
  return viewsOf(ctx, (effect) =>
    effect.abilityId === 'consecration' && !ctx.entities.get(effect.sourceId)?.dead ? circleOf(effect) : null,
  );
}

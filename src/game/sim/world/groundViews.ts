// The lasting effects on the ground that the picture draws from the state, not from events.
import type { GroundEffect } from '../casting/groundEffects';
import type { FrostRingView, GroundCircleView } from './views';
import type { WorldContext } from './worldContext';

function circleOf({ id, pos, radius, duration, remaining }: GroundEffect): GroundCircleView {
  return { id, x: pos.x, z: pos.z, radius, duration, remaining };
}

export function frostRingViews(ctx: WorldContext): FrostRingView[] {
  return ctx.groundAoEs.flatMap((effect) =>
    effect.frostRing ? { ...circleOf(effect), innerRadius: effect.frostRing.innerRadius } : [],
  );
}

export function hourglassViews(ctx: WorldContext): GroundCircleView[] {
  return ctx.groundAoEs.filter((effect) => effect.temporalHourglass).map(circleOf);
}

export function consecrationViews(ctx: WorldContext): GroundCircleView[] {
  // That of a dead paladin burns nobody.
  return ctx.groundAoEs
    .filter(({ abilityId, sourceId }) => abilityId === 'consecration' && !ctx.entities.get(sourceId)?.dead)
    .map(circleOf);
}

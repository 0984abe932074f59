// What the areas that stay are drawn with, and what they have in common.
import { sharedUniforms } from '../../assets/air';
import type { AbilityFxLayer } from '../abilityFxLayer';
import type { Cloth } from '../draw/drape';
import type { SpellVisual } from '../visuals/spellVisual';

export type ZoneStage = Pick<AbilityFxLayer, 'ground' | 'air' | 'overlay' | 'host' | 'time' | 'reducedMotion'>;
export interface StandingZone {
  cloth: Cloth;
  age: number;
  life: number;
}
export type ZoneBody = (stage: ZoneStage, zone: StandingZone, spec: SpellVisual, alpha: number) => void;

export const DUST = 0xc0a880;

/** What doesn't shine by itself is dark at night. */
export const daylight = (): number => 1 - 0.72 * sharedUniforms.uNight.value;
export const part = (value: number): number => value - Math.floor(value);

/** Yards: half the width of the line. */
export const EDGE = 0.24;
/** What stands there tells of the spell, and the ground only how far it reaches. */
export function drawEdge(
  { ground }: ZoneStage,
  { cloth }: StandingZone,
  colour: number,
  alpha: number,
  yards = EDGE,
): void {
  cloth.draw(ground.brush('edge', colour, 1.6, alpha, 0, yards / cloth.radius));
}

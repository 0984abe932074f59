// Where a great blow is about to fall. It is drawn anew in each frame from what its bearer does, and so ends with that:
// an interrupt takes it away. It fills until the blow is there, and its rim shows once more over all light of the spells.

import type { Id } from '../../../game/content/shared/constants';
import type { Point } from '../../../game/content/shared/geometry';
import { CLEAVE_ARC } from '../../../game/content/zones/mob';
import type { Entity } from '../../../game/sim/world/entity';
import type { AbilityFxLayer } from '../abilityFxLayer';
import { drapeSector, type Sector } from '../draw/drape';
import { lookupSpellVisualSpec, schoolVisual } from '../visuals/visualDefs';
import { DANGER, LINING, layDanger, outline } from './groundZones';

/** What lies before a creature: yards, and the whole opening. */
interface Arc {
  range: number;
  arcDeg: number;
}

const sector: Sector = { x: 0, z: 0, facing: 0, arc: 0 };
const CLEAVE = { arcDeg: CLEAVE_ARC };

/** By the rules' place and facing: the drawn body may have lunged, or still be turning. */
export function sectorBefore({ pos, facing }: Entity, { arcDeg }: Pick<Arc, 'arcDeg'>): Sector {
  sector.x = pos.x;
  sector.z = pos.z;
  sector.facing = facing;
  sector.arc = arcDeg;
  return sector;
}

export function warnBefore({ ground, strips, host }: AbilityFxLayer, mob: Entity, arc: Arc, progress: number): void {
  const { groundAt } = host;
  sectorBefore(mob, arc);
  drapeSector(ground.brush('sector', DANGER, 1.8, 1, 0.22), groundAt, sector, 0, arc.range);
  drapeSector(ground.brush('sector', DANGER, 1.8, 1, 0.25), groundAt, sector, 0, progress * arc.range);
  drapeSector(strips.brush('sector', DANGER, 1.8, 1, 0, LINING), groundAt, sector, 0, arc.range);
}

function warnRound(
  { cloths, ground, strips }: AbilityFxLayer,
  { x, z }: Point,
  radius: number,
  progress: number,
): void {
  const cloth = cloths.lay(x, z, radius);
  layDanger(ground, cloth, progress);
  outline(strips, cloth);
}

/** Whoever cleaves does so with every swing: while he fights, nobody but his own foe should stand before him. */
export function warnOfCleave({ ground, host }: AbilityFxLayer, mob: Entity, playerId: Id): void {
  const { template, aggroTargetId, dead, hostile } = mob;
  if (!template?.cleave || !hostile || dead || aggroTargetId === null || aggroTargetId === playerId) return;
  const sector = sectorBefore(mob, CLEAVE);
  drapeSector(ground.brush('sector', DANGER, 1.6, 0.7, 0.25, LINING), host.groundAt, sector, 0, template.cleave.radius);
}

/** Of a breath, or of a great spell. */
export function warnOfCast(fx: AbilityFxLayer, mob: Entity): void {
  const { template, castingAbility, castRemaining, pos, dead } = mob;
  if (!template || dead) return;
  const { bigCast, breathCone } = template;
  const cast = bigCast?.castId === castingAbility ? bigCast : breathCone;
  if (cast?.castId !== castingAbility) return;
  const progress = 1 - castRemaining / cast.castTime;
  if ('arcDeg' in cast) warnBefore(fx, mob, cast, progress);
  else warnRound(fx, pos, cast.radius, progress);
  const look = lookupSpellVisualSpec(cast.name) ?? schoolVisual(cast.school ?? 'fire', 'nova');
  fx.bodyGlow(mob.id, look.color, 1.5 * progress);
}

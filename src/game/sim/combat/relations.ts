// Who may attack whom and who may help whom. A unit can be neither: a townsman, a chest.
import { MELEE_RANGE } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { groupMemberIds } from '../groups/party';
import { isFoesFamiliar } from '../pvp/arena/devu';
import { areRivals } from '../pvp/rivalry';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** The player who answers for a unit: himself, or the owner of a pet. */
export function pvpController(ctx: WorldContext, unit: Entity): Entity | null {
  const controller = unit.ownerId === null ? unit : ctx.entities.get(unit.ownerId);
  return controller?.kind === 'player' ? controller : null;
}

/** From a player's or pet's point of view; what wild creatures attack is a matter of their threat. */
export function isHostileTo(ctx: WorldContext, viewer: Entity, target: Entity): boolean {
  if (target.kind === 'mob' && target.ownerId === null)
    return target.hostile ? !target.templateId.startsWith('vision_') : isFoesFamiliar(ctx, viewer, target);
  const other = pvpController(ctx, target);
  const self = other && pvpController(ctx, viewer);
  if (!other || !self || self.dead || self === other) return false;
  if (areRivals(ctx, self, other) || ctx.rules.mayFight(ctx, self, other)) return true;
  return other.jailed === true && (self.jailed === true || self.gm === true);
}

/** One more press than a victory took is no mistake: the blow that felled the foe may not even have been seen to land. */
export function isFallenFoe(ctx: WorldContext, viewer: Entity, target: Entity | null | undefined): boolean {
  return target?.dead === true && isHostileTo(ctx, viewer, target);
}

/** A player in stealth is seen by all but those who may attack him. */
export function isHiddenFrom(ctx: WorldContext, viewer: Entity, unit: Entity): boolean {
  return unit.stealthed && unit.kind === 'player' && isHostileTo(ctx, viewer, unit);
}

export function isFriendlyTo(ctx: WorldContext, viewer: Entity, target: Entity): boolean {
  if (target.friendlyPracticeTarget || target.escortId !== undefined) return true;
  return pvpController(ctx, target) !== null && !isHostileTo(ctx, viewer, target);
}

/** A creature is after him, and near enough to bite. */
export function isUpon(creature: Entity, { id, pos }: Entity): boolean {
  return !creature.dead && creature.aggroTargetId === id && distXZ(creature.pos, pos) <= MELEE_RANGE;
}

function livingAround(ctx: WorldContext, centre: Point, radius: number, accept: (unit: Entity) => boolean): Entity[] {
  const units: Entity[] = [];
  ctx.grid.forEachInRadius(centre.x, centre.z, radius, (unit) => {
    if (!unit.dead && accept(unit)) units.push(unit);
  });
  return units.sort((a, b) => distXZ(a.pos, centre) - distXZ(b.pos, centre) || a.id - b.id);
}

/** Like its two fellows: the living, nearest first. */
export function hostilesInRadius(ctx: WorldContext, unit: Entity, centre: Point, radius: number): Entity[] {
  return livingAround(ctx, centre, radius, (other) => other !== unit && isHostileTo(ctx, unit, other));
}

export function friendliesInRadius(ctx: WorldContext, unit: Entity, centre: Point, radius: number): Entity[] {
  return livingAround(ctx, centre, radius, (other) => isFriendlyTo(ctx, unit, other));
}

/** The unit's group, himself included. */
export function partyTargetsAround(ctx: WorldContext, unit: Entity, centre: Point, radius: number): Entity[] {
  const members = groupMemberIds(ctx, unit.id);
  return livingAround(ctx, centre, radius, (other) => members.includes(other.id));
}

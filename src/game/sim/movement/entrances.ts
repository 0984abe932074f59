// What takes away whoever walks into it: the doors of dungeons and the ways out, those of rifts, and passages.
import { travelPortalsOf } from '../../content/activeWorld';
import { distXZ, type Point, wrapAngle } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import type { Circle } from '../../content/zones/zoneDef';
import type { Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';
import type { WorldContext } from '../world/worldContext';

/** How near one comes before it does, in yards, by template. */
export const ENTRANCE_REACH = {
  dungeon_door: 2.5,
  dungeon_exit: 2,
  rift_portal: 2,
  rift_descent: 2,
  rift_beacon: 2,
  rift_exit: 2,
} as const;

const PORTAL_RADIUS = 2; // yards
/** So much more room is left to one, so that a rider who cuts his corners doesn't slip in. */
const CLEARANCE = 0.5; // yards

/** A portal without a radius of its own has the usual one. */
export const portalReach = (radius: number): number => (radius > 0 ? radius : PORTAL_RADIUS);

/** Who goes through one backwards comes out backwards, too: his next step would lead him in again. */
export function turnBeyond({ players, time }: WorldContext, unit: Entity, facing: number): void {
  const record = players.get(unit.id);
  unit.facing = unit.prevFacing = record?.moveInput.back ? wrapAngle(facing + Math.PI) : facing;
  if (record) record.turnedAt = time;
}

const isEntrance = (templateId: string): templateId is keyof typeof ENTRANCE_REACH =>
  Object.hasOwn(ENTRANCE_REACH, templateId);

/** Those to go round on a way, with the room that its ends leave. Who stands in one or goes there has none to fear. */
export function entrancesBetween({ entities, cfg }: Pick<GameWorld, 'entities' | 'cfg'>, from: Point, to: Point) {
  const entrances: Circle[] = [];
  const add = ({ x, z }: Point, reach: number) => {
    const nearest = Math.min(distXZ({ x, z }, from), distXZ({ x, z }, to));
    if (nearest > reach) entrances.push({ x, z, radius: Math.min(reach + CLEARANCE, nearest - MOVEMENT.bodyRadius) });
  };
  for (const { templateId, pos } of entities.values()) if (isEntrance(templateId)) add(pos, ENTRANCE_REACH[templateId]);
  for (const { a, b, radius } of travelPortalsOf(cfg.world)) for (const end of [a, b]) add(end, portalReach(radius));
  return entrances;
}

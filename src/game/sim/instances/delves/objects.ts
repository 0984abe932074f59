// What can be worked in the rooms of a delve, and what of it stands in the way.
import type { DelveModuleDef, DelveObjectKind } from '../../../content/instances/delves/delveModules';
import { type DelveSolid, delveSolidShape } from '../../../content/instances/delves/solids';
import { setObstacles } from '../../../content/instances/interiors';
import type { Id } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import { createObject } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { type DelveObjectState, type DelveRun, placeInRoom } from './run';

interface ObjectRow {
  name: string;
  /** From the start. */
  open: boolean;
  /** It answers to a hand; the others go off underfoot. */
  lootable?: true;
  hp?: number;
}

const objectRows: Readonly<Record<DelveObjectKind, ObjectRow>> = {
  pressure_plate: { name: 'Pressure Plate', open: true },
  sluice_valve: { name: 'Sluice Valve', open: true },
  grave_tablet: { name: 'Grave Tablet', open: true },
  corpse_candle: { name: 'Corpse-Candle', open: true },
  bell_rope: { name: 'Bell Rope', open: true, lootable: true },
  locked_door: { name: 'Locked Door', open: false, lootable: true },
  cracked_grave: { name: 'Cracked Grave', open: true, lootable: true },
  destructible_wall: { name: 'Cracked Wall', open: true, lootable: true, hp: 80 },
  module_exit: { name: 'Sealed Passage', open: true, lootable: true },
  reward_chest: { name: 'Reliquary Chest', open: true, lootable: true },
  locked_chest: { name: 'Warded Reliquary Chest', open: false, lootable: true },
  drowned_reliquary: { name: 'Drowned Reliquary', open: false, lootable: true },
  rite_shrine_bell: { name: 'Bell Shrine', open: true, lootable: true },
  rite_shrine_candle: { name: 'Candle Shrine', open: true, lootable: true },
  rite_shrine_reed: { name: 'Reed Shrine', open: true, lootable: true },
  rite_shrine_skull: { name: 'Skull Shrine', open: true, lootable: true },
  surface_exit: { name: 'Ascend to the Surface', open: true, lootable: true },
};

/** They hold a room's door and its passage shut until all are worked. */
const SEALS: ReadonlySet<DelveObjectKind> = new Set([
  'pressure_plate',
  'sluice_valve',
  'grave_tablet',
  'corpse_candle',
  'bell_rope',
]);
export const isSeal = (kind: DelveObjectKind): boolean => SEALS.has(kind);

/** What each seal is drawn as once it has gone. */
export const spentSeals: Partial<Record<DelveObjectKind, string>> = {
  pressure_plate: 'delve_pressure_plate_triggered',
  sluice_valve: 'delve_sluice_valve_open',
  grave_tablet: 'delve_grave_tablet_lit',
  corpse_candle: 'delve_corpse_candle_lit',
  bell_rope: 'delve_bell_rope_pulled',
};

export function spawnDelveObject(
  ctx: WorldContext,
  run: DelveRun,
  kind: DelveObjectKind,
  at: Point,
): { object: Entity; state: DelveObjectState } {
  const { name, open, lootable = false, hp = 1 } = objectRows[kind];
  const object = createObject(ctx.nextId++, ctx.groundPos(at.x, at.z), `delve_${kind}`, name);
  object.hp = hp;
  object.maxHp = hp;
  object.lootable = lootable;
  // Others grow back, and would offer themselves after that.
  object.respawnTimer = Infinity;
  object.facing = Math.PI;
  object.prevFacing = Math.PI;
  ctx.addEntity(object);
  const state: DelveObjectState = { kind, triggered: false, hp, maxHp: hp, linkIds: [], open };
  run.objectIds.push(object.id);
  run.objectState.set(object.id, state);
  placeSolids(ctx, run);
  return { object, state };
}

export function dropDelveObject(ctx: WorldContext, run: DelveRun, id: Id): void {
  run.objectIds = run.objectIds.filter((other) => other !== id);
  run.objectState.delete(id);
  ctx.dropEntity(id);
  placeSolids(ctx, run);
}

/** All of a module's slots, with its seals tied to its doors. */
export function placeDelveInteractables(ctx: WorldContext, run: DelveRun, module: DelveModuleDef): void {
  const placed = module.interactableSlots.flatMap((slot) =>
    slot.variants.map((kind) => spawnDelveObject(ctx, run, kind, placeInRoom(run, slot))),
  );
  const doors = placed.filter(({ state }) => state.kind === 'locked_door').map(({ object }) => object.id);
  for (const { state } of placed) if (isSeal(state.kind)) state.linkIds = [...doors];
}

/** Also what an online client keeps its own character out of. */
export function solidsOf(ctx: WorldContext, { objectIds, objectState }: DelveRun): DelveSolid[] {
  return objectIds.flatMap((id) => {
    const object = ctx.entities.get(id);
    const state = objectState.get(id);
    if (!object || !state || !delveSolidShape({ kind: state.kind, ...object.pos })) return [];
    const isPassable = state.kind === 'locked_door' ? state.open : state.kind === 'destructible_wall' && state.hp <= 0;
    return isPassable ? [] : [{ kind: state.kind, x: object.pos.x, z: object.pos.z }];
  });
}

const obstaclesKey = ({ delveId, slot }: Pick<DelveRun, 'delveId' | 'slot'>): string => `${delveId}:${slot}`;

export function placeSolids(ctx: WorldContext, run: DelveRun): void {
  setObstacles(
    obstaclesKey(run),
    solidsOf(ctx, run).flatMap((solid) => delveSolidShape(solid) ?? []),
  );
}

// The floor that a run stands on: it is laid out when the party comes, and cleared away when it goes on.

import { furnish, setObstacles, unfurnish } from '../../../content/instances/interiors';
import type { RiftFloor, RiftObject, RiftSpawn } from '../../../content/instances/rifts/riftFloor';
import { riftObstacles, riftSite } from '../../../content/instances/rifts/riftInterior';
import type { Id } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { lerp } from '../../../content/shared/numbers';
import { clearGroundEffects } from '../../casting/groundEffects';
import { clearTargetsOn } from '../../mobs/evading';
import { mobTemplateOf } from '../../mobs/templates';
import type { Entity } from '../../world/entity';
import { createObject } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { emptyFloor, floorOfRun, isOnFloor, originOfRun, placeOnFloor, type RiftInstance } from './run';
import { createRiftMob } from './scaling';

const BEACON_BEHIND = 3; // yards from where one arrives
const SIZES = [0.92, 1.12] as const;

export function spawnRiftObject(
  ctx: WorldContext,
  run: RiftInstance,
  templateId: string,
  name: string,
  at: Point,
  isUsable = false,
): Entity {
  const object = createObject(ctx.nextId++, ctx.groundPos(at.x, at.z), templateId, name);
  object.lootable = isUsable;
  // What isn't there to be used doesn't become so by waiting.
  object.respawnTimer = Infinity;
  object.facing = Math.PI;
  object.prevFacing = Math.PI;
  ctx.addEntity(object);
  run.objectIds.push(object.id);
  return object;
}

function spawnMob(ctx: WorldContext, run: RiftInstance, floor: RiftFloor, spawn: RiftSpawn): void {
  const template = mobTemplateOf(spawn.templateId);
  if (!template) return;
  const { x, z } = placeOnFloor(run, spawn);
  const isLord = spawn.boss || spawn.miniboss;
  const mob = createRiftMob(
    ctx,
    run,
    template,
    ctx.groundPos(x, z),
    isLord ? 'boss' : 'trash',
    floor.authored === true,
  );
  mob.name = spawn.name ?? mob.name;
  mob.scale *= ctx.rng.range(...SIZES);
  mob.facing = Math.PI;
  mob.prevFacing = Math.PI;
  ctx.addEntity(mob);
  if (spawn.boss) run.bossId = mob.id;
  if (spawn.miniboss) run.minibossId = mob.id;
}

const objectTemplates: Partial<Record<RiftObject['kind'], string>> = {
  rune_pylon: 'rift_pylon',
  ice_goal: 'rift_ice_goal',
  seq_rune: 'rift_seq_rune',
  boulder: 'rift_boulder',
  boulder_pad: 'rift_boulder_pad',
  treasure: 'rift_treasure',
  gate: 'rift_gate',
  switch: 'rift_switch',
  infernal_orb: 'rift_infernal_orb',
};

function placeObject(ctx: WorldContext, run: RiftInstance, { kind, name, ...at }: RiftObject): void {
  const place = placeOnFloor(run, at);
  if (kind === 'descent') run.descentAt = place;
  const templateId = objectTemplates[kind];
  if (!templateId) return;
  const { id } = spawnRiftObject(ctx, run, templateId, name, place, kind === 'treasure');
  if (kind === 'rune_pylon') run.pylonIds.push(id);
  else if (kind === 'seq_rune') run.seqRuneIds.push(id);
  else if (kind === 'boulder') run.boulderIds.push(id);
  else if (kind === 'boulder_pad') run.boulderPads.push(place);
  else if (kind === 'ice_goal') run.iceGoalId = id;
  else if (kind === 'gate') run.gateId = id;
  else if (kind === 'switch') run.switchId = id;
  else if (kind === 'infernal_orb') run.orbId = id;
}

export const rollerPlace = ({ x, z0, z1 }: RiftFloor['rollers'][number], share: number): Point => ({
  x,
  z: lerp(z0, z1, share),
});

export function placeRiftEntities(ctx: WorldContext, run: RiftInstance): void {
  const floor = floorOfRun(run);
  const { puzzle, spawns, objects, rollers, gate, entry } = floor;
  Object.assign(run, emptyFloor(), {
    floor,
    pylonTotal: puzzle.kind === 'rune_pylons' ? puzzle.pylonCount : 0,
    puzzleSolved: puzzle.kind === 'none',
    gateOpen: gate === null,
    emptyFor: 0,
  });
  furnish(riftSite(floor, originOfRun(run)));
  for (const spawn of spawns) spawnMob(ctx, run, floor, spawn);
  // A puzzle's runes one after the other, so that each has a sign of its own.
  for (const object of objects) placeObject(ctx, run, object);
  const zOf = (id: Id) => ctx.entities.get(id)?.pos.z ?? 0;
  run.seqRuneIds.sort((a, b) => zOf(a) - zOf(b));
  const beaconAt = placeOnFloor(run, { x: entry.x, z: entry.z - BEACON_BEHIND });
  run.beaconId = spawnRiftObject(ctx, run, 'rift_beacon', 'Rift Beacon', beaconAt, true).id;
  run.rollerIds = rollers.map((lane) => {
    const at = placeOnFloor(run, rollerPlace(lane, lane.phase));
    return spawnRiftObject(ctx, run, 'rift_roller', 'Rolling Boulder', at).id;
  });
  placeObstacles(ctx, run);
}

const ownerOf = ({ slot }: RiftInstance): string => `rift:${slot}`;

/** What stands in the way only for a while: a shut gate, and the boulders wherever they are now. */
export function placeObstacles(ctx: WorldContext, run: RiftInstance): void {
  const boulders = run.boulderIds.flatMap((id) => ctx.entities.get(id)?.pos ?? []);
  const { gate } = floorOfRun(run);
  setObstacles(ownerOf(run), riftObstacles(originOfRun(run), run.gateOpen ? null : gate, boulders));
}

export function clearRiftFloor(ctx: WorldContext, run: RiftInstance): void {
  for (const id of run.mobIds) {
    const mob = ctx.entities.get(id);
    if (mob) clearTargetsOn(ctx, mob);
    ctx.dropEntity(id);
  }
  for (const id of run.objectIds) ctx.dropEntity(id);
  clearGroundEffects(ctx, (place) => isOnFloor(run, place));
  unfurnish(originOfRun(run));
  setObstacles(ownerOf(run), []);
  Object.assign(run, emptyFloor());
}

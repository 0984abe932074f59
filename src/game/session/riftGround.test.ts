import { expect, it } from 'vitest';
import { currentObstacles, interiorSiteAt } from '../content/instances/interiors';
import { buildRiftFloor } from '../content/instances/rifts/buildRiftFloor';
import { riftOrigin } from '../content/instances/rifts/riftInterior';
import { createEntity } from '../sim/world/population/units';
import type { RiftFloorState } from '../sim/world/views';
import { RiftGround } from './riftGround';

it('lays out the floor that a client is told of, with a gate that stands until it is seen open', () => {
  const seed = Array.from({ length: 500 }, (_, n) => n + 1).find((each) => buildRiftFloor(each, 20, 0).gate) ?? 0;
  const origin = riftOrigin(7, 0);
  const state = { instanceId: 1, seed, baseLevel: 20, floorIndex: 0, origin, upgrade: null } as RiftFloorState;
  const gate = createEntity(5, { x: origin.x, y: 0, z: 0 });
  Object.assign(gate, { kind: 'object', templateId: 'rift_gate' });
  const ground = new RiftGround();
  const inTheWay = () => [...currentObstacles()].flat().length;
  const show = (told: RiftFloorState | null) => {
    ground.follow(told, new Map([[5, gate]]));
    return [interiorSiteAt(origin.x, origin.z) !== null, inTheWay()];
  };
  expect(show(state)).toEqual([true, 1]);
  gate.templateId = 'rift_gate_open';
  expect(show(state)).toEqual([true, 0]);
  expect(show(null)).toEqual([false, 0]);
});

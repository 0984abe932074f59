import { Group, type Object3D, Raycaster, Vector3 } from 'three';
import { beforeAll, expect, test, vi } from 'vitest';
import { MOUNT_GALLOP_SPEED, SADDLE_JOINT } from '../../game/content/models/strides';
import { type MountDef, mountDefOf, mountList } from '../../game/content/riding/mountDefs';
import { Entity } from '../../game/sim/world/entity';
import { CharacterVisual } from '../characters/characterVisual';
import { type CharacterMotionState, createMotionState } from '../characters/motion/motionState';
import { findNode, meshesOf } from '../characters/skinning';
import { storeAllBodies } from '../characters/testBodies';
import { EntityView } from '../entityView';
import { MountBody } from './mountBody';
import { Mounting } from './mounting';

beforeAll(storeAllBodies);

const FRAME = 1 / 120;
const GALLOPING = { moving: true, running: true, speed: MOUNT_GALLOP_SPEED };

const placeOf = (model: Object3D, joint: string) =>
  (findNode(model, joint) as Object3D).getWorldPosition(new Vector3());

function ridden(def: MountDef) {
  const [mount, rider] = [new MountBody(def), new CharacterVisual('player_warrior', 0)];
  const group = new Group().add(mount.visual.root, rider.root);
  const ride = (seconds: number, how: Partial<CharacterMotionState> = {}) => {
    const motion = { ...createMotionState(), mounted: true, ...how };
    for (let frame = 0; frame < Math.round(seconds / FRAME); frame++) {
      rider.update(FRAME, motion, true);
      mount.carry(rider.root, FRAME, motion, true);
    }
    group.updateMatrixWorld(true);
  };
  return { beast: mount.visual.model, rider: rider.model, ride };
}

test.each(mountList)('$key: the saddle is drawn at its seat, and the rider stays astride it at every gait', (def) => {
  const { beast, rider, ride } = ridden(def);
  ride(0.5);
  const above = placeOf(beast, SADDLE_JOINT).add(new Vector3(0.01, 1, 0));
  const [saddle] = new Raycaster(above, new Vector3(0, -1, 0)).intersectObjects(meshesOf(beast));
  expect(Math.abs(saddle.point.y - def.seat)).toBeLessThan(0.04);

  for (const gait of [{}, { moving: true, speed: 2.5 }, GALLOPING, { ...GALLOPING, airborne: true }]) {
    for (const seconds of [0.25, 0.13, 0.31]) {
      ride(seconds, gait);
      const seat = placeOf(beast, SADDLE_JOINT);
      expect(placeOf(rider, 'hips').distanceTo(seat)).toBeCloseTo(0.1, 1);
      expect(placeOf(rider, 'foot.l').x - placeOf(rider, 'foot.r').x).toBeGreaterThan(0.75);
      expect(placeOf(rider, 'foot.l').y).toBeLessThan(seat.y - 0.35);
    }
  }
});

test.each([
  ['valorsteed', 'hind_foot.l', [0, -0.495, 0.06]],
  ['drakemaw_raptor', 'toes.l', [0, -0.05, 0]],
])('%s: at a gallop a foot that is down goes back as fast as the ground does', (key, joint, toSole) => {
  const { beast, ride } = ridden(mountList.find((def) => def.key === key) as MountDef);
  ride(0.5, GALLOPING);
  const track = Array.from({ length: 120 }, () => {
    ride(FRAME, GALLOPING);
    return (findNode(beast, joint) as Object3D).localToWorld(new Vector3(...toSole));
  });
  const speeds = track
    .slice(1)
    .flatMap((sole, i) => (Math.max(sole.y, track[i].y) < 0.02 ? (track[i].z - sole.z) / FRAME : []));
  expect(speeds.length).toBeGreaterThan(8);
  expect(speeds.toSorted((a, b) => a - b)[speeds.length >> 1] / MOUNT_GALLOP_SPEED).toBeCloseTo(1, 1);
});

test('a click on the beast finds its rider, for as long as he sits on it', async () => {
  const clickTargets: Object3D[] = [];
  const mounting = new Mounting({ compileGate: async () => {} }, () => 0, clickTargets);
  const view = new EntityView(Object.assign(new Entity(7, { x: 0, y: 0, z: 0 }), { mountKey: 'valorsteed' }));
  mounting.follow(view);
  await vi.waitFor(() => expect(clickTargets).toHaveLength(1));
  expect(clickTargets[0].parent?.parent?.userData.entityId).toBe(7);
  view.entity.mountKey = '';
  mounting.follow(view);
  expect(clickTargets).toEqual([]);
});

test('a name keeps clear of its rider, however high his mount leaps', () => {
  const view = new EntityView(new Entity(7, { x: 0, y: 0, z: 0 }));
  const [mount, rider] = [
    new MountBody(mountDefOf('shadowjump_toad') as MountDef),
    new CharacterVisual('player_warrior', 0),
  ];
  Object.assign(view, { mount, visual: rider, mountLift: mount.lift });
  view.group.add(mount.visual.root, rider.root);
  const overHead = Array.from({ length: 120 }, () => {
    mount.carry(rider.root, FRAME, { ...createMotionState(), ...GALLOPING }, true);
    return view.drawnHeight - view.height - rider.root.position.y;
  });
  expect(Math.min(...overHead)).toBeGreaterThan(-0.11);
});

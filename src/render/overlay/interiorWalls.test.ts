import { Vector3 } from 'three';
import { expect, it } from 'vitest';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { dungeonInterior } from '../../game/content/instances/interiors';
import { roomWallSegments } from '../../game/content/instances/rooms';
import { dungeonInstanceOrigin } from '../../game/content/instances/space';
import { segmentRectEntry } from '../dressing/occluder';
import { WallGuard } from './wallGuard';

const BOOM = 7.5;

it.each(['the_last_keep', 'dawnhold_castle'])('keeps the player of %s in view, whichever way he looks', (id) => {
  const dungeon = dungeonDefs[id];
  const { layout, floorAt } = dungeonInterior(dungeon);
  const { rooms = [], doors = [] } = layout.rooms ? layout : {};
  const origin = dungeonInstanceOrigin(dungeon.index, 0);
  const walls = roomWallSegments(rooms, doors).map(({ axis, fixed, a, b }) =>
    axis === 'x'
      ? { x: (a + b) / 2, z: fixed, hw: (b - a) / 2, hd: 1, rot: 0 }
      : { x: fixed, z: (a + b) / 2, hw: 1, hd: (b - a) / 2, rot: 0 },
  );
  const hidden: string[] = [];
  const guard = new WallGuard();
  for (const { x0, x1, z0, z1 } of rooms)
    for (const [x, z] of [
      [(x0 + x1) / 2, (z0 + z1) / 2],
      [x0 + 1.6, z0 + 1.6],
      [x1 - 1.6, z1 - 1.6],
    ])
      for (let yaw = 0; yaw < 6; yaw += 0.7) {
        const lookAt = new Vector3(origin.x + x, floorAt(x, z) + 2, origin.z + z);
        const back = new Vector3(-Math.sin(yaw), 0.35, -Math.cos(yaw)).multiplyScalar(BOOM);
        const eye = lookAt.clone().add(back);
        guard.keepOut(eye, lookAt, 60);
        const [ex, ez] = [eye.x - origin.x, eye.z - origin.z];
        const behind = walls.some((wall) => segmentRectEntry(wall, x, z, ex, ez) < 1);
        // The boom never gets so short that he would be inside the lens.
        if (behind && eye.distanceTo(lookAt) > 1.6) hidden.push(`${x},${z} looking ${yaw.toFixed(1)}`);
      }
  expect(hidden).toEqual([]);
});

it('looks down on who has come through a door from his side of the wall over it', () => {
  const keep = dungeonDefs.the_last_keep;
  const { x, z } = dungeonInstanceOrigin(keep.index, 0);
  // The door stands at 8.
  const lookAt = new Vector3(x, dungeonInterior(keep).floorAt(0, 14) + 2, z + 14);
  const eye = new Vector3(x, lookAt.y + 10, lookAt.z - 9.8);
  new WallGuard().keepOut(eye, lookAt, 60);
  expect(eye.z - z).toBeGreaterThan(7);
  expect(eye.distanceTo(lookAt)).toBeGreaterThan(6);
});

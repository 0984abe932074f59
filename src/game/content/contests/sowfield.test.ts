/*
 * Installs the built-in world, then asks `isBlocked` about single points of the stadium and of one
 * practice pitch, so that colliders are tested as placed in the world and not merely as listed.
 */
import { expect, test } from 'vitest';
import { isBlocked } from '../../sim/movement/colliders';
import { installWorld } from '../activeWorld';
import { builtinWorld } from '../builtinWorld';
import { DEFAULT_SEED } from '../shared/constants';
import { isAtCupStands, SOWFIELD, valeCupStadiumColliders } from './sowfield';
import { practiceOrigin } from './vcup';

const BODY = 0.4;

test('the ground has a way in, two open goals and steps that bear, and no practice pitch a way out', () => {
  installWorld(builtinWorld);
  // 3 boards along x, 4 along z, 5 shapes for each of the two goals, 2 railings and the plinth.
  expect(valeCupStadiumColliders()).toHaveLength(20);
  const { entrance, goals, centre, pitch } = SOWFIELD;
  const isShut = (x: number, z: number) => isBlocked(DEFAULT_SEED, x, z, BODY);
  const open: [number, number][] = [
    [entrance.x, entrance.z],
    [goals.west.x, centre.z],
    [goals.east.x, centre.z],
    [centre.x, centre.z],
  ];
  expect(open.map(([x, z]) => isShut(x, z))).toEqual([false, false, false, false]);
  // x = -30 meets the boards west of the entrance, which spans -9 to -3; the second point is the
  // back of the west net, at x = -50.
  expect([isShut(-30, pitch.maxZ), isShut(goals.west.x - SOWFIELD.goalDepth, centre.z)]).toEqual([true, true]);
  // The last of the 8 slots, counted from 0.
  const { x, z } = practiceOrigin(7);
  expect([isShut(entrance.x + x, entrance.z + z), isShut(centre.x + x, centre.z + z)]).toEqual([true, false]);
  // Beside the pitch but on the pad; on the pitch itself; and far beyond the pad's 6 yard margin,
  // which ends at z = -76.
  expect([isAtCupStands(-20, -87), isAtCupStands(centre.x, centre.z), isAtCupStands(0, 0)]).toEqual([
    true,
    false,
    false,
  ]);
});

import { expect, it } from 'vitest';
import type { RiftFloorState } from '../../game/sim/world/views';
import { clockText, riftTrackerView } from './riftTracker';

it('counts floors from one, and the way back in hours or minutes', () => {
  const riftFloor = { floorIndex: 1, floorCount: 3 } as RiftFloorState;
  const view = riftTrackerView({ riftFloor, riftEventExpiresAtMs: 3_700_500 }, 500);
  expect(view).toEqual({ floor: 2, floorCount: 3, timerSeconds: 3700 });
  expect([clockText(3700), clockText(59), clockText(605)]).toEqual(['1:01:40', '0:59', '10:05']);
  expect(riftTrackerView({ riftFloor, riftEventExpiresAtMs: null }, 0)?.timerSeconds).toBeNull();
  expect(riftTrackerView({ riftFloor, riftEventExpiresAtMs: 500 }, 500)?.timerSeconds).toBeNull();
  expect(riftTrackerView({ riftFloor: null, riftEventExpiresAtMs: 5 }, 0)).toBeNull();
});

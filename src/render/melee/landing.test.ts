import { expect, test } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import { DEFAULT_SEED as seed } from '../../game/content/shared/constants';
import { footprintPoint, lotContainsPoint } from '../../game/content/towns/buildings';
import { wayToLanding } from './landing';

test('the slain comes down before the wall that he is thrown at, and nowhere when beyond an edge', () => {
  const [house] = builtinWorld.props.buildings;
  const { x, z } = footprintPoint(house, -1.5, -house.d / 2 - 1);
  const striker = footprintPoint(house, -1.5, -house.d / 2 - 3);
  const landing = (ground: number) => wayToLanding(seed, () => ground, { x, y: 0, z }, striker, 2);
  const way = landing(0.1) ?? expect.unreachable();
  expect(way.y).toBe(0.1);
  expect(lotContainsPoint(house, x + way.x, z + way.z, 0)).toBe(false);
  expect(landing(-3)).toBeNull();
});

import { expect, it } from 'vitest';
import { distXZ } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import { run, testWorld } from '../../world/testWorld';
import { type Kal7Route, walkKal7Route } from './routes';

it('finds a way round what stands between a road and a place far from it', () => {
  const road = [
    { x: 0, z: -20 },
    { x: 0, z: 0 },
  ];
  const world = testWorld({ props: { fences: [{ x1: -9, z1: 60, x2: 9, z2: 60 }] }, content: { roads: [road] } });
  const { ctx, player } = world;
  const { roads, zones } = ctx.worldContent;
  const goal = { x: 0, z: 85 };
  let route: Kal7Route | undefined;
  const arrives = () => {
    route = walkKal7Route(ctx, player, goal, MOVEMENT.runSpeed, route, { roads, zones });
    return distXZ(player.pos, goal) < 2;
  };
  run(world, 20, arrives);
  expect(distXZ(player.pos, goal)).toBeLessThan(2);
});

import { expect, it } from 'vitest';
import { distXZ } from '../../../content/shared/geometry';
import { addItem } from '../../items/bags';
import { startArenaMatch } from '../../pvp/arena/matches';
import { run, teleport, testWorld } from '../../world/testWorld';
import { kal7Rules } from '../kal7Rules';

it('goes back to its ground only after a meal, a trade or a match', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, player, playerId } = world;
  const friend = world.addPlayer('paladin', 'Outro', 'lancer');
  addItem(ctx, playerId, 'baked_bread');
  world.setKal7AutoBattle(true);
  const friendsUnit = world.seat(friend).player;
  for (const unit of [player, friendsUnit]) teleport(world, unit, { x: 0, z: 20 });
  const stepsAway = () => {
    const from = { ...player.pos };
    run(world, 0.5);
    return distXZ(from, player.pos) > 1;
  };

  world.useItem('baked_bread');
  expect([stepsAway(), player.eating !== null]).toEqual([false, true]);
  world.seat(friend).tradeRequest(playerId);
  world.tradeAccept();
  player.eating = null;
  expect(stepsAway()).toBe(false);
  startArenaMatch(ctx, '1v1', [playerId], [friend]);
  run(world, 6);
  expect(stepsAway()).toBe(false);
  world.removePlayer(friend);
  run(world, 13, () => ctx.lentFighters.size === 0);
  expect(stepsAway()).toBe(true);
});

import { expect, it } from 'vitest';
import { distXZ } from '../../../content/shared/geometry';
import { dealDamage } from '../../combat/damage';
import { aggroMob } from '../../combat/engagement';
import { addItem } from '../../items/bags';
import { startArenaMatch } from '../../pvp/arena/matches';
import { loseDuel } from '../../pvp/duels';
import { addMob, run, teleport, testWorld } from '../../world/testWorld';
import { kal7Rules } from '../kal7Rules';
import { pickKal7AutoSkill } from './autoSkill';

it('goes back to its ground only after a meal, a trade, a duel or a match', () => {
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

  player.hp--;
  world.useItem('baked_bread');
  expect([stepsAway(), player.eating !== null]).toEqual([false, true]);
  world.seat(friend).tradeRequest(playerId);
  world.tradeAccept();
  run(world, 30, () => player.eating === null);
  expect([stepsAway(), player.eating]).toEqual([false, null]);
  world.tradeCancel();
  world.duelRequest(friend);
  world.seat(friend).duelAccept();
  expect(stepsAway()).toBe(false);
  loseDuel(ctx, playerId);
  startArenaMatch(ctx, '1v1', [playerId], [friend]);
  run(world, 6);
  expect(stepsAway()).toBe(false);
  world.removePlayer(friend);
  run(world, 13, () => ctx.lentFighters.size === 0);
  expect(stepsAway()).toBe(true);
});

it('leaves the walking to whom he follows, and has his ground where that ends', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { player } = world;
  const friend = world.addPlayer('paladin', 'Outro', 'lancer');
  world.setKal7AutoBattle(true);
  teleport(world, world.seat(friend).player, { x: 0, z: 20 });
  world.chat('/follow Outro');
  run(world, 4);
  expect(player.pos.z).toBeGreaterThan(12);
  world.removePlayer(friend);
  run(world, 1);
  expect([world.record.autoBattle?.suspended, world.record.autoBattle?.anchorZ]).toEqual([false, player.pos.z]);
});

it('leaves him the friend whom he has chosen, and strikes back at a player', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { player } = world;
  const friend = world.addPlayer('paladin', 'Outro', 'lancer');
  const { player: other } = world.seat(friend);
  world.setPlayerLevel(60, friend);
  teleport(world, other, { x: 2, z: 0 });
  world.setKal7AutoBattle(true);
  world.targetEntity(friend);
  run(world, 1);
  expect(player.targetId).toBe(friend);
  world.targetEntity(null);
  world.run(friend, 'targetEntity', [world.playerId]);
  world.run(friend, 'kal7BasicAttack', [world.playerId]);
  run(world, 4);
  expect(other.hp).toBeLessThan(other.maxHp);
});

it('has new ground where a portal sets him down', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { player, record } = world;
  world.setKal7AutoBattle(true);
  world.tick();
  teleport(world, player, { x: 0, z: 600 });
  run(world, 1);
  expect([record.autoBattle?.anchorZ, player.pos.z]).toEqual([600, 600]);
});

it('has its foes back sooner than one who passes by', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const secondsOfDeath = () => {
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 30 });
    dealDamage(world.ctx, world.player, wolf, 10 * wolf.maxHp, { school: 'physical' });
    return wolf.respawnTimer;
  };
  const passing = secondsOfDeath();
  world.setKal7AutoBattle(true);
  expect(secondsOfDeath()).toBeLessThan(passing);
  world.setKal7AutoQuest(true);
  expect(secondsOfDeath()).toBe(passing);
});

it('gets its strength back after a death before it looks for another fight', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, player } = world;
  const { x, z } = player.pos;
  dealDamage(ctx, null, player, 1e9, { school: 'physical', final: true });
  world.releaseSpirit();
  teleport(world, player, { x, z });
  world.resurrectAtCorpse();
  const wolf = addMob(world, 'forest_wolf', { x, z: z + 25 });
  world.setKal7AutoBattle(true);
  run(world, 5);
  expect(player.targetId).toBeNull();
  run(world, 30, () => wolf.dead);
  expect(wolf.dead).toBe(true);
});

it('turns to what strengthens and heals him only once he is hurt', () => {
  const world = testWorld({ level: 60, config: { rules: kal7Rules, playerClassKal7: 'elementalist' } });
  const { ctx, player } = world;
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 6 });
  const circle = { anchorX: 0, anchorZ: 0, acquireRadiusYards: 30 };
  const choices = [0.46, 0.44].map((share) => {
    player.hp = share * player.maxHp;
    return pickKal7AutoSkill(ctx, player, wolf, circle)?.selfUtility;
  });
  expect(choices).toEqual([false, true]);
});

it('draws breath after a hard fight, unless something is after it', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, player } = world;
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 25 });
  world.setKal7AutoBattle(true);
  player.hp = 0.3 * player.maxHp;
  run(world, 3);
  expect([player.targetId, wolf.hp]).toEqual([null, wolf.maxHp]);
  const hunter = addMob(world, 'forest_wolf', { x: 0, z: 6 });
  aggroMob(ctx, hunter, player, false);
  run(world, 10, () => hunter.dead);
  expect([hunter.dead, wolf.dead]).toEqual([true, false]);
  run(world, 30, () => wolf.dead);
  expect(wolf.dead).toBe(true);
});

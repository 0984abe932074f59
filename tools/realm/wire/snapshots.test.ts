import { expect, it } from 'vitest';
import type { Id } from '../../../src/game/content/shared/constants';
import { PLACE_SCALE, type SnapFrame } from '../../../src/game/session/protocol';
import { Sparring } from '../../../src/game/sim/classes/testSparring';
import { addMob, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import { Snapshots } from './snapshots';

it('tells with the next snapshot what it has held back, once and in order, also to one who looks elsewhere by then', () => {
  const world = testWorld();
  const [ada, bo] = [world.playerId, world.addPlayer('mage', 'Bo')].map((pid) => {
    const { meta: record, e: unit } = world.ctx.resolve(pid) ?? expect.unreachable();
    return { ctx: world.ctx, pid, record, unit };
  });
  const snapshots = new Snapshots(world.ctx);
  const told = new Map<Id, SnapFrame[]>([ada, bo].map(({ pid }) => [pid, []]));
  const tellerOf = (pid: Id) => (text: string) => void told.get(pid)?.push(JSON.parse(text));
  for (const viewer of [ada, bo]) snapshots.open(viewer, tellerOf(viewer.pid));
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 30 });
  snapshots.broadcast(world.tick());

  for (const [step, text] of ['one', 'two', 'three'].entries()) {
    for (const { pid } of [ada, bo]) world.ctx.notice(pid, text);
    teleport(world, wolf, { x: step, z: 30 });
    snapshots.broadcast(world.tick(), step < 2);
    if (step === 0) snapshots.follow(bo.pid, ada, tellerOf(bo.pid));
  }
  snapshots.broadcast(world.tick());

  const textsFor = (pid: Id) =>
    told
      .get(pid)
      ?.map(({ events = [] }) => events.flatMap((event) => (Object(event).type === 'log' ? Object(event).text : [])));
  expect(textsFor(ada.pid)).toEqual([[], ['one', 'two', 'three'], []]);
  expect(textsFor(bo.pid)).toEqual([[], ['one', 'two', 'three'], []]);
  expect(told.get(ada.pid)?.[1].near?.slice(0, 2)).toEqual([wolf.id, 2 * PLACE_SCALE]);
});

it.each([
  ['priest', 'shadow', 'priest_gloomtithe', ['shadow_word_pain', 'mind_blast']],
  ['paladin', 'holy', 'aegis_first_dawn_dome', ['aegis_first_dawn']],
] as const)("seldom tells of a %s's aura while only time goes by", (playerClass, spec, aura, abilities) => {
  const { world, player } = new Sparring(playerClass, { spec });
  const { meta: record, e: unit } = world.ctx.resolve(world.addPlayer('mage', 'Bo')) ?? expect.unreachable();
  const snapshots = new Snapshots(world.ctx);
  let told = 0;
  snapshots.open({ ctx: world.ctx, pid: unit.id, record, unit }, (text) => {
    const { changed = [] } = JSON.parse(text) as SnapFrame;
    if (changed.some((news) => news.id === player.id && JSON.stringify(news).includes(aura))) told++;
  });
  snapshots.broadcast(world.tick());
  for (const ability of abilities) {
    player.gcdRemaining = 0;
    world.castAbility(ability);
    snapshots.broadcast(world.tick());
  }
  for (let tick = 0; tick < 100; tick++) snapshots.broadcast(world.tick());
  expect(told).toBeGreaterThan(0);
  expect(told).toBeLessThan(30);
});

import { expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { worldBossList } from '../../content/zones/worldBosses';
import { dealDamage } from '../combat/damage';
import { eventsOf, run, teleport } from '../world/testWorld';
import { World } from '../world/world';
import type { WorldEvent } from '../world/worldEvent';

it('Thunzharr comes at his hour, shows all that he has, and is whole again after an evade', () => {
  const world = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld, idleMobTickRadius: 60 });
  const { ctx, player } = world;
  const [{ mobId, pos, firstAfterSeconds }] = worldBossList;
  const living = (id: string) => [...world.entities.values()].filter((unit) => unit.templateId === id && !unit.dead);
  world.setPlayerLevel(20);
  ctx.time = firstAfterSeconds - 1;
  run(world, 0.9);
  expect(living(mobId)).toEqual([]);
  run(world, 0.2);
  const [boss] = living(mobId);

  teleport(world, player, { x: pos.x, z: pos.z - 8 });
  const events: WorldEvent[] = [];
  for (let ticks = 0; ticks < 20 * 70; ticks++) {
    player.hp = player.maxHp = 100_000;
    if (ticks % 100 === 0) teleport(world, player, { x: pos.x, z: pos.z - 8 });
    if (ticks % 200 === 0) dealDamage(ctx, player, boss, boss.maxHp * 0.125, { school: 'fire' });
    events.push(...world.tick());
  }
  const { yells, bigCast } = boss.template ?? {};
  const heard = eventsOf(events, 'log').flatMap(({ chat }) => (chat?.fromId === boss.id ? chat.words : []));
  expect(heard).toEqual(expect.arrayContaining([yells?.engage, yells?.summon, yells?.enrage, bigCast?.yell]));
  const auras = eventsOf(events, 'aura').map(({ name }) => name);
  expect(auras).toEqual(expect.arrayContaining(['Howling Gale', 'Seismic Stomp', 'Mountainhide']));
  const blows = eventsOf(events, 'damage').map(({ ability }) => ability);
  expect(blows).toEqual(expect.arrayContaining(['Thunderclap', 'Stormcall']));
  expect(living('thunzharr_stormling')).toHaveLength(4);

  teleport(world, player, { x: 0, z: 0 });
  run(world, 40);
  expect(boss).toMatchObject({ hp: boss.maxHp, aiState: 'idle', enraged: false, firedSummons: 0 });
  expect(living('thunzharr_stormling')).toEqual([]);
});

import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { mobTemplates } from '../../content/zones/allMobs';
import { questDefs } from '../../content/zones/allQuests';
import type { MobTemplate } from '../../content/zones/mob';
import { dealDamage } from '../combat/damage';
import { acceptQuestForPlayer } from '../quests/log';
import type { Entity } from '../world/entity';
import { addMob, eventsOf, run, teleport, testWorld } from '../world/testWorld';
import { World } from '../world/world';

const burn = { perTick: 5, interval: 1, duration: 6, name: 'Hatchling Burn' };
const broodWhelp = { leapRange: 24, leapSpeedMult: 2.6, leapSeconds: 1.5, burn };
mobTemplates.whelp = { ...mobTemplates.forest_wolf, id: 'whelp', minLevel: 20, maxLevel: 20, broodWhelp };
const EGG: Partial<MobTemplate> = {
  broodEgg: { chainRadius: 5.5, chainDelay: 0.3, proximityRadius: 3, hatchMobId: 'whelp' },
  requiresQuestId: undefined,
  id: 'egg',
  respawnSeconds: 10,
};

const living = (world: World, id: string) =>
  [...world.entities.values()].filter((unit) => unit.templateId === id && !unit.dead);
const wound = (world: World, unit: Entity, amount: number) =>
  dealDamage(world.ctx, world.player, unit, amount, { school: 'fire' });

function nest(...along: number[]) {
  const world = testWorld({ level: 20 });
  return { world, eggs: along.map((z) => addMob(world, 'spider_egg', { x: 0, z }, 20, EGG)) };
}

describe('a brood', () => {
  it('hatches egg by egg down the chain, and its whelps leap and set their prey alight', () => {
    const { world, eggs } = nest(2, 7, 12, 20);
    const hatched = () => living(world, 'whelp').length;
    run(world, 0.2);
    expect(hatched()).toBe(1);
    run(world, 0.8);
    expect(eggs.map(({ dead }) => dead)).toEqual([true, true, true, false]);
    const last = living(world, 'whelp')[2];
    expect(last.moveSpeed).toBeCloseTo(2.6 * mobTemplates.whelp.moveSpeed);
    run(world, 5, () => world.player.auras.some(({ name }) => name === burn.name));
    expect(world.player.auras.map(({ id }) => id)).toContain('brood_burn_hatchling_burn');
    run(world, 1.5);
    expect(last.moveSpeed).toBe(mobTemplates.whelp.moveSpeed);
  });

  it('hatches nothing from an egg that is smashed from afar, and anew from one that has come back', () => {
    const { world, eggs } = nest(10);
    wound(world, eggs[0], 1000);
    run(world, 11);
    expect(living(world, 'whelp')).toEqual([]);
    for (const round of [1, 2]) {
      teleport(world, world.player, { x: 0, z: 8 });
      run(world, 0.2);
      expect(living(world, 'whelp'), `round ${round}`).toHaveLength(1);
      teleport(world, world.player, { x: 0, z: -200 });
      run(world, 80);
      expect(living(world, 'whelp')).toEqual([]);
    }
    expect(world.ctx.brood.size).toBe(1);
  });

  it("comes out warded against one blow at its lord's roar", () => {
    const { world } = nest(40);
    const engageShout = { rootSeconds: 1, breakEggsRadius: 15, wardWhelps: { duration: 20, name: 'Brood Ward' } };
    wound(world, addMob(world, 'forest_wolf', { x: 0, z: 30 }, 20, { engageShout }), 1);
    run(world, 0.2);
    const [whelp] = living(world, 'whelp');
    expect(wound(world, whelp, 50)).toBe(0);
    world.tick();
    expect(wound(world, whelp, 50)).toBe(50);
  });
});

it('in the caldera a lord wakes his clutch, and two minutes after the intruder has gone the nest is whole', () => {
  const world = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld, idleMobTickRadius: 60 });
  world.setPlayerLevel(20);
  const eggs = living(world, 'dragonkin_egg');
  const [lord] = living(world, 'drakemaw_broodlord');
  const clutch = eggs.filter(({ pos }) => distXZ(pos, lord.pos) < 26);
  expect([eggs.length, clutch.length]).toEqual([75, 7]);

  teleport(world, world.player, { x: lord.pos.x + 16, z: lord.pos.z - 6 });
  const words = eventsOf(run(world, 0.5), 'log').map(({ chat }) => chat?.words);
  expect(words).toContain(lord.template?.yells?.engage);
  expect(living(world, 'dragonkin_whelp').map(({ wardOneHit }) => wardOneHit)).toEqual(clutch.map(() => true));
  const isBurning = () => world.player.auras.some(({ name }) => name === 'Hatchling Burn');
  run(world, 3, isBurning);
  expect(isBurning()).toBe(true);
  // The ward takes the first blow. What has hatched leaves what its kind does.
  const [whelp] = living(world, 'dragonkin_whelp');
  for (let blow = 0; blow < 2; blow++) {
    wound(world, whelp, whelp.maxHp);
    world.tick();
  }
  expect(whelp.loot?.copper).toBeGreaterThan(0);

  teleport(world, world.player, builtinWorld.playerStart);
  run(world, 120);
  expect(living(world, 'dragonkin_whelp')).toEqual([]);
  expect([living(world, 'dragonkin_egg').length, world.ctx.brood.size]).toEqual([75, 75]);
  expect(lord).toMatchObject({ hp: lord.maxHp, aiState: 'idle' });
});

it("the Broodmother's eggs lie still under a slow caster, and about one in four lets out a hatchling", () => {
  const world = testWorld({ level: 20 });
  const record = world.ctx.players.get(world.playerId);
  if (record) acceptQuestForPlayer(world.ctx, record, questDefs.q_broodmother);
  const egg = addMob(world, 'spider_egg', { x: 0, z: 25 });
  wound(world, egg, 10);
  run(world, 8);
  expect(egg.hp).toBe(egg.maxHp - 10);

  for (let count = 0; count < 200; count++) wound(world, addMob(world, 'spider_egg', { x: 0, z: 25 }), 1000);
  const hatchlings = living(world, 'widow_hatchling');
  expect(hatchlings.length).toBeGreaterThan(30);
  expect(hatchlings.length).toBeLessThan(70);
  expect(hatchlings[0].aggroTargetId).toBe(world.playerId);
});

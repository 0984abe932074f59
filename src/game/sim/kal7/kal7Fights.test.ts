import { describe, expect, test } from 'vitest';
import { kal7Classes } from '../../content/kal7/classes';
import { kal7RankItems, kal7RankRequiredLevel } from '../../content/kal7/gear/equipment';
import { type Kal7MobRank, kal7MobStatCurve } from '../../content/kal7/mobCurves';
import { aggroMob } from '../combat/engagement';
import { addMob, run, testWorld } from '../world/testWorld';
import { kal7Rules } from './kal7Rules';

/** He fights by himself; geared, he wears the best set that his level may wear, as it leaves the forge. */
function fight(classId: number, level: number, rank: Kal7MobRank, count: number, geared = true) {
  const playerClassKal7 = kal7Classes[classId - 1].key;
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7 } });
  const record = world.ctx.players.get(world.playerId);
  const best = [6, 5, 4, 3, 2, 1].find((each) => kal7RankRequiredLevel(each) <= level) ?? 1;
  if (record && geared) {
    const items = kal7RankItems(classId, best);
    record.kal7EquipmentInstances = Object.fromEntries(items.map(({ itemId }) => [itemId, { itemId, enhancement: 0 }]));
    record.kal7Equipment = Object.fromEntries(items.map((item) => [item.equipSlot, item.itemId]));
  }
  world.setPlayerLevel(level);
  const elite = rank === 'veteran';
  const strength = { ...kal7MobStatCurve(level, level, rank, elite), elite, boss: rank === 'guardian' };
  const foes = Array.from({ length: count }, (_, index) =>
    addMob(world, 'forest_wolf', { x: index - 1, z: 8 }, level, { ...strength, family: 'humanoid', attackSpeed: 2 }),
  );
  world.setKal7AutoBattle(true);
  const hero = world.player;
  const isOver = (): boolean => hero.dead || foes.every((foe) => foe.dead);
  run(world, 90, isOver);
  return { seconds: world.ctx.time, health: hero.hp / hero.maxHp, won: !hero.dead && isOver() };
}

describe.each([10, 29, 50, 100, 159, 200])('at level %i', (level) => {
  test.each(kal7Classes)('a $key fights by himself and wins by as much as he should', ({ classId }) => {
    const one = fight(classId, level, 'normal', 1);
    expect(one.seconds).toBeLessThan(7);
    expect(one.health).toBeGreaterThan(0.85);

    const three = fight(classId, level, 'normal', 3);
    expect(three.seconds).toBeGreaterThan(2);
    expect(three.seconds).toBeLessThan(12);
    expect(three.health).toBeGreaterThan(0.55);
    // Gear counts: without it the same fight costs at least twice as much.
    expect(1 - fight(classId, level, 'normal', 3, false).health).toBeGreaterThan(2 * (1 - three.health));

    const veteran = fight(classId, level, 'veteran', 1);
    expect(veteran.seconds).toBeGreaterThan(3);
    expect(veteran.seconds).toBeLessThan(20);
    expect(veteran.health).toBeGreaterThan(0.6);

    const guardian = fight(classId, level, 'guardian', 1);
    expect(guardian.won).toBe(true);
    expect(guardian.seconds).toBeGreaterThan(6);
    expect(guardian.seconds).toBeLessThan(45);
  });
});

test('a pull brings the whole family that stands close, and not the pack', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const [wolf, boar, farWolf] = [
    addMob(world, 'forest_wolf', { x: 0, z: 30 }),
    addMob(world, 'wild_boar', { x: 4, z: 30 }),
    addMob(world, 'forest_wolf', { x: -6, z: 30 }),
  ];
  aggroMob(world.ctx, wolf, world.player, true);
  expect([boar.aiState, farWolf.aiState]).toEqual(['chase', 'idle']);
});

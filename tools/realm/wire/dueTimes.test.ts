import { expect, onTestFinished, test } from 'vitest';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { TestRealm } from '../testRealm';

const HOUR = 3600; // seconds
const BOSS = 'thunzharr_waking_peak';

test('a restart neither brings a slain rare back nor moves the hours of the world boss', async () => {
  const realm = await new TestRealm({}).start();
  onTestFinished(() => realm.stop());
  const find = (id: string) => [...realm.live.world.entities.values()].find(({ templateId }) => templateId === id);
  const slay = (id: string) => {
    const mob = find(id) ?? expect.unreachable();
    dealDamage(realm.live.world.ctx, mob, mob, mob.hp, { school: 'physical', ability: null });
    realm.step();
  };
  const closeFor = async (hours: number) => {
    await realm.pause();
    realm.advance(hours * HOUR * 1000);
    await realm.start();
    realm.step();
  };
  const standing = () => ['ironvein_foreman', 'old_cragmaw', BOSS].filter((id) => find(id)?.dead === false);

  realm.step(2);
  slay('ironvein_foreman');
  // At once: a crash would leave no time for it.
  expect(realm.store.dueTimes.of(realm.running.settings.name).get('ironvein_foreman')).toBeCloseTo(4 * HOUR, 0);
  await closeFor(0.5);
  expect(standing()).toEqual(['old_cragmaw']);
  expect(find('ironvein_foreman')?.respawnTimer).toBeCloseTo(3.5 * HOUR, 0);

  // The boss comes after one hour and then every four, and stays until he is slain.
  await closeFor(1);
  await closeFor(0);
  expect(standing()).toEqual(['old_cragmaw', BOSS]);
  slay(BOSS);
  await closeFor(3);
  expect(standing()).toEqual(['ironvein_foreman', 'old_cragmaw']);
  await closeFor(9);
  expect(standing()).toContain(BOSS);
  expect(realm.live.world.ctx.worldBossNextAt[0] / HOUR).toBeCloseTo(3.5, 2);

  // As a small computer starts that has no clock of its own.
  slay('ironvein_foreman');
  await closeFor(-24 * 365);
  expect(realm.live.world.ctx.worldBossNextAt[0] / HOUR).toBeCloseTo(4, 2);
  expect(find('ironvein_foreman')?.respawnTimer).toBeLessThan(49 * HOUR);
});

import { expect, it } from 'vitest';
import { Campaigner } from './campaigner';

it('plays the first map by itself, and the player does only what is left to him', () => {
  const hero = new Campaigner('warrior');
  hero.playTo('M01-Q06', 1);
  expect(hero.me.level).toBeGreaterThanOrEqual(10);
  expect(hero.me.level).toBeLessThanOrEqual(20);
  expect(hero.deaths).toBeLessThanOrEqual(2);
});

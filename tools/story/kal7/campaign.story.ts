import { expect, it } from 'vitest';
import { kal7Classes } from '../../../src/game/content/kal7/classes';
import { Campaigner } from './campaigner';

it.each(kal7Classes)('a $key plays the campaign to its end', ({ key }) => {
  const hero = new Campaigner(key);
  hero.playTo('M20-Q06');
  for (const { mapId, minutes, level, deaths } of hero.reports) {
    console.log(`${key} ${mapId}: ${minutes.toFixed(0)} minutes, level ${level}, ${deaths} deaths`);
  }
  for (const [index, { level }] of hero.reports.entries()) {
    expect(level).toBeGreaterThan(10 * (index + 1));
    expect(level).toBeLessThanOrEqual(10 * (index + 1) + 10);
  }
  expect(hero.deaths).toBeLessThanOrEqual(40);
});

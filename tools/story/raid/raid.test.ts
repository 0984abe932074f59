// The last king, by ten who have all that can be had without him.
import { expect, it } from 'vitest';
import { Expedition } from '../dungeons/expedition';
import { raidPlan } from './fellowship';

it('ten who play well kill Nythraxis, and are done with him until the next day', () => {
  const expedition = new Expedition(raidPlan('normal', { wipes: 1 }));
  const { cleared, wipes, deaths, bosses } = expedition.play();
  expect([cleared, wipes, bosses.has('Nythraxis, Scourge of Thornpeak')]).toEqual([true, 0, true]);
  expect(deaths).toBeLessThan(4);
  for (const { seat } of expedition.party)
    expect(seat.raidLockouts().map(({ id }) => id)).toEqual(['nythraxis_boss_arena']);
});

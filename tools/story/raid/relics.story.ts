// The road to the royal door, by fives of the highest level in what one finds alone.
import { expect, it } from 'vitest';
import { fellowships } from '../dungeons/fellowships';
import { Pilgrimage } from './pilgrimage';

it.each(Object.entries(fellowships))('the %s party beats the guardians and earns the signet', (name, builds) => {
  const pilgrimage = new Pilgrimage(builds, 1);
  pilgrimage.play();
  const { party, fights, report } = pilgrimage;
  console.log(name, Object.fromEntries(fights), `${report.deaths} deaths`);
  expect(report.wipes).toBe(0);
  for (const { seat } of party) expect(seat.questState('q_nythraxis_bound_guardian')).toBe('done');
});

// The first dungeon, by a party that has what a party finds on its way there.
import { expect, it } from 'vitest';
import { eventsOf } from '../../../src/game/sim/world/testWorld';
import { Expedition } from './expedition';
import { fellowships } from './fellowships';

it('five of level ten clear the Hollow Crypt, roll for what they find, and walk out', () => {
  const expedition = new Expedition({
    dungeonId: 'hollow_crypt',
    difficulty: 'normal',
    level: 10,
    finery: 'found',
    builds: fellowships.sworn,
  });
  const { cleared, bosses, wipes, events } = expedition.play();
  expect([cleared, [...bosses.keys()]]).toEqual([true, ['Sexton Marrow', 'Morthen the Gravecaller']]);
  expect(wipes).toBeLessThan(2);
  expect(eventsOf(events, 'loot').some(({ text }) => text.includes('wins'))).toBe(true);
});

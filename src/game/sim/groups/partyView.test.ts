import { expect, it } from 'vitest';
import { testWorld } from '../world/testWorld';
import { partyIncomingHeals } from './partyView';

it('counts the heals that a set casts at itself, and none that come from or go outside it', () => {
  const world = testWorld();
  const [hurt, ...healers] = ['Ada', 'Bo', 'Cy'].map((name) => world.addPlayer('priest', name));
  for (const pid of healers) {
    world.targetEntity(hurt, pid);
    world.seat(pid).castAbility('lesser_heal');
  }
  const one = partyIncomingHeals(world.ctx, [hurt, healers[0]]).get(hurt) ?? 0;
  expect(one).toBeGreaterThan(0);
  expect([...partyIncomingHeals(world.ctx, [hurt, ...healers])]).toEqual([[hurt, 2 * one]]);
  expect(partyIncomingHeals(world.ctx, healers).size).toBe(0);
});

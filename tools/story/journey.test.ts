// Two short stretches. The whole world, in all nine classes, is in `journey.story.ts`.
import { expect, it } from 'vitest';
import { zoneAt } from '../../src/game/content/activeWorld';
import { eventsOf } from '../../src/game/sim/world/testWorld';
import { Adventurer } from './adventurer';
import { visit } from './errands';
import { expectToFinishValeAndIsland } from './testJourney';

it('a new hunter finishes the vale, crosses to the Farshore, rings its bells and brings Bram home', () => {
  expectToFinishValeAndIsland('hunter');
});

it('a traveller finds his way from the vale through the passage, and out again to the coast', () => {
  const hero = new Adventurer('paladin');
  hero.host.setPlayerLevel(20);
  // The order matters: one hero makes both visits in turn, so the second walk begins where the
  // first ended and has to lead out again.
  const zonesSeen = ['keeper_saelwyn', 'salvage_boss_ryna'].map((npcId) => {
    const { pos } = visit(hero, npcId);
    return zoneAt(pos.x, pos.z).id;
  });
  expect(zonesSeen).toEqual(['veiled_hollow', 'palmreach']);
  // Either wording counts, and the total must be exactly two: a third such line, as from wandering
  // back through, fails just as a missing one does.
  expect(eventsOf(hero.story, 'log').filter(({ text }) => /veil (of dusk|closes)/.test(text))).toHaveLength(2);
});

// The quests that ask for friends, done by characters who have earned their own levels and gear.
import { expect, it } from 'vitest';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { mirefenZone } from '../../src/game/content/zones/mirefen/zone';
import { thornpeakZone } from '../../src/game/content/zones/thornpeak/zone';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { eventsOf } from '../../src/game/sim/world/testWorld';
import { Adventurer } from './adventurer';
import { gatherFriends } from './company';
import { accept, fulfil, handIn } from './errands';
import { playZone } from './journey';
import { resume, travel } from './testJourney';

function doTogether([first, ...friends]: SavedCharacter[], questIds: string[]): void {
  const leader = resume(first);
  const { world, story } = leader;
  gatherFriends(leader, friends);
  for (const id of questIds) {
    const start = world.time;
    accept(leader, id);
    fulfil(leader, id);
    handIn(leader, id);
    const who = leader.party.map(({ cls, me, deaths }) => `${cls} of level ${me.level} (${deaths} deaths so far)`);
    console.log(`${id}: ${((world.time - start) / 60).toFixed(0)} minutes; ${who.join(', ')}`);
    expect(world.questState(id)).toBe('done');
  }
  const strikers = new Set(eventsOf(story, 'damage').map(({ sourceId }) => sourceId));
  expect(leader.party.filter((member) => !strikers.has(member.me.id)).map(({ cls }) => cls)).toEqual([]);
}

it('two bring down Old Cragmaw, and three the crushers and their warlord', () => {
  const zones = [eastbrookZone, mirefenZone, thornpeakZone];
  const heroes = (['warrior', 'priest', 'mage'] as const).map((cls) => travel(new Adventurer(cls), zones, 15).hero);
  const saves = () => heroes.map((hero) => hero.save());
  doTogether(saves().slice(0, 2), ['q_old_cragmaw']);
  for (const hero of heroes) playZone(hero, thornpeakZone, 17);
  doTogether(saves(), ['q_crushers', 'q_drogmar']);
});

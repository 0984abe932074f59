// The quests that ask for friends, done by characters who have earned their own levels and gear.
import { expect, it } from 'vitest';
import { questDefs } from '../../src/game/content/zones/allQuests';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { farshoreZone } from '../../src/game/content/zones/farshore/zone';
import { veiledHollowZone } from '../../src/game/content/zones/veiledHollow/zone';
import { eventsOf } from '../../src/game/sim/world/testWorld';
import { Adventurer } from './adventurer';
import { gatherFriends } from './company';
import { accept, fulfil, handIn } from './errands';
import { playZone, questsOf } from './journey';
import { OUTER_RING, ROAD_TO_TWENTY, resume, THROUGH_THE_HOLLOW, travel, travelToPeaks } from './testJourney';

/**
 * Builds the party from saves, so the same heroes can serve two parties, as inThePeaks does below.
 * The first of the array leads and must be there; the friends are made anew in his host, and are
 * reached afterwards only through his party.
 */
function together([first, ...friends]: Adventurer[]): Adventurer {
  const leader = resume(first.save());
  gatherFriends(
    leader,
    friends.map((friend) => friend.save()),
  );
  return leader;
}

/** With whatever leads up to it. */
function finish(leader: Adventurer, questId: string): void {
  const { world, story, party } = leader;
  const { requiresQuest, suggestedPlayers } = questDefs[questId];
  if (world.questsDone.has(questId)) return;
  // Goes back along the chain until a quest is done or asks for no other. This comes before the
  // time and the story length are noted, so the minutes and the blows counted below belong to this
  // quest alone.
  if (requiresQuest) finish(leader, requiresQuest);
  const before = { time: world.time, events: story.length };
  if (!world.questLog.has(questId)) accept(leader, questId);
  fulfil(leader, questId);
  handIn(leader, questId);

  const who = party.map(({ cls, me, deaths }) => `${cls} of level ${me.level} (${deaths} deaths so far)`);
  console.log(`${questId}: ${((world.time - before.time) / 60).toFixed(0)} minutes; ${who.join(', ')}`);
  expect(world.questState(questId)).toBe('done');
  // Only damage from this quest's slice of the story counts. Where the quest suggests a number of
  // players, each member must have struck at least once, and the list of classes names whoever
  // stood idle when the check fails.
  const strikers = new Set(eventsOf(story.slice(before.events), 'damage').map(({ sourceId }) => sourceId));
  if (suggestedPlayers) expect(party.filter(({ me }) => !strikers.has(me.id)).map(({ cls }) => cls)).toEqual([]);
}

it('two bring down Old Cragmaw, and three the crushers and their warlord', () => {
  const classes = ['warrior', 'priest', 'mage'] as const;
  const inThePeaks = classes.map((cls) => travelToPeaks(travel(new Adventurer(cls), [eastbrookZone]).hero).hero);
  finish(together(inThePeaks.slice(0, 2)), 'q_old_cragmaw');
  finish(together(inThePeaks.map((hero) => travel(hero, THROUGH_THE_HOLLOW).hero)), 'q_drogmar');
});

it('two do all that the far zones have for two', () => {
  const beginners = (['paladin', 'priest'] as const).map((cls) => travel(new Adventurer(cls), [eastbrookZone]).hero);
  finish(together(beginners.map((hero) => travel(hero, [farshoreZone]).hero)), 'q_fs_the_great_break');

  const leader = together(beginners.map((hero) => travel(hero, ROAD_TO_TWENTY.slice(1)).hero));
  for (const zone of [veiledHollowZone, ...OUTER_RING]) {
    playZone(leader, zone);
    // finish returns at once for whatever playZone has already handed in, so the loop takes up
    // just the quests that are left over.
    for (const { id } of questsOf(zone)) finish(leader, id);
  }
});

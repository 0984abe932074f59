import { it } from 'vitest';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { expectToFinishValeAndIsland, expectToSeeTheWholeWorld } from './testJourney';

it.each(PLAYER_CLASSES)('a %s reaches level 20 by quests alone, and does all that one does alone', (cls) => {
  const { vale, island } = expectToFinishValeAndIsland(cls);
  // A hunter kills little that he isn't asked to. Without the island, or a friend for the marsh's elite, he is left
  // at level 13 with nothing on offer.
  expectToSeeTheWholeWorld(cls === 'hunter' ? island : vale);
});

/*
 * Plays one journey per class, handing whatever the vale and island stretch returns straight to
 * the whole-world check.
 */
import { it } from 'vitest';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { expectToFinishValeAndIsland, expectToSeeTheWholeWorld } from './testJourney';

it.each(PLAYER_CLASSES)('a %s reaches level 20 by quests alone, and does all that one does alone', (cls) => {
  expectToSeeTheWholeWorld(expectToFinishValeAndIsland(cls));
});

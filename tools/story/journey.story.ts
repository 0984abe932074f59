import { it } from 'vitest';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { expectToReachTheLastLevel } from './testJourney';

it.each(PLAYER_CLASSES)('a %s does every quest that one does alone, and reaches level 20', (cls) => {
  expectToReachTheLastLevel(cls);
});

import { it } from 'vitest';
import { expectToReachTheLastLevel } from './testJourney';

// He has two quests more than the others, who walk the same road in `journey.story.ts`.
it('a paladin does every quest that one does alone, and reaches level 20', () => {
  expectToReachTheLastLevel('paladin');
}, 600_000);

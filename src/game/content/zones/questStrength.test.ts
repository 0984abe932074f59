import { expect, test } from 'vitest';
import { questDefs } from './allQuests';
import { levelForQuest } from './questStrength';

test.each([
  ['q_murlocs', 3, 'whose foes come one at a time'],
  ['q_bandits', 4, 'whose foes, no stronger than those, have a crowded camp too'],
  ['q_supplies', 4, 'whose things lie in their camps'],
  ['q_greyjaw', 4, 'whose foe has a name'],
  ['q_hollow', 1, 'for which one takes friends'],
])('%s is fit for level %i: a quest %s', (id, level) => {
  expect(levelForQuest(questDefs[id])).toBe(level);
});

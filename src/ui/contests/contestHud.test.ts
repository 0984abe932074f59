// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { CardMinigameInfo } from '../../game/sim/world/views';
import { testHud } from '../kit/testPage';
import { ContestHud } from './contestHud';

it('lays out the cards again for who opens his page anew in the midst of a duel, and only then', () => {
  const withWindow = vi.fn();
  const cardMinigameInfo = { match: {} } as CardMinigameInfo;
  const contests = new ContestHud(testHud({ cardMinigameInfo }, { withWindow }).hud);
  for (let beat = 0; beat < 2; beat++) contests.everyTenth();
  expect(withWindow.mock.calls).toEqual([['cardDuel', expect.any(Function)]]);
});

// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { CardMinigameInfo } from '../../game/sim/world/views';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import { contestReactions } from '../hud/events/contests';
import type { EventStage } from '../hud/events/reaction';
import { testHud } from '../kit/testPage';
import { ContestHud } from './contestHud';

it('lays out the cards again for who opens his page anew in the midst of a duel, and only then', () => {
  const withWindow = vi.fn();
  const cardMinigameInfo = { match: {} } as CardMinigameInfo;
  const contests = new ContestHud(testHud({ cardMinigameInfo }, { withWindow }).hud);
  for (let beat = 0; beat < 2; beat++) contests.everyTenth();
  expect(withWindow.mock.calls).toEqual([['cardDuel', expect.any(Function)]]);
});

it('ends a Fiesta with its score, his own side first, and with what he did himself', () => {
  const face = (kills: number, me = false) => ({ kills, me });
  const fiesta = { team: 'B', scoreA: 9, scoreB: 15, myScore: 15, theirScore: 9 };
  const teams = { teamA: [face(8), face(1)], teamB: [face(3), face(12, true)] };
  const world = { arenaInfo: { match: { fiesta: { ...fiesta, ...teams } } } } as unknown as GameWorld;
  const showBanner = vi.fn();
  const { hud } = testHud(world, { showBanner });
  const end = { type: 'arenaEnd', format: 'fiesta', won: true, draw: false } as WorldEventOf<'arenaEnd'>;
  contestReactions.arenaEnd(end, { hud, world } as EventStage);
  expect(showBanner.mock.calls).toEqual([['Victory', ['Final score 15:9', 'Your takedowns: 12']]]);
});
